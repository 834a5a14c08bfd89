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
const allowedUnit = new RegExp(
  `^(?:%|°[CF]?|paise|mm|cm|m|km|mg|g|kg|ml|l|(?:cm|m|km)[²³]|(?:square|cubic) (?:units?|cm|m)|(?:${countable})s?)$`,
  'i',
)

const plain = { digits: '', fraction: false, prefix: '', suffix: '', minus: '-', commas: false, indian: false }

const isDevanagari = (text: string) => /[०-९]/.test(text)

export const westernDigits = (text: string) =>
  isDevanagari(text) ? text.replace(/[०-९]/g, digit => String.fromCharCode(digit.charCodeAt(0) - 0x966 + 48)) : text

/** Reads a choice; a time of day counts only where the question is about times. */
export function parse(text: string, aboutTime: boolean): ChoiceValue | undefined {
  const raw = westernDigits(text.trim())
  const time = aboutTime ? timeForm.exec(raw) : null
  if (time && Number(time[1]) < 24) {
    const n = BigInt(Number(time[1]) * 60 + Number(time[2]))
    return { ...plain, n, d: 1n, raw: text, clock: true, padded: raw.startsWith('0') }
  }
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

/** Whether two amounts are of one kind: "5 hours" and "1 hour" are. */
export const sameUnit = (one: ChoiceValue, other: ChoiceValue): boolean =>
  one.clock === other.clock &&
  ((one.suffix === other.suffix && one.prefix === other.prefix) || unitKey(one) === unitKey(other))

const unitKey = ({ prefix, suffix }: ChoiceValue) =>
  prefix.trim() + suffix.trim().toLowerCase().replace(countableWord, '$1')

export const unitName = ({ suffix }: ChoiceValue): boolean => allowedUnit.test(suffix.trim())

/** Writes the value n/d as the model is written. */
export function display(n: bigint, d: bigint, model: ChoiceValue, fixedDenominator: boolean): string {
  const text = model.clock
    ? clockText(Number(n), model.padded)
    : withUnit(numberText(n, d, model, fixedDenominator), n === d, model)
  if (!isDevanagari(model.raw)) return text
  return text.replace(/\d/g, digit => String.fromCharCode(digit.charCodeAt(0) + 0x966 - 48))
}

const clockText = (minutes: number, padded: boolean) =>
  `${String(Math.floor(minutes / 60)).padStart(padded ? 2 : 1, '0')}:${String(minutes % 60).padStart(2, '0')}`

function numberText(
  n: bigint,
  d: bigint,
  { fraction, digits, commas, indian }: ChoiceValue,
  fixedDenominator: boolean,
) {
  if (fraction) {
    const shared = fixedDenominator ? 1n : greatestFactor(n, d)
    return d === shared && !fixedDenominator ? `${n / shared}` : `${n / shared}/${d / shared}`
  }
  const size = n < 0n ? -n : n
  const whole = String(size / d)
  const grouped = commas ? whole.replace(indian ? /\B(?=(?:\d\d)*\d{3}$)/g : /\B(?=(?:\d{3})+$)/g, ',') : whole
  const rest = digits && `.${String(size % d).padStart(digits.length, '0')}`
  return (n < 0n ? '-' : '') + grouped + rest
}

function withUnit(number: string, isOne: boolean, { n, d, prefix, suffix, minus }: ChoiceValue) {
  const [, word, ending] = countableWord.exec(suffix) ?? []
  const inflects = word && (n === d || ending)
  return prefix + number.replace('-', minus) + (inflects ? word + (isOne ? '' : 's') : suffix)
}

function greatestFactor(a: bigint, b: bigint): bigint {
  while (b) [a, b] = [b, a % b]
  return a < 0n ? -a : a
}
