import { gameLanguage } from '../accounts/language'
import { keptAccount } from '../accounts/link/identity'
import { pageLang, reveal, speak, write } from '../common/dom'
import { ignoreDoubleTaps } from '../common/double-taps'
import { fetchLater } from '../common/later'
import { store, stored } from '../common/storage'
import type { Lang } from '../common/text'
import { account, keyOf, type Player } from './account'
import {
  activateSyllabus,
  changeSyllabus,
  chooseClass1School,
  fillForm,
  openClass,
  refreshChapters,
  refreshTables,
  refreshTopics,
  restoreSettings,
} from './form'
import { currentGame, currentQuestion, type GameSettings } from './game'
import { closeGuide, guideKeys, isGuideOpen, openGuide, turnGuide } from './guide'
import { chooseLessonTopic, openLesson, translate } from './lesson'
import { at, show, shownScreen, sound } from './page'
import { checkAll, downloadPapers, forgetPapers } from './papers'
import { applyAccount } from './player'
import { clock, next } from './quiz'
import { drawRecords, markSaved } from './results'
import { noContent } from './settings'
import { isStarting, start } from './start'

// The learner's page: choose, learn, play, understand, play again.

function setLanguage(lang: Lang) {
  speak(lang)
  globalThis.SchoolGame?.setLanguage(lang)
  at.language.value = lang
  at.studentName.placeholder = lang === 'en' ? 'Type your name here' : 'यहाँ अपना नाम लिखें'
  at.downloadLink.href = lang === 'en' ? '/download-en.html' : '/download.html'
  const soundButton = document.getElementById('sound-toggle')
  soundButton?.setAttribute('aria-label', lang === 'en' ? 'Game sound' : 'गेम की आवाज़')
  soundButton?.setAttribute('title', lang === 'en' ? 'Sound on / off' : 'आवाज़ चालू / बंद करें')
  store('vondra:language', lang)
}

let hasContent = false
/** Whose choices stand in the form. */
let chooser = ''

/** Settles once the account is known and its own choices are back in the form; every start waits for it. */
const signedIn = Promise.resolve(globalThis.SchoolGame?.ready)
  .then(isKnown => {
    const player = isKnown && account()
    if (!player) return
    applyAccount(player)
    if (!hasContent) return
    openFor(player)
    drawRecords()
  })
  .catch(() =>
    write(at.setupError, [
      'स्कूल का प्रवेश जाँचा नहीं जा सका। फिर पेज खोलें।',
      'The school sign-in could not be checked. Reload this page.',
    ]),
  )

/** Brings an account's choices back, unless they stand there already and may have been changed. */
function openFor({ role, actorId, student }: Player) {
  const next = JSON.stringify([actorId, student])
  if (next === chooser) return
  chooser = next
  const saved = stored<Partial<GameSettings>>(keyOf('settings', actorId), {})
  fillForm()
  restoreSettings(saved)
  // A school knows its pupil's class; whoever learns alone goes on with the one played last.
  if (student && (role === 'student' || !saved.grade)) openClass(student.grade)
}

const begin = () => start(signedIn)

function leave() {
  const question =
    pageLang() === 'en'
      ? 'Leave this unfinished quiz? Its score will not be saved.'
      : 'अधूरा टेस्ट छोड़कर विकल्प बदलें? इस टेस्ट का स्कोर सेव नहीं होगा।'
  if (!confirm(question)) return
  goHome()
  sound('back')
}

function restart() {
  const question =
    pageLang() === 'en'
      ? 'Restart with the same settings? Current progress will be lost.'
      : 'इसी सेटिंग से नया टेस्ट शुरू करें? मौजूदा प्रगति हट जाएगी।'
  if (confirm(question)) begin()
}

function goHome() {
  show('home')
  drawRecords()
}

