/*
 * Checks the worked examples that the page's scripts build, both those of the formula cards and
 * those for questions of the other topics. The scripts run once, and the tests share the resulting
 * page. Cards are called directly as builders with a minimal question, while other examples come
 * through the page's content or its example generator. Broad loops compare Hindi with English and
 * look for gaps, repeats and wrong sums. Tables of exact answers and steps then pin single cards
 * and topics, so rewording an example or changing its numbers can mean changing a table too.
 */
import { expect, test } from 'vitest'
import type { QuizQuestion, WorkedExample } from '../../src/common/question'
import { levels } from '../../src/common/random'
import type { Lang } from '../../src/common/text'
import { offerAll, runScripts } from '../page-scripts'
import { inWords, numbersIn, operatorsIn, wrongSums } from './arithmetic'

const { page } = runScripts()
/**
 * Without the table of examples this list is empty and the loop over the cards finds no fault. It
 * is the comparison with the places of the formulas in the banks that shows missing cards.
 */
const cards = Object.entries(page.VONDRA_FORMULA_EXAMPLES ?? {})

/**
 * The cast hides that only these four fields exist, so a builder that reads another field of the
 * question gets undefined here. An empty q means that no question has to be avoided.
 */
const atHand = (lang: Lang, q = '') => ({ lang, q, qHi: '', qEn: '' }) as QuizQuestion
/**
 * Numbers are sorted within each text because the two languages may name them in another order.
 * They are sorted as text, so "3 of 12" and "12 of 3" both give 12,3. Texts keep their places, so
 * both languages need the same number of steps with the same numbers in each. A text without
 * digits leaves its part blank.
 */
const calculationIn = ({ question, answer, steps }: WorkedExample) =>
  [question, answer, ...steps].map(text => [text.match(/\d+/g)?.sort(), operatorsIn(text)].join(' ')).join(' | ')

