/*
 * Makes a survey question in which three colour counts are drawn at random and the child adds them
 * up.
 */
import { nquiz } from '../../kit/frames/junior'
import type { Topic } from '../../kit/topic'

export const tally: Topic = {
  id: 'g3-tally',
  name: ['मनपसंद रंग', 'Favourite colours'],
  rule: ['एक जैसी चीज़ों को एक समूह में रखें और उन्हें गिनें।', 'Put things that are alike in one group and count them.'],
  tip: ['हर बच्चे के लिए एक ही निशान लगाएँ।', 'Make just one mark for each child.'],
  make(r) {
    const red = r(1, 9)
    const yellow = r(1, 9)
    const blue = r(1, 9)
    // Used in the explanation only, so the question does not reveal the total. Counts of 4, 7 and
    // 2 give "4 + 7 + 2 = 13".
    const sum = `${red} + ${yellow} + ${blue} = ${red + yellow + blue}`
    return nquiz(
      [
        `हर बच्चे ने अपना एक मनपसंद रंग बताया। लाल: ${red}, पीला: ${yellow}, नीला: ${blue}। कुल कितने बच्चों ने रंग बताया?`,
        `Every child in a survey chose one colour. Red: ${red}, yellow: ${yellow}, blue: ${blue}. How many children answered?`,
      ],
      red + yellow + blue,
      [`हर बच्चा एक ही समूह में है। ${sum} बच्चे।`, `Each child is in only one group. So ${sum} children.`],
    )
  },
}
