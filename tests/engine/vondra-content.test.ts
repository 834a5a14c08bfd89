/*
 * Checks the service that lists classes, chapters and topics, draws questions and finds worked
 * examples for them. It reads banks and books from the global object at the time of a call, so the
 * tests replace these globals and then ask. A small curriculum for class 7 is loaded before each
 * test, and tests that need another one load it over the first. Topics are built once per language
 * from the same recipe, and the same seed has to lead both to the same question.
 */
import { beforeEach, expect, test } from 'vitest'
import type { Book, Chapter } from '../../src/catalogue/book'
import type { BankTopic, QuestionSample } from '../../src/common/bank'
import type { Figure } from '../../src/common/figure'
import type { QuizQuestion, WorkedExample } from '../../src/common/question'
import type { RandomInt } from '../../src/common/random'
import type { Lang } from '../../src/common/text'
import type { FigureService } from '../../src/figures/math-figures'
import '../../src/engine/close-options'
import '../../src/engine/vondra-content'
import type { ContentService } from '../../src/engine/vondra-content'

const content = globalThis.VondraContent as ContentService

/**
 * The answer is the first choice unless a test overrides it, and later fields win, so a test can
 * also make a sample invalid on purpose.
 */
const sample = (q: string, choices: string[], more?: Partial<QuestionSample>): QuestionSample => ({
  q,
  choices,
  answer: choices[0],
  why: 'So it is.',
  ...more,
})

/** A topic that asks for the next number. */
const counting =
  (id: string, more?: Partial<BankTopic>) =>
  (lang: Lang): BankTopic => ({
    id,
    name: `${id} ${lang}`,
    rule: 'Add 1.',
    tip: 'Count on.',
    make(r) {
      // For n = 41 the choices are 42, 41, 40 and 43, which differ for each n, so this topic
      // passes the check for four distinct choices.
      const n = r(10, 99)
      return sample(`${lang}: after ${n}?`, [`${n + 1}`, `${n}`, `${n - 1}`, `${n + 2}`], {
        why: `${n} + 1 = ${n + 1}.`,
      })
    },
    ...more,
  })

const laws = ['a+b', 'a−b', 'ab'].map((formula, index) => ({ label: `law ${index}`, formula, example: '' }))
/**
 * The sample tells which formula it was made for, and its choices are words, so no numbers are at
 * stake.
 */
const collection = counting('laws', {
  formulas: laws,
  makeForFormula: index => sample(`law ${index}?`, ['p', 'q', 'r', 's']),
})

const chapter = (nameEn: string, topics: string[], more?: Partial<Chapter>): Chapter => ({
  name: `${nameEn} (हिंदी)`,
  nameEn,
  topics,
  ...more,
})

/**
 * The banks hold class 7 alone, while the books also hold class 12. This gives the tests a class
 * that is known but has nothing to ask.
 */
function load(topics: ((lang: Lang) => BankTopic)[], chapters: Chapter[], more?: Partial<Book>) {
  const bank = (lang: Lang) => ({ 7: { title: '', topics: topics.map(topic => topic(lang)) } })
  globalThis.VONDRA_BANKS = { hi: bank('hi'), en: bank('en') }
  globalThis.NCERT_BOOKS = {
    7: { book: 'सात', bookEn: 'Seven', chapters, ...more },
    12: { book: 'बारह', bookEn: 'Twelve', chapters: [] },
  }
}

beforeEach(() => {
  // Both services are optional, and a test that sets one must not affect the next. Without them
  // chapters go by their own names.
  globalThis.ChapterSubject = undefined
  globalThis.MathFigures = undefined
  // The curriculum has one case of each kind. The first chapter lists its topics against the order
  // of the bank, the second names a topic that does not exist, “own” is meant for a syllabus only
  // and stands in no chapter, and “spare” stands in no chapter and so becomes extra practice.
  load(
    [
      counting('one'),
      counting('two'),
      counting('three'),
      counting('own', { syllabusOnly: true }),
      collection,
      counting('spare'),
    ],
    [
      chapter('First', ['two', 'one']),
      chapter('Second', ['laws', 'one', 'missing'], { curriculumSupplement: true }),
      chapter('Lesson', ['three'], { schoolBook: 'किताब', schoolBookEn: 'Reader', schoolChapter: 4 }),
    ],
  )
})

