/*
 * Makes questions on tiled floors, common factors and multiples, and prime numbers. The numbers
 * are built up from chosen factors rather than drawn and then tested, so the answer is known from
 * the start and no draw has to be repeated. Two small helpers write out the lists of factors and
 * multiples that the explanations show.
 */
import { pick } from '../../../common/random'
import { counted } from '../../../common/text'
import { nquiz } from '../../kit/frames/junior'
import type { Topic } from '../../kit/topic'

/** Pairs without a common factor above 1. */
const coprimes = [
  [2, 3],
  [3, 4],
  [3, 5],
  [4, 5],
  [5, 6],
] as const

/**
 * Place counts from 0, so the list starts at step itself and leaves 0 out: multiples(18, 4) gives
 * 18, 36, 54, 72.
 */
const multiples = (step: number, count: number) =>
  Array.from({ length: count }, (_, place) => step * (place + 1)).join(', ')

/**
 * Tries every number from 1 up to the number itself, which is quick enough for the small values
 * used here. The result is in rising order, so the greatest factor comes last: 6 gives 1, 2, 3, 6.
 */
const factors = (number: number) =>
  Array.from({ length: number }, (_, place) => place + 1)
    .filter(factor => number % factor === 0)
    .join(', ')

export const tiles: Topic = {
  id: 'g5-tiles',
  name: ['फ़र्श पर टाइलें', 'Tiles on the floor'],
  rule: [
    'टाइलें सतह को ऐसे ढकती हैं कि न कहीं खाली जगह रहे और न कोई टाइल दूसरी पर चढ़े।',
    'Tiles cover a surface with no gaps and no overlaps.',
  ],
  tip: ['जगह तभी पूरी भरती है जब टाइलों के किनारे मिलते हैं।', 'The space fills only when the edges of the tiles meet.'],
  make(r) {
    const columns = r(3, 11)
    const rows = r(2, 10)
    // At most one row is already laid and there are at least two, so some tiles are always still
    // needed. With 5 rows of 8 and 6 laid, 34 remain.
    const used = r(1, columns)
    const all = rows * columns
    const left = all - used
    return nquiz(
      [
        `एक फ़र्श पर बराबर वर्गाकार टाइलों की ${rows} कतारें लगनी हैं। हर कतार में ${columns} टाइलें आएँगी। ${counted(used, 'टाइल लग चुकी है', 'टाइलें लग चुकी हैं')}। अभी और कितनी टाइलें चाहिए?`,
        `A floor takes ${rows} rows of ${columns} equal square tiles. You have already laid ${used}. How many more tiles do you need?`,
      ],
      left,
      [
        `पूरे फ़र्श पर ${rows} × ${columns} = ${all} टाइलें लगेंगी। ${all} − ${used} = ${left}।`,
        `The whole floor takes ${rows} × ${columns} = ${all} tiles. So ${all} − ${used} = ${left}.`,
      ],
    )
  },
}

