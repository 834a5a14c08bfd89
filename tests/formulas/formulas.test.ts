/*
 * Checks how typed mathematics is read as a tree, and where a line of it may break. The first two
 * tables send a text through read, and shape writes the resulting row of atoms back as one line to
 * compare with the expected one. The next two look at partsOf, which cuts a text into plain words
 * and formulas made of pieces. The last gives whole lines to optionsIn, which returns four options
 * or undefined.
 */
import { expect, test } from 'vitest'
import { type Atom, type Row, typed } from '../../src/formulas/atoms'
import { optionsIn, partsOf } from '../../src/formulas/parts'
import { read } from '../../src/formulas/read'

/** A row as one line: "{above|below}" is a fraction, "√{}" a root, "^{}" and "_{}" are raised and lowered. */
const shape = (row: Row): string => row.map(shapeOf).join('')

function shapeOf(atom: Atom): string {
  // The lowered row is written before the raised one, so a sign that has both gets one spelling,
  // as in "Σ_{r=0}^{n}". An empty row writes nothing, not even its braces.
  const scripts = ({ raised, lowered }: { raised: Row; lowered: Row }) =>
    (lowered.length ? `_{${shape(lowered)}}` : '') + (raised.length ? `^{${shape(raised)}}` : '')
  switch (atom.kind) {
    case 'signs':
      return atom.text
    case 'fraction':
      return `{${shape(atom.above)}|${shape(atom.below)}}`
    case 'root':
      return `√{${shape(atom.inside)}}`
    case 'script':
      return (atom.base ? shapeOf(atom.base) : '') + scripts(atom)
    case 'bracket':
      return atom.open + shape(atom.inside) + atom.close
    case 'matrix':
      return `[${atom.lines.map(cells => cells.map(shape).join('&')).join(';')}]`
    case 'limits':
      return atom.sign + scripts(atom)
    case 'marked':
      return `${atom.mark}{${atom.letters}}`
  }
}

// What a slash takes depends on what stands around it: "x/2a" puts 2a below, but "27/4π" only the
// 4. Brackets around a whole part fall away, as in "(a+b)/…", but stay when a power or "!" follows
// them, as in "(c−d)²".
test.each([
  ['1/3 = □/12', '{1|3} = {□|12}'],
  ['πr²h/3 और −b/a', '{πr^{2}h|3} और −{b|a}'],
  ['x/2a, but 27/4π m²', '{x|2a}, but {27|4}π m^{2}'],
  ['2 × 3/4 · 5/6', '2 × {3|4} · {5|6}'],
  ['(a+b)/(c−d)² + n!/(n−r)!', '{a+b|(c−d)^{2}} + {n!|(n−r)!}'],
  ['∫2x/(x²+1)dx = ∫dx/x', '∫{2x|x^{2}+1}dx = ∫{dx|x}'],
  ['d²y/dx²=6/(4t), dy/dx', '{d^{2}y|dx^{2}}={6|4t}, {dy|dx}'],
  ['cos π/4, but sin x/x', 'cos {π|4}, but {sin x|x}'],
  ['2 tan x/(1−tan²x) = 1/cos θ', '{2 tan x|1−tan^{2}x} = {1|cos θ}'],
  ['P(A|B)P(B)/P(A) = |a|/5', '{P(A|B)P(B)|P(A)} = {|a||5}'],
  ['|a · b| / (|a| |b|)', '{|a · b|||a| |b|}'],
  ['tan θ = लंब/आधार।', 'tan θ = {लंब|आधार}।'],
  ['P(E) = all that suit / all outcomes.', 'P(E) = {all that suit|all outcomes}.'],
  ['√(x²+y²) + √3/2 + 1/√2', '√{x^{2}+y^{2}} + {√{3}|2} + {1|√{2}}'],
  ['e^(−x/2), a^(m+n), 3^□, x_right, x_दायाँ(y)', 'e^{−x/2}, a^{m+n}, 3^{□}, x_{right}, x_{दायाँ}(y)'],
  ['∫₀^(x²) f dt = [x³/3]₀²', '∫_{0}^{x^{2}} f dt = [{x^{3}|3}]_{0}^{2}'],
  ['∫ from c to d of f dy, c से d तक ∫ f dy', '∫_{c}^{d} f dy, ∫_{c}^{d} f dy'],
  ['Σᵣ₌₀ⁿ ⁿCᵣ, limₓ→₀ sin x/x, lim(x→2) f', 'Σ_{r=0}^{n} ^{n}C_{r}, lim_{x→0} {sin x|x}, lim_{x→2} f'],
  ['A = [[3, −1], [1/2, 2]]', 'A = [3&−1;{1|2}&2]'],
  ['½|a| + 2⅔', '{1|2}|a| + 2{2|3}'],
  ['x̄ = 3, PQ⃗ = 0⃗', 'bar{x} = 3, arrow{PQ} = arrow{0}'],
])('%j is set as %j', (text, set) => {
  expect(shape(read(text))).toBe(set)
})

