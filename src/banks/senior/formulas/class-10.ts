import type { Collection } from './collection'
import { standardValues } from './standard-values'

/** The formulas of the chapters, in the order in which they joined the class. */
export const class10Formulas: readonly Collection[] = [
  {
    slug: 'prime-products',
    chapter: 1,
    name: ['अभाज्य गुणनखंडन', 'prime factorization'],
    rule: [
      'अभाज्य गुणनखंडन में म.स.प. के लिए सबसे छोटी और ल.स.प. के लिए सबसे बड़ी घात ली जाती है।',
      'In prime factorization, HCF takes the minimum power and LCM takes the maximum power.',
    ],
    tip: [
      'दोनों संख्याओं को एक ही अभाज्य संख्याओं की घातों के गुणनफल के रूप में लिखें; जो अभाज्य संख्या किसी एक में न आए, वहाँ उसका घातांक 0 है।',
      'Write both numbers as products of powers of the same primes; a prime that is missing from one of them has exponent 0 there.',
    ],
    rows: [
      [
        [
          'दो संख्याओं में p के घातांक m और n हों, तो म.स.प. में p का घातांक',
          'Exponent of p in the HCF when its exponents in the two numbers are m and n',
        ],
        'min(m,n)',
        [
          '72 = 2³ × 3² और 48 = 2⁴ × 3 है। म.स.प. में 2 का घातांक min(3, 4) = 3 है।',
          'We have 72 = 2³ × 3² and 48 = 2⁴ × 3. So the exponent of 2 in the HCF is min(3, 4) = 3.',
        ],
        ['72 और 48 के म.स.प. में 2 का घातांक कितना है?', 'What is the exponent of 2 in the HCF of 72 and 48?'],
        '3',
      ],
      [
        [
          'दो संख्याओं में p के घातांक m और n हों, तो ल.स.प. में p का घातांक',
          'Exponent of p in the LCM when its exponents in the two numbers are m and n',
        ],
        'max(m,n)',
        [
          '72 = 2³ × 3² और 48 = 2⁴ × 3 है। ल.स.प. में 2 का घातांक max(3, 4) = 4 है।',
          'We have 72 = 2³ × 3² and 48 = 2⁴ × 3. So the exponent of 2 in the LCM is max(3, 4) = 4.',
        ],
        ['72 और 48 के ल.स.प. में 2 का घातांक कितना है?', 'What is the exponent of 2 in the LCM of 72 and 48?'],
        '4',
      ],
      [
        ['p अभाज्य और a पूर्णांक हो, तो p ∣ a² से मिलने वाला निष्कर्ष', 'Conclusion from p ∣ a² for primes p and integers a'],
        'p ∣ a',
        [
          '5 अभाज्य है। इसलिए यदि 5 से a² विभाज्य है, तो a भी विभाज्य है। 4 अभाज्य नहीं है: 6² = 36 उससे विभाज्य है, पर 6 नहीं।',
          'The prime 5 divides a whenever it divides a². The number 4 is not a prime: it divides 6² = 36, but not 6.',
        ],
      ],
      [
        ['अभाज्य संख्या p का वर्गमूल', 'Square root of prime p'],
        ['एक अपरिमेय संख्या', 'an irrational number'],
        [
          'मान लें कि √3 = m/n सरलतम रूप में है। तब m² = 3n² है, इसलिए m और n दोनों 3 से विभाज्य हैं। सरलतम रूप में यह असंभव है, इसलिए √3 अपरिमेय है।',
          'Suppose √3 = m/n in lowest terms. Then m² = 3n², so 3 divides both m and n. In lowest terms that is impossible, so √3 is irrational.',
        ],
      ],
      [
        ['धनात्मक पूर्णांकों a और b का ल.स.प.', 'Least Common Multiple of Positive Integers a,b'],
        'ab/HCF(a,b)',
        [
          '12 और 18 का म.स.प. (HCF) 6 है। ल.स.प. = 12 × 18/6 = 216/6 = 36।',
          'The HCF of 12 and 18 is 6. So the LCM = 12 × 18/6 = 216/6 = 36.',
        ],
        ['12 और 18 का ल.स.प. कितना है?', 'What is the LCM of 12 and 18?'],
        '36',
      ],
    ],
  },
  {
    slug: 'vieta',
    chapter: 2,
    name: ['शून्यक, ग्राफ और गुणांक', 'Zeros, Graphs and Coefficients'],
    rule: ['p(α)=0 का अर्थ है कि ग्राफ (α,0) से गुज़रता है।', 'p(α)=0 means that the graph passes through (α,0).'],
    tip: [
      'a सबसे बड़ी घात वाले पद का गुणांक है; शून्यकों के सूत्रों में a ≠ 0 होना चाहिए।',
      'Here a is the leading coefficient, that of the highest power; the formulas for zeros need a ≠ 0.',
    ],
    rows: [
      [
        ['रैखिक बहुपद ax+b का शून्यक', 'Zeros of linear polynomial ax+b'],
        '−b/a',
        ['3x − 12 शून्य हो, तो 3x = 12। इसलिए x = 4।', 'When 3x − 12 is zero, 3x = 12. So x = 4.'],
        ['3x−12 का शून्यक कितना है?', 'What is the zero of 3x−12?'],
        '4',
      ],
      [
        [
          'वह द्विघात बहुपद, जिसमें x² का गुणांक 1, शून्यकों का योग S और गुणनफल P है',
          'Monic quadratic with root sum S and root product P',
        ],
        'x²−Sx+P',
        [
          'शून्यक 2 और 5 हों, तो S = 7 और P = 10 है। बहुपद (x−2)(x−5) = x²−7x+10 है।',
          'The zeros 2 and 5 give S = 7 and P = 10. The polynomial is (x−2)(x−5) = x²−7x+10.',
        ],
      ],
      [
        ['त्रिघात बहुपद ax³+bx²+cx+d के तीनों शून्यकों का योग', 'Sum of three zeros of cubic polynomial ax³+bx²+cx+d'],
        '−b/a',
        [
          'x³−6x²+11x−6 के शून्यक 1, 2 और 3 हैं। उनका योग 6 है, और −b/a = −(−6)/1 भी 6 है।',
          'The zeros of x³−6x²+11x−6 are 1, 2 and 3. They add up to 6, and −b/a = −(−6)/1 is 6 too.',
        ],
        ['x³−6x²+11x−6 के शून्यकों का योग कितना है?', 'What is the sum of the zeros of x³−6x²+11x−6?'],
        '6',
      ],
      [
        ['त्रिघात बहुपद ax³+bx²+cx+d के शून्यकों α, β, γ के लिए αβ+βγ+γα', 'αβ+βγ+γα for the corresponding cubic polynomial'],
        'c/a',
        [
          'शून्यक 1, 2 और 3 हों, तो 1 × 2 + 2 × 3 + 3 × 1 = 2 + 6 + 3 = 11। उनके बहुपद x³−6x²+11x−6 में c/a = 11/1 भी 11 है।',
          'For the zeros 1, 2 and 3 we get 1 × 2 + 2 × 3 + 3 × 1 = 2 + 6 + 3 = 11. In their polynomial x³−6x²+11x−6, c/a = 11/1 is 11 too.',
        ],
        [
          'एक त्रिघात बहुपद के शून्यक 1, 2 और 3 हैं। दो-दो शून्यकों के गुणनफलों का योग कितना है?',
          'The zeros of a cubic polynomial are 1, 2 and 3. What is the sum of their products in pairs?',
        ],
        '11',
      ],
      [
        ['त्रिघात बहुपद ax³+bx²+cx+d के शून्यकों α, β, γ के लिए αβγ', 'αβγ for the corresponding cubic polynomial'],
        '−d/a',
        [
          'x³−6x²+11x−6 में d = −6 है, इसलिए −d/a = −(−6)/1 = 6। शून्यक 1, 2 और 3 का गुणनफल भी 6 है।',
          'The constant term of x³−6x²+11x−6 is d = −6, so −d/a = −(−6)/1 = 6. The product of the zeros 1, 2 and 3 is 6 too.',
        ],
      ],
      [
        [
          'शून्येतर घात n वाले बहुपद के भिन्न वास्तविक शून्यकों की अधिकतम संख्या',
          'Maximum number of distinct real zeros of a polynomial of non-zero degree n',
        ],
        'n',
        [
          'घात 2 के बहुपद का ग्राफ x-अक्ष से अधिक से अधिक 2 बिंदुओं पर मिलता है। इसलिए उसके वास्तविक शून्यक भी 2 से अधिक नहीं होते।',
          'The graph of a polynomial of degree 2 meets the x-axis in at most 2 points. So the polynomial has no more than 2 real zeros.',
        ],
      ],
    ],
  },
  {
    slug: 'system-tests',
    chapter: 3,
    name: ['रेखाओं के युग्म और उनके हल', 'Pairs of lines and their solutions'],
    rule: [
      'a₁x+b₁y+c₁=0 और a₂x+b₂y+c₂=0 के गुणांकों की तुलना करें।',
      'Compare the coefficients in a₁x+b₁y+c₁=0 and a₂x+b₂y+c₂=0.',
    ],
    tip: [
      'अनुपातों की तुलना तभी करें, जब उनके हर शून्य न हों; नहीं तो वज्र-गुणन करके तुलना करें।',
      'Compare ratios only when their denominators are not zero; otherwise compare the cross products.',
    ],
    rows: [
      [
        ['a₁/a₂ ≠ b₁/b₂ होने पर हल', 'Solution if a₁/a₂ ≠ b₁/b₂'],
        ['एक अद्वितीय हल', 'a unique solution'],
        [
          'x+y=4 और x−y=2 में अनुपात 1/1 और 1/(−1) अलग हैं। इन रेखाओं की ढालें अलग हैं और ये केवल (3,1) पर मिलती हैं।',
          'For x+y=4 and x−y=2 the ratios 1/1 and 1/(−1) differ. The lines have different slopes and meet only at (3,1).',
        ],
      ],
      [
        ['a₁/a₂ = b₁/b₂ ≠ c₁/c₂ होने पर हल', 'Solution if a₁/a₂ = b₁/b₂ ≠ c₁/c₂'],
        ['कोई हल नहीं', 'no solution'],
        [
          'x+y=2 और 2x+2y=6 में अनुपात 1/2, 1/2 और 2/6 हैं। ये रेखाएँ समांतर हैं और इनका कोई उभयनिष्ठ बिंदु नहीं है।',
          'For x+y=2 and 2x+2y=6 the ratios are 1/2, 1/2 and 2/6. The lines are parallel and have no point in common.',
        ],
      ],
      [
        ['a₁/a₂ = b₁/b₂ = c₁/c₂ होने पर हल', 'Solution if a₁/a₂ = b₁/b₂ = c₁/c₂'],
        ['अपरिमित रूप से अनेक हल', 'Infinitely many solutions'],
        [
          'x+y=3 और 2x+2y=6 में अनुपात 1/2, 1/2 और 3/6 हैं। दोनों समीकरण एक ही रेखा के हैं, जिसका हर बिंदु एक हल है।',
          'For x+y=3 and 2x+2y=6 the ratios are 1/2, 1/2 and 3/6. Both equations give the same line, and each of its points is a solution.',
        ],
      ],
      [
        ['x+y=7 में y=2x−2 रखने पर x का मान', 'Value of x when y=2x−2 is placed in x+y=7'],
        '3',
        [
          'x + (2x − 2) = 7 से 3x = 9 मिलता है। इसलिए x = 3 और y = 4।',
          'Substituting gives x + (2x − 2) = 7, which means 3x = 9. So x = 3 and y = 4.',
        ],
      ],
    ],
  },
  {
    slug: 'root-tests',
    chapter: 4,
    name: ['द्विघात समीकरणों के मूल और गुणनखंड', 'Classifying and factorising quadratic equations'],
    rule: ['D=b²−4ac मूलों की प्रकृति बताता है।', 'D=b²−4ac determines the nature of the roots.'],
    tip: [
      'a ≠ 0 लें; फिर D का चिह्न देखें या हर रैखिक गुणनखंड को शून्य के बराबर रखें।',
      'Keep a ≠ 0; read the sign of D, or set each linear factor to zero.',
    ],
    rows: [
      [
        ['D > 0 का अर्थ', 'Meaning of D > 0'],
        ['दो भिन्न वास्तविक मूल', 'two different real roots'],
        [
          'x²−5x+6=0 में D = 25 − 24 = 1 है, जो धनात्मक है। मूल 2 और 3 हैं।',
          'In x²−5x+6=0, D = 25 − 24 = 1, which is positive. The roots are 2 and 3.',
        ],
      ],
      [
        ['D = 0 होने पर दोनों बराबर मूलों का मान', 'Value of both equal roots in D = 0'],
        '−b/(2a)',
        [
          'x²−6x+9=0 में D = 36 − 36 = 0 है। दोनों मूल −b/(2a) = 6/2 = 3 हैं।',
          'In x²−6x+9=0, D = 36 − 36 = 0. Both roots are −b/(2a) = 6/2 = 3.',
        ],
      ],
      [
        ['D < 0 का अर्थ', 'Meaning of D < 0'],
        ['कोई वास्तविक मूल नहीं', 'No real roots'],
        [
          'x²+x+1=0 में D = 1 − 4 = −3 है, और √(−3) वास्तविक संख्या नहीं है।',
          'In x²+x+1=0, D = 1 − 4 = −3, and √(−3) is not a real number.',
        ],
      ],
      [
        ['(x−u)(x−v)=0 का हल', 'Solution of (x−u)(x−v)=0'],
        ['x=u अथवा x=v', 'x=u or x=v'],
        [
          '(x−4)(x+2)=0 में कोई एक गुणनखंड शून्य है। इसलिए x = 4 या x = −2।',
          'In (x−4)(x+2)=0 one of the factors is zero. So x = 4 or x = −2.',
        ],
      ],
    ],
  },
  {
    slug: 'ap-forms',
    chapter: 5,
    name: ['समांतर श्रेढ़ी के उपयोगी सूत्र', 'Useful forms for arithmetic progressions'],
    rule: ['d=aₙ₊₁−aₙ और अंतिम पद l हो, तो Sₙ=n(a+l)/2।', 'If d=aₙ₊₁−aₙ and the last term is l then Sₙ=n(a+l)/2.'],
    tip: [
      'पहले जाँचें कि लगातार पदों के सभी अंतर बराबर हैं।',
      'First check that all differences of consecutive terms are the same.',
    ],
    rows: [
      [
        ['सार्व अंतर d', 'common difference d'],
        'aₖ₊₁−aₖ',
        [
          '7, 11, 15 का सार्व अंतर 11 − 7 = 15 − 11 = 4 है।',
          'The common difference of 7, 11, 15 is 11 − 7 = 15 − 11 = 4.',
        ],
        [
          'समांतर श्रेढ़ी 7, 11, 15 का सार्व अंतर कितना है?',
          'What is the common difference of the arithmetic progression 7, 11, 15?',
        ],
        '4',
      ],
      [
        ['पहले और अंतिम पद से n पदों का योग', 'Sum from first and last term'],
        'n(a+l)/2',
        [
          'पहली दस धनात्मक सम संख्याएँ 2 से 20 तक हैं। योग = 10 × (2 + 20)/2 = 110।',
          'The first ten positive even numbers run from 2 to 20. Their sum = 10 × (2 + 20)/2 = 110.',
        ],
        ['पहली दस धनात्मक सम संख्याओं का योग कितना है?', 'What is the sum of the first ten positive even numbers?'],
        '110',
      ],
      [
        [
          'पहला पद a, अंतिम पद l और सार्व अंतर d ≠ 0 हो, तो पदों की संख्या',
          'Number of terms given first term a, last term l and common difference d ≠ 0',
        ],
        '1+(l−a)/d',
        [
          '5, 8, …, 26 में a = 5, l = 26 और d = 3 है। पदों की संख्या 1 + (26 − 5)/3 = 1 + 21/3 = 8 है।',
          'In 5, 8, …, 26 we have a = 5, l = 26 and d = 3. The number of terms is 1 + (26 − 5)/3 = 1 + 21/3 = 8.',
        ],
        ['समांतर श्रेढ़ी 5, 8, …, 26 में कितने पद हैं?', 'How many terms are there in the arithmetic progression 5, 8, …, 26?'],
        '8',
      ],
      [
        ['a और c का समांतर माध्य', 'Arithmetic mean between a,c'],
        '(a+c)/2',
        [
          '4 और 10 का समांतर माध्य (4 + 10)/2 = 7 है, और 7 − 4 = 10 − 7 = 3।',
          'The arithmetic mean of 4 and 10 is (4 + 10)/2 = 7, and 7 − 4 = 10 − 7 = 3.',
        ],
        ['4 और 10 का समांतर माध्य कितना है?', 'What is the arithmetic mean of 4 and 10?'],
        '7',
      ],
    ],
  },
  {
    slug: 'triangle-tests',
    chapter: 6,
    name: ['समानुपात और समरूपता', 'Proportion and similarity'],
    rule: [
      'DE ∥ BC ⇒ AD/DB = AE/EC, जहाँ D भुजा AB पर और E भुजा AC पर है।',
      'DE ∥ BC ⇒ AD/DB = AE/EC, where D and E are on AB and AC respectively.',
    ],
    tip: [
      'संगत शीर्षों को एक ही क्रम में रखें; SAS के लिए बराबर कोण समानुपाती भुजाओं के बीच का होना चाहिए।',
      'Keep corresponding vertices in the same order; SAS needs the angle between the proportional sides.',
    ],
    rows: [
      [
        ['आधारभूत समानुपातिकता प्रमेय में AD/DB के बराबर अनुपात', 'Ratio equal to AD/DB in the basic proportionality theorem'],
        'AE/EC',
        [
          'AD = 6, DB = 3 और AE = 8 हों, तो 8/EC = 6/3 = 2। इसलिए EC = 8/2 = 4।',
          'With AD = 6, DB = 3 and AE = 8 we get 8/EC = 6/3 = 2. So EC = 8/2 = 4.',
        ],
        [
          'त्रिभुज ABC में D भुजा AB पर, E भुजा AC पर और DE ∥ BC है। AD = 6, DB = 3 और AE = 8 हों, तो EC कितना है?',
          'In triangle ABC, D lies on AB, E lies on AC and DE ∥ BC. If AD = 6, DB = 3 and AE = 8, how long is EC?',
        ],
        '4',
      ],
      [
        ['AD/DB = AE/EC से मिलने वाला विलोम निष्कर्ष', 'Converse conclusion of AD/DB = AE/EC'],
        'DE ∥ BC',
        [
          'AD/DB = 6/3 और AE/EC = 8/4 हों, तो दोनों अनुपात 2 हैं। इसलिए DE ∥ BC।',
          'If AD/DB = 6/3 and AE/EC = 8/4, both ratios are 2. So DE ∥ BC.',
        ],
      ],
      [
        ['संगत कोणों के दो युग्म बराबर हों', 'two pairs of corresponding angles equal'],
        ['AA समरूपता', 'AA similarity'],
        [
          'दोनों त्रिभुजों में 45° और 65° के कोण हैं, इसलिए तीसरा कोण भी दोनों में 70° है।',
          'Both triangles have angles of 45° and 65°, so the third angle is 70° in both.',
        ],
      ],
      [
        ['तीनों संगत भुजाएँ समानुपाती हों', 'three corresponding sides proportional'],
        ['SSS समरूपता', 'SSS similarity'],
        [
          'भुजाएँ 3, 4, 5 और 6, 8, 10 हों, तो 6/3 = 8/4 = 10/5 = 2 है।',
          'With the sides 3, 4, 5 and 6, 8, 10 we have 6/3 = 8/4 = 10/5 = 2.',
        ],
      ],
      [
        [
          'दो संगत भुजाएँ समानुपाती हों और उनके बीच का कोण बराबर हो',
          'Two corresponding sides are proportional and the angle between them is equal.',
        ],
        ['SAS समरूपता', 'SAS similarity'],
        [
          '5 : 10 = 7 : 14 है, और दोनों त्रिभुजों में इन भुजाओं के बीच का कोण 40° है।',
          'We have 5 : 10 = 7 : 14, and the angle between these sides is 40° in both triangles.',
        ],
      ],
    ],
  },
  {
    slug: 'coordinates-more',
    chapter: 7,
    name: ['मध्य-बिंदु और रेखाखंड का विभाजन', 'Midpoints and division of a segment'],
    rule: [
      'AP:PB=m:n हो, तो P=( (mx₂+nx₁)/(m+n), (my₂+ny₁)/(m+n) )।',
      'P=( (mx₂+nx₁)/(m+n), (my₂+ny₁)/(m+n) ) when AP:PB=m:n.',
    ],
    tip: [
      'm = n हो, तो P का हर निर्देशांक दोनों सिरों के संगत निर्देशांकों का औसत है।',
      'With m = n, each coordinate of P is the average of those of the two ends.',
    ],
    rows: [
      [
        ['मध्य-बिंदु का x-निर्देशांक', 'x-coordinate of the midpoint'],
        '(x₁+x₂)/2',
        [
          'A(−2,3) और B(8,7) के मध्य-बिंदु का x-निर्देशांक (−2 + 8)/2 = 6/2 = 3 है।',
          'For A(−2,3) and B(8,7) the midpoint has x = (−2 + 8)/2 = 6/2 = 3.',
        ],
        [
          'A(−2,3) और B(8,7) के मध्य-बिंदु का x-निर्देशांक कितना है?',
          'What is the x-coordinate of the midpoint of A(−2,3) and B(8,7)?',
        ],
        '3',
      ],
      [
        ['मध्य-बिंदु का y-निर्देशांक', 'y-coordinate of the midpoint'],
        '(y₁+y₂)/2',
        [
          'A(−2,3) और B(8,7) के मध्य-बिंदु का y-निर्देशांक (3 + 7)/2 = 10/2 = 5 है।',
          'For A(−2,3) and B(8,7) the midpoint has y = (3 + 7)/2 = 10/2 = 5.',
        ],
        [
          'A(−2,3) और B(8,7) के मध्य-बिंदु का y-निर्देशांक कितना है?',
          'What is the y-coordinate of the midpoint of A(−2,3) and B(8,7)?',
        ],
        '5',
      ],
      [
        [
          'AB को AP:PB=m:n में आंतरिक रूप से विभाजित करने वाले बिंदु P का y-निर्देशांक',
          'y-coordinate of P dividing AB internally in the ratio AP:PB=m:n',
        ],
        '(my₂+ny₁)/(m+n)',
        [
          'A(1,2), B(7,8) और m:n = 1:2 हो, तो P का y-निर्देशांक (1 × 8 + 2 × 2)/(1 + 2) = (8 + 4)/3 = 4 है।',
          'For A(1,2), B(7,8) and m:n = 1:2 the point P has y = (1 × 8 + 2 × 2)/(1 + 2) = (8 + 4)/3 = 4.',
        ],
        [
          'A(1,2) और B(7,8) को जोड़ने वाले रेखाखंड पर बिंदु P है और AP:PB = 1:2 है। P का y-निर्देशांक कितना है?',
          'Point P lies between A(1,2) and B(7,8) with AP:PB = 1:2. What is the y-coordinate of P?',
        ],
        '4',
      ],
      [
        ['मूल बिंदु से P(x,y) की दूरी', 'Distance of P(x,y) from the origin'],
        '√(x²+y²)',
        [
          'मूल बिंदु से (−6,8) की दूरी √(36 + 64) = √100 = 10 है।',
          'The distance of (−6,8) from the origin is √(36 + 64) = √100 = 10.',
        ],
        ['मूल बिंदु से (−6,8) की दूरी कितनी है?', 'What is the distance of (−6,8) from the origin?'],
        '10',
      ],
    ],
  },
  ...standardValues,
  {
    slug: 'trig-laws',
    chapter: 8,
    name: ['व्युत्क्रम संबंध और सर्वसमिकाएँ', 'Reciprocal relationships and identities'],
    rule: ['tan θ=sin θ/cos θ, cot θ=cos θ/sin θ।', 'tan θ=sin θ/cos θ, cot θ=cos θ/sin θ.'],
    tip: [
      'हर सूत्र उन्हीं कोणों पर लगाएँ, जहाँ उसके सभी अनुपात परिभाषित हैं।',
      'Use each formula only at angles where all its ratios are defined.',
    ],
    rows: [
      ['sec θ', '1/cos θ', ['cos θ = 4/5 हो, तो sec θ = 5/4।', 'If cos θ = 4/5, then sec θ = 5/4.']],
      ['cosec θ', '1/sin θ', ['sin θ = 3/5 हो, तो cosec θ = 5/3।', 'If sin θ = 3/5, then cosec θ = 5/3.']],
      [
        ['cot θ (tan θ ≠ 0 और दोनों परिभाषित)', 'cot θ (tan θ ≠ 0 and both defined)'],
        '1/tan θ',
        ['tan θ = 3/4 हो, तो cot θ = 4/3।', 'If tan θ = 3/4, then cot θ = 4/3.'],
      ],
      [
        '1+tan²θ',
        'sec²θ',
        ['tan θ = 3/4 हो, तो sec²θ = 1 + 9/16 = 25/16।', 'If tan θ = 3/4, then sec²θ = 1 + 9/16 = 25/16.'],
      ],
      [
        '1+cot²θ',
        'cosec²θ',
        ['cot θ = 4/3 हो, तो cosec²θ = 1 + 16/9 = 25/9।', 'If cot θ = 4/3, then cosec²θ = 1 + 16/9 = 25/9.'],
      ],
      [
        '1−sin²θ',
        'cos²θ',
        ['sin θ = 3/5 हो, तो cos²θ = 1 − 9/25 = 16/25।', 'If sin θ = 3/5, then cos²θ = 1 − 9/25 = 16/25.'],
      ],
    ],
  },
  {
    slug: 'height-distance',
    chapter: 9,
    name: ['दृष्टि रेखा और अवनमन कोण', 'Line of sight and depression'],
    rule: ['आँख के स्तर से ऊँचाई का अंतर Δh=d tan θ।', 'Height difference from eye level Δh=d tan θ.'],
    tip: [
      'd क्षैतिज दूरी और L दृष्टि रेखा की लंबाई है। क्षैतिज रेखाएँ समांतर हैं, इसलिए अवनमन कोण संगत उन्नयन कोण के बराबर है।',
      'Here d is the horizontal distance and L the length of the line of sight. The horizontals are parallel, so the angle of depression equals the corresponding angle of elevation.',
    ],
    rows: [
      [
        ['ऊँचाई के अंतर Δh और उन्नयन कोण से क्षैतिज दूरी', 'Horizontal distance from height difference Δh'],
        'Δh/tan θ',
        [
          'Δh = 16 मीटर और θ = 45° हों, तो tan θ = 1 है। क्षैतिज दूरी 16/1 = 16 मीटर है।',
          'If Δh = 16 metres and θ = 45°, then tan θ = 1. So the horizontal distance is 16/1 = 16 metres.',
        ],
        [
          'ऊँचाई का अंतर Δh = 16 मीटर और उन्नयन कोण 45° है। क्षैतिज दूरी कितने मीटर है?',
          'The height difference is Δh = 16 metres and the angle of elevation is 45°. How many metres is the horizontal distance?',
        ],
        '16',
      ],
      [
        ['दृष्टि रेखा की लंबाई L और उन्नयन कोण से ऊँचाई का अंतर', 'Elevation difference from L and angle of elevation'],
        'L sin θ',
        [
          'L = 20 मीटर और θ = 30° हों, तो sin θ = 1/2 है। ऊँचाई का अंतर 20 × 1/2 = 10 मीटर है।',
          'If L = 20 metres and θ = 30°, then sin θ = 1/2. So the height difference is 20 × 1/2 = 10 metres.',
        ],
        [
          'दृष्टि रेखा की लंबाई L = 20 मीटर और उन्नयन कोण θ = 30° है। ऊँचाई का अंतर कितने मीटर है?',
          'The line of sight is L = 20 metres long and the angle of elevation is θ = 30°. How many metres is the height difference?',
        ],
        '10',
      ],
      [
        ['दृष्टि रेखा की लंबाई L और उन्नयन कोण से क्षैतिज दूरी', 'Horizontal distance from L and elevation angle'],
        'L cos θ',
        [
          'L = 18 मीटर और θ = 60° हों, तो cos θ = 1/2 है। क्षैतिज दूरी 18 × 1/2 = 9 मीटर है।',
          'If L = 18 metres and θ = 60°, then cos θ = 1/2. So the horizontal distance is 18 × 1/2 = 9 metres.',
        ],
        [
          'दृष्टि रेखा की लंबाई L = 18 मीटर और उन्नयन कोण θ = 60° है। क्षैतिज दूरी कितने मीटर है?',
          'The line of sight is L = 18 metres long and the angle of elevation is θ = 60°. How many metres is the horizontal distance?',
        ],
        '9',
      ],
      [
        [
          'ऊपर से अवनमन कोण 35° हो, तो नीचे से संगत उन्नयन कोण',
          'Angle of elevation from below when the corresponding angle of depression is 35°',
        ],
        '35°',
        [
          'दृष्टि रेखा दो समांतर क्षैतिज रेखाओं को काटती है। एकांतर कोण बराबर होते हैं, इसलिए दोनों 35° के हैं।',
          'The line of sight cuts two parallel horizontals. Alternate angles are equal, so both are 35°.',
        ],
      ],
    ],
  },
  {
    slug: 'tangent-length',
    chapter: 10,
    name: ['स्पर्श बिंदु पर समकोण', 'right angle at point of contact'],
    rule: ['स्पर्श बिंदु T पर OT ⟂ PT और PT=√(OP²−r²)।', 'OT ⟂ PT and PT=√(OP²−r²) at the tangent points T.'],
    tip: [
      'बाहर के बिंदु से वृत्त पर दो स्पर्श रेखाएँ खिंचती हैं, वृत्त पर स्थित बिंदु से एक और अंदर के बिंदु से एक भी नहीं।',
      'There are two tangents from a point outside the circle, one from a point on it and none from a point inside.',
    ],
    rows: [
      [
        ['बाह्य बिंदु P से स्पर्श रेखा की लंबाई PT', 'Tangent segment PT from external point P'],
        '√(OP²−r²)',
        [
          'OP = 13 और r = 5 हों, तो PT = √(169 − 25) = √144 = 12।',
          'If OP = 13 and r = 5, then PT = √(169 − 25) = √144 = 12.',
        ],
        [
          'केंद्र O वाले वृत्त की त्रिज्या r = 5 है। P से खींची गई स्पर्श रेखा उसे T पर स्पर्श करती है और OP = 13 है। PT कितना है?',
          'A circle with centre O has the radius r = 5. A tangent from P touches it at T, and OP = 13. How long is PT?',
        ],
        '12',
      ],
      [
        ['त्रिज्या OT और स्पर्श रेखा PT के बीच का कोण', 'Angle between OT and PT'],
        '90°',
        [
          'स्पर्श रेखा स्पर्श बिंदु से जाने वाली त्रिज्या पर लंब होती है, इसलिए कोण 90° है।',
          'A tangent is perpendicular to the radius at the point of contact, so the angle is 90°.',
        ],
      ],
      [
        [
          'बाह्य बिंदु P से वृत्त पर खींची जा सकने वाली स्पर्श रेखाओं की संख्या',
          'Number of distinct tangents from an external point P',
        ],
        '2',
        [
          'P से वृत्त के दोनों ओर एक-एक स्पर्श रेखा खिंचती है: PA और PB। कुल 2 स्पर्श रेखाएँ हैं।',
          'From P there is one tangent on either side of the circle: PA and PB. That makes 2 tangents.',
        ],
      ],
      [
        ['वृत्त के अंदर के बिंदु से खींची जा सकने वाली स्पर्श रेखाओं की संख्या', 'Number of tangents from a point inside the circle'],
        '0',
        [
          'ऐसे बिंदु से जाने वाली हर रेखा वृत्त को दो बिंदुओं पर काटती है। इसलिए स्पर्श रेखाओं की संख्या 0 है।',
          'Every line through such a point cuts the circle at two points. So the number of tangents is 0.',
        ],
      ],
      [
        [
          'वृत्त पर स्थित बिंदु से खींची जा सकने वाली स्पर्श रेखाओं की संख्या',
          'Number of distinct tangents from a point on the circle',
        ],
        '1',
        [
          'स्पर्श रेखा स्पर्श बिंदु से जाने वाली त्रिज्या पर लंब होती है। उस बिंदु से ऐसी केवल 1 रेखा जाती है।',
          'A tangent is perpendicular to the radius at the point of contact. Only 1 such line passes through the point.',
        ],
      ],
    ],
  },
  {
    slug: 'circle-parts',
    chapter: 11,
    name: ['वृत्त, चाप और वृत्तखंड', 'Circles, arcs and segments'],
    rule: [
      'लघु वृत्तखंड = लघु त्रिज्यखंड − केंद्र पर बना त्रिभुज।',
      'Area of minor segment = area of minor sector − area of the triangle formed by its two radii.',
    ],
    tip: [
      'θ को डिग्री में लें; लघु वृत्तखंड के लिए 0° < θ ≤ 180° होता है।',
      'Measure θ in degrees; for a minor segment 0° < θ ≤ 180°.',
    ],
    rows: [
      [
        ['पूरे वृत्त की परिधि', 'circumference of whole circle'],
        '2πr',
        ['r = 7 सेमी हो, तो परिधि 2π × 7 = 14π सेमी है।', 'With r = 7 cm the circumference is 2π × 7 = 14π cm.'],
      ],
      [
        ['पूरे वृत्त का क्षेत्रफल', 'area of whole circle'],
        'πr²',
        ['r = 7 सेमी हो, तो क्षेत्रफल π × 7² = 49π सेमी² है।', 'With r = 7 cm the area is π × 7² = 49π cm².'],
      ],
      [
        ['चाप की लंबाई L हो, तो त्रिज्यखंड का परिमाप', 'Perimeter of sector, arc length L'],
        '2r+L',
        [
          'r = 6 और L = 3π हों, तो परिमाप 2 × 6 + 3π = 12 + 3π है।',
          'With r = 6 and L = 3π the perimeter is 2 × 6 + 3π = 12 + 3π.',
        ],
      ],
      [
        [
          'केंद्र पर θ कोण बनाने वाली जीवा से कटे लघु वृत्तखंड का क्षेत्रफल',
          'Area of the minor segment cut off by a chord subtending central angle θ',
        ],
        'πr²θ/360 − ½r²sin θ',
        [
          'r = 2 और θ = 90° हों, तो त्रिज्यखंड का क्षेत्रफल π और त्रिभुज का 2 है। इसलिए वृत्तखंड का क्षेत्रफल π − 2 है।',
          'With r = 2 and θ = 90° the area of the sector is π and that of the triangle is 2. So the area of the segment is π − 2.',
        ],
      ],
      [
        [
          'लघु वृत्तखंड का क्षेत्रफल A हो, तो दीर्घ वृत्तखंड का क्षेत्रफल',
          'Area of the major segment when the minor segment has area A',
        ],
        'πr²−A',
        [
          'वृत्त का क्षेत्रफल 20 और लघु वृत्तखंड का 3 हो, तो दीर्घ वृत्तखंड का क्षेत्रफल 20 − 3 = 17 है।',
          'If the area of the circle is 20 and that of the minor segment is 3, the major segment has the area 20 − 3 = 17.',
        ],
        [
          'एक वृत्त का क्षेत्रफल 20 वर्ग इकाई और उसके लघु वृत्तखंड का क्षेत्रफल 3 वर्ग इकाई है। दीर्घ वृत्तखंड का क्षेत्रफल कितनी वर्ग इकाई है?',
          'The area of a circle is 20 square units and that of its minor segment is 3 square units. How many square units is the area of the major segment?',
        ],
        '17',
      ],
    ],
  },
  {
    slug: 'solid-surfaces',
    chapter: 12,
    name: ['ठोसों का पृष्ठीय क्षेत्रफल', 'surface area of solids'],
    rule: ['जुड़े हुए ठोस के खुले भागों के क्षेत्रफल जोड़ें।', 'Add the area of the exposed parts of the joint solid.'],
    tip: [
      'r त्रिज्या, h ऊँचाई और l शंकु की तिर्यक ऊँचाई है; घनाभ की लंबाई L और चौड़ाई b है।',
      'Here r is the radius, h the height and l the slant height of the cone; L and b are the length and breadth of the cuboid.',
    ],
    rows: [
      [
        ['भुजा a वाले घन का कुल पृष्ठीय क्षेत्रफल', 'Total surface area of cube (side a)'],
        '6a²',
        ['a = 3 हो, तो क्षेत्रफल 6 × 3² = 6 × 9 = 54 है।', 'With a = 3 the area is 6 × 3² = 6 × 9 = 54.'],
        [
          'एक घन की भुजा 3 इकाई है। उसका कुल पृष्ठीय क्षेत्रफल कितनी वर्ग इकाई है?',
          'A cube has sides of 3 units. How many square units is its total surface area?',
        ],
        '54',
      ],
      [
        ['घनाभ का कुल पृष्ठीय क्षेत्रफल', 'total surface area of cuboid'],
        '2(Lb+bh+hL)',
        [
          'L = 2, b = 3 और h = 4 हों, तो क्षेत्रफल 2 × (6 + 12 + 8) = 52 है।',
          'With L = 2, b = 3 and h = 4 the area is 2 × (6 + 12 + 8) = 52.',
        ],
      ],
      [
        ['बेलन का वक्र पृष्ठीय क्षेत्रफल', 'curved surface of a cylinder'],
        '2πrh',
        [
          'वक्र पृष्ठ को खोलने पर 2πr लंबा और h चौड़ा आयत मिलता है। r = 3 और h = 4 हों, तो क्षेत्रफल 2π × 3 × 4 = 24π है।',
          'Unrolled, the surface is a rectangle of 2πr by h. With r = 3 and h = 4 its area is 2π × 3 × 4 = 24π.',
        ],
      ],
      [
        ['बंद बेलन का कुल पृष्ठीय क्षेत्रफल', 'total surface area of closed cylinder'],
        '2πr(h+r)',
        [
          'r = 3 और h = 4 हों, तो वक्र पृष्ठ का क्षेत्रफल 24π और दोनों आधारों का 18π है। कुल क्षेत्रफल 24π + 18π = 42π है।',
          'With r = 3 and h = 4 the curved surface is 24π and the two bases together are 18π. The total is 24π + 18π = 42π.',
        ],
      ],
      [
        ['शंकु का वक्र पृष्ठीय क्षेत्रफल', 'curved surface of a cone'],
        'πrl',
        [
          'r = 3 और h = 4 हों, तो l = √(9 + 16) = 5 है। क्षेत्रफल π × 3 × 5 = 15π है।',
          'With r = 3 and h = 4 we get l = √(9 + 16) = 5. The area is π × 3 × 5 = 15π.',
        ],
      ],
      [
        ['शंकु का कुल पृष्ठीय क्षेत्रफल', 'total surface of cone'],
        'πr(l+r)',
        [
          'r = 3 और l = 5 हों, तो वक्र पृष्ठ का क्षेत्रफल 15π और आधार का 9π है। कुल क्षेत्रफल 15π + 9π = 24π है।',
          'With r = 3 and l = 5 the curved surface is 15π and the base is 9π. The total is 15π + 9π = 24π.',
        ],
      ],
      [
        ['गोले का पृष्ठीय क्षेत्रफल', 'surface of sphere'],
        '4πr²',
        ['r = 2 हो, तो क्षेत्रफल 4π × 2² = 16π है।', 'With r = 2 the area is 4π × 2² = 16π.'],
      ],
      [
        ['अर्धगोले का वक्र पृष्ठीय क्षेत्रफल', 'curved surface of hemisphere'],
        '2πr²',
        [
          'r = 2 वाले गोले का पृष्ठीय क्षेत्रफल 16π है। अर्धगोले का वक्र पृष्ठ उसका आधा, यानी 8π है।',
          'The surface of a sphere with r = 2 is 16π. The curved surface of the hemisphere is half of it, which is 8π.',
        ],
      ],
      [
        ['अर्धगोले का कुल पृष्ठीय क्षेत्रफल (आधार सहित)', 'Total surface area of hemisphere (including base)'],
        '3πr²',
        [
          'r = 2 हो, तो वक्र पृष्ठ का क्षेत्रफल 8π और आधार का 4π है। कुल क्षेत्रफल 8π + 4π = 12π है।',
          'With r = 2 the curved surface is 8π and the base is 4π. The total is 8π + 4π = 12π.',
        ],
      ],
      [
        [
          'दो ठोसों को A क्षेत्रफल वाले पूरे सर्वांगसम फलकों पर जोड़ने के बाद खुला पृष्ठीय क्षेत्रफल',
          'Exposed area after joining two solids along identical complete faces, each of area A',
        ],
        'S₁+S₂−2A',
        [
          'दो घनों में से हर एक का पृष्ठीय क्षेत्रफल 24 है। उन्हें 4 क्षेत्रफल वाले फलक पर जोड़ें, तो खुला क्षेत्रफल 24 + 24 − 2 × 4 = 40 है।',
          'Two cubes have a surface of 24 each. When they are joined on a face of area 4, the exposed area is 24 + 24 − 2 × 4 = 40.',
        ],
      ],
    ],
  },
  {
    slug: 'solid-volumes',
    chapter: 12,
    name: ['ठोसों का आयतन', 'volumes of solids'],
    rule: [
      'जुड़े हुए ठोसों के आयतन जोड़ें और निकाले गए खोखले भाग का आयतन घटाएँ।',
      'Add the volumes of the combined solids and subtract the volume of the cavity removed.',
    ],
    tip: [
      'सभी लंबाइयाँ एक ही इकाई में लें; आयतन घन इकाई में आता है।',
      'Use one unit for all lengths; volumes come in cubic units.',
    ],
    rows: [
      [
        ['घन का आयतन', 'volume of cube'],
        'a³',
        ['a = 4 हो, तो आयतन 4³ = 4 × 4 × 4 = 64 है।', 'With a = 4 the volume is 4³ = 4 × 4 × 4 = 64.'],
        [
          'एक घन की भुजा 4 इकाई है। उसका आयतन कितनी घन इकाई है?',
          'A cube has sides of 4 units. How many cubic units is its volume?',
        ],
        '64',
      ],
      [
        ['घनाभ का आयतन', 'volume of cuboid'],
        'Lbh',
        [
          'L = 2, b = 3 और h = 5 हों, तो आयतन 2 × 3 × 5 = 30 घन इकाई है।',
          'With L = 2, b = 3 and h = 5 the volume is 2 × 3 × 5 = 30 cubic units.',
        ],
        [
          'एक घनाभ की लंबाई 2 इकाई, चौड़ाई 3 इकाई और ऊँचाई 5 इकाई है। उसका आयतन कितनी घन इकाई है?',
          'A cuboid is 2 units long, 3 units wide and 5 units high. How many cubic units is its volume?',
        ],
        '30',
      ],
      [
        ['बेलन का आयतन', 'volume of cylinder'],
        'πr²h',
        [
          'r = 3 और h = 4 हों, तो आयतन π × 9 × 4 = 36π घन इकाई है।',
          'With r = 3 and h = 4 the volume is π × 9 × 4 = 36π cubic units.',
        ],
      ],
      [
        ['शंकु का आयतन', 'volume of cone'],
        'πr²h/3',
        [
          'शंकु का आयतन समान आधार और ऊँचाई वाले बेलन का एक-तिहाई होता है। r = 3 और h = 4 हों, तो वह 36π/3 = 12π है।',
          'A cone has a third of the volume of the cylinder with the same base and height. With r = 3 and h = 4 that is 36π/3 = 12π.',
        ],
      ],
      [
        ['गोले का आयतन', 'volume of sphere'],
        '4πr³/3',
        ['r = 3 हो, तो आयतन (4/3)π × 27 = 36π है।', 'With r = 3 the volume is (4/3)π × 27 = 36π.'],
      ],
      [
        ['अर्धगोले का आयतन', 'volume of hemisphere'],
        '2πr³/3',
        [
          'r = 3 वाले गोले का आयतन 36π है। अर्धगोले का आयतन उसका आधा, यानी 18π है।',
          'The volume of a sphere with r = 3 is 36π. The volume of the hemisphere is half of it, which is 18π.',
        ],
      ],
      [
        [
          'बाहरी आयतन V और निकाले गए खोखले भाग का आयतन W हो, तो बचे हुए पदार्थ का आयतन',
          'If the external volume is V and the cavity taken out is W, then the remaining substance is',
        ],
        'V−W',
        [
          'V = 100 घन सेमी और W = 23 घन सेमी हों, तो 100 − 23 = 77 घन सेमी बचता है।',
          'With V = 100 cubic cm and W = 23 cubic cm, 100 − 23 = 77 cubic cm are left.',
        ],
        [
          'एक ठोस का आयतन 100 घन सेमी है। उसमें से 23 घन सेमी निकाल दिया गया। कितने घन सेमी बचा?',
          'A solid has a volume of 100 cubic cm. After 23 cubic cm are removed, how many cubic cm are left?',
        ],
        '77',
      ],
    ],
  },
  {
    slug: 'stats-methods',
    chapter: 13,
    name: ['बहुलक और माध्य की विधियाँ', 'Mode and Mean Methods'],
    rule: ['बहुलक = l + [(f₁−f₀)/(2f₁−f₀−f₂)]h।', 'Mode = l + [(f₁−f₀)/(2f₁−f₀−f₂)]h.'],
    tip: [
      'f₁ बहुलक वर्ग की बारंबारता है, f₀ उससे ठीक पहले वाले वर्ग की और f₂ ठीक बाद वाले वर्ग की। h वर्ग माप, l बहुलक वर्ग की निम्न सीमा और N = Σfᵢ है।',
      'Here f₁ is the frequency of the modal class, f₀ that of the class before it and f₂ that of the class after it. The class width is h, the lower boundary of the modal class is l and N = Σfᵢ.',
    ],
    rows: [
      [
        ['वर्ग चिह्न (वर्ग का मध्य-बिंदु)', 'Class mark (class midpoint)'],
        ['(निम्न सीमा + उपरि सीमा)/2', '(Lower limit + Upper limit )/2'],
        ['10–20 का मध्य-बिंदु (10 + 20)/2 = 15 है।', 'The midpoint of 10–20 is (10 + 20)/2 = 15.'],
        ['वर्ग 10–20 का वर्ग चिह्न कितना है?', 'What is the class mark of 10–20?'],
        '15',
      ],
      [
        ['कल्पित माध्य a से माध्य, dᵢ=xᵢ−a', 'Mean from assumed mean a, d ᵢ =x ᵢ −a'],
        'a + Σ(fᵢdᵢ)/N',
        [
          'a = 40, Σfd = 30 और N = 10 हों, तो माध्य 40 + 30/10 = 43 है।',
          'With a = 40, Σfd = 30 and N = 10 the mean is 40 + 30/10 = 43.',
        ],
        [
          'कल्पित माध्य a = 40, Σfd = 30 और N = 10 है। माध्य कितना है?',
          'The assumed mean is a = 40, Σfd = 30 and N = 10. What is the mean?',
        ],
        '43',
      ],
      [
        ['पग-विचलन विधि से माध्य, जहाँ uᵢ=(xᵢ−a)/h', 'Mean by step deviation, where uᵢ=(xᵢ−a)/h'],
        'a + hΣ(fᵢuᵢ)/N',
        [
          'a = 30, h = 5, Σfu = 8 और N = 10 हों, तो माध्य 30 + 5 × 8/10 = 34 है।',
          'With a = 30, h = 5, Σfu = 8 and N = 10 the mean is 30 + 5 × 8/10 = 34.',
        ],
      ],
      [
        ['वर्गीकृत सतत बारंबारता बंटन का बहुलक', 'Mode of a grouped continuous frequency distribution'],
        'l+h(f₁−f₀)/(2f₁−f₀−f₂)',
        [
          'l = 20, h = 10, f₀ = 5, f₁ = 10 और f₂ = 5 हों, तो f₁−f₀ = 5 और 2f₁−f₀−f₂ = 10 है। बहुलक 20 + 10 × 5/10 = 25 है।',
          'With l = 20, h = 10, f₀ = 5, f₁ = 10 and f₂ = 5 we get f₁−f₀ = 5 and 2f₁−f₀−f₂ = 10. So the mode is 20 + 10 × 5/10 = 25.',
        ],
        [
          'वर्गीकृत आँकड़ों में l = 20, h = 10, f₀ = 5, f₁ = 10 और f₂ = 5 है। बहुलक कितना है?',
          'For some grouped data l = 20, h = 10, f₀ = 5, f₁ = 10 and f₂ = 5. What is the mode?',
        ],
        '25',
      ],
      [
        ['मध्यम रूप से असममित आँकड़ों के लिए आनुभविक संबंध', 'Empirical estimation in data with moderate skewness'],
        ['बहुलक ≈ 3 माध्यक − 2 माध्य', 'Mode ≈ 3 Median − 2 Mean'],
        [
          'माध्यक 20 और माध्य 19 हो, तो बहुलक लगभग 3 × 20 − 2 × 19 = 60 − 38 = 22 है। यह अनुमान है, सर्वसमिका नहीं।',
          'With the median 20 and the mean 19, the mode is about 3 × 20 − 2 × 19 = 60 − 38 = 22. This is an estimate, not an identity.',
        ],
      ],
    ],
  },
  {
    slug: 'event-basics',
    chapter: 14,
    name: ['पूरक, निश्चित और असंभव घटनाएँ', 'Complementary, certain and impossible events'],
    rule: ['0 ≤ P(E) ≤ 1 और P(Ē)=1−P(E)।', '0 ≤ P(E) ≤ 1 and P(E ̄ )=1−P(E) .'],
    tip: [
      'किसी प्रयोग के परिणाम परिमित और समप्रायिक हों, तो सभी प्रारंभिक घटनाओं की प्रायिकताओं का योग 1 होता है।',
      'With finitely many equally likely outcomes, the probabilities of all elementary outcomes add up to 1.',
    ],
    rows: [
      [['P(E)=0.3 हो, तो P(Ē)', 'P(E)=0.3 then P(E ̄)'], '0.7', '1 − 0.3 = 0.7'],
      [
        ['निश्चित घटना की प्रायिकता P(S)', 'certain event P(S)'],
        '1',
        [
          'पासे पर 1 से 6 तक की कोई संख्या आना निश्चित है: 6/6 = 1।',
          'A die is certain to show a number from 1 to 6: 6/6 = 1.',
        ],
      ],
      [
        ['असंभव घटना की प्रायिकता P(∅)', 'impossible event P(∅)'],
        '0',
        [
          'छह फलकों वाले पासे पर 7 नहीं आ सकता। अनुकूल परिणाम 0 हैं, इसलिए प्रायिकता 0/6 = 0 है।',
          'A six-sided die cannot show 7. There are 0 favourable outcomes, so the probability is 0/6 = 0.',
        ],
      ],
      [
        ['निष्पक्ष सिक्के पर चित आने की प्रायिकता', 'Probability of heads in a fair coin'],
        '1/2',
        [
          'दो समप्रायिक परिणामों में से एक चित है, इसलिए प्रायिकता 1/2 है।',
          'Heads is one of two equally likely outcomes, so the probability is 1/2.',
        ],
      ],
    ],
  },
]
