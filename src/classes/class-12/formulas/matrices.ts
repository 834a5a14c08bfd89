/*
 * Supplies the matrix and determinant formulas of chapters 3 and 4 as bilingual constants, without
 * computing anything. The three collections lead from entry-by-entry operations, through the rules
 * for determinants, to cofactors, inverses and areas, and the last one relies on the second. A row
 * holds prompt, answer and reason by position. Two rows add a question and a numeric answer for a
 * concrete case, because their main answers, mn and kⁿdet(A), are general expressions. Those
 * numbers must agree with the example in the reason beside them.
 */
import type { Collection } from '../../kit/formulas'

/**
 * Sizes explain the reversed order in (AB)ᵀ: with A of size m×n and B of size n×p, Bᵀ is p×n and
 * Aᵀ is n×m, so BᵀAᵀ is p×m as needed, while AᵀBᵀ would not even be defined unless m=p. The
 * inverse reverses too, so that B meets B⁻¹ in the middle. The symmetric and skew-symmetric parts
 * need a square A. For rows [1,2] and [4,3] they are [1,3],[3,3] and [0,−1],[1,0], which add back
 * to A.
 */
export const matrixOperations = {
  slug: 'matrix-operations',
  chapter: 3,
  name: ['आव्यूहों की संक्रियाएँ', 'matrix operations'],
  rule: ['Aₘₓₙ और Bₙₓₚ हों, तो AB की कोटि m×p है।', 'Aₘₓₙ and Bₙₓₚ have AB of size m×p.'],
  tip: [
    'जोड़ने और घटाने के लिए कोटियाँ समान होनी चाहिए। गुणन साहचर्य और वितरण नियमों का पालन करता है, पर सामान्यतः AB≠BA होता है।',
    'Addition and subtraction need equal sizes. Multiplication is associative and distributive, but in general AB≠BA.',
  ],
  rows: [
    [
      ['m×n आव्यूह के अवयवों की संख्या', 'Number of elements in a m×n matrix'],
      'mn',
      ['3×4 आव्यूह में 3 × 4 = 12 अवयव हैं।', 'A 3×4 matrix has 3 × 4 = 12 entries.'],
      ['3×4 आव्यूह में कितने अवयव हैं?', 'How many entries does a 3×4 matrix have?'],
      '12',
    ],
    [
      '(A+B)ᵢⱼ',
      'aᵢⱼ+bᵢⱼ',
      [
        'a₁₂ = 3 और b₁₂ = 5 हों, तो योग का (1,2) वाला अवयव 3 + 5 = 8 है।',
        'With a₁₂ = 3 and b₁₂ = 5 the (1,2) entry of the sum is 3 + 5 = 8.',
      ],
    ],
    [
      '(kA)ᵢⱼ',
      'kaᵢⱼ',
      ['k = 4 और a₂₁ = 3 हों, तो नया अवयव 4 × 3 = 12 है।', 'With k = 4 and a₂₁ = 3 the new entry is 4 × 3 = 12.'],
    ],
    [
      '(AB)ᵀ',
      'BᵀAᵀ',
      [
        'पंक्तियों और स्तंभों की अदला-बदली से गुणनफल का क्रम उलट जाता है, इसलिए Bᵀ पहले आता है।',
        'Exchanging rows and columns reverses the order of the product, so Bᵀ comes first.',
      ],
    ],
    [
      '(A+B)ᵀ',
      'Aᵀ+Bᵀ',
      [
        'जोड़कर परिवर्त लें या परिवर्त लेकर जोड़ें, आव्यूह वही मिलता है।',
        'Transposing after adding gives the same matrix as adding the transposes.',
      ],
    ],
    [
      ['आव्यूह A का सममित भाग', 'Symmetric part of A'],
      '(A+Aᵀ)/2',
      [
        'इस भाग का परिवर्त (Aᵀ+A)/2 है, यानी यही भाग।',
        'The transpose of this part is (Aᵀ+A)/2, which is the part itself.',
      ],
    ],
    [
      ['आव्यूह A का विषम सममित भाग', 'Skew-symmetric part of A'],
      '(A−Aᵀ)/2',
      [
        'इस भाग B के लिए Bᵀ=−B है और उसके विकर्ण के अवयव शून्य हैं। सममित और विषम सममित भागों का योग A है।',
        'This part B has Bᵀ=−B and a zero diagonal. The symmetric and skew-symmetric parts add up to A.',
      ],
    ],
    [
      ['व्युत्क्रमणीय आव्यूहों A और B के गुणनफल का व्युत्क्रम', 'Inverse of the product of invertible matrices A and B'],
      '(AB)⁻¹=B⁻¹A⁻¹',
      '(AB)(B⁻¹A⁻¹) = AIA⁻¹ = I',
    ],
  ],
} as const satisfies Collection

