import { expect, test } from 'vitest'
import type { QuizQuestion, WorkedExample } from '../../src/common/question'
import { levels } from '../../src/common/random'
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

test('every formula has examples of its own', () => {
  const topics = Object.values(page.VONDRA_BANKS?.hi ?? {}).flatMap(bank => bank.topics)
  const places = topics.flatMap(({ id, formulas = [] }) => formulas.map((_, place) => `${id}/${place}`))
  expect(places).toHaveLength(420)
  expect(cards.map(([key]) => key).sort()).toEqual(places.sort())
})

test('an undefined value is no number, however it is used', () => {
  for (const card of ['g10-standard-tan/4', 'g10-standard-cot/0', 'g10-standard-sec/4', 'g10-standard-cosec/0'])
    expect(page.VONDRA_FORMULA_EXAMPLES?.[card]?.(atHand('en')).map(({ answer }) => answer)).toEqual(
      Array(5).fill('Undefined'),
    )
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

test('every question of every topic has five examples, and is none of them', () => {
  const few = new Set<string>()
  for (const [grade, { topics }] of Object.entries(page.VONDRA_BANKS?.hi ?? {})) {
    const chapter = { name: '', nameEn: '', topics: topics.map(({ id }) => id) }
    page.NCERT_BOOKS = { [grade]: { book: '', bookEn: '', chapters: [chapter] } }
    for (const { id: topic, formulas } of topics)
      for (let seed = 0; seed < 24 && !formulas; seed++) {
        const lang = seed % 2 ? 'hi' : 'en'
        const asked = page.VondraContent?.question({ grade, topic, seed, lang, level: levels[seed % 4] })
        const examples = (asked && page.VondraContent?.examples(asked)) ?? []
        if (new Set([asked?.q, ...examples.map(({ question }) => question)]).size !== 6) few.add(topic)
      }
  }
  expect([...few]).toEqual([])
})

const ofConcept = (topicId: string, answer: string, q = '') => {
  const canonical = { q, answer, why: '' }
  const question = { ...atHand('en'), topicId }
  return page.VondraExamples?.generate(question, { grade: 1, topicId, lang: 'en', canonical }) ?? []
}

test.each<[topic: string, answer: string, question: string, answers: string]>([
  ['g2-solids', 'Sphere', '', 'sphere sphere sphere sphere sphere'],
  ['g4-symmetry', '0', '', '0 0 0 0 0'],
  ['g1-repeat', '▲', '● ▲ ● ▲ … Which symbol comes next?', '◆ □ △ ☆ □'],
  ['g1-repeat', '▲', '● ▲ ▲ ● ▲ ▲ … Which symbol comes next?', '○ □ △ ☆ △'],
  ['g1-day', 'Friday', 'Today is Monday. Count forward 4 days.', 'Thursday Saturday Monday Wednesday Friday'],
  ['g3-flat', '12', 'Count the corners on 2 separate shapes, each a hexagon.', '30 36 42 48 54'],
  ['g3-directions', '', 'You are facing north. Make 2 quarter-turns to the right.', 'east west north east south'],
  ['g5-maps', '', 'You are facing north. Make 1 quarter-turns to the left.', 'south east north west south'],
  ['g5-maps', '5', 'How long is the route?', ''],
  ['g4-nets', '4', 'A triangular pyramid has 1 base face(s) and 3 side faces.', '5 6 7 8 9'],
  ['n7-tiling', '60', 'At a point, 6 equal tile angles fill one full turn.', '45 36 30 24 18'],
  ['n8-fractal', '64', 'At each stage replace each piece by 4 smaller pieces … after 3 stages?', '4 16 256 1024 4096'],
  ['n8-roman', '14', '', '54 59 64 69 74'],
  ['g10-trig-identity', '3/5', '', '40/41 60/61 35/37 84/85 63/65'],
  ['g2-lines', 'rhombus', '', ''],
  ['g1-count', '5', '', ''],
])('examples for %s with the answer %j to %j answer %j', (topic, answer, question, expected) => {
  const examples = ofConcept(topic, answer, question)
  expect(examples.map(example => example.answer).join(' ')).toBe(expected)
})

test('a pattern begins with four symbols, however long its group is', () => {
  const [first] = ofConcept('g1-repeat', '▲', '● ▲ ▲ ● ▲ ▲ … Which symbol comes next?')
  expect(first.question).toBe('◆ ○ ○ ◆ … Which symbol comes next?')
})

test('an example of the same kind is told in the language that is asked for', () => {
  const [first] = ofConcept('n8-views', 'Net')
  expect(Object.keys(first)).toEqual(['title', 'question', 'questionEn', 'answer', 'steps'])
  expect([first.title, first.answer]).toEqual(['A new example of the same type', 'net'])
  const question = { ...atHand('hi'), topicId: 'n8-views', canonical: { q: '', answer: ' NET ', why: '' } }
  const [inHindi] = page.VondraExamples?.generate(question, {} as never) ?? []
  expect([inHindi.title, inHindi.answer]).toEqual(['इसी तरह का नया उदाहरण', 'जाल'])
  expect(inHindi.questionEn).toBe(first.question)
})

// What each formula's first example answers, and how it ends.
test.each<[card: string, answer: string, lastStep: string]>([
  ['g10-vieta/2', '9', 'Check: the zeros of this polynomial are 2, 3 and 4.'],
  ['g10-system-tests/3', 'x=8, y=14', 'x=8, y=2×8−2=14'],
  ['g10-prime-products/4', '126', '= 126'],
  ['g10-ap-forms/1', '40', '= 40'],
  [
    'g10-triangle-tests/0',
    '9',
    'Basic proportionality theorem: a line parallel to BC divides AB and AC in the same ratio.',
  ],
  ['g10-standard-sin/2', '3 + √2', '= 3 + √2'],
  ['g10-standard-sec/1', '3 + 4√3/3', '= 3 + 4√3/3'],
  ['g10-standard-cos/4', '3', '= 3'],
  ['g10-height-distance/1', '16 m', 'Δh=32×1/2=16 m'],
  ['g10-circle-parts/3', '4π−8 cm²', 'A_segment=4π−8'],
  ['g10-solid-surfaces/1', '52 cm²', '=52 cm²'],
  ['g10-solid-volumes/4', '32π/3 cm³', 'V=32π/3 cm³'],
  ['g10-stats-methods/3', '80/3', '20+10×4/6=80/3'],
  ['g10-event-basics/0', '9/10', '1−1/10=9/10'],
  ['g11-line-metrics/5', '14/5', 'd=14/5=14/5'],
  ['g11-line-coefficients/0', '-1', '=-1'],
  ['g11-conics/5', '1/2', '0<e<1'],
  ['g11-coordinate-planes/3', 'y=z=0', 'These are exactly the coordinates that are zero at the given point.'],
  ['g11-limit-laws/3', '12', '4+4+4=12'],
  ['g11-derivative-rules/3', '3/2', '(8×4−8×1)/4²=3/2'],
  ['g11-derivative-rules/5', '-2', 'f′(π/2)=−2×1=−2'],
  ['g11-dispersion/2', '8/3', '56/3−16=8/3'],
  ['g12-relation-laws/7', 'y/3−2', 'Then undo the addition of 2: y/3−2=f⁻¹(g⁻¹(y)).'],
  [
    'g12-matrix-operations/6',
    '[[0, 1], [-1, 0]]',
    'Check: the diagonal is zero, and opposite entries have opposite signs.',
  ],
  ['g12-det-properties/1', '-2', '−(2)=-2'],
  ['g12-det-properties/5', '-1', 'det(new)=1×(-1)−2×0=-1'],
  ['g12-det-applications/2', '[[3, -1], [-2, 2]]', 'adj(A)=[[3, -1], [-2, 2]]'],
  ['g12-det-applications/4', '(4,5)ᵀ', 'X=A⁻¹B=(8/2,15/3)ᵀ'],
  ['g12-vector-magnitude/1', '6', '2×3=6'],
  ['g12-vector-products/3', '6', '½|a×b|=6'],
  [
    'g12-three-d-lines/2',
    '(x−2)/2=(y−1)/3=(z−2)/4',
    'It is the same λ in all three, so set them equal. No denominator is zero.',
  ],
  ['g12-lp-conditions/1', '5; Yes', '5 ≤ 12'],
  ['g12-probability-rules/1', '1/12', '(1/2)(1/2)(1/3)=1/12'],
  ['g12-probability-rules/4', '2/3', 'P(B₁|A)=(2/20)/((3)/20)=2/3'],
  ['g10-root-tests/3', 'x=2 or x=−3', 'x+3=0 ⇒ x=−3'],
  ['g12-inverse-trig-branches/5', 'π/2', 'The angle π/2 lies in this range, so it is the principal value.'],
  ['g12-inverse-trig-identities/4', 'tan⁻¹(1)', 'So the sum is tan⁻¹(1).'],
  ['g12-deriv-trig/5', '−2cosec x cot x', 'The constant factor 2 stays: y′=−2cosec x cot x'],
  ['g12-deriv-exponential/1', '3ln(2) × 2^((3)x)', 'y′=3ln(2) × 2^((3)x)'],
  ['g12-deriv-methods/0', '-3/4', 'Putting in x=3 and y=4 gives dy/dx=−3/4.'],
  ['g12-rate-and-turn/1', '48π cm³/s', '4π×2²×3=48π cm³/s'],
  ['g12-trig-antiderivatives/0', '−2cos x+C', 'The integral is −2cos x+C, where C is an arbitrary real constant.'],
  ['g12-radical-integrals/4', 'A=2, B=5', 'Compare the constants: B=11−2×3=5'],
  ['g12-integral-methods/4', '2/(x−3)+8/(x−3)²', 'Compare the constants: B=2+2×3=8'],
  ['g12-definite-properties/1', '-6', '−(6)=-6'],
  ['g12-definite-properties/6', '5 to 17', 'Use these limits when you write the integral in t.'],
  ['g12-bounded-area/2', '18', '= 18 square units'],
  ['g12-differential-methods/2', '3e^(x²)', 'Putting x=0 gives A=3, so y=3e^(x²).'],
])('%s answers %s', (card, answer, lastStep) => {
  const first = page.VONDRA_FORMULA_EXAMPLES?.[card]?.(atHand('en'))[0]
  expect([first?.answer, first?.steps.at(-1)]).toEqual([answer, lastStep])
})
