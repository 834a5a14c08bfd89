/*
 * Leads from a press on a start button to the first question. `start` shuts out a second run and
 * waits for the account; `startAs` then does the rest in one go: read the form, check the player,
 * prepare the questions, begin the game. Whatever is thrown on the way becomes a refusal on the
 * page, and the buttons are released in the end either way.
 */
import { isAccountName, isTypedCode } from '../accounts/rules'
import { store } from '../common/storage'
import type { Pair } from '../common/text'
import { newUuid } from '../common/uuid'
import { keepList, keptList, keyOf, type Player, playing, refuse } from './account'
import { chooseQuestions, inFormat, questionKey } from './choose'
import { topicItems } from './form'
import { type Asked, begin, type GameSettings, type Played } from './game'
import { at, hold, show, sound } from './page'
import { applyAccount } from './player'
import { clock, showQuestion } from './quiz'
import { noContent, readSettings } from './settings'
import { tablePairs, tableQuestion } from './tables'

const recentKept = 2000

/**
 * True during the wait for the account too, so a second call in that time returns at once.
 */
let starting = false
export const isStarting = (): boolean => starting

/** Begins a game from the form as it stands; `signedIn` settles once the account's own choices are in it. */
export async function start(signedIn: Promise<unknown>): Promise<void> {
  if (starting) return
  starting = true
  const release = hold([at.start, at.again, at.lessonPlay, at.gameRestart, at.openLesson])
  try {
    const player = await playing(signedIn)
    if (player) startAs(player)
  } catch (error) {
    const reason = error instanceof Error ? error.message : String(error)
    refuse([
      `सवाल तैयार नहीं हुए। दूसरा विषय चुनें। ${reason}`,
      `Questions could not be prepared. Choose another topic. ${reason}`,
    ])
  } finally {
    release()
    starting = false
  }
}

function startAs(player: Player) {
  // Comes before the form is read, so that the settings include whatever it changes there.
  applyAccount()
  const chosen = readSettings()
  const problem = playerProblem(chosen)
  if (problem) {
    refuse(problem.text)
    problem.field.focus()
    return
  }
  // Only after the check: a refused start leaves the clock alone.
  clock.rest()
  // The name and code are split off, so the stored choices don't contain them.
  const { student, studentCode, ...choices } = chosen
  store(keyOf('settings', player.actorId), choices)
  const settings: Played = {
    ...chosen,
    schoolId: player.id,
    actorId: player.actorId,
    role: player.role,
    studentId: player.student?.id,
    attemptId: newUuid(),
    startedAt: new Date().toISOString(),
  }
  const recent = keptList<string>('recent-questions', player.actorId)
  // If this throws, neither `begin` nor the recent list is reached.
  const questions = prepared(settings, recent)
  const game = begin(settings, inFormat(questions, settings))
  // Noted at the start, so the questions count as recent even when the game is never finished.
  keepList('recent-questions', player.actorId, [...questions.map(questionKey), ...recent], recentKept)
  sound('start')
  show('game')
  showQuestion(game)
}

/**
 * Reports the first problem only, name before code.
 */
function playerProblem({ student, studentCode }: GameSettings): { text: Pair; field: HTMLInputElement } | undefined {
  if (!isAccountName(student))
    return {
      text: ['विद्यार्थी का नाम लिखें (1–120 अक्षर)।', 'Enter the student’s name (1–120 characters).'],
      field: at.studentName,
    }
  if (!isTypedCode(studentCode))
    return {
      text: ['विद्यार्थी कोड अधिकतम 60 अक्षरों का रखें।', 'Use at most 60 characters for the student code.'],
      field: at.studentCode,
    }
}

function prepared(settings: Played, recent: readonly string[]): Asked[] {
  const { grade, chapter, topic, level, lang, count } = settings
  if (grade === 'tables') return tablePairs(settings, count, recent).map(factors => tableQuestion(factors, lang))
  const engine = globalThis.VondraContent
  if (!engine) throw new Error(noContent)
  // Entries of other kinds are dropped. A single chosen topic replaces this list, unless the list
  // is empty.
  const all = topicItems().flatMap(([{ id, kind }]) => (kind === 'topic' ? [id] : []))
  return chooseQuestions(
    { ...settings, topics: topic === 'all' || !all.length ? all : [topic] },
    (chosen, seed) => engine.question({ grade, chapter, topic: chosen, level, lang, seed }),
    recent,
  )
}
