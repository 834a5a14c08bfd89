/*
 * Adds further topics to the finished banks of both languages as soon as it is loaded. The topics
 * in gameOnly come first and are also entered in the NCERT chapters they name; those in
 * haryanaOnly follow and go into the banks alone. Banks and books are changed in place, so whoever
 * holds them sees the additions.
 */
import * as class1 from './class-01/topics'
import * as class2 from './class-02/topics'
import * as class3 from './class-03/topics'
import * as class4 from './class-04/topics'
import * as class5 from './class-05/topics'
import * as class6 from './class-06/topics'
import * as class7 from './class-07/topics'
import * as class8 from './class-08/topics'
import * as class9 from './class-09/topics'
import * as class10 from './class-10/topics'
import * as class11 from './class-11/topics'
import * as class12 from './class-12/topics'
import { type Alias, addTopics } from './kit/bank'
import type { Addition, Topic } from './kit/topic'

const banks = globalThis.VONDRA_BANKS
const books = globalThis.NCERT_BOOKS
// Checked before anything is changed, with class 12 standing for the whole of each table.
if (!banks?.hi?.[12] || !banks.en?.[12] || !books?.[12])
  throw new Error('Load the bilingual curriculum before the additional practice.')
const { hi, en } = banks

const gameOnly: Record<number, readonly Addition[]> = {
  1: class1.gameOnly,
  2: class2.gameOnly,
  3: class3.gameOnly,
  4: class4.gameOnly,
  5: class5.gameOnly,
  6: class6.gameOnly,
  7: class7.gameOnly,
  8: class8.gameOnly,
  9: class9.gameOnly,
  10: class10.gameOnly,
  11: class11.gameOnly,
  12: class12.gameOnly,
}

/** Class by class: a topic may be borrowed from what an earlier class has just got. */
const haryanaOnly: Record<number, readonly (Topic | Alias)[]> = {
  1: class1.haryanaOnly,
  2: class2.haryanaOnly,
  5: class5.haryanaOnly,
  7: class7.haryanaOnly,
  8: class8.haryanaOnly,
  9: class9.haryanaOnly,
}

function add(grade: string, topics: readonly (Topic | Alias)[]) {
  addTopics(hi, Number(grade), topics, 'hi')
  addTopics(en, Number(grade), topics, 'en')
}

for (const [grade, additions] of Object.entries(gameOnly)) {
  add(
    grade,
    additions.map(([, topic]) => topic),
  )
  for (const [chapter, { id }] of additions) {
    // Chapters count from 1 and the array from 0, so an addition for chapter 3 goes to
    // chapters[2]. An id already listed is not entered twice.
    const listed = books[grade].chapters[chapter - 1].topics
    if (!listed.includes(id)) listed.push(id)
  }
}
// Whole-number keys are visited in ascending order, which the borrowing from earlier classes
// needs.
for (const [grade, topics] of Object.entries(haryanaOnly)) add(grade, topics)
