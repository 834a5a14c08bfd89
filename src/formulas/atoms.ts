// What a line of text is made of, as a textbook would set it.

/** Pieces that stand beside each other. */
export type Row = readonly Atom[]

/** `text` is how it was typed: the texts of a row make up its line again. */
export type Atom = { text: string } & (
  | { kind: 'signs' } // a word, a number, a blank or a single sign
  | { kind: 'fraction'; above: Row; below: Row }
  | { kind: 'root'; inside: Row }
  | { kind: 'script'; base?: Atom; raised: Row; lowered: Row }
  | { kind: 'bracket'; open: string; close: string; inside: Row }
  | { kind: 'matrix'; lines: readonly (readonly Row[])[] }
  | { kind: 'limits'; sign: string; raised: Row; lowered: Row }
  | { kind: 'marked'; letters: string; mark: 'bar' | 'arrow' }
)
export type Kind<Name extends Atom['kind']> = Extract<Atom, { kind: Name }>

export const signs = (text: string): Kind<'signs'> => ({ kind: 'signs', text })
export const typed = (row: Row): string => row.map(({ text }) => text).join('')
export const isBlank = (atom?: Atom): boolean => atom?.text[0] === ' '

/** Functions that are written without a bracket: "sin x", "ln 2". */
export const functions = 'cosec|sin|cos|tan|cot|sec|log|ln'
const functionName = new RegExp(`^(?:${functions})$`)

/** An atom without what is raised or lowered behind it. */
export const core = (atom?: Atom): string => (atom?.kind === 'script' ? core(atom.base) : (atom?.text ?? ''))
export const isFunction = (atom?: Atom): boolean => functionName.test(core(atom))

const shortWords = /^(?:an|as|at|by|if|in|is|it|of|on|or|so|to)$/
/** A word of the language, no product of letters such as "bh". */
export const isWord = (atom?: Atom): boolean =>
  atom?.kind === 'signs' &&
  (/^[\u0900-\u097f]|^[A-Za-z][a-z]{2,}$/.test(atom.text) || shortWords.test(atom.text)) &&
  !/^(?:lim|det|adj)$/.test(atom.text) &&
  !isFunction(atom)

/** Higher than a line, so that brackets grow with it. */
export const isTall = (atom: Atom): boolean => {
  if (atom.kind === 'script') return atom.base !== undefined && isTall(atom.base)
  if (atom.kind === 'bracket' || atom.kind === 'root') return atom.inside.some(isTall)
  return atom.kind === 'fraction' || atom.kind === 'matrix'
}
