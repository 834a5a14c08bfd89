/*
 * Makes exercises on the coordinate plane: naming the quadrant of a point, the distance between
 * two points and the distance from an axis. The quadrant exercise works from a table, which gives
 * the signs of the point, the right answer and the list of choices. The other two use a
 * fourNumbers draw and choose coordinates whose distance is known beforehand. The tables at the
 * top are only read, never changed.
 */
import type { Pair } from '../../../common/text'
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { question } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

/**
 * Each row ties the name of a quadrant to the signs of its coordinates. The narrow type 1 | -1
 * lets x and y index signs below; with plain number the lookup would lose its exact type.
 */
const quadrants: readonly { place: Pair; x: 1 | -1; y: 1 | -1 }[] = [
  { place: ['प्रथम', 'first'], x: 1, y: 1 },
  { place: ['द्वितीय', 'second'], x: -1, y: 1 },
  { place: ['तृतीय', 'third'], x: -1, y: -1 },
  { place: ['चतुर्थ', 'fourth'], x: 1, y: -1 },
]
/**
 * The key -1 stands in brackets because a negative number can't be written as a bare property
 * name. Each value is a pair with Hindi first, which make unpacks in that order.
 */
const signs = { 1: ['धनात्मक', 'positive'], [-1]: ['ऋणात्मक', 'negative'] } as const

export const coordinates: Topic = {
  id: 'g9-coordinates',
  name: ['निर्देशांक तल के चतुर्थांश', 'Quadrants on the coordinate plane'],
  rule: 'I (+,+), II (−,+), III (−,−), IV (+,−)',
  tip: [
    'पहला निर्देशांक बताता है कि बिंदु दाएँ है या बाएँ; दूसरा बताता है कि ऊपर है या नीचे।',
    'The first coordinate tells right from left, the second up from down.',
  ],
  // Picks the quadrant first and the point afterwards, so the answer never has to be worked out
  // from the coordinates. Row 1 with draws 4 and 7 gives (−4, 7), in the second quadrant.
  make(r) {
    const quadrant = quadrants[r(0, 3)]
    // The draw starts at 1 because a coordinate of 0 would put the point on an axis, where it
    // belongs to no quadrant.
    const x = quadrant.x * r(1, 9)
    const y = quadrant.y * r(1, 9)
    const [xHi, xEn] = signs[quadrant.x]
    const [yHi, yEn] = signs[quadrant.y]
    return question(
      [`बिंदु (${x}, ${y}) किस चतुर्थांश में है?`, `In which quadrant is the point (${x}, ${y})?`],
      quadrant.place,
      [
        `x = ${x} ${xHi} है और y = ${y} ${yHi} है। इसलिए बिंदु ${quadrant.place[0]} चतुर्थांश में है।`,
        `Here x = ${x} is ${xEn} and y = ${y} is ${yEn}. So the point is in the ${quadrant.place[1]} quadrant.`,
      ],
      quadrants.map(({ place }) => place),
    )
  },
}

export const distance: Topic = {
  id: 'n9-distance',
  name: ['दो बिंदुओं की दूरी', 'distance of two points'],
  rule: [
    'PQ = √[(x₂−x₁)²+(y₂−y₁)²]। क्षैतिज या ऊर्ध्वाधर रेखा पर केवल एक निर्देशांक बदलता है और दूरी उसी के अंतर का परिमाण है।',
    'PQ = √[(x₂−x₁)²+(y₂−y₁)²]. Horizontal or vertical distance is the magnitude of the difference between the coordinates that change.',
  ],
  tip: [
    'x और y के अंतर उस समकोण त्रिभुज की भुजाएँ हैं, जिसका कर्ण PQ है।',
    'The differences in x and y are the legs of a right triangle with hypotenuse PQ.',
  ],
  // Offsets P by 3a and 4a, so the distance is exactly 5a. With a = 2, b = 1 and c = 3, Q is
  // (7,11) and √(36 + 64) = 10. The values b and c only move the pair about and don't affect the
  // answer.
  make(r) {
    const { a, b, c } = fourNumbers(r)
    const [across, up] = [3 * a, 4 * a]
    // Works because 9a² + 16a² = 25a². Other multiples for across and up would need a new total
    // here and a new answer.
    const squares = `${across * across} + ${up * up} = ${25 * a * a}`
    return nearby({
      q: [
        `बिंदुओं P=(${b},${c}) और Q=(${b + across},${c + up}) के बीच की दूरी कितनी इकाई है?`,
        `How many units is the distance between P=(${b},${c}) and Q=(${b + across},${c + up})?`,
      ],
      answer: 5 * a,
      why: [
        `निर्देशांकों के अंतर ${across} और ${up} हैं। उनके वर्ग जोड़ें: ${squares}। PQ = √${25 * a * a} = ${5 * a}।`,
        `The coordinates differ by ${across} and ${up}. Add the squares: ${squares}. So PQ = √${25 * a * a} = ${5 * a}.`,
      ],
    })
  },
}

export const axis: Topic = {
  id: 'n9-axis',
  name: ['अक्ष से दूरी', 'distance from axis'],
  rule: [
    'बिंदु (x,y) की x-अक्ष से दूरी ∣y∣ और y-अक्ष से दूरी ∣x∣ होती है।',
    'The distance of point (x,y) from the x- axis is ∣y∣ and the distance from the y- axis is ∣x∣.',
  ],
  tip: ['दूरी कभी ऋणात्मक नहीं होती।', 'A distance is never negative.'],
  // The answer is b, from the y-coordinate; a is the distance from the other axis. For P = (−3,
  // −5) it is 5. The minus signs are part of the text, so a and b themselves have to be positive.
  make(r) {
    const { a, b } = fourNumbers(r)
    return nearby({
      q: [`बिंदु P = (−${a}, −${b}) x-अक्ष से कितनी दूर है?`, `What is the distance of P = (−${a}, −${b}) from x- axis?`],
      answer: b,
      why: [
        `x-अक्ष पर y = 0 होता है। P का y-निर्देशांक −${b} है, इसलिए दूरी ${b} है।`,
        `On the x-axis y = 0. The y-coordinate of P is −${b}, so the distance is ${b}.`,
      ],
    })
  },
}
