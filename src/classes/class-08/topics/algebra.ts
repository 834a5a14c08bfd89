/*
 * Makes class 8 questions on identities, expansion, factorising and linear equations, with their
 * texts in Hindi and then English. A topic's make draws its numbers from r, directly or through
 * fourNumbers, and works out the printed terms from them, so the divisions in the solutions leave
 * no remainder. Most topics pass question, answer and solution to a frame of the kit, while
 * factorDivision, whose answer is an expression, returns the finished question itself. The topics
 * share no state.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberQuestion } from '../../kit/frames/middle'
import { applyTheRule, numberFound, startWithGivens } from '../../kit/frames/practice'
import type { Topic } from '../../kit/topic'

export const identity: Topic = {
  id: 'g8-identity',
  name: ['योग का वर्ग', 'square of sum'],
  rule: ['(a + b)² = a² + 2ab + b²', '(a + b)² = a² + 2ab + b²'],
  tip: ['दो बराबर कोष्ठकों का गुणा करने पर ab दो बार आता है।', 'Multiplying the two equal brackets gives ab twice.'],
  // The wrong answers leave out 2ab, count ab only once, or give it a minus sign. As t and b are
  // above 0, they differ from the value and from each other. For t = 30 and b = 4 the value is 900
  // + 240 + 16 = 1156, against 916, 1036 and 676.
  make(r) {
    const t = 10 * r(1, 6)
    const b = r(1, 5)
    const value = (t + b) ** 2
    const terms = `${t * t} + ${2 * t * b} + ${b * b} = ${value}`
    return numberQuestion(
      [`(a + b)² की सर्वसमिका से (${t} + ${b})² का मान निकालें।`, `Use the identity for (a + b)² to find (${t} + ${b})².`],
      value,
      [t * t + b * b, t * t + t * b + b * b, (t - b) ** 2],
      [
        `सर्वसमिका से ${t}² + 2 × ${t} × ${b} + ${b}² मिलता है। तीनों पद जोड़ें: ${terms}।`,
        `The identity gives ${t}² + 2 × ${t} × ${b} + ${b}². Add the three terms: ${terms}.`,
      ],
    )
  },
}

export const factor: Topic = {
  id: 'g8-factor',
  name: ['वर्गों का अंतर', 'difference of squares'],
  rule: ['(a + b)(a − b) = a² − b²', '(a + b)(a − b) = a² − b²'],
  tip: [
    'जो दो संख्याएँ किसी आसान संख्या से बराबर दूरी पर हों, उनका गुणा इस सर्वसमिका से जल्दी होता है।',
    'This identity quickly multiplies two numbers that are equally far from a convenient number.',
  ],
  make(r) {
    // a is the round number halfway between the two factors, and b is their distance from it. With
    // a = 50 and b = 3 the learner sees 53 and 47, and the answer is 2500 − 9 = 2491.
    const a = 10 * r(2, 10)
    const b = r(1, 7)
    // Inside this make the name hides the exported topic product.
    const product = a * a - b * b
    const [more, less] = [a + b, a - b]
    return numberQuestion(
      [
        `a² − b² की सर्वसमिका से ${more} और ${less} का गुणनफल निकालें।`,
        `Use the identity for a² − b² to find the product of ${more} and ${less}.`,
      ],
      product,
      [a * a + b * b, (a - b) ** 2, a * a - 2 * b],
      [
        `${more} = ${a} + ${b} और ${less} = ${a} − ${b} है। इसलिए गुणनफल ${a}² − ${b}² = ${a * a} − ${b * b} = ${product} है।`,
        `Here ${more} = ${a} + ${b} and ${less} = ${a} − ${b}. So the product is ${a}² − ${b}² = ${a * a} − ${b * b} = ${product}.`,
      ],
    )
  },
}

export const linear: Topic = {
  id: 'g8-linear',
  name: ['दोनों ओर चर', 'variables on both sides'],
  rule: [
    'ax + b = cx + d से (a − c)x = d − b मिलता है।',
    'From ax + b = cx + d, subtract cx and b to obtain (a−c)x = d−b.',
  ],
  tip: [
    'दोनों पक्षों में एक जैसी क्रिया करके x वाले पद एक ओर और संख्याएँ दूसरी ओर लाएँ।',
    'Do the same on both sides to bring the x terms to one side and the numbers to the other.',
  ],
  make(r) {
    // The equation is built backwards from x. Because a exceeds c by left, the x terms never
    // cancel, and d is computed so that x comes out whole. For c = 2, left = 3, x = 4 and b = 5 it
    // reads 5x + 5 = 2x + 17, which becomes 3x = 12.
    const c = r(1, 5)
    const left = r(2, 6)
    const x = r(2, 12)
    const b = r(1, 8)
    const a = c + left
    const d = left * x + b
    // Only c can be 1, since left is at least 2 and a at least 3, so only this term has to avoid
    // the spelling 1x.
    const term = c === 1 ? 'x' : `${c}x`
    return numberQuestion(
      [`${a}x + ${b} = ${term} + ${d} हो, तो x का मान क्या है?`, `If ${a}x + ${b} = ${term} + ${d}, what is x?`],
      x,
      [left * x, x + left, x + b, x - 1],
      [
        `दोनों पक्षों से ${term} और ${b} घटाएँ: ${left}x = ${d} − ${b} = ${left * x}। अब ${left} से भाग दें: x = ${left * x} ÷ ${left} = ${x}।`,
        `Subtract ${term} and ${b} from both sides: ${left}x = ${d} − ${b} = ${left * x}. Now divide by ${left}: x = ${left * x} ÷ ${left} = ${x}.`,
      ],
    )
  },
}

export const product: Topic = {
  id: 'n8-product',
  name: ['वितरण से दो द्विपद', 'Expanding two binomials'],
  rule: ['(x+a)(x+b)=x²+(a+b)x+ab। (x−a)²=x²−2ax+a²।', '(x+a)(x+b)=x²+(a+b)x+ab. (x−a)²=x²−2ax+a².'],
  tip: ['एक कोष्ठक के हर पद को दूसरे कोष्ठक के हर पद से गुणा करें।', 'Multiply each term by each term of the other bracket.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    return nearby({
      q: [
        `(x + ${a})(x + ${b}) का विस्तार करने पर x का गुणांक क्या होगा?`,
        `What is the coefficient of x in the expansion of (x + ${a})(x + ${b})?`,
      ],
      answer: a + b,
      why: [
        `x वाले पद ${a}x और ${b}x हैं। इसलिए x का गुणांक ${a} + ${b} = ${a + b} है।`,
        `The terms with x are ${a}x and ${b}x. So the coefficient of x is ${a} + ${b} = ${a + b}.`,
      ],
    })
  },
}

export const common: Topic = {
  id: 'n8-common',
  name: ['साझा गुणनखंड निकालना', 'finding common factors'],
  rule: ['ab+ac = a(b+c)। a(x−y)=ax−ay।', 'ab+ac = a(b+c). a(x−y)=ax−ay.'],
  tip: [
    'साझा गुणनखंड को कोष्ठक के बाहर लिखें। यह वितरण का उलटा है।',
    'Write the common factor outside the bracket. This is the reverse of expanding.',
  ],
  make(r) {
    // Both printed numbers are multiples of a, so dividing by a gives back b exactly. For a = 4, b
    // = 3 and c = 5 the text shows 12x + 20 and 4(kx + 5), so k = 3.
    const { a, b, c } = fourNumbers(r)
    return nearby({
      q: [
        `${a * b}x + ${a * c} को ${a}(kx + ${c}) के रूप में लिखें। k का मान क्या है?`,
        `Write ${a * b}x + ${a * c} as ${a}(kx + ${c}). What is k?`,
      ],
      answer: b,
      why: [
        `x के गुणांक को ${a} से भाग दें: k = ${a * b} ÷ ${a} = ${b}।`,
        `Divide the coefficient of x by ${a}: k = ${a * b} ÷ ${a} = ${b}.`,
      ],
    })
  },
}

export const middleCoefficient: Topic = {
  id: 'c8-middle-coefficient',
  name: ['x का गुणांक', 'The coefficient of x'],
  rule: ['(x+a)(x+b) = x² + (a+b)x + ab', '(x+a)(x+b) = x² + (a+b)x + ab'],
  tip: startWithGivens,
  make(r) {
    // Starting both ranges at 2 keeps 1x out of the worked steps. With a = 3 and b = 7 they add 7x
    // + 3x = 10x.
    const a = r(2, 19)
    const b = r(2, 19)
    return numberFound(
      [`(x+${a})(x+${b}) का विस्तार करें। x का गुणांक कितना है?`, `Expand (x+${a})(x+${b}). What is the coefficient of x?`],
      a + b,
      [
        `हर पद को हर पद से गुणा करें: x² + ${b}x + ${a}x + ${a * b}। समान पद जोड़ें: ${b}x + ${a}x = ${a + b}x। इसलिए x का गुणांक ${a + b} है।`,
        `Multiply each term by each term: x² + ${b}x + ${a}x + ${a * b}. Combine the like terms: ${b}x + ${a}x = ${a + b}x. So the coefficient of x is ${a + b}.`,
      ],
    )
  },
}

export const linearEquation: Topic = {
  id: 'c8-equation',
  name: ['समीकरण हल करना', 'Solving an equation'],
  rule: ['दोनों पक्षों पर एक ही संक्रिया करने से बराबरी बनी रहती है।', 'Doing the same to both sides keeps them equal.'],
  tip: startWithGivens,
  make(r) {
    const a = r(2, 15)
    // x is drawn first and total follows from it, so undoing the two steps leads back to a whole
    // number. With a = 4, x = 6 and b = 5 the total is 29, and 24 ÷ 4 = 6.
    const x = r(2, 25)
    const b = r(3, 29)
    const total = a * x + b
    return numberFound(
      [`यदि ${a}x + ${b} = ${total} हो, तो x का मान कितना है?`, `If ${a}x + ${b} = ${total}, what is x?`],
      x,
      [
        `दोनों पक्षों से ${b} घटाएँ: ${a}x = ${total - b}। दोनों पक्षों को ${a} से भाग दें: x = ${x}। जाँच: ${a} × ${x} + ${b} = ${total}।`,
        `Subtract ${b} from both sides: ${a}x = ${total - b}. Divide both sides by ${a}: x = ${x}. Check: ${a} × ${x} + ${b} = ${total}.`,
      ],
    )
  },
}

export const factorDivision: Topic = {
  id: 'h8-factor-division',
  name: ['गुणनखंड करके भाग', 'Dividing by factorising'],
  rule: ['साझा गुणनखंड बाहर निकालें, फिर उसी से भाग दें।', 'Take out the common factor, then divide by it.'],
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  make(r) {
    const k = r(2, 13)
    const a = r(2, 21)
    // The right choice comes first and is reused in the solution. The others add 1 to a, keep k
    // before x, or flip the sign; k must be above 1, or one of them would print 1x. For k = 3 and
    // a = 5, (3x² + 15x) ÷ (3x) gives x+5.
    const quotient = `x+${a}`
    return {
      q: [
        `x ≠ 0 के लिए (${k}x² + ${k * a}x) ÷ (${k}x) का भागफल क्या है?`,
        `For x ≠ 0, what is the quotient (${k}x² + ${k * a}x) ÷ (${k}x)?`,
      ],
      choices: [quotient, `x+${a + 1}`, `${k}x+${a}`, `x−${a}`],
      why: [
        `दोनों पदों में ${k}x साझा है: ${k}x² + ${k * a}x = ${k}x(x+${a})। ${k}x से भाग देने पर ${quotient} बचता है।`,
        `Both terms share ${k}x, so ${k}x² + ${k * a}x = ${k}x(x+${a}). Dividing by ${k}x leaves ${quotient}.`,
      ],
    }
  },
}
