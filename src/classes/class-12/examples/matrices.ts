/*
 * Builds practice cards on matrix operations, on the rules of determinants and on their uses. Each
 * card is a function of n whose entries are chosen so that the result has a short closed form, and
 * that form is typed out separately in the answer and the steps. A change to a matrix in a
 * question therefore has to be carried by hand into the other expressions of its card. The small
 * matrices share one text format.
 */
import type { Cards } from '../../kit/examples'
import { fraction } from '../../kit/numbers'
import type * as formulas from '../formulas/matrices'

/**
 * Strings are allowed beside numbers because an entry can be a ready-made fraction, as in the
 * skew-symmetric card.
 */
type Entry = number | string
/**
 * Takes the entries row by row, so a transpose is written by swapping the two middle arguments:
 * matrix(1, 2, 3, 4) gives [[1, 2], [3, 4]], and matrix(1, 3, 2, 4) its transpose.
 */
const matrix = (a: Entry, b: Entry, c: Entry, d: Entry) => `[[${a}, ${b}], [${c}, ${d}]]`

/**
 * In the symmetric card the two entries off the diagonal are n+2 and n+4, so their mean n+3 is
 * whole. In the skew-symmetric one their difference is n, which may be odd, so half of it goes
 * through fraction: n=3 gives the values 3/2 and −3/2. The last card needs n and n+1 to be
 * nonzero, or the diagonal matrix has no inverse. It reaches the result twice, from AB and from
 * B⁻¹A⁻¹, to show that the order turns round.
 */
export const matrixOperations: Cards<typeof formulas.matrixOperations> = [
  n => ({
    question: [`${n}×${n + 2} आव्यूह में कितने अवयव होते हैं?`, `How many entries does a ${n}×${n + 2} matrix have?`],
    answer: n * (n + 2),
    steps: [
      [`आव्यूह में ${n} पंक्तियाँ हैं।`, `The matrix has ${n} rows.`],
      [`हर पंक्ति में ${n + 2} अवयव हैं।`, `Each row has ${n + 2} entries.`],
      `${n}×${n + 2}=${n * (n + 2)}`,
    ],
  }),
  n => ({
    question: `a₁₂=${n}, b₁₂=${n + 3}; (A+B)₁₂=?`,
    answer: 2 * n + 3,
    steps: [
      ['A और B की कोटि समान है, इसलिए उन्हें जोड़ सकते हैं।', 'A and B have the same order, so they can be added.'],
      ['पंक्ति 1 और स्तंभ 2 के अवयव जोड़ें।', 'Add the two entries in row 1 and column 2.'],
      `${n}+${n + 3}=${2 * n + 3}`,
    ],
  }),
  n => ({
    question: `k=${n}, a₂₁=${n + 2}; (kA)₂₁=?`,
    answer: n * (n + 2),
    steps: [
      [
        'आव्यूह को k से गुणा करने पर उसका हर अवयव k से गुणा होता है।',
        'Multiplying a matrix by k multiplies each of its entries by k.',
      ],
      '(kA)₂₁=k·a₂₁',
      `${n}×${n + 2}=${n * (n + 2)}`,
    ],
  }),
  n => ({
    question: `A=[${n}, 1], B=[1, ${n + 1}]ᵀ; (AB)ᵀ=?`,
    answer: `[${2 * n + 1}]`,
    steps: [
      `AB=[${n}×1+1×${n + 1}]=[${2 * n + 1}]`,
      ['1×1 आव्यूह का परिवर्त वही आव्यूह है।', 'A 1×1 matrix is its own transpose.'],
      `BᵀAᵀ=[1,${n + 1}]·[${n},1]ᵀ=[${2 * n + 1}]`,
    ],
  }),
  n => ({
    question: `A=${matrix(n, 1, 2, n + 1)}, B=${matrix(1, n, 0, 2)}; (A+B)ᵀ=?`,
    answer: matrix(n + 1, 2, n + 1, n + 3),
    steps: [
      `A+B=${matrix(n + 1, n + 1, 2, n + 3)}`,
      ['परिवर्त में पंक्तियाँ स्तंभ बन जाती हैं।', 'The transpose turns rows into columns.'],
      `Aᵀ+Bᵀ=${matrix(n + 1, 2, n + 1, n + 3)}`,
    ],
  }),
  n => ({
    question: [
      `A=${matrix(n, n + 2, n + 4, n + 1)} का सममित भाग ज्ञात करें।`,
      `Find the symmetric part of A=${matrix(n, n + 2, n + 4, n + 1)}.`,
    ],
    answer: matrix(n, n + 3, n + 3, n + 1),
    steps: [
      `Aᵀ=${matrix(n, n + 4, n + 2, n + 1)}`,
      `A+Aᵀ=${matrix(2 * n, 2 * n + 6, 2 * n + 6, 2 * n + 2)}`,
      `(A+Aᵀ)/2=${matrix(n, n + 3, n + 3, n + 1)}`,
    ],
  }),
  n => ({
    question: [
      `A=${matrix(n, n + 2, 2, n + 1)} का विषम सममित भाग ज्ञात करें।`,
      `Find the skew-symmetric part of A=${matrix(n, n + 2, 2, n + 1)}.`,
    ],
    answer: matrix(0, fraction(n, 2), fraction(-n, 2), 0),
    steps: [
      `A−Aᵀ=${matrix(0, n, -n, 0)}`,
      [
        'विषम सममित भाग (A−Aᵀ)/2 है, इसलिए हर अवयव को 2 से भाग दें।',
        'The skew-symmetric part is (A−Aᵀ)/2, so divide every entry by 2.',
      ],
      [
        'जाँच: विकर्ण पर शून्य हैं और सम्मुख अवयवों के चिह्न विपरीत हैं।',
        'Check: the diagonal is zero, and opposite entries have opposite signs.',
      ],
    ],
  }),
  n => ({
    question: `A=diag(${n},1), B=diag(1,${n + 1}); (AB)⁻¹=?`,
    answer: `diag(1/${n},1/${n + 1})`,
    steps: [
      `AB=diag(${n},${n + 1})`,
      [
        'विकर्ण आव्यूह का व्युत्क्रम बनाने के लिए विकर्ण के शून्येतर अवयवों के व्युत्क्रम लें।',
        'To invert a diagonal matrix, take the reciprocals of its nonzero diagonal entries.',
      ],
      `B⁻¹A⁻¹=diag(1,1/${n + 1})diag(1/${n},1)=diag(1/${n},1/${n + 1})`,
    ],
  }),
]

