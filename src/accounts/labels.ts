import { boards, isBoard } from '../common/boards'
import { both, type Pair, say, type Text } from '../common/text'
import { grades } from './rules'

export const boardLabel = (board: string): Text => (isBoard(board) ? boards[board].label : board)

export const gradeLabel = (grade: string): Pair =>
  grade === 'tables' ? ['पहाड़े', 'Tables'] : [`कक्षा ${grade}`, `Class ${grade}`]

/** The classes as a select lists them. */
export const gradeOptions = grades.map(grade => [grade, gradeLabel(grade)] as const)

const day = { day: '2-digit', month: 'short', year: 'numeric' } as const
const clock = { hour: '2-digit', minute: '2-digit' } as const

/** A time as people in India read it, or a dash when there is none. Only between day and hour it may take a new line. */
export function timeLabel(time: string | number, form: 'full' | 'clock' = 'full'): Text {
  const at = new Date(time)
  if (!time || Number.isNaN(at.getTime())) return '—'
  const parts = form === 'full' ? { ...day, ...clock } : clock
  return both(lang =>
    at.toLocaleString(`${lang}-IN`, { ...parts, timeZone: 'Asia/Kolkata' }).replace(/([^,])\s/g, '$1\u00a0'),
  )
}

/** What a result is told with, on a page as in print. */
export const resultWords = {
  studentCode: ['छात्र कोड', 'Student code'],
  score: ['अंक', 'Score'],
  correct: ['सही उत्तर', 'Correct answer'],
  why: ['हल / कारण', 'Working / reason'],
  noAnswer: ['कोई उत्तर नहीं दिया', 'No answer given'],
  noWrong: ['इस प्रयास में कोई गलत प्रश्न नहीं है।', 'There are no incorrect questions in this attempt.'],
} satisfies Record<string, Pair>

/** What the account pages say of a request that came to nothing for no reason of its own. */
export const failureWords = {
  network: [
    'सर्वर से संपर्क नहीं हो पाया। इंटरनेट जाँचकर फिर प्रयास करें।',
    'Could not reach the server. Check your connection and try again.',
  ],
  rateLimited: ['बहुत से प्रयास हुए हैं। थोड़ी देर बाद फिर प्रयास करें।', 'Too many attempts. Try again later.'],
  failed: ['यह काम पूरा नहीं हुआ। फिर प्रयास करें।', 'This could not be completed. Please try again.'],
} satisfies Record<string, Pair>

/** Texts in one line, without the empty ones. */
export const joined = (...texts: Text[]): Pair =>
  both(lang =>
    texts
      .map(text => say(text, lang))
      .filter(Boolean)
      .join(' · '),
  )

export const labelled = (label: Text, value: Text): Text => both(lang => `${say(label, lang)}: ${say(value, lang)}`)
