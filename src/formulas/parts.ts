import { type Atom, core, isBlank, isFunction, isWord, type Row, typed } from './atoms'
import { read } from './read'

// Where a line of text may go on to the next: before the signs of a long calculation, but never within what is read as one.

/** What stands between two blanks of a line: a word as it is, or a calculation or formula in pieces that stay whole. */
export type Part = { kind: 'word'; text: string } | { kind: 'calculation' | 'formula'; text: string; pieces: Piece[] }
/** One with a blank before it has it there, and only there, too when it begins a line. */
export type Piece = { row: Row; isApart: boolean }

/** What is read at one glance, in letters. */
const glance = 18
const relation = /^[=≠<>≤≥≈⇒→∈∥⊥]$/
const sum = /^[+−±∪∩∖]$/
const product = /^[×÷·:]$/
const unit = /^(?:[mck]?m|[mk]?g|[mck]?[lL]|h|min|s|°|%|सेमी|मीटर)$/
const signsOfCalculation = [relation, sum, product]
const isSign = (atom?: Atom) => signsOfCalculation.some(signs => signs.test(atom?.text ?? ''))

/** Not just signs beside each other: it has to be drawn. */
export const isStructure = (atom: Atom): boolean =>
  atom.kind === 'bracket' ? atom.inside.some(isStructure) : atom.kind !== 'signs'

/** About how wide a row is, in letters. */
const letters = (row: Row): number => row.reduce((sum, atom) => sum + lettersOf(atom), 0)

function lettersOf(atom: Atom): number {
  const widest = (...rows: Row[]) => Math.max(...rows.map(letters))
  if (atom.kind === 'fraction') return widest(atom.above, atom.below)
  if (atom.kind === 'script') return (atom.base ? lettersOf(atom.base) : 0) + widest(atom.raised, atom.lowered) * 0.7
  if (atom.kind === 'matrix') return atom.lines[0].length * (widest(...atom.lines.flat()) + 1) + 1
  if (atom.kind === 'root') return letters(atom.inside) + 1.5
  if (atom.kind === 'bracket') return letters(atom.inside) + 2
  return atom.text.replace(/\p{M}/gu, '').length
}

const isMeasure = (row: Row, place: number) =>
  /\d$/.test(row[place]?.text ?? '') && isBlank(row[place + 1]) && unit.test(core(row[place + 2]))

/** Whether the blank at a place belongs to a calculation, a function, a mixed number or a number with its unit. */
function binds(row: Row, blank: number): boolean {
  const [before, after] = [row[blank - 1], row[blank + 1]]
  if (!before || !after || row[blank].text !== ' ') return false
  if ((isSign(after) && isBlank(row[blank + 2])) || (isSign(before) && isBlank(row[blank - 2] ?? row[blank])))
    return true
  if (isMeasure(row, blank - 3) && isMeasure(row, blank + 1)) return true // 6 m 61 cm
  const isAmount = /[\dπ]$/.test(before.text)
  if (isWord(before) || isWord(after)) return after.text === '%' || (isAmount && unit.test(after.text))
  return (
    isFunction(before) ||
    before.kind === 'limits' ||
    /^d[txyu]$/.test(after.text) ||
    (isFunction(after) && /[\p{L}\p{N}°|]$/u.test(before.text)) ||
    (isAmount && (unit.test(core(after)) || /^\d+\/\d+$/.test(after.text)))
  )
}

/** Cuts a row before those of its signs that calculate with what is before them. */
function cut(row: Row, sign: RegExp): Row[] {
  const found: Row[] = []
  let from = 0
  row.forEach((atom, place) => {
    const isApart = isBlank(row[place - 1])
    const start = isApart ? place - 1 : place
    if (start <= from || !sign.test(atom.text) || isSign(row[start - 1]) || /^[,;]/.test(row[start - 1].text)) return
    found.push(row.slice(from, start))
    from = start
  })
  return [...found, row.slice(from)]
}

/** What is long breaks before its relations, what is still long before its sums, and only then before its products. */
export function pieces(row: Row): Piece[] {
  const parts = signsOfCalculation.reduce<Row[]>(
    (found, sign) => found.flatMap(part => (letters(part) > glance ? cut(part, sign) : [part])),
    [row],
  )
  return parts.map(part => (isBlank(part[0]) ? { row: part.slice(1), isApart: true } : { row: part, isApart: false }))
}

/** Signs at which a browser would break what is written without blanks: "km/h", "P(A|B)", "x-axis". */
const fragile = /[/|=+−×([{]./
const singleLetter = /(?:^|[^\p{L}\p{M}])\p{L}-\p{L}/u

const word = (text: string): Part => ({ kind: 'word', text })

function part(row: Row): Part[] {
  const text = typed(row)
  if (!row.some(isStructure)) {
    const isCalculation = text.includes(' ') || fragile.test(text) || singleLetter.test(text)
    return [isCalculation ? { kind: 'calculation', text, pieces: pieces(row) } : word(text)]
  }
  // The words before a formula stay words.
  const start = row.findIndex((atom, place) => !isWord(atom) && !(isBlank(atom) && isWord(row[place - 1])))
  if (start > 0 && isBlank(row[start - 1]))
    return [
      ...typed(row.slice(0, start - 1))
        .split(' ')
        .map(word),
      ...part(row.slice(start)),
    ]
  return [{ kind: 'formula', text, pieces: pieces(row) }]
}

/** An option that is a list, such as the digits on an abacus; in a sentence a list may go on to the next line. */
const numberList = /^\d[\d.,]*(?:, \d[\d.,]*)+$/

/** No question has such long lines. What people stored may have, and could hold thousands of brackets. */
const longest = 1000

/** The parts of a line; with a blank between each two of them their texts are the line. */
export function partsOf(line: string): Part[] {
  if (line.length > longest) return line.split(' ').map(word)
  const row = read(line)
  if (numberList.test(line)) return part(row)
  const parts: Part[] = []
  let from = 0
  for (const [place, { text }] of row.entries()) {
    if (!isBlank(row[place]) || binds(row, place)) continue
    parts.push(...part(row.slice(from, place)))
    for (let more = 1; more < text.length; more++) parts.push(word(''))
    from = place + 1
  }
  return [...parts, ...part(row.slice(from))]
}

/** The four options that a line lists, each with its letter: "A. 5   B. 6   C. 7   D. 8". */
export function optionsIn(line: string): string[] | undefined {
  const found = line.split(/ {3}(?=\(?[B-D][.)] )/)
  return found.length === 4 && /^\(?A[.)] /.test(line) ? found : undefined
}