// Units, dates, words and unclear divisors must come back as they were typed. A fraction or a root
// would show up at once, because shape puts braces around its parts.
test.each([
  'a car at 40 km/h, 5 सेमी²/सेकंड',
  'the month 2/2021',
  'A = Base × Height / 2',
  '11,08,100 / 11,08,105 / 11,08,116',
  '1/2(a+b), a/(b)(c), a/n(n+1), 1/2/3',
  'tan x/2, sin x/2, area(ABC)/2',
  '₹20/kg, 30 m/min, 5 kg/m',
  '√sin x, √−1',
  '(Lower limit + Upper limit)/2, and/or',
  '/ 5, 5/, ≤ / ≥, x / =',
  'Name: ____ (a] ) ( [ |x',
])('%j has no fraction', text => {
  // A raised 2 is still read as a script in "सेमी²", so its "^{2}" is turned back before the
  // comparison.
  expect(shape(read(text)).replace(/\^\{2\}/g, '²')).toBe(text)
})

test.each(['√', '(', '|x| ', '(1+', 'x^('])('a stored text of endless %j is shown as it is', sign => {
  const text = sign.repeat(3000)
  // "|x| " ends in a space, so its 3000 copies give 3000 words and an empty last one. The other
  // signs hold no space and give one long word.
  expect(partsOf(text)).toEqual(text.split(' ').map(text => ({ kind: 'word', text })))
})

// "~" joins what stays on a line, "¶" stands where the line may end.
test.each([
  ['So 400 + 80 + 4 + 1000 + 2000 = 3484.', 'So ¶400 ¶+~80 ¶+~4 ¶+~1000 ¶+~2000 ¶=~3484.'],
  ['Add 4 + 8, then 8 cm in a co-operative', 'Add ¶4~+~8, ¶then ¶8~cm ¶in ¶a ¶co-operative'],
  ['The x-axis at (4, 3) is sin x', 'The ¶x-axis ¶at ¶(4,~3) ¶is ¶sin~x'],
  ['x²+y²+z²+2xy+2yz+2zx=(x+y+z)² = 9', 'x²¶+y²¶+z²¶+2xy¶+2yz¶+2zx¶=(x+y+z)² ¶=~9'],
  ['35 किमी/घंटा या 40 km/h', '35 ¶किमी/घंटा ¶या ¶40~km/h'], // an option has two lines for it
  ['7, 0, 6, 2, 3, 7, 4', '7,~0,~6,~2,~3,~7,~4'],
  ['Of 7, 0 and 6 m 61 cm', 'Of ¶7, ¶0 ¶and ¶6~m~61~cm'],
  ['It shows 1 h 8 min 16 s.', 'It ¶shows ¶1~h~8~min~16~s.'],
  ['Mean = −3/4 + 5/6 है', 'Mean ¶=~−3/4~+~5/6 ¶है'],
])('%j may break as %j', (text, broken) => {
  // A word passes as it is. In a formula, a piece that stands apart gets " ¶" before it, and a
  // later one without a space gets a bare "¶". Spaces left inside a piece become "~", so "8 cm" in
  // one piece reads "8~cm".
  const parts = partsOf(text).map(part => {
    if (part.kind === 'word') return part.text
    return part.pieces
      .map(({ row, isApart }, place) => (isApart ? ' ¶' : place ? '¶' : '') + typed(row).replace(/ /g, '~'))
      .join('')
  })
  expect(parts.join(' ¶')).toBe(broken)
})

// The four letters must all be there and the first must open the line: three options, or a
// question before them, give undefined. A comma inside an option does not divide it.
test.each([
  ['A. 5   B. √2   C. 1, 2   D. 8 cm', ['A. 5', 'B. √2', 'C. 1, 2', 'D. 8 cm']],
  ['(A) 5   (B) 6   (C) 7   (D) 8', ['(A) 5', '(B) 6', '(C) 7', '(D) 8']],
  ['A. 5   B. 6   C. 7', undefined],
  ['Which?   A. 5   B. 6   C. 7   D. 8', undefined],
])('%j lists the options %j', (line, options) => expect(optionsIn(line)).toEqual(options))
