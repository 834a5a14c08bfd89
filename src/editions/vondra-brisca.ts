/*
 * Runs once on import and enters one school's class 1 into the global banks and syllabuses, which
 * must be loaded before it. The topics go into both language banks, then a syllabus lists one
 * chapter per topic id.
 */
import { addTopics } from '../classes/kit/bank'
import { chapters, idOf, topics } from './brisca/topics'

// The book of one school's class 1, which stands beside those of the boards.

const banks = globalThis.VONDRA_BANKS
const syllabuses = globalThis.VONDRA_SYLLABUSES
if (!banks?.hi || !banks.en || !syllabuses)
  throw new Error('Load bilingual banks and syllabuses before the Brisca reference.')
const { hi, en } = banks

const known = new Set(hi[1].topics.map(({ id }) => id))
/**
 * The check comes before both additions, so a repeated id stops the import while the banks are
 * still unchanged.
 */
const twice = topics.find(({ id }) => known.has(id))
if (twice) throw new Error(`Duplicate reference topic ${twice.id}`)
addTopics(hi, 1, topics, 'hi')
addTopics(en, 1, topics, 'en')

Object.assign(syllabuses.ncert, { label: 'CBSE (NCERT)', labelEn: 'CBSE (NCERT)' })

// Chapter numbers follow the order of the list, counted from 1.
syllabuses.brisca = {
  label: 'Brisca · मूल कक्षा 1',
  labelEn: 'Brisca · original Class 1',
  books: {
    1: {
      book: 'कक्षा 1 · मूल संदर्भ के 15 अध्याय',
      bookEn: 'Class 1 · 15 chapters from the original reference',
      allowExtras: false,
      chapters: chapters.map((chapter, place) => ({
        number: place + 1,
        name: chapter.title[0],
        nameEn: chapter.title[1],
        topics: [idOf(chapter)],
      })),
    },
  },
}
