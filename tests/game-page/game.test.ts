import { expect, test } from 'vitest'
import { type Asked, begin, type Played, presentTopic } from '../../src/game-page/game'

test.each([
  [undefined, 'Slope · intercept'],
  [3, 'Slope'],
])('formula %s is not told before it is asked for', (formulaIndex, topic) => {
  begin({} as Played, [{ sub: 'Slope · intercept', formulaIndex } as Asked])
  expect(presentTopic()).toBe(topic)
})
