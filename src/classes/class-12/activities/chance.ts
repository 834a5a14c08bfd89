/*
 * Builds two class 12 probability tasks as tuples whose last element is a function of one number
 * n. Calling it returns a question and a worked solution, each with the Hindi text first and the
 * English second. Both languages interpolate the same n, so a change to the sums has to be made in
 * both texts.
 */
import type { ActivityRow } from '../../kit/activities'
import { fraction } from '../../kit/numbers'

/**
 * The ball counts scale with n but the chances do not: n/2n is 1/2 and 3n/4n is 3/4, so with n = 4
 * they print as 4/8 and 12/16. That is why 5/8 and 3/5 can stand as fixed text. Changing the
 * factor 3 or the 1/2 would make them wrong.
 */
export const whichBag: ActivityRow = [
  's12-bayes-bag-case',
  'case',
  13,
  n => ({
    room: [8, 4],
    question: [
      `थैले A में ${n} लाल और ${n} नीली गेंदें हैं। थैले B में ${3 * n} लाल और ${n} नीली गेंदें हैं। हर थैले के चुने जाने की प्रायिकता 1/2 है। चुने हुए थैले से निकाली गई गेंद लाल है। वृक्ष आरेख बनाएँ। P(लाल) निकालें। गेंद थैले B से आई है, इसकी प्रायिकता भी निकालें।`,
      `Bag A holds ${n} red and ${n} blue balls. Bag B holds ${3 * n} red and ${n} blue balls. Each bag is chosen with probability 1/2. A ball drawn from the chosen bag is red. Draw a tree diagram. Find P(red) and the probability that the ball came from B.`,
    ],
    solution: [
      `A से लाल गेंद निकलने की प्रायिकता ${n}/${2 * n} = 1/2 और B से ${3 * n}/${4 * n} = 3/4 है। P(लाल) = 1/2 × 1/2 + 1/2 × 3/4 = 1/4 + 3/8 = 5/8 है। बेज़ प्रमेय से P(B | लाल) = (1/2 × 3/4)/(5/8) = (3/8)/(5/8) = 3/5 है। यह P(लाल | B) = 3/4 से अलग है: पहली में गेंद का रंग मालूम है, दूसरी में थैला।`,
      `Red has the probability ${n}/${2 * n} = 1/2 from A and ${3 * n}/${4 * n} = 3/4 from B. P(red) = 1/2 × 1/2 + 1/2 × 3/4 = 1/4 + 3/8 = 5/8. By Bayes’ theorem P(B | red) = (1/2 × 3/4)/(5/8) = (3/8)/(5/8) = 3/5. This differs from P(red | B) = 3/4: in the first the colour is known, in the second the bag.`,
    ],
  }),
]

export const bothRed: ActivityRow = [
  's12-without-replacement',
  'reasoning',
  13,
  n => {
    // n red and n + 1 blue balls; after one draw 2n remain, n − 1 of them red.
    const all = 2 * n + 1
    // This is display text, so the product is worked out from n again: n = 3 gives 3 × 2 over 7 ×
    // 6, passed to fraction as 6 and 42. At n = 2 one red ball is left, hence the singular verb.
    const left = `(${n - 1})/${2 * n}`
    return {
      question: [
        `एक थैले में ${n} लाल और ${n + 1} नीली गेंदें हैं। एक के बाद एक 2 गेंदें निकाली जाती हैं और वापस नहीं रखी जातीं। दोनों के लाल होने की प्रायिकता निकालें। पहली गेंद का लाल होना और दूसरी का लाल होना स्वतंत्र घटनाएँ क्यों नहीं हैं?`,
        `A bag holds ${n} red and ${n + 1} blue balls. 2 balls are drawn one after the other and not put back. Find the probability that both are red. Why are the two red draws not independent?`,
      ],
      solution: [
        `पहली गेंद के लाल होने की प्रायिकता P(R₁) = ${n}/${all} है। अब ${2 * n} गेंदें बचीं, जिनमें से ${n - 1} लाल ${n === 2 ? 'है' : 'हैं'}, इसलिए P(R₂ | R₁) = ${left} है। गुणा करने पर P(दोनों लाल) = ${n}/${all} × ${left} = ${fraction(n * (n - 1), all * 2 * n)} है। पहली गेंद का रंग मालूम न हो, तो दूसरी बार भी हर गेंद के निकलने की संभावना समान है, इसलिए P(R₂) = ${n}/${all} है। यह P(R₂ | R₁) से अलग है, इसलिए घटनाएँ स्वतंत्र नहीं हैं।`,
        `The first ball is red with the probability P(R₁) = ${n}/${all}. Now ${2 * n} balls are left, and ${n - 1} of them ${n === 2 ? 'is' : 'are'} red, so P(R₂ | R₁) = ${left}. Multiplying gives P(both red) = ${n}/${all} × ${left} = ${fraction(n * (n - 1), all * 2 * n)}. If the colour of the first ball is not known, every ball is equally likely to be the second, so P(R₂) = ${n}/${all}. This differs from P(R₂ | R₁), so the events are not independent.`,
      ],
    }
  },
]
