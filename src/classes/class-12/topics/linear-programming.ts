import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const lpp: Topic = {
  id: 'g12-lpp',
  name: ['रैखिक प्रोग्रामन', 'linear programming'],
  rule: [
    'परिबद्ध सुसंगत बहुभुज के शीर्षों पर उद्देश्य फलन का मान निकालें।',
    'Evaluate the objective function at the vertices of the bounded feasible polygon.',
  ],
  tip: [
    'हर शीर्ष पर Z का मान निकालें। इनमें सबसे बड़ा मान ही अधिकतम मान है।',
    'Work out Z at each feasible vertex. The greatest of these values is the maximum.',
  ],
  make(r) {
    const a = r(2, 6)
    const b = r(3, 8)
    const x = r(3, 9)
    const y = r(4, 10)
    const [onX, onY] = [a * x, b * y]
    const most = Math.max(onX, onY)
    return num(
      [
        `सुसंगत क्षेत्र के शीर्ष (0, 0), (${x}, 0) और (0, ${y}) हैं। Z = ${a}x + ${b}y का अधिकतम मान कितना है?`,
        `The feasible region has vertices (0,0), (${x},0) and (0,${y}). Find the maximum of Z = ${a}x + ${b}y.`,
      ],
      most,
      [
        `इन शीर्षों पर Z के मान क्रम से 0, ${onX} और ${onY} हैं। इनमें सबसे बड़ा मान ${most} है।`,
        `At these vertices Z is 0, ${onX} and ${onY}, in this order. The largest value, ${most}, is the maximum.`,
      ],
      [onX + onY, Math.min(onX, onY), 0],
    )
  },
}
