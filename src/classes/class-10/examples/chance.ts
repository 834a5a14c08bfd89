/*
 * Builds worked examples on basic probability: the complement of an event, the certain and the
 * impossible event, and a fair coin. The cards for the certain and the impossible event share one
 * builder, which counts favourable outcomes among n. The complement card takes its value from a
 * table by place, while the others work from the size.
 */
import type { Pair } from '../../../common/text'
import type { Card, Cards } from '../../kit/examples'
import { fraction } from '../../kit/numbers'
import type * as formulas from '../formulas/chance'

/**
 * Looked up by the card's place, so the list needs an entry for each place used. The values lie
 * strictly between 0 and 10, which keeps both the event and its complement possible.
 */
const tenths = [1, 2, 4, 6, 8, 5, 7]

/** What is asked of n equally likely outcomes, the numbers from 1 to n, and how many of them are favourable. */
const drawn =
  (asked: (n: number) => Pair, favourable: (n: number) => number): Card =>
  k => {
    const n = k + 3
    const [hi, en] = asked(n)
    // The quotient is printed as a plain number. That suits the counts used here, n and 0, which
    // give exactly 1 and 0; a count such as 1 out of 6 would print a long decimal.
    const p = favourable(n) / n
    return {
      question: [
        `1 से ${n} तक की संख्याएँ समप्रायिक परिणाम हैं। ${hi} आने की प्रायिकता, यानी अनुकूल (favourable) और कुल (total) परिणामों का अनुपात ज्ञात करें।`,
        `The outcomes are the numbers from 1 to ${n}, all equally likely. Find the probability of ${en}.`,
      ],
      answer: p,
      steps: [`P=favourable/total=${favourable(n)}/${n}`, `P=${p}`],
    }
  }

export const eventBasics: Cards<typeof formulas.eventBasics> = [
  (_, place) => {
    const given = tenths[place]
    // 4 tenths leave 6/10, which equals 3/5.
    const answer = fraction(10 - given, 10)
    return {
      question: [`P(E)=${given}/10 है। P(E′) ज्ञात करें।`, `Let P(E)=${given}/10. Find P(E′).`],
      answer,
      steps: ['P(E′)=1−P(E)', `1−${given}/10=${answer}`],
    }
  },
  drawn(
    n => [`1 से ${n} तक की कोई संख्या`, `an outcome from 1 to ${n}`],
    n => n,
  ),
  drawn(
    n => [`${n + 1}`, `the outcome ${n + 1}`],
    () => 0,
  ),
  k => {
    // k/2 − 1/2 is (k − 1)/2, so k = 4 gives 3/2 and k = 1 gives 0.
    const answer = fraction(k - 1, 2)
    return {
      question: [
        `एक निष्पक्ष सिक्के पर H चित और T पट है। ${k}P(H)−P(T) का मान ज्ञात करें।`,
        `For a fair coin with heads H and tails T, find ${k}P(H)−P(T).`,
      ],
      answer,
      steps: [
        [
          'निष्पक्ष सिक्के पर दोनों परिणाम समप्रायिक हैं, इसलिए P(H)=P(T)=1/2।',
          'With a fair coin both outcomes are equally likely, so P(H)=P(T)=1/2.',
        ],
        `${k}×1/2−1/2=${k - 1}/2=${answer}`,
      ],
    }
  },
]
