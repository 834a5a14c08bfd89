/*
 * Builds practice cards on measures of spread, each a function of one number k. The data are laid
 * out around k so that range, mean deviation and variance stay constant while the question
 * changes.
 */
import type { Cards } from '../../kit/examples'
import { fraction } from '../../kit/numbers'
import type * as formulas from '../formulas/statistics'

export const dispersion: Cards<typeof formulas.dispersion> = [
  k => ({
    question: [
      `आँकड़ों ${k}, ${k + 2}, ${k + 5}, ${k + 1} का परिसर ज्ञात करें।`,
      `Find the range of the data ${k}, ${k + 2}, ${k + 5}, ${k + 1}.`,
    ],
    answer: 5,
    steps: [`max=${k + 5}, min=${k}`, `range=${k + 5}−${k}=5`],
  }),
  k => {
    // The values k, k+2 and k+4 add up to 3k+6, so their mean is the middle one, and the
    // deviations 2, 0, 2 give 4/3 for every k.
    const mean = k + 2
    return {
      question: [
        `आँकड़ों ${k}, ${mean}, ${k + 4} का माध्य के सापेक्ष माध्य विचलन ज्ञात करें।`,
        `Find the mean deviation about the mean of ${k}, ${mean}, ${k + 4}.`,
      ],
      answer: '4/3',
      steps: [`mean=${mean}`, `|${k}−${mean}|+|${mean}−${mean}|+|${k + 4}−${mean}|=2+0+2=4`, 'MD=4/3'],
    }
  },
  k => {
    // These three hold squares, so mean here is the square of the mean. For k=1 they are 1, 9, 25,
    // and 35/3−9=8/3.
    const [low, mean, high] = [k, k + 2, k + 4].map(value => value * value)
    return {
      question: [`आँकड़ों ${k}, ${k + 2}, ${k + 4} का प्रसरण ज्ञात करें।`, `Find the variance of ${k}, ${k + 2}, ${k + 4}.`],
      answer: '8/3',
      steps: [`mean=${k + 2}`, `Σx²/N=(${low}+${mean}+${high})/3`, `${fraction(low + mean + high, 3)}−${mean}=8/3`],
    }
  },
  k => ({
    question: [`σ²=${k * k} है। मानक विचलन ज्ञात करें।`, `Let σ²=${k * k}. Find the standard deviation.`],
    answer: k,
    steps: ['σ=√σ²', `σ=√${k * k}=${k}`],
  }),
  k => ({
    question: [
      `पद-विचलन u=−1, 1 हैं, हर एक की बारंबारता 1 है और x=a+${k}u है। x का मानक विचलन ज्ञात करें।`,
      `The coded values are u=−1, 1, each with frequency 1, and x=a+${k}u. Find the standard deviation of x.`,
    ],
    answer: k,
    steps: ['mean(u)=0, mean(u²)=1', 'σ_x=h√(mean(u²)−mean(u)²)', `σ_x=${k}√(1−0)=${k}`],
  }),
]
