import { h, motion, nameByText, pageLang, sayOpened, told, write } from '../common/dom'
import type { Question } from '../common/question'
import { asLine, fill, heading, type Pair, type Text } from '../common/text'
import { maths } from '../formulas/show'
import { account } from './account'
import { createClock } from './clock'
import { explanation } from './explanation'
import { currentGame, type Game, mark, moveOn, presentTopic } from './game'
import { at, drawFigure, sound, whenLeft } from './page'
import { finish } from './results'
import { challenge } from './tables'

// The game screen: it shows where the game stands, and hands it the learner's answers.

const urgent = 10_000
const correction: Pair = ['फिर सीखें — सही उत्तर: ', 'Keep learning — correct answer: ']
const lateCorrection = fill('{late}{correction}', { late: ['⏰ समय समाप्त। ', '⏰ Time up. '], correction })

export const clock = createClock(
  left => {
    const seconds = Math.ceil(left / 1000)
    write(at.timer, [`⏱️ ${seconds} सेकंड`, `⏱️ ${seconds}s`])
    at.timer.classList.toggle('urgent', left <= urgent)
  },
  () => answer(),
)

/** Lets the time run on, when the question has a limit and still waits for its answer. */
export function resumeClock(): void {
  const game = currentGame()
  if (game?.phase === 'open' && game.settings.seconds) clock.run()
}

/**
 * Lets the browser ask before a reload or the Back button ends the game. On its own way to sign-in the page has dropped
 * the account already, and nobody is asked: whoever stayed would play on without one.
 */
function askToLeave(event: BeforeUnloadEvent) {
  if (!account()) return
  event.preventDefault()
  event.returnValue = '' // older browsers heed nothing else, and WebKit shows any text that stands here
}

// However the game is left, its clock never runs on behind another screen.
whenLeft('game', () => {
  clock.rest()
  removeEventListener('beforeunload', askToLeave)
})

/** Shows the question that the game has come to, and lets its time run. */
export function showQuestion(game: Game): void {
  const { settings, questions, index } = game
  const question = questions[index]
  const { grade, student } = settings
  const who: Pair = grade === 'tables' ? challenge : [`कक्षा ${grade}`, `Class ${grade}`]
  write(at.player, fill('{who} • {student}', { who, student }))
  write(at.counter, [`सवाल ${index + 1}/${questions.length}`, `Question ${index + 1}/${questions.length}`])
  showProgress(game)
  at.chapterBanner.replaceChildren(maths(heading(presentTopic() || settings.chapterLabel)))
  at.chapterBanner.hidden = false
  drawFigure(at.questionFigure, question.visual)
  at.question.replaceChildren(...questionLines(asLine(question.q)))
  nameByText(at.question)
  at.translationPanel.hidden = true
  at.next.hidden = true
  // Drawn already, so that a slow phone shows it at once when the answer comes.
  at.explain.replaceChildren(told('explanation', ...explanation(question)))
  at.explain.hidden = true
  if (question.format === 'fill') askNumber()
  else askChoice(question)
  at.timer.hidden = !settings.seconds
  clock.set(settings.seconds * 1000)
  resumeClock()
  addEventListener('beforeunload', askToLeave)
  at.question.focus({ preventScroll: true }) // where a reader begins, and where the keyboard goes on
}

/** A claim stands below the options that it speaks of; both look different from the question. */
function questionLines(text: string) {
  const lines = text.split('\n')
  if (lines.length === 1) return [maths(text)]
  return lines.flatMap((line, place) => [place ? '\n' : '', h('span', { className: kindOf(line) }, maths(line))])
}

const kindOf = (line: string) => (/^[A-D]\./.test(line) ? 'option' : /^(दावा|Claim):/.test(line) ? 'claim' : '')

function showProgress({ questions, index, score, phase }: Game) {
  const done = phase === 'open' ? index : index + 1
  write(at.score, [`स्कोर: ${score}`, `Score: ${score}`])
  at.fill.style.width = `${(done / questions.length) * 100}%`
}

const optionsOnShow = () => [...at.answers.querySelectorAll<HTMLElement>('.answer > span')]

