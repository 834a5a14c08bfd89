/*
 * Makes three kinds of fraction exercise: a fraction of a quantity, naming the shaded part of a
 * strip, and filling in an equivalent numerator. Each one draws small whole numbers first and
 * multiplies or joins them into the givens, so no division in the working leaves a remainder.
 * Question, answer and working are built from the same variables and must change together, in both
 * languages.
 */
import { pick } from '../../../common/random'
import { counted } from '../../../common/text'
import { numberQuiz, quiz } from '../../kit/frames/junior'
import { numberFound, startWithGivens } from '../../kit/frames/practice'
import type { Topic } from '../../kit/topic'

const fractions = [
  [1, 2],
  [1, 4],
  [3, 4],
  [2, 3],
  [1, 3],
]

export const fraction: Topic = {
  id: 'g4-fraction',
  name: ['फलों में केले', 'Bananas among the fruit'],
  rule: [
    'कुल संख्या को भिन्न के हर से भाग दें, फिर अंश से गुणा करें।',
    'Divide the total by the denominator, then multiply by the numerator.',
  ],
  tip: [
    'नीचे की संख्या बताती है कि कितने बराबर भाग करने हैं, ऊपर की संख्या बताती है कि कितने भाग लेने हैं।',
    'The bottom number tells how many equal parts to make, the top number how many to take.',
  ],
  make(r) {
    const [top, bottom] = pick(r, fractions)
    // The size of one equal part is drawn first and the total follows from it, so the total
    // divides exactly. For 3/4 with piece 5 there are 20 fruits, of which 15 are bananas.
    const piece = r(3, 10)
    const total = piece * bottom
    const bananas = piece * top
    // With numerator 1 the division already gives the answer, so the second step names it instead
    // of showing a multiplication by 1.
    const [takenHi, takenEn] =
      top === 1
        ? [`केले 1 भाग हैं, यानी ${piece}।`, `The bananas are 1 part, so there are ${piece}.`]
        : [
            `इनमें से ${top} भाग लें: ${piece} × ${top} = ${bananas}।`,
            `Take ${top} of these parts: ${piece} × ${top} = ${bananas}.`,
          ]
    return numberQuiz(
      [
        `सैर के लिए ${total} फल रखे गए हैं। इनमें से ${top}/${bottom} केले हैं। केलों की संख्या कितनी है?`,
        `Of the ${total} pieces of fruit packed for a trip, ${top}/${bottom} are bananas. How many are bananas?`,
      ],
      bananas,
      [piece, total, bananas + 1, bananas - 1],
      [
        `फलों के ${bottom} बराबर भाग करें: ${total} ÷ ${bottom} = ${piece}। ${takenHi}`,
        `Make ${bottom} equal parts: ${total} ÷ ${bottom} = ${piece}. ${takenEn}`,
      ],
    )
  },
}

export const fractionPicture: Topic = {
  id: 'g4-fraction-picture',
  name: ['पट्टी का नीला भाग', 'The blue part of a strip'],
  rule: [
    'अंश बताता है कि कितने भाग लिए गए हैं। हर बताता है कि कुल कितने बराबर भाग हैं।',
    'The numerator counts the parts taken. The denominator counts all the equal parts.',
  ],
  tip: ['पहले सभी बराबर भाग गिनें, फिर नीले भाग।', 'Count all the equal parts first, then the blue ones.'],
  make(r) {
    // At least 3 parts, and in the next line at least one blue and one not blue, so the fraction
    // lies strictly between 0 and 1.
    const d = r(3, 10)
    const n = r(1, d - 1)
    // Kept as text and not reduced: 2 blue parts out of 4 stay 2/4, because the question asks for
    // denominator d.
    const answer = `${n}/${d}`
    // The wrong choices are the fraction upside down, one part too many in the numerator and one
    // too many in the denominator. For 3/8 they are 8/3, 4/8 and 3/9, none of which has the same
    // value as the answer.
    return quiz(
      [
        `एक पट्टी ${d} बराबर भागों में बँटी है। इनमें से ${counted(n, 'भाग नीला है', 'भाग नीले हैं')}। नीले भाग को ऐसी भिन्न में लिखें, जिसका हर ${d} हो।`,
        `A strip is divided into ${d} equal parts. Of these, ${n} are blue. Which fraction gives the blue part with denominator ${d}?`,
      ],
      answer,
      [`${d}/${n}`, `${n + 1}/${d}`, `${n}/${d + 1}`],
      [
        `अंश में नीले भागों की संख्या लिखें: ${n}। हर में सभी भागों की संख्या लिखें: ${d}। इसलिए भिन्न ${answer} है।`,
        `Write the number of blue parts as the numerator: ${n}. Write the number of all parts as the denominator: ${d}. So the fraction is ${answer}.`,
      ],
    )
  },
}

export const equivalent: Topic = {
  id: 'c4-equivalent',
  name: ['तुल्य भिन्न का अंश', 'The numerator of an equivalent fraction'],
  rule: [
    'अंश और हर को एक ही संख्या से गुणा करने पर भिन्न का मान नहीं बदलता।',
    'Multiplying numerator and denominator by the same number keeps the value.',
  ],
  tip: startWithGivens,
  make(r) {
    const under = r(2, 9)
    // Stays below the denominator, so the fraction is less than 1. It need not be in lowest terms;
    // 2/4 can come up.
    const over = r(1, under - 1)
    // Starts at 2, since a factor of 1 would print the same fraction on both sides. For 3/4 and
    // factor 5 the question reads 3/4 = □/20 and the answer is 3 × 5 = 15.
    const factor = r(2, 9)
    const wider = under * factor
    return numberFound(
      [
        `${over}/${under} = □/${wider}। खाली खाने में कौन-सी संख्या आएगी?`,
        `${over}/${under} = □/${wider}. Which number belongs in the box?`,
      ],
      over * factor,
      [
        `भिन्न के हर को ${factor} से गुणा किया गया है: ${under} × ${factor} = ${wider}। इसलिए अंश को भी ${factor} से गुणा करें: ${over} × ${factor} = ${over * factor}।`,
        `The denominator was multiplied by ${factor}: ${under} × ${factor} = ${wider}. So multiply the numerator by ${factor} too: ${over} × ${factor} = ${over * factor}.`,
      ],
    )
  },
}