export const commonFactors: Topic = {
  id: 'g5-factors',
  name: ['साझा गुणनखंड और गुणज', 'Common factors and multiples'],
  rule: [
    'साझा गुणनखंड दोनों संख्याओं को पूरा-पूरा भाग देता है। साझा गुणज दोनों संख्याओं के पहाड़ों में आता है।',
    'A common factor divides both numbers exactly. A common multiple is in the times tables of both numbers.',
  ],
  tip: [
    'सबसे बड़े बराबर समूह के लिए सबसे बड़ा साझा गुणनखंड और मिलने की पहली जगह के लिए सबसे छोटा साझा गुणज ढूँढें।',
    'The greatest common factor gives the largest equal groups, and the least common multiple the first shared landing point.',
  ],
  make(r) {
    // Multiplying a coprime pair by greatest fixes both answers at once. For 6 and the pair 3, 4
    // the numbers are 18 and 24, their greatest common factor is 6 and their least common multiple
    // 3 × 4 × 6 = 72. A pair with a common factor would break both: 2 and 4 times 3 give 6 and 12,
    // which share 6 and not just 3.
    const greatest = r(2, 8)
    const [a, b] = pick(r, coprimes)
    const x = a * greatest
    const y = b * greatest
    const least = a * b * greatest
    // Listing the factors of greatest is enough for the explanation, because every common factor
    // of two numbers divides their greatest one.
    if (r(0, 1))
      return nquiz(
        [
          `आपके पास ${x} लाल और ${y} नीले मोती हैं। हर रंग की अलग मालाएँ बनानी हैं। सभी मालाओं में बराबर मोती हों और कोई मोती न बचे। एक माला में ज़्यादा से ज़्यादा कितने मोती हो सकते हैं?`,
          `You thread ${x} red and ${y} blue beads, each colour on its own strings. All strings get the same number of beads, and none are left over. What is the greatest number of beads on one string?`,
        ],
        greatest,
        [
          `${x} और ${y} के साझा गुणनखंड: ${factors(greatest)}। इनमें सबसे बड़ा ${greatest} है।`,
          `Common factors of ${x} and ${y}: ${factors(greatest)}. The greatest of them is ${greatest}.`,
        ],
      )
    // The counts are swapped on purpose: b multiples of x and a multiples of y both end exactly at
    // least, as in 18, 36, 54, 72 and 24, 48, 72.
    return nquiz(
      [
        `दो खिलाड़ी संख्या रेखा पर 0 से कूदना शुरू करते हैं। पहला हर छलाँग में ${x} कदम और दूसरा ${y} कदम आगे जाता है। 0 के बाद वह पहली संख्या कौन-सी है जिस पर दोनों पहुँचते हैं?`,
        `Two players jump along a number line from 0. One moves ${x} with each jump, the other ${y}. What is the first number after 0 that both of them land on?`,
      ],
      least,
      [
        `${x} के गुणज: ${multiples(x, b)}। ${y} के गुणज: ${multiples(y, a)}। पहला साझा गुणज ${least} है।`,
        `Multiples of ${x}: ${multiples(x, b)}. Multiples of ${y}: ${multiples(y, a)}. The first common multiple is ${least}.`,
      ],
    )
  },
}

export const prime: Topic = {
  id: 'g5-prime',
  name: ['अभाज्य संख्या पहचानें', 'Find the prime number'],
  rule: [
    'अभाज्य संख्या के ठीक दो गुणनखंड होते हैं: 1 और वह संख्या। 1 न अभाज्य है और न भाज्य।',
    'A prime number has exactly two factors, 1 and itself. The number 1 is neither prime nor composite.',
  ],
  tip: ['हर संख्या को छोटे-छोटे बराबर समूहों में बाँटकर देखें।', 'Try to split each number into small equal groups.'],
  make(r) {
    const prime = pick(r, [2, 3, 5, 7, 11, 13, 17, 19, 23, 29, 31])
    // Half starts at 2 because 2 × 1 would itself be prime.
    const half = r(2, 10)
    // Odd values keep triple odd, so it cannot equal even, and as a multiple of 3 it cannot be 25.
    // The three composite numbers therefore always differ, and the prime is the single right
    // choice.
    const third = pick(r, [3, 5, 7, 9])
    const even = 2 * half
    const triple = 3 * third
    const splits = `${even} = 2 × ${half}; ${triple} = 3 × ${third}; 25 = 5 × 5`
    // Here the wrong choices are passed explicitly, since they must be the numbers named in the
    // question. The undefined before them fills the place of the unit, which a bare number does
    // not have.
    return nquiz(
      [
        `इनमें अभाज्य संख्या कौन-सी है: ${even}, ${prime}, 25 या ${triple}?`,
        `Which number is prime: ${even}, ${prime}, 25 or ${triple}?`,
      ],
      prime,
      [
        `${prime} के गुणनखंड केवल 1 और ${prime} हैं। बाकी संख्याएँ बराबर समूहों में बँट जाती हैं: ${splits}।`,
        `The only factors of ${prime} are 1 and ${prime}. The other numbers split into equal groups: ${splits}.`,
      ],
      undefined,
      [even, triple, 25],
    )
  },
}
