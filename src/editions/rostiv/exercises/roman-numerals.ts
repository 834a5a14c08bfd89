/*
 * Derives a fixed run of Roman numeral exercises from one number v and passes them to add in Hindi
 * and English. The blocks mostly work with ordinary numbers and turn them into numerals through
 * roman at the end, so prompt, answer and explanation come from the same value. Tables at the top
 * hold the symbols, the forms that break the rules and the symbol sets, whose smallest and
 * greatest numbers are searched for once, when the module loads. Two puzzles have two forms each,
 * and v chooses which one is added. As the choices are remainders used as indexes, v must be a
 * whole number from 0 up.
 */
import { roman, romanParts } from '../../../common/roman'
import type { Pair } from '../../../common/text'
import { around, list, nearby, swapped } from './choices'
import type { ExerciseBuilder } from './lesson'

/**
 * The builder takes remainders by 7 to pick from this table, so they must change along with its
 * length. It has to stand above symbolSets, whose search reads it while the module is still
 * loading.
 */
const symbols: readonly (readonly [letter: string, value: number])[] = [
  ['I', 1],
  ['V', 5],
  ['X', 10],
  ['L', 50],
  ['C', 100],
  ['D', 500],
  ['M', 1000],
]

/** "X = 10, IV = 4" */
const decomposed = (n: number) => list(romanParts(n).map(([value, letters]) => `${letters} = ${value}`))

/**
 * Puts the letters into one fixed order, so that two numerals compare equal exactly when they use
 * the same letters equally often. Both XLIV and IVXL become ILVX.
 */
const sorted = (letters: string) => [...letters].sort().join('')

/** All numbers whose numeral takes each of some symbols exactly once, smallest first. */
function numbersUsing(letters: string): number[] {
  // The sum of the values is a safe upper limit for the search, because putting a smaller symbol
  // before a larger one only lowers the total. For IVXL it is 1 + 5 + 10 + 50 = 66, and among 1 to
  // 66 the matches are 44, 46, 64 and 66.
  const highest = symbols.reduce((sum, [letter, value]) => sum + (letters.includes(letter) ? value : 0), 0)
  const wanted = sorted(letters)
  return Array.from({ length: highest }, (_, place) => place + 1).filter(n => sorted(roman(n)) === wanted)
}

/** Four symbols with the smallest and the greatest number that they can write. */
const symbolSets = ['IVXL', 'XLCD', 'IVLC', 'IXCM', 'IXLC', 'IVXC'].map(letters => {
  // The search goes upwards, so the first match is the smallest and the last the greatest: IXCM
  // gives 909 (CMIX) and 1111 (MCXI). A set needs at least two matches. With none both values
  // would be undefined, and with one the wrong answers built from them would equal the right one.
  const numbers = numbersUsing(letters)
  return { letters: list([...letters]), smallest: numbers[0], greatest: numbers[numbers.length - 1] }
})

/** Wrong numerals in which the subtraction, the repetition or both break the rules. */
const crooked = [
  ['VIIII', 'IIV', 'IXIXX'],
  ['XXXX', 'VV', 'IL'],
  ['LL', 'IC', 'XXC'],
  ['DD', 'XM', 'IXX'],
]

/**
 * In each row, wrong puts the symbol from never before a larger one, while right holds three
 * allowed subtractions. These three become the wrong answers when the question asks for the faulty
 * form, so none of them may break the rules.
 */
const subtractions: readonly { never: string; wrong: string; right: readonly string[] }[] = [
  { never: 'V', wrong: 'VX', right: ['IV', 'IX', 'XL'] },
  { never: 'L', wrong: 'LC', right: ['XC', 'CD', 'XL'] },
  { never: 'D', wrong: 'DM', right: ['CM', 'CD', 'XC'] },
]

const repetition: Pair = [
  'I, X और C लगातार तीन बार तक आ सकते हैं। V, L और D कभी नहीं दोहराए जाते।',
  'I, X and C may stand up to three times in a row. V, L and D are never repeated.',
]

