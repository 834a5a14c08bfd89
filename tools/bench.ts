/*
 * Builds the site, opens it in a real browser and prints the weight of its pages and the speed of
 * questions, papers and reports, then hands over to the measurements of the service. One signed-in
 * browser context is shared by the measurements, which run one after another so that they don't
 * slow each other down. Most of the timing happens inside the page, in functions given to
 * outcomeOf, which bring back plain numbers to be printed here.
 */
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core'
import { measureService } from './bench-service'
import { findBrowser, outcomeOf } from './browser'
import build from './build'
import { openSite, type Site } from './site'
import { openSlowLine } from './slow-line'

/** Prints what the site costs and how fast it is, each figure beside what it is compared to. */
export default async function bench() {
  await build()
  const site = await openSite()
  const browser = await chromium.launch({ executablePath: await findBrowser() })
  try {
    // Bypassing the content security policy lets measureQuestions and measureReport add scripts of
    // their own to the page.
    const context = await browser.newContext({ baseURL: site.address, bypassCSP: true })
    const learner = { accountType: 'individual', name: 'Asha', username: 'asha', password: '1234' }
    // Requests of the context share its cookies, so pages opened from it later are signed in.
    await context.request.post('/api/school/register', { data: learner }) // the game is for those who have an account
    await measurePageWeight(site, browser, context)
    await measureQuestions(await context.newPage())
    await measureSlowPhone(await context.newPage())
    await measurePapers(await context.newPage())
    await measureReport(await context.newPage())
  } finally {
    await browser.close()
    await site.close()
  }
  // Comes after the browser and the site are closed, so that they take no processor time from the
  // service, which is measured on a server of its own.
  await measureService()
}

/** What travels when someone opens the game, the first time and again, with all that the offline worker keeps. */
async function measurePageWeight(site: Site, browser: Browser, signedIn: BrowserContext) {
  const line = await openSlowLine(site.address, 200_000) // 1.6 Mbit/s
  // A new context starts with an empty cache and no offline worker, as a first visit must; only
  // cookies and local storage come along, so that the game opens without signing in.
  const device = await browser.newContext({ baseURL: line.address, storageState: await signedIn.storageState() })
  const page = await device.newPage()
  await page.goto('/', { waitUntil: 'domcontentloaded' }) // by then the scripts have filled the form
  const form = line.brought()
  await page.waitForLoadState('networkidle')
  // The worker may still be fetching what it keeps, and that belongs to the first visit; read
  // earlier, the count would move this weight to the next one.
  await outcomeOf(page, () => navigator.serviceWorker.ready)
  const first = line.brought()
  // Leaves the page first, so that the next visit is a full one and not a reload.
  await page.goto('about:blank')
  await page.goto('/', { waitUntil: 'networkidle' })
  // The line counts from its opening on, so the first visit is taken off: 600 KB after 580 KB
  // means 20 KB for the second.
  const again = line.brought() - first
  await device.close()
  line.close()
  const kb = (size: number) => `${(size / 1000).toFixed(1)} KB`
  console.log(`Game page, first visit until the form can be used: ${kb(form)} travel, at most 310 KB wanted`)
  console.log(`Game page, first visit in all: ${kb(first)} travel, at most 605 KB wanted`)
  console.log(`Game page, next visit: ${kb(again)} travel`)
}

