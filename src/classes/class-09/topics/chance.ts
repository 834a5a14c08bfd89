/*
 * Turns drawn numbers into probability exercises about relative frequency, independent stages and
 * the complement of an event. In each one, make derives the figures of the story from a single
 * fourNumbers draw and hands question, answer and explanation to nearby. Text pairs hold Hindi
 * first and English second, and both read the same constants, so an edit to a derived value
 * reaches both languages at once.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { fraction, simplified } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const prob: Topic = {
  id: 'n9-prob',
  name: ['सैद्धांतिक और प्रायोगिक प्रायिकता', 'Theoretical and experimental probability'],
  rule: [
    'समप्रायिक परिणामों के लिए P(E) = अनुकूल परिणाम/कुल परिणाम। प्रायोगिक प्रायिकता = जितनी बार घटना हुई/कुल अभिप्रयोग। हमेशा 0≤P≤1।',
    'For equally likely outcomes P(E) = favourable outcomes/total outcomes. Experimental probability = successes/trials. Always 0≤P≤1.',
  ],
  tip: [
    'प्रयोग से मिली प्रायिकता सैद्धांतिक प्रायिकता से अलग हो सकती है।',
    'An experimental probability may differ from the theoretical one.',
  ],
  // The factor b cancels, so the result is a/10 before reduction. With a = 4 and b = 3 the coin
  // shows heads 12 times in 30 tosses, which is 2/5.
  make(r) {
    const { a, b } = fourNumbers(r)
    // The story holds only while a is at most 10, since heads can't outnumber tosses, and while b
    // isn't 0.
    const [heads, tosses] = [a * b, 10 * b]
    return nearby({
      q: [
        `एक सिक्का ${tosses} बार उछाला गया। ${heads} बार चित आया। चित आने की प्रायोगिक प्रायिकता सरलतम भिन्न में क्या है?`,
        `A coin is tossed ${tosses} times and shows heads ${heads} times. What is the experimental probability of heads as a fraction in lowest terms?`,
      ],
      answer: fraction(heads, tosses),
      why: [
        `चित की संख्या को कुल उछालों से भाग दें: ${simplified(heads, tosses)}।`,
        `Divide the number of heads by the number of tosses: ${simplified(heads, tosses)}.`,
      ],
    })
  },
}

export const tree: Topic = {
  id: 'n9-tree',
  name: ['वृक्ष आरेख और पूरक घटना', 'Tree diagrams and complementary events'],
  rule: [
    'पहले चरण के m विकल्पों में से हर एक के बाद n विकल्प हों, तो कुल mn परिणाम होते हैं। स्वतंत्र चरणों की प्रायिकताओं का गुणा होता है। P(E नहीं)=1−P(E)।',
    'When each of m first options is followed by n options, there are mn outcomes. The probabilities of independent stages are multiplied. P(not E)=1−P(E).',
  ],
  tip: ['पहले चरण के हर विकल्प से निकली शाखाएँ गिनें।', 'Count the branches from each first option.'],
  // Counts pairs instead of multiplying chances, which comes to the same: 3 and 4 sectors give 12
  // pairs, and 1/12 = 1/3 × 1/4.
  make(r) {
    const { a, b } = fourNumbers(r)
    // A numerator of 1 can't be reduced further, so the explanation prints 1/pairs directly and
    // doesn't need simplified.
    const pairs = a * b
    return nearby({
      q: [
        `एक चकरी में ${a} और दूसरी में ${b} बराबर भाग हैं। दोनों को घुमाया जाता है। दोनों के अपने-अपने पहले भाग पर रुकने की प्रायिकता क्या है?`,
        `One spinner has ${a} equal sectors and another has ${b}. Both are spun. What is the chance that each stops on its first sector?`,
      ],
      answer: fraction(1, pairs),
      why: [
        `${a} × ${b} = ${pairs} समप्रायिक जोड़े हैं। उनमें से 1 अनुकूल है, इसलिए प्रायिकता 1/${pairs} है।`,
        `There are ${a} × ${b} = ${pairs} equally likely pairs. One of them is favourable, so the chance is 1/${pairs}.`,
      ],
    })
  },
}

export const complement: Topic = {
  id: 'n9-complement',
  name: ['पूरक घटना', 'complementary event'],
  rule: [
    'P(E नहीं)=1−P(E)। असंभव घटना की प्रायिकता 0 और निश्चित घटना की 1 होती है।',
    'P(not E)=1−P(E). An impossible event has probability 0 and a certain event has probability 1.',
  ],
  tip: [
    'घटना और उसकी पूरक घटना मिलकर सभी परिणाम बनाती हैं।',
    'An event and its complement together make up all outcomes.',
  ],
  // Here b plays the tickets that aren't green. With a = 3 and b = 5 there are 8 tickets and the
  // answer is 5/8.
  make(r) {
    const { a, b } = fourNumbers(r)
    // Building the total from both parts keeps the green tickets from outnumbering all tickets and
    // makes total − a equal b in the explanation.
    const total = a + b
    return nearby({
      q: [
        `${total} टिकटों में से ${a} हरे हैं। बिना देखे एक टिकट निकाला जाता है। उसके हरा न होने की प्रायिकता सरलतम भिन्न में क्या है?`,
        `Of ${total} tickets, ${a} are green. One ticket is drawn at random. What is the probability that it is not green, as a fraction in lowest terms?`,
      ],
      answer: fraction(b, total),
      why: [
        `${total} − ${a} = ${b} टिकट हरे नहीं हैं। इसलिए प्रायिकता ${simplified(b, total)} है।`,
        `There are ${total} − ${a} = ${b} tickets that are not green. So the probability is ${simplified(b, total)}.`,
      ],
    })
  },
}
