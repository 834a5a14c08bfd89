/*
 * Sets a school's results as A4 pages: a header and footer on each page, then one block per
 * attempt with a heading and its wrong answers. writeResults measures the header and preface once,
 * then runs layOut twice over the same attempts. The first run has a sheet that draws nothing and
 * yields the page count; the second draws, and startPage prints that count in the footers. Both
 * runs must break pages at the same places, so layOut decides from measured heights alone and the
 * sheet gives nothing back to it.
 */
import { boardLabel, gradeLabel, resultWords, timeLabel } from '../../accounts/labels'
import type { ResultsReport } from '../../accounts/staff/results-report'
import { inOneLanguage, type Pair, say } from '../../common/text'
import { isDrawable } from '../../formulas/show'
import { turn } from '../progress'
import { fontRuns } from './font-runs'
import { questionRuns } from './formula-runs'
import { type Line, type Paragraph, typesetter } from './lines'
import type { PdfPages } from './pages'

export const reportWord: Pair = ['स्कूल के परिणाम', 'School results']

const words = {
  ...resultWords,
  report: reportWord,
  chosen: ['बच्चे का उत्तर', 'Student’s answer'],
  page: ['पृष्ठ', 'Page'],
  generated: ['तैयार किया', 'Generated'],
  nameFilter: ['नाम', 'Name'],
  gradeFilter: ['कक्षा', 'Class'],
  from: ['से', 'From'],
  to: ['तक', 'To'],
} satisfies Record<string, Pair>

const brand = 'Lumora'
const dot = ' · '

/**
 * Measured in points. `top` is the least start of the content, as a tall header pushes it down;
 * `bottom` is kept free for the footer.
 */
export const paper = { size: [595.28, 841.89], top: 115, side: 42, bottom: 45 } as const
const width = paper.size[0] - 2 * paper.side
/**
 * The lowest y that content may reach: 841.89 - 45 = 796.89. The footer starts 13 below it, inside
 * the bottom margin.
 */
const end = paper.size[1] - paper.bottom
const headerTop = 20
const footerTop = end + 13
const above = 6
const below = 9
const betweenAttempts = 17
const ruleColor = '#dce5f2'

type Attempt = ResultsReport['attempts'][number]
/** Lines that belong together, each with the room below it. */
type Row = { lines: readonly (Line & { below: number })[]; height: number }

/** What a layout does with its lines: the first one only counts pages, so that the second can number them. */
type Sheet = { turn(page: number): void; write(line: Line, y: number): void; rule(y: number): void }

/**
 * Writes a report onto the pages of a document that has its first one. `check` may end the work; `tell` hears the
 * percentage that is done.
 */
