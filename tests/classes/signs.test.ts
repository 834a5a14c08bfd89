/*
 * Gathers the text of the question banks, worked examples and activities from one run of the
 * page's scripts, then checks how it is drawn and which signs it needs. The three sets are filled
 * while the module loads, and both tests read them without changing them. The first test strips
 * the markup that typesetting adds and expects the text to come back. The second reduces the same
 * markup to code points and looks each one up among the common ranges, the web fonts and the fonts
 * for print.
 */
import { expect, test } from 'vitest'
import type { QuizQuestion } from '../../src/common/question'
import { withSigns } from '../../src/formulas/signs'
import { pdfFonts, within } from '../../tools/fonts'
import { signsOfText } from '../../tools/web-fonts'
import { runScripts } from '../page-scripts'

/** What the fonts of every phone have: Latin letters, Greek, Devanagari, the marks of running text and plain shapes. */
const everywhere = '20-ff 101 300-36f 391-3c9 900-97f 2013-2014 2018-201d 2026 20b9 2212 25a0-25ff 2605'

/** Every kind of text that stands on the pages, the names of menus apart, and what is written in drawings. */
function written(page: typeof globalThis) {
  const names = new Set<string>()
  const texts = new Set<string>()
  const labels = new Set<string>()
  for (const bank of Object.values(page.VONDRA_BANKS ?? {}))
    for (const { topics } of Object.values(bank))
      for (const { name, rule, tip, make, formulas = [] } of topics) {
        const { q, why, choices } = make((low, high) => Math.ceil((low + high) / 2))
        for (const each of [name, ...formulas.map(({ label }) => label)]) names.add(each)
        const entries = formulas.flatMap(({ formula, example }) => [formula, example])
        for (const text of [name, rule, tip, q, why, ...choices, ...entries]) texts.add(text)
      }
  for (const examplesFor of Object.values(page.VONDRA_FORMULA_EXAMPLES ?? {}))
    for (const lang of ['hi', 'en'])
      for (const { question, answer, steps } of examplesFor({ lang } as QuizQuestion))
        for (const text of [question, answer, ...steps]) texts.add(text)
  for (const board of ['ncert', 'haryana'])
    for (let grade = 1; grade <= 12; grade++)
      for (const activity of page.MathActivities?.list(board, grade, 'all') ?? []) {
        const { hi, en, visual } = page.MathActivities?.render(activity, 2, 'easy') ?? {}
        // When nothing is rendered, the fallback object leaves both tasks undefined, and an empty
        // string is added, which brings no sign to check.
        for (const task of [hi, en]) for (const text of [task?.question, task?.solution]) texts.add(text ?? '')
        for (const [kind, , , label] of visual?.shapes ?? [])
          if (kind === 'text') for (const text of [label].flat()) labels.add(String(text))
      }
  return { names, texts, labels }
}

const { page } = runScripts()
const { names, texts, labels } = written(page)
const typeset = (text: string) => page.Formulas?.typeset(withSigns(text)) ?? ''
/**
 * Tags go before entities are decoded. The other way round, a written "&lt;b&gt;" would become
 * "<b>" and vanish as if it were a tag.
 */
const plain = (markup: string) =>
  markup
    .replace(/<.*?>/g, '')
    .replace(
      /&(lt|gt|amp|quot|#39);/g,
      (_, name) => ({ lt: '<', gt: '>', amp: '&', quot: '"', '#39': "'" })[name as string] ?? '',
    )

test('the text under a drawn formula is the text itself', () => {
  const changed = [...texts].filter(text => plain(typeset(text)) !== withSigns(text))
  expect(changed).toEqual([])
  // Without this count the test would also pass if typesetting drew no formula at all and gave the
  // text back unchanged.
  expect([...texts].filter(text => typeset(text).includes('class="formula"')).length).toBeGreaterThan(1000)
})

test('every sign that questions, worked examples and tasks are written with can be shown on any phone, and printed', async () => {
  const whole = [...names, ...texts].map(withSigns).join('')
  // A formula shows the letters of its drawing; its text is only read aloud.
  const drawn = [...texts]
    .map(typeset)
    .join('')
    .replace(/(<span class="formula">)<span>[^<]*/g, '$1')
  // These letters stand in an attribute, so plain would drop them along with the tag. They are
  // collected apart and join the visible signs below.
  const letters = [...drawn.matchAll(/data-t="(.*?)"/g)].map(([, letter]) => plain(letter)).join('')
  const codesIn = (text: string) => [...new Set(text)].map(sign => sign.codePointAt(0) ?? 0)

  const isEverywhere = within(everywhere)
  const shown = new Set(await signsOfText())
  const { script } = await pdfFonts()
  const { coverage } = JSON.parse(script.slice(script.indexOf('=') + 1)) as { coverage: Record<string, number[]> }
  const printed = new Set(Object.values(coverage).flat())
  const named = (missing: number[]) => missing.map(code => `${String.fromCodePoint(code)} ${code.toString(16)}`)
  const visible = codesIn([...names, plain(drawn), letters].join(''))
  // Codes below 32, such as the line break, need no glyph. A failure lists the sign with its
  // hexadecimal code, in the form that the ranges above are written in.
  expect(named(visible.filter(code => code >= 32 && !isEverywhere(code) && !shown.has(code)))).toEqual([])
  expect(named(codesIn(whole).filter(code => code >= 32 && !printed.has(code)))).toEqual([])
  // A label in a drawing is set in one font.
  const isDrawn = (label: string) =>
    Object.values(coverage).some(codes => [...label].every(sign => codes.includes(sign.codePointAt(0) ?? 0)))
  expect([...labels].filter(label => !isDrawn(label))).toEqual([])
})
