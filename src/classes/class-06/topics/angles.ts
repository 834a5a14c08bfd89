/*
 * Makes questions on the missing part of a right angle, the angle between wheel spokes, the gap
 * between two protractor readings and the endpoints of segments and rays. Each make draws its
 * numbers, works out the answer and puts the same numbers into both languages, so question and
 * reason agree. The right-angle topic hands over its own wrong answers; the other topics give
 * nearby just a question, an answer and a reason.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberQuestion } from '../../kit/frames/middle'
import type { Topic } from '../../kit/topic'
import { degrees } from '../../kit/units'

/**
 * Half the number of spokes for the wheel question. Each entry divides 180, so twice the entry
 * divides 360 and the angle is a whole number: 4 gives 8 spokes and 45°, 18 gives 36 spokes and
 * 10°. A new entry must divide 180 too.
 */
const halfSpokes = [4, 5, 6, 9, 10, 12, 15, 18]

export const angles: Topic = {
  id: 'g6-angles',
  name: ['समकोण का बँटवारा', 'Splitting a right angle'],
  rule: ['समकोण = 90°', 'right angle = 90°'],
  tip: ['समकोण के दोनों हिस्सों का जोड़ 90° होता है।', 'The two parts of a divided right angle add up to 90°.'],
  make(r) {
    // The factor 5 keeps both parts of the right angle multiples of 5, because 90 is one as well.
    const first = 5 * r(2, 16)
    const other = 90 - first
    // The wrong answers subtract from a straight angle or a full turn, add instead of subtracting,
    // or repeat the given angle. For a first angle of 35° the answer is 55, beside 145, 125, 35
    // and 325.
    return numberQuestion(
      [
        `एक समकोण को दो कोणों में बाँटा गया है। पहला कोण ${first}° का है। दूसरा कोण कितने डिग्री का है?`,
        `A right angle is divided into two angles. The first measures ${first}°. How many degrees is the second?`,
      ],
      other,
      [180 - first, 90 + first, first, 360 - first],
      [`90° − ${first}° = ${other}°। दूसरा कोण ${other}° का है।`, `The second angle is 90° − ${first}° = ${other}°.`],
      degrees,
    )
  },
}

export const turn: Topic = {
  id: 'n6-turn',
  name: ['घुमाव की माप', 'measurement of rotation'],
  rule: ['पूरा चक्कर 360°, आधा 180°, चौथाई 90°।', 'Full rotation 360°, Half 180°, Quarter 90°.'],
  tip: ['बराबर भाग करने हों, तो 360 को भागों की संख्या से भाग दें।', 'For equal parts, divide 360 by the number of parts.'],
  make(r) {
    const { a } = fourNumbers(r)
    // The table has eight entries, so it serves a from 2 to 9; outside that range the lookup gives
    // undefined and the angle becomes NaN. For a = 5 the entry is 9, which makes 18 spokes and an
    // angle of 20°.
    const spokes = 2 * halfSpokes[a - 2]
    const angle = 360 / spokes
    return nearby({
      q: [
        `एक पहिए में बराबर दूरी पर ${spokes} तीलियाँ हैं। पास-पास की दो तीलियों के बीच कितने डिग्री का कोण है?`,
        `A wheel has ${spokes} equally spaced spokes. How many degrees is the angle between neighbouring spokes?`,
      ],
      answer: angle,
      why: [
        `पूरे चक्कर को तीलियों की संख्या से भाग दें: 360° ÷ ${spokes} = ${angle}°।`,
        `Divide the full turn by the number of spokes: 360° ÷ ${spokes} = ${angle}°.`,
      ],
    })
  },
}

export const measure: Topic = {
  id: 'n6-measure',
  name: ['कोणमापी का पाठ', 'Reading a protractor'],
  rule: [
    'कोण = दोनों किरणों के पाठ का अंतर, जब पाठ एक ही पैमाने पर हों।',
    'Angle = The difference between the readings of both rays, when the readings are on the same scale.',
  ],
  tip: [
    'कोणमापी का केंद्र कोण के शीर्ष पर रखें और एक ही ओर से बढ़ती संख्याएँ पढ़ें।',
    'Centre the protractor on the vertex and read both rays on the same scale.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The second reading is built from the first, so it is the larger one for a positive b and the
    // gap is exactly 10 × b. With a = 3 and b = 4 the rays stand at 15° and 55°, and the answer is
    // 40.
    const [first, second] = [5 * a, 5 * a + 10 * b]
    return nearby({
      q: [
        `कोणमापी के एक ही पैमाने पर एक किरण ${first}° पर और दूसरी ${second}° पर है। उनके बीच का छोटा कोण कितने डिग्री का है?`,
        `On the same scale of a protractor, one ray is at ${first}° and another at ${second}°. How many degrees is the smaller angle between them?`,
      ],
      answer: 10 * b,
      why: [`कोण ${second}° − ${first}° = ${10 * b}° का है।`, `The angle is ${second}° − ${first}° = ${10 * b}°.`],
    })
  },
}

export const rays: Topic = {
  id: 'n6-rays',
  name: ['रेखा, किरण और रेखाखंड', 'line, ray and line segment'],
  rule: [
    'रेखा का कोई अंत बिंदु नहीं होता, किरण का 1 और रेखाखंड के 2 होते हैं।',
    'A line has 0 endpoints, a ray has 1 and a line segment has 2.',
  ],
  tip: [
    'चित्र में तीर का निशान बताता है कि रेखा उस ओर आगे भी बढ़ती है।',
    'An arrowhead in a drawing means that the line goes on in that direction.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The question rules out shared endpoints, because the sum counts every end separately. For 3
    // segments and 4 rays that is 6 + 4 = 10.
    return nearby({
      q: [
        `${a} रेखाखंड और ${b} किरणें अलग-अलग बनी हैं। उनका कोई अंत बिंदु साझा नहीं है। कुल कितने अंत बिंदु हैं?`,
        `There are ${a} separate line segments and ${b} separate rays, with no shared endpoints. How many endpoints are there in all?`,
      ],
      answer: 2 * a + b,
      why: [
        `रेखाखंडों के ${a} × 2 = ${2 * a} और किरणों के ${b} अंत बिंदु हैं। कुल ${2 * a} + ${b} = ${2 * a + b} अंत बिंदु हैं।`,
        `The segments have ${a} × 2 = ${2 * a} endpoints and the rays have ${b}. In all there are ${2 * a} + ${b} = ${2 * a + b}.`,
      ],
    })
  },
}
