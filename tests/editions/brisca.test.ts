/*
 * Checks the class 1 topics of the Brisca edition in two ways: as the page offers them once its
 * scripts have run, and straight from their source with chosen draws. The first way covers the
 * syllabus, the chapters and the examples. The second builds a question from a fixed list of
 * numbers, so that wording, choices and explanation can be compared word for word.
 */
import { expect, test } from 'vitest'
import type { Topic } from '../../src/classes/kit/topic'
import type { BankTopic } from '../../src/common/bank'
import type { BoardId } from '../../src/common/boards'
import type { QuizQuestion } from '../../src/common/question'
import type { Level } from '../../src/common/random'
import { type Lang, say } from '../../src/common/text'
import { topics } from '../../src/editions/brisca/topics'
import { madeFrom } from '../classes/made-from'
import { addScript, runScripts } from '../page-scripts'

/**
 * One page serves the whole file. The tests below change its book and try to add a script again,
 * so what a test needs from the page it sets or reads itself.
 */
const { page, failures } = runScripts()
const content = page.VondraContent
if (!content) throw new Error('The questions did not load')

/**
 * The order of the chapters in the book; the first test compares the offered topics with this list
 * place by place.
 */
const order =
  'numbers-20 numbers-100 before-after-between comparison addition subtraction multiplication skip-patterns shapes-position measurement time-clock days-months money data-counting ordinals'
const ids = order.split(' ').map(slug => `br1-${slug}`)
const topic = (id: string) => page.VONDRA_BANKS?.en?.[1].topics.find(topic => topic.id === id) as BankTopic

test('the school’s book stands by itself, and no other syllabus offers its topics', () => {
  expect(failures).not.toHaveProperty('vondra-brisca')
  const offered = (syllabus: BoardId, chapter: string) => {
    // The book has to be in place before content is asked for topics. Each call replaces it and
    // does not put the former one back.
    page.NCERT_BOOKS = page.VONDRA_SYLLABUSES?.[syllabus]?.books
    return content.topics(1, chapter).map(({ topicId }) => topicId)
  }
  expect(offered('brisca', 'all')).toEqual(ids)
  expect(content.grades('en').map(({ book }) => book)).toEqual(['Class 1 · 15 chapters from the original reference'])
  expect(content.chapters(1, 'en')).toHaveLength(15)
  // Both the whole list and the extra topics are searched, since a topic that belongs to no
  // chapter of a board could still turn up among the extras.
  for (const board of ['ncert', 'haryana'] as const)
    for (const chapter of ['all', 'extra'])
      expect(offered(board, chapter).filter(id => id.startsWith('br1-'))).toEqual([])
  expect(page.VONDRA_SYLLABUSES?.ncert).toMatchObject({ label: 'CBSE (NCERT)', labelEn: 'CBSE (NCERT)' })
})

test('a second run changes nothing', () => {
  const count = page.VONDRA_BANKS?.hi?.[1].topics.length
  // The run stops at the first topic of the book, whose id is already in the bank. The count taken
  // before shows that the Hindi bank did not grow by a part of the topics.
  expect(() => addScript(page, 'vondra-brisca.js')).toThrow('Duplicate reference topic br1-numbers-20')
  expect(page.VONDRA_BANKS?.hi?.[1].topics).toHaveLength(count as number)
})

/** Every chapter draws the kind of question and three numbers before its own. */
const common = [4, 2, 3]

// The draws here are those of the chapter itself, after the kind and the common ones. For
// time-clock, kind 0, they are 11 and 2: two hours after 11:00 is 1:00, because the clock starts
// again after 12. Other rows sit at edges as well, such as a difference of 0, where the wrong
// choices must not fall below zero.
test.each<[slug: string, level: Level, kind: number, draws: number[], q: string, choices: string]>([
  ['numbers-20', 'easy', 4, [5], '4+2=?', '6 | 5 | 7 | 8'],
  ['numbers-20', 'easy', 2, [0, 2], 'Which number comes before 2?', '1 | 0 | 2 | 3'],
  ['numbers-100', 'easy', 0, [100], 'How many tens are in 100?', '10 | 9 | 11 | 12'],
  ['addition', 'expert', 0, [75, 35], '75 + 35 = ?', '110 | 100 | 120 | 130'],
  ['subtraction', 'expert', 0, [12, 11], '12 − 11 = ?', '1 | 6 | 11 | 16'],
  ['multiplication', 'normal', 0, [7, 10], '7 × 10 = ?', '70 | 63 | 77 | 84'],
  ['skip-patterns', 'medium', 1, [3, 8], '38, 28, 18, __ ?', '8 | 18 | 28 | 38'],
  ['skip-patterns', 'medium', 2, [3, 8], '8, 18, 28, __ ?', '38 | 28 | 48 | 58'],
  ['shapes-position', 'easy', 0, [0, 1], 'How many straight sides does a circle have?', '0 | 1 | 2 | 3'],
  ['time-clock', 'easy', 0, [11, 2], 'What time is 2 hours after 11:00?', '1:00 | 11:30 | 11:00 | 2:00'],
  ['time-clock', 'easy', 4, [4, 1, 1, 0], 'What time is 30 minutes after 4:00?', '4:30 | 4:00 | 4:45 | 5:30'],
  ['time-clock', 'easy', 5, [11, 1, 2, 2], 'What time is 45 minutes after 11:30?', '12:15 | 11:00 | 11:30 | 11:45'],
  ['days-months', 'normal', 0, [1, 3], 'Which day is 3 day(s) before Monday?', 'Friday | Saturday | Sunday | Monday'],
  ['data-counting', 'easy', 3, [4, 4, 2], 'There are 4 red and 4 blue. What is the difference?', '0 | 1 | 2 | 3'],
  ['ordinals', 'easy', 0, [5], 'What is the ordinal word for position 5?', 'fifth | first | second | third'],
])('%s at level %s, kind %i, draws %j', (slug, level, kind, draws, q, choices) => {
  const topic = topics.find(({ id }) => id === `br1-${slug}`) as Topic
  // The level is bound here, because the builder is handed a topic whose make takes the draws
  // alone. The list starts with the kind, then the three common numbers, then the row's own; one
  // draw more or less in a chapter shifts everything behind it.
  const made = madeFrom({ ...topic, make: r => topic.make(r, level) }, [kind, ...common, ...draws])
  expect(say(made.q, 'en')).toBe(q)
  expect(made.choices.map(choice => say(choice, 'en')).join(' | ')).toBe(choices)
  expect(made.variant).toBe(kind)
})

