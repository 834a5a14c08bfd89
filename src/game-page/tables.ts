/*
 * Makes multiplication questions by calculation alone. `tablePairs` picks the factors for a game,
 * `tableQuestion` turns one pair into a question with four choices, and `tableExamples` works
 * through five other multipliers of the same table.
 */
import type { WorkedExample } from '../common/question'
import { type Lang, type Pair, say } from '../common/text'
import { shuffled } from './choose'
import type { Factors, GameSettings, TableQuestion } from './game'

// The tables challenge makes its own questions: one table, or a range of them, times 1 to 10.

type Choice = Pick<GameSettings, 'tableMode' | 'from' | 'to' | 'table'>

export const challenge: Pair = ['पहाड़ा चैलेंज', 'Tables Challenge']
const mostTimes = 10

/**
 * Also the key that `tablePairs` looks up among the recent questions, so with a new wording the
 * stored ones would no longer match.
 */
const asked = ([table, times]: Factors) => `${table} × ${times} = ?`
const sum = ([table, times]: Factors) => `${Array(times).fill(table).join(' + ')} = ${table * times}`

/** Every pair comes once before any comes again, and first those that the learner has not met lately. */
export function tablePairs(choice: Choice, count: number, recent: readonly string[]): Factors[] {
  const { tableMode, from, to, table } = choice
  // A range of 7 to 5 becomes 5 to 7 and gives 30 pairs; a single table gives 10.
  const [first, last] = tableMode === 'single' ? [table, table] : [Math.min(from, to), Math.max(from, to)]
  const all: Factors[] = []
  for (let each = first; each <= last; each++) for (let times = 1; times <= mostTimes; times++) all.push([each, times])
  const known = new Set(recent)
  const fresh = all.filter(factors => !known.has(asked(factors)))
  const pairs = shuffled(fresh.length ? fresh : all)
  // Adds whole shuffled rounds and cuts the surplus: 10 pairs for a count of 25 grow to 20, then
  // 30. The list only grows if `all` has at least one pair.
  while (pairs.length < count) pairs.push(...shuffled(all))
  return pairs.slice(0, count)
}

/**
 * Times 1 has its own sentence, because `sum` would read `7 = 7` with nothing added.
 */
const added = ([table, times]: Factors): Pair =>
  times === 1
    ? [`${table} को एक बार लें: ${table} × 1 = ${table}।`, `Take ${table} once: ${table} × 1 = ${table}.`]
    : [
        `${table} को ${times} बार जोड़ें: ${sum([table, times])}।`,
        `Add ${table} a total of ${times} times: ${sum([table, times])}.`,
      ]

const grouped = ([table, times]: Factors): Pair =>
  times === 1
    ? [`${table} का 1 समूह है।`, `There is 1 equal group of ${table}.`]
    : [`${table}-${table} के ${times} समूह हैं।`, `There are ${times} equal groups of ${table}.`]

export function tableQuestion(factors: Factors, lang: Lang): TableQuestion {
  const [table, times] = factors
  const product = table * times
  // The four choices run upwards from here and must contain the product. For 56 a draw of 2 gives
  // 54 to 57; for 2 a draw of 3 stops at 0 and gives 0 to 3.
  const lowest = Math.max(0, product - Math.floor(Math.random() * 4))
  const view = {
    q: asked(factors),
    correct: String(product),
    opts: shuffled([0, 1, 2, 3].map(step => String(lowest + step))),
    why: say(added(factors), lang),
  }
  return {
    ...view,
    rule: say(['गुणा बराबर समूहों का जोड़ है।', 'Multiplication adds equal groups.'], lang),
    tip: '',
    sub: say(challenge, lang),
    topicId: 'tables',
    lang,
    other: view,
    factors,
  }
}

/** The same table with the next five multipliers. */
export const tableExamples = ([table, times]: Factors, lang: Lang): WorkedExample[] =>
  [0, 1, 2, 3, 4].map(step => {
    // Wraps after 10: times 8 leads to 9, 10, 1, 2, 3, never back to 8 itself.
    const next: Factors = [table, ((times + step) % mostTimes) + 1]
    const product = `${table} × ${next[1]} = ${table * next[1]}`
    return {
      question: asked(next),
      answer: String(table * next[1]),
      steps: [
        say(grouped(next), lang),
        ...(next[1] > 1 ? [sum(next)] : []),
        say([`इसलिए ${product}।`, `Therefore ${product}.`], lang),
      ],
    }
  })
