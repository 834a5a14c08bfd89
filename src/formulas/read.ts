import { type Atom, functions, isWord, type Row, signs } from './atoms'
import { withFractions } from './fractions'
import { lowered, onLine, raised } from './levels'

// Reads a line of text as a textbook would set it. What can't be decided stays as it was typed.

const isLevel = new RegExp(`^[${raised}${lowered}]`, 'u')

/** Fractions that are one sign each. */
const ready: Record<string, string> = { '½': '12', '⅓': '13', '⅔': '23', '¼': '14', '¾': '34' }

const tokens = {
  limit: /lim(?:([ₓₕ]→[₀ₐ])|\(([a-z]→[^()\s]+)\))/y,
  integral: /∫(?: from (\w) to (\w) of| (\w) से (\w) तक)|([a-z]) से (\w) तक ∫/y,
  matrix: /\[(\[[^[\]]+\](?:, \[[^[\]]+\])+)\]/y,
  /** Of one number, letter or bracket; of "√sin x" or "√−1" nobody could tell how far it goes. */
  root: new RegExp(`√(?=[\\p{L}\\p{N}□√([{|]|$)(?!(?:${functions})|[a-zA-Z]\\()`, 'uy'),
  arrow: /([A-Z]+|[a-z]|\d)\u20d7/y,
  bar: /([A-Za-z])\u0304/y,
  /** A function, a number, a word or a product of letters, or else a single sign. */
  plain: new RegExp(
    [
      `(?:${functions}|lim|det|adj)(?![a-z])`,
      /\d{1,3}(?:,\d{2,3})*,\d{3}(?!\d)|\d+(?:\.\d+)?/.source,
      /[A-Za-z]+?(?=[A-Za-z]\u0304)|[A-Za-z]+[′″']*|[\u0900-\u0963\u200c\u200d]+| +|./.source,
    ].join('|'),
    'suy',
  ),
  raised: new RegExp(`[${raised}]+(?:/[${raised}]+)*`, 'uy'),
  lowered: new RegExp(`[${lowered}]+`, 'uy'),
  power: /\^(−?\d+|[A-Za-z□])/y,
  index: /_([A-Za-z]+|[\u0900-\u0963]+)/y,
}

const structures = new RegExp(
  `[/√∫Σ^_${Object.keys(ready).join('')}${raised}${lowered}]|[\u0304\u20d7]|lim|\\[\\[`,
  'u',
)
/** Tells quickly that a text has nothing to draw, for documents that are too long to read all of them. */
export const mayHoldFormula = (text: string): boolean => structures.test(text)

/** Which bracket closes which; one without a partner is a sign like others. */
function partners(text: string): Map<number, number> {
  const found = new Map<number, number>()
  const open: number[] = []
  for (let place = 0; place < text.length; place++) {
    if ('([{'.includes(text[place])) open.push(place)
    const from = ')]}'.includes(text[place]) ? open.pop() : undefined
    if (from !== undefined) found.set(from, place)
  }
  return found
}

const cells = (line: string) => line.split(', ').map(cell => read(cell))

/** Roots in roots; no text of the site has any. */
const deepest = 3

/** Reads a line. What is small already, such as an exponent, keeps its slashes: nobody could read a fraction there. */
export function read(text: string, isSmall = false): Row {
  const closing = partners(text)
  let place = 0
  let depth = 0
  return row(text.length)

  function take(pattern: RegExp): RegExpExecArray | undefined {
    pattern.lastIndex = place
    const found = pattern.exec(text) ?? undefined
    if (found) place = pattern.lastIndex
    return found
  }

  function row(end: number): Row {
    const atoms: Atom[] = []
    while (place < end) {
      const next = withScripts(end)
      const isRemark = next.kind === 'bracket' && next.inside.some(isWord)
      if (isRemark) atoms.push(signs(next.open), ...next.inside, signs(next.close))
      else atoms.push(next)
    }
    return isSmall ? atoms : withFractions(atoms)
  }

  /** The bar that the one here opens, where its level of brackets holds pairs; one between blanks separates. */
  function partnerOfBar(end: number): number | undefined {
    const bars: number[] = []
    for (let next = place; next < end; next++) {
      next = closing.get(next) ?? next
      if (text[next] === '|' && !(text[next - 1] === ' ' && text[next + 1] === ' ')) bars.push(next)
    }
    return bars[0] === place && bars.length % 2 === 0 ? bars[1] : undefined
  }

  function atom(end: number): Atom {
    const from = place
    const sign = text[place]
    if (/[\d \u0900-\u097f]/.test(sign) && text[place + 1] !== '\u20d7') return signs(take(tokens.plain)?.[0] ?? '')
    const whole = <Found extends object>(found: Found) => ({ ...found, text: text.slice(from, place) })
    const partner = sign === '|' ? partnerOfBar(end) : closing.get(place)
    if (partner !== undefined) {
      const matrix = take(tokens.matrix)
      const lines = matrix?.[1].slice(1, -1).split('], [').map(cells)
      if (lines?.every(({ length }) => length === lines[0].length)) return whole({ kind: 'matrix', lines })
      place = from + 1
      const inside = row(partner)
      place = partner + 1
      return whole({ kind: 'bracket', open: sign, inside, close: text[partner] })
    }
    if (depth < deepest && take(tokens.root)) return whole({ kind: 'root', inside: place < end ? argument(end) : [] })
    const said = take(tokens.integral)?.slice(1).filter(Boolean)
    if (said) return whole({ kind: 'limits', sign: '∫', lowered: [signs(said[0])], raised: [signs(said[1])] })
    if (sign === '∫' || sign === 'Σ') {
      place++
      return whole({ kind: 'limits', sign, ...scripts() })
    }
    if (ready[sign] && !isSmall) {
      place++
      const [above, below] = [...ready[sign]].map(signs)
      return whole({ kind: 'fraction', above: [above], below: [below] })
    }
    const limit = take(tokens.limit)
    if (limit) return whole({ kind: 'limits', sign: 'lim', raised: [], lowered: [signs(onLine(limit[1] ?? limit[2]))] })
    const marked = take(tokens.arrow)
    if (marked) return whole({ kind: 'marked', letters: marked[1], mark: 'arrow' })
    const barred = take(tokens.bar)
    if (barred) return whole({ kind: 'marked', letters: barred[1], mark: 'bar' })
    // An exponent may stand behind nothing: ⁿCᵣ
    return signs(isLevel.test(text.slice(place, place + 2)) ? '' : (take(tokens.plain)?.[0] ?? ''))
  }

  /** What a root holds: a bracket, whose place its line takes, or one number or letter. */
  function argument(end: number): Row {
    depth++
    const next = withScripts(end)
    depth--
    return next.kind === 'bracket' && next.open !== '|' ? next.inside : [next]
  }

  function withScripts(end: number): Atom {
    const from = place
    const base = atom(end)
    if (base.kind === 'signs' && base.text && !/[\p{L}\p{M}\p{N}□′″]$/u.test(base.text)) return base
    const { raised, lowered } = scripts(base)
    if (!raised.length && !lowered.length) return base
    return { kind: 'script', text: text.slice(from, place), base, raised, lowered }
  }

  function scripts(base?: Atom) {
    let [raised, lowered]: Row[] = [[], []]
    for (;;) {
      const low = lowered.length ? undefined : lowSigns(base)
      const high = raised.length ? undefined : highSigns()
      if (low) lowered = read(low, true)
      if (high) raised = read(high, true)
      if (!low && !high) return { raised, lowered }
    }
  }

  function lowSigns(base?: Atom): string | undefined {
    const [low] = take(tokens.lowered) ?? []
    return low ? onLine(low) : base?.kind === 'signs' ? take(tokens.index)?.[1] : undefined
  }

  function highSigns(): string | undefined {
    const [high] = take(tokens.raised) ?? []
    return high ? onLine(high) : (take(tokens.power)?.[1] ?? bracketed())
  }

  /** An exponent in brackets, which are not shown. */
  function bracketed(): string | undefined {
    const from = place + 2
    const partner = text[place] === '^' ? closing.get(from - 1) : undefined
    if (!partner || partner === from) return undefined
    place = partner + 1
    return text.slice(from, partner)
  }
}
