/*
 * Plays the earlier app in a real browser, from the Hindi page at /earlier-app/ and the English
 * one at english.html. The tests reach a screen through the part of the address after "#", act as
 * a pupil would, and judge by what the page then shows. The stars link several tests, since they
 * rest on round records in localStorage that both languages and other tabs read. A move that
 * changes only the hash loads no new document, so the tests must wait for the redraw, or reload
 * where a fresh start matters.
 */
import type { Page } from 'playwright-core'
import { describe, expect } from 'vitest'
import { outcomeOf } from '../../tools/browser'
import { test } from './visit'

/**
 * Reads the text once, as it is at that moment. Where a change is still on its way, a test must
 * wait for it before calling this.
 */
const text = (page: Page, selector: string) => page.locator(selector).innerText()

describe('a mission', () => {
  test('is played from the class to its results, which read the same in the other language', async ({ page }) => {
    await page.goto('/earlier-app/')
    await page.click('[href="#grade/4"]')
    await page.click('[href="#chapter/4/1"]')
    await page.click('main .grid a')
    await page.click('[href^="#play/"]')
    // The second answer is pressed each time without knowing whether it is right, so the expected
    // results are counted from the mark that the page gives.
    let right = 0
    for (let question = 1; question <= 5; question++) {
      // Without this wait the next press could still land on the question before.
      await page.getByText(`सवाल ${question} / 5`).waitFor()
      await page.click('[data-answer="1"]')
      if ((await page.getAttribute('#explain', 'data-mark')) === 'right') right++
      await page.keyboard.press('Enter') // the button for what comes next has the focus
    }
    await page.getByText(`${right} / 5 सही जवाब`).waitFor()
    // Each wrong answer has one entry to unfold: with 2 right of 5, there are 3.
    expect(await page.locator('main details').count()).toBe(5 - right)

    await page.click('#language-switch')
    await page.getByText(`${right} / 5 correct`).waitFor()
    expect(await page.locator('main details').count()).toBe(5 - right)
    // The place in the list is the number of right answers: 0 gives no star, 1 or 2 give one, 3 or
    // 4 give two, and 5 give three. With 4 right the text must begin with "2 star".
    expect(await text(page, '#stars')).toMatch(new RegExp(`^${[0, 1, 1, 2, 2, 3][right]} star`))
    await page.goto('/earlier-app/#progress')
    await page.waitForURL('**/english.html#progress') // the language that was chosen last
    await page.getByText('Return to Class 4').waitFor()
  })
})

test('the matching game can be played with the keyboard, and goes on in the other language', async ({ page }) => {
  await page.goto('/earlier-app/#pairs/8')
  const [first, second] = await page
    .locator('[data-side="left"]')
    .evaluateAll(tiles => tiles.map(tile => (tile as HTMLElement).dataset.id))
  // Both halves of a pair carry the same id, so a tile is found by its side and id together.
  const press = async (side: string, id: string | undefined) => {
    await page.focus(`[data-side="${side}"][data-id="${id}"]`)
    await page.keyboard.press('Enter')
  }
  // A left tile with the rule of another pair is the one mistake of this game, which the results
  // must still count after the change of language.
  await press('left', first)
  await press('right', second)
  await page.getByText('फिर कोशिश करें।').first().waitFor()
  await press('left', first)
  await press('right', first)
  await page.click('#language-switch')
  await page.getByText('1 / 3 pairs').waitFor()
  const open = '[data-side="left"]:not(:disabled)'
  // Matched tiles are disabled, so each round must leave one fewer to find. The loop ends when
  // none is open.
  while (await page.locator(open).count()) {
    const id = await page.locator(open).first().getAttribute('data-id')
    await press('left', id ?? '')
    await press('right', id ?? '')
  }
  // With the last pair the focus must move to the button for the results, or the Enter that
  // follows would open nothing.
  expect(await page.evaluate(() => (document.activeElement as HTMLElement).dataset.action)).toBe('pair-result')
  await page.keyboard.press('Enter')
  await page.getByText('Missed attempts · 1').waitFor()
  expect(await page.locator('.finish .lit').count()).toBe(2)
})

test('after Back the formula book lists what its fields say', async ({ page }) => {
  await page.goto('/earlier-app/#library/9')
  await page.selectOption('#shelf-chapter', '3')
  await page.fill('#query', 'a')
  await page.goto('/download')
  await page.goBack()
  const fields = page.locator('#shelf, #shelf-chapter, #query')
  const values = () => fields.evaluateAll(all => (all as HTMLInputElement[]).map(({ value }) => value))
  // The class comes from the address, while the chapter and the search begin empty. The fields may
  // settle only after Back has returned, hence the polling.
  await expect.poll(values).toEqual(['9', '', ''])

  await page.selectOption('#shelf-chapter', '3')
  await page.fill('#query', 'a')
  await page.evaluate(() => {
    // What Safari does when it brings the page back as it was.
    document.forms[0].reset()
    // The reset reaches only the fields of the first form, so each input is put back to its
    // default by hand as well.
    for (const field of document.querySelectorAll('input')) field.value = field.defaultValue
    dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }))
  })
  // Listeners run before dispatchEvent returns, so the chapter and the search must already be
  // back, and one look is enough.
  expect(await values()).toEqual(['9', '3', 'a'])
})

