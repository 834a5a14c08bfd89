/*
 * Builds money questions on percentages: interest, price changes, discounts, tax and loss. Each
 * make(r) first picks amounts that are multiples of 100, so that the percentages come out in whole
 * rupees without rounding, and then derives the answer. The intermediate amounts are kept because
 * the worked solution shows them step by step in Hindi and English. Most topics pass only the
 * answer to nearby or numberFound, while compound interest also gives numberQuestion a list of
 * results that come from common mistakes. Topics share no state, so their order does not matter.
 */
import { pick } from '../../../common/random'
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberQuestion } from '../../kit/frames/middle'
import { numberFound, startWithGivens } from '../../kit/frames/practice'
import type { Topic } from '../../kit/topic'
import { rupees } from '../../kit/units'

export const compound: Topic = {
  id: 'g8-compound',
  name: ['चक्रवृद्धि ब्याज', 'compound interest'],
  rule: ['ब्याज हर साल जुड़े, तो मिश्रधन = P × (1 + R/100)ⁿ', 'Amount compounded annually = P × (1 + R/100)ⁿ'],
  tip: [
    'पहले साल का ब्याज मूलधन में जुड़ जाता है। दूसरे साल का ब्याज इस बड़ी रकम पर मिलता है।',
    'The first year’s interest joins the principal. The second year’s interest is on the larger sum.',
  ],
  make(r) {
    // A principal in steps of 400 and a rate in steps of 5 keep both years' interest whole. The
    // second year needs the factor 400: for 400k at 5j percent, its interest is k × j × (20 + j).
    // With 800 rupees at 10% the steps are 80, 880, 88 and finally 968. Steps of 100 would give
    // 100 rupees at 5% a second interest of 5.25.
    const principal = 400 * r(2, 12)
    const rate = pick(r, [5, 10, 15, 20, 25])
    const first = (principal * rate) / 100
    const one = principal + first
    const second = (one * rate) / 100
    const amount = one + second
    // The list after the amount holds three mistaken results: stopping after one year, using
    // simple interest for both years, and giving the interest without the principal. For 800
    // rupees at 10% these are 880, 960 and 168, against the correct 968.
    return numberQuestion(
      [
        `₹${principal} पर ${rate}% वार्षिक दर से चक्रवृद्धि ब्याज मिलता है, जो हर साल जुड़ता है। 2 साल बाद मूलधन सहित कुल कितने रुपये होंगे?`,
        `₹${principal} is invested at ${rate}% a year, compounded annually. What is the amount after 2 years, including the principal?`,
      ],
      amount,
      [one, principal + 2 * first, second + first],
      [
        `पहले साल का ब्याज ${principal} × ${rate} ÷ 100 = ${first} रुपये है। इसे जोड़ने पर ${principal} + ${first} = ${one} रुपये हुए। दूसरे साल का ब्याज ${one} × ${rate} ÷ 100 = ${second} रुपये है। इसलिए कुल ${one} + ${second} = ${amount} रुपये होंगे।`,
        `The interest for the first year is ${principal} × ${rate} ÷ 100 = ${first} rupees. Adding it gives ${principal} + ${first} = ${one} rupees. The interest for the second year is ${one} × ${rate} ÷ 100 = ${second} rupees. So the amount is ${one} + ${second} = ${amount} rupees.`,
      ],
      rupees,
    )
  },
}

export const percent: Topic = {
  id: 'n8-percent',
  name: ['प्रतिशत और प्रतिशत परिवर्तन', 'Percentage and Percentage Change'],
  rule: [
    'प्रतिशत = भाग/कुल × 100। प्रतिशत परिवर्तन = परिवर्तन/शुरू का मान × 100।',
    'Percentage = Part/Total × 100 . Change % = Change/original value × 100.',
  ],
  tip: ['परिवर्तन की तुलना हमेशा शुरू के मान से करें।', 'Compare a change with the starting value.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The rise is built from the answer: 5ab out of 100a is 5b percent, so a changes the prices
    // but not the result. With a = 4 and b = 3 the price goes from 400 to 460, a rise of 15%.
    const [price, rise] = [100 * a, 5 * a * b]
    return nearby({
      q: [
        `एक चीज़ का दाम ${price} रुपये से बढ़कर ${price + rise} रुपये हो गया। दाम कितने प्रतिशत बढ़ा?`,
        `A price rises from ${price} rupees to ${price + rise} rupees. What is the percentage increase?`,
      ],
      answer: 5 * b,
      why: [
        `दाम ${price + rise} − ${price} = ${rise} रुपये बढ़ा। प्रतिशत में यह ${rise} ÷ ${price} × 100 = ${5 * b} है।`,
        `The price rises by ${price + rise} − ${price} = ${rise} rupees. As a percentage this is ${rise} ÷ ${price} × 100 = ${5 * b}.`,
      ],
    })
  },
}

