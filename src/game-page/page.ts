import { elements, pageLang } from '../common/dom'
import type { Figure } from '../common/figure'
import type { SoundCue } from './sound/player'

export const at = elements({
  downloadLink: HTMLAnchorElement,
  home: HTMLElement,
  who: HTMLElement,
  identity: HTMLElement,
  playerFields: HTMLElement,
  studentName: HTMLInputElement,
  studentCodeLabel: HTMLElement,
  studentCode: HTMLInputElement,
  nameHint: HTMLElement,
  language: HTMLSelectElement,
  syllabus: HTMLSelectElement,
  syllabusNote: HTMLElement,
  grade: HTMLSelectElement,
  class1SchoolChoice: HTMLElement,
  class1SchoolHint: HTMLElement,
  briscaClass1: HTMLButtonElement,
  tablesSetup: HTMLElement,
  tableMode: HTMLSelectElement,
  tableRangeControls: HTMLElement,
  tableFrom: HTMLSelectElement,
  tableTo: HTMLSelectElement,
  tableSingleControls: HTMLElement,
  tableSelect: HTMLSelectElement,
  tableSeconds: HTMLSelectElement,
  curriculumSetup: HTMLElement,
  chapter: HTMLSelectElement,
  chapterBookTitle: HTMLElement,
  topic: HTMLSelectElement,
  openLesson: HTMLButtonElement,
  quizFormat: HTMLSelectElement,
  level: HTMLSelectElement,
  quizTimerSetup: HTMLElement,
  quizSeconds: HTMLSelectElement,
  quizSecondsHint: HTMLElement,
  count: HTMLSelectElement,
  setupError: HTMLElement,
  start: HTMLButtonElement,
  testSetup: HTMLElement,
  testAll: HTMLButtonElement,
  testClear: HTMLButtonElement,
  testChapters: HTMLElement,
  paperFormat: HTMLSelectElement,
  testLevel: HTMLSelectElement,
  testCount: HTMLInputElement,
  testStudentCount: HTMLInputElement,
  downloadTests: HTMLButtonElement,
  downloadAnswerKey: HTMLButtonElement,
  testProgress: HTMLElement,
  last: HTMLElement,
  lesson: HTMLElement,
  lessonBack: HTMLButtonElement,
  lessonTitle: HTMLElement,
  lessonName: HTMLElement,
  lessonText: HTMLElement,
  lessonExample: HTMLElement,
  lessonPlay: HTMLButtonElement,
  game: HTMLElement,
  gameBack: HTMLButtonElement,
  gameRestart: HTMLButtonElement,
  chapterBanner: HTMLElement,
  player: HTMLElement,
  score: HTMLElement,
  counter: HTMLElement,
  fill: HTMLElement,
  timer: HTMLElement,
  translateToggle: HTMLButtonElement,
  guideOpen: HTMLButtonElement,
  translationPanel: HTMLElement,
  translationTitle: HTMLElement,
  translationText: HTMLElement,
  translationClose: HTMLButtonElement,
  question: HTMLElement,
  questionFigure: HTMLElement,
  answers: HTMLElement,
  status: HTMLElement,
  explain: HTMLElement,
  next: HTMLButtonElement,
  results: HTMLElement,
  resultDetails: HTMLElement,
  final: HTMLElement,
  summary: HTMLElement,
  praise: HTMLElement,
  resultSaveStatus: HTMLElement,
  mistakes: HTMLElement,
  again: HTMLButtonElement,
  back: HTMLButtonElement,
  guideOverlay: HTMLElement,
  guideHeading: HTMLElement,
  guideClose: HTMLButtonElement,
  guideTopic: HTMLElement,
  guideTabs: HTMLElement,
  guideSteps: HTMLElement,
  guidePrev: HTMLButtonElement,
  guideNext: HTMLButtonElement,
})

const screens = ['home', 'lesson', 'game', 'results'] as const
export type Screen = (typeof screens)[number]

export const shownScreen = (): Screen => screens.find(screen => !at[screen].hidden) ?? 'home'

const endings: [screen: Screen, end: () => void][] = []

/** Ends something of a screen whenever another one takes its place. */
export function whenLeft(screen: Screen, end: () => void): void {
  endings.push([screen, end])
}

/** Where a reader of a screen begins, and the keyboard goes on. */
const beginnings: Partial<Record<Screen, HTMLElement>> = { home: at.who, lesson: at.lessonTitle, results: at.final }

/** After what the line stands that tells who plays, with the way out for the next one. */
export const identityAfter: Partial<Record<Screen, Element | null>> = {
  home: at.identity.previousElementSibling,
  results: at.final,
}

/** The button for the sounds, and its place on the other screens; a game hides their header. */
const soundButton = document.getElementById('sound-toggle')
const soundPlace = soundButton?.parentElement

/** Shows one screen in place of the others, from its top. */
export function show(next: Screen): void {
  const last = shownScreen()
  if (last !== next) for (const [screen, end] of endings) if (screen === last) end()
  for (const screen of screens) at[screen].hidden = screen !== next
  document.documentElement.dataset.screen = next
  const place = next === 'game' ? at.timer.parentElement : soundPlace
  if (soundButton) place?.append(soundButton)
  identityAfter[next]?.after(at.identity)
  if (last !== next) beginnings[next]?.focus()
  scrollTo(0, 0)
}

/** Shows a question's figure; the game goes on without one that can't be drawn. */
export function drawFigure(element: HTMLElement, figure?: Figure | null): void {
  try {
    globalThis.MathFigures?.show(element, figure, pageLang())
  } catch {
    element.hidden = true
  }
}

export const sound = (cue: SoundCue): void => globalThis.NimbrelSound?.play(cue)

export const randomSeed = (): number => crypto.getRandomValues(new Uint32Array(1))[0]

type Control = HTMLButtonElement | HTMLInputElement | HTMLSelectElement | HTMLTextAreaElement

const held = new Map<Control, { holders: number; wasDisabled: boolean }>()

/**
 * Disables controls until the returned release; one that several hold waits for the last of them. A disabled control loses
 * the focus, and gets it back: the keyboard would begin anew far above.
 */
export function hold(controls: Iterable<Control>): () => void {
  const own = [...controls]
  const focused = own.find(control => control === document.activeElement)
  for (const control of own) {
    const state = held.get(control) ?? { holders: 0, wasDisabled: control.disabled }
    state.holders++
    held.set(control, state)
    control.disabled = true
  }
  return () => {
    for (const control of own) {
      const state = held.get(control)
      if (!state || --state.holders) continue
      held.delete(control)
      control.disabled = state.wasDisabled
    }
    if (document.activeElement === document.body) focused?.focus({ preventScroll: true })
  }
}
