/*
 * Makes the pictograph exercises of this class. The first topic leaves its numbers and text to the
 * shared groupTable, while the second draws its own numbers and writes question and working in
 * Hindi and English from the same values.
 */
import { groupTable } from '../../kit/everyday'
import { numberFound, startWithGivens } from '../../kit/frames/practice'
import type { Topic } from '../../kit/topic'

export const data: Topic = {
  id: 'g4-data',
  name: ['आमों का चित्रालेख', 'A pictograph of mangoes'],
  rule: ['कुल = निशानों की संख्या × एक निशान का मान', 'Total = number of marks × value of one mark'],
  tip: ['पहले देखें कि एक निशान कितने आम दिखाता है।', 'First read how many mangoes one mark stands for.'],
  make: r => groupTable(r, ['आम', 'mango'], ['कितने आम', 'mangoes'], 5),
}

export const dataDifference: Topic = {
  id: 'c4-data-difference',
  name: ['चित्रालेख में अंतर', 'The difference in a pictograph'],
  rule: ['अंतर = ज़्यादा सितारे × एक सितारे का मान', 'Difference = extra stars × value of one star'],
  tip: startWithGivens,
  make(r) {
    const fewer = r(2, 9)
    // The surplus is drawn instead of the second star count, so game A is ahead every time and the
    // fixed wording holds. With fewer 4, extra 3 and each 5, game A has 7 stars and the answer is
    // 3 × 5 = 15.
    const extra = r(1, 7)
    const each = r(2, 9)
    const more = fewer + extra
    return numberFound(
      [
        `चित्रालेख में एक ★ ${each} बच्चे दिखाता है। खेल A के सामने ${more} सितारे हैं और खेल B के सामने ${fewer}। खेल A को कितने ज़्यादा बच्चों ने चुना?`,
        `In a pictograph one ★ stands for ${each} children. Game A has ${more} stars and game B has ${fewer}. How many more children chose game A?`,
      ],
      extra * each,
      [
        `सितारों का अंतर निकालें: ${more} − ${fewer} = ${extra}। हर सितारा ${each} बच्चे दिखाता है: ${extra} × ${each} = ${extra * each}।`,
        `Find the difference in stars: ${more} − ${fewer} = ${extra}. Each star stands for ${each} children: ${extra} × ${each} = ${extra * each}.`,
      ],
    )
  },
}
