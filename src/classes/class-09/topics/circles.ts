/*
 * Supplies exercises on angles and chords in a circle, with a set of questions on choosing the
 * right construction or proof step. The numeric ones start from a small drawn value and scale it
 * so that halves and square roots come out whole, then pass question, answer and explanation to
 * num or nearby. The last one draws no figures itself: it hands choosing a fixed list of options
 * and questions that point into it by position. Hindi comes first in each text pair, English
 * second.
 */
import { choosing } from '../../kit/frames/choosing'
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const circle: Topic = {
  id: 'g9-circle',
  name: ['केंद्र और परिधि पर बने कोण', 'Central and inscribed angles'],
  rule: [
    'एक ही चाप से केंद्र पर बना कोण परिधि पर बने कोण का दोगुना होता है।',
    'For the same arc, the angle at the centre is twice the angle at the circumference.',
  ],
  tip: [
    'देखें कि केंद्र और परिधि पर बने कोण एक ही चाप के हों।',
    'Check that the angle at the centre and the one on the circle belong to the same arc.',
  ],
  // Draws half the central angle first and doubles it, so the answer is the drawn number itself. A
  // draw of 40 gives 80° at the centre and 40° on the circle.
  make(r) {
    // The factor 2 keeps centre even, so centre / 2 is a whole number of degrees. The bounds 15
    // and 85 keep the central angle between 30° and 170°, short of the straight angle that belongs
    // to a diameter.
    const centre = 2 * r(15, 85)
    return num(
      [
        `वृत्त का एक चाप केंद्र पर ${centre}° का कोण बनाता है। वही चाप वृत्त के शेष भाग के किसी बिंदु पर कितने डिग्री का कोण बनाता है?`,
        `An arc of a circle makes an angle of ${centre}° at the centre. How many degrees is the angle that it makes at a point on the rest of the circle?`,
      ],
      centre / 2,
      [
        `परिधि पर बना कोण = केंद्र पर बना कोण ÷ 2 = ${centre}° ÷ 2 = ${centre / 2}°।`,
        `The angle at the circumference = the angle at the centre ÷ 2 = ${centre}° ÷ 2 = ${centre / 2}°.`,
      ],
      [2 * centre, centre, 180 - centre],
    )
  },
}

export const chord: Topic = {
  id: 'n9-chord',
  name: ['केंद्र से जीवा पर लम्ब', 'perpendicular to the chord from the center'],
  rule: [
    'केंद्र से जीवा पर डाला गया लंब जीवा को समद्विभाजित करता है। त्रिज्या r और केंद्र से दूरी d हो, तो जीवा = 2√(r²−d²)।',
    'A perpendicular from the centre bisects the chord. With radius r and centre-to-chord distance d, chord length = 2√(r²−d²).',
  ],
  tip: [
    'त्रिज्या, आधी जीवा और लंब मिलकर समकोण त्रिभुज बनाते हैं।',
    'Radius, half the chord and the perpendicular form a right triangle.',
  ],
  // Scales the right triangle with sides 3, 4 and 5 by a, so the root is exact and no square root
  // has to be taken. With a = 2 the radius is 10, the distance 6 and half the chord 8: 100 − 36 =
  // 64, and the chord is 16 cm.
  make(r) {
    const { a } = fourNumbers(r)
    // The three multiples belong together. Changing one alone breaks radius² − distance² = half²,
    // which the explanation prints as an equation. The distance also has to stay below the radius,
    // or there would be no chord.
    const [radius, distance, half] = [5 * a, 3 * a, 4 * a]
    // The answer is the full chord, twice the leg of the triangle. Passing half alone would answer
    // a different question.
    return nearby({
      q: [
        `एक वृत्त की त्रिज्या ${radius} सेमी है। एक जीवा केंद्र से ${distance} सेमी दूर है। जीवा कितने सेमी लंबी है?`,
        `A circle has a radius of ${radius} cm. A chord lies ${distance} cm from the centre. How many cm long is the chord?`,
      ],
      answer: 2 * half,
      why: [
        `समकोण त्रिभुज में आधी जीवा का वर्ग ${radius * radius} − ${distance * distance} = ${half * half} है। आधी जीवा ${half} सेमी और पूरी जीवा 2 × ${half} = ${2 * half} सेमी है।`,
        `In the right triangle, the square of half the chord is ${radius * radius} − ${distance * distance} = ${half * half}. Half the chord is ${half} cm, so the chord is 2 × ${half} = ${2 * half} cm.`,
      ],
    })
  },
}