/** How fast questions are made, and what the slowest start of a game costs. */
async function measureQuestions(page: Page) {
  await page.goto('/')
  const { ask, start, load } = await outcomeOf(page, async () => {
    const content = globalThis.VondraContent
    if (!content) throw new Error('The questions did not load')
    const timed = (work: () => void) => {
      const from = performance.now()
      work()
      return performance.now() - from
    }
    // Other work on the machine only slows things down, so the best of five rounds counts.
    const fastest = (work: () => void) => Math.min(...[1, 2, 3, 4, 5].map(() => timed(work)))
    // One flat list of every topic with its grade and chapter, made beforehand so that the timing
    // below covers only the making of questions.
    const topics = content
      .grades()
      .flatMap(({ id: grade }) =>
        content
          .chapters(grade)
          .flatMap(({ id: chapter, topicIds }) => topicIds.map(topic => ({ grade, chapter, topic }))),
      )
    const askAll = () => {
      // The seed walks round the list, so all topics get nearly the same share: with 200 topics,
      // seeds 0, 200 and 400 would all ask for the first.
      for (let seed = 0; seed < 50_000; seed++) content.question({ ...topics[seed % topics.length], seed })
    }
    const startSlowly = () => {
      for (let seed = 0; seed < 3200; seed++) content.question({ grade: 4, topic: 'g4-symmetry', seed })
    }
    const script = document.createElement('script')
    // The text is fetched before the clock starts; an inline script runs as soon as it is
    // appended, so load holds its parsing and running but no network.
    script.textContent = await (await fetch('vondra-banks.js')).text()
    // The loading stays last, because it runs the script of the banks again in the page that the
    // other two measure. It is timed once, not five times.
    return { ask: fastest(askAll), start: fastest(startSlowly), load: timed(() => document.head.append(script)) }
  })
  // If the 50,000 questions take 500 ms, this prints 100,000 a second.
  console.log(`Questions: ${Math.round(50_000 / (ask / 1000)).toLocaleString('en')} a second, at least 50,000 wanted`)
  console.log(`Slowest start of a game, 3,200 tries: ${start.toFixed(0)} ms, at most 200 ms wanted`)
  console.log(`Building both banks: ${load.toFixed(1)} ms, at most 30 ms wanted`)
}

/** What a learner on a cheap phone waits for, with a processor six times slower than this machine's. */
async function measureSlowPhone(page: Page) {
  await page.goto('/')
  // Later visits are to be answered by the offline worker, so it has to be ready before the first
  // round, and before the processor is slowed.
  await outcomeOf(page, () => navigator.serviceWorker.ready)
  const processor = await page.context().newCDPSession(page)
  await processor.send('Emulation.setCPUThrottlingRate', { rate: 6 })
  // Runs before the page's own scripts at every later navigation, so each round gets a mark of its
  // own.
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
    await outcomeOf(page, () => SchoolGame?.ready)
    rounds.push(
      await outcomeOf(page, async () => {
        // A frame's callback runs before the frame is painted, and a timeout set in it comes
        // after, so the time includes what the learner waits to see.
        const shown = () => new Promise(done => requestAnimationFrame(() => setTimeout(done)))
        const until = async (selector: string, act: string) => {
          const from = performance.now()
          document.querySelector<HTMLElement>(act)?.click()
          while (!document.querySelector(selector)) await shown()
          // Waits one frame more, as the element may have been found before it was painted. Even
          // an instant change therefore costs about a frame, which the 33 ms wanted for an answer
          // have to cover.
          await shown()
          return performance.now() - from
        }
        // The mark counts from the start of the navigation, so it holds the whole wait for the
        // form.
        const form = performance.getEntriesByName('form')[0].startTime
        const start = await until('#game:not([hidden]) .answer', '#start')
        const first = await until('.answer.right', '.answer')
        // Goes on to the second question without keeping the time. The first answer is reported
        // apart from later ones, and the next click needs buttons that are enabled again.
        await until('.answer:enabled', '#next')
        return { form, start, first, answer: await until('.answer.right', '.answer') }
      }),
    )
  }
  // The median of five rounds, so that one or two slow ones don't count: of 40, 25, 31, 90 and 28
  // it takes 31. Without the comparison, sort would order the numbers as text.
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

