/*
 * Makes exercises about solids, quarter-turns, circles and lines of symmetry, each in Hindi and
 * English. A generator draws its values first and then writes question, answer and working from
 * those same values, so the two languages cannot drift apart. Questions answered by a name go to
 * identify or quiz with the list of names, and those answered by a number go to nquiz. Nothing is
 * kept between calls; the tables are only read.
 */
import { pick, type RandomInt } from '../../common/random'
import type { Pair } from '../../common/text'
import { type Identified, identify, nquiz, quiz } from './frames/junior'
import { directional, solidNames } from './names'
import type { Exercise } from './topic'
import { centimetres } from './units'

// Questions about shapes that several classes ask.

const [sphere, cube, cylinder, cone] = solidNames

/**
 * Each entry holds the question, the answer and the reason. The answers are the very pairs of
 * solidNames, taken from it by position, so a new order in that list would put wrong names here
 * without any type error. The cube is the answer of two entries.
 */
const solidQuestions: readonly Identified[] = [
  [
    ['कौन-सा ठोस गेंद जैसा है, जिसमें न कोई कोना है और न कोई किनारा?', 'Which ball-like solid is round and has no corners?'],
    sphere,
    ['गोले की पूरी सतह वक्र होती है और उसमें कोई कोना नहीं होता।', 'A sphere is curved all over and has no corner.'],
  ],
  [
    [
      'एक डिब्बे के सभी 6 फलक बराबर वर्ग हैं। यह कौन-सा ठोस है?',
      'All 6 faces of a box are squares of one size. Which solid is it?',
    ],
    cube,
    ['जिस ठोस के सभी 6 फलक बराबर वर्ग हों, वह घन है।', 'A solid with 6 equal squares as its faces is a cube.'],
  ],
  [
    [
      'किस ठोस के दोनों सिरे बराबर, गोल और चपटे होते हैं और उनके बीच की सतह वक्र होती है?',
      'Which solid has two equal round flat ends and a curved surface between them?',
    ],
    cylinder,
    [
      'बेलन के दो बराबर गोल सिरे और उनके बीच एक वक्र सतह होती है।',
      'A cylinder has two equal round ends and one curved surface.',
    ],
  ],
  [
    [
      'किस ठोस का आधार गोल होता है और वक्र सतह ऊपर जाकर एक नोक बनाती है?',
      'Which solid has a circular base and a curved surface that meets at one tip?',
    ],
    cone,
    ['शंकु का एक गोल आधार और एक नोक होती है।', 'A cone has one circular base and one tip.'],
  ],
  [
    [
      'लूडो के पासे जैसे ठोस में 12 बराबर किनारे, 8 कोने और 6 वर्गाकार फलक होते हैं। यह कौन-सा ठोस है?',
      'A solid like a ludo die has 12 equal edges, 8 corners and 6 square faces. Which solid is it?',
    ],
    cube,
    ['बराबर किनारे और 6 वर्गाकार फलक घन की पहचान हैं।', 'Equal edges and 6 square faces make a cube.'],
  ],
]

/** Names a solid from its faces, corners and surfaces. */
export const solids = (r: RandomInt): Exercise => identify(r, solidNames, solidQuestions)

/** Turns on the spot by quarters. */
export function turnQuestion(r: RandomInt): Exercise {
  const start = r(0, 3)
  // One to three quarters, never four: a full turn would lead back to the start and make the
  // answer the direction already named in the question.
  const quarters = r(1, 3)
  const right = r(0, 1) === 1
  // The place in directional after some quarter-turns. A left turn is counted as 4 − turns to the
  // right, because start − turns could fall below zero and % would then give a negative index.
  // From north (0), one quarter to the left gives (0 + 3) % 4 = 3, west. With no turns, the left
  // branch adds 4 and comes back to the start.
  const after = (turns: number) => directional[(start + (right ? turns : 4 - turns)) % 4]
  // One entry more than there are turns, since the route begins with the starting direction: two
  // quarters to the left from east give east → north → west, so the arrows match the number of
  // turns.
  const route = Array.from({ length: quarters + 1 }, (_, turns) => after(turns))
  // This is the same object as the entry in directional, not a copy. The filter below compares by
  // identity, and so leaves exactly the three other directions as wrong choices.
  const answer = after(quarters)
  const [side, sideEn] = right ? ['दाईं', 'right'] : ['बाईं', 'left']
  return quiz(
    [
      `आपका मुँह ${directional[start][0]} की ओर है। ${side} ओर ${quarters} बार चौथाई चक्कर घूमें। अब आपका मुँह किस दिशा में है?`,
      `You are facing ${directional[start][1]}. Make ${quarters} quarter-turns to the ${sideEn}. Which direction are you facing now?`,
    ],
    answer,
    directional.filter(direction => direction !== answer),
    [
      `आप इस क्रम में घूमते हैं: ${route.map(([hi]) => hi).join(' → ')}। हर तीर एक चौथाई चक्कर है।`,
      `You turn like this: ${route.map(([, en]) => en).join(' → ')}. Each arrow is a quarter-turn.`,
    ],
  )
}

