/*
 * Builds questions about digits, rounding and number games from the small numbers that fourNumbers
 * supplies. Each make treats those numbers as digits, factors or moves, computes the answer in
 * code and passes it to nearby with an explanation that repeats the working. Where they serve as
 * digits, the arithmetic and the wording agree only while each is a single digit, and a leading
 * digit must not be 0. Explanations whose wording depends on the case choose it from the same
 * numbers as the answer.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import type { Topic } from '../../kit/topic'

export const digits: Topic = {
  id: 'n6-digits',
  name: ['अंकों को पलटना', 'Reversing the digits'],
  rule: [
    'दो अंकों की संख्या 10a+b होती है। अंक पलटने पर 10b+a मिलता है।',
    'A two-digit number is 10a+b. Reversing its digits gives 10b+a.',
  ],
  tip: ['दहाई का अंक दस-दस के समूह बताता है।', 'The tens digit stands for groups of ten ones.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // Both numbers are put together from place values, so no text has to be reversed: 4 and 7 give
    // 47 and 74, with the sum 121. If b were 0, the reversed number would shrink to one digit.
    const [number, reversed] = [10 * a + b, 10 * b + a]
    // Equal digits are a valid draw. For 55 the reversal is 55 again, so both explanations add a
    // word for "again" when a equals b; the sum, 110, needs no special case.
    return nearby({
      q: [
        `संख्या ${number} के अंक पलटें और जो संख्या मिले, उसे ${number} में जोड़ें। योग कितना है?`,
        `Reverse the digits of ${number} and add the number you get to ${number}. What is the sum?`,
      ],
      answer: number + reversed,
      why: [
        `अंक पलटने पर ${a === b ? `फिर ${reversed} ही` : reversed} मिलता है। इसलिए योग ${number} + ${reversed} = ${number + reversed} है।`,
        `Reversing gives ${reversed}${a === b ? ' again' : ''}. So the sum is ${number} + ${reversed} = ${number + reversed}.`,
      ],
    })
  },
}

export const kaprekar: Topic = {
  id: 'n6-kaprekar',
  name: ['कापरेकर की क्रिया', "Kaprekar's operation"],
  rule: [
    'चारों अंकों को घटते और बढ़ते क्रम में लिखें और बड़ी संख्या में से छोटी घटाएँ।',
    'Subtract the smaller from the larger number by placing the four digits in descending and increasing order.',
  ],
  tip: ['चारों अंक रखें। ज़रूरत हो, तो आगे 0 लिखें।', 'Keep all four digits, with a zero in front where needed.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The sort has no compare function, so it orders the values as text. That matches numeric
    // order for single digits, but a value such as 10 would land before 2. Joining keeps the
    // leading 0, so 5 and 3 give "0135", and the explanation can show all four digits.
    const ascending = [0, 1, a, b].sort().join('')
    // Spreading the string makes a fresh array of its characters, so reversing it leaves ascending
    // untouched. For "0135" the result is "5310".
    const descending = [...ascending].reverse().join('')
    // Number drops the leading zero only for the subtraction: 5310 − 135 = 5175. Both strings stay
    // as they are for display.
    const difference = Number(descending) - Number(ascending)
    return nearby({
      q: [
        `अंकों 0, 1, ${a} और ${b} को घटते क्रम में लिखने पर एक संख्या बनती है और बढ़ते क्रम में लिखने पर दूसरी। पहली में से दूसरी घटाएँ। अंतर कितना है?`,
        `The digits 0, 1, ${a} and ${b} make one number in descending order and another in ascending order. Subtract the second number from the first. What is the difference?`,
      ],
      answer: difference,
      why: [
        `घटते क्रम में ${descending} और बढ़ते क्रम में ${ascending} बनता है। अंतर ${descending} − ${ascending} = ${difference} है।`,
        `They make ${descending} in descending order and ${ascending} in ascending order. The difference is ${descending} − ${ascending} = ${difference}.`,
      ],
    })
  },
}

export const collatz: Topic = {
  id: 'n6-collatz',
  name: ['कोलैट्ज़ का अगला कदम', 'The next Collatz step'],
  rule: [
    'n सम हो, तो अगला पद n/2 है। n विषम हो, तो अगला पद 3n+1 है।',
    'For an even n the next term is n/2. For an odd n it is 3n+1.',
  ],
  tip: ['पहले इकाई के अंक से पहचानें कि संख्या सम है या विषम।', 'Tell even from odd by the ones digit first.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // Adding 1 to the product lets both branches of the rule occur. The result is even only when a
    // and b are both odd: 3 and 5 give 16, while 4 and 3 give 13.
    const n = a * b + 1
    const isOdd = n % 2 === 1
    // Halving is reached only for an even n, so the next term stays whole: 16 becomes 8, and 13
    // becomes 40.
    const next = isOdd ? 3 * n + 1 : n / 2
    return nearby({
      q: [
        `${n} पर यह नियम लगाएँ: सम संख्या को आधा करें, विषम संख्या को 3 से गुणा करके 1 जोड़ें। कौन-सी संख्या मिलेगी?`,
        `Apply this rule to ${n}: halve an even number; multiply an odd number by 3 and add 1. What number do you get?`,
      ],
      answer: next,
      why: isOdd
        ? [`${n} विषम है, इसलिए 3 × ${n} + 1 = ${next} मिलेगा।`, `${n} is odd. So you get 3 × ${n} + 1 = ${next}.`]
        : [`${n} सम है, इसलिए ${n} ÷ 2 = ${next} मिलेगा।`, `${n} is even. So you get ${n} ÷ 2 = ${next}.`],
    })
  },
}

export const estimate: Topic = {
  id: 'n6-estimate',
  name: ['निकटतम दहाई', 'nearest ten'],
  rule: [
    'इकाई का अंक 0 से 4 हो, तो पिछली दहाई लें। वह 5 से 9 हो, तो अगली दहाई लें।',
    'Round down to the preceding ten if the ones digit is 0–4. Round up to the next ten if it is 5–9.',
  ],
  tip: ['संख्या रेखा पर देखें कि कौन-सी दहाई पास है।', 'Look for the nearer ten on the number line.'],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    const number = 100 * a + 10 * b + c
    // Dividing by ten moves the ones digit behind the decimal point, and Math.round takes an exact
    // half upwards for positive numbers. So 343 gives 340, while 345 gives 350, in line with the c
    // < 5 test in the explanation. A carry needs no extra code: 397 becomes 400.
    const ten = 10 * Math.round(number / 10)
    return nearby({
      q: [`${number} को निकटतम दहाई तक सन्निकटित करें।`, `Round ${number} to the nearest ten.`],
      answer: ten,
      why: [
        `इकाई का अंक ${c} है, इसलिए ${c < 5 ? 'पिछली' : 'अगली'} दहाई लें। वह ${ten} है।`,
        `The ones digit is ${c}, so round ${c < 5 ? 'down' : 'up'} to ${ten}.`,
      ],
    })
  },
}

export const palindrome: Topic = {
  id: 'n6-palindrome',
  name: ['पलटने पर समान संख्या', 'same number when flipped'],
  rule: ['चार अंकों की पैलिंड्रोम संख्या abba = 1000a+100b+10b+a।', 'The four-digit palindrome abba = 1000a+100b+10b+a.'],
  tip: ['पहले बाहर के दोनों अंक लिखें, फिर बीच के दोनों।', 'Write the two outer digits first, then the two middle ones.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The four place values are already combined: a counts 1000 + 1 times and b counts 100 + 10
    // times. With 3 and 5 this is 3003 + 550 = 3553.
    const number = 1001 * a + 110 * b
    return nearby({
      q: [
        `चार अंकों की एक संख्या उलटी पढ़ने पर भी वही रहती है। वह ${a}${b} से शुरू होती है। वह संख्या कौन-सी है?`,
        `A four-digit number reads the same backwards. It begins with ${a}${b}. What is the number?`,
      ],
      answer: number,
      why: [
        `आखिरी दो अंक उलटे क्रम में आएँगे: ${b}${a}। इसलिए संख्या ${number} है।`,
        `The last two digits come in reverse order: ${b}${a}. So the number is ${number}.`,
      ],
    })
  },
}

export const winning: Topic = {
  id: 'n6-winning',
  name: ['गिनती के खेल की रणनीति', 'counting game strategy'],
  rule: [
    'एक चाल में 1 से k तक जोड़ सकते हों, तो लगातार दो चालों का योग k+1 रखें।',
    'If a turn adds any number from 1 to k, aim to make two consecutive turns add to k+1.',
  ],
  tip: ['दूसरे खिलाड़ी की चाल को k + 1 तक पूरा करें।', 'Complete the other player’s move to k + 1.'],
  make(r) {
    // The target sum is built from the two moves, so the reply is b without solving anything. With
    // 3 and 4 the target is 7, which is k + 1 in the rule for k = 6, and a move of 3 is answered
    // by 4.
    const { a, b } = fourNumbers(r)
    return nearby({
      q: [
        `गिनती के खेल में आपकी रणनीति है कि दूसरे खिलाड़ी की चाल और आपकी चाल का योग ${a + b} हो। उसने ${a} जोड़ा। अब आप कितना जोड़ेंगे?`,
        `In a counting game, your strategy is to make the other player’s move and yours add up to ${a + b}. The other player adds ${a}. How much do you add?`,
      ],
      answer: b,
      why: [
        `आप ${a + b} − ${a} = ${b} जोड़ेंगे। तब दोनों चालों का योग ${a + b} होगा।`,
        `You add ${a + b} − ${a} = ${b}. Then the two moves add up to ${a + b}.`,
      ],
    })
  },
}