const idsOf = (items: { id: string }[]) => items.map(item => item.id)

test('classes are those that both the books and the bank hold', () => {
  // Class 12 has a book but no bank, so it is left out.
  expect(content.grades('en')).toEqual([{ id: '7', value: '7', name: 'Class 7', label: 'Class 7', book: 'Seven' }])
  expect(content.grades()[0]).toMatchObject({ label: 'कक्षा 7', book: 'सात' })
})

test('chapters stand in book order, with extra practice before the school book', () => {
  // The empty subject for the second chapter makes sure that the chapter's own name is used in
  // that case.
  globalThis.ChapterSubject = (grade, { nameEn }) => ({
    subject: nameEn === 'Second' ? '' : `${grade} ${nameEn} subject`,
    bookTitle: nameEn,
  })
  // An id is the place of a chapter in the book, so the lesson keeps 3 although the extra practice
  // is put before it. The topic ids are passed on as the book has them, “missing” included.
  expect(content.chapters('7', 'en')).toEqual([
    {
      id: '1',
      value: '1',
      name: '7 First subject',
      label: '7 First subject',
      bookTitle: 'First',
      supplement: false,
      topicIds: ['two', 'one'],
    },
    {
      id: '2',
      value: '2',
      name: 'Second',
      label: 'Second',
      bookTitle: 'Second',
      supplement: true,
      topicIds: ['laws', 'one', 'missing'],
    },
    { id: 'extra', value: 'extra', name: 'Additional practice', label: 'Additional practice', topicIds: ['spare'] },
    {
      id: '3',
      value: '3',
      name: 'Lesson',
      label: 'Lesson',
      bookTitle: 'Lesson',
      schoolBook: 'Reader',
      schoolChapter: 4,
      supplement: false,
      topicIds: ['three'],
    },
  ])
})

test('a chapter choice offers its topics in bank order', () => {
  // The formulas of a collection are listed as items of their own; they are taken out here to
  // leave the topics.
  const offered = (choice?: string | number) => idsOf(content.topics(7, choice)).filter(id => !id.includes('::'))
  // Without a choice, “three” is absent because it belongs to a school book alone, and “own”
  // because it stands in no chapter. The first chapter lists “two” before “one”, yet its topics
  // come in the order of the bank.
  expect(offered()).toEqual(['one', 'two', 'laws', 'spare'])
  expect(offered('')).toEqual(offered('all'))
  expect(offered(1)).toEqual(['one', 'two'])
  expect(offered('3')).toEqual(['three'])
  expect(offered('extra')).toEqual(['spare'])
  ;(globalThis.NCERT_BOOKS as Record<string, Book>)[7].allowExtras = false
  // With extras switched off, “spare” has to vanish from its own choice, from the choice of
  // everything and from the list of chapters.
  expect(offered('extra')).toEqual([])
  expect(offered('all')).toEqual(['one', 'two', 'laws'])
  expect(idsOf(content.chapters(7))).toEqual(['1', '2', '3'])
})

test('a collection offers each of its formulas', () => {
  // The second chapter offers “one”, then “laws”, then its formulas; slicing drops “one”.
  // “missing” is in no bank and is passed over.
  const [topic, first] = content.topics(7, 2, 'en').slice(1)
  // The empty objects match whatever formula stands there, so this checks that there are three and
  // looks closely at the first.
  expect(topic).toMatchObject({ id: 'laws', kind: 'topic', formulas: [{ id: 'laws::formula:0', index: 0 }, {}, {}] })
  expect(first).toMatchObject({
    value: 'laws::formula:0',
    kind: 'formula',
    label: 'laws en · law 0',
    rule: 'a+b',
    formulaIndex: 0,
  })
})

