/*
 * Builds one task that chains a 20% profit into two years of simple interest, to show that the two
 * percentages are taken of different amounts.
 */
import type { ActivityRow } from '../../kit/activities'

export const soldAndSaved: ActivityRow = [
  'm7-percent-profit-interest',
  'case',
  { haryana: 7 },
  n => {
    // All four amounts are multiples of n, so they stay whole rupees. The interest is on the
    // selling price, not on the cost: 120n × 5 × 2/100 = 12n. For n = 3 the texts show ₹300, ₹60,
    // ₹360 and ₹36. The rates 20% and 5% and the 2 years are typed into the texts, so these
    // factors must change with them.
    const [cost, profit, price, interest] = [100 * n, 20 * n, 120 * n, 12 * n]
    return {
      question: [
        `एक दुकानदार ने ₹${cost} की चीज़ 20% लाभ पर बेची। बेचने से मिली पूरी रकम उसने 5% वार्षिक साधारण ब्याज पर 2 वर्ष के लिए बैंक में रखी। विक्रय मूल्य और ब्याज निकालें। 20% किस रकम पर है और 5% किस रकम पर?`,
        `A shopkeeper sells an article that cost ₹${cost} at a profit of 20%. The whole selling price goes into a bank for 2 years at 5% simple interest per year. Find the selling price and the interest. Which amount is the 20% taken of, and which amount the 5%?`,
      ],
      solution: [
        `लाभ ${cost} × 20/100 = ₹${profit} है, इसलिए विक्रय मूल्य ${cost} + ${profit} = ₹${price} है। ब्याज ${price} × 5 × 2/100 = ₹${interest} है। लाभ का 20% क्रय मूल्य ₹${cost} पर है और ब्याज का 5% जमा की गई रकम ₹${price} पर है।`,
        `The profit is ${cost} × 20/100 = ₹${profit}, so the selling price is ${cost} + ${profit} = ₹${price}. The interest is ${price} × 5 × 2/100 = ₹${interest}. The 20% is taken of the cost price ₹${cost}, and the 5% of the deposit ₹${price}.`,
      ],
    }
  },
]
