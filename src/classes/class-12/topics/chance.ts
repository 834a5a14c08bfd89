/*
 * Builds probability exercises in Hindi and English, from plain conditional probability to Bayes'
 * theorem with unequal weights. In each topic `make` draws whole numbers through `r`, derives the
 * counts or weights and fills them into the question, the answer and the working, so the three
 * agree. The first two topics use the `senior` frames; the last two pass `exactValue` a numerator,
 * a denominator and a list of steps. No state is shared between topics, and each call of `make`
 * starts from new draws.
 */
import { exactValue } from '../../kit/frames/practice'
import { probability, question } from '../../kit/frames/senior'
import { fraction, gcd, simplified } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

/**
 * The answer is a/b, not a over all passengers, because the condition shrinks the sample to those
 * with a reservation.
 */
export const conditional: Topic = {
  id: 'g12-conditional',
  name: ['सप्रतिबंध प्रायिकता', 'conditional probability'],
  rule: 'P(A | B) = P(A ∩ B)/P(B), P(B) > 0',
  tip: [
    'अब केवल वे परिणाम गिनें, जो शर्त B पूरी करते हैं।',
    'Only the outcomes that satisfy the condition B now count as possible.',
  ],
  make(r) {
    const a = r(2, 8)
    // Adding to a keeps b larger than a, so the probability stays below 1.
    const b = a + r(3, 10)
    // Passengers without a reservation appear only in the total, as a number the learner has to
    // ignore. With a = 4, b = 10 and rest = 8 the question speaks of 18 passengers, but the answer
    // is 4/10.
    const rest = r(5, 15)
    // The last sentence of both explanations breaks off before the value, so a and b are given
    // separately and the result is not in these strings.
    return probability(
      [
        `कुल ${b + rest} यात्रियों में से ${b} ने आरक्षण कराया है। इनमें से ${a} ने ऑनलाइन आरक्षण कराया है। आरक्षण वाले यात्रियों में से एक को यादृच्छया चुना गया। उसने ऑनलाइन आरक्षण कराया हो, इसकी प्रायिकता कितनी है?`,
        `Of ${b + rest} passengers, ${b} have a reservation, and ${a} of these booked online. One passenger with a reservation is chosen at random. What is the probability that this passenger booked online?`,
      ],
      a,
      b,
      [
        `चुने गए यात्री के पास आरक्षण है, इसलिए केवल आरक्षण वाले ${b} यात्री गिनें। उनमें से ${a} ने ऑनलाइन आरक्षण कराया है। इसलिए सप्रतिबंध प्रायिकता`,
        `The chosen passenger has a reservation, so only the ${b} passengers with a reservation count. Of these, ${a} booked online. So the conditional probability`,
      ],
    )
  },
}

/**
 * Both bags hold 12 tickets and are equally likely, so the factor 1/24 cancels and the red counts
 * alone decide. With a = 4 and b = 6 the working divides 4/24 by 10/24 and gets 2/5.
 */
export const bayes: Topic = {
  id: 'g12-bayes',
  name: ['बेज़ प्रमेय', "bayes' theorem"],
  rule: 'P(Bᵢ | A) = P(Bᵢ)P(A | Bᵢ)/Σⱼ P(Bⱼ)P(A | Bⱼ)',
  tip: [
    'परिणाम A मालूम है। अब देखें कि उसमें हर स्रोत का कितना योगदान है।',
    'The result A is known. Now compare what each source contributes to it.',
  ],
  make(r) {
    const a = r(2, 5)
    // This range starts above that of a, so bag A has fewer red tickets and the answer stays below
    // 1/2, which is one of the other values offered. Both ranges must also stay within the 12
    // tickets of a bag.
    const b = r(6, 9)
    const both = a + b
    // The closing list holds results of partial reasoning: the share of bag B, the chance of red
    // within A, the chance of A and red together, and the 1/2 that held before the ticket was
    // seen.
    return question(
      [
        `थैलों A और B में 12-12 पर्चियाँ हैं। A में ${a} और B में ${b} पर्चियाँ लाल हैं। दोनों थैलों के चुने जाने की प्रायिकता समान है। एक थैला चुनकर उसमें से एक पर्ची निकाली गई। पर्ची लाल निकली। उसके थैले A से होने की प्रायिकता कितनी है?`,
        `Bags A and B hold 12 tickets each. In A, ${a} are red; in B, ${b} are red. Each bag is equally likely to be chosen. A ticket drawn from the chosen bag is red. What is the probability that it came from bag A?`,
      ],
      fraction(a, both),
      [
        `थैला A चुने जाने और लाल पर्ची निकलने की प्रायिकता 1/2 × ${a}/12 = ${a}/24 है। लाल पर्ची निकलने की कुल प्रायिकता ${a}/24 + ${b}/24 = ${both}/24 है। पहली प्रायिकता को दूसरी से भाग देने पर ${simplified(a, both)} मिलता है।`,
        `The probability of bag A and a red ticket is 1/2 × ${a}/12 = ${a}/24. The probability of a red ticket from either bag is ${a}/24 + ${b}/24 = ${both}/24. Dividing the first by the second gives ${simplified(a, both)}.`,
      ],
      [fraction(b, both), fraction(a, 12), fraction(a, 24), '1/2', fraction(1, both)],
    )
  },
}