// Ids have to match exactly: 3 is a chapter and “03” is not. An empty formula number must not be
// read as 0, which Number('') would make of it, nor may the text “1” pass for the index 1. Class 3
// has no book and is unknown, while class 12 fails later, for want of topics.
test.each<[asked: Parameters<ContentService['question']>[0], error: string]>([
  [{ grade: 3 }, 'Unknown class 3'],
  [{ grade: 7, chapter: '03' }, 'Unknown chapter 03'],
  [{ grade: 7, chapter: 0 }, 'Unknown chapter 0'],
  [{ grade: 7, chapter: 4 }, 'Unknown chapter 4'],
  [{ grade: 12 }, 'This chapter has no topics.'],
  [{ grade: 7, chapter: 3, topic: 'one' }, 'The topic does not belong to the selected class and chapter.'],
  [{ grade: 7, topic: 'laws::formula:3' }, 'Unknown formula in this topic.'],
  [{ grade: 7, topic: 'laws::formula:' }, 'Unknown formula in this topic.'],
  [{ grade: 7, topic: 'laws', formulaIndex: 0.5 }, 'Unknown formula in this topic.'],
  [{ grade: 7, topic: 'laws', formulaIndex: '1' as never }, 'Unknown formula in this topic.'],
  [{ grade: 7, topic: 'one::formula:0' }, 'Unknown formula in this topic.'],
])('%j is refused', (asked, error) => {
  expect(() => content.question(asked)).toThrow(error)
})

test('without the banks nothing is asked', () => {
  globalThis.VONDRA_BANKS = {}
  expect(() => content.question({ grade: 7 })).toThrow('The bilingual curriculum has not loaded.')
})

test.each<[what: string, make: BankTopic['make'], error: string]>([
  ['three choices', () => sample('?', ['1', '2', '3']), 'A curriculum question has invalid answer choices.'],
  ['equal choices', () => sample('?', ['1', '2', '3', '3']), 'A curriculum question has invalid answer choices.'],
  [
    'no answer',
    () => sample('?', ['1', '2', '3', '4'], { answer: '5' }),
    'A curriculum question has invalid answer choices.',
  ],
])('a generator that gives %s is refused', (_, make, error) => {
  // With no chapters the topic counts as extra practice, so a question that names no chapter still
  // reaches it.
  load([counting('one', { make })], [])
  expect(() => content.question({ grade: 7 })).toThrow(error)
})

test('the answer has to stand at one place in both languages', () => {
  // Each sample is valid by itself. The answer is 2 in English and 1 in Hindi, so the places 1 and
  // 0 differ, and a learner who switched languages would find another choice marked as right.
  const answerAt = (place: number) => () => sample('?', ['1', '2', '3', '4'], { answer: '1234'[place] })
  load([lang => ({ ...counting('one')(lang), make: answerAt(lang === 'en' ? 1 : 0) })], [])
  expect(() => content.question({ grade: 7 })).toThrow('The bilingual answer positions differ.')
})

test('a seed gives one question, the same in both languages', () => {
  const asked = { grade: '7', topic: 'one', level: 'easy', seed: 1 } as const
  const hi = content.question(asked)
  const en = content.question({ ...asked, lang: 'en' })
  expect(content.question(asked)).toEqual(hi)
  // Both come from the English text whichever language is asked for, so a question is recognised
  // in either. The signature has # for the number, which makes it the same for all questions of
  // this form.
  expect(hi).toMatchObject({ canonical: en.canonical, signature: en.signature })
  expect(hi.other).toEqual({ q: en.q, correct: en.correct, opts: en.opts, why: en.why })
  expect(en).toMatchObject({ grade: 7, lang: 'en', level: 'easy', chapter: 'all', sub: 'one en', qHi: hi.q, qEn: en.q })
  expect(en.signature).toBe('en: after #?')
  // A seed given as text is not the same as the number it spells, so turning one into the other
  // would change which question is drawn.
  expect(content.question({ ...asked, seed: '1' }).seed).not.toBe(hi.seed)
  // An unknown level falls back to medium instead of being refused.
  expect(content.question({ grade: 7, seed: 1, level: 'hard' as never }).level).toBe('medium')
})

test('a seed picks a topic by its place in the bank', () => {
  const ids = 'abcdefghij'.split('')
  // The chapter lists the topics backwards to tell the two orders apart. The tenth topic is “j” in
  // the bank but “a” in the chapter, so the result shows that the bank's order counts. Rearranging
  // a chapter therefore leaves the questions of a seed as they were.
  load(
    ids.map(id => counting(id)),
    [chapter('All', [...ids].reverse())],
  )
  expect(content.question({ grade: 7, seed: 1 }).topicId).toBe('j')
})

