import { h, pageLang, write } from '../common/dom'
import { store } from '../common/storage'
import { asLine, heading, type Pair, type Text } from '../common/text'
import { typeset } from '../common/typeset'
import { newUuid } from '../common/uuid'
import { keepList, keptList, keyOf, playing, refuse } from './account'
import { chooseQuestions, questionKey } from './choose'
import { createClock } from './clock'
import { explanation } from './explanation'
import { topicItems } from './form'
import { type Asked, begin, currentGame, currentQuestion, type Game, type Played, presentTopic } from './game'
import { at, drawFigure, hold, show, sound, whenLeft } from './page'
import { applyAccount } from './player'
import { finish } from './results'
import { type GameSettings, readSettings } from './settings'
import { challenge, tablePairs, tableQuestion } from './tables'

export const noContent = 'Game content could not load. Please reload.'
const recentKept = 2000
const urgent = 10_000
const timeUp: Pair = ['समय समाप्त', 'Time up']

export const clock = createClock(
  left => {
    const seconds = Math.ceil(left / 1000)
    write(at.timer, [`⏱️ ${seconds} सेकंड`, `⏱️ ${seconds}s`])
    at.timer.classList.toggle('urgent', left <= urgent)
  },
  () => answer('', true),
)

/** Lets the time run on, when the question has a limit and still waits for its answer. */
export function resumeClock(): void {
  const game = currentGame()
  if (game?.phase === 'open' && game.settings.seconds) clock.run()
}

// However the game is left, its clock never runs on behind another screen.
whenLeft.game = clock.rest

let starting = false
export const isStarting = (): boolean => starting

