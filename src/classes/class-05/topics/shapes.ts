/*
 * Builds geometry questions by pairing fixed teaching text, Hindi first and English second, with a
 * make function that receives the random source r. Where make is written out here, it draws small
 * whole numbers or a table row, derives the answer, and hands question, answer, worked solution
 * and unit to nquiz. The quadrilateral topic passes a fixed bank of questions to identify instead,
 * and some topics plug in a shared builder directly. Texts and answer are filled from the same
 * constants, so a changed range reaches the wording and the result together.
 */
import { pick } from '../../../common/random'
import { counted, type Pair } from '../../../common/text'
import { identify, nquiz } from '../../kit/frames/junior'
import { flatNames } from '../../kit/names'
import { circleDiameter, lineSym, turnQuestion } from '../../kit/shapes'
import type { Topic } from '../../kit/topic'
import { metres } from '../../kit/units'

const degrees: Pair = ['डिग्री', 'degrees']

/**
 * Taken by position: the first two entries of flatNames are skipped, and the third and fourth have
 * to be the square and the rectangle. Reordering that shared list would put other names into the
 * quadrilateral questions.
 */
const [, , square, rectangle] = flatNames
const rhombus: Pair = ['समचतुर्भुज', 'rhombus']
const kite: Pair = ['पतंगाकार', 'kite']

/** How often a shape looks the same in a full turn. */
const turningShapes: readonly (readonly [name: Pair, matches: number])[] = [
  [['समबाहु त्रिभुज', 'equilateral triangle'], 3],
  [['वर्ग', 'square'], 4],
  [['सम षट्भुज', 'regular hexagon'], 6],
  [['सम अष्टभुज', 'regular octagon'], 8],
  [['लंबाई और चौड़ाई में भिन्न आयत', 'non-square rectangle'], 2],
  [['सम पंचभुज', 'regular pentagon'], 5],
]

/**
 * The unit conversion rests on one fact, 360° in 60 minutes, which the tip states and the solution
 * derives step by step.
 */
export const turn: Topic = {
  id: 'g5-turn',
  name: ['मिनट वाली सुई का घूमना', 'Turns of the minute hand'],
  rule: [
    'पूरा चक्कर 360° का, आधा चक्कर 180° का, चौथाई चक्कर 90° का और चक्कर का आठवाँ भाग 45° का होता है।',
    'A full turn is 360°, a half turn 180°, a quarter turn 90° and an eighth of a turn 45°.',
  ],
  tip: ['मिनट वाली सुई 60 मिनट में एक पूरा चक्कर लगाती है।', 'The minute hand makes a full turn in 60 minutes.'],
  make(r) {
    // Multiples of five match the numbered marks of a clock face, from 5 minutes up to 60, which
    // is one full turn.
    const minutes = 5 * r(1, 12)
    // 360° ÷ 60 minutes gives 6° a minute, so 35 minutes turn the hand by 210°. With the range
    // above, the angle stays between 30° and 360°. The solution text spells out the same 6, so the
    // factor and the wording must change together.
    const angle = 6 * minutes
    return nquiz(
      [
        `घड़ी की मिनट वाली सुई ${minutes} मिनट आगे बढ़ती है। वह कितने डिग्री घूमती है?`,
        `The minute hand moves forward ${minutes} minutes. How many degrees does it turn?`,
      ],
      angle,
      [
        `सुई 60 मिनट में 360° घूमती है। एक मिनट में वह 360 ÷ 60 = 6 डिग्री घूमती है। ${minutes} × 6 = ${angle} डिग्री।`,
        `The hand turns 360° in 60 minutes. In one minute it turns 360 ÷ 60 = 6 degrees. So ${minutes} × 6 = ${angle} degrees.`,
      ],
      degrees,
    )
  },
}

/**
 * Each prompt has to rule out the neighbouring names, because a square is also a rectangle and a
 * rhombus. The carrom board therefore states both equal sides and right angles, the stamp gives
 * unequal sides of 3 cm and 5 cm, and the rhombus prompts include an angle of 60° or 110°. The tip
 * about the most precise name belongs to the same idea.
 */
