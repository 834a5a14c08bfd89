/*
 * Makes two kinds of shopping exercise in rupees. The change question is worked out here from an
 * amount paid and a price, while the bill question comes whole from the shared `moneySum`.
 */
import { pick } from '../../../common/random'
import { moneySum } from '../../kit/everyday'
import { numberQuiz } from '../../kit/frames/junior'
import type { Topic } from '../../kit/topic'
import { rupees } from '../../kit/units'

export const moneyChange: Topic = {
  id: 'g3-money-change',
  name: ['कितने रुपये वापस?', 'How much change?'],
  rule: ['दिए हुए रुपये − खर्च हुए रुपये = वापस मिले रुपये', 'Rupees given − rupees spent = change'],
  tip: [
    'जाँचें कि कीमत और वापस मिले रुपये जोड़ने पर दिए हुए रुपये मिलते हैं।',
    'Check that the price and the change add up to what you paid.',
  ],
  make(r) {
    const paid = pick(r, [20, 50, 100])
    // Drawn after `paid`, which caps it: the change is at least 2, so the option `change - 1`
    // stays above 0. Paying 50 for 32 gives 18, with 82 (added instead of subtracted), 19 and 17
    // as wrong options.
    const price = r(5, paid - 2)
    const change = paid - price
    return numberQuiz(
      [
        `एक कॉपी ₹${price} की है। आप ₹${paid} देते हैं। आपको कितने रुपये वापस मिलेंगे?`,
        `A notebook costs ₹${price}. You pay ₹${paid}. How many rupees should you get back?`,
      ],
      change,
      [paid + price, change + 1, change - 1],
      [
        `${paid} − ${price} = ${change} रुपये। जाँचें: ${price} + ${change} = ${paid}।`,
        `${paid} − ${price} = ${change} rupees. Check: ${price} + ${change} = ${paid}.`,
      ],
      rupees,
    )
  },
}

export const bill: Topic = {
  id: 'g3-bill',
  name: ['दुकान का बिल', 'A bill at the shop'],
  rule: [
    'कुल कीमत = सभी कीमतों का जोड़। वापस मिले रुपये = दिए हुए रुपये − कुल कीमत।',
    'Total cost = sum of the prices. Change = rupees paid − total cost.',
  ],
  tip: ['पहले देखें कि कुल बिल पूछा गया है या वापस मिलने वाले रुपये।', 'First see whether the bill or the change is asked for.'],
  make: r => moneySum(r, 100, 399),
}
