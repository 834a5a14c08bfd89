import { expect, test } from 'vitest'
import { read } from '../../src/formulas/read'
import { type Family, fontRuns } from '../../src/papers/pdf/font-runs'
import { questionRuns } from '../../src/papers/pdf/formula-runs'
import type { PdfPages } from '../../src/papers/pdf/pages'
import { formulasSeen, type Mark, seen } from '../formulas/seen'
import { addScript, runScripts } from '../page-scripts'

const { page } = runScripts()
addScript(page, 'vondra-pdf-fonts.js')
globalThis.VONDRA_PDF_FONTS = page.VONDRA_PDF_FONTS
const fonts = fontRuns(code => `No font has U+${code}`)

test.each(formulasSeen)('on paper %j looks like %j', (text, look) => {
  const operators: string[] = []
  const pages: PdfPages = {
    page: { fonts: {} },
    provideFont: family => ({
      id: family,
      ascender: 0,
      lineHeight: () => 0,
      encode: letters => [
        Array.from(letters, letter => letter.codePointAt(0)?.toString(16).padStart(6, '0') ?? ''),
        Array.from(letters, () => ({ xAdvance: 0, advanceWidth: 0, xOffset: 0, yOffset: 0 })),
      ],
      ref() {},
    }),
    addPage() {},
    addContent: added => operators.push(added),
  }
  const font = questionRuns(fonts).fontOf({ row: read(text), isApart: false }, false)
  font.draw(pages, { x: 0, y: 0, size, color: '#000000' })
  expect(seen(marksIn(operators.join(' ')))).toBe(look)
})

const size = 100

/** Letters and strokes as their operators place them, down from the top of the page. */
const marksIn = (operators: string): Mark[] =>
  (operators.match(/BT .*?ET|\S+ \S+ m .*?S/g) ?? []).flatMap(drawing => {
    const [, font, size, left, line, written] = drawing.match(/(\w+) (\S+) Tf 1 0 0 -1 (\S+) (\S+) Tm (.*)/) ?? []
    return font ? letters(font as Family, Number(size), Number(left), Number(line), written) : stroke(drawing)
  })

function letters(font: Family, size: number, left: number, line: number, written: string): Mark[] {
  const codes = written.match(/[0-9a-f]{6}/g) ?? []
  const sign = String.fromCodePoint(...codes.map(code => Number.parseInt(code, 16)))
  const right = left + fonts.width({ text: sign, font }, false) * size
  return sign ? [{ sign, left, right, middle: line - 0.3 * size, size }] : []
}

/** A bar, or a root that ends in one; anything else is a bracket. */
function stroke(drawing: string): Mark[] {
  const points = [...drawing.matchAll(/(\S+) (\S+) [ml]/g)].map(([, x, y]) => ({ x: Number(x), y: Number(y) }))
  const [{ x: left }] = points
  const [from, to] = points.slice(-2)
  const isBar = from.y === to?.y && to.x - from.x > size / 4
  if (!isBar) return [{ sign: '(', left, right: left, middle: 0, size: 0 }]
  const bar = { sign: '—', left: from.x, right: to.x, middle: to.y, size: 0 }
  return points.length === 2 ? [bar] : [{ ...bar, sign: '√', left, right: from.x }, bar]
}
