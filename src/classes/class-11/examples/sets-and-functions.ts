import type { Pair } from '../../../common/text'
import { type Card, type Cards, calculate } from '../../kit/examples'
import { fraction } from '../../kit/numbers'
import type * as formulas from '../formulas/sets-and-functions'

const set = (members: readonly number[]) => `{${members.join(', ')}}`

/** The sets U, A, B and C, and what a law makes of them. */
const sets = (k: number) => {
  const all = [0, 1, 2, 3, 4, 5].map(step => 10 * k + step)
  const only = (places: string) => all.filter((_, place) => places.includes(`${place}`))
  return { all, a: only('012'), b: only('23'), c: only('134'), notA: only('345'), notB: only('0145'), only }
}

/** A law of sets; the places name the members of its value. */
const law =
  (left: string, right: string, places: string): Card =>
  k => {
    const { all, a, b, c, notA, notB, only } = sets(k)
    const givens = `U=${set(all)}, A=${set(a)}, B=${set(b)}, C=${set(c)}`
    return {
      question: [`${givens}। ${left} ज्ञात करें।`, `${givens}. Find ${left}.`],
      answer: set(only(places)),
      steps: [`A′=${set(notA)}, B′=${set(notB)}`, `${left}=${right}`, `=${set(only(places))}`],
    }
  }

export const setLaws: Cards<typeof formulas.setLaws> = [
  law('(A∪B)′', 'A′∩B′', '45'),
  law('(A∩B)′', 'A′∪B′', '01345'),
  law('A∩(B∪C)', '(A∩B)∪(A∩C)', '12'),
  law('A∪(B∩C)', '(A∪B)∩(A∪C)', '0123'),
  law('A∪A′', 'U', '012345'),
  law('A∩A′', '∅', ''),
  k => {
    const n = k + 5
    return {
      question: [`${n} अवयवों वाले समुच्चय के कितने उपसमुच्चय होते हैं?`, `How many subsets does a set with ${n} elements have?`],
      answer: 2 ** n,
      steps: [
        [
          `${n} अवयवों में से हर एक के लिए 2 विकल्प हैं: उसे उपसमुच्चय में लें या छोड़ दें। इन सभी विकल्पों को गुणा करें।`,
          `For each of the ${n} elements there are 2 choices: take it into the subset or leave it out. Multiply all these choices.`,
        ],
        `2^${n}=${2 ** n}`,
      ],
    }
  },
]

/** Two functions combined, at k. */
const combined =
  (name: string, sign: string, value: (p: number, q: number) => string): Card =>
  k => {
    const [p, q] = [k + 1, 2 * k]
    return {
      question: [`f(x)=x+1 और g(x)=2x है। ${name}(${k}) ज्ञात करें।`, `Let f(x)=x+1 and g(x)=2x. Find ${name}(${k}).`],
      answer: value(p, q),
      steps: [`f(${k})=${k}+1=${p}`, `g(${k})=2×${k}=${q}`, `${p} ${sign} ${q}=${value(p, q)}`],
    }
  }

export const functionOperations: Cards<typeof formulas.functionOperations> = [
  combined('(f+g)', '+', (p, q) => `${p + q}`),
  combined('(f−g)', '−', (p, q) => `${p - q}`),
  combined('(fg)', '×', (p, q) => `${p * q}`),
  combined('(f/g)', '/', (p, q) => fraction(p, q)),
  k => ({
    question: [
      `|A|=${k} और |B|=2 है। A से B में कितने संबंध हैं?`,
      `Let |A|=${k} and |B|=2. How many relations from A to B are there?`,
    ],
    answer: 2 ** (2 * k),
    steps: [`|A×B|=${k}×2=${2 * k}`, `2^(${2 * k})=${2 ** (2 * k)}`],
  }),
  k => ({
    question: [
      `|A|=${k} और |B|=2 है। A से B में कितने फलन हैं?`,
      `Let |A|=${k} and |B|=2. How many functions from A to B are there?`,
    ],
    answer: 2 ** k,
    steps: [
      [
        `A के ${k} अवयवों में से हर एक के प्रतिबिंब के लिए B में 2 विकल्प हैं। इन सभी विकल्पों को गुणा करें।`,
        `For the image of each of the ${k} elements of A there are 2 choices in B. Multiply all these choices.`,
      ],
      `2^${k}=${2 ** k}`,
    ],
  }),
]

const wholes = [-8, -3, 0, 5, 12, -16, 21]
const decimals = [-2.7, -0.1, 0.8, 3.4, 7.9, -5.6, 10.2]
const signed = [-8, -0.5, 0, 0.25, 7, -12, 15]
const signs: Readonly<Record<number, Pair>> = {
  [-1]: ['ऋणात्मक संख्या के लिए मान −1 है।', 'A negative number gives −1.'],
  0: ['शून्य के लिए मान 0 है।', 'Zero gives 0.'],
  1: ['धनात्मक संख्या के लिए मान 1 है।', 'A positive number gives 1.'],
}

export const standardFunctions: Cards<typeof formulas.standardFunctions> = [
  (_, place) => {
    const x = wholes[place]
    return calculate(
      `|${x}|`,
      Math.abs(x),
      x < 0
        ? [
            'मापांक 0 से दूरी है, जो ऋणात्मक नहीं होती। यह संख्या ऋणात्मक है, इसलिए उसका चिह्न बदलें।',
            'The modulus is the distance from 0, which is never negative. This number is negative, so change its sign.',
          ]
        : [
            'मापांक 0 से दूरी है। यह संख्या ऋणात्मक नहीं है, इसलिए वही उसका मापांक है।',
            'The modulus is the distance from 0. This number is not negative, so it is its own modulus.',
          ],
      `|${x}|=${Math.abs(x)}`,
    )
  },
  (_, place) => {
    const x = decimals[place]
    const m = Math.floor(x)
    return calculate(`⌊${x}⌋`, m, `${m}≤${x}<${m + 1}`, [
      `${x} से छोटा या उसके बराबर सबसे बड़ा पूर्णांक ${m} है।`,
      `The largest integer not exceeding ${x} is ${m}.`,
    ])
  },
  (_, place) => {
    const x = signed[place]
    return calculate(`sgn(${x})`, Math.sign(x), signs[Math.sign(x)], `sgn(${x})=${Math.sign(x)}`)
  },
  k => ({
    question: [`ln(x−${k}) का वास्तविक प्रांत ज्ञात करें।`, `Find the real domain of ln(x−${k}).`],
    answer: `(${k},∞)`,
    steps: [
      `x−${k}>0`,
      `x>${k}`,
      [
        `लघुगणक केवल धनात्मक संख्याओं का होता है, इसलिए x−${k} शून्य से बड़ा होना चाहिए।`,
        `Only positive numbers have a logarithm, so x−${k} must be greater than zero.`,
      ],
    ],
  }),
  k => ({
    question: [
      `वास्तविक संख्याओं पर f(x)=${k}+eˣ का परिसर ज्ञात करें।`,
      `Find the range of f(x)=${k}+eˣ over the real numbers.`,
    ],
    answer: `(${k},∞)`,
    steps: [
      `eˣ>0 ⇒ ${k}+eˣ>${k}`,
      [
        `eˣ हर धनात्मक मान लेता है, पर 0 कभी नहीं। इसलिए f(x) भी ${k} से बड़ा हर मान लेता है, पर ${k} कभी नहीं।`,
        `The function eˣ takes every positive value, but never 0. So f(x) takes every value greater than ${k}, but never ${k}.`,
      ],
    ],
  }),
]
