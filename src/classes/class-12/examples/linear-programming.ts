/*
 * Builds practice cards on linear programming, from checking the constraints at a point to regions
 * that are empty or unbounded. A card is a function of n that works out its numbers afresh, so
 * question, answer and steps agree without shared state. Answers in words are Hindi and English
 * pairs, while a bare number serves both languages.
 */
import type { Pair } from '../../../common/text'
import type { Cards } from '../../kit/examples'
import type * as formulas from '../formulas/linear-programming'

/**
 * Hindi comes first and English second. The order matters, because a card below takes the pair
 * apart by position.
 */
const yes: Pair = ['हाँ', 'Yes']
const no: Pair = ['नहीं', 'No']

/**
 * The fixed answers rest on the way the numbers are built. In the first card −n is negative for
 * n≥1, so the plan fails although y=n+1 is fine. The fourth asks for x≥n+2 and x≤n together, which
 * no n can satisfy. In the fifth Z is the very sum that the constraint limits, so a whole edge
 * reaches the maximum and not just one corner.
 */
export const lpConditions: Cards<typeof formulas.lpConditions> = [
  n => ({
    question: [
      `एक कारखाना एक तरह की x और दूसरी तरह की y कुर्सियाँ बनाता है। क्या (x,y)=(−${n},${n + 1}) उत्पादन की मान्य योजना है?`,
      `A factory makes x chairs of one kind and y of another. Is (x,y)=(−${n},${n + 1}) an allowed production plan?`,
    ],
    answer: no,
    steps: [
      ['बनाई गई चीज़ों की संख्या ऋणात्मक नहीं हो सकती।', 'The number of things made cannot be negative.'],
      'x≥0, y≥0',
      [`यहाँ x=−${n}<0 है, इसलिए ऋणेतर व्यवरोध पूरा नहीं होता।`, `Here x=−${n}<0, so the non-negativity condition fails.`],
    ],
  }),
  n => {
    // The point has y=1, so the use is 2n+1. This is odd for a whole n and never exactly 12.
    const used = 2 * n + 1
    // The last step repeats this comparison to choose its sign, so the limit 12 has to change in
    // both places and in the texts. For n=5 the use is 11 and the answer is yes; for n=6 it is 13
    // and the answer is no.
    const [hi, en] = used <= 12 ? yes : no
    return {
      question: [
        `व्यवरोध 2x+y≤12 है। बिंदु (x,y)=(${n},1) पर कितनी खपत होती है, और क्या यह बिंदु सुसंगत है?`,
        `The constraint is 2x+y≤12. How much is used at (x,y)=(${n},1), and is this point feasible?`,
      ],
      answer: [`${used}; ${hi}`, `${used}; ${en}`],
      steps: [
        `2x+y=2×${n}+1=${used}`,
        ['इसकी तुलना उपलब्ध 12 से करें।', 'Compare it with the 12 that are available.'],
        `${used} ${used <= 12 ? '≤' : '>'} 12`,
      ],
    }
  },
  n => ({
    question: `Z=3x+5y; x=${n}, y=${n + 1}; Z=?`,
    answer: 8 * n + 5,
    steps: [
      [
        'पहली चीज़ की हर इकाई से 3 और दूसरी की हर इकाई से 5 का लाभ मिलता है।',
        'The first product earns 3 per unit, and the second earns 5.',
      ],
      `3x=3×${n}=${3 * n}; 5y=5×${n + 1}=${5 * n + 5}`,
      `Z=${3 * n}+${5 * n + 5}=${8 * n + 5}`,
    ],
  }),
  n => ({
    question: [
      `क्या कोई सुसंगत बिंदु x≥${n + 2} और x≤${n} दोनों को पूरा कर सकता है?`,
      `Can any feasible point meet both x≥${n + 2} and x≤${n}?`,
    ],
    answer: ['नहीं, सुसंगत क्षेत्र रिक्त है', 'No, the feasible region is empty'],
    steps: [
      [`पहली शर्त के लिए x कम से कम ${n + 2} होना चाहिए।`, `The first condition needs x to be at least ${n + 2}.`],
      [`दूसरी शर्त के लिए x अधिक से अधिक ${n} हो सकता है।`, `The second one allows x to be at most ${n}.`],
      `${n + 2}>${n}`,
    ],
  }),
  n => ({
    question: [
      `x,y≥0 और x+y≤${n} के अधीन Z=x+y का अधिकतम मान और वह किनारा बताएँ, जिस पर यह मान मिलता है।`,
      `For x,y≥0 and x+y≤${n}, find the maximum of Z=x+y and the edge on which it is reached.`,
    ],
    answer: [`${n}; (0,${n}) से (${n},0) तक का किनारा`, `${n}; the edge from (0,${n}) to (${n},0)`],
    steps: [
      `Z≤${n}`,
      `Z(0,${n})=Z(${n},0)=${n}`,
      [
        `इस किनारे के हर बिंदु पर x+y=${n} है, इसलिए पूरे किनारे पर यही मान मिलता है।`,
        `Every point of this edge satisfies x+y=${n}, so the whole edge reaches this value.`,
      ],
    ],
  }),
  n => ({
    question: [
      `केवल x≥${n} और y≥0 के अधीन Z=x+y को अधिकतम करना है। क्या कोई परिमित अधिकतम मान है?`,
      `Maximise Z=x+y subject only to x≥${n} and y≥0. Is there a finite maximum?`,
    ],
    answer: ['नहीं, Z ऊपर से परिबद्ध नहीं है', 'No, Z is unbounded above'],
    steps: [
      `(x,y)=(${n}+t,0), t≥0`,
      ['ये सभी बिंदु दोनों व्यवरोध पूरे करते हैं।', 'All these points satisfy both constraints.'],
      `Z=${n}+t → ∞`,
    ],
  }),
]
