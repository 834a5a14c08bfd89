/*
 * Builds practice cards on kinds of relations, on one-to-one and onto functions, and on
 * composition and inverses. Each card is a function of n that puts the same number into its
 * question, answer and steps. The cards about functions use linear rules, so an inverse is found
 * by undoing one multiplication and one addition. They keep no state and do not call one another.
 */
import type { Cards } from '../../kit/examples'
import type * as formulas from '../formulas/functions'

/**
 * The offsets keep the elements of a pair apart for every n: (n,n+4) differs from its reverse, and
 * n, n+2 and n+5 are three different elements. The cards with f(x)=nx+c need n≠0, since their
 * steps divide by n and say that it is not zero. In the last card the operations are undone in
 * reverse order: for n=2, y=12 gives 12/3−2=2, and forwards 3×(2+2)=12.
 */
export const relationLaws: Cards<typeof formulas.relationLaws> = [
  n => ({
    question: [
      `A = {${n}, ${n + 1}} पर एक स्वतुल्य संबंध है। उसमें कौन-से दो युग्म होने ही चाहिए?`,
      `A relation on A = {${n}, ${n + 1}} is reflexive. Which two pairs must it contain?`,
    ],
    answer: `(${n},${n}), (${n + 1},${n + 1})`,
    steps: [
      ['स्वतुल्य संबंध में हर अवयव स्वयं से संबंधित होता है।', 'In a reflexive relation every element is related to itself.'],
      [`पहले अवयव ${n} से (${n},${n}) मिलता है।`, `The first element ${n} gives (${n},${n}).`],
      [`दूसरे अवयव ${n + 1} से (${n + 1},${n + 1}) मिलता है।`, `The second element ${n + 1} gives (${n + 1},${n + 1}).`],
    ],
  }),
  n => ({
    question: [
      `R सममित है और (${n},${n + 4}) ∈ R है। अवयवों का क्रम बदलकर बना कौन-सा युग्म भी R में है?`,
      `The relation R is symmetric and (${n},${n + 4}) ∈ R. Which reversed pair is in R too?`,
    ],
    answer: `(${n + 4},${n})`,
    steps: [
      ['सममित संबंध में aRb हो, तो bRa भी होता है।', 'In a symmetric relation aRb always comes with bRa.'],
      [`यहाँ पहला अवयव ${n} और दूसरा ${n + 4} है।`, `Here the first entry is ${n} and the second is ${n + 4}.`],
      [`दोनों की जगह बदलें: (${n + 4},${n})।`, `Reverse them: (${n + 4},${n}).`],
    ],
  }),
  n => ({
    question: [
      `R संक्रामक है और उसमें (${n},${n + 2}) और (${n + 2},${n + 5}) हैं। उसमें और कौन-सा युग्म होना ही चाहिए?`,
      `The relation R is transitive and contains (${n},${n + 2}) and (${n + 2},${n + 5}). Which other pair must it contain?`,
    ],
    answer: `(${n},${n + 5})`,
    steps: [
      ['संक्रामक संबंध में aRb और bRc हों, तो aRc भी होता है।', 'In a transitive relation aRb and bRc together give aRc.'],
      [`दोनों युग्मों में बीच का अवयव ${n + 2} है।`, `The two pairs share the middle element ${n + 2}.`],
      [
        `इसलिए पहला अवयव आखिरी से भी संबंधित है: (${n},${n + 5})।`,
        `So the first element is related to the last: (${n},${n + 5}).`,
      ],
    ],
  }),
  n => ({
    question: [
      `क्या f: ℝ→ℝ, f(x) = ${n}x+${n + 1} एकैकी है? कारण दें।`,
      `Is f: ℝ→ℝ, f(x) = ${n}x+${n + 1} injective? Give the reason.`,
    ],
    answer: ['हाँ', 'Yes'],
    steps: [
      ['मान लें कि दो संख्याओं पर मान बराबर हैं: f(a) = f(b)।', 'Suppose two numbers have the same value: f(a) = f(b).'],
      `${n}a+${n + 1}=${n}b+${n + 1} ⇒ ${n}a=${n}b`,
      [
        `${n} शून्य नहीं है, इसलिए उससे भाग देने पर a = b मिलता है। अलग संख्याओं के मान बराबर नहीं हो सकते, इसलिए f एकैकी है।`,
        `Dividing by ${n}, which is not zero, gives a = b. Different numbers cannot share a value, so f is injective.`,
      ],
    ],
  }),
  n => ({
    question: [
      `f: ℝ→ℝ, f(x) = ${n}x+${n + 2} है। किसी भी दिए हुए y के लिए ऐसा x बताएँ कि f(x) = y हो।`,
      `Let f: ℝ→ℝ, f(x) = ${n}x+${n + 2}. For any given y, find an x with f(x) = y.`,
    ],
    answer: `x=(y−${n + 2})/${n}`,
    steps: [
      `${n}x+${n + 2}=y ⇒ ${n}x=y−${n + 2}`,
      [
        `${n} शून्य नहीं है, इसलिए हर वास्तविक y के लिए यह x वास्तविक है।`,
        `As ${n} is not zero, this x is real for every real y.`,
      ],
      `f((y−${n + 2})/${n})=y`,
    ],
  }),
  n => {
    // The inner value is f(x)=x+n, written out as 2n+2, so it depends on x being n+2. For n=3,
    // f(5)=8 and then g(8)=4×8=32. Applying g first would give 20+3=23, so the numbers do show a
    // wrong order.
    const [x, inner] = [n + 2, 2 * n + 2]
    return {
      question: `f(x)=x+${n}, g(x)=${n + 1}x; (g∘f)(${x})=?`,
      answer: (n + 1) * inner,
      steps: [
        ['g∘f में पहले f लगता है, फिर g।', 'For g∘f apply f first, then g.'],
        `f(${x})=${x}+${n}=${inner}`,
        `g(${inner})=${n + 1}×${inner}=${(n + 1) * inner}`,
      ],
    }
  },
  n => {
    // This is also the answer, because f⁻¹ takes f(x) back to x. The steps still go the whole way
    // so that the learner sees it happen.
    const x = n + 3
    // For n=2 the input is 5 and the value 2×5+1=11, and the way back is (11−1)/2=5. The division
    // comes out whole because the value is built from x.
    const value = n * x + 1
    return {
      question: `f(x)=${n}x+1; f⁻¹(f(${x}))=?`,
      answer: x,
      steps: [`f(${x})=${n}×${x}+1=${value}`, `f⁻¹(y)=(y−1)/${n}`, `f⁻¹(${value})=(${value}−1)/${n}=${x}`],
    }
  },
  n => ({
    question: `f(x)=x+${n}, g(x)=${n + 1}x; (g∘f)⁻¹(y)=?`,
    answer: `y/${n + 1}−${n}`,
    steps: [
      `(g∘f)(x)=${n + 1}(x+${n})`,
      [
        `आखिर में ${n + 1} से गुणा हुआ था, इसलिए पहले ${n + 1} से भाग दें: y/${n + 1}।`,
        `Undo the last operation first. It multiplied by ${n + 1}, so divide by ${n + 1}: y/${n + 1}.`,
      ],
      [
        `फिर जो ${n} जोड़ा गया था, उसे घटाएँ: y/${n + 1}−${n}=f⁻¹(g⁻¹(y))।`,
        `Then undo the addition of ${n}: y/${n + 1}−${n}=f⁻¹(g⁻¹(y)).`,
      ],
    ],
  }),
]
