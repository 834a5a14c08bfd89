import type { PresenceService } from './accounts/presence'
import type { AccountLink } from './accounts/school-game'
import type { ActivityService } from './activities/math-activities'
import type { PracticeService } from './activities/written-practice'
import type { Books, Chapter, Syllabuses } from './catalogue/book'
import type { QuestionBank } from './common/bank'
import type { QuizQuestion, WorkedExample } from './common/question'
import type { Lang } from './common/text'
import type { ChapterBrowser, FormulaTable } from './earlier-app/lessons'
import type { SampleChapter } from './editions/rostiv/exercises'
import type { practicePapers } from './editions/rostiv/papers'
import type { skillTopics } from './editions/rostiv/skills'
import type { CloseOptions } from './engine/close-options'
import type { CloseSymbols } from './engine/close-symbolic-options'
import type { FormatService } from './engine/question-formats'
import type { ContentService } from './engine/vondra-content'
import type { FigureService } from './figures/math-figures'
import type { FormulaService } from './formulas/formulas'
import type { SoundService } from './game-page/sound/player'
import type { PdfFonts } from './papers/pdf/font-runs'
import type { PdfGenerator } from './papers/pdf/generator'
import type { ResultsPdf } from './papers/results-pdf'
import type { PaperPdf } from './papers/vondra-pdf'
import type { TestService } from './papers/vondra-tests'

type ExampleRequest = { grade: number; topicId: string; lang: Lang; canonical: QuizQuestion['canonical'] }

// What the scripts of a page publish for each other. A script that failed, or that the page lacks, leaves its name out.
declare global {
  /** The bank under construction. */
  var MATH_CLASSES: QuestionBank
  /** The finished banks by language. */
  var VONDRA_BANKS: Partial<Record<Lang, QuestionBank>> | undefined
  /** The textbooks of the chosen syllabus. */
  var NCERT_BOOKS: Books | undefined
  var VONDRA_SYLLABUSES: Syllabuses | undefined
  var ChapterSubject:
    | ((grade: number | string, chapter: Chapter, lang: Lang) => { subject: string; bookTitle: string })
    | undefined
  var CloseSymbolicOptions: CloseSymbols | undefined
  var CloseMathOptions: CloseOptions | undefined
  var VondraContent: ContentService | undefined
  var QuestionFormats: FormatService | undefined
  var MathFigures: FigureService | undefined
  var Formulas: FormulaService | undefined
  var MathActivities: ActivityService | undefined
  /** What the scripts of one school's book share: its topics, its practice papers, and how its exercises are added. */
  var RostivTopics: typeof skillTopics | undefined
  var RostivGrade4Papers: typeof practicePapers | undefined
  var RostivSampleChapter: SampleChapter | undefined
  var RostivNumberWords: ((n: number) => readonly [en: string, hi: string]) | undefined
  var WrittenPractice: PracticeService | undefined
  var VondraTests: TestService | undefined
  var VondraPDF: PaperPdf | undefined
  var VONDRA_PDF_FONTS: PdfFonts | undefined
  /** The generator behind every PDF. */
  var pdfMake: PdfGenerator | undefined
  var VondraGame: unknown
  /** Makers of examples for single formulas, by topic id, "/" and the formula's index. */
  var VONDRA_FORMULA_EXAMPLES: Record<string, (current: QuizQuestion) => WorkedExample[]> | undefined
  var VondraExamples: { generate(question: QuizQuestion, request: ExampleRequest): WorkedExample[] } | undefined
  var NimbrelSound: SoundService | undefined
  var SchoolGame: AccountLink | undefined
  var LumoraPresence: PresenceService | undefined
  var SchoolResultsPDF: ResultsPdf | undefined
  /** The browsing side of the practice app that came before. */
  var formulaTable: FormulaTable
  var chapterBrowser: ChapterBrowser
  /** Only background workers have it. */
  function importScripts(...addresses: string[]): void
  /** The Android app around the page takes finished files as base64. */
  var AndroidDownloads:
    | Partial<Record<'saveCsv' | 'savePdf' | 'saveZip', (name: string, content: string) => void>>
    | undefined
}
