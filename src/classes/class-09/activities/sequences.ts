/*
 * Builds two tasks on repeated steps, where powers grow quickly. Remainders therefore keep the
 * number of discs or steps small for any whole n from 0 up, and different values of n can give the
 * same task. The counted helper gets a number with a singular and a plural form, since these
 * counts can be 1.
 */
import { counted } from '../../../common/text'
import type { ActivityRow } from '../../kit/activities'

export const towerOfHanoi: ActivityRow = [
  'applied9-hanoi',
  'reasoning',
  { ncert: 8 },
  n => {
    // The remainder gives 2 to 5 discs. At least 2 are needed so that something lies above the
    // largest disc, which the question asks about.
    const discs = (n % 4) + 2
    // With n = 7 there are 5 discs, 4 of them above the largest, and 2^5 − 1 = 31 moves. The
    // recurrence in the solution agrees: 4 discs take 15 moves, and 2 × 15 + 1 = 31.
    const [above, moves] = [discs - 1, 2 ** discs - 1]
    return {
      question: [
        `हनोई की मीनार में 3 खूँटियाँ और ${discs} चकतियाँ हैं। एक बार में एक ही चकती हटा सकते हैं और बड़ी चकती छोटी पर नहीं रख सकते। पूरी मीनार दूसरी खूँटी पर ले जानी है। सबसे बड़ी चकती को हटाने से पहले और उसके बाद क्या करना होगा? कम से कम कितनी चालें लगेंगी?`,
        `The Tower of Hanoi has 3 pegs and ${discs} discs. You move one disc at a time and never put a larger disc on a smaller one. The whole tower is to go to another peg. What must happen before and after the largest disc moves? What is the least number of moves?`,
      ],
      solution: [
        `पहले सबसे बड़ी चकती के ऊपर की ${counted(above, 'चकती', 'चकतियाँ')} तीसरी खूँटी पर ले जाएँ। फिर सबसे बड़ी चकती को उसकी नई खूँटी पर रखें और अंत में बाकी मीनार उसके ऊपर ले आएँ। k चकतियों के लिए T(k) चालें लगें, तो T(1) = 1 है। ऊपर की मीनार 2 बार हटती है और 1 चाल सबसे बड़ी चकती की है, इसलिए T(k) = 2T(k − 1) + 1 है। इससे T(${discs}) = 2^${discs} − 1 = ${moves} चालें मिलती हैं।`,
        `First move the ${counted(above, 'disc', 'discs')} above the largest one to the third peg. Then move the largest disc to its new peg, and the rest of the tower onto it. If k discs take T(k) moves, then T(1) = 1. The smaller tower is moved 2 times, and the largest disc needs 1 more move, so T(k) = 2T(k − 1) + 1. This gives T(${discs}) = 2^${discs} − 1 = ${moves} moves.`,
      ],
    }
  },
]

export const missingThirds: ActivityRow = [
  'applied9-fractal',
  'draw',
  { ncert: 8 },
  n => {
    // This gives 1 to 3 steps. The drawing asked for stays at 2 steps whatever the value is, so
    // only the counting part changes.
    const steps = (n % 3) + 1
    // Each step doubles the segments and divides their length by 3. With n = 5 there are 3 steps,
    // which leave 8 segments of 1/27 each, together 8/27 of the start.
    const [left, all] = [2 ** steps, 3 ** steps]
    return {
      question: [
        `एक रेखाखंड खींचें। हर चरण में हर बचे हुए रेखाखंड का बीच का तिहाई भाग हटा दें। पहले 2 चरणों के चित्र बनाएँ। ${counted(steps, 'चरण', 'चरणों')} के बाद कितने रेखाखंड बचेंगे और वे शुरू की लंबाई का कितना भाग होंगे?`,
        `Draw a line segment. At every step, remove the middle third of each segment that is left. Draw the first 2 steps. How many segments are left after ${counted(steps, 'step', 'steps')}, and what fraction of the starting length are they?`,
      ],
      solution: [
        `हर चरण में हर रेखाखंड से 2 छोटे रेखाखंड बचते हैं और हर छोटा रेखाखंड उसका 1/3 होता है। इसलिए ${left} रेखाखंड बचेंगे और हर एक शुरू की लंबाई का 1/${all} होगा। वे मिलकर शुरू की लंबाई का ${left}/${all} भाग हैं।`,
        `At every step, each segment leaves 2 shorter ones, and each of these is 1/3 as long. So ${left} segments are left, each 1/${all} of the starting length. Together they are ${left}/${all} of the starting length.`,
      ],
    }
  },
]
