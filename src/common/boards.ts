import type { Text } from './text'

export type BoardId = 'ncert' | 'haryana' | 'brisca'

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

export const isBoard = (id: unknown): id is BoardId => Object.keys(boards).includes(id as string)

/** Whether a board has a class, or "tables". */
export const serves = (id: unknown, grade: string): id is BoardId =>
  isBoard(id) && (boards[id].onlyClass ?? grade) === grade
