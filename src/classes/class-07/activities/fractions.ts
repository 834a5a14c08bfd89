/*
 * Builds two tasks on fractions: a product shown as an overlap in a coloured grid, and a division
 * shown as filling cups. Each builder puts n or a value derived from it into Hindi and English
 * texts whose other fractions are fixed. The grid takes its number of columns from the shared
 * givens, while the cups use n directly.
 */
import type { ActivityRow } from '../../kit/activities'
import { fraction } from '../../kit/numbers'
import * as given from '../givens'

export const colouredTwice: ActivityRow = [
  'm7-fraction-area-model',
  'draw',
  { ncert: 8, haryana: 2 },
  n => {
    // Two columns are coloured, so there must be at least 2, and more than 2 if part of the grid
    // is to stay out of the first colour.
    const columns = given.columns(n)
    // The 4 rows are fixed in the texts, and so is the overlap of 2 columns and 3 rows, 6 cells.
    // With 5 columns there are 20 cells, and 2/5 × 3/4 = 6/20, which equals 3/10.
    const cells = 4 * columns
    return {
      question: [
        `एक आयत को ${columns} बराबर स्तंभों और 4 बराबर पंक्तियों में बाँटें। एक रंग से 2 स्तंभ, यानी 2/${columns} भाग रंगें। दूसरे रंग से 3 पंक्तियाँ, यानी 3/4 भाग रंगें। आयत का कितना भाग दोनों रंगों में है?`,
        `Divide a rectangle into ${columns} equal columns and 4 equal rows. Colour 2 columns, that is 2/${columns} of it, in one colour. Colour 3 rows, that is 3/4 of it, in another colour. What fraction of the rectangle has both colours?`,
      ],
      solution: [
        `कुल ${columns} × 4 = ${cells} खाने हैं। दोनों रंग 2 × 3 = 6 खानों में हैं। इसलिए दोनों रंगों वाला भाग 2/${columns} × 3/4 = 6/${cells} = ${fraction(6, cells)} है। यानी 3/4 का 2/${columns} भाग निकालने के लिए दोनों भिन्नों को गुणा करते हैं।`,
        `There are ${columns} × 4 = ${cells} cells. 2 × 3 = 6 of them have both colours. So the fraction is 2/${columns} × 3/4 = 6/${cells} = ${fraction(6, cells)}. To find 2/${columns} of 3/4, you multiply the two fractions.`,
      ],
    }
  },
]

/**
 * Dividing by 1/4 becomes n × 4 and dividing by 1/2 becomes n × 2, so a whole n gives whole cups:
 * 3 litres fill 12 or 6. The haryana key holds a pair here, where the row above has a single
 * number.
 */
export const cupsOfJuice: ActivityRow = [
  'm7-fraction-measure-division',
  'word',
  { ncert: 8, haryana: [2, 8] },
  n => ({
    question: [
      `${n} लीटर शरबत से 1/4 लीटर के कितने गिलास भरेंगे? इस भाग को गुणा के रूप में भी लिखें। अगर गिलास 1/2 लीटर के हों, तो गिलासों की संख्या आधी क्यों रह जाती है?`,
      `How many cups of 1/4 litre can you fill from ${n} litres of juice? Write the division as a multiplication too. Why are there only half as many cups if each holds 1/2 litre?`,
    ],
    solution: [
      `1 लीटर में 1/4 लीटर के 4 गिलास होते हैं। इसलिए ${n} ÷ 1/4 = ${n} × 4 = ${4 * n} गिलास भरेंगे। 1/2 लीटर के ${n} × 2 = ${2 * n} गिलास भरेंगे। हर गिलास में 2 गुना शरबत आता है, इसलिए गिलासों की संख्या आधी रह जाती है।`,
      `1 litre fills 4 cups of 1/4 litre. So ${n} ÷ 1/4 = ${n} × 4 = ${4 * n} cups. With cups of 1/2 litre there are ${n} × 2 = ${2 * n}. Each cup takes 2 times as much juice, so only half as many can be filled.`,
    ],
  }),
]
