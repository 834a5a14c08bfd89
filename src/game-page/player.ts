import { write } from '../common/dom'
import type { Pair } from '../common/text'
import { account } from './account'
import { refreshChapters } from './form'
import { at } from './page'

const own: Pair = ['आपका विद्यार्थी खाता', 'Your student account']
const ownHint: Pair = [
  'नाम इसी खाते से जुड़ा है। अभ्यास के लिए सिलेबस और कक्षा चुनें। दूसरे विद्यार्थी के लिए बाहर निकलकर उसका प्रवेश करें।',
  'The name belongs to this account. Choose your syllabus and class for practice. To change student, sign out and use that student’s account.',
]

/** Fills in who plays, where the account says so; a school's account leaves it to be typed. */
export function applyAccount({ withClass = false } = {}): void {
  const player = account()
  const student = player?.student
  at.studentName.readOnly = Boolean(student)
  at.studentCode.readOnly = Boolean(student)
  at.playerFields.hidden = Boolean(student)
  at.studentCode.hidden = player?.role === 'individual'
  at.studentCodeLabel.hidden = at.studentCode.hidden
  if (!student) return
  at.studentName.value = student.name
  at.studentCode.value = student.studentCode
  write(at.who, own)
  write(at.nameHint, ownHint)
  document.querySelector('.account')?.append(at.nameHint) // beside the way out
  if (!withClass || ![...at.grade.options].some(option => option.value === student.grade)) return
  at.grade.value = student.grade
  refreshChapters()
}
