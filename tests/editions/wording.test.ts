/*
 * Reads the Hindi texts that the loaded page makes and gathers the slips in a set, so a text that
 * recurs over many seeds is reported once and an empty set passes. Questions of classes 1 and 4
 * are drawn over levels and seeds, with worked examples for the first five seeds. The tasks on
 * paper are rendered for each number of a range, chapter by chapter. Both tests share the page
 * loaded at the top and the same patterns.
 */
import { expect, test } from 'vitest'
import { levels } from '../../src/common/random'
import { offerAll, runScripts } from '../page-scripts'

const { page } = runScripts()
const [content, activities] = [page.VondraContent, page.MathActivities]
if (!content || !activities) throw new Error('The questions did not load')

/** What a Hindi text must not have. */
const slips: readonly (readonly [what: string, RegExp])[] = [
  ['ends in a Latin letter, as "XV।", which reads as XVI, and "5 m।", which reads as 5 ml', /[A-Za-z]\s*।/],
  ['counts a place without its ordinal', /(?:स्थान|क्रमांक) \d/],
]
const slipsIn = (id: string, texts: readonly string[]) =>
  texts.flatMap(text => slips.filter(([, slip]) => slip.test(text)).map(([what]) => `${id} ${what}: ${text}`))

test.each([1, 4])('the Hindi of the schools’ books of class %i is clear, and each working has words', grade => {
  const found = new Set<string>()
  for (const topic of offerAll(page, grade).filter(id => /^(?:br1|rv4)-/.test(id)))
    for (const level of levels)
      for (let seed = 1; seed <= 60; seed++) {
        const question = content.question({ grade, topic, level, seed, lang: 'hi' })
        const { q, why, opts } = question
        const examples = seed <= 5 ? content.examples(question) : []
        const texts = [q, why, ...opts, ...examples.flatMap(({ question, steps }) => [question, ...steps])]
        for (const slip of slipsIn(topic, texts)) found.add(slip)
        // The range ends before the danda and the Devanagari digits, so a working such as “५ + ३ =
        // ८।” has no match and counts as mere calculation.
        if (!/[\u0900-\u0963]/.test(why)) found.add(`${topic} only calculates: ${why}`)
      }
  // At most nine slips enter the comparison, which keeps a failure short however many there are.
  expect([...found].slice(0, 9)).toEqual([])
})

test('the Hindi of their tasks on paper is clear', () => {
  const found = new Set<string>()
  for (let chapter = 15; chapter <= 33; chapter++)
    for (const activity of activities.list('ncert', 4, chapter).filter(({ schoolBook }) => schoolBook))
      for (let n = 2; n < 200; n++) {
        const { question, solution } = activities.render(activity, n, 'normal').hi
        for (const slip of slipsIn(activity.id, [question, solution])) found.add(slip)
      }
  expect([...found].slice(0, 9)).toEqual([])
})
