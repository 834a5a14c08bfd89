/*
 * Defines the class 2 topics on tens and ones, adding, subtracting, multiplying and sharing. The
 * make functions limit their random draws so that the skill in question is really needed and the
 * answers come out whole and positive; the explanation then replays the calculation with the same
 * values. Where a question needs a particular result, the numbers are built backwards from it.
 * Changing a range can therefore make an explanation false even though the code still runs.
 */
import { pick } from '../../../common/random'
import { counted, type Pair } from '../../../common/text'
import { nquiz, numberQuiz } from '../../kit/frames/junior'
import type { Topic } from '../../kit/topic'

/**
 * Returns the Hindi and English wording together, so callers take index 0 for Hindi and 1 for
 * English. Just the English side needs a singular: tensAndOnes(1, 4) gives "1 ten and 4 ones".
 */
const tensAndOnes = (tens: number, ones: number): Pair => [
  `${tens} दहाई और ${ones} इकाई`,
  `${counted(tens, 'ten', 'tens')} and ${counted(ones, 'one', 'ones')}`,
]

export const place: Topic = {
  id: 'g2-place',
  name: ['दहाई का मान', 'Value of the tens'],
  rule: ['दो अंकों की संख्या = दहाई × 10 + इकाई', 'Two-digit number = tens × 10 + ones'],
  tip: ['बायाँ अंक देखें और दस-दस के उतने समूह गिनें।', 'Look at the left digit and count that many groups of ten.'],
  // For 73 the answer is 70. The options are 7, the digit without its value, then 3, 73 and 74.
  make(r) {
    const tens = r(2, 9)
    // Ones start at 1 because the whole number is one of the wrong options. With 0 ones, as in 70,
    // that option would equal the answer.
    const ones = r(1, 9)
    const number = 10 * tens + ones
    return numberQuiz(
      [
        `लॉकर नंबर ${number} में दहाई के अंक का मान कितना है?`,
        `In locker number ${number}, what is the value of the tens digit?`,
      ],
      10 * tens,
      [tens, ones, number, number + 1],
      [
        `${number} में ${tens} दहाई हैं। ${tens} × 10 = ${10 * tens}।`,
        `There are ${tens} tens in ${number}. So ${tens} × 10 = ${10 * tens}.`,
      ],
    )
  },
}

export const addCarry: Topic = {
  id: 'g2-add-carry',
  name: ['नई दहाई बनाकर जोड़ें', 'Add and make a ten'],
  rule: [
    'इकाइयाँ 10 या अधिक हों, तो 10 इकाई से 1 नई दहाई बनाएँ।',
    'When there are 10 or more ones, make 1 new ten from 10 of them.',
  ],
  tip: [
    'पहले इकाइयाँ जोड़ें, फिर नई दहाई को बाकी दहाइयों में मिलाएँ।',
    'Add the ones first, then join the new ten to the other tens.',
  ],
  // With 38 and 6, the ones make 14, or 1 ten and 4 ones, and the result is 4 tens and 4 ones, so
  // 44. The options are 34, where the new ten was forgotten, then 45, and 32 from subtracting
  // instead.
  make(r) {
    const tens = r(1, 6)
    const ones = r(5, 9)
    // The lower limit is what is missing to the next ten, so every draw makes a new ten. With 7
    // ones, more is at least 3.
    const more = r(10 - ones, 9)
    const a = 10 * tens + ones
    const sum = a + more
    // Lies between 10 and 18. Exactly 10 gets an explanation of its own below, so that the child
    // doesn't read about "0 ones": 37 + 3 simply gives 4 tens, which make 40.
    const together = ones + more
    const regrouped = tensAndOnes(1, together - 10)
    // Counts the new ten among the others, hence tens + 1. The ones that remain are below 9, so
    // this is the sum written digit by digit.
    const result = tensAndOnes(tens + 1, together - 10)
    const added = `${ones} + ${more} = ${together}`
    return numberQuiz(
      [
        `पहले ${a} टिकट बिके, फिर ${counted(more, 'टिकट और बिका', 'टिकट और बिके')}। कुल कितने टिकट बिके?`,
        `First ${a} tickets were sold, then ${more} more were sold. How many were sold in total?`,
      ],
      sum,
      [sum - 10, sum + 1, a - more],
      together > 10
        ? [
            `इकाइयाँ जोड़ें: ${added}, यानी ${regrouped[0]}। अब ${result[0]} मिलकर ${sum} बनाती हैं।`,
            `Add the ones: ${added}. That is ${regrouped[1]}. Now ${result[1]} make ${sum}.`,
          ]
        : [
            `इकाइयाँ जोड़ें: ${added}, यानी 1 नई दहाई। अब ${tens + 1} दहाई हैं, यानी ${sum}।`,
            `Add the ones: ${added}. That is 1 new ten. Now there are ${tens + 1} tens, which make ${sum}.`,
          ],
    )
  },
}

