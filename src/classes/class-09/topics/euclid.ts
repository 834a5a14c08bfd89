/*
 * Gives two axioms of Euclid a numeric form, one on adding equals to equals and one on the whole
 * and its part. Each make draws two lengths, adds them and passes the texts and the answer to num,
 * with an empty list as the last argument. They differ in what is asked: the first wants the sum,
 * the second gets back one of the summands.
 */
import { applyTheRule } from '../../kit/frames/practice'
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const equals: Topic = {
  id: 'h9-euclid-equals',
  name: ['बराबरों में बराबर जोड़ना', 'Equals added to equals'],
  rule: [
    'यदि बराबरों को बराबरों में जोड़ा जाए, तो पूर्ण भी बराबर होते हैं।',
    'If equals are added to equals, the wholes are equal.',
  ],
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  // Both segments start equal and grow by the same amount, so one sum answers for both. A length
  // of 12 cm extended by 5 cm gives 17 cm.
  make(r) {
    const length = r(3, 75)
    const added = r(2, 49)
    // This local constant hides the exported topic of the same name inside make.
    const whole = length + added
    return num(
      [
        `AB = CD = ${length} सेमी है। दोनों रेखाखंडों को ${added} सेमी बढ़ाया गया। यूक्लिड के अभिगृहीत के अनुसार दोनों की नई लंबाइयाँ बराबर हैं। हर रेखाखंड अब कितने सेमी लंबा है?`,
        `The segments AB and CD are both ${length} cm long. Each is extended by ${added} cm. By Euclid's axiom the new lengths are equal. How many centimetres long is each segment now?`,
      ],
      whole,
      [
        `दोनों में ${added} सेमी जोड़ें: ${length} + ${added} = ${whole}। बराबरों में बराबर जोड़ने पर वे बराबर ही रहते हैं।`,
        `Add ${added} cm to both: ${length} + ${added} = ${whole}. Equals added to equals stay equal.`,
      ],
      [],
    )
  },
}

export const whole: Topic = {
  id: 'h9-euclid-whole',
  name: ['पूर्ण और उसका भाग', 'The whole and its part'],
  rule: ['पूर्ण अपने भाग से बड़ा होता है।', 'The whole is greater than the part.'],
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  // The answer is the drawn rest, since the part cancels: 20 cm and 8 cm make 28 cm, and 28 − 20 =
  // 8.
  make(r) {
    const part = r(3, 49)
    // A draw from 2 upwards keeps the difference positive, as the closing sentence of the
    // explanation claims.
    const rest = r(2, 35)
    // Inside make this name means the length of AC, not the topic being defined.
    const whole = part + rest
    return num(
      [
        `बिंदु B रेखाखंड AC पर A और C के बीच में है। AB = ${part} सेमी और BC = ${rest} सेमी है। पूर्ण AC अपने भाग AB से कितने सेमी अधिक है?`,
        `Point B lies between A and C, with AB = ${part} cm and BC = ${rest} cm. By how many centimetres does the whole AC exceed its part AB?`,
      ],
      rest,
      [
        `पूर्ण AC की लंबाई: ${part} + ${rest} = ${whole} सेमी। अंतर: ${whole} − ${part} = ${rest} सेमी। यह धनात्मक है, क्योंकि पूर्ण अपने भाग से बड़ा होता है।`,
        `The whole AC measures ${part} + ${rest} = ${whole} cm. The difference is ${whole} − ${part} = ${rest} cm. It is positive, since the whole is greater than its part.`,
      ],
      [],
    )
  },
}
