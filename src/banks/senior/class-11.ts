/*
 * Turns random whole numbers into exercises on sets, algebra, trigonometry, coordinate geometry,
 * calculus and chance. The numbers are chosen so that the results are whole numbers, simple
 * fractions or short expressions, often by fixing the result and deriving the givens from it.
 * Number answers go through num, answers written as text through question, and counts of outcomes
 * through probability, together with the wording in both languages and the worked solution. The
 * order of the draws is part of the result: with the same seed, an extra or moved draw leads to
 * different exercises.
 */
import type { Topic } from '../../common/topic'
import { fraction, simplified } from '../numbers'
import { num, probability, question, sup, triangles } from './frame'

/** The exercises of class 11; its formulas follow them. */
export const class11: readonly Topic[] = [
  {
    id: 'g11-sets',
    name: ['समुच्चयों का सम्मिलन', 'union of sets'],
    rule: 'n(A ∪ B) = n(A) + n(B) − n(A ∩ B)',
    tip: [
      'जो सदस्य दोनों समूहों में हैं, वे दो बार गिने जाते हैं, इसलिए उन्हें एक बार घटाएँ।',
      'Members of both groups are counted twice, so subtract them once.',
    ],
    make(r) {
      const common = r(2, 8)
      // Adding the common members to a separate draw makes sure that the group is larger than the
      // overlap. With 3 in common and draws of 5 and 6 the groups have 8 and 9 members.
      const a = r(4, 12) + common
      const b = r(5, 15) + common
      // For groups of 8 and 9 with 3 in common this is 14. The competing values are 17, which
      // counts the overlap twice, 20, which adds it once more, and 11, which leaves it out
      // altogether.
      const union = a + b - common
      return num(
        [
          `समूह A में ${a} और समूह B में ${b} विद्यार्थी हैं। ${common} विद्यार्थी दोनों समूहों में हैं। कितने विद्यार्थी कम से कम एक समूह में हैं?`,
          `Group A has ${a} students and group B has ${b}. Of these, ${common} are in both groups. How many students are in at least one group?`,
        ],
        union,
        [
          `सम्मिलन में ${a} + ${b} − ${common} = ${union} विद्यार्थी हैं।`,
          `The union has ${a} + ${b} − ${common} = ${union} students.`,
        ],
        [a + b, a + b + common, union - common],
      )
    },
  },
  {
    id: 'g11-cartesian',
    name: ['कार्तीय गुणन', 'Cartesian product'],
    rule: 'n(A × B) = n(A) × n(B)',
    tip: [
      'पहले समुच्चय का हर सदस्य दूसरे समुच्चय के हर सदस्य के साथ एक युग्म बनाता है।',
      'Every member of the first set pairs with every member of the second.',
    ],
    make(r) {
      const a = r(2, 8)
      const b = r(3, 9)
      // With 4 and 6 elements there are 24 pairs. The competing values are 10, from adding the
      // sizes, and 16 and 36, from pairing a set with itself.
      return num(
        [
          `समुच्चय A में ${a} और समुच्चय B में ${b} अवयव हैं। A × B में कितने क्रमित युग्म हैं?`,
          `Set A has ${a} elements and set B has ${b}. How many ordered pairs are in A × B?`,
        ],
        a * b,
        [
          `पहले अवयव के ${a} विकल्प हैं और उनमें से हर एक के साथ दूसरे अवयव के ${b} विकल्प हैं। इसलिए कुल ${a} × ${b} = ${a * b} युग्म हैं।`,
          `There are ${a} choices for the first element, and for each of them ${b} choices for the second. So there are ${a} × ${b} = ${a * b} pairs in all.`,
        ],
        [a + b, a * a, b * b],
      )
    },
  },
  {
    id: 'g11-function-domain',
    name: ['फलन का प्रांत', 'domain of function'],
    rule: ['x ≥ a हो, तो √(x − a) वास्तविक होता है', '√(x − a) is real when x ≥ a'],
    tip: [
      'वर्गमूल जैसा सम मूल तभी वास्तविक होता है, जब उसके अंदर का व्यंजक ऋणात्मक न हो।',
      'An even root, such as a square root, is real only when the expression under it is not negative.',
    ],
    make(r) {
      const a = r(2, 8)
      const b = r(2, 10)
      // Makes the boundary c/a the whole number b. For a = 3 and b = 4 the function is √(3x − 12).
      // At x = 4 the expression under the root is 0, which is still allowed, so 4 itself is the
      // smallest x and not the next number, 5.
      const c = a * b
      const steps = `${a}x − ${c} ≥ 0 ⇒ x ≥ ${c}/${a} = ${b}`
      return num(
        [
          `f(x) = √(${a}x − ${c}) के वास्तविक प्रांत में x का सबसे छोटा मान कितना है?`,
          `What is the smallest x in the real domain of f(x) = √(${a}x − ${c})?`,
        ],
        b,
        [`${steps}।`, `${steps}.`],
        [c, b + 1, -b],
      )
    },
  },
  {
    id: 'g11-radians',
    name: ['कोण की रेडियन माप', 'radian measure of angle'],
    rule: ['रेडियन में कोण = डिग्री में कोण × π/180।', 'Angle in radians = angle in degrees × π/180.'],
    tip: ['आधा चक्कर 180° या π रेडियन होता है।', 'Half a turn is 180° or π radians.'],
    make(r) {
      // Steps of 30° from 30° to 330°. This k counts the steps; the k in the question is the
      // factor of π, which is k/6 here.
      const k = r(1, 11)
      // 30k/180 equals k/6, which fraction reduces: 120° has k = 4 and gives 2/3. Among the
      // competing values, k/12 comes from dividing by 360 and k/3 from dividing by 90.
      const answer = fraction(k, 6)
      return question(
        [`${30 * k}° का कोण kπ रेडियन के बराबर है। k का मान कितना है?`, `An angle of ${30 * k}° is kπ radians. What is k?`],
        answer,
        [
          `180° में π रेडियन होते हैं, इसलिए k = ${30 * k}/180 = ${answer}। यह कोण ${answer} × π रेडियन है।`,
          `As 180° is π radians, k = ${30 * k}/180 = ${answer}. So the angle is ${answer} × π radians.`,
        ],
        [fraction(k, 12), fraction(k, 3), fraction(k + 1, 6), fraction(k + 2, 6)],
      )
    },
  },
  {
    id: 'g11-double-angle',
    name: ['दोगुना कोण', 'double angle'],
    rule: 'sin(2θ) = 2 sin θ cos θ',
    tip: ['एक ही कोण के sin और cos लें।', 'Use the sine and the cosine of the same angle.'],
    make(r) {
      // The inner list translates the draw into a row of the table: draws 2 and 3 give rows 3 and
      // 2. Sorting it would look harmless but would swap the triangles of those two draws.
      const [a, b, c] = triangles[[0, 1, 3, 2][r(0, 3)]]
      const square = c * c
      // For sides 3, 4 and 5 the answer is 2 × 12/25 = 24/25. The competing values are 12/25
      // without the factor 2, 6/5 for 2 sin θ, 7/25, which is cos(2θ), and 9/25 for sin²θ.
      return question(
        [
          `sin θ = ${a}/${c} और cos θ = ${b}/${c} है। sin(2θ) का मान कितना है?`,
          `sin θ = ${a}/${c} and cos θ = ${b}/${c}. How much is sin(2θ)?`,
        ],
        fraction(2 * a * b, square),
        [
          `sin(2θ) = 2 × (${a}/${c}) × (${b}/${c}) = ${simplified(2 * a * b, square)}।`,
          `By the rule, sin(2θ) = 2 × (${a}/${c}) × (${b}/${c}) = ${simplified(2 * a * b, square)}.`,
        ],
        [fraction(a * b, square), fraction(2 * a, c), fraction(b * b - a * a, square), fraction(a * a, square)],
      )
    },
  },
  {
    id: 'g11-complex',
    name: ['सम्मिश्र संख्या का मापांक', 'modulus of complex number'],
    rule: '|a + bi| = √(a² + b²)',
    tip: [
      'सम्मिश्र तल में मापांक मूल बिंदु से बिंदु (a, b) की दूरी है।',
      'In the complex plane the modulus is the distance of the point (a, b) from the origin.',
    ],
    make(r) {
      const k = r(1, 8)
      // The 3 : 4 ratio makes the modulus a whole 5k. The real part is printed with a minus sign
      // that squaring removes: for k = 2, z = −6 + 8i and √(36 + 64) = 10. The competing value 14
      // adds the sizes of the parts, 2 adds the parts with their signs, and 100 lacks the root.
      const [a, b] = [3 * k, 4 * k]
      const working = `|z| = √[(−${a})² + ${b}²] = √${25 * k * k} = ${5 * k}`
      return num(
        [`z = −${a} + ${b}i का मापांक कितना है?`, `What is the modulus of z = −${a} + ${b}i?`],
        5 * k,
        [`${working}।`, `The modulus is ${working}.`],
        [a + b, b - a, 25 * k * k],
      )
    },
  },
  {
    id: 'g11-inequalities',
    name: ['रैखिक असमिकाएँ', 'linear inequalities'],
    rule: [
      'ऋणात्मक संख्या से भाग देने पर असमिका का चिह्न उलट जाता है',
      'When dividing by a negative number the sign of the inequality is reversed',
    ],
    tip: ['उदाहरण: −2x < −6 का अर्थ है x > 3।', 'For example, −2x < −6 means x > 3.'],
    make(r) {
      const a = r(2, 7)
      const b = r(2, 12)
      // The right-hand side is a × b, so the division is exact: −3x < −15 becomes x > 5. Trying x
      // = 6 confirms the direction, as −18 < −15. The other choices keep the old sign, make the
      // bound negative or let the bound itself in.
      return question(
        [`−${a}x < −${a * b} का हल क्या है?`, `What is the solution of −${a}x < −${a * b}?`],
        `x > ${b}`,
        [
          `दोनों पक्षों को −${a} से भाग देने पर चिह्न < उलटकर > हो जाता है। इसलिए x > ${b}।`,
          `Dividing both sides by −${a} turns the sign < into >. So x > ${b}.`,
        ],
        [`x < ${b}`, `x > −${b}`, `x ≥ ${b}`],
      )
    },
  },
  {
    id: 'g11-permutations',
    name: ['क्रमचय', 'Permutation'],
    rule: 'ⁿPᵣ = n!/(n−r)!',
    tip: ['भूमिकाएँ अलग हों, तो AB और BA अलग-अलग चुनाव हैं।', 'When the roles differ, AB and BA are different selections.'],
    make(r) {
      const n = r(4, 12)
      // The roles differ, so the product is not halved: 7 children give 7 × 6 = 42 ways. Half of
      // that, 21, would count mere pairs, and 49 would let one child hold both posts.
      const ways = n * (n - 1)
      return num(
        [
          `${n} बच्चों में से एक को कप्तान और किसी दूसरे को उपकप्तान चुनना है। यह चुनाव कितने तरीकों से हो सकता है?`,
          `A captain and a different vice-captain are chosen from ${n} children. In how many ways can this be done?`,
        ],
        ways,
        [
          `कप्तान के लिए ${n} और फिर उपकप्तान के लिए ${n - 1} विकल्प हैं। इसलिए कुल ${n} × ${n - 1} = ${ways} तरीके हैं।`,
          `There are ${n} options for the captain and then ${n - 1} for the vice-captain. So there are ${n} × ${n - 1} = ${ways} ways in all.`,
        ],
        [ways / 2, n * n, 2 * n],
      )
    },
  },
  {
    id: 'g11-combinations',
    name: ['संचय', 'Combinations'],
    rule: 'ⁿCᵣ = n!/[r!(n−r)!]',
    tip: [
      'केवल समूह चुनना हो, तो सदस्यों का क्रम मायने नहीं रखता।',
      'When only a group is chosen, the order of its members does not matter.',
    ],
    make(r) {
      const n = r(4, 14)
      // One of two neighbouring numbers is even, so the later halving is exact. For 7 people it is
      // 42, and 42 ÷ 2 = 21 committees. The undivided 42 is offered as well, the reverse of the
      // topic on permutations.
      const ordered = n * (n - 1)
      return num(
        [
          `${n} लोगों में से दो लोगों की कितनी अलग-अलग समितियाँ बन सकती हैं?`,
          `How many different two-person committees can be chosen from ${n} people?`,
        ],
        ordered / 2,
        [
          `क्रम को भी गिनें, तो ${n} × ${n - 1} = ${ordered} तरीके हैं। इनमें हर जोड़ी दो बार आती है, इसलिए ${ordered} ÷ 2 = ${ordered / 2} समितियाँ बनती हैं।`,
          `If the order counts, there are ${n} × ${n - 1} = ${ordered} ways. This counts each pair twice, so there are ${ordered} ÷ 2 = ${ordered / 2} committees.`,
        ],
        [ordered, n * n, 2 * n],
      )
    },
  },
  {
    id: 'g11-binomial',
    name: ['द्विपद प्रमेय', 'binomial theorem'],
    rule: ['(1 + x)ⁿ में xᵏ का गुणांक ⁿCₖ है', 'The coefficient of x ᵏ in (1 + x)ⁿ is ⁿCₖ'],
    tip: [
      'गुणांक बताता है कि n गुणनखंडों में से k से x और बाकी से 1 कितने तरीकों से चुन सकते हैं।',
      'The coefficient counts the ways to choose x from k of the n factors and 1 from the others.',
    ],
    make(r) {
      // At least 4, so that n is greater than either value of k.
      const n = r(4, 10)
      const k = r(2, 3)
      const pairs = (n * (n - 1)) / 2
      // Extends the count of pairs to triples: each triple arises from three pairs, hence the
      // division by 3. Multiplying first keeps it exact. For n = 6, 15 pairs give 15 × 4 ÷ 3 = 20.
      const answer = k === 2 ? pairs : (pairs * (n - 2)) / 3
      // Written out as the textbook product, over 2 or 6, while the answer is computed in two
      // stages. Both must agree: 6 × 5 × 4 ÷ 6 = 20. A wider range for k would need a new case
      // here and above.
      const product = k === 2 ? `${n} × ${n - 1} ÷ 2` : `${n} × ${n - 1} × ${n - 2} ÷ 6`
      return num(
        [
          `(1 + x)${sup(n)} के प्रसार में x${sup(k)} का गुणांक कितना है?`,
          `What is the coefficient of x${sup(k)} in the expansion of (1 + x)${sup(n)}?`,
        ],
        answer,
        [`ⁿCₖ = ${product} = ${answer}।`, `The coefficient is ⁿCₖ = ${product} = ${answer}.`],
        [n * k, n ** k, n],
      )
    },
  },
  {
    id: 'g11-geometric',
    name: ['गुणोत्तर श्रेणी', 'Geometric progression'],
    rule: 'aₙ = arⁿ⁻¹',
    tip: [
      'पहले पद से n-वें पद तक पहुँचने के लिए सार्व अनुपात r से n − 1 बार गुणा करें।',
      'To get from the first term to term n, multiply by the common ratio r exactly n − 1 times.',
    ],
    make(r) {
      const a = r(2, 7)
      const ratio = r(2, 4)
      const n = r(3, 6)
      // The exponent is n − 1, since the first term has not been multiplied yet. With a = 3, ratio
      // 2 and n = 4 the growth is 8 and the term 24. The competing values are 48, one
      // multiplication too many, 9, which adds the ratio instead, and 8 without the first term.
      const growth = ratio ** (n - 1)
      const terms = `${a}, ${a * ratio}, …` // the third may be what is asked for
      const working = `aₙ = ${a} × ${ratio}${sup(n - 1)} = ${a * growth}`
      return num(
        [
          `n = ${n} हो, तो गुणोत्तर श्रेणी ${terms} का n-वाँ पद कितना है?`,
          `What is term number ${n} of the geometric progression ${terms}?`,
        ],
        a * growth,
        [`सार्व अनुपात ${ratio} है। इसलिए ${working}।`, `The common ratio is ${ratio}. So ${working}.`],
        [a * growth * ratio, a + (n - 1) * ratio, growth],
      )
    },
  },
  {
    id: 'g11-slope',
    name: ['सरल रेखा की ढाल', 'slope of straight line'],
    rule: 'm = (y₂ − y₁)/(x₂ − x₁), x₂ ≠ x₁',
    tip: ['ऊँचाई में हुए बदलाव को क्षैतिज बदलाव से भाग दें।', 'Divide the change in height by the horizontal change.'],
    make(r) {
      const a = r(-5, 5)
      const b = r(-5, 5)
      // Positive, so the two points never share an x-coordinate and the slope is defined.
      const across = r(2, 6)
      const steepness = r(2, 7)
      // The sign is drawn apart from the size, which leaves out slopes from −1 to 1 and so a level
      // line.
      const m = r(0, 1) ? steepness : -steepness
      // Derived from the slope, so the division gives m exactly. From (−1, 4) with across 3 and m
      // = −2 the rise is −6, the second point is (2, −2) and −6/3 = −2. The competing values are
      // 2, −6 and 3.
      const up = m * across
      const [first, second] = [`(${a}, ${b})`, `(${a + across}, ${b + up})`]
      return num(
        [
          `बिंदुओं ${first} और ${second} से जाने वाली रेखा की ढाल कितनी है?`,
          `What is the slope of the line passing through ${first} and ${second}?`,
        ],
        m,
        [
          `y का अंतर ${up} और x का अंतर ${across} है। m = ${up}/${across} = ${m}।`,
          `The difference of y is ${up} and the difference of x is ${across}. m = ${up}/${across} = ${m}.`,
        ],
        [-m, up, across],
      )
    },
  },
  {
    id: 'g11-parabola',
    name: ['परवलय की नाभि', 'focus of parabola'],
    rule: ['y² = 4ax की नाभि (a, 0) है।', 'The focus of y² = 4ax is (a, 0).'],
    tip: [
      'x के गुणांक को 4a के बराबर रखें। शीर्ष मूल बिंदु है और परवलय का अक्ष x-अक्ष है।',
      'Set the coefficient of x equal to 4a. The vertex is the origin and the axis is the x-axis.',
    ],
    make(r) {
      const a = r(2, 12)
      // Only the coefficient 4a is shown. For a = 3 the curve is y² = 12x with focus (3, 0). The
      // other choices put the focus on the wrong axis, forget to divide by 4, or place it on the
      // side where the curve does not open.
      return question(
        [`परवलय y² = ${4 * a}x की नाभि कौन-सा बिंदु है?`, `Which point is the focus of the parabola y² = ${4 * a}x?`],
        `(${a}, 0)`,
        [
          `4a = ${4 * a} से a = ${a} मिलता है। इसलिए नाभि (${a}, 0) है।`,
          `Comparing 4a with ${4 * a} gives a = ${a}. So the focus is (${a}, 0).`,
        ],
        [`(0, ${a})`, `(${4 * a}, 0)`, `(−${a}, 0)`],
      )
    },
  },
  {
    id: 'g11-3d-distance',
    name: ['त्रिविमीय दूरी', 'three dimensional distance'],
    rule: 'd = √(Δx² + Δy² + Δz²)',
    tip: [
      'हर अक्ष पर दोनों बिंदुओं के निर्देशांकों का अंतर लें।',
      'On each axis, take the difference of the two points’ coordinates.',
    ],
    make(r) {
      const k = r(1, 8)
      // The start can be any corner of this small grid without changing the answer, since only
      // differences count.
      const [a, b, c] = [r(0, 6), r(0, 6), r(0, 6)]
      // Differences of k, 2k and 2k have squares adding up to 9k², so the distance is a whole 3k.
      // For k = 2: √(4 + 16 + 16) = 6, beside 10 for the sum of the differences, 36 without the
      // root and 4 for the largest difference.
      const [start, end] = [`A(${a}, ${b}, ${c})`, `B(${a + k}, ${b + 2 * k}, ${c + 2 * k})`]
      const root = `√(${k * k} + ${4 * k * k} + ${4 * k * k}) = ${3 * k}`
      return num(
        [
          `${start} और ${end} के बीच की दूरी कितनी इकाई है?`,
          `What is the distance between ${start} and ${end}, in units?`,
        ],
        3 * k,
        [
          `निर्देशांकों के अंतर ${k}, ${2 * k} और ${2 * k} हैं। दूरी = ${root}।`,
          `The coordinates differ by ${k}, ${2 * k} and ${2 * k}. The distance is ${root}.`,
        ],
        [5 * k, 9 * k * k, 2 * k],
      )
    },
  },
  {
    id: 'g11-limits',
    name: ['फलन की सीमा', 'limit of function'],
    rule: ['x ≠ a हो, तो (x² − a²)/(x − a) = x + a', '(x² − a²)/(x − a) = x + a, WHEN x ≠ a'],
    tip: [
      'सीमा बिंदु के आस-पास के मानों से तय होती है। जहाँ हर शून्य नहीं है, वहाँ अंश और हर के समान गुणनखंड काटें।',
      'A limit depends on the values near the point. Cancel common factors where the denominator is not zero.',
    ],
    make(r) {
      const a = r(2, 15)
      // The quotient has no value at x = a itself, but near it equals x + a, which tends to 2a.
      // For a = 5, (x² − 25)/(x − 5) tends to 10. The 0 in the list stands for putting a into the
      // numerator alone.
      return num(
        [
          `जब x → ${a}, तब (x² − ${a * a})/(x − ${a}) की सीमा कितनी है?`,
          `What is the limit of (x² − ${a * a})/(x − ${a}) as x → ${a}?`,
        ],
        2 * a,
        [
          `अंश (x − ${a})(x + ${a}) है। x = ${a} के आस-पास भागफल x + ${a} के बराबर है। इसलिए सीमा ${a} + ${a} = ${2 * a} है।`,
          `The numerator is (x − ${a})(x + ${a}). Near x = ${a} the quotient equals x + ${a}. So the limit is ${a} + ${a} = ${2 * a}.`,
        ],
        [a * a, a, 0],
      )
    },
  },
  {
    id: 'g11-derivative',
    name: ['घात नियम', 'power law'],
    rule: 'd(xⁿ)/dx = nxⁿ⁻¹',
    tip: [
      'किसी बिंदु पर अवकलज वहाँ की स्पर्श रेखा की ढाल देता है।',
      'The derivative gives the slope of the tangent at a point.',
    ],
    make(r) {
      const n = r(2, 5)
      const x = r(2, 5)
      // The power after differentiating, with the exponent already lowered by one. For n = 3 and x
      // = 4 it is 16 and the slope 48. The competing values are 64 for the height of the curve, 16
      // without the factor n, and 192 with the exponent not lowered.
      const power = x ** (n - 1)
      const slope = `${n} × ${x}${sup(n - 1)} = ${n * power}`
      return num(
        [
          `x = ${x} पर वक्र y = x${sup(n)} की स्पर्श रेखा की ढाल कितनी है?`,
          `What is the slope of the tangent to the curve y = x${sup(n)} at x = ${x}?`,
        ],
        n * power,
        [
          `dy/dx = ${n}x${sup(n - 1)}। x = ${x} पर ढाल ${slope} है।`,
          `The derivative is dy/dx = ${n}x${sup(n - 1)}. At x = ${x} the slope is ${slope}.`,
        ],
        [x * power, power, n * x * power],
      )
    },
  },
  {
    id: 'g11-variance',
    name: ['प्रसरण', 'variance'],
    rule: 'σ² = Σ(xᵢ − x̄)²/n',
    tip: [
      'माध्य से हर प्रेक्षण के विचलन का वर्ग करें और इन वर्गों का औसत लें।',
      'Square each deviation from the mean and average the squares.',
    ],
    make(r) {
      const a = r(6, 20)
      const k = r(2, 5)
      // Two values lie k below the mean and two k above it, so the mean is a and the variance k².
      // As a is at least 6 and k at most 5, the observations stay positive. For a = 10 and k = 3
      // they are 7, 7, 13 and 13, with variance 36 ÷ 4 = 9.
      const [low, high, square] = [a - k, a + k, k * k]
      // The competing values are the standard deviation, the sum of squares before dividing by 4,
      // and 0, which is what the deviations add up to when they are not squared.
      return num(
        [
          `चार प्रेक्षणों ${low}, ${low}, ${high} और ${high} का प्रसरण कितना है?`,
          `What is the variance of the four observations ${low}, ${low}, ${high} and ${high}?`,
        ],
        square,
        [
          `माध्य ${a} है। हर विचलन का वर्ग ${square} है। चारों वर्गों का योग ${4 * square} है, इसलिए प्रसरण ${4 * square} ÷ 4 = ${square} है।`,
          `The mean is ${a}. The square of every deviation is ${square}. The four squares add up to ${4 * square}, so the variance is ${4 * square} ÷ 4 = ${square}.`,
        ],
        [k, 4 * square, 0],
      )
    },
  },
  {
    id: 'g11-probability-union',
    name: ['प्रायिकता का योग नियम', 'Addition rule for probability'],
    rule: 'P(A ∪ B) = P(A) + P(B) − P(A ∩ B)',
    tip: [
      'दो घटनाओं की प्रायिकताएँ जोड़ने के बाद उनके सर्वनिष्ठ भाग की प्रायिकता एक बार घटाएँ।',
      'After adding the probabilities of two events, subtract the probability of their overlap once.',
    ],
    make(r) {
      // At most 5, below the smallest size of A or B, so the overlap fits into both events.
      const both = r(2, 5)
      const a = r(8, 15)
      const b = r(6, 14)
      // Never more than 15 + 14 − 2 = 27, which leaves the 40 outcomes in the question enough
      // room. For 10, 8 and 3 the union has 15 outcomes, and the probability is 15/40 = 3/8.
      const union = a + b - both
      return probability(
        [
          `40 समप्रायिक परिणामों में से ${a} घटना A में, ${b} घटना B में और ${both} दोनों में हैं। P(A ∪ B) कितनी है?`,
          `Among 40 equally likely outcomes, ${a} belong to A, ${b} to B and ${both} to both. What is P(A ∪ B)?`,
        ],
        union,
        40,
        [
          `अनुकूल परिणाम ${a} + ${b} − ${both} = ${union} हैं। P(A ∪ B)`,
          `The favourable outcomes are ${a} + ${b} − ${both} = ${union}. So P(A ∪ B)`,
        ],
      )
    },
  },
  {
    id: 'g11-ellipse',
    name: ['दीर्घवृत्त की नाभीय दूरी', 'focal distance of ellipse'],
    rule: 'x²/a² + y²/b² = 1, a > b ⇒ c² = a² − b²',
    tip: [
      'हर नाभि केंद्र से c की दूरी पर है और दोनों नाभियों के बीच की दूरी 2c है।',
      'Each focus is at distance c from the centre, and the two foci are 2c apart.',
    ],
    make(r) {
      const k = r(1, 7)
      // The first two are already squares, a² and b² for half-axes 5k and 4k, and the third is the
      // focal distance itself. For k = 2 the equation has 100 and 64, and √(100 − 64) = 6. The
      // list offers 12, the distance between the two foci.
      const [p, s, c] = [25 * k * k, 16 * k * k, 3 * k]
      const ellipse = `x²/${p} + y²/${s} = 1`
      return num(
        [
          `दीर्घवृत्त ${ellipse} के केंद्र से उसकी एक नाभि कितनी दूर है?`,
          `What is the distance of a focus from the center in the ellipse ${ellipse}?`,
        ],
        c,
        [`c² = ${p} − ${s} = ${c * c}। इसलिए c = ${c}।`, `Here c² = ${p} − ${s} = ${c * c}. So c = ${c}.`],
        [2 * c, k, 9 * k],
      )
    },
  },
  {
    id: 'g11-circle-equation',
    name: ['वृत्त का समीकरण', 'equation of circle'],
    rule: '(x − h)² + (y − k)² = r²',
    tip: [
      'वृत्त का हर बिंदु केंद्र (h, k) से r की दूरी पर है।',
      'Every point of the circle is at distance r from the centre (h, k).',
    ],
    make(r) {
      const h = r(1, 8)
      const k = r(1, 7)
      const radius = r(2, 10)
      // The signs differ on purpose in the two brackets: the centre has a positive x and a
      // negative y. For h = 3, k = 2 and radius 5 the equation is (x − 3)² + (y + 2)² = 25 with
      // centre (3, −2).
      const circle = `(x − ${h})² + (y + ${k})² = ${radius * radius}`
      // The answer and the other three choices are the four ways to set the signs. They are
      // different points because h and k are at least 1; a zero would make some of them coincide.
      return question(
        [`वृत्त ${circle} का केंद्र कौन-सा बिंदु है?`, `Which point is the centre of the circle ${circle}?`],
        `(${h}, −${k})`,
        [
          `y + ${k} को y − (−${k}) पढ़ें। केंद्र (${h}, −${k}) और त्रिज्या ${radius} है।`,
          `Read y + ${k} as y − (−${k}). The centre is (${h}, −${k}) and the radius is ${radius}.`,
        ],
        [`(−${h}, ${k})`, `(${h}, ${k})`, `(−${h}, −${k})`],
      )
    },
  },
]