/** Options stand in two columns, unless one would need more than two lines there, or break what is read as one. */
function fitColumns() {
  at.answers.classList.add('two')
  const line = Number.parseFloat(getComputedStyle(at.answers).lineHeight)
  const fits = ({ scrollWidth, clientWidth, offsetHeight }: HTMLElement) =>
    scrollWidth <= clientWidth && offsetHeight < 2.9 * line // two lines of fractions are nearly as high as three others
  at.answers.classList.toggle('two', optionsOnShow().every(fits))
}

addEventListener('resize', () => optionsOnShow().length && fitColumns())

function askChoice({ opts }: Question) {
  tell(['सही जवाब चुनो', 'Choose the correct answer'])
  const hasLetters = opts.length === 4
  at.answers.replaceChildren(
    ...opts.map((option, place) => {
      const text = maths(asLine(option))
      const button = h('button', { type: 'button', className: 'answer', onclick: () => answer(option) }, text)
      button.dataset.answer = option
      if (hasLetters) {
        button.dataset.letter = 'ABCD'[place]
        button.setAttribute('aria-label', `${'ABCD'[place]}. ${text.textContent}`)
      }
      return button
    }),
  )
  fitColumns()
}

function askNumber() {
  tell(['खाली स्थान के लिए संख्या लिखें', 'Enter the missing number'])
  const field = h('input', { type: 'text', inputMode: 'decimal', maxLength: 32, autocomplete: 'off' })
  field.setAttribute('aria-label', pageLang() === 'en' ? 'Your numerical answer' : 'अपना संख्यात्मक उत्तर')
  const check = () => {
    if (currentGame()?.phase !== 'open') return
    if (globalThis.QuestionFormats?.numeric(field.value) !== undefined) return answer(field.value)
    tell(['संख्या लिखें', 'Enter a number'])
    field.focus()
  }
  field.addEventListener('keydown', event => event.key === 'Enter' && check())
  const button = h('button', { type: 'button', className: 'button', onclick: check }, ['उत्तर जाँचें', 'Check answer'])
  at.answers.classList.add('two')
  at.answers.replaceChildren(field, button)
}

function tell(text: Text, kind: 'info' | 'saved' | 'error' = 'info', ...more: Node[]) {
  at.status.dataset.kind = kind
  at.status.replaceChildren(told('', text, ...more))
}

/** Marks the open question and shows how it went. Without a value its time is up. */
function answer(value?: string) {
  const game = currentGame()
  const outcome = game && mark(game, value)
  if (!outcome) return
  const question = game.questions[game.index]
  clock.rest()
  sound(outcome === 'right' ? 'yay' : 'retry')
  showProgress(game)
  closeAnswers(question.correct, value)
  if (outcome === 'right') tell(['✅ सही जवाब! +1 अंक', '✅ Correct! +1 point'], 'saved')
  else tell(value === undefined ? lateCorrection : correction, 'error', maths(asLine(question.correct)))
  at.explain.hidden = false
  sayOpened(at.explain)
  const isLast = game.index + 1 === game.questions.length
  write(at.next, isLast ? ['रिजल्ट देखें 🏆', 'View results 🏆'] : ['अगला सवाल →', 'Next question →'])
  at.next.hidden = false
  showFeedback()
}

/** Brings all that an answer teaches into view, but never scrolls past the answers themselves. */
function showFeedback() {
  const margin = 12
  const below = at.next.getBoundingClientRect().bottom + margin - innerHeight
  const above = at.answers.getBoundingClientRect().top - margin
  scrollBy({ top: Math.max(0, Math.min(below, above)), behavior: motion() })
}

/** Ends the answering, and colours the options. The control in use stays in focus, from where a reader goes on. */
function closeAnswers(correct: string, chosen?: string) {
  for (const control of at.answers.querySelectorAll<HTMLButtonElement | HTMLInputElement>('button, input')) {
    if (control === document.activeElement) control.setAttribute('aria-disabled', 'true')
    else control.disabled = true
    if (control instanceof HTMLInputElement) {
      control.readOnly = true
      control.inputMode = 'none' // a phone's keyboard would cover the working
    }
    const { answer: own } = control.dataset
    if (own === undefined) continue
    if (own === correct) control.classList.add('right')
    else if (own === chosen) control.classList.add('wrong')
  }
}

export function next(): void {
  const game = currentGame()
  if (!game || !moveOn(game)) return
  if (game.phase === 'completed') {
    finish(game)
    return
  }
  sound('next')
  showQuestion(game)
  scrollTo(0, 0)
}
