/*
 * Builds class 8 tasks on divisibility, number patterns and short algebraic proofs. Each row ends
 * in a function that turns n into a question and a solution in Hindi and English. The number made
 * from n serves as the example, while letters such as t, x or a stay in the text as letters and
 * carry the general argument. The examples are built so that the fixed conclusions in the text
 * hold for them, and the rows do not depend on each other.
 */
import { type ActivityRow, decimal } from '../../kit/activities'

/**
 * The sum n + (n + 1) + (n + 2) is 3n + 3, three times the middle number: for n = 6 it is 6 + 7 +
 * 8 = 21 = 3 × 7. The proof does not use n at all. Its t is ordinary text, so it must not be
 * turned into a placeholder.
 */
export const threeInARow: ActivityRow = [
  'm8-consecutive-sum-proof',
  'proof',
  { ncert: 5 },
  n => ({
    question: [
      `${n}, ${n + 1} और ${n + 2} का योग निकालें। t, t + 1 और t + 2 लेकर सिद्ध करें कि 3 क्रमागत पूर्णांकों का योग हमेशा 3 का गुणज होता है। क्या 3 क्रमागत सम संख्याओं का योग भी 3 का गुणज होता है?`,
      `Find the sum of ${n}, ${n + 1} and ${n + 2}. Use t, t + 1 and t + 2 to prove that 3 consecutive integers always add up to a multiple of 3. Is this true for 3 consecutive even numbers too?`,
    ],
    solution: [
      `${n} + ${n + 1} + ${n + 2} = ${3 * n + 3} है। किन्हीं भी 3 क्रमागत पूर्णांकों के लिए t + (t + 1) + (t + 2) = 3t + 3 = 3(t + 1) है, जो 3 का गुणज है। क्रमागत सम संख्याओं का योग 2t + (2t + 2) + (2t + 4) = 6t + 6 = 6(t + 1) है। हाँ, यह भी 3 का गुणज है।`,
      `${n} + ${n + 1} + ${n + 2} = ${3 * n + 3}. For any 3 consecutive integers, t + (t + 1) + (t + 2) = 3t + 3 = 3(t + 1), which is a multiple of 3. For consecutive even numbers, 2t + (2t + 2) + (2t + 4) = 6t + 6 = 6(t + 1). So yes, this is a multiple of 3 too.`,
    ],
  }),
]

/**
 * The outer digits add up to 9, so 9 − □ lies between 0 and 9 and can be a multiple of 11 only
 * when it is 0. That leaves □ = 9 as the single answer for every n, and the solution states it as
 * fixed text.
 */
export const elevenTest: ActivityRow = [
  'm8-eleven-test',
  'calculate',
  { ncert: 5 },
  n => {
    // For whole n from 0 up, first runs from 1 to 7 and last from 8 down to 2, so the number has
    // three digits. With 9 in the middle it is 100 × first + 90 + (9 − first) = 99 × (first + 1),
    // which is where the formula for number comes from. For n = 10, first is 4, last is 5 and the
    // number is 495, with 495 ÷ 11 = 45.
    const first = (n % 7) + 1
    const last = 9 - first
    const number = 99 * (first + 1)
    return {
      question: [
        `${first}□${last} तीन अंकों की संख्या है। □ की जगह कौन-सा अंक रखें कि संख्या 11 से विभाज्य हो? 11 की विभाज्यता के नियम से निकालें और भाग देकर जाँचें।`,
        `${first}□${last} is a three-digit number. Which digit must take the place of □ so that the number is divisible by 11? Use the divisibility rule for 11 and check by dividing.`,
      ],
      solution: [
        `बाहर के दोनों अंकों का योग ${first} + ${last} = 9 है। इसमें से बीच का अंक घटाने पर 0 या 11 का गुणज आना चाहिए। □ एक अंक है, इसलिए 9 − □ का मान 0 से 9 तक ही हो सकता है। इनमें से केवल 0 ठीक है, यानी □ = 9 है। संख्या ${number} है। जाँच: ${number} ÷ 11 = ${number / 11} आता है और शेषफल 0 है।`,
        `The two outer digits add up to ${first} + ${last} = 9. Subtracting the middle digit must give 0 or a multiple of 11. □ is a digit, so 9 − □ can only be from 0 to 9. Of these only 0 fits, so □ = 9. The number is ${number}. Check: ${number} ÷ 11 = ${number / 11}, with remainder 0.`,
      ],
    }
  },
]

/**
 * The number is a counterexample to the learner’s claim. It must be divisible by 4 and by 6 but
 * not by 24, otherwise the solution would contradict itself.
 */
