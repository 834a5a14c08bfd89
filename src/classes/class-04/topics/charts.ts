import { groupTable } from '../../kit/everyday'
import type { Topic } from '../../kit/topic'

export const data: Topic = {
  id: 'g4-data',
  name: ['आमों का चित्रालेख', 'A pictograph of mangoes'],
  rule: ['कुल = निशानों की संख्या × एक निशान का मान', 'Total = number of marks × value of one mark'],
  tip: ['पहले देखें कि एक निशान कितने आम दिखाता है।', 'First read how many mangoes one mark stands for.'],
  make: r => groupTable(r, ['आम', 'mango'], ['कितने आम', 'mangoes'], 5),
}
