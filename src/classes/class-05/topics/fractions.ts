/*
 * Builds Class 5 questions on fractions and decimals, with the question text as pairs, Hindi first
 * and English second. A topic's `make` draws small whole numbers from `r`, works up from them to
 * the quantity that the pupil sees, and hands text, answer and worked explanation to a frame from
 * the kit, with wrong choices where the frame takes them. Working upwards is what makes the
 * divisions in the explanations come out exact. The topics share no changing state, but the order
 * of the draws matters: another order turns the same random values into a different question.
 */
import { pick } from '../../../common/random'
import type { Pair } from '../../../common/text'
import { counted } from '../../../common/text'
import { nquiz, quiz } from '../../kit/frames/junior'
import { numberQuestion } from '../../kit/frames/middle'
import { applyTheRule, fractionFound } from '../../kit/frames/practice'
import { simplified } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'
import { rupees } from '../../kit/units'

/**
 * Each pair is already in lowest terms and has its numerator below its denominator. `equivalent`
 * relies on both: it presents the pair itself as the simplest form, and it offers the upside-down
 * fraction as a wrong choice. A pair such as 2/4 would make a wrong answer count as right. `as
 * const` keeps the entries as two-number tuples for destructuring.
 */
const simplestFractions = [
  [1, 2],
  [2, 3],
  [3, 4],
  [2, 5],
  [3, 5],
  [4, 7],
  [5, 8],
  [7, 10],
] as const

/**
 * The fraction is not reduced, so 3 parts of size 6 stay 3/6 and match the steps of 1/6 that the
 * question speaks of.
 */
const mixedNumber = (wholes: number, parts: number, size: number): Pair => [
  `${wholes} पूरे और ${parts}/${size}`,
  `${wholes} + ${parts}/${size}`,
]

export const part: Topic = {
  id: 'g5-part',
  name: ['किसी मात्रा का भिन्न', 'A fraction of a quantity'],
  rule: ['किसी मात्रा का a/b = (मात्रा ÷ b) × a', 'a/b of a quantity = (quantity ÷ b) × a'],
  tip: [
    'पहले पूरी मात्रा के बराबर हिस्से करें, फिर जितने हिस्से पूछे गए हैं, उतने लें।',
    'Split the whole into equal parts first, then take as many parts as you need.',
  ],
  make(r) {
    const parts = r(3, 7)
    // Between 1 and one less than `parts`, so the coach is neither empty nor full.
    const taken = r(1, parts - 1)
    const size = r(3, 10)
    // Multiplying up keeps the division whole. With 5 parts, 3 taken and size 8 there are 40
    // seats: 40 ÷ 5 = 8, and 8 × 3 = 24 are taken.
    const all = parts * size
    // For a single part the multiplication would only repeat the size, so the explanation shows
    // the bare number.
    const seats = taken === 1 ? size : `${size} × ${taken} = ${size * taken}`
    return numberQuestion(
      [
        `रेल के एक डिब्बे में ${all} सीटें हैं। उनमें से ${taken}/${parts} सीटें भरी हैं। कितनी सीटें भरी हैं?`,
        `A train coach has ${all} seats. ${taken}/${parts} of them are taken. How many seats are taken?`,
      ],
      size * taken,
      [size, all - size * taken, all, size * taken + 1],
      [
        `${parts} बराबर हिस्से करें, तो हर हिस्से में ${all} ÷ ${parts} = ${size} सीटें होंगी। इसलिए ${taken}/${parts} सीटें, यानी ${seats} सीटें भरी हैं।`,
        `Each of ${parts} equal parts has ${all} ÷ ${parts} = ${size} seats. So ${taken}/${parts} of ${all} is ${seats} seats.`,
      ],
      ['सीटें', 'seats'],
    )
  },
}

export const decimal: Topic = {
  id: 'g5-decimal',
  name: ['दशमलव का जोड़', 'Adding decimals'],
  rule: ['रुपयों में रुपये और पैसों में पैसे जोड़ें।', 'Add rupees to rupees and paise to paise.'],
  tip: [
    'दशमलव बिंदु एक के नीचे एक लिखें। 100 पैसे = 1 रुपया।',
    'Write the decimal points under one another. 100 paise make 1 rupee.',
  ],
  make(r) {
    // Prices end in 25, 50 or 75 paise. Quarters are exact in binary floating point, so the sums
    // below need no rounding; steps of 0.10 would bring in small errors.
    const price = (whole: number, quarters: number) => whole + quarters / 4
    const pencil = price(r(2, 12), r(1, 3))
    const eraser = price(r(2, 9), r(1, 3))
    const sum = pencil + eraser
    const [p, e, s] = [pencil, eraser, sum].map(value => value.toFixed(2))
    // Adds only the paise, to choose the explanation. 5.75 and 3.25 give 75 + 25 = 100, which
    // already makes a rupee, so the test is strictly below 100. The total that is shown comes from
    // `sum`, not from here.
    const paise = 100 * ((pencil % 1) + (eraser % 1))
    const [stepHi, stepEn] =
      paise < 100
        ? [`पैसे मिलकर ${paise} होते हैं, यानी 1 रुपये से कम।`, `The paise make ${paise}, which is less than 1 rupee.`]
        : ['पहले पैसे जोड़ें और हर 100 पैसे का 1 रुपया बनाएँ।', 'Add the paise first, and change every 100 paise to 1 rupee.']
    return numberQuestion(
      [
        `एक पेंसिल ₹${p} की और एक रबर ₹${e} का है। दोनों का कुल दाम कितने रुपये है?`,
        `A pencil costs ₹${p} and an eraser ₹${e}. How many rupees do they cost together?`,
      ],
      sum,
      [sum - 1, sum + 0.25, sum + 1],
      [`${stepHi} ${p} + ${e} = ${s} रुपये।`, `${stepEn} So ${p} + ${e} = ${s} rupees.`],
      rupees,
      2,
    )
  },
}

