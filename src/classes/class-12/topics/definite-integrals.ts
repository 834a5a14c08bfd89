import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const defintegral: Topic = {
  id: 'g12-defintegral',
  name: ['निश्चित समाकल', 'definite integral'],
  rule: ['∫ₐᵇ f(x)dx = F(b) − F(a), जहाँ F′ = f', '∫ₐ ᵇ f(x)dx = F(b) − F(a), where F′ = f'],
  tip: [
    'प्रतिअवकलज में पहले ऊपरी सीमा और फिर निचली सीमा रखें। पहले मान में से दूसरा घटाएँ।',
    'Put the upper limit into the antiderivative, then the lower one. Subtract the second value from the first.',
  ],
  make(r) {
    const a = r(1, 4)
    const b = a + r(2, 5)
    const k = r(2, 6)
    const [upper, lower] = [k * b * b, k * a * a]
    const value = `F(${b}) − F(${a}) = ${upper} − ${lower} = ${upper - lower}`
    return num(
      [
        `${a} से ${b} तक ${2 * k}x का निश्चित समाकल कितना है?`,
        `What is the definite integral of ${2 * k}x from ${a} to ${b}?`,
      ],
      upper - lower,
      [`प्रतिअवकलज F(x) = ${k}x² है। इसलिए ${value}।`, `An antiderivative is F(x) = ${k}x². So ${value}.`],
      [upper, k * (b - a) ** 2, upper + lower],
    )
  },
}

export const integralArea: Topic = {
  id: 'g12-integral-area',
  name: ['वक्र के नीचे का क्षेत्रफल', 'area under the curve'],
  rule: ['f(x) ≥ 0 हो, तो क्षेत्रफल = ∫ₐᵇ f(x)dx', 'Area on f(x) ≥ 0 = ∫ₐ ᵇ f(x)dx'],
  tip: [
    'x-अक्ष के ऊपर निश्चित समाकल वक्र के नीचे का क्षेत्रफल देता है।',
    'Above the x-axis the definite integral gives the area under the curve.',
  ],
  make(r) {
    const k = 3 * r(1, 4)
    const b = r(2, 6)
    const area = (k * b ** 3) / 3
    const third = k === 3 ? '' : k / 3
    const value = `${k === 3 ? '' : `${k / 3} × `}${b}³ − 0 = ${area}`
    return num(
      [
        `x = 0 से ${b} तक y = ${k}x² और x-अक्ष के बीच का क्षेत्रफल कितनी वर्ग इकाई है?`,
        `From x = 0 to ${b}, find the area between y = ${k}x² and the x-axis, in square units.`,
      ],
      area,
      [
        `0 से ${b} तक प्रतिअवकलज ${third}x³ की वृद्धि ${value} है।`,
        `From 0 to ${b}, the antiderivative ${third}x³ increases by ${value}.`,
      ],
      [k * b * b, 3 * area, area / 2],
    )
  },
}