/**
 * The results follow from the choice of entries. With the rows (n,1) and (2n,2) the determinant is
 * 0 for every n. In the row operation 2R₁ is taken from (2,n+1), which leaves (0,1−n); with n=3
 * the determinant is 4−6=−2 before and 1×(−2)=−2 after. In the scaling card the power binds before
 * the product, so n=2 gives 2×3²=18.
 */
export const detProperties: Cards<typeof formulas.detProperties> = [
  n => {
    // Used for A and for its transpose, since swapping the entries 1 and 2 leaves their product
    // alone. For n=2 it is 2×3−2=4, and for n=1 it is 0.
    const value = n * (n + 1) - 2
    return {
      question: `A=${matrix(n, 1, 2, n + 1)}; det(Aᵀ)=?`,
      answer: value,
      steps: [
        `det(A)=${n}×${n + 1}−1×2=${value}`,
        `Aᵀ=${matrix(n, 2, 1, n + 1)}`,
        `det(Aᵀ)=${n}×${n + 1}−2×1=${value}`,
      ],
    }
  },
  n => ({
    question: [
      `det(A) = ${n} है। केवल पहली दो पंक्तियाँ आपस में बदलने पर सारणिक कितना होगा?`,
      `Let det(A) = ${n}. What is the determinant after swapping only the first two rows?`,
    ],
    answer: -n,
    steps: [
      [
        'दो पंक्तियाँ एक बार बदलने से सारणिक का चिह्न बदलता है।',
        'Swapping two rows once changes the sign of the determinant.',
      ],
      'det(new)=−det(A)',
      `−(${n})=${-n}`,
    ],
  }),
  n => ({
    question: `A: 2×2, det(A)=${n}; det(${n + 1}A)=?`,
    answer: n * (n + 1) ** 2,
    steps: [
      [
        'आव्यूह की कोटि 2 है, इसलिए k दो बार बाहर आता है: हर पंक्ति से एक बार।',
        'The order is 2, so k comes out twice: once from each row.',
      ],
      'det(kA)=k²det(A)',
      `${n + 1}²×${n}=${n * (n + 1) ** 2}`,
    ],
  }),
  n => ({
    question: `det(A)=${n}, det(B)=−${n + 1}; det(AB)=?`,
    answer: -n * (n + 1),
    steps: [
      [
        'A और B एक ही कोटि के वर्ग आव्यूह हैं, इसलिए गुणनफल का नियम लगता है।',
        'A and B are square matrices of the same order, so the product rule applies.',
      ],
      'det(AB)=det(A)det(B)',
      `${n}×(−${n + 1})=${-n * (n + 1)}`,
    ],
  }),
  n => ({
    question: `det(${matrix(n, 1, 2 * n, 2)})=?`,
    answer: 0,
    steps: [
      [
        'दूसरी पंक्ति पहली की दोगुनी है, इसलिए सारणिक शून्य होगा।',
        'The second row is twice the first, so the determinant must be zero.',
      ],
      `ad−bc=${n}×2−1×${2 * n}`,
      `${2 * n}−${2 * n}=0`,
    ],
  }),
  n => ({
    question: `A=${matrix(1, n, 2, n + 1)}; R₂ → R₂−2R₁; det(new)=?`,
    answer: 1 - n,
    steps: [
      `det(A)=1×${n + 1}−${n}×2=${1 - n}`,
      `new=${matrix(1, n, 0, 1 - n)}`,
      `det(new)=1×(${1 - n})−${n}×0=${1 - n}`,
    ],
  }),
]

