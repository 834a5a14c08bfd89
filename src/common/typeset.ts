const raised = '⁰¹²³⁴⁵⁶⁷⁸⁹'

/** Real powers and minus signs, which the texts of the banks write as on a keyboard. */
export const withSigns = (text: string): string =>
  text
    .replace(/\^(\d+|k)/g, (_, exponent: string) => (exponent === 'k' ? 'ᵏ' : exponent.replace(/\d/g, n => raised[+n])))
    .replace(/(^|[\s(=])-(?=\d)/g, '$1−')

/** What is read at one glance, in characters. */
const glance = 18
const glued = (text: string) => text.replace(/ /g, '\u00a0')
const ifShort = (text: string) => (text.length > glance ? text : glued(text))

/** A long calculation breaks before its equals signs. */
const calculation = (text: string) =>
  text.length > glance ? text.split(' = ').map(ifShort).join(' =\u00a0') : glued(text)

/** For a narrow screen: what is read as one stays on one line. */
export const typeset = (text: string): string =>
  withSigns(text)
    .replace(/\S+(?: [+−×÷=:] \S+)+/g, calculation)
    .replace(/\([^()]+\)/g, ifShort)
    .replace(/(\d) (?=(?:[ck]?m|k?g|°C|सेमी|मीटर)(?![\w\u0900-\u097f]))/g, '$1\u00a0')
    .replace(/\b([A-D]\.) ((?:.{1,18}?(?= {3}|\n|$))?)/g, (_, letter, option) => `${letter}\u00a0${glued(option)}`)
    .replace(/([^\s(])−(?=\S)/g, '$1−\u2060')
    .replace(/(^|[^\p{L}])(\p{L})-(?=\p{L})/gu, '$1$2-\u2060')
