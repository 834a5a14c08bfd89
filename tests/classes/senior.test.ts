/*
 * Checks the questions of the upper classes, both those calculated from draws and those asked
 * about lists of formulas. For the first kind, forAllDraws runs a maker through its possible draws
 * and the test gathers faults in wording, choices and sums. For the second kind, the banks are
 * built once in Hindi and once in English, their topics are paired by place, and each formula is
 * asked in both languages. Fixed tables then pin down single results, and further tests guard
 * against wrong choices that would also be right. The banks are built while the module loads,
 * before the tests run.
 */
import { expect, test } from 'vitest'
import { formulaTopic } from '../../src/classes/kit/formulas'
import { num, probability, question } from '../../src/classes/kit/frames/senior'
import type { Exercise } from '../../src/classes/kit/topic'
import { buildQuotientRuleTopic, buildSeniorBank, seniorChapterCollections } from '../../src/classes/runs'
import type { BankTopic, QuestionBank } from '../../src/common/bank'
import type { RandomInt } from '../../src/common/random'
import { type Lang, say } from '../../src/common/text'
import { formulaFamilies } from '../../src/engine/formula-families'
import { signature } from '../../src/engine/wording'
import { wrongSums } from './arithmetic'
import { madeFrom } from './made-from'
import { topics } from './written'

/**
 * Keeps the ids that begin with g and belong to class 9 or to a class from 10 up; topics with
 * other letters are not tried out here.
 */
const generated = Object.values(topics).filter(({ id }) => /^g(9|1\d)-/.test(id))

/**
 * The builders take only a language and put their topics into a global, so the global is emptied
 * first. The next call assigns a new object and does not clear the old one, which is why the Hindi
 * bank survives the building of the English one.
 */
function bankIn(lang: Lang): QuestionBank {
  globalThis.MATH_CLASSES = {}
  for (const build of [buildSeniorBank, seniorChapterCollections, buildQuotientRuleTopic]) build(lang)
  return globalThis.MATH_CLASSES
}
const banks = { hi: bankIn('hi'), en: bankIn('en') }

const english = ({ choices }: Exercise) => choices.map(choice => say(choice, 'en')).join(' | ')

/** Calls the maker once for each way in which its draws can fall. */
function forAllDraws(make: (r: RandomInt) => void): void {
  // Works like a counter whose digits are the draws, stored as distances from the low end of each
  // range. Two draws with 2 and 3 possible values give 00, 01, 02, 10, 11, 12, so six calls. The
  // maker must depend on nothing but its draws, or the count would not cover its cases.
  let draws: number[] = []
  let more = true
  while (more) {
    const lengths: number[] = []
    make((low, high) => {
      // push returns the new length, so one less is the place of this draw. A place reached for
      // the first time starts at 0.
      const place = lengths.push(high - low + 1) - 1
      draws[place] ??= 0
      return low + draws[place]
    })
    // A different earlier draw can lead to fewer draws than the run before; leftover digits would
    // otherwise be carried into later runs.
    draws = draws.slice(0, lengths.length)
    let place = lengths.length - 1
    // Raises the last digit, and on overflow sets it to 0 and carries to the left. The digits
    // after the raised one are then 0, which fits even if their ranges change with it. When the
    // carry runs off the front, every case has been tried; a maker without draws stops after one
    // call.
    while (place >= 0 && ++draws[place] === lengths[place]) draws[place--] = 0
    more = place >= 0
  }
}

test('the builders keep four different choices, the answer first', () => {
  // 7 is used once, and the open places take the answer plus 1 and minus 1.
  expect(english(num('', 5, '', [5, 7, 7]))).toBe('5 | 7 | 6 | 4')
  // Negative zero counts as the answer 0 and is not offered as a choice.
  expect(english(num('', 0, '', [0, -0, 0]))).toBe('0 | 1 | -1 | 2')
  const drawn = probability('', 3, 6, ['P(नीली)', 'P(blue)'])
  expect([english(drawn), drawn.why]).toEqual(['1/2 | 3/7 | 1/6 | 0', ['P(नीली) = 3/6 = 1/2।', 'P(blue) = 3/6 = 1/2.']])
  // question does not invent fillers. Without the repeated 2/3 there are only three different
  // choices, so it throws.
  expect(() => question('How much?', '1/6', '', ['2/3', '1/2', '2/3'])).toThrow(
    'Insufficient distinct choices for How much?',
  )
})

