/*
 * Makes exercises on the products of vectors: a dot product, the area of a parallelogram and a
 * scalar projection. Each `make` turns random whole numbers into an answer and a written working
 * that share the same intermediate values. Minus signs stand in the texts while the variables stay
 * positive, so formula and wording must be changed together.
 */
import { exactValue } from '../../kit/frames/practice'
import { num } from '../../kit/frames/senior'
import { simplified } from '../../kit/numbers'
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
    // The second component of a is −a2, hence the subtraction. For a = (3, −4, 2) and b = (5, 2,
    // 1) this is 15 − 8 + 2 = 9.
    const answer = first - second + third
    const products = `${a1} × ${b1} + (−${a2}) × ${b2} + ${a3} × ${b3}`
    const working = `${products} = ${first} − ${second} + ${third} = ${answer}`
    // The wrong choices for that example are 25 with the minus sign lost, 7 without the third
    // product, and 17 from adding up the components without their sign.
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
    // An even side keeps the area whole, because sin 30° halves the product: 12 × 7 / 2 = 42.
    const p = 2 * r(2, 8)
    const q = r(3, 9)
    const area = (p * q) / 2
    // The wrong choices leave out the sine, add the two sides, or give the perimeter.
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

export const scalarProjection: Topic = {
  id: 'c12-scalar-projection',
  name: ['सदिश का अदिश प्रक्षेप', 'The scalar projection of a vector'],
  rule: [
    'b की दिशा में a का अदिश प्रक्षेप = (a·b)/|b|, b ≠ 0',
    'The scalar projection of a in the direction of b = (a·b)/|b|, b ≠ 0',
  ],
  tip: [
    'अदिश गुणनफल को उस सदिश की लंबाई से भाग दें, जिसकी दिशा में प्रक्षेप लेना है।',
    'Divide the dot product by the length of the vector whose direction counts.',
  ],
  make(r) {
    // `z` meets the zero in b = (3, 4, 0), so it changes the question but not the answer.
    const [x, y, z] = [r(2, 30), r(2, 30), r(1, 20)]
    // This can be negative or zero: x = 4, y = 6 gives −12 and so −12/5, while x = 8, y = 6 gives
    // 0.
    const product = 3 * x - 4 * y
    // The answer is handed over as the unreduced pair `product` and 5, the same two numbers that
    // `simplified` gets in the last step. If either changes, the other must follow.
    return exactValue(
      [
        `b = (3, 4, 0) की दिशा में a = (${x}, −${y}, ${z}) का अदिश प्रक्षेप कितना है?`,
        `What is the scalar projection of a = (${x}, −${y}, ${z}) in the direction of b = (3, 4, 0)?`,
      ],
      [product, 5],
      [
        [
          `अदिश गुणनफल: a·b = ${x} × 3 − ${y} × 4 + ${z} × 0 = ${product}`,
          `The dot product is a·b = ${x} × 3 − ${y} × 4 + ${z} × 0 = ${product}`,
        ],
        [`b की लंबाई: √(3² + 4²) = √25 = 5`, `The length of b is √(3² + 4²) = √25 = 5`],
        [`भाग दें: (a·b)/|b| = ${simplified(product, 5)}`, `Divide: (a·b)/|b| = ${simplified(product, 5)}`],
      ],
    )
  },
}