export const equalChords: Topic = {
  id: 'n9-equal-chords',
  name: ['बराबर जीवाओं की पहचान', 'identification of equal chords'],
  rule: [
    'एक वृत्त की बराबर जीवाएँ केंद्र से बराबर दूरी पर होती हैं और केंद्र पर बराबर कोण बनाती हैं। तीन असंरेख बिंदुओं से एक ही वृत्त गुज़रता है।',
    'Equal chords of a circle are equally far from its centre and subtend equal central angles. Exactly one circle passes through three non-collinear points.',
  ],
  tip: ['जीवाओं के लंब समद्विभाजक वृत्त के केंद्र पर मिलते हैं।', 'The perpendicular bisectors of the chords meet at the centre.'],
  // Tests recall of the theorem, not arithmetic: the distance given for AB is also the answer for
  // CD. With a = 3 and b = 4 both chords are 7 cm from the centre. The sum a + b is written out in
  // each place, so a change to it has to be made in the question, the answer and the explanation.
  make(r) {
    const { a, b } = fourNumbers(r)
    return nearby({
      q: [
        `एक वृत्त की जीवाएँ AB और CD बराबर हैं। AB केंद्र से ${a + b} सेमी दूर है। CD केंद्र से कितने सेमी दूर है?`,
        `AB and CD are equal chords of one circle. AB is ${a + b} cm from the centre. How many cm from the centre is CD?`,
      ],
      answer: a + b,
      why: [
        `एक वृत्त की बराबर जीवाएँ केंद्र से बराबर दूरी पर होती हैं। इसलिए CD भी ${a + b} सेमी दूर है।`,
        `Equal chords of one circle are equally far from the centre. So CD is also ${a + b} cm away.`,
      ],
    })
  },
}

export const cyclicQuadrilateral: Topic = {
  id: 'n9-cyclic',
  name: ['चक्रीय चतुर्भुज और अर्धवृत्त', 'Cyclic quadrilateral and semicircle'],
  rule: [
    'चक्रीय चतुर्भुज के सम्मुख कोणों का योग 180° होता है। अर्धवृत्त का कोण 90° होता है। एक ही वृत्तखंड के कोण बराबर होते हैं।',
    'Opposite angles of a cyclic quadrilateral add up to 180°. An angle in a semicircle is 90°. Angles in the same segment are equal.',
  ],
  tip: [
    'चारों बिंदु वृत्त पर हों, तो सम्मुख कोणों का जोड़ा देखें।',
    'With four points on a circle, take the pair of opposite angles.',
  ],
  // Takes the given angle away from 180°. With a = 7, ∠A is 75° and ∠C is 105°.
  make(r) {
    const { a } = fourNumbers(r)
    // For a whole number a the angle ends in 5, so it is never 90° and the answer always differs
    // from the angle in the question. The angle must stay below 180°, which for whole numbers
    // means a of 17 at most.
    const angle = 10 * a + 5
    return nearby({
      q: [
        `चक्रीय चतुर्भुज ABCD में ∠A = ${angle}° है। ∠C कितने डिग्री का है?`,
        `In the cyclic quadrilateral ABCD, ∠A = ${angle}°. How many degrees is ∠C?`,
      ],
      answer: 180 - angle,
      why: [
        `A और C के कोण सम्मुख हैं, इसलिए उनका योग 180° है। ∠C = 180° − ${angle}° = ${180 - angle}°।`,
        `The angles at A and C are opposite, so they add up to 180°. This gives ∠C = 180° − ${angle}° = ${180 - angle}°.`,
      ],
    })
  },
}

export const semicircle: Topic = {
  id: 'n9-semicircle',
  name: ['अर्धवृत्त का कोण', 'angle of semicircle'],
  rule: [
    'व्यास परिधि के किसी और बिंदु पर 90° का कोण बनाता है।',
    'The angle made by the diameter at any other point on the circumference is 90°.',
  ],
  tip: [
    'व्यास का केंद्रीय कोण 180° है। परिधि पर उसी चाप का कोण उसका आधा होता है।',
    'The central angle of a diameter is 180°. The angle at the circle on the same arc is half of it.',
  ],
  // Uses the right angle at C, which the question leaves for the pupil to find, so the two other
  // angles share 90°. With a = 4, ∠CAB is 20° and ∠CBA is 70°.
  make(r) {
    // Both angles of the triangle are positive only while 5 × a lies between 0 and 90, so a has to
    // be from 1 to 17.
    const { a } = fourNumbers(r)
    return nearby({
      q: [
        `AB एक वृत्त का व्यास है और C वृत्त पर एक बिंदु है। ∠CAB = ${5 * a}° है। ∠CBA कितने डिग्री का है?`,
        `AB is a diameter of a circle and C is a point on the circle. If ∠CAB = ${5 * a}°, how many degrees is ∠CBA?`,
      ],
      answer: 90 - 5 * a,
      why: [
        `अर्धवृत्त का कोण ∠ACB = 90° है। बाकी दो कोणों का योग भी 90° है: 90° − ${5 * a}° = ${90 - 5 * a}°।`,
        `The angle in the semicircle is ∠ACB = 90°. The other two angles also add up to 90°: 90° − ${5 * a}° = ${90 - 5 * a}°.`,
      ],
    })
  },
}

