/*
 * Makes two quiz topics on halves and quarters, one dividing a rope and one cutting rotis. Both
 * choose 2 or 4 parts and then multiply, so the numbers are always whole.
 */
import { pick } from '../../../common/random'
import { counted } from '../../../common/text'
import { ofSeveral } from '../../kit/calculating'
import { nquiz, numberQuiz } from '../../kit/frames/junior'
import type { Topic } from '../../kit/topic'
import { metres } from '../../kit/units'

export const quarter: Topic = {
  id: 'g3-quarter',
  name: ['आधा और चौथाई', 'Half and quarter'],
  rule: ['आधे के लिए 2 से भाग दें। चौथाई के लिए 4 से भाग दें।', 'Divide by 2 for a half. Divide by 4 for a quarter.'],
  tip: [
    'भाग बराबर होने चाहिए; चार बराबर भागों में से एक भाग चौथाई है।',
    'The parts must be equal; one of four equal parts is a quarter.',
  ],
  make(r) {
    const parts = r(0, 1) ? 2 : 4
    // Choosing the answer first makes the division exact: 4 parts of 6 give a rope of 24 metres.
    // The lower bound of 3 also keeps the wrong choices apart, since a piece of 1 with 2 parts
    // would make total equal to piece + 1.
    const piece = r(3, 9)
    const total = parts * piece
    const [part, partEn] = parts === 2 ? ['आधा', 'half'] : ['चौथाई', 'a quarter']
    return numberQuiz(
      [`${total} मीटर लंबी रस्सी का ${part} भाग कितना लंबा है?`, `How long is ${partEn} of a ${total}-metre rope?`],
      piece,
      [piece + 1, piece - 1, total],
      [
        `${total} मीटर के ${parts} बराबर भाग करें। ${total} ÷ ${parts} = ${piece} मीटर।`,
        `Split ${total} m into ${parts} equal parts. So ${total} ÷ ${parts} = ${piece} m.`,
      ],
      metres,
    )
  },
}

export const doubleHalf: Topic = {
  id: 'g3-double-half',
  name: ['रोटी के टुकड़े', 'Pieces of roti'],
  rule: [
    'दो आधे मिलकर एक पूरा बनाते हैं। दो चौथाई से आधा और चार चौथाई से पूरा बनता है।',
    'Two halves make a whole. Two quarters make a half and four quarters make a whole.',
  ],
  tip: ['पहले सोचें कि एक रोटी से कितने टुकड़े बनते हैं।', 'First think how many pieces one roti makes.'],
  make(r) {
    const rotis = r(1, 8)
    const parts = pick(r, [2, 4])
    const total = rotis * parts
    // The English words fit before "a roti", hence "half" but "a quarter of". The Hindi forms
    // agree with the feminine word for roti, unlike those in the rope question.
    const [part, partEn] = parts === 2 ? ['आधी', 'half'] : ['चौथाई', 'a quarter of']
    return nquiz(
      [
        `थाली में ${counted(rotis, 'रोटी है', 'रोटियाँ हैं')}। ऐसे काटें कि हर टुकड़ा ${part} रोटी हो। कुल कितने टुकड़े बनेंगे?`,
        `The number of rotis on a plate is ${rotis}. Cut each roti so that every piece is ${partEn} a roti. How many pieces are there?`,
      ],
      total,
      ofSeveral([`एक रोटी से ${parts} टुकड़े बनते हैं।`, `One roti makes ${parts} pieces.`], rotis, [
        `${rotis} × ${parts} = ${total} टुकड़े`,
        `${rotis} × ${parts} = ${total} pieces`,
      ]),
    )
  },
}
