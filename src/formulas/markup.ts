import { escaped } from '../common/markup'
import { type Atom, isTall, isWord, type Kind, type Row, typed } from './atoms'
import { isStructure, optionsIn, type Part, type Piece, partsOf, pieces } from './parts'

// Formulas on a page. The text of each stands there once, whole and unseen; beside it is its drawing, whose letters are no
// text, so that it is neither read aloud nor copied.

const tag = (name: string, ...inside: string[]) => `<span class="${name}">${inside.join('')}</span>`
const plain = (...inside: string[]) => `<span>${inside.join('')}</span>`
const glyphs = (text: string, kind = '') => `<i${kind && ` class="${kind}"`} data-t="${escaped(text)}"></i>`

function rowMarkup(row: Row): string {
  let markup = ''
  let text = ''
  const flush = () => {
    if (text) markup += glyphs(text)
    text = ''
  }
  for (const atom of row) {
    if (atom.kind === 'signs') text += atom.text
    else if (atom.kind === 'bracket' && !isStructure(atom) && pieces(atom.inside).length === 1) text += atom.text
    else {
      flush()
      markup += atomMarkup(atom)
    }
  }
  flush()
  return markup
}

/** What is raised and lowered behind something, which may be as high as an integral sign or a fraction. */
function scripts({ raised, lowered }: { raised: Row; lowered: Row }, height: '' | 'great' | 'tall'): string {
  if (raised.length && lowered.length) return tag(`ends ${height}`, plain(rowMarkup(raised)), plain(rowMarkup(lowered)))
  const name = raised.length ? 'sup' : 'sub'
  return `<${name} class="${height}">${rowMarkup(raised.length ? raised : lowered)}</${name}>`
}

/** A sign that grows with what it stands beside; its closing partner is its mirror image. */
const stroke = (path: string) => `<svg viewBox="0 0 8 40" preserveAspectRatio="none"><path d="${path}"/></svg>`
const root = stroke('M0 24 2 21 5 40 8 0')
const round = stroke('M7 0Q-1 20 7 40')
const square = stroke('M7 0H2V40H7')
const curly = stroke('M7 0Q4 0 4 6V14Q4 20 1 20Q4 20 4 26V34Q4 40 7 40')
const bar = stroke('M4 0V40')
const fences: Record<string, string> = { '(': round, ')': round, '[': square, ']': square, '{': curly, '}': curly }
const fence = (open: string, inside: string, close: string) =>
  tag('fence', fences[open] ?? bar, inside, fences[close] ?? bar)

const kindOf = ({ above, below }: Kind<'fraction'>) =>
  above.some(isWord) || below.some(isWord) ? 'words' : below.some(isTall) ? 'deep' : ''

function atomMarkup(atom: Atom): string {
  switch (atom.kind) {
    case 'signs':
      return glyphs(atom.text)
    case 'fraction':
      return tag(`over ${kindOf(atom)}`, plain(rowMarkup(atom.above)), plain(rowMarkup(atom.below)))
    case 'root':
      return tag('root', root, plain(rowMarkup(atom.inside)))
    case 'script':
      return (atom.base ? rowMarkup([atom.base]) : '') + scripts(atom, atom.base && isTall(atom.base) ? 'tall' : '')
    case 'bracket': {
      const { open, inside, close } = atom
      const found = pieces(inside)
      const own = found.length > 1 ? broken(found) : rowMarkup(inside)
      return inside.some(isTall) ? fence(open, own, close) : plain(glyphs(open), own, glyphs(close))
    }
    case 'matrix': {
      const name = atom.lines.flat(2).some(isTall) ? 'column tall' : 'column'
      const columns = atom.lines[0].map((_, place) =>
        tag(name, ...atom.lines.map(cells => plain(rowMarkup(cells[place] ?? [])))),
      )
      return fence('[', columns.join(''), ']')
    }
    case 'limits': {
      if (atom.sign === 'lim') return tag('under', plain(glyphs('lim')), plain(rowMarkup(atom.lowered)))
      const isIntegral = atom.sign === '∫'
      const sign = glyphs(atom.sign, isIntegral ? 'integral' : '')
      return atom.raised.length + atom.lowered.length ? sign + scripts(atom, isIntegral ? 'great' : '') : sign
    }
    case 'marked':
      return glyphs(atom.letters, atom.mark === 'bar' ? 'barred' : 'arrow')
  }
}

/** Pieces that may stand on lines of their own. */
const broken = (found: readonly Piece[]): string =>
  found
    .map(({ row, isApart }, place) => (isApart ? glyphs(' ') : place ? '<wbr>' : '') + tag('piece', rowMarkup(row)))
    .join('')

function partMarkup(part: Part): string {
  const { kind, text } = part
  if (kind === 'word') return escaped(text)
  if (kind === 'formula')
    return tag('formula', plain(escaped(text)), `<span aria-hidden="true">${broken(part.pieces)}</span>`)
  return part.pieces.map(({ row, isApart }) => (isApart ? ' ' : '') + tag('piece', escaped(typed(row)))).join('')
}

const textMarkup = (text: string) => partsOf(text).map(partMarkup).join(' ')

/** The style sheet puts as many options side by side as there is room for: all, two or one. */
function line(text: string): string {
  const options = optionsIn(text)
  if (!options) return textMarkup(text)
  const [a, b, c, d] = options.map(option => plain(textMarkup(option)))
  return tag('options', plain(a, '   ', b), '   ', plain(c, '   ', d))
}

/** A printed text as markup; what stands on the page as text is the text itself. */
export const typeset = (text: string): string => text.split('\n').map(line).join('\n')
