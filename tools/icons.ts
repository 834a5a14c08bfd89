import { readFile, writeFile } from 'node:fs/promises'
import { chromium } from 'playwright-core'
import { findBrowser } from './browser'

/** Draws the home-screen icons from icon.svg. After a change of the drawing: node tools/run.mjs tools/icons.ts */
export default async function icons() {
  const drawing = await readFile('src/game/assets/icon.svg', 'utf8')
  const browser = await chromium.launch({ executablePath: await findBrowser() })
  for (const size of [192, 512]) {
    const page = await browser.newPage({ viewport: { width: size, height: size } })
    await page.setContent(`<style>body{margin:0}svg{display:block}</style>${drawing}`)
    await writeFile(`src/game/assets/icon-${size}.png`, await page.screenshot())
  }
  await browser.close()
}
