/*
 * Makes the money exercises in rupees. The bill goes to the shared moneySum, while the budget and
 * ticket topics draw their own amounts and explain the working in both languages. All amounts
 * drawn here are whole rupees, so no paise appear.
 */
import { moneySum } from '../../kit/everyday'
import { numberFound, startWithGivens } from '../../kit/frames/practice'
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

export const budget: Topic = {
  id: 'c4-budget',
  name: ['सफ़ाई का बजट', 'The clean-up budget'],
  rule: ['बचे हुए रुपये = बजट − कुल खर्च', 'Money left = budget − all expenses'],
  tip: startWithGivens,
  make(r) {
    // Three separate multiples of 10 from 100 to 990: the two costs and the answer.
    const [brooms, bins, left] = [10 * r(10, 99), 10 * r(10, 99), 10 * r(10, 99)]
    const spent = brooms + bins
    // Built up from the money left, so the spending can never exceed the budget. With 250 for
    // brooms, 340 for bins and 120 left, the budget is 250 + 340 + 120 = 710.
    const budget = spent + left
    return numberFound(
      [
        `गाँव की सफ़ाई का बजट ₹${budget} है। झाड़ुओं पर ₹${brooms} और कूड़ेदानों पर ₹${bins} खर्च हुए। कितने रुपये बचे?`,
        `A village has ₹${budget} for its clean-up. Brooms cost ₹${brooms} and bins cost ₹${bins}. How many rupees remain?`,
      ],
      left,
      [
        `कुल खर्च निकालें: ${brooms} + ${bins} = ${spent}। उसे बजट में से घटाएँ: ${budget} − ${spent} = ${left}।`,
        `Add up the expenses: ${brooms} + ${bins} = ${spent}. Take them away from the budget: ${budget} − ${spent} = ${left}.`,
      ],
    )
  },
}

export const tickets: Topic = {
  id: 'c4-tickets',
  name: ['संग्रहालय के टिकट', 'Museum tickets'],
  rule: [
    'टिकटों की संख्या को दहाई और इकाई में तोड़कर गुणा करें।',
    'Split the number of tickets into tens and ones, then multiply.',
  ],
  tip: startWithGivens,
  make(r) {
    const tickets = r(12, 49)
    const price = r(11, 39)
    // For 34 tickets this gives 4 ones and 30 tens. At ₹15 each the working adds 30 × 15 = 450 and
    // 4 × 15 = 60 to reach 510.
    const ones = tickets % 10
    const tens = tickets - ones
    const cost = tickets * price
    // Holds only for a round number of tickets, such as 30 × 15 = 3 × 15 × 10 = 45 × 10 = 450. It
    // is built every time but shown only when ones is 0.
    const byTens = `${tickets} × ${price} = ${tens / 10} × ${price} × 10 = ${cost / 10} × 10 = ${cost}`
    // The working has two forms, because splitting 30 into 30 + 0 would add an empty step.
    return numberFound(
      [
        `संग्रहालय का एक टिकट ₹${price} का है। ${tickets} टिकट कितने रुपये के होंगे?`,
        `One museum ticket costs ₹${price}. How many rupees do ${tickets} tickets cost?`,
      ],
      cost,
      ones
        ? [
            `${tickets} को ${tens} + ${ones} लिखें। ${tens} × ${price} = ${tens * price}। ${ones} × ${price} = ${ones * price}। दोनों को जोड़ें: ${tens * price} + ${ones * price} = ${cost}।`,
            `Write ${tickets} as ${tens} + ${ones}. First, ${tens} × ${price} = ${tens * price}. Then ${ones} × ${price} = ${ones * price}. Add both: ${tens * price} + ${ones * price} = ${cost}.`,
          ]
        : [`${byTens}।`, `${byTens}.`],
    )
  },
}
