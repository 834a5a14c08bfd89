/*
 * Generates exercises on grouped data: the class mark, the mean by two shortened methods, the
 * mode, and an estimate of the mode from mean and median. The givens are chosen so that k cancels
 * in the fractions, and the answers come from the simplified forms while the steps show the full
 * ones.
 */
import type { Cards } from '../../kit/examples'
import { fraction } from '../../kit/numbers'
import type * as formulas from '../formulas/statistics'

export const statsMethods: Cards<typeof formulas.statsMethods> = [
  k => {
    const [low, high] = [10 * k, 10 * k + 10]
    return {
      question: [`वर्ग ${low}–${high} का वर्ग चिह्न ज्ञात करें।`, `Find the class mark of the class ${low}–${high}.`],
      answer: low + 5,
      steps: [`x=(${low}+${high})/2=${low + 5}`],
    }
  },
  k => ({
    question: [
      `कल्पित माध्य विधि से माध्य (mean) ज्ञात करें: a=${10 * k}, Σfd=${6 * k}, N=${2 * k}।`,
      `Find the mean by the assumed-mean method: a=${10 * k}, Σfd=${6 * k}, N=${2 * k}.`,
    ],
    answer: 10 * k + 3,
    steps: ['mean=a+Σfd/N', `${10 * k}+${6 * k}/${2 * k}=${10 * k + 3}`],
  }),
  k => {
    // 5×2k/4k is 5/2 for every nonzero k, so the mean is 10k+5/2=(20k+5)/2. For k=3 that is 65/2.
    const mean = fraction(20 * k + 5, 2)
    return {
      question: [
        `पग-विचलन विधि से माध्य (mean) ज्ञात करें: a=${10 * k}, h=5, Σfu=${2 * k}, N=${4 * k}।`,
        `Find the mean by the step-deviation method: a=${10 * k}, h=5, Σfu=${2 * k}, N=${4 * k}.`,
      ],
      answer: mean,
      steps: ['mean=a+hΣfu/N', `${10 * k}+5×${2 * k}/${4 * k}=${mean}`],
    }
  },
  k => {
    // f₁−f₀ is 4 and 2f₁−f₀−f₂ is (2k+8)−k−(k+2)=6, so the mode is 10k+40/6=(30k+20)/3. For k=2
    // that is 80/3.
    const mode = fraction(30 * k + 20, 3)
    return {
      question: [
        `बहुलक वर्ग के लिए l=${10 * k}, h=10, f₀=${k}, f₁=${k + 4} और f₂=${k + 2} है। बहुलक (mode) ज्ञात करें।`,
        `The modal class has l=${10 * k}, h=10, f₀=${k}, f₁=${k + 4} and f₂=${k + 2}. Find the mode.`,
      ],
      answer: mode,
      steps: ['Mode=l+h(f₁−f₀)/(2f₁−f₀−f₂)', `${10 * k}+10×4/6=${mode}`],
    }
  },
  k => {
    // 3(10k+1)−2×10k=10k+3, hence mean+3.
    const [mean, median] = [10 * k, 10 * k + 1]
    return {
      question: [
        `मध्यम रूप से असममित आँकड़ों का माध्य (mean) ${mean} और माध्यक (median) ${median} है। बहुलक (mode) का अनुमान लगाएँ।`,
        `Some moderately skewed data have a mean of ${mean} and a median of ${median}. Estimate the mode.`,
      ],
      answer: mean + 3,
      steps: ['Mode≈3Median−2Mean', `3×${median}−2×${mean}=${mean + 3}`],
    }
  },
]
