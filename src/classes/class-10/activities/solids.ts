/*
 * Builds a task on the surface and volume of a cylinder with a hemisphere on top. Tying the height
 * to the radius reduces both results to a single multiple of π, which the solution derives in
 * terms of r before it quotes the value.
 */
import type { ActivityRow } from '../../kit/activities'
import { fraction } from '../../kit/numbers'

export const domedCylinder: ActivityRow = [
  's10-combined-solid',
  'case',
  12,
  n => {
    const height = 2 * n
    // With h = 2r the surface is 4πr² + 2πr² + πr² = 7πr², and the volume is 2πr³ + ⅔πr³ =
    // (8/3)πr³. A radius of 3 gives 63π and 216/3 = 72 times π. Both factors depend on the height
    // being twice the radius.
    const [area, volume] = [`${7 * n * n}π`, `${fraction(8 * n ** 3, 3)}π`]
    return {
      question: [
        `एक बेलन की त्रिज्या ${n} सेमी और ऊँचाई ${height} सेमी है। वह नीचे से बंद है और उसके ऊपर उसी त्रिज्या का अर्धगोला है। बाहरी पृष्ठीय क्षेत्रफल और आयतन π के पदों में निकालें। जहाँ दोनों जुड़ते हैं, उस वृत्त का क्षेत्रफल क्यों नहीं जोड़ते?`,
        `A cylinder has a radius of ${n} cm and a height of ${height} cm. It is closed at the bottom and has a hemisphere of the same radius on top. Find the outer surface area and the volume in terms of π. Why is the circle where they join not counted?`,
      ],
      solution: [
        `यहाँ h = 2r है। पृष्ठीय क्षेत्रफल = बेलन का वक्र पृष्ठ + अर्धगोले का वक्र पृष्ठ + नीचे का आधार = 2πr × 2r + 2πr² + πr² = 7πr² = ${area} वर्ग सेमी। आयतन = πr² × 2r + ⅔πr³ = (8/3)πr³ = ${volume} घन सेमी। जुड़ने वाला वृत्त ठोस के अंदर है। वह बाहर से नहीं दिखता, इसलिए उसे नहीं जोड़ते।`,
        `Here h = 2r. Surface area = curved surface of the cylinder + curved surface of the hemisphere + base = 2πr × 2r + 2πr² + πr² = 7πr² = ${area} square cm. Volume = πr² × 2r + ⅔πr³ = (8/3)πr³ = ${volume} cubic cm. The circle where they join lies inside the solid. It is not part of the outside, so it is not counted.`,
      ],
    }
  },
]
