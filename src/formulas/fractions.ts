import { type Atom, core, isBlank, isFunction, isWord, type Row, typed } from './atoms'

// Which slashes are the bars of fractions, and what stands above and below them.

const isSlash = (atom?: Atom) => atom?.text === '/'
const isNumber = (atom?: Atom) => /^\d/.test(atom?.text ?? '') && atom?.kind === 'signs'
/** What a product is made of; a sign of calculation ends it, as do commas, quotes and words. */
const isFactor = (atom?: Atom): atom is Atom =>
  atom !== undefined &&
  !isWord(atom) &&
  (atom.kind === 'signs' ? /^[\p{L}\p{N}□°%!]/u.test(atom.text) : atom.kind !== 'limits' || atom.sign === 'Σ')

/** "f(x)", "P(A|B)", "HCF(a,b)": a letter before a bracket that is no factor. */
const isCall = (row: Row, place: number) =>
  /^(?:[fgφFGPQ][′″]*|HCF|LCM|det|adj|ln|log|sin|cos|tan)$/.test(core(row[place])) && core(row[place + 1])[0] === '('

const units =
  /^(?:[ck]?m|k?g)\/[hs]$|^k?g\/c?m$|\/(?:km|cm|mm|kg|hr|min|sec|hour|second|litre|घंटा|घंटे|मिनट|सेकंड|किमी|किग्रा|लीटर)$/
/** "8/2033" is a month of a calendar. */
const months = /^(?:[1-9]|1[0-2])\/(?:19|20|21)\d\d$/
const isNoFraction = (above: Atom, below: Atom) => {
  const pair = `${core(above)}/${core(below)}`
  return units.test(pair) || months.test(pair)
}

/** Where the numerator begins that ends before a place. */
function beginning(row: Row, end: number): number {
  let from = end
  for (;;) {
    const before = row[from - 1]
    const name = row[from - 2]
    if (isFactor(before)) from--
    else if (!isBlank(before) || from === end) return from
    // sin x/x, but the cosine of π/4
    else if (isFunction(name) && !typed(row.slice(from, end)).includes('π')) from -= 2
    // 2 sin x cos x/…
    else if (isFunction(row[from]) && (isNumber(name) || isFunction(row[from - 4]))) from -= 2
    else return from
  }
}

/** Where the denominator ends that begins at a place, unless nobody could tell: "1/2(a+b)". */
function ending(row: Row, start: number, hasNumber: boolean): number | undefined {
  let to = start + (row[start]?.text === '−' ? 1 : 0)
  const isOpen = (place: number) => /^[([]/.test(core(row[place]))
  if (isOpen(to) || (hasNumber && isNumber(row[to]))) {
    to += row[to + 1]?.text === '!' ? 2 : 1
    return isOpen(to) || isSlash(row[to]) ? undefined : to
  }
  while (isFactor(row[to])) {
    if (to > start && /^d[txyu]$/.test(row[to].text)) break // ∫ x/2dx
    if (isCall(row, to)) {
      while (isCall(row, to)) to += 2 // P(A)P(B)
      break
    }
    if ((isFunction(row[to]) || row[to].kind === 'limits') && isBlank(row[to + 1]) && isFactor(row[to + 2])) to++
    to++
    if (isOpen(to)) return undefined // a/n(n+1)
  }
  return isSlash(row[to]) ? undefined : to
}

/** A bracket around all that stands above or below a bar says nothing more. */
const bare = (row: Row): Row =>
  row.length === 1 && row[0].kind === 'bracket' && row[0].open !== '|' ? row[0].inside : row

const trimmed = (row: Row) => row.slice(isBlank(row[0]) ? 1 : 0, isBlank(row[row.length - 1]) ? -1 : undefined)
const isEnd = (atom?: Atom) =>
  atom === undefined || /^[=+−×÷·,;:।.“”]/.test(atom.text) || isSlash(atom) || /^हैं?$/.test(atom.text)

/** In words a fraction fills all the room between "=" and the next sign: "P(E) = favourable outcomes/all outcomes". */
function inWords(row: Row, slash: number): [from: number, to: number] | undefined {
  let from = slash
  let to = slash + 1
  while (!isEnd(row[from - 1])) from--
  while (!isEnd(row[to])) to++
  if (row[from - 1]?.text !== '=' || isSlash(row[to])) return undefined
  return [from + (isBlank(row[from]) ? 1 : 0), to - (isBlank(row[to - 1]) ? 1 : 0)]
}

function reach(row: Row, slash: number): [from: number, to: number] | undefined {
  const isFree = isBlank(row[slash - 1]) && isBlank(row[slash + 1])
  const [above, below] = isFree ? [row[slash - 2], row[slash + 2]] : [row[slash - 1], row[slash + 1]]
  if (!above || !below || isNoFraction(above, below)) return undefined
  if (isWord(above) || isWord(below)) return inWords(row, slash)
  if (isFree) {
    if (isNumber(above) || isNumber(below)) return undefined // a list
    const [from, to] = [beginning(row, slash - 1), ending(row, slash + 2, false)]
    return to === undefined || from === slash - 1 || to === slash + 2 ? undefined : [from, to]
  }
  const from = beginning(row, slash)
  // "sin² x/2" is that of half the angle, and "area(ABC)/2" no half of ABC.
  if (isNumber(below) && row.slice(from, slash).some(isFunction) && core(above)[0] !== '(') return undefined
  if (isWord(row[from - 1])) return undefined
  const to = ending(row, slash + 1, from === slash - 1 && isNumber(above))
  return to === undefined || from === slash || to === slash + 1 || isSlash(row[from - 1]) ? undefined : [from, to]
}

export function withFractions(row: Row): Row {
  const done: Atom[] = []
  let next = 0
  row.forEach((atom, slash) => {
    const found = isSlash(atom) ? reach(row, slash) : undefined
    if (!found || found[0] < next) return
    const [from, to] = found
    const above = bare(trimmed(row.slice(from, slash)))
    const below = bare(trimmed(row.slice(slash + 1, to)))
    done.push(...row.slice(next, from), { kind: 'fraction', text: typed(row.slice(from, to)), above, below })
    next = to
  })
  return next ? [...done, ...row.slice(next)] : row
}
