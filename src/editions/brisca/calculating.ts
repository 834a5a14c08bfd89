import { repeated } from '../../classes/kit/activities'
import { counted } from '../../common/text'
import { nearby, type ReferenceChapter } from './chapter'

export const addition: ReferenceChapter = {
  slug: 'addition',
  title: ['जोड़', 'Addition'],
  rule: [
    'समूहों को मिलाकर कुल पता करें: पहले इकाइयाँ जोड़ें, फिर दहाइयाँ।',
    'Put groups together to find the total: add the ones first, then the tens.',
  ],
  make({ r, level }) {
    const x = r(3, level < 2 ? 35 : 75)
    const y = r(2, [9, 20, 35, 35][level])
    const sum = x + y
    return nearby(
      `${x} + ${y} = ?`,
      sum,
      [`दहाई और इकाई जोड़ें: ${x}+${y}=${sum}।`, `Add the tens and ones: ${x}+${y}=${sum}.`],
      level === 3 ? 10 : 1,
    )
  },
}

export const subtraction: ReferenceChapter = {
  slug: 'subtraction',
  title: ['घटाव', 'Subtraction'],
  rule: ['कुल में से कुछ निकालें और देखें कि कितना बचता है।', 'Take some away from the total and find what remains.'],
  make({ r, level }) {
    const x = r(12, level < 2 ? 45 : 100)
    const y = r(2, Math.min(x - 1, level < 2 ? 20 : 55))
    const left = x - y
    return nearby(
      `${x} − ${y} = ?`,
      left,
      [`पहले इकाई घटाएँ, फिर दहाई: ${x} − ${y} = ${left}।`, `Subtract the ones, then the tens: ${x} − ${y} = ${left}.`],
      level === 3 ? 5 : 1,
    )
  },
}

export const multiplication: ReferenceChapter = {
  slug: 'multiplication',
  title: ['गुणा और पहाड़े', 'Multiplication and Tables'],
  rule: [
    'गुणा बार-बार का जोड़ है। 1 से 10 तक के पहाड़े इसी से बनते हैं।',
    'Multiplication is repeated addition. The tables from 1 to 10 are made this way.',
  ],
  make({ r, level }) {
    const x = r(1, 10)
    const y = r(1, level ? 10 : 5)
    const product = x * y
    const sum = y > 1 ? `${repeated(x, y)} = ${product}` : x
    return nearby(
      `${x} × ${y} = ?`,
      product,
      [`${x} को ${y} बार लेने पर ${sum} मिलता है।`, `${x} taken ${counted(y, 'time', 'times')} is ${sum}.`],
      x,
    )
  },
}

export const money: ReferenceChapter = {
  slug: 'money',
  title: ['रुपये-पैसे', 'Money'],
  rule: ['कीमतें जोड़ें और पता करें कि कितने रुपये बचते हैं।', 'Add the prices and find how much money is left.'],
  make({ r, level, kind }) {
    const x = r(15, level < 2 ? 50 : 150)
    const y = r(2, Math.min(x - 1, 60))
    const step = level < 2 ? 1 : 5
    if (kind < 3)
      return nearby(
        [`आपके पास ₹${x} थे। आपने ₹${y} खर्च किए। कितने रुपये बचे?`, `You had ₹${x} and spent ₹${y}. How much remains?`],
        x - y,
        [`बचे हुए रुपये: ₹${x} − ₹${y} = ₹${x - y}।`, `The money left is ₹${x} − ₹${y} = ₹${x - y}.`],
        step,
      )
    return nearby(
      [`दो चीज़ों की कीमत ₹${x} और ₹${y} है। कुल कितने रुपये खर्च हुए?`, `Two items cost ₹${x} and ₹${y}. Total spent?`],
      x + y,
      [`कुल खर्च: ₹${x} + ₹${y} = ₹${x + y}।`, `The total is ₹${x} + ₹${y} = ₹${x + y}.`],
      step,
    )
  },
}
