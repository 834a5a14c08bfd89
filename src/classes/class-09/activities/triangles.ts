/*
 * Builds three proofs that each compare two triangles, by SSS or SAS, and then carry an angle from
 * one to the other. The two on isosceles triangles take a side or an angle from the givens module,
 * while the third makes its sides from n.
 */
import type { ActivityRow } from '../../kit/activities'
import * as given from '../givens'

export const medianIsAltitude: ActivityRow = [
  'applied9-tri-proof',
  'proof',
  { ncert: 17, haryana: 7 },
  n => {
    // The side must be longer than n, because BC is 2n and two sides together have to exceed the
    // third. With n = 3, BC is 6 and each equal side needs more than 3 cm. The proof uses only
    // that the two sides are equal, so the value appears in the question alone.
    const side = given.equalSides(n)
    return {
      question: [
        `त्रिभुज ABC में AB = AC = ${side} सेमी और BC = ${2 * n} सेमी है। M, BC का मध्य-बिंदु है। सिद्ध करें कि AM ⊥ BC है।`,
        `In triangle ABC, AB = AC = ${side} cm and BC = ${2 * n} cm. M is the midpoint of BC. Prove that AM ⊥ BC.`,
      ],
      solution: [
        `AB = AC है, BM = CM = ${n} सेमी है और AM दोनों त्रिभुजों में है। SSS नियम से त्रिभुज ABM और ACM सर्वांगसम हैं, इसलिए ∠AMB = ∠AMC है। ये दोनों कोण एक रैखिक युग्म बनाते हैं, इसलिए इनका योग 180° है। इसलिए हर कोण 90° का है, यानी AM ⊥ BC है।`,
        `AB = AC, BM = CM = ${n} cm, and AM belongs to both triangles. By the SSS rule the triangles ABM and ACM are congruent, so ∠AMB = ∠AMC. These two angles are a linear pair, so they add up to 180°. So each is 90°, and AM ⊥ BC.`,
      ],
    }
  },
]

export const rightAngleFromSides: ActivityRow = [
  's9-pythagoras-converse',
  'proof',
  { ncert: 9 },
  n => {
    // Multiples of 3, 4 and 5 satisfy a² + b² = c² for any n. With n = 2 this is 36 + 64 = 100.
    // The proof applies Pythagoras to the second triangle only, since using it on the given one
    // would assume the right angle that has to be shown.
    const [a, b, c] = [3 * n, 4 * n, 5 * n]
    return {
      question: [
        `एक त्रिभुज की भुजाएँ ${a}, ${b} और ${c} इकाई हैं। सिद्ध करें कि वह समकोण त्रिभुज है। इसके लिए उन्हीं 2 छोटी भुजाओं वाला एक और त्रिभुज लें, जिसमें उनके बीच का कोण समकोण हो।`,
        `A triangle has sides of ${a}, ${b} and ${c} units. Prove that it is right-angled. To do so, take a second triangle with the same 2 shorter sides and a right angle between them.`,
      ],
      solution: [
        `${a}² + ${b}² = ${a * a} + ${b * b} = ${c * c} = ${c}² है। दूसरे त्रिभुज में ${a} और ${b} के बीच समकोण है, इसलिए पाइथागोरस प्रमेय से उसका कर्ण √${c * c} = ${c} है। अब एक त्रिभुज की तीनों भुजाएँ दूसरे की तीनों भुजाओं के बराबर हैं, इसलिए SSS नियम से दोनों सर्वांगसम हैं। इसलिए दिए हुए त्रिभुज में सबसे लंबी भुजा के सामने का कोण भी 90° का है।`,
        `${a}² + ${b}² = ${a * a} + ${b * b} = ${c * c} = ${c}². In the second triangle there is a right angle between ${a} and ${b}, so by Pythagoras its hypotenuse is √${c * c} = ${c}. Now the three sides of one triangle are equal to the three sides of the other, so by the SSS rule they are congruent. So in the given triangle too, the angle opposite the longest side is 90°.`,
      ],
    }
  },
]

export const equalBaseAngles: ActivityRow = [
  's9-isosceles-base-proof',
  'proof',
  { haryana: 7 },
  n => {
    // The apex has to lie between 0° and 180°, and an even number of degrees keeps the base angles
    // whole.
    const apex = given.apex(n)
    // The two equal angles share what the apex leaves of 180°. With an apex of 40° each is 140 ÷ 2
    // = 70°. This step relies on ∠B = ∠C, so the solution proves that first and inserts the number
    // afterwards.
    const base = (180 - apex) / 2
    return {
      question: [
        `त्रिभुज ABC में AB = AC है और ∠A का समद्विभाजक BC से D पर मिलता है। SAS नियम से सिद्ध करें कि ∠B = ∠C है। ∠A = ${apex}° हो, तो ∠B और ∠C निकालें।`,
        `In triangle ABC, AB = AC, and the bisector of ∠A meets BC at D. Use the SAS rule to prove that ∠B = ∠C. Find ∠B and ∠C if ∠A = ${apex}°.`,
      ],
      solution: [
        `AB = AC है, ∠BAD = ∠CAD है और AD दोनों त्रिभुजों में है। SAS नियम से ΔBAD ≅ ΔCAD है, इसलिए ∠B = ∠C है। तीनों कोणों का योग 180° है, इसलिए ∠B = ∠C = (180° − ${apex}°)/2 = ${base}° है। सर्वांगसमता से BD = DC और ∠ADB = ∠ADC भी मिलता है। ये दोनों कोण एक रैखिक युग्म बनाते हैं, इसलिए AD ⊥ BC है।`,
        `AB = AC, ∠BAD = ∠CAD, and AD belongs to both triangles. By the SAS rule ΔBAD ≅ ΔCAD, so ∠B = ∠C. The three angles add up to 180°, so ∠B = ∠C = (180° − ${apex}°)/2 = ${base}°. The congruence also gives BD = DC and ∠ADB = ∠ADC. These two angles are a linear pair, so AD ⊥ BC.`,
      ],
    }
  },
]
