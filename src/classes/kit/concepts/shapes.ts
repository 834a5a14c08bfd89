/*
 * Supplies worked examples for questions about flat shapes, solids and lines of symmetry. Each
 * exported concept joins a table keyed by the answer with a list of six situations through
 * `byAnswer`. That function looks up the row whose key equals the answer exactly and makes one
 * example for each situation, or returns an empty list if no key fits. The row holds the facts
 * that stay the same, and the situation changes only the setting, so all six examples of a row
 * share one answer.
 */
import type { Pair } from '../../../common/text'
import { flatNames } from '../names'
import { byAnswer, told } from './concept'

/**
 * The names are taken by position. If `flatNames` were reordered, a shape's clue would stand
 * beside another shape's name, and the example would give a wrong answer.
 */
const [circle, triangle, square, rectangle] = flatNames

/**
 * The keys are compared with the English answer in small letters, so they must be spelled exactly
 * like it. Each clue has to settle the name by itself, since the question says nothing else about
 * the shape. That is why the rectangle's clue makes its length greater than its width: without
 * this a square would fit too.
 */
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

/**
 * The English sentence supplies the article "a", so the names must come without one.
 */
const therefore = ([hi, en]: Pair): Pair => [
  `इन बातों से पता चलता है कि यह ${hi} है।`,
  `These facts tell you that it is a ${en}.`,
]

/**
 * For "square" and the wall tile the question reads: "Look at a wall tile. It has four equal sides
 * and four right angles. What is the most precise name of its shape?" It asks for the most precise
 * name because a square is also a rectangle.
 */
export const flatShapes = byAnswer(flat, things, ({ name, clue, check }, [hi, en]) => ({
  question: told([`${hi} देखें।`, `Look at a ${en}.`], clue, [
    'उसकी आकृति का सबसे सटीक नाम क्या है?',
    'What is the most precise name of its shape?',
  ]),
  answer: name,
  steps: [['पहले भुजाएँ और कोने देखें।', 'First look at the sides and corners.'], check, therefore(name)],
}))

/** The same shapes, printed with a stamp. */
export const prints = byAnswer(flat, things, ({ name, clue, check }, [hi, en]) => ({
  question: told(['एक मुहर का निचला फलक चपटा है।', 'A stamp has a flat face.'], clue, [
    `आप उससे ${hi} पर छापते हैं। छाप की आकृति का सबसे सटीक नाम क्या है?`,
    `You print with it on a ${en}. What is the most precise name of the print's shape?`,
  ]),
  answer: name,
  steps: [
    [
      'वह चपटा फलक देखें, जिससे छपाई होती है। छाप की आकृति वही होती है।',
      'Look at the flat face that does the printing. Its outline makes the print.',
    ],
    check,
    therefore(name),
  ],
}))

/**
 * `name` has no article, because the last step writes "a" before it, but the English half of
 * `like` brings its own. The Hindi half of `like` stands before "जैसा" and needs the form that
 * fits there, such as "पासे" and not "पासा".
 */
type Solid = { name: Pair; clue: Pair; like: Pair }
/**
 * Each clue is used twice, in the question and again as the second step, so it must describe the
 * solid without naming it.
 */
const solids: Readonly<Record<string, Solid>> = {
  sphere: {
    name: ['गोला', 'sphere'],
    clue: [
      'उसकी पूरी सतह वक्र है। उसमें न किनारे हैं, न कोने और न चपटे फलक।',
      'Its entire surface is curved, without edges, corners or flat faces.',
    ],
    like: ['गेंद', 'a ball'],
  },
  cube: {
    name: ['घन', 'cube'],
    clue: [
      'उसमें 6 बराबर वर्गाकार फलक, 12 बराबर किनारे और 8 कोने हैं।',
      'It has 6 equal square faces, 12 equal edges and 8 corners.',
    ],
    like: ['लूडो के पासे', 'a die'],
  },
  cylinder: {
    name: ['बेलन', 'cylinder'],
    clue: [
      'उसके दो बराबर, गोल और चपटे सिरे एक वक्र सतह से जुड़े हैं।',
      'Its two equal circular flat ends are joined by a curved surface.',
    ],
    like: ['सीधे गोल डिब्बे', 'a straight round can'],
  },
  cone: {
    name: ['शंकु', 'cone'],
    clue: [
      'उसका एक गोल आधार है और उसकी वक्र सतह ऊपर जाकर एक नोक बनाती है।',
      'It has one circular base, and its curved surface meets at one tip.',
    ],
    like: ['जोकर की टोपी', "a clown's hat"],
  },
}