export const trade: Topic = {
  id: 'n8-trade',
  name: ['छूट, कर और लाभ', 'Discounts, tax and profit'],
  rule: [
    'छूट के बाद का दाम = अंकित मूल्य × (1−d/100)। कर सहित दाम = कर योग्य दाम × (1+t/100)। लाभ % = लाभ ÷ क्रय मूल्य × 100।',
    'Discounted price = marked price × (1−d/100). Price with tax = taxable price × (1+t/100). Profit % = profit ÷ cost price × 100.',
  ],
  tip: ['पहले छूट घटाएँ, फिर घटे हुए दाम पर कर लगाएँ।', 'Take the discount off first, then tax the reduced price.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // 5ab is exactly 5b percent of 100a, so no division is needed. The reduced price stays above
    // zero only while b is below 20. With a = 4 and b = 3, 15% of 400 is 60 and the bag costs 340.
    const [price, discount] = [100 * a, 5 * a * b]
    return nearby({
      q: [
        `एक बैग का अंकित मूल्य ${price} रुपये है। उस पर ${5 * b}% छूट है। छूट के बाद बैग कितने रुपये में मिलेगा?`,
        `The marked price of a bag is ${price} rupees. There is a discount of ${5 * b}%. How many rupees does the bag cost after the discount?`,
      ],
      answer: price - discount,
      why: [
        `छूट ${price} × ${5 * b} ÷ 100 = ${discount} रुपये है। इसलिए बैग ${price} − ${discount} = ${price - discount} रुपये में मिलेगा।`,
        `The discount is ${price} × ${5 * b} ÷ 100 = ${discount} rupees. So the bag costs ${price} − ${discount} = ${price - discount} rupees.`,
      ],
    })
  },
}

export const simple: Topic = {
  id: 'n8-simple',
  name: ['साधारण ब्याज', 'simple interest'],
  rule: [
    'I=PRT/100 और A=P+I। P मूलधन, R वार्षिक दर प्रतिशत में और T समय वर्षों में है।',
    'I=PRT/100 and A=P+I. P is the principal, R is the annual percentage rate and T is the time in years.',
  ],
  tip: ['साधारण ब्याज हर साल केवल मूलधन पर लगता है।', 'Simple interest is calculated on the principal alone every year.'],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    const principal = 100 * a
    // The 100 in the principal cancels the 100 of the percentage, which leaves a × b × c. For 300
    // rupees at 4% over 2 years that is 3 × 4 × 2 = 24.
    const interest = a * b * c
    return nearby({
      q: [
        `${principal} रुपये पर ${b}% वार्षिक दर से ${c} साल का साधारण ब्याज कितने रुपये होगा?`,
        `What is the simple interest in rupees on ${principal} rupees for ${c} years at ${b}% a year?`,
      ],
      answer: interest,
      why: [
        `ब्याज ${principal} × ${b} × ${c} ÷ 100 = ${interest} रुपये होगा।`,
        `The interest is ${principal} × ${b} × ${c} ÷ 100 = ${interest} rupees.`,
      ],
    })
  },
}

