/*
 * Checks when the first letter of a text is raised to a capital: ordinary words get one, while
 * names of functions, variables and formulas keep their small letter. In a question with choices,
 * each choice counts as a start of its own, whether the choices share a line or not.
 */
import { expect, test } from 'vitest'
import { asLine, heading } from '../../src/common/text'

test.each([
  ['local minimum', 'Local minimum'],
  ['a unique solution', 'A unique solution'],
  ['range', 'Range'],
  ['sin x', 'sin x'],
  ['max(m,n)', 'max(m,n)'],
  ['x-coordinate of the midpoint', 'x-coordinate of the midpoint'],
  ['12 cm', '12 cm'],
  ['Which?\nA. a book\nB. sin x\nClaim: sphere is right.', 'Which?\nA. A book\nB. sin x\nClaim: sphere is right.'],
  ['Which?\nA. cone   B. not a cone   C. 2 cones', 'Which?\nA. Cone   B. Not a cone   C. 2 cones'],
])('%j stands on a line as %j', (text, line) => {
  expect(asLine(text)).toBe(line)
})

test('a heading keeps its signs of mathematics', () => {
  const kept = ['sin के मान', 'x-अक्ष', 'x का गुणांक', 'a और c का माध्य', 'ax²+bx+c', 'det(AB)', 'limₓ→₀ x', 'π से जुड़े कोण']
  expect(kept.map(heading)).toEqual(kept)
  expect(['unit circle', 'co-prime numbers', 'a line'].map(heading)).toEqual([
    'Unit circle',
    'Co-prime numbers',
    'A line',
  ])
})
