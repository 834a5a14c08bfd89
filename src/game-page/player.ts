import { write } from '../common/dom'
import type { Pair } from '../common/text'
import { account } from './account'
import { at, identityAfter, shownScreen } from './page'

const own: Pair = ['आपका विद्यार्थी खाता', 'Your student account']
const ownHint: Pair = [
  'नाम इसी खाते से जुड़ा है। अभ्यास के लिए सिलेबस और कक्षा चुनें। दूसरे विद्यार्थी के लिए बाहर निकलकर उसका प्रवेश करें।',
  'The name belongs to this account. Choose your syllabus and class for practice. To change student, sign out and use that student’s account.',
]

/** Fills in who plays, where the account says so; a school's account leaves it to be typed. */
export function applyAccount(): void {
  const player = account()
  const student = player?.student
  at.studentName.readOnly = Boolean(student)
  at.studentCode.readOnly = Boolean(student)
  at.playerFields.hidden = Boolean(student)
  at.studentCode.hidden = player?.role === 'individual'
  at.studentCodeLabel.hidden = at.studentCode.hidden
  if (player?.role === 'school') bringLinksUp()
  if (!student) return
  at.studentName.value = student.name
  at.studentCode.value = student.studentCode
  write(at.who, own)
  write(at.nameHint, ownHint)
  document.querySelector('.account')?.append(at.nameHint)
}

/** A school's staff comes for its pages more often than to play. */
function bringLinksUp() {
  const links = document.querySelector('.account')
  if (!links || links === at.home.firstElementChild) return
  at.home.prepend(links)
  identityAfter.home = document.getElementById('schoolLock')
  if (shownScreen() === 'home') identityAfter.home?.after(at.identity)
}
