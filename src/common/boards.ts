import type { Text } from './text'

/** The boards with books for every class. */
export type WholeBoard = 'ncert' | 'haryana'
/** They, and the schools with a book of their own for one class. */
export type BoardId = WholeBoard | 'brisca'

type Board = {
  /** As results name it. */
  label: Text
  /** The one class that it has; without it, all of them and the tables challenge. */
  onlyClass?: string
}

/** Whose books the game follows, in the order in which they are offered. */
export const boards: Record<BoardId, Board> = {
  ncert: { label: 'CBSE / NCERT' },
  haryana: { label: ['हरियाणा / HBSE', 'Haryana / HBSE'] },
  brisca: { label: ['ब्रिस्का · कक्षा 1', 'Brisca · Class 1'], onlyClass: '1' },
}

export const boardIds = Object.keys(boards) as BoardId[]

export const isBoard = (id: unknown): id is BoardId => boardIds.includes(id as BoardId)

export const isWholeBoard = (id: unknown): id is WholeBoard => isBoard(id) && !boards[id].onlyClass

/** Whether a board has a class, or "tables". */
export const serves = (id: unknown, grade: string): id is BoardId =>
  isBoard(id) && (boards[id].onlyClass ?? grade) === grade
