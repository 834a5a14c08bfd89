import { type Lang, say } from '../../common/text'
import type { ShownAttempt } from '../attempts'
import { boardLabel, resultWords } from '../labels'
import type { AttemptFilters } from '../protocol'
import { csvFile } from './csv'

/** The results that a school takes home, as a table or on paper. */
export type ResultsReport = {
  school: { id: string; name: string }
  attempts: ShownAttempt[]
  exportedAt?: string
  filters: Required<AttemptFilters>
  lang: Lang
  /** More results matched than the report holds. */
  truncated: boolean
}

const columns = [
  'School',
  'Student name',
  'Student code',
  'Class',
  'Board',
  'Board / syllabus',
  'Score',
  'Total',
  'Date (UTC)',
  'Incorrect question',
  'Student answer',
  'Correct answer',
  'Working / reason',
]

/** A row for each wrong answer, and one for a result without any. */
export function resultsCsv({ school, attempts, lang }: ResultsReport): Blob {
  const rows = attempts.flatMap(({ studentName, studentCode, grade, board, score, total, createdAt, wrong }) => {
    const result = [
      school.name,
      studentName,
      studentCode,
      grade,
      board,
      say(boardLabel(board), lang),
      score,
      total,
      createdAt,
    ]
    if (!wrong.length) return [[...result, '', '', '', '']]
    return wrong.map(({ question, chosen, correct, why }) => [
      ...result,
      question,
      chosen ?? say(resultWords.noAnswer, lang),
      correct,
      why,
    ])
  })
  return csvFile([columns, ...rows])
}