export const quadrilateral: Topic = {
  id: 'g5-quadrilateral',
  name: ['चतुर्भुज पहचानें', 'Name the quadrilateral'],
  rule: [
    'समांतर चतुर्भुज की आमने-सामने की भुजाएँ समांतर होती हैं। समचतुर्भुज की चारों भुजाएँ बराबर होती हैं। आयत के चारों कोण समकोण होते हैं।',
    'In a parallelogram, opposite sides are parallel. A rhombus has four equal sides. A rectangle has four right angles.',
  ],
  tip: [
    'एक आकृति के कई नाम हो सकते हैं, दिए गए नामों में से सबसे सटीक नाम चुनें।',
    'A shape can have several names; choose the most precise one offered.',
  ],
  // The names come first, then the bank, where an entry holds the question, its answer and the
  // explanation. Answers reuse the constants from the list of names, so the spelling cannot drift;
  // a question about a new shape needs its name in that list too. Several questions may share one
  // answer, as the two rhombus entries do.
  make: r =>
    identify(
      r,
      [square, rectangle, rhombus, kite],
      [
        [
          [
            'कैरम बोर्ड की चारों भुजाएँ बराबर हैं और चारों कोण समकोण हैं। उसकी आकृति का सबसे सटीक नाम क्या है?',
            'A carrom board has four equal sides and four right angles. What is the most precise name for its shape?',
          ],
          square,
          [
            'जिस आकृति की चारों भुजाएँ बराबर और चारों कोण समकोण हों, वह वर्ग है।',
            'Four equal sides and four right angles make a square.',
          ],
        ],
        [
          [
            'एक डाक टिकट के चारों कोण समकोण हैं। उसकी पास-पास की दो भुजाएँ 3 सेमी और 5 सेमी लंबी हैं। उसकी आकृति का सबसे सटीक नाम क्या है?',
            'A postage stamp has four right angles. Two sides next to each other are 3 cm and 5 cm long. What is the most precise name for its shape?',
          ],
          rectangle,
          [
            'चारों कोण समकोण हों और लंबाई चौड़ाई से अलग हो, तो आकृति आयत है।',
            'Four right angles with unequal length and width make a rectangle.',
          ],
        ],
        [
          [
            'काजू कतली के एक टुकड़े की चारों भुजाएँ बराबर हैं और एक कोण 60° का है। उसकी आकृति का सबसे सटीक नाम क्या है?',
            'A piece of kaju katli has four equal sides and one angle of 60°. What is the most precise name for its shape?',
          ],
          rhombus,
          [
            'चार बराबर भुजाओं वाली आकृति समचतुर्भुज है, और 60° का कोण बताता है कि वह वर्ग नहीं है।',
            'Four equal sides make a rhombus, and the 60° angle shows that it is not a square.',
          ],
        ],
        [
          [
            'एक चतुर्भुज की भुजाएँ क्रम से 3 सेमी, 3 सेमी, 5 सेमी और 5 सेमी लंबी हैं। पास-पास की बराबर भुजाओं के दो अलग जोड़े हैं। इस आकृति का सबसे सटीक नाम क्या है?',
            'The four sides of a shape, in order, are 3 cm, 3 cm, 5 cm and 5 cm long. It has two separate pairs of equal sides next to each other. What is its most precise name?',
          ],
          kite,
          [
            'पतंगाकार आकृति में पास-पास की बराबर भुजाओं के दो जोड़े होते हैं।',
            'A kite has two pairs of equal sides next to each other.',
          ],
        ],
        [
          [
            'रंगोली के एक खाने की चारों भुजाएँ बराबर हैं और एक कोण 110° का है। उसकी आकृति का सबसे सटीक नाम क्या है?',
            'One part of a rangoli has four equal sides and one angle of 110°. What is the most precise name for its shape?',
          ],
          rhombus,
          [
            'चारों भुजाएँ बराबर हैं पर कोण समकोण नहीं है, इसलिए आकृति समचतुर्भुज है।',
            'All four sides are equal but the angle is not a right angle, so it is a rhombus.',
          ],
        ],
      ],
    ),
}

/**
 * The builder itself is the make function, so r reaches circleDiameter directly and the numbers
 * are chosen there. Only the teaching text is set here, and it has to keep fitting what that
 * builder asks.
 */
export const circle: Topic = {
  id: 'g5-circle',
  name: ['त्रिज्या और व्यास', 'Radius and diameter'],
  rule: [
    'व्यास = 2 × त्रिज्या। वृत्त के सभी बिंदु केंद्र से बराबर दूरी पर होते हैं।',
    'Diameter = 2 × radius. All points of a circle are equally far from the centre.',
  ],
  tip: [
    'वृत्त के एक किनारे से दूसरे किनारे तक जो रेखाखंड केंद्र से होकर जाए, वह व्यास है।',
    'A line from edge to edge through the centre is a diameter.',
  ],
  make: circleDiameter,
}

