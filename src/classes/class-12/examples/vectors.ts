/*
 * Builds practice cards on vectors as functions of a number n, so one template yields many
 * questions with matching answers and worked steps. Nothing is computed until a card is called;
 * the call then puts the same n into the question, the answer and each step that shows numbers.
 * Text that differs by language is a pair, Hindi first and English second, while pure notation is
 * one shared string. Both imports are type-only and vanish at run time, so the link to the formula
 * objects exists only for the type checker.
 */
import type { Cards } from '../../kit/examples'
import type * as formulas from '../formulas/vectors'

/**
 * The coordinates are picked so that roots and divisions come out whole. For n=2 the first card
 * has a=(2,4,4), 4+16+16=36 and |a|=6, which is 3n. The texts suppose a positive integer n: zero
 * would make the unit vector card divide by zero, and a negative n would turn 3n into a negative
 * length and print a second minus sign after the fixed one in λ=−n. For the external division, n=5
 * gives the point 10, which is 10 from P and 5 from Q, hence 2:1. Answer, question and steps
 * repeat the same expressions, so change them together.
 */
export const vectorMagnitude: Cards<typeof formulas.vectorMagnitude> = [
  n => ({
    question: `a=(${n},${2 * n},${2 * n}); |a|=?`,
    answer: 3 * n,
    steps: [
      `|a|²=${n}²+${2 * n}²+${2 * n}²=${9 * n * n}`,
      [
        'परिमाण कभी ऋणात्मक नहीं होता, इसलिए धनात्मक वर्गमूल लें।',
        'A magnitude is never negative, so take the positive square root.',
      ],
      `|a|=√${9 * n * n}=${3 * n}`,
    ],
  }),
  n => ({
    question: `|a|=${n + 1}, λ=−${n}; |λa|=?`,
    answer: n * (n + 1),
    steps: ['|λa|=|λ||a|', `|−${n}|=${n}`, `${n}×${n + 1}=${n * (n + 1)}`],
  }),
  n => ({
    question: [
      `a=(${3 * n},${4 * n},0) की दिशा में मात्रक सदिश ज्ञात करें।`,
      `Find the unit vector in the direction of a=(${3 * n},${4 * n},0).`,
    ],
    answer: '(3/5,4/5,0)',
    steps: [
      `|a|=√(${9 * n * n}+${16 * n * n})=${5 * n}`,
      `a/|a|=(${3 * n}/${5 * n},${4 * n}/${5 * n},0)`,
      '(3/5)²+(4/5)²=1',
    ],
  }),
  n => ({
    question: `P=(${n},1,2), Q=(${n + 3},${n + 1},${n + 2}); PQ⃗=?`,
    answer: `(3,${n},${n})`,
    steps: [
      [
        'अंतिम बिंदु Q के निर्देशांकों में से प्रारंभिक बिंदु P के निर्देशांक घटाएँ।',
        'Subtract the coordinates of the initial point P from those of the terminal point Q.',
      ],
      `(${n + 3}−${n},${n + 1}−1,${n + 2}−2)`,
      `PQ⃗=(3,${n},${n})`,
    ],
  }),
  n => ({
    question: [
      `P=(0,0,0) और Q=(${3 * n},0,0) को मिलाने वाले रेखाखंड को 1:2 के अनुपात में अंतः विभाजित करने वाला बिंदु ज्ञात करें।`,
      `Find the point that divides the segment from P=(0,0,0) to Q=(${3 * n},0,0) internally in the ratio 1:2.`,
    ],
    answer: `(${n},0,0)`,
    steps: ['(1Q+2P)/(1+2)', `x=(1×${3 * n}+2×0)/3=${n}`, 'y=z=0'],
  }),
  n => ({
    question: [
      `P=(0,0,0) और Q=(${n},0,0) को मिलाने वाले रेखाखंड को 2:1 के अनुपात में बाह्य विभाजित करने वाला बिंदु ज्ञात करें।`,
      `Find the point that divides the segment from P=(0,0,0) to Q=(${n},0,0) externally in the ratio 2:1.`,
    ],
    answer: `(${2 * n},0,0)`,
    steps: [
      '(2Q−1P)/(2−1)',
      `x=(2×${n}−0)/1=${2 * n}`,
      [
        'जाँच: बिंदु Q के आगे है, और P और Q से उसकी दूरियों का अनुपात 2:1 है।',
        'Check: the point lies beyond Q, and its distances from P and Q are in the ratio 2:1.',
      ],
    ],
  }),
  n => ({
    question: `a=(${n},2,3), b=(1,${n},−1); a+b=?`,
    answer: `(${n + 1},${n + 2},2)`,
    steps: [
      ['एक ही स्थान के घटक जोड़ें।', 'Add the components in matching positions.'],
      `(${n}+1,2+${n},3−1)`,
      `(${n + 1},${n + 2},2)`,
    ],
  }),
]

