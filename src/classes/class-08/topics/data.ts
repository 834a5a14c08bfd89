/*
 * Produces questions on reading charts and on the mean. The numbers are arranged so that the
 * awkward part of a calculation cancels: a shared factor in the pie chart, the elapsed hours in
 * the line graph, equal steps around a mean. Answers are whole when the drawn numbers are, except
 * in dataMean, where halves occur.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { applyTheRule, numberFound, startWithGivens } from '../../kit/frames/practice'
import { num } from '../../kit/frames/senior'
import { fraction, simplified } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const pie: Topic = {
  id: 'n8-pie',
  name: ['वृत्त आलेख', 'pie chart'],
  rule: ['त्रिज्यखंड का कोण = भाग ÷ कुल × 360°।', 'Sector angle = category count ÷ total count × 360°.'],
  tip: ['सभी त्रिज्यखंड मिलकर पूरे 360° बनाते हैं।', 'All sectors together make the full 360°.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // b is in both numbers and cancels, so the share is a out of 12 and the angle 360 ÷ 12 × a =
    // 30a. a must not exceed 12, or more children would choose the game than there are. For a = 5
    // and b = 4, 20 of 48 children give 150 degrees.
    const [chose, children] = [a * b, 12 * b]
    return nearby({
      q: [
        `${children} बच्चों में से ${chose} ने एक खेल चुना। वृत्त आलेख में उस खेल के त्रिज्यखंड का कोण कितने डिग्री होगा?`,
        `Out of ${children} children, ${chose} chose one game. How many degrees is the angle of its sector in a pie chart?`,
      ],
      answer: 30 * a,
      why: [
        `इस खेल का भाग ${simplified(chose, children)} है। इसलिए कोण 360 × ${fraction(a, 12)} = ${30 * a} डिग्री होगा।`,
        `The share of this game is ${simplified(chose, children)}. So the angle is 360 × ${fraction(a, 12)} = ${30 * a} degrees.`,
      ],
    })
  },
}

export const balance: Topic = {
  id: 'n8-balance',
  name: ['माध्य का संतुलन', 'balance of means'],
  rule: [
    'माध्य μ हो, तो Σ(x−μ)=0। कुल योग = माध्य × प्रेक्षणों की संख्या।',
    'Σ(x−μ)=0 for mean μ. Grand Total = Mean × Number of observations.',
  ],
  tip: [
    'माध्य से एक ओर के अंतरों का योग दूसरी ओर के अंतरों के योग के बराबर होता है।',
    'The differences on one side of the mean balance those on the other.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    const mean = a + b
    // This is 3(a + b) − a − (a + b) in short form. The three numbers a, a + b and a + 2b are
    // evenly spaced, so the middle one equals the mean. With a = 4 and b = 3 they are 4, 7 and 10.
    const third = a + 2 * b
    return nearby({
      q: [
        `तीन संख्याओं का माध्य ${mean} है। उनमें से दो संख्याएँ ${a} और ${mean} हैं। तीसरी संख्या कौन-सी है?`,
        `The mean of three numbers is ${mean}. Two of them are ${a} and ${mean}. What is the third number?`,
      ],
      answer: third,
      why: [
        `तीनों का योग 3 × ${mean} = ${3 * mean} है। इसलिए तीसरी संख्या ${3 * mean} − ${a} − ${mean} = ${third} है।`,
        `The total is 3 × ${mean} = ${3 * mean}. So the third number is ${3 * mean} − ${a} − ${mean} = ${third}.`,
      ],
    })
  },
}

export const lineChart: Topic = {
  id: 'n8-line-chart',
  name: ['रेखा आलेख में परिवर्तन', 'change in line graph'],
  rule: [
    'दो समयों के बीच परिवर्तन की औसत दर = मान का परिवर्तन/समय का परिवर्तन।',
    'Average rate of change between two times = Change of value/change of time.',
  ],
  tip: ['दोनों बिंदुओं के समय और मान साथ-साथ पढ़ें।', 'Read the time and the value of each point together.'],
  make(r) {
    const { a, b, c, d } = fourNumbers(r)
    // The rise is a multiple of the elapsed hours c, so the rate is exactly d. a and b merely
    // shift the starting point. With a = 2, b = 5, c = 3 and d = 4 the level goes from 5 cm at 2
    // hours to 17 cm at 5 hours, and 12 ÷ 3 = 4.
    const rise = c * d
    return nearby({
      q: [
        `एक रेखा आलेख में टंकी का जल-स्तर ${a} घंटे बाद ${b} सेमी और ${a + c} घंटे बाद ${b + rise} सेमी है। इस बीच जल-स्तर औसतन हर घंटे कितने सेमी बढ़ा?`,
        `On a line graph the water level in a tank is ${b} cm after ${a} hours and ${b + rise} cm after ${a + c} hours. By how many cm per hour does it rise on average?`,
      ],
      answer: d,
      why: [
        `जल-स्तर ${b + rise} − ${b} = ${rise} सेमी बढ़ा। इसमें ${a + c} − ${a} = ${c} घंटे लगे। इसलिए वह हर घंटे ${rise} ÷ ${c} = ${d} सेमी बढ़ा।`,
        `The level rises by ${b + rise} − ${b} = ${rise} cm. This takes ${a + c} − ${a} = ${c} hours. So it rises by ${rise} ÷ ${c} = ${d} cm per hour.`,
      ],
    })
  },
}

export const dataMean: Topic = {
  id: 'c8-data-mean',
  name: ['चार दिनों का माध्य', 'The mean of four days'],
  rule: ['माध्य = प्रेक्षणों का योग ÷ उनकी संख्या', 'Mean = sum of the observations ÷ their number'],
  tip: startWithGivens,
  make(r) {
    const first = r(10, 99)
    const step = r(2, 9)
    const [second, third, fourth] = [first + step, first + 2 * step, first + 3 * step]
    // The steps add up to 0 + 1 + 2 + 3 = 6, so the mean is first + 1.5 × step. An even step gives
    // a whole mean, an odd one ends in .5. From 20, step 4 gives 104 ÷ 4 = 26, and step 3 gives 98
    // ÷ 4 = 24.5.
    const sum = 4 * first + 6 * step
    return numberFound(
      [
        `चार दिनों के प्रेक्षण ${first}, ${second}, ${third} और ${fourth} हैं। उनका माध्य कितना है?`,
        `The observations of four days are ${first}, ${second}, ${third} and ${fourth}. What is their mean?`,
      ],
      sum / 4,
      [
        `सब प्रेक्षण जोड़ें: ${first} + ${second} + ${third} + ${fourth} = ${sum}। कुल 4 प्रेक्षण हैं, इसलिए योग को 4 से भाग दें: ${sum} ÷ 4 = ${sum / 4}।`,
        `Add all observations: ${first} + ${second} + ${third} + ${fourth} = ${sum}. There are 4 of them, so divide the sum by 4: ${sum} ÷ 4 = ${sum / 4}.`,
      ],
    )
  },
}

export const histogram: Topic = {
  id: 'h8-histogram',
  name: ['आयतचित्र की बारंबारताएँ', 'Frequencies in a histogram'],
  rule: [
    'हर वर्ग की बारंबारता बताती है कि उसमें कितने प्रेक्षण हैं।',
    'The frequency of a class tells how many observations it holds.',
  ],
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  make(r) {
    // middle is printed but stays out of the answer, so the learner has to leave out the class
    // 10–20. A value of exactly 20 counts in the third class, as the solution says. For 12, 20 and
    // 9 the answer is 12 + 9 = 21.
    const [low, middle, high] = [r(4, 35), r(4, 35), r(4, 35)]
    return num(
      [
        `एक आयतचित्र में बराबर चौड़ाई के वर्ग अंतराल 0–10, 10–20 और 20–30 हैं। उनकी बारंबारताएँ ${low}, ${middle} और ${high} हैं। कितने प्रेक्षण 10 से कम हैं, या फिर 20 या उससे अधिक?`,
        `A histogram has the classes 0–10, 10–20 and 20–30 of equal width, with the frequencies ${low}, ${middle} and ${high}. How many observations are below 10 or at least 20?`,
      ],
      low + high,
      [
        `10 से कम वाले प्रेक्षण पहले वर्ग में हैं और 20 या उससे अधिक वाले तीसरे वर्ग में। दोनों की बारंबारताएँ जोड़ें: ${low} + ${high} = ${low + high}।`,
        `Those below 10 are in the first class, those from 20 on in the third. Add the two frequencies: ${low} + ${high} = ${low + high}.`,
      ],
      [],
    )
  },
}
