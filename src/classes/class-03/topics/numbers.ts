/*
 * Makes exercises on place value, multiplying, sharing, number patterns, mental sums, digit
 * puzzles and rounding. Most topics draw their parts first and build the total from them, so the
 * answer is known before the question is worded and the working can show the same parts. The
 * number line and rounding topics only choose a range and leave the rest to shared builders. Where
 * wrong options are listed, they are computed from the same drawn numbers as the answer.
 */
import { pick } from '../../../common/random'
import { counted } from '../../../common/text'
import { rounded, sequence } from '../../kit/calculating'
import { nquiz, numberQuiz } from '../../kit/frames/junior'
import type { Topic } from '../../kit/topic'

/** Groups of sacks: "सौ बोरियों का 1 समूह", "सौ-सौ बोरियों के 3 समूह". */
const sackGroups = (size: string, count: number) =>
  count === 1 ? `${size} बोरियों का 1 समूह` : `${size}-${size} बोरियों के ${count} समूह`

export const hundreds: Topic = {
  id: 'g3-hundreds',
  name: ['सैकड़ा, दहाई और इकाई', 'Hundreds, tens and ones'],
  rule: ['संख्या = सैकड़ा × 100 + दहाई × 10 + इकाई', 'Number = hundreds × 100 + tens × 10 + ones'],
  tip: [
    'सैकड़ा, दहाई और इकाई अलग-अलग लिखें, तब हर अंक का मान दिखेगा।',
    'Write the hundreds, tens and ones apart to see what each digit is worth.',
  ],
  make(r) {
    const h = r(1, 9)
    // Can be 0, as in 305. The worked sum then drops the tens term instead of showing 0 × 10.
    const t = r(0, 9)
    const u = r(1, 9)
    // For 345 the wrong options are 309 (the tens digit added as ones), 354 (tens and ones
    // swapped), 75 (hundreds taken as tens) and 355 (one ten too many).
    const total = 100 * h + 10 * t + u
    const sum = t
      ? `${h} × 100 + ${t} × 10 + ${u} = ${100 * h} + ${10 * t} + ${u} = ${total}`
      : `${h} × 100 + ${u} = ${100 * h} + ${u} = ${total}`
    return numberQuiz(
      [
        `मालगाड़ी में ${sackGroups('सौ', h)} और ${sackGroups('दस', t)} लादें। ${counted(u, 'बोरी', 'बोरियाँ')} अलग से लादें। कुल कितनी बोरियाँ होंगी?`,
        `Load a goods train with ${h} groups of a hundred sacks, ${t} groups of ten and ${u} single sacks. How many sacks are there?`,
      ],
      total,
      [100 * h + t + u, 100 * h + 10 * u + t, 10 * h + 10 * t + u, total + 10],
      [`${sum} बोरियाँ।`, `${sum} sacks.`],
    )
  },
}

export const multiply: Topic = {
  id: 'g3-multiply',
  name: ['कतारों में सीटें', 'Seats in rows'],
  rule: ['कतारों की संख्या × हर कतार की सीटें = कुल सीटें', 'Number of rows × seats in each row = total'],
  tip: ['पहले एक कतार कम लेकर गुणा करें, फिर एक पूरी कतार जोड़ें।', 'Multiply with one row fewer first, then add one full row.'],
  make(r) {
    // At least 3, so the explanation, which starts with one row fewer, still speaks of 2 or more
    // rows. For 4 rows of 6 it goes 3 × 6 = 18, then 18 + 6 = 24.
    const rows = r(3, 9)
    const seats = r(3, 9)
    const total = rows * seats
    const fewer = rows - 1
    return numberQuiz(
      [
        `${rows} कतारें हैं। हर कतार में ${seats} सीटें हैं। कुल कितनी सीटें हैं?`,
        `There are ${rows} rows with ${seats} seats each. Count in groups of ${seats}. How many seats are there?`,
      ],
      total,
      [rows + seats, total - seats, total + seats],
      [
        `${fewer} कतारों में ${fewer} × ${seats} = ${total - seats} सीटें हैं। एक कतार और जोड़ें: ${total - seats} + ${seats} = ${total}।`,
        `In ${fewer} rows there are ${fewer} × ${seats} = ${total - seats} seats. Add one more row: ${total - seats} + ${seats} = ${total}.`,
      ],
    )
  },
}

export const share: Topic = {
  id: 'g3-share',
  name: ['टोकरियों में संतरे', 'Oranges in baskets'],
  rule: ['कुल चीज़ें ÷ समूहों की संख्या = हर समूह की चीज़ें', 'Total ÷ number of groups = things in each group'],
  tip: [
    'सोचें कि समूहों की संख्या को कितने से गुणा करने पर कुल चीज़ें मिलती हैं।',
    'Think what number times the number of groups gives the total.',
  ],
  make(r) {
    const groups = r(3, 8)
    const each = r(3, 9)
    // The total is built by multiplying, so the division leaves no remainder: 5 baskets of 7 make
    // 35, and 35 ÷ 5 gives back 7. The answer is `each`, one of the drawn numbers.
    const total = groups * each
    return numberQuiz(
      [
        `${total} संतरे ${groups} टोकरियों में बराबर बाँटें। हर टोकरी में कितने संतरे आएँगे?`,
        `Share ${total} oranges equally between ${groups} baskets. How many oranges go in each?`,
      ],
      each,
      [groups, each + 1, each - 1, total - groups],
      [
        `${groups} × ${each} = ${total}। इसलिए ${total} ÷ ${groups} = ${each} संतरे।`,
        `We know that ${groups} × ${each} = ${total}. So ${total} ÷ ${groups} = ${each} oranges.`,
      ],
    )
  },
}