export const rotation: Topic = {
  id: 'g5-rotation',
  name: ['घूर्णन सममिति', 'Rotational symmetry'],
  rule: [
    'आकृति को उसके केंद्र पर घुमाएँ। जिस सबसे छोटे कोण पर वह फिर पहले जैसी दिखे, वही उसका सबसे छोटा घूर्णन कोण है।',
    'Turn a shape about its centre. The first angle at which it looks the same again is its smallest angle of rotation.',
  ],
  tip: [
    'सम बहुभुज को घुमाने पर हर कोना अगले कोने की जगह ले सकता है।',
    'In a regular polygon, each corner can take the place of the next.',
  ],
  make(r) {
    // Name and count come from the same row, so the question always gets the count that belongs to
    // its shape.
    const [[nameHi, nameEn], matches] = pick(r, turningShapes)
    // Evenly spaced matches make the smallest rotation one equal share of the full turn: the
    // octagon with 8 matches gives 45°, the pentagon with 5 gives 72°. The counts in turningShapes
    // all divide 360, which keeps the answer whole; a shape with 7 matches would give a fraction.
    const angle = 360 / matches
    // The English wording says "unmarked" because a pattern or label on the shape could break its
    // symmetry and make a larger turn necessary.
    return nquiz(
      [
        `${nameHi} को केंद्र पर कम से कम कितने डिग्री घुमाएँ कि वह पहले जैसा दिखे?`,
        `What is the smallest positive rotation that makes this unmarked shape look the same: ${nameEn}?`,
      ],
      angle,
      [
        `360° के पूरे चक्कर में यह आकृति ${matches} बार पहले जैसी दिखती है। 360 ÷ ${matches} = ${angle} डिग्री।`,
        `In a full turn of 360° the shape looks the same ${matches} times. So 360 ÷ ${matches} = ${angle} degrees.`,
      ],
      degrees,
    )
  },
}

/**
 * As with the circle topic, the imported builder serves as make and does the drawing of questions;
 * the rule and tip explain folding in general and name no particular shape.
 */
export const reflection: Topic = {
  id: 'g5-reflection',
  name: ['सममिति रेखाएँ', 'Lines of symmetry'],
  rule: [
    'आकृति को सममिति रेखा पर मोड़ें, तो उसके दोनों भाग एक-दूसरे को पूरा ढक लेते हैं।',
    'Fold a shape along a line of symmetry, and its two halves cover each other exactly.',
  ],
  tip: ['सोचें कि मोड़ने पर कौन-से कोने आपस में मिलेंगे।', 'Think which corners meet when you fold the shape.'],
  make: lineSym,
}

export const maps: Topic = {
  id: 'g5-maps',
  name: ['नक्शे पर दिशा और दूरी', 'Directions and distances on maps'],
  rule: [
    'उत्तर से घड़ी की सुई की दिशा में घूमने पर मुख्य दिशाएँ इस क्रम में आती हैं: उत्तर, पूर्व, दक्षिण, पश्चिम। नक्शे का पैमाना बताता है कि एक खाना कितनी दूरी दिखाता है।',
    'Clockwise from north, the main directions are north, east, south and west. The key of a map tells what distance one square stands for.',
  ],
  tip: ['रास्ते के सभी हिस्सों की लंबाई जोड़ें।', 'Add all the parts of the route.'],
  // Covers two skills under one topic: compass turns, left to turnQuestion, and route lengths,
  // worked out below.
  make(r) {
    // A draw of 1 switches to the direction question and returns early, so the map numbers are
    // drawn only after a 0.
    if (r(0, 1)) return turnQuestion(r)
    const scale = r(2, 8)
    // At least 2, so the fixed plural "squares" is right in the English text and its Hindi
    // counterpart needs no singular form.
    const east = r(2, 6)
    // May be 1, which is why the Hindi text goes through counted with a singular and a plural
    // form, while the English text says just the number and "north".
    const north = r(1, 6)
    const squares = east + north
    // Squares are added before scaling, in the order the solution shows: 3 east and 2 north at 4 m
    // a square give 5 squares and 20 m.
    const length = squares * scale
    return nquiz(
      [
        `नक्शे पर हर खाने की भुजा ${scale} मीटर की दूरी दिखाती है। एक रास्ता ${east} खाने पूर्व की ओर और फिर ${counted(north, 'खाना', 'खाने')} उत्तर की ओर जाता है। रास्ता कितना लंबा है?`,
        `On a map, each side of a grid square stands for ${scale} m. A route goes ${east} squares east and then ${north} north. How long is the route?`,
      ],
      length,
      [
        `रास्ता कुल ${east} + ${north} = ${squares} खाने लंबा है। ${squares} × ${scale} = ${length} मीटर।`,
        `The route is ${east} + ${north} = ${squares} squares long. So ${squares} × ${scale} = ${length} m.`,
      ],
      metres,
    )
  },
}
