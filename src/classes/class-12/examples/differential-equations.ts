/*
 * Turns a number k into a worked example on differential equations: a question in Hindi and
 * English, an answer, and the steps that lead to it. Nothing is solved at run time. The templates
 * choose coefficients from k so that the written solution comes out in a short closed form. Two
 * factories, homogeneous and linear, are each called twice, once with y as the unknown and once
 * with x and y exchanged. The other cards are written out in the exported list, and no card keeps
 * state between calls.
 */
import type { Card, Cards } from '../../kit/examples'
import type * as formulas from '../formulas/differential-equations'

/** A homogeneous equation: the substitution leaves an equation in v that can be separated. */
const homogeneous =
  (y: string, x: string, derivative: string, ofV: string, timesX: string): Card =>
  k => {
    // Built once and used again in the last step, so the answer and the working cannot drift
    // apart. For k=3 with y as the unknown, v=3ln x+C, and multiplying by x gives y=x(3ln x+C).
    // The condition x>0 in the question is what allows ln x without absolute-value signs.
    const answer = `${y}=${x}(${k}ln ${x}+C)`
    return {
      question: [
        `${x}>0 के लिए ${y}=v${x} रखकर ${derivative}=${y}/${x}+${k} को हल करें।`,
        `For ${x}>0, solve ${derivative}=${y}/${x}+${k} using ${y}=v${x}.`,
      ],
      answer,
      steps: [
        [
          `${y}=v${x} का गुणनफल नियम से अवकलन करें: ${derivative}=v+${timesX}। साथ ही ${y}/${x}=v।`,
          `Differentiate ${y}=v${x} by the product rule: ${derivative}=v+${timesX}. Also ${y}/${x}=v.`,
        ],
        [
          `समीकरण v+${timesX}=v+${k} बन जाता है। v कट जाता है और ${ofV}=${k}/${x} बचता है।`,
          `The equation becomes v+${timesX}=v+${k}. Here v cancels, which leaves ${ofV}=${k}/${x}.`,
        ],
        [
          `समाकलन से v=${k}ln ${x}+C मिलता है। इसे ${x} से गुणा करें: ${answer}।`,
          `Integrating gives v=${k}ln ${x}+C. Multiply it by ${x}: ${answer}.`,
        ],
      ],
    }
  }

/** A linear equation of first order, solved with its integrating factor. */
const linear =
  (y: string, x: string, derivative: string, factor: (k: number) => string): Card =>
  k => {
    // The right side is a multiple of k, so the constant part of the solution is the whole number
    // k(k+1)/k=k+1. For k=2 the equation is y′+2y=6 and the constant part is 3.
    const [right, power] = [k * (k + 1), `e^(${k}${x})`]
    // Dividing by the power turns C into Ce^(−kx), so the constant must not be left as a bare +C.
    // For k=2 this reads y=3+Ce^(−2x).
    const answer = `${y}=${k + 1}+Ce^(−${k}${x})`
    return {
      question: [
        `${derivative}+${k}${y}=${right} का व्यापक हल ज्ञात करें।`,
        `Find the general solution of ${derivative}+${k}${y}=${right}.`,
      ],
      answer,
      steps: [
        [
          `स्वतंत्र चर ${x} है, इसलिए समाकलन गुणक ${factor(k)} है।`,
          `The independent variable is ${x}, so the integrating factor is ${factor(k)}.`,
        ],
        [
          `इससे गुणा करने पर बायाँ पक्ष एक गुणनफल का अवकलज बन जाता है: d[${y}${power}]/d${x}=${right}${power}। समाकलन से ${y}${power}=${k + 1}${power}+C।`,
          `Multiplying by it turns the left side into the derivative of a product: d[${y}${power}]/d${x}=${right}${power}. Integrating gives ${y}${power}=${k + 1}${power}+C.`,
        ],
        [`दोनों पक्षों को ${power} से भाग दें: ${answer}।`, `Divide both sides by ${power}: ${answer}.`],
      ],
    }
  }

/**
 * The type comes from the formulas export of the same name, so the compiler checks this list
 * against it. The import is for types only and adds nothing at run time.
 */
