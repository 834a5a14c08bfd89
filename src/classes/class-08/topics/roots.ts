/*
 * Builds questions on squares, cubes and their roots by working backwards. A small root, or a
 * prime and a root, is drawn first and the large number is computed from it, so the answer is
 * known exactly and no root is ever taken in code. The makers differ in the frame they return
 * through: the two root questions also pass wrong values and a unit, the others just the texts and
 * the answer. Explanations check the result by multiplying back.
 */
import { pick } from '../../../common/random'
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberQuestion } from '../../kit/frames/middle'
import { applyTheRule, numberFound, startWithGivens } from '../../kit/frames/practice'
import { num } from '../../kit/frames/senior'
import { primes } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'
import { centimetres, metres } from '../../kit/units'

export const square: Topic = {
  id: 'g8-square',
  name: ['वर्गमूल', 'square root'],
  rule: ['a ≥ 0 और a² = b हो, तो √b = a', 'If a ≥ 0 and a² = b, then √b = a'],
  tip: ['वर्ग के क्षेत्रफल का वर्गमूल उसकी भुजा की लंबाई है।', 'The side of a square is the square root of its area.'],
  make(r) {
    // For a side of 8 the area is 64 and the wrong values are 9, 7 and 16. Starting at 5 keeps
    // these apart, whereas a side of 1 would make side + 1 and 2 * side the same number.
    const side = r(5, 22)
    const area = side * side
    return numberQuestion(
      [
        `एक वर्गाकार बगीचे का क्षेत्रफल ${area} वर्ग मीटर है। उसकी एक भुजा कितनी लंबी है?`,
        `A square garden has an area of ${area} square metres. How long is one side?`,
      ],
      side,
      [side + 1, side - 1, 2 * side],
      [
        `${area} का वर्गमूल ${side} है, क्योंकि ${side} × ${side} = ${area}। इसलिए भुजा ${side} मीटर लंबी है।`,
        `The square root of ${area} is ${side}, because ${side} × ${side} = ${area}. So the side is ${side} m long.`,
      ],
      metres,
    )
  },
}

export const cube: Topic = {
  id: 'g8-cube',
  name: ['घनमूल', 'cube root'],
  rule: ['a³ = b हो, तो ∛b = a', 'If a³ = b, then ∛b = a'],
  tip: ['घन की लंबाई, चौड़ाई और ऊँचाई बराबर होती हैं।', 'A cube’s length, breadth and height are equal.'],
  make(r) {
    // The lower bound of 2 matters for the wrong values. With an edge of 1, edge * edge would
    // equal the right answer and edge - 1 would be 0. For an edge of 5 the volume is 125 and the
    // wrong values are 25, 6 and 4.
    const edge = r(2, 12)
    const volume = edge ** 3
    return numberQuestion(
      [
        `एक घनाकार डिब्बे का आयतन ${volume} घन सेमी है। उसका एक किनारा कितने सेमी लंबा है?`,
        `A cubical box has a volume of ${volume} cubic cm. How many centimetres long is one edge?`,
      ],
      edge,
      [edge * edge, edge + 1, edge - 1],
      [
        `${volume} का घनमूल ${edge} है, क्योंकि ${edge} × ${edge} × ${edge} = ${volume}। इसलिए किनारा ${edge} सेमी लंबा है।`,
        `The cube root of ${volume} is ${edge}, because ${edge} × ${edge} × ${edge} = ${volume}. So the edge is ${edge} cm long.`,
      ],
      centimetres,
    )
  },
}

