/*
 * Builds four tasks: a Venn diagram survey, a proof of a De Morgan law with an example, the graph
 * of a modulus, and the domain of a quotient. Each takes one number n and fills a Hindi and an
 * English text with values derived from it. The sets in the De Morgan example are written out by a
 * small helper, so their ranges follow n too.
 */
import type { ActivityRow } from '../../kit/activities'
import { series, upTo } from '../../kit/numbers'

export const twoSports: ActivityRow = [
  's11-venn-survey',
  'data',
  1,
  n => {
    // These multiples leave none of the four regions empty for a positive n: 3n, 2n, 3n and 2n,
    // which add up to 10n. With n = 4 there are 40 students, 24 for cricket, 20 for badminton and
    // 12 for both.
    const [all, cricket, badminton, both] = [10 * n, 6 * n, 5 * n, 3 * n]
    // Those who like both are taken out of each group, so the regions do not overlap. With n = 4
    // this gives 12 and 8.
    const [onlyCricket, onlyBadminton] = [cricket - both, badminton - both]
    // The shared students are in both counts, so they are subtracted once. With n = 4, 24 + 20 −
    // 12 = 32, which leaves 8 for neither.
    const either = cricket + badminton - both
    return {
      question: [
        `${all} विद्यार्थियों में से ${cricket} को क्रिकेट (A), ${badminton} को बैडमिंटन (B) और ${both} को दोनों खेल पसंद हैं। वेन आरेख के चारों भागों की संख्याएँ निकालें। कम से कम एक खेल कितने विद्यार्थियों को पसंद है?`,
        `Of ${all} students, ${cricket} like cricket (A), ${badminton} like badminton (B) and ${both} like both. Find the numbers in all four regions of the Venn diagram. How many students like at least one of the games?`,
      ],
      solution: [
        `केवल क्रिकेट: ${cricket} − ${both} = ${onlyCricket}। केवल बैडमिंटन: ${badminton} − ${both} = ${onlyBadminton}। दोनों: ${both}। ये विद्यार्थी A में भी गिने गए और B में भी, इसलिए जोड़ने के बाद उन्हें एक बार घटाते हैं। कम से कम एक खेल: ${cricket} + ${badminton} − ${both} = ${either}। कोई नहीं: ${all} − ${either} = ${all - either}। चारों भागों का योग ${onlyCricket} + ${onlyBadminton} + ${both} + ${all - either} = ${all} है।`,
        `Only cricket: ${cricket} − ${both} = ${onlyCricket}. Only badminton: ${badminton} − ${both} = ${onlyBadminton}. Both: ${both}. These students are counted in A and in B, so after adding we subtract them once. At least one: ${cricket} + ${badminton} − ${both} = ${either}. Neither: ${all} − ${either} = ${all - either}. The four regions add up to ${onlyCricket} + ${onlyBadminton} + ${both} + ${all - either} = ${all}.`,
      ],
    }
  },
]

/**
 * The last element comes first among the parameters because the start is usually 1. Both ends
 * belong to the set: set(4) runs from 1 to 4, and set(7, 4) from 4 to 7.
 */
const set = (last: number, first = 1) => `{${series(upTo(last, first))}}`

