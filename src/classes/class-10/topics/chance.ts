/*
 * Makes a task on drawing one ticket from a bag of two colours, passing the favourable and total
 * counts to probability instead of a finished answer.
 */
import { probability } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const simpleProbability: Topic = {
  id: 'g10-probability',
  name: ['प्रायिकता', 'probability'],
  rule: [
    'P(E) = अनुकूल परिणामों की संख्या / समप्रायिक परिणामों की कुल संख्या।',
    'P(E) = number of favourable outcomes / total number of equally likely outcomes.',
  ],
  tip: ['हर पर्ची के निकलने की संभावना बराबर होनी चाहिए।', 'Every ticket must be equally likely to be picked.'],
  make(r) {
    const blue = r(3, 12)
    const red = r(2, 10)
    const total = blue + red
    // Both explanations break off at P(blue), leaving the fraction to be supplied from the two
    // counts. Since neither colour can be missing, it lies strictly between 0 and 1: 8 blue and 4
    // red tickets give 8/12 = 2/3.
    return probability(
      [
        `एक थैले में ${blue} नीली और ${red} लाल पर्चियाँ हैं। बिना देखे एक पर्ची निकाली जाती है। उसके नीली होने की प्रायिकता कितनी है?`,
        `A bag holds ${blue} blue and ${red} red tickets. One is drawn without looking. What is the probability that it is blue?`,
      ],
      blue,
      total,
      [
        `अनुकूल परिणाम ${blue} हैं और कुल परिणाम ${blue} + ${red} = ${total} हैं। इसलिए P(नीली)`,
        `There are ${blue} favourable outcomes and ${blue} + ${red} = ${total} outcomes in all. So P(blue)`,
      ],
    )
  },
}
