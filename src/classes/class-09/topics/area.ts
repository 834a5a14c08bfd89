/*
 * Questions on perimeter, area and circle measures are generated here, with numbers picked so that
 * the answers come out whole. Heron's topic scales one known triangle and passes its own list of
 * alternative results to num; the other topics take their values from fourNumbers and pass only
 * the answer to nearby. Where π would make a result irrational, the question asks for the factor k
 * in kπ or fixes π as 22/7. The circle topics multiply the drawn number by just the factor that
 * the later division removes.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

/**
 * Heron's formula gives a whole area for few triangles, so the sides are multiples of 3, 4 and 5.
 */
export const heron: Topic = {
  id: 'g9-heron',
  name: ['हीरोन का सूत्र', "Heron's formula"],
  rule: ['s = (a + b + c)/2, क्षेत्रफल = √[s(s−a)(s−b)(s−c)]', 's = (a + b + c)/2, Area = √[s(s−a)(s−b)(s−c)]'],
  tip: [
    'तीनों भुजाएँ दी हों, तो पहले अर्धपरिमाप s निकालें।',
    'When all three sides are given, find the semiperimeter s first.',
  ],
  make(r) {
    const k = r(1, 9)
    // The semiperimeter is (3k + 4k + 5k) / 2 = 6k, which leaves s − a = 3k, s − b = 2k and s − c
    // = k. Their product with s is 36k⁴, whose root is 6k². For k = 3 the sides are 9, 12 and 15,
    // s is 18 and the area is 54.
    const [a, b, c, s] = [3 * k, 4 * k, 5 * k, 6 * k]
    const root = `√(${s} × ${s - a} × ${s - b} × ${s - c}) = √${36 * k ** 4} = ${6 * k * k}`
    // The closing list holds results of typical slips: the semiperimeter, the product of the two
    // shorter sides without halving, and the perimeter. For k = 3 these are 18, 108 and 36.
    return num(
      [
        `एक त्रिभुज की भुजाएँ ${a} सेमी, ${b} सेमी और ${c} सेमी हैं। हीरोन के सूत्र से उसका क्षेत्रफल कितने सेमी² है?`,
        `The sides of a triangle are ${a} cm, ${b} cm and ${c} cm. By Heron's formula, what is its area in cm²?`,
      ],
      6 * k * k,
      [
        `s = (${a} + ${b} + ${c}) ÷ 2 = ${s}। क्षेत्रफल = ${root} सेमी²।`,
        `First s = (${a} + ${b} + ${c}) ÷ 2 = ${s}. The area = ${root} cm².`,
      ],
      [6 * k, 12 * k * k, 12 * k],
    )
  },
}

/**
 * Both shapes share base and height, so the question tests whether the learner halves only the
 * triangle.
 */
export const planar: Topic = {
  id: 'n9-planar',
  name: ['परिमाप और समतल क्षेत्रफल', 'perimeter and plane area'],
  rule: [
    'आयत P=2(l+b), A=lb। समांतर चतुर्भुज A=bh। त्रिभुज A=bh/2।',
    'Rectangle P=2(l+b), A=lb. Parallelogram A=bh. Triangle A=bh/2.',
  ],
  tip: ['ऊँचाई आधार पर लंबवत होनी चाहिए।', 'The height must be perpendicular to the base.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // An even base keeps the triangle's area whole, and whole is the area of the parallelogram
    // alone. With a = 4 and b = 3 the base is 8, the areas are 24 and 12, and the total is 3ab =
    // 36.
    const [base, whole] = [2 * a, 2 * a * b]
    return nearby({
      q: [
        `एक समांतर चतुर्भुज और एक त्रिभुज दोनों का आधार ${base} सेमी और ऊँचाई ${b} सेमी है। दोनों का कुल क्षेत्रफल कितने वर्ग सेमी है?`,
        `A parallelogram and a triangle both have a base of ${base} cm and a height of ${b} cm. What is their total area in square cm?`,
      ],
      answer: 3 * a * b,
      why: [
        `समांतर चतुर्भुज का क्षेत्रफल ${base} × ${b} = ${whole} वर्ग सेमी है। त्रिभुज का क्षेत्रफल इसका आधा है: ${whole} ÷ 2 = ${a * b} वर्ग सेमी। कुल क्षेत्रफल ${whole} + ${a * b} = ${3 * a * b} वर्ग सेमी है।`,
        `The area of the parallelogram is ${base} × ${b} = ${whole} square cm. The triangle has half that area: ${whole} ÷ 2 = ${a * b} square cm. The total is ${whole} + ${a * b} = ${3 * a * b} square cm.`,
      ],
    })
  },
}

