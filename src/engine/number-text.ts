import { singular, westernDigits } from '../common/text'

// Reads the number in the text of a choice and writes its neighbours in the same form. Values are exact fractions.

/** The value n/d of a choice, and how it is written. */
export type ChoiceValue = {
  n: bigint
  d: bigint
  raw: string
  /** The decimal digits as written. */
  digits: string
  fraction: boolean
  prefix: string
  suffix: string
  minus: string
  commas: boolean
  /** Grouped as in 1,25,000. */
  indian: boolean
  /** A time of day; n counts the minutes since midnight. */
  clock: boolean
  /** The hour has a leading zero. */
  padded: boolean
}

const numberForm = /^(₹\s*)?([+−-]?)(\d+|\d{1,3}(?:,\d{3})+|\d{1,3}(?:,\d{2})*,\d{3})(?:\.(\d+)|\/(\d+))?(\D*)$/
const timeForm = /^(\d{1,2}):([0-5]\d)$/

const countable = 'rupee|second|minute|hour|day|week|month|year|degree|parcel|cup|seat|square|cube|packet|ticket|unit'
const countableWord = new RegExp(`^(\\s*(?:${countable}))(s?)$`, 'i')
/** The units that an English answer may have. */
export const unitName = new RegExp(
  `^(?:%|°[CF]?|paise|mm|cm|m|km|mg|g|kg|ml|l|(?:cm|m|km)[²³]|(?:square|cubic) (?:units?|cm|m)|(?:${countable})s?)$`,
  'i',
)

const isDevanagari = (text: string) => /[०-९]/.test(text)

/** Reads a choice; a time of day counts only where the question is about times. */
export function parse(text: string, aboutTime: boolean): ChoiceValue | undefined {
  const raw = westernDigits(text.trim())
  const [, hour, minute] = (aboutTime && timeForm.exec(raw)) || []
  if (hour && Number(hour) < 24) return timeOfDay(text, hour, minute)
  const found = numberForm.exec(raw)
  if (!found) return
  const [, prefix = '', sign, whole, digits = '', denominator = '', suffix] = found
  if (whole.length > 32 || digits.length > 16 || denominator.length > 16) return
  const d = denominator ? BigInt(denominator) : digits ? 10n ** BigInt(digits.length) : 1n
  if (!d) return
  const commas = whole.includes(',')
  const size = BigInt((commas ? whole.replace(/,/g, '') : whole) + digits)
  return {
    n: sign === '−' || sign === '-' ? -size : size,
    d,
    raw: text,
    digits,
    fraction: denominator !== '',
    prefix,
    suffix,
    minus: sign === '−' ? sign : '-',
    commas,
    indian: commas && /,\d\d,/.test(whole),
    clock: false,
    padded: false,
  }
}

/** Spelled out like the value of a number: spreading what the two share took most of the time of a question. */
const timeOfDay = (raw: string, hour: string, minute: string): ChoiceValue => ({
  n: BigInt(Number(hour) * 60 + Number(minute)),
  d: 1n,
  raw,
  digits: '',
  fraction: false,
  prefix: '',
  suffix: '',
  minus: '-',
  commas: false,
  indian: false,
  clock: true,
  padded: /^0\d/.test(hour),
})

/** Whether two amounts are of one kind: "5 hours" and "1 hour" are. */
export const sameUnit = (one: ChoiceValue, other: ChoiceValue): boolean =>
  one.clock === other.clock &&
  ((one.suffix === other.suffix && one.prefix === other.prefix) || unitKey(one) === unitKey(other))

const unitKey = ({ prefix, suffix }: ChoiceValue) =>
  prefix.trim() + suffix.trim().toLowerCase().replace(countableWord, '$1')

/** What the numbers of a question count in, and how exactly they are written. */
export type Scale = {
  denominator: bigint
  /** Values stand as fractions, else with this many decimals. */
  fractions: boolean
  precision: number
  /** Fractions keep the denominator, even where they could be shorter. */
  fixedDenominator: boolean
}

/** Writes a value, counted in parts of the scale, as the model is written. */
export function display(value: bigint, scale: Scale, model: ChoiceValue): string {
  const text = model.clock
    ? clockText(Number(value), model.padded)
    : withUnit(numberText(value, scale, model), value === scale.denominator, model)
  if (!isDevanagari(model.raw)) return text
  return text.replace(/\d/g, digit => String.fromCharCode(digit.charCodeAt(0) + 0x966 - 48))
}

const clockText = (minutes: number, padded: boolean) =>
  `${String(Math.floor(minutes / 60)).padStart(padded ? 2 : 1, '0')}:${String(minutes % 60).padStart(2, '0')}`

function numberText(value: bigint, scale: Scale, { commas, indian }: ChoiceValue) {
  const { denominator, fractions, precision, fixedDenominator } = scale
  if (fractions) {
    const shared = fixedDenominator ? 1n : greatestFactor(value, denominator)
    const isWhole = denominator === shared && !fixedDenominator
    return isWhole ? `${value / shared}` : `${value / shared}/${denominator / shared}`
  }
  const size = value < 0n ? -value : value
  const whole = size / denominator
  const written = commas ? whole.toLocaleString(indian ? 'en-IN' : 'en-US') : String(whole)
  const rest = precision ? `.${String(size % denominator).padStart(precision, '0')}` : ''
  return (value < 0n ? '-' : '') + written + rest
}

function withUnit(number: string, isOne: boolean, { n, d, prefix, suffix, minus }: ChoiceValue) {
  const [, word, ending] = countableWord.exec(suffix) ?? []
  const inflects = word !== undefined && (n === d || ending !== '')
  const several = inflects ? `${word}s` : suffix
  return prefix + number.replace('-', minus) + (isOne && (inflects || /ें?$/.test(suffix)) ? singular(several) : several)
}

function greatestFactor(a: bigint, b: bigint): bigint {
  while (b) [a, b] = [b, a % b]
  return a < 0n ? -a : a
}
