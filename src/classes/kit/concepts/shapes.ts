import type { Pair } from '../../../common/text'
import { flatNames } from '../names'
import { byAnswer, told } from './concept'

const [circle, triangle, square, rectangle] = flatNames

const flat: Readonly<Record<string, { name: Pair; clue: Pair; check: Pair }>> = {
  triangle: {
    name: triangle,
    clue: ['उसमें तीन सीधी भुजाएँ और तीन कोने हैं।', 'It has three straight sides and three corners.'],
    check: ['सीधी भुजाएँ गिनें: वे 3 हैं।', 'Count the straight sides: there are 3.'],
  },
  square: {
    name: square,
    clue: ['उसमें चार बराबर भुजाएँ और चार समकोण हैं।', 'It has four equal sides and four right angles.'],
    check: ['चारों भुजाएँ बराबर हैं और हर कोना समकोण है।', 'All four sides are equal, and every corner is a right angle.'],
  },
  circle: {
    name: circle,
    clue: ['उसका किनारा पूरा गोल है और उसमें कोई कोना नहीं है।', 'Its edge is completely round, and it has no corners.'],
    check: [
      'किनारे पर उँगली फेरें: न कोई सीधी भुजा मिलती है, न कोई कोना।',
      'Run a finger along the edge: you find no straight side and no corner.',
    ],
  },
  rectangle: {
    name: rectangle,
    clue: [
      'उसमें चार समकोण हैं और उसकी लंबाई चौड़ाई से ज़्यादा है।',
      'It has four right angles, and its length is greater than its width.',
    ],
    check: [
      'चारों कोने समकोण हैं। आमने-सामने की भुजाएँ बराबर हैं, पर पास-पास की भुजाएँ बराबर नहीं हैं।',
      'All four corners are right angles. Opposite sides match, but sides next to each other differ.',
    ],
  },
}

/** Things to cut, stick and print on. */
const things: readonly Pair[] = [
  ['कागज़ की सजावट', 'paper decoration'],
  ['नाम की पर्ची', 'name label'],
  ['दीवार की टाइल', 'wall tile'],
  ['रंगीन कार्ड', 'coloured card'],
  ['कपड़े की कतरन', 'fabric patch'],
  ['लकड़ी की तख़्ती', 'wooden board'],
]

const therefore = ([hi, en]: Pair): Pair => [`ये बातें ${hi} की पहचान हैं।`, `This is how you know a ${en}.`]

export const flatShapes = byAnswer(flat, things, ({ name, clue, check }, [hi, en]) => ({
  question: told([`एक ${hi} देखें।`, `Look at a ${en}.`], clue, [
    'उसकी आकृति का सबसे सटीक नाम क्या है?',
    'What is the most precise name of its shape?',
  ]),
  answer: name,
  steps: [['पहले भुजाएँ और कोने देखें।', 'First look at the sides and corners.'], check, therefore(name)],
}))

/** The same shapes, printed with a stamp. */
export const prints = byAnswer(flat, things, ({ name, clue, check }, [hi, en]) => ({
  question: told(['एक मुहर का निचला फलक सपाट है।', 'A stamp has a flat face.'], clue, [
    `आप उससे ${hi} पर छापते हैं। छाप की आकृति का सबसे सटीक नाम क्या है?`,
    `You print with it on a ${en}. What is the most precise name of the print's shape?`,
  ]),
  answer: name,
  steps: [
    [
      'वह सपाट फलक देखें, जो कागज़ को छूता है। छाप उसी के किनारे जैसी बनती है।',
      'Look at the flat face that touches the paper. Its outline makes the print.',
    ],
    check,
    therefore(name),
  ],
}))

type Solid = { name: Pair; clue: Pair; like: Pair }
const solids: Readonly<Record<string, Solid>> = {
  sphere: {
    name: ['गोला', 'sphere'],
    clue: [
      'उसकी पूरी सतह मुड़ी हुई है। उसमें न किनारे हैं, न शीर्ष और न सपाट फलक।',
      'Its entire surface is curved, without edges, vertices or flat faces.',
    ],
    like: ['गेंद', 'a ball'],
  },
  cube: {
    name: ['घन', 'cube'],
    clue: [
      'उसमें 6 बराबर वर्गाकार फलक, 12 बराबर किनारे और 8 शीर्ष हैं।',
      'It has 6 equal square faces, 12 equal edges and 8 vertices.',
    ],
    like: ['लूडो का पासा', 'a die'],
  },
  cylinder: {
    name: ['बेलन', 'cylinder'],
    clue: [
      'उसके दो बराबर गोल सपाट सिरे एक मुड़ी हुई सतह से जुड़े हैं।',
      'Its two equal circular flat ends are joined by a curved surface.',
    ],
    like: ['सीधा गोल डिब्बा', 'a straight round can'],
  },
  cone: {
    name: ['शंकु', 'cone'],
    clue: [
      'उसका एक गोल आधार है और मुड़ी हुई सतह एक नोक पर मिलती है।',
      'It has one circular base, and its curved surface meets at one tip.',
    ],
    like: ['जोकर की टोपी', 'a cone-shaped hat'],
  },
}

