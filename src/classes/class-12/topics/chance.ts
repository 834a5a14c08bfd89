import { probability, question } from '../../kit/frames/senior'
import { fraction, simplified } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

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
    const b = a + r(3, 10)
    const rest = r(5, 15)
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
    const b = r(6, 9)
    const both = a + b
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
