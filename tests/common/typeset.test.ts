import { expect, test } from 'vitest'
import { typeset } from '../../src/common/typeset'

// "~" stands for a space that doesn't break.
test.each([
  ['1/(2^13 × 5^4) = 10^k', '1/(2¹³~×~5⁴) = 10ᵏ'],
  ['18 = 2^1 × 3^□', '18 = 2¹ × 3^□'],
  ['-6 and x − y = -4, but 1-6', '−6 and x − y = −4, but 1-6'],
  ['A. 4   B. two points', 'A.~4   B.~two points'],
  ['40 ÷ 5 : 3 : 2', '40 ÷ 5~:~3~:~2'],
  ['(x + 5)³ (parallel sides)', '(x~+~5)³ (parallel sides)'],
  ['8 cm, 8 cmx, 8 सेमी, 8 सेमीटर and 2 more', '8~cm, 8 cmx, 8~सेमी, 8 सेमीटर and 2 more'],
])('%j is set as %j', (text, set) => {
  expect(typeset(text).replace(/\u00a0/g, '~')).toBe(set)
})
