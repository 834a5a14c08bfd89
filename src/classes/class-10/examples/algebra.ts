/*
 * Builds worked examples for polynomials, pairs of linear equations and quadratic equations. A
 * card is a function from a size to a question, its answer and the steps that lead there. The
 * solutions are chosen first and the coefficients computed from them, so the answers come out
 * whole and no equation is solved here. Each list is typed by the formula group of the same name,
 * so its cards have to match that group.
 */
import type { Pair } from '../../../common/text'
import { type Card, type Cards, larger } from '../../kit/examples'
import type * as formulas from '../formulas/algebra'

/** Asks for a value of the cubic whose zeros are size, size + 1 and size + 2. */
function cubic(asked: Pair, formula: string, value: (zeros: readonly [number, number, number]) => number): Card {
  // The outer call fixes which relation is asked for, and the returned card supplies the size. The
  // value function gets the zeros themselves, while the steps quote the formula in coefficients,
  // so the two arguments must describe the same relation.
  return size => {
    const [p, q, r] = [size, size + 1, size + 2]
    // These are the coefficients of (x−p)(x−q)(x−r) without their signs. Size 1 gives the zeros 1,
    // 2 and 3 and so x³−6x²+11x−6. The alternating signs are written into the text, which needs
    // positive values here.
    const [sum, pairs, product] = [p + q + r, p * q + q * r + r * p, p * q * r]
    const polynomial = `x³−${sum}x²+${pairs}x−${product}`
    const answer = value([p, q, r])
    return {
      question: [
        `${polynomial} के तीनों शून्यकों ${asked[0]} ज्ञात करें।`,
        `Find the ${asked[1]} of the three zeros of ${polynomial}.`,
      ],
      answer,
      steps: [
        `a=1, b=−${sum}, c=${pairs}, d=−${product}`,
        [`सूत्र: ${formula}`, `Formula: ${formula}`],
        `= ${answer}`,
        [`जाँच: इस बहुपद के शून्यक ${p}, ${q} और ${r} हैं।`, `Check: the zeros of this polynomial are ${p}, ${q} and ${r}.`],
      ],
    }
  }
}

/**
 * The linear card multiplies its zero k + 1 by k to get the constant, so k = 4 gives 4x−20 with
 * the zero 5. The three cubic cards share one polynomial for a given size and differ only in the
 * relation asked: for size 1 the answers are 6, 11 and 6.
 */
export const vieta: Cards<typeof formulas.vieta> = [
  larger(6, k => ({
    question: [`बहुपद ${k}x−${k * (k + 1)} का शून्यक ज्ञात करें।`, `Find the zero of the polynomial ${k}x−${k * (k + 1)}.`],
    answer: k + 1,
    steps: [`${k}x−${k * (k + 1)}=0`, `${k}x=${k * (k + 1)}`, `x=${k + 1}`],
  })),
  k => {
    // For k = 3 the zeros 3 and 4 give the sum 7 and the product 12, hence x²−7x+12.
    const [sum, product] = [2 * k + 1, k * (k + 1)]
    return {
      question: [
        `वह द्विघात बहुपद लिखें, जिसमें x² का गुणांक 1 है और जिसके शून्यक ${k} और ${k + 1} हैं।`,
        `Write the quadratic polynomial with leading coefficient 1 whose zeros are ${k} and ${k + 1}.`,
      ],
      answer: `x²−${sum}x+${product}`,
      steps: [`S=${k}+${k + 1}=${sum}`, `P=${k}×${k + 1}=${product}`, `x²−Sx+P=x²−${sum}x+${product}`],
    }
  },
  cubic(['का योग', 'sum'], '−b/a', ([p, q, r]) => p + q + r),
  cubic(['के दो-दो के गुणनफलों का योग', 'sum of pairwise products'], 'c/a', ([p, q, r]) => p * q + q * r + r * p),
  cubic(['का गुणनफल', 'product'], '−d/a', ([p, q, r]) => p * q * r),
  k => {
    // The zeros 1 to k are all different, so this product has degree k and shows that the limit
    // can be reached. For k = 3 it reads (x−1)(x−2)(x−3).
    const factors = Array.from({ length: k }, (_, place) => `(x−${place + 1})`).join('')
    return {
      question: [
        `घात ${k} वाले शून्येतर बहुपद के अधिक से अधिक कितने भिन्न वास्तविक शून्यक हो सकते हैं?`,
        `At most how many distinct real zeros can a nonzero polynomial of degree ${k} have?`,
      ],
      answer: k,
      steps: [
        ['हर भिन्न शून्यक से एक अलग रैखिक गुणनखंड मिलता है।', 'Each distinct zero gives a linear factor of its own.'],
        [
          `घात ${k} वाले बहुपद में ऐसे ${k} से अधिक गुणनखंड नहीं हो सकते।`,
          `A polynomial of degree ${k} has at most ${k} such factors.`,
        ],
        [`${factors} इस सीमा को प्राप्त करता है।`, `${factors} attains this bound.`],
      ],
    }
  },
]

/**
 * The cards cover one solution, none and infinitely many, then substitution. In the first, k = 4
 * gives x+y=12 and x−y=4, so x = 8 and y = 4. In the second, the doubled right side 2k always
 * differs from 2k + 2 by 2, so the lines stay parallel for any k. In the last, the constant 3k − 2
 * cancels the −2 from substituting, which leaves 3x = 3k.
 */
