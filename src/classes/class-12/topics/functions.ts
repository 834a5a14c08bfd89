import { num } from '../../kit/frames/senior'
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
    const y = a * x + b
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
    const angle = 10 * r(10, 17)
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
    'Whole numbers that leave the same remainder belong to the same equivalence class.',
  ],
  make(r) {
    const m = r(4, 9)
    const a = r(1, 3)
    const x = m * r(1, 4) + a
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