export const circleProof: Topic = {
  id: 'n9-circle-proof',
  name: ['वृत्त में रचना और प्रमाण', 'Construction and proof in circle'],
  rule: [
    'तीन असंरेख बिंदुओं से गुज़रने वाले वृत्त का केंद्र वहाँ है, जहाँ दो लंब समद्विभाजक मिलते हैं। बराबर जीवाएँ केंद्र पर बराबर कोण बनाती हैं।',
    'The centre of the circle through three non-collinear points is where two perpendicular bisectors meet. Equal chords subtend equal angles at the centre.',
  ],
  tip: [
    'देखें कि दी हुई बात दूरी की है, जीवा की या कोण की।',
    'See whether the given fact is about a distance, a chord or an angle.',
  ],
  // The first list holds the four shared options. Each entry of the second list is a question, the
  // position of its right option counted from 0, and the reason. The positions run 0, 1, 2, 3, 0,
  // so the first option is right for two questions. Reordering or removing an option means
  // updating these numbers, or a question will point to the wrong answer. The wording of a
  // question also has to rule out the other three options, as "with a single line from O" does for
  // the pair of bisectors.
  make: r =>
    choosing(
      r,
      [
        ['दो लम्ब समद्विभाजक खींचो', 'draw two perpendicular bisectors'],
        ['केंद्र से जीवा पर लम्ब गिराओ', 'drop perpendicular from center to chord'],
        ['बराबर जीवाओं के केंद्रीय कोण बराबर लो', 'Use the equal central angles subtended by equal chords'],
        ['विपरीत कोणों का योग 180° जाँचो', 'Check that the opposite angles add to 180°'],
      ],
      [
        [
          [
            'असंरेख बिंदुओं A, B और C से गुज़रने वाले वृत्त का केंद्र बनाना है। पहले क्या करेंगे?',
            'You want to construct the centre of the circle through the non-collinear points A, B and C. What do you do first?',
          ],
          0,
          [
            'AB और BC के लंब समद्विभाजक केंद्र पर मिलते हैं, जो तीनों बिंदुओं से बराबर दूर है।',
            'The perpendicular bisectors of AB and BC meet at the centre, which is equally far from all three points.',
          ],
        ],
        [
          [
            'वृत्त का केंद्र O पता है। O से केवल एक रेखा खींचकर जीवा AB को दो बराबर भागों में कैसे बाँटेंगे?',
            'The centre O of a circle is known. How do you divide the chord AB into two equal parts with a single line from O?',
          ],
          1,
          ['केंद्र से डाला गया लंब जीवा को समद्विभाजित करता है।', 'The perpendicular from the centre bisects the chord.'],
        ],
        [
          [
            'केंद्र O वाले वृत्त की जीवाएँ AB और CD बराबर हैं। ∠AOB = ∠COD सीधे कैसे सिद्ध करेंगे?',
            'AB and CD are equal chords of a circle with the centre O. How do you prove directly that ∠AOB = ∠COD?',
          ],
          2,
          [
            'एक वृत्त की बराबर जीवाएँ केंद्र पर बराबर कोण बनाती हैं।',
            'Equal chords of one circle make equal angles at its centre.',
          ],
        ],
        [
          [
            'एक उत्तल चतुर्भुज के चारों शीर्ष एक वृत्त पर हैं या नहीं, यह कोणों से कैसे जाँचेंगे?',
            'How do its angles tell you whether the four vertices of a convex quadrilateral lie on a circle?',
          ],
          3,
          [
            'सम्मुख कोणों का योग 180° हो, तो चतुर्भुज चक्रीय है।',
            'If opposite angles add up to 180°, the quadrilateral is cyclic.',
          ],
        ],
        [
          [
            'त्रिभुज के तीनों शीर्षों से बराबर दूरी वाला बिंदु चाहिए। क्या करेंगे?',
            'You want the point that is equally far from the three vertices of a triangle. What do you do?',
          ],
          0,
          ['दो भुजाओं के लंब समद्विभाजक इसी बिंदु पर मिलते हैं।', 'The perpendicular bisectors of two sides meet at this point.'],
        ],
      ],
    ),
}
