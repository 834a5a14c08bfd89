import type { Card, Cards } from '../../kit/examples'
import { fraction, triples } from '../../kit/numbers'
import type * as formulas from '../formulas/conics'

/** Half the axes of an ellipse or a hyperbola, and their squares. */
const axes = (k: number) => {
  const [a, b] = [k + 2, k]
  return { a, b, a2: a * a, b2: b * b }
}

export const conics: Cards<typeof formulas.conics> = [
  k => ({
    question: [`परवलय y²=${4 * k}x की नियता ज्ञात करें।`, `Find the directrix of the parabola y²=${4 * k}x.`],
    answer: `x=−${k}`,
    steps: [`4a=${4 * k} ⇒ a=${k}`, `directrix: x=−a=−${k}`],
  }),
  k => ({
    question: [`परवलय x²=${4 * k}y की नाभि ज्ञात करें।`, `Find the focus of the parabola x²=${4 * k}y.`],
    answer: `(0,${k})`,
    steps: [`4a=${4 * k} ⇒ a=${k}`, `focus=(0,a)=(0,${k})`],
  }),
  k => {
    const { a, b, a2, b2 } = axes(k)
    return {
      question: [
        `एक दीर्घवृत्त का केंद्र मूल बिंदु है। उसका अर्ध-दीर्घ अक्ष a=${a} क्षैतिज है और b=${b} है। समीकरण लिखें।`,
        `An ellipse has its centre at the origin, the horizontal semi-major axis a=${a} and b=${b}. Write its equation.`,
      ],
      answer: `x²/${a2}+y²/${b2}=1`,
      steps: ['x²/a²+y²/b²=1', `a²=${a2}, b²=${b2}`],
    }
  },
  k => {
    const { a, b, a2, b2 } = axes(k)
    return {
      question: [
        `एक अतिपरवलय का केंद्र मूल बिंदु है। उसका अर्ध-अनुप्रस्थ अक्ष a=${a} क्षैतिज है और b=${b} है। समीकरण लिखें।`,
        `A hyperbola has its centre at the origin, the horizontal semi-transverse axis a=${a} and b=${b}. Write its equation.`,
      ],
      answer: `x²/${a2}−y²/${b2}=1`,
      steps: ['x²/a²−y²/b²=1', `a²=${a2}, b²=${b2}`],
    }
  },
  (_, place) => {
    const [a, b, c] = triples[place]
    return {
      question: [
        `एक अतिपरवलय में a=${a} और b=${b} है। केंद्र से नाभि की दूरी c ज्ञात करें।`,
        `A hyperbola has a=${a} and b=${b}. Find the focal distance c.`,
      ],
      answer: c,
      steps: [`c²=a²+b²=${a * a}+${b * b}=${c * c}`, `c=${c}`],
    }
  },
  k => ({
    question: [
      `एक दीर्घवृत्त में a=${k + 2} और c=${k} है। उसकी उत्केंद्रता e ज्ञात करें।`,
      `An ellipse has a=${k + 2} and c=${k}. Find its eccentricity e.`,
    ],
    answer: fraction(k, k + 2),
    steps: [`e=c/a=${k}/${k + 2}=${fraction(k, k + 2)}`, '0<e<1'],
  }),
  k => ({
    question: [
      `एक दीर्घवृत्त में a=${2 * k} और b=${k} है। उसके नाभिलंब की लंबाई ज्ञात करें।`,
      `An ellipse has a=${2 * k} and b=${k}. Find the length of its latus rectum.`,
    ],
    answer: k,
    steps: ['L=2b²/a', `L=2×${k * k}/${2 * k}=${k}`],
  }),
]

const parabola =
  (focus: (k: number) => string, form: string, equation: (k: number) => string): Card =>
  k => ({
    question: [
      `एक परवलय का शीर्ष मूल बिंदु और नाभि ${focus(k)} है। उसका समीकरण लिखें।`,
      `A parabola has its vertex at the origin and its focus at ${focus(k)}. Write its equation.`,
    ],
    answer: equation(k),
    steps: [`a=${k}`, form, equation(k)],
  })

export const parabolaDirections: Cards<typeof formulas.parabolaDirections> = [
  parabola(
    k => `(${k},0)`,
    'y²=4ax',
    k => `y²=${4 * k}x`,
  ),
  parabola(
    k => `(−${k},0)`,
    'y²=−4ax',
    k => `y²=−${4 * k}x`,
  ),
  parabola(
    k => `(0,${k})`,
    'x²=4ay',
    k => `x²=${4 * k}y`,
  ),
  parabola(
    k => `(0,−${k})`,
    'x²=−4ay',
    k => `x²=−${4 * k}y`,
  ),
]

type Axes = ReturnType<typeof axes>
const upright =
  ([curve, axis]: readonly [string, string], english: string, form: string, equation: (axes: Axes) => string): Card =>
  k => {
    const given = axes(k)
    return {
      question: [
        `एक ${curve} का केंद्र मूल बिंदु है और उसका ${axis} ऊर्ध्वाधर है। a=${given.a} और b=${given.b} हों, तो उसका समीकरण लिखें।`,
        `Write the equation of the ${english}, a=${given.a} and b=${given.b}.`,
      ],
      answer: equation(given),
      steps: [form, `a²=${given.a2}, b²=${given.b2}`, equation(given)],
    }
  }

export const conicAxes: Cards<typeof formulas.conicAxes> = [
  upright(
    ['दीर्घवृत्त', 'दीर्घ अक्ष'],
    'ellipse centred at the origin with vertical major axis',
    'x²/b²+y²/a²=1',
    ({ a2, b2 }) => `x²/${b2}+y²/${a2}=1`,
  ),
  upright(
    ['अतिपरवलय', 'अनुप्रस्थ अक्ष'],
    'hyperbola centred at the origin with vertical transverse axis',
    'y²/a²−x²/b²=1',
    ({ a2, b2 }) => `y²/${a2}−x²/${b2}=1`,
  ),
  k => {
    const { a, a2, b2 } = axes(k)
    return {
      question: [
        `अतिपरवलय x²/${a2}−y²/${b2}=1 के शीर्ष ज्ञात करें।`,
        `Find the vertices of the hyperbola x²/${a2}−y²/${b2}=1.`,
      ],
      answer: `(±${a},0)`,
      steps: [
        `a²=${a2} ⇒ a=${a}`,
        [
          'धनात्मक पद में x² है, इसलिए अनुप्रस्थ अक्ष x-अक्ष पर है।',
          'The positive term has x², so the transverse axis is the x-axis.',
        ],
        `vertices=(±a,0)=(±${a},0)`,
      ],
    }
  },
  k => {
    const { a, a2, b2 } = axes(k)
    return {
      question: [
        `दीर्घवृत्त x²/${b2}+y²/${a2}=1 के दीर्घ अक्ष पर स्थित शीर्ष ज्ञात करें।`,
        `Find the vertices on the major axis of the ellipse x²/${b2}+y²/${a2}=1.`,
      ],
      answer: `(0,±${a})`,
      steps: [
        `a²=${a2} ⇒ a=${a}`,
        [
          'बड़ा हर y² के नीचे है, इसलिए दीर्घ अक्ष ऊर्ध्वाधर है।',
          'The larger denominator is under y², so the major axis is vertical.',
        ],
        `vertices=(0,±a)=(0,±${a})`,
      ],
    }
  },
]