export const byFourAndSix: ActivityRow = [
  'm8-divisibility-counterexample',
  'reasoning',
  { ncert: 5 },
  n => {
    // An odd multiple of 12 is divisible by 12 but leaves 12 when divided by 24, so the quotient
    // ends in .5. For n = 3 the number is 12 × 7 = 84: 84 ÷ 4 = 21 and 84 ÷ 6 = 14, but 84 ÷ 24 =
    // 3.5. An even factor in place of 2n + 1 would make the claim true for this number.
    const number = 12 * (2 * n + 1)
    return {
      question: [
        `एक विद्यार्थी कहता है: “जो संख्या 4 से भी और 6 से भी विभाज्य हो, वह 24 से विभाज्य होती है।” ${number} लेकर इसकी जाँच करें। वह सबसे बड़ी संख्या कौन-सी है, जिससे ऐसी हर संख्या विभाज्य होती है?`,
        `A learner says: “A number that is divisible by 4 and by 6 is divisible by 24.” Test this with ${number}. What is the largest number by which every such number is divisible?`,
      ],
      solution: [
        `${number} ÷ 4 = ${number / 4} और ${number} ÷ 6 = ${number / 6} पूर्ण संख्याएँ हैं, पर ${number} ÷ 24 = ${decimal(number / 24)} पूर्ण संख्या नहीं है। इसलिए कथन गलत है। 4 और 6 का ल.स.प. 12 है, इसलिए ऐसी हर संख्या 12 से विभाज्य होती है। 12 खुद भी ऐसी संख्या है, इसलिए इससे बड़ी कोई संख्या नहीं चलेगी। 4 और 6 का एक सार्व गुणनखंड 2 है, इसलिए संख्या का उनके गुणनफल 24 से विभाज्य होना ज़रूरी नहीं है।`,
        `${number} ÷ 4 = ${number / 4} and ${number} ÷ 6 = ${number / 6} are whole numbers, but ${number} ÷ 24 = ${decimal(number / 24)} is not. So the claim is false. The LCM of 4 and 6 is 12, so every such number is divisible by 12. No larger number will do, because 12 itself is such a number. Since 4 and 6 share the factor 2, a number that is divisible by both need not be divisible by their product 24.`,
      ],
    }
  },
]

/**
 * The number to add is 3n so that dividing by 3 leaves exactly n beside x. With n = 7 the steps
 * are 3x, 3x + 21, x + 7 and finally 7. The multiplier, the divisor and the factor in 3n have to
 * stay equal, or x would not drop out or the result would no longer be n.
 */
export const alwaysTheSame: ActivityRow = [
  'm8-number-trick-proof',
  'proof',
  { ncert: 13, haryana: 2 },
  n => ({
    question: [
      `कोई संख्या सोचें। उसे 3 से गुणा करें, ${3 * n} जोड़ें, 3 से भाग दें और सोची हुई संख्या घटा दें। सोची हुई संख्या को x मानकर हर चरण लिखें और सिद्ध करें कि उत्तर हमेशा ${n} आता है।`,
      `Think of a number. Multiply it by 3, add ${3 * n}, divide by 3 and subtract the number you thought of. Call your number x, write down every step and prove that the answer is always ${n}.`,
    ],
    solution: [
      `3 से गुणा करने पर 3x, फिर ${3 * n} जोड़ने पर 3x + ${3 * n} और 3 से भाग देने पर x + ${n} मिलता है। अंत में x घटाने पर ${n} बचता है। उत्तर में x नहीं है, इसलिए वह सोची हुई संख्या पर निर्भर नहीं करता। कुछ संख्याएँ आज़माने से केवल उन्हीं का पता चलता है। x से की गई गणना हर संख्या के लिए सही है।`,
      `Multiplying by 3 gives 3x, adding ${3 * n} gives 3x + ${3 * n}, and dividing by 3 gives x + ${n}. Subtracting x leaves ${n}. There is no x in the answer, so it does not depend on the number you thought of. Trying a few numbers tells only about those numbers. Working with x covers every number.`,
    ],
  }),
]

/**
 * The middle number of the bottom row is counted twice on the way up, which gives a + 2b + c and
 * explains why the top grows by 2 when b grows by 1.
 */
export const pyramid: ActivityRow = [
  'm8-number-pyramid',
  'reasoning',
  { ncert: 13 },
  n => {
    // These constants fill the placeholders, while the bare a, b, c in the texts are the letters
    // of the formula, so the two must be kept apart. For n = 5 the row is 5, 6, 7, the middle row
    // 11 and 13, and the top 24, which matches 5 + 2 × 6 + 7.
    const [a, b, c] = [n, n + 1, n + 2]
    return {
      question: [
        `संख्याओं के एक पिरामिड की सबसे नीचे की पंक्ति में a, b, c हैं। ऊपर के हर खाने में उसके नीचे के 2 खानों का योग है। सबसे ऊपर के खाने की संख्या a, b, c के रूप में लिखें। a = ${a}, b = ${b}, c = ${c} रखकर उसका मान निकालें। b को 1 बढ़ाने पर वह कितनी बढ़ती है?`,
        `The bottom row of a number pyramid holds a, b, c. Every cell above holds the sum of the 2 cells below it. Write the top cell in terms of a, b, c. Find its value for a = ${a}, b = ${b}, c = ${c}. How much does it grow when b grows by 1?`,
      ],
      solution: [
        `बीच की पंक्ति में a + b और b + c हैं। सबसे ऊपर (a + b) + (b + c) = a + 2b + c है। उसका मान ${a} + 2 × ${b} + ${c} = ${a + 2 * b + c} है। b बीच के दोनों खानों में आता है। इसलिए b को 1 बढ़ाने पर उन दोनों की संख्याएँ 1-1 बढ़ती हैं और सबसे ऊपर की संख्या 2 बढ़ती है।`,
        `The middle row holds a + b and b + c. The top is (a + b) + (b + c) = a + 2b + c. Its value is ${a} + 2 × ${b} + ${c} = ${a + 2 * b + c}. The number b is in both cells of the middle row. When b grows by 1, each of them grows by 1, and the top grows by 2.`,
      ],
    }
  },
]
