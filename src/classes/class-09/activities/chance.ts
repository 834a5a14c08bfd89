/*
 * Describes two exercises about drawing balls from a bag and putting them back. One compares an
 * observed share with the expected one, the other multiplies and adds probabilities along a tree.
 * Both derive their counts from n in a way that keeps the wording of the solution true, so the
 * formulas and the text belong together.
 */
import type { ActivityRow } from '../../kit/activities'
import { fraction } from '../../kit/numbers'

export const drawsFromBag: ActivityRow = [
  'applied9-sampling',
  'data',
  { ncert: 7 },
  n => {
    // With 3n draws the expected share 1/3 can be written as n/draws, over the same denominator as
    // the observed one. Red comes up once more than expected, which is why the solution can say
    // that the experimental probability is larger. For n = 10 the two are 11/30 and 10/30.
    const [draws, red] = [3 * n, n + 1]
    return {
      question: [
        `एक थैले में 1 लाल और 2 नीली गेंदें हैं, जो रंग के अलावा एक जैसी हैं। एक गेंद निकालकर उसका रंग लिखते हैं और गेंद वापस रख देते हैं। ${draws} बार में ${red} बार लाल गेंद निकली। लाल गेंद की प्रायोगिक और सैद्धांतिक प्रायिकता की तुलना करें। वे अलग क्यों हो सकती हैं?`,
        `A bag holds 1 red and 2 blue balls, alike except for their colour. A ball is drawn, its colour is noted, and it is put back. In ${draws} draws, red comes up ${red} times. Compare the experimental and the theoretical probability of red. Why can they differ?`,
      ],
      solution: [
        `प्रायोगिक प्रायिकता ${red}/${draws} है। 3 गेंदों में से 1 लाल है, इसलिए सैद्धांतिक प्रायिकता 1/3 = ${n}/${draws} है। यहाँ प्रायोगिक प्रायिकता ज़्यादा है। ${draws} बार निकालने में संयोग से लाल गेंद थोड़ी ज़्यादा या कम बार निकल सकती है। बहुत बार निकालने पर दोनों के पास-पास आने की उम्मीद रहती है।`,
        `The experimental probability is ${red}/${draws}. 1 of the 3 balls is red, so the theoretical probability is 1/3 = ${n}/${draws}. Here the experimental one is larger. In ${draws} draws, red can come up a little more or less often by chance. With many more draws you can expect the two to come close.`,
      ],
    }
  },
]

export const twoDrawsTree: ActivityRow = [
  's9-probability-tree',
  'draw',
  { ncert: 7 },
  n => {
    // One more blue ball than red keeps the two probabilities different, so the branches of the
    // tree can't be confused.
    const [red, blue] = [n, n + 1]
    const all = red + blue
    // Since n and n + 1 share no factor with their sum 2n + 1, these fractions are already in
    // lowest terms, and their squares match the red * red and blue * blue over all * all printed
    // later. For n = 2 they are 2/5 and 3/5, and the result is 4/25 + 9/25 = 13/25.
    const [pRed, pBlue] = [fraction(red, all), fraction(blue, all)]
    return {
      room: [8, 4],
      question: [
        `एक थैले में ${red} लाल और ${blue} नीली गेंदें हैं। एक गेंद निकालकर वापस रखी जाती है, फिर दूसरी निकाली जाती है। प्रायिकता का वृक्ष आरेख बनाएँ और हर शाखा पर प्रायिकता लिखें। दोनों बार एक ही रंग आने की प्रायिकता निकालें।`,
        `A bag holds ${red} red and ${blue} blue balls. A ball is drawn and put back, and then a second one is drawn. Draw a probability tree and label every branch. Find the probability of drawing the same colour both times.`,
      ],
      solution: [
        `हर बार लाल की प्रायिकता ${pRed} और नीली की ${pBlue} है। गेंद वापस रखी जाती है, इसलिए दूसरी बार भी यही प्रायिकताएँ हैं। एक ही रंग के 2 रास्ते हैं: लाल-लाल और नीली-नीली। हर रास्ते पर शाखाओं की प्रायिकताओं को गुणा करें। दोनों रास्ते एक साथ नहीं हो सकते, इसलिए उनकी प्रायिकताओं को जोड़ें: (${pRed})² + (${pBlue})² = ${red * red}/${all * all} + ${blue * blue}/${all * all} = ${fraction(red * red + blue * blue, all * all)}।`,
        `Each time the probability of red is ${pRed} and that of blue ${pBlue}. The ball is put back, so they are the same for the second draw. 2 paths give the same colour: red-red and blue-blue. Multiply the probabilities along each path. The two paths cannot both happen, so add their probabilities: (${pRed})² + (${pBlue})² = ${red * red}/${all * all} + ${blue * blue}/${all * all} = ${fraction(red * red + blue * blue, all * all)}.`,
      ],
    }
  },
]