export const lineJumps: Topic = {
  id: 'g3-line-jumps',
  name: ['संख्या रेखा पर छलाँगें', 'Jumps on the number line'],
  rule: [
    'बराबर छलाँगों में हर बार एक ही संख्या जुड़ती है या घटती है।',
    'Equal jumps add or subtract the same number every time.',
  ],
  tip: ['देखें कि संख्याएँ बढ़ रही हैं या घट रही हैं।', 'See whether the numbers go up or down.'],
  // The start is drawn before the step. From 105 upwards, even jumps of −10 can be made ten times
  // without going below 0. The list of steps has no 0, with which the numbers would stand still.
  make: r => sequence(r(105, 175), pick(r, [-10, -5, -2, 2, 5, 10])),
}

export const mental: Topic = {
  id: 'g3-mental',
  name: ['मन में जोड़ें', 'Add in your head'],
  rule: [
    '99 जोड़ने के लिए 100 जोड़ें और 1 घटाएँ। किसी दहाई या सैकड़े से थोड़ी छोटी संख्या जोड़नी हो, तो भी ऐसा ही करें।',
    'To add 99, add 100 and take away 1. Do the same with other numbers just below a ten or a hundred.',
  ],
  tip: [
    'देखें कि दूसरी संख्या अगली पूरी दहाई या सैकड़े से कितनी कम है।',
    'See how far the second number is from the next full ten or hundred.',
  ],
  make(r) {
    const a = r(125, 650)
    const near = pick(r, [20, 50, 100, 200])
    const short = r(1, 3)
    // At most 3 below the round number, so the trick in the rule pays off. With `near` 100 and
    // `short` 2, 248 + 98 becomes 248 + 100 = 348, then 348 − 2 = 346.
    const b = near - short
    const beyond = a + near
    const sum = a + b
    return nquiz(
      [
        `${a} + ${b} कितना होता है? पास की पूरी दहाई या सैकड़े की मदद लें।`,
        `How much is ${a} + ${b}? Use a nearby ten or hundred to help you.`,
      ],
      sum,
      [
        `${b} = ${near} − ${short}। पहले ${near} जोड़ें: ${a} + ${near} = ${beyond}। फिर ${short} घटाएँ: ${beyond} − ${short} = ${sum}।`,
        `We know that ${b} = ${near} − ${short}. First add ${near}: ${a} + ${near} = ${beyond}. Then take away ${short}: ${beyond} − ${short} = ${sum}.`,
      ],
    )
  },
}

export const formNumbers: Topic = {
  id: 'g3-form-numbers',
  name: ['अंकों से संख्या बनाएँ', 'Make a number from digits'],
  rule: [
    'सबसे बड़ी संख्या के लिए सबसे बड़ा अंक सबसे पहले लिखें। सबसे छोटी संख्या के लिए सबसे छोटा अंक सबसे पहले लिखें, पर 0 नहीं।',
    'For the largest number, write the largest digit first. For the smallest number, write the smallest digit first, but not 0.',
  ],
  tip: ['पहले सैकड़े का अंक चुनें, फिर दहाई का।', 'Choose the hundreds digit first, then the tens digit.'],
  make(r) {
    // The three ranges don't overlap, so a < b < c holds without sorting and no digit repeats.
    // None can be 0, so the smallest number needs no special care with its first digit.
    const a = r(1, 3)
    const b = r(4, 6)
    const c = r(7, 9)
    const largest = r(0, 1) === 1
    const digits = largest ? [c, b, a] : [a, b, c]
    const answer = Number(digits.join(''))
    // The wording in both languages follows the same flag as `digits`. If one of them changes
    // alone, the question and its working disagree.
    const [asked, order] = largest ? ['बड़ी', 'बड़े से छोटे'] : ['छोटी', 'छोटे से बड़े']
    const [askedEn, orderEn] = largest ? ['largest', 'largest to smallest'] : ['smallest', 'smallest to largest']
    // The wrong options serve both variants, since they are neither fully rising nor fully
    // falling. For 2, 5 and 8 the answer is 852 or 258, and the options are 582, 825 and 285.
    // `undefined` fills the place of the unit, as these numbers have none.
    return nquiz(
      [
        `अंक ${b}, ${a} और ${c} ठीक एक-एक बार लें। इनसे तीन अंकों की सबसे ${asked} संख्या कौन-सी बनेगी?`,
        `Use the digits ${b}, ${a} and ${c} exactly once each. What is the ${askedEn} three-digit number you can make?`,
      ],
      answer,
      [
        `सैकड़े के अंक का मान सबसे अधिक होता है। अंक ${order} के क्रम में लिखें: ${digits.join(', ')}। संख्या ${answer} बनती है।`,
        `The hundreds place counts most. Write the digits from ${orderEn}: ${digits.join(', ')}. They make ${answer}.`,
      ],
      undefined,
      [100 * b + 10 * c + a, 100 * c + 10 * a + b, 100 * a + 10 * c + b],
    )
  },
}

export const estimate: Topic = {
  id: 'g3-estimate',
  name: ['सबसे पास की दहाई', 'The nearest ten'],
  rule: [
    'संख्या से ठीक छोटी और ठीक बड़ी पूरी दहाई देखें। जो अधिक पास है, वही लें। संख्या खुद पूरी दहाई हो, तो वही उत्तर है।',
    'Look at the tens just below and just above the number. Take the nearer one. A number that is itself a ten stays as it is.',
  ],
  tip: [
    'इकाई का अंक देखें: 5 या उससे बड़ा हो, तो बड़ी दहाई लें।',
    'Look at the ones digit: if it is 5 or more, take the higher ten.',
  ],
  // The range includes full tens such as 340, which the rule mentions, and reaches 998, whose
  // nearest ten is 1000.
  make: r => rounded(r(101, 998), 10),
}
