/*
 * Generates questions on relations, composed and inverse functions, and principal values of
 * inverse trigonometric functions. Most generators work backwards: they fix the answer or the
 * structure first, then compute the numbers that the question shows. The ranges given to `r` carry
 * the mathematics, because they keep angles in the intended quadrant, remainders below their
 * divisor and counts above zero. Topics that use `num` also supply three alternative values, while
 * those that use `exactValue` supply the solution as separate steps.
 */
import { counted } from '../../../common/text'
import { exactValue } from '../../kit/frames/practice'
import { num } from '../../kit/frames/senior'
import { series } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const inverse: Topic = {
  id: 'g12-inverse',
  name: ['प्रतिलोम फलन', 'inverse function'],
  rule: 'f(x) = ax + b ⇒ f⁻¹(y) = (y − b)/a, a ≠ 0',
  tip: [
    'वास्तविक संख्याओं पर यह फलन एकैकी और आच्छादक है। इसका प्रतिलोम हर मान f(x) से वापस x देता है।',
    'On the real numbers this function is one-to-one and onto. Its inverse leads from each value f(x) back to x.',
  ],
  make(r) {
    const a = r(2, 7)
    const b = r(1, 8)
    const x = r(2, 13)
    // x is chosen first and y follows from it, so undoing the function always gives a whole
    // number. With a = 3, b = 4 and x = 5 the question asks for f⁻¹(19), and (19 − 4)/3 = 5.
    // Drawing y directly would often leave a fraction.
    const y = a * x + b
    // The alternatives after the solution text are f applied again to y, the subtraction without
    // the division, and x with b added. All three are larger than x, because a is at least 2 and b
    // at least 1.
    return num(
      [
        `वास्तविक संख्याओं पर f(x) = ${a}x + ${b} है। f⁻¹(${y}) का मान कितना है?`,
        `On the real numbers, f(x) = ${a}x + ${b}. What is f⁻¹(${y})?`,
      ],
      x,
      [
        `वह x खोजें, जिसके लिए ${a}x + ${b} = ${y} हो। इसलिए x = (${y} − ${b})/${a} = ${x}।`,
        `Find the x for which ${a}x + ${b} = ${y}. So x = (${y} − ${b})/${a} = ${x}.`,
      ],
      [a * y + b, y - b, x + b],
    )
  },
}

export const arcsin: Topic = {
  id: 'g12-arcsin',
  name: ['sin⁻¹ का मुख्य मान', 'principal value of inverse sine'],
  rule: ['sin⁻¹ की मुख्य शाखा का परिसर [−90°, 90°] है।', 'The principal range of sin⁻¹ is [−90°, 90°].'],
  tip: ['दूसरे चतुर्थांश के कोण θ के लिए sin θ = sin(180° − θ)।', 'For θ in the second quadrant, sin θ = sin(180° − θ).'],
  make(r) {
    // The factors 10 to 17 give angles from 100° to 170°. They lie in the second quadrant, outside
    // the range of sin⁻¹, so the angle itself cannot be the answer. Widening the range would break
    // the formula on the next line: 280° would give −100°, which is not a principal value.
    const angle = 10 * r(10, 17)
    // Since sin θ = sin(180° − θ), 130° becomes 50°. Over the drawn angles the result runs from
    // 80° down to 10°, so it stays within the principal range.
    const answer = 180 - angle
    return num(
      [
        `sin⁻¹(sin ${angle}°) का मुख्य मान कितने डिग्री है?`,
        `What is the principal value of sin⁻¹(sin ${angle}°), in degrees?`,
      ],
      answer,
      [
        `${angle}° का संदर्भ कोण 180° − ${angle}° = ${answer}° है। यह मुख्य शाखा के परिसर में है और इसका sin भी उतना ही है। इसलिए उत्तर ${answer}° है।`,
        `The reference angle of ${angle}° is 180° − ${angle}° = ${answer}°. It lies in the principal range and has the same sine. So the answer is ${answer}°.`,
      ],
      [angle, -answer, 180 + angle],
    )
  },
}

