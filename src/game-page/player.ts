import { write } from '../common/dom'
import type { Pair } from '../common/text'
import { account, type Player } from './account'
import { at, identityAfter, shownScreen } from './page'

const own: Pair = ['आपका विद्यार्थी खाता', 'Your student account']
const ownHint: Pair = [
  'नाम इसी खाते से जुड़ा है। अभ्यास के लिए सिलेबस और कक्षा चुनें। दूसरे विद्यार्थी के लिए बाहर निकलकर उसका प्रवेश करें।',
  'The name belongs to this account. Choose your syllabus and class for practice. To change student, sign out and use that student’s account.',
]

/** What the form says where the player is typed. */
const [typed, typedHint] = [at.who, at.nameHint].map(({ dataset }): Pair => [dataset.hi ?? '', dataset.en ?? ''])

/** Fills in who plays, where the account says so; a school's account leaves it to be typed. */
export function applyAccount(player: Player | null = account()): void {
  const student = player?.student
  if (at.studentName.readOnly && !student) at.studentName.value = at.studentCode.value = ''
  at.studentName.readOnly = Boolean(student)
  at.studentCode.readOnly = Boolean(student)
  at.studentCode.hidden = player?.role === 'individual'
  at.studentCodeLabel.hidden = at.studentCode.hidden
  write(at.who, student ? own : typed)
  write(at.nameHint, student ? ownHint : typedHint)
  const links = document.querySelector('.account')
  ;(student ? links : at.playerFields)?.append(at.nameHint)
  if (links) placeLinks(links, player?.role === 'school')
  if (!student) return
  at.studentName.value = student.name
  at.studentCode.value = student.studentCode
}

const title = identityAfter.home

/** A school's staff comes for its pages more often than to play. */
function placeLinks(links: Element, isFirst: boolean) {
  if (isFirst === (links === at.home.firstElementChild)) return
  if (isFirst) at.home.prepend(links)
  else at.testSetup.before(links)
  identityAfter.home = isFirst ? document.getElementById('schoolLock') : title
  if (shownScreen() === 'home') identityAfter.home?.after(at.identity)
}