/**
 * Positions in "alike" count from zero: row 0 (transpose) and row 5 (adding a multiple of a row)
 * both leave the determinant unchanged, so the pair must follow the rows if they move. In det(kA)
 * the factor comes out once per row, so det(2A) is 2×2×3 = 12 and not 6. Proportional rows give 0
 * because taking out the common factor leaves two equal rows, and exchanging those changes the
 * sign but not the matrix. Adding a multiple of one row adds just such a zero determinant; scaling
 * the target row as well would change the value.
 */
export const detProperties = {
  slug: 'det-properties',
  chapter: 4,
  name: ['सारणिक के गुणधर्म', 'properties of determinant'],
  rule: [
    'सारणिक केवल वर्ग आव्यूह का होता है। दो पंक्तियों या दो स्तंभों की अदला-बदली से उसका चिह्न बदल जाता है।',
    'A determinant is defined only for a square matrix. Exchanging two rows or two columns reverses its sign.',
  ],
  tip: [
    '|A| का अर्थ है A का सारणिक। n पंक्तियों में से हर एक से गुणनखंड k बाहर लेने पर कुल kⁿ बाहर आता है।',
    'The notation |A| means the determinant of A. Taking a factor k out of each of the n rows brings out kⁿ.',
  ],
  alike: [[0, 5]],
  rows: [
    [
      'det(Aᵀ)',
      'det(A)',
      [
        'परिवर्त लेने पर पंक्तियाँ स्तंभ बन जाती हैं, पर सारणिक का मान वही रहता है।',
        'Transposing turns the rows into columns, but the determinant stays the same.',
      ],
    ],
    [
      ['ठीक दो पंक्तियों की अदला-बदली के बाद नया सारणिक', 'New determinant after interchanging exactly two rows'],
      '−det(A)',
      ['सारणिक 6 हो, तो अदला-बदली के बाद वह −6 हो जाता है।', 'After the exchange a determinant of 6 becomes −6.'],
    ],
    [
      ['n×n आव्यूह A के लिए kA का सारणिक', 'Determinant of kA of n×n matrix'],
      'kⁿdet(A)',
      [
        '2×2 आव्यूह A के लिए det(A) = 3 हो, तो det(2A) = 2² × 3 = 12।',
        'For a 2×2 matrix A with det(A) = 3 we get det(2A) = 2² × 3 = 12.',
      ],
      ['A एक 2×2 आव्यूह है और det(A)=3 है। det(2A) कितना है?', 'A is a 2×2 matrix with det(A)=3. What is det(2A)?'],
      '12',
    ],
    [
      ['समान कोटि के वर्ग आव्यूहों के लिए det(AB)', 'det(AB), Both square matrices of same order'],
      'det(A)det(B)',
      [
        'det(A) = 2 और det(B) = −3 हों, तो det(AB) = 2 × (−3) = −6।',
        'If det(A) = 2 and det(B) = −3, then det(AB) = 2 × (−3) = −6.',
      ],
    ],
    [
      ['दो समानुपाती पंक्तियों वाले आव्यूह का सारणिक', 'Determinant when two rows are proportional'],
      '0',
      [
        'पंक्तियाँ [1,2] और [3,6] हों, तो 1 × 6 − 2 × 3 = 6 − 6 = 0।',
        'The rows [1,2] and [3,6] give 1 × 6 − 2 × 3 = 6 − 6 = 0.',
      ],
    ],
    [
      ['एक पंक्ति का k गुना दूसरी पंक्ति में जोड़ने का परिणाम', 'Result of adding k times one row to another row'],
      ['सारणिक अपरिवर्तित', 'Determinant unchanged'],
      [
        'पंक्तियों [1,2] और [3,4] वाला सारणिक −2 है। R₂−3R₁ के बाद पंक्तियाँ [1,2] और [0,−2] हैं, और सारणिक अब भी −2 है।',
        'The rows [1,2] and [3,4] have the determinant −2. After R₂−3R₁ the rows are [1,2] and [0,−2], and the determinant is still −2.',
      ],
    ],
  ],
} as const satisfies Collection