export const deMorgan: ActivityRow = [
  's11-demorgan-proof',
  'proof',
  1,
  n => {
    // U ends at 2n and B one earlier, so exactly one element lies outside A∪B, as the solution
    // says. A and B meet in n. With n = 4, A is 1 to 4, B is 4 to 7, their union is 1 to 7 and the
    // complement is {8}.
    const last = 2 * n
    return {
      question: [
        `सिद्ध करें कि (A∪B)′ = A′∩B′ है: दिखाएँ कि दोनों समुच्चयों के अवयव समान हैं। फिर U = ${set(last)}, A = ${set(n)} और B = ${set(last - 1, n)} के लिए दोनों पक्षों की जाँच करें।`,
        `Prove that (A∪B)′ = A′∩B′ by showing that both sets have the same elements. Then check both sides for U = ${set(last)}, A = ${set(n)} and B = ${set(last - 1, n)}.`,
      ],
      solution: [
        `x ∈ (A∪B)′ का अर्थ है कि x न A में है, न B में। यानी x ∈ A′ और x ∈ B′, इसलिए x ∈ A′∩B′ है। हर चरण उलटी दिशा में भी सही है, इसलिए दोनों समुच्चय बराबर हैं। उदाहरण में A∪B = ${set(last - 1)} है, इसलिए (A∪B)′ = {${last}} है। A′∩B′ में भी केवल ${last} है, क्योंकि U में वही अकेला अवयव है जो न A में है, न B में।`,
        `x ∈ (A∪B)′ means that x is neither in A nor in B. So x ∈ A′ and x ∈ B′, which means x ∈ A′∩B′. Every step also works backwards, so the two sets are equal. In the example A∪B = ${set(last - 1)}, so (A∪B)′ = {${last}}. A′∩B′ contains only ${last} too, because it is the one element of U that is neither in A nor in B.`,
      ],
    }
  },
]

/**
 * The level 2 is fixed and lies above the vertex, so there are two solutions, 2 to either side of
 * n. With n = 5 the vertex is (5, 0) and the solutions are 3 and 7.
 */
export const modulusGraph: ActivityRow = [
  's11-modulus-graph',
  'draw',
  2,
  n => ({
    question: [
      `f(x) = |x − ${n}| को बिना मापांक के, दो भागों में लिखें। इसका आलेख बनाएँ। शीर्ष, प्रांत और परिसर बताएँ। आलेख से f(x) = 2 के सभी हल समझाएँ।`,
      `Write f(x) = |x − ${n}| in two parts, without the modulus. Draw its graph. Give the vertex, the domain and the range. Use the graph to explain all solutions of f(x) = 2.`,
    ],
    solution: [
      `x < ${n} हो, तो f(x) = ${n} − x है। x ≥ ${n} हो, तो f(x) = x − ${n} है। आलेख V जैसा है: शीर्ष (${n}, 0), बाईं ओर ढाल −1 और दाईं ओर ढाल 1 है। प्रांत ℝ और परिसर [0, ∞) है। रेखा y = 2 आलेख को दोनों भुजाओं पर काटती है, इसलिए हल x = ${n - 2} और x = ${n + 2} हैं।`,
      `If x < ${n}, then f(x) = ${n} − x. If x ≥ ${n}, then f(x) = x − ${n}. The graph is a V with the vertex (${n}, 0), the slope −1 on the left and 1 on the right. The domain is ℝ and the range is [0, ∞). The line y = 2 meets both arms of the V, so the solutions are x = ${n - 2} and x = ${n + 2}.`,
    ],
  }),
]

/**
 * The zero of the denominator is one more than the start of the root's domain, so it falls inside
 * and has to be cut out. With n = 3 the domain is [3, 4) ∪ (4, ∞), and f(3) = 0/(−1) = 0.
 */
export const domainOfQuotient: ActivityRow = [
  's11-function-domain-restrictions',
  'reasoning',
  2,
  n => ({
    question: [
      `f(x) = √(x − ${n})/(x − ${n + 1}) का वास्तविक प्रांत निकालें। केवल वर्गमूल की शर्त देखना काफ़ी क्यों नहीं है?`,
      `Find the real domain of f(x) = √(x − ${n})/(x − ${n + 1}). Why is it not enough to look at the square root?`,
    ],
    solution: [
      `वर्गमूल के लिए x − ${n} ≥ 0, यानी x ≥ ${n} चाहिए। हर शून्य नहीं हो सकता, इसलिए x ≠ ${n + 1} भी चाहिए। दोनों शर्तों से प्रांत [${n}, ${n + 1}) ∪ (${n + 1}, ∞) है। x = ${n} प्रांत में है और f(${n}) = 0 है।`,
      `The square root needs x − ${n} ≥ 0, that is x ≥ ${n}. The denominator must not be zero, so x ≠ ${n + 1} is needed too. Together they give the domain [${n}, ${n + 1}) ∪ (${n + 1}, ∞). x = ${n} belongs to it, and f(${n}) = 0.`,
    ],
  }),
]
