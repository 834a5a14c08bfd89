/** What wants a blank behind it. */
const gaps = [
  /[A-Za-z]{2}(?=\d)/g,
  /(?:^|[^A-Za-z\d_])[Aa](?=\d+×)/g,
  /\d(?=(?:cm|mm|km|litres|hours|times|cards)(?![A-Za-z\d_]))/g,
  /[\u0900-\u097f](?=\d)/g,
  /\d(?=[\u0900-\u097f])/g,
  /[,;:](?=[A-Za-z\d₹\u0900-\u097f])/g,
]

/** Puts a blank where a word and a number touch, and after a comma: "7cm" becomes "7 cm". */
export const spaced = (text: string): string => gaps.reduce((line, gap) => line.replace(gap, '$& '), text)