test('a collection always asks about one of its formulas', () => {
  expect(content.question({ grade: 7, topic: 'laws::formula:2', seed: 1, lang: 'en' })).toMatchObject({
    formulaIndex: 2,
    rule: 'ab',
    sub: 'laws en · law 2',
  })
  // When no formula is named the seed draws one, and 30 seeds have to reach all three.
  const drawn = new Set(
    Array.from({ length: 30 }, (_, seed) => content.question({ grade: 7, topic: 'laws', seed }).formulaIndex),
  )
  expect([...drawn].sort()).toEqual([0, 1, 2])
})

test('a question carries what its topic and the figure service add', () => {
  const drawn: Figure = { alt: ['तीर', 'an arrow'], shapes: [] }
  const make = () => sample('?', ['1', '2', '3', '4'], { variant: 3, figureKey: 'k' })
  load([counting('one', { make, exampleTopicId: 'source' })], [])
  // The figure is given just when the service receives the canonical text, so a call that passes
  // something else leaves the question without its drawing.
  const fromQuestion: FigureService['fromQuestion'] = ({ canonical }) => (canonical?.q === '?' ? drawn : null)
  globalThis.MathFigures = { fromQuestion } as FigureService
  expect(content.question({ grade: 7 })).toMatchObject({
    variant: 3,
    practiceKey: '?|k',
    exampleTopicId: 'source',
    visual: drawn,
  })
})

test('a question gets close choices, unless its topic wrote final ones', () => {
  // The generator returns this same object each time, which lets the last expectation show that
  // new choices are not written into the topic's own sample.
  const far: QuestionSample = sample('How many?', ['5', '50', '60', '70'])
  const choices = (authoredChoices: boolean) => {
    load([counting('one', { make: () => far, authoredChoices })], [])
    return content.question({ grade: 7, seed: 1 }).opts.map(Number)
  }
  // Close choices for 5 reach 8 at most, while the topic's own begin at 50.
  expect(Math.max(...choices(false))).toBeLessThan(9)
  // Final choices keep their values but are still put in an order drawn from the seed.
  expect(choices(true)).toEqual([5, 70, 60, 50])
  expect(far.choices).toEqual(['5', '50', '60', '70'])
})

test('a topic with ranges of its own gets the level, and draws that no level narrows', () => {
  // The draws are noted inside the generator, since the question itself does not show them. Over
  // 300 seeds one above 90 has to turn up, which would fail if the easy level cut the range of 1
  // to 100 short.
  const drawn = new Set<number>()
  const makeForLevel: BankTopic['makeForLevel'] = (r, level) => {
    drawn.add(r(1, 100))
    return sample(level, ['1', '2', '3', '4'])
  }
  load([counting('one', { makeForLevel })], [])
  for (let seed = 0; seed < 300; seed++) expect(content.question({ grade: 7, seed, level: 'easy' }).q).toBe('easy')
  expect(Math.max(...drawn)).toBeGreaterThan(90)
})

const ask = (topic: string, seed = 1): QuizQuestion => content.question({ grade: 7, topic, seed, lang: 'en' })

test('replays of a question make its examples', () => {
  const current = ask('one')
  const examples = content.examples(current)
  // Five examples and the question itself have to be six different texts.
  expect(new Set([current.q, ...examples.map(example => example.question)]).size).toBe(6)
  const n = Number(examples[0].answer)
  // The steps are the tip, the rule and the working of the replayed sample, in this order. The
  // number is taken from the answer, so the test does not depend on which one was drawn.
  expect(examples[0]).toEqual({
    question: `en: after ${n - 1}?`,
    questionEn: `en: after ${n - 1}?`,
    answer: `${n}`,
    steps: ['Count on.', 'Rule — Add 1.', `${n - 1} + 1 = ${n}.`],
    title: 'one en',
  })
  // Asking again returns the very same array, so the examples are kept and not made anew.
  expect(content.examples(current)).toBe(examples)
  // A hundred other questions push the first out of what is kept. Its examples are then made again
  // as a new array with equal content, so losing them changes nothing for the learner.
  for (let seed = 2; seed <= 101; seed++) content.examples(ask('one', seed))
  expect(content.examples(current)).not.toBe(examples)
  expect(content.examples(current)).toEqual(examples)
})

