import { additions as class1 } from './class-01/topics'
import { additions as class4 } from './class-04/topics'
import { additions as class8 } from './class-08/topics'
import { addTopics } from './kit/bank'
import type { Addition } from './kit/topic'

const banks = globalThis.VONDRA_BANKS
const books = globalThis.NCERT_BOOKS
if (!banks?.hi?.[12] || !banks.en?.[12] || !books?.[12])
  throw new Error('Load the bilingual curriculum before the additional practice.')

const practice: Record<number, readonly Addition[]> = { 1: class1, 4: class4, 8: class8 }

for (const [grade, additions] of Object.entries(practice)) {
  const topics = additions.map(([, topic]) => topic)
  addTopics(banks.hi, Number(grade), topics, 'hi')
  addTopics(banks.en, Number(grade), topics, 'en')
  for (const [chapter, { id }] of additions) {
    const listed = books[grade].chapters[chapter - 1].topics
    if (!listed.includes(id)) listed.push(id)
  }
}
