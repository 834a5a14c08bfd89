/*
 * Asks for the probability of drawing a red ticket from a bag of red and blue ones, handing the
 * right answer and the wrong ones to the frame as pairs of numerator and denominator.
 */
import { fractionQuestion } from '../../kit/frames/middle'
import { simplified } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const probability: Topic = {
  id: 'g8-probability',
  name: ['प्रायिकता', 'probability'],
  rule: [
    'प्रायिकता = अनुकूल परिणामों की संख्या ÷ कुल समप्रायिक परिणामों की संख्या',
    'Probability = Number of favorable outcomes ÷ Total number of equally possible outcomes',
  ],
  tip: [
    'हर टिकट के निकलने की संभावना बराबर है। पूछे गए रंग के टिकटों की संख्या को कुल टिकटों की संख्या से भाग दें।',
    'Every ticket is equally likely. Divide the number of tickets of the colour asked for by the number of all tickets.',
  ],
  make(r) {
    // At least 2 red tickets are needed, since with 1 the wrong answer 1 over total would be
    // right. For 4 red and 6 blue the pair is 4 over 10, and share holds its reduced form 2/5 for
    // the solution text.
    const red = r(2, 7)
    const blue = r(3, 8)
    const total = red + blue
    const share = simplified(red, total)
    return fractionQuestion(
      [
        `एक थैले में ${red} लाल और ${blue} नीले टिकट हैं। बिना देखे एक टिकट निकाला जाता है। उसके लाल होने की प्रायिकता क्या है?`,
        `A bag holds ${red} red and ${blue} blue tickets. One ticket is drawn without looking. What is the probability that it is red?`,
      ],
      [red, total],
      [
        [blue, total],
        [red, blue],
        [1, total],
        [blue, red],
      ],
      [
        `कुल ${red} + ${blue} = ${total} टिकट हैं। उनमें से ${red} लाल हैं। इसलिए प्रायिकता ${share} है।`,
        `There are ${red} + ${blue} = ${total} tickets, and ${red} of them are red. So the probability is ${share}.`,
      ],
    )
  },
}
