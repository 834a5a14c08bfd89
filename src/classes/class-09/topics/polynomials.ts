/*
 * Produces questions on evaluating, simplifying and factoring polynomials, with a whole number as
 * the answer. Values are chosen first and the coefficients or constants follow from them, so zeros
 * and quotients come out exactly. The printed polynomial and the computed answer are separate
 * expressions built from the same values, so a change to one needs the same change to the other,
 * in both languages.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { applyTheRule } from '../../kit/frames/practice'
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const polynomial: Topic = {
  id: 'g9-polynomial',
  name: ['बहुपद का मान', 'value of polynomial'],
  rule: ['p(t) के लिए x की जगह t रखें', 'For p(t) replace x with t'],
  tip: ['पहले घात निकालें, फिर गुणा करें और अंत में जोड़ें।', 'Work out the power first, then multiply, and add last.'],
  make(r) {
    const a = r(2, 6)
    const b = r(1, 7)
    const x = r(2, 7)
    const value = x * x + a * x + b
    const working = `p(${x}) = ${x}² + ${a} × ${x} + ${b} = ${x * x} + ${a * x} + ${b} = ${value}`
    // With a = 3, b = 2 and x = 4, p(4) = 16 + 12 + 2 = 30. The closing list holds 28, which
    // forgets the constant, 21, which adds the coefficient 3 without multiplying it by x, and 18,
    // which drops the middle term. As x is at least 2 and b at least 1, none of them equals the
    // right value.
    return num(
      [
        `p(x) = x² + ${a}x + ${b} है। p(${x}) का मान कितना है?`,
        `Let p(x) = x² + ${a}x + ${b}. Find the value of p(${x}).`,
      ],
      value,
      [`x की जगह ${x} रखें। ${working}।`, `Put ${x} in place of x. This gives ${working}.`],
      [value - b, x * x + a + b, value - a * x],
    )
  },
}

export const linearPoly: Topic = {
  id: 'n9-linear-poly',
  name: ['रैखिक बहुपद और उसका शून्यक', 'Linear polynomial and its zeros'],
  rule: [
    'रैखिक बहुपद p(x)=ax+b होता है, जहाँ a≠0। उसका शून्यक x=−b/a है।',
    'A linear polynomial is p(x)=ax+b, with a≠0. Its zero is x=−b/a.',
  ],
  tip: ['निकाला हुआ शून्यक बहुपद में रखकर देखें कि मान 0 आता है।', 'Put the zero back in and check that the value is 0.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The constant is a * b, so the zero is b. For a = 4 and b = 3 the pupil sees 4x − 12 and
    // finds 12 ÷ 4 = 3. a must not be 0, or there would be no linear term to solve.
    return nearby({
      q: [`p(x) = ${a}x − ${a * b} का शून्यक क्या है?`, `What is the zero of p(x) = ${a}x − ${a * b}?`],
      answer: b,
      why: [
        `शून्यक पर p(x) = 0 होता है, यानी ${a}x = ${a * b}। इसलिए x = ${a * b} ÷ ${a} = ${b}।`,
        `At the zero p(x) = 0, which means ${a}x = ${a * b}. So x = ${a * b} ÷ ${a} = ${b}.`,
      ],
    })
  },
}

export const cancel: Topic = {
  id: 'n9-cancel',
  name: ['परिमेय व्यंजक को सरल करना', 'simplifying rational expressions'],
  rule: ['x≠a हो, तो (x²−a²)/(x−a)=x+a।', '(x²−a²)/(x−a)=x+a, when x≠a.'],
  tip: ['केवल पूरा गुणनखंड काटें, और वह भी तभी, जब वह 0 न हो।', 'Cancel only a whole factor that is not zero.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // Putting x at a + b makes x − a equal to b, so the denominator is not 0 as long as b is not.
    // With a = 3 and b = 4, x is 7 and (49 − 9)/4 = 10, the same as 7 + 3.
    const x = a + b
    return nearby({
      q: [
        `x = ${x} हो, तो (x² − ${a * a})/(x − ${a}) का मान क्या है?`,
        `What is the value of (x² − ${a * a})/(x − ${a}) when x = ${x}?`,
      ],
      answer: x + a,
      why: [
        `अंश (x − ${a})(x + ${a}) है और x − ${a} शून्य नहीं है। काटने पर x + ${a} बचता है: ${x} + ${a} = ${x + a}।`,
        `The numerator is (x − ${a})(x + ${a}), and x − ${a} is not zero. It cancels and leaves x + ${a}: ${x} + ${a} = ${x + a}.`,
      ],
    })
  },
}

export const degree: Topic = {
  id: 'n9-degree',
  name: ['पद, गुणांक और घात', 'terms, coefficients and powers'],
  rule: [
    'एक चर वाले शून्येतर बहुपद की घात उसके चर की सबसे बड़ी घात है, जिसका गुणांक 0 न हो। रैखिक बहुपद की घात 1 होती है।',
    'The degree of a non-zero polynomial in one variable is the largest exponent with a non-zero coefficient. A linear polynomial has degree 1.',
  ],
  tip: ['गुणांक और घात को अलग-अलग पहचानें।', 'Do not mix up coefficients and exponents.'],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // a serves as the exponent and b as its coefficient, so a is the degree only if it is at least
    // 1 and b is not 0. For a = 4, b = 3 and c = 5 the polynomial is 3x⁴ + 5x + 1, and the answer
    // is 4, not the larger coefficient 5.
    return nearby({
      q: [
        `p(x) = ${b} × (x की घात ${a}) + ${c}x + 1 में x की सबसे बड़ी घात कौन-सी है?`,
        `What is the highest exponent of x in p(x) = ${b} × x^${a} + ${c}x + 1?`,
      ],
      answer: a,
      why: [
        `सबसे बड़ी घात ${a} है और उसका गुणांक ${b} शून्य नहीं है। इसलिए बहुपद की घात ${a} है।`,
        `The largest exponent is ${a}, and its coefficient ${b} is not zero. So the degree is ${a}.`,
      ],
    })
  },
}

export const factorTheorem: Topic = {
  id: 'h9-factor-theorem',
  name: ['गुणनखंड प्रमेय', 'The factor theorem'],
  rule: [
    'x − t किसी बहुपद का गुणनखंड हो, तो x = t पर उस बहुपद का मान 0 होता है।',
    'If x − t is a factor of a polynomial, the polynomial is 0 at x = t.',
  ],
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  make(r) {
    const t = r(2, 17)
    const a = r(2, 13)
    // Solving t² + at + k = 0 for k makes t a zero, and so x − t a factor. For t = 3 and a = 4, k
    // is −9 − 12 = −21, and x² + 4x − 21 = (x − 3)(x + 7). k is negative for every draw, but the
    // question prints it only as a letter, so no “+ −21” appears.
    const k = -t * t - a * t
    return num(
      [
        `यदि x − ${t}, बहुपद x² + ${a}x + k का एक गुणनखंड है, तो k का मान कितना है?`,
        `If x − ${t} is a factor of x² + ${a}x + k, what is k?`,
      ],
      k,
      [
        `x = ${t} पर बहुपद का मान 0 है: ${t}² + ${a} × ${t} + k = 0। इसलिए ${t * t} + ${a * t} + k = 0 और k = ${k}।`,
        `At x = ${t} the polynomial is 0, so ${t}² + ${a} × ${t} + k = 0. This gives ${t * t} + ${a * t} + k = 0, and k = ${k}.`,
      ],
      [],
    )
  },
}
