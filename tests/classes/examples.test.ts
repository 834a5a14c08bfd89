import { expect, test } from 'vitest'
import type { QuizQuestion, WorkedExample } from '../../src/common/question'
import type { Lang } from '../../src/common/text'
import { runScripts } from '../page-scripts'
import { wrongSums } from './arithmetic'

const { page } = runScripts()
const cards = Object.entries(page.VONDRA_FORMULA_EXAMPLES ?? {})

const atHand = (lang: Lang, q = '') => ({ lang, q, qHi: '', qEn: '' }) as QuizQuestion
const numbersIn = ({ question, answer, steps }: WorkedExample) =>
  [question, answer, ...steps].map(text => text.match(/\d+/g)?.sort().join(' ')).join(' | ')

test('every formula’s examples are five different ones, sound and alike in both languages', () => {
  const faults: string[] = []
  for (const [key, build] of cards) {
    const [hi, en] = (['hi', 'en'] as const).map(lang => build(atHand(lang)))
    if (new Set(en.map(({ question }) => question)).size !== 5 || hi.length !== 5) faults.push(`${key}: not five`)
    hi.forEach((example, place) => {
      if (numbersIn(example) !== numbersIn(en[place])) faults.push(`${key}: other numbers in ${example.question}`)
    })
    for (const { question, answer, steps } of [...hi, ...en]) {
      const texts = [question, answer, ...steps]
      if (!steps.length || !texts.every(text => text?.trim())) faults.push(`${key}: a gap in ${question}`)
      if (/undefined[^ ]|NaN|Infinity|\[object/.test(texts.join(' '))) faults.push(`${key}: ${texts}`)
      faults.push(...steps.flatMap(wrongSums).map(sum => `${key}: ${sum}`))
    }
  }
  expect(faults).toEqual([])
})

test('an example that asks the question at hand gives way to the next', () => {
  const build = page.VONDRA_FORMULA_EXAMPLES?.['g10-vieta/0']
  const questions = (q: string) =>
    build?.(atHand('en', q))
      .map(({ question }) => /\d+/.exec(question)?.[0])
      .join(' ')
  expect(questions('')).toBe('8 9 10 11 12')
  expect(questions('Find the zero of the  polynomial 9x−90.')).toBe('8 10 11 12 13')
})

// What each formula's first example answers, and how it ends.
test.each<[card: string, answer: string, lastStep: string]>([
  ['g10-vieta/2', '9', 'Check: the zeros of this polynomial are 2, 3 and 4.'],
  ['g10-system-tests/3', 'x=8, y=14', 'x=8, y=2×8−2=14'],
  ['g10-root-tests/3', 'x=2 or x=−3', 'x+3=0 ⇒ x=−3'],
])('%s answers %s', (card, answer, lastStep) => {
  const first = page.VONDRA_FORMULA_EXAMPLES?.[card]?.(atHand('en'))[0]
  expect([first?.answer, first?.steps.at(-1)]).toEqual([answer, lastStep])
})
