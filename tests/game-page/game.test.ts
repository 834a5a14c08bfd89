/*
 * Plays short games without a page. begin opens the first question, mark judges an answer and
 * closes the question, and moveOn opens the next one or completes the game. Both change the game
 * object in place, so the tests read score, phase and missed from it after each call. The wording
 * of topics and of table examples is checked as well.
 */
import { expect, test } from 'vitest'
import '../../src/engine/question-formats'
import { type Asked, begin, type Game, mark, moveOn, type Played, presentTopic } from '../../src/game-page/game'
import { tableExamples, tableQuestion } from '../../src/game-page/tables'

test.each([
  [undefined, 'Slope · intercept'],
  [3, 'Slope'],
])('formula %s is not told before it is asked for', (formulaIndex, topic) => {
  // presentTopic takes no game, so it depends on begin having been called before it.
  begin({} as Played, [{ sub: 'Slope · intercept', formulaIndex } as Asked])
  expect(presentTopic()).toBe(topic)
})

test('a table is told as its groups, also when there is only one', () => {
  // The examples for 6 × 10 start again at 1, so the first two show one group, which needs the
  // singular and no sum, and two groups.
  const steps = (lang: 'hi' | 'en') => tableExamples([6, 10], lang).map(({ steps }) => steps.join(' '))
  expect(steps('en').slice(0, 2)).toEqual([
    'There is 1 equal group of 6. Therefore 6 × 1 = 6.',
    'There are 2 equal groups of 6. 6 + 6 = 12 Therefore 6 × 2 = 12.',
  ])
  expect(steps('hi').slice(0, 2)).toEqual([
    '6 का 1 समूह है। इसलिए 6 × 1 = 6।',
    '6-6 के 2 समूह हैं। 6 + 6 = 12 इसलिए 6 × 2 = 12।',
  ])
  expect([tableQuestion([6, 1], 'en').why, tableQuestion([6, 2], 'en').why]).toEqual([
    'Take 6 once: 6 × 1 = 6.',
    'Add 6 a total of 2 times: 6 + 6 = 12.',
  ])
})

const product = tableQuestion([6, 9], 'en')
/**
 * The same question with a number to type, so an answer is compared by its value: " ५४.० " counts
 * as 54.
 */
const blank: Asked = { ...product, format: 'fill' }
/**
 * Here "False" is the right answer, so agreeing with the claim is the mistake.
 */
const claim: Asked = { ...product, format: 'truth', correct: 'False', opts: ['True', 'False'] }

const play = (questions: Asked[], lang: Played['lang'] = 'en'): Game => begin({ lang } as Played, questions)

test.each<[what: string, question: Asked, value: string | undefined, outcome: 'right' | 'wrong']>([
  ['the answer among four choices', product, '54', 'right'],
  ['another choice with the same unit', { ...product, correct: '54 cm' }, '53 cm', 'wrong'],
  ['the number of a blank in Devanagari', blank, ' ५४.० ', 'right'],
  ['another number', blank, '45', 'wrong'],
  ['a denied claim that is false', claim, 'False', 'right'],
  ['a false claim taken for true', claim, 'True', 'wrong'],
  ['no answer in time', product, undefined, 'wrong'],
  ['no number in time', blank, undefined, 'wrong'],
])('%s is marked', (_, question, value, outcome) => {
  const game = play([question, product])
  expect(mark(game, value)).toBe(outcome)
  // A missing value means that the time ran out, and the list of missed questions says so in place
  // of an answer.
  const missed = { question, got: value ?? 'Time up' }
  expect(game).toMatchObject({
    index: 0,
    phase: 'answered',
    ...(outcome === 'right' ? { score: 1, missed: [] } : { score: 0, missed: [missed] }),
  })
})

test('a question is marked once, whatever is tapped or runs out after it', () => {
  const game = play([product, product], 'hi')
  mark(game)
  // mark changes the game itself, so a copy is needed to see that later calls leave it alone.
  const marked = structuredClone(game)
  expect(marked.missed[0].got).toBe('समय समाप्त')
  // undefined tells the caller that nothing was marked, neither for a late right answer nor for a
  // second end of the time.
  expect([mark(game, '54'), mark(game)]).toEqual([undefined, undefined])
  expect(game).toEqual(marked)
})

test('a game moves on from answered questions only, and ends after the last', () => {
  const game = play([product, blank])
  // Examples opened for the first question must be gone when the second one opens.
  game.examples = []
  expect(moveOn(game)).toBe(false)
  mark(game, '54')
  expect(moveOn(game)).toBe(true)
  expect(game).toMatchObject({ index: 1, phase: 'open', score: 1, examples: undefined })
  expect(moveOn(game)).toBe(false)
  mark(game, '54')
  expect(moveOn(game)).toBe(true)
  // The index stays on the last question when the game completes and does not run past the list.
  expect(game).toMatchObject({ index: 1, phase: 'completed', score: 2 })
  expect([mark(game, '54'), moveOn(game)]).toEqual([undefined, false])
  expect(game).toMatchObject({ index: 1, phase: 'completed', score: 2 })
})