// For comparison the second draw is the gap between the numbers: 38 and 7 compare 38 with 45, and
// 99 and 7 give 106, which has a digit more and needs another explanation. Several rows hold the
// cases where a general sentence would read badly: no ones, one time, equal tens, a circle without
// sides.
test.each<[slug: string, kind: number, draws: number[], lang: Lang, text: string]>([
  ['numbers-100', 4, [85], 'en', '1 ten is 10. So 8 tens and 5 ones are 10 × 8 + 5 = 85.'],
  ['addition', 0, [8, 9], 'en', 'Count 9 forward: 8 + 9 = 17.'],
  ['subtraction', 0, [45, 20], 'en', 'Subtract 2 tens: 45 − 20 = 25.'],
  ['subtraction', 0, [45, 17], 'hi', '7 पीछे गिनें: 45 − 7 = 38। 1 दहाई घटाएँ: 38 − 10 = 28।'],
  ['multiplication', 0, [7, 1], 'en', '7 taken 1 time is 7.'],
  ['numbers-100', 4, [30], 'en', '1 ten is 10. So 3 tens and 0 ones are 10 × 3 = 30.'],
  ['comparison', 0, [38, 7], 'en', 'Look at the tens: 4 > 3, so 45 > 38.'],
  ['comparison', 0, [60, 6], 'en', 'The tens are equal. Look at the ones: 6 > 0, so 66 > 60.'],
  ['comparison', 3, [99, 7], 'hi', '99 में दो अंक हैं और 106 में तीन, इसलिए 99 < 106।'],
  ['shapes-position', 2, [0, 3], 'hi', 'वृत्त में कोई सीधी भुजा नहीं होती, इसलिए उत्तर 0 है।'],
  ['shapes-position', 2, [1, 1], 'en', 'One triangle has 3 straight sides.'],
  ['time-clock', 4, [4, 1, 2, 0], 'en', 'The minutes go from 0 to 45, so the time is 4:45.'],
  [
    'time-clock',
    4,
    [4, 1, 2, 2],
    'en',
    'Add the minutes: 30 + 45 = 75, which is 1 hour 15 minutes. So the time is 5:15.',
  ],
  ['data-counting', 3, [4, 4, 2], 'en', 'Both counts are equal, so the difference is 0.'],
  ['ordinals', 2, [3, 0, 0], 'hi', 'बाईं ओर से A, B, C गिनें। तीसरे स्थान पर C है।'],
])('%s explains its answer as a teacher would', (slug, kind, draws, lang, text) => {
  const topic = topics.find(({ id }) => id === `br1-${slug}`) as Topic
  expect(say(madeFrom(topic, [kind, ...common, ...draws]).why, lang)).toBe(text)
})

test('a question about shapes is explained by the next counts of the same shape', () => {
  // Shortens each example to its count and its answer. The count is the first number in the
  // question, so "1 4" means one square with 4 sides.
  const counts = (q: string) => {
    const current = { canonical: { q }, q } as QuizQuestion
    return topic('br1-shapes-position')
      .makeExamples?.(current)
      .map(({ question, answer }) => `${/\d+/.exec(question)} ${answer}`)
      .join(', ')
  }
  expect(counts('How many straight sides does a square have?')).toBe('1 4, 2 8, 3 12, 4 16, 5 20')
  // The count that was asked about is left out, so 2 is missing here and the list goes on to 6,
  // with 6 × 3 = 18. The question above names no number, and its list starts at 1.
  expect(counts('How many straight sides in 2 triangle shapes?')).toBe('1 3, 3 9, 4 12, 5 15, 6 18')
})
