/*
 * Builds the class 7 practice topics on decimals. Each topic pairs fixed texts, Hindi first and
 * English second, with a `make` that draws its numbers once from `fourNumbers` and passes
 * question, answer and explanation to `nearby`. The drawn numbers serve both as digits pasted into
 * the text and as factors in the arithmetic, so the two must agree on place value. Answers are
 * worked out in whole numbers first, with at most one division at the end. The topics share no
 * state.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import type { Topic } from '../../kit/topic'

export const tenths: Topic = {
  id: 'n7-tenths',
  name: ['दशमलव का स्थानीय मान', 'decimal place value'],
  rule: ['1 = 10 दसवें भाग = 100 सौवें भाग = 1000 हज़ारवें भाग।', '1 = 10 tenths = 100 hundredths = 1,000 thousandths.'],
  tip: [
    'दशमलव बिंदु के दाईं ओर हर स्थान का मान पिछले स्थान का दसवाँ भाग होता है।',
    'Each place to the right of the decimal point is worth a tenth of the place before it.',
  ],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // The digits are joined as text, so this matches the sum below only while b and c are single
    // digits. With a = 3, b = 4 and c = 7 it reads 3.47, and the answer is 300 + 40 + 7 = 347.
    const length = `${a}.${b}${c}`
    const sum = `${100 * a} + ${10 * b} + ${c} = ${100 * a + 10 * b + c}`
    return nearby({
      q: [`${length} सेमी में एक सेमी के कितने सौवें भाग हैं?`, `How many hundredths of a centimetre are there in ${length} cm?`],
      answer: 100 * a + 10 * b + c,
      why: [
        `${a} पूरे सेमी में ${100 * a} और ${b} दसवें भागों में ${10 * b} सौवें भाग हैं। कुल ${sum} सौवें भाग हैं।`,
        `The ${a} whole centimetres are ${100 * a} hundredths, and the ${b} tenths are ${10 * b} hundredths. In all there are ${sum} hundredths.`,
      ],
    })
  },
}

export const decimalSum: Topic = {
  id: 'n7-decimal-sum',
  name: ['दशमलव जोड़ना और घटाना', 'adding and subtracting decimals'],
  rule: [
    'एक जैसे स्थानों के अंक जोड़ें या घटाएँ। दशमलव के बाद आखिर में लगे 0 से मान नहीं बदलता।',
    'Add or subtract matching place values. Trailing zeros after a decimal do not change its value.',
  ],
  tip: ['पहले दोनों माप एक ही इकाई में लिखें।', 'First write both measures in the same unit.'],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // Inside this method the name hides the topic `tenths` above. The rope is counted in whole
    // tenths, so 5.3 metres becomes 53.
    const tenths = 10 * a + b
    // Subtracting whole tenths and dividing once avoids the rounding tail that subtracting two
    // binary fractions can leave. For 5.3 and 0.7 this gives (53 − 7) / 10 = 4.6. With a at least
    // 1 and c a single digit, some rope is left.
    const left = (tenths - c) / 10
    return nearby({
      q: [
        `${a}.${b} मीटर लंबी रस्सी से 0.${c} मीटर का टुकड़ा काट लिया गया। कितने मीटर रस्सी बची?`,
        `A piece 0.${c} metres long is cut from a rope ${a}.${b} metres long. How many metres of rope are left?`,
      ],
      answer: left,
      why: [
        `${a}.${b} में ${tenths} और 0.${c} में ${c} दसवें भाग हैं। ${tenths} − ${c} = ${tenths - c} दसवें भाग, यानी ${left} मीटर रस्सी बची।`,
        `There are ${tenths} tenths in ${a}.${b} and ${c} tenths in 0.${c}. So ${tenths} − ${c} = ${tenths - c} tenths are left, which is ${left} metres.`,
      ],
    })
  },
}

export const decimalMul: Topic = {
  id: 'n7-decimal-mul',
  name: ['दशमलव गुणन', 'decimal multiplication'],
  rule: [
    'गुणनफल में उतने दशमलव स्थान होते हैं, जितने दोनों संख्याओं में मिलाकर हैं। आखिर के 0 उसके बाद हटाएँ।',
    'Before removing trailing zeros, the number of decimal places in a product is the sum of the decimal places in its factors.',
  ],
  tip: [
    'पहले दशमलव बिंदु के बिना गुणा करें, फिर बिंदु लगाएँ।',
    'First multiply without the decimal points, then place the point.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    // Each factor is a number of tenths, so the whole product is divided by 10 × 10. This holds
    // while a and b are single digits.
    const product = (a * b) / 100
    const placed = product.toFixed(2)
    // A number prints without trailing zeros, but the rule speaks of two places. For 0.4 × 0.5 the
    // text is "0.20 = 0.2", which shows the zero being dropped; for 0.3 × 0.4 both forms are 0.12
    // and one is enough.
    const result = placed === `${product}` ? placed : `${placed} = ${product}`
    return nearby({
      q: [`0.${a} और 0.${b} का गुणनफल क्या है?`, `What is the product of 0.${a} and 0.${b}?`],
      answer: product,
      why: [
        `बिंदु के बिना ${a} × ${b} = ${a * b} है। दोनों संख्याओं में मिलाकर 2 दशमलव स्थान हैं, इसलिए उत्तर ${result} है।`,
        `Without the points, ${a} × ${b} = ${a * b}. The two numbers have 2 decimal places in all, so the answer is ${result}.`,
      ],
    })
  },
}

export const decimalDiv: Topic = {
  id: 'n7-decimal-div',
  name: ['दशमलव भाग', 'Dividing decimals'],
  rule: [
    'भाज्य और भाजक को 0 के अलावा एक ही संख्या से गुणा करने पर भागफल नहीं बदलता।',
    'When the dividend and divisor are multiplied by the same non-zero number, the quotient remains the same.',
  ],
  tip: [
    'भाजक को पूर्ण संख्या बनाने के लिए दोनों को 10, 100 या 1000 से गुणा करें।',
    'Multiply both by 10, 100 or 1000 to make the divisor a whole number.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The dividend is built from the answer, so the quotient comes out as exactly a. With a = 6
    // and b = 4 the question is 2.4 ÷ 0.4, and multiplying both by 10 gives 24 ÷ 4 = 6. b must not
    // be 0.
    const dividend = (a * b) / 10
    return nearby({
      q: [`${dividend} को 0.${b} से भाग देने पर क्या मिलेगा?`, `What is ${dividend} divided by 0.${b}?`],
      answer: a,
      why: [
        `दोनों संख्याओं को 10 से गुणा करें। अब ${a * b} ÷ ${b} = ${a} है।`,
        `Multiply both numbers by 10. Now ${a * b} ÷ ${b} = ${a}.`,
      ],
    })
  },
}

export const measurement: Topic = {
  id: 'n7-measurement',
  name: ['दशमलव से इकाई परिवर्तन', 'decimal to unit conversion'],
  rule: ['1 मीटर = 100 सेमी = 1000 मिमी। 1 किलोग्राम = 1000 ग्राम।', '1 m = 100 cm = 1,000 mm. 1 kg = 1,000 gram.'],
  tip: ['इकाई छोटी हो, तो संख्या बड़ी होती है।', 'A smaller unit gives a larger number.'],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    const mass = `${a}.${b}${c}`
    // Adds the grams place by place, which keeps the answer a whole number without multiplying a
    // decimal by 1000. For 3.47 kg it is 3000 + 400 + 70 = 3470.
    const grams = 1000 * a + 100 * b + 10 * c
    return nearby({
      q: [`${mass} किलोग्राम में कितने ग्राम हैं?`, `How many grams are there in ${mass} kg?`],
      answer: grams,
      why: [
        `1 किलोग्राम में 1000 ग्राम होते हैं। इसलिए ${mass} × 1000 = ${grams} ग्राम हैं।`,
        `There are 1000 grams in 1 kg. So there are ${mass} × 1000 = ${grams} grams.`,
      ],
    })
  },
}
