import type { Cards } from '../../kit/examples'
import { fraction } from '../../kit/numbers'
import type * as formulas from '../formulas/chance'

export const eventAlgebra: Cards<typeof formulas.eventAlgebra> = [
  k => ({
    question: [`P(A)=${k}/10 है। P(A′) ज्ञात करें।`, `Let P(A)=${k}/10. Find P(A′).`],
    answer: fraction(10 - k, 10),
    steps: ['P(A′)=1−P(A)', `1−${k}/10=${fraction(10 - k, 10)}`],
  }),
  k => ({
    question: [
      `P(A)=${k + 2}/10 और P(A∩B)=2/10 है। P(A−B) ज्ञात करें।`,
      `Let P(A)=${k + 2}/10 and P(A∩B)=2/10. Find P(A−B).`,
    ],
    answer: fraction(k, 10),
    steps: ['P(A−B)=P(A)−P(A∩B)', `(${k + 2}−2)/10=${fraction(k, 10)}`],
  }),
  k => ({
    question: [
      `A और B परस्पर अपवर्जी हैं, P(A)=${k}/10 और P(B)=1/10 है। P(A∪B) ज्ञात करें।`,
      `The events A and B are mutually exclusive, with P(A)=${k}/10 and P(B)=1/10. Find P(A∪B).`,
    ],
    answer: fraction(k + 1, 10),
    steps: ['P(A∩B)=0', `P(A∪B)=${k}/10+1/10=${fraction(k + 1, 10)}`],
  }),
  k => ({
    question: [
      `P(A∪B)=${k}/10 है। A और B में से किसी के भी घटित न होने की प्रायिकता ज्ञात करें।`,
      `Let P(A∪B)=${k}/10. Find the probability that neither A nor B occurs.`,
    ],
    answer: fraction(10 - k, 10),
    steps: ['P(neither)=1−P(A∪B)', `1−${k}/10=${fraction(10 - k, 10)}`],
  }),
  k => ({
    question: [
      `${k} घटनाएँ समप्रायिक, परस्पर अपवर्जी और निःशेष हैं। हर एक की प्रायिकता 1/${k} है। सबकी प्रायिकताओं का योग ज्ञात करें।`,
      `There are ${k} equally likely events, mutually exclusive and exhaustive, each with probability 1/${k}. Find the sum of their probabilities.`,
    ],
    answer: 1,
    steps: [
      `${k}×1/${k}=1`,
      ['इन घटनाओं का सम्मिलन पूरी प्रतिदर्श समष्टि है।', 'The union of these events is the whole sample space.'],
    ],
  }),
]