/**
 * In the first card two minus signs meet, that of the position 1+2 and that of the minor, so the
 * answer is plain n. In the triangle card the base is 2n to cancel the half in the area formula:
 * n=3 gives a base of 6, a height of 4 and the area 12, which is n(n+1). The adjoint of [[n, 1],
 * [2, n+1]] swaps n with n+1 and turns 1 and 2 into −1 and −2.
 */
export const detApplications: Cards<typeof formulas.detApplications> = [
  n => ({
    question: `M₁₂=−${n}; A₁₂=?`,
    answer: n,
    steps: [
      'A₁₂=(−1)^(1+2)M₁₂',
      [
        '1+2 विषम है, इसलिए चिह्न का गुणक −1 है। उपसारणिक भी ऋणात्मक है।',
        'As 1+2 is odd, the sign factor is −1. The minor is negative too.',
      ],
      `(−1)×(−${n})=${n}`,
    ],
  }),
  n => ({
    question: [
      `A=diag(${n},2,3) के सारणिक का पहली पंक्ति के अनुदिश प्रसरण करें।`,
      `Expand the determinant of A=diag(${n},2,3) along its first row.`,
    ],
    answer: 6 * n,
    steps: [
      'A₁₁=2×3=6',
      [
        `पहली पंक्ति ${n}, 0, 0 है, इसलिए केवल पहला पद बचता है।`,
        `The first row is ${n}, 0, 0, so only the first term is left.`,
      ],
      `det(A)=${n}×6+0+0=${6 * n}`,
    ],
  }),
  n => ({
    question: `A=${matrix(n, 1, 2, n + 1)}; adj(A)=?`,
    answer: matrix(n + 1, -1, -2, n),
    steps: [
      [
        '2×2 आव्यूह में मुख्य विकर्ण के दोनों अवयव आपस में बदलें।',
        'In a 2×2 matrix, interchange the two entries of the main diagonal.',
      ],
      ['बाकी दोनों अवयवों के चिह्न बदलें।', 'Change the signs of the other two entries.'],
      `adj(A)=${matrix(n + 1, -1, -2, n)}`,
    ],
  }),
  n => ({
    question: `A: 2×2, det(A)=${n}; A adj(A)=?`,
    answer: matrix(n, 0, 0, n),
    steps: ['A adj(A)=det(A)I', `I=${matrix(1, 0, 0, 1)}`, `${n}I=${matrix(n, 0, 0, n)}`],
  }),
  n => {
    // The right side is built backwards from the solution (n+2,n+3), each part multiplied by its
    // diagonal entry, so the divisions come out whole. For n=2 it is (8,15), and 8/2=4 and 15/3=5
    // give X. Neither n nor n+1 may be zero, because the first step says that A has an inverse.
    const [first, second] = [n * (n + 2), (n + 1) * (n + 3)]
    return {
      question: `A=diag(${n},${n + 1}), B=(${first},${second})ᵀ, AX=B; X=?`,
      answer: `(${n + 2},${n + 3})ᵀ`,
      steps: [
        ['विकर्ण के अवयव शून्य नहीं हैं, इसलिए A व्युत्क्रमणीय है।', 'The diagonal entries are not zero, so A has an inverse.'],
        `A⁻¹=diag(1/${n},1/${n + 1})`,
        `X=A⁻¹B=(${first}/${n},${second}/${n + 1})ᵀ`,
      ],
    }
  },
  n => ({
    question: [
      `(0,0), (${2 * n},0) और (0,${n + 1}) शीर्षों वाले त्रिभुज का क्षेत्रफल कितना है?`,
      `What is the area of the triangle with vertices (0,0), (${2 * n},0) and (0,${n + 1})?`,
    ],
    answer: n * (n + 1),
    steps: [
      [
        `आधार ${2 * n} और उस पर लंब ऊँचाई ${n + 1} है।`,
        `The base is ${2 * n}, and the height perpendicular to it is ${n + 1}.`,
      ],
      `A=½|0+${2 * n}(${n + 1})+0|`,
      `A=${n * (n + 1)}`,
    ],
  }),
]
