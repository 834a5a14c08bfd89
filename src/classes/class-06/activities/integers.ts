/*
 * Builds two written tasks on negative numbers, one about a lift and one about ordering. Minus
 * signs are typed into the sentences in front of positive values, so the numbers behind them must
 * be above 0 for the text to read properly. The first row sizes its numbers through scaled with
 * both n and level, while the second uses n alone.
 */
import { type ActivityRow, scaled } from '../../kit/activities'

export const lift: ActivityRow = [
  'm6-integer-elevator',
  'word',
  10,
  (n, level) => {
    // This one value fixes the whole trip. With 3 the lift goes from −3 to 7, climbs 10, comes
    // down 3 to floor 4 and travels 13 in all.
    const floor = scaled(n, level)
    // Equals (floor + 4) − (−floor), the subtraction that the solution prints. Change the top
    // floor in the sentences and this sum has to change with it.
    const climb = 2 * floor + 4
    return {
      question: [
        `एक इमारत में भूतल 0 है और उसके नीचे के तल ऋणात्मक हैं। लिफ़्ट तल −${floor} से तल ${floor + 4} तक ऊपर गई, फिर 3 तल नीचे आई। वह पहले कितने तल ऊपर गई? अब वह किस तल पर है? वह कुल कितने तल चली?`,
        `The ground floor of a building is 0 and the floors below it are negative. A lift goes up from floor −${floor} to floor ${floor + 4}, then down by 3 floors. How many floors does it go up? On which floor is it now? How many floors does it travel in all?`,
      ],
      solution: [
        `लिफ़्ट ${floor + 4} − (−${floor}) = ${climb} तल ऊपर गई। अब वह तल ${floor + 4} − 3 = ${floor + 1} पर है। वह कुल ${climb} + 3 = ${climb + 3} तल चली। लिफ़्ट कुल कितने तल चली और अंत में किस तल पर रुकी, ये अलग-अलग बातें हैं।`,
        `The lift goes up by ${floor + 4} − (−${floor}) = ${climb} floors. It is now on floor ${floor + 4} − 3 = ${floor + 1}. In all it travels ${climb} + 3 = ${climb + 3} floors. How far the lift travels and where it stops are two different things.`,
      ],
    }
  },
]

export const inOrder: ActivityRow = [
  'm6-integer-order',
  'reasoning',
  10,
  n => {
    // Kept as text because it is only printed. Being 3 further from 0 than n makes it both the
    // smallest number and the farthest from 0, as the solution claims. n = 4 gives −7 < −4 < 0 <
    // 4; n must be at least 1 for the four numbers to differ.
    const least = `−${n + 3}`
    return {
      question: [
        `${least}, ${n}, 0 और −${n} को संख्या रेखा पर दिखाएँ और बढ़ते क्रम में लिखें। क्या सबसे छोटी संख्या 0 के सबसे पास है? ${n} का योज्य प्रतिलोम क्या है?`,
        `Mark ${least}, ${n}, 0 and −${n} on a number line and write them in increasing order. Is the smallest number the one closest to 0? What is the additive inverse of ${n}?`,
      ],
      solution: [
        `बढ़ता क्रम ${least} < −${n} < 0 < ${n} है। सबसे छोटी संख्या ${least} है। वह 0 के सबसे पास नहीं, बल्कि सबसे दूर है: ${n + 3} इकाई। ${n} का योज्य प्रतिलोम −${n} है, क्योंकि ${n} + (−${n}) = 0 होता है।`,
        `In increasing order: ${least} < −${n} < 0 < ${n}. The smallest number is ${least}. It is not the closest to 0 but the farthest from it: ${n + 3} units. The additive inverse of ${n} is −${n}, because ${n} + (−${n}) = 0.`,
      ],
    }
  },
]