export const circleMeasure: Topic = {
  id: 'n9-circle-measure',
  name: ['परिधि और वृत्त का क्षेत्रफल', 'circumference and area of circle'],
  rule: ['C=πd=2πr और A=πr²। π=C/d अपरिमेय है।', 'C=πd=2πr and A=πr². π=C/d is irrational.'],
  tip: [
    'उत्तर π के पदों में दें, या π का वही सन्निकटन लें, जो सवाल में दिया है।',
    'Answer in terms of π, or with the approximation that the question gives.',
  ],
  make(r) {
    // Only a is needed, as the radius. Asking for k keeps the answer exact, with no approximation
    // of π: a radius of 5 gives k = 25.
    const { a } = fourNumbers(r)
    return nearby({
      q: [
        `${a} सेमी त्रिज्या वाले वृत्त का क्षेत्रफल kπ वर्ग सेमी है। k का मान क्या है?`,
        `A circle with a radius of ${a} cm has an area of kπ square cm. What is k?`,
      ],
      answer: a * a,
      why: [
        `वृत्त का क्षेत्रफल πr² होता है। इसलिए k = ${a} × ${a} = ${a * a}।`,
        `The area of a circle is πr². So k = ${a} × ${a} = ${a * a}.`,
      ],
    })
  },
}

/**
 * The angle is fixed at 60°, so the radius alone varies from question to question.
 */
export const arc: Topic = {
  id: 'n9-arc',
  name: ['चाप की लंबाई', 'arc length'],
  rule: ['l=(θ/360°)×2πr।', 'l=(θ/360°)×2πr.'],
  tip: ['देखें कि कोण पूरे चक्कर का कौन-सा भाग है।', 'See what part of a full turn the angle is.'],
  make(r) {
    const { a } = fourNumbers(r)
    // An angle of 60° is a sixth of a turn, so a radius divisible by 6 gives a whole k. For a = 4
    // the radius is 24 and k = 2 × 24 ÷ 6 = 8. A different angle would need a different factor
    // here.
    const radius = 6 * a
    return nearby({
      q: [
        `एक वृत्त की त्रिज्या ${radius} सेमी है। 60° के केंद्रीय कोण वाला चाप kπ सेमी लंबा है। k का मान क्या है?`,
        `A circle has a radius of ${radius} cm. An arc with a central angle of 60° is kπ cm long. What is k?`,
      ],
      answer: 2 * a,
      why: [
        `60° पूरे चक्कर का छठा भाग है। परिधि 2π × ${radius} सेमी है। इसलिए k = 2 × ${radius} ÷ 6 = ${2 * a}।`,
        `An angle of 60° is a sixth of a full turn. The circumference is 2π × ${radius} cm. So k = 2 × ${radius} ÷ 6 = ${2 * a}.`,
      ],
    })
  },
}

export const sector: Topic = {
  id: 'n9-sector',
  name: ['त्रिज्यखंड का क्षेत्रफल', 'area of sector'],
  rule: ['A=(θ/360°)πr²।', 'A=(θ/360°)πr².'],
  tip: [
    'कोण पूरे चक्कर का जितना भाग है, वृत्त के क्षेत्रफल का उतना ही भाग लें।',
    'See what part of a full turn the angle is, and take that part of the circle’s area.',
  ],
  make(r) {
    const { a } = fourNumbers(r)
    // Doubling a makes the square of the radius divisible by 4, as the quarter circle needs. For a
    // = 3 the radius is 6 and k = 36 ÷ 4 = 9.
    const radius = 2 * a
    return nearby({
      q: [
        `एक वृत्त की त्रिज्या ${radius} सेमी है। उसके 90° वाले त्रिज्यखंड का क्षेत्रफल kπ वर्ग सेमी है। k का मान क्या है?`,
        `A circle has a radius of ${radius} cm. Its 90° sector has an area of kπ square cm. What is k?`,
      ],
      answer: a * a,
      why: [
        `90° पूरे चक्कर का चौथाई है, इसलिए πr² का चौथाई लें। k = ${radius} × ${radius} ÷ 4 = ${a * a}।`,
        `An angle of 90° is a quarter of a full turn, so take a quarter of πr². This gives k = ${radius} × ${radius} ÷ 4 = ${a * a}.`,
      ],
    })
  },
}