describe('the stars', () => {
  test('that one tab earns show in the others', async ({ page, device }) => {
    await page.goto('/earlier-app/#progress')
    const other = await device.newPage()
    await other.goto('/earlier-app/english.html#library')
    // A browser reports a change of storage to the other tabs, not to the one that made it. That
    // is why one tab writes and the first one is read.
    await other.evaluate(() => {
      const round = { id: 'new', g: 7, topic: 'g7-mean', time: 5, score: 5, total: 5, stars: 3 }
      localStorage.setItem('nimbrel:round:new', JSON.stringify(round))
    })
    await page.getByText('1 / 47 विषय').waitFor()
    expect(await text(page, '#stars')).toContain('3 सितारे')
  })

  test('survive damaged records beside them', async ({ page }) => {
    const round = { id: 'whole', g: 7, topic: 'g7-mean', time: 5, score: 5, total: 5, stars: 3 }
    // Three of these are no records at all, and the others have one value each that cannot be: 9
    // stars, class 13, no time. The "{" added below is not even JSON.
    const damaged = [null, 5, 'text', { ...round, stars: 9 }, { ...round, g: 13 }, { ...round, time: null }]
    const records = ['{', ...damaged.map(record => JSON.stringify(record)), JSON.stringify(round)]
    await page.goto('/earlier-app/')
    await page.evaluate(texts => {
      for (const [place, record] of texts.entries()) localStorage.setItem(`nimbrel:round:${place}`, record)
    }, records)
    await page.goto('/earlier-app/#progress')
    // Going to "#progress" stays in the same document, so only the reload makes the page read the
    // records at its start.
    await page.reload()
    expect(await text(page, '#stars')).toContain('3 सितारे')
    // The way back leads to class 7, from the whole record, and not to the class 13 of a damaged
    // one.
    expect(await text(page, 'main .button')).toContain('कक्षा 7 में लौटें')
  })

  test('count until the page is left where nothing can be stored, and it says so once', async ({ page }) => {
    // This runs before the scripts of the page, so even their first attempt to store something
    // fails.
    await page.addInitScript(() => {
      Storage.prototype.setItem = () => {
        throw new Error('The storage is full.')
      }
    })
    await page.goto('/earlier-app/#drill/10/g10-standard-sin/1')
    let right = 0
    while (right < 2) {
      await page.click('[data-answer="0"]')
      const mark = await page.getAttribute('#explain', 'data-mark')
      await page.click('[data-action="next"]')
      // After the first right answer this opens formula 2, after the second formula 3. Only the
      // hash changes, which matters: a new document would lose stars that are held nowhere else.
      if (mark === 'right') await page.goto(`/earlier-app/#drill/10/g10-standard-sin/${++right + 1}`)
      else await page.click('.finish .outline')
      await page.locator('.question').waitFor()
    }
    expect(await text(page, '#stars')).toContain('2 सितारे')
    // Both right answers had a star to store, yet the warning stands there once.
    expect(await page.locator('.storage-warning').count()).toBe(1)
  })
})

test('the practice of one formula names it only after the answer, which it may give away', async ({ page }) => {
  await page.goto('/earlier-app/english.html#drill/10/g10-standard-sin/1')
  // The title of the tab is read along with the heading, since either could give the answer away.
  const named = async () => [await text(page, '.quiz-head .kicker'), await page.title()]
  expect(await named()).toEqual(['Values of sin', 'Values of sin · Lumora'])
  await page.click('[data-answer="0"]')
  expect(await named()).toEqual(['sin 30°', 'sin 30° · Lumora'])
})

// Unknown classes and topics, and formula numbers out of range such as 0 or 99, lead to the list
// of classes. "constructor" is a name that plain JavaScript objects inherit, so a careless lookup
// of screens by name would find something there.
test.for([
  ['', 'कक्षाएँ'],
  ['#/grade/3', 'कक्षा 3'],
  ['#grade/13', 'कक्षाएँ'],
  ['#constructor/3', 'कक्षाएँ'],
  ['#learn/3/no-such-topic', 'कक्षाएँ'],
  ['#drill/10/g10-standard-sin/99', 'कक्षाएँ'],
  ['#drill/7/g7-mean/0', 'कक्षाएँ'],
  ['#chapter/7/extra', 'अभ्यास'],
  ['#result/7', 'मिशन परिणाम'],
])('the address "%s" opens "%s"', async ([hash, title], { page }) => {
  await page.goto(`/earlier-app/${hash}`)
  expect(await page.title()).toBe(`${title} · Lumora`)
  expect(await page.locator('h1').count()).toBe(1)
})

