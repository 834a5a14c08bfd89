/*
 * Lets a learner work through written tasks for the syllabus, class and chapter chosen in the
 * form. refresh() turns the form into a pool of activities, a click on the next button has
 * choose() render one of them, and draw() puts it on the page in either language. The pool, the
 * task on show and the questions already seen are kept in module variables. Other code reaches
 * refresh() through the global WrittenPractice; it also runs here once the questions are no longer
 * awaited.
 */
import { type ActivityPair, variantsOf, type WrittenActivity } from '../common/activity'
import { elements, fillSelect, pageLang, reveal, sayOpened, told, write } from '../common/dom'
import { questionsLoading, questionsLost, untilThere } from '../common/later'
import type { Level } from '../common/random'
import type { Lang } from '../common/text'
import { maths } from '../formulas/show'
import type { SoundCue } from '../game-page/sound/player'

const mostRemembered = 2000

const at = elements({
  syllabus: HTMLSelectElement,
  grade: HTMLSelectElement,
  chapter: HTMLSelectElement,
  level: HTMLSelectElement,
  writtenPractice: HTMLElement,
  activityType: HTMLSelectElement,
  activityStatus: HTMLElement,
  nextActivity: HTMLButtonElement,
  activityBody: HTMLElement,
  activityPrompt: HTMLElement,
  activityFigure: HTMLElement,
  activityDraft: HTMLTextAreaElement,
  activityTranslate: HTMLButtonElement,
  activityReveal: HTMLButtonElement,
  activitySolution: HTMLElement,
  paperFormat: HTMLSelectElement,
})

/** The tasks are still on their way. */
let areAwaited = true
/**
 * Syllabus, class and chapter of the last refresh, joined by slashes, to tell a new choice from a
 * mere change of language.
 */
let scope = ''
let pool: WrittenActivity[] = []
let shown: ActivityPair | undefined
/** The learner reads the task in the language that the page doesn't speak. */
let isTranslated = false
/** English questions that were shown already. */
let seen = new Set<string>()

const sound = (cue: SoundCue) => globalThis.NimbrelSound?.play(cue)

function reset() {
  shown = undefined
  isTranslated = false
  at.activityBody.hidden = true
  at.activityDraft.value = ''
}

/** Follows the form: its syllabus, class, chapter and language. */
function refresh() {
  const [board, grade, chapter] = [at.syllabus.value, at.grade.value, at.chapter.value]
  const next = [board, grade, chapter].join('/')
  // With the same scope the task and the learner's draft stay, and draw() below writes the task
  // again in the language the page has now.
  if (next !== scope) reset()
  scope = next
  const activities = globalThis.MathActivities
  // Gives an empty list while the tasks are awaited, so a pool that is only partly there is never
  // offered.
  const list = (of: string) => (!areAwaited && activities?.list(board, grade, of)) || []
  pool = list(chapter)
  at.writtenPractice.hidden = !activities?.covers(board, chapter)
  at.nextActivity.hidden = !pool.length
  at.activityStatus.dataset.kind = areAwaited ? 'info' : 'error'
  write(at.activityStatus, pool.length ? '' : areAwaited ? questionsLoading : questionsLost)
  const types = Object.entries(activities?.labels ?? {}).filter(([type]) =>
    pool.some(activity => activity.type === type),
  )
  fillSelect(at.activityType, [['all', ['सभी प्रकार', 'All types']], ...types])
  // While the tasks are awaited, covers() answers for them: "all" is not "extra", so every whole
  // board gets the written formats at once. Afterwards the real list of the class decides.
  const hasWritten = areAwaited ? activities?.covers(board, 'all') : list('all').length
  fillSelect(at.paperFormat, [
    ['choice', ['सही उत्तर पर गोला लगाएँ (बहुविकल्पीय)', 'Circle the answer (multiple choice)']],
    ['objective', ['विविध वस्तुनिष्ठ प्रश्न', 'Varied objective questions']],
    ...(hasWritten
      ? ([
          ['mixed', ['मिश्रित · विकल्प और लिखित', 'Mixed · multiple choice and written']],
          ['written', ['लिखित प्रश्न', 'Written questions']],
        ] as const)
      : []),
  ])
  draw()
}

function draw() {
  if (!shown) return
  const other: Lang = pageLang() === 'en' ? 'hi' : 'en'
  const lang = isTranslated ? other : pageLang()
  globalThis.MathFigures?.show(at.activityFigure, shown.visual, lang)
  at.activityPrompt.replaceChildren(told('', maths(shown[lang].question)))
  at.activitySolution.replaceChildren(told('', maths(shown[lang].solution)))
  for (const text of [at.activityPrompt, at.activitySolution]) text.lang = lang
  write(at.activityTranslate, lang === 'en' ? 'हिंदी में देखें' : 'Read in English')
}

/** A task that was not shown yet, from a random place on; when all were, the last one looked at. */
function choose(): ActivityPair | undefined {
  const type = at.activityType.value
  // One candidate for each variant, numbered from 2: an activity with three variants gives 2, 3
  // and 4.
  const candidates = pool
    .filter(activity => type === 'all' || activity.type === type)
    .flatMap(activity => Array.from({ length: variantsOf(activity) }, (_, place) => [activity, place + 2] as const))
  // With no candidates the remainder is NaN, both slices below are empty and the result is
  // undefined, which the click handler ignores.
  const start = crypto.getRandomValues(new Uint32Array(1))[0] % candidates.length
  let pair: ActivityPair | undefined
  // Goes round once from the random place: with five candidates and a start of 2 the order is 2,
  // 3, 4, 0, 1.
  for (const [activity, n] of [...candidates.slice(start), ...candidates.slice(0, start)]) {
    pair = globalThis.MathActivities?.render(activity, n, at.level.value as Level)
    if (pair && !seen.has(pair.en.question)) break
  }
  return pair
}

at.nextActivity.addEventListener('click', () => {
  const next = choose()
  if (!next) return
  seen.add(next.en.question)
  // The newest question stays in the fresh set, so that it isn't offered again straight away.
  if (seen.size > mostRemembered) seen = new Set([next.en.question])
  shown = next
  isTranslated = false
  at.activityDraft.value = ''
  at.activitySolution.hidden = true
  // Has to come before the body is shown, or the first task after a reset couldn't be told from
  // the later ones.
  if (at.activityBody.hidden) sayOpened(at.activityPrompt)
  at.activityBody.hidden = false
  draw()
  reveal(at.activityBody)
  sound('next')
})

at.activityTranslate.addEventListener('click', () => {
  isTranslated = !isTranslated
  draw()
  if (at.activitySolution.hidden) reveal(at.activityPrompt) // else the solution in sight has changed too
  sound('tap')
})

at.activityReveal.addEventListener('click', () => {
  at.activitySolution.hidden = !at.activitySolution.hidden
  if (!at.activitySolution.hidden) {
    sayOpened(at.activitySolution)
    reveal(at.activitySolution)
  }
  sound('hint')
})

at.activityType.addEventListener('change', reset)

void untilThere().then(() => {
  areAwaited = false
  refresh()
})

const service = { refresh }
export type PracticeService = typeof service
globalThis.WrittenPractice = service
