/*
 * Tests the two games of the earlier app, the mission of five questions and the matching of topics
 * with rules, against the topics that its Hindi and English pages really load. State passes
 * through plain values: a quiz or a game goes in and a new one comes out. Both can be packed, and
 * unpacking looks the topics up again in the classes it is handed.
 */
import { describe, expect, test } from 'vitest'
import type { BankTopic } from '../../src/common/bank'
import { choose, isComplete, makePairs, pairResult, unpackPairs } from '../../src/earlier-app/pairs'
import { type MissionQuiz, makeQuiz, packQuiz, resultOf, unpackQuiz } from '../../src/earlier-app/quiz'
import { runScripts } from '../page-scripts'

const classesOf = (file: string) => runScripts(`earlier-app/${file}`).page.MATH_CLASSES
const hindi = classesOf('index.html')
const english = classesOf('english.html')
const topicOf = (id: string) => hindi[7].topics.find(topic => topic.id === id) as BankTopic

/** The quiz with so many right answers at its end. */
const answered = (quiz: MissionQuiz, right: number): MissionQuiz => ({
  ...quiz,
  answers: quiz.questions.map(({ answer, choices }, place) =>
    place >= quiz.questions.length - right ? answer : (choices.find(choice => choice !== answer) ?? ''),
  ),
})

describe('a mission', () => {
  test('is the same each time it is built from its seed', () => {
    const { questions } = makeQuiz(7, topicOf('g7-mean'), undefined, 11)
    expect(makeQuiz(7, topicOf('g7-mean'), undefined, 11).questions).toEqual(questions)
    // Equal lists alone would also pass if the quiz repeated itself, so the five questions must
    // differ from one another here.
    expect(new Set(questions.map(({ q }) => q)).size).toBe(5)
  })

  test('has its five questions also when the topic knows only one', () => {
    const only = { q: '1 + 1 = ?', choices: ['2', '1', '3', '4'], answer: '2', why: '1 + 1 = 2' }
    // With a single question to draw, a search for five different ones could never end; repeats
    // have to be accepted.
    expect(makeQuiz(7, { ...topicOf('g7-mean'), make: () => only }).questions).toHaveLength(5)
  })

  test('earns stars for what was right, and keeps the rest for review', () => {
    const quiz = makeQuiz(7, topicOf('g7-mean'))
    const results = [0, 1, 2, 3, 4, 5].map(right => resultOf(answered(quiz, right)))
    expect(results.map(({ stars }) => stars)).toEqual([0, 1, 1, 2, 2, 3])
    // The helper puts the right answers at the end, so with three right the misses are the first
    // two questions, in their order.
    expect(results[3].misses).toMatchObject(
      quiz.questions.slice(0, 2).map(({ q, answer, why }) => ({ q, answer, why })),
    )
  })

  test('goes on in the other language with the same answers right and wrong', () => {
    const quiz = answered(makeQuiz(7, topicOf('g7-mean')), 3)
    // The trip through JSON shows that the packed quiz holds nothing that storing as text would
    // lose. Unpacking with the English classes then changes the language.
    const same = unpackQuiz(JSON.parse(JSON.stringify(packQuiz(quiz))), english)
    expect(same?.questions[0].q).toMatch(/[a-z]/)
    expect(same && resultOf(same)).toMatchObject({ id: quiz.id, score: 3, topic: 'g7-mean' })
  })
})

describe('the matching game', () => {
  test('never has two topics with the same rule', () => {
    const [first, second, third, fourth] = hindi[7].topics
    // The twin has an id of its own but the first topic's rule. Three different rules can still be
    // found among the four topics, so a game that dealt both twins would show only two.
    const twin = { ...second, rule: first.rule }
    for (let game = 0; game < 40; game++) {
      const { left } = makePairs(7, [first, twin, third, fourth])
      expect(new Set(left.map(({ rule }) => rule)).size).toBe(3)
    }
  })

  test('counts wrong pairings, ends with the third right one and always earns a star', () => {
    let game = makePairs(7, hindi[7].topics)
    const [a, b, c] = game.left.map(({ id }) => id)
    const pairings = [
      [a, b],
      [b, c],
      [a, a],
      [c, b],
      [b, b],
    ].map(([left, right]) => {
      // A pairing takes two choices, and the second must start from the game that the first
      // returned. The move is judged at the second choice.
      const [begun] = choose(game, 'left', left)
      const [next, move] = choose(begun, 'right', right)
      game = next
      return move
    })
    expect(pairings).toEqual(['wrong', 'wrong', 'right', 'wrong', 'right'])
    // A topic already matched cannot be chosen again: the game comes back equal to what it was.
    expect(choose(game, 'left', a)).toEqual([game, 'ignored'])
    expect(isComplete(game)).toBe(false)
    game = choose(choose(game, 'right', c)[0], 'left', c)[0]
    expect(isComplete(game)).toBe(true)
    // Three wrong pairings still leave one star, and the score counts the three pairs found, not
    // the mistakes.
    expect(pairResult(game)).toMatchObject({ stars: 1, mistakes: 3, score: 3, total: 3 })
  })

  test('is not restored with topics that the class lacks', () => {
    const ids = hindi[7].topics.slice(0, 3).map(({ id }) => id)
    const packed = { id: 'a', g: 7, left: ids, right: ids, selected: {}, matched: [], mistakes: 0 }
    expect(unpackPairs(packed, hindi)?.left).toHaveLength(3)
    // One unknown id on either side would leave a pair that cannot be completed, so a single lost
    // topic on the right is enough to give up the whole game.
    expect(unpackPairs({ ...packed, right: ['gone', ...ids.slice(1)] }, hindi)).toBeUndefined()
  })
})
