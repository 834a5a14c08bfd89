/*
 * Makes the test papers and answer keys that a teacher downloads. A request waits for the account,
 * then for the code and questions it needs, and then checks the form and has the PDF made. Until
 * the making starts it can be dropped by a new choice or by leaving the screen. The last choice is
 * kept with its seed, so that papers and key asked for separately belong together.
 */
import { h, reveal, write } from '../common/dom'
import { questionsLoading, questionsLost, untilThere } from '../common/later'
import type { Level } from '../common/random'
import type { Advice, Pair, Text } from '../common/text'
import { playing } from './account'
import { at, hold, randomSeed, sound, whenLeft } from './page'
import { keyReady, papersReady } from './papers-ready'
import { readSettings } from './settings'

type ChapterChoice = { id: string; label: Pair; book?: Pair }

/**
 * Looked up afresh at each call, as listing the chapters replaces the boxes. They are the only
 * record of what is chosen.
 */
const boxes = () => [...at.testChapters.querySelectorAll('input')]

/** Offers the chapters of the class; those that the form means start checked. */
export function listTestChapters(chapters: readonly ChapterChoice[], chosen: string): void {
  forgetOutcome()
  let book: Pair | undefined
  at.testChapters.replaceChildren(
    ...chapters.flatMap(({ id, label, book: own }) => {
      // A heading comes only where the book's English title changes: books A, A, B get one before
      // the first and the third chapter.
      const isNew = own && own[1] !== book?.[1]
      book = own
      // With "all", only chapters that belong to no listed book start checked.
      const checked = id === chosen || (chosen === 'all' && !own)
      const box = h('label', {}, h('input', { type: 'checkbox', value: id, checked, autocomplete: 'off' }), label)
      return isNew ? [h('h3', { className: 'test-book-heading' }, own), box] : [box]
    }),
  )
}

export function checkAll(checked: boolean): void {
  for (const box of boxes()) box.checked = checked
  forgetOutcome()
}

/** The last choice with its seed, and whether its papers were made: the answer key answers those very papers. */
let last = { signature: '', seed: 0, isKnown: false }

/** What was told of papers holds for no others. */
function forgetOutcome() {
  // An "info" message tells of work still going on, so it stays.
  if (at.testProgress.dataset.kind !== 'info') write(at.testProgress, '')
}
at.home.addEventListener('input', forgetOutcome)

const tell = (text: Text, kind: 'info' | 'error' | 'saved' | 'pending' = 'info') => {
  // Read before the new text is written. Progress that follows progress isn't scrolled to again,
  // so the page doesn't jump at each paper.
  const goesOn = at.testProgress.textContent && kind === 'info' && at.testProgress.dataset.kind === kind
  at.testProgress.dataset.kind = kind
  write(at.testProgress, text)
  if (!goesOn) reveal(at.testProgress)
}

export async function downloadPapers(answerKey: boolean, signedIn: Promise<unknown>): Promise<void> {
  const release = hold([at.downloadTests, at.downloadAnswerKey])
  // Each request gets its own promise, and giveUp then points to the newest. The function given to
  // a promise runs at once, so giveUp is ready before the first wait.
  const isForgotten = new Promise<false>(done => {
    giveUp = () => done(false)
  })
  try {
    // Resolves to false if the request is forgotten first, and then nothing is made.
    const player = await Promise.race([isForgotten, playing(signedIn, tell)])
    const format = at.paperFormat.value
    if (player && (await hasQuestions(format, isForgotten))) await download(answerKey, format, player.name)
  } finally {
    release()
  }
}

let giveUp = () => {}

/** Papers that still wait for the account or their questions are forgotten when something else is chosen. */
export const forgetPapers = (): void => giveUp()
whenLeft('home', forgetPapers)

/** What makes papers comes after the form, behind all that it takes its questions from. */
async function hasQuestions(format: string, isForgotten: Promise<false>): Promise<boolean> {
  const isThere = () => Boolean(globalThis.VondraTests)
  if (!isThere()) {
    tell(questionsLoading)
    // The wait may also end with nothing there, so the presence is checked again below.
    const isWanted = await Promise.race([isForgotten, untilThere(isThere).then(() => true)])
    write(at.testProgress, '')
    if (!isWanted) return false
  }
  const isWritten = format === 'mixed' || format === 'written'
  // An empty list counts like a missing one: either way there is nothing to write papers from.
  const hasWritten = () => globalThis.MathActivities?.list(at.syllabus.value, at.grade.value, 'all').length
  // No paper can do without its formulas.
  const areLost = !isThere() || !globalThis.Formulas || (isWritten && !hasWritten())
  if (areLost) tell(questionsLost, 'error')
  return !areLost
}

async function download(answerKey: boolean, paperFormat: string, schoolName: string) {
  const chapters = boxes()
    .filter(box => box.checked)
    .map(box => box.value)
  const [count, students] = [at.testCount, at.testStudentCount].map(({ value }) => Number(value))
  if (!chapters.length) return tell(['कम से कम एक अध्याय चुनें।', 'Choose at least one chapter.'], 'error')
  // An empty field becomes 0 and fails here, as do 2.5 and 101.
  if (![count, students].every(number => Number.isInteger(number) && number >= 1 && number <= 100))
    return tell(
      [
        'बच्चों और सवालों की संख्या 1 से 100 के बीच पूर्ण संख्या होनी चाहिए।',
        'Student and question counts must be whole numbers from 1 to 100.',
      ],
      'error',
    )
  const settings = readSettings()
  const choice = { chapters, paperFormat, level: at.testLevel.value as Level, count, students }
  const signature = JSON.stringify([settings.syllabus, settings.grade, settings.lang, choice])
  // Equal choices keep the seed, so a key asked for after its papers answers the same questions.
  // Another chapter, language or number of students draws a new seed and begins an unknown set.
  if (last.signature !== signature) last = { signature, seed: randomSeed(), isKnown: false }
  const papers = globalThis.VondraTests
  if (!papers) return
  // The whole form rests while the PDF is made. The two download buttons are now held twice, and
  // come back only when the outer hold is released as well.
  const release = hold(at.home.querySelectorAll<HTMLButtonElement | HTMLInputElement>('select, input, button'))
  try {
    // The order matters: the paper's own level and count replace those that the settings carry for
    // a game.
    const made = await papers.download({
      ...settings,
      ...choice,
      schoolName,
      seed: last.seed,
      answerKey,
      onProgress: ({ completed, total }) =>
        tell([`PDF तैयार हो रही है: ${completed} / ${total}`, `Preparing PDF: ${completed} / ${total}`]),
    })
    // Read before the set becomes known below; otherwise the first papers would be announced as
    // the same as last time.
    const { seed, isKnown } = last
    if (answerKey) tell(keyReady(seed, isKnown), isKnown ? 'saved' : 'pending')
    else tell(papersReady(made, students, isKnown), 'saved')
    // Only papers make a set known. A key made first leaves it unknown, so its message asks for
    // the papers too.
    last.isKnown ||= !answerKey
    sound('finish')
  } catch (error) {
    // An error with advice brings its text in both languages. Otherwise its message serves for
    // both, and a thrown value without a message is turned into text.
    const { message = String(error), advice = [message, message] } = (error ?? {}) as Partial<Advice>
    tell([`PDF तैयार नहीं हुई: ${advice[0]}`, `PDF could not be prepared: ${advice[1]}`], 'error')
  } finally {
    release()
  }
}