/**
 * Zeros in the vectors leave one term to work out. With n=3, a=(3,4,0) and b=(2,0,0) give a·b=6;
 * dividing by |b|=2 yields the scalar 3, while dividing by |b|²=4 and scaling b yields the vector
 * (3,0,0). The 2n in the triangle card cancels the factor ½: for n=2 the sides 4 and 3 give a
 * cross product of 12 and an area of 6. The two yes-or-no cards have a fixed answer because n
 * cancels, as in n−n=0 and 2n−2n=0. The parallel card also needs n≠0, since its last step relies
 * on b being nonzero.
 */
export const vectorProducts: Cards<typeof formulas.vectorProducts> = [
  n => ({
    question: [
      `a=(${n},${n + 1},0) और b=(2,0,0) है। b की दिशा में a का अदिश प्रक्षेप ज्ञात करें।`,
      `Let a=(${n},${n + 1},0) and b=(2,0,0). Find the scalar projection of a along b.`,
    ],
    answer: n,
    steps: [`a·b=${2 * n}`, '|b|=2', `${2 * n}/2=${n}`],
  }),
  n => ({
    question: [
      `a=(${n},${n + 1},0) और b=(2,0,0) है। b पर a का सदिश प्रक्षेप ज्ञात करें।`,
      `Let a=(${n},${n + 1},0) and b=(2,0,0). Find the vector projection of a on b.`,
    ],
    answer: `(${n},0,0)`,
    steps: [`a·b=${2 * n}, |b|²=4`, `[(a·b)/|b|²]b=(${2 * n}/4)(2,0,0)`, `(${n},0,0)`],
  }),
  n => ({
    question: `a=(${n},0,0), b=(0,${n + 1},0); a×b=?`,
    answer: `(0,0,${n * (n + 1)})`,
    steps: ['a₂b₃−a₃b₂=0', 'a₃b₁−a₁b₃=0', `a₁b₂−a₂b₁=${n}×${n + 1}=${n * (n + 1)}`],
  }),
  n => ({
    question: [
      `एक त्रिभुज के एक शीर्ष से निकलने वाली भुजाएँ (${2 * n},0,0) और (0,${n + 1},0) हैं। उसका क्षेत्रफल कितना है?`,
      `Two sides of a triangle from the same vertex are (${2 * n},0,0) and (0,${n + 1},0). What is its area?`,
    ],
    answer: n * (n + 1),
    steps: [`a×b=(0,0,${2 * n * (n + 1)})`, `|a×b|=${2 * n * (n + 1)}`, `½|a×b|=${n * (n + 1)}`],
  }),
  n => ({
    question: [`क्या a=(${n},1,0) और b=(1,−${n},0) परस्पर लंब हैं?`, `Are a=(${n},1,0) and b=(1,−${n},0) perpendicular?`],
    answer: ['हाँ', 'Yes'],
    steps: [
      ['दोनों सदिश शून्येतर हैं, इसलिए उनकी दिशाएँ हैं।', 'Both vectors are nonzero, so they have directions.'],
      `a·b=${n}×1+1×(−${n})=0`,
      [
        'शून्येतर सदिशों का अदिश गुणनफल शून्य हो, तो वे परस्पर लंब होते हैं।',
        'When the dot product of nonzero vectors is zero, they are perpendicular.',
      ],
    ],
  }),
  n => ({
    question: [`क्या a=(1,2,0) और b=(${n},${2 * n},0) समांतर हैं?`, `Are a=(1,2,0) and b=(${n},${2 * n},0) parallel?`],
    answer: ['हाँ', 'Yes'],
    steps: [
      `b=${n}a`,
      `a×b=(0,0,${2 * n}−${2 * n})=(0,0,0)`,
      [
        'दोनों सदिश शून्येतर हैं और उनका सदिश गुणनफल शून्य है, इसलिए वे समांतर हैं।',
        'Both vectors are nonzero and their cross product is zero, so they are parallel.',
      ],
    ],
  }),
]