test('replays bring drawings of their own, which tell them apart where the words are the same', () => {
  const make = (r: RandomInt) => {
    const n = r(10, 99)
    return sample('How many?', [`${n}`, '1', '2', '3'], { visual: { alt: ['', `${n} dots`], shapes: [] } })
  }
  // The words are “How many?” each time, so telling replays apart by their text would leave none.
  // The numbers start at 10 and cannot clash with the choices 1, 2 and 3.
  load([counting('dots', { make })], [])
  const asked = ask('dots')
  const examples = content.examples(asked)
  expect(examples.map(({ visual }) => visual?.alt[1])).toEqual(examples.map(({ answer }) => `${answer} dots`))
  expect(new Set([asked.correct, ...examples.map(({ answer }) => answer)]).size).toBe(6)
})

test('authored examples never show the question itself', () => {
  const figure = (name: string): Figure => ({ alt: ['', name], shapes: [] })
  const example = (question: string, more?: Partial<WorkedExample>) => ({
    question,
    answer: '',
    steps: ['So.'],
    ...more,
  })
  const visual = figure('square')
  const q = 'How many sides?'
  // Just two of these may remain. The question's own words go when they come without a drawing or
  // with the same one, and so does its Hindi text; an example without steps and a repeated one go
  // too. Another drawing makes the same words a new question. The list is declared exhaustive, so
  // no replays fill it up to five.
  const makeExamples = () => [
    example(q),
    example(q, { visual }),
    example('हिंदी में'),
    example(q, { visual: figure('circle') }),
    example('No steps', { steps: [] }),
    example('Another'),
    example('Another'),
  ]
  const make = (lang: Lang) => () => sample(lang === 'en' ? q : 'हिंदी में', ['1', '2', '3', '4'], { visual })
  load([lang => counting('sides', { make: make(lang), makeExamples, examplesExhaustive: true })(lang)], [])
  // A claim replaces the texts that the learner sees, in both languages.
  const claim = (text: string) => ({ q: text, correct: 'True', opts: [], why: '' })
  // The original words are now in neither of the texts shown. They can still be recognised only
  // through what the question keeps besides, such as its canonical form.
  const asked = { ...ask('sides'), ...claim('Claim'), other: claim('दावा') }
  expect(content.examples(asked).map(({ question, visual }) => [question, visual?.alt[1]])).toEqual([
    [q, 'circle'],
    ['Another', undefined],
  ])
})

test('replays keep to the exercise and the language of the question', () => {
  // The second draw picks one of two exercises. The Hindi text begins with the word that tells
  // them apart, and the English one ends with it.
  const make = (lang: Lang) => (r: RandomInt) => {
    const [n, more] = [r(11, 90), r(0, 1)]
    return sample(lang === 'en' ? `${n} ${more ? 'and one' : 'less one'}?` : `${more ? 'जोड़' : 'घटा'} ${n}`, [
      '1',
      '2',
      '3',
      '4',
    ])
  }
  load([lang => counting('either', { make: make(lang) })(lang)], [])
  const asked = content.question({ grade: 7, seed: 1 })
  const [verb] = asked.q.split(' ')
  // All five examples have to begin with the verb of the question, so replays that drew the other
  // exercise are passed over.
  expect(content.examples(asked).map(({ question }) => question.split(' ')[0])).toEqual(Array(5).fill(verb))
})

test('authored examples come from the topic that lends them, and a formula has no others', () => {
  const example = (question: string): WorkedExample => ({ question, answer: '', steps: ['So.'] })
  load([counting('lent', { exampleTopicId: 'source' })], [])
  // The key joins the lending topic's id and the formula's index. Seven examples are offered, to
  // show that five are kept.
  globalThis.VONDRA_FORMULA_EXAMPLES = { 'source/2': () => 'abcdefg'.split('').map(example) }
  // The example spells out the two ids it was given. Both have to be “source”, so the question
  // handed over bears the id of the lending topic and not “lent”.
  globalThis.VondraExamples = { generate: (question, { topicId }) => [example(`${question.topicId} ${topicId}`)] }
  const shown = (formulaIndex?: number) =>
    content.examples({ ...ask('lent'), formulaIndex }).map(({ question }) => question)
  expect(shown(2)).toEqual(['a', 'b', 'c', 'd', 'e'])
  // Formula 1 has no entry of its own, so the general generator is asked. Its single example stays
  // alone, because replays could be about another formula.
  expect(shown(1)).toEqual(['source source'])
  // Without a formula the authored example comes first and replays fill the other four places.
  expect(shown()).toHaveLength(5)
  expect(shown()[0]).toBe('source source')
})
