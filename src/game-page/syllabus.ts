import type { Syllabus } from '../catalogue/book'
import { write } from '../common/dom'
import { store } from '../common/storage'
import type { Pair, Text } from '../common/text'
import { at } from './page'

const schoolName: Pair = ['ब्रिस्का कॉन्वेंट स्कूल', 'Brisca Convent School']

/** The syllabuses that this page has; without their script the textbooks that are there. */
export const syllabuses = (): Record<string, Syllabus> =>
  globalThis.VONDRA_SYLLABUSES ?? { ncert: { label: 'NCERT', labelEn: 'NCERT', books: firstBooks } }
const firstBooks = globalThis.NCERT_BOOKS ?? {}

const missing: Record<string, Pair> = {
  haryana: ['Haryana Board — पाठ-सूची तैयार हो रही है', 'Haryana Board — curriculum being prepared'],
  brisca: ['Brisca Convent School — किताब की पुष्टि बाकी', 'Brisca Convent School — textbook not yet verified'],
}

const notes: Record<string, Pair> = {
  ncert: [
    'CBSE के लिए NCERT की कक्षा-वार किताबें • कक्षा 12: भाग 1 और 2',
    'NCERT textbooks for CBSE • Class 12: Parts 1 and 2',
  ],
  haryana: [
    'हरियाणा की सत्यापित कक्षा-वार किताबें • कक्षा 12: भाग 1 और 2',
    'Verified Haryana class textbooks • Class 12: Parts 1 and 2',
  ],
  brisca: [`${schoolName[0]} • कक्षा 1 का गणित`, `${schoolName[1]} • Class 1 mathematics`],
}

/** Makes a syllabus the one that all questions, chapters and papers come from. */
export function setSyllabus(wanted: string): void {
  const known = syllabuses()
  const id = Object.keys(known).includes(wanted) ? wanted : 'ncert'
  globalThis.NCERT_BOOKS = known[id].books
  for (const option of at.syllabus.options) {
    const syllabus = known[option.value]
    option.disabled = !syllabus
    write(option, syllabus ? ([syllabus.label, syllabus.labelEn] as Text) : missing[option.value])
  }
  at.syllabus.value = id
  store('vondra:syllabus', id)
  write(at.syllabusNote, notes[id])
}

export const briscaBook = () => syllabuses().brisca?.books['1']

/** Class 1 has one more book, which its school's children look for. */
export function refreshClass1Choice(): void {
  at.class1SchoolChoice.hidden = at.grade.value !== '1' || !briscaBook()
  write(at.class1SchoolHint, ['कक्षा 1 में Brisca का गणित पढ़ना है?', 'Looking for Brisca mathematics for Class 1?'])
  write(at.briscaClass1, [`${schoolName[1]} · कक्षा 1 के 15 अध्याय`, `${schoolName[1]} · 15 Class 1 chapters`])
  at.briscaClass1.setAttribute('aria-pressed', String(at.syllabus.value === 'brisca'))
}