export const detApplications = {
  slug: 'det-applications',
  chapter: 4,
  name: ['सहखंड, सहखंडज और व्युत्क्रम', 'Cofactors, adjugates and inverses'],
  rule: ['A⁻¹=adj(A)/det(A), जब det(A)≠0।', 'A⁻¹=adj(A)/det(A), provided det(A)≠0.'],
  tip: [
    'पंक्ति i और स्तंभ j हटाने पर उपसारणिक Mᵢⱼ मिलता है। उचित चिह्न के साथ यही मान सहखंड Aᵢⱼ है।',
    'Delete row i and column j to get the minor Mᵢⱼ. Its signed value Aᵢⱼ is the cofactor.',
  ],
  rows: [
    [
      ['सहखंड Aᵢⱼ', 'Cofactor Aᵢⱼ'],
      '(−1)ⁱ⁺ʲ Mᵢⱼ',
      ['M₁₂ = 6 हो, तो A₁₂ = (−1)¹⁺² × 6 = −6।', 'If M₁₂ = 6, then A₁₂ = (−1)¹⁺² × 6 = −6.'],
    ],
    [
      ['पहली पंक्ति के अनुदिश 3×3 सारणिक का प्रसरण', 'Expansion of a 3×3 determinant along the first row'],
      'a₁₁A₁₁+a₁₂A₁₂+a₁₃A₁₃',
      [
        'पहली पंक्ति 2, 0, 3 और सहखंड 1, 4, −2 हों, तो सारणिक 2 × 1 + 0 × 4 + 3 × (−2) = −4 है।',
        'The first row 2, 0, 3 with the cofactors 1, 4, −2 gives 2 × 1 + 0 × 4 + 3 × (−2) = −4.',
      ],
    ],
    [
      ['सहखंडज आव्यूह adj(A)', 'Adjugate (classical adjoint) matrix adj(A)'],
      ['सहखंडों के आव्यूह का परिवर्त', 'Transpose of the cofactor matrix'],
      [
        '2×2 आव्यूह की पंक्तियाँ [a,b] और [c,d] हों, तो सहखंडज की पंक्तियाँ [d,−b] और [−c,a] हैं।',
        'A 2×2 matrix with the rows [a,b] and [c,d] has the adjugate rows [d,−b] and [−c,a].',
      ],
    ],
    [
      'A adj(A)',
      'det(A)I',
      [
        '2×2 आव्यूह A के लिए det(A) = 3 हो, तो गुणनफल के विकर्ण पर 3, 3 और बाकी जगह 0 हैं।',
        'For a 2×2 matrix A with det(A) = 3 the product has 3, 3 on its diagonal and 0 elsewhere.',
      ],
    ],
    [
      ['det(A)≠0 होने पर AX=B का अद्वितीय हल', 'Unique solution of AX=B when det(A)≠0'],
      'X=A⁻¹B',
      [
        'A के विकर्ण पर 2, 3 और बाकी जगह 0 हों तथा B = [6,12]ᵀ हो, तो X = [6/2,12/3]ᵀ = [3,4]ᵀ।',
        'Let A have 2, 3 on its diagonal and 0 elsewhere. With B = [6,12]ᵀ we get X = [6/2,12/3]ᵀ = [3,4]ᵀ.',
      ],
    ],
    [
      ['तीनों शीर्षों के निर्देशांकों से त्रिभुज का क्षेत्रफल', 'Area of triangle with three vertices'],
      '½|x₁(y₂−y₃)+x₂(y₃−y₁)+x₃(y₁−y₂)|',
      [
        '(0,0), (4,0) और (0,3) से ½|0+4×(3−0)+0| = 6 मिलता है। क्षेत्रफल शून्य हो, तो तीनों बिंदु संरेख हैं।',
        'The vertices (0,0), (4,0) and (0,3) give ½|0+4×(3−0)+0| = 6. Zero area means that the points are collinear.',
      ],
    ],
  ],
} as const satisfies Collection
