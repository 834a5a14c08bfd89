/*
 * Runs the practice app on one page: the address names a screen, and `update` draws it anew into
 * the main element. Listeners sit on that element, so they outlive each redraw; handlers change
 * the shared `view` first and then draw from it. A finished quiz or matching game goes through
 * `finish`, which saves the round and moves the address to the result, and the hash change draws
 * that screen. `start` runs last and listens only when the class materials are there.
 */
import { elements, motion } from '../common/dom'
import { onPage } from '../formulas/show'
import type { SoundCue } from '../game-page/sound/player'
import type { App, Range } from './app-state'
import { ic } from './drawing'
import { restoreSwitch, saveSwitch } from './language-switch'
import { choose, isComplete, pairResult, type Side } from './pairs'
import { type MissionResult, markOf, resultOf } from './quiz'
import { openRounds, pairsTopic, type RoundRecord, roundPrefix } from './rounds'
import { placeOf, screenAt } from './routes'
import { entries } from './screens/library'
import { starCount, words } from './words'

// The practice app: one page, on which every address draws its screen.

const at = elements({ main: HTMLElement, nav: HTMLElement, stars: HTMLElement, live: HTMLElement })
/**
 * Read once as this module runs, so the scripts that fill these globals must come first; an empty
 * object lets `start` notice the lack.
 */
const classes = globalThis.MATH_CLASSES ?? {}
const app: App = {
  classes,
  books: globalThis.NCERT_BOOKS ?? {},
  rounds: openRounds(classes),
  view: { range: 'all', shelf: 1, shelfChapter: '', query: '' },
}
/**
 * The same object as `app.view`: change its fields and never replace it, or the screens and the
 * handlers would part ways.
 */
const { view } = app

const sound = (cue: SoundCue) => globalThis.NimbrelSound?.play(cue)
const focus = (selector: string) => at.main.querySelector<HTMLElement>(selector)?.focus({ preventScroll: true })

/**
 * With `transition` a new screen opens at its top and takes the focus. Without it the scroll
 * position is left alone, but the old elements are gone, so callers set the focus again.
 */
function update({ transition = false, keepLibraryFilters = false } = {}) {
  const place = placeOf(app)
  chrome(place.screen)
  // Arriving at `library/7` sets the shelf to 7 and clears chapter and search, before the screen
  // is drawn from them. Filters brought over from the other language's page are spared.
  if (place.screen === 'library' && place.grade && transition && !keepLibraryFilters)
    Object.assign(view, { shelf: place.grade, shelfChapter: '', query: '' })
  const { title, draw } = screenAt(place, app)
  at.main.innerHTML = draw(app)
  document.title = `${title} · Lumora`
  if (!transition) return
  scrollTo(0, 0)
  at.main.focus({ preventScroll: true })
}

const sections = [
  ['home', words('कक्षाएँ', 'Classes')],
  ['library', words('सूत्र-पुस्तिका', 'Formula book')],
  ['progress', words('मेरी प्रगति', 'My progress')],
] as const

/**
 * A screen without a link of its own, such as a result, marks the classes as present.
 */
function chrome(screen = placeOf(app).screen) {
  const present = sections.some(([section]) => section === screen) ? screen : 'home'
  const links = sections.map(([section, label]) => {
    const isPresent = section === present
    return `<a href="#${section}"${isPresent ? ' class="active" aria-current="page"' : ''}>${ic(section)}${label}</a>`
  })
  at.nav.innerHTML = links.join('')
  const { total } = app.rounds.stats()
  at.stars.innerHTML = ic('star') + starCount(total)
}

/**
 * The warning goes straight into the body, where no redraw wipes it, and its class name keeps a
 * second one from appearing.
 */
function saveRound(round: RoundRecord) {
  if (app.rounds.save(round) || document.querySelector('.storage-warning')) return
  const warning = document.createElement('p')
  warning.className = 'storage-warning'
  warning.textContent = words(
    'प्रगति अभी इस सत्र तक रहेगी। स्थायी बचत के लिए ब्राउज़र में स्टोरेज की अनुमति दें।',
    'Progress is saved for this session. Allow browser storage to keep it for next time.',
  )
  document.body.prepend(warning)
}

function finish(result: MissionResult) {
  sound('finish')
  view.result = result
  // The way back is not saved. Misses are saved for matching games alone, whose list is empty;
  // those of a quiz stay in `view.result`.
  const { parent, misses, ...round } = result
  saveRound(result.topic === pairsTopic ? { ...round, misses } : round)
  location.hash = `result/${result.g}`
}

/**
 * Only an open question takes an answer, so a second click adds nothing and `answers[i]` keeps
 * belonging to `questions[i]`.
 */
function giveAnswer(place: number) {
  const { quiz } = view
  if (!quiz || markOf(quiz, quiz.i) !== 'open') return
  const { choices, answer, why } = quiz.questions[quiz.i]
  const chosen = choices[place]
  const isRight = chosen === answer
  view.quiz = { ...quiz, answers: [...quiz.answers, chosen] }
  sound(isRight ? 'yay' : 'retry')
  at.live.textContent = onPage().withSigns(
    isRight
      ? words(`सही जवाब। ${why}`, `Correct. ${why}`)
      : words(`सही उत्तर ${answer}। ${why}`, `Correct answer ${answer}. ${why}`),
  )
  update()
  focus('[data-action="next"]')
}