export const relation: Topic = {
  id: 'g12-relation',
  name: ['तुल्यता संबंध', 'equivalence relation'],
  rule: ['तुल्यता संबंध स्वतुल्य, सममित और संक्रामक होता है।', 'An equivalence relation is reflexive, symmetric and transitive.'],
  tip: [
    'जिन पूर्णांकों को भाग देने पर एक ही शेषफल बचता है, वे एक ही तुल्यता वर्ग में होते हैं।',
    'Integers that leave the same remainder belong to the same equivalence class.',
  ],
  make(r) {
    // The modulus has to stay at least 4. The alternatives are y + 1, y + 2 and y + 3, and a shift
    // smaller than m cannot be a multiple of m, so none of them is equivalent to x.
    const m = r(4, 9)
    // At most 3, and so below the smallest modulus. That makes `a` the true remainder, as the
    // solution text says.
    const a = r(1, 3)
    const x = m * r(1, 4) + a
    // The multipliers 5 to 8 do not overlap the 1 to 4 used for x, so y is always the larger
    // number and y − x is a positive multiple of m. With m = 6 and a = 2, multipliers 3 and 5 give
    // x = 20 and y = 32, which differ by 12.
    const y = m * r(5, 8) + a
    return num(
      [
        `पूर्णांकों पर x ∼ y का अर्थ है कि अंतर x − y संख्या ${m} से विभाज्य है। इनमें से कौन-सी संख्या ${x} के तुल्य है?`,
        `On the integers, x ∼ y when ${m} divides x − y. Which number is equivalent to ${x}?`,
      ],
      y,
      [
        `${x} और ${y} दोनों को ${m} से भाग देने पर शेषफल ${a} बचता है। इसलिए उनका अंतर भी ${m} से विभाज्य है: ${y} − ${x} = ${y - x}।`,
        `Dividing ${x} and ${y} by ${m} leaves the remainder ${a} both times. So ${m} also divides their difference, ${y} − ${x} = ${y - x}.`,
      ],
      [y + 1, y + 2, y + 3],
    )
  },
}

export const composition: Topic = {
  id: 'c12-composition',
  name: ['फलनों का संयोजन', 'Composition of functions'],
  rule: '(f∘g)(x) = f(g(x))',
  tip: [
    'पहले भीतर वाले फलन का मान निकालें, फिर उसे बाहर वाले फलन में रखें।',
    'Find the value of the inner function first, then put it into the outer one.',
  ],
  make(r) {
    const [a, b, c, d, x] = [r(2, 12), r(1, 16), r(2, 10), r(1, 12), r(1, 12)]
    // The inner value must be found first because `outer` is built on it. With a = 2, b = 3, c =
    // 4, d = 1 and x = 5, g(5) = 21 and f(21) = 45. The opposite order would give g(f(5)) = g(13)
    // = 53, so the order matters to the result.
    const inner = c * x + d
    const outer = a * inner + b
    return exactValue(
      [
        `f(x) = ${a}x + ${b} और g(x) = ${c}x + ${d} है। (f∘g)(${x}) का मान कितना है?`,
        `For f(x) = ${a}x + ${b} and g(x) = ${c}x + ${d}, what is (f∘g)(${x})?`,
      ],
      [outer],
      [
        [
          `पहले भीतर वाले फलन का मान निकालें: g(${x}) = ${c} × ${x} + ${d} = ${inner}`,
          `Start with the inner function: g(${x}) = ${c} × ${x} + ${d} = ${inner}`,
        ],
        [
          `यह मान f में रखें: f(${inner}) = ${a} × ${inner} + ${b} = ${outer}`,
          `Put this value into f: f(${inner}) = ${a} × ${inner} + ${b} = ${outer}`,
        ],
        [`इसलिए (f∘g)(${x}) = ${outer}`, `So the composition has the value (f∘g)(${x}) = ${outer}`],
      ],
    )
  },
}

export const equivalenceClass: Topic = {
  id: 'c12-equivalence-class',
  name: ['तुल्यता वर्ग के अवयव', 'The elements of an equivalence class'],
  rule: [
    'यदि a − b, m से विभाज्य हो, तो a∼b है। एक तुल्यता वर्ग के सब अवयवों को m से भाग देने पर एक ही शेष मिलता है।',
    'If m divides a − b, then a∼b. All elements of one class leave the same remainder on division by m.',
  ],
  tip: ['सबसे छोटे अवयव से शुरू करें और हर बार m जोड़ें।', 'Start with the smallest element and add m each time.'],
  make(r) {
    const step = r(3, 15)
    const steps = r(2, 20)
    // Kept from 1 to step − 1, which makes it the smallest element of its class in the set: one
    // step lower would be negative. The list of members can therefore start here.
    const first = r(1, step - 1)
    // The set ends exactly on a member of the class, so the total increase divides evenly by
    // `step`. For step = 5, steps = 3 and first = 2 the set is {0, 1, …, 17}.
    const last = step * steps + first
    // The length is steps + 1 because both ends count. In the example with step 5 this lists 2, 7,
    // 12 and 17: three steps but four elements, which is also the answer passed below.
    const members = series(Array.from({ length: steps + 1 }, (_, place) => first + step * place))
    return exactValue(
      [
        `समुच्चय {0, 1, …, ${last}} पर a∼b तब है, जब a − b, ${step} से विभाज्य हो। ${first} के तुल्यता वर्ग में कितने अवयव हैं?`,
        `On the set {0, 1, …, ${last}}, let a∼b when ${step} divides a − b. How many elements are in the equivalence class of ${first}?`,
      ],
      [steps + 1],
      [
        [`इस वर्ग के अवयव ${members} हैं`, `The elements of this class are ${members}`],
        [
          `हर बार ${step} जुड़ता है और कुल बढ़त ${last - first} है, इसलिए कदमों की संख्या ${last - first} ÷ ${step} = ${steps}`,
          `Each step adds ${step} and the total increase is ${last - first}, so the number of steps is ${last - first} ÷ ${step} = ${steps}`,
        ],
        [
          `अवयव कदमों से एक अधिक होते हैं: ${steps} + 1 = ${steps + 1}`,
          `There is one more element than there are steps: ${steps} + 1 = ${steps + 1}`,
        ],
      ],
    )
  },
}

