/*
 * Describes the coordinate planes, the x-axis and the distance from the origin in three
 * dimensions, as one bilingual collection. Each row joins a label and a condition or formula with
 * an example point that can be checked by putting in its coordinates.
 */
import type { Collection } from '../../kit/formulas'

/**
 * A plane fixes one coordinate, an axis two: the x-axis is where the XY-plane (z=0) and the
 * ZX-plane (y=0) meet, hence y=z=0. Distances from planes need absolute values because coordinates
 * may be negative. The root in the last row applies Pythagoras twice, so (2,3,6) is √(4 + 9 + 36)
 * = 7 from the origin.
 */
export const coordinatePlanes = {
  slug: 'coordinate-planes',
  chapter: 11,
  name: ['त्रिविमीय अंतरिक्ष में निर्देशांक अक्ष और तल', 'Coordinate axes and planes in three dimensions'],
  rule: [
    'P(x,y,z) की XY, YZ और ZX तलों से दूरियाँ क्रमशः |z|, |x| और |y| हैं।',
    'The distances of P(x,y,z) from XY, YZ, ZX planes are |z|, |x|, |y| respectively.',
  ],
  tip: [
    'किसी निर्देशांक तल में उस पर लंब अक्ष का निर्देशांक शून्य होता है। x, y और z के चिह्नों के 2³ = 8 संयोजनों से आठ अष्टांश बनते हैं।',
    'In a coordinate plane, the coordinate of the axis perpendicular to it is zero. The eight octants come from the 2³ = 8 combinations of the signs of x, y and z.',
  ],
  rows: [
    [
      ['XY-तल का समीकरण', 'Equation of the XY-plane'],
      'z=0',
      [
        '(2,3,0) का z-निर्देशांक 0 है, इसलिए वह XY-तल में है। (2,3,−4) उस तल से 4 इकाई दूर है।',
        'The point (2,3,0) has z = 0, so it lies in the XY-plane. The point (2,3,−4) is 4 units from that plane.',
      ],
    ],
    [
      ['YZ-तल का समीकरण', 'Equation of the YZ-plane'],
      'x=0',
      ['(0,−2,4) का x-निर्देशांक 0 है, इसलिए वह YZ-तल में है।', 'The point (0,−2,4) has x = 0, so it lies in the YZ-plane.'],
    ],
    [
      ['ZX-तल का समीकरण', 'Equation of the ZX-plane'],
      'y=0',
      ['(3,0,7) का y-निर्देशांक 0 है, इसलिए वह ZX-तल में है।', 'The point (3,0,7) has y = 0, so it lies in the ZX-plane.'],
    ],
    [
      ['x-अक्ष पर स्थित बिंदु की शर्त', 'Condition for a point on the x-axis'],
      'y=z=0',
      [
        '(−3,0,0) के y- और z-निर्देशांक 0 हैं, इसलिए वह x-अक्ष पर है।',
        'The point (−3,0,0) has y = z = 0, so it lies on the x-axis.',
      ],
    ],
    [
      ['मूल बिंदु से P की दूरी', 'Distance of P from the origin'],
      '√(x²+y²+z²)',
      [
        'मूल बिंदु से (1,2,2) की दूरी √(1 + 4 + 4) = √9 = 3 है।',
        'The distance of (1,2,2) from the origin is √(1 + 4 + 4) = √9 = 3.',
      ],
    ],
  ],
} as const satisfies Collection