/**
 * The Hindi words stand before "रंग का" and take the form for that place, "नीले" and not "नीला".
 * The English ones follow "a", so a colour that begins with a vowel would not fit.
 */
const colours: readonly Pair[] = [
  ['लाल', 'red'],
  ['नीले', 'blue'],
  ['हरे', 'green'],
  ['पीले', 'yellow'],
  ['सफ़ेद', 'white'],
  ['बैंगनी', 'purple'],
]

/**
 * The six examples of a solid differ only in colour, and the last step tells the pupil that this
 * does not matter.
 */
export const solidModels = byAnswer(solids, colours, ({ name, clue, like }, [hi, en]) => ({
  question: told([`${hi} रंग का एक ठोस देखें।`, `Look at a ${en} model of a solid.`], clue, [
    'इस ठोस को क्या कहते हैं?',
    'What is this solid called?',
  ]),
  answer: name,
  steps: [
    ['चपटे फलक, वक्र सतहें और कोने ढूँढें।', 'Look for flat faces, curved surfaces and corners.'],
    clue,
    [
      `ठोस का आकार ${like[0]} जैसा है, इसलिए यह ${name[0]} है। रंग से आकार नहीं बदलता।`,
      `The solid is shaped like ${like[1]}, so it is a ${name[1]}. The colour does not change the shape.`,
    ],
  ],
}))

/**
 * The English half of `shape` opens a sentence, so it carries a capital letter and its article.
 */
type Symmetric = { shape: Pair; lines: Pair }
/**
 * Here the key is the number of lines, not a name. JavaScript keeps such keys as strings, so they
 * match an answer like "4". Whatever shape was asked about, an answer of 4 leads to examples with
 * a square. The lines described in a row must add up to its key, as 3 + 3 do for the hexagon; an
 * answer such as "1" gets no examples.
 */
const symmetric: Readonly<Record<string, Symmetric>> = {
  4: {
    shape: ['वर्ग', 'A square'],
    lines: [
      'दो रेखाएँ आमने-सामने की भुजाओं के मध्य-बिंदुओं को मिलाती हैं। बाकी दो विकर्ण हैं।',
      'Two lines join the midpoints of opposite sides. The other two are the diagonals.',
    ],
  },
  3: {
    shape: ['समबाहु त्रिभुज', 'An equilateral triangle'],
    lines: [
      'हर कोने से सामने की भुजा के मध्य-बिंदु तक एक रेखा जाती है।',
      'One line goes from each corner to the midpoint of the opposite side.',
    ],
  },
  2: {
    shape: ['वर्ग से भिन्न आयत', 'A non-square rectangle'],
    lines: [
      'बीच से भुजाओं के समांतर दो रेखाएँ जाती हैं। विकर्ण पर मोड़ने से दोनों भाग एक-दूसरे को पूरा नहीं ढकते।',
      'Two lines run through the centre, parallel to the sides. If you fold along a diagonal, the halves do not match.',
    ],
  },
  0: {
    shape: ['विषमबाहु त्रिभुज', 'A scalene triangle'],
    lines: [
      'तीनों भुजाओं की लंबाई अलग-अलग है, इसलिए कहीं से भी मोड़ने पर दोनों भाग एक-दूसरे को पूरा नहीं ढकते।',
      'All three sides differ in length, so no fold makes the two halves match.',
    ],
  },
  6: {
    shape: ['सम षट्भुज', 'A regular hexagon'],
    lines: [
      'तीन रेखाएँ आमने-सामने के कोनों को और तीन रेखाएँ आमने-सामने की भुजाओं के मध्य-बिंदुओं को मिलाती हैं।',
      'Three lines join opposite corners, and three join the midpoints of opposite sides.',
    ],
  },
}

/**
 * Degrees, used only in the wording: the number of lines comes from the answer and is never worked
 * out from the tilt.
 */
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
      'घुमाने से भुजाओं की लंबाई और कोण नहीं बदलते, इसलिए सममिति रेखाएँ भी उतनी ही रहती हैं।',
      'Turning changes neither the sides nor the angles, so the shape keeps all its lines of symmetry.',
    ],
    lines,
    [
      `जिन रेखाओं पर मोड़ने से दोनों भाग एक-दूसरे को पूरा ढकते हैं, उनकी संख्या ${answer} है।`,
      `So the number of lines along which the two halves match is ${answer}.`,
    ],
  ],
}))
