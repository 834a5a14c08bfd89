/*
 * Builds geometry questions on angle sums and on segments inside a triangle. The two angle topics
 * draw from r within fixed bounds and give num the answer, the worked text and a list of further
 * values. The two segment topics take lengths from fourNumbers and pass the answer and texts to
 * nearby. In each case the drawn number is scaled or combined so that the halving or the division
 * into thirds comes out whole.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const linearPair: Topic = {
  id: 'g9-linear-pair',
  name: ['रैखिक युग्म', 'linear pair'],
  rule: ['सरल रेखा पर बने आसन्न कोणों का योग 180° होता है।', 'Adjacent angles on a straight line add to 180°.'],
  tip: ['किरण सरल कोण को दो कोणों में बाँटती है।', 'The ray splits the straight angle into two angles.'],
  make(r) {
    // Multiplying by 5 gives angles in steps of 5°. The bounds 5 and 28 correspond to 25° and
    // 140°, so the adjacent angle lies between 40° and 155° and neither angle gets very thin.
    const angle = 5 * r(5, 28)
    const other = 180 - angle
    return num(
      [
        `एक सीधी रेल पटरी से एक रास्ता निकलता है। रास्ता और पटरी एक ओर ${angle}° का कोण बनाते हैं। इस कोण का आसन्न कोण कितने डिग्री का है?`,
        `A path branches off a straight railway track and makes an angle of ${angle}° with it on one side. How many degrees is the adjacent angle?`,
      ],
      other,
      [
        `दोनों कोण मिलकर 180° का सरल कोण बनाते हैं। दूसरा कोण = 180° − ${angle}° = ${other}°।`,
        `Together the two angles make a straight angle of 180°. The second angle = 180° − ${angle}° = ${other}°.`,
      ],
      [angle, 360 - angle, 90],
    )
  },
}

export const triangle: Topic = {
  id: 'g9-triangle',
  name: ['समद्विबाहु त्रिभुज', 'isosceles triangle'],
  rule: ['त्रिभुज की बराबर भुजाओं के सम्मुख कोण बराबर होते हैं।', 'Equal sides of a triangle have equal angles opposite them.'],
  tip: [
    'तीनों कोणों का योग 180° है; शीर्ष कोण घटाएँ और जो बचे, उसका आधा करें।',
    'The three angles add to 180°; take away the top angle and halve the rest.',
  ],
  make(r) {
    // An even apex angle leaves an even remainder, so each base angle is a whole number of
    // degrees. The bounds give 24° and 124°, hence base angles from 78° down to 28°.
    const top = 2 * r(12, 62)
    // An apex of 40° leaves 140°, which splits into two angles of 70°. Stopping before the halving
    // gives 180 - top, one of the further values passed to num.
    const base = (180 - top) / 2
    return num(
      [
        `एक समद्विबाहु त्रिभुज की बराबर भुजाओं के बीच का कोण ${top}° है। आधार पर बना हर कोण कितने डिग्री का है?`,
        `The angle between the equal sides of an isosceles triangle is ${top}°. How many degrees is each base angle?`,
      ],
      base,
      [
        `आधार के कोणों का योग 180° − ${top}° = ${180 - top}° है। वे बराबर हैं, इसलिए हर कोण ${180 - top}° ÷ 2 = ${base}° का है।`,
        `The base angles add to 180° − ${top}° = ${180 - top}°. They are equal, so each is ${180 - top}° ÷ 2 = ${base}°.`,
      ],
      [180 - top, base + 2, top],
    )
  },
}

export const midpoint: Topic = {
  id: 'n9-midpoint',
  name: ['मध्यबिंदु प्रमेय और विलोम', 'Midpoint theorem and converse'],
  rule: [
    'त्रिभुज की दो भुजाओं के मध्य-बिंदुओं को मिलाने वाला रेखाखंड तीसरी भुजा के समांतर और उसका आधा होता है। एक भुजा के मध्य-बिंदु से दूसरी भुजा के समांतर खींची गई रेखा तीसरी भुजा को समद्विभाजित करती है।',
    'The segment joining the midpoints of two sides of a triangle is parallel to the third side and half of it. A line through the midpoint of one side, parallel to another side, bisects the third side.',
  ],
  tip: ['पहले मध्य-बिंदुओं के सामने वाली भुजा पहचानें।', 'First find the side that faces the midpoints.'],
  // The question states the short segment and asks for the side twice as long, so no halving is
  // needed and any sum a + b works. With a = 3 and b = 4 the segment is 7 cm and the side 14 cm.
  make(r) {
    const { a, b } = fourNumbers(r)
    return nearby({
      q: [
        `एक त्रिभुज की दो भुजाओं के मध्य-बिंदुओं को मिलाने वाला रेखाखंड ${a + b} सेमी लंबा है। तीसरी भुजा कितने सेमी लंबी है?`,
        `The segment that joins the midpoints of two sides of a triangle is ${a + b} cm long. How many cm long is the third side?`,
      ],
      answer: 2 * (a + b),
      why: [
        `तीसरी भुजा इस रेखाखंड की दोगुनी है: 2 × ${a + b} = ${2 * (a + b)} सेमी।`,
        `The third side is twice as long as this segment: 2 × ${a + b} = ${2 * (a + b)} cm.`,
      ],
    })
  },
}

export const centroid: Topic = {
  id: 'n9-centroid',
  name: ['केन्द्रक और माध्यिका', 'centroid and median'],
  rule: [
    'त्रिभुज की माध्यिकाएँ केंद्रक पर मिलती हैं, जो हर माध्यिका को शीर्ष की ओर से 2:1 के अनुपात में बाँटता है।',
    'The medians meet at the centroid, which divides each median in the ratio 2:1 from the vertex.',
  ],
  tip: ['माध्यिका को तीन बराबर भागों में बाँटकर देखें।', 'Think of the median as three equal parts.'],
  // The median is set to 3 * a so that the 2:1 split falls on whole lengths, 2 * a from the vertex
  // and a from the side. With a = 4 a median of 12 cm puts the centroid 8 cm from the vertex.
  make(r) {
    const { a } = fourNumbers(r)
    return nearby({
      q: [
        `एक त्रिभुज की माध्यिका ${3 * a} सेमी लंबी है। शीर्ष से केंद्रक कितने सेमी दूर है?`,
        `A median of a triangle is ${3 * a} cm long. How many cm from the vertex is the centroid?`,
      ],
      answer: 2 * a,
      why: [
        `शीर्ष से केंद्रक तक माध्यिका का 2/3 भाग होता है। इसलिए दूरी 2 × ${3 * a} ÷ 3 = ${2 * a} सेमी है।`,
        `The centroid is 2/3 of the median away from the vertex. So the distance is 2 × ${3 * a} ÷ 3 = ${2 * a} cm.`,
      ],
    })
  },
}
