/*
 * Appends geometry chapters to the NCERT class 9 book in the global syllabuses as soon as it is
 * imported, so those must be set by then. Pushing at the end leaves the places, and so the ids, of
 * earlier chapters unchanged.
 */
import type { Syllabuses } from './book'
import { chaptersOf } from './chapters'

// What the CBSE curriculum of class 9 asks for beyond the textbook.
const units = chaptersOf([
  ['Euclidean axioms and postulates', 'यूक्लिड के अभिगृहीत और अभिधारणाएँ', 'h9-euclid-equals h9-euclid-whole'],
  ['Lines, angles and parallel lines', 'रेखाएँ, कोण और समांतर रेखाएँ', 'g9-linear-pair h9-vertical-angles'],
  [
    'Triangle congruence and proofs',
    'त्रिभुजों की सर्वांगसमता और उपपत्तियाँ',
    'g9-triangle h9-triangle-congruence h9-congruence-criteria',
  ],
])

const { ncert } = globalThis.VONDRA_SYLLABUSES as Syllabuses
const source = 'https://cbseacademic.nic.in/curriculum_2027.html'
ncert.books[9].chapters.push(...units.map(unit => ({ ...unit, curriculumSupplement: true, source })))
