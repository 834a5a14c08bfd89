/*
 * Makes the example cards for the algebra formulas of class 11: complex numbers, intervals,
 * binomial terms and geometric progressions. A card is a function that turns a small number k, and
 * in one case a place in a list, into a question, an answer and the steps between them. Cards of
 * the same shape come from helpers that take the differing parts as functions. Answers are often
 * computed from a closed form in k while the steps use the separate values, so both must be
 * changed together.
 */
import type { Pair } from '../../../common/text'
import { type Card, type Cards, calculate, larger } from '../../kit/examples'
import { choose, fraction, triples } from '../../kit/numbers'
import type * as formulas from '../formulas/algebra'

/**
 * The sign is written apart from the size, so complex(3, -4) gives 3 − 4i and not 3 + −4i. A zero
 * part is kept, as + 0i.
 */
const complex = (a: number, b: number) => `${a} ${b < 0 ? '−' : '+'} ${Math.abs(b)}i`

/** Two complex numbers a+ib and c+id, combined. */
const combined =
  (
    name: string,
    reason: Pair | string,
    worked: (a: number, b: number, c: number) => string,
    value: (k: number) => string,
  ): Card =>
  k => {
    // The closed forms passed as value depend on these offsets and on the fixed imaginary part 2
    // of w. With k = 3, z = 3 + 4i and w = 5 + 2i, so zw = (15 − 8) + i(6 + 20) = 7 + 26i, and the
    // closed form gives 9 − 2 = 7 and 9 + 15 + 2 = 26.
    const [a, b, c] = [k, k + 1, k + 2]
    return {
      question: [
        `z=${complex(a, b)} और w=${complex(c, 2)} है। ${name} ज्ञात करें।`,
        `Let z=${complex(a, b)} and w=${complex(c, 2)}. Find ${name}.`,
      ],
      answer: value(k),
      steps: [reason, worked(a, b, c), `=${value(k)}`],
    }
  }

export const complexOps: Cards<typeof formulas.complexOps> = [
  combined(
    'z+w',
    [
      'i वाले पद केवल i वाले पदों में जुड़ते हैं। इसलिए वास्तविक भाग अलग जोड़ें और काल्पनिक भाग अलग।',
      'Terms with i can only be added to terms with i. So add the real parts and the imaginary parts separately.',
    ],
    (a, b, c) => `(${a}+${c})+i(${b}+2)`,
    k => complex(2 * k + 2, k + 3),
  ),
  combined(
    'z−w',
    [
      'i वाले पद केवल i वाले पदों में से घटते हैं। इसलिए वास्तविक भाग अलग घटाएँ और काल्पनिक भाग अलग।',
      'Terms with i can only be subtracted from terms with i. So subtract the real parts and the imaginary parts separately.',
    ],
    (a, b, c) => `(${a}−${c})+i(${b}−2)`,
    k => complex(-2, k - 1),
  ),
  combined(
    'zw',
    'i²=−1; zw=(ac−bd)+i(ad+bc)',
    (a, b, c) => `(${a * c}−${2 * b})+i(${2 * a}+${b * c})`,
    k => complex(k * k - 2, k * k + 5 * k + 2),
  ),
  k => ({
    question: [`z=${complex(k, k + 1)} का संयुग्मी ज्ञात करें।`, `Find the conjugate of z=${complex(k, k + 1)}.`],
    answer: complex(k, -k - 1),
    steps: [
      ['संयुग्मी में केवल काल्पनिक भाग का चिह्न बदलता है।', 'In the conjugate only the sign of the imaginary part is reversed.'],
      `z̄=${complex(k, -k - 1)}`,
    ],
  }),
  k => {
    const [a, b] = [k, k + 1]
    // The squared distance from the origin, the common denominator of both parts. With k = 2, z =
    // 2 + 3i, s = 13 and 1/z = 2/13 − 3/13i.
    const s = a * a + b * b
    return {
      question: [`z=${complex(a, b)} है। 1/z ज्ञात करें।`, `Let z=${complex(a, b)}. Find 1/z.`],
      answer: `${fraction(a, s)} − ${fraction(b, s)}i`,
      steps: ['1/z=z̄/(z z̄)', `z z̄=${a}²+${b}²=${s}`, `1/z=(${a}−${b}i)/${s}`],
    }
  },
  k => ({
    question: [`z=${k}+${k}i का ध्रुवीय रूप ज्ञात करें।`, `Find the polar form of z=${k}+${k}i.`],
    answer: `${k}√2(cos(π/4)+i sin(π/4))`,
    steps: [
      `r=√(${k * k}+${k * k})=${k}√2`,
      `tanθ=${k}/${k}=1; θ=π/4`,
      [
        'दोनों भाग धनात्मक हैं, इसलिए बिंदु पहले चतुर्थांश में है और यही कोण सही है।',
        'Both parts are positive, so the point lies in the first quadrant and this angle is right.',
      ],
    ],
  }),
  k => {
    // Three more than a multiple of 4, so the power reduces to i³ and the answer is −i for each
    // whole k. With k = 2, i^11 = (i⁴)² × i³ = −i.
    const power = 4 * k + 3
    return calculate(`i^${power}`, '−i', `${power}=4×${k}+3`, `i^(${power})=(i⁴)^${k}×i³=1×(−i)`)
  },
  k => ({
    question: [`x²+${k * k}=0 के सम्मिश्र मूल ज्ञात करें।`, `Find the complex roots of x²+${k * k}=0.`],
    answer: `x=±${k}i`,
    steps: [`D=0−4×${k * k}=${-4 * k * k}`, `x=(0±i√${4 * k * k})/2=±${k}i`],
  }),
]

