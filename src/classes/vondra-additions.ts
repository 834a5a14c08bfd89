import * as class1 from './class-01/topics'
import * as class4 from './class-04/topics'
import * as class5 from './class-05/topics'
import * as class7 from './class-07/topics'
import * as class8 from './class-08/topics'
import * as class9 from './class-09/topics'
import * as class12 from './class-12/topics'
import { type Alias, addTopics } from './kit/bank'
import type { Addition, Topic } from './kit/topic'

const banks = globalThis.VONDRA_BANKS
const books = globalThis.NCERT_BOOKS
if (!banks?.hi?.[12] || !banks.en?.[12] || !books?.[12])
  throw new Error('Load the bilingual curriculum before the additional practice.')
const { hi, en } = banks

const practice: Record<number, readonly Addition[]> = {
  1: class1.additions,
  4: class4.additions,
  8: class8.additions,
  12: class12.additions,
}

/** Class by class: a topic may be borrowed from what an earlier class has just got. */
const ofHaryana: Record<number, readonly (Topic | Alias)[]> = {
  1: class1.haryana,
  5: class5.haryana,
  7: class7.haryana,
  8: class8.haryana,
  9: class9.haryana,
}

function add(grade: string, topics: readonly (Topic | Alias)[]) {
  addTopics(hi, Number(grade), topics, 'hi')
  addTopics(en, Number(grade), topics, 'en')
}

for (const [grade, additions] of Object.entries(practice)) {
  add(
    grade,
    additions.map(([, topic]) => topic),
  )
  for (const [chapter, { id }] of additions) {
    const listed = books[grade].chapters[chapter - 1].topics
    if (!listed.includes(id)) listed.push(id)
  }
}
for (const [grade, topics] of Object.entries(ofHaryana)) add(grade, topics)