test('a topic leads back to the chapter that it was opened from', async ({ page }) => {
  await page.goto('/earlier-app/')
  // The third part names the chapter that the pupil came from. It counts only where it fits the
  // topic: 7 is kept for the line jumps, while 5 and "extra" fall back to chapter 3.
  for (const [topic, parent] of [
    ['3/g3-line-jumps', 'chapter/3/3'],
    ['3/g3-line-jumps/7', 'chapter/3/7'],
    ['3/g3-line-jumps/5', 'chapter/3/3'],
    ['3/g3-line-jumps/extra', 'chapter/3/3'],
    ['7/g7-percent/extra', 'chapter/7/extra'],
    ['7/g7-percent', 'grade/7'],
  ]) {
    await page.goto(`/earlier-app/#learn/${topic}`)
    await expect.poll(() => page.getAttribute('.back', 'href'), { message: topic }).toBe(`#${parent}`)
  }
})

test.for(['curriculum', 'lessons'])(
  'without its script "%s" the page asks to be opened again',
  async (script, { page }) => {
    // An empty script with a good status raises no loading error, so the page has to notice that
    // what the script should define is absent.
    await page.route(`**/${script}.js*`, route => route.fulfill({ body: '', contentType: 'text/javascript' }))
    await page.goto('/earlier-app/#grade/6')
    expect(await text(page, 'main')).toContain('पेज दोबारा खोलें')
  },
)

test('the formula book finds what is typed, and forgets it with another class', async ({ page }) => {
  await page.goto('/earlier-app/english.html#library/10')
  // Capitals and the spaces around the words must not matter to the search.
  await page.fill('#query', '  SIN 30° ')
  await page.locator('#entries summary').first().click()
  await page.getByText('Values of sin').first().waitFor()
  expect(await page.locator('#entries details').count()).toBeLessThan(5)
  await page.fill('#query', 'zebra')
  await page.getByText('No matching formulas. Try another search.').waitFor()
  await page.selectOption('#shelf', '9')
  await page.waitForURL('**#library/9')
  expect(await page.inputValue('#query')).toBe('')
  // All formulas of class 9 are listed again. The number changes with the formulas of that class.
  expect(await page.locator('#entries details').count()).toBe(76)
})

test('a rule to match stays in one piece, whatever is drawn in it', async ({ page }) => {
  await page.goto('/earlier-app/#pairs/12')
  const rules = page.locator('[data-side="right"]')
  // The first number counts loose text too, the second only elements. One of each means that the
  // whole rule sits in a single element, with no text beside it.
  expect(await rules.evaluateAll(tiles => tiles.map(tile => [tile.childNodes.length, tile.children.length]))).toEqual(
    Array(3).fill([1, 1]),
  )
})

test('a matched pair moves no word of the game', async ({ page }) => {
  await page.goto('/earlier-app/#pairs/12')
  const tiles = page.locator('[data-side]')
  const places = () =>
    tiles.evaluateAll(tiles =>
      tiles.map(tile => {
        // The words are measured and not the tile, whose own box could stay in place while they
        // move within it. The scroll offset is added because a click may scroll the page.
        const words = document.createRange()
        words.selectNode(tile.lastChild as Node)
        const { x, y } = words.getBoundingClientRect()
        return [x + scrollX, y + scrollY]
      }),
    )
  const before = await places()
  const id = await tiles.first().getAttribute('data-id')
  for (const tile of await page.locator(`[data-id="${id}"]`).all()) await tile.click()
  await page.getByText('1 / 3 जोड़ियाँ').waitFor()
  expect(await places()).toEqual(before)
})

test('the formulas of a topic are drawn', async ({ page }) => {
  await page.goto('/earlier-app/english.html#learn/10/g10-standard-sin/1')
  const sizes = await page
    .locator('dd > strong')
    .filter({ hasText: '/' })
    .evaluateAll(formulas =>
      formulas.map(formula => formula.querySelector('[aria-hidden]')?.getBoundingClientRect().width),
    )
  // Without this an empty list would pass, as the loop would have nothing to check.
  expect(sizes.length).toBeGreaterThan(2)
  for (const size of sizes) expect(size).toBeGreaterThan(10)
})

test('large letters fit a phone', async ({ page }) => {
  await page.goto('/earlier-app/english.html')
  await page.evaluate(() => {
    // One and a half times the usual 16px. The style lasts as long as the document, so the screens
    // are changed by the hash alone.
    document.documentElement.style.fontSize = '24px'
  })
  for (const screen of ['home', 'library/10', 'progress', 'grade/10', 'chapter/10/8']) {
    const width = await outcomeOf(
      page,
      async screen => {
        // The listener is added before the hash changes, and those that the page added earlier run
        // first. Two equal screens in a row would fire no event and wait forever.
        const isDrawn = new Promise(done => addEventListener('hashchange', done, { once: true }))
        location.hash = screen
        await isDrawn
        return document.documentElement.scrollWidth
      },
      screen,
    )
    // Anything that sticks out would make the document wider than the 360 of the screen.
    expect(width, screen).toBe(360)
  }
})