export const subBorrow: Topic = {
  id: 'g2-sub-borrow',
  name: ['दहाई खोलकर घटाएँ', 'Exchange a ten and subtract'],
  rule: ['घटाने से पहले 1 दहाई खोलकर 10 इकाई बना लें।', 'Before you subtract, exchange 1 ten for 10 ones.'],
  tip: ['इकाइयाँ कम पड़ें, तो एक दहाई खोलें।', 'When there are too few ones, exchange a ten.'],
  // With 52 − 7, the 5 tens and 2 ones turn into 4 tens and 12 ones; taking 7 leaves 4 tens and 5
  // ones, so 45. The options are 59 from adding, 55 from forgetting that a ten was used up, and
  // 44.
  make(r) {
    // At least 2 tens, so that one remains after the exchange and the wording never speaks of 0
    // tens.
    const tens = r(2, 8)
    const ones = r(0, 4)
    // Always more than the ones at hand, which forces the exchange that the topic teaches. Staying
    // at 9 or below also means that one opened ten is enough.
    const remove = r(ones + 1, 9)
    const a = 10 * tens + ones
    const left = a - remove
    const opened = tensAndOnes(tens - 1, ones + 10)
    // The ones left here lie between 1 and 9, so the pair matches the digits of left.
    const result = tensAndOnes(tens - 1, ones + 10 - remove)
    return numberQuiz(
      [
        `स्टेशन पर ${a} बोतलें हैं। ${counted(remove, 'बोतल', 'बोतलें')} बेचने के बाद कितनी बोतलें बचेंगी?`,
        `There are ${a} bottles at the station. After selling ${remove} bottles, how many remain?`,
      ],
      left,
      [a + remove, left + 10, left - 1],
      [
        `एक दहाई खोलें: ${a} में अब ${opened[0]} हैं। इकाइयाँ घटाएँ: ${ones + 10} − ${remove} = ${ones + 10 - remove}। अब ${result[0]} मिलकर ${left} बनाती हैं।`,
        `Exchange a ten: ${a} is now ${opened[1]}. Subtract the ones: ${ones + 10} − ${remove} = ${ones + 10 - remove}. Now ${result[1]} make ${left}.`,
      ],
    )
  },
}

export const equalGroups: Topic = {
  id: 'g2-equal-groups',
  name: ['डिब्बों में लड्डू', 'Laddus in boxes'],
  rule: ['समूहों की संख्या × हर समूह की चीज़ें = कुल चीज़ें', 'Number of groups × things in each group = total'],
  tip: [
    'समूह बराबर हों, तो बार-बार जोड़ने के बदले गुणा करें।',
    'When the groups are equal, multiply instead of adding again and again.',
  ],
  // For 3 boxes of 4 the answer is 12, with the options 7 from adding the two numbers, then 8 and
  // 16 from one box too few or too many.
  make(r) {
    const boxes = r(2, 5)
    const each = r(2, 5)
    const total = boxes * each
    // Repeats the content of a box once per box, so 3 boxes of 4 give "4 + 4 + 4". The explanation
    // sets this beside 3 × 4 to show that both mean the same.
    const sum = Array(boxes).fill(each).join(' + ')
    return numberQuiz(
      [
        `${boxes} डिब्बे हैं। हर डिब्बे में ${each} लड्डू हैं। कुल कितने लड्डू हैं?`,
        `There are ${boxes} boxes with ${each} laddus in each. How many laddus are there altogether?`,
      ],
      total,
      [boxes + each, total - each, total + each],
      [`${sum} = ${boxes} × ${each} = ${total} लड्डू।`, `${sum} = ${boxes} × ${each} = ${total} laddus.`],
    )
  },
}

export const half: Topic = {
  id: 'g2-half',
  name: ['आधा-आधा बाँटें', 'Half for each'],
  rule: ['दो बराबर भाग करें, तो हर भाग आधा होता है।', 'When there are two equal parts, each part is half.'],
  tip: [
    'दोनों बच्चों को बारी-बारी से एक-एक बेर दें, जब तक सारे बेर न बँट जाएँ।',
    'Give each child one berry at a time until all are shared.',
  ],
  // Doubling a drawn half gives an even total, so the berries can be shared without a rest. For a
  // half of 8 the question names 16, and the options are 16, 9 and 7.
  make(r) {
    // Starts at 2 so that the option half − 1 stays above 0.
    const half = r(2, 9)
    const total = 2 * half
    return numberQuiz(
      [
        `${total} बेर दो बच्चों में बराबर बाँटें। हर बच्चे को कितने बेर मिलेंगे?`,
        `Share ${total} berries equally between two children. How many will each get?`,
      ],
      half,
      [total, half + 1, half - 1],
      [
        `${half} + ${half} = ${total}। इसलिए हर बच्चे को ${half} बेर मिलेंगे।`,
        `We know that ${half} + ${half} = ${total}. So each child gets ${half} berries.`,
      ],
    )
  },
}

