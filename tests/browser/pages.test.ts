import { describe, expect } from 'vitest'
import { pages } from '../../src/game/scripts'
import { expectAccessible, signUp, test } from './visit'

describe.each(pages)('$file', ({ file, template, lang }) => {
  test('opens without an error and fits a narrow phone', async ({ device, page }) => {
    if (template === 'game.html') await signUp(device, `visitor-${lang}`)
    await page.setViewportSize({ width: 320, height: 640 })
    await page.goto(file)
    expect(await page.getAttribute('html', 'lang')).toBe(lang)
    expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(320)
    expect(await page.evaluate(() => document.fonts.check('700 20px "Baloo 2"'))).toBe(true)
    await expectAccessible(page)
  })
})

test('a second visit asks only whether the page is still the same', async ({ device, page, site }) => {
  await signUp(device, 'again')
  await page.goto('/', { waitUntil: 'networkidle' })
  site.log.length = 0
  await page.goto('/english')
  await page.goto('/', { waitUntil: 'networkidle' })
  const asked = site.log.map(line => line.split(' ').slice(1, 4).join(' ')).filter(line => !line.includes('/api/'))
  expect(asked).toEqual(['GET /english 200', 'GET / 304'])
})
