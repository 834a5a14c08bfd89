const exponents = '⁰¹²³⁴⁵⁶⁷⁸⁹'

/** Digits as exponents. */
export const raise = (digits: string): string => digits.replace(/\d/g, digit => exponents[+digit])

const raised = `${exponents}⁺⁻ⁿᵃᵇᵏʳˣ`
const lowered = '₀₁₂₃₄₅₆₇₈₉₊₋₌ₐₓₕₖₘₙₚᵢᵣⱼ'
/** Blanks that slipped into a formula, as in "sin⁻ ¹ x" or "d ᵢ"; those in "and ⁵C₂" belong there. */
const gaps = new RegExp(` (?=[\u0304${lowered}]|[${raised}]+(?![A-Z${raised}])|[),⌋]|\\.$)`, 'g')

/** Formulas as a book prints them, where the texts of the banks write them as on a keyboard. */
export const withSigns = (text: string): string =>
  text
    .replace(/\^(\d+|k)/g, (_, exponent: string) => (exponent === 'k' ? 'ᵏ' : raise(exponent)))
    .replace(/(^|[\s(=])-(?=\d)/g, '$1−')
    .replace(/(^|[\s(=])1(?=x)/g, '$1')
    .replace(gaps, '')
    .replace(/([(⌊]) /g, '$1')
    .replace('ᐟ', '⁄') // hardly any font has the raised one
    .replace('0\u20d7', 'O\u20d7') // or sets an arrow above a digit

/** What is read at one glance, in characters. */
const glance = 18
const glued = (text: string) => text.replace(/ /g, '\u00a0')
const ifShort = (text: string) => (text.length > glance ? text : glued(text))

/** A long calculation breaks before its equals signs. */
const calculation = (text: string) =>
  text
    .split(text.length > glance ? / (?=[=≠] )/ : /$/)
    .map(part => ifShort(part).replace(/^([=≠]) /, '$1\u00a0'))
    .join(' ')

const joined = (part: string) => part.replace(/(?!^)[([√]/g, '\u2060$&').replace(/[|/′″](?!$)/g, '$&\u2060')

/** What fits on one line, in characters. */
const line = 24

/** A long formula without blanks breaks only before its signs, those inside of brackets last. */
function formula(text: string): string {
  if (text.length <= glance || !/[+−=]/.test(text)) return joined(text)
  let depth = 0
  let inBars = false
  const signs = [...text].map((sign, place) => {
    if ('([{'.includes(sign)) depth++
    if (')]}'.includes(sign)) depth--
    if (sign === '|') inBars = !inBars
    const weight = '+−=⇒→'.includes(sign) ? 0 : sign === '/' ? 0.25 : undefined
    return { sign, level: place && weight !== undefined ? depth + weight + Number(inBars) / 2 : undefined }
  })
  const parts = (deepest = 0) => {
    const marked = signs.map(({ sign, level = Number.POSITIVE_INFINITY }) => (level > deepest ? sign : `\n${sign}`))
    return marked.join('').split('\n')
  }
  const levels = signs.flatMap(({ level }) => level ?? []).sort((a, b) => a - b)
  const fitting = levels.map(parts).find(each => each.every(part => part.length <= line)) ?? parts(levels[0])
  return fitting.map(joined).join('\u200b')
}

const functions = 'sin|cos|tan|cot|sec|cosec|ln|log'
const argument = new RegExp(`((?:^|[^a-z])(?:${functions})[^ \\n]*) (?=[^ ])`, 'g')
const factor = new RegExp(`((?:^|[^\\p{L}\\p{M}])[\\p{L}\\d²³)]) (?=(?:${functions})(?![a-z]))`, 'gu')

/** For a narrow screen: what is read as one stays on one line. */
export const typeset = (text: string): string =>
  withSigns(text)
    .replace(argument, '$1\u00a0')
    .replace(factor, '$1\u00a0')
    .replace(/ (?=d[xyt](?![a-z]))/g, '\u00a0')
    .replace(/[^ \n]+(?: [+−×÷=≠<>≤≥:] [^ \n]+)+/g, calculation)
    .replace(/\([^()]+\)/g, ifShort)
    .replace(/[^ \n]+/g, formula)
    .replace(/([\dπ]) (?=(?:[ck]?m|k?g|°C|सेमी|मीटर)(?![\w\u0900-\u097f]))/g, '$1\u00a0')
    .replace(/\b([A-D]\.) ((?:.{1,18}?(?= {3}|\n|$))?)/g, (_, letter, option) => `${letter}\u00a0${glued(option)}`)
    .replace(/([^\s(])−(?=\S)/g, '$1−\u2060')
    .replace(/(^|[^\p{L}])(\p{L})-(?=\p{L})/gu, '$1$2-\u2060')