const colours: readonly Pair[] = [
  ['लाल', 'red'],
  ['नीले', 'blue'],
  ['हरे', 'green'],
  ['पीले', 'yellow'],
  ['सफ़ेद', 'white'],
  ['बैंगनी', 'purple'],
]

export const solidModels = byAnswer(solids, colours, ({ name, clue, like }, [hi, en]) => ({
  question: told([`${hi} रंग के एक ठोस को देखें।`, `Examine a ${en} model of a solid.`], clue, [
    'इस ठोस को क्या कहते हैं?',
    'What is this solid called?',
  ]),
  answer: name,
  steps: [
    ['सपाट फलक, मुड़ी हुई सतह और शीर्ष ढूँढें।', 'Look for flat faces, curved surfaces and vertices.'],
    clue,
    [
      `ठोस का आकार ऐसा है: ${like[0]}। इसलिए यह ${name[0]} है। रंग से आकार नहीं बदलता।`,
      `Think of ${like[1]}: it has this shape. So the solid is a ${name[1]}. The colour does not change the shape.`,
    ],
  ],
}))

type Symmetric = { shape: Pair; lines: Pair }
const symmetric: Readonly<Record<string, Symmetric>> = {
  4: {
    shape: ['वर्ग', 'A square'],
    lines: [
      'दो रेखाएँ आमने-सामने की भुजाओं के मध्यबिंदुओं को जोड़ती हैं। बाकी दो विकर्ण हैं।',
      'Two lines join the midpoints of opposite sides. The other two are the diagonals.',
    ],
  },
  3: {
    shape: ['समबाहु त्रिभुज', 'An equilateral triangle'],
    lines: [
      'हर शीर्ष से सामने की भुजा के मध्यबिंदु तक एक रेखा जाती है।',
      'One line goes from each vertex to the midpoint of the opposite side.',
    ],
  },
  2: {
    shape: ['वर्ग से भिन्न आयत', 'A non-square rectangle'],
    lines: [
      'केंद्र से होकर भुजाओं के समांतर दो रेखाएँ जाती हैं। विकर्णों पर मोड़ने से हिस्से नहीं मिलते।',
      'Two lines run through the centre, parallel to the sides. Folding along a diagonal does not match the halves.',
    ],
  },
  0: {
    shape: ['विषमबाहु त्रिभुज', 'A scalene triangle'],
    lines: [
      'तीनों भुजाएँ अलग हैं, इसलिए कहीं से भी मोड़ने पर दोनों हिस्से नहीं मिलते।',
      'All three sides differ, so no fold makes the two halves match.',
    ],
  },
  6: {
    shape: ['सम षट्भुज', 'A regular hexagon'],
    lines: [
      'तीन रेखाएँ आमने-सामने के शीर्षों को और तीन रेखाएँ आमने-सामने की भुजाओं के मध्यबिंदुओं को जोड़ती हैं।',
      'Three lines join opposite vertices, and three join the midpoints of opposite sides.',
    ],
  },
}

const tilts = [15, 30, 45, 60, 75, 90]

/** Shapes lie askew, which changes nothing about their symmetry. */
export const linesOfSymmetry = byAnswer(symmetric, tilts, ({ shape, lines }, tilt, answer) => ({
  question: [
    `कागज़ से काटे गए ${shape[0]} को ${tilt}° घुमाया गया। अब उसकी कितनी सममिति रेखाएँ हैं?`,
    `${shape[1]} is cut from paper and turned through ${tilt}°. How many lines of symmetry does it have now?`,
  ],
  answer,
  steps: [
    [
      'घुमाने से भुजाओं की लंबाई और कोण नहीं बदलते।',
      'Turning the shape changes neither the lengths of its sides nor its angles.',
    ],
    lines,
    [
      `जिन रेखाओं पर मोड़ने से दोनों हिस्से मिलते हैं, उनकी संख्या ${answer} है।`,
      `The number of lines along which its two halves match is ${answer}.`,
    ],
  ],
}))
