/*
 * Goes through the topics of each class and compares which questions and worked examples have a
 * drawing with a table of patterns. Each mismatch, in either direction, and each drawing that
 * leaves the canvas is collected as a message. The test fails at the end if any message was
 * collected, so one run shows several faults.
 */
import { expect, test } from 'vitest'
import type { Figure } from '../../src/common/figure'
import { levels } from '../../src/common/random'
import { offerAll, runScripts } from '../page-scripts'
import { keepsToCanvas } from './canvas'

const { page } = runScripts()
const [content, figures] = [page.VondraContent, page.MathFigures]
if (!content || !figures) throw new Error('The figures did not load')

const all = /^/
/**
 * An empty negative lookahead fails at every position, so this matches no text at all.
 */
const none = /(?!)/

/**
 * Which questions of a topic have a drawing, by their English words and answer, and which of the worked examples beside
 * them, where it isn't the same. Topics that are not named here never draw: they have nothing to show, or a drawing would
 * give the answer away.
 */
const drawn: readonly (readonly [topicIds: string, questions: RegExp, examples?: RegExp])[] = [
  ['g1-groups c1-shape-count c1-two-groups', all],
  ['g3-mass g3-capacity g3-mirror', all],
  ['g4-fraction-picture c4-capacity-fill c4-reflection', all],
  ['g5-perimeter g5-area g5-bars g5-pictograph', all],
  ['g6-fractions n6-reflection n8-pythagoras', all],
  ['g9-coordinates n9-distance n9-axis n9-slope', all],
  ['g10-trig-ratio g10-sector g10-arc g10-tangents', all],
  ['g11-slope g11-ellipse g12-integral-area g12-lpp c12-between-curves', all],
  ['g1-shapes', / triangle$| square$/],
  ['g2-solids g3-toys', / Sphere$| cone$/, all],
  ['g3-flat', / triangle/, none],
  ['g4-symmetry', / equilateral| square/, / equilateral/],
  ['g5-rotation', / equilateral| square| pentagon| hexagon/],
  ['g5-reflection', / equilateral| square| hexagon/],
  ['br1-shapes-position', / a \w+ have| [1-9] \w+ shapes/, all],
  ['br1-multiplication', /^[1-6] /],
  ['br1-time-clock', / after /],
  ['br1-data-counting', /^Chart: /],
  ['rv4-paper-garden rv4-paper-tile-border rv4-ex-2-2-2', all],
  ['rv4-ex-1-revision', /Triangle ABC|clock show|pictograph/],
]
/**
 * Each id in a group gets its own entry. Without a third element the examples follow the pattern
 * for the questions.
 */
const expected = new Map(
  drawn.flatMap(([ids, questions, examples = questions]) => ids.split(' ').map(id => [id, { questions, examples }])),
)

const grades = Object.keys(page.VONDRA_BANKS?.hi ?? {}).map(Number)

test.each(grades)('class %i draws these questions and examples, inside the canvas', grade => {
  const wrong = new Set<string>()
  for (const topic of offerAll(page, grade)) {
    // A topic missing from the table gets the pattern that never matches, so any drawing it makes
    // is reported.
    const { questions, examples } = expected.get(topic) ?? { questions: none, examples: none }
    // The words end with the answer, so a pattern closed by $, such as / triangle$/, tests the
    // answer and not the question. The patterns have no g flag, so test() carries no position from
    // one call to the next.
    const check = (words: string, isDrawn: RegExp, figure?: Figure | null) => {
      if (Boolean(figure) !== isDrawn.test(words)) wrong.add(`${topic} ${figure ? 'draws' : 'lost'}: ${words}`)
      if (figure && !keepsToCanvas(figure)) wrong.add(`${topic} leaves the canvas: ${words}`)
    }
    for (const level of levels)
      for (let seed = 0; seed < 40; seed++) {
        const question = content.question({ grade, topic, level, seed, lang: 'hi' })
        const { q, answer } = question.canonical
        check(`${q} ${answer}`, questions, question.visual)
        // Examples are compared for the first five seeds of each level only; questions for all
        // forty.
        if (seed >= 5) continue
        // An example without separate English words is matched by its one text, and one without
        // its own visual gets the drawing made from its words. The answer added is that of the
        // question beside it.
        for (const { question: inHindi, questionEn = inHindi, visual } of content.examples(question))
          check(`${questionEn} ${answer}`, examples, visual ?? figures.fromQuestion({ topicId: topic, q: questionEn }))
      }
  }
  // The set drops repeated messages, and the slice keeps a failure short.
  expect([...wrong].slice(0, 9)).toEqual([])
})
