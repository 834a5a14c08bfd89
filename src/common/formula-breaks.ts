// Where a formula that is too long for a phone goes on to the next line.

/** What fits on one line of a phone, in characters. */
const line = 24

/** Keeps brackets, roots, bars and slashes with what stands beside them. */
const joined = (part: string) => part.replace(/(?!^)[([√]/g, '\u2060$&').replace(/[|/′″}\]](?!$)/g, '$&\u2060')

/** How bad a break before each sign is, where one may be: worse before "/" than before "+", and worse in brackets. */
function costs(signs: readonly string[]): (number | undefined)[] {
  let depth = 0
  let inBars = false
  return signs.map((sign, place) => {
    if ('([{'.includes(sign)) depth++
    if (')]}'.includes(sign)) depth--
    if (sign === '|') inBars = !inBars
    if (!place || !'+−=⇒→/'.includes(sign)) return undefined
    return depth + (inBars ? 0.5 : 0) + (sign === '/' ? 0.25 : 0)
  })
}

/** Lets a formula without blanks break only before its signs, and only where that makes its parts fit on lines. */
export function breakable(formula: string): string {
  if (formula.length <= line) return joined(formula)
  const signs = [...formula]
  const places = costs(signs)
  const cut = (most: number) =>
    signs
      .map((sign, place) => ((places[place] ?? most + 1) > most ? sign : `\n${sign}`))
      .join('')
      .split('\n')
  const ways = places
    .filter(cost => cost !== undefined)
    .sort((a, b) => a - b)
    .map(cut)
  const parts = ways.find(way => way.every(part => part.length <= line)) ?? ways[0] ?? [formula]
  return parts.map(joined).join('\u200b')
}
