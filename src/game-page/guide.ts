/*
 * Opens, fills and closes the overlay of worked examples, and handles its keys. Opening rests the
 * clock and remembers the focus; closing lets the clock resume and gives the focus back. The
 * examples are kept in the game record, while the place of the one on show is kept here. Whatever
 * changes the examples or the place ends in one drawing function, which builds heading, tabs and
 * steps anew from those two.
 */
import { h, pageLang, sayOpened, told, write } from '../common/dom'
import { untilThere } from '../common/later'
import type { WorkedExample } from '../common/question'
import { heading, type Pair } from '../common/text'
import { maths } from '../formulas/show'
import { line } from './explanation'
import { currentGame, currentQuestion, type Game, presentTopic } from './game'
import { at, drawFigure, sound } from './page'
import { clock, resumeClock } from './quiz'
import { tableExamples } from './tables'

// Worked examples over the game, whose clock rests meanwhile.

let selected = 0
/**
 * What had the focus when the guide opened. It is null before the first opening.
 */
let focusBefore: Element | null = null

/**
 * The overlay's own hidden attribute is the state, so there is no second flag that could fall out
 * of step with it.
 */
export const isGuideOpen = (): boolean => !at.guideOverlay.hidden

/** The examples have come, or never will. */
let haveCome = false

// A guide opened too early shows the waiting line, and this fills it once the wait ends. With the
// guide closed the flag is enough, since the next opening fills it anyway.
void untilThere(() => Boolean(globalThis.VondraExamples)).then(() => {
  haveCome = true
  if (isGuideOpen()) fill()
})

export function openGuide(): void {
  if (!currentQuestion()) return
  clock.rest()
  selected = 0
  // Must be read before setOpen and the focus call below, which both move the focus or may take it
  // away.
  focusBefore = document.activeElement
  setOpen(true)
  fill()
  sayOpened(at.guideSteps)
  at.guideClose.focus()
  sound('hint')
}

/** Shows the question's examples, or that they are still on their way. */
function fill() {
  const game = currentGame()
  const isReady = haveCome || game?.settings.grade === 'tables'
  // Table examples are made from the factors and need no loading. Examples already there are kept,
  // so reopening on the same question doesn't make them again; an empty list counts as none and is
  // tried once more.
  if (game && isReady && !game.examples?.length) game.examples = examplesFor(game)
  draw()
}

/** The examples help, they don't decide: without them the guide opens with a word on it. */
function examplesFor(game: Game): readonly WorkedExample[] {
  const question = game.questions[game.index]
  try {
    if ('factors' in question) return tableExamples(question.factors, pageLang())
    return globalThis.VondraContent?.examples(question) ?? []
  } catch {
    // An empty list, unlike undefined, tells draw that the attempt was made, so the reader gets
    // the word on missing examples instead of the waiting line.
    return []
  }
}

function setOpen(isOpen: boolean) {
  at.guideOverlay.hidden = !isOpen
  at.guideOverlay.setAttribute('aria-hidden', String(!isOpen))
  document.body.classList.toggle('behind', isOpen)
  // Inert parts take neither clicks nor focus, so the game behind can't be answered while its
  // clock rests.
  for (const part of document.querySelectorAll<HTMLElement>('body > header, body > main')) part.inert = isOpen
}

export function closeGuide(): void {
  if (!isGuideOpen()) return
  setOpen(false)
  // Runs only for a question that is still open and has a limit, so closing the guide after an
  // answer leaves the clock at rest.
  resumeClock()
  // Comes after setOpen(false), because an element within an inert part can't be focused.
  if (focusBefore instanceof HTMLElement) focusBefore.focus()
  sound('back')
}

/** Shows the example so many places further on. */
export function turnGuide(step: number): void {
  select(selected + step)
}

function select(place: number) {
  const count = currentGame()?.examples?.length ?? 0
  // Keeps the place within the list: of 3 examples, place 3 becomes 2 and -1 becomes 0. Without
  // examples the inner result is -1, and the outer Math.max makes it 0.
  selected = Math.max(0, Math.min(count - 1, place))
  draw()
  at.guideHeading.scrollIntoView({ block: 'nearest' })
}

