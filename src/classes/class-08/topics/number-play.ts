/*
 * Poses number puzzles on divisibility, sums and products that can be solved by writing the steps
 * with letters. Each make takes what it needs from fourNumbers, builds the puzzle around a known
 * result, and gives nearby the question, that result and the reasoning. No wrong answers are
 * listed here. Several puzzles depend on a relation between the drawn numbers, so a change to
 * fourNumbers can affect them.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import type { Topic } from '../../kit/topic'

export const test11: Topic = {
  id: 'n8-test11',
  name: ['11 की विभाज्यता', 'Divisibility of 11'],
  rule: [
    'एक-एक अंक छोड़कर बने दो योगों का अंतर 0 या 11 का गुणज हो, तो संख्या 11 से विभाज्य है।',
    'A number is divisible by 11 if the difference between its alternating digit sums is zero or a multiple of 11.',
  ],
  tip: ['दाईं ओर से अंकों के आगे बारी-बारी से + और − लगाएँ।', 'Give the digits plus and minus signs in turn from the right.'],
  make(r) {
    // c + d has to stay at 9 or below, because it is the missing digit, and d must not be 0,
    // because it leads the number. Under these limits no other digit works: the next candidates
    // lie 11 away. For d = 3 and c = 4 the digit is 7, and 374 = 11 × 34.
    const { c, d } = fourNumbers(r)
    const middle = c + d
    return nearby({
      q: [
        `तीन अंकों की संख्या ${d}□${c} में □ की जगह 0 से 9 तक का कौन-सा अंक रखें कि वह 11 से विभाज्य हो जाए?`,
        `Find a digit from 0 to 9 that makes the three-digit number ${d}□${c} divisible by 11.`,
      ],
      answer: middle,
      why: [
        `बाहर के अंकों का योग ${d} + ${c} = ${middle} है। बीच का अंक भी ${middle} हो, तो अंतर 0 होता है।`,
        `The outer digits add up to ${d} + ${c} = ${middle}. With ${middle} in the middle the difference is 0.`,
      ],
    })
  },
}

export const consecutive: Topic = {
  id: 'n8-consecutive',
  name: ['क्रमागत संख्याएँ और विभाज्यता', 'Consecutive numbers and divisibility'],
  rule: [
    '(n−1)+n+(n+1)=3n। m और n दोनों d से विभाज्य हों, तो उनका योग और अंतर भी d से विभाज्य होते हैं।',
    '(n−1)+n+(n+1)=3n. If d divides both m and n, it divides their sum and difference.',
  ],
  tip: [
    'पहली संख्या बीच वाली से 1 कम है और तीसरी 1 ज़्यादा, इसलिए जोड़ने पर यह अंतर कट जाता है।',
    'The first number is 1 less than the middle one and the third is 1 more, so these differences cancel.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The sum shown is 3 times this number, so it always belongs to three consecutive integers.
    // With a middle of 7 they are 6, 7 and 8, and the sum is 21.
    const middle = a + b
    return nearby({
      q: [
        `तीन क्रमागत पूर्णांकों का योग ${3 * middle} है। बीच का पूर्णांक कौन-सा है?`,
        `The sum of three consecutive integers is ${3 * middle}. What is the middle one?`,
      ],
      answer: middle,
      why: [
        `योग बीच की संख्या का 3 गुना है। इसलिए बीच की संख्या ${3 * middle} ÷ 3 = ${middle} है।`,
        `The sum is 3 times the middle number. So the middle number is ${3 * middle} ÷ 3 = ${middle}.`,
      ],
    })
  },
}

export const pyramid: Topic = {
  id: 'n8-pyramid',
  name: ['संख्या पिरामिड', 'number pyramid'],
  rule: [
    'हर ईंट अपने नीचे की दो ईंटों का योग हो और सबसे नीचे a, b, c हों, तो ऊपर a+2b+c आता है।',
    'If each brick is the sum of the two neighboring bricks below, a,b,c at the bottom gives the top a+2b+c.',
  ],
  tip: ['बीच की संख्या दो रास्तों से ऊपर पहुँचती है।', 'The middle number reaches the top by two paths.'],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // b goes into both middle bricks and so counts twice at the top, while a and c count once. For
    // 2, 5 and 3 the middle row is 7 and 8, and the top is 15, which equals 2 + 2 × 5 + 3.
    const [left, right] = [a + b, b + c]
    return nearby({
      q: [
        `संख्या पिरामिड में हर ईंट अपने नीचे की दो ईंटों का योग है। सबसे नीचे की ईंटें ${a}, ${b} और ${c} हैं। सबसे ऊपर कौन-सी संख्या है?`,
        `In a number pyramid each brick is the sum of the two bricks below it. The bottom row is ${a}, ${b}, ${c}. Which number is at the top?`,
      ],
      answer: left + right,
      why: [
        `बीच की ईंटें ${a} + ${b} = ${left} और ${b} + ${c} = ${right} हैं। सबसे ऊपर की ईंट ${left} + ${right} = ${left + right} है।`,
        `The middle bricks are ${a} + ${b} = ${left} and ${b} + ${c} = ${right}. The top brick is ${left} + ${right} = ${left + right}.`,
      ],
    })
  },
}

export const trick: Topic = {
  id: 'n8-trick',
  name: ['संख्या की चाल', 'number trick'],
  rule: [
    'शुरू की संख्या को n मानें और हर कदम को उसी क्रम में व्यंजक में लिखें।',
    'Call the starting number n and write each step as an expression, in the same order.',
  ],
  tip: [
    'शुरू की संख्या कट जाए, तो सबका उत्तर एक ही आता है।',
    'When the starting number cancels, everyone ends with the same value.',
  ],
  make(r) {
    // Adding a × b rather than any number lets the division by a leave exactly n + b, so the
    // answer is b whatever number was thought of. With a = 3, b = 5 and n = 10 the steps give 30,
    // 45, 15 and then 5.
    const { a, b } = fourNumbers(r)
    return nearby({
      q: [
        `मन में एक संख्या सोचें। उसे ${a} से गुणा करें, ${a * b} जोड़ें और ${a} से भाग दें। अब सोची हुई संख्या घटाएँ। क्या बचा?`,
        `Think of a number. Multiply it by ${a}, add ${a * b} and divide by ${a}. Then subtract the number you thought of. What do you get?`,
      ],
      answer: b,
      why: [
        `सोची हुई संख्या n हो, तो (n × ${a} + ${a * b}) ÷ ${a} = n + ${b}। n घटाने पर ${b} बचता है।`,
        `If the number is n, you get (n × ${a} + ${a * b}) ÷ ${a} = n + ${b}. Subtracting n leaves ${b}.`,
      ],
    })
  },
}

export const multiples: Topic = {
  id: 'n8-multiples',
  name: ['विभाज्यता और ल.स.प.', 'Divisibility and the LCM'],
  rule: [
    'a और b दोनों से विभाज्य संख्या उनके ल.स.प. से भी विभाज्य होती है।',
    'A number divisible by both a and b is also divisible by their LCM.',
  ],
  tip: [
    'ल.स.प. दोनों संख्याओं का गुणनफल तभी होता है, जब वे सह-अभाज्य हों।',
    'The LCM is the product of the two numbers only when they are coprime.',
  ],
  make(r) {
    // As 2 and 3 share no factor, the HCF of 2a and 3a is a itself and their LCM is 6a, not the
    // full product. For a = 4 the numbers are 8 and 12, and 96 ÷ 4 = 24.
    const { a } = fourNumbers(r)
    return nearby({
      q: [
        `वह सबसे छोटी धनात्मक संख्या कौन-सी है, जो ${2 * a} और ${3 * a} दोनों से विभाज्य है?`,
        `What is the smallest positive number that is divisible by both ${2 * a} and ${3 * a}?`,
      ],
      answer: 6 * a,
      why: [
        `दोनों का म.स.प. ${a} है। इसलिए ल.स.प. ${2 * a} × ${3 * a} ÷ ${a} = ${6 * a} है।`,
        `Their HCF is ${a}. So the LCM is ${2 * a} × ${3 * a} ÷ ${a} = ${6 * a}.`,
      ],
    })
  },
}

export const largest: Topic = {
  id: 'n8-largest',
  name: ['नियत योग पर बड़ा गुणनफल', 'Maximum product for a fixed sum'],
  rule: [
    'योग 2s ही रहे, तो (s−d)(s+d)=s²−d²। दोनों संख्याएँ पास आने पर गुणनफल बढ़ता है।',
    'For a fixed sum 2s, (s−d)(s+d)=s²−d². Bringing the two numbers closer increases their product.',
  ],
  tip: [
    'धनात्मक संख्याओं का योग वही रहे, तो बराबर संख्याओं का गुणनफल सबसे बड़ा होता है।',
    'For a fixed sum of positive numbers, equal numbers give the largest product.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The sum is shown as twice this value, so the best split is two equal numbers of this size.
    // The d in the solution need not be whole, which is why the argument also covers fractions.
    // With a = 2 and b = 3 the sum is 12 and the greatest product 6 × 6 = 36, while 5 × 7 gives
    // only 35.
    const half = a * b
    return nearby({
      q: [
        `दो धनात्मक संख्याओं का योग ${2 * half} है। उनका गुणनफल ज़्यादा से ज़्यादा कितना हो सकता है?`,
        `Two positive numbers add up to ${2 * half}. What is the greatest product they can have?`,
      ],
      answer: half * half,
      why: [
        `संख्याओं को ${half} − d और ${half} + d लिखें। उनका गुणनफल ${half}² − d² है, इसलिए वह दोनों के बराबर होने पर सबसे बड़ा है: ${half} × ${half} = ${half * half}।`,
        `Write the numbers as ${half} − d and ${half} + d. Their product is ${half}² − d², so it is greatest when they are equal: ${half} × ${half} = ${half * half}.`,
      ],
    })
  },
}
