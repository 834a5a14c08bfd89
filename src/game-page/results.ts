/*
 * A finished game goes through a fixed order here: it is remembered on the device, drawn on the
 * results screen, then sent to the account. The sending is asynchronous, so the score is already
 * visible while its outcome is open. Both `save` and a later `markSaved` report through `teller`,
 * which writes to the status line only while their game is still the current one. The home screen
 * list is read from the device records, not from the account.
 */
import { h, write } from '../common/dom'
import { asLine, fill, type Pair, type Text } from '../common/text'
import { maths } from '../formulas/show'
import { account, keepList, keptList } from './account'
import { explanation } from './explanation'
import { currentGame, type Game, type Missed } from './game'
import { at, show, sound } from './page'

const recordsKept = 50
const recordsShown = 5

/** A finished game as the device remembers it. */
type LocalRecord = {
  student: string
  studentCode: string
  grade: string
  chapter: string
  score: number
  total: number
  /**
   * Milliseconds since 1970, unlike the ISO text in `finishedAt` that goes to the account.
   */
  date: number
}

/**
 * Ends up in `data-kind` of the status line. A result that waits to be sent stays 'pending', just
 * like one on its way.
 */
type SaveKind = 'pending' | 'saved' | 'error'

const saved: Pair = ['✓ परिणाम आपके खाते में सहेजा गया।', '✓ Result saved to your account.']
const accountChanged: Pair = [
  'प्रवेश खाता बदल गया है। यह परिणाम दूसरे खाते में नहीं भेजा गया। फिर सही खाते में प्रवेश करें।',
  'The signed-in account changed. This result was not sent to a different account. Sign in to the correct account.',
]
const blocked: Pair = [
  'परिणाम इस डिवाइस पर है, लेकिन सर्वर ने स्वीकार नहीं किया। सहायता टीम से संपर्क करें।',
  'The result is on this device but was not accepted by the server. Contact the support team.',
]
const queued: Pair = [
  'परिणाम इस डिवाइस पर सुरक्षित है। इंटरनेट आने पर इसी विद्यार्थी / स्कूल खाते में भेजा जाएगा।',
  'The result is saved on this device. It will be sent to this same student or school account when connected.',
]

/** The finished game as the account keeps it. */
export function finishedGame({ settings, questions, score, missed }: Game, finishedAt: Date) {
  // Chapter and topic travel as their labels, not their ids, each cut to 300 UTF-16 units. The
  // wrong answers carry their full text, so they can be read without the question's source.
  // `attemptId` is the same id that `markSaved` later compares.
  return {
    attemptId: settings.attemptId,
    studentName: settings.student,
    studentCode: settings.studentCode,
    grade: settings.grade,
    board: settings.syllabus,
    score,
    total: questions.length,
    wrong: missed.map(({ question, got }) => ({
      question: question.q,
      chosen: got,
      correct: question.correct,
      why: question.why,
    })),
    chapter: settings.chapterLabel.slice(0, 300),
    topic: settings.topicLabel.slice(0, 300),
    level: settings.level,
    timerSeconds: settings.seconds,
    lang: settings.lang,
    startedAt: settings.startedAt,
    finishedAt: finishedAt.toISOString(),
  }
}

/** Keeps a completed game, shows how it went, and hands it to the account. */
export function finish(game: Game): void {
  sound('finish')
  // One moment for both uses, so the device record and the account's `finishedAt` agree.
  const now = new Date()
  remember(game, now)
  show('results')
  draw(game)
  // Not awaited: the results are on screen by now, and a rejected sending is reported in the
  // status line.
  save(game, now)
}

function remember({ settings, score, questions }: Game, now: Date) {
  const { student, studentCode, grade, chapterLabel: chapter, actorId } = settings
  const record: LocalRecord = {
    student,
    studentCode,
    grade,
    chapter,
    score,
    total: questions.length,
    date: now.getTime(),
  }
  // The new record goes in front, which keeps the list newest first; `drawRecords` relies on that
  // when it takes the first five.
  keepList('records', actorId, [record, ...keptList('records', actorId)], recordsKept)
}

