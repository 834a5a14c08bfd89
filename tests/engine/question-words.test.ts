/*
 * Guards the link between the wording of the English questions and the functions that read it when
 * close choices are made. Each row of the table pairs such a reader with the topics that depend on
 * it and with what goes wrong when it finds nothing. The test draws many questions of each of
 * these topics and collects the first one per topic that the reader misses. The page is loaded
 * once, and its banks tell which class a topic belongs to.
 */
import { expect, test } from 'vitest'
import type { QuizQuestion } from '../../src/common/question'
import { levels } from '../../src/common/random'
import * as words from '../../src/engine/question-words'
import { onOneLine } from '../../src/engine/wording'
import { offerAll, runScripts } from '../page-scripts'

const { page } = runScripts()
const content = page.VondraContent
if (!content) throw new Error('The questions did not load')

/**
 * What close choices read in the English questions of these topics, and what they are like without it. Topics whose
 * choices need no words are not named. Whoever rewords one of these keeps to what question-words.ts knows, or teaches it
 * the new words.
 */
const read: readonly (readonly [
  what: string,
  isRead: (asked: string, question: QuizQuestion) => unknown,
  topicIds: string,
  otherwise: string,
])[] = [
  [
    'that its own choices are compared',
    (asked, { opts }) => words.needsOriginalChoices(asked, opts),
    `g1-compare br1-comparison br1-measurement g3-form-numbers g4-odd rv4-decimal-compare g5-compare-fractions g5-prime
      h7-rational-order n9-converse g12-relation`,
    'neighbours of the answer take their places, and several may be right',
  ],
  [
    'what it rounds to',
    asked => words.integerStep(asked) > 1n,
    'g3-estimate g5-round n6-estimate n7-round',
    'wrong choices are no rounded numbers, but lie 1 apart',
  ],
  [
    'the place whose value it asks for',
    asked => words.placeStep(asked, 1000n),
    'g2-place g4-place rv4-revision-place rv4-decimal-place g5-place',
    'wrong choices are no values of that place, but lie 1 apart',
  ],
  [
    'that it asks for a time',
    (asked, { correct }) => !correct.includes(':') || words.isAboutTime(asked),
    'br1-time-clock g2-clock g3-time g4-clock24',
    'wrong choices are not the times next to the answer',
  ],
  [
    'that it asks for a probability',
    (asked, { correct }) => !/^\d/.test(correct) || words.isProbability(asked),
    'n9-prob n9-complement g10-event-basics::formula:1 c12-total-probability c12-bayes-weighted',
    'wrong choices may be greater than 1',
  ],
  [
    'that it asks for a part of a whole',
    words.isPartOfWhole,
    'g4-fraction-picture n6-line-fr',
    'wrong choices may be greater than 1',
  ],
  ['the denominator', words.fixesDenominator, 'g4-fraction-picture', 'wrong choices have other denominators'],
  [
    'that it asks for a digit',
    words.isDigit,
    'n6-divisibility n7-place-puzzle n8-test11',
    'wrong choices may be −1 or 10',
  ],
  ['the labels', words.labelledRange, 'c1-position-step', 'wrong choices may be places that nothing has'],
  [
    'the divisor of a remainder',
    words.remainderDivisor,
    'rv4-revision-sharing n9-logic',
    'wrong choices may be as great as the divisor',
  ],
]

const classes = Object.entries(page.VONDRA_BANKS?.en ?? {})

/** The first question of a topic in which the words are not found. */
const unread = (topic: string, isRead: (typeof read)[number][1]): string | undefined => {
  // An id such as g10-event-basics::formula:1 names one formula of a topic. The bank is searched
  // for the part before the colons, while the full id goes into the question, so that this formula
  // is asked about.
  const [id] = topic.split('::')
  const found = classes.find(([, { topics }]) => topics.some(each => each.id === id))
  if (!found) throw new Error(`There is no topic ${id}`)
  const grade = Number(found[0])
  // The returned list is not needed here; the call is made for what it does to the page before
  // questions of this class are drawn.
  offerAll(page, grade)
  for (const level of levels)
    for (let seed = 0; seed < 40; seed++) {
      const question = content.question({ grade, topic, level, seed, lang: 'en' })
      // Readers get the text on one line and in lower case, so their patterns need not allow for
      // line breaks or capitals. Any truthy result counts as read, be it a flag, a step or a
      // divisor.
      if (!isRead(onOneLine(question.q).toLowerCase(), question)) return question.q
    }
}

test.each(read)('close choices read %s', (what, isRead, topicIds, otherwise) => {
  // Splitting at any white space lets a long list of topics run over two lines. Topics that are
  // read well add nothing, so the failure shows just the messages of the others.
  const lost = topicIds.split(/\s+/).flatMap(topic => {
    const question = unread(topic, isRead)
    return question ? [`${topic}: question-words.ts no longer reads ${what} in “${question}”, so ${otherwise}`] : []
  })
  expect(lost).toEqual([])
})
