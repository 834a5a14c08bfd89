/*
 * Runs typeset over a table of texts and compares each result with the invisible characters made
 * visible. The rows cover spacing that must hold together, powers and indices written as raised
 * and lowered signs, the grammar of counts such as "1 mangoes", which becomes "1 mango", and the
 * simplifying of terms such as "3x^1", which becomes "3x". Many rows also hold a near miss that
 * has to stay as it is, such as "8 cmx" beside "8 cm". Rows with choices show when they share a
 * line and when each moves to its own.
 */
import { expect, test } from 'vitest'
import { typeset } from '../../src/common/typeset'

// "~" stands for a space that doesn't break, "!" for a place that doesn't, "_" for one that may.
test.each([
  ['1/(2^13 × 5^4) = 10^k', '1/!(2¹³~×~5⁴)~=~10ᵏ'],
  ['18 = 2^1 × 3^□', '18~=~2¹~×~3^□'],
  ['-6, then x − y = -4, but 1-6', '−6, then x~−~y~=~−4, but 1-6'],
  ['Red to blue is 5 : 3 : 2. How many?', 'Red to blue is 5~:~3~:~2. How many?'],
  ['So 400 + 80 + 4 + 1000 + 2000 = 3484.', 'So 400 +~80 +~4 +~1000 +~2000 =~3484.'],
  [
    'the point (4, 3) of {2, 3, 4} (of all the parallel sides)',
    'the point (4,~3) of {2,~3,~4} (of all the parallel sides)',
  ],
  ['1 thousands + 1 tens + 11 ones, 1 days', '1 thousand~+~1 ten~+~11 ones, 1 day'],
  ['There are 1 bundles of 10 and 11 loose ones', 'There is 1 bundle of 10 and 11 loose ones'],
  ['1 base face(s) or 2 base face(s) and 11 face(s)', '1 base face or 2 base faces and 11 faces'],
  ['in 1 triangle shapes, 1 hours after, 1 page numbers', 'in 1 triangle shape, 1 hour after, 1 page number'],
  ['1 mangoes, 21 mangoes, 1 loose sticks, 1/1 days', '1 mango, 21 mangoes, 1 loose stick, 1/!1 days'],
  [
    'Another 1 get on, 1 more were sold. Of these, 1 are red. How many do 1 triangle have?',
    'Another 1 gets on, 1 more was sold. Of these, 1 is red. How many does 1 triangle have?',
  ],
  [
    'A. 80 cube   B. 1 packet\nClaim: 7 ticket is the answer.',
    'A.~80~cubes   B.~1~packet\nClaim: 7 tickets is the answer.',
  ],
  ['the 2th and 3th, but 12th and 13th', 'the 2nd and 3rd, but 12th and 13th'],
  ['1 पूरे और 2/4, 11 पूरे और 2/4', '1 पूरा और 2/!4, 11 पूरे और 2/!4'],
  ['20 % of □ 2 + 4, but 7 □ 8 and ★ □ □', '20% of □2~+~4, but 7 □ 8 and ★ □ □'],
  ['3000 = 3 × (10 की घात k), (2 की घात 3) की घात 2, 4 to the power −2', '3000~=~3~×~10ᵏ, (2³)², 4⁻²'],
  ['2 × (x की घात 3) या 2 × x^3, 10 की घात', '2x³ या 2x³, 10 की घात'],
  ['Both are equal.', 'Both are equal'],
  ['Which is “Maximise Z=3x+5y.” here?\nA. Write px+q.', 'Which is “Maximise Z=3x+5y” here?\nA.~Write~px+q'],
  ['Maximise the area.', 'Maximise the area.'],
  ['8 cm, 8 cmx, 8 सेमी, 8 सेमीटर', '8~cm, 8 cmx, 8~सेमी, 8 सेमीटर'],
  ['A. 6 मीटर   B. 7 मीटर\nC. Join both of the points', 'A.~6~मीटर   B.~7~मीटर\nC.~Join both of the points'],
  ['P(E \u0304 )=1−P(E) .', 'P!(E\u0304)=1−!P!(E).'],
  ['If d ᵢ =x ᵢ −a, sin⁻ ¹ x and ⁵C₂ , ( mx₂ )', 'If dᵢ=xᵢ−!a, sin⁻¹~x and ⁵C₂, (mx₂)'],
  ['a×b=0\u20d7 or (b/a)¹ᐟ⁽ⁿ⁺¹⁾', 'a×b=O\u20d7 or (b/!a)¹/!⁽ⁿ⁺¹⁾'],
  ['10 ᵐ × 10ⁿ = 10 ᵐ ⁺ⁿ . When', '10ᵐ~×~10ⁿ~=~10ᵐ⁺ⁿ. When'],
  ['2^(mn), i^(4k+3), e^(x²)', '2ᵐⁿ, i⁴ᵏ⁺³, e^!(x²)'],
  ['y=2^((3)x)+e^(−2x+1), (x+2)^x', 'y=2³ˣ+e⁻²ˣ⁺¹, (x+2)ˣ'],
  ['2∫_−3^12 x dx=[x³/3]_0^4, log_10(x), 3x^1', '2∫₋₃¹²~x~dx=![x³/!3]!₀⁴, log₁₀!(x), 3x'],
  ['[-2,4), 2x+2y-12=0, -3≤-2.7', '[−!2,4), 2x+2y−!12=0, −3≤−!2.7'],
  ['2 + 1i, 3/13i, 1 in 3', '2~+~i, 3i/!13, 1 in 3'],
  ['1π/6, 27/4π, (3)/8 = 3/8, 2/5 = 2/5 = 2/5.', 'π/!6, 27π/!4, 3/!8~=~3/!8, 2/!5~=~2/!5.'],
  ['4C2, 5P₂, nCᵣ=nC(n−r), 2P(H)', '⁴C₂, ⁵P₂, ⁿCᵣ=ⁿCₙ₋ᵣ, 2P!(H)'],
  ['tanα, cos2x=4/50, 2sinx cosx=4/5=4/5', 'tan~α, cos~2x=4/!50, 2sin~x~cos~x=4/!5'],
  ['0=0, ∫₀^(x²) dt, e^(x²)', '0=0, ∫₀ˣ²~dt, e^!(x²)'],
  ['[0,π] ∖ {π/2}', '[0,π]!~∖~{π/!2}'],
  ['cosec²θ = 1 + 16/9 at x- axis', 'cosec²θ~=~1~+~16/!9 at x-!axis'],
  ['Add:\n(A) 5   (B) 6   (C) 7   (D) 8\nWhy?', 'Add:\n(A)~5   (B)~6   (C)~7   (D)~8\nWhy?'],
  ['(A) 10,93 m   (B) 10,94 m   (C) 10,95 m   (D) 10,96 m', '(A)~10,93~m\n(B)~10,94~m\n(C)~10,95~m\n(D)~10,96~m'],
  ['A. Equal to the first   B. No   C. Yes   D. Unknown', 'A.~Equal~to~the~first\nB.~No\nC.~Yes\nD.~Unknown'],
  ['∫sec x tan x dx = sec x+C', '∫sec~x~tan~x~dx =~sec~x+C'],
  ['sin A cos B + cos A sin B', 'sin~A~cos~B +~cos~A~sin~B'],
  ['½[x√(x²+a²)+a²ln|x+√(x²+a²)|]+C', '½![x!√!(x²+a²)_+a²ln|!x+!√!(x²+a²)|!]_+C'],
  ['(tan A+tan B)/(1−tan A tan B)', '(tan~A+tan~B)_/!(1−!tan~A~tan~B)'],
  ['x−(a−b) और y-अंतःखंड, co-prime', 'x−!(a−!b) और y-!अंतःखंड, co-prime'],
])('%j is set as %j', (text, set) => {
  // The real characters are swapped for the marks of the table: the no-break space for "~", the
  // word joiner for "!" and the zero-width space for "_". A run of joiners shrinks to one "!", so
  // the table does not tell how many stand in one place. For "1/(2^13 × 5^4)" the result reads
  // "1/!(2¹³~×~5⁴)": the joiner holds the bracket to the stroke, and the spaces around the sign
  // cannot break. An underscore that typeset left unconverted, say from "log_10", would read as a
  // place to break, and the row would fail, since it expects "log₁₀". New rows should not use the
  // three marks as ordinary text.
  expect(
    typeset(text)
      .replace(/\u00a0/g, '~')
      .replace(/\u2060+/g, '!')
      .replace(/\u200b/g, '_'),
  ).toBe(set)
})
