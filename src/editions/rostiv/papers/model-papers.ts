/*
 * Makes the word problems of the two model papers and the drawing for the garden problem. Each
 * `ask` draws its numbers within bounds that grow with the level, computes the answer, and passes
 * the question, answer, wrong answers and worked solution to `numberQuiz`. The bounds are chosen
 * so that the answers stay positive. The garden drawing takes its number back out of the English
 * question, so that sentence and its pattern have to change together.
 */
import { figure, polygon, text } from '../../../classes/kit/draw'
import { reads } from '../../../classes/kit/drawings/reading'
import { numberQuiz } from '../../../classes/kit/frames/junior'
import type { PaperSkill } from './skill'

const library: PaperSkill = {
  slug: 'library',
  type: 'data',
  name: ['पुस्तकालय की गिनती', 'Library book counts'],
  rule: ['पहले दोनों समूह जोड़ें, फिर ले जाई गई किताबें घटाएँ।', 'Add the two groups first, then subtract the books on loan.'],
  // With 40 storybooks, 30 poetry books and 25 on loan, the total is 70 and 45 remain. The wrong
  // answers are 70 (nothing subtracted), 95 (the loan added) and 15 (the poetry books left out).
  ask(r, level) {
    const stories = r(20, 60 + 60 * level)
    const poems = r(12, 44 + 50 * level)
    // Capped by the storybooks alone, not by the total, so that the wrong answer `stories - lent`
    // is at least 2 and never negative.
    const lent = r(5, stories - 2)
    const total = stories + poems
    const left = total - lent
    return numberQuiz(
      [
        `एक पुस्तकालय में कहानियों की ${stories} और कविताओं की ${poems} किताबें थीं। बच्चे कुल ${lent} किताबें ले गए। कितनी किताबें बचीं?`,
        `A library had ${stories} storybooks and ${poems} poetry books. Children borrowed ${lent} books in total. How many books remain?`,
      ],
      left,
      [total, total + lent, stories - lent],
      [
        `दोनों तरह की किताबें जोड़ें: ${stories} + ${poems} = ${total}। ले जाई गई किताबें घटाएँ: ${total} − ${lent} = ${left}।`,
        `Add both kinds of book: ${stories} + ${poems} = ${total}. Subtract the books on loan: ${total} − ${lent} = ${left}.`,
      ],
    )
  },
}

const rope: PaperSkill = {
  slug: 'rope',
  type: 'word',
  name: ['रस्सी की बची लंबाई', 'Remaining rope length'],
  rule: [
    '1 मीटर में 100 सेंटीमीटर होते हैं। घटाने से पहले दोनों लंबाइयाँ एक ही इकाई में लिखें।',
    'One metre is 100 centimetres. Use the same unit before subtracting.',
  ],
  // A rope of 3 m 40 cm is 340 cm, and cutting 60 cm leaves 280. The wrong answers are 400
  // (added), 240 (the loose 40 cm forgotten) and 340 (nothing cut).
  ask(r, level) {
    const metres = r(2, 7 + 6 * level)
    const centimetres = r(10, 80)
    // May be more than the loose centimetres, so that a metre has to be broken up. The rope is at
    // least 210 cm long, so something is always left.
    const cut = r(15, 95)
    const total = 100 * metres + centimetres
    const left = total - cut
    return numberQuiz(
      [
        `एक रस्सी ${metres} मीटर ${centimetres} सेंटीमीटर लंबी है। ${cut} सेंटीमीटर काटने के बाद कितने सेंटीमीटर रस्सी बचेगी?`,
        `A rope measures ${metres} metres and ${centimetres} centimetres. After cutting off ${cut} centimetres, how many centimetres of rope remain?`,
      ],
      left,
      [total + cut, 100 * metres - cut, total],
      [
        `पूरी रस्सी ${metres} × 100 + ${centimetres} = ${total} सेंटीमीटर लंबी है। कटा हुआ भाग घटाएँ: ${total} − ${cut} = ${left}।`,
        `The whole rope is ${metres} × 100 + ${centimetres} = ${total} centimetres long. Subtract the part cut off: ${total} − ${cut} = ${left}.`,
      ],
    )
  },
}