export const share: Topic = {
  id: 'g2-share',
  name: ['मोतियों की मालाएँ', 'Strings of beads'],
  rule: ['कुल चीज़ें ÷ हर समूह की चीज़ें = समूहों की संख्या', 'Things in all ÷ things in each group = number of groups'],
  tip: ['एक-एक समूह अलग करें और समूह गिनते जाएँ।', 'Take out one group at a time and count the groups.'],
  // Draws the answer first and multiplies up to the total. With 5 beads on a string and 6 strings
  // the question names 30 beads, and 30 ÷ 5 gives 6 back, with no beads left.
  make(r) {
    const size = pick(r, [2, 3, 4, 5, 10])
    const groups = r(2, 8)
    const total = groups * size
    return nquiz(
      [
        `आपके पास ${total} मोती हैं। हर माला में ${size} मोती लगते हैं। कितनी पूरी मालाएँ बनेंगी?`,
        `You have ${total} beads. Each string needs ${size} beads. How many full strings can you make?`,
      ],
      groups,
      [
        `${size} × ${groups} = ${total}। इसलिए ${total} ÷ ${size} = ${groups} मालाएँ।`,
        `We know that ${size} × ${groups} = ${total}. So ${total} ÷ ${size} = ${groups} strings.`,
      ],
    )
  },
}

export const twoDigits: Topic = {
  id: 'g2-two-digits',
  name: ['दो अंकों का जोड़-घटाव', 'Add and subtract two-digit numbers'],
  rule: [
    'पहले दूसरी संख्या की दहाइयाँ जोड़ें या घटाएँ, फिर उसकी इकाइयाँ।',
    'Add or subtract the tens of the second number first, then its ones.',
  ],
  tip: ['दूसरी संख्या को दहाई और इकाई में बाँटें।', 'Split the second number into tens and ones.'],
  // One pair of numbers serves both kinds of question, which undo each other: 34 + 26 = 60 or 60 −
  // 26 = 34. The largest sum is 47 + 38 = 85, so all numbers keep two digits.
  make(r) {
    const a = r(23, 47)
    const b = r(12, 38)
    const sum = a + b
    const ones = b % 10
    // This is the value of the tens, not their digit: 26 splits into 20 and 6. The steps can then
    // add it directly, as 34 + 20 = 54 and 54 + 6 = 60.
    const tens = b - ones
    // A draw of 0 skips this branch and leads to the subtraction below. When b is 20 or 30 there
    // are no ones, so both branches switch to a single step instead of adding or taking away 0.
    if (r(0, 1))
      return nquiz(
        [
          `डाकघर में सुबह ${a} लिफ़ाफ़े आए और शाम को ${b} लिफ़ाफ़े। कुल कितने लिफ़ाफ़े आए?`,
          `A post office gets ${a} envelopes in the morning and ${b} in the evening. How many envelopes is that in all?`,
        ],
        sum,
        ones
          ? [
              `दहाइयाँ जोड़ें: ${a} + ${tens} = ${a + tens}। इकाइयाँ जोड़ें: ${a + tens} + ${ones} = ${sum}।`,
              `Add the tens: ${a} + ${tens} = ${a + tens}. Add the ones: ${a + tens} + ${ones} = ${sum}.`,
            ]
          : [`${b} में केवल दहाइयाँ हैं: ${a} + ${b} = ${sum}।`, `${b} has only tens: ${a} + ${b} = ${sum}.`],
      )
    // Starts from the sum, so the answer is a and can't be negative. For 60 − 26 the steps are 60
    // − 20 = 40 and 40 − 6 = 34.
    return nquiz(
      [
        `डाकघर में ${sum} लिफ़ाफ़े हैं। उनमें से ${b} लिफ़ाफ़े भेज दिए गए। अब कितने लिफ़ाफ़े बचे?`,
        `A post office has ${sum} envelopes. It sends away ${b}. How many envelopes are left?`,
      ],
      a,
      ones
        ? [
            `दहाइयाँ घटाएँ: ${sum} − ${tens} = ${sum - tens}। इकाइयाँ घटाएँ: ${sum - tens} − ${ones} = ${a}।`,
            `Subtract the tens: ${sum} − ${tens} = ${sum - tens}. Subtract the ones: ${sum - tens} − ${ones} = ${a}.`,
          ]
        : [`${b} में केवल दहाइयाँ हैं: ${sum} − ${b} = ${a}।`, `${b} has only tens: ${sum} − ${b} = ${a}.`],
    )
  },
}
