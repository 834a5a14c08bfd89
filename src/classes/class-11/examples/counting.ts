import { type Cards, calculate, larger } from '../../kit/examples'
import { choose } from '../../kit/numbers'
import type * as formulas from '../formulas/counting'

export const countingLaws: Cards<typeof formulas.countingLaws> = [
  larger(6, n => ({
    question: [
      `${n} कमीज़ों में से एक और ${n + 1} पतलूनों में से एक चुननी है। कितनी अलग-अलग पोशाकें बन सकती हैं?`,
      `You choose one shirt out of ${n} and one pair of trousers out of ${n + 1}. How many outfits are possible?`,
    ],
    answer: n * (n + 1),
    steps: [`${n}×${n + 1}=${n * (n + 1)}`],
  })),
  k => {
    const n = k + 1
    return {
      question: [
        `प्रतीक दोहराए जा सकते हैं। ${n} प्रतीकों से 3 स्थानों वाले कितने कोड बन सकते हैं?`,
        `How many codes with 3 positions can be made from ${n} symbols if symbols may repeat?`,
      ],
      answer: n ** 3,
      steps: [
        [
          `प्रतीक दोहराए जा सकते हैं, इसलिए हर स्थान के लिए वही ${n} विकल्प हैं।`,
          `Symbols may repeat, so each position has the same ${n} choices.`,
        ],
        `(${n})³=${n ** 3}`,
      ],
    }
  },
  k => {
    const n = k + 2
    return {
      question: [
        `${k} एक जैसी लाल गेंदों और 2 एक जैसी नीली गेंदों को एक पंक्ति में कितने अलग-अलग तरीकों से रख सकते हैं?`,
        `How many different rows can be made from ${k} identical red balls and 2 identical blue balls?`,
      ],
      answer: choose(n, 2),
      steps: [`n=${n}, p=${k}, q=2`, `n!/(p!q!)=${n}!/(${k}!2!)=${choose(n, 2)}`],
    }
  },
  k => {
    const n = k + 2
    return calculate(`${n}P₂`, n * (n - 1), 'nP₂=2!×nC₂', `2×${choose(n, 2)}=${n * (n - 1)}`)
  },
  k => {
    const n = k + 2
    return calculate(`${n}C${k}`, choose(n, 2), 'nCᵣ=nC(n−r)', `${n}C${k}=${n}C₂=${choose(n, 2)}`)
  },
  k => {
    const n = k + 2
    return calculate(`${n}C₂ + ${n}C₁`, choose(n + 1, 2), 'nC₂+nC₁=(n+1)C₂', `${choose(n, 2)}+${n}=${choose(n + 1, 2)}`)
  },
]