const garden: PaperSkill = {
  slug: 'garden',
  type: 'calculate',
  name: ['परिमाप से भुजा निकालना', 'Finding a side from the perimeter'],
  rule: ['लंबाई + चौड़ाई = परिमाप ÷ 2', 'Length + width = perimeter ÷ 2'],
  // Works backwards from the sides, so the perimeter is always even and halves exactly. Width 8
  // and length 14 give a half of 22 and a perimeter of 44. The wrong answers are 22 (the length
  // not subtracted), 30 (the perimeter not halved) and 14 (the given length).
  ask(r, level) {
    const width = r(3, 16 + 8 * level)
    // Adding at least 2 keeps the length above the width, so the garden is never a square and the
    // given side is not the answer.
    const length = width + r(2, 12 + 7 * level)
    const half = width + length
    const perimeter = 2 * half
    return numberQuiz(
      [
        `एक आयताकार बगीचे के चारों ओर ${perimeter} मीटर बाड़ लगी है। बगीचा ${length} मीटर लंबा है। वह कितने मीटर चौड़ा है?`,
        `A rectangular garden has ${perimeter} metres of fencing around it. Its length is ${length} metres. How many metres wide is the garden?`,
      ],
      width,
      [half, perimeter - length, length],
      [
        `आयत के चारों ओर लंबाई और चौड़ाई दो-दो बार आती हैं। लंबाई + चौड़ाई = ${perimeter} ÷ 2 = ${half}। चौड़ाई = ${half} − ${length} = ${width}।`,
        `Length and width each appear twice around a rectangle. Length + width = ${perimeter} ÷ 2 = ${half}. Width = ${half} − ${length} = ${width}.`,
      ],
    )
  },
}

const stationery: PaperSkill = {
  slug: 'stationery',
  type: 'word',
  name: ['खरीद का हिसाब', 'Finding the change from a purchase'],
  rule: ['कुल कीमत = चीज़ों की संख्या × एक की कीमत + दूसरी खरीद', 'Total cost = quantity × unit price + other purchases'],
  // Four notebooks at ₹12 and a pencil for ₹7 cost 48 + 7 = 55. From ₹100 the change is 45. The
  // wrong answers are 52 (the pencil forgotten), 81 (only one notebook charged) and 55 (the cost
  // itself).
  ask(r, level) {
    const count = r(2, 6 + 3 * level)
    const price = r(5, 15 + 5 * level)
    const pencil = r(3, 16)
    const notebooks = count * price
    const cost = notebooks + pencil
    // Adds a margin to the cost and rounds up to a multiple of 50: cost 55 with a margin of 30 is
    // 85, which becomes 100. The margin is at least 5, so the change is too, even when no rounding
    // is needed.
    const paid = 50 * Math.ceil((cost + r(5, 80)) / 50)
    const change = paid - cost
    return numberQuiz(
      [
        `मीना ${count} कॉपियाँ खरीदती है। हर कॉपी ₹${price} की है। वह ₹${pencil} की एक पेंसिल भी लेती है। ₹${paid} देने पर उसे कितने रुपये वापस मिलेंगे?`,
        `Meena buys ${count} notebooks at ₹${price} each and one pencil for ₹${pencil}. How many rupees of change does she get from ₹${paid}?`,
      ],
      change,
      [paid - notebooks, paid - price - pencil, cost],
      [
        `कॉपियों की कीमत ${count} × ${price} = ${notebooks} रुपये है। पेंसिल मिलाकर कुल कीमत ${notebooks} + ${pencil} = ${cost} रुपये है। वापस मिलेंगे: ${paid} − ${cost} = ${change} रुपये।`,
        `The notebooks cost ${count} × ${price} = ${notebooks} rupees. With the pencil, the total is ${notebooks} + ${pencil} = ${cost} rupees. The change is ${paid} − ${cost} = ${change} rupees.`,
      ],
    )
  },
}

export const model1: readonly PaperSkill[] = [library, rope]
export const model2: readonly PaperSkill[] = [garden, stationery]

/** The length that a question about a garden gives; the width is what it asks for. */
export const gardenDiagram = reads(/Its length is (\d+) metres/, length =>
  figure(
    `आयताकार बगीचा। लंबाई ${length} मीटर और चौड़ाई अज्ञात है।`,
    `Rectangular garden of length ${length} metres and unknown width.`,
    [
      polygon([
        [55, 21],
        [245, 21],
        [245, 90],
        [55, 90],
      ]),
      text(135, 112, `${length} m`),
      text(37, 60, '?'),
    ],
  ),
)
