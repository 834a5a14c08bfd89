// What the topics of several classes calculate, and how they write it.

export const primes = [2, 3, 5, 7, 11, 13, 17, 19]

/** The greatest common divisor, never negative. */
export function gcd(a: number, b: number): number {
  while (b) [a, b] = [b, a % b]
  return Math.abs(a)
}

/** A fraction in lowest terms, its sign on the numerator, or the whole number that it equals. */
export function fraction(n: number, d = 1): string {
  if (!d) throw new RangeError('Zero denominator')
  const factor = gcd(n, d) * Math.sign(d)
  return d === factor ? `${n / factor}` : `${n / factor}/${d / factor}`
}

/** "8π", "π" or "32π/3". */
export function timesPi(n: number, d = 1): string {
  const [over, under] = fraction(n, d).split('/')
  return `${over === '1' ? '' : over}π${under ? `/${under}` : ''}`
}

/** How a sum of fractions ends: "6/8 = 3/4", or only "5/8" when that is simple already. */
export function simplified(n: number, d: number): string {
  const result = fraction(n, d)
  return d === 1 || result === `${n}/${d}` ? result : `${n}/${d} = ${result}`
}

/** " + 5" behind a sum; nothing where there is nothing to add. */
export const plus = (n: number): string => (n ? ` + ${n}` : '')

/** In how many ways r things can be chosen out of n. */
export const choose = (n: number, r: number): number => (r === 0 ? 1 : (choose(n - 1, r - 1) * n) / r)

/** 12,34,567 as it is written in India. */
export function grouped(n: number): string {
  const digits = String(n)
  let written = digits.slice(-3)
  for (let end = digits.length - 3; end > 0; end -= 2) written = `${digits.slice(Math.max(0, end - 2), end)},${written}`
  return written
}

const places = 'पहला दूसरा तीसरा चौथा पाँचवाँ छठा सातवाँ आठवाँ नौवाँ दसवाँ ग्यारहवाँ बारहवाँ'.split(' ')
/** The Hindi word for a place in a row, as far as the months count. */
export const placeInWords = (place: number): string => places[place - 1]
/** "सातवें", as the word stands before "स्थान पर". */
export const obliquePlace = (place: number): string => placeInWords(place).replace(/ाँ$/, 'ें').replace(/ा$/, 'े')
/** The same for a term of a sequence, which is counted in figures after the sixth: "7वाँ". */
export const ordinal = (place: number): string => (place > 6 ? `${place}वाँ` : placeInWords(place))

/** 9:05 for hour 9 and minute 5. */
export const clock = (hour: number, minute: number): string => `${hour}:${String(minute).padStart(2, '0')}`

/** The whole numbers from the first to the last. */
export const upTo = (last: number, first = 1): number[] =>
  Array.from({ length: last - first + 1 }, (_, place) => first + place)

/** "2, 7, 12, …, 42"; a short series is written in full. */
export const series = (terms: readonly number[], between = ', '): string =>
  (terms.length > 4 ? [...terms.slice(0, 3), '…', terms[terms.length - 1]] : terms).join(between)

/** Right triangles with whole sides, the hypotenuse last. Seeds and examples pick one by its place: the order is final. */
export const triples = [
  [3, 4, 5],
  [5, 12, 13],
  [8, 15, 17],
  [7, 24, 25],
  [20, 21, 29],
  [9, 40, 41],
  [12, 35, 37],
] as const
