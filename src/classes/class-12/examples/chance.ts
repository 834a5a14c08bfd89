/*
 * Turns six rules of probability into worked example cards. Each card is a function of n that
 * returns a question, an answer and the steps leading to it. The answer is computed from n
 * directly, and the last step prints the same fraction again, so the two expressions must be
 * changed together. Plain strings serve both languages where there are only symbols, and pairs
 * hold Hindi and English where there are words.
 */
import type { Cards } from '../../kit/examples'
import { fraction } from '../../kit/numbers'
import type * as formulas from '../formulas/chance'

/**
 * Here n must lie between 1 and 10, because n/10 and 1/n both appear as probabilities. With n = 3,
 * the complement is 7/10, the chain of three events 1/2 × 1/3 × 1/4 = 1/24, and the independent
 * pair 1/6. Total probability gives 3/20 + 1/20 = 1/5, and the next card reuses this setting for
 * Bayes: (3/20)/(4/20) = 3/4. That division needs P(A) > 0, which its first step shows. Three
 * spinners give 1/27.
 */
export const probabilityRules: Cards<typeof formulas.probabilityRules> = [
  n => ({
    question: `P(B)>0, P(A|B)=${n}/10; P(A′|B)=?`,
    answer: fraction(10 - n, 10),
    steps: [
      [
        'B घटित हो, तो A या तो घटित होती है या नहीं होती, इसलिए दोनों प्रायिकताओं का योग 1 है।',
        'Given B, either A happens or it does not, so the two probabilities add up to 1.',
      ],
      'P(A′|B)=1−P(A|B)',
      `1−${n}/10=${fraction(10 - n, 10)}`,
    ],
  }),
  n => ({
    question: `P(A)=1/2, P(B|A)=1/${n}, P(C|A∩B)=1/${n + 1}; P(A∩B∩C)=?`,
    answer: fraction(1, 2 * n * (n + 1)),
    steps: [
      [
        'तीन घटनाओं का गुणन नियम लगाएँ: हर अगली प्रायिकता पहले की घटनाओं के घटित होने पर ली जाती है।',
        'Apply the multiplication rule for three events: each next probability is taken given the events before it.',
      ],
      'P(A∩B∩C)=P(A)P(B|A)P(C|A∩B)',
      `(1/2)(1/${n})(1/${n + 1})=${fraction(1, 2 * n * (n + 1))}`,
    ],
  }),
  n => ({
    question: [
      `A और B स्वतंत्र घटनाएँ हैं, P(A)=1/${n} और P(B)=1/2 है। P(A∩B) ज्ञात करें।`,
      `The events A and B are independent, with P(A)=1/${n} and P(B)=1/2. Find P(A∩B).`,
    ],
    answer: fraction(1, 2 * n),
    steps: [
      [
        'घटनाएँ स्वतंत्र हैं, इसलिए उनकी प्रायिकताओं को गुणा कर सकते हैं।',
        'The events are independent, so their probabilities can be multiplied.',
      ],
      'P(A∩B)=P(A)P(B)',
      `(1/${n})(1/2)=${fraction(1, 2 * n)}`,
    ],
  }),
  n => ({
    question: `P(B₁)=P(B₂)=1/2, B₁∩B₂=∅, B₁∪B₂=Ω, P(A|B₁)=${n}/10, P(A|B₂)=1/10; P(A)=?`,
    answer: fraction(n + 1, 20),
    steps: [
      [
        'B₁ और B₂ प्रतिदर्श समष्टि का विभाजन करती हैं, इसलिए A इन्हीं दो रास्तों से घटित हो सकती है।',
        'B₁ and B₂ partition the sample space, so A can happen along just these two paths.',
      ],
      'P(A)=P(B₁)P(A|B₁)+P(B₂)P(A|B₂)',
      `(1/2)(${n}/10)+(1/2)(1/10)=${fraction(n + 1, 20)}`,
    ],
  }),
  n => ({
    question: [
      `P(B₁)=P(B₂)=1/2; {B₁,B₂}: विभाजन; P(A|B₁)=${n}/10, P(A|B₂)=1/10; P(B₁|A)=?`,
      `P(B₁)=P(B₂)=1/2; {B₁,B₂}: partition; P(A|B₁)=${n}/10, P(A|B₂)=1/10; P(B₁|A)=?`,
    ],
    answer: fraction(n, n + 1),
    steps: [
      `P(A)=(${n}+1)/20=${fraction(n + 1, 20)}>0`,
      `P(B₁∩A)=(1/2)(${n}/10)=${fraction(n, 20)}`,
      `P(B₁|A)=(${n}/20)/((${n + 1})/20)=${fraction(n, n + 1)}`,
    ],
  }),
  n => ({
    question: [
      `तीन स्वतंत्र, निष्पक्ष चकरियों में से हर एक पर ${n} बराबर खाने हैं और एक खाने पर 1 लिखा है। A, B और C का अर्थ है कि पहली, दूसरी और तीसरी चकरी 1 पर रुकी। P(A∩B∩C) ज्ञात करें।`,
      `Three independent fair spinners each have ${n} equal fields, one of them marked 1. Let A, B and C mean that the first, second and third spinner stops at 1. Find P(A∩B∩C).`,
    ],
    answer: fraction(1, n ** 3),
    steps: [
      `P(A)=P(B)=P(C)=1/${n}`,
      [
        `हर चकरी पर n=${n} खाने हैं। चकरियाँ स्वतंत्र हैं, इसलिए किन्हीं दो के एक साथ 1 पर रुकने की प्रायिकता 1/n² है, और तीसरी से एक और गुणक 1/n आता है।`,
        `Each spinner has n=${n} fields. The spinners are independent, so any two stop at 1 together with probability 1/n², and the third brings another factor 1/n.`,
      ],
      `P(A∩B∩C)=(1/${n})³=${fraction(1, n ** 3)}`,
    ],
  }),
]