/** How long a teacher waits for the papers of a class, and how much of it is the layout of our own. */
async function measurePapers(page: Page) {
  await page.goto('/')
  const { small, large, writing, text, plain } = await outcomeOf(page, async () => {
    const { VondraTests: papers, VondraPDF: writer } = globalThis
    if (!papers || !writer) throw new Error('The papers did not load')
    const timed = async <Result>(work: () => Promise<Result>) => {
      const from = performance.now()
      const result = await work()
      return { result, time: performance.now() - from }
    }
    const request = { grade: 5, lang: 'hi', students: 100, seed: 1 } as const
    const small = await timed(() => papers.generate({ ...request, count: 20 }))
    const large = await timed(() => papers.generate({ ...request, count: 100 }))
    const options = { forceMainThread: true }
    // A first PDF of a single paper, not timed, so that what is done only once doesn't burden the
    // first figure below.
    await writer.create(
      { ...small.result, papers: small.result.papers.slice(0, 1), meta: { ...small.result.meta, students: 1 } },
      options,
    )
    const writing = await timed(() => writer.create(small.result, options))
    // Copies the papers instead of emptying them, since small.result is still needed with its
    // figures.
    const withoutFigures = small.result.papers.map(paper => ({
      ...paper,
      questions: paper.questions.map(question => ({ ...question, visual: undefined })),
    }))
    const text = await timed(() => writer.create({ ...small.result, papers: withoutFigures }, options))
    const { book, levelName, chapterName } = small.result.meta
    const content = small.result.papers.flatMap(({ id, questions }) => [
      `Lumora  ·  प्रश्नपत्र  ·  कक्षा 5  ·  विद्यार्थी ${id}`,
      `${book}  ·  ${levelName}  ·  सेट: 1`,
      `अध्याय: ${chapterName}`,
      `नाम: ${'_'.repeat(24)}  ·  दिनांक: ${'_'.repeat(10)}  ·  कुल अंक: 20`,
      ...questions.flatMap(({ q, opts }, place) => [
        `${place + 1}. ${q}`,
        opts.map((option, letter) => `(${'ABCD'[letter]}) ${option}`).join('    '),
      ]),
    ])
    const definition = { pageSize: 'A4', content, defaultStyle: { font: 'Hindi', fontSize: 10.5 } }
    const generator = globalThis.pdfMake as unknown as { createPdf(from: object): { getBuffer(): Promise<unknown> } }
    const plain = await timed(() => generator.createPdf(definition).getBuffer())
    return { small: small.time, large: large.time, writing: writing.time, text: text.time, plain: plain.time }
  })
  console.log(`100 papers of 20 questions: ${small.toFixed(0)} ms, at most 1,000 ms wanted`)
  console.log(`100 papers of 100 questions: ${large.toFixed(0)} ms, at most 8,000 ms wanted`)
  console.log(
    `PDF of 100 papers of 20 questions: ${(writing / 1000).toFixed(1)} s; without figures ${(text / plain).toFixed(2)} of what the generator takes for the text alone, at most 1.5 wanted`,
  )
}

/** The largest report that a school can print. */
async function measureReport(page: Page) {
  await page.goto('/')
  // Loaded before the clock starts, so the time is that of making the report alone.
  await page.addScriptTag({ url: '/results-pdf.js' })
  const { time, size } = await outcomeOf(page, async () => {
    // All results share these five wrong answers, which makes 10,000 × 5 = 50,000 in the report
    // and fits the score of 5 out of 10.
    const wrong = Array.from({ length: 5 }, (_, n) => ({
      question: `एक किसान के पास ${n + 12} आम हैं और वह उन्हें 4 पड़ोसियों में बराबर बाँटता है। हर पड़ोसी को कितने आम मिलेंगे?`,
      chosen: `${n}`,
      correct: `${n + 3}`,
      why: `कुल आमों को पड़ोसियों की संख्या से भाग दें: ${n + 12} ÷ 4।`,
    }))
    const attempts = Array.from({ length: 10_000 }, (_, n) => ({
      id: `${n}`,
      studentName: `मीरा शर्मा ${n}`,
      studentCode: `${n}`,
      grade: '5',
      board: 'ncert',
      score: 5,
      total: 10,
      createdAt: '2026-12-01T10:00:00Z',
      wrong,
    }))
    const from = performance.now()
    const report = { school: { id: '1', name: 'ज्ञान भारती' }, attempts, filters: {}, lang: 'hi', truncated: false }
    const file = await globalThis.SchoolResultsPDF?.create(report as never)
    // Only the size leaves the page, not the file itself; 0 MB means that no file came.
    return { time: performance.now() - from, size: file?.size ?? 0 }
  })
  console.log(
    `Report of 10,000 results with 50,000 wrong answers: ${(time / 1000).toFixed(0)} s, ${(size / 1e6).toFixed(0)} MB`,
  )
}