export const sqdiff: Topic = {
  id: 'n8-sqdiff',
  name: ['अगले वर्ग तक अंतर', 'The gap between consecutive squares'],
  rule: [
    '(n+1)² − n² = 2n+1। पहली n विषम संख्याओं का योग n² होता है।',
    '(n+1)² − n² = 2n+1. The sum of the first n odd numbers is n².',
  ],
  tip: [
    'बड़े वर्ग में जो नई पंक्ति और नया स्तंभ जुड़ते हैं, उनके खाने गिनें।',
    'Count the squares in the new row and the new column of the larger square.',
  ],
  make(r) {
    const { a } = fourNumbers(r)
    // Growing a square of side a by one adds a row of a, a column of a and one corner. For a = 7
    // that is 7 + 7 + 1 = 15, which is 64 − 49.
    const gap = 2 * a + 1
    return nearby({
      q: [`${a}² से ${a + 1}² तक पहुँचने के लिए कितना जोड़ना होगा?`, `How much must be added to go from ${a}² to ${a + 1}²?`],
      answer: gap,
      why: [
        `अंतर ${a + 1}² − ${a}² = 2 × ${a} + 1 = ${gap} है।`,
        `The difference is ${a + 1}² − ${a}² = 2 × ${a} + 1 = ${gap}.`,
      ],
    })
  },
}

export const smallestSquare: Topic = {
  id: 'c8-smallest-square',
  name: ['पूर्ण वर्ग बनाना', 'Making a perfect square'],
  rule: ['पूर्ण वर्ग में हर अभाज्य गुणनखंड जोड़ों में आता है।', 'In a perfect square every prime factor comes in pairs.'],
  tip: startWithGivens,
  make(r) {
    // The answer is right only because alone is a prime. With 4 in its place the number 4 × root²
    // would already be a square, and the smallest multiplier would be 1. Taking just the first
    // five entries of primes keeps the products small.
    const alone = pick(r, primes.slice(0, 5))
    // The root may contain the prime again without changing the answer, since root² adds an even
    // number of copies. With alone = 3 and root = 6 the number is 108, and 108 × 3 = 324 = 18².
    const root = r(2, 15)
    const number = alone * root * root
    return numberFound(
      [
        `${number} = ${alone} × ${root}² है। ${number} को किस सबसे छोटे धनात्मक पूर्णांक से गुणा करने पर पूर्ण वर्ग मिलेगा?`,
        `You know that ${number} = ${alone} × ${root}². By which smallest positive integer must you multiply ${number} to get a perfect square?`,
      ],
      alone,
      [
        `${root}² पूर्ण वर्ग है, पर ${alone} का जोड़ा नहीं है। ${alone} से गुणा करने पर जोड़ा बन जाता है: ${number} × ${alone} = ${alone * root}²।`,
        `Here ${root}² is a perfect square, but ${alone} has no partner. Multiplying by ${alone} gives it one: ${number} × ${alone} = ${alone * root}².`,
      ],
    )
  },
}

export const cubeFactor: Topic = {
  id: 'h8-cube-factor',
  name: ['पूर्ण घन बनाना', 'Making a perfect cube'],
  rule: ['पूर्ण घन में हर अभाज्य गुणनखंड तीन-तीन के समूहों में आता है।', 'In a perfect cube the prime factors come in threes.'],
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  make(r) {
    const alone = pick(r, primes.slice(0, 5))
    const root = r(2, 12)
    const number = alone * root ** 3
    // The cube root³ brings its primes in threes, so alone is left with one copy over and needs
    // two more. For alone = 2 and root = 3 the number is 54, missing is 4, and 54 × 4 = 216 = 6³.
    // This also holds when root contains the prime: 2 × 4³ = 128, and 128 × 4 = 512 = 8³.
    const missing = alone ** 2
    return num(
      [
        `${number} = ${alone} × ${root}³ है। ${number} को किस सबसे छोटे धनात्मक पूर्णांक से गुणा करने पर पूर्ण घन मिलेगा?`,
        `You know that ${number} = ${alone} × ${root}³. By which smallest positive integer must you multiply ${number} to get a perfect cube?`,
      ],
      missing,
      [
        `${root}³ पूर्ण घन है, पर उसके साथ ${alone} केवल एक बार है। तीन का समूह बनाने के लिए ${alone} दो बार और चाहिए: ${alone} × ${alone} = ${missing}। तब ${number} × ${missing} = ${alone * root}³।`,
        `Here ${root}³ is a perfect cube, but ${alone} stands beside it only once. To make a group of three, ${alone} is needed twice more: ${alone} × ${alone} = ${missing}. Then ${number} × ${missing} = ${alone * root}³.`,
      ],
      [],
    )
  },
}
