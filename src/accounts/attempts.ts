import { elements, h, motion, write } from '../common/dom'
import { fill, type Text } from '../common/text'
import { isDrawable, onPage, printed, printedMaths } from '../formulas/show'
import { goOnFrom } from './focus'
import { boardLabel, gradeLabel, joined, labelled, resultWords, timeLabel } from './labels'
import type { WrongAnswer } from './protocol'
import { isRecord } from './rules'
import { ServiceFailure } from './service'

/** A stored result as the pages show it, whatever the service sent. */
export type ShownAttempt = {
  id: string
  studentName: string
  studentCode: string
  grade: string
  board: string
  score: number
  total: number
  createdAt: string
  wrongCount: number
  wrong: WrongAnswer[]
}

const words = {
  ...resultWords,
  view: ['गलत प्रश्न देखें ({n})', 'View incorrect questions ({n})'],
} as const

const textOf = (value: unknown) => (value === undefined || value === null ? '' : String(value))
const numberOf = (value: unknown) => (Number.isFinite(Number(value)) ? Number(value) : 0)

export function shownAttempt(value: unknown): ShownAttempt {
  const sent = isRecord(value) ? value : {}
  const wrong = (Array.isArray(sent.wrong) ? sent.wrong : []).flatMap(shownWrong)
  return {
    id: textOf(sent.attemptId ?? sent.id),
    studentName: textOf(sent.studentName),
    studentCode: textOf(sent.studentCode),
    grade: textOf(sent.grade),
    board: textOf(sent.board),
    score: numberOf(sent.score),
    total: numberOf(sent.total),
    createdAt: textOf(sent.createdAt),
    wrongCount: Number.isInteger(sent.wrongCount) ? (sent.wrongCount as number) : wrong.length,
    wrong,
  }
}

export const shownAttempts = (value: unknown): ShownAttempt[] => (Array.isArray(value) ? value.map(shownAttempt) : [])

/** Thousands of lines without a word would make thousands of pages. */
const inOneLine = (text: string) => text.split(/\s+/).join(' ')

/** The wrong answer with its texts as a book prints them, or nothing when it is none. */
function shownWrong(value: unknown): WrongAnswer[] {
  if (!isRecord(value)) return []
  const { question, correct } = value
  const why = textOf(value.why)
  const chosen = value.chosen === undefined || value.chosen === null ? null : String(value.chosen)
  if (typeof question !== 'string' || typeof correct !== 'string' || chosen === correct) return []
  const isShort = isDrawable(question, chosen, correct, why)
  const inPrint = (text: string, print = printed) => (isShort ? print(text.replace(/\n+/g, '\n')) : inOneLine(text))
  return [
    {
      question: inPrint(question),
      chosen: chosen && inPrint(chosen),
      correct: inPrint(correct),
      why: inPrint(why, onPage().withSigns),
    },
  ]
}

/** A result in the list: whose it is, when that needs saying, how it went, and the way to its wrong answers. */
export function attemptCard(attempt: ShownAttempt, open: () => void, isNamed = false): HTMLElement {
  const { studentName, studentCode, grade, board, score, total, createdAt, wrongCount } = attempt
  const code = isNamed && studentCode ? labelled(words.studentCode, studentCode) : ''
  return h(
    'li',
    { className: 'card', id: attempt.id },
    h(
      'div',
      { className: 'title' },
      ...(isNamed ? [h('h3', {}, studentName)] : []),
      h('strong', { className: 'score' }, `${score} / ${total}`),
    ),
    h('p', { className: 'hint' }, joined(code, gradeLabel(grade), boardLabel(board), timeLabel(createdAt))),
    h('button', { type: 'button', className: 'outline', onclick: open }, fill(words.view, { n: wrongCount })),
  )
}

/** The part of a page that shows one result with its wrong answers; `chosen` names the learner's own. */
export function attemptPanel(chosen: Text) {
  const at = elements({
    'detail-panel': HTMLElement,
    'detail-heading': HTMLElement,
    'detail-meta': HTMLElement,
    'wrong-list': HTMLElement,
    'close-detail': HTMLButtonElement,
    'attempts-list': HTMLElement,
  })
  let openId = ''
  let wanted: unknown

  /** A result on its way. Once another is asked for, it counts as cancelled, however late it comes. */
  async function newest<Answer>(asked: Promise<Answer>) {
    wanted = asked
    const answer = await asked
    if (wanted !== asked) throw new ServiceFailure('cancelled')
    return answer
  }

  function close() {
    at['detail-panel'].hidden = true
    for (const id of ['detail-heading', 'detail-meta', 'wrong-list'] as const) write(at[id], '')
  }

  /** A list on its way would break off a smooth scroll. */
  function show(attempt: ShownAttempt, heading: Text, isListComing: boolean) {
    const { studentCode, grade, board, score, total, createdAt } = attempt
    write(at['detail-heading'], heading)
    write(
      at['detail-meta'],
      joined(
        studentCode && labelled(words.studentCode, studentCode),
        gradeLabel(grade),
        boardLabel(board),
        labelled(words.score, `${score}/${total}`),
        timeLabel(createdAt),
      ),
    )
    const wrong = attempt.wrong.map((answer, index) => wrongAnswer(answer, index + 1, chosen))
    at['wrong-list'].replaceChildren(...(wrong.length ? wrong : [h('li', {}, words.noWrong)]))
    const panel = at['detail-panel']
    openId = attempt.id
    panel.hidden = false
    panel.focus({ preventScroll: true })
    panel.scrollIntoView({ behavior: isListComing ? 'instant' : motion(), block: 'start' })
  }

  at['close-detail'].addEventListener('click', () => {
    close()
    // Back to its place in the list, which may have been drawn anew without it.
    const card = document.getElementById(openId)
    if (card) return card.querySelector('button')?.focus()
    const first = at['attempts-list'].querySelector('li')
    goOnFrom(first)
    first?.scrollIntoView({ block: 'nearest' })
  })
  return {
    newest,
    show,
    /** Closes it for another list: what was asked for in the old one opens no more. */
    close() {
      wanted = undefined
      close()
    },
    isOpen: () => !at['detail-panel'].hidden,
  }
}

function wrongAnswer({ question, chosen, correct, why }: WrongAnswer, number: number, chosenWord: Text) {
  const isEndless = !isDrawable(question, chosen, correct, why)
  const shown = (text: string) => (isEndless ? text : printedMaths(text))
  return h(
    'li',
    { className: isEndless ? 'wrong-answer endless' : 'wrong-answer' },
    h('p', { className: 'question' }, `${number}. `, shown(question)),
    h('p', { className: 'given' }, h('b', {}, chosenWord), chosen === null ? words.noAnswer : shown(chosen)),
    h('p', { className: 'correct' }, h('b', {}, words.correct), shown(correct)),
    ...(why ? [h('p', { className: 'hint' }, labelled(words.why, ''), shown(why))] : []),
  )
}
