/*
 * Supplies two constant tables on circles, one for tangents and one for lengths and areas. Each
 * row gives a label, a result and a worked reason. Some rows go on with a concrete question and
 * its numeric answer, and these use the same numbers as the worked reason, so the three have to be
 * edited together. The rows whose results contain π stop after the reason.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The length formula and the tangent counts describe the same three cases. With OP greater than r
 * the root is positive and there are two tangents; with OP = r it is √0 = 0 and one remains; with
 * OP less than r the radicand is negative and there is none. The right angle at T makes OP the
 * hypotenuse, which is why r² is subtracted: 13² − 5² = 169 − 25 = 144, so PT = 12. Adding instead
 * would give √194.
 */
export const tangentLength = {
  slug: 'tangent-length',
  chapter: 10,
  name: ['स्पर्श बिंदु पर समकोण', 'right angle at point of contact'],
  rule: ['स्पर्श बिंदु T पर OT ⟂ PT और PT=√(OP²−r²)।', 'OT ⟂ PT and PT=√(OP²−r²) at the tangent points T.'],
  tip: [
    'बाहर के बिंदु से वृत्त पर दो स्पर्श रेखाएँ खिंचती हैं, वृत्त पर स्थित बिंदु से एक और अंदर के बिंदु से एक भी नहीं।',
    'There are two tangents from a point outside the circle, one from a point on it and none from a point inside.',
  ],
  rows: [
    [
      ['बाह्य बिंदु P से स्पर्श रेखा की लंबाई PT', 'Tangent segment PT from external point P'],
      '√(OP²−r²)',
      [
        'OP = 13 और r = 5 हों, तो PT = √(169 − 25) = √144 = 12।',
        'If OP = 13 and r = 5, then PT = √(169 − 25) = √144 = 12.',
      ],
      [
        'केंद्र O वाले वृत्त की त्रिज्या r = 5 है। P से खींची गई स्पर्श रेखा उसे T पर स्पर्श करती है और OP = 13 है। PT कितना है?',
        'A circle with centre O has the radius r = 5. A tangent from P touches it at T, and OP = 13. How long is PT?',
      ],
      '12',
    ],
    [
      ['त्रिज्या OT और स्पर्श रेखा PT के बीच का कोण', 'Angle between OT and PT'],
      '90°',
      [
        'स्पर्श रेखा स्पर्श बिंदु से जाने वाली त्रिज्या पर लंब होती है, इसलिए कोण 90° है।',
        'A tangent is perpendicular to the radius at the point of contact, so the angle is 90°.',
      ],
    ],
    [
      [
        'बाह्य बिंदु P से वृत्त पर खींची जा सकने वाली स्पर्श रेखाओं की संख्या',
        'Number of distinct tangents from an external point P',
      ],
      '2',
      [
        'P से वृत्त के दोनों ओर एक-एक स्पर्श रेखा खिंचती है: PA और PB। कुल 2 स्पर्श रेखाएँ हैं।',
        'From P there is one tangent on either side of the circle: PA and PB. That makes 2 tangents.',
      ],
    ],
    [
      ['वृत्त के अंदर के बिंदु से खींची जा सकने वाली स्पर्श रेखाओं की संख्या', 'Number of tangents from a point inside the circle'],
      '0',
      [
        'ऐसे बिंदु से जाने वाली हर रेखा वृत्त को दो बिंदुओं पर काटती है। इसलिए स्पर्श रेखाओं की संख्या 0 है।',
        'Every line through such a point cuts the circle at two points. So the number of tangents is 0.',
      ],
    ],
    [
      [
        'वृत्त पर स्थित बिंदु से खींची जा सकने वाली स्पर्श रेखाओं की संख्या',
        'Number of distinct tangents from a point on the circle',
      ],
      '1',
      [
        'स्पर्श रेखा स्पर्श बिंदु से जाने वाली त्रिज्या पर लंब होती है। उस बिंदु से ऐसी केवल 1 रेखा जाती है।',
        'A tangent is perpendicular to the radius at the point of contact. Only 1 such line passes through the point.',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * Dividing by 360 ties the segment formula to degrees. For r = 2 and θ = 90° the sector is π × 4 ×
 * 90/360 = π and the triangle is ½ × 4 × sin 90° = 2, leaving π − 2. As θ nears 180° the sine
 * falls to 0 and the segment approaches half the disc. The sector's perimeter needs 2r besides the
 * arc, because both radii belong to its edge. In the last row A is the area of the minor segment,
 * so πr² − A gives the other piece: 20 − 3 = 17.
 */
export const circleParts = {
  slug: 'circle-parts',
  chapter: 11,
  name: ['वृत्त, चाप और वृत्तखंड', 'Circles, arcs and segments'],
  rule: [
    'लघु वृत्तखंड = लघु त्रिज्यखंड − केंद्र पर बना त्रिभुज।',
    'Area of minor segment = area of minor sector − area of the triangle formed by its two radii.',
  ],
  tip: [
    'θ को डिग्री में लें; लघु वृत्तखंड के लिए 0° < θ < 180° होता है।',
    'Measure θ in degrees; for a minor segment 0° < θ < 180°.',
  ],
  rows: [
    [
      ['पूरे वृत्त की परिधि', 'circumference of whole circle'],
      '2πr',
      ['r = 7 सेमी हो, तो परिधि 2π × 7 = 14π सेमी है।', 'With r = 7 cm the circumference is 2π × 7 = 14π cm.'],
    ],
    [
      ['पूरे वृत्त का क्षेत्रफल', 'area of whole circle'],
      'πr²',
      ['r = 7 सेमी हो, तो क्षेत्रफल π × 7² = 49π सेमी² है।', 'With r = 7 cm the area is π × 7² = 49π cm².'],
    ],
    [
      ['चाप की लंबाई L हो, तो त्रिज्यखंड का परिमाप', 'Perimeter of sector, arc length L'],
      '2r+L',
      [
        'r = 6 और L = 3π हों, तो परिमाप 2 × 6 + 3π = 12 + 3π है।',
        'With r = 6 and L = 3π the perimeter is 2 × 6 + 3π = 12 + 3π.',
      ],
    ],
    [
      [
        'केंद्र पर θ कोण बनाने वाली जीवा से कटे लघु वृत्तखंड का क्षेत्रफल',
        'Area of the minor segment cut off by a chord subtending central angle θ',
      ],
      'πr²θ/360 − ½r²sin θ',
      [
        'r = 2 और θ = 90° हों, तो त्रिज्यखंड का क्षेत्रफल π और त्रिभुज का 2 है। इसलिए वृत्तखंड का क्षेत्रफल π − 2 है।',
        'With r = 2 and θ = 90° the area of the sector is π and that of the triangle is 2. So the area of the segment is π − 2.',
      ],
    ],
    [
      [
        'लघु वृत्तखंड का क्षेत्रफल A हो, तो दीर्घ वृत्तखंड का क्षेत्रफल',
        'Area of the major segment when the minor segment has area A',
      ],
      'πr²−A',
      [
        'वृत्त का क्षेत्रफल 20 और लघु वृत्तखंड का 3 हो, तो दीर्घ वृत्तखंड का क्षेत्रफल 20 − 3 = 17 है।',
        'If the area of the circle is 20 and that of the minor segment is 3, the major segment has the area 20 − 3 = 17.',
      ],
      [
        'एक वृत्त का क्षेत्रफल 20 वर्ग इकाई और उसके लघु वृत्तखंड का क्षेत्रफल 3 वर्ग इकाई है। दीर्घ वृत्तखंड का क्षेत्रफल कितनी वर्ग इकाई है?',
        'The area of a circle is 20 square units and that of its minor segment is 3 square units. How many square units is the area of the major segment?',
      ],
      '17',
    ],
  ],
} as const satisfies Collection
