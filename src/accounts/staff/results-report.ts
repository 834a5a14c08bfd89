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

/** A row for each wrong answer, and one for a result without any. */
export const resultsCsv = ({ school, attempts, lang }: ResultsReport): Blob =>
  csvFile(
    attempts.flatMap(attempt =>
      (attempt.wrong.length ? attempt.wrong : [undefined]).map(answer => ({
        School: school.name,
        'Student name': attempt.studentName,
        'Student code': attempt.studentCode,
        Class: attempt.grade,
        Board: attempt.board,
        'Board / syllabus': say(boardLabel(attempt.board), lang),
        Score: attempt.score,
        Total: attempt.total,
        'Date (UTC)': attempt.createdAt,
        'Incorrect question': answer?.question,
        'Student answer': answer && (answer.chosen ?? say(resultWords.noAnswer, lang)),
        'Correct answer': answer?.correct,
        'Working / reason': answer?.why,
      })),
    ),
  )