const awaited: Pair = ['उदाहरण लोड हो रहे हैं…', 'Loading the examples…']
const none: Pair = [
  'इस विषय के उदाहरण तैयार नहीं हो पाए। नीचे नियम और हल देखें।',
  'Examples could not be prepared for this topic. Review its rule and working below.',
]

function draw() {
  const { examples = [] } = currentGame() ?? {}
  const count = examples.length
  const example = examples[selected]
  const number = count ? ` ${selected + 1} / ${count}` : ''
  write(at.guideHeading, [`उदाहरण${number}`, `Example${number}`])
  at.guideTopic.replaceChildren(maths(heading(presentTopic())))
  // No example has two meanings: a list that is there but empty gives the final word, and no list
  // yet gives the waiting line.
  const lines = example ? shown(example) : [h('p', {}, currentGame()?.examples ? none : awaited)]
  at.guideSteps.replaceChildren(told('explanation', ...lines))
  // Asked before the tabs are replaced, since the focused tab leaves the page with the old ones.
  const hadFocus = at.guideTabs.contains(document.activeElement)
  at.guideTabs.replaceChildren(...examples.map((_, place) => tab(place)))
  at.guidePrev.disabled = selected === 0
  // Also holds without examples, where 0 >= -1 disables the button.
  at.guideNext.disabled = selected >= count - 1
  // A button that was just disabled loses the focus only when the page is drawn.
  const lostFocus = hadFocus || !at.guideOverlay.querySelector(':focus:not(:disabled)')
  // The focus goes to the selected tab, or to the close button when there are no tabs, so the
  // keyboard never starts from outside the guide.
  if (lostFocus) (at.guideTabs.querySelector<HTMLElement>('[aria-selected="true"]') ?? at.guideClose).focus()
}

function tab(place: number) {
  const button = h('button', { type: 'button', onclick: () => select(place) }, String(place + 1))
  button.setAttribute('role', 'tab')
  button.setAttribute('aria-selected', String(place === selected))
  button.setAttribute('aria-label', `${pageLang() === 'en' ? 'Example' : 'उदाहरण'} ${place + 1}`)
  return button
}

function shown({ question, questionEn, answer, steps, visual }: WorkedExample) {
  const asked = line('guide-question', ['📘 उदाहरण का सवाल', '📘 EXAMPLE QUESTION'], question)
  // Starts hidden, and stays so when the figures' code isn't there to draw it.
  const figure = asked.appendChild(h('figure', { className: 'math-figure', hidden: true }))
  const topicId = currentQuestion()?.topicId ?? ''
  // An example without its own drawing gets one worked out from its text, the English one where
  // there is one.
  const drawing = visual ?? globalThis.MathFigures?.fromQuestion({ topicId, q: questionEn ?? question })
  drawFigure(figure, drawing)
  return [
    asked,
    line('guide-answer', ['✅ पहले उत्तर देखें', '✅ ANSWER FIRST'], answer),
    ...steps.map((step, place) => line('guide-step', [`🧠 कदम ${place + 1}`, `🧠 STEP ${place + 1}`], step)),
  ]
}

/** The keyboard stays in the open guide, Escape closes it, and arrows go from tab to tab. */
export function guideKeys(event: KeyboardEvent): void {
  if (!isGuideOpen()) return
  if (event.key === 'Escape') {
    event.preventDefault()
    closeGuide()
  }
  const step = { ArrowLeft: -1, ArrowRight: 1 }[event.key]
  // Keys other than the two arrows give no step. Elsewhere in the guide the arrows keep what the
  // browser does with them.
  if (step && at.guideTabs.contains(document.activeElement)) turnGuide(step)
  if (event.key !== 'Tab') return
  const buttons = [...at.guideOverlay.querySelectorAll<HTMLButtonElement>('button:enabled')]
  // Only the edge needs help: Tab on the last enabled button goes to the first, Shift+Tab on the
  // first goes to the last. In between the browser moves the focus itself.
  const [from, to] = event.shiftKey
    ? [buttons[0], buttons[buttons.length - 1]]
    : [buttons[buttons.length - 1], buttons[0]]
  if (document.activeElement !== from) return
  event.preventDefault()
  to.focus()
}
