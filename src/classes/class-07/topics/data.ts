/*
 * Defines data-handling topics with a bilingual name, rule and tip, and a make function that
 * builds a question from r. The data are constructed around the wanted result, so mean, median,
 * mode and range follow from the way the values are put together and not from a search through
 * them. The mean topic draws within its own bounds and passes parcels along, while the others use
 * fourNumbers and nearby.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberQuestion } from '../../kit/frames/middle'
import type { Topic } from '../../kit/topic'
import { parcels } from '../../kit/units'

export const mean: Topic = {
  id: 'g7-mean',
  name: ['अंकगणितीय माध्य', 'arithmetic mean'],
  rule: ['माध्य = सभी मानों का योग ÷ मानों की संख्या', 'Mean = Sum of all values ÷ Number of values'],
  tip: ['माध्य कुल मात्रा को बराबर-बराबर बाँटने पर मिलता है।', 'Think of the mean as sharing the total equally.'],
  make(r) {
    // The lowest mean, 8, is larger than the biggest deviation, 7, so no day falls below 1 parcel.
    // This local name hides the exported topic of the same name inside make.
    const mean = r(8, 20)
    const far = r(2, 7)
    const near = r(1, 5)
    // The deviations cancel in pairs, which is why total can be written as 4 * mean without adding
    // up the days. With mean = 12, far = 5 and near = 2 the days are 17, 10, 7 and 14, and their
    // sum is 48.
    const days = [mean + far, mean - near, mean - far, mean + near]
    const total = 4 * mean
    // The other numbers are the undivided total and the values of the first two days, in the
    // example 48, 17 and 10. Because far and near are at least 1, none of them equals the mean.
    return numberQuestion(
      [
        `चार दिनों में क्रमशः ${days.join(', ')} पार्सल आए। प्रतिदिन आए पार्सलों का माध्य कितना है?`,
        `The numbers of parcels that arrived on four days were ${days.join(', ')}. What is the mean number of parcels per day?`,
      ],
      mean,
      [total, mean + far, mean - near],
      [
        `कुल ${days.join(' + ')} = ${total} पार्सल आए। इसलिए माध्य ${total} ÷ 4 = ${mean} पार्सल है।`,
        `The total is ${days.join(' + ')} = ${total} parcels. So the mean is ${total} ÷ 4 = ${mean} parcels.`,
      ],
      parcels,
    )
  },
}

export const median: Topic = {
  id: 'n7-median',
  name: ['माध्यिका', 'median'],
  rule: [
    'क्रम में लगे आँकड़ों का बीच का मान माध्यक (माध्यिका) है। मानों की संख्या सम हो, तो बीच के दो मानों का औसत लें।',
    'The median is the middle value in ordered data. If the count is even, average the two middle values.',
  ],
  tip: ['पहले मानों को छोटे से बड़े क्रम में लगाएँ।', 'First put the values in order from smallest to largest.'],
  make(r) {
    const { a, b, c, d } = fourNumbers(r)
    // The middle values lie 2c apart, so their average is a + b + c without a half. For a = 2, b =
    // 3, c = 4 they are 5 and 13, with average 9.
    const [low, high] = [a + b, a + b + 2 * c]
    // With positive numbers the list is already in ascending order, and the explanation relies on
    // that when it names the two middle values. d only sets the largest value: d = 6 gives 2, 5,
    // 13, 19 and leaves the median at 9.
    const values = `${a}, ${low}, ${high}, ${high + d}`
    const average = `(${low} + ${high}) ÷ 2 = ${a + b + c}`
    return nearby({
      q: [`आँकड़ों ${values} का माध्यक क्या है?`, `What is the median of the values ${values}?`],
      answer: a + b + c,
      why: [
        `बीच के दो मान ${low} और ${high} हैं। उनका औसत ${average} है।`,
        `The two middle values are ${low} and ${high}. Their average is ${average}.`,
      ],
    })
  },
}

export const mode: Topic = {
  id: 'n7-mode',
  name: ['बहुलक और प्रसार', 'Mode and range'],
  rule: [
    'जो मान सबसे ज़्यादा बार आए, वह बहुलक है। परिसर = सबसे बड़ा मान − सबसे छोटा मान।',
    'The value with highest frequency is mode. Range = Max − Min.',
  ],
  tip: [
    'कोई मान कितनी बार आया और वह कितना बड़ा है, ये अलग-अलग बातें हैं।',
    'How often a value occurs and how large it is are different things.',
  ],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    const often = a + b
    // b and c must not be zero, or an outer value would join the repeated one and "three times"
    // would be wrong. For a = 3, b = 4, c = 2 the scores are 3, 7, 7, 7, 9 and the mode is 7.
    const scores = `${a}, ${often}, ${often}, ${often}, ${often + c}`
    return nearby({
      q: [
        `एक टीम को पाँच खेलों में ये अंक मिले: ${scores}। इन अंकों का बहुलक क्या है?`,
        `The scores of a team in five games are ${scores}. What is the mode of the scores?`,
      ],
      answer: often,
      why: [
        `${often} अंक तीन बार मिले हैं, बाकी केवल एक-एक बार। इसलिए बहुलक ${often} है।`,
        `The score ${often} occurs three times, the others only once. So the mode is ${often}.`,
      ],
    })
  },
}

export const range: Topic = {
  id: 'n7-range',
  name: ['परिसर', 'Range'],
  rule: ['परिसर = सबसे बड़ा मान − सबसे छोटा मान।', 'Range = Largest value − Smallest value.'],
  tip: [
    'सबसे बड़े और सबसे छोटे मान का अंतर बताता है कि आँकड़े कितने फैले हैं।',
    'The difference between the largest and the smallest value shows how spread out the data are.',
  ],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // The highest value is built up from the lowest, so the difference is b + c and cannot be
    // negative for positive numbers. With a = 5, b = 3, c = 4 the question gives 5 °C and 12 °C,
    // and the range is 7.
    const highest = a + b + c
    return nearby({
      q: [
        `पाँच दिनों में सबसे कम तापमान ${a} °C और सबसे ज़्यादा ${highest} °C रहा। तापमान का परिसर कितने डिग्री है?`,
        `Over five days the lowest temperature was ${a} °C and the highest was ${highest} °C. How many degrees is the range?`,
      ],
      answer: b + c,
      why: [`परिसर ${highest} − ${a} = ${b + c} °C है।`, `The range is ${highest} − ${a} = ${b + c} °C.`],
    })
  },
}

export const doubleBar: Topic = {
  id: 'n7-double-bar',
  name: ['दोहरा स्तंभ आलेख', 'Double bar graph'],
  rule: [
    'पैमाना एक ही हो, तो दो समूहों की तुलना के लिए उनके स्तंभों के मान घटाएँ।',
    'With a common scale, subtract the readings of two bars to compare the groups.',
  ],
  tip: [
    'पहले देखें कि कौन-सा रंग किस समूह का है और अक्ष का पैमाना क्या है।',
    'First see which colour stands for which group, and read the scale of the axis.',
  ],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // The bars share the height b, so they differ by a squares, and the scale c turns squares into
    // children. For a = 3, b = 5, c = 4 the bars are 8 and 5 squares high; 3 × 4 = 12 agrees with
    // 32 − 20. Answering 3 would mean that the scale was forgotten.
    return nearby({
      q: [
        `एक दोहरे स्तंभ आलेख में किसी खेल के दो स्तंभ ${a + b} और ${b} खाने ऊँचे हैं। हर खाना ${c} बच्चे दिखाता है। ऊँचा स्तंभ कितने ज़्यादा बच्चे दिखाता है?`,
        `In a double bar graph, the two bars for one game are ${a + b} and ${b} squares high. Each square stands for ${c} children. How many more children does the taller bar show?`,
      ],
      answer: a * c,
      why: [
        `ऊँचाई का अंतर ${a + b} − ${b} = ${a} खाने है। इसलिए ऊँचा स्तंभ ${a} × ${c} = ${a * c} ज़्यादा बच्चे दिखाता है।`,
        `The heights differ by ${a + b} − ${b} = ${a} squares. So the taller bar shows ${a} × ${c} = ${a * c} more children.`,
      ],
    })
  },
}
