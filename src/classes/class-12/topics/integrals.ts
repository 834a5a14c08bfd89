import { num, question, sup } from '../../kit/frames/senior'
import { fraction, simplified } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const antiderivative: Topic = {
  id: 'g12-antiderivative',
  name: ['अनिश्चित समाकल', 'indefinite integral'],
  rule: '∫ xⁿ dx = xⁿ⁺¹/(n+1) + C, n ≠ −1',
  tip: [
    'घात में 1 जोड़ें, नई घात से भाग दें और अवकलन करके जाँचें।',
    'Raise the power by one, divide by the new power, and check by differentiating.',
  ],
  make(r) {
    const n = r(2, 6)
    const k = r(2, 8)
    const p = k * (n + 1)
    const [before, after] = [`${p}x${sup(n)}`, `x${sup(n + 1)}`]
    return num(
      [`∫ ${before} dx = B${after} + C है। B का मान कितना है?`, `What is B in ∫ ${before} dx = B${after} + C?`],
      k,
      [
        `गुणांक को नई घात से भाग दें: B = ${p} ÷ ${n + 1} = ${k}। जाँच: ${k}${after} का अवकलज ${before} है।`,
        `Divide the coefficient by the new power: B = ${p} ÷ ${n + 1} = ${k}. Check: the derivative of ${k}${after} is ${before}.`,
      ],
      [p, n + 1, p * n],
    )
  },
}

export const trigIntegral: Topic = {
  id: 'g12-trig-integral',
  name: ['त्रिकोणमितीय समाकल', 'trigonometric integral'],
  rule: '∫ sin(kx) dx = −cos(kx)/k + C, k ≠ 0',
  tip: ['cos(kx) के अवकलन से ऋण चिह्न और गुणक k आते हैं।', 'Differentiating cos(kx) brings a minus sign and the factor k.'],
  make(r) {
    const k = r(2, 9)
    const value = `[−cos π + cos 0]/${k} = ${simplified(2, k)}`
    return question(
      [
        `x रेडियन में है। 0 से π/${k} तक sin(${k}x) का निश्चित समाकल कितना है?`,
        `With x in radians, what is the definite integral of sin(${k}x) from 0 to π/${k}?`,
      ],
      fraction(2, k),
      [
        `प्रतिअवकलज −cos(${k}x)/${k} है। सीमाओं पर इसके मानों का अंतर ${value} है।`,
        `An antiderivative is −cos(${k}x)/${k}. Its values at the two limits differ by ${value}.`,
      ],
      [fraction(1, k), fraction(2, k * k), '0', '2'],
    )
  },
}
