/*
 * Draws the current question of a quiz, either a mission on a topic or the practice of one
 * formula. play takes up the quiz in app.view.quiz if it fits the address and makes a new one if
 * not, then stores it and draws from it. Before an answer the page offers the hint, afterwards the
 * verdict, the reason and the button to go on. The state moves on elsewhere; here it is only read,
 * apart from the quiz that play puts in place.
 */
import type { BankTopic } from '../../common/bank'
import type { App } from '../app-state'
import { topicParent } from '../chapters'
import { back, headingText, ic, line, maths } from '../drawing'
import { type MissionQuiz, makeQuiz, markOf } from '../quiz'
import { words } from '../words'

/**
 * Indexed by the place of a choice, so a question may have four choices at most.
 */
const letters = 'ABCD'

/** The quiz on a topic, or on one of its formulas, that was begun and goes on. */
function begun({ view: { quiz } }: App, grade: number, topic: BankTopic, formulaIndex?: number) {
  // A mission has no formulaIndex and matches with undefined on both sides, so the practice of a
  // formula is not taken for a mission on the same topic.
  return quiz?.g === grade && quiz.t === topic.id && quiz.formulaIndex === formulaIndex ? quiz : undefined
}

/** What is practised. Which formula it is stays unsaid before the answer, since that may be the answer. */
export function playTitle(app: App, grade: number, topic: BankTopic, formulaIndex?: number): string {
  // Undefined without a quiz and 0 before the first answer; both keep the topic's name as the
  // title.
  const isAnswered = begun(app, grade, topic, formulaIndex)?.answers.length
  const formula = isAnswered && formulaIndex !== undefined && topic.formulas?.[formulaIndex]
  return headingText(formula ? formula.label : topic.name)
}

/** A mission of five questions, or the practice of one formula. */
export function play(app: App, grade: number, topic: BankTopic, formulaIndex?: number, key?: string): string {
  const { view } = app
  const parent = topicParent(grade, topic.id, key)
  // A shallow copy with the parent of the present address. Questions and answers remain the same
  // arrays, but a reference to the former quiz object is out of date from here on.
  const quiz = { ...(begun(app, grade, topic, formulaIndex) ?? makeQuiz(grade, topic, formulaIndex)), parent }
  // This has to come before playTitle below, which finds the quiz through view.quiz.
  view.quiz = quiz
  const { questions, i } = quiz
  const isAnswered = markOf(quiz, i) !== 'open'
  return `${back(parent.route, parent.label)}
<div class="quiz-head">
<p class="kicker">${ic('rocket')}${maths(playTitle(app, grade, topic, formulaIndex))}</p>
<p>${words(`सवाल ${i + 1} / ${questions.length}`, `Question ${i + 1} / ${questions.length}`)}</p>
</div>
<div class="journey" aria-hidden="true">${questions.map((_, place) => `<i data-mark="${place === i && !isAnswered ? 'current' : markOf(quiz, place)}"></i>`).join('')}</div>
<h1 class="card question">${line(questions[i].q)}</h1>
<div class="choices">${questions[i].choices.map((choice, place) => choiceButton(quiz, choice, place)).join('')}</div>
${isAnswered ? feedback(quiz) : hint(topic)}`
}

function choiceButton(quiz: MissionQuiz, choice: string, place: number) {
  const { answer } = quiz.questions[quiz.i]
  const chosen = quiz.answers[quiz.i]
  const isAnswered = chosen !== undefined
  // After a wrong answer two buttons are marked. With the answer "12" and the choice "14", "12"
  // gets "right", "14" gets "wrong" and the others stay plain. The choices are compared by their
  // text, so they must differ.
  const mark = isAnswered && (choice === answer ? 'right' : choice === chosen && 'wrong')
  const sign = { right: '✓', wrong: '✗' }
  return `<button type="button" data-answer="${place}"${isAnswered ? ' disabled' : ''}${mark ? ` data-mark="${mark}"` : ''}>
<b>${letters[place]}</b>${line(choice)}${mark ? `<i>${sign[mark]}</i>` : ''}
</button>`
}

const hint = ({ rule, tip }: BankTopic) => `<details class="card">
<summary>${words('संकेत देखें', 'Show hint')}</summary>
<p>${maths(rule)}</p>
<p>${maths(tip)}</p>
</details>`

function feedback(quiz: MissionQuiz) {
  const { answer, why } = quiz.questions[quiz.i]
  const isRight = markOf(quiz, quiz.i) === 'right'
  const isLast = quiz.i === quiz.questions.length - 1
  // The answer is spelt out just after a mistake.
  const verdict = isRight ? words('सही जवाब!', 'Correct!') : `${words('सही उत्तर', 'Correct answer')} · ${line(answer)}`
  const next = isLast ? words('परिणाम देखें', 'See results') : words('अगला सवाल', 'Next question')
  return `<section id="explain" class="card" data-mark="${isRight ? 'right' : 'wrong'}">
<h2>${verdict}</h2>
<p>${maths(why)}</p>
</section>
<button type="button" class="button big" data-action="next">${next}${ic('arrow')}</button>`
}