function draw({ settings, score, questions, missed }: Game) {
  const total = questions.length
  write(at.final, [`${score} / ${total} अंक`, `${score} / ${total} points`])
  // 7 of 9 gives 77.78 and shows as 78. This needs at least one question, since 0 / 0 is NaN.
  const percent = Math.round((100 * score) / total)
  write(at.summary, [
    `${score} सही • ${missed.length} गलत / समय समाप्त • ${percent}%`,
    `${score} correct • ${missed.length} wrong / timed out • ${percent}%`,
  ])
  // Zero seconds means no time limit.
  const { seconds } = settings
  const details: [Pair, Text][] = [
    [['विद्यार्थी', 'Student'], settings.student],
    [['रोल नंबर / कोड', 'Roll number / code'], settings.studentCode],
    [['कक्षा', 'Class'], settings.grade],
    [['अध्याय', 'Chapter'], settings.chapterLabel],
    [['विषय', 'Topic'], settings.topicLabel],
    [['स्तर', 'Level'], settings.levelLabel],
    [['समय', 'Time'], seconds ? [`${seconds} सेकंड`, `${seconds} seconds`] : ['बिना सीमा', 'Unlimited']],
  ]
  // Rows with an empty value drop out, for instance when no code was typed. The time row stays, as
  // its value is a pair and therefore truthy.
  at.resultDetails.replaceChildren(
    ...details
      .filter(([, value]) => value)
      .map(([label, value]) => h('li', {}, fill('{label}: {value}', { label, value }))),
  )
  // Judged by the missed questions, not by the percentage: 199 of 200 rounds to 100% and is still
  // not perfect.
  const isPerfect = missed.length === 0
  at.results.classList.toggle('perfect', isPerfect)
  at.praise.hidden = !isPerfect
  at.mistakes.hidden = isPerfect
  // Runs after a perfect game too, where the empty list clears the mistakes of the game before.
  at.mistakes.replaceChildren(...missed.map(mistake))
}

/** A mistake shows its question, and on request what was answered and how it is solved. */
function mistake({ question, got }: Missed) {
  const answer = h('p', { className: 'given' }, ['आपका उत्तर: ', 'Your answer: '], maths(asLine(got)))
  // The first part of the explanation is the line that stays visible; the others follow the given
  // answer inside the fold.
  const [asked, ...lines] = explanation(question)
  return h('details', {}, h('summary', {}, asked), h('div', { className: 'explanation' }, answer, ...lines))
}

/** Tells how the saving went, as long as no other game has begun. */
const teller =
  ({ settings }: Game) =>
  (text: Text, kind: SaveKind) => {
    // An answer may arrive after the next game has begun. Comparing attempt ids keeps it off that
    // game's screen, and with no current game nothing is written either.
    if (currentGame()?.settings.attemptId !== settings.attemptId) return
    at.resultSaveStatus.dataset.kind = kind
    write(at.resultSaveStatus, text)
  }

async function save(game: Game, now: Date) {
  const tell = teller(game)
  tell(['आपके खाते में परिणाम सहेज रहे हैं…', 'Saving the result to your account…'], 'pending')
  const player = account()
  const { schoolId, actorId } = game.settings
  // The settings hold the ids the game was started under. Both must still match, or the result
  // would land in another account; with nobody signed in there is no id to match, so that ends
  // here too.
  if (player?.id !== schoolId || player.actorId !== actorId) return tell(accountChanged, 'error')
  try {
    const outcome = await globalThis.SchoolGame?.saveResult(finishedGame(game, now))
    // The order of cases matters: an outcome that is neither saved nor blocked counts as waiting.
    if (outcome?.saved) tell(saved, 'saved')
    else if (outcome?.blocked) tell(blocked, 'error')
    else tell(queued, 'pending')
  } catch (error) {
    const reason = error instanceof Error ? error.message : String(error)
    tell([`परिणाम सहेजा नहीं जा सका: ${reason}`, `The result could not be saved: ${reason}`], 'error')
  }
}

/** A result that had to wait reached the account: the screen may still show its game. */
export function markSaved(event: Event): void {
  const game = currentGame()
  // An event without details yields undefined ids, which then fail the comparison below.
  const { schoolId, actorId, attemptId } = (event as CustomEvent<Record<string, string>>).detail ?? {}
  const own = game?.settings
  if (game?.phase !== 'completed' || own?.attemptId !== attemptId) return
  // The attempt alone doesn't settle it: school and actor must be those of the game as well.
  if (own?.schoolId === schoolId && own?.actorId === actorId) teller(game)(saved, 'saved')
}

/** The last games of the signed-in account, on the home screen. */
export function drawRecords(): void {
  const player = account()
  // Records are looked up by actor, so accounts sharing a device see separate lists. Signed out,
  // the list is empty and the hint appears.
  const records = player ? keptList<LocalRecord>('records', player.actorId).slice(0, recordsShown) : []
  const heading: Pair = player?.student
    ? ['📊 मेरे हाल के स्कोर — इसी डिवाइस पर', '📊 My recent scores — on this device']
    : ['📊 इस स्कूल के हाल के स्कोर — इसी डिवाइस पर', '📊 Recent scores for this school — on this device']
  const none: Pair = ['इस खाते से पूरा किया हुआ गेम यहाँ दिखेगा।', 'Completed games for this account will appear here.']
  at.last.replaceChildren(
    h('h2', {}, heading),
    ...(records.length
      ? records.map(({ student, grade, score, total }) =>
          h('p', {}, [
            `${student} • कक्षा ${grade} • ${score}/${total}`,
            `${student} • Class ${grade} • ${score}/${total}`,
          ]),
        )
      : [h('p', { className: 'hint' }, none)]),
  )
}
