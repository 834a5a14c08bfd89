import { chromium, type Page } from 'playwright-core'
import { measureService } from './bench-service'
import { findBrowser } from './browser'
import build from './build'
import { openSite } from './site'

/** Prints what the site costs and how fast it is, each figure beside what it is compared to. */
export default async function bench() {
  await build()
  const site = await openSite()
  const browser = await chromium.launch({ executablePath: await findBrowser() })
  try {
    const context = await browser.newContext({ baseURL: site.address, bypassCSP: true })
    const learner = { accountType: 'individual', name: 'Asha', username: 'asha', password: '1234' }
    await context.request.post('/api/school/register', { data: learner }) // the game is for those who have an account
    await measurePageWeight(await context.newPage())
    await measureQuestions(await context.newPage())
    await measureSlowPhone(await context.newPage())
  } finally {
    await browser.close()
    await site.close()
  }
  await measureService()
}

/** What travels when someone opens the game, the first time and again. */
async function measurePageWeight(page: Page) {
  const network = await page.context().newCDPSession(page)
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
  console.log(`Game page, first visit: ${kb(first)} travel, ${(first / plain).toFixed(2)} of the ${kb(plain)} unpacked`)
  console.log(`Game page, next visit: ${kb(again)} travel, ${(again / first).toFixed(3)} of the first`)
}

/** How fast questions are made, and what the slowest start of a game costs. */
async function measureQuestions(page: Page) {
  await page.goto('/')
  const { ask, start, load } = await page.evaluate(async () => {
    const content = globalThis.VondraContent
    const banks = globalThis.VONDRA_BANKS?.hi
    if (!content || !banks) throw new Error('The questions did not load')
    const timed = (work: () => void) => {
      const from = performance.now()
      work()
      return performance.now() - from
    }
    // Other work on the machine only slows things down, so the best of five rounds counts.
    const fastest = (work: () => void) => Math.min(...[1, 2, 3, 4, 5].map(() => timed(work)))
    const topics = Object.entries(banks).flatMap(([grade, { topics }]) =>
      topics.map(({ id }) => ({ grade, topic: id })),
    )
    const askAll = () => {
      for (let seed = 0; seed < 50_000; seed++) content.question({ ...topics[seed % topics.length], seed })
    }
    const startSlowly = () => {
      for (let seed = 0; seed < 3200; seed++) content.question({ grade: 4, topic: 'g4-symmetry', seed })
    }
    const script = document.createElement('script')
    script.textContent = await (await fetch('vondra-banks.js')).text()
    return { ask: fastest(askAll), start: fastest(startSlowly), load: timed(() => document.head.append(script)) }
  })
  console.log(`Questions: ${Math.round(50_000 / (ask / 1000)).toLocaleString('en')} a second, at least 50,000 wanted`)
  console.log(`Slowest start of a game, 3,200 tries: ${start.toFixed(0)} ms, at most 200 ms wanted`)
  console.log(`Building both banks: ${load.toFixed(1)} ms, at most 30 ms wanted`)
}

/** What a learner on a cheap phone waits for, with a processor six times slower than this machine's. */
async function measureSlowPhone(page: Page) {
  await page.goto('/')
  await page.evaluate(() => navigator.serviceWorker.ready)
  const processor = await page.context().newCDPSession(page)
  await processor.send('Emulation.setCPUThrottlingRate', { rate: 6 })
  await page.addInitScript(() => {
    // Frames come right after the scripts of a page have run, so the first one with a class to choose shows the form.
    const look = () => {
      if (document.querySelector('#grade option')) performance.mark('form')
      else requestAnimationFrame(look)
    }
    requestAnimationFrame(look)
  })
  const rounds: { form: number; start: number; first: number; answer: number }[] = []
  for (let round = 0; round < 5; round++) {
    await page.goto('/')
    await page.evaluate(() => SchoolGame?.ready)
    rounds.push(
      await page.evaluate(async () => {
        const shown = () => new Promise(done => requestAnimationFrame(() => setTimeout(done)))
        const until = async (selector: string, act: string) => {
          const from = performance.now()
          document.querySelector<HTMLElement>(act)?.click()
          while (!document.querySelector(selector)) await shown()
          await shown()
          return performance.now() - from
        }
        const form = performance.getEntriesByName('form')[0].startTime
        const start = await until('#game:not([hidden]) .answer', '#start')
        const first = await until('.answer.right', '.answer')
        await until('.answer:enabled', '#next')
        return { form, start, first, answer: await until('.answer.right', '.answer') }
      }),
    )
  }
  const middle = (name: keyof (typeof rounds)[0]) =>
    rounds
      .map(round => round[name])
      .sort((a, b) => a - b)[2]
      .toFixed(0)
  console.log(`Slow phone, form ready on a next visit: ${middle('form')} ms, at most 2,000 ms wanted`)
  console.log(`Slow phone, Start to the first question: ${middle('start')} ms, at most 300 ms wanted`)
  console.log(
    `Slow phone, an answer marked and shown: ${middle('answer')} ms (the first ${middle('first')} ms), at most 33 ms wanted`,
  )
}
