/*
 * Builds practice cards on points in space: each card is a function that turns one number k into a
 * question in Hindi and English, an answer and solution steps. lyingOn makes the four cards about
 * planes and axes.
 */
import type { Pair } from '../../../common/text'
import type { Card, Cards } from '../../kit/examples'
import type * as formulas from '../formulas/space'

const lyingOn =
  (place: Pair, coordinates: (k: number) => string, condition: string): Card =>
  k => {
    const point = coordinates(k)
    return {
      question: [
        `बिंदु P(${point}) ${place[0]} पर क्यों है? निर्देशांकों की शर्त लिखें।`,
        `Why does the point P(${point}) lie on the ${place[1]}? Write the condition on its coordinates.`,
      ],
      answer: condition,
      steps: [
        `P=(${point})`,
        condition,
        ['दिए हुए बिंदु पर ठीक यही निर्देशांक शून्य हैं।', 'These are exactly the coordinates that are zero at the given point.'],
      ],
    }
  }

/**
 * Positive k keeps the other coordinates nonzero, as the last step of lyingOn claims. In the
 * distance card k=2 gives P(2,4,4) and √36=6.
 */
export const coordinatePlanes: Cards<typeof formulas.coordinatePlanes> = [
  lyingOn(['XY-तल', 'XY-plane'], k => `${k},${k + 1},0`, 'z=0'),
  lyingOn(['YZ-तल', 'YZ-plane'], k => `0,${k},${k + 1}`, 'x=0'),
  lyingOn(['ZX-तल', 'ZX-plane'], k => `${k},0,${k + 1}`, 'y=0'),
  lyingOn(['x-अक्ष', 'x-axis'], k => `${k},0,0`, 'y=z=0'),
  k => ({
    question: [
      `मूल बिंदु से P(${k},${2 * k},${2 * k}) की दूरी ज्ञात करें।`,
      `Find the distance of P(${k},${2 * k},${2 * k}) from the origin.`,
    ],
    answer: 3 * k,
    steps: [`d=√(${k}²+${2 * k}²+${2 * k}²)`, `d=√${9 * k * k}=${3 * k}`],
  }),
]
