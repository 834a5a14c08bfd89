/*
 * Builds three topics on angles where lines cross: a linear pair, interior angles on one side of a
 * transversal, and alternate interior angles. Each `make` turns numbers from `fourNumbers` into an
 * angle in whole degrees. The first two answers complete the given angle to 180°, while the third
 * repeats it. The formulas set no limits themselves, so the numbers drawn must keep each angle
 * between 0° and 180°.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import type { Topic } from '../../kit/topic'

export const vert: Topic = {
  id: 'n7-vert',
  name: ['प्रतिच्छेद के कोण', 'angle of intersection'],
  rule: [
    'शीर्षाभिमुख कोण बराबर होते हैं। रैखिक युग्म के कोणों का योग 180° होता है।',
    'Vertically opposite angles are equal. The sum of a linear pair is 180°.',
  ],
  tip: [
    'पहले देखें कि कोण आमने-सामने हैं या एक रेखा पर अगल-बगल।',
    'First see whether the angles are opposite or side by side on one line.',
  ],
  make(r) {
    const { a } = fourNumbers(r)
    // The two values add up to 180 whatever a is. With a = 7 they are 70 and 110. Both are
    // positive only while a lies between 0 and 18.
    const [angle, other] = [10 * a, 180 - 10 * a]
    return nearby({
      q: [
        `दो रेखाएँ एक-दूसरे को काटती हैं। एक कोण ${angle}° का है। उसके साथ रैखिक युग्म बनाने वाला कोण कितने डिग्री का है?`,
        `Two lines intersect, and one angle is ${angle}°. How many degrees is the angle that forms a linear pair with it?`,
      ],
      answer: other,
      why: [
        `रैखिक युग्म के कोणों का योग 180° होता है। इसलिए दूसरा कोण 180° − ${angle}° = ${other}° का है।`,
        `The angles of a linear pair add up to 180°. So the other angle is 180° − ${angle}° = ${other}°.`,
      ],
    })
  },
}

export const transversal: Topic = {
  id: 'n7-transversal',
  name: ['तिर्यक रेखा और समांतर रेखाएँ', 'transversal and parallel lines'],
  rule: [
    'समांतर रेखाओं पर संगत कोण बराबर और एकांतर कोण बराबर होते हैं। एक ही ओर के अंतःकोणों का योग 180° होता है।',
    'Corresponding and alternate angles on parallel lines are equal. The sum of interior angles on the same side is 180°.',
  ],
  tip: [
    'देखें कि कोण समांतर रेखाओं के बीच हैं या बाहर, और तिर्यक रेखा के किस ओर हैं।',
    'See whether the angles lie between the parallel lines or outside them, and on which side of the transversal.',
  ],
  make(r) {
    const { a } = fourNumbers(r)
    // The constants 10 and 170 make the pair add up to 180, so a change to one needs the opposite
    // change to the other. With a = 8 the angles are 66 and 114. They would be equal only if 7a
    // were 80, which no whole a gives, so the answer is never just the given angle.
    const [angle, other] = [7 * a + 10, 170 - 7 * a]
    return nearby({
      q: [
        `दो समांतर रेखाओं को एक तिर्यक रेखा काटती है। एक अंतःकोण ${angle}° का है। तिर्यक रेखा के उसी ओर का दूसरा अंतःकोण कितने डिग्री का है?`,
        `A transversal cuts two parallel lines. One interior angle is ${angle}°. How many degrees is the other interior angle on the same side of the transversal?`,
      ],
      answer: other,
      why: [
        `इन दोनों कोणों का योग 180° होता है। इसलिए दूसरा कोण 180° − ${angle}° = ${other}° का है।`,
        `These two angles add up to 180°. So the other angle is 180° − ${angle}° = ${other}°.`,
      ],
    })
  },
}

export const alternate: Topic = {
  id: 'n7-alternate',
  name: ['संगत और एकांतर कोण', 'corresponding and alternating angles'],
  rule: [
    'तिर्यक रेखा समांतर रेखाओं को काटे, तो एकांतर अंतःकोण बराबर होते हैं। संगत कोण बराबर हों, तो रेखाएँ समांतर हैं।',
    'If a transversal line cuts parallel lines, then alternate interior angles are equal. If corresponding angles are equal then the lines are parallel.',
  ],
  tip: ['Z की आकृति ढूँढें और उसके दोनों अंदरूनी कोण देखें।', 'Look for the Z shape and its inner angles on opposite sides.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // Two digits are joined into one angle, so a = 6 and b = 5 give 65. With a from 1 to 9 and b a
    // single digit, the angle stays from 10° to 99°.
    const angle = 10 * a + b
    return nearby({
      q: [
        `दो समांतर रेखाओं को एक तिर्यक रेखा काटती है। दो एकांतर अंतःकोण ${angle}° और x° के हैं। x का मान क्या है?`,
        `A transversal cuts two parallel lines. Two alternate interior angles are ${angle}° and x°. What is x?`,
      ],
      answer: angle,
      why: [
        `समांतर रेखाओं के एकांतर अंतःकोण बराबर होते हैं। इसलिए x = ${angle}।`,
        `Alternate interior angles on parallel lines are equal. So x = ${angle}.`,
      ],
    })
  },
}
