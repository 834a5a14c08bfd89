import type { BankTopic, QuestionBank } from '../common/bank'
import { shuffle } from '../common/random'
import { newUuid } from '../common/uuid'
import { type MissionResult, ordinary } from './quiz'
import { pairsTopic } from './rounds'

// The matching game: three topics of a class and their rules.

export type Side = 'left' | 'right'

export type PairGame = {
  id: string
  /** The class. */
  g: number
  /** The topics in the order of their column, and again in the order of their rules. */
  left: readonly BankTopic[]
  right: readonly BankTopic[]
  /** The ids that are chosen in each column. */
  selected: Partial<Record<Side, string>>
  /** The ids that have found their rule. */
  matched: readonly string[]
  mistakes: number
  msg: string
}

const size = 3
const shuffled = <T>(items: readonly T[]) => shuffle([...items], ordinary)
const isFirstWithItsRule = ({ rule }: BankTopic, place: number, topics: readonly BankTopic[]) =>
  topics.findIndex(topic => topic.rule === rule) === place

/** Two topics may share a rule; a game has only one of them, so that each rule has one right place. */
export function makePairs(g: number, topics: readonly BankTopic[]): PairGame {
  const three = shuffled(topics).filter(isFirstWithItsRule).slice(0, size)
  const fresh = { selected: {}, matched: [], mistakes: 0, msg: '' }
  return { id: newUuid(), g, left: shuffled(three), right: shuffled(three), ...fresh }
}

export type Move = 'ignored' | 'chosen' | 'right' | 'wrong'

/** Chooses a tile; the second of a pairing decides it. */
export function choose(game: PairGame, side: Side, id: string): [PairGame, Move] {
  if (game.matched.includes(id)) return [game, 'ignored']
  const selected = { ...game.selected, [side]: id }
  if (!selected.left || !selected.right) return [{ ...game, selected }, 'chosen']
  if (selected.left === selected.right) return [{ ...game, selected: {}, matched: [...game.matched, id] }, 'right']
  return [{ ...game, selected: {}, mistakes: game.mistakes + 1 }, 'wrong']
}

export const isComplete = (game: PairGame): boolean => game.matched.length === size

export function pairResult({ id, g, mistakes }: PairGame): MissionResult {
  const stars = Math.max(1, 3 - mistakes)
  return { id, g, topic: pairsTopic, time: Date.now(), score: size, total: size, stars, mistakes, misses: [] }
}

/** A game as the page of the other language reads it. */
export type PackedPairs = Omit<PairGame, 'left' | 'right' | 'msg'> & Record<Side, readonly string[]>

export function packPairs({ left, right, msg, ...game }: PairGame): PackedPairs {
  return { ...game, left: left.map(({ id }) => id), right: right.map(({ id }) => id) }
}

/** The same game; none when the class lacks one of its topics, or when two of them share a rule in this language. */
export function unpackPairs(packed: PackedPairs | null, classes: QuestionBank): PairGame | undefined {
  const topics = (packed && classes[packed.g]?.topics) ?? []
  const column = (ids: readonly string[]) =>
    ids.flatMap(id => topics.find(topic => topic.id === id) ?? []).filter(isFirstWithItsRule)
  if (!packed) return undefined
  const [left, right] = [column(packed.left), column(packed.right)]
  return left.length === size && right.length === size ? { ...packed, left, right, msg: '' } : undefined
}
