import type { Syllabus, Syllabuses } from '../catalogue/book'
import { type BoardId, boardIds, isBoard } from '../common/boards'
import { fillSelect, write } from '../common/dom'
import { store } from '../common/storage'
import type { Pair } from '../common/text'
import { at } from './page'

const schoolName: Pair = ['ब्रिस्का कॉन्वेंट स्कूल', 'Brisca Convent School']

/** The syllabuses that this page has; without their script the textbooks that are there. */
const syllabuses: Partial<Syllabuses> & Pick<Syllabuses, 'ncert'> = globalThis.VONDRA_SYLLABUSES ?? {
  ncert: { label: 'NCERT', labelEn: 'NCERT', books: globalThis.NCERT_BOOKS ?? {} },
}

type Name = Pick<Syllabus, 'label' | 'labelEn'>

/** What a board is called while the page lacks its books. */
const missing: Record<Exclude<BoardId, 'ncert'>, Name> = {
  haryana: {
    label: 'Haryana Board — पाठ-सूची तैयार हो रही है',
    labelEn: 'Haryana Board — curriculum being prepared',
  },
  brisca: {
    label: 'Brisca Convent School — किताब की पुष्टि बाकी',
    labelEn: 'Brisca Convent School — textbook not yet verified',
  },
}

const notes: Record<BoardId, Pair> = {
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

/** Any word may stand in the storage or in a saved game. */
export const isOffered = (id: unknown): id is BoardId => isBoard(id) && Boolean(syllabuses[id])

export function listSyllabuses(): void {
  const names: Record<BoardId, Name> = { ...missing, ...syllabuses }
  fillSelect(
    at.syllabus,
    boardIds.map(id => [id, [names[id].label, names[id].labelEn]]),
  )
  for (const option of at.syllabus.options) option.disabled = !isOffered(option.value)
}

/** Makes a syllabus the one that all questions, chapters and papers come from. */
export function setSyllabus(wanted: string): void {
  const id = isOffered(wanted) ? wanted : 'ncert'
  globalThis.NCERT_BOOKS = syllabuses[id]?.books
  at.syllabus.value = id
  store('vondra:syllabus', id)
  write(at.syllabusNote, notes[id])
}

export const briscaBook = () => syllabuses.brisca?.books['1']

/** Class 1 has one more book, which its school's children look for. */
export function refreshClass1Choice(): void {
  at.class1SchoolChoice.hidden = at.grade.value !== '1' || !briscaBook()
  write(at.class1SchoolHint, ['कक्षा 1 में Brisca का गणित पढ़ना है?', 'Looking for Brisca mathematics for Class 1?'])
  write(at.briscaClass1, [`${schoolName[1]} · कक्षा 1 के 15 अध्याय`, `${schoolName[1]} · 15 Class 1 chapters`])
  at.briscaClass1.setAttribute('aria-pressed', String(at.syllabus.value === 'brisca'))
}
