/*
 * Makes further practice questions, with answers and worked steps, for three topics: views of a
 * solid, growing fractals and Roman numerals. The views combine a table of answers with a list of
 * everyday things, the numerals come from a fixed table, and the fractals read their numbers out
 * of the question at hand. The table at the end links each generator to its topic id. Texts are
 * pairs, Hindi first and English second.
 */
import { counted, type Pair } from '../../common/text'
import { byAnswer, type Concept, type Concepts } from '../kit/concepts/concept'

/**
 * The how sentence is used twice, in the question and again as a step of the solution. It must
 * therefore describe the picture without giving away its name.
 */
const seen: Readonly<Record<string, { name: Pair; how: Pair }>> = {
  'top view': {
    name: ['ऊपरी दृश्य', 'top view'],
    how: ['उसे ठीक ऊपर से नीचे की ओर देखा जाता है।', 'You look straight down at it from above.'],
  },
  'front view': {
    name: ['सामने का दृश्य', 'front view'],
    how: ['ठीक सामने खड़े होकर उसका सामने वाला फलक देखा जाता है।', 'You stand directly in front and look at its front face.'],
  },
  'side view': {
    name: ['बगल का दृश्य', 'side view'],
    how: ['उसकी दाईं ओर खड़े होकर दायाँ फलक देखा जाता है।', 'You stand to its right and look at its right side.'],
  },
  net: {
    name: ['जाल', 'net'],
    how: [
      'उसके कुछ किनारे काटकर सभी जुड़े हुए फलक एक तल में फैलाए जाते हैं।',
      'You cut some of its edges and unfold all its faces flat, still joined.',
    ],
  },
}

const things: readonly Pair[] = [
  ['जूतों का एक डिब्बा', 'a shoe box'],
  ['एक खिलौना घर', 'a toy house'],
  ['लकड़ी का एक संदूक', 'a wooden chest'],
  ['गत्ते का एक मॉडल', 'a cardboard model'],
  ['एक छोटा डिब्बा', 'a small box'],
  ['एक बड़ा डिब्बा', 'a large box'],
]

const views = byAnswer(seen, things, ({ name, how }, [hi, en]) => ({
  question: [
    `${hi} लें। ${how[0]} इससे जो चित्र बनता है, उसे क्या कहते हैं?`,
    `Take ${en}. ${how[1]} What is the resulting picture called?`,
  ],
  answer: name,
  steps: [
    [
      'पहले देखें कि केवल देखने की दिशा तय हुई है या फलक खोले गए हैं।',
      'First decide whether only the direction of looking was chosen, or the faces were unfolded.',
    ],
    how,
    [`ऐसे चित्र को ${name[0]} कहते हैं।`, `Such a picture is called a ${name[1]}.`],
  ],
}))

/**
 * The key is the number of pieces that replace one piece, and the value is the shape to start
 * from. A factor without an entry here yields no questions at all.
 */
const starts: Readonly<Record<number, Pair>> = {
  3: ['त्रिभुज', 'triangle'],
  4: ['रेखाखंड', 'line segment'],
  8: ['वर्ग', 'square'],
}

const fractal: Concept = (_, question) => {
  // The pattern matches the English wording, so a change to that sentence has to be made here as
  // well. The s flag lets the gap between the two numbers span line breaks. Without a match the
  // empty array leaves both values undefined, Number turns them into NaN, the lookup in starts
  // finds nothing and the result is an empty list.
  const [, pieces, own] = /replace each piece by (\d+) smaller pieces.*after (\d+) stages/s.exec(question) ?? []
  const factor = Number(pieces)
  const start = starts[factor]
  if (!start) return []
  // The stage count of the question itself is left out, so the pupil does not get the same task
  // again.
  return [1, 2, 3, 4, 5, 6, 7]
    .filter(stages => stages !== Number(own))
    .map(stages => {
      const total = factor ** stages
      // One more entry than there are stages, because the single piece at the start counts as
      // stage 0. Factor 4 with 3 stages gives 1 → 4 → 16 → 64, and the last number equals total.
      const counts = Array.from({ length: stages + 1 }, (_, stage) => factor ** stage).join(' → ')
      return {
        question: [
          `एक ${start[0]} से शुरू करें। हर चरण में हर टुकड़े की जगह ${factor} छोटे टुकड़े आते हैं। ${counted(stages, 'चरण', 'चरणों')} के बाद कितने टुकड़े होंगे?`,
          `Start with one ${start[1]}. At every stage each piece is replaced by ${factor} smaller pieces. How many pieces are there after ${counted(stages, 'stage', 'stages')}?`,
        ],
        answer: total,
        steps: [
          [
            `शुरू में 1 टुकड़ा है। हर चरण में टुकड़ों की संख्या ${factor} गुनी हो जाती है।`,
            `At the start there is 1 piece. Every stage multiplies the number of pieces by ${factor}.`,
          ],
          counts,
          [`इसलिए कुल ${factor}^${stages}=${total} टुकड़े हैं।`, `So there are ${factor}^${stages}=${total} pieces.`],
        ],
      }
    })
}

/**
 * Each row holds the tens part with its value and the ones part with its value. The answer is
 * their sum, so LIX is 50 + 9 = 59.
 */
const numerals = [
  ['L', 50, 'IV', 4],
  ['L', 50, 'IX', 9],
  ['LX', 60, 'IV', 4],
  ['LX', 60, 'IX', 9],
  ['LXX', 70, 'IV', 4],
  ['LXX', 70, 'IX', 9],
] as const

const roman: Concept = () =>
  numerals.map(([tens, value, ones, unit]) => {
    const subtracted = unit === 4 ? '5−1=4' : '10−1=9'
    return {
      question: [
        `रोमन अंकों में लिखी संख्या ${tens}${ones} का मान क्या है?`,
        `Which decimal number does the Roman numeral ${tens}${ones} represent?`,
      ],
      answer: value + unit,
      steps: [
        [
          `पहला भाग ${tens} है। L=50 और X=10 होता है, इसलिए उसका मान ${value} है।`,
          `The first part is ${tens}. With L=50 and X=10 its value is ${value}.`,
        ],
        [
          `दूसरे भाग ${ones} में I बड़े चिह्न से पहले है, इसलिए घटता है: ${subtracted}।`,
          `In the second part, ${ones}, the I stands before a larger symbol, so it is subtracted: ${subtracted}.`,
        ],
        [`दोनों भाग जोड़ें: ${value}+${unit}=${value + unit}।`, `Add both parts: ${value}+${unit}=${value + unit}.`],
      ],
    }
  })

export const concepts: Concepts = {
  'n8-views': views,
  'n8-fractal': fractal,
  'n8-roman': roman,
}
