import { type ChoiceValue, parse, type Scale, sameUnit, unitName } from './number-text'
import { answerPlace, type SamplePair } from './pair'
import {
  fixesDenominator,
  integerStep,
  is24Hour,
  isAboutTime,
  isDigit,
  isPartOfWhole,
  isProbability,
  labelledRange,
  placeStep,
  remainderDivisor,
} from './question-words'

/** The values that may stand beside an answer: equal steps over one denominator, within bounds. */
export type Grid = {
  /** Answer, step and bounds are counted in parts of the scale. */
  answer: bigint
  step: bigint
  bounds: Bounds
  scale: Scale
  /** How each language writes its numbers. */
  english: ChoiceValue
  hindi: ChoiceValue
}

type Bounds = { low?: bigint; high?: bigint }

/** The choices of the English question, its answer and the Hindi one. */
type Reading = { choices: ChoiceValue[]; english: ChoiceValue; hindi: ChoiceValue }

/** The grid of a question, or nothing when its choices are no numbers of one kind. */
export function gridOf(asked: string, pair: SamplePair): Grid | undefined {
  const reading = readChoices(asked, pair)
  if (!reading) return
  const { english, hindi } = reading
  const kind = kindOf(asked, reading)
  const denominator = denominatorOf(reading, kind)
  if (denominator % english.d) return
  const answer = english.n * (denominator / english.d)

  const place = placeStep(asked, denominator)
  if (place !== undefined && (!place || answer % place)) return
  const bounds = place ? { low: 0n, high: 9n * place } : boundsOf(asked, reading, kind, denominator, answer)
  if (!holds(bounds, answer)) return

  const { fractions, precision, fixedDenominator } = kind
  const scale = { denominator, fractions, precision, fixedDenominator }
  return { answer, step: place ?? stepOf(asked, reading, kind), bounds, scale, english, hindi }
}

export const holds = ({ low, high }: Bounds, value: bigint) =>
  (low === undefined || value >= low) && (high === undefined || value <= high)

/** Reads all eight choices; they have to agree in value between the languages and in unit within each. */
function readChoices(asked: string, { hi, en }: SamplePair): Reading | undefined {
  const aboutTime = isAboutTime(asked)
  const read = (text: string) => parse(text, aboutTime)
  const choices = all(en.sample.choices.map(read))
  // Most numbers are written alike in both languages.
  const twins =
    choices && all(hi.sample.choices.map((text, at) => (text === choices[at].raw ? choices[at] : read(text))))
  if (!twins) return
  const answerAt = answerPlace(en.sample)
  const [english, hindi] = [choices[answerAt], twins[answerAt]]
  if (!english.clock && english.suffix.trim() && !unitName.test(english.suffix.trim())) return
  if (english.d !== hindi.d || english.fraction !== hindi.fraction || english.clock !== hindi.clock) return
  const agree = choices.every(
    (value, place) =>
      value.n * twins[place].d === twins[place].n * value.d &&
      sameUnit(value, english) &&
      sameUnit(twins[place], hindi),
  )
  return agree ? { choices, english, hindi } : undefined
}

const all = <T>(found: (T | undefined)[]) => (found.includes(undefined) ? undefined : (found as T[]))

const within =
  (low: bigint, high: bigint) =>
  ({ n, d }: ChoiceValue) =>
    n >= low * d && n <= high * d
const isPart = within(0n, 1n)
const isPercentage = within(0n, 100n)

type Kind = ReturnType<typeof kindOf>

function kindOf(asked: string, { choices, english }: Reading) {
  const probability = isProbability(asked)
  const percent = english.suffix.includes('%')
  const precision = english.digits.length || Math.max(...choices.map(({ digits }) => digits.length))
  const fractions = english.fraction || (!precision && !english.clock && choices.some(({ fraction }) => fraction))
  return {
    probability,
    percent,
    precision,
    fractions,
    fixedDenominator: english.fraction && fixesDenominator(asked),
    unitProbability: probability && !percent && isPart(english),
    properFraction: fractions && isPart(english) && (choices.every(isPart) || isPartOfWhole(asked)),
  }
}

function denominatorOf({ choices, english }: Reading, kind: Kind): bigint {
  if (!kind.fractions) return kind.precision ? 10n ** BigInt(kind.precision) : english.d
  const written = choices.filter(({ fraction }) => fraction).map(({ d }) => d)
  let denominator = english.fraction ? english.d : written.sort((a, b) => (a < b ? -1 : 1))[0]
  // Halves become quarters, so that four different parts fit between 0 and 1.
  if ((kind.properFraction || kind.unitProbability) && !kind.fixedDenominator)
    while (denominator < 3n) denominator *= 2n
  return denominator
}

/** Each rule says more about the question than those before it, so the last that fits holds. */
function boundsOf(asked: string, { choices, english }: Reading, kind: Kind, whole: bigint, answer: bigint): Bounds {
  let bounds: Bounds = kind.probability || choices.every(({ n }) => n >= 0n) ? { low: 0n } : {}
  if (kind.unitProbability || kind.properFraction) bounds = { low: 0n, high: whole }
  if (kind.percent && isPercentage(english) && (kind.probability || choices.every(isPercentage)))
    bounds = { low: 0n, high: 100n * whole }
  const labels = labelledRange(asked)
  if (labels) bounds = { low: labels[0] * whole, high: labels[1] * whole }
  if (isDigit(asked) && within(0n, 9n)(english)) bounds = { low: 0n, high: 9n * whole }
  const divisor = remainderDivisor(asked)
  if (divisor && answer >= 0n && answer < divisor * whole) bounds = { low: 0n, high: (divisor - 1n) * whole }
  if (!english.clock) return bounds
  const twelveHours = !is24Hour(asked) && choices.every(({ n }) => n >= 60n && n <= 779n)
  return twelveHours ? { low: 60n, high: 779n } : { low: 0n, high: 1439n }
}

function stepOf(asked: string, { english }: Reading, kind: Kind): bigint {
  if (english.clock) return english.n % 5n ? 1n : 5n
  return kind.fractions || kind.precision ? 1n : integerStep(asked)
}
