/*
 * Puts both boards' books under one global; NCERT_BOOKS must be set first, because the Haryana
 * books are derived from it, and loading stops with an error otherwise.
 */
import { haryanaBooks } from './haryana-books'

const ncert = globalThis.NCERT_BOOKS
if (!ncert) throw new Error('Load curriculum before vondra-syllabuses')

globalThis.VONDRA_SYLLABUSES = {
  ncert: { label: 'NCERT', labelEn: 'NCERT', books: ncert },
  haryana: {
    label: 'हरियाणा बोर्ड',
    labelEn: 'Haryana Board',
    books: haryanaBooks(ncert),
    verifiedAt: '2026-11-24',
  },
}