/**
 * Of five questions the last has `i` 4; there the quiz moves to `lastQuiz`, from which a language
 * switch on the result screen rebuilds it.
 */
function next() {
  const { quiz } = view
  if (!quiz || markOf(quiz, quiz.i) === 'open') return
  if (quiz.i === quiz.questions.length - 1) {
    view.lastQuiz = quiz
    view.quiz = undefined
    finish(resultOf(quiz))
    return
  }
  sound('next')
  view.quiz = { ...quiz, i: quiz.i + 1 }
  update()
  at.main.focus({ preventScroll: true })
}

const pairMessages = {
  right: words('जोड़ी सही है!', 'A perfect match!'),
  wrong: words('फिर कोशिश करें। इस विषय पर लगने वाला नियम खोजें।', 'Try again. Look for the rule that matches this topic.'),
}

/**
 * The first tile is only marked; the second decides, and its message is both drawn and put into
 * the live region.
 */
function choosePair(side: Side, id: string) {
  if (!view.pair) return
  const [game, move] = choose(view.pair, side, id)
  if (move === 'ignored') return
  view.pair = game
  if (move === 'chosen') sound('tap')
  else {
    sound(move === 'right' ? 'yay' : 'retry')
    view.pair = { ...game, msg: pairMessages[move] }
    at.live.textContent = pairMessages[move]
  }
  update()
  // Whoever plays with the keyboard goes on from the same tile, or from the first that is left.
  focus(`[data-id="${id}"][data-side="${side}"]:not(:disabled)`)
  if (document.activeElement === document.body) focus('[data-side]:not(:disabled), [data-action="pair-result"]')
}

/**
 * Clearing the game before finishing keeps a second press from saving another round.
 */
function finishPairs() {
  const { pair } = view
  if (!pair || !isComplete(pair)) return
  view.pair = undefined
  finish(pairResult(pair))
}

function showClasses() {
  const title = at.main.querySelector<HTMLElement>('#class-title')
  title?.scrollIntoView({ behavior: motion(), block: 'start' })
  title?.focus({ preventScroll: true })
}

function filterClasses(range: Range) {
  view.range = range
  update()
  focus(`[data-filter="${range}"]`)
}

const actions: Record<string, () => void> = { choose: showClasses, next, 'pair-result': finishPairs }

function listen() {
  at.main.addEventListener('click', ({ target }) => {
    // `closest` lets a click on an icon inside a button count. The place is still text here, so
    // the first answer, "0", passes the test below.
    const { filter, answer: place, side, id = '', action } = (target as Element).closest('button')?.dataset ?? {}
    if (filter) filterClasses(filter as Range)
    else if (place) giveAnswer(Number(place))
    else if (side) choosePair(side as Side, id)
    else if (action) actions[action]?.()
  })
  // Redraws the list alone, so that the search field keeps its focus and caret while the learner
  // types.
  const listEntries = (change: Partial<App['view']>) => {
    Object.assign(view, change)
    const list = at.main.querySelector('#entries')
    if (list) list.innerHTML = entries(app)
  }
  at.main.addEventListener('input', ({ target }) => {
    if (target instanceof HTMLInputElement) listEntries({ query: target.value })
  })
  at.main.addEventListener('change', ({ target }) => {
    if (!(target instanceof HTMLSelectElement)) return
    if (target.id === 'shelf-chapter') return listEntries({ shelfChapter: target.value })
    // A new class drops the chapter and search of the old one. It is drawn at once; a changed
    // address then draws it again from the top.
    Object.assign(view, { shelf: Number(target.value), shelfChapter: '', query: '' })
    location.hash = `library/${target.value}`
    update()
  })
  addEventListener('hashchange', () => update({ transition: true }))
  addEventListener('pageshow', ({ persisted }) => persisted && update()) // Safari has emptied the fields
  // This event comes from other tabs. Only the progress screen is redrawn whole; elsewhere the bar
  // suffices and the open screen stays untouched.
  addEventListener('storage', ({ key }) => {
    if (!key?.startsWith(roundPrefix)) return
    if (placeOf(app).screen === 'progress') update()
    else chrome()
  })
  addEventListener('nimbrel-language-switch', () => saveSwitch(app, placeOf(app).screen))
}

function start() {
  if (Object.keys(classes).length !== 12 || !app.books[12] || !globalThis.chapterBrowser) {
    at.main.textContent = words(
      'कक्षा की सामग्री पूरी तरह लोड नहीं हुई। कनेक्शन जाँचें और पेज दोबारा खोलें।',
      'The class materials could not load. Check your connection and reload.',
    )
    return
  }
  listen()
  // `restoreSwitch` runs before `update` does, so the first drawing already has the quiz or game
  // that was carried over.
  update({ transition: true, keepLibraryFilters: restoreSwitch(app) })
  navigator.serviceWorker?.register('/sw.js', { updateViaCache: 'none' }).catch(() => {})
}

start()
