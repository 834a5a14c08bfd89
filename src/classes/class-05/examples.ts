/*
 * Supplies worked examples for class 5 topics, looked up by topic id. The quadrilateral examples
 * combine a table of shapes with a shared set of measures, so the numbers vary while the name and
 * the reason stay fixed. The rotation examples depend on the question being asked: its last words
 * choose the shape, and an unknown shape yields no examples. Symmetry lines and turns come
 * ready-made from the shared kit.
 */
import type { Pair } from '../../common/text'
import { byAnswer, type Concept, type Concepts, six, told } from '../kit/concepts/concept'
import { linesOfSymmetry } from '../kit/concepts/shapes'
import { turns } from '../kit/concepts/turns'

type Measures = { a: number; b: number; angle: number }
/**
 * The clues rely on these numbers: b stays 3 above a, so the two lengths are never equal, and the
 * angle climbs from 50 in steps of 5, reaching 90 only at place 8, beyond the six used.
 */
const measures = six((place): Measures => ({ a: place + 4, b: place + 7, angle: 50 + 5 * place }))

/**
 * A clue must settle the most precise name by itself, and its reason is fixed text that has to
 * hold for every set of measures.
 */
const quadrilaterals: Readonly<Record<string, { name: Pair; clue(given: Measures): Pair; reason: Pair }>> = {
  square: {
    name: ['वर्ग', 'square'],
    clue: ({ a }) => [
      `एक चतुर्भुज की चारों भुजाएँ ${a} सेमी लंबी हैं और चारों कोण 90° के हैं।`,
      `All four sides of a quadrilateral are ${a} cm long, and all four angles are 90°.`,
    ],
    reason: ['चार बराबर भुजाएँ और चार समकोण वर्ग की पहचान हैं।', 'Four equal sides and four right angles define a square.'],
  },
  rectangle: {
    name: ['आयत', 'rectangle'],
    // Naming two unequal sides rules out the square, which also has four right angles.
    clue: ({ a, b }) => [
      `एक चतुर्भुज के चारों कोण 90° के हैं। उसकी पास-पास की भुजाएँ ${a} सेमी और ${b} सेमी लंबी हैं।`,
      `All four angles of a quadrilateral are 90°. Two sides next to each other are ${a} cm and ${b} cm long.`,
    ],
    reason: [
      'चार समकोण आयत की पहचान हैं। पास-पास की भुजाएँ बराबर नहीं हैं, इसलिए यह वर्ग नहीं है।',
      'Four right angles define a rectangle. Sides next to each other differ, so it is not a square.',
    ],
  },
  rhombus: {
    name: ['समचतुर्भुज', 'rhombus'],
    // The one angle, which is not 90°, is what separates this shape from the square.
    clue: ({ a, angle }) => [
      `एक चतुर्भुज की चारों भुजाएँ ${a} सेमी लंबी हैं और उसका एक कोण ${angle}° का है।`,
      `All four sides of a quadrilateral are ${a} cm long, and one of its angles is ${angle}°.`,
    ],
    reason: [
      'चार बराबर भुजाएँ समचतुर्भुज की पहचान हैं। कोण 90° का नहीं है, इसलिए यह वर्ग नहीं है।',
      'Four equal sides define a rhombus. The angle is not 90°, so it is not a square.',
    ],
  },
  kite: {
    name: ['पतंगाकार चतुर्भुज', 'kite'],
    // The order a, a, b, b puts equal sides next to each other; a, b, a, b would describe a
    // parallelogram. "Convex" is needed because a dart can have the same four sides.
    clue: ({ a, b }) => [
      `एक उत्तल चतुर्भुज की भुजाएँ क्रम से ${a}, ${a}, ${b} और ${b} सेमी लंबी हैं।`,
      `The sides of a convex quadrilateral, in order, are ${a}, ${a}, ${b} and ${b} cm long.`,
    ],
    reason: [
      'पास-पास की बराबर भुजाओं के दो अलग जोड़े पतंगाकार चतुर्भुज की पहचान हैं।',
      'Two separate pairs of equal sides next to each other define a kite.',
    ],
  },
}

const quadrilateral = byAnswer(quadrilaterals, measures, ({ name, clue, reason }, given) => ({
  question: told(clue(given), ['उसका सबसे सटीक नाम क्या है?', 'What is its most precise name?']),
  answer: name,
  steps: [
    ['पहले देखें कि कौन-सी भुजाएँ बराबर हैं, फिर कोण देखें।', 'First see which sides are equal, and then look at the angles.'],
    reason,
    [`इसलिए इसका सबसे सटीक नाम ${name[0]} है।`, `So its most precise name is ${name[1]}.`],
  ],
}))

/**
 * The number counts how often the shape matches itself in a full turn, not its sides: the
 * non-square rectangle has 2. Each count divides 360, so the angles come out whole, such as 360 /
 * 5 = 72.
 */
const shapes = [
  ['समबाहु त्रिभुज', 'equilateral triangle', 3],
  ['वर्ग', 'square', 4],
  ['सम षट्भुज', 'regular hexagon', 6],
  ['सम अष्टभुज', 'regular octagon', 8],
  ['वर्ग से भिन्न आयत', 'non-square rectangle', 2],
  ['सम पंचभुज', 'regular pentagon', 5],
] as const

/**
 * The match needs the English shape name right before the closing question mark, so a question
 * that ends otherwise gets an empty list.
 */
const rotation: Concept = (_, question) => {
  const shape = shapes.find(([, en]) => question.endsWith(`${en}?`))
  if (!shape) return []
  const [hi, en, matches] = shape
  const answer = `${360 / matches}°`
  return six(place => {
    // Only the tilt differs between the examples. The answer is worked out once, outside the loop,
    // because tilting a shape leaves its symmetry unchanged.
    const tilt = 15 + 10 * place
    return {
      question: [
        `बिना निशान वाला एक ${hi} ${tilt}° झुका हुआ रखा है। उसे केंद्र पर कम से कम कितने डिग्री घुमाने पर वह फिर ऐसा ही दिखेगा?`,
        `An unmarked ${en} lies at a tilt of ${tilt}°. What is the smallest positive rotation about its centre that makes it look the same again?`,
      ],
      answer,
      steps: [
        ['झुकाव से आकृति की घूर्णन सममिति नहीं बदलती।', 'The tilt does not change its rotational symmetry.'],
        [
          `360° के पूरे चक्कर में यह आकृति बराबर अंतर पर ${matches} बार ऐसी ही दिखती है।`,
          `In a full turn of 360° it looks the same ${matches} times, at equal steps.`,
        ],
        [`सबसे छोटा कोण 360°÷${matches}=${answer} है।`, `The smallest angle is 360°÷${matches}=${answer}.`],
      ],
    }
  })
}

export const concepts: Concepts = {
  'g5-reflection': linesOfSymmetry,
  'g5-quadrilateral': quadrilateral,
  'g5-maps': turns,
  'g5-rotation': rotation,
}
