import { type App, type Range, ranges } from './app-state'
import { topicParent } from './chapters'
import { type PackedPairs, packPairs, unpackPairs } from './pairs'
import { type MissionResult, type PackedQuiz, packQuiz, resultOf, unpackQuiz } from './quiz'
import { pairsTopic } from './rounds'

// Each language has its own page. What the learner has open travels there in the storage of the tab.

const key = 'nimbrel:switch'

type SwitchState = {
  hash: string
  quiz: PackedQuiz | null
  pairsState: PackedPairs | null
  result: MissionResult | null
  shelf: number
  shelfChapter: string
  range: Range
}

/** Keeps what is open on the screen that the address names. */
export function saveSwitch({ view }: App, screen: string): void {
  const { quiz, lastQuiz, pair, result, shelf, shelfChapter, range } = view
  const isResult = screen === 'result'
  const state: SwitchState = {
    hash: location.hash,
    quiz: packQuiz(isResult ? lastQuiz : quiz),
    pairsState: screen === 'pairs' && pair ? packPairs(pair) : null,
    // What it says in words, the other page makes anew from the quiz.
    result: isResult && result ? { ...result, parent: undefined, misses: [] } : null,
    shelf,
    shelfChapter,
    range,
  }
  try {
    sessionStorage.setItem(key, JSON.stringify(state))
  } catch {
    // the other page then starts this screen afresh
  }
}

/** Takes up what the page of the other language left; tells whether there was anything for this address. */
export function restoreSwitch(app: App): boolean {
  const { classes, view } = app
  try {
    const text = sessionStorage.getItem(key)
    sessionStorage.removeItem(key)
    const state: SwitchState | null = JSON.parse(text ?? 'null')
    if (state?.hash !== location.hash) return false
    view.range = state.range in ranges ? state.range : 'all'
    if (classes[state.shelf]) view.shelf = state.shelf
    view.shelfChapter = state.shelfChapter || ''
    view.pair = unpackPairs(state.pairsState, classes)
    const quiz = unpackQuiz(state.quiz, classes)
    if (quiz) quiz.parent = topicParent(quiz.g, quiz.t)
    if (state.result) restoreResult(app, state.result, quiz)
    else view.quiz = quiz
    return true
  } catch {
    return false
  }
}

function restoreResult({ view }: App, result: MissionResult, quiz: ReturnType<typeof unpackQuiz>) {
  view.result = result
  if (!quiz || result.topic === pairsTopic) return
  view.lastQuiz = quiz
  view.result = { ...result, parent: quiz.parent, misses: resultOf(quiz).misses }
}
