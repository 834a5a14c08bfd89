import { expect, test } from 'vitest'
import type { QuizQuestion } from '../../src/common/question'
import { withSigns } from '../../src/common/typeset'
import { pdfFonts, within } from '../../tools/fonts'
import { signsOfText } from '../../tools/web-fonts'
import { runScripts } from '../page-scripts'

/** What the fonts of every phone have: Latin letters, Greek, Devanagari, the marks of running text and plain shapes. */
const everywhere = '20-ff 101 300-36f 391-3c9 900-97f 2013-2014 2018-201d 2026 20b9 2212 25a0-25ff 2605'

test('every sign that questions, worked examples and tasks are written with can be shown on any phone, and printed', async () => {
  const { page } = runScripts()
  const signs = new Set<string>()
  for (const bank of Object.values(page.VONDRA_BANKS ?? {}))
    for (const { topics } of Object.values(bank))
      for (const { name, rule, tip, make, formulas = [] } of topics) {
        const { q, why, choices } = make((low, high) => Math.ceil((low + high) / 2))
        const entries = formulas.flatMap(({ label, formula, example }) => [label, formula, example])
        for (const sign of [name, rule, tip, q, why, ...choices, ...entries].map(withSigns).join('')) signs.add(sign)
      }
  for (const examplesFor of Object.values(page.VONDRA_FORMULA_EXAMPLES ?? {}))
    for (const lang of ['hi', 'en'])
      for (const { question, answer, steps } of examplesFor({ lang } as QuizQuestion))
        for (const sign of [question, answer, ...steps].map(withSigns).join('')) signs.add(sign)

  const labels = new Set<string>()
  for (const board of ['ncert', 'haryana'])
    for (let grade = 1; grade <= 12; grade++)
      for (const activity of page.MathActivities?.list(board, grade, 'all') ?? []) {
        const { hi, en, visual } = page.MathActivities?.render(activity, 2, 'easy') ?? {}
        for (const sign of [hi, en].map(text => withSigns(`${text?.question}${text?.solution}`)).join(''))
          signs.add(sign)
        for (const [kind, , , label] of visual?.shapes ?? [])
          if (kind === 'text') for (const text of [label].flat()) labels.add(String(text))
      }

  const isEverywhere = within(everywhere)
  const shown = new Set(await signsOfText())
  const { script } = await pdfFonts()
  const { coverage } = JSON.parse(script.slice(script.indexOf('=') + 1)) as { coverage: Record<string, number[]> }
  const printed = new Set(Object.values(coverage).flat())
  const codes = [...signs].map(sign => sign.codePointAt(0) ?? 0)
  const named = (missing: number[]) => missing.map(code => `${String.fromCodePoint(code)} ${code.toString(16)}`)
  expect(named(codes.filter(code => code >= 32 && !isEverywhere(code) && !shown.has(code)))).toEqual([])
  expect(named(codes.filter(code => code >= 32 && !printed.has(code)))).toEqual([])
  // A label in a drawing is set in one font.
  const isDrawn = (label: string) =>
    Object.values(coverage).some(codes => [...label].every(sign => codes.includes(sign.codePointAt(0) ?? 0)))
  expect([...labels].filter(label => !isDrawn(label))).toEqual([])
})
