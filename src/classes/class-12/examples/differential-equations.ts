import type { Cards } from '../../kit/examples'
import type * as formulas from '../formulas/differential-equations'

export const differentialMethods: Cards<typeof formulas.differentialMethods> = [
  k => ({
    question: [
      `अवकल समीकरण d^${k}y/dx^${k}+${k + 1}(dy/dx)+y=0 की कोटि बताएँ।`,
      `What is the order of the differential equation d^${k}y/dx^${k}+${k + 1}(dy/dx)+y=0?`,
    ],
    answer: k,
    steps: [
      [`समीकरण में ${k} और 1 कोटि के अवकलज हैं।`, `The equation has derivatives of order ${k} and 1.`],
      [
        `इनमें उच्चतम कोटि ${k} है। गुणांक ${k + 1} का कोटि पर कोई प्रभाव नहीं पड़ता।`,
        `The highest order is ${k}. The coefficient ${k + 1} does not affect the order.`,
      ],
      [`इसलिए समीकरण की कोटि ${k} है।`, `So the order of the equation is ${k}.`],
    ],
  }),
  k => ({
    question: [
      `अवकल समीकरण (d³y/dx³)^${k}+(dy/dx)²+y=0 की घात बताएँ।`,
      `What is the degree of the differential equation (d³y/dx³)^${k}+(dy/dx)²+y=0?`,
    ],
    answer: k,
    steps: [
      [
        'समीकरण अवकलजों में बहुपद है, इसलिए उसकी घात परिभाषित है।',
        'The equation is a polynomial in the derivatives, so it has a degree.',
      ],
      ['उच्चतम कोटि का अवकलज d³y/dx³ है।', 'The derivative of the highest order is d³y/dx³.'],
      [`उसका घातांक ${k} है, इसलिए समीकरण की घात ${k} है।`, `Its exponent is ${k}, so the degree is ${k}.`],
    ],
  }),
  k => {
    const exponent = k % 2 ? `${k}x²/2` : `${k === 2 ? '' : k / 2}x²`
    const answer = `${k + 1}e^(${exponent})`
    return {
      question: [
        `y(0)=${k + 1} हो, तो चरों को अलग करके dy/dx=${k}xy को हल करें।`,
        `Separate the variables to solve dy/dx=${k}xy with y(0)=${k + 1}.`,
      ],
      answer,
      steps: [
        [
          `y का प्रारंभिक मान धनात्मक है, इसलिए y से भाग दे सकते हैं: dy/y=${k}x dx`,
          `The initial value of y is positive, so we may divide by y: dy/y=${k}x dx`,
        ],
        [
          `समाकलन से ln y=${exponent}+C मिलता है, यानी y=Ae^(${exponent})।`,
          `Integrating gives ln y=${exponent}+C, which means y=Ae^(${exponent}).`,
        ],
        [`x=0 रखने पर A=${k + 1} मिलता है, इसलिए y=${answer}।`, `Putting x=0 gives A=${k + 1}, so y=${answer}.`],
      ],
    }
  },
  k => ({
    question: [`x>0 के लिए y=vx रखकर dy/dx=y/x+${k} को हल करें।`, `For x>0, put y=vx to solve dy/dx=y/x+${k}.`],
    answer: `y=x(${k}ln x+C)`,
    steps: [
      ['y=vx से y′=v+xv′ और y/x=v मिलता है।', 'From y=vx we get y′=v+xv′ and y/x=v.'],
      [`समीकरण v+xv′=v+${k} बन जाता है, इसलिए v′=${k}/x।`, `The equation becomes v+xv′=v+${k}, so v′=${k}/x.`],
      [`समाकलन से v=${k}ln x+C मिलता है, इसलिए y=x(${k}ln x+C)।`, `Integrating gives v=${k}ln x+C, so y=x(${k}ln x+C).`],
    ],
  }),
  k => ({
    question: [`y>0 के लिए x=vy रखकर dx/dy=x/y+${k} को हल करें।`, `For y>0, put x=vy to solve dx/dy=x/y+${k}.`],
    answer: `x=y(${k}ln y+C)`,
    steps: [
      ['x=vy से dx/dy=v+y(dv/dy) और x/y=v मिलता है।', 'From x=vy we get dx/dy=v+y(dv/dy) and x/y=v.'],
      [
        `समीकरण v+y(dv/dy)=v+${k} बन जाता है, इसलिए dv/dy=${k}/y।`,
        `The equation becomes v+y(dv/dy)=v+${k}, so dv/dy=${k}/y.`,
      ],
      [`समाकलन से v=${k}ln y+C मिलता है, इसलिए x=y(${k}ln y+C)।`, `Integrating gives v=${k}ln y+C, so x=y(${k}ln y+C).`],
    ],
  }),
  k => linear(k, 'y', 'x', 'I'),
  k => linear(k, 'x', 'y', 'J'),
  k => ({
    question: [
      `dy/dx=${2 * k}x का वह विशिष्ट हल ज्ञात करें, जिसमें y(0)=${k + 1} हो।`,
      `Find the particular solution of dy/dx=${2 * k}x with y(0)=${k + 1}.`,
    ],
    answer: `y=${k}x²+${k + 1}`,
    steps: [
      [`समाकलन से व्यापक हल y=${k}x²+C मिलता है।`, `Integrating gives the general solution y=${k}x²+C.`],
      [`x=0 और y=${k + 1} रखने पर C=${k + 1} मिलता है।`, `Putting in x=0 and y=${k + 1} gives C=${k + 1}.`],
      [`इसलिए विशिष्ट हल y=${k}x²+${k + 1} है।`, `So the particular solution is y=${k}x²+${k + 1}.`],
    ],
  }),
]

/** Solves a linear equation for `y` that depends on `x`, or the other way round. */
function linear(k: number, y: string, x: string, factor: string) {
  const equation = y === 'y' ? `y′+${k}y=${k * (k + 1)}` : `dx/dy+${k}x=${k * (k + 1)}`
  const power = `e^(${k}${x})`
  const answer = `${y}=${k + 1}+Ce^(−${k}${x})`
  return {
    question: [`${equation} का व्यापक हल ज्ञात करें।`, `Find the general solution of ${equation}.`],
    answer,
    steps: [
      [
        `स्वतंत्र चर ${x} है। समाकलन गुणक ${factor}=e^(∫${k}d${x})=${power} है।`,
        `The independent variable is ${x}. The integrating factor is ${factor}=e^(∫${k}d${x})=${power}.`,
      ],
      [
        `उससे गुणा करने पर d[${y}${power}]/d${x}=${k * (k + 1)}${power} मिलता है। समाकलन से ${y}${power}=${k + 1}${power}+C।`,
        `Multiplying by it gives d[${y}${power}]/d${x}=${k * (k + 1)}${power}. Integrating gives ${y}${power}=${k + 1}${power}+C.`,
      ],
      [`${power} से भाग दें: ${answer}`, `Divide by ${power}: ${answer}`],
    ],
  } as const
}