/**
 * Opposite sides are equal here, and a cyclic quadrilateral of that kind is a rectangle. The
 * formula therefore has to give the plain product of the sides, which is a quick way to check the
 * answer.
 */
export const cyclicArea: Topic = {
  id: 'n9-cyclic-area',
  name: ['ब्रह्मगुप्त का सूत्र', "Brahmagupta's formula"],
  rule: [
    'चक्रीय चतुर्भुज के लिए s=(a+b+c+d)/2 और A=√[(s−a)(s−b)(s−c)(s−d)]।',
    's=(a+b+c+d)/2 and A=√[(s−a)(s−b)(s−c)(s−d)] for cyclic quadrilaterals.',
  ],
  tip: ['चारों शीर्ष एक ही वृत्त पर होने चाहिए।', 'All four vertices must lie on a circle.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // With sides a, b, a, b the half perimeter is a + b, so subtracting a side leaves the other
    // one. That is why b comes first under the root. For a = 3 and b = 5 it reads √(5 × 3 × 5 × 3)
    // = √225 = 15.
    const root = `√(${b} × ${a} × ${b} × ${a}) = √${a * a * b * b} = ${a * b}`
    return nearby({
      q: [
        `एक चक्रीय चतुर्भुज की भुजाएँ क्रम से ${a}, ${b}, ${a} और ${b} सेमी हैं। ब्रह्मगुप्त के सूत्र से उसका क्षेत्रफल कितने वर्ग सेमी है?`,
        `A cyclic quadrilateral has sides of ${a}, ${b}, ${a} and ${b} cm, in this order. By Brahmagupta’s formula, what is its area in square cm?`,
      ],
      answer: a * b,
      why: [
        `आधा परिमाप s = ${a} + ${b} = ${a + b} है। s में से हर भुजा घटाने पर ${b}, ${a}, ${b} और ${a} मिलते हैं। क्षेत्रफल ${root} वर्ग सेमी है।`,
        `Half the perimeter is s = ${a} + ${b} = ${a + b}. Subtracting each side from s leaves ${b}, ${a}, ${b} and ${a}. So the area is ${root} square cm.`,
      ],
    })
  },
}

/**
 * The question says "about" because 22/7 only approximates π, although the result with that value
 * is a whole number.
 */
export const pi: Topic = {
  id: 'n9-pi',
  name: ['π के सन्निकटन', 'Approximation of π'],
  rule: [
    'π=C/d। 22/7 और 3.14 उसके सन्निकटन हैं। माधव की श्रेणी: π/4 = 1−1/3+1/5−1/7+…।',
    "π=C/d. The numbers 22/7 and 3.14 are approximations. Madhava's series is π/4 = 1−1/3+1/5−1/7+….",
  ],
  tip: ['सही मान और उसके दशमलव सन्निकटन में फ़र्क समझें।', 'Tell exact values from decimal approximations.'],
  make(r) {
    // A diameter of 7a cancels the 7 in 22/7. For a = 3 the diameter is 21 cm and the
    // circumference 22 × 3 = 66 cm.
    const { a } = fourNumbers(r)
    return nearby({
      q: [
        `एक वृत्त का व्यास ${7 * a} सेमी है। π = 22/7 लेने पर उसकी परिधि लगभग कितने सेमी है?`,
        `A circle has a diameter of ${7 * a} cm. Taking π as 22/7, about how many cm is its circumference?`,
      ],
      answer: 22 * a,
      why: [
        `परिधि π × व्यास होती है: 22/7 × ${7 * a} = ${22 * a} सेमी।`,
        `The circumference is π × diameter: 22/7 × ${7 * a} = ${22 * a} cm.`,
      ],
    })
  },
}
