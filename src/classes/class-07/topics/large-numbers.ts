/*
 * Builds three topics on large numbers: changing crore into lakh, rounding to the nearest lakh,
 * and regrouping factors to reach 100. Each `make` scales the small numbers from `fourNumbers` by
 * powers of ten and hands the finished question to `nearby`. All answers are computed in whole
 * units, and the same values are repeated in the explanation.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import type { Topic } from '../../kit/topic'

export const large: Topic = {
  id: 'n7-large',
  name: ['लाख, करोड़ और मिलियन', 'lakh, crore and million'],
  rule: [
    '1 लाख = 10⁵, 1 करोड़ = 10⁷, 1 मिलियन = 10 लाख, 1 बिलियन = 100 करोड़।',
    '1 lakh = 10⁵, 1 crore = 10⁷, 1 million = 10 lakh , 1 billion = 100 crore.',
  ],
  tip: ['बड़ी इकाई को छोटी इकाई में बदलने के लिए गुणा करें।', 'Multiply when you change a larger unit into a smaller one.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The crore part alone, counted in lakh. For 3 crore 7 lakh it is 300, and adding b gives 307.
    const lakh = 100 * a
    return nearby({
      q: [`${a} करोड़ ${b} लाख में कुल कितने लाख हैं?`, `How many lakh are there in ${a} crore ${b} lakh?`],
      answer: lakh + b,
      why: [
        `1 करोड़ में 100 लाख होते हैं, इसलिए ${a} करोड़ = ${lakh} लाख। कुल ${lakh} + ${b} = ${lakh + b} लाख हैं।`,
        `There are 100 lakh in 1 crore, so ${a} crore = ${lakh} lakh. In all there are ${lakh} + ${b} = ${lakh + b} lakh.`,
      ],
    })
  },
}

export const round: Topic = {
  id: 'n7-round',
  name: ['बड़े मान का अनुमान', 'large value estimate'],
  rule: [
    'जिस स्थान तक सन्निकटन करना है, उसके दाईं ओर का अंक 5 या उससे बड़ा हो, तो उस स्थान में 1 जोड़ें।',
    'Increase one if the digit to the right of the position to be rounded is 5 or higher.',
  ],
  tip: ['दाईं ओर के छोटे स्थानों पर 0 लिखें।', 'Fill the smaller places on the right with zeros.'],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // With single digits, b is the ten-thousands digit and c only fills the hundreds. So b alone
    // decides which way the number rounds, and the explanation can refer to that digit only.
    const number = 100000 * a + 10000 * b + 100 * c
    // `Math.round` takes a positive half upwards, which agrees with "5 or more" in the text. For
    // 350200 the quotient 3.502 rounds to 4, giving 400000; 340200 gives 300000.
    const lakh = 100000 * Math.round(number / 100000)
    return nearby({
      q: [`${number} को निकटतम लाख तक सन्निकटित करें।`, `Round ${number} to the nearest lakh.`],
      answer: lakh,
      why: [
        `दस हज़ार के स्थान पर ${b} है, जो ${b < 5 ? '5 से छोटा' : '5 या उससे बड़ा'} है। इसलिए निकटतम लाख ${lakh} है।`,
        `The ten-thousands digit is ${b}, which is ${b < 5 ? 'less than 5' : '5 or more'}. So the nearest lakh is ${lakh}.`,
      ],
    })
  },
}

export const times: Topic = {
  id: 'n7-times',
  name: ['शून्यों का गुणन', 'Multiplying powers of ten'],
  rule: [
    '10ᵐ × 10ⁿ = 10ᵐ⁺ⁿ। संख्याओं को अलग समूहों में गुणा करने पर गुणनफल वही रहता है।',
    '10 ᵐ × 10ⁿ = 10 ᵐ ⁺ⁿ . When the factors are grouped again, the product remains the same.',
  ],
  tip: [
    'पहले उन दो संख्याओं का गुणा करें, जिनका गुणनफल 10, 100 या 1000 हो।',
    'First multiply two numbers whose product is 10, 100 or 1000.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    // 25 and 4 stand side by side between the drawn factors so that the learner can pair them
    // first. With a = 3 and b = 7 the value is 21 × 100 = 2100.
    const expression = `${a} × 25 × 4 × ${b}`
    const product = `${a} × ${b} × 100 = ${100 * a * b}`
    return nearby({
      q: [`${expression} का मान क्या है?`, `What is the value of ${expression}?`],
      answer: 100 * a * b,
      why: [`पहले 25 × 4 = 100 निकालें। फिर ${product}।`, `First work out 25 × 4 = 100. Then ${product}.`],
    })
  },
}