export const reflexiveCompletion: Topic = {
  id: 'c12-reflexive-completion',
  name: ['संबंध को स्वतुल्य बनाना', 'Making a relation reflexive'],
  rule: [
    'A पर संबंध तभी स्वतुल्य है, जब A के हर a के लिए (a,a) उसमें हो।',
    'A relation on A is reflexive when it contains (a,a) for every a in A.',
  ],
  tip: [
    'A के जिन अवयवों का युग्म (a,a) R में नहीं है, उन्हें गिनें।',
    'Count the elements of A whose pair (a,a) is missing from R.',
  ],
  make(r) {
    const size = r(6, 45)
    // Stops at size − 1, so at least one pair is still to be added and the answer is never 0.
    // Starting at 1 means that some pairs are present already.
    const present = r(1, size - 1)
    // Only pairs of the form (a,a) decide reflexivity, so the other pairs in R need no mention.
    // Each element lacking its pair needs exactly one: with 10 elements and 4 such pairs present,
    // 10 − 4 = 6 must be added.
    return exactValue(
      [
        `एक समुच्चय में ${size} अवयव हैं। उस पर बने संबंध R में (a,a) जैसे भिन्न युग्मों की संख्या ${present} है। R को स्वतुल्य बनाने के लिए कम से कम कितने युग्म जोड़ने होंगे?`,
        `A set has ${size} elements. In a relation R on it, the number of distinct pairs of the form (a,a) is ${present}. At least how many pairs must be added to make R reflexive?`,
      ],
      [size - present],
      [
        [
          `स्वतुल्य संबंध में हर अवयव के लिए एक युग्म (a,a) चाहिए, यानी कुल ${size}`,
          `A reflexive relation needs one pair (a,a) for each element, that is ${size} in all`,
        ],
        [`इनमें से ${counted(present, 'पहले से है', 'पहले से हैं')}`, `Of these, ${present} are there already`],
        [
          `बाकी युग्म जोड़ें: ${size} − ${present} = ${size - present}`,
          `Add the others: ${size} − ${present} = ${size - present}`,
        ],
      ],
    )
  },
}

export const arccosPrincipal: Topic = {
  id: 'c12-arccos-principal',
  name: ['cos⁻¹ का मुख्य मान', 'The principal value of cos⁻¹'],
  rule: ['cos⁻¹ का मुख्य मान 0° से 180° तक होता है।', 'The principal value of cos⁻¹ lies from 0° to 180°.'],
  tip: ['उस परिसर में वही कोण खोजें, जिसका cos बराबर है।', 'Look in that range for the angle with the same cosine.'],
  make(r) {
    // Gives 190° to 350°, all beyond the 180° at which the range of cos⁻¹ ends. The first solution
    // step states this as a fact, so a smaller factor would make that step false.
    const angle = 10 * r(19, 35)
    // Uses cos(360° − θ) = cos θ, so 250° becomes 110°. The drawn angles map to values from 170°
    // down to 10°, inside the principal range.
    const value = 360 - angle
    return exactValue(
      [
        `cos⁻¹(cos ${angle}°) का मुख्य मान कितने डिग्री है?`,
        `What is the principal value of cos⁻¹(cos ${angle}°) in degrees?`,
      ],
      [value],
      [
        [
          `कोण ${angle}° मुख्य परिसर 0° से 180° के बाहर है`,
          `The angle ${angle}° lies outside the principal range from 0° to 180°`,
        ],
        [
          `360° − ${angle}° का cos भी वही है, क्योंकि cos(360° − θ) = cos θ`,
          `The cosine of 360° − ${angle}° is the same, since cos(360° − θ) = cos θ`,
        ],
        [
          `यह कोण परिसर के भीतर है: 360 − ${angle} = ${value}`,
          `This angle lies inside the range: 360 − ${angle} = ${value}`,
        ],
      ],
    )
  },
}
