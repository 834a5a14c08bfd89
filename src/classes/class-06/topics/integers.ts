/*
 * Builds practice questions on adding, subtracting and cancelling negative whole numbers, in Hindi
 * and English side by side. In each topic, make draws its numbers, works out the answer and puts
 * the same values into question and explanation. The first topic gives numberQuestion its own
 * wrong answers, while the other two pass nearby just the answer. The templates type the minus
 * sign themselves, so the values behind it must stay positive.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberQuestion } from '../../kit/frames/middle'
import type { Topic } from '../../kit/topic'

export const integers: Topic = {
  id: 'g6-integers',
  name: ['पूर्णांकों का जोड़', 'addition of integers'],
  rule: [
    'ऋणात्मक संख्या में धनात्मक संख्या जोड़ने पर संख्या रेखा पर दाईं ओर बढ़ते हैं।',
    'Adding a positive number to a negative number moves to the right on the number line.',
  ],
  tip: [
    'पहले शुरू का तापमान देखें, फिर हर डिग्री बढ़ने पर एक कदम दाईं ओर बढ़ें।',
    'Find the starting temperature, then step once to the right for each degree of rise.',
  ],
  make(r) {
    const cold = r(3, 12)
    const gain = r(2, 15)
    const now = gain - cold
    // The templates use the sign −, but a negative number turns into text with a plain hyphen, so
    // it is swapped here. With cold 7 and gain 4, now is -3 and shown is −3; zero and above pass
    // unchanged.
    const shown = `${now}`.replace('-', '−')
    // For 7 and 4 the wrong answers are −11, 11, 3 and 4: the sizes added with and without a
    // minus, the sign flipped, and the rise alone.
    return numberQuestion(
      [
        `सुबह तापमान −${cold} °C था। फिर वह ${gain} °C बढ़ गया। अब तापमान कितना है?`,
        `In the morning the temperature was −${cold} °C. It then rose by ${gain} °C. What is the temperature now?`,
      ],
      now,
      [-(cold + gain), cold + gain, cold - gain, gain],
      [
        `−${cold} से ${gain} कदम दाईं ओर बढ़ें। अब तापमान −${cold} + ${gain} = ${shown} °C है।`,
        `Start at −${cold} and move ${gain} steps to the right. So it is now −${cold} + ${gain} = ${shown} °C.`,
      ],
      ['°C', '°C'],
    )
  },
}

export const integerDiff: Topic = {
  id: 'n6-integer-diff',
  name: ['पूर्णांकों का घटाव', 'subtraction of integers'],
  rule: ['a − b = a + (−b)', 'a − b = a + (−b)'],
  tip: [
    'ऋणात्मक संख्या घटाने का मतलब है उसकी विपरीत धनात्मक संख्या जोड़ना।',
    'Subtracting a negative number adds its positive opposite.',
  ],
  make(r) {
    // The start lies a + b below zero, so the rise is exactly a: 4 and 3 give −7 to −3.
    const { a, b } = fourNumbers(r)
    return nearby({
      q: [
        `थर्मामीटर का पारा −${a + b} °C से चढ़कर −${b} °C पर पहुँचा। तापमान कितने डिग्री बढ़ा?`,
        `The temperature rose from −${a + b} °C to −${b} °C. By how many degrees did it rise?`,
      ],
      answer: a,
      why: [
        `बाद का तापमान − पहले का तापमान: −${b} − (−${a + b}) = −${b} + ${a + b} = ${a}।`,
        `Subtract the earlier temperature from the later one: −${b} − (−${a + b}) = −${b} + ${a + b} = ${a}.`,
      ],
    })
  },
}

export const zero: Topic = {
  id: 'n6-zero',
  name: ['योगात्मक प्रतिलोम', 'additive inverse'],
  rule: ['a + (−a) = 0', 'a + (−a) = 0'],
  tip: [
    'कोई संख्या और उसकी विपरीत संख्या शून्य से बराबर दूरी पर होती हैं।',
    'A number and its opposite are equally far from zero.',
  ],
  make(r) {
    // The debt and the deposit are the same product, so 4 and 6 give −24 and 24.
    const { a, b } = fourNumbers(r)
    return nearby({
      q: [
        `बही में एक खाते का शेष −${a * b} रुपये है। उसे शून्य करने के लिए कितने रुपये जमा करने होंगे?`,
        `The balance in an account book is Rs −${a * b}. How many rupees must be deposited to make it zero?`,
      ],
      answer: a * b,
      why: [
        `−${a * b} + ${a * b} = 0। इसलिए ${a * b} रुपये जमा करने होंगे।`,
        `As −${a * b} + ${a * b} = 0, you must deposit ${a * b} rupees.`,
      ],
    })
  },
}
