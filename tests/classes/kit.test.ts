/*
 * Follows two small invented topics from their bilingual definitions into a question bank in one
 * language. startClass turns definitions into the records of a class, and addTopics later adds
 * further definitions or copies of another class's topics to it. Both change the bank passed in,
 * so each test starts from an empty one. The last test instead checks a type, by means of the
 * formula rows of vieta.
 */
import { expect, test } from 'vitest'
import { vieta } from '../../src/classes/class-10/formulas/algebra'
import { addTopics, startClass } from '../../src/classes/kit/bank'
import type { ForEach } from '../../src/classes/kit/formulas'
import type { Topic } from '../../src/classes/kit/topic'
import type { QuestionBank } from '../../src/common/bank'
import type { QuizQuestion } from '../../src/common/question'

/**
 * Fills in the optional fields too, mostly with different Hindi and English texts, so that a
 * dropped field or a mixed-up language shows.
 */
const apples: Topic = {
  id: 'x1-apples',
  name: ['सेब', 'Apples'],
  rule: '1 + 1 = 2',
  tip: ['गिनें।', 'Count.'],
  // Both language versions of q are built at once, so r is called twice for one question. The
  // answer is given as a place in choices: 1 means the second one, which the bank turns into its
  // text.
  make: (r, level = 'normal') => ({
    q: [`${level} ${r(1, 9)}?`, `${level} ${r(1, 9)}!`],
    choices: ['a', ['दो', 'two'], 'c', 'd'],
    answer: 1,
    why: 'so',
    variant: 0,
    figure: { alt: ['चित्र', 'Drawing'], shapes: [] },
    figureKey: 'one',
  }),
  setsOwnRanges: true,
  examples: ({ q }) => [{ title: 'T', question: [`${q}?`, `${q}!`], answer: '2', steps: [['जोड़ें।', 'Add.']] }],
  examplesExhaustive: true,
  authoredChoices: true,
  syllabusOnly: true,
}
/**
 * Has only the fields that a definition cannot do without, to show what happens when the optional
 * ones are absent.
 */
const pears: Topic = { id: 'x1-pears', name: 'P', rule: '', tip: '', make: () => ({ q: '', choices: [], why: '' }) }

test('a topic says in each language all that its definition says', () => {
  const bank: QuestionBank = {}
  startClass(bank, 1, ['एक', 'One'], [apples, pears], 'hi')
  expect(bank[1].title).toBe('एक')
  const [record, plain] = bank[1].topics
  // The functions are taken out and called separately, because toEqual would compare them only by
  // identity. What remains must match in full, so setsOwnRanges, which apples does have, must not
  // turn up in the record.
  const { make, makeForLevel, makeExamples, ...rest } = record
  const fields = { name: 'सेब', rule: '1 + 1 = 2', tip: 'गिनें।' }
  const flags = { examplesExhaustive: true, authoredChoices: true, syllabusOnly: true }
  expect(rest).toEqual({ id: 'x1-apples', ...fields, ...flags })
  const low = (least: number) => least
  // The index 1 has become the Hindi text, and figure has become visual, whose alt still holds
  // both languages.
  expect(make(low)).toEqual({
    q: 'normal 1?',
    choices: ['a', 'दो', 'c', 'd'],
    answer: 'दो',
    why: 'so',
    variant: 0,
    visual: { alt: ['चित्र', 'Drawing'], shapes: [] },
    figureKey: 'one',
  })
  expect(makeForLevel?.(low, 'expert').q).toBe('expert 1?')
  // A Hindi bank also keeps the English question as questionEn, while the steps appear in Hindi
  // alone.
  expect(makeExamples?.({ q: 'Q' } as QuizQuestion)).toEqual([
    { title: 'T', question: 'Q?', questionEn: 'Q!', answer: '2', steps: ['जोड़ें।'] },
  ])
  // Looks at the keys themselves, because toEqual treats a key set to undefined as if it were
  // missing.
  expect(Object.keys(plain)).toEqual(['id', 'name', 'rule', 'tip', 'make'])
})

test('a class takes a topic of another class under an id of its own, and none twice', () => {
  const bank: QuestionBank = {}
  startClass(bank, 1, '', [apples, pears], 'en')
  // Class 2 starts with no topics, so whatever it holds afterwards came from addTopics.
  startClass(bank, 2, '', [], 'en')
  const copy = { id: 'h2-apples', sourceGrade: 1, sourceTopic: 'x1-apples' }
  addTopics(bank, 2, [copy, pears], 'en')
  // Repeating the call must change nothing, for the copy as well as for the ordinary topic.
  addTopics(bank, 2, [copy, pears], 'en')
  const [copied, ...others] = bank[2].topics
  expect(others.map(({ id }) => id)).toEqual(['x1-pears'])
  // The copy keeps the source's functions and texts, but its own id wins because it is spread
  // later. The source id stays on as exampleTopicId, and syllabusOnly changes from true to
  // 'haryana'.
  expect(copied).toEqual({ ...bank[1].topics[0], ...copy, syllabusOnly: 'haryana', exampleTopicId: 'x1-apples' })
  const lost = { id: 'h2-plums', sourceGrade: 1, sourceTopic: 'x1-plums' }
  expect(() => addTopics(bank, 2, [lost], 'en')).toThrow('Missing Haryana source topic x1-plums')
})

test('the compiler counts what is written for each formula', () => {
  // This check happens in the type checker: the tuple needs one number for each row. The expected
  // error on short is itself reported as unused if a list that is too short ever becomes
  // acceptable. The runtime lines only confirm that there are six rows.
  type Places = ForEach<typeof vieta.rows, number>
  const places: Places = [0, 1, 2, 3, 4, 5]
  // @ts-expect-error the last one is missing
  const short: Places = [0, 1, 2, 3, 4]
  expect(vieta.rows.map((_, place) => place)).toEqual([...places])
  expect(short).toHaveLength(vieta.rows.length - 1)
})