test('every formula’s examples are five different ones, sound and alike in both languages', () => {
  const faults: string[] = []
  for (const [key, build] of cards) {
    // The same builder runs once for each language, so the two lists can be compared place by
    // place.
    const [hi, en] = (['hi', 'en'] as const).map(lang => build(atHand(lang)))
    // Distinct questions are counted in English, where five examples with one repeated give a size
    // of 4. For Hindi the length is enough, as each example is compared with its English partner
    // below.
    if (new Set(en.map(({ question }) => question)).size !== 5 || hi.length !== 5) faults.push(`${key}: not five`)
    hi.forEach((example, place) => {
      if (calculationIn(example) !== calculationIn(en[place]))
        faults.push(`${key}: another calculation in ${example.question}`)
    })
    for (const { question, answer, steps } of [...hi, ...en]) {
      const texts = [question, answer, ...steps]
      // Outside of brackets "25,49" is one number.
      if (/\d,[−\d]/.test(question.replace(/[([{].*?[)\]}]/g, '')))
        faults.push(`${key}: a list without blanks in ${question}`)
      // An empty list of steps needs its own check, because every() would pass on the question and
      // answer alone. Trimming also catches texts that consist of blanks.
      if (!steps.length || !texts.every(text => text?.trim())) faults.push(`${key}: a gap in ${question}`)
      // The word "undefined" may stand before a blank, since a sentence can rightly call a value
      // undefined. Joined directly to another character, as in "undefinedx", it counts as a value
      // that leaked into the text. The answer "Undefined" passes because the pattern heeds
      // capitals.
      if (/undefined[^ ]|NaN|Infinity|\[object/.test(texts.join(' '))) faults.push(`${key}: ${texts}`)
      faults.push(...steps.flatMap(wrongSums).map(sum => `${key}: ${sum}`))
    }
  }
  // Faults are gathered and compared once at the end, so one run names all the cards that need
  // work instead of stopping at the first.
  expect(faults).toEqual([])
})

test('every formula has examples of its own', () => {
  const topics = Object.values(page.VONDRA_BANKS?.hi ?? {}).flatMap(bank => bank.topics)
  // A key is the id of the topic and the place of the formula, counted from 0, as in g10-vieta/0.
  // Moving a formula within its topic therefore pairs it with the examples of another. Sorting
  // both lists makes the test fail for a card without a formula as well as for a formula without a
  // card.
  const places = topics.flatMap(({ id, formulas = [] }) => formulas.map((_, place) => `${id}/${place}`))
  expect(cards.map(([key]) => key).sort()).toEqual(places.sort())
})

test('an undefined value is no number, however it is used', () => {
  // The result has to stay the same word in all five examples, even where the value is part of a
  // longer calculation.
  for (const card of ['g10-standard-tan/4', 'g10-standard-cot/0', 'g10-standard-sec/4', 'g10-standard-cosec/0'])
    expect(page.VONDRA_FORMULA_EXAMPLES?.[card]?.(atHand('en')).map(({ answer }) => answer)).toEqual(
      Array(5).fill('Undefined'),
    )
})

test('an example that asks the question at hand gives way to the next', () => {
  const build = page.VONDRA_FORMULA_EXAMPLES?.['g10-vieta/0']
  // The first number in each question is enough to tell these examples apart.
  const questions = (q: string) =>
    build?.(atHand('en', q))
      .map(({ question }) => /\d+/.exec(question)?.[0])
      .join(' ')
  expect(questions('')).toBe('8 9 10 11 12')
  // The question at hand has 9 as its first number, so that example drops out and 13 joins at the
  // end. The list still holds five, and the others keep their order.
  expect(questions('Find the zero of the  polynomial 9x−90.')).toBe('8 10 11 12 13')
})

/** Books of single schools: some of their exercises exist in fewer forms, and nothing else fills the list. */
const inFewForms = ['rv4-ex-1-revision', 'rv4-ex-11-puzzle-bag']

/** What an example calculates. Before that it may tell the rule, for which each language has words of its own. */
const workingIn = ({ question, answer, steps }: WorkedExample) => {
  // Steps up to and including the rule are left out. Without a rule findIndex gives −1, so the
  // slice starts at 0 and keeps every step. The rest is joined into one text, so unlike in
  // calculationIn the languages may divide the working into steps differently.
  const rule = steps.findIndex(step => /^(?:नियम|Rule) — /.test(step))
  const texts = [question, answer, steps.slice(rule + 1).join('. ')]
  return texts.map(text => `${numbersIn(text)} ${operatorsIn(text)}`).join(' | ')
}

test('every question of every topic has five examples, alike in both languages, and is none of them', () => {
  const content = page.VondraContent as NonNullable<typeof page.VondraContent>
  const few = new Set<string>()
  const unlike = new Set<string>()
  for (const [grade, { topics }] of Object.entries(page.VONDRA_BANKS?.hi ?? {})) {
    offerAll(page, Number(grade))
    for (const { id: topic, formulas } of topics)
      for (let seed = 0; seed < 24 && !formulas; seed++) {
        const [hi, en] = (['hi', 'en'] as const).map(lang => {
          const asked = content.question({ grade, topic, seed, lang, level: levels[seed % 4] })
          const examples = content.examples(asked)
          // The question stands here twice, bare and with the description of its drawing, so an
          // example may match neither. Without a drawing the second text ends in "undefined" and
          // still differs from the first, which keeps the count at two.
          const own = [asked.q, asked.q + asked.visual?.alt[1]]
          const others = examples.map(({ question, visual }) => question + (visual?.alt[1] ?? ''))
          // Two texts of the question and five different examples make 7. Four examples, a
          // repeated one or one that equals the question give 6, and the topic is noted.
          if (new Set([...own, ...others]).size !== 7) few.add(topic)
          return examples.map(workingIn).join(' || ')
        })
        // Examples are compared in order, so the same five in another order in one language would
        // count as unlike.
        if (hi !== en) unlike.add(topic)
      }
  }
  // Topics on the lists of exceptions may fail but don't have to, so an exception that is no
  // longer needed goes unnoticed here.
  expect([...few].filter(topic => !inFewForms.includes(topic))).toEqual([])
  expect([...unlike].filter(topic => !inWords.includes(topic))).toEqual([])
})

/**
 * Hands the generator a finished question and answer directly, without drawing one from a topic.
 * The grade is 1 for every topic in the table below, whatever class its id names.
 */
const ofConcept = (topicId: string, answer: string, q = '') => {
  const canonical = { q, answer, why: '' }
  const question = { ...atHand('en'), topicId }
  return page.VondraExamples?.generate(question, { grade: 1, topicId, lang: 'en', canonical }) ?? []
}

// The answers follow from the question's own kind of calculation and leave out its result. For
// n8-fractal the question has 4³=64, so the examples give 4, 16, 256, 1024 and 4096. For g3-flat
// 2×6=12 leads to further multiples of 6, from 5×6=30 to 9×6=54. Rows that expect an empty text
// are those for which no example is made.
test.each<[topic: string, answer: string, question: string, answers: string]>([
  ['g2-solids', 'Sphere', '', 'sphere sphere sphere sphere sphere'],
  ['g4-symmetry', '0', '', '0 0 0 0 0'],
  ['g1-repeat', '▲', '● ▲ ● ▲ … Which symbol comes next?', '◆ □ △ ☆ □'],
  ['g1-repeat', '▲', '● ▲ ▲ ● ▲ ▲ … Which symbol comes next?', '○ □ △ ☆ △'],
  ['g1-day', 'Friday', 'Today is Monday. Count forward 4 days.', 'Thursday Saturday Monday Wednesday Friday'],
  ['g3-flat', '12', 'Count the corners on 2 separate shapes, each a hexagon.', '30 36 42 48 54'],
  ['g3-directions', '', 'You are facing north. Make 2 quarter-turns to the right.', 'east west north east south'],
  ['g5-maps', '', 'You are facing north. Make 1 quarter-turns to the left.', 'south east north west south'],
  ['g5-maps', '5', 'How long is the route?', ''],
  ['g4-nets', '4', 'A triangular pyramid has 1 base face(s) and 3 side faces.', '5 6 7 8 9'],
  ['n7-tiling', '60', 'At a point, 6 equal tile angles fill one full turn.', '45 36 30 24 18'],
  ['n8-fractal', '64', 'At each stage replace each piece by 4 smaller pieces … after 3 stages?', '4 16 256 1024 4096'],
  ['n8-roman', '14', '', '54 59 64 69 74'],
  ['g10-trig-identity', '3/5', '', '40/41 60/61 35/37 84/85 63/65'],
  ['g2-lines', 'rhombus', '', ''],
  ['g1-count', '5', '', ''],
])('examples for %s with the answer %j to %j answer %j', (topic, answer, question, expected) => {
  const examples = ofConcept(topic, answer, question)
  expect(examples.map(example => example.answer).join(' ')).toBe(expected)
})

test('a pattern begins with four symbols, however long its group is', () => {
  // The group has three symbols, one and then two alike. Four are shown so that the second group
  // visibly begins, and the next symbol is ○, the first answer for this pattern in the table
  // above.
  const [first] = ofConcept('g1-repeat', '▲', '● ▲ ▲ ● ▲ ▲ … Which symbol comes next?')
  expect(first.question).toBe('◆ ○ ○ ◆ … Which symbol comes next?')
})

test('an example of the same kind is told in the language that is asked for', () => {
  const [first] = ofConcept('n8-views', 'Net')
  expect(Object.keys(first)).toEqual(['title', 'question', 'questionEn', 'answer', 'steps'])
  expect([first.title, first.answer]).toEqual(['A new example of the same type', 'net'])
  // Here the question itself carries the canonical answer and the language, and the second
  // argument is empty. The answer is found in spite of its capitals and the blanks around it.
  const question = { ...atHand('hi'), topicId: 'n8-views', canonical: { q: '', answer: ' NET ', why: '' } }
  const [inHindi] = page.VondraExamples?.generate(question, {} as never) ?? []
  expect([inHindi.title, inHindi.answer]).toEqual(['इसी तरह का नया उदाहरण', 'जाल'])
  expect(inHindi.questionEn).toBe(first.question)
})

// What each formula's first example answers, and how it ends.
test.each<[card: string, answer: string, lastStep: string]>([
  ['g10-vieta/2', '9', 'Check: the zeros of this polynomial are 2, 3 and 4.'],
  ['g10-system-tests/3', 'x=8, y=14', 'x=8, y=2×8−2=14'],
  ['g10-prime-products/4', '126', '= 126'],
  ['g10-ap-forms/1', '40', '= 40'],
  [
    'g10-triangle-tests/0',
    '9',
    'Basic proportionality theorem: a line parallel to BC divides AB and AC in the same ratio.',
  ],
  ['g10-standard-sin/2', '3 + √2', '= 3 + √2'],
  ['g10-standard-sec/1', '3 + 4√3/3', '= 3 + 4√3/3'],
  ['g10-standard-cos/4', '3', '= 3'],
  ['g10-height-distance/1', '16 m', 'Δh=32×1/2=16 m'],
  ['g10-circle-parts/3', '4π−8 cm²', 'A_segment=4π−8'],
  ['g10-solid-surfaces/1', '52 cm²', '=52 cm²'],
  ['g10-solid-volumes/4', '32π/3 cm³', 'V=32π/3 cm³'],
  ['g10-stats-methods/3', '80/3', '20+10×4/6=80/3'],
  ['g10-event-basics/0', '9/10', '1−1/10=9/10'],
  ['g11-set-laws/1', '{20, 21, 23, 24, 25}', '={20, 21, 23, 24, 25}'],
  ['g11-set-laws/3', '{20, 21, 22, 23}', '={20, 21, 22, 23}'],
  ['g11-set-laws/5', '{}', '={}'],
  ['g11-function-operations/1', '-1', '3 − 4=-1'],
  ['g11-function-operations/4', '16', '2^(4)=16'],
  ['g11-trig-circle/5', '-4/5', '=-4/5'],
  ['g11-trig-sum/2', '33/65', 'cos(A+B)=33/65=33/65'],
  ['g11-trig-sum/7', '63/16', 'cot(A−B)=63/16=63/16'],
  ['g11-trig-multiple/2', '117/125', 'sin3x=117/125=117/125'],
  ['g11-trig-multiple/4', '-117/44', 'tan3x=117/-44=-117/44'],
  ['g11-trig-products/3', '−2sin(4x)sin(2x)', 'cos(6x)−cos(2x)=−2sin(4x)sin(2x)'],
  ['g11-complex-ops/2', '2 + 16i', '=2 + 16i'],
  ['g11-complex-ops/4', '2/13 − 3/13i', '1/z=(2−3i)/13'],
  ['g11-complex-ops/6', '−i', 'i^(11)=(i⁴)^2×i³=1×(−i)'],
  ['g11-inequality-intervals/1', '(−∞,4]', 'x≤4 ⇒ (−∞,4]'],
  ['g11-inequality-intervals/3', '(-2,4]', '-2<x≤4 ⇒ (-2,4]'],
  ['g11-counting-laws/2', '6', 'n!/(p!q!)=4!/(2!2!)=6'],
  ['g11-counting-laws/5', '10', '6+4=10'],
  ['g11-binomial-terms/0', '24x^2', '6×4 x^2=24x^2'],
  ['g11-binomial-terms/4', '3, 4', '(n+1)/2=3, (n+3)/2=4'],
  ['g11-geometric-sum/0', '14', '2(2^3−1)/(2−1)=14'],
  ['g11-geometric-sum/4', 'AM=10 > GM=8', '10−8=2>0'],
  ['g11-angle-shifts/4', '-4/5', '−cosx=-4/5'],
  ['g11-product-sums/1', 'cos(2x)−cos(6x)', '2sin(4x)sin(2x)=cos(2x)−cos(6x)'],
  ['g11-tangent-squares/1', '-3/5', 'cos2x=-3/5=-3/5'],
  ['g11-complex-parts/2', '145', '8²+9²=145'],
  ['g11-line-metrics/5', '14/5', 'd=14/5=14/5'],
  ['g11-line-coefficients/0', '-1', '=-1'],
  ['g11-conics/5', '1/2', '0<e<1'],
  ['g11-coordinate-planes/3', 'y=z=0', 'These are exactly the coordinates that are zero at the given point.'],
  ['g11-limit-laws/3', '12', '4+4+4=12'],
  ['g11-derivative-rules/3', '3/2', '(8×4−8×1)/4²=3/2'],
  ['g11-derivative-rules/5', '-2', 'f′(π/2)=−2×1=−2'],
  ['g11-dispersion/2', '8/3', '56/3−16=8/3'],
  ['g12-relation-laws/7', 'y/3−2', 'Then undo the addition of 2: y/3−2=f⁻¹(g⁻¹(y)).'],
  [
    'g12-matrix-operations/6',
    '[[0, 1], [-1, 0]]',
    'Check: the diagonal is zero, and opposite entries have opposite signs.',
  ],
  ['g12-det-properties/1', '-2', '−(2)=-2'],
  ['g12-det-properties/5', '-1', 'det(new)=1×(-1)−2×0=-1'],
  ['g12-det-applications/2', '[[3, -1], [-2, 2]]', 'adj(A)=[[3, -1], [-2, 2]]'],
  ['g12-det-applications/4', '(4,5)ᵀ', 'X=A⁻¹B=(8/2,15/3)ᵀ'],
  ['g12-vector-magnitude/1', '6', '2×3=6'],
  ['g12-vector-products/3', '6', '½|a×b|=6'],
  [
    'g12-three-d-lines/2',
    '(x−2)/2=(y−1)/3=(z−2)/4',
    'It is the same λ in all three, so set them equal. No denominator is zero.',
  ],
  ['g12-lp-conditions/1', '5; Yes', '5 ≤ 12'],
  ['g12-probability-rules/1', '1/12', '(1/2)(1/2)(1/3)=1/12'],
  ['g12-probability-rules/4', '2/3', 'P(B₁|A)=(2/20)/((3)/20)=2/3'],
  ['g10-root-tests/3', 'x=2 or x=−3', 'x+3=0 ⇒ x=−3'],
  ['g12-inverse-trig-identities/0', '−π/6', 'Put the value in: sin⁻¹(−x)=−(π/6)=−π/6.'],
  ['g12-inverse-trig-identities/2', 'π/2', 'In the sum θ cancels: θ+(π/2−θ)=π/2.'],
  ['g12-deriv-trig/3', '−2cosec²x', 'The constant factor 2 stays when we differentiate, so y′=−2cosec²x.'],
  [
    'g12-deriv-inverse/5',
    '−2/(|x|√(x²−1))',
    'The constant factor 2 stays when we differentiate, so y′=−2/(|x|√(x²−1)).',
  ],
  ['g12-deriv-exponential/1', '3ln(2) × 2^((3)x)', 'Put in a, u and u′: y′=3ln(2) × 2^((3)x).'],
  [
    'g12-deriv-exponential/4',
    '(x+2)^x[ln(x+2)+x/(x+2)]',
    'Now multiply by y. The derivative is (x+2)^x[ln(x+2)+x/(x+2)].',
  ],
  ['g12-rate-and-turn/1', '48π cm³/s', 'With r=2 and dr/dt=3 the rate is 4π×2²×3=48π cm³/s.'],
  [
    'g12-rate-and-turn/4',
    'Local maximum',
    'The function first increases and then decreases, so it has a local maximum here.',
  ],
  ['g12-radical-integrals/3', '(x+2)²+3', 'The constants leave 7−4=3. So the answer is (x+2)²+3.'],
  ['g12-radical-integrals/4', 'A=2, B=5', 'The constant terms give B=11−2×3=5.'],
  ['g12-integral-methods/4', '2/(x−3)+8/(x−3)²', 'The constant terms give 2=B−2×3, so B=2+2×3=8.'],
  ['g12-definite-properties/1', '-6', '−(6)=-6'],
  ['g12-definite-properties/5', '11', 'At x=3 this is (3)²+2=11.'],
  ['g12-bounded-area/0', '18', '2×2×(3)²/2=18 square units'],
  ['g12-bounded-area/4', '8π', 'π×4×2=8π square units'],
  ['g12-differential-methods/4', 'x=y(2ln y+C)', 'Integrating gives v=2ln y+C. Multiply it by y: x=y(2ln y+C).'],
  ['g12-differential-methods/5', 'y=3+Ce^(−2x)', 'Divide both sides by e^(2x): y=3+Ce^(−2x).'],
])('%s answers %s', (card, answer, lastStep) => {
  // Texts are compared character by character. Some cards write a negative number with a hyphen,
  // as in -4/5, and others with a minus sign, as in −π/6, so expected values must keep the sign
  // that the card uses.
  const first = page.VONDRA_FORMULA_EXAMPLES?.[card]?.(atHand('en'))[0]
  expect([first?.answer, first?.steps.at(-1)]).toEqual([answer, lastStep])
})

// These rows pin the second step, between the rule and the result. For g11-trig-sum/2 it is
// (4/5)(12/13)−(3/5)(5/13)=48/65−15/65, which gives the 33/65 that the table above expects.
test.each([
  ['g11-trig-sum/0', '(3/5)(12/13)+(4/5)(5/13)'],
  ['g11-trig-sum/2', '(4/5)(12/13)−(3/5)(5/13)'],
  ['g11-trig-sum/7', 'cotA=4/3, cotB=12/5'],
  ['g11-trig-multiple/2', '3(3/5)−4(3/5)³'],
  ['g11-trig-multiple/5', 'cos2x=(16−9)/25=7/25'],
])('%s goes from its rule to its result by %s', (card, working) => {
  expect(page.VONDRA_FORMULA_EXAMPLES?.[card]?.(atHand('en'))[0].steps[1]).toBe(working)
})

// Where the answer changes its form with the numbers.
test.each<[card: string, ...answers: string[]]>([
  ['g11-standard-functions/0', '8', '3', '0', '5', '12'],
  ['g11-standard-functions/1', '-3', '-1', '0', '3', '7'],
  ['g11-trig-circle/0', 'π cm', '2π cm', '10π/3 cm', '5π cm', '7π cm'],
  ['g11-trig-sum/4', '56/33', '171/140', '297/304', '627/364', '143/24'],
  ['g11-complex-ops/1', '-2 + 1i', '-2 + 2i', '-2 + 3i', '-2 + 4i', '-2 + 5i'],
  ['g11-complex-parts/0', '11/17', '19/26', '29/37', '41/50', '11/13'],
  ['g12-inverse-trig-branches/4', '0', 'π/3', 'π/4', '3π/4', '2π/3'],
  ['g12-inverse-trig-identities/4', 'tan⁻¹(1)', 'tan⁻¹(7/11)', 'tan⁻¹(9/19)', 'tan⁻¹(11/29)', 'tan⁻¹(13/41)'],
  ['g12-deriv-methods/1', '3/2', '9/4', '3', '15/4', '9/2'],
  ['g12-deriv-methods/4', 'No', 'Yes, f′(0)=3', 'No', 'Yes, f′(0)=5', 'No'],
  ['g12-basic-integrals/1', 'x^3/3+C', 'x^4/4+C', 'x^5/5+C', 'x^6/6+C', 'x^7/7+C'],
  ['g12-definite-properties/3', '16/3', '18', '128/3', '250/3', '144'],
  ['g12-bounded-area/1', '4/3', '9/2', '32/3', '125/6', '36'],
  ['g12-differential-methods/2', '3e^(x²)', '4e^(3x²/2)', '5e^(2x²)', '6e^(5x²/2)', '7e^(3x²)'],
])('%s answers %s, %s, %s, %s and %s', (card, ...answers) => {
  // All five answers are compared, in order, since a form may appear only in a later example.
  // Those of g12-definite-properties/3 equal 2a³/3 for a from 2 to 6, where 16/3 stays a fraction
  // but 54/3 has to appear as 18.
  expect(page.VONDRA_FORMULA_EXAMPLES?.[card]?.(atHand('en')).map(({ answer }) => answer)).toEqual(answers)
})

test('an integral names its domain first and its constant last', () => {
  // The second example is the one with 3²=9. Its factor 1/6 comes from 1/(x−3)−1/(x+3)=6/(x²−9).
  // Further fields such as a title are ignored by toMatchObject, but the steps must agree in
  // number and wording.
  const second = page.VONDRA_FORMULA_EXAMPLES?.['g12-special-integrals/2']?.(atHand('en'))[1]
  expect(second).toMatchObject({
    question: 'Find ∫ 1/(x²−9) dx.',
    answer: '(1/6)ln|(x−3)/(x+3)|+C',
    steps: [
      'The denominator is zero at x=3 and x=−3, so take an interval that contains neither.',
      'Factorise the denominator: x²−9=(x−3)(x+3).',
      'In partial fractions the given fraction is (1/6)[1/(x−3)−1/(x+3)]. Now integrate both terms.',
      'So the answer is (1/6)ln|(x−3)/(x+3)|+C. Here C can be any real constant, because the derivative of a constant is 0.',
    ],
  })
})

test('the examples of calculus begin with a title in the language of the question, which is Hindi if it names none', () => {
  const titleIn = (lang?: Lang) => {
    const first = page.VONDRA_FORMULA_EXAMPLES?.['g12-deriv-trig/0']?.({ lang } as QuizQuestion)[0]
    // Taking the first entry tests the order of the fields too: the title has to be set before the
    // others. A missing card gives undefined and fails the comparison.
    return Object.entries(first ?? {})[0]
  }
  expect(titleIn('en')).toEqual(['title', 'Apply this formula'])
  expect(titleIn()).toEqual(['title', 'इस सूत्र का प्रयोग'])
})
