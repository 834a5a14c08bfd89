import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const dot: Topic = {
  id: 'g12-dot',
  name: ['अदिश गुणनफल', 'Scalar (dot) product'],
  rule: 'a · b = a₁b₁ + a₂b₂ + a₃b₃',
  tip: [
    'संगत घटकों को आपस में गुणा करें और गुणनफलों को जोड़ें। परिणाम एक अदिश होता है।',
    'Multiply corresponding components and add the products. The result is a scalar.',
  ],
  make(r) {
    const [a1, a2, a3] = [r(1, 6), r(2, 7), r(1, 5)]
    const [b1, b2, b3] = [r(2, 6), r(1, 4), r(1, 5)]
    const [first, second, third] = [a1 * b1, a2 * b2, a3 * b3]
    const answer = first - second + third
    const products = `${a1} × ${b1} + (−${a2}) × ${b2} + ${a3} × ${b3}`
    const working = `${products} = ${first} − ${second} + ${third} = ${answer}`
    return num(
      [
        `सदिश a = (${a1}, −${a2}, ${a3}) और b = (${b1}, ${b2}, ${b3}) हैं। a · b का मान कितना है?`,
        `Let a = (${a1}, −${a2}, ${a3}) and b = (${b1}, ${b2}, ${b3}) be vectors. What is a · b?`,
      ],
      answer,
      [`a · b = ${working}।`, `The dot product is ${working}.`],
      [first + second + third, first - second, a1 + a2 + a3 + b1 + b2 + b3],
    )
  },
}

export const vectorArea: Topic = {
  id: 'g12-vector-area',
  name: ['सदिश गुणनफल और क्षेत्रफल', 'Cross product and area'],
  rule: ['समांतर चतुर्भुज का क्षेत्रफल = |a × b| = |a||b| sin θ', 'Area of parallelogram = |a × b| = |a||b| sin θ'],
  tip: [
    'इन्हीं दो भुजाओं वाले त्रिभुज का क्षेत्रफल इसका आधा होता है।',
    'The triangle with the same two sides has half this area.',
  ],
  make(r) {
    const p = 2 * r(2, 8)
    const q = r(3, 9)
    const area = (p * q) / 2
    return num(
      [
        `एक समांतर चतुर्भुज की आसन्न भुजाएँ ${p} और ${q} इकाई लंबी हैं और उनके बीच का कोण 30° है। उसका क्षेत्रफल कितनी वर्ग इकाई है?`,
        `Two adjacent sides of a parallelogram are ${p} and ${q} units long, and the angle between them is 30°. What is its area in square units?`,
      ],
      area,
      [
        `sin 30° = 1/2 है। इसलिए क्षेत्रफल ${p} × ${q} × 1/2 = ${area} है।`,
        `We know sin 30° = 1/2. So the area is ${p} × ${q} × 1/2 = ${area}.`,
      ],
      [p * q, p + q, 2 * (p + q)],
    )
  },
}