/** A part of z/w. */
const partOfQuotient =
  (name: Pair, sign: string, rule: string, numerator: (a: number, b: number, c: number) => number): Card =>
  k => {
    // Here w = c + 1i, so d = 1 and does not show up in the numerators passed in: ac + bd shrinks
    // to ac + b, and bc − ad to bc − a.
    const [a, b, c] = [k, k + 1, k + 2]
    // The denominator c² + d² is c² + 1, which cannot be zero. With k = 2, z = 2 + 3i and w = 4 +
    // i, so the real part is (8 + 3)/17 = 11/17 and the imaginary part (12 − 2)/17 = 10/17.
    const [n, s] = [numerator(a, b, c), c * c + 1]
    return {
      question: [
        `z=${complex(a, b)} और w=${complex(c, 1)} है। z/w का ${name[0]} भाग ज्ञात करें।`,
        `Let z=${complex(a, b)} and w=${complex(c, 1)}. Find the ${name[1]} part of z/w.`,
      ],
      answer: fraction(n, s),
      steps: ['z/w=(z w̄)/(c²+d²)', `${sign}(z/w)=${rule}/(c²+d²)`, `${n}/${s}=${fraction(n, s)}`],
    }
  }

export const complexParts: Cards<typeof formulas.complexParts> = [
  partOfQuotient(['वास्तविक', 'real'], 'Re', '(ac+bd)', (a, b, c) => a * c + b),
  partOfQuotient(['काल्पनिक', 'imaginary'], 'Im', '(bc−ad)', (a, b, c) => b * c - a),
  larger(6, n => ({
    question: [`z=${complex(n, n + 1)} है। z z̄ ज्ञात करें।`, `Let z=${complex(n, n + 1)}. Find z z̄.`],
    answer: n * n + (n + 1) ** 2,
    steps: ['z z̄=a²+b²', `${n}²+${n + 1}²=${n * n + (n + 1) ** 2}`],
  })),
  (_, place) => {
    // Doubled sides still satisfy x² + y² = h², so the distance stays whole: 3, 4, 5 would become
    // 6, 8, 10. The place must exist in the list of triples, and the longest side must stand last,
    // as it is the answer.
    const [x, y, h] = triples[place].map(side => 2 * side)
    return {
      question: [
        `सम्मिश्र तल में मूल बिंदु से z=${complex(x, y)} की दूरी ज्ञात करें।`,
        `Find the distance of z=${complex(x, y)} from the origin in the complex plane.`,
      ],
      answer: h,
      steps: [`|z|=√(${x}²+${y}²)=√${h * h}=${h}`],
    }
  },
  k => ({
    question: [
      `z=${complex(k, k + 1)} और w=${complex(k + 2, 1)} है। Im(z+w) ज्ञात करें।`,
      `Let z=${complex(k, k + 1)} and w=${complex(k + 2, 1)}. Find Im(z+w).`,
    ],
    answer: k + 2,
    steps: [`z+w=${complex(2 * k + 2, k + 2)}`, `Im(z+w)=${k + 1}+1=${k + 2}`],
  }),
]

