/*
 * Builds three money and percentage topics: a share of a total, profit percentage and simple
 * interest. Unlike topics that leave the choices to a helper, each `make` here draws its own
 * numbers and lists its own wrong answers for `numberQuestion`, with a unit as the last argument.
 * The ranges and lists are chosen together so that each percentage works out to a whole number.
 * Changing one of them means checking the division by 100 again.
 */
import { pick } from '../../../common/random'
import { numberQuestion } from '../../kit/frames/middle'
import type { Topic } from '../../kit/topic'
import { parcels, percent, rupees } from '../../kit/units'

export const percentage: Topic = {
  id: 'g7-percent',
  name: ['प्रतिशत', 'percentage'],
  rule: ['p% का मतलब है 100 में से p भाग।', 'p% means p divided by 100.'],
  tip: ['कुल मात्रा को प्रतिशत से गुणा करें और 100 से भाग दें।', 'Multiply the total by the percentage and divide by 100.'],
  make(r) {
    const share = pick(r, [5, 10, 15, 20, 25, 30, 40, 50, 75])
    // A multiple of 20 times a share that is a multiple of 5 is divisible by 100, so the number of
    // parcels is whole. For 60 parcels and 15% it is 9.
    const total = 20 * r(2, 11)
    const small = (total * share) / 100
    return numberQuestion(
      [
        `एक स्टेशन पर ${total} पार्सल हैं। उनमें से ${share}% छोटे हैं। छोटे पार्सल कितने हैं?`,
        `There are ${total} parcels at a station, and ${share}% of them are small. How many parcels are small?`,
      ],
      small,
      [total - small, share, small + 5, total],
      [
        `${total} का ${share}% = ${total} × ${share} ÷ 100 = ${small} पार्सल।`,
        `${share}% of ${total} is ${total} × ${share} ÷ 100 = ${small} parcels.`,
      ],
      parcels,
    )
  },
}

export const profit: Topic = {
  id: 'g7-profit',
  name: ['लाभ प्रतिशत', 'profit percentage'],
  rule: [
    'लाभ % = (विक्रय मूल्य − क्रय मूल्य) ÷ क्रय मूल्य × 100',
    'Profit % = ( Selling Price − Purchasing Price ) ÷ Purchasing Price × 100',
  ],
  tip: ['पहले लाभ निकालें, फिर उसकी तुलना क्रय मूल्य से करें।', 'Find the profit first, then compare it with the cost price.'],
  make(r) {
    // A cost in whole hundreds makes the profit whole for any whole percentage. Starting at 200
    // also keeps the profit in rupees different from the percentage, which is one of the wrong
    // choices.
    const cost = 100 * r(2, 10)
    const share = pick(r, [5, 10, 15, 20, 25, 30])
    // Inside this method the name hides the topic `profit`. A cost of 400 at 15% gives a profit of
    // 60 and a sale price of 460.
    const profit = (cost * share) / 100
    const sale = cost + profit
    return numberQuestion(
      [
        `एक दुकानदार ने एक बैग ₹${cost} में खरीदा और ₹${sale} में बेचा। उसे कितने प्रतिशत लाभ हुआ?`,
        `A shopkeeper bought a bag for ₹${cost} and sold it for ₹${sale}. What was the profit percentage?`,
      ],
      share,
      [profit, share + 5, 100 - share, 2 * share],
      [
        `लाभ ${sale} − ${cost} = ${profit} रुपये है। लाभ प्रतिशत ${profit} ÷ ${cost} × 100 = ${share} % है।`,
        `The profit is ${sale} − ${cost} = ${profit} rupees. The profit percentage is ${profit} ÷ ${cost} × 100 = ${share} %.`,
      ],
      percent,
    )
  },
}

export const interest: Topic = {
  id: 'g7-interest',
  name: ['साधारण ब्याज', 'simple interest'],
  rule: ['ब्याज = मूलधन × वार्षिक दर × समय (वर्ष) ÷ 100', 'Interest = Principal × Annual Rate × Time (Years ) ÷ 100'],
  tip: ['साधारण ब्याज हर साल केवल मूलधन पर मिलता है।', 'Simple interest is earned each year on the principal only.'],
  make(r) {
    const principal = 100 * r(5, 24)
    const rate = r(3, 10)
    const years = r(2, 4)
    // The principal is a multiple of 100, so one year's interest is a whole number of rupees. For
    // ₹800 at 5% it is 40, and three years earn 120.
    const yearly = (principal * rate) / 100
    const interest = yearly * years
    return numberQuestion(
      [
        `₹${principal} पर ${rate}% वार्षिक दर से ${years} साल का साधारण ब्याज कितना होगा?`,
        `How much simple interest does ₹${principal} earn in ${years} years at ${rate}% per year?`,
      ],
      interest,
      [yearly, principal + interest, yearly * (years + 1)],
      [
        `1 साल का ब्याज ${principal} × ${rate} ÷ 100 = ${yearly} रुपये है। इसलिए ${years} साल का ब्याज ${yearly} × ${years} = ${interest} रुपये होगा।`,
        `In 1 year it earns ${principal} × ${rate} ÷ 100 = ${yearly} rupees. So in ${years} years it earns ${yearly} × ${years} = ${interest} rupees.`,
      ],
      rupees,
    )
  },
}