export const totalProbability: Topic = {
  id: 'c12-total-probability',
  name: ['संपूर्ण प्रायिकता', 'Total probability'],
  rule: 'P(R) = P(A)P(R|A) + P(B)P(R|B)',
  tip: ['हर रास्ते की प्रायिकता निकालें, फिर रास्तों को जोड़ें।', 'Find the probability of each path, then add the paths.'],
  make(r) {
    const [a, b, ra, rb] = [r(1, 9), r(1, 9), r(1, 9), r(1, 9)]
    // Dividing by the gcd makes the weights coprime, so wa/all and wb/all are already in lowest
    // terms. Draws of 4 and 6 become 2 and 3, giving 2/5 and 3/5.
    const [wa, wb] = [a / gcd(a, b), b / gcd(a, b)]
    const all = wa + wb
    // Both paths are left over this common denominator so that their numerators can simply be
    // added. With weights 2 and 3 and red counts 3 and 7, they are 6/50 and 21/50, together 27/50.
    const under = 10 * all
    return exactValue(
      [
        `थैला A चुने जाने की प्रायिकता ${wa}/${all} और थैला B चुने जाने की ${wb}/${all} है। हर थैले में 10 टिकट हैं। A में लाल टिकटों की संख्या ${ra} और B में ${rb} है। लाल टिकट निकलने की संपूर्ण प्रायिकता कितनी है?`,
        `Bag A is chosen with probability ${wa}/${all} and bag B with probability ${wb}/${all}. Each bag holds 10 tickets. The number of red ones is ${ra} in A and ${rb} in B. What is the total probability of drawing a red ticket?`,
      ],
      [wa * ra + wb * rb, under],
      [
        [
          `A वाला रास्ता: (${wa}/${all}) × (${ra}/10) = ${wa * ra}/${under}`,
          `The path through A: (${wa}/${all}) × (${ra}/10) = ${wa * ra}/${under}`,
        ],
        [
          `B वाला रास्ता: (${wb}/${all}) × (${rb}/10) = ${wb * rb}/${under}`,
          `The path through B: (${wb}/${all}) × (${rb}/10) = ${wb * rb}/${under}`,
        ],
        [
          `दोनों रास्ते जोड़ें: ${wa * ra}/${under} + ${wb * rb}/${under} = ${simplified(wa * ra + wb * rb, under)}`,
          `Add both paths: ${wa * ra}/${under} + ${wb * rb}/${under} = ${simplified(wa * ra + wb * rb, under)}`,
        ],
      ],
    )
  },
}

/**
 * Reverses the question of `totalProbability` with the same kind of draws: the red ticket is known
 * and the bag is asked for.
 */
export const bayesWeighted: Topic = {
  id: 'c12-bayes-weighted',
  name: ['लाल टिकट किस थैले से आया?', 'From which bag did the red ticket come?'],
  rule: 'P(A|R) = P(A)P(R|A)/P(R)',
  tip: [
    'हर थैले के लाल टिकटों को उसके चुने जाने के भार से गुणा करें।',
    'Multiply the red tickets of each bag by the weight of choosing it.',
  ],
  make(r) {
    const [a, b, ra, rb] = [r(1, 9), r(1, 9), r(1, 9), r(1, 9)]
    const [wa, wb] = [a / gcd(a, b), b / gcd(a, b)]
    // The sum of the weights and the 10 tickets per bag divide both paths alike, so they cancel
    // and these products are enough. Weights 2 and 3 with red counts 3 and 7 give 6 and 21, hence
    // 6/27 = 2/9.
    const [fromA, fromB] = [wa * ra, wb * rb]
    const result = `${fromA}/(${fromA} + ${fromB}) = ${simplified(fromA, fromA + fromB)}`
    // The weights are coprime, so they can be equal only as 1 and 1, when both draws were the
    // same. The working then skips the multiplication by 1 and counts red tickets directly: 3 and
    // 7 give 3/(3 + 7) = 3/10. Otherwise it shows both weighted products first.
    return exactValue(
      [
        `थैले A और B चुने जाने की प्रायिकताओं का अनुपात ${wa}:${wb} है। हर थैले में 10 टिकट हैं। A में लाल टिकटों की संख्या ${ra} और B में ${rb} है। एक लाल टिकट निकला। उसके A से आने की प्रायिकता कितनी है?`,
        `The probabilities of choosing bags A and B are in the ratio ${wa}:${wb}. Each bag holds 10 tickets. The number of red ones is ${ra} in A and ${rb} in B. A red ticket is drawn. What is the probability that it came from A?`,
      ],
      [fromA, fromA + fromB],
      wa === wb
        ? [
            [
              'दोनों थैलों के चुने जाने की प्रायिकता बराबर है और दोनों में टिकट भी बराबर हैं, इसलिए केवल लाल टिकट गिनें',
              'Both bags are equally likely and hold equally many tickets, so only the red tickets count',
            ],
            [
              `A के लाल टिकटों की संख्या को कुल लाल टिकटों की संख्या से भाग दें: ${result}`,
              `Divide the red tickets in A by all the red tickets: ${result}`,
            ],
          ]
        : [
            [
              `A से लाल टिकट आने का भार: ${wa} × ${ra} = ${fromA}`,
              `The weight of a red ticket from A is ${wa} × ${ra} = ${fromA}`,
            ],
            [
              `B से लाल टिकट आने का भार: ${wb} × ${rb} = ${fromB}`,
              `The weight of a red ticket from B is ${wb} × ${rb} = ${fromB}`,
            ],
            [
              `बेज़ प्रमेय से A के भार को कुल भार से भाग दें: ${result}`,
              `By Bayes' theorem, divide the weight of A by the total weight: ${result}`,
            ],
          ],
    )
  },
}
