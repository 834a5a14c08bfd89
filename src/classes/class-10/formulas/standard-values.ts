/*
 * Builds one collection per trigonometric ratio from small lookup tables instead of writing each
 * row out. The ratio picks a list of values and a defining formula, and the position of an angle
 * picks the value and the reason. Everything is computed once when the module loads, so the
 * constants have to stand before the code that uses them.
 */
import { type Pair, say, type Text } from '../../../common/text'
import type { Collection, Row } from '../../kit/formulas'

// The six trigonometric ratios at 0°, 30°, 45°, 60° and 90°, each with the reason for its value.

const undefinedValue: Pair = ['अपरिभाषित', 'undefined']

/**
 * Sets the order of the generated collections and is also the source of the Ratio type, so a name
 * added here must get an entry in both records.
 */
const ratios = ['sin', 'cos', 'tan', 'cot', 'sec', 'cosec'] as const
type Ratio = (typeof ratios)[number]

/**
 * Entries are matched to angles by position alone: index 1 is 30°, so cosec has '2' there.
 */
const values: Record<Ratio, readonly Text[]> = {
  sin: ['0', '1/2', '1/√2', '√3/2', '1'],
  cos: ['1', '√3/2', '1/√2', '1/2', '0'],
  tan: ['0', '1/√3', '1', '√3', undefinedValue],
  cot: [undefinedValue, '√3', '1', '1/√3', '0'],
  sec: ['1', '2/√3', '√2', '2', undefinedValue],
  cosec: [undefinedValue, '2', '√2', '2/√3', '1'],
}

const methods: Record<Ratio, Text> = {
  sin: ['लंब/कर्ण', 'opposite/hypotenuse'],
  cos: ['आधार/कर्ण', 'adjacent/hypotenuse'],
  tan: 'sin θ/cos θ',
  cot: 'cos θ/sin θ',
  sec: '1/cos θ',
  cosec: '1/sin θ',
}

const onUnitCircle = (angle: string, point: string): Pair => [
  `${angle} पर इकाई वृत्त का बिंदु (cos θ, sin θ) = ${point} है।`,
  `At ${angle} the point (cos θ, sin θ) of the unit circle is ${point}.`,
]
/**
 * Serves 30° and 60° alike, since the two angles lie in the same triangle.
 */
const halfTriangle: Pair = [
  'समकोण त्रिभुज में लंब और आधार 1 और √3 हों, तो कर्ण 2 होता है। 1 के सामने का कोण 30° और √3 के सामने का कोण 60° है।',
  'In a right triangle with legs of 1 and √3 the hypotenuse is 2. The angle opposite 1 is 30° and the angle opposite √3 is 60°.',
]
const angles: readonly { angle: string; reason: Pair }[] = [
  { angle: '0°', reason: onUnitCircle('0°', '(1, 0)') },
  { angle: '30°', reason: halfTriangle },
  {
    angle: '45°',
    reason: [
      'समद्विबाहु समकोण त्रिभुज में लंब और आधार 1 हों, तो कर्ण √2 होता है।',
      'In an isosceles right triangle with legs of 1 the hypotenuse is √2.',
    ],
  },
  { angle: '60°', reason: halfTriangle },
  { angle: '90°', reason: onUnitCircle('90°', '(0, 1)') },
]

function example(ratio: Ratio, place: number): Pair {
  const { angle, reason } = angles[place]
  const method = say(methods[ratio], 'en')
  const value = values[ratio][place]
  if (ratio === 'sin' || ratio === 'cos')
    return [`${reason[0]} इसलिए ${ratio} ${angle} = ${value}।`, `${reason[1]} So ${ratio} ${angle} = ${value}.`]
  // Compares by reference, so the table has to use the shared constant; a retyped pair with the
  // same words would not match.
  if (value === undefinedValue)
    return [
      `${angle} पर ${method} का हर शून्य है, इसलिए ${ratio} ${angle} अपरिभाषित है।`,
      `At ${angle} the denominator of ${method} is zero, so ${ratio} ${angle} is undefined.`,
    ]
  // Finds the needed values by searching the formula text. For tan 30° both names match, giving
  // 1/2 and √3/2; for sec only cos does. The names come out with sin first, even for cot.
  const known = (['sin', 'cos'] as const)
    .filter(each => method.includes(each))
    .map(each => `${each} ${angle} = ${values[each][place]}`)
  return [
    `${method} में ${known.join(' और ')} रखने पर ${ratio} ${angle} = ${value} मिलता है।`,
    `Putting ${known.join(' and ')} into ${method} gives ${ratio} ${angle} = ${value}.`,
  ]
}

/** The values of the six trigonometric ratios at the five standard angles. */
export const standardValues: readonly Collection[] = ratios.map(ratio => ({
  slug: `standard-${ratio}`,
  chapter: 8,
  name: [`${ratio} के मान`, `Values of ${ratio}`],
  rule: [
    `${ratio} θ = ${say(methods[ratio], 'hi')}। 0°, 30°, 45°, 60° और 90° पर इसके मान पहचानें।`,
    `${ratio} θ = ${say(methods[ratio], 'en')}. Find its values at 0°, 30°, 45°, 60° and 90°.`,
  ],
  tip: [
    'जहाँ किसी अनुपात का हर शून्य हो जाता है, वहाँ वह अनुपात अपरिभाषित होता है।',
    'Where the denominator of a ratio is zero, it has no value.',
  ],
  rows: angles.map(({ angle }, place): Row => [`${ratio} ${angle}`, values[ratio][place], example(ratio, place)]),
}))