/** The diameter from the radius, or the other way round. */
export function circleDiameter(r: RandomInt): Exercise {
  // The radius is drawn and the diameter derived from it, whichever of the two is asked for. The
  // diameter is therefore even, and halving it gives a whole number: a radius of 7 makes the
  // questions 2 × 7 = 14 and 14 ÷ 2 = 7.
  const radius = r(2, 15)
  const diameter = 2 * radius
  // This draw only settles the direction: 1 gives the radius and asks for the diameter, 0 falls
  // through to the reverse question.
  if (r(0, 1))
    return nquiz(
      [
        `एक वृत्त की त्रिज्या ${radius} सेमी है। केंद्र से होकर जाने वाला उसका व्यास कितना लंबा है?`,
        `The radius of a circle is ${radius} cm. How long is its diameter through the centre?`,
      ],
      diameter,
      [
        `व्यास = 2 × त्रिज्या = 2 × ${radius} = ${diameter} सेमी।`,
        `Diameter = 2 × radius = 2 × ${radius} = ${diameter} cm.`,
      ],
      centimetres,
    )
  return nquiz(
    [
      `एक वृत्त का व्यास ${diameter} सेमी है। उसके केंद्र से किनारे तक की दूरी कितनी है?`,
      `The diameter of a circle is ${diameter} cm. How far is it from the centre to the edge?`,
    ],
    radius,
    [`त्रिज्या = व्यास ÷ 2 = ${diameter} ÷ 2 = ${radius} सेमी।`, `Radius = diameter ÷ 2 = ${diameter} ÷ 2 = ${radius} cm.`],
    centimetres,
  )
}

/** The Hindi names stand before "कितनी सममिति रेखाएँ". */
const symmetricShapes: readonly (readonly [name: Pair, lines: number, reason: Pair])[] = [
  [
    ['वर्ग की', 'square'],
    4,
    [
      'दोनों विकर्ण और आमने-सामने की भुजाओं के मध्य-बिंदुओं को मिलाने वाली दो रेखाएँ सममिति रेखाएँ हैं।',
      'Both diagonals and the two lines joining the midpoints of opposite sides are lines of symmetry.',
    ],
  ],
  [
    ['समबाहु त्रिभुज की', 'equilateral triangle'],
    3,
    [
      'हर कोने से सामने की भुजा के मध्य-बिंदु तक एक सममिति रेखा जाती है।',
      'One line of symmetry goes from each corner to the middle of the opposite side.',
    ],
  ],
  [
    ['जो आयत वर्ग नहीं है, उसकी', 'non-square rectangle'],
    2,
    [
      'बीच से भुजाओं के समांतर जाने वाली दो रेखाएँ सममिति रेखाएँ हैं।',
      'The two lines through the middle, parallel to the sides, are lines of symmetry.',
    ],
  ],
  [
    ['विषमबाहु त्रिभुज की', 'scalene triangle'],
    0,
    [
      'तीनों भुजाओं की लंबाई अलग-अलग है, इसलिए कहीं से भी मोड़ने पर दोनों भाग एक-दूसरे को पूरा नहीं ढकते।',
      'All three sides differ in length, so no fold makes the two halves match.',
    ],
  ],
  [
    ['सम षट्भुज की', 'regular hexagon'],
    6,
    [
      'तीन रेखाएँ आमने-सामने के कोनों को और तीन रेखाएँ आमने-सामने की भुजाओं के मध्य-बिंदुओं को मिलाती हैं।',
      'Three lines join opposite corners and three join the midpoints of opposite sides.',
    ],
  ],
]

/** Counts the lines of symmetry of a shape. */
export function lineSym(r: RandomInt): Exercise {
  // The reason must be a complete sentence in both languages, as the total is written straight
  // after it. The count may be 0, as for the scalene triangle, and is then the answer like any
  // other number. It has no unit, so nquiz gets none.
  const [[nameHi, nameEn], lines, [reasonHi, reasonEn]] = pick(r, symmetricShapes)
  return nquiz(
    [`${nameHi} कितनी सममिति रेखाएँ होती हैं?`, `For this shape, how many lines of symmetry are there: ${nameEn}?`],
    lines,
    [`${reasonHi} सममिति रेखाओं की कुल संख्या ${lines} है।`, `${reasonEn} The total number of lines is ${lines}.`],
  )
}