export const equivalent: Topic = {
  id: 'g5-equivalent',
  name: ['तुल्य भिन्नें', 'Equivalent fractions'],
  rule: [
    'अंश और हर दोनों को एक ही संख्या से गुणा करें या भाग दें, तो भिन्न का मान वही रहता है। वह संख्या 0 नहीं हो सकती।',
    'Multiply or divide the numerator and the denominator by the same number, and the fraction keeps its value. That number cannot be 0.',
  ],
  tip: [
    'सरलतम रूप में अंश और हर का 1 से बड़ा कोई साझा गुणनखंड नहीं होता।',
    'In simplest form, the numerator and the denominator share no factor greater than 1.',
  ],
  make(r) {
    const [n, d] = pick(r, simplestFractions)
    const times = r(2, 6)
    // Scaling both numbers by `times` keeps the value: 3/4 with 5 becomes 15/20. Because the pair
    // is in lowest terms, `times` is also the greatest common factor, so one division by it leads
    // back to the simplest form.
    const numerator = n * times
    const denominator = d * times
    if (r(0, 1))
      return nquiz(
        [
          `खाली डिब्बे में कौन-सा अंश आएगा: ${n}/${d} = □/${denominator}?`,
          `Which numerator belongs in the box: ${n}/${d} = □/${denominator}?`,
        ],
        numerator,
        [
          `हर को ${times} से गुणा किया गया है: ${d} × ${times} = ${denominator}। अंश को भी ${times} से गुणा करें: ${n} × ${times} = ${numerator}।`,
          `The denominator is multiplied by ${times}: ${d} × ${times} = ${denominator}. Multiply the numerator by ${times} too: ${n} × ${times} = ${numerator}.`,
        ],
      )
    // The wrong choices divide only one of the two numbers, or turn the fraction over. For 15/20
    // they are 15/4, 3/20 and 20/15. As `times` is at least 2, none of them equals 3/4.
    return quiz(
      [`${numerator}/${denominator} को सरलतम रूप में लिखें।`, `Write ${numerator}/${denominator} in its simplest form.`],
      `${n}/${d}`,
      [`${numerator}/${d}`, `${n}/${denominator}`, `${denominator}/${numerator}`],
      [
        `अंश और हर दोनों को ${times} से भाग दें। नया अंश: ${numerator} ÷ ${times} = ${n}। नया हर: ${denominator} ÷ ${times} = ${d}। सरलतम रूप ${n}/${d} है।`,
        `Divide the numerator and the denominator by ${times}. The new numerator is ${numerator} ÷ ${times} = ${n}. The new denominator is ${denominator} ÷ ${times} = ${d}. The simplest form is ${n}/${d}.`,
      ],
    )
  },
}

export const compareFractions: Topic = {
  id: 'g5-compare-fractions',
  name: ['भिन्नों की तुलना', 'Comparing fractions'],
  rule: [
    'हर बराबर हों, तो बड़े अंश वाली भिन्न बड़ी होती है। अंश बराबर हों, तो छोटे हर वाली भिन्न बड़ी होती है।',
    'With equal denominators, the larger numerator makes the larger fraction. With equal numerators, the smaller denominator does.',
  ],
  tip: ['भागों की तुलना तभी करें, जब पूरी चीज़ें बराबर हों।', 'Compare only parts of wholes of the same size.'],
  make(r) {
    const base = r(2, 6)
    // Staying below `base` keeps the fractions under one whole in both forms: the largest
    // numerator is n + 3, at most base + 2, over base + 4.
    const n = r(1, base - 1)
    const sameDenominator = r(0, 1)
    const largest = r(0, 1)
    // The list runs in order of size, but the direction depends on the form. With base 4 and n 3,
    // equal denominators rise from 3/8 to 6/8, while equal numerators fall from 3/4 to 3/7.
    const fractions = [0, 1, 2, 3].map(more => (sameDenominator ? `${n + more}/${base + 4}` : `${n}/${base + more}`))
    // Equal flags mean the last entry: the largest of a rising list or the smallest of a falling
    // one. Otherwise it is the first. Both flags must stay 0 or 1, since `===` between a boolean
    // and a number would never match.
    const answer = fractions[sameDenominator === largest ? 3 : 0]
    const [askedHi, askedEn] = largest ? ['बड़ा', 'largest'] : ['छोटा', 'smallest']
    const [reasonHi, reasonEn] = sameDenominator
      ? ['हर बराबर हैं, इसलिए अंशों की तुलना करें।', 'The denominators are equal, so compare the numerators.']
      : [
          'अंश बराबर हैं, और रोटी के जितने ज़्यादा बराबर टुकड़े हों, हर टुकड़ा उतना ही छोटा होता है।',
          'The numerators are equal, and more equal pieces of a roti make each piece smaller.',
        ]
    return quiz(
      [
        `एक ही रोटी के इन हिस्सों की तुलना करें: ${fractions.join(', ')}। सबसे ${askedHi} हिस्सा कौन-सा है?`,
        `Compare these fractions of the same roti: ${fractions.join(', ')}. Which fraction is the ${askedEn}?`,
      ],
      answer,
      fractions.filter(fraction => fraction !== answer),
      [`${reasonHi} सबसे ${askedHi} हिस्सा ${answer} है।`, `${reasonEn} The ${askedEn} fraction is ${answer}.`],
    )
  },
}