/** Roman numerals. */
export const romanNumerals: ExerciseBuilder = (v, add) => {
  // Numbers run from 116 to 875, so neither CM nor M is needed. With v = 3 the number is 149,
  // split into C = 100, XL = 40 and IX = 9, which makes CXLIX. The offsets skip 0, as that would
  // be the right answer again.
  const written = 116 + ((11 * v) % 760)
  add(
    '3.1',
    '1(j)',
    [`${written} को रोमन अंकों में लिखें।`, `Write ${written} in Roman numerals.`],
    roman(written),
    around(written, [-1, 1, 2], roman),
    [
      `संख्या को तोड़ें: ${decomposed(written)}। इन्हें साथ लिखने पर ${roman(written)} बनता है।`,
      `Split the number: ${decomposed(written)}. Written together, the symbols make ${roman(written)}.`,
    ],
  )

  // The reverse of the exercise before, from numeral to digits. Its own multiplier and range keep
  // it from simply asking for the same number back: v = 2 gives 197, shown as CXCVII, where the
  // exercise above has 138.
  const read = 163 + ((17 * v) % 705)
  add(
    '3.1',
    '2(g)',
    [`${roman(read)} को हिंदू-अरबी अंकों में लिखें।`, `Write ${roman(read)} in Hindu-Arabic numerals.`],
    `${read}`,
    nearby(read),
    [
      `हर समूह का मान लिखें: ${decomposed(read)}। जोड़ने पर ${read} मिलता है।`,
      `Write the value of each group: ${decomposed(read)}. They add up to ${read}.`,
    ],
  )

  // The distance is 1 to 4 and never 0, so the two numbers always differ and "=" is always wrong.
  // Even v puts the greater number on the right, odd v on the left. With v = 1 the numbers are 135
  // and 133, so CXXXV > CXXXIII.
  const left = 134 + (v % 650)
  const right = left + (v % 2 ? -1 : 1) * (1 + (v % 4))
  const [sign, other] = left < right ? ['<', '>'] : ['>', '<']
  const compared = (between: string) => `${roman(left)} ${between} ${roman(right)}`
  add(
    '3.1',
    '3(d)',
    [
      `${compared('□')} के खाने में > या < लिखें। कौन-सी तुलना सही है?`,
      `${compared('□')}. Put > or < in the box. Which comparison is true?`,
    ],
    compared(sign),
    [compared(other), compared('='), ['इनकी तुलना नहीं की जा सकती', 'They cannot be compared']],
    [
      `${roman(left)} = ${left} और ${roman(right)} = ${right}। ${left} ${sign} ${right}, इसलिए ${compared(sign)} सही है।`,
      `${roman(left)} = ${left} and ${roman(right)} = ${right}. Since ${left} ${sign} ${right}, ${compared(sign)}.`,
    ],
  )

  // Only places 0, 3 and 5 stay visible, so the step has to be worked out from a gap of several
  // steps. With v = 1 the series shows LXX, C and CXX: 100 − 70 = 30 over three steps gives 10,
  // and the missing numbers are 80, 90, 110, 130 and 140.
  const start = 10 * (6 + (v % 31))
  const stride = [5, 10, 20, 25][v % 4]
  const series = Array.from({ length: 8 }, (_, place) => start + place * stride)
  const blanks = [1, 2, 4, 6, 7]
  const missing = blanks.map(place => series[place])
  const shown = list(series.map((term, place) => (blanks.includes(place) ? '__' : roman(term))))
  add(
    '3.1',
    '4(c)',
    [
      `रोमन अंकों की श्रेणी पूरी करें और छूटी हुई संख्याएँ क्रम से लिखें: ${shown}।`,
      `Complete the Roman series and write the missing numerals in order: ${shown}.`,
    ],
    list(missing.map(roman)),
    swapped(missing.map(roman)).map(list),
    [
      `हर बार ${stride} जुड़ता है। छूटी हुई संख्याएँ ${list(missing)} हैं। रोमन अंकों में ये ${list(missing.map(roman))} हैं।`,
      `Each time ${stride} is added. The missing numbers are ${list(missing)}. In Roman numerals they are ${list(missing.map(roman))}.`,
    ],
  )

  // The four ranges do not overlap, so no value occurs twice and each numeral has one match. The
  // order of column B leaves no number opposite its own numeral: v = 0 gives 8, 115, 204, 302 in A
  // and 204, 302, 115, 8 in B.
  const matched = [8 + (v % 18), 115 + (v % 72), 204 + (v % 57), 302 + (v % 85)]
  const columnB = [2, 3, 1, 0].map(place => matched[place])
  const pairs = list(matched.map(n => `${roman(n)} = ${n}`))
  add(
    '3.1',
    '5',
    [
      `स्तंभ A को स्तंभ B से मिलाएँ और स्तंभ A के क्रम में उत्तर लिखें। स्तंभ A में ${list(matched.map(roman))} और स्तंभ B में ${list(columnB)} हैं।`,
      `Match column A to column B and give the matches in the order of column A. Column A: ${list(matched.map(roman))}. Column B: ${list(columnB)}.`,
    ],
    list(matched),
    swapped(matched).map(list),
    [`हर रोमन संख्या का मान लिखें: ${pairs}।`, `Write the value of each numeral: ${pairs}.`],
  )

  // The lowest bit of v decides between true and false and the rest picks the letter, so six
  // values in a row cover all six letters. With v = 3 the letter is X and the claim is true, with
  // v = 4 it is D and false. The wrong reasons include both verdicts, so knowing only true or
  // false does not settle it.
  const isRepeatable = v % 2 === 1
  const repeated = (isRepeatable ? ['I', 'X', 'C'] : ['V', 'L', 'D'])[Math.floor(v / 2) % 3]
  add(
    '3.1',
    '6(c)',
    [
      `सही या गलत: रोमन अंकों में ${repeated} लगातार तीन बार तक आ सकता है। सही कारण चुनें।`,
      `True or false: in standard Roman numerals, ${repeated} may be repeated up to three times in a row. Choose the correct reason.`,
    ],
    isRepeatable
      ? ['सही: I, X और C इतनी बार आ सकते हैं', 'True: I, X and C may be repeated that often']
      : [`गलत: अक्षर ${repeated} कभी नहीं दोहराया जाता`, `False: ${repeated} is never repeated in a numeral`],
    [
      ['सही: सातों अक्षर दोहराए जा सकते हैं', 'True: all seven symbols may be repeated'],
      ['गलत: कोई भी अक्षर लगातार केवल दो बार आ सकता है', 'False: any symbol may stand only twice in a row'],
      ['सही: हर अक्षर चार बार दोहराया जा सकता है', 'True: every symbol may be repeated four times'],
    ],
    repetition,
  )

  // The offsets count from the number in the prompt, not from the answer, so −1 is the one left
  // out. With v = 2 the prompt is LII, the answer LI, and the wrong numbers are 50, 52 and 53.
  const before = 38 + ((7 * v) % 237)
  add(
    '3.1',
    '7(b)',
    [
      `${roman(before)} की पूर्ववर्ती संख्या रोमन अंकों में लिखें।`,
      `Write the predecessor of ${roman(before)} in Roman numerals.`,
    ],
    roman(before - 1),
    around(before, [-2, 0, 1], roman),
    [
      `${roman(before)} = ${before}। ${before} − 1 = ${before - 1}, जिसे ${roman(before - 1)} लिखते हैं।`,
      `${roman(before)} = ${before}. The number before it is ${before} − 1 = ${before - 1}, written ${roman(before - 1)}.`,
    ],
  )

  // Here +1 is the offset left out, since it leads to the answer. With v = 2 the prompt is XXXV,
  // the answer XXXVI, and the wrong numbers are 34, 35 and 37.
  const after = 17 + ((9 * v) % 273)
  add(
    '3.1',
    '8(a)',
    [`${roman(after)} की परवर्ती संख्या रोमन अंकों में लिखें।`, `Write the successor of ${roman(after)} in Roman numerals.`],
    roman(after + 1),
    around(after, [-1, 0, 2], roman),
    [
      `${roman(after)} = ${after}। ${after} + 1 = ${after + 1}, जिसे ${roman(after + 1)} लिखते हैं।`,
      `${roman(after)} = ${after}. The number after it is ${after} + 1 = ${after + 1}, written ${roman(after + 1)}.`,
    ],
  )

  // The added amounts rise strictly, so there are no ties and only one right order. The mixed
  // order leaves no numeral at its final place and must be the same in both languages: v = 0 gives
  // 14, 16, 19, 21, 26, shown as XIX, XXI, XIV, XXVI, XVI.
  const smallest = 14 + ((11 * v) % 204)
  const rising = [0, 2, 5, 7, 12].map(more => smallest + more)
  add(
    '3.1',
    '9(a)',
    [
      `${list([2, 3, 0, 4, 1].map(place => roman(rising[place])))} को आरोही क्रम में लिखें।`,
      `Arrange in ascending order: ${list([2, 3, 0, 4, 1].map(place => roman(rising[place])))}.`,
    ],
    list(rising.map(roman)),
    swapped(rising.map(roman)).map(list),
    [
      `मान लिखकर क्रम में रखें: ${rising.join(' < ')}। रोमन अंकों में यह क्रम ${list(rising.map(roman))} है।`,
      `Write the values in order: ${rising.join(' < ')}. In Roman numerals: ${list(rising.map(roman))}.`,
    ],
  )

  // Works like the ascending exercise, but the list is built from the greatest number down, so it
  // is already the answer. With v = 0 it is 145, 130, 110, 35, 20, and the prompt shows CX, XX,
  // XXXV, CXXX, CXLV.
  const lowest = 20 + ((13 * v) % 190)
  const falling = [125, 110, 90, 15, 0].map(more => lowest + more)
  add(
    '3.1',
    '10(c)',
    [
      `${list([2, 4, 3, 1, 0].map(place => roman(falling[place])))} को अवरोही क्रम में लिखें।`,
      `Arrange in descending order: ${list([2, 4, 3, 1, 0].map(place => roman(falling[place])))}.`,
    ],
    list(falling.map(roman)),
    swapped(falling.map(roman)).map(list),
    [
      `मान लिखकर क्रम में रखें: ${falling.join(' > ')}। रोमन अंकों में यह क्रम ${list(falling.map(roman))} है।`,
      `Write the values in order: ${falling.join(' > ')}. In Roman numerals: ${list(falling.map(roman))}.`,
    ],
  )

  // The remainder by 3 picks the row and the remainder by 6 the form of the question, so six
  // values in a row show each row in both forms. Exactly one form is added. With v = 4 the row is
  // that of L and the second form asks for LC among XC, LC, CD and XL.
  const { never, wrong, right: allowed } = subtractions[v % 3]
  const standardPairs = 'IV, IX, XL, XC, CD, CM'
  if (v % 6 < 3)
    add(
      'Puzzle Bag',
      '2',
      [
        `I, ${never}, X और C में से कौन-सा अक्षर बड़े अक्षर से पहले लिखकर कभी नहीं घटाया जाता?`,
        `Which of I, ${never}, X and C can never stand before a larger symbol to be subtracted from it?`,
      ],
      never,
      ['I', 'X', 'C'],
      [
        `${standardPairs} में केवल I, X और C घटाए जाते हैं। ${never} कभी नहीं घटाया जाता।`,
        `Only I, X and C are subtracted: ${standardPairs}. The symbol ${never} never is.`,
      ],
    )
  else
    add(
      'Puzzle Bag',
      '2',
      [
        `${allowed[0]}, ${wrong}, ${allowed[1]} और ${allowed[2]} में से किसमें ऐसा अक्षर घटाया गया है जो घटाया नहीं जा सकता?`,
        `Which of ${allowed[0]}, ${wrong}, ${allowed[1]} and ${allowed[2]} subtracts a symbol that cannot be subtracted?`,
      ],
      wrong,
      allowed,
      [
        `${standardPairs} में केवल I, X और C घटाए जाते हैं। ${wrong} में ${never} घटाया गया है, जो गलत है।`,
        `Only I, X and C are subtracted: ${standardPairs}. In ${wrong}, the symbol ${never} is subtracted, which is wrong.`,
      ],
    )

  // Odd v asks for the missing symbol, even v for the number of symbols. The wrong answers come
  // from rest, which no longer holds the hidden symbol, so they cannot contain the answer. With v
  // = 1 the hidden one is L and the wrong answers are I, V and X.
  const letters = symbols.map(([letter]) => letter)
  const [hidden, hiddenValue] = symbols[(v + 2) % 7]
  const rest = letters.filter(letter => letter !== hidden)
  if (v % 2)
    add(
      'Puzzle Bag',
      '3',
      [
        `रोमन पद्धति के सात अक्षरों में से छह ${list(rest)} हैं। कौन-सा अक्षर छूट गया है?`,
        `Here are six of the seven Roman symbols: ${list(rest)}. Which one is missing?`,
      ],
      hidden,
      rest.slice(0, 3),
      [
        `सातों अक्षर ${list(letters)} हैं। छूटा हुआ अक्षर ${hidden} है और उसका मान ${hiddenValue} है।`,
        `The seven symbols are ${list(letters)}. The missing one is ${hidden}, which stands for ${hiddenValue}.`,
      ],
    )
  else
    add(
      'Puzzle Bag',
      '3',
      ['रोमन पद्धति में संख्याएँ लिखने के लिए कुल कितने अक्षर होते हैं?', 'How many basic letter symbols does the Roman system use?'],
      '7',
      ['5', '6', '8'],
      [`${list(letters)} कुल 7 अक्षर हैं।`, `There are 7 symbols: ${list(letters)}.`],
    )

  // The first two addends are whole tens and the third is 5, 10 or 15, so the sum stays at 145 or
  // less and can be done in the head. With v = 7 it is 40 + 30 + 10 = 80, shown as XL + XXX + X
  // with the answer LXXX.
  const addends = [10 * (2 + (v % 5)), 10 * (2 + (Math.floor(v / 5) % 6)), 5 * (1 + (v % 3))]
  const sum = addends[0] + addends[1] + addends[2]
  add(
    'Mental Maths',
    '1(c)',
    [
      `${addends.map(roman).join(' + ')} को जोड़ें और उत्तर रोमन अंकों में लिखें।`,
      `Add and write the result in Roman numerals: ${addends.map(roman).join(' + ')}.`,
    ],
    roman(sum),
    around(sum, [-1, 1, 2], roman),
    [
      `${addends.join(' + ')} = ${sum}, जिसे ${roman(sum)} लिखते हैं।`,
      `${addends.join(' + ')} = ${sum}, which is written ${roman(sum)}.`,
    ],
  )

  // The shift by 1 instead of 2 gives another symbol than the one hidden in the puzzle above for
  // the same v. The claim is false for each symbol, so only the letter and its value change. One
  // wrong answer also begins with "False", so the reason has to be read.
  const [letter, value] = symbols[(v + 1) % 7]
  add(
    'Mental Maths',
    '3(b)',
    [
      `सही या गलत: दशमलव पद्धति के अंकों की तरह ${letter} का मान भी इकाई या दहाई के स्थान से तय होता है। सही कारण चुनें।`,
      `True or false: like a decimal digit, ${letter} has a ones or tens place value that depends on its position. Choose the correct reason.`,
    ],
    [
      `गलत: ${letter} का मान ${value} है और कुल मान क्रम से तय होता है`,
      `False: ${letter} stands for ${value}, and the order sets the total`,
    ],
    [
      ['सही: सबसे दाएँ अक्षर का मान हमेशा दस से कम होता है', 'True: the rightmost symbol is always below ten'],
      [
        'सही: अक्षर को बाईं ओर खिसकाने से उसका मान दस गुना हो जाता है',
        'True: moving a symbol to the left multiplies its value by ten',
      ],
      ['गलत: रोमन अक्षरों के क्रम से कभी फ़र्क नहीं पड़ता', 'False: the order of Roman symbols never matters'],
    ],
    [
      'रोमन अंकों में स्थानमान नहीं होता। IX में I घटता है: 10 − 1 = 9। XI में I जुड़ता है: 10 + 1 = 11।',
      'Roman numerals have no place value. In IX, I is subtracted: 10 − 1 = 9. In XI, I is added: 10 + 1 = 11.',
    ],
  )

  // The difference is chosen first and added to the smaller number, so the result is always
  // positive and can be written in Roman numerals, which have no zero. With v = 5, 9 + 27 = 36,
  // and XXXVI − IX = XXVII.
  const small = 4 + (v % 19)
  const difference = 12 + ((3 * v) % 42)
  const large = small + difference
  add(
    'Think Beyond',
    '1(a)',
    [
      `${roman(large)} − ${roman(small)} का मान रोमन अंकों में लिखें।`,
      `Subtract and write the result in Roman numerals: ${roman(large)} − ${roman(small)}.`,
    ],
    roman(difference),
    around(difference, [-1, 1, 2], roman),
    [
      `${large} − ${small} = ${difference}, जिसे ${roman(difference)} लिखते हैं।`,
      `${large} − ${small} = ${difference}, which is written ${roman(difference)}.`,
    ],
  )

  // The two correct numerals always stand first and last around the three faulty ones. Each wrong
  // answer includes at least one correct numeral, so none can match the right list. With v = 1 the
  // entries are X, XXXX, VV, IL, LXXI and the answer is XXXX, VV, IL.
  const invalid = crooked[v % 4]
  const [good, alsoGood] = [roman(9 + (v % 31)), roman(70 + (v % 26))]
  const entries = list([good, ...invalid, alsoGood])
  add(
    'Think Beyond',
    '2',
    [
      `इनमें से कौन-सी संख्याएँ रोमन अंकों के नियमों के अनुसार नहीं लिखी गई हैं: ${entries}?`,
      `Which of these do not follow the rules of Roman numerals: ${entries}?`,
    ],
    list(invalid),
    [
      list([good, invalid[1], invalid[2]]),
      list([invalid[0], invalid[1], alsoGood]),
      list([good, invalid[0], alsoGood]),
    ],
    [
      `केवल ${standardPairs} में घटाते हैं। ${repetition[0]} समूह बड़े से छोटे के क्रम में आते हैं। ${list(invalid)} इन नियमों के विरुद्ध हैं।`,
      `Only ${standardPairs} subtract. ${repetition[1]} Groups go from larger to smaller. Against the rules: ${list(invalid)}.`,
    ],
  )

  // The answer must name the greatest number first, and the reversed order is offered as a wrong
  // answer. With v = 0 the set is I, V, X, L and the answer is LXVI, XLIV, that is 66 and 44. Part
  // (a) is open for discussion, so only part (b) is in the choices.
  const set = symbolSets[v % 6]
  const [least, most] = [roman(set.smallest), roman(set.greatest)]
  add(
    'Value Based',
    '(a)–(b)',
    [
      `रवि रोमन अंक सीखने में अपने बड़े भाई की मदद लेता है और भाई खुशी से सिखाता है। (a) भाई का कौन-सा गुण दिखता है? इस पर चर्चा करें। (b) ${set.letters} में से हर अक्षर ठीक एक बार लेकर सबसे बड़ी और फिर सबसे छोटी सही संख्या चुनें।`,
      `Ravi asks his elder brother for help with Roman numerals, and his brother gladly explains them. (a) Which value does the brother show? Discuss it. (b) Use each of ${set.letters} exactly once. Choose the greatest correct numeral and then the smallest.`,
    ],
    list([most, least]),
    [list([least, most]), list([least, least]), list([most, most])],
    [
      `(a) जैसे: दूसरों की मदद करने की इच्छा। (b) सबसे बड़ी संख्या ${most} = ${set.greatest} और सबसे छोटी ${least} = ${set.smallest} है।`,
      `(a) One possible answer is willingness to help. (b) The greatest is ${most} = ${set.greatest} and the smallest is ${least} = ${set.smallest}.`,
    ],
  )
}
