import { westernDigits } from '../common/text'

// What the English question tells about its choices. Authors of topics write their questions with these in mind.

/** The learner has to compare the choices themselves, so other ones would change the question. */
const comparesChoices = [
  /\bwhich (?:of|among)\b/,
  /\bwhich\b.*\b(?:is (?:prime|even|odd|equivalent to|a factor of|a multiple of)|satisfies|could be)\b/,
  /\bwhich (?:number|integer) (?:is|lies) between\b/,
  /\b(?:compare these|counterexample|exactly once each|possible value|one possible|any (?:one|integer|number))\b/,
  /\bwhich\b.*\bdecimal\b.*\bamong\b/,
  /\bwhich (?:(?:one )?is )?(?:smaller|larger|greater|less|shorter|longer|higher|lower)\b.*\bor\b/,
]

const asciiNumber = (text: string) => westernDigits(text).replace(/−/g, '-')

export function needsOriginalChoices(asked: string, choices: readonly string[]): boolean {
  if (comparesChoices.some(phrase => phrase.test(asked))) return true
  const text = asciiNumber(asked)
  const offered = choices.map(choice => asciiNumber(choice.trim()))
  if (!offered.every(choice => text.includes(choice))) return false
  const named: readonly string[] = text.match(/-?\d+(?:[/.]\d+)?/g) ?? []
  return offered.every(choice => named.includes(choice))
}

export const isAboutTime = (asked: string) => /\b(?:clock|time|(?:hour|minute|short|long) hand)\b/.test(asked)

export const isProbability = (asked: string) => /\b(?:probability|probabilities|chance)\b|\bp\([a-z]/.test(asked)

export const fixesDenominator = (asked: string) => /\bwith (?:(?:the|a) )?denominator\b/.test(asked)

export const isPartOfWhole = (asked: string) => /\b(?:blue part|shaded|from 0 to 1)\b/.test(asked)

export const isDigit = (asked: string) =>
  /\b(?:which|smallest|largest|find a|missing|ones|tens|units) digit\b/.test(asked)

export const is24Hour = (asked: string) => /\b24[- ]hour\b/.test(asked)

const whole = '(\\d+(?:,\\d{3})*)'
const labels = new RegExp(`\\b(?:labell?ed|numbered) (?:from )?${whole} (?:to|through) ${whole}\\b`)
const divisor = new RegExp(`\\b(?:divided by|among|between) ${whole}\\b`)
const read = (number: string) => BigInt(number.replace(/,/g, ''))

/** The first and last number of labelled positions. */
export function labelledRange(asked: string): [bigint, bigint] | undefined {
  const found = labels.exec(asked)
  return found ? [read(found[1]), read(found[2])] : undefined
}

/** The divisor of a question about a remainder. */
export function remainderDivisor(asked: string): bigint | undefined {
  const found = /\b(?:remainder|remain after)\b/.test(asked) && divisor.exec(asked)
  return found ? read(found[1]) : undefined
}

const places: Record<string, bigint> = {
  one: 1n,
  ten: 10n,
  hundred: 100n,
  thousand: 1000n,
  lakh: 100_000n,
  million: 1_000_000n,
  crore: 10_000_000n,
}

const rounding = new RegExp(
  `\\bround\\b.*\\bnearest (?:(ten|hundred) )?(?:(ten|hundred|thousand|lakh|million|crore)|${whole})\\b`,
)

/** What the question rounds to; 1 when it does not round. */
export function integerStep(asked: string): bigint {
  const found = rounding.exec(asked)
  if (!found) return 1n
  const [, times = 'one', place, number] = found
  return (places[place] ?? read(number)) * places[times] || 1n
}

/** The worth of one unit of the place whose value is asked for, on a grid of the given denominator. */
export function placeStep(asked: string, denominator: bigint): bigint | undefined {
  if (!/\bvalue of\b/.test(asked)) return
  const named = /\b(?:(one|ten|hundred|thousand|lakh|million|crore)s|(ten|hundred|thousand)ths) (?:place|digit)\b/
  const [, place, part] = named.exec(asked) ?? []
  if (place) return places[place] * denominator
  return part ? denominator / places[part] : undefined
}