export const improper: Topic = {
  id: 'g5-improper',
  name: ['पूरे और बचे हुए भाग', 'Wholes and parts left over'],
  rule: [
    'भिन्न का हर बताता है कि एक पूरे में कितने बराबर भाग हैं। अंश को हर से भाग देने पर पूरे और बचे हुए भाग मिलते हैं।',
    'The denominator tells how many equal parts make one whole. Numerator ÷ denominator gives the wholes and the parts left over.',
  ],
  tip: [
    'संख्या रेखा पर एक पूर्ण संख्या से अगली तक कितने बराबर कदम हैं, यह भिन्न का हर बताता है।',
    'On the number line, the denominator tells how many equal steps lead from one whole number to the next.',
  ],
  make(r) {
    const size = r(3, 9)
    const wholes = r(1, 4)
    const parts = r(1, size - 1)
    // With size 5, 2 wholes and 3 parts this is 13 steps, and 13/5 is 2 + 3/5. `parts` lies
    // between 1 and size - 1, so something is left over and it never fills another whole.
    const steps = wholes * size + parts
    const answer = mixedNumber(wholes, parts, size)
    // Each wrong choice changes either the wholes or the parts by one, so it differs from the
    // answer even when it reads 0 wholes or 0 parts.
    return quiz(
      [
        `संख्या रेखा पर 0 से शुरू करें। हर कदम 1/${size} का है। ${steps} कदम आगे चलकर आप कहाँ पहुँचेंगे?`,
        `Start at 0 on the number line and take ${steps} steps of 1/${size} each. Where do you land?`,
      ],
      answer,
      [
        mixedNumber(wholes + 1, parts, size),
        mixedNumber(wholes, parts - 1, size),
        mixedNumber(wholes - 1, parts, size),
      ],
      [
        `${size} कदमों से एक पूरा बनता है। ${steps} = ${size} × ${wholes} + ${parts}। ${steps}/${size} का मतलब है ${answer[0]}।`,
        `It takes ${size} steps to make one whole. So ${steps} = ${size} × ${wholes} + ${parts}. That means ${steps}/${size} = ${answer[1]}.`,
      ],
    )
  },
}

export const decimalPlace: Topic = {
  id: 'h5-decimal-place',
  name: ['दसवें और सौवें भाग', 'Tenths and hundredths'],
  rule: ['1 दसवाँ भाग = 10 सौवें भाग', '1 tenth = 10 hundredths'],
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  make(r) {
    const tenths = r(1, 9)
    const hundredths = r(1, 9)
    // 4 tenths and 5 hundredths make 45, passed on as 45 over 100 without reducing it; in lowest
    // terms that is 9/20. Both digits are at least 1, so the total runs from 11 to 99.
    const all = 10 * tenths + hundredths
    return fractionFound(
      [
        `${counted(tenths, 'दसवाँ भाग', 'दसवें भाग')} और ${counted(hundredths, 'सौवाँ भाग', 'सौवें भाग')} मिलकर कौन-सी भिन्न बनाते हैं? उत्तर सरलतम रूप में दें।`,
        `What fraction do ${tenths} tenths and ${hundredths} hundredths make together? Give it in lowest terms.`,
      ],
      [all, 100],
      [
        `दसवें भागों को सौवें भागों में बदलें: ${tenths}/10 = ${10 * tenths}/100। अब जोड़ें: ${10 * tenths}/100 + ${hundredths}/100 = ${simplified(all, 100)}।`,
        `Change the tenths to hundredths: ${tenths}/10 = ${10 * tenths}/100. Now add: ${10 * tenths}/100 + ${hundredths}/100 = ${simplified(all, 100)}.`,
      ],
    )
  },
}