/**
 * The two functions get the same ends but are written separately, so their signs and brackets have
 * to agree: ≤ or ≥ goes with a square bracket, < or > and ∞ with a round one.
 */
const interval =
  (inequality: (l: number, u: number) => string, notation: (l: number, u: number) => string): Card =>
  k => {
    // The lower end is below the upper one for a positive k, and the interval contains zero. With
    // k = 3 the ends are −3 and 5.
    const [l, u] = [-k, k + 2]
    return {
      question: [
        `असमिका ${inequality(l, u)} को अंतराल के रूप में लिखें।`,
        `Write the inequality ${inequality(l, u)} in interval notation.`,
      ],
      answer: notation(l, u),
      steps: [
        [
          '< और > में सिरा शामिल नहीं होता; ≤ और ≥ में शामिल होता है।',
          'With < and > the endpoint is left out; with ≤ and ≥ it is included.',
        ],
        [
          'जो सिरा शामिल नहीं है, वहाँ () लगाएँ; जो शामिल है, वहाँ []। ∞ कोई संख्या नहीं है, इसलिए वहाँ हमेशा () लगता है।',
          'Use () at an endpoint that is left out and [] at one that is included. As ∞ is not a number, it always takes ().',
        ],
        `${inequality(l, u)} ⇒ ${notation(l, u)}`,
      ],
    }
  }

export const inequalityIntervals: Cards<typeof formulas.inequalityIntervals> = [
  interval(
    l => `x>${l}`,
    l => `(${l},∞)`,
  ),
  interval(
    (_, u) => `x≤${u}`,
    (_, u) => `(−∞,${u}]`,
  ),
  interval(
    (l, u) => `${l}≤x<${u}`,
    (l, u) => `[${l},${u})`,
  ),
  interval(
    (l, u) => `${l}<x≤${u}`,
    (l, u) => `(${l},${u}]`,
  ),
  interval(
    (l, u) => `${l}≤x≤${u}`,
    (l, u) => `[${l},${u}]`,
  ),
]

export const binomialTerms: Cards<typeof formulas.binomialTerms> = [
  k => {
    // The power is at least 3 for k ≥ 1, so the third term still contains x. With k = 3 it is 5C₂
    // × x³ × 2² = 10 × 4x³ = 40x^3.
    const n = k + 2
    const ways = choose(n, 2)
    const answer = `${4 * ways}x^${n - 2}`
    return {
      question: [`(x+2)^${n} के प्रसार का तीसरा पद ज्ञात करें।`, `Find the third term of the expansion of (x+2)^${n}.`],
      answer,
      steps: ['T₃=T(r+1), r=2', `T₃=${n}C₂ x^(${n}−2) 2²`, `${ways}×4 x^${n - 2}=${answer}`],
    }
  },
  larger(9, p => ({
    question: [
      `(a+b)^${p} के द्विपद प्रसार में कितने पद हैं?`,
      `How many terms does the binomial expansion of (a+b)^${p} have?`,
    ],
    answer: p + 1,
    steps: [`n+1=${p}+1=${p + 1}`],
  })),
  larger(9, p => ({
    question: [`(1+x)^${p} के प्रसार के गुणांकों का योग ज्ञात करें।`, `Find the sum of the coefficients of (1+x)^${p}.`],
    answer: 2 ** p,
    steps: [
      [
        'x=1 रखें। तब x की हर घात 1 हो जाती है और केवल गुणांक जुड़ते हैं।',
        'Put x=1. Then every power of x is 1, and only the coefficients are added.',
      ],
      `(1+1)^${p}=2^${p}=${2 ** p}`,
    ],
  })),
  k => {
    // An even power gives an odd number of terms, so there is one in the middle. With k = 3,
    // (a+b)^6 has 7 terms and the 4th is the middle one.
    const n = 2 * k
    return {
      question: [
        `(a+b)^${n} के प्रसार में मध्य पद किस स्थान पर है?`,
        `What is the position of the middle term in the expansion of (a+b)^${n}?`,
      ],
      answer: k + 1,
      steps: [[`n=${n} (सम)`, `n=${n} (even)`], `n/2+1=${n}/2+1=${k + 1}`],
    }
  },
  k => {
    // An odd power gives an even number of terms, so two share the middle. With k = 3, (a+b)^7 has
    // 8 terms, and the 4th and 5th are the middle ones.
    const n = 2 * k + 1
    return {
      question: [
        `(a+b)^${n} के प्रसार में दोनों मध्य पद किन स्थानों पर हैं?`,
        `What are the positions of the two middle terms in the expansion of (a+b)^${n}?`,
      ],
      answer: `${k + 1}, ${k + 2}`,
      steps: [[`n=${n} (विषम)`, `n=${n} (odd)`], `(n+1)/2=${k + 1}, (n+3)/2=${k + 2}`],
    }
  },
]

