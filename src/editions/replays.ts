import type { Exercise } from '../classes/kit/topic'
import type { QuizQuestion } from '../common/question'
import { say } from '../common/text'

const enough = 5

/** Up to five exercises, none that reads and looks like another or like the question on the screen. */
export function replays<Asked extends Pick<Exercise, 'q' | 'figureKey'>>(
  current: QuizQuestion,
  attempts: number,
  replay: (attempt: number) => Asked,
): Asked[] {
  const seen = new Set([current.practiceKey ?? `${current.canonical.q}|`])
  const found: Asked[] = []
  for (let attempt = 1; attempt <= attempts && found.length < enough; attempt++) {
    const exercise = replay(attempt)
    const key = `${say(exercise.q, 'en')}|${exercise.figureKey ?? ''}`
    if (seen.has(key)) continue
    seen.add(key)
    found.push(exercise)
  }
  return found
}
