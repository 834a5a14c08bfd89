/*
 * Keeps two constant tables for solids, one for surfaces and one for volumes, both under chapter
 * 12. They share the letters r, h, L and b, with l for the slant height and a for the side of a
 * cube. Several examples reuse the same measurements, so a result in one row serves as the
 * starting point of a later one. Rows whose results contain π stop after the reason; a question
 * and a plain numeric answer follow only in some of the rows without it.
 */
import type { Collection } from '../../kit/formulas'

/**
 * Capital L is the length of the cuboid and small l the slant height of the cone, so the case of
 * the letter matters. Closed solids add their bases to the curved part: the cylinder gains 2πr²,
 * 24π + 18π = 42π, while the cone and the hemisphere gain one πr². The cone needs l and not h, and
 * l = √(3² + 4²) = 5 is worked out first. Joining subtracts 2A because each solid loses one face:
 * two cubes of side 2 give 24 + 24 − 8 = 40, the surface of a 4 × 2 × 2 cuboid.
 */
export const solidSurfaces = {
  slug: 'solid-surfaces',
  chapter: 12,
  name: ['ठोसों का पृष्ठीय क्षेत्रफल', 'surface area of solids'],
  rule: ['जुड़े हुए ठोस के खुले भागों के क्षेत्रफल जोड़ें।', 'Add the area of the exposed parts of the joint solid.'],
  tip: [
    'r त्रिज्या, h ऊँचाई और l शंकु की तिर्यक ऊँचाई है; घनाभ की लंबाई L और चौड़ाई b है।',
    'Here r is the radius, h the height and l the slant height of the cone; L and b are the length and breadth of the cuboid.',
  ],
  rows: [
    [
      ['भुजा a वाले घन का कुल पृष्ठीय क्षेत्रफल', 'Total surface area of cube (side a)'],
      '6a²',
      ['a = 3 हो, तो क्षेत्रफल 6 × 3² = 6 × 9 = 54 है।', 'With a = 3 the area is 6 × 3² = 6 × 9 = 54.'],
      [
        'एक घन की भुजा 3 इकाई है। उसका कुल पृष्ठीय क्षेत्रफल कितनी वर्ग इकाई है?',
        'A cube has sides of 3 units. How many square units is its total surface area?',
      ],
      '54',
    ],
    [
      ['घनाभ का कुल पृष्ठीय क्षेत्रफल', 'total surface area of cuboid'],
      '2(Lb+bh+hL)',
      [
        'L = 2, b = 3 और h = 4 हों, तो क्षेत्रफल 2 × (6 + 12 + 8) = 52 है।',
        'With L = 2, b = 3 and h = 4 the area is 2 × (6 + 12 + 8) = 52.',
      ],
    ],
    [
      ['बेलन का वक्र पृष्ठीय क्षेत्रफल', 'curved surface of a cylinder'],
      '2πrh',
      [
        'वक्र पृष्ठ को खोलने पर 2πr लंबा और h चौड़ा आयत मिलता है। r = 3 और h = 4 हों, तो क्षेत्रफल 2π × 3 × 4 = 24π है।',
        'Unrolled, the surface is a rectangle of 2πr by h. With r = 3 and h = 4 its area is 2π × 3 × 4 = 24π.',
      ],
    ],
    [
      ['बंद बेलन का कुल पृष्ठीय क्षेत्रफल', 'total surface area of closed cylinder'],
      '2πr(h+r)',
      [
        'r = 3 और h = 4 हों, तो वक्र पृष्ठ का क्षेत्रफल 24π और दोनों आधारों का 18π है। कुल क्षेत्रफल 24π + 18π = 42π है।',
        'With r = 3 and h = 4 the curved surface is 24π and the two bases together are 18π. The total is 24π + 18π = 42π.',
      ],
    ],
    [
      ['शंकु का वक्र पृष्ठीय क्षेत्रफल', 'curved surface of a cone'],
      'πrl',
      [
        'r = 3 और h = 4 हों, तो l = √(9 + 16) = 5 है। क्षेत्रफल π × 3 × 5 = 15π है।',
        'With r = 3 and h = 4 we get l = √(9 + 16) = 5. The area is π × 3 × 5 = 15π.',
      ],
    ],
    [
      ['शंकु का कुल पृष्ठीय क्षेत्रफल', 'total surface of cone'],
      'πr(l+r)',
      [
        'r = 3 और l = 5 हों, तो वक्र पृष्ठ का क्षेत्रफल 15π और आधार का 9π है। कुल क्षेत्रफल 15π + 9π = 24π है।',
        'With r = 3 and l = 5 the curved surface is 15π and the base is 9π. The total is 15π + 9π = 24π.',
      ],
    ],
    [
      ['गोले का पृष्ठीय क्षेत्रफल', 'surface of sphere'],
      '4πr²',
      ['r = 2 हो, तो क्षेत्रफल 4π × 2² = 16π है।', 'With r = 2 the area is 4π × 2² = 16π.'],
    ],
    [
      ['अर्धगोले का वक्र पृष्ठीय क्षेत्रफल', 'curved surface of hemisphere'],
      '2πr²',
      [
        'r = 2 वाले गोले का पृष्ठीय क्षेत्रफल 16π है। अर्धगोले का वक्र पृष्ठ उसका आधा, यानी 8π है।',
        'The surface of a sphere with r = 2 is 16π. The curved surface of the hemisphere is half of it, which is 8π.',
      ],
    ],
    [
      ['अर्धगोले का कुल पृष्ठीय क्षेत्रफल (आधार सहित)', 'Total surface area of hemisphere (including base)'],
      '3πr²',
      [
        'r = 2 हो, तो वक्र पृष्ठ का क्षेत्रफल 8π और आधार का 4π है। कुल क्षेत्रफल 8π + 4π = 12π है।',
        'With r = 2 the curved surface is 8π and the base is 4π. The total is 8π + 4π = 12π.',
      ],
    ],
    [
      [
        'दो ठोसों को A क्षेत्रफल वाले पूरे सर्वांगसम फलकों पर जोड़ने के बाद खुला पृष्ठीय क्षेत्रफल',
        'Exposed area after joining two solids along identical complete faces, each of area A',
      ],
      'S₁+S₂−2A',
      [
        'दो घनों में से हर एक का पृष्ठीय क्षेत्रफल 24 है। उन्हें 4 क्षेत्रफल वाले फलक पर जोड़ें, तो खुला क्षेत्रफल 24 + 24 − 2 × 4 = 40 है।',
        'Two cubes have a surface of 24 each. When they are joined on a face of area 4, the exposed area is 24 + 24 − 2 × 4 = 40.',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * Volumes of joined solids simply add up; the shared face, which costs 2A in the surface table,
 * has no effect here. The examples build on each other: the cylinder with r = 3 and h = 4 gives
 * 36π, and the cone takes a third of that, 12π. The sphere with r = 3 also comes to 36π, and the
 * hemisphere is half of it, 18π. Changing the cylinder's or the sphere's numbers thus breaks the
 * row that follows. V−W assumes that the cavity lies wholly within the solid, so W cannot exceed
 * V: 100 − 23 = 77.
 */
export const solidVolumes = {
  slug: 'solid-volumes',
  chapter: 12,
  name: ['ठोसों का आयतन', 'volumes of solids'],
  rule: [
    'जुड़े हुए ठोसों के आयतन जोड़ें और निकाले गए खोखले भाग का आयतन घटाएँ।',
    'Add the volumes of the combined solids and subtract the volume of the cavity removed.',
  ],
  tip: [
    'सभी लंबाइयाँ एक ही इकाई में लें; आयतन घन इकाई में आता है।',
    'Use one unit for all lengths; volumes come in cubic units.',
  ],
  rows: [
    [
      ['घन का आयतन', 'volume of cube'],
      'a³',
      ['a = 4 हो, तो आयतन 4³ = 4 × 4 × 4 = 64 है।', 'With a = 4 the volume is 4³ = 4 × 4 × 4 = 64.'],
      [
        'एक घन की भुजा 4 इकाई है। उसका आयतन कितनी घन इकाई है?',
        'A cube has sides of 4 units. How many cubic units is its volume?',
      ],
      '64',
    ],
    [
      ['घनाभ का आयतन', 'volume of cuboid'],
      'Lbh',
      [
        'L = 2, b = 3 और h = 5 हों, तो आयतन 2 × 3 × 5 = 30 घन इकाई है।',
        'With L = 2, b = 3 and h = 5 the volume is 2 × 3 × 5 = 30 cubic units.',
      ],
      [
        'एक घनाभ की लंबाई 2 इकाई, चौड़ाई 3 इकाई और ऊँचाई 5 इकाई है। उसका आयतन कितनी घन इकाई है?',
        'A cuboid is 2 units long, 3 units wide and 5 units high. How many cubic units is its volume?',
      ],
      '30',
    ],
    [
      ['बेलन का आयतन', 'volume of cylinder'],
      'πr²h',
      [
        'r = 3 और h = 4 हों, तो आयतन π × 9 × 4 = 36π घन इकाई है।',
        'With r = 3 and h = 4 the volume is π × 9 × 4 = 36π cubic units.',
      ],
    ],
    [
      ['शंकु का आयतन', 'volume of cone'],
      'πr²h/3',
      [
        'शंकु का आयतन समान आधार और ऊँचाई वाले बेलन का एक-तिहाई होता है। r = 3 और h = 4 हों, तो वह 36π/3 = 12π है।',
        'A cone has a third of the volume of the cylinder with the same base and height. With r = 3 and h = 4 that is 36π/3 = 12π.',
      ],
    ],
    [
      ['गोले का आयतन', 'volume of sphere'],
      '4πr³/3',
      ['r = 3 हो, तो आयतन (4/3)π × 27 = 36π है।', 'With r = 3 the volume is (4/3)π × 27 = 36π.'],
    ],
    [
      ['अर्धगोले का आयतन', 'volume of hemisphere'],
      '2πr³/3',
      [
        'r = 3 वाले गोले का आयतन 36π है। अर्धगोले का आयतन उसका आधा, यानी 18π है।',
        'The volume of a sphere with r = 3 is 36π. The volume of the hemisphere is half of it, which is 18π.',
      ],
    ],
    [
      [
        'बाहरी आयतन V और निकाले गए खोखले भाग का आयतन W हो, तो बचे हुए पदार्थ का आयतन',
        'If the external volume is V and the cavity taken out is W, then the remaining substance is',
      ],
      'V−W',
      [
        'V = 100 घन सेमी और W = 23 घन सेमी हों, तो 100 − 23 = 77 घन सेमी बचता है।',
        'With V = 100 cubic cm and W = 23 cubic cm, 100 − 23 = 77 cubic cm are left.',
      ],
      [
        'एक ठोस का आयतन 100 घन सेमी है। उसमें से 23 घन सेमी निकाल दिया गया। कितने घन सेमी बचा?',
        'A solid has a volume of 100 cubic cm. After 23 cubic cm are removed, how many cubic cm are left?',
      ],
      '77',
    ],
  ],
} as const satisfies Collection
