/*
 * Builds three exercises on lines in space from random whole numbers: a coordinate on a line, the
 * cosine of an angle and a shortest distance. Each `make` draws its numbers first, computes the
 * answer from them and puts the same values into the Hindi and English texts, so question, working
 * and answer agree. The numbers are arranged so that roots never have to be written. The results
 * then go to a frame that takes the question, answer and working.
 */
import { exactValue } from '../../kit/frames/practice'
import { num, question, triangles } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const line: Topic = {
  id: 'g12-line',
  name: ['अंतरिक्ष में रेखा', 'three dimensional line'],
  rule: 'r = a + λb',
  tip: [
    'a रेखा का एक बिंदु और b उसका दिशा सदिश है। a के हर निर्देशांक में b के संगत घटक का λ गुना जोड़ें।',
    'Here a is a point of the line and b its direction vector. To each coordinate of a, add λ times the matching component of b.',
  ],
  make(r) {
    const a = r(1, 7)
    const b = r(2, 8)
    const c = r(1, 6)
    const s = r(2, 5)
    const t = r(2, 6)
    // `s` is kept positive and its minus sign is written into the texts, so it has to be
    // subtracted here. With b = 5, s = 3 and t = 4 the answer is 5 − 12 = −7; negative answers are
    // normal.
    const answer = b - s * t
    const line = `r = (${a}, ${b}, ${c}) + λ(1, −${s}, 2)`
    const working = `y = ${b} + ${t} × (−${s}) = ${b} − ${s * t} = ${answer}`
    // The wrong choices are the x-coordinate, the z-coordinate and the y-coordinate with the sign
    // of `s` lost.
    return num(
      [
        `रेखा ${line} पर λ = ${t} वाले बिंदु का y-निर्देशांक कितना है?`,
        `What is the y-coordinate of the point with λ = ${t} on the line ${line}?`,
      ],
      answer,
      [`λ = ${t} रखने पर ${working}।`, `With λ = ${t}, ${working}.`],
      [a + t, c + 2 * t, b + s * t],
    )
  },
}

export const angleBetweenLines: Topic = {
  id: 'g12-3d-angle',
  name: ['दो रेखाओं के बीच का कोण', 'angle between two lines'],
  rule: ['छोटे कोण के लिए cos θ = |b₁ · b₂| / (|b₁| |b₂|)।', 'For the smaller angle, cos θ = |b₁ · b₂| / (|b₁| |b₂|).'],
  tip: [
    'दिशा सदिशों के अदिश गुणनफल का निरपेक्ष मान लें और उसे सदिशों के परिमाणों के गुणनफल से भाग दें।',
    'Take the absolute value of the dot product of the direction vectors and divide it by the product of their magnitudes.',
  ],
  make(r) {
    const p = r(1, 8)
    const k = r(1, 6)
    const [a, b, c] = triangles[r(0, 2)]
    // `c * k` is the length of the second vector only if a² + b² = c². With 3, 4, 5 and p = 2, k =
    // 3 the vectors are (2, 0, 0) and (−9, 12, 0), which gives 18/(2 × 15) = 3/5. Both `p` and `k`
    // cancel, so the answer is a/c.
    const [dot, length] = [p * a * k, c * k]
    // The last wrong choice, −a/c, belongs to the obtuse angle: it is what remains if the absolute
    // value is forgotten.
    return question(
      [
        `दो रेखाओं के दिशा सदिश (${p}, 0, 0) और (−${a * k}, ${b * k}, 0) हैं। उनके बीच के छोटे कोण का cos कितना है?`,
        `Two lines have the direction vectors (${p}, 0, 0) and (−${a * k}, ${b * k}, 0). What is the cosine of the smaller angle between them?`,
      ],
      `${a}/${c}`,
      [
        `अदिश गुणनफल का निरपेक्ष मान ${dot} है और सदिशों के परिमाण ${p} तथा ${length} हैं। इसलिए cos θ = ${dot}/(${p} × ${length}) = ${a}/${c}।`,
        `The absolute value of the dot product is ${dot} and the magnitudes are ${p} and ${length}. So cos θ = ${dot}/(${p} × ${length}) = ${a}/${c}.`,
      ],
      [`${b}/${c}`, `${a}/${b}`, `${c}/${a}`, `-${a}/${c}`],
    )
  },
}

export const skewDistance: Topic = {
  id: 'c12-skew-distance',
  name: ['विषमतलीय रेखाओं के बीच की दूरी', 'The distance between skew lines'],
  rule: 'd = |(b₁×b₂)·(a₂−a₁)|/|b₁×b₂|, b₁×b₂ ≠ 0',
  tip: [
    'दिशाओं के सदिश गुणनफल से वह दिशा मिलती है, जो दोनों रेखाओं पर लंब है।',
    'The cross product of the directions is perpendicular to both lines.',
  ],
  make(r) {
    // Both directions are fixed and lie flat, so only the difference in height counts; `p` and `q`
    // merely shift the second line. As `gap` starts at 1, the lines never meet. For gap = 7 the
    // working gives 14 ÷ 2 = 7.
    const [a, gap, p, q] = [r(1, 20), r(1, 30), r(1, 15), r(1, 15)]
    return exactValue(
      [
        `रेखाओं r = (0, 0, ${a}) + λ(1, 1, 0) और r = (${p}, ${q}, ${a + gap}) + μ(1, −1, 0) के बीच की न्यूनतम दूरी कितनी है?`,
        `What is the shortest distance between the lines r = (0, 0, ${a}) + λ(1, 1, 0) and r = (${p}, ${q}, ${a + gap}) + μ(1, −1, 0)?`,
      ],
      [gap],
      [
        [
          `दोनों दिशाओं का सदिश गुणनफल (0, 0, −2) है, और उसकी लंबाई 2 है`,
          `The cross product of the two directions is (0, 0, −2), and its length is 2`,
        ],
        [
          `रेखाओं के दिए हुए बिंदुओं को जोड़ने वाला सदिश (${p}, ${q}, ${gap}) है; दोनों का अदिश गुणनफल परिमाण में 2 × ${gap} = ${2 * gap}`,
          `The given points of the lines are joined by (${p}, ${q}, ${gap}); its dot product with the cross product has the magnitude 2 × ${gap} = ${2 * gap}`,
        ],
        [`इसे लंबाई 2 से भाग दें: ${2 * gap} ÷ 2 = ${gap}`, `Divide it by the length 2: ${2 * gap} ÷ 2 = ${gap}`],
      ],
    )
  },
}