const clicks: [HTMLElement, () => unknown][] = [
  [at.start, begin],
  [at.again, begin],
  [at.gameRestart, restart],
  [at.gameBack, leave],
  [at.next, next],
  [at.back, goHome],
  [at.openLesson, () => openLesson(signedIn)],
  [at.lessonBack, () => show('home')],
  [
    at.lessonPlay,
    () => {
      chooseLessonTopic()
      begin()
    },
  ],
  [at.translateToggle, translate],
  [at.translationClose, translate],
  [at.guideOpen, openGuide],
  [at.guideClose, closeGuide],
  [at.guidePrev, () => turnGuide(-1)],
  [at.guideNext, () => turnGuide(1)],
  [at.briscaClass1, chooseClass1School],
  [at.testAll, () => checkAll(true)],
  [at.testClear, () => checkAll(false)],
  [at.downloadTests, () => downloadPapers(false, signedIn)],
  [at.downloadAnswerKey, () => downloadPapers(true, signedIn)],
]
for (const [control, act] of clicks) control.addEventListener('click', () => act())

const changes: [HTMLSelectElement, () => unknown][] = [
  [at.language, () => chooseLanguage()],
  [at.syllabus, () => changeSyllabus(at.syllabus.value)],
  [at.grade, refreshChapters],
  [at.chapter, refreshTopics],
  [at.tableMode, refreshTables],
  [at.paperFormat, forgetPapers],
  [at.tableFrom, () => keepOrder(at.tableFrom, at.tableTo, 1)],
  [at.tableTo, () => keepOrder(at.tableTo, at.tableFrom, -1)],
]
for (const [select, act] of changes) select.addEventListener('change', () => act())

for (const part of at.home.querySelectorAll('details')) part.addEventListener('toggle', () => part.open && reveal(part))

/** The other end of the range follows when the changed one passes it. */
function keepOrder(changed: HTMLSelectElement, other: HTMLSelectElement, sign: number) {
  if (sign * Number(changed.value) > sign * Number(other.value)) other.value = changed.value
}

/** A language that the address names would come back with the next reload. */
function chooseLanguage() {
  const address = new URL(location.href)
  if (address.searchParams.has('lang')) {
    address.searchParams.set('lang', at.language.value)
    history.replaceState(history.state, '', address)
  }
  setLanguage(at.language.value === 'en' ? 'en' : 'hi')
  globalThis.WrittenPractice?.refresh()
}

document.addEventListener('keydown', guideKeys)
// When Back brings the page as it was, Safari resets the form that is never filled in again: to what stands there now.
addEventListener('pagehide', () => {
  for (const option of at.home.querySelectorAll('option')) option.defaultSelected = option.selected
})
ignoreDoubleTaps()
addEventListener('school-result-saved', markSaved)

try {
  if (!globalThis.VondraContent) throw new Error('The questions did not load.')
  fillForm()
  setLanguage(gameLanguage())
  activateSyllabus(stored('vondra:syllabus', 'ncert'))
  drawRecords()
  // Who played here last is most likely back: the form opens as it will stay once the service has said so.
  const last = globalThis.SchoolGame ? keptAccount() : null
  applyAccount(last)
  if (last) openFor(last)
  hasContent = true
} catch {
  write(at.setupError, noContent)
}
show('home')

globalThis.VondraGame = Object.freeze({
  snapshot: () => {
    const game = currentGame()
    const state = {
      screen: shownScreen(),
      index: game?.index ?? 0,
      question: currentQuestion(),
      questions: game?.questions ?? [],
      score: game?.score ?? 0,
      answered: game ? game.phase !== 'open' : false,
      timeRemaining: Math.ceil(clock.left() / 1000),
      settings: game?.settings,
      guide: isGuideOpen(),
      examples: game?.examples ?? [],
      starting: isStarting(),
      completed: game?.phase === 'completed',
    }
    return JSON.parse(JSON.stringify(state)) as typeof state
  },
})

addEventListener('DOMContentLoaded', fetchLater)

const isOnSite = location.protocol !== 'file:' && !globalThis.AndroidDownloads
/** For who can play: on the way to sign-in, the game would share the line with that page. */
async function keepGame() {
  if ((await globalThis.SchoolGame?.ready) === false) return
  await navigator.serviceWorker?.register('/sw.js')
}
if (isOnSite) keepGame().catch(() => {})
