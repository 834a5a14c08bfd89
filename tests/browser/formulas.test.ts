/*
 * Checks in a browser how typeset formulas look, what is read aloud and what is copied from them.
 * After signing up, tests mostly let `show` put one text on top of the page as `#formula`, the id
 * by which later steps find it. Looks are compared as short strings: `marksOnPage` runs in the
 * page and lists letters and strokes with their places, and `seen` turns that list into a
 * notation. Other tests measure boxes, the selection or the pixels of a screenshot.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { outcomeOf } from '../../tools/browser'
import { formulasSeen, type Mark, seen } from '../formulas/seen'
import { signUp, test } from './visit'

/** Puts a text at the top of the page, as a question on a card or in another element. */
const show = (page: Page, text: string, tag = 'button') =>
  page.evaluate(
    ([text, tag]) => {
      const element = document.createElement(tag)
      element.className = 'question'
      element.id = 'formula'
      if (!globalThis.Formulas) throw new Error('The formulas did not load')
      element.innerHTML = globalThis.Formulas.typeset(text)
      // The former formula leaves before the new one enters, so the id stays unique while a test
      // shows many texts in turn.
      document.querySelector('#formula')?.remove()
      document.querySelector('main')?.prepend(element)
    },
    [text, tag],
  )

test('a drawn formula is read aloud and copied as its text', async ({ page, device }) => {
  await signUp(device, 'reader')
  await page.goto('/')
  const text = 'Is 1/3 = □/12, or is x² + y₁ = √(a+b)/2 + (1/2)³? [[1, 2], [3, 4]], ∫₀¹ x dx'
  await show(page, text)
  const copied = await page.evaluate(() => {
    const element = document.querySelector('#formula') as HTMLElement
    element.style.userSelect = 'text'
    getSelection()?.selectAllChildren(element)
    return [getSelection()?.toString(), element.textContent]
  })
  // Both the selection and the bare text content have to give the typed text back, so the drawing
  // may not add a character of its own.
  expect(copied).toEqual([text, text])
  expect(await page.locator('#formula').ariaSnapshot()).toContain(`button "${text}"`)
  // The part that holds the text is laid out one pixel wide rather than taken away, so it can
  // still be selected and read.
  expect(await page.locator('.formula > :first-child').first().boundingBox(), 'unseen').toMatchObject({ width: 1 })
})

test('what is copied with a formula is plain text that has it whole', async ({ page, device }) => {
  await signUp(device, 'copier')
  await page.goto('/')
  await show(page, 'Add 3/4 to √(x²+1) now.', 'p')
  /** What is selected, and what is handed over for it; that is nothing where the browser copies as ever. */
  const copied = (selector: string) =>
    page.locator(selector).evaluate(element => {
      // A clipboard of the event's own shows what the page writes on copying. If it stays empty,
      // no handler wrote there, and the browser copies as usual.
      const clipboardData = new DataTransfer()
      element.dispatchEvent(new ClipboardEvent('copy', { clipboardData, bubbles: true, cancelable: true }))
      return [getSelection()?.toString().trim(), clipboardData.getData('text/plain')]
    })
  const [first, last] = await page.locator('#formula .formula').evaluateAll(drawn =>
    drawn.map(each => {
      const { left, right, top, bottom } = each.getBoundingClientRect()
      return { left, right, x: (left + right) / 2, y: (top + bottom) / 2 }
    }),
  )
  // The drag runs at one height from the middle of the first formula to the middle of the last, so
  // both ends of the selection lie inside a formula.
  await page.mouse.move(first.x, first.y)
  await page.mouse.down()
  await page.mouse.move(last.x, first.y)
  await page.mouse.up()
  await page
    .locator('.formula > :first-child')
    .last()
    .evaluate(({ firstChild }) => firstChild && getSelection()?.extend(firstChild, 2)) // as a finger may leave it
  const whole = '3/4 to √(x²+1)'
  expect(await copied('#formula')).toEqual([whole, whole])
  // The selection is unchanged, but the event now comes from a field, where the page has to leave
  // copying to the browser.
  expect(await copied('#studentName'), 'in a field').toEqual([whole, ''])
  await page.mouse.dblclick((first.right + last.left) / 2, first.y)
  expect(await copied('#formula'), 'a word').toEqual(['to', ''])
  await show(page, '3/4 of it', 'p')
  // Three clicks on a line select up to the beginning of the next one.
  await page.$eval('#formula', next => getSelection()?.setBaseAndExtent(document.body, 0, next, 0))
  // The selection ends before the first child of `#formula`: it touches the element but holds
  // nothing of its formula, so no text may be handed over.
  expect((await copied('#formula'))[1], 'the text before').toBe('')
})

test('with high contrast the bars of formulas are drawn whole', async ({ page, device }) => {
  await signUp(device, 'contrast')
  await page.emulateMedia({ forcedColors: 'active' })
  await page.goto('/')
  await show(page, '(a+b)/2')
  const { x, y, width, height } = await page
    .locator('#formula .over > :first-child')
    .evaluate(above => above.getBoundingClientRect().toJSON() as DOMRect)
  // The bar is the lower edge of the upper part. The strip reaches from 3 pixels above that edge
  // to 1 below it, and leaves out 2 pixels at either end.
  const bar = await page.screenshot({ clip: { x: x + 2, y: y + height - 3, width: width - 4, height: 4 } })
  const inked = await outcomeOf(
    page,
    async bytes => {
      const picture = await createImageBitmap(new Blob([Uint8Array.from(bytes)]))
      const { width, height } = picture
      const canvas = new OffscreenCanvas(width, height).getContext('2d') as OffscreenCanvasRenderingContext2D
      canvas.drawImage(picture, 0, 0)
      const { data } = canvas.getImageData(0, 0, width, height)
      // Each pixel has four values, red first: in a picture 10 wide, row 1 and column 2 begin at 4
      // * (10 + 2) = 48. One dark row is enough for a column to count as inked.
      const isInked = (column: number) =>
        Array.from({ length: height }, (_, row) => data[4 * (row * width + column)]).some(red => red < 128)
      return Array.from({ length: width }, (_, column) => isInked(column))
    },
    [...bar],
  )
  expect(inked).not.toContain(false)
})

