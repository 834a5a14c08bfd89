import type { Exercise } from '../../classes/kit/topic'
import type { RandomInt } from '../../common/random'
import { type Pair, say, type Text } from '../../common/text'

/** What a chapter's question is made from: the level from 0 (easy) to 3, and which of six kinds of question it is. */
export type Draws = {
  r: RandomInt
  level: number
  kind: number
  /** Two numbers whose sum stays within the level. */
  a: number
  b: number
}

/** A chapter of the school's book, with the one topic that practises it. */
export type ReferenceChapter = { slug: string; title: Pair; rule: Pair; make(draws: Draws): Exercise }

/** Different choices, the answer first. Times of day are filled up with the hours that follow. */
export function question(q: Text, answer: Text, others: readonly Text[], why: Text): Exercise {
  const choices = [...new Set([answer, ...others])]
  const [, hour, minutes] = /^(\d+):(\d\d)$/.exec(String(answer)) ?? []
  for (let later = 0; hour && choices.length < 4; later++) {
    const time = `${((Number(hour) + later) % 12) + 1}:${minutes}`
    if (!choices.includes(time)) choices.push(time)
  }
  if (choices.length !== 4) throw new Error(`Reference question has invalid alternatives: ${say(q, 'en')}`)
  return { q, choices, why }
}

/** A question about a number. Its wrong choices lie some steps away, never below 0. */
export function nearby(q: Text, answer: number, why: Text, step = 1): Exercise {
  const others = [answer - step, answer + step, answer + 2 * step].filter(other => other >= 0)
  if (others.length < 3) others.push(answer + 3 * step)
  return question(q, `${answer}`, others.map(String), why)
}