export async function writeResults(
  document: PdfPages,
  report: ResultsReport,
  check: () => void,
  tell: (percent: number) => void,
): Promise<void> {
  const { school, attempts, exportedAt, filters, lang, truncated } = report
  const text = inOneLanguage(words, lang)
  const date = (time: string | number) => say(timeLabel(time), lang)
  const fonts = fontRuns()
  const { fontOf, inColumns } = questionRuns(fonts)
  const set = typesetter(document, fonts.runs, 1.25, fontOf)
  const number = (value: number) => String(value)

  // Steps down for long names: 80 characters still get size 20, 81 get 16 and 141 get 13.
  const nameSize = school.name.length > 140 ? 13 : school.name.length > 80 ? 16 : 20
  const header = row([
    { text: school.name, size: nameSize, bold: true, color: '#193d86', below: 3 },
    { text: `${brand}${dot}${text.report}`, size: 11, bold: true, color: '#172541', below: 3 },
    { text: `${text.generated}: ${date(exportedAt ?? Date.now())}`, size: 8, color: '#64748b' },
  ])
  const preface = row(introduction())
  // A school name that wraps can make the header taller than the usual 115, so the content then
  // starts 12 below the header. A header of height 110 gives 20 + 110 + 12 = 142.
  const top = Math.max(paper.top, headerTop + header.height + 12)

  // The counting run takes the first 15 percent. It must end before startPage is called, which
  // reads `count`.
  const count = await layOut({ turn() {}, write() {}, rule() {} }, done =>
    tell(Math.round((15 * done) / attempts.length)),
  )
  startPage(1)
  // The drawing run goes from 15 to at most 99 percent; the caller reports 100 once the file
  // exists. After 21 of 41 attempts it tells 15 + floor(43.02) = 58.
  await layOut(
    {
      turn(page) {
        document.addPage({ size: paper.size })
        startPage(page)
      },
      write: (line, y) => set.write(line, paper.side, y),
      rule: y => set.rule(paper.side, y, width, ruleColor),
    },
    done => tell(15 + Math.floor((84 * done) / attempts.length)),
  )

  function row(paragraphs: readonly Paragraph[]): Row {
    const lines = paragraphs.flatMap(paragraph => {
      const own = set.lines(paragraph, width)
      // A paragraph may wrap into several lines; its `below` goes under the last one, so wrapped
      // lines stay close together.
      return own.map((line, place) => ({ ...line, below: place === own.length - 1 ? (paragraph.below ?? 0) : 0 }))
    })
    return { lines, height: lines.reduce((sum, line) => sum + line.height + line.below, 0) }
  }

  function introduction(): Paragraph[] {
    const { name, studentCode, class: grade, board, from, to } = filters
    const chosen = [
      name && `${text.nameFilter}: ${name}`,
      studentCode && `${text.studentCode}: ${studentCode}`,
      grade && `${text.gradeFilter}: ${grade}`,
      board && say(boardLabel(board), lang),
      from && `${text.from} ${from}`,
      to && `${text.to} ${to}`,
    ]
    const partial: Pair = [
      `इस आंशिक रिपोर्ट में पहले ${number(attempts.length)} परिणाम हैं। बाकी के लिए खोज छोटी करें।`,
      `This partial report contains the first ${number(attempts.length)} results. Narrow the filters for the rest.`,
    ]
    // Texts that came out empty are dropped, so they take no room. With neither a partial report
    // nor a filter, the preface has no lines and the first attempt starts at the top.
    return [
      { text: truncated ? say(partial, lang) : '', size: 10, color: '#9b293b', below: 12 },
      { text: chosen.filter(Boolean).join(dot), size: 9, color: '#526780', below: 12 },
    ].filter(paragraph => paragraph.text)
  }

  function startPage(page: number) {
    let y = headerTop
    for (const line of header.lines) {
      set.write(line, paper.side, y)
      y += line.height + line.below
    }
    const footer = { size: 8, color: '#64748b' }
    // One line of each text is taken, so both must fit the width unwrapped. The page number is set
    // flush right by its measured width.
    const [left] = set.lines({ text: brand, ...footer }, width)
    const [right] = set.lines({ text: `${text.page} ${page} / ${count}`, ...footer }, width)
    set.write(left, paper.side, footerTop)
    set.write(right, paper.side + width - right.width, footerTop)
  }

  /** Lays all attempts out and gives the number of pages. */
  async function layOut(sheet: Sheet, done: (attempts: number) => void): Promise<number> {
    let page = 1
    let y: number = top
    // Page 1 exists before the layout starts, so the sheet hears of turns from page 2 on.
    const turnPage = () => {
      sheet.turn(++page)
      y = top
    }
    // With `repeated`, a row may break between two lines, and that heading is set again on the new
    // page. Without it the lines are written with no look at the page's end, so the caller must
    // have made room. The repeated heading itself goes in without one, which keeps this from
    // calling itself endlessly.
    const put = ({ lines }: Row, repeated?: Row) => {
      for (const line of lines) {
        if (repeated && y + line.height > end) {
          turnPage()
          putRow(repeated)
        }
        sheet.write(line, y)
        y += line.height + line.below
      }
    }
    const putRow = (some: Row, repeated?: Row) => {
      y += above
      put(some, repeated)
      y += below
      sheet.rule(y)
    }
    put(preface)
    for (const [place, attempt] of attempts.entries()) {
      check()
      const heading = row(headingOf(attempt))
      const answers = answersOf(attempt).map(row)
      const frame = above + below
      // What a fresh page offers an answer once the heading and both frames are in. With top 115
      // and a heading of 40 it is 796.89 - 115 - 40 - 30 = 611.89.
      const room = end - top - heading.height - 2 * frame
      // An answer taller than a whole page counts as one that just fills it. It then starts right
      // below the heading and breaks in `put`; with its full height it would ask for another page
      // and leave the heading alone on this one.
      const needed = (each: Row) => frame + Math.min(each.height, room)
      // A heading goes to the next page unless its first answer fits with it. answersOf gives at
      // least one entry, so answers[0] exists.
      if (y + frame + heading.height + needed(answers[0]) > end) turnPage()
      putRow(heading)
      for (const answer of answers) {
        if (y + needed(answer) > end) {
          turnPage()
          putRow(heading)
        }
        putRow(answer, heading)
      }
      y += betweenAttempts
      // Places 0, 20, 40 and so on report and give way to waiting messages. An abort that arrives
      // in such a pause is met by `check` at the next attempt.
      if (place % 20) continue
      done(place + 1)
      await turn()
    }
    return page
  }

  function headingOf({ studentName, studentCode, grade, board, score, total, createdAt }: Attempt): Paragraph[] {
    const about = [
      studentCode && `${text.studentCode}: ${studentCode}`,
      say(gradeLabel(grade), lang),
      say(boardLabel(board), lang),
      `${text.score}: ${score}/${total}`,
      date(createdAt),
    ]
    return [
      { text: studentName, size: 13, bold: true, color: '#193d86', below: 3 },
      { text: about.filter(Boolean).join(dot), size: 9, color: '#526780', below: 4 },
    ]
  }

  function answersOf({ wrong }: Attempt): Paragraph[][] {
    // Drops entries without a question and a correct answer as text, and those whose choice equals
    // the correct answer as text, such as 7 and "7". A missing choice stays, as an unanswered
    // question. If none remain, a single line says that nothing was wrong.
    const shown = wrong.filter(
      each =>
        typeof each?.question === 'string' &&
        typeof each.correct === 'string' &&
        (each.chosen == null || String(each.chosen) !== each.correct),
    )
    if (!shown.length) return [[{ text: text.noWrong, size: 10, color: '#245e43' }]]
    return shown.map(({ question, chosen, correct, why }, place) => {
      // Decided once over all the texts of an answer, so its paragraphs are set the same way.
      const isQuestion = isDrawable(question, chosen, correct, why)
      const numbered = `${place + 1}. ${question}`
      // The width is passed in units of the font size: 511.28 / 10.5 is about 48.7.
      const asked = isQuestion ? inColumns(numbered, width / 10.5, { bold: true }) : numbered
      return [
        { text: asked, size: 10.5, bold: true, color: '#172541', below: 5 },
        { text: `${text.chosen}: ${chosen ?? text.noAnswer}`, size: 10.5, color: '#9c2c3a', below: 3 },
        { text: `${text.correct}: ${correct}`, size: 10.5, bold: true, color: '#1f6541', below: 3 },
        ...(why ? [{ text: `${text.why}: ${why}`, size: 10, color: '#334155' }] : []),
      ].map(paragraph => ({ ...paragraph, isQuestion }))
    })
  }
}
