import { expect, test } from 'vitest'
import { levels } from '../../src/common/random'
import { offerAll, runScripts } from '../page-scripts'

const { page } = runScripts()

const all = /^/

/**
 * Which questions of a topic have a drawing, by their English words and answer. Topics that are not named here never
 * draw: they have nothing to show, or a drawing would give the answer away. The last rows wait for their topics.
 */
const drawn: readonly (readonly [topicIds: string, questions: RegExp])[] = [
  ['g1-groups c1-shape-count c1-two-groups', all],
  ['g3-mass g3-capacity g3-mirror', all],
  ['g4-fraction-picture c4-capacity-fill c4-reflection', all],
  ['g5-perimeter g5-area g5-bars g5-pictograph', all],
  ['g6-fractions n6-reflection n8-pythagoras', all],
  ['g9-coordinates n9-distance n9-axis n9-slope', all],
  ['g10-trig-ratio g10-sector g10-arc g10-tangents', all],
  ['g11-slope g11-ellipse g12-integral-area g12-lpp c12-between-curves', all],
  ['g1-shapes', / triangle| square/],
  ['g2-solids g3-toys', / Sphere| cone/],
  ['g3-flat', / triangle/],
  ['g4-symmetry', / equilateral| square/],
  ['g5-rotation', / equilateral| square| regular pentagon| regular hexagon/],
  ['g5-reflection', / equilateral| square| regular hexagon/],
  ['br1-shapes-position', / a \w+ shape | [1-9] \w+ shapes/],
  ['br1-multiplication', /^[1-6] /],
  ['br1-time-clock', / after /],
  ['br1-data-counting', /^Chart: /],
]
const questionsDrawn = new Map(drawn.flatMap(([ids, questions]) => ids.split(' ').map(id => [id, questions])))

test.each(Object.keys(page.VONDRA_BANKS?.hi ?? {}).map(Number))('class %i draws what it should', grade => {
  const wrong = new Set<string>()
  for (const topic of offerAll(page, grade))
    for (const level of levels)
      for (let seed = 0; seed < 40; seed++) {
        const question = page.VondraContent?.question({ grade, topic, level, seed })
        const { q, answer } = question?.canonical ?? {}
        const expected = questionsDrawn.get(topic)?.test(`${q} ${answer}`) ?? false
        if (Boolean(question?.visual) !== expected)
          wrong.add(`${topic} ${expected ? 'lost' : 'has'} the drawing of: ${question?.signature}`)
      }
  expect([...wrong]).toEqual([])
})
