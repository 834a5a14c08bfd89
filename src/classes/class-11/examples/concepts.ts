import type { Concepts } from '../../kit/concepts/concept'
import { forTriples } from '../../kit/concepts/triples'
import { fraction } from '../../kit/numbers'

export const concepts: Concepts = {
  'g11-double-angle': forTriples((a, b, c) => {
    const [over, under] = [2 * a * b, c * c]
    return {
      question: [
        `sin β=${a}/${c} और cos β=${b}/${c} है। sin(2β) का यथार्थ मान ज्ञात करें।`,
        `For sin β=${a}/${c} and cos β=${b}/${c}, find the exact value of sin(2β).`,
      ],
      answer: fraction(over, under),
      steps: [
        ['दोगुने कोण की सर्वसमिका sin(2β)=2 sin β cos β लगाएँ।', 'Use the double-angle identity sin(2β)=2 sin β cos β.'],
        [`दिए हुए मान रखें: 2×(${a}/${c})×(${b}/${c})।`, `Put in the given values: 2×(${a}/${c})×(${b}/${c}).`],
        [
          `अंश को अंश से और हर को हर से गुणा करें: ${over}/${under}। यह पहले से सरलतम रूप में है।`,
          `Multiply the numerators and the denominators: ${over}/${under}. This is in simplest form already.`,
        ],
      ],
    }
  }),
}