test('each topic asks sound questions, however its draws fall', () => {
  // Faults are collected and not asserted at once, so one run can report several topics, and the
  // set keeps a repeated fault from filling the report.
  const faults = new Set<string>()
  for (const { id, make } of generated) {
    const answers = new Map<string, string>()
    const frames = new Set<string>()
    forAllDraws(r => {
      const { q, choices, why } = make(r)
      const [asked, working] = [say(q, 'en'), say(why, 'en')]
      const answer = say(choices[0], 'en')
      const texts = choices.map(choice => say(choice, 'en'))
      if (texts.length !== 4 || new Set(texts).size !== 4) faults.add(`${id}: ${texts}`)
      if (/undefined|NaN|Infinity/.test(`${asked}${texts}${working}`)) faults.add(`${id}: ${asked}`)
      // Sorting the choices gives the same key when the same question comes up with them in
      // another order. Two such questions with different answers would mean that the question does
      // not settle its answer.
      const whole = `${asked} ${texts.toSorted()}`
      if ((answers.get(whole) ?? answer) !== answer) faults.add(`${id}: two answers to ${whole}`)
      if (wrongSums(working).length) faults.add(`${id}: ${wrongSums(working)}`)
      // The working has to contain the answer exactly as the choice is written, unit and form
      // included.
      if (!working.includes(answer)) faults.add(`${id}: no ${answer} in ${working}`)
      answers.set(whole, answer)
      // Numbers that differ only in a minus sign are folded together, so a negative value does not
      // count as a new wording.
      frames.add(signature(asked).replace(/-#/g, '#'))
    })
    // The guide finds worked examples by the words of a question, which differ only where a word is what is asked for.
    const words: Record<string, number> = { 'g10-zeroes': 2, 'g10-trig-ratio': 3 }
    // The count must match exactly, so a topic also fails when it has fewer wordings than listed.
    if (frames.size !== (words[id] ?? 1)) faults.add(`${id}: ${[...frames]}`)
  }
  expect([...faults].slice(0, 9)).toEqual([])
})

// Draws were chosen where wrong answers come close to the right one or to each other. For
// g12-determinants the draws 2, 6, 6, 2 give 2 × 2 − 6 × 6 = -32; 40 is the same with a plus, and
// 32 has lost its sign.
test.each<[id: string, draws: number[], choices: string]>([
  ['g9-radicals', [3, 1], '3 | 9 | 4 | 2'],
  ['g9-exponents', [2, 2, 2], '4 | 0 | 2 | 5'],
  ['g9-identity', [2, 1], '399 | 401 | 400 | 398'],
  ['g9-coordinates', [2, 4, 7], 'third | first | second | fourth'],
  ['g9-triangle', [45], '45 | 90 | 47 | 46'],
  ['g10-discriminant', [1, 2, 1], '0 | 8 | 3 | 1'],
  ['g10-section', [-4, 1, 2, 2], '-2 | 0 | -1 | -3'],
  ['g10-trig-ratio', [2, 2, 2], '8/15 | 8/17 | 15/17 | 15/8'],
  ['g10-trig-identity', [4], '21/29 | 20/29 | 441/841 | 29/21'],
  ['g11-slope', [1, -2, 3, 4, 0], '-4 | 4 | -12 | 3'],
  ['g11-radians', [1], '1/6 | 1/12 | 1/3 | 1/2'],
  ['g11-binomial', [5, 2], '10 | 25 | 5 | 11'],
  ['g11-probability-union', [2, 11, 11], '1/2 | 20/41 | 1/40 | 0'],
  ['g12-determinants', [2, 6, 6, 2], '-32 | 40 | 32 | 0'],
  ['g12-integral-area', [3, 5], '375 | 225 | 1125 | 187.5'],
  ['g12-relation', [5, 2, 3, 6], '32 | 33 | 34 | 35'],
  ['g12-trig-integral', [2], '1 | 1/2 | 0 | 2'],
  ['g12-quotient-rule', [2, 6, 2, 2], '-1/8 | -1/16 | 0 | 1/16'],
])('%s from the draws %j', (id, draws, choices) => {
  expect(english(madeFrom(topics[id], draws))).toBe(choices)
})

const collections = [10, 11, 12].flatMap(grade =>
  banks.hi[grade].topics.flatMap((hi, place) => {
    // Pairs the two languages by place alone, so both banks must list their topics in the same
    // order. Topics without formulas give an empty list and drop out.
    const en = banks.en[grade].topics[place]
    return hi.formulas && en.formulas ? [{ hi, en, formulas: { hi: hi.formulas, en: en.formulas } }] : []
  }),
)
/**
 * Draws are distances from the low end here, unlike in madeFrom. One that is too large is cut to
 * the top of the range, a missing one counts as 0 and unused ones are ignored. The first picks the
 * way of asking and the second the offset from which the wrong choices are taken.
 */
const asked = (topic: BankTopic, index: number, draws: readonly number[]) => {
  const left = [...draws]
  const made = topic.makeForFormula?.(index, (low, high) => Math.min(high, low + (left.shift() ?? 0)))
  if (!made) throw new Error(`${topic.id} has no formulas`)
  return made
}

test('every formula can be asked in every way, alike in both languages', () => {
  for (const { hi, en, formulas } of collections) {
    // Labels must differ within a language, because the lookup of rows below finds the first
    // match.
    for (const texts of [formulas.hi, formulas.en])
      expect(new Set(texts.map(({ label }) => label)).size, hi.id).toBe(texts.length)
    formulas.en.forEach((_, index) => {
      const ways: Record<Lang, string[]> = { hi: [], en: [] }
      for (const [lang, topic] of [
        ['hi', hi],
        ['en', en],
      ] as const)
        forAllDraws(r => {
          // Only the upper ends are kept, enough to notice when one language has more ways or
          // offsets than the other.
          const ranges: number[] = []
          const made = topic.makeForFormula?.(index, (low, high) => {
            ranges.push(high)
            return r(low, high)
          })
          const choices = made?.choices ?? []
          // Empty choices are left out before counting, so a blank text makes the count fall short
          // of 4.
          expect(new Set(choices.filter(Boolean)).size, `${topic.id} ${index}`).toBe(4)
          expect(choices[0]).toBe(made?.answer)
          // Which of the rows the choices come from has to be the same in both languages.
          const rows = choices.map(choice =>
            formulas[lang].findIndex(({ label, formula }) => [label, formula].includes(choice)),
          )
          // A choice that is neither a label nor a formula, such as a number, gives -1 in both
          // languages.
          ways[lang].push(`${ranges}: ${rows}`)
        })
      expect(ways.hi, `${hi.id} ${index}`).toEqual(ways.en)
    })
  }
})

// Way 2 asks for a number. For the first row of g10-prime-products the answer is 3, and moving the
// offset from 0 to 1 swaps the wrong choices 4 and 36, while the last place stays 5.
test.each<[id: string, index: number, offset: number, choices: string]>([
  ['g10-prime-products', 0, 0, '3 | 4 | 36 | 5'],
  ['g10-prime-products', 0, 1, '3 | 36 | 4 | 5'],
  ['g10-triangle-tests', 0, 0, '4 | 5 | 6 | 7'],
  ['g10-ap-forms', 1, 2, '110 | 7 | 4 | 8'],
  ['g11-complex-parts', 3, 0, '5 | 25 | 6 | 7'],
  ['g12-differential-methods', 1, 0, '3 | 2 | 4 | 5'],
])('%s asks for the number of formula %i, offset %i', (id, index, offset, choices) => {
  const topic = collections.find(({ en }) => en.id === id)?.en
  expect(topic && asked(topic, index, [2, offset]).choices.join(' | ')).toBe(choices)
})

test('no formula question has a second right choice', () => {
  // Gathers the wrong choices over seven offsets, leaving out the answer in front. Way 0 offers
  // formulas and way 1 offers descriptions. Offsets beyond the range are cut to its end and only
  // repeat choices.
  const offered = (id: string, index: number, mode: number) => {
    const topic = collections.find(({ en }) => en.id === id)?.en as BankTopic
    return [0, 1, 2, 3, 4, 5, 6].flatMap(offset => asked(topic, index, [mode, offset]).choices.slice(1))
  }
  // Two rows with the same formula: neither description is wrong for it.
  expect(offered('g10-vieta', 0, 1)).not.toContain('Sum of three zeros of cubic polynomial ax³+bx²+cx+d')
  expect(offered('g10-vieta', 2, 1)).not.toContain('Zeros of linear polynomial ax+b')
  expect(offered('g10-vieta', 0, 0)).not.toContain('−b/a')
  // Two rows that give the same value.
  expect(offered('g10-height-distance', 0, 0)).not.toContain('L cos θ')
  // Joined into one string, the choices are searched for the text anywhere inside them; on an
  // array, toContain would look for a whole choice only.
  expect(offered('g10-stats-methods', 2, 0).join()).not.toContain('Σfd')
  // Two rows that say the same in other words.
  expect(offered('g11-standard-functions', 3, 0)).not.toContain('all positive real values')
  expect(offered('g11-standard-functions', 4, 1)).not.toContain('Real domain of ln x')
  expect(offered('g12-det-properties', 5, 0)).not.toContain('det(A)')
  expect(offered('g12-rate-and-turn', 6, 0)).not.toContain('local minimum')
  expect(offered('g12-lp-conditions', 3, 0)).not.toContain('There is no finite maximum.')
  expect(offered('g11-dispersion', 3, 0)).not.toContain('h√[Σfᵢuᵢ²/N−(Σfᵢuᵢ/N)²]')
  // The counterpart to the check on row 6: the same text must still be offered where it is really
  // wrong, so the exclusion applies to single rows and not to the whole topic.
  expect(offered('g12-rate-and-turn', 0, 0)).toContain('local minimum')
})

test('formulas with look-alikes are written as the look-alikes are', () => {
  // Counts the rows whose formula matches a family entry character for character and is the same
  // in Hindi. A formula spelled differently, if only by another minus sign, no longer matches and
  // lowers the count for its topic.
  const alike = collections.map(({ en, formulas }) => {
    const family = formulaFamilies[en.id]?.flat() ?? []
    const known = formulas.en.filter(
      ({ formula }, row) => family.includes(formula) && formulas.hi[row].formula === formula,
    )
    return [en.id, known.length]
  })
  expect(Object.fromEntries(alike.filter(([, known]) => known))).toEqual({
    'g10-vieta': 4,
    'g10-root-tests': 1,
    'g10-coordinates-more': 2,
    'g10-solid-volumes': 2,
    'g11-set-laws': 2,
    'g11-function-operations': 4,
    'g11-trig-sum': 4,
    'g11-angle-shifts': 7,
    'g11-parabola-directions': 4,
    'g12-matrix-operations': 1,
    'g12-det-properties': 1,
    'g12-deriv-trig': 6,
    'g12-deriv-inverse': 6,
    'g12-trig-antiderivatives': 8,
    'g12-vector-magnitude': 1,
    'g12-vector-products': 1,
  })
})

test('a formula that does not exist is refused, and so are too few formulas for four choices', () => {
  const row = ['a', 'b', 'c'] as const
  // With a single row, 0 is the only valid index, and there are no other rows from which to take
  // wrong choices.
  const topic = formulaTopic(10, { slug: 'short', chapter: 1, name: '', rule: '', tip: '', rows: [row] }, 'en')
  // Covers an index below the list, one just past its end and one between two rows.
  for (const index of [-1, 1, 0.5])
    expect(() => asked(topic, index, [])).toThrow(new RangeError(`Unknown formula index: ${index}`))
  // Even the valid index fails, and the message names the slug and the label of the row so that
  // the short list can be found.
  expect(() => asked(topic, 0, [])).toThrow('Incomplete question alternatives: short / a')
})
