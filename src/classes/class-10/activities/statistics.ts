/*
 * Builds a task on the mean, median and mode of grouped data. The frequencies are fixed and only
 * the class width n varies, so the three results are fixed multiples of n.
 */
import type { ActivityRow } from '../../kit/activities'
import { fraction, simplified, upTo } from '../../kit/numbers'

/**
 * The cumulative frequencies 2, 5, 10, 12, the choice of the third class and the factors 25/12,
 * 11/5 and 12/5 all follow from these four values. Changing one means working out all of those
 * again.
 */
const frequencies = [2, 3, 5, 2]

export const groupedData: ActivityRow = [
  's10-grouped-data-analysis',
  'data',
  13,
  n => {
    const classes = upTo(3, 0).map(place => `${place * n}–${(place + 1) * n}`)
    // The mark is the middle of its class: for n = 10 the marks are 5, 15, 25 and 35.
    const marks = upTo(3, 0).map(place => fraction((2 * place + 1) * n, 2))
    // 2n + (6 − 5)/5 × n = 11n/5, which is 22 for n = 10.
    const median = fraction(11 * n, 5)
    // 2n + 2/5 × n = 12n/5, which is 24 for n = 10.
    const mode = fraction(12 * n, 5)
    return {
      question: [
        `वर्ग अंतरालों ${classes.join(', ')} की बारंबारताएँ ${frequencies.join(', ')} हैं। वर्ग चिह्न और संचयी बारंबारताएँ लिखें। माध्य, माध्यक और बहुलक निकालें।`,
        `The class intervals ${classes.join(', ')} have the frequencies ${frequencies.join(', ')}. Write the class marks and the cumulative frequencies. Find the mean, the median and the mode.`,
      ],
      solution: [
        `वर्ग चिह्न ${marks.join(', ')} और संचयी बारंबारताएँ 2, 5, 10, 12 हैं। माध्य = Σfx/Σf = ${simplified(25 * n, 12)}। 12/2 = 6 है, इसलिए माध्यक वर्ग ${classes[2]} है और माध्यक = ${2 * n} + (6 − 5)/5 × ${n} = ${median}। सबसे बड़ी बारंबारता 5 है, इसलिए बहुलक = ${2 * n} + (5 − 3)/(2 × 5 − 3 − 2) × ${n} = ${mode}। आँकड़े वर्गों में हैं, इसलिए ये तीनों अनुमानित मान हैं।`,
        `The class marks are ${marks.join(', ')} and the cumulative frequencies 2, 5, 10, 12. Mean = Σfx/Σf = ${simplified(25 * n, 12)}. 12/2 = 6, so the median class is ${classes[2]}, and the median = ${2 * n} + (6 − 5)/5 × ${n} = ${median}. The largest frequency is 5, so the mode = ${2 * n} + (5 − 3)/(2 × 5 − 3 − 2) × ${n} = ${mode}. The data are grouped, so all three are estimates.`,
      ],
    }
  },
]