export const differentialMethods: Cards<typeof formulas.differentialMethods> = [
  k => {
    // The steps call k the higher of two orders, which needs k to be above 1. The coefficient k+1
    // differs from k, so it cannot be mistaken for the answer.
    const equation = `d^${k}y/dx^${k}+${k + 1}(dy/dx)+y=0`
    return {
      question: [`${equation} की कोटि ज्ञात करें।`, `Find the order of ${equation}.`],
      answer: k,
      steps: [
        [`समीकरण में कोटि ${k} और कोटि 1 के अवकलज हैं।`, `The equation has derivatives of order ${k} and of order 1.`],
        [
          `इनमें उच्चतम कोटि ${k} है। गुणांक ${k + 1} से कोटि नहीं बदलती।`,
          `The higher of these orders is ${k}. The coefficient ${k + 1} does not change the order.`,
        ],
        [`इसलिए समीकरण की कोटि ${k} है।`, `So the order of the equation is ${k}.`],
      ],
    }
  },
  k => {
    // Only the exponent of the third derivative varies. The square on dy/dx does not count, even
    // when it is the larger exponent: for k=1 the degree is still 1.
    const equation = `(d³y/dx³)^${k}+(dy/dx)²+y=0`
    return {
      question: [`${equation} की घात ज्ञात करें।`, `Find the degree of ${equation}.`],
      answer: k,
      steps: [
        [
          'समीकरण अवकलजों में बहुपद है, इसलिए उसकी घात परिभाषित है।',
          'The equation is a polynomial in the derivatives, so its degree is defined.',
        ],
        ['उच्चतम कोटि का अवकलज d³y/dx³ है।', 'The highest-order derivative is d³y/dx³.'],
        [`उसका घातांक ${k} है, इसलिए घात ${k} है।`, `Its exponent is ${k}, so the degree is ${k}.`],
      ],
    }
  },
  k => {
    // The first step divides by y and the second writes ln y without absolute-value signs, so this
    // starting value must stay positive.
    const start = k + 1
    // Integrating kx gives kx²/2, which is zero at x=0, so A equals the starting value. For k=3
    // the answer is 4e^(3x²/2).
    const exponent = halfOfSquare(k)
    return {
      question: [
        `चरों को अलग करके dy/dx=${k}xy को हल करें, जहाँ y(0)=${start}।`,
        `Solve dy/dx=${k}xy with y(0)=${start} by separating the variables.`,
      ],
      answer: `${start}e^(${exponent})`,
      steps: [
        [
          `y का प्रारंभिक मान धनात्मक है, इसलिए y से भाग दे सकते हैं: dy/y=${k}x dx।`,
          `The initial value of y is positive, so we may divide by y: dy/y=${k}x dx.`,
        ],
        [
          `दोनों पक्षों का समाकलन करें: ln y=${exponent}+C, यानी एक नए अचर A के साथ y=Ae^(${exponent})।`,
          `Integrate both sides: ln y=${exponent}+C, so y=Ae^(${exponent}) with a new constant A.`,
        ],
        [
          `x=0 पर घातांक 0 है, इसलिए A=${start} और y=${start}e^(${exponent})।`,
          `At x=0 the exponent is 0, so A=${start} and y=${start}e^(${exponent}).`,
        ],
      ],
    }
  },
  homogeneous('y', 'x', 'dy/dx', 'v′', 'xv′'),
  homogeneous('x', 'y', 'dx/dy', 'dv/dy', 'y(dv/dy)'),
  linear('y', 'x', 'y′', k => `I=e^(∫${k}dx)=e^(${k}x)`),
  linear('x', 'y', 'dx/dy', k => `J=e^(∫${k}dy)=e^(${k}y)`),
  k => {
    // The slope is written as 2k times x so that integration gives kx² without a fraction. For
    // k=3, dy/dx=6x and y(0)=4 lead to y=3x²+4.
    const start = k + 1
    return {
      question: [
        `dy/dx=${2 * k}x का विशिष्ट हल ज्ञात करें, जहाँ y(0)=${start}।`,
        `Find the particular solution of dy/dx=${2 * k}x with y(0)=${start}.`,
      ],
      answer: `y=${k}x²+${start}`,
      steps: [
        [`समाकलन से व्यापक हल मिलता है: y=${k}x²+C।`, `Integrating gives the general solution: y=${k}x²+C.`],
        [
          `C का मान शर्त से निकलता है। x=0 और y=${start} रखने पर C=${start}।`,
          `The condition fixes C. Putting in x=0 and y=${start} gives C=${start}.`,
        ],
        [`C के इस मान से विशिष्ट हल y=${k}x²+${start} है।`, `With this C the particular solution is y=${k}x²+${start}.`],
      ],
    }
  },
]

/** Half of kx², without a factor 1: x², 3x²/2, 2x² … */
function halfOfSquare(k: number): string {
  // This case has to come before the parity test, because the even branch would print 1x² for k=2.
  if (k === 2) return 'x²'
  // An odd k keeps the fraction, so 3 gives 3x²/2. An even k is halved exactly, so 4 gives 2x².
  return k % 2 ? `${k}x²/2` : `${k / 2}x²`
}
