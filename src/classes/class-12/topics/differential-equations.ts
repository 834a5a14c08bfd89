import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const differential: Topic = {
  id: 'g12-differential',
  name: ['अवकल समीकरण', 'differential equation'],
  rule: 'dy/dx = f(x) ⇒ y = ∫ f(x)dx + C',
  tip: ['प्रारंभिक शर्त से समाकलन का अचर C निकलता है।', 'The initial condition fixes the constant of integration C.'],
  make(r) {
    const k = r(2, 6)
    const a = r(1, 8)
    const x = r(2, 5)
    const grown = k * x * x
    const value = `y(${x}) = ${grown} + ${a} = ${grown + a}`
    return num(
      [
        `dy/dx = ${2 * k}x और y(0) = ${a} है। y(${x}) का मान कितना है?`,
        `Given dy/dx = ${2 * k}x and y(0) = ${a}, what is y(${x})?`,
      ],
      grown + a,
      [
        `समाकलन से y = ${k}x² + C मिलता है। y(0) = ${a} से C = ${a} मिलता है। इसलिए ${value}।`,
        `Integrating gives y = ${k}x² + C. The condition y(0) = ${a} gives C = ${a}. So ${value}.`,
      ],
      [grown, 2 * k * x + a, 2 * grown + a],
    )
  },
}
