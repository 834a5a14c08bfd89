/*
 * Makes exercises on algebraic identities for squares and cubes, asking either for one coefficient
 * of an expansion or for the value of a numeric expression. Each answer comes straight from the
 * identity, with no expansion done in code, and the explanation prints the same terms with the
 * drawn numbers filled in. Several answers are negative. There the code computes a positive size,
 * negates it for the answer and writes the minus sign into the text, so those drawn numbers have
 * to be positive.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const identity: Topic = {
  id: 'g9-identity',
  name: ['वर्गों का अंतर', 'difference of squares'],
  rule: '(a + b)(a − b) = a² − b²',
  tip: [
    'दोनों संख्याएँ बीच की किसी संख्या से बराबर दूरी पर हों, तो इस सर्वसमिका से गुणा आसान हो जाता है।',
    'The identity makes a product easy when both numbers lie equally far from a number between them.',
  ],
  // Presents a product of two numbers on either side of a multiple of 10. With a = 30 and b = 4
  // the question is 34 × 26, and the answer is 900 − 16 = 884.
  make(r) {
    // A multiple of 10 is easy to square mentally, which the method depends on. With b at most 5
    // and a at least 20, the smaller factor stays positive.
    const a = 10 * r(2, 6)
    const b = r(1, 5)
    const product = `${a + b} × ${a - b}`
    // This chain of equations has no words in it, so both languages share it, as they share
    // product.
    const working = `(${a} + ${b})(${a} − ${b}) = ${a}² − ${b}² = ${a * a} − ${b * b} = ${a * a - b * b}`
    return num(
      [`मन में गुणा करें। ${product} कितना है?`, `Multiply in your head. How much is ${product}?`],
      a * a - b * b,
      [`${product} = ${working}।`, `Write ${product} = ${working}.`],
      [a * a + b * b, a * a - b, a * a],
    )
  },
}

export const sum2: Topic = {
  id: 'n9-sum2',
  name: ['दो पदों का वर्ग', 'square of two terms'],
  rule: ['(x+y)²=x²+2xy+y²। (x−y)²=x²−2xy+y²।', '(x+y)²=x²+2xy+y². (x−y)²=x²−2xy+y².'],
  tip: ['बीच का पद दोनों पदों के गुणनफल का दोगुना है।', 'The middle term is twice the product of the two terms.'],
  // The coefficient includes its sign: (x − 3)² = x² − 6x + 9, so the answer is −6, not 6.
  make(r) {
    const { a } = fourNumbers(r)
    return nearby({
      q: [`(x − ${a})² के विस्तार में x का गुणांक क्या है?`, `What is the coefficient of x in the expansion of (x − ${a})²?`],
      answer: -2 * a,
      why: [
        `बीच का पद −2 × ${a} × x है। इसलिए गुणांक -${2 * a} है।`,
        `The middle term is −2 × ${a} × x. So the coefficient is -${2 * a}.`,
      ],
    })
  },
}

export const threeSquare: Topic = {
  id: 'n9-three-square',
  name: ['तीन पदों का वर्ग', 'square of three terms'],
  rule: ['(x+y+z)²=x²+y²+z²+2xy+2yz+2zx।', '(x+y+z)²=x²+y²+z²+2xy+2yz+2zx.'],
  tip: ['हर जोड़े का गुणनफल दो बार आता है।', 'The product of every pair occurs twice.'],
  // Only z is a letter here, while a and b are numbers, so two of the cross products contain z to
  // the first power. For (2 + 3 + z)² they are 4z and 6z, and the coefficient is 10. The square of
  // z belongs to another term.
  make(r) {
    const { a, b } = fourNumbers(r)
    const coefficient = 2 * (a + b)
    return nearby({
      q: [
        `(${a} + ${b} + z)² के विस्तार में z का गुणांक क्या है?`,
        `What is the coefficient of z in the expansion of (${a} + ${b} + z)²?`,
      ],
      answer: coefficient,
      why: [
        `z वाले पद 2 × ${a} × z और 2 × ${b} × z हैं। इसलिए गुणांक ${2 * a} + ${2 * b} = ${coefficient} है।`,
        `The terms with z are 2 × ${a} × z and 2 × ${b} × z. So the coefficient is ${2 * a} + ${2 * b} = ${coefficient}.`,
      ],
    })
  },
}

export const twoBinomial: Topic = {
  id: 'n9-two-binomial',
  name: ['दो भिन्न द्विपद', 'two different binomials'],
  rule: [
    '(x+a)(x+b)=x²+(a+b)x+ab। (ax+b)(cx+d)=acx²+(ad+bc)x+bd।',
    '(x+a)(x+b)=x²+(a+b)x+ab. (ax+b)(cx+d)=acx²+(ad+bc)x+bd.',
  ],
  tip: [
    'x का गुणांक चाहिए, तो वे दो गुणनफल जोड़ें, जिनमें x एक ही कोष्ठक से आता है।',
    'Add the two products that take x from only one bracket.',
  ],
  // Adds the outer and the inner product. For (2x + 3)(4x + 5) that is 2 × 5 + 3 × 4 = 22. The
  // order of the four numbers matters: a and c multiply x, while b and d are the constants.
  make(r) {
    const { a, b, c, d } = fourNumbers(r)
    const coefficient = a * d + b * c
    return nearby({
      q: [
        `(${a}x + ${b})(${c}x + ${d}) के विस्तार में x का गुणांक क्या है?`,
        `What is the coefficient of x in the expansion of (${a}x + ${b})(${c}x + ${d})?`,
      ],
      answer: coefficient,
      why: [
        `x वाले पद ${a}x × ${d} और ${b} × ${c}x से मिलते हैं। इसलिए गुणांक ${a * d} + ${b * c} = ${coefficient} है।`,
        `The terms with x come from ${a}x × ${d} and ${b} × ${c}x. So the coefficient is ${a * d} + ${b * c} = ${coefficient}.`,
      ],
    })
  },
}

export const cubeSum: Topic = {
  id: 'n9-cube-sum',
  name: ['दो घनों का योग या अंतर', 'sum or difference of two cubes'],
  rule: ['x³+y³=(x+y)(x²−xy+y²)। x³−y³=(x−y)(x²+xy+y²)।', 'x³+y³=(x+y)(x²−xy+y²). x³−y³=(x−y)(x²+xy+y²).'],
  tip: [
    'पहले कोष्ठक में वही चिह्न रहता है, दूसरे कोष्ठक के बीच के पद में उलटा चिह्न आता है।',
    'The first bracket keeps the sign. The middle term of the second takes the opposite one.',
  ],
  // Works out the quotient through the second bracket of the factorization. With a = 2 and b = 3,
  // x is 5: (125 − 27) ÷ 2 = 49, and 25 + 15 + 9 = 49.
  make(r) {
    const { a, b } = fourNumbers(r)
    // Setting x to a + b makes the divisor x − b equal to a. It is therefore not 0 as long as a
    // isn't 0, and x stays above b for positive a.
    const x = a + b
    const value = x * x + x * b + b * b
    return nearby({
      q: [`(${x}³ − ${b}³) ÷ (${x} − ${b}) का मान क्या है?`, `What is the value of (${x}³ − ${b}³) ÷ (${x} − ${b})?`],
      answer: value,
      why: [
        `${x}³ − ${b}³ का एक गुणनखंड ${x} − ${b} है। उसे काटने पर ${x}² + ${x} × ${b} + ${b}² बचता है: ${x * x} + ${x * b} + ${b * b} = ${value}।`,
        `One factor of ${x}³ − ${b}³ is ${x} − ${b}. It cancels and leaves ${x}² + ${x} × ${b} + ${b}². That is ${x * x} + ${x * b} + ${b * b} = ${value}.`,
      ],
    })
  },
}

export const binomialCube: Topic = {
  id: 'n9-binomial-cube',
  name: ['द्विपद का घन', 'cube of binomial'],
  rule: ['(x±y)³=x³±3x²y+3xy²±y³।', '(x±y)³=x³±3x²y+3xy²±y³.'],
  tip: ['बीच के दोनों पदों में 3 का गुणांक आता है।', 'The two middle terms have the coefficient 3.'],
  // The term with x² takes ax twice and −b once, in three ways. For (2x − 3)³ that gives 3 × 4 ×
  // (−3) = −36.
  make(r) {
    const { a, b } = fourNumbers(r)
    // Here a is squared along with x, as it belongs to the same term. Leaving out one factor a
    // would give 18 in place of 36.
    const size = 3 * a * a * b
    return nearby({
      q: [
        `(${a}x − ${b})³ के विस्तार में x² का गुणांक क्या है?`,
        `What is the coefficient of x² in the expansion of (${a}x − ${b})³?`,
      ],
      answer: -size,
      why: [
        `x² वाला पद −3 × ${a}² × ${b} × x² है। इसलिए गुणांक -${size} है।`,
        `The term with x² is −3 × ${a}² × ${b} × x². So the coefficient is -${size}.`,
      ],
    })
  },
}

export const threeCube: Topic = {
  id: 'n9-three-cube',
  name: ['तीन घनों की सर्वसमिका', 'identity of three cubes'],
  rule: ['x³+y³+z³−3xyz=(x+y+z)(x²+y²+z²−xy−yz−zx)।', 'x³+y³+z³−3xyz=(x+y+z)(x²+y²+z²−xy−yz−zx).'],
  tip: ['x+y+z=0 हो, तो तीनों घनों का योग 3xyz होता है।', 'When x+y+z=0, the sum of the cubes is 3xyz.'],
  // Uses the special case in which the three numbers add up to 0, so the sum of cubes shrinks to
  // 3xyz. With a = 2 and b = 3, z is −5: 8 + 27 − 125 = −90, and 3 × 2 × 3 × (−5) = −90.
  make(r) {
    const { a, b } = fourNumbers(r)
    // The sum a + b is the size of z. The shortcut fails for any other z, so the question and this
    // line must use the same sum.
    const size = 3 * a * b * (a + b)
    return nearby({
      q: [
        `x = ${a}, y = ${b} और z = −${a + b} हो, तो x³ + y³ + z³ का मान क्या है?`,
        `If x = ${a}, y = ${b} and z = −${a + b}, what is x³ + y³ + z³?`,
      ],
      answer: -size,
      why: [
        `x, y और z का योग 0 है, इसलिए घनों का योग 3xyz है। 3 × ${a} × ${b} × (−${a + b}) का मान -${size} है।`,
        `The numbers x, y and z add up to 0, so the sum of the cubes is 3xyz. The value of 3 × ${a} × ${b} × (−${a + b}) is -${size}.`,
      ],
    })
  },
}

export const pluscube: Topic = {
  id: 'n9-pluscube',
  name: ['योग का घन', 'Cube of a sum'],
  rule: ['(x+y)³=x³+3x²y+3xy²+y³।', '(x+y)³=x³+3x²y+3xy²+y³.'],
  tip: ['जिस पद में x एक बार है, उसमें y दो बार आता है।', 'Where x is a factor once, y is a factor twice.'],
  // In the term 3xy² the number is squared, so the answer is 3a². With a = 2, (x + 2)³ = x³ + 6x²
  // + 12x + 8, and the coefficient of x is 12.
  make(r) {
    const { a } = fourNumbers(r)
    return nearby({
      q: [`(x + ${a})³ के विस्तार में x का गुणांक क्या है?`, `What is the coefficient of x in the expansion of (x + ${a})³?`],
      answer: 3 * a * a,
      why: [
        `x वाला पद 3xy² है और यहाँ y = ${a} है। इसलिए गुणांक 3 × ${a} × ${a} = ${3 * a * a} है।`,
        `The term with x is 3xy², and here y = ${a}. So the coefficient is 3 × ${a} × ${a} = ${3 * a * a}.`,
      ],
    })
  },
}

export const sumCubes: Topic = {
  id: 'n9-sum-cubes',
  name: ['घनों के योग का गुणनखंड', 'factorization of sum of cubes'],
  rule: ['x³+y³=(x+y)(x²−xy+y²)।', 'x³+y³=(x+y)(x²−xy+y²).'],
  tip: ['किसी गुणनखंड से भाग देने से पहले देखें कि वह 0 तो नहीं।', 'Check that the factor is not zero before dividing by it.'],
  // Cancels the factor a + b and evaluates what is left. For 2 and 3, 35 ÷ 5 = 7, and 4 − 6 + 9 =
  // 7. Positive a and b keep the divisor away from 0.
  make(r) {
    const { a, b } = fourNumbers(r)
    // The middle product is taken away once, not twice. Doubling it would give the square of a −
    // b, which is 1 for 2 and 3, not 7.
    const value = a * a - a * b + b * b
    return nearby({
      q: [`(${a}³ + ${b}³) ÷ (${a} + ${b}) का मान क्या है?`, `What is the value of (${a}³ + ${b}³) ÷ (${a} + ${b})?`],
      answer: value,
      why: [
        `${a}³ + ${b}³ का एक गुणनखंड ${a} + ${b} है। उसे काटने पर ${a}² − ${a} × ${b} + ${b}² बचता है: ${a * a} − ${a * b} + ${b * b} = ${value}।`,
        `One factor of ${a}³ + ${b}³ is ${a} + ${b}. It cancels and leaves ${a}² − ${a} × ${b} + ${b}². That is ${a * a} − ${a * b} + ${b * b} = ${value}.`,
      ],
    })
  },
}