/** Two square numbers, whose geometric mean is whole. */
const squares = (k: number) => [k * k, (k + 2) ** 2] as const

export const geometricSum: Cards<typeof formulas.geometricSum> = [
  k => {
    // The first term is k and the number of terms k + 1, hence the exponent. With k = 3 the sum is
    // 3 × (16 − 1) = 45, the same as 3 + 6 + 12 + 24.
    const sum = k * (2 ** (k + 1) - 1)
    return {
      question: [
        `एक गुणोत्तर श्रेढ़ी का पहला पद ${k} और सार्व अनुपात 2 है। पहले ${k + 1} पदों का योग ज्ञात करें।`,
        `A GP has the first term ${k} and the common ratio 2. Find the sum of its first ${k + 1} terms.`,
      ],
      answer: sum,
      steps: ['S=a(rⁿ−1)/(r−1)', `${k}(2^${k + 1}−1)/(2−1)=${sum}`],
    }
  },
  k => ({
    question: [
      `एक गुणोत्तर श्रेढ़ी में ${k + 2} पद हैं और हर पद ${k} है। उनका योग ज्ञात करें।`,
      `A GP has ${k + 2} terms, all equal to ${k}. Find their sum.`,
    ],
    answer: k * (k + 2),
    steps: ['r=1 ⇒ S=na', `${k + 2}×${k}=${k * (k + 2)}`],
  }),
  k => ({
    question: [
      `एक अनंत गुणोत्तर श्रेढ़ी में a=${k} और r=1/2 है। उसका योग ज्ञात करें।`,
      `An infinite GP has a=${k} and r=1/2. Find its sum.`,
    ],
    answer: 2 * k,
    steps: ['|r|=1/2<1', `S=a/(1−r)=${k}/(1−1/2)=${2 * k}`],
  }),
  k => {
    // The root of a product of two squares is the product of their roots, so no rounding is
    // needed. With k = 3 the numbers are 9 and 25, and their mean is 3 × 5 = 15.
    const [a, b] = squares(k)
    return {
      question: [`${a} और ${b} का गुणोत्तर माध्य (GM) ज्ञात करें।`, `Find the geometric mean of ${a} and ${b}.`],
      answer: k * (k + 2),
      steps: [`GM=√(ab)=√(${a}×${b})`, `GM=${k}×${k + 2}=${k * (k + 2)}`],
    }
  },
  k => {
    const [a, b] = squares(k)
    // The roots differ by 2, so AM − GM = 2²/2 = 2 for each k, which is why the last step can hold
    // a typed 2. The squares are both even or both odd, so the AM is whole. With k = 3, AM = 17
    // and GM = 15.
    const [am, gm] = [(a + b) / 2, k * (k + 2)]
    return {
      question: [
        `${a} और ${b} के समांतर माध्य (AM) और गुणोत्तर माध्य (GM) की तुलना करें।`,
        `Compare the AM and the GM of ${a} and ${b}.`,
      ],
      answer: `AM=${am} > GM=${gm}`,
      steps: [`AM=(${a}+${b})/2=${am}`, `GM=√(${a * b})=${gm}`, `${am}−${gm}=2>0`],
    }
  },
  k => {
    // Starting at 2 for k = 1 avoids a constant progression. Two means between the ends make three
    // steps, so the end is r³. With k = 2 the progression is 1, 3, 9, 27.
    const r = k + 1
    return {
      question: [
        `1 और ${r ** 3} के बीच दो धनात्मक गुणोत्तर माध्य रखने हैं। सार्व अनुपात ज्ञात करें।`,
        `Two positive geometric means are inserted between 1 and ${r ** 3}. Find the common ratio.`,
      ],
      answer: r,
      steps: ['r=(b/a)^(1/(n+1))', `r=(${r ** 3}/1)^(1/3)=${r}`, `1, ${r}, ${r * r}, ${r ** 3}`],
    }
  },
]
