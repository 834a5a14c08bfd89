import { chromium } from 'playwright-core'
import { createServer } from '../service/server'
import { findBrowser } from './browser'
import build from './build'

/** Prints what the site costs and how fast it is, each figure beside what it is compared to. */
export default async function bench() {
  await build()
  await measurePageWeight()
}

/** What travels when someone opens the game, the first time and again. */
async function measurePageWeight() {
  const server = await createServer(() => {})
  const browser = await chromium.launch({ executablePath: await findBrowser() })
  try {
    const context = await browser.newContext({ baseURL: await server.listen({ port: 0 }) })
    const page = await context.newPage()
    const network = await context.newCDPSession(page)
    let bytes = 0
    await network.send('Network.enable')
    network.on('Network.loadingFinished', ({ encodedDataLength }) => {
      bytes += encodedDataLength
    })
    const visit = async () => {
      bytes = 0
      await page.goto('/', { waitUntil: 'networkidle' })
      return bytes
    }
    const first = await visit()
    const plain = await page.evaluate(() =>
      performance
        .getEntriesByType('resource')
        .reduce((sum, each) => sum + (each as PerformanceResourceTiming).decodedBodySize, 0),
    )
    await page.goto('about:blank')
    const again = await visit()
    const kb = (size: number) => `${(size / 1000).toFixed(1)} KB`
    console.log(
      `Game page, first visit: ${kb(first)} travel, ${(first / plain).toFixed(2)} of the ${kb(plain)} unpacked`,
    )
    console.log(`Game page, next visit: ${kb(again)} travel, ${(again / first).toFixed(3)} of the first`)
  } finally {
    await browser.close()
    await server.close()
  }
}
