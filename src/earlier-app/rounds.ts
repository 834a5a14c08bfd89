import type { QuestionBank } from '../common/bank'

// The finished rounds of the device. They hold ids and numbers only, so that both languages read the same ones.

export type RoundRecord = {
  id: string
  /** The class. */
  g: number
  /** The topic's id, or "@pairs" for the matching game. */
  topic: string
  /** When it ended, in milliseconds since 1970. */
  time: number
  score: number
  total: number
  /** 0 to 3. */
  stars: number
  /** For the practice of a single formula: its place in the topic. */
  formulaIndex?: number
  /** In the matching game. */
  mistakes?: number
  misses?: readonly unknown[]
}

export type StarSummary = {
  /** The newest first. */
  history: RoundRecord[]
  /** The most stars by class and topic. */
  best: ReadonlyMap<string, number>
  /** The same, but each single formula counts for itself. */
  awards: ReadonlyMap<string, number>
  total: number
}

export type Rounds = ReturnType<typeof openRounds>

export const roundPrefix = 'nimbrel:round:'
export const pairsTopic = '@pairs'

export const topicKey = (grade: number, topic: string): string => `${grade}/${topic}`
export const formulaKey = (grade: number, topic: string, index: number): string => `${grade}/${topic}/formula/${index}`

/** The rounds that are worth stars in these classes. */
export function openRounds(classes: QuestionBank) {
  /** What was played on this page, in case the device keeps nothing. */
  const played = new Map<string, RoundRecord>()

  /** Keeps a round; tells whether the device will remember it. */
  function save(round: RoundRecord): boolean {
    const key = roundPrefix + round.id
    played.set(key, round)
    try {
      localStorage.setItem(key, JSON.stringify(round))
      return true
    } catch {
      return false
    }
  }

  function records(): RoundRecord[] {
    const found = new Map(played)
    try {
      for (const key of Object.keys(localStorage).filter(name => name.startsWith(roundPrefix))) {
        const round = roundIn(localStorage.getItem(key), classes)
        if (round) found.set(key, round)
      }
    } catch {
      // what was found so far counts
    }
    return [...found.values()].sort((a, b) => b.time - a.time)
  }

  function stats(): StarSummary {
    const history = records()
    const best = new Map<string, number>()
    const awards = new Map<string, number>()
    for (const { g, topic, formulaIndex, stars } of history) {
      const key = topicKey(g, topic)
      raise(best, key, stars)
      raise(awards, Number.isInteger(formulaIndex) ? formulaKey(g, topic, Number(formulaIndex)) : key, stars)
    }
    return { history, best, awards, total: [...awards.values()].reduce((sum, stars) => sum + stars, 0) }
  }

  return { save, stats }
}

function raise(most: Map<string, number>, key: string, stars: number) {
  most.set(key, Math.max(stars, most.get(key) ?? 0))
}

/** A stored round; anything else that stands in its place counts as none. */
function roundIn(text: string | null, classes: QuestionBank): RoundRecord | undefined {
  try {
    const round: RoundRecord | null = JSON.parse(text ?? 'null')
    const isRound = round && classes[round.g] && [0, 1, 2, 3].includes(round.stars) && Number.isFinite(round.time)
    return isRound ? round : undefined
  } catch {
    return undefined
  }
}
