/*
 * Builds three statistics tasks whose results stay fixed while the numbers in them change with n.
 * Percentages, means and heights such as 25%, 8 and 4 are written into the solutions, so the
 * inputs must keep the ratios that lead to them. One row takes its counts from the givens module,
 * and the other two work theirs out from n.
 */
import type { ActivityRow } from '../../kit/activities'
import * as given from '../givens'

export const walkersAndRiders: ActivityRow = [
  'applied9-stacked-bars',
  'data',
  { ncert: 10 },
  n => {
    // The solution states 25% and 50% as plain text, so these counts must fit: in A three times as
    // many pupils come by bus as walk, and in B both numbers are equal. For instance, 5 walkers
    // and 15 riders give 5/20 = 25%. Other ratios would make the printed fractions disagree with
    // the percentages.
    const { a, b } = given.pupils(n)
    return {
      room: [8, 5],
      question: [
        `समूह A में ${a.walk} बच्चे पैदल और ${a.bus} बस से आते हैं। समूह B में ${b.walk} पैदल और ${b.bus} बस से आते हैं। दोनों समूहों के लिए 100% वाले स्तंभ बनाएँ। पैदल आने वालों का प्रतिशत किस समूह में ज़्यादा है?`,
        `In group A, ${a.walk} pupils walk and ${a.bus} come by bus. In group B, ${b.walk} walk and ${b.bus} come by bus. Draw a 100% stacked bar for each group. Which group has the larger percentage of walkers?`,
      ],
      solution: [
        `दोनों स्तंभ बराबर ऊँचे होंगे, क्योंकि हर स्तंभ 100% दिखाता है। A में ${a.walk}/${a.walk + a.bus} = 25% पैदल और 75% बस से हैं। B में ${b.walk}/${b.walk + b.bus} = 50% पैदल और 50% बस से हैं। पैदल आने वालों का प्रतिशत B में ज़्यादा है।`,
        `Both bars have the same height, because each stands for 100%. In A, ${a.walk}/${a.walk + a.bus} = 25% walk and 75% come by bus. In B, ${b.walk}/${b.walk + b.bus} = 50% walk and 50% come by bus. B has the larger percentage of walkers.`,
      ],
    }
  },
]

/**
 * The wrong answer 7.5 is the plain mean of 6 and 9. It differs from the true mean because the
 * groups differ in size, so equal groups would make the claim correct and spoil the task.
 */
export const classMean: ActivityRow = [
  'applied9-weighted',
  'case',
  { ncert: 10 },
  n => {
    // Twice as many pupils in the second group fixes the mean at 8, because 24n marks are shared
    // by 3n pupils. With n = 5 there are 5 × 6 + 10 × 9 = 120 marks for 15 pupils. n has to be
    // positive, since zero pupils have no mean.
    const [few, many] = [n, 2 * n]
    return {
      question: [
        `${few} बच्चों के अंकों का माध्य 6 है और बाकी ${many} बच्चों के अंकों का माध्य 9 है। एक विद्यार्थी कहता है कि पूरी कक्षा का माध्य 7.5 है। जाँचें कि क्या वह सही है।`,
        `${few} pupils have a mean of 6 marks, and the other ${many} pupils of the class have a mean of 9 marks. Someone says that the mean of the whole class is 7.5. Check whether this is right.`,
      ],
      solution: [
        `सभी अंकों का योग ${few} × 6 + ${many} × 9 = ${6 * few} + ${9 * many} = ${24 * n} है। कुल ${few} + ${many} = ${3 * n} बच्चे हैं, इसलिए माध्य ${24 * n} ÷ ${3 * n} = 8 है। 7.5 गलत है: वह 6 और 9 का माध्य है और दोनों समूहों को बराबर मानता है, जबकि दूसरे समूह में ज़्यादा बच्चे हैं।`,
        `All marks together are ${few} × 6 + ${many} × 9 = ${6 * few} + ${9 * many} = ${24 * n}. There are ${few} + ${many} = ${3 * n} pupils, so the mean is ${24 * n} ÷ ${3 * n} = 8. 7.5 is wrong: it is the mean of 6 and 9 and treats the groups as equal, but the second group is larger.`,
      ],
    }
  },
]

export const unequalWidths: ActivityRow = [
  's9-histogram-unequal-width',
  'data',
  { haryana: 12 },
  n => {
    // The limits 0, n, 3n and 4n make the middle class twice as wide as its neighbours. With n = 5
    // the classes are 0–5, 5–15 and 15–20, and the middle height is 8 × 5 ÷ 10 = 4. The solution's
    // factor of 2 and the heights 4, 4 and 6 depend on these widths.
    const [first, second, third] = [`0–${n}`, `${n}–${3 * n}`, `${3 * n}–${4 * n}`]
    return {
      question: [
        `वर्ग अंतरालों ${first}, ${second} और ${third} की बारंबारताएँ 4, 8 और 6 हैं। आयतचित्र में आयतों की ऊँचाई 4, 8 और 6 रखना गलत क्यों है? ${n} को मानक चौड़ाई मानकर सही ऊँचाइयाँ निकालें।`,
        `The class intervals ${first}, ${second} and ${third} have the frequencies 4, 8 and 6. Why would it be wrong to draw a histogram with the heights 4, 8 and 6? Find the correct heights for the standard width ${n}.`,
      ],
      solution: [
        `आयतचित्र में आयत का क्षेत्रफल बारंबारता के समानुपात में होना चाहिए। वर्गों की चौड़ाई ${n}, ${2 * n} और ${n} है। बीच का वर्ग 2 गुना चौड़ा है, इसलिए ऊँचाई 8 रखने पर उसका क्षेत्रफल सही क्षेत्रफल का 2 गुना हो जाएगा। सही ऊँचाई = बारंबारता × मानक चौड़ाई ÷ वर्ग की चौड़ाई, इसलिए ऊँचाइयाँ 4, 8 × ${n} ÷ ${2 * n} = 4 और 6 हैं। कुल बारंबारता 4 + 8 + 6 = 18 है।`,
        `In a histogram the area of each rectangle must be proportional to the frequency. The classes are ${n}, ${2 * n} and ${n} wide. The middle class is 2 times as wide, so with the height 8 its area would be 2 times as large as it should be. Correct height = frequency × standard width ÷ class width, so the heights are 4, 8 × ${n} ÷ ${2 * n} = 4 and 6. The total frequency is 4 + 8 + 6 = 18.`,
      ],
    }
  },
]