export const tax: Topic = {
  id: 'n8-tax',
  name: ['प्रतिशत कर', 'percentage tax'],
  rule: [
    'कर = कर योग्य दाम × दर/100। कुल भुगतान = कर योग्य दाम + कर।',
    'Tax = Taxable Value × Rate /100 . Total Payable = Taxable Value + Taxes.',
  ],
  tip: ['कर छूट के बाद बचे दाम पर लगता है।', 'The tax falls on the price that is left after the discount.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // Inside make, the local tax hides the exported topic of the same name. It is b percent of
    // 100a, hence a × b: with a = 3 and b = 5 the tax on 300 is 15 and the total is 315.
    const [price, tax] = [100 * a, a * b]
    return nearby({
      q: [
        `छूट के बाद एक कमीज़ का दाम ${price} रुपये है। उस पर ${b}% कर लगता है। कुल कितने रुपये देने होंगे?`,
        `After a discount, a shirt costs ${price} rupees. A tax of ${b}% is added. How many rupees must be paid in all?`,
      ],
      answer: price + tax,
      why: [
        `कर ${price} × ${b} ÷ 100 = ${tax} रुपये है। इसलिए कुल ${price} + ${tax} = ${price + tax} रुपये देने होंगे।`,
        `The tax is ${price} × ${b} ÷ 100 = ${tax} rupees. So ${price} + ${tax} = ${price + tax} rupees must be paid in all.`,
      ],
    })
  },
}

export const profit: Topic = {
  id: 'n8-profit',
  name: ['लाभ और हानि प्रतिशत', 'profit and loss percentage'],
  rule: [
    'लाभ %=100(SP−CP)/CP, हानि %=100(CP−SP)/CP। CP क्रय मूल्य और SP विक्रय मूल्य है।',
    'Profit %=100(SP−CP)/CP, Loss %=100(CP−SP)/CP.',
  ],
  tip: ['लाभ या हानि की तुलना क्रय मूल्य से करें।', 'Compare the profit or loss with the cost price.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // This question always asks about a loss, so the selling price is the cost minus 5ab. It stays
    // positive while b is below 20. With a = 2 and b = 4 a chair bought for 200 is sold for 160,
    // and 40 out of 200 is 20%.
    const [cost, loss] = [100 * a, 5 * a * b]
    return nearby({
      q: [
        `एक कुर्सी ${cost} रुपये में खरीदी और ${cost - loss} रुपये में बेची गई। कितने प्रतिशत हानि हुई?`,
        `A chair was bought for ${cost} rupees and sold for ${cost - loss} rupees. What was the loss percentage?`,
      ],
      answer: 5 * b,
      why: [
        `हानि ${cost} − ${cost - loss} = ${loss} रुपये है। प्रतिशत में यह ${loss} ÷ ${cost} × 100 = ${5 * b} है।`,
        `The loss is ${cost} − ${cost - loss} = ${loss} rupees. As a percentage this is ${loss} ÷ ${cost} × 100 = ${5 * b}.`,
      ],
    })
  },
}

export const successivePercent: Topic = {
  id: 'c8-successive-percent',
  name: ['एक के बाद एक दो छूटें', 'Two discounts, one after the other'],
  rule: ['दूसरी छूट पहली छूट के बाद बचे दाम पर लगती है।', 'The second discount is taken from the price after the first.'],
  tip: startWithGivens,
  make(r) {
    const price = 100 * r(2, 40)
    // Multiplying before dividing keeps the arithmetic in whole numbers, as the price is a
    // multiple of 100. A price of 500 becomes 450 and then 360. The second discount works on
    // reduced, not on price; taking 30% off at once would give 350.
    const reduced = (price * 9) / 10
    const final = (reduced * 8) / 10
    return numberFound(
      [
        `एक चीज़ का दाम ₹${price} है। पहले उस पर 10% छूट मिलती है, फिर घटे हुए दाम पर 20% छूट। अंत में दाम कितने रुपये है?`,
        `An item costs ₹${price}. It gets 10% off, and then 20% off the reduced price. What is the final price in rupees?`,
      ],
      final,
      [
        `पहली छूट के बाद 90% दाम बचता है: ${price} × 90/100 = ${reduced}। दूसरी छूट के बाद उसका 80% बचता है: ${reduced} × 80/100 = ${final}।`,
        `After the first discount 90% is left: ${price} × 90/100 = ${reduced}. After the second one 80% of that is left: ${reduced} × 80/100 = ${final}.`,
      ],
    )
  },
}
