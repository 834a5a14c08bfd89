import type { Collection } from './collection'

/** The formulas of the chapters, in the order in which they joined the class. */
export const class12Formulas: readonly Collection[] = [
  {
    slug: 'relation-laws',
    chapter: 1,
    name: ['संबंधों और फलनों की शर्तें', 'Relations and functions'],
    rule: ['तुल्यता = स्वतुल्य + सममित + संक्रामक।', 'An equivalence relation is reflexive, symmetric and transitive.'],
    tip: [
      'हर शर्त A के हर अवयव और हर संबंधित युग्म पर जाँचें। फलन का प्रकार बताते समय सहप्रांत साफ़ लिखें।',
      'Check each condition for every element of A and every related pair. Name the codomain when classifying a function.',
    ],
    rows: [
      [
        ['स्वतुल्य संबंध की शर्त', 'Condition for a reflexive relation'],
        ['हर a∈A के लिए (a,a)∈R', '(a,a)∈R for every a∈A'],
        [
          'पूर्ण संख्याओं पर संबंध ≤ स्वतुल्य है, क्योंकि हर a के लिए a≤a है।',
          'The relation ≤ on the integers is reflexive, because a≤a for every a.',
        ],
      ],
      [
        ['सममित संबंध की शर्त', 'condition of symmetric relation'],
        'aRb ⇒ bRa',
        [
          '“समान शेषफल” वाला संबंध सममित है, क्योंकि बराबरी दोनों ओर से लागू होती है।',
          'The relation “leaves the same remainder” is symmetric, because equality works both ways.',
        ],
      ],
      [
        ['संक्रामक संबंध की शर्त', 'Condition for a transitive relation'],
        ['aRb और bRc ⇒ aRc', 'aRb and bRc ⇒ aRc'],
        [
          'संबंध ≤ संक्रामक है, क्योंकि a≤b और b≤c से a≤c मिलता है।',
          'The relation ≤ is transitive, because a≤b and b≤c give a≤c.',
        ],
      ],
      [
        ['एकैकी फलन की शर्त', 'Condition for a one-to-one (injective) function'],
        'f(a)=f(b) ⇒ a=b',
        [
          'फलन f(x)=3x एकैकी है, क्योंकि 3a=3b से a=b मिलता है।',
          'The function f(x)=3x is one-to-one, because 3a=3b gives a=b.',
        ],
      ],
      [
        ['आच्छादक फलन की शर्त', 'Condition for an onto (surjective) function'],
        [
          'सहप्रांत के हर y के लिए ऐसा x है कि f(x)=y',
          'For every y in the codomain there is an x in the domain with f(x)=y.',
        ],
        [
          'फलन f:ℝ→ℝ, f(x)=2x+1 आच्छादक है, क्योंकि हर y का पूर्व प्रतिबिंब x=(y−1)/2 है।',
          'The function f:ℝ→ℝ, f(x)=2x+1 is onto, because every y has the preimage x=(y−1)/2.',
        ],
      ],
      [
        '(g∘f)(x)',
        'g(f(x))',
        [
          'f(x)=x+2 और g(x)=3x हों, तो f(4) = 4 + 2 = 6 और (g∘f)(4) = g(6) = 3 × 6 = 18।',
          'With f(x)=x+2 and g(x)=3x we get f(4) = 4 + 2 = 6 and (g∘f)(4) = g(6) = 3 × 6 = 18.',
        ],
        ['f(x)=x+2 और g(x)=3x हों, तो (g∘f)(4) कितना है?', 'Let f(x)=x+2 and g(x)=3x. What is (g∘f)(4)?'],
        '18',
      ],
      [
        ['व्युत्क्रमणीय फलन f के लिए संयोजन f⁻¹∘f', 'Composition f⁻¹∘f for an invertible function f'],
        ['प्रांत पर तत्समक फलन Iₐ', 'The identity function Iₐ on the domain'],
        [
          'f(x)=2x+1 और f⁻¹(y)=(y−1)/2 हों, तो f⁻¹(f(3)) = f⁻¹(7) = 3। किसी फलन का प्रतिलोम तभी होता है, जब वह एकैकी और आच्छादक दोनों हो।',
          'With f(x)=2x+1 and f⁻¹(y)=(y−1)/2 we get f⁻¹(f(3)) = f⁻¹(7) = 3. A function has an inverse only when it is both one-to-one and onto.',
        ],
      ],
      [
        ['व्युत्क्रमणीय फलनों के संयोजन का प्रतिलोम', 'Inverse of a composition of invertible functions'],
        '(g∘f)⁻¹=f⁻¹∘g⁻¹',
        [
          'जो क्रिया पहले हुई, उसे सबसे अंत में उलटें। 3(x+2) से वापस x पाने के लिए पहले 3 से भाग दें, फिर 2 घटाएँ।',
          'What was done first is undone last. To undo 3(x+2), first divide by 3, then subtract 2.',
        ],
      ],
    ],
  },
  {
    slug: 'inverse-trig-branches',
    chapter: 2,
    name: ['छह प्रतिलोम त्रिकोणमितीय फलनों की मुख्य शाखाएँ', 'Principal branches of the six inverse trigonometric functions'],
    rule: [
      'मुख्य मान ज्ञात करने के लिए फलन का प्रांत और चुना हुआ कोण-परिसर, दोनों देखें।',
      'To find the principal value, look at both the domain of the function and the chosen angle-range.',
    ],
    tip: [
      'सभी कोण रेडियन में हैं। sin⁻¹ प्रतिलोम फलन है, व्युत्क्रम 1/sin नहीं।',
      'All angles are in radians. The sign sin⁻¹ means the inverse function. The reciprocal is 1/sin.',
    ],
    rows: [
      [
        ['sin⁻¹x का प्रांत और मुख्य शाखा का परिसर', 'Domain and principal range of sin⁻¹x'],
        '[−1,1] → [−π/2,π/2]',
        [
          'sin⁻¹(−1/2) = −π/6 है, क्योंकि sin(−π/6) = −1/2 है और यह कोण मुख्य शाखा के परिसर में है।',
          'We have sin⁻¹(−1/2) = −π/6, because sin(−π/6) = −1/2 and this angle lies in the principal range.',
        ],
      ],
      [
        ['cos⁻¹x का प्रांत और मुख्य शाखा का परिसर', 'Domain and principal range of cos⁻¹x'],
        '[−1,1] → [0,π]',
        [
          'cos⁻¹(−1/2) = 2π/3 है, क्योंकि cos(2π/3) = −1/2 है और यह कोण [0,π] में है।',
          'We have cos⁻¹(−1/2) = 2π/3, because cos(2π/3) = −1/2 and this angle lies in [0,π].',
        ],
      ],
      [
        ['tan⁻¹x का प्रांत और मुख्य शाखा का परिसर', 'Domain and principal range of tan⁻¹x'],
        'ℝ → (−π/2,π/2)',
        [
          'tan⁻¹(−1) = −π/4 है, क्योंकि tan(−π/4) = −1 है और यह कोण (−π/2,π/2) में है।',
          'We have tan⁻¹(−1) = −π/4, because tan(−π/4) = −1 and this angle lies in (−π/2,π/2).',
        ],
      ],
      [
        ['cot⁻¹x का प्रांत और मुख्य शाखा का परिसर', 'Domain and principal range of cot⁻¹x'],
        'ℝ → (0,π)',
        [
          'cot⁻¹(−1) = 3π/4 है, क्योंकि cot(3π/4) = −1 है और यह कोण (0,π) में है।',
          'We have cot⁻¹(−1) = 3π/4, because cot(3π/4) = −1 and this angle lies in (0,π).',
        ],
      ],
      [
        ['sec⁻¹x का प्रांत और मुख्य शाखा का परिसर', 'Domain and principal range of sec⁻¹x'],
        ['|x|≥1 → [0,π] से π/2 हटाकर', '|x|≥1 → [0,π] excluding π/2'],
        ['sec⁻¹(−2) = 2π/3 है, क्योंकि cos(2π/3) = −1/2 है।', 'We have sec⁻¹(−2) = 2π/3, because cos(2π/3) = −1/2.'],
      ],
      [
        ['cosec⁻¹x का प्रांत और मुख्य शाखा का परिसर', 'Domain and principal range of cosec⁻¹x'],
        ['|x|≥1 → [−π/2,π/2] से 0 हटाकर', '|x|≥1 → [−π/2,π/2] excluding 0'],
        ['cosec⁻¹(−2) = −π/6 है, क्योंकि sin(−π/6) = −1/2 है।', 'We have cosec⁻¹(−2) = −π/6, because sin(−π/6) = −1/2.'],
      ],
    ],
  },
  {
    slug: 'inverse-trig-identities',
    chapter: 2,
    name: ['प्रतिलोम त्रिकोणमितीय सर्वसमिकाएँ', 'Inverse trigonometric identities'],
    rule: ['sin⁻¹x+cos⁻¹x=π/2, जब |x|≤1।', 'sin⁻ ¹ x+cos⁻ ¹ x=π/2, when |x|≤1 .'],
    tip: [
      'एक त्रिकोणमितीय मान कई कोणों से मिल सकता है। प्रतिलोम लेते समय मुख्य शाखा के परिसर का कोण चुनें।',
      'One trigonometric value can come from several angles. When taking an inverse, choose the angle in the principal range.',
    ],
    rows: [
      ['sin⁻¹(−x), |x|≤1', '−sin⁻¹x', 'sin⁻¹(−1/2) = −sin⁻¹(1/2) = −π/6'],
      ['cos⁻¹(−x), |x|≤1', 'π−cos⁻¹x', 'cos⁻¹(−1/2) = π − cos⁻¹(1/2) = π − π/3 = 2π/3'],
      [
        'tan⁻¹x+cot⁻¹x',
        'π/2',
        [
          'x = 1 पर tan⁻¹1 + cot⁻¹1 = π/4 + π/4 = π/2। इसी तरह |x|≥1 के लिए sec⁻¹x+cosec⁻¹x=π/2 होता है।',
          'At x = 1 we get tan⁻¹1 + cot⁻¹1 = π/4 + π/4 = π/2. In the same way sec⁻¹x+cosec⁻¹x=π/2 for |x|≥1.',
        ],
      ],
      [
        'sec⁻¹x, |x|≥1',
        'cos⁻¹(1/x)',
        [
          'sec⁻¹2 = cos⁻¹(1/2) = π/3। इसी तरह cosec⁻¹x=sin⁻¹(1/x) होता है।',
          'We have sec⁻¹2 = cos⁻¹(1/2) = π/3. Likewise cosec⁻¹x=sin⁻¹(1/x).',
        ],
      ],
      [
        'tan⁻¹x+tan⁻¹y, xy<1',
        'tan⁻¹[(x+y)/(1−xy)]',
        [
          'x = y = 1/2 हो, तो योग tan⁻¹(1/(1 − 1/4)) = tan⁻¹(4/3) है। xy>1 हो, तो x और y धनात्मक होने पर π जोड़ें और ऋणात्मक होने पर π घटाएँ।',
          'With x = y = 1/2 the sum is tan⁻¹(1/(1 − 1/4)) = tan⁻¹(4/3). If xy>1, add π when x and y are positive, and subtract π when they are negative.',
        ],
      ],
      [
        'tan⁻¹x−tan⁻¹y, xy>−1',
        'tan⁻¹[(x−y)/(1+xy)]',
        [
          'x = 1 और y = 0 हों, तो tan⁻¹[(1 − 0)/(1 + 0)] = tan⁻¹1 = π/4।',
          'With x = 1 and y = 0 we get tan⁻¹[(1 − 0)/(1 + 0)] = tan⁻¹1 = π/4.',
        ],
      ],
    ],
  },
  {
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
        ['सममित भाग', 'Symmetric part of A'],
        '(A+Aᵀ)/2',
        [
          'इस भाग का परिवर्त (Aᵀ+A)/2 है, यानी यही भाग।',
          'The transpose of this part is (Aᵀ+A)/2, which is the part itself.',
        ],
      ],
      [
        ['विषम सममित भाग', 'Skew-symmetric part of A'],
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
  },
  {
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
    alike: [0, 5],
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
  },
  {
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
  },
  {
    slug: 'deriv-trig',
    chapter: 5,
    name: ['छह त्रिकोणमितीय फलनों के अवकलज', 'six trigonometric derivatives'],
    rule: [
      'कोण रेडियन में लें। हर सूत्र उन खुले अंतरालों पर लागू है, जहाँ फलन परिभाषित है।',
      'Take the angle in radians. Each formula holds on the open intervals where the function is defined.',
    ],
    tip: [
      'अंदर x की जगह u(x) हो, तो अवकलज को u′ से गुणा करें।',
      'For an inner function u(x), multiply each derivative by u′.',
    ],
    rows: [
      ['d(sin x)/dx', 'cos x', 'd(sin 3x)/dx = 3 cos 3x'],
      ['d(cos x)/dx', '−sin x', 'd(cos 2x)/dx = −2 sin 2x'],
      [
        'd(tan x)/dx, cos x≠0',
        'sec²x',
        ['x = 0 पर tan x का अवकलज sec²0 = 1 है।', 'At x = 0 the slope of tan x is sec²0 = 1.'],
      ],
      [
        'd(cot x)/dx, sin x≠0',
        '−cosec²x',
        ['x = π/2 पर cot x का अवकलज −cosec²(π/2) = −1 है।', 'At x = π/2 the slope of cot x is −cosec²(π/2) = −1.'],
      ],
      [
        'd(sec x)/dx, cos x≠0',
        'sec x tan x',
        [
          'x = 0 पर sec x का अवकलज sec 0 × tan 0 = 1 × 0 = 0 है।',
          'At x = 0 the slope of sec x is sec 0 × tan 0 = 1 × 0 = 0.',
        ],
      ],
      ['d(cosec x)/dx, sin x≠0', '−cosec x cot x', 'd(cosec 2x)/dx = −2 cosec 2x cot 2x'],
    ],
  },
  {
    slug: 'deriv-inverse',
    chapter: 5,
    name: ['प्रतिलोम त्रिकोणमितीय फलनों के अवकलज', 'inverse trigonometric derivative'],
    rule: ['d(sin⁻¹x)/dx=1/√(1−x²), |x|<1।', 'd(sin⁻ ¹ x)/dx=1/√(1−x²), |x|<1 .'],
    tip: [
      'वर्गमूल के अंदर का व्यंजक और हर, दोनों जाँचें। sec⁻¹ और cosec⁻¹ के सूत्रों में |x| है।',
      'Check the expression under the root and the denominator. The formulas for sec⁻¹ and cosec⁻¹ contain |x|.',
    ],
    rows: [
      [
        'd(sin⁻¹x)/dx, |x|<1',
        '1/√(1−x²)',
        ['x = 0 पर अवकलज 1/√(1 − 0) = 1 है।', 'At x = 0 the slope is 1/√(1 − 0) = 1.'],
      ],
      [
        'd(cos⁻¹x)/dx, |x|<1',
        '−1/√(1−x²)',
        ['x = 0 पर अवकलज −1/√(1 − 0) = −1 है।', 'At x = 0 the slope is −1/√(1 − 0) = −1.'],
      ],
      ['d(tan⁻¹x)/dx', '1/(1+x²)', ['x = 1 पर अवकलज 1/(1 + 1) = 1/2 है।', 'At x = 1 the slope is 1/(1 + 1) = 1/2.']],
      [
        'd(cot⁻¹x)/dx',
        '−1/(1+x²)',
        ['x = 1 पर अवकलज −1/(1 + 1) = −1/2 है।', 'At x = 1 the slope is −1/(1 + 1) = −1/2.'],
      ],
      [
        'd(sec⁻¹x)/dx, |x|>1',
        '1/(|x|√(x²−1))',
        [
          'x = −2 पर अवकलज 1/(2√(4 − 1)) = 1/(2√3) है, क्योंकि |−2| = 2 है।',
          'At x = −2 the slope is 1/(2√(4 − 1)) = 1/(2√3), because |−2| = 2.',
        ],
      ],
      [
        'd(cosec⁻¹x)/dx, |x|>1',
        '−1/(|x|√(x²−1))',
        ['x = 2 पर अवकलज −1/(2√(4 − 1)) = −1/(2√3) है।', 'At x = 2 the slope is −1/(2√(4 − 1)) = −1/(2√3).'],
      ],
    ],
  },
  {
    slug: 'deriv-exponential',
    chapter: 5,
    name: ['लघुगणकीय अवकलन और चर घातांक', 'Logarithmic differentiation and variable exponents'],
    rule: ['y=uᵛ में u>0 हो, तो ln y=v ln u लिखकर अवकलन करें।', 'For y=uᵛ with u>0, take ln y=v ln u and differentiate.'],
    tip: [
      'aˣ के लिए a>0 और logₐ के लिए a>0, a≠1 चाहिए। जहाँ अवकलज हो, वहाँ हर प्रकार के फलन पर शृंखला नियम लगाएँ।',
      'The function aˣ needs a>0, and logₐ needs a>0, a≠1. Apply the chain rule to every kind of derivative where it is defined.',
    ],
    rows: [
      ['d(eᵘ)/dx', 'eᵘu′', 'd(e³ˣ)/dx = 3e³ˣ'],
      ['d(aᵘ)/dx', 'aᵘ(ln a)u′', ['2ˣ का अवकलज 2ˣ ln 2 है।', 'The derivative of 2ˣ is 2ˣ ln 2.']],
      ['d(ln|u|)/dx, u≠0', 'u′/u', 'd(ln|3x−2|)/dx = 3/(3x−2), x≠2/3'],
      ['d(logₐu)/dx, u>0', 'u′/(u ln a)', ['log₂x का अवकलज 1/(x ln 2) है।', 'The derivative of log₂x is 1/(x ln 2).']],
      [
        'd(uᵛ)/dx, u>0',
        'uᵛ[v′ln u+vu′/u]',
        [
          'x>0 हो, तो u = v = x लेने पर xˣ का अवकलज xˣ(ln x+x/x) = xˣ(ln x+1) है।',
          'For x>0 take u = v = x. The derivative of xˣ is xˣ(ln x+x/x) = xˣ(ln x+1).',
        ],
      ],
    ],
  },
  {
    slug: 'deriv-methods',
    chapter: 5,
    name: ['अस्पष्ट, प्राचलिक और द्वितीय कोटि के अवकलज', 'Implicit, parametric and second derivatives'],
    rule: [
      'x=f(t), y=g(t) में dy/dx=(dy/dt)/(dx/dt), यदि dx/dt≠0।',
      'x=f(t), y=g(t) in dy/dx=(dy/dt)/(dx/dt), if dx/dt≠0.',
    ],
    tip: [
      'अवकलनीयता के लिए बाएँ और दाएँ अवकलज बराबर होने चाहिए। अवकलनीय फलन संतत भी होता है।',
      'Differentiability needs equal left and right derivatives. A differentiable function is also continuous.',
    ],
    rows: [
      [
        ['Fᵧ≠0 होने पर F(x,y)=0 से dy/dx', 'Find dy/dx from F(x,y)=0 when Fᵧ≠0.'],
        '−Fₓ/Fᵧ',
        [
          'x²+y²=25 के अवकलन से 2x+2yy′=0 मिलता है, इसलिए y′ = −2x/(2y) = −x/y है। (3,4) पर y′ = −3/4 है।',
          'Differentiating x²+y²=25 gives 2x+2yy′=0, so y′ = −2x/(2y) = −x/y. At (3,4) we get y′ = −3/4.',
        ],
      ],
      [
        ['प्राचलिक द्वितीय अवकलज d²y/dx²', 'Parametric second derivative d²y/dx²'],
        '[d(dy/dx)/dt]/(dx/dt)',
        [
          'x=t और y=t³ हों, तो dx/dt = 1 और dy/dx = 3t² है, इसलिए द्वितीय अवकलज 6t है। t = 2 पर यह 12 है।',
          'With x=t and y=t³ we get dx/dt = 1 and dy/dx = 3t², so the second derivative is 6t. At t = 2 it is 12.',
        ],
      ],
      [
        ['f(x)=ax²+bx+c का द्वितीय अवकलज', 'Second derivative of f(x)=ax²+bx+c'],
        '2a',
        [
          '3x²+5x−1 का प्रथम अवकलज 6x+5 और द्वितीय अवकलज 2 × 3 = 6 है।',
          'The function 3x²+5x−1 has the first derivative 6x+5 and the second derivative 2 × 3 = 6.',
        ],
      ],
      [
        ['x=0 पर |x| का सांतत्य और अवकलनीयता', 'Continuity and differentiability of |x| at x=0'],
        ['संतत, पर अवकलनीय नहीं', 'continuous, but not differentiable'],
        [
          'बायाँ अवकलज −1 और दायाँ अवकलज 1 है। दोनों सीमाएँ अलग हैं, इसलिए |x| यहाँ अवकलनीय नहीं है। फिर भी वह संतत है, क्योंकि दोनों ओर से |x| का मान 0 की ओर जाता है।',
          'The left derivative is −1 and the right derivative is 1. The two limits differ, so |x| is not differentiable here. It is still continuous, because |x| tends to 0 from both sides.',
        ],
      ],
      [
        ['एकपक्षीय अवकलजों से f′(a) के अस्तित्व की जाँच', 'One-sided test for the existence of f′(a)'],
        ['बायाँ अवकलज = दायाँ अवकलज, दोनों परिमित', 'Left derivative = Right derivative, both finite'],
        [
          'a = 2 पर f(x)=x² का अंतर-भागफल 4+h है। यह दोनों ओर से 4 की ओर जाता है, इसलिए f′(2) = 4 है।',
          'For f(x)=x² at a = 2 the difference quotient is 4+h. It tends to 4 from both sides, so f′(2) = 4.',
        ],
      ],
    ],
  },
  {
    slug: 'rate-and-turn',
    chapter: 6,
    name: ['परिवर्तन की दर और चरम मान', 'Rates of change and extrema'],
    rule: ['समय पर निर्भर x के लिए dy/dt=(dy/dx)(dx/dt)।', 'dy/dt=(dy/dx)(dx/dt) to time dependent x.'],
    tip: [
      'बंद अंतराल पर फलन को क्रांतिक बिंदुओं और दोनों सिरों पर जाँचें। f″=0 हो, तो द्वितीय अवकलज परीक्षण से कुछ पता नहीं चलता।',
      'On a closed interval, check the function at the critical points and at both ends. When f″=0, the second-derivative test decides nothing.',
    ],
    alike: [5, 6],
    rows: [
      [
        ['A=πr² से dA/dt', 'A=πr² to dA/dt'],
        '2πr(dr/dt)',
        [
          'r = 3 और dr/dt = 2 हों, तो क्षेत्रफल 2π × 3 × 2 = 12π वर्ग इकाई प्रति इकाई समय की दर से बढ़ता है।',
          'With r = 3 and dr/dt = 2 the area grows at 2π × 3 × 2 = 12π square units per unit of time.',
        ],
      ],
      [
        ['V=(4/3)πr³ से dV/dt', 'V=(4/3)πr³ to dV/dt'],
        '4πr²(dr/dt)',
        [
          'r = 2 और dr/dt = 3 हों, तो आयतन 4π × 2² × 3 = 48π घन इकाई प्रति इकाई समय की दर से बढ़ता है।',
          'With r = 2 and dr/dt = 3 the volume grows at 4π × 2² × 3 = 48π cubic units per unit of time.',
        ],
      ],
      [
        ['पूरे अंतराल में f′>0 होने का निष्कर्ष', 'Conclusion of f′>0 in the whole interval'],
        ['फलन निरंतर वर्धमान है', 'The function is strictly increasing.'],
        [
          'f(x)=3x+1 के लिए हर जगह f′ = 3 > 0 है, इसलिए फलन निरंतर वर्धमान है।',
          'The function f(x)=3x+1 has the slope 3 > 0 everywhere, so it is strictly increasing.',
        ],
      ],
      [
        ['पूरे अंतराल में f′<0 होने का निष्कर्ष', 'Conclusion of f′<0 in the whole interval'],
        ['फलन निरंतर ह्रासमान है', 'The function is strictly decreasing'],
        [
          'f(x)=−x के लिए हर जगह f′ = −1 < 0 है, इसलिए फलन निरंतर ह्रासमान है।',
          'The function f(x)=−x has the slope −1 < 0 everywhere, so it is strictly decreasing.',
        ],
      ],
      [
        ['f′ का चिह्न धनात्मक से ऋणात्मक होने का निष्कर्ष', 'f′ changes sign from positive to negative'],
        ['स्थानीय उच्चतम', 'local maximum'],
        [
          '−x² के लिए 0 के बाईं ओर f′>0 और दाईं ओर f′<0 है, इसलिए 0 पर स्थानीय उच्चतम है।',
          'The function −x² has f′>0 on the left of 0 and f′<0 on its right, so it has a local maximum at 0.',
        ],
      ],
      [
        ['f′ का चिह्न ऋणात्मक से धनात्मक होने का निष्कर्ष', 'f′ changes sign from negative to positive'],
        ['स्थानीय निम्नतम', 'local minimum'],
        [
          'x² के लिए 0 के बाईं ओर f′<0 और दाईं ओर f′>0 है, इसलिए 0 पर स्थानीय निम्नतम है।',
          'The function x² has f′<0 on the left of 0 and f′>0 on its right, so it has a local minimum at 0.',
        ],
      ],
      [
        ['f′(a)=0 और f″(a)>0 होने का निष्कर्ष', 'f′(a)=0 and f″(a)>0'],
        ['द्वितीय अवकलज से निम्नतम', 'A local minimum by the second derivative test'],
        [
          'f(x)=x²+3 में x = 0 पर f′ = 0 और f″ = 2 > 0 है, इसलिए वहाँ स्थानीय निम्नतम है। f′=0 और f″<0 हो, तो स्थानीय उच्चतम होता है।',
          'At x = 0 the function f(x)=x²+3 has f′ = 0 and f″ = 2 > 0, so it has a local minimum there. If f′=0 and f″<0, there is a local maximum.',
        ],
      ],
    ],
  },
  {
    slug: 'basic-integrals',
    chapter: 7,
    name: ['आधारभूत बीजीय और चरघातांकी समाकल', 'Basic algebraic and exponential integrals'],
    rule: [
      'हर अनिश्चित समाकल में एक स्वेच्छ अचर C होता है। प्रांत के एक ही अखंड अंतराल पर काम करें।',
      'Every indefinite integral has an arbitrary constant C. Work on one connected interval of the domain.',
    ],
    tip: [
      'अवकलन करके उत्तर जाँचें। ∫dx/x में ln|x| हर x≠0 के लिए सही है, चाहे x धनात्मक हो या ऋणात्मक।',
      'Check the answer by differentiating. In ∫dx/x, ln|x| is right for every x≠0, positive or negative.',
    ],
    rows: [
      ['∫1 dx', 'x+C', ['x+C का अवकलज 1 है।', 'The derivative of x+C is 1.']],
      [
        '∫xⁿdx, n≠−1',
        'xⁿ⁺¹/(n+1)+C',
        [
          '∫x³dx = x⁴/4+C। दूसरी वास्तविक घातों के लिए ऐसा अंतराल लें, जिस पर घात परिभाषित हो।',
          'For example, ∫x³dx = x⁴/4+C. For other real powers, work on an interval where the power is defined.',
        ],
      ],
      [
        '∫dx/x, x≠0',
        'ln|x|+C',
        [
          'ऋणात्मक x के लिए ln(−x) का अवकलज भी (−1)/(−x) = 1/x है।',
          'For negative x, the derivative of ln(−x) is (−1)/(−x) = 1/x too.',
        ],
      ],
      [
        '∫eˣdx',
        'eˣ+C',
        [
          'शृंखला नियम से e²ˣ का अवकलज 2e²ˣ है, इसलिए ∫e²ˣdx = e²ˣ/2+C।',
          'By the chain rule the derivative of e²ˣ is 2e²ˣ, so ∫e²ˣdx = e²ˣ/2+C.',
        ],
      ],
      [
        ['∫aˣdx, a>0 और a≠1', '∫a ˣ dx, a>0 and a≠1'],
        'aˣ/(ln a)+C',
        [
          '∫2ˣdx = 2ˣ/ln 2+C। a = 1 हो, तो aˣ = 1 है और समाकल x+C है।',
          'For example, ∫2ˣdx = 2ˣ/ln 2+C. At a = 1 we have aˣ = 1, so the integral is x+C.',
        ],
      ],
      [
        '∫f′(x)/f(x) dx, f≠0',
        'ln|f(x)|+C',
        [
          'x²+1 का अवकलज 2x है, इसलिए ∫2x/(x²+1)dx = ln(x²+1)+C।',
          'The derivative of x²+1 is 2x, so ∫2x/(x²+1)dx = ln(x²+1)+C.',
        ],
      ],
    ],
  },
  {
    slug: 'trig-antiderivatives',
    chapter: 7,
    name: ['त्रिकोणमितीय प्रतिअवकलज', 'trigonometric antiderivative'],
    rule: ['मूल समाकलों को उनके अवकलजों से जोड़ें।', 'Connect the original integrals to their derivatives.'],
    tip: [
      'x रेडियन में लें और हर उत्तर उस अंतराल पर लगाएँ, जहाँ त्रिकोणमितीय फलन या लघुगणक परिभाषित है।',
      'Take x in radians, and use each answer on an interval where the trigonometric function or the logarithm is defined.',
    ],
    rows: [
      [
        '∫sin x dx',
        '−cos x+C',
        [
          'd(−cos x)/dx = sin x है। कोण 2x हो, तो 2 से भाग भी दें: ∫sin(2x)dx = −cos(2x)/2+C।',
          'We know d(−cos x)/dx = sin x. With the angle 2x, also divide by 2: ∫sin(2x)dx = −cos(2x)/2+C.',
        ],
      ],
      ['∫cos x dx', 'sin x+C', 'd(sin x)/dx = cos x'],
      ['∫sec²x dx', 'tan x+C', 'd(tan x)/dx = sec²x, cos x≠0'],
      ['∫cosec²x dx', '−cot x+C', 'd(−cot x)/dx = cosec²x, sin x≠0'],
      ['∫sec x tan x dx', 'sec x+C', 'd(sec x)/dx = sec x tan x'],
      ['∫cosec x cot x dx', '−cosec x+C', 'd(−cosec x)/dx = cosec x cot x'],
      [
        '∫tan x dx',
        'ln|sec x|+C',
        [
          'tan x = sin x/cos x है और cos x का अवकलज −sin x है, इसलिए समाकल −ln|cos x|+C = ln|sec x|+C है।',
          'We have tan x = sin x/cos x, and the derivative of cos x is −sin x. So the integral is −ln|cos x|+C = ln|sec x|+C.',
        ],
      ],
      [
        '∫cot x dx',
        'ln|sin x|+C',
        [
          'cot x = cos x/sin x है, जिसमें हर का अवकलज अंश ही है। इसलिए समाकल ln|sin x|+C है।',
          'We have cot x = cos x/sin x, and the derivative of the denominator is the numerator. So the integral is ln|sin x|+C.',
        ],
      ],
      [
        '∫sec x dx',
        'ln|sec x+tan x|+C',
        [
          'लघुगणक का अवकलज (sec x tan x+sec²x)/(sec x+tan x) = sec x है।',
          'The derivative of the logarithm is (sec x tan x+sec²x)/(sec x+tan x) = sec x.',
        ],
      ],
      [
        '∫cosec x dx',
        'ln|cosec x−cot x|+C',
        [
          'लघुगणक का अवकलज (−cosec x cot x+cosec²x)/(cosec x−cot x) = cosec x है।',
          'The derivative of the logarithm is (−cosec x cot x+cosec²x)/(cosec x−cot x) = cosec x.',
        ],
      ],
    ],
  },
  {
    slug: 'special-integrals',
    chapter: 7,
    name: ['परिमेय और वर्गमूल वाले समाकल', 'rational and square root integrals'],
    rule: [
      'a>0 लें। भिन्न के हर में आने वाला वर्गमूल धनात्मक हो और कोई भी हर शून्य न हो।',
      'Take a>0. A square root in a denominator must be positive. No denominator may be zero.',
    ],
    tip: [
      'तुलना से पहले पूर्ण वर्ग बनाकर मानक रूप पाएँ। ln प्राकृतिक लघुगणक है।',
      'Complete the square to reach the standard form before comparing. Here ln is the natural logarithm.',
    ],
    rows: [
      [
        '∫dx/(a²+x²)',
        '(1/a)tan⁻¹(x/a)+C',
        [
          'a = 2 हो, तो ∫dx/(4+x²) = ½tan⁻¹(x/2)+C। उत्तर −½cot⁻¹(x/2)+C भी सही है, बस अचर C बदल जाता है।',
          'For a = 2 we get ∫dx/(4+x²) = ½tan⁻¹(x/2)+C. The answer −½cot⁻¹(x/2)+C is right too, only with another constant C.',
        ],
      ],
      [
        '∫dx/√(a²−x²), |x|<a',
        'sin⁻¹(x/a)+C',
        [
          'a = 3 हो, तो ∫dx/√(9−x²) = sin⁻¹(x/3)+C। उत्तर −cos⁻¹(x/3)+C भी सही है, बस अचर C बदल जाता है।',
          'For a = 3 we get ∫dx/√(9−x²) = sin⁻¹(x/3)+C. The answer −cos⁻¹(x/3)+C is right too, only with another constant C.',
        ],
      ],
      [
        '∫dx/(x²−a²), x≠±a',
        '(1/2a)ln|(x−a)/(x+a)|+C',
        [
          'a = 1 हो, तो 1/(x²−1) = ½[1/(x−1)−1/(x+1)]। दोनों आंशिक भिन्नों के समाकलन से ½ln|(x−1)/(x+1)|+C मिलता है।',
          'For a = 1 we have 1/(x²−1) = ½[1/(x−1)−1/(x+1)]. Integrating both partial fractions gives ½ln|(x−1)/(x+1)|+C.',
        ],
      ],
      [
        '∫dx/(a²−x²), x≠±a',
        '(1/2a)ln|(a+x)/(a−x)|+C',
        [
          'a = 1 हो, तो 1/(1−x²) = ½[1/(1+x)+1/(1−x)]। दूसरे भाग में ऋण चिह्न का ध्यान रखें: ∫dx/(1−x) = −ln|1−x|+C।',
          'For a = 1 we have 1/(1−x²) = ½[1/(1+x)+1/(1−x)]. Mind the minus sign of the second part: ∫dx/(1−x) = −ln|1−x|+C.',
        ],
      ],
      [
        '∫dx/√(x²+a²)',
        'ln|x+√(x²+a²)|+C',
        [
          'प्रतिअवकलज की ढाल 1/√(x²+a²) है। a = 1 और x = 0 पर वह 1/√1 = 1 है।',
          'The antiderivative has the slope 1/√(x²+a²). For a = 1 and x = 0 it is 1/√1 = 1.',
        ],
      ],
      [
        '∫dx/√(x²−a²), |x|>a',
        'ln|x+√(x²−a²)|+C',
        [
          'प्रतिअवकलज की ढाल 1/√(x²−a²) है। a = 3 और x = 5 पर वह 1/√16 = 1/4 है।',
          'The antiderivative has the slope 1/√(x²−a²). For a = 3 and x = 5 it is 1/√16 = 1/4.',
        ],
      ],
    ],
  },
  {
    slug: 'radical-integrals',
    chapter: 7,
    name: ['वर्गमूल वाले विशेष समाकल', 'special integral with roots'],
    rule: [
      'a>0 लें। हर उत्तर के अंत में C समाकलन का अचर है।',
      'Take a>0. The C at the end of each answer is the constant of integration.',
    ],
    tip: [
      'पहले x और वर्गमूल का गुणनफल लिखें। वर्गमूल के अंदर x² का चिह्न बताता है कि दूसरे पद में लघुगणक आएगा या sin⁻¹।',
      'First write the product of x and the square root. The sign of x² under the root decides whether the other term has a logarithm or an inverse sine.',
    ],
    rows: [
      [
        '∫√(x²+a²) dx',
        '½[x√(x²+a²)+a²ln|x+√(x²+a²)|]+C',
        ['a = 1 हो, तो समाकल ½[x√(x²+1)+ln|x+√(x²+1)|]+C है।', 'For a = 1 the integral is ½[x√(x²+1)+ln|x+√(x²+1)|]+C.'],
      ],
      [
        '∫√(x²−a²) dx, |x|>a',
        '½[x√(x²−a²)−a²ln|x+√(x²−a²)|]+C',
        [
          'a = 2 हो, तो कोष्ठक का दूसरा पद −4ln|x+√(x²−4)| है।',
          'For a = 2 the second term in the bracket is −4ln|x+√(x²−4)|.',
        ],
      ],
      [
        '∫√(a²−x²) dx, |x|<a',
        '½[x√(a²−x²)+a²sin⁻¹(x/a)]+C',
        [
          'a = 2 हो, तो वर्गमूल √(4−x²) और कोष्ठक का दूसरा पद 4sin⁻¹(x/2) है।',
          'For a = 2 the root is √(4−x²) and the second term in the bracket is 4sin⁻¹(x/2).',
        ],
      ],
      [
        ['ax²+bx+c का पूर्ण वर्ग वाला रूप, a≠0', 'Completed-square form of ax²+bx+c, a≠0'],
        'a(x+b/(2a))²+c−b²/(4a)',
        [
          'x²+4x+5 = (x+2)²+1 है, इसलिए ∫dx/(x²+4x+5) = tan⁻¹(x+2)+C।',
          'We have x²+4x+5 = (x+2)²+1, so ∫dx/(x²+4x+5) = tan⁻¹(x+2)+C.',
        ],
      ],
      [
        [
          'px+q को ax²+bx+c के अवकलज के गुणज और एक अचर के योग के रूप में लिखें',
          'Write px+q as a multiple of the derivative of ax²+bx+c plus a constant.',
        ],
        'A(2ax+b)+B, A=p/(2a), B=q−Ab',
        [
          '3x+4 = (3/2)(2x+2)+1 है, जिससे (3x+4)/(x²+2x+3) का समाकल दो सरल समाकलों में बँट जाता है।',
          'Writing 3x+4 = (3/2)(2x+2)+1 splits the integral of (3x+4)/(x²+2x+3) into two simple ones.',
        ],
      ],
    ],
  },
  {
    slug: 'integral-methods',
    chapter: 7,
    name: ['प्रतिस्थापन, खंडशः समाकलन और आंशिक भिन्नें', 'Substitution, integration by parts and partial fractions'],
    rule: ['∫u dv=uv−∫v du। u और v दोनों अवकलनीय हैं।', '∫u dv=uv−∫v du. u and v are both differentiable.'],
    tip: [
      'आंशिक भिन्नों में अंश की घात हर की घात से कम न हो, तो पहले भाग दें। कोई हर शून्य नहीं होना चाहिए।',
      'For partial fractions, divide first when the numerator’s degree is not below the denominator’s. Keep every denominator non-zero.',
    ],
    rows: [
      [
        ['t=g(x) हो, तो ∫f(g(x))g′(x)dx', 't=g(x) then ∫f(g(x))g′(x)dx'],
        '∫f(t)dt',
        [
          '∫2x cos(x²)dx में t=x² रखने पर ∫cos t dt = sin t+C मिलता है, यानी sin(x²)+C।',
          'In ∫2x cos(x²)dx, t=x² gives ∫cos t dt = sin t+C, which is sin(x²)+C.',
        ],
      ],
      [
        '∫x eˣ dx',
        '(x−1)eˣ+C',
        ['u=x और dv=eˣdx से x eˣ−∫eˣdx = (x−1)eˣ+C मिलता है।', 'With u=x and dv=eˣdx we get x eˣ−∫eˣdx = (x−1)eˣ+C.'],
      ],
      [
        '∫eˣ[f(x)+f′(x)]dx',
        'eˣf(x)+C',
        [
          'f(x)=x² हो, तो f′(x)=2x है और ∫eˣ(x²+2x)dx = eˣx²+C।',
          'With f(x)=x² we have f′(x)=2x, so ∫eˣ(x²+2x)dx = eˣx²+C.',
        ],
      ],
      [
        [
          'जिसका हर (x−a)(x−b) हो, उस भिन्न की आंशिक भिन्नें, a≠b',
          'Partial-fraction decomposition with denominator (x−a)(x−b), a≠b',
        ],
        'A/(x−a)+B/(x−b)',
        ['1/[x(x+1)] = 1/x−1/(x+1)। गुणा करके जाँचें।', 'For example, 1/[x(x+1)] = 1/x−1/(x+1). Check it by multiplying.'],
      ],
      [
        [
          'जिसका हर (x−a)² हो, उस उचित भिन्न की आंशिक भिन्नें',
          'Partial-fraction decomposition for a proper fraction with denominator (x−a)²',
        ],
        'A/(x−a)+B/(x−a)²',
        'x/(x−1)² = 1/(x−1)+1/(x−1)²',
      ],
      [
        [
          'जिसका हर (x−a)²(x−b) हो, उस भिन्न की आंशिक भिन्नों का रूप, a≠b',
          'Partial-fraction form for denominator (x−a)²(x−b), a≠b',
        ],
        'A/(x−a)+B/(x−a)²+C₁/(x−b)',
        [
          'रैखिक गुणनखंड x−a दोहराया गया है, इसलिए उसकी पहली और दूसरी, दोनों घातों के लिए एक-एक भिन्न लिखें।',
          'The linear factor x−a is repeated, so write one fraction for its first power and one for its second.',
        ],
      ],
      [
        ['तीन अलग-अलग रैखिक गुणनखंडों वाला हर', 'Denominator with three different linear factors'],
        'A/(x−a)+B/(x−b)+C₁/(x−c)',
        [
          'मूल 1, 2 और 3 अलग-अलग हैं, इसलिए आंशिक भिन्नों के हर x−1, x−2 और x−3 हैं।',
          'The distinct roots 1, 2 and 3 give the separate denominators x−1, x−2 and x−3.',
        ],
      ],
      [
        [
          'हर में एक रैखिक गुणनखंड और एक ऐसा द्विघात गुणनखंड, जिसके और गुणनखंड नहीं होते',
          'One linear factor and one irreducible quadratic factor in the denominator',
        ],
        'A/(x−a)+(Bx+C₁)/(x²+bx+c)',
        '1/[x(x²+1)] = 1/x−x/(x²+1)',
      ],
    ],
  },
  {
    slug: 'definite-properties',
    chapter: 7,
    name: ['निश्चित समाकल की सममिति', 'symmetry of definite integral'],
    rule: ['∫ₐᵇf(x)dx=∫ₐᵇf(a+b−x)dx।', '∫ₐ ᵇ f(x)dx=∫ₐ ᵇ f(a+b−x)dx .'],
    tip: [
      'f अंतराल पर समाकलनीय है। सीमाएँ उलटने पर चिह्न उलट जाता है। निश्चित समाकल में स्वेच्छ अचर नहीं होता।',
      'The function f is integrable on the interval. Reversing the limits reverses the sign. A definite integral has no arbitrary constant.',
    ],
    rows: [
      ['∫ₐᵃ f dx', '0', ['सीमाएँ बराबर हों, तो F(a)−F(a) = 0।', 'Equal limits give F(a)−F(a) = 0.']],
      [
        '∫ᵦᵃ f dx',
        '−∫ₐᵇ f dx',
        [
          'a और b की अदला-बदली से चिह्न बदल जाता है: ∫₁³x dx = 4, इसलिए ∫₃¹x dx = −4।',
          'Exchanging a and b reverses the sign: ∫₁³x dx = 4, so ∫₃¹x dx = −4.',
        ],
      ],
      [
        ['a से b तक के समाकल को बीच के बिंदु c पर बाँटें', 'Split the integral from a to b at an intermediate point c.'],
        '∫ₐᶜ f dx+∫𝒸ᵇ f dx',
        '∫₀²x dx = ∫₀¹x dx+∫₁²x dx = 1/2 + 3/2 = 2',
      ],
      [
        ['f सम फलन हो, तो ∫₋ₐᵃf(x)dx', 'f is even then ∫₋ₐ ᵃ f(x)dx'],
        '2∫₀ᵃ f(x)dx',
        [
          'x² सम फलन है। −1 से 1 तक उसका समाकल 2 × 1/3 = 2/3 है।',
          'The function x² is even. Its integral from −1 to 1 is 2 × 1/3 = 2/3.',
        ],
      ],
      [
        ['f विषम फलन हो, तो ∫₋ₐᵃf(x)dx', 'f is odd then ∫₋ₐ ᵃ f(x)dx'],
        '0',
        [
          'x³ विषम फलन है। उसके ऋणात्मक और धनात्मक भाग एक-दूसरे को काट देते हैं, इसलिए −2 से 2 तक समाकल 0 है।',
          'The function x³ is odd. Its negative and positive parts cancel, so the integral from −2 to 2 is 0.',
        ],
      ],
      [['f संतत फलन हो, तो d/dx [∫ₐˣf(t)dt]', 'f is continuous then d/dx [∫ₐ ˣ f(t)dt]'], 'f(x)', 'd/dx [∫₀ˣt²dt] = x²'],
      [
        [
          '∫ₐᵇf(g(x))g′(x)dx में t=g(x) रखने पर समाकलन की नई सीमाएँ',
          'New integration limits for ∫ₐᵇ f(g(x))g′(x)dx after substituting t=g(x)',
        ],
        ['t=g(a) से t=g(b) तक', 't=g(a) to t=g(b)'],
        [
          '∫₀¹2x e^(x²)dx में t=x² रखने पर नई सीमाएँ 0² = 0 और 1² = 1 हैं। समाकल का मान e¹−e⁰ = e−1 है।',
          'In ∫₀¹2x e^(x²)dx, t=x² gives the new limits 0² = 0 and 1² = 1. The value is e¹−e⁰ = e−1.',
        ],
      ],
      [
        [
          'f(x) के 0 से 2a तक के समाकल को आधे अंतराल (0 से a) के समाकल के रूप में लिखें',
          'Express the integral of f(x) from 0 to 2a using the half-interval from 0 to a.',
        ],
        ['∫₀ᵃ [f(x)+f(2a−x)]dx (मूल समाकल की ऊपरी सीमा 2a है)', '∫ from 0 to a of [f(x)+f(2a−x)] dx'],
        [
          'f(2a−x)=f(x) हो, तो 0 से 2a तक का समाकल 0 से a तक के समाकल का दोगुना है।',
          'When f(2a−x)=f(x), the integral from 0 to 2a is twice the one from 0 to a.',
        ],
      ],
    ],
  },
  {
    slug: 'bounded-area',
    chapter: 8,
    name: ['वक्रों से घिरा क्षेत्रफल', 'area bounded by curves'],
    rule: ['क्षेत्रफल में पट्टी की लंबाई हमेशा ऋणेतर लें।', 'Always take the length of the strip in the area as non-negative.'],
    tip: [
      'जहाँ फलन का चिह्न या वक्रों का क्रम बदलता है, वहाँ अंतराल को बाँटें और अलग-अलग क्षेत्रफल जोड़ें।',
      'Where the sign of the function or the order of the curves changes, split the interval and add the separate areas.',
    ],
    rows: [
      [
        ['y=f(x) और x-अक्ष के बीच का कुल क्षेत्रफल', 'Total area between y=f(x) and the x-axis'],
        '∫ₐᵇ |f(x)|dx',
        [
          'x = −1 से 1 तक रेखा y=x और x-अक्ष के बीच दो त्रिभुज बनते हैं। हर एक का क्षेत्रफल ½ है, इसलिए कुल क्षेत्रफल 1 है।',
          'From x = −1 to 1, the line y=x and the x-axis form two triangles. Each has area ½, so the total area is 1.',
        ],
      ],
      [
        ['f(x)≥g(x) हो, तो वक्रों के बीच का क्षेत्रफल', 'Area between curves on f(x)≥g(x)'],
        '∫ₐᵇ [f(x)−g(x)]dx',
        [
          '[0,1] पर y=x और y=x² के बीच का क्षेत्रफल ∫₀¹(x−x²)dx = 1/2 − 1/3 = 1/6 है।',
          'On [0,1] the area between y=x and y=x² is ∫₀¹(x−x²)dx = 1/2 − 1/3 = 1/6.',
        ],
      ],
      [
        ['x=φ(y) और y-अक्ष के बीच का कुल क्षेत्रफल', 'Total area between x=φ(y) and the y-axis'],
        '∫𝒸ᵈ |φ(y)|dy',
        [
          'y = 0 से 2 तक x=y² और y-अक्ष के बीच का क्षेत्रफल ∫₀²y²dy = 8/3 है।',
          'From y = 0 to 2 the area between x=y² and the y-axis is ∫₀²y²dy = 8/3.',
        ],
      ],
      [
        ['क्षैतिज पट्टियाँ लेकर दो वक्रों के बीच का क्षेत्रफल', 'Area between two curves using horizontal strips'],
        ['∫𝒸ᵈ [xदायाँ(y)−xबायाँ(y)]dy', '∫ from c to d of [x_right(y)−x_left(y)] dy'],
        [
          '0≤y≤1 पर दाईं सीमा x=1 और बाईं सीमा x=y² हों, तो क्षेत्रफल ∫₀¹(1−y²)dy = 1 − 1/3 = 2/3 है।',
          'For 0≤y≤1, with the right boundary x=1 and the left boundary x=y², the area is ∫₀¹(1−y²)dy = 1 − 1/3 = 2/3.',
        ],
      ],
      [
        ['अर्ध-अक्षों a और b वाले दीर्घवृत्त का क्षेत्रफल', 'Area of an ellipse with semi-axes a and b'],
        'πab',
        [
          'यह पहले चतुर्थांश में y=b√(1−x²/a²) के नीचे के क्षेत्रफल का चार गुना है। a = 3 और b = 2 हों, तो क्षेत्रफल π × 3 × 2 = 6π है।',
          'It is four times the area under y=b√(1−x²/a²) in the first quadrant. With a = 3 and b = 2 it is π × 3 × 2 = 6π.',
        ],
      ],
    ],
  },
  {
    slug: 'differential-methods',
    chapter: 9,
    name: ['अवकल समीकरण हल करने की विधियाँ', 'methods of differential equation'],
    rule: ['y′+P(x)y=Q(x) का समाकलन गुणक I=e^(∫P dx) है।', 'For y′+P(x)y=Q(x), the integrating factor is I=e^(∫P dx).'],
    tip: [
      'चरों को अलग करने के लिए y के किसी फलन से भाग दें, तो उस फलन के शून्यक अलग से जाँचें। वे भी अचर हल हो सकते हैं।',
      'If you divide by a function of y to separate the variables, check the zeros of that function separately. They can be constant solutions too.',
    ],
    rows: [
      [
        ['अवकल समीकरण की कोटि', 'order of differential equation'],
        ['उच्चतम अवकलज की कोटि', 'order of the highest derivative'],
        [
          '(y″)³+y′=0 में उच्चतम अवकलज y″ है, इसलिए कोटि 2 है।',
          'The highest derivative in (y″)³+y′=0 is y″, so the order is 2.',
        ],
        ['(y″)³+y′=0 की कोटि कितनी है?', 'What is the order of (y″)³+y′=0?'],
        '2',
      ],
      [
        ['घात की परिभाषा (समीकरण अवकलजों में बहुपद हो)', 'Definition of degree (derivatives have polynomial form)'],
        ['उच्चतम कोटि के अवकलज का उच्चतम घातांक', 'Highest exponent of the highest-order derivative in polynomial form'],
        [
          '(y″)³+y′=0 में y″ का घातांक 3 है, इसलिए समीकरण की घात 3 है।',
          'In (y″)³+y′=0 the exponent of y″ is 3, so the degree is 3.',
        ],
        ['(y″)³+y′=0 की घात कितनी है?', 'What is the degree of (y″)³+y′=0?'],
        '3',
      ],
      [
        ['y′=f(x)g(y) में चरों का पृथक्करण, g(y)≠0', 'Separation of y′=f(x)g(y), g(y)≠0'],
        '∫dy/g(y)=∫f(x)dx+C',
        [
          'y≠0 हो, तो y′=xy से ln|y| = x²/2+C मिलता है। y=0 भी एक हल है।',
          'For y≠0, y′=xy gives ln|y| = x²/2+C. The constant y=0 is a solution too.',
        ],
      ],
      [
        ['समघातीय समीकरण y′=F(y/x) में प्रतिस्थापन, x≠0', 'Substitution for the homogeneous equation y′=F(y/x), x≠0'],
        'y=vx, y′=v+xv′',
        ['y′=1+y/x से v+xv′ = 1+v मिलता है, इसलिए v′ = 1/x।', 'The equation y′=1+y/x becomes v+xv′ = 1+v, so v′ = 1/x.'],
      ],
      [
        ['समघातीय समीकरण dx/dy=G(x/y) में प्रतिस्थापन, y≠0', 'Substitution for the homogeneous equation dx/dy=G(x/y), y≠0'],
        'x=vy, dx/dy=v+y(dv/dy)',
        [
          'dx/dy=1+x/y से v+y(dv/dy) = 1+v मिलता है, इसलिए y(dv/dy) = 1।',
          'The equation dx/dy=1+x/y becomes v+y(dv/dy) = 1+v, so y(dv/dy) = 1.',
        ],
      ],
      [
        ['रैखिक समीकरण y′+P(x)y=Q(x) का हल', 'Solution of linear y′+P(x)y=Q(x)'],
        'yI=∫Q(x)I dx+C',
        [
          'y′+y=1 में I=eˣ है। yeˣ = eˣ+C से y = 1+Ce⁻ˣ मिलता है।',
          'In y′+y=1 we have I=eˣ. Then yeˣ = eˣ+C, so y = 1+Ce⁻ˣ.',
        ],
      ],
      [
        ['रैखिक समीकरण dx/dy+P(y)x=Q(y) का हल', 'Solution of linear dx/dy+P(y)x=Q(y)'],
        'xJ=∫Q(y)J dy+C, J=e^(∫P(y)dy)',
        ['dx/dy+x=0 में J=eʸ है, इसलिए xeʸ = C।', 'In dx/dy+x=0 we have J=eʸ, so xeʸ = C.'],
      ],
      [
        ['प्रारंभिक शर्त रखने से मिला हल', 'Solution obtained by placing initial condition'],
        ['एक विशिष्ट हल', 'A particular solution'],
        ['y=Ceˣ में y(0)=3 से C = 3 और y = 3eˣ मिलता है।', 'In y=Ceˣ, y(0)=3 gives C = 3 and y = 3eˣ.'],
      ],
    ],
  },
  {
    slug: 'vector-magnitude',
    chapter: 10,
    name: ['सदिश के घटक, मात्रक सदिश और विभाजन', 'Vector components, unit vectors and section formulas'],
    rule: [
      'शून्येतर सदिश a की दिशा में मात्रक सदिश â=a/|a| है।',
      'The unit vector of the direction of nonzero a is â =a/|a|.',
    ],
    tip: [
      'P और Q के स्थिति सदिश a और b हैं। P से Q तक का सदिश b−a है। बाह्य विभाजन में m≠n होना चाहिए।',
      'Here a and b are the position vectors of P and Q. The vector from P to Q is b−a. External division needs m≠n.',
    ],
    rows: [
      [
        ['a=(p,q,s) का परिमाण', 'a=(p,q,s) magnitude'],
        '√(p²+q²+s²)',
        ['(1,2,2) का परिमाण √(1 + 4 + 4) = 3 है।', 'The magnitude of (1,2,2) is √(1 + 4 + 4) = 3.'],
      ],
      [
        ['λa का परिमाण', 'λa magnitude'],
        '|λ| |a|',
        [
          '|a| = 3 और λ = −2 हों, तो परिमाण |−2| × 3 = 6 है और दिशा उलट जाती है।',
          'With |a| = 3 and λ = −2 the magnitude is |−2| × 3 = 6, and the direction is reversed.',
        ],
      ],
      [
        ['a की दिशा में मात्रक सदिश, |a|≠0', 'Unit vector of direction a , |a|≠0'],
        'a/|a|',
        [
          '(3,4,0) का परिमाण 5 है, इसलिए उसकी दिशा में मात्रक सदिश (3/5,4/5,0) है।',
          'The magnitude of (3,4,0) is 5, so the unit vector in its direction is (3/5,4/5,0).',
        ],
      ],
      [
        [
          'P और Q के स्थिति सदिश a और b हों, तो P से Q तक का सदिश',
          'Vector from P to Q in terms of position vectors a and b',
        ],
        'b−a',
        [
          'P=(1,2,0) और Q=(3,1,4) हों, तो PQ⃗ = (3−1,1−2,4−0) = (2,−1,4)।',
          'With P=(1,2,0) and Q=(3,1,4) we get PQ⃗ = (3−1,1−2,4−0) = (2,−1,4).',
        ],
      ],
      [
        ['PQ को m:n में अंतः विभाजित करने वाले बिंदु का स्थिति सदिश', 'Position vector for internally dividing PQ into m:n'],
        '(mb+na)/(m+n)',
        [
          'a=(0,0,0), b=(6,0,0) और m:n=1:2 हों, तो बिंदु (b+2a)/3 = (2,0,0) है।',
          'With a=(0,0,0), b=(6,0,0) and m:n=1:2 the point is (b+2a)/3 = (2,0,0).',
        ],
      ],
      [
        ['PQ को m:n में बाह्य विभाजित करने वाले बिंदु का स्थिति सदिश', 'Position vector for externally dividing PQ into m:n'],
        '(mb−na)/(m−n)',
        [
          'a=(0,0,0), b=(6,0,0) और m:n=2:1 हों, तो बाह्य बिंदु (2b−a)/1 = (12,0,0) है।',
          'With a=(0,0,0), b=(6,0,0) and m:n=2:1 the external point is (2b−a)/1 = (12,0,0).',
        ],
      ],
      [['a+b के घटक', 'Components of a+b'], '(a₁+b₁,a₂+b₂,a₃+b₃)', '(1,2,3)+(2,−1,0) = (3,1,3)'],
    ],
  },
  {
    slug: 'vector-products',
    chapter: 10,
    name: ['प्रक्षेप, सदिश गुणनफल और क्षेत्रफल', 'Projections, cross products and area'],
    rule: ['a·b=|a||b|cos θ और |a×b|=|a||b|sin θ।', 'a · b=|a||b|cos θ and |a×b|=|a||b|sin θ.'],
    tip: [
      'अदिश प्रक्षेप का चिह्न बना रहता है, इसलिए वह ऋणात्मक भी हो सकता है। b पर सदिश प्रक्षेप b की रेखा पर होता है, पर उसकी दिशा उलटी भी हो सकती है। दिशा या कोण लेते समय सदिश शून्येतर होने चाहिए।',
      'A scalar projection keeps its sign, so it can be negative. A vector projection onto b lies along the line of b and may point either way. The vector b must not be zero.',
    ],
    rows: [
      [
        ['b की दिशा में a का अदिश प्रक्षेप', 'Scalar projection of a towards b'],
        '(a·b)/|b|',
        [
          'a=(2,3,0) और b=(4,0,0) हों, तो अदिश प्रक्षेप 8/4 = 2 है।',
          'With a=(2,3,0) and b=(4,0,0) the scalar projection is 8/4 = 2.',
        ],
      ],
      [
        ['b पर a का सदिश प्रक्षेप', 'Vector projection of a onto b'],
        '[(a·b)/|b|²]b',
        [
          'a=(2,3,0) और b=(4,0,0) हों, तो सदिश प्रक्षेप (8/16)(4,0,0) = (2,0,0) है।',
          'With a=(2,3,0) and b=(4,0,0) the vector projection is (8/16)(4,0,0) = (2,0,0).',
        ],
      ],
      [
        ['a×b के तीनों घटक', 'Three components of a×b'],
        '(a₂b₃−a₃b₂, a₃b₁−a₁b₃, a₁b₂−a₂b₁)',
        [
          '(1,0,0)×(0,1,0) = (0,0,1)। क्रम उलटने पर चिह्न बदल जाता है।',
          'For example, (1,0,0)×(0,1,0) = (0,0,1). Reversing the order changes the sign.',
        ],
      ],
      [
        ['आसन्न भुजाओं a और b वाले त्रिभुज का क्षेत्रफल', 'Area of triangle with adjacent sides a,b'],
        '½|a×b|',
        [
          'भुजाएँ (2,0,0) और (0,3,0) हों, तो उनके सदिश गुणनफल का परिमाण 6 और त्रिभुज का क्षेत्रफल 6/2 = 3 है।',
          'The cross product of the sides (2,0,0) and (0,3,0) has magnitude 6, so the area is 6/2 = 3.',
        ],
      ],
      [
        ['दो शून्येतर सदिशों के परस्पर लंब होने की शर्त', 'condition of two nonzero vectors being perpendicular'],
        'a·b=0',
        [
          '(1,1,0)·(1,−1,0) = 1 − 1 = 0 है, इसलिए ये सदिश परस्पर लंब हैं।',
          'We have (1,1,0)·(1,−1,0) = 1 − 1 = 0, so these vectors are perpendicular.',
        ],
      ],
      [
        ['दो शून्येतर सदिशों के समांतर होने की शर्त', 'condition of two nonzero vectors being parallel'],
        'a×b=0⃗',
        [
          '(1,2,0) और (3,6,0) के सदिश गुणनफल का हर घटक शून्य है, इसलिए ये सदिश समांतर हैं।',
          'Every component of the cross product of (1,2,0) and (3,6,0) is zero, so these vectors are parallel.',
        ],
      ],
    ],
  },
  {
    slug: 'three-d-lines',
    chapter: 11,
    name: ['दिक्-कोसाइन और रेखा के समीकरण', 'Direction cosines and equations of a line'],
    rule: [
      'दिक्-अनुपात a, b, c हों और d=√(a²+b²+c²)>0 हो, तो संगत दिक्-कोसाइन l=a/d, m=b/d और n=c/d हैं।',
      'For direction ratios a,b,c, let d=√(a²+b²+c²)>0. The corresponding direction cosines are l=a/d, m=b/d and n=c/d.',
    ],
    tip: [
      'चुनी हुई दिशा से दिक्-कोसाइनों के चिह्न तय होते हैं। दिशा उलटने पर तीनों चिह्न उलट जाते हैं।',
      'The chosen orientation fixes the signs of the direction cosines. Reversing it reverses all three signs.',
    ],
    rows: [
      [
        ['दिक्-कोसाइन l, m, n की सर्वसमिका', 'Identity satisfied by the direction cosines l,m,n'],
        'l²+m²+n²=1',
        ['(1/3,2/3,2/3) के लिए 1/9 + 4/9 + 4/9 = 1।', 'For (1/3,2/3,2/3) we get 1/9 + 4/9 + 4/9 = 1.'],
      ],
      [
        ['दो बिंदुओं से दिक्-अनुपात', 'direction ratio from two points'],
        '(x₂−x₁,y₂−y₁,z₂−z₁)',
        [
          '(1,1,2) से (3,4,6) की दिशा (3−1,4−1,6−2) = (2,3,4) है।',
          'The direction from (1,1,2) to (3,4,6) is (3−1,4−1,6−2) = (2,3,4).',
        ],
      ],
      [
        [
          'शून्येतर दिक्-अनुपातों a, b, c वाली रेखा का कार्तीय समीकरण',
          'Cartesian form of the line in nonzero direction components a,b,c',
        ],
        '(x−x₀)/a=(y−y₀)/b=(z−z₀)/c',
        [
          'बिंदु (1,2,3) और दिशा (2,1,4) से (x−1)/2 = y−2 = (z−3)/4 मिलता है। दिशा का कोई घटक शून्य हो, तो उस अक्ष का निर्देशांक अचर रहता है।',
          'The point (1,2,3) and the direction (2,1,4) give (x−1)/2 = y−2 = (z−3)/4. If a component of the direction is zero, that coordinate stays constant.',
        ],
      ],
      [
        ['स्थिति सदिश a और b वाले दो बिंदुओं से जाने वाली रेखा', 'Line from position vector a,b of two points'],
        'r=a+λ(b−a)',
        ['λ = 0 से पहला बिंदु और λ = 1 से दूसरा बिंदु मिलता है।', 'Here λ = 0 gives the first point and λ = 1 the second.'],
      ],
      [
        ['दिक्-कोसाइनों से दो रेखाओं के बीच के छोटे कोण का cos', 'Cosine of the smaller angle from direction cosines'],
        '|l₁l₂+m₁m₂+n₁n₂|',
        [
          'अक्षों की दिशाओं (1,0,0) और (0,1,0) से cos θ = 0 मिलता है, इसलिए θ = 90°।',
          'The axis directions (1,0,0) and (0,1,0) give cos θ = 0, so θ = 90°.',
        ],
      ],
    ],
  },
  {
    slug: 'line-distances',
    chapter: 11,
    name: ['त्रिविम में दो रेखाओं के बीच की दूरी', 'distance between two lines in space'],
    rule: ['रेखाएँ r=a₁+λb₁ और r=a₂+μb₂ हैं।', 'The lines are r=a₁+λb₁ and r=a₂+μb₂.'],
    tip: [
      'दो असमांतर दिशाओं का सदिश गुणनफल दोनों पर लंब होता है। समांतर रेखाओं की दूरी का सूत्र अलग है।',
      'The cross product of two non-parallel directions is perpendicular to both. Parallel lines have a distance formula of their own.',
    ],
    rows: [
      [
        ['असमांतर रेखाओं के बीच की न्यूनतम दूरी', 'Minimum distance of non-parallel lines'],
        '|(a₂−a₁)·(b₁×b₂)| / |b₁×b₂|',
        [
          'x-अक्ष और (0,0,3) से y-अक्ष के समांतर जाने वाली रेखा के बीच उभयनिष्ठ लंब की लंबाई 3 है।',
          'The x-axis and the line through (0,0,3) parallel to the y-axis have a common perpendicular of length 3.',
        ],
      ],
      [
        ['समान दिशा b वाली समांतर रेखाओं के बीच की दूरी', 'Distance of parallel lines having same direction b'],
        '|(a₂−a₁)×b|/|b|',
        [
          '(0,0,0) और (0,3,4) से x-अक्ष की दिशा में जाने वाली रेखाओं के बीच की दूरी √(9 + 16) = 5 है।',
          'The lines along the x-direction through (0,0,0) and (0,3,4) are √(9 + 16) = 5 apart.',
        ],
      ],
      [
        ['असमांतर रेखाओं के प्रतिच्छेद की शर्त', 'Condition for intersection of non-parallel lines'],
        '(a₂−a₁)·(b₁×b₂)=0',
        [
          'x-अक्ष और y-अक्ष दोनों का आधार बिंदु मूल बिंदु ले सकते हैं। तब a₂−a₁ शून्य सदिश है, इसलिए दूरी 0 है और दोनों मूल बिंदु पर मिलते हैं।',
          'The x-axis and the y-axis can both start from the origin. Then a₂−a₁ is the zero vector, so the distance is 0 and they meet at the origin.',
        ],
      ],
      [
        ['विषमतलीय रेखाओं की पहचान', 'Recognising skew lines'],
        ['न समांतर, न प्रतिच्छेदी', 'neither parallel nor intersecting'],
        [
          'x-अक्ष और z=3 पर y-अक्ष के समांतर रेखा न मिलती हैं और न समांतर हैं, इसलिए वे विषमतलीय हैं।',
          'The x-axis and the line at z=3 parallel to the y-axis neither meet nor run parallel, so they are skew.',
        ],
      ],
    ],
  },
  {
    slug: 'lp-conditions',
    chapter: 12,
    name: ['सुसंगत क्षेत्र और इष्टतम मान', 'Feasible region and optimal value'],
    rule: [
      'व्यवरोधों से बने उभयनिष्ठ क्षेत्र पर Z=ax+by का अधिकतम या न्यूनतम मान खोजें।',
      'Find the maximum or minimum of Z=ax+by on the common region defined by the constraints.',
    ],
    tip: [
      'परिबद्ध और अरिक्त सुसंगत बहुभुज पर इष्टतम मान एक या अधिक शीर्षों पर मिलता है। क्षेत्र अपरिबद्ध हो, तो पहले जाँचें कि उद्देश्य फलन का मान बिना किसी सीमा के बेहतर तो नहीं होता जाता।',
      'On a bounded feasible polygon that is not empty, an optimum lies at one or more vertices. On an unbounded region, first check whether the objective can improve without bound.',
    ],
    alike: [3, 5],
    rows: [
      [
        [
          'उत्पादन की दो मात्राओं x और y के लिए ऋणेतर व्यवरोध',
          'x,y Non-negativity condition if there are two production quantities',
        ],
        ['x≥0 और y≥0', 'x≥0 and y≥0'],
        ['बनाई गई वस्तुओं की संख्या ऋणात्मक नहीं हो सकती।', 'A negative number of items cannot be made.'],
      ],
      [
        [
          'संसाधन की खपत 2x+y हो और अधिक से अधिक 12 इकाइयाँ उपलब्ध हों, तो व्यवरोध',
          'Constraint for resource use 2x+y with at most 12 units available',
        ],
        '2x+y≤12',
        [
          'x = 4 और y = 3 पर 2 × 4 + 3 = 11 इकाइयाँ लगती हैं। यह 12 से अधिक नहीं है, इसलिए व्यवरोध पूरा होता है।',
          'At x = 4 and y = 3 it takes 2 × 4 + 3 = 11 units. That is not more than 12, so the constraint holds.',
        ],
      ],
      [
        ['प्रति इकाई लाभ 3 और 5 हों, तो लाभ का उद्देश्य', 'Profit objective when the unit profits are 3 and 5'],
        ['Z=3x+5y को अधिकतम करें', 'Maximise Z=3x+5y.'],
        [
          'x = 2 और y = 4 पर लाभ Z = 3 × 2 + 5 × 4 = 6 + 20 = 26 है।',
          'At x = 2 and y = 4 the profit is Z = 3 × 2 + 5 × 4 = 6 + 20 = 26.',
        ],
        ['x = 2 और y = 4 पर Z=3x+5y का मान कितना है?', 'What is the value of Z=3x+5y at x = 2 and y = 4?'],
        '26',
      ],
      [
        ['कोई बिंदु सभी व्यवरोधों को पूरा नहीं करता', 'No point satisfies all constraints'],
        ['असुसंगत समस्या', 'An infeasible problem'],
        ['x≥3 और x≤1 एक साथ सही नहीं हो सकते।', 'The constraints x≥3 and x≤1 cannot hold together.'],
      ],
      [
        ['दो आसन्न शीर्षों पर एक ही इष्टतम मान', 'two adjacent vertices have the same optimal value'],
        ['जोड़ने वाला पूरा किनारा भी इष्टतम', 'complete joining edge also optimal'],
        [
          'x+y≤4 पर Z=x+y का अधिकतम मान 4 है, जो (4,0) से (0,4) तक के किनारे के हर बिंदु पर मिलता है।',
          'On x+y≤4 the maximum of Z=x+y is 4, reached at every point of the edge from (4,0) to (0,4).',
        ],
      ],
      [
        ['सुसंगत दिशा में लाभ बिना सीमा के बढ़ सकता है', 'Profit can increase without bound along a feasible direction'],
        ['कोई परिमित अधिकतम मान नहीं है', 'There is no finite maximum.'],
        [
          'केवल x≥0 और y≥0 हों, तो (t,0) पर Z=x+y का मान t है, जो बिना किसी सीमा के बढ़ सकता है।',
          'With only x≥0 and y≥0, Z=x+y has the value t at (t,0), which can grow without bound.',
        ],
      ],
    ],
  },
  {
    slug: 'probability-rules',
    chapter: 13,
    name: ['गुणन नियम, स्वतंत्रता और संपूर्ण प्रायिकता', 'Multiplication, independence and total probability'],
    rule: ['P(A∩B)=P(A)P(B|A), यदि P(A)>0।', 'P(A∩B)=P(A)P(B|A), if P(A)>0 .'],
    tip: [
      'स्वतंत्र घटनाओं में एक के घटित होने से दूसरी की प्रायिकता नहीं बदलती। विभाजन की घटनाएँ परस्पर अपवर्जी होती हैं और उनका सम्मिलन S है।',
      'When one of two independent events occurs, the probability of the other does not change. The events of a partition are mutually exclusive, and their union is S.',
    ],
    rows: [
      [
        'P(A′|B), P(B)>0',
        '1−P(A|B)',
        ['P(A|B) = 0.4 हो, तो P(A′|B) = 1 − 0.4 = 0.6।', 'If P(A|B) = 0.4, then P(A′|B) = 1 − 0.4 = 0.6.'],
      ],
      [
        ['P(A)>0 और P(A∩B)>0 हो, तो P(A∩B∩C)', 'P(A∩B∩C) when P(A)>0 and P(A∩B)>0'],
        'P(A)P(B|A)P(C|A∩B)',
        [
          'P(A) = 1/2, P(B|A) = 2/3 और P(C|A∩B) = 3/4 हों, तो P(A∩B∩C) = 1/2 × 2/3 × 3/4 = 1/4।',
          'If P(A) = 1/2, P(B|A) = 2/3 and P(C|A∩B) = 3/4, then P(A∩B∩C) = 1/2 × 2/3 × 3/4 = 1/4.',
        ],
      ],
      [
        ['A और B के स्वतंत्र होने की शर्त', 'A,B criterion of independence'],
        'P(A∩B)=P(A)P(B)',
        [
          'दो निष्पक्ष सिक्कों के परिणाम स्वतंत्र हैं, इसलिए दोनों पर चित आने की प्रायिकता 1/2 × 1/2 = 1/4 है।',
          'Two fair coins fall independently, so both show heads with probability 1/2 × 1/2 = 1/4.',
        ],
      ],
      [
        ['विभाजन Bᵢ पर A की संपूर्ण प्रायिकता', 'Total probability of A over a partition Bᵢ'],
        'Σᵢ P(Bᵢ)P(A|Bᵢ)',
        [
          'दो स्रोतों में से हर एक की प्रायिकता 1/2 है। उनकी सफलता दरें 0.8 और 0.6 हैं। सफलता की संपूर्ण प्रायिकता 1/2 × 0.8 + 1/2 × 0.6 = 0.7 है।',
          'Two sources have probability 1/2 each. Their success rates are 0.8 and 0.6. The total probability of success is 1/2 × 0.8 + 1/2 × 0.6 = 0.7.',
        ],
      ],
      [
        ['P(Bₖ|A) के लिए बेज़ का सूत्र, P(A)>0', 'Bayes’ formula for P(Bₖ|A), with P(A)>0'],
        'P(Bₖ)P(A|Bₖ) / ΣᵢP(Bᵢ)P(A|Bᵢ)',
        [
          'दो स्रोतों में से हर एक की प्रायिकता 1/2 है। उनकी सफलता दरें 0.8 और 0.6 हैं। सफलता मिली हो, तो उसके पहले स्रोत से आने की प्रायिकता 0.4/0.7 = 4/7 है।',
          'Two sources have probability 1/2 each. Their success rates are 0.8 and 0.6. A success came from the first source with probability 0.4/0.7 = 4/7.',
        ],
      ],
      [
        ['तीन घटनाओं की परस्पर स्वतंत्रता', 'mutual independence of three events'],
        [
          'तीनों युग्मों के गुणन नियम और P(A∩B∩C)=P(A)P(B)P(C)',
          'Multiplication rules of all three pairs and P(A∩B∩C)=P(A)P(B)P(C)',
        ],
        [
          'केवल दो-दो घटनाओं के स्वतंत्र होने से तीनों की परस्पर स्वतंत्रता सिद्ध नहीं होती।',
          'Pairwise independence alone does not prove that all three are mutually independent.',
        ],
      ],
    ],
  },
]