test('formulas look as in a textbook', async ({ page, device }) => {
  await signUp(device, 'viewer')
  await page.goto('/')
  for (const [text, look] of formulasSeen) {
    await show(page, text)
    expect(seen(await page.evaluate(marksOnPage)), text).toBe(look)
  }
})

test('a formula in one of two columns stays on its line', async ({ page, device }) => {
  await signUp(device, 'chooser')
  await page.goto('/')
  const lines = await page.evaluate(() => {
    const answers = document.createElement('div')
    answers.className = 'two'
    answers.innerHTML = '<button class="answer"><span></span></button>'
    answers.style.width = '110px'
    const option = answers.querySelector('span') as HTMLElement
    option.innerHTML = globalThis.Formulas?.typeset('A/(x−a) + (Bx+C)/(x²+bx+c)') ?? ''
    document.querySelector('main')?.prepend(answers)
    const fractions = [...option.querySelectorAll('.over')]
    return fractions.map(fraction => fraction.getBoundingClientRect().top)
  })
  // Comparing with a pair also proves that there are exactly two fractions, not just that their
  // tops agree.
  expect(lines).toEqual([lines[0], lines[0]])
})

test('a paper that a browser prints shows every option, and draws its formulas', async ({ page, device }) => {
  await signUp(device, 'printer')
  await page.goto('/')
  const paper = await outcomeOf(page, async () => {
    const bundle = await VondraTests?.generate({ count: 5 })
    if (!bundle) throw new Error('The papers did not load')
    const [{ questions, ...first }] = bundle.papers
    const asked = questions.map(question => ({ ...question, q: '3/4' }))
    // A string pattern replaces its first match alone, so a single stem gets the id that
    // `marksOnPage` looks for, and `$&` puts the class back.
    return VondraTests?.studentHTML(bundle, { ...first, questions: asked }).replace('class="stem"', 'id="formula" $&')
  })
  const sheet = await device.newPage()
  await sheet.emulateMedia({ media: 'print' })
  await sheet.setContent(paper ?? '')
  expect(seen(await sheet.evaluate(marksOnPage))).toBe('{3|4}')
  // One paper of five questions, with four options to each, makes 20.
  expect(await sheet.locator('.option:visible').count()).toBe(20)
})

/** Letters and strokes of the formula at the top of the page; runs there. */
function marksOnPage(): Mark[] {
  const marks: Mark[] = []
  for (const element of document.querySelectorAll<HTMLElement>('#formula [aria-hidden] *')) {
    if (!element.checkVisibility({ visibilityProperty: true })) continue
    const { left, right, top, bottom } = element.getBoundingClientRect()
    const [style, after] = [getComputedStyle(element), getComputedStyle(element, '::after')]
    // `middle` is a height on the page: the centre of a letter, the top of a stretched sign, or
    // the edge where a bar lies.
    const add = (sign: string, middle: number, size = 0) => marks.push({ sign, left, right, middle, size })
    const hasBar = (border: string) => Number.parseFloat(border) > 0
    if (element.dataset.t?.trim()) add(element.dataset.t, (top + bottom) / 2, Number.parseFloat(style.fontSize))
    const path = element.querySelector<SVGPathElement>(':scope > path')
    if (path && style.stroke !== 'none') {
      // A path without width is an upright stroke, one with a `Q` curve is a round bracket, and
      // the rest are square ones. An element that is transformed counts as the closing sign.
      const [open, close] = !path.getBBox().width ? '||' : path.matches('[d*=Q]') ? '()' : '[]'
      add(element.matches('.root > svg') ? '√' : style.transform === 'none' ? open : close, top)
    }
    if (hasBar(style.borderTopWidth)) add('—', top)
    if (hasBar(style.borderBottomWidth)) add('—', bottom)
    // A bar may also belong to `::after`; its place is then counted from the top of the element.
    if (after.content !== 'none' && hasBar(after.borderTopWidth)) add('—', top + Number.parseFloat(after.top))
  }
  return marks
}

test('no formula is wider than a narrow phone', async ({ page, device }) => {
  await signUp(device, 'walker')
  await page.setViewportSize({ width: 320, height: 640 })
  await page.goto('/')
  for (const text of [
    '½[x√(x²+a²)+a²ln|x+√(x²+a²)|]+C',
    '½|x₁(y₂−y₃)+x₂(y₃−y₁)+x₃(y₁−y₂)|',
    '(x−1)(x−2)(x−3)(x−4)(x−5)(x−6)',
    'P(E) = number of favourable outcomes / total number of equally likely outcomes',
    'A. P(Bₖ)P(A|Bₖ) / ΣᵢP(Bᵢ)P(A|Bᵢ)   B. 1−P(A|B)   C. P(A)P(B|A)P(C|A∩B)   D. 0',
  ]) {
    await show(page, text)
    const excess = await page.locator('#formula').evaluate(element => {
      const room = element.getBoundingClientRect().right
      return Math.max(
        ...[...element.querySelectorAll('.piece, i, svg')].map(each => each.getBoundingClientRect().right - room),
      )
    })
    // Edges may fall on fractions of a pixel, so less than one pixel is let pass.
    expect(excess, text).toBeLessThan(1)
  }
})
