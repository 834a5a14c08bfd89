/*
 * Builds two questions about choosing two people from n, once with distinct roles and once as a
 * plain pair. Both start from n × (n − 1), and only the second halves it.
 */
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const permutations: Topic = {
  id: 'g11-permutations',
  name: ['क्रमचय', 'Permutation'],
  rule: 'ⁿPᵣ = n!/(n−r)!',
  tip: ['भूमिकाएँ अलग हों, तो AB और BA अलग-अलग क्रमचय हैं।', 'When the roles differ, AB and BA are different arrangements.'],
  make(r) {
    // Starting at 4 keeps the option 2n away from the answer, since at n = 3 both would be 6.
    const n = r(4, 12)
    const ways = n * (n - 1)
    return num(
      [
        `${n} बच्चों में से एक को कप्तान और किसी दूसरे को उपकप्तान चुनना है। यह चुनाव कितने तरीकों से हो सकता है?`,
        `A captain and a different vice-captain are chosen from ${n} children. In how many ways can this be done?`,
      ],
      ways,
      [
        `कप्तान के लिए ${n} और फिर उपकप्तान के लिए ${n - 1} विकल्प हैं। इसलिए कुल ${n} × ${n - 1} = ${ways} तरीके हैं।`,
        `There are ${n} options for the captain and then ${n - 1} for the vice-captain. So there are ${n} × ${n - 1} = ${ways} ways in all.`,
      ],
      [ways / 2, n * n, 2 * n],
    )
  },
}

export const combinations: Topic = {
  id: 'g11-combinations',
  name: ['संचय', 'Combinations'],
  rule: 'ⁿCᵣ = n!/[r!(n−r)!]',
  tip: [
    'केवल समूह चुनना हो, तो सदस्यों का क्रम मायने नहीं रखता।',
    'When only a group is chosen, the order of its members does not matter.',
  ],
  make(r) {
    const n = r(4, 14)
    // One of two consecutive integers is even, so half of this is whole. For n = 7 there are 42
    // ordered choices and 21 committees.
    const ordered = n * (n - 1)
    return num(
      [
        `${n} लोगों में से दो लोगों की कितनी अलग-अलग समितियाँ बन सकती हैं?`,
        `How many different two-person committees can be chosen from ${n} people?`,
      ],
      ordered / 2,
      [
        `क्रम को भी गिनें, तो ${n} × ${n - 1} = ${ordered} तरीके हैं। इनमें हर जोड़ी दो बार आती है, इसलिए ${ordered} ÷ 2 = ${ordered / 2} समितियाँ बनती हैं।`,
        `If the order counts, there are ${n} × ${n - 1} = ${ordered} ways. This counts each pair twice, so there are ${ordered} ÷ 2 = ${ordered / 2} committees.`,
      ],
      [ordered, n * n, 2 * n],
    )
  },
}
