// Reads the sums in a text, to find those that are wrong.

const operators: Record<string, (a: number, b: number) => number> = {
  '+': (a, b) => a + b,
  '−': (a, b) => a - b,
  '×': (a, b) => a * b,
  '÷': (a, b) => a / b,
  '/': (a, b) => a / b,
}

/** The value of an expression such as "3 × (20 + 4)"; nothing when the text is none. */
export function evaluate(text: string): number | undefined {
  const tokens = text.match(/\d+(?:\.\d+)?|[+−×÷/()]|\S/g) ?? []
  let at = 0
  const chain = (signs: string, next: () => number) => () => {
    let value = next()
    while (signs.includes(tokens[at] ?? ' ')) value = operators[tokens[at++]](value, next())
    return value
  }
  const single = (): number => {
    const token = tokens[at++]
    if (token === '−') return -single()
    if (token === '√') return Math.sqrt(single())
    if (token !== '(') return /^\d/.test(token ?? '') ? Number(token) : Number.NaN
    const value = sum()
    return tokens[at++] === ')' ? value : Number.NaN
  }
  const sum = chain('+−', chain('×÷', chain('/', single)))
  const value = sum()
  return at === tokens.length && Number.isFinite(value) ? value : undefined
}

/** One language names a number in words where the other writes it. */
export const inWords = ['rv4-ex-1-revision', 'rv4-ex-4-4-9', 'n9-ap', 'n9-gp', 'g10-ap', 'g11-geometric']

const places = 'पहल दूसर तीसर चौथ पाँचव छठ सातव आठव नौव दसव'.split(' ')

/** Hindi names a place in words, "सातवें स्थान पर" or “सातवाँ”, where English writes "position 7". */
const withPlaces = (text: string) =>
  text.replace(/([\u0900-\u097f]+?)(?:ाँ?|े|ें)(?= स्थान|”)/g, (word, stem) => `${places.indexOf(stem) + 1 || word}`)

/** The numbers that a text tells; it may repeat them. */
export const numbersIn = (text: string): string =>
  [...new Set(withPlaces(text).match(/(?:(?<![\d)] ?)[−-])?\d+(?:[.:]\d+)?/g))].sort().join(' ')

/**
 * Between words a minus only tells a rule, which another language may tell without; "+", "×" and "²" count behind numbers,
 * since units and names may be said in words.
 */
const sameInBoth = /[÷√%±≠≤≥∞∪∩∫⁻]|−(?! ?[\u0900-\u097f]| [A-Z]?[a-z]{2})|(?<=\d\)?)(?:[²³]| ?[+×])/g

/** What a text calculates with. Hindi reads "2 + 3/4" as "2 पूरे और 3/4". */
export const operatorsIn = (text: string): string =>
  (text.replaceAll(' पूरे और', ' +').match(sameInBoth) ?? []).sort().join(' ')

/** The equations of a text whose sides differ. Sides in words, and those in another unit, are passed over. */
export const wrongSums = (text: string): string[] =>
  text
    .replace(/°/g, '')
    .replace(/\b\d{1,2}(?:,\d\d)*,\d{3}\b/g, number => number.replaceAll(',', ''))
    .replace(/\b(?:sin|cos|tan|cot|sec|cosec|ln)(?![a-z])\S*(?: [−\d]\S*)?/g, 'x')
    .replace(/ : (?=\d)/g, '/')
    .replace(/(\d+)([⁰¹²³⁴⁵⁶⁷⁸⁹]+)/g, (_, base, power) => `${Number(base) ** Number(power.normalize('NFKC'))}`)
    .split(/[।;:<>≈\n]|\. |\.$|, (?=\D)| और | and /)
    .filter(sentence => {
      const sides = sentence.split('=').map(readSide)
      const result = sides.pop()
      return sides.some(
        ({ value, unit }) =>
          value !== undefined &&
          result?.value !== undefined &&
          (!unit || unit === result.unit) &&
          Math.abs(value - result.value) > 1e-9,
      )
    })

/** A fraction that equals itself, or whole numbers whose sum goes through a fraction: "2/7 = 2/7", "1 + 2 = 6/2 = 3". */
export const detours = (text: string): string[] =>
  text.match(/(?<=^|[a-z\u0900-\u097f:।] )(?:(\d+\/\d+) = \1(?![\d/])|\d+ \+ \d+ = \d+\/\d+)/g) ?? []

/** "5 + 0", "5 − 0" or "0 + 5" by itself, "÷ 1", and the exponent 1. Limits of integrals are none, and e¹ comes of one. */
const idle = [
  /(?<![\d.,(]|[+−×÷/] )(?:\d[\d.,]* [+−] 0|0 \+ \d[\d.,]*)(?![\d/]|[.,]\d| [+−×÷])/g,
  /÷ 1(?![\d/]|[.,]\d)/g,
  /[^∫₀-₉⁰¹²³⁴-⁹⁻e]¹(?![⁰¹²³⁴-⁹⁺])|\^1(?!\d)/g,
]

/** The steps of a working that change nothing. */
export const idleSteps = (text: string): string[] => idle.flatMap(step => text.match(step) ?? [])

/** An expression, without the words around it; nothing when it reckons with letters. */
function readSide(side: string) {
  if (/[a-z²³)] [+−×÷] /.test(side)) return { value: undefined, unit: '' }
  const [, expression, unit] =
    /(?:^|[^\d\s+−×÷/()√]\s+|^\s*)((?:[\d(−√][\d\s+−×÷/().√]*)?)(\D*)$/.exec(side.trim()) ?? []
  return { value: expression ? evaluate(expression.trim()) : undefined, unit: unit?.trim() ?? '' }
}