export const systemTests: Cards<typeof formulas.systemTests> = [
  k => ({
    question: [`x+y=${3 * k} और x−y=${k} को जोड़कर हल करें।`, `Solve x+y=${3 * k} and x−y=${k} by adding them.`],
    answer: `x=${2 * k}, y=${k}`,
    steps: [
      `2x=${4 * k}`,
      `x=${2 * k}`,
      `y=${3 * k}−${2 * k}=${k}`,
      [
        'इन रेखाओं की ढालें अलग हैं, इसलिए वे केवल एक बिंदु पर मिलती हैं।',
        'The lines have different slopes, so they meet only once.',
      ],
    ],
  }),
  k => ({
    question: [
      `समीकरणों x+y=${k} और 2x+2y=${2 * k + 2} के कितने हल हैं?`,
      `How many solutions do x+y=${k} and 2x+2y=${2 * k + 2} have?`,
    ],
    answer: ['कोई हल नहीं', 'No solution'],
    steps: [
      [
        'पहले समीकरण को 2 से गुणा करें, ताकि दोनों के बाएँ पक्ष समान हो जाएँ।',
        'Multiply the first equation by 2, so that both left sides are the same.',
      ],
      `2x+2y=${2 * k}`,
      `${2 * k}≠${2 * k + 2}`,
      ['एक ही बायाँ पक्ष दो अलग संख्याओं के बराबर नहीं हो सकता।', 'The same left side cannot equal two different numbers.'],
    ],
  }),
  k => ({
    question: [
      `समीकरणों x+y=${k} और 3x+3y=${3 * k} के कितने हल हैं?`,
      `How many solutions do x+y=${k} and 3x+3y=${3 * k} have?`,
    ],
    answer: ['अनंत हल', 'Infinitely many solutions'],
    steps: [
      [
        'दूसरा समीकरण पहले का तीन गुना है, इसलिए दोनों एक ही रेखा के समीकरण हैं।',
        'The second equation is three times the first, so both give the same line.',
      ],
      `y=${k}−x`,
      ['x के हर वास्तविक मान से एक हल मिलता है।', 'Every real value of x gives a solution.'],
    ],
  }),
  larger(6, k => ({
    question: [
      `प्रतिस्थापन विधि से x+y=${3 * k - 2} और y=2x−2 को हल करें।`,
      `Solve x+y=${3 * k - 2} and y=2x−2 by substitution.`,
    ],
    answer: `x=${k}, y=${2 * k - 2}`,
    steps: [`x+(2x−2)=${3 * k - 2}`, `3x=${3 * k}`, `x=${k}, y=2×${k}−2=${2 * k - 2}`],
  })),
]

/**
 * The first three cards run through a positive, a zero and a negative discriminant. The third
 * needs k other than 0, since x² = 0 would have a real root. The last card solves by factors and
 * has roots of opposite sign: k = 2 gives 2 and −3.
 */
export const rootTests: Cards<typeof formulas.rootTests> = [
  k => {
    // Neighbouring roots keep the discriminant at (2k + 1)² − 4k(k + 1) = 1, which is why the step
    // can state 1>0 outright. For k = 3 that is 49 − 48, with the roots 3 and 4.
    const [b, c] = [2 * k + 1, k * (k + 1)]
    return {
      question: [
        `x²−${b}x+${c}=0 के मूलों की प्रकृति बताएँ और मूल ज्ञात करें।`,
        `State the nature of the roots of x²−${b}x+${c}=0 and find them.`,
      ],
      answer: `${k}, ${k + 1}`,
      steps: [
        `D=${b * b}−4×${c}=1>0`,
        ['D धनात्मक है, इसलिए दो भिन्न वास्तविक मूल हैं।', 'D is positive, so there are two distinct real roots.'],
        `(x−${k})(x−${k + 1})=0`,
      ],
    }
  },
  k => ({
    question: [
      `x²−${2 * k}x+${k * k}=0 के दोनों मूल बराबर हैं। वह मूल ज्ञात करें।`,
      `The two roots of x²−${2 * k}x+${k * k}=0 are equal. Find this repeated root.`,
    ],
    answer: k,
    steps: [`D=${4 * k * k}−4×${k * k}=0`, `x=−b/(2a)=${2 * k}/2=${k}`],
  }),
  k => ({
    question: [`क्या x²+${k * k}=0 के वास्तविक मूल हैं?`, `Does x²+${k * k}=0 have real roots?`],
    answer: ['कोई वास्तविक मूल नहीं', 'No real roots'],
    steps: [
      `a=1,b=0,c=${k * k}`,
      `D=0−4×${k * k}=${-4 * k * k}<0`,
      ['किसी वास्तविक संख्या का वर्ग ऋणात्मक नहीं होता।', 'The square of a real number is never negative.'],
    ],
  }),
  k => ({
    question: [`(x−${k})(x+${k + 1})=0 को हल करें।`, `Solve (x−${k})(x+${k + 1})=0.`],
    answer: `x=${k} or x=−${k + 1}`,
    steps: [
      ['गुणनफल शून्य हो, तो उसका कोई एक गुणनखंड शून्य होता है।', 'When a product is zero, one of its factors is zero.'],
      `x−${k}=0 ⇒ x=${k}`,
      `x+${k + 1}=0 ⇒ x=−${k + 1}`,
    ],
  }),
]
