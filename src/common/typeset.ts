const raised = '⁰¹²³⁴⁵⁶⁷⁸⁹'

/** Real powers and minus signs, which the texts of the banks write as on a keyboard. */
export const withSigns = (text: string): string =>
  text
    .replace(/\^(\d+|k)/g, (_, exponent: string) => (exponent === 'k' ? 'ᵏ' : exponent.replace(/\d/g, n => raised[+n])))
    .replace(/(^|[\s(=])-(?=\d)/g, '$1−')

/** For a narrow screen: what is read as one, such as a ratio or a number with its unit, stays on one line. */
export const typeset = (text: string): string =>
  withSigns(text)
    .replace(/\b([A-D]\.) /g, '$1\u00a0')
    .replace(/(\d) : (?=\d)/g, '$1\u00a0:\u00a0')
    .replace(/\([^()]{1,10}\)/g, bracket => bracket.replace(/ /g, '\u00a0'))
    .replace(/(\d) (?=(?:[ck]?m|k?g|°C|सेमी|मीटर)(?![\w\u0900-\u097f]))/g, '$1\u00a0')
