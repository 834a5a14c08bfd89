/*
 * Spells a whole number in Hindi and English by the Indian grouping of lakh, thousand and hundred.
 * The number is split from the largest group down, and the count of each group, like the remainder
 * under 100, is worded by the same helper. Both languages are built side by side and returned as a
 * pair.
 */
import type { Pair } from '../../common/text'

const ones =
  'zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen'.split(
    ' ',
  )
/**
 * The first two words only hold their places, so that the index is the tens digit: numbers under
 * 20 are taken from `ones`.
 */
const tens = 'zero ten twenty thirty forty fifty sixty seventy eighty ninety'.split(' ')

/** Hindi has a word of its own for every number below 100. */
const below100 = [
  'शून्य एक दो तीन चार पाँच छह सात आठ नौ',
  'दस ग्यारह बारह तेरह चौदह पंद्रह सोलह सत्रह अठारह उन्नीस',
  'बीस इक्कीस बाईस तेईस चौबीस पच्चीस छब्बीस सत्ताईस अट्ठाईस उनतीस',
  'तीस इकतीस बत्तीस तैंतीस चौंतीस पैंतीस छत्तीस सैंतीस अड़तीस उनतालीस',
  'चालीस इकतालीस बयालीस तैंतालीस चवालीस पैंतालीस छियालीस सैंतालीस अड़तालीस उनचास',
  'पचास इक्यावन बावन तिरपन चौवन पचपन छप्पन सत्तावन अट्ठावन उनसठ',
  'साठ इकसठ बासठ तिरसठ चौंसठ पैंसठ छियासठ सड़सठ अड़सठ उनहत्तर',
  'सत्तर इकहत्तर बहत्तर तिहत्तर चौहत्तर पचहत्तर छिहत्तर सतहत्तर अठहत्तर उनासी',
  'अस्सी इक्यासी बयासी तिरासी चौरासी पचासी छियासी सत्तासी अट्ठासी नवासी',
  'नब्बे इक्यानवे बानवे तिरानवे चौरानवे पचानवे छियानवे सत्तानवे अट्ठानवे निन्यानवे',
].flatMap(words => words.split(' '))

/**
 * Takes a whole number from 0 to 99. For 45 the English joins tens[4] and ones[5] as "forty-five";
 * for 40 the hyphen and unit are dropped.
 */
const under100 = (n: number): Pair => [
  below100[n],
  n < 20 ? ones[n] : `${tens[Math.floor(n / 10)]}${n % 10 ? `-${ones[n % 10]}` : ''}`,
]

/**
 * Must stay largest first, because each step passes only its remainder on.
 */
const groups: readonly (readonly [value: number, name: Pair])[] = [
  [100000, ['लाख', 'lakh']],
  [1000, ['हज़ार', 'thousand']],
  [100, ['सौ', 'hundred']],
]

/** A whole number below one crore in words. */
export function numberWords(n: number): Pair {
  const hi: string[] = []
  const en: string[] = []
  let rest = n
  for (const [value, [groupHi, groupEn]] of groups) {
    // For 250045 the counts are 2 lakh, 50 thousand and 0 hundred, leaving 45: "two lakh fifty
    // thousand forty-five". Below one crore the lakh count is at most 99, which the word tables
    // can cover.
    const count = Math.floor(rest / value)
    rest %= value
    // An empty group is left out rather than read as "zero hundred".
    if (!count) continue
    const [countHi, countEn] = under100(count)
    hi.push(countHi, groupHi)
    en.push(countEn, groupEn)
  }
  if (rest) {
    const [restHi, restEn] = under100(rest)
    hi.push(restHi)
    en.push(restEn)
  }
  return [hi.join(' '), en.join(' ')]
}
