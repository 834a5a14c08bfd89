/*
 * Builds two questions on proportion, one scaling a ratio and one going through the price of a
 * single item. Both multiply small whole numbers first and show the pupil the products, so the
 * division in the explanation comes out exactly. The answer and a list of wrong answers then go to
 * numberQuestion.
 */
import { pick } from '../../../common/random'
import { numberQuestion } from '../../kit/frames/middle'
import type { Topic } from '../../kit/topic'
import { rupees } from '../../kit/units'

/**
 * Each pair is in lowest terms with the smaller number first, so blue tickets outnumber red ones
 * whatever the factor.
 */
const ratios = [
  [2, 3],
  [3, 4],
  [2, 5],
  [4, 5],
  [3, 7],
] as const

export const ratio: Topic = {
  id: 'g6-ratio',
  name: ['बराबर अनुपात', 'Equivalent ratios'],
  rule: ['a : b = (a × k) : (b × k)', 'a : b = (a × k) : (b × k)'],
  tip: ['पहली संख्या जितने गुना हुई है, दूसरी भी उतने ही गुना होगी।', 'Multiply both terms by the same factor.'],
  make(r) {
    // With 3 : 7 and k = 5 there are 15 red and 35 blue tickets. The wrong answers are then 12 for
    // adding the factor, 15 for repeating the red count and 42 for one group too many.
    const [a, b] = pick(r, ratios)
    const k = r(2, 9)
    return numberQuestion(
      [
        `लाल और नीले टिकटों का अनुपात ${a} : ${b} है। लाल टिकट ${a * k} हैं। नीले टिकट कितने हैं?`,
        `Red and blue tickets are in the ratio ${a} : ${b}. There are ${a * k} red tickets. How many blue tickets are there?`,
      ],
      b * k,
      [b + k, a * k, b * k + b],
      [
        `${a * k} ÷ ${a} = ${k}, इसलिए अनुपात के दोनों पदों को ${k} से गुणा करें। नीले टिकट ${b} × ${k} = ${b * k} हैं।`,
        `As ${a * k} ÷ ${a} = ${k}, multiply both terms of the ratio by ${k}. So there are ${b} × ${k} = ${b * k} blue tickets.`,
      ],
      ['टिकट', 'ticket'],
    )
  },
}

export const unitary: Topic = {
  id: 'g6-unitary',
  name: ['ऐकिक विधि', 'unitary method'],
  rule: [
    'पहले एक वस्तु का दाम निकालें, फिर कई वस्तुओं का।',
    'First find the price of one item, then the price of multiple items.',
  ],
  tip: [
    'सभी वस्तुओं का दाम बराबर हो, तो कुल दाम को उनकी संख्या से भाग दें।',
    'Divide the total cost of equally priced items by their number.',
  ],
  make(r) {
    const price = r(3, 11)
    // The two count ranges do not overlap, so the price asked for differs from the price given.
    // With price 8, count 5 and wanted 9, the question states ₹40 and the answer is 72; the wrong
    // answers are 8, 40 and 17.
    const count = r(3, 6)
    const wanted = r(7, 12)
    return numberQuestion(
      [
        `${count} एक जैसी कॉपियों का दाम ₹${count * price} है। ऐसी ${wanted} कॉपियों का दाम कितना होगा?`,
        `${count} identical notebooks cost ₹${count * price}. How much do ${wanted} such notebooks cost?`,
      ],
      price * wanted,
      [price, count * price, wanted + price],
      [
        `एक कॉपी का दाम ${count * price} ÷ ${count} = ${price} रुपये है। इसलिए ${wanted} कॉपियों का दाम ${wanted} × ${price} = ${price * wanted} रुपये है।`,
        `One notebook costs ${count * price} ÷ ${count} = ${price} rupees. So ${wanted} notebooks cost ${wanted} × ${price} = ${price * wanted} rupees.`,
      ],
      rupees,
    )
  },
}
