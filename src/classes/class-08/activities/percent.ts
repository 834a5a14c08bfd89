/*
 * Builds class 8 tasks on percentages: a rise followed by an equal fall, simple against compound
 * interest, and a discount followed by a tax. In each of them a second percentage is taken of a
 * changed amount. The functions write the money amounts as multiples of n, so the percentages in
 * the texts are the same for every n above 0.
 */
import type { ActivityRow } from '../../kit/activities'

export const upAndDown: ActivityRow = [
  'm8-successive-percentage',
  'reasoning',
  { ncert: 8, haryana: 7 },
  n => {
    // The price goes from 100n to 120n and then loses 20% of 120n, which is 24n. For n = 5 that is
    // 500, 600 and 480, a loss of 20 or 4%. Whole multipliers keep the amounts whole for whole n,
    // with no rounding errors from factors such as 1.2.
    const [price, raised, lowered] = [100 * n, 120 * n, 96 * n]
    return {
      question: [
        `एक चीज़ का दाम ₹${price} था। दाम पहले 20% बढ़ा और फिर 20% घटा। क्या वह फिर ₹${price} हो गया? हर बार 20% किस रकम पर निकाला गया?`,
        `The price of an article was ₹${price}. It went up by 20% and then down by 20%. Is it ₹${price} again? Of which amount was the 20% taken each time?`,
      ],
      solution: [
        `नहीं। ${price} का 20% ₹${20 * n} है, इसलिए दाम ₹${raised} हुआ। अब ${raised} का 20% ₹${24 * n} है, इसलिए दाम ${raised} − ${24 * n} = ₹${lowered} रह गया। यह पहले से ₹${price - lowered}, यानी 4% कम है। दोनों बार प्रतिशत अलग रकम पर है, इसलिए बढ़ना और घटना बराबर नहीं होते।`,
        `No. 20% of ${price} is ₹${20 * n}, so the price became ₹${raised}. Then 20% of ${raised} is ₹${24 * n}, so it fell to ${raised} − ${24 * n} = ₹${lowered}. That is ₹${price - lowered}, or 4%, less than at first. The two percentages are taken of different amounts, so they do not cancel.`,
      ],
    }
  },
]

/**
 * Compound interest exceeds simple interest by the 10% earned in the second year on the first
 * year’s interest, so the gap is 10% of 100n, or 10n.
 */
export const twoKindsOfInterest: ActivityRow = [
  'm8-simple-compound-compare',
  'calculate',
  { ncert: 8, haryana: 7 },
  n => {
    // Here yearly is 10% of the sum, and twice that is the simple interest. The compound amount is
    // written as 1210n, because 1000n × 1.1 × 1.1 might not come out exact in floating point. For
    // n = 3 the interest is 600 or 630, a gap of 30.
    const [sum, yearly] = [1000 * n, 100 * n]
    return {
      question: [
        `₹${sum} को 10% वार्षिक दर पर 2 वर्ष के लिए जमा किया गया। साधारण ब्याज और हर वर्ष जुड़ने वाला चक्रवृद्धि ब्याज निकालें। चक्रवृद्धि में दूसरे वर्ष ज़्यादा ब्याज क्यों मिलता है?`,
        `₹${sum} is deposited for 2 years at 10% a year. Find the simple interest, and the compound interest when it is added every year. Why does the second year bring more with compound interest?`,
      ],
      solution: [
        `साधारण ब्याज ${sum} × 10 × 2/100 = ₹${2 * yearly} है। चक्रवृद्धि में रकम हर वर्ष 10% बढ़ती है, यानी 1.1 गुनी हो जाती है। 2 वर्ष बाद मिश्रधन ${sum} × 1.1 × 1.1 = ₹${1210 * n} है, इसलिए ब्याज ${1210 * n} − ${sum} = ₹${210 * n} है। यह ₹${10 * n} ज़्यादा है, क्योंकि दूसरे वर्ष पहले वर्ष के ब्याज ₹${yearly} पर भी ब्याज मिलता है।`,
        `The simple interest is ${sum} × 10 × 2/100 = ₹${2 * yearly}. With compound interest the money grows by 10% every year, so it becomes 1.1 times as much. After 2 years the amount is ${sum} × 1.1 × 1.1 = ₹${1210 * n}, so the interest is ${1210 * n} − ${sum} = ₹${210 * n}. That is ₹${10 * n} more, because in the second year the first year’s interest of ₹${yearly} earns interest too.`,
      ],
    }
  },
]

export const discountAndTax: ActivityRow = [
  'm8-discount-tax-bill',
  'case',
  { ncert: 8, haryana: 7 },
  n => {
    // The tax is 5% of 90n and the bill is 90n plus that tax. Odd n leaves half a rupee, so two
    // decimals are shown, while even n gives whole amounts: n = 3 yields 13.50 and 283.50, n = 4
    // yields 18 and 378. After toFixed both values are strings, ready for the texts but not for
    // further sums with +. If the rates change, the test for odd n must be checked again.
    const [marked, reduced] = [100 * n, 90 * n]
    const [tax, bill] = [4.5 * n, 94.5 * n].map(amount => amount.toFixed(n % 2 ? 2 : 0))
    return {
      question: [
        `एक चीज़ का अंकित मूल्य ₹${marked} है। उस पर पहले 10% छूट मिलती है। फिर घटे हुए दाम पर 5% कर लगता है। कुल कितने रुपये देने होंगे? यह अंकित मूल्य से कितने प्रतिशत कम है?`,
        `An article is marked at ₹${marked}. First there is a discount of 10%. Then a tax of 5% is added to the reduced price. How much do you pay? By what percentage is this below the marked price?`,
      ],
      solution: [
        `छूट के बाद दाम ${marked} − ${10 * n} = ₹${reduced} है। कर ${reduced} × 5/100 = ₹${tax} है, इसलिए कुल ${reduced} + ${tax} = ₹${bill} देने होंगे। ${bill}/${marked} × 100 = 94.5 है, इसलिए यह अंकित मूल्य का 94.5% है, यानी 5.5% कम। 10 − 5 = 5% कहना गलत है, क्योंकि दोनों प्रतिशत अलग रकम पर हैं।`,
        `After the discount the price is ${marked} − ${10 * n} = ₹${reduced}. The tax is ${reduced} × 5/100 = ₹${tax}, so you pay ${reduced} + ${tax} = ₹${bill}. As ${bill}/${marked} × 100 = 94.5, this is 94.5% of the marked price, or 5.5% less. It would be wrong to say 10 − 5 = 5%, because the two percentages are taken of different amounts.`,
      ],
    }
  },
]
