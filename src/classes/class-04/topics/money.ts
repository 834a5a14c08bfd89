import { moneySum } from '../../kit/everyday'
import type { Topic } from '../../kit/topic'

export const bill: Topic = {
  id: 'g4-bill',
  name: ['खरीदारी का बिल', 'The shopping bill'],
  rule: [
    'कुल कीमत = सभी कीमतों का जोड़। वापस मिलने वाले रुपये = दिए गए रुपये − कुल कीमत।',
    'Total cost = sum of the prices. Change = amount paid − total cost.',
  ],
  tip: ['पहले देखें कि कुल बिल पूछा गया है या वापस मिलने वाले रुपये।', 'First see whether the bill or the change is asked for.'],
  make: r => moneySum(r, 120, 950),
}
