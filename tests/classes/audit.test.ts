import { expect, test } from 'vitest'
import type { BankTopic } from '../../src/common/bank'
import type { QuestionView, QuizQuestion } from '../../src/common/question'
import { levels } from '../../src/common/random'
import type { Lang } from '../../src/common/text'
import { isDrawable } from '../../src/formulas/show'
import { offerAll, runScripts } from '../page-scripts'
import { detours, evaluate, idleSteps, inWords, numbersIn, operatorsIn, wrongSums } from './arithmetic'

const { page } = runScripts()
const banks = page.VONDRA_BANKS as Required<NonNullable<typeof page.VONDRA_BANKS>>
const grades = Object.keys(banks.hi).map(Number)

/** Equal for choices of equal value, however they are written. */
const worthOf = (choice: string) =>
  evaluate(/^(?!.* से )[\d\s+−/.]+(?=\D*$)/.exec(choice)?.[0] ?? '') ?? choice.toLowerCase()

/** What both languages write in Latin letters; the books of two schools also have English ordinals and signs of units. */
const signs =
  /xyz|\b(?:first|second|third|[fsten]\w+th)\b|a?(?:sin|cos|tan|cot|sec|cosec|lim|min|max|det|adj|sgn|log|dx)/g
const unitSigns = /\b(?:da|[cdhkm])?[Lgm]\b/g

/** What is wrong with a question in one language. */
function faults(
  { q, correct, opts, why }: QuestionView,
  inHindi: boolean,
  asksFormulas: boolean,
  latin: RegExp,
): string[] {
  const texts = [q, why, ...opts]
  const strange = inHindi ? /[a-z]{3}|\b[ckm][mg]\b/ : /[\u0900-\u097f]/
  const answer = /^[\d.:/]+(?![^\s°%])/.exec(correct)?.[0]
  return [
    ...texts
      .filter(
        text =>
          (asksFormulas ? /NaN|Infinity|\[object/ : /undefined|NaN|Infinity|\[object/).test(text) ||
          strange.test(text.replace(latin, ' ')),
      )
      .map(text => `text: ${text}`),
    ...(new Set(asksFormulas ? opts : opts.map(worthOf)).size < 4 ? [`equal choices: ${opts.join(' | ')}`] : []),
    ...wrongSums(why).map(sum => `wrong sum: ${sum}`),
    ...detours(why).map(sum => `detour: ${sum}`),
    ...(answer && !why.match(/\d+(?:[.:/]\d+)*/g)?.includes(answer) ? [`no ${answer} in the working: ${why}`] : []),
    ...(/[.।]$|= -?[\d/]+$/.test(why.trim()) ? [] : [`unfinished working: ${why}`]),
  ]
}

/** What differs between the languages. Formulas and what they are called may be written in other ways. */
const differences = (hi: QuestionView, en: QuestionView, asksFormulas: boolean) =>
  (asksFormulas ? (['why'] as const) : (['q', 'correct', 'why'] as const))
    .filter(part => numbersIn(hi[part]) !== numbersIn(en[part]))
    .map(part => `other numbers: ${hi[part]} ~ ${en[part]}`)

/** However it is worded, a question that lost a minus has another answer. */
const lostOperators = (hi: QuestionView, en: QuestionView) =>
  (['q', 'opts', 'why'] as const)
    .filter(part => operatorsIn(`${hi[part]}`) !== operatorsIn(`${en[part]}`))
    .map(part => `other operators: ${hi[part]} ~ ${en[part]}`)

/** Adding 0, dividing by 1 or the power 1 belongs to the method that these topics teach. */
const teachIdleSteps = `br1-numbers-20 rv4-ex-4-4-1 rv4-ex-4-4-3 rv4-ex-4-4-7 rv4-ex-4-mental-maths n6-factor
  n6-divisibility n8-primepower c12-inverse-entry c12-linear-system`.split(/\s+/)

/** A claim repeats all options. Stored results show longer texts without their lines and formulas. */
function isTooLong(question: QuizQuestion, seed: number) {
  const claim = page.QuestionFormats?.alternate(question, seed, 'hi')
  return [claim, claim?.other].some(asked => asked && !isDrawable(asked.q, 'Time up', asked.correct ?? '', asked.why))
}

/** The faults of the first unsound question of a topic. */
function audit(grade: number, { id: topic, formulas }: BankTopic): string[] {
  const asksFormulas = Boolean(formulas)
  const latin = topic.startsWith('rv4-ex-11-') ? unitSigns : signs
  for (const level of levels)
    for (let seed = 1; seed <= 60; seed++) {
      const hi = page.VondraContent?.question({ grade, topic, level, seed, lang: 'hi' })
      if (!hi?.other) throw new Error(`No question of ${topic}`)
      const found = [
        ...faults(hi, true, asksFormulas, latin),
        ...faults(hi.other, false, asksFormulas, latin),
        ...lostOperators(hi, hi.other),
        ...(isTooLong(hi, seed) ? [`too long a claim: ${hi.q}`] : []),
        ...(teachIdleSteps.includes(topic)
          ? []
          : [hi, hi.other].flatMap(({ why }) => idleSteps(why).map(step => `idle step: ${step} in ${why}`))),
        ...(inWords.includes(topic) ? [] : differences(hi, hi.other, asksFormulas)),
      ]
      if (found.length) return found.map(fault => `${topic}, ${level}, seed ${seed}: ${fault}`)
    }
  return []
}

/** What the rules of a class calculate with, but for those that one language tells in words alone. */
const rulesIn = (lang: Lang, grade: number) =>
  banks[lang][grade].topics
    .filter(({ id }) => !['g5-improper', 'n8-percent', 'n9-intercept'].includes(id))
    .map(({ id, rule }) => `${id}: ${operatorsIn(rule)}`)

test.each(grades)('every question of class %i is sound in both languages', grade => {
  const topics = offerAll(page, grade)
  expect(banks.en[grade].topics.map(topic => topic.id)).toEqual(topics)
  expect(new Set(topics).size).toBe(topics.length)
  expect(banks.hi[grade].topics.flatMap(topic => audit(grade, topic))).toEqual([])
  expect(rulesIn('hi', grade)).toEqual(rulesIn('en', grade))
})

test('Hindi speaks of numbers and chances as the NCERT books do', () => {
  const [hi, en] = (['hi', 'en'] as const).map(lang =>
    grades
      .flatMap(grade => banks[lang][grade].topics)
      .flatMap(({ rule, tip, formulas = [] }) => [rule, tip, ...formulas.map(({ example }) => example)]),
  )
  const isStrange = (text: string, place: number) =>
    text.includes('समसंभावित') || (text.includes('पूर्ण संख्या') && /\bintegers?\b/i.test(en[place]))
  expect(hi.filter(isStrange)).toEqual([])
})