/** Begins a game from the form as it stands; `signedIn` settles once the account's own choices are in it. */
export async function start(signedIn: Promise<unknown>): Promise<void> {
  if (starting) return
  starting = true
  const release = hold([at.start, at.again, at.lessonPlay, at.gameRestart, at.openLesson])
  try {
    const player = await playing(signedIn)
    if (!player) return
    applyAccount()
    const chosen = readSettings()
    if (!chosen.grade) throw new Error(noContent)
    write(at.setupError, '')
    const problem = playerProblem(chosen)
    if (problem) {
      refuse(problem.text)
      problem.field.focus()
      return
    }
    clock.rest()
    const settings: Played = {
      ...chosen,
      schoolId: player.id,
      actorId: player.actorId,
      role: player.role,
      studentId: player.student?.id,
      attemptId: newUuid(),
      startedAt: new Date().toISOString(),
    }
    const { student, studentCode, ...choices } = chosen
    store(keyOf('settings', player.actorId), choices)
    const recent = keptList<string>('recent-questions', player.actorId)
    const questions = prepared(settings, recent)
    const game = begin(settings, inFormat(questions, settings))
    keepList('recent-questions', player.actorId, [...questions.map(questionKey), ...recent], recentKept)
    sound('start')
    show('game')
    render(game)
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

function playerProblem({ student, studentCode }: GameSettings): { text: Pair; field: HTMLInputElement } | undefined {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: these are what a name must not hold
  const isClean = (text: string, most: number) => text.length <= most && !/[\x00-\x1f\x7f]/.test(text)
  if (!student || !isClean(student, 120))
    return {
      text: ['विद्यार्थी का नाम लिखें (1–120 अक्षर)।', 'Enter the student’s name (1–120 characters).'],
      field: at.studentName,
    }
  if (!isClean(studentCode, 60))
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
  const all = topicItems().flatMap(([{ id, kind }]) => (kind === 'topic' ? [id] : []))
  return chooseQuestions(
    { ...settings, topics: topic === 'all' || !all.length ? all : [topic] },
    (chosen, seed) => engine.question({ grade, chapter, topic: chosen, level, lang, seed }),
    recent,
  )
}

/** In the mixed format every third question stays a four-choice one. */
function inFormat(questions: readonly Asked[], { quizFormat, seed, lang }: Played): readonly Asked[] {
  if (quizFormat !== 'varied') return questions
  const formats = globalThis.QuestionFormats
  if (!formats) throw new Error('Mixed questions could not load. Please reload.')
  return questions.map((question, place) =>
    place % 3 ? formats.alternate(question, (seed + place) >>> 0, lang) : question,
  )
}

function render(game: Game): void {
  const { settings, questions, index, score } = game
  const question = questions[index]
  const count = questions.length
  const { grade, student } = settings
  write(
    at.player,
    grade === 'tables'
      ? [`${challenge[0]} • ${student}`, `${challenge[1]} • ${student}`]
      : [`कक्षा ${grade} • ${student}`, `Class ${grade} • ${student}`],
  )
  write(at.score, [`स्कोर: ${score}`, `Score: ${score}`])
  write(at.counter, [`सवाल ${index + 1}/${count}`, `Question ${index + 1}/${count}`])
  at.fill.style.width = `${(index / count) * 100}%`
  write(at.chapterBanner, heading(presentTopic() || settings.chapterLabel))
  at.chapterBanner.hidden = false
  drawFigure(at.questionFigure, question.visual)
  write(at.question, typeset(asLine(question.q)))
  at.translationPanel.hidden = true
  at.next.hidden = true
  at.explain.hidden = true
  if (question.format === 'fill') askNumber()
  else askChoice(question)
  at.timer.hidden = !settings.seconds
  clock.set(settings.seconds * 1000)
  resumeClock()
  at.question.focus({ preventScroll: true }) // where a reader begins, and where the keyboard goes on
}

/** Letters that a line needs to hold an option in two lines. Signs over and under a letter take no room of their own. */
function lineLength(option: string): number {
  const letters = typeset(option).replace(/[\p{M}\u2060]/gu, '')
  return Math.max(letters.length / 2, ...letters.split(/[ \u200b]/).map(word => word.length))
}

function askChoice({ opts }: Asked) {
  tell(['सही जवाब चुनो', 'Choose the correct answer'])
  const hasLetters = opts.length === 4
  at.answers.style.setProperty('--letters', String(Math.max(...opts.map(lineLength))))
  at.answers.replaceChildren(
    ...opts.map((option, place) => {
      const button = h(
        'button',
        { type: 'button', className: 'answer', onclick: () => answer(option) },
        typeset(asLine(option)),
      )
      button.dataset.answer = option
      if (hasLetters) {
        button.dataset.letter = 'ABCD'[place]
        button.setAttribute('aria-label', `${'ABCD'[place]}. ${option}`)
      }
      return button
    }),
  )
}

function askNumber() {
  tell(['खाली स्थान के लिए संख्या लिखें', 'Enter the missing number'])
  const field = h('input', { type: 'text', inputMode: 'decimal', maxLength: 32, autocomplete: 'off' })
  field.setAttribute('aria-label', pageLang() === 'en' ? 'Your numerical answer' : 'अपना संख्यात्मक उत्तर')
  const check = () => {
    if (globalThis.QuestionFormats?.numeric(field.value) !== undefined) return answer(field.value)
    tell(['संख्या लिखें', 'Enter a number'])
    field.focus()
  }
  field.addEventListener('keydown', event => event.key === 'Enter' && check())
  const button = h('button', { type: 'button', className: 'button', onclick: check }, ['उत्तर जाँचें', 'Check answer'])
  at.answers.style.removeProperty('--letters')
  at.answers.replaceChildren(field, button)
}

function tell(text: Text, kind: 'info' | 'saved' | 'error' = 'info') {
  at.status.dataset.kind = kind
  write(at.status, text)
}

/** Marks the open question, once. */
export function answer(value: string, expired = false): void {
  const game = currentGame()
  const question = currentQuestion()
  if (game?.phase !== 'open' || !question) return
  game.phase = 'answered'
  clock.rest()
  const isRight = !expired && isCorrect(question, value)
  if (isRight) game.score++
  else game.missed.push({ question, got: expired ? timeUp[game.settings.lang === 'en' ? 1 : 0] : value, expired })
  sound(isRight ? 'yay' : 'retry')
  write(at.score, [`स्कोर: ${game.score}`, `Score: ${game.score}`])
  markAnswers(question.correct, expired ? undefined : value)
  const correct = typeset(asLine(question.correct))
  if (isRight) tell(['✅ सही जवाब! +1 अंक', '✅ Correct! +1 point'], 'saved')
  else
    tell(
      [
        `${expired ? '⏰ समय समाप्त। ' : ''}फिर सीखें — सही उत्तर: ${correct}`,
        `${expired ? '⏰ Time up. ' : ''}Keep learning — correct answer: ${correct}`,
      ],
      'error',
    )
  at.explain.replaceChildren(...explanation(question))
  at.explain.hidden = false
  const done = game.index + 1
  write(
    at.next,
    done === game.questions.length ? ['रिजल्ट देखें 🏆', 'View results 🏆'] : ['अगला सवाल →', 'Next question →'],
  )
  at.next.hidden = false
  at.fill.style.width = `${(done / game.questions.length) * 100}%`
  at.status.scrollIntoView({ block: 'nearest' })
}

function isCorrect({ format, correct }: Asked, value: string) {
  if (format !== 'fill') return value === correct
  const numeric = globalThis.QuestionFormats?.numeric
  return numeric !== undefined && numeric(value) === numeric(correct)
}

function markAnswers(correct: string, chosen?: string) {
  for (const control of at.answers.querySelectorAll<HTMLButtonElement | HTMLInputElement>('button, input')) {
    control.disabled = true
    const { answer: own } = control.dataset
    if (own === undefined) continue
    if (own === correct) control.classList.add('right')
    else if (own === chosen) control.classList.add('wrong')
  }
}

export function next(): void {
  const game = currentGame()
  if (game?.phase !== 'answered') return
  if (game.index + 1 === game.questions.length) {
    game.phase = 'completed'
    finish(game)
    return
  }
  game.index++
  game.phase = 'open'
  game.examples = undefined
  sound('next')
  render(game)
  scrollTo(0, 0)
}
