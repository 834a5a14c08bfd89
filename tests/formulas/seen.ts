/** A drawn sign and where it stands. Strokes have no size: "—" is a bar, "√" the hook of a root, others are tall brackets. */
export type Mark = { sign: string; left: number; right: number; middle: number; size: number }

/** What is drawn for a text. "{3|4}" has a bar between its lines, "{3;4}" has none; "^" is raised, "_" lowered. */
export const formulasSeen: readonly (readonly [text: string, seen: string])[] = [
  ['x=3/4', 'x={3|4}'],
  ['x²+y₁', 'x^{2}+y_{1}'],
  ['√2', '√{2}'],
  ['√(x²+1)/5', '{√{x^{2}+1}|5}'],
  ['1+(a+b)/(2/c)', '1+{a+b|{2|c}}'],
  ['[[1, 2], [3, 4]]', '[{1;3}{2;4}]'],
  ['(1/2)³', '({1|2})^{3}'],
  ['|x/2|', '|{x|2}|'],
  ['[x/3]₀²', '[{x|3}]{2;0}'],
  ['e^(x/2)', 'e^{x/2}'],
  ['ⁿCᵣ', '^{n}C_{r}'],
  ['∫₀⁵x', '∫{5;0}x'],
  ['Σᵣ⁵r', 'Σ{5;r}r'],
  ['lim(x→2)', '{lim;x→2}'],
  ['x̄', '—{x}'],
]

/** Reads a formula from the places of its signs alone. */
export function seen(marks: readonly Mark[]): string {
  const columns = columnsOf(marks).map(asSeen)
  const { middle } = largest(columns)
  let text = ''
  let last = ''
  for (const column of columns) {
    const rise = column.size ? (middle - column.middle) / column.size : 0
    const level = rise > 0.2 ? '^' : rise < -0.2 ? '_' : ''
    if (level !== last) text += (last && '}') + (level && `${level}{`)
    text += column.sign
    last = level
  }
  return (text + (last && '}')).replaceAll('√—', '√')
}

const largest = <Sized extends { size: number }>(marks: readonly Sized[]) =>
  marks.reduce((found, mark) => (mark.size > found.size ? mark : found))

/** Signs that stand above each other, from left to right. */
function columnsOf(marks: readonly Mark[]): Mark[][] {
  const columns: Mark[][] = []
  let right = Number.NEGATIVE_INFINITY
  for (const mark of [...marks].sort((a, b) => a.left - b.left)) {
    const isBelowLast = mark.left < right - 0.1 * largest(marks).size
    if (isBelowLast) columns[columns.length - 1].push(mark)
    else columns.push([mark])
    right = Math.max(right, mark.right)
  }
  return columns
}

/** What stands above each other, as one sign. */
function asSeen(column: readonly Mark[]): Mark {
  if (column.length === 1) return column[0]
  const { size } = largest(column)
  const bars = column.filter(({ sign }) => sign === '—')
  const bar = bars.find(each => bars.every(other => other.right - other.left <= each.right - each.left))
  if (bar) {
    const above = column.filter(({ middle }) => middle < bar.middle)
    const below = column.filter(mark => mark !== bar && !above.includes(mark))
    return { ...bar, size, sign: above.length ? `{${seen(above)}|${seen(below)}}` : `—{${seen(below)}}` }
  }
  const lines: Mark[][] = []
  for (const mark of [...column].sort((a, b) => a.middle - b.middle)) {
    const line = lines[lines.length - 1]
    if (line && mark.middle - line[0].middle < 0.3 * size) line.push(mark)
    else lines.push([mark])
  }
  const middle = (lines[0][0].middle + lines[lines.length - 1][0].middle) / 2
  return { ...column[0], size, middle, sign: `{${lines.map(seen).join(';')}}` }
}
