/*
 * Supplies exercises on averages, bar charts and chance, using small data sets built from n. The
 * offsets between the values are fixed, so the conclusions in the solutions hold whatever n is,
 * and some results are written there as plain text. Changing an offset therefore means working
 * through the solution again.
 */
import type { ActivityRow } from '../../kit/activities'
import { simplified } from '../../kit/numbers'

export const oneLongTime: ActivityRow = [
  'm7-outlier-data',
  'data',
  { ncert: 13, haryana: 3 },
  n => {
    const a = n + 5
    // The offsets add up to 25, so the mean is a + 5, while the median is a + 1 and the range 22.
    // For n = 7 the times are 12, 12, 13, 14 and 34, with mean 17 and median 13, so four of the
    // five children are faster than the mean. The list is in ascending order, which makes the
    // third entry the median.
    const times = [a, a, a + 1, a + 2, a + 22]
    return {
      question: [
        `पाँच बच्चों को एक काम में ${times.join(', ')} मिनट लगे। माध्य, माध्यक और परिसर निकालें। आम तौर पर कितना समय लगता है, यह यहाँ माध्य से बेहतर माध्यक से क्यों पता चलता है?`,
        `Five children take ${times.join(', ')} minutes for a task. Find the mean, the median and the range. Why does the median describe a typical time better than the mean here?`,
      ],
      solution: [
        `योग ${5 * a + 25} है, इसलिए माध्य ${5 * a + 25} ÷ 5 = ${a + 5} मिनट है। बीच का मान ${a + 1} है, इसलिए माध्यक ${a + 1} मिनट है। परिसर ${a + 22} − ${a} = 22 मिनट है। एक बच्चे को बहुत ज़्यादा समय लगा और उसने माध्य को बढ़ा दिया। माध्यक बाकी बच्चों के समय के पास ही रहा। हर माप आँकड़ों की एक अलग बात बताता है।`,
        `The sum is ${5 * a + 25}, so the mean is ${5 * a + 25} ÷ 5 = ${a + 5} minutes. The middle value is ${a + 1}, so the median is ${a + 1} minutes. The range is ${a + 22} − ${a} = 22 minutes. One child took very long, and this made the mean larger. The median stayed close to the other times. Each measure tells something different about the data.`,
      ],
    }
  },
]

export const twoTeams: ActivityRow = [
  'm7-double-bar-project',
  'data',
  { ncert: 13, haryana: 3 },
  n => {
    // Team A's offsets 0, 4, 2 and team B's 2, 1, 3 both add up to 6, so the totals are equal by
    // design. Match by match the gaps are 2 for B, 3 for A and 1 for B, which the solution states
    // as fixed text.
    const [a, b] = [
      [n, n + 4, n + 2],
      [n + 2, n + 1, n + 3],
    ]
    // One total serves both teams; for n = 10 it is 36.
    const total = 3 * n + 6
    return {
      room: [8, 6],
      question: [
        `3 मैचों में टीम A के अंक ${a.join(', ')} और टीम B के अंक ${b.join(', ')} हैं। 0 से शुरू होने वाले एक ही पैमाने पर दोहरा दंड आलेख बनाएँ। किस टीम के कुल अंक ज़्यादा हैं? किस मैच में अंतर सबसे बड़ा है?`,
        `In 3 matches, team A scores ${a.join(', ')} and team B scores ${b.join(', ')}. Draw a double bar chart on one scale that starts at 0. Which team has more points in all? In which match is the difference largest?`,
      ],
      solution: [
        `हर मैच के लिए बराबर चौड़ाई के 2 दंड साथ-साथ बनाएँ और लिखें कि कौन-सा दंड किस टीम का है। टीम A: ${a.join(' + ')} = ${total} अंक। टीम B: ${b.join(' + ')} = ${total} अंक। दोनों टीमों के कुल अंक बराबर हैं। मैचों में अंतर 2, 3 और 1 अंक का है। सबसे बड़ा अंतर मैच 2 में है, जिसमें A के 3 अंक ज़्यादा हैं।`,
        `Draw 2 bars of equal width side by side for each match, and show which bar belongs to which team. Team A: ${a.join(' + ')} = ${total} points. Team B: ${b.join(' + ')} = ${total} points. Both teams have the same total. The differences are 2, 3 and 1 points. The largest is in match 2, where A has 3 points more.`,
      ],
    }
  },
]

export const likelierColour: ActivityRow = [
  'm7-chance-outcomes',
  'data',
  { haryana: 3 },
  n => {
    // Two extra blue balls make blue likelier for every n, yet red stays possible while n is at
    // least 1. With n = 4 the chances are 4 and 6 out of 10.
    const [red, blue] = [n, n + 2]
    const all = red + blue
    return {
      question: [
        `एक थैले में ${red} लाल और ${blue} नीली गेंदें हैं। रंग के अलावा सब एक जैसी हैं। बिना देखे 1 गेंद निकालनी है। लाल गेंद निकलने की और नीली गेंद निकलने की प्रायिकता निकालें। क्या अगली गेंद नीली ही होगी?`,
        `A bag holds ${red} red and ${blue} blue balls, alike except for their colour. 1 ball is drawn without looking. Find the probability of red and of blue. Must the next ball be blue?`,
      ],
      solution: [
        `कुल ${red} + ${blue} = ${all} गेंदें हैं और हर गेंद के निकलने की संभावना बराबर है। लाल की प्रायिकता ${simplified(red, all)} और नीली की ${simplified(blue, all)} है। नीली गेंद के निकलने की संभावना ज़्यादा है, पर यह पक्का नहीं है। लाल गेंद भी निकल सकती है।`,
        `There are ${red} + ${blue} = ${all} balls, and each is equally likely to be drawn. The probability of red is ${simplified(red, all)}, and that of blue is ${simplified(blue, all)}. Blue is more likely, but it is not certain. The ball may also be red.`,
      ],
    }
  },
]
