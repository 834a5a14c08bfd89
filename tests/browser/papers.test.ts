/*
 * Makes PDF papers in the game while their files come late, cut short, replaced or not at all.
 * `openPapers` brings a page to the form with one pupil, a click starts the work, and `says` polls
 * the progress line for the outcome. To disturb the files, tests use `meddle`, a page route or
 * `takeNext`, which hands over a raw response to be written piece by piece. Where time matters,
 * the page's clock is installed before the page opens, so that its timers follow the test.
 */
import type { ServerResponse } from 'node:http'
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { paperFiles } from '../../src/papers/pdf/generator'
import { outcomeOf } from '../../tools/browser'
import type { Site } from '../../tools/site'
import { canPlay, meddle, sendFilterPage, sendPart, signUp, test } from './visit'

async function openPapers(page: Page, lang: string) {
  await page.goto(`/?lang=${lang}`)
  await canPlay(page)
  await page.click('#testHeading')
  await page.fill('#testStudentCount', '1')
}

const says = (page: Page, text: string | RegExp) => expect.poll(() => page.textContent('#testProgress')).toMatch(text)

test.for([
  ['hi', 'पहली बार PDF बनाने के लिए इंटरनेट चाहिए।'],
  ['en', 'The first PDF on a device needs an internet connection.'],
])('in "%s", a teacher reads that the first papers need a connection', async ([lang, text], { device }) => {
  await signUp(device, `far-away-${lang}`)
  const page = await device.newPage()
  await openPapers(page, lang)
  // The page and its form need the connection themselves, so it is cut only after they are ready.
  await device.setOffline(true)
  await page.click('#downloadTests')
  await says(page, text)
  await device.setOffline(false)
  await page.click('#downloadTests')
  await says(page, /^1 बच्चों|papers for 1 student/)
})

test('in Hindi too, only papers of several pupils are to be printed on one side', async ({ device }) => {
  await signUp(device, 'one-sided')
  const page = await device.newPage()
  await openPapers(page, 'hi')
  await page.fill('#testStudentCount', '2')
  await page.click('#downloadTests')
  await says(page, /^2 बच्चों के प्रश्नपत्र की PDF तैयार है। इन्हें काग़ज़ के एक ही ओर प्रिंट करें/)
  await page.fill('#testStudentCount', '1')
  await page.click('#downloadTests')
  // The pattern ends right after the first sentence, so advice about printing on one side would
  // fail it.
  await says(page, /^1 बच्चों के प्रश्नपत्र की PDF तैयार है।$/)
})

/** Takes the next request for a file out of the site's hands. */
function takeNext({ server: { server } }: Site, file: string) {
  // Takes the site's own listener off the server, to pass other requests on to it and to put it
  // back as soon as the wanted one arrives. A second request for the same file is thus answered as
  // usual. It must be called before the click that causes the request.
  const [answer] = server.listeners('request') as ((...exchange: unknown[]) => void)[]
  return new Promise<ServerResponse>(take => {
    server.removeAllListeners('request').on('request', (request, response) => {
      if (!request.url?.startsWith(file)) return answer(request, response)
      server.removeAllListeners('request').on('request', answer)
      take(response)
    })
  })
}

test('a line may be slow for minutes, but a dead one is given up', async ({ device, site }) => {
  await signUp(device, 'far-out')
  const page = await device.newPage()
  await page.clock.install()
  await openPapers(page, 'en')
  const reads = await page.evaluateHandle(() => {
    const { prototype } = ReadableStreamDefaultReader
    const { read } = prototype
    const reads = { count: 0 }
    // A page asks for the next part only after it has dealt with the last, so a rising count tells
    // that a part has arrived. Without this, the clock could run on before the page has seen it.
    prototype.read = function () {
      reads.count++ // the page has dealt with what came before
      return read.call(this)
    }
    return reads
  })
  const count = () => reads.evaluate(({ count }) => count)
  const file = '/vondra-pdf-fonts.js'
  const fonts = (await site.server.inject(file)).rawPayload

  /** Brings a part of the file, 20 seconds after the one before. */
  async function bring(line: ServerResponse, part: Uint8Array) {
    await page.clock.runFor(20_000)
    // Counted before the part is written, so that the read which follows it can't be missed.
    const before = await count()
    line.write(part)
    await expect.poll(count).toBeGreaterThan(before)
  }

  let others = 0
  page.on(
    'requestfinished',
    request => request.resourceType() === 'fetch' && request.url().includes('.js?') && others++,
  )
  const dead = takeNext(site, file)
  await page.click('#downloadTests')
  // With the five other files complete, the fonts are all that the page still waits for, and the
  // silence below concerns them alone.
  await expect.poll(() => others).toBe(5)
  await bring(await dead, fonts.subarray(0, 1000))
  // The line is given up after 30 seconds of silence: at 29 the page still waits, and one second
  // more ends it.
  await page.clock.runFor(29_000)
  await says(page, 'Preparing PDF: 0 / 100')
  await page.clock.runFor(1000)
  await says(page, 'The first PDF on a device needs an internet connection.')

  const slow = takeNext(site, file)
  await page.click('#downloadTests')
  // Three parts at 20 seconds each take a minute, twice the limit, yet the papers succeed because
  // each part starts the wait afresh.
  for (const part of [0, 1, 2]) await bring(await slow, fonts.subarray(part * 1000, (part + 1) * 1000))
  ;(await slow).end(fonts.subarray(3000))
  await says(page, 'papers for 1 student')
})

test('a page writes papers itself when its worker lacks a script', async ({ device }) => {
  await signUp(device, 'alone')
  const page = await device.newPage()
  await openPapers(page, 'en')
  // The page's own fetch of the script gets through, while a request of another kind, as when a
  // worker loads it, is broken off.
  await page.route('**/formulas.js*', route =>
    route.request().resourceType() === 'fetch' ? route.fallback() : route.abort(),
  )
  await page.click('#downloadTests')
  await says(page, 'papers for 1 student')
})

test('files that are not what was sent ask for a connection, and the next try brings them', async ({
  device,
  site,
}) => {
  await signUp(device, 'filtered')
  const page = await device.newPage()
  await openPapers(page, 'hi')
  const stop = meddle(site, (address, response) => {
    if (address.startsWith('/vondra-pdf-fonts.js')) return sendPart(response)
    return address.startsWith('/pdf-generator.js') && sendFilterPage(response)
  })
  await page.click('#downloadTests')
  await says(page, /^PDF तैयार नहीं हुई: पहली बार PDF बनाने के लिए इंटरनेट चाहिए।/)
  stop()
  await page.click('#downloadTests')
  await says(page, /^1 बच्चों/)
})

test('a page writes papers itself only where the script of its worker never comes', async ({ device, site }) => {
  await signUp(device, 'guarded')
  const page = await device.newPage()
  await openPapers(page, 'en')
  let workers = 0
  page.on('worker', () => workers++)
  const stop = meddle(
    site,
    (address, response) => address.startsWith('/vondra-pdf-worker.js') && sendFilterPage(response),
  )
  const make = async () => {
    // Clears the last message, or the second round could pass on the text of the first.
    await page.evaluate(() => document.querySelector('#testProgress')?.replaceChildren())
    await page.click('#downloadTests')
    await says(page, 'papers for 1 student')
    return workers
  }
  // A filter's page in place of the script starts no worker, and the papers come all the same.
  // Once the script is right, the same page starts its first.
  expect(await make()).toBe(0)
  stop()
  expect(await make()).toBe(1)
})

test('a page waits only once for the script of a worker that is never answered, and takes files that a host shortens', async ({
  device,
  site,
}) => {
  await signUp(device, 'unanswered')
  const page = await device.newPage()
  await page.clock.install()
  await openPapers(page, 'en')
  const { body: generator } = await site.server.inject('/pdf-generator.js')
  const stop = meddle(site, (address, response) => {
    if (address.startsWith('/pdf-generator.js')) response.writeHead(200).end(generator.trimEnd())
    // Claims the request for the worker's script without answering it, so it stays open. The
    // generator has been answered just before, without its trailing line break or spaces.
    return response.writableEnded || address.startsWith('/vondra-pdf-worker.js')
  })
  const progress = () => page.textContent('#testProgress')
  const make = () => page.evaluate(() => document.querySelector<HTMLButtonElement>('#downloadTests')?.click())
  const read = await page.evaluateHandle(() => {
    const { prototype } = ReadableStreamDefaultReader
    const { read } = prototype
    const files = { count: 0 }
    prototype.read = async function () {
      const part = await read.call(this)
      // Counts finished files rather than parts: `done` comes once, at the end of each.
      if (part.done) files.count++
      return part
    }
    return files
  })
  await make()
  // Were the other files still on their way when the patience ends, the page would ask for a connection. The shortened one
  // comes twice, the worker's own never.
  await expect.poll(() => read.evaluate(({ count }) => count)).toBe(paperFiles.length)
  await page.clock.runFor(31_000)
  await expect.poll(progress).toContain('papers for 1 student')
  await page.evaluate(() => document.querySelector('#testProgress')?.replaceChildren())
  // The clock isn't moved on this time, so papers can only come if the page no longer waits for
  // the worker's script.
  await make()
  await expect.poll(progress).toContain('papers for 1 student')
  stop()
})

test('the offline worker, which a browser may end meanwhile, brings none of the large files', async ({
  keeper: device,
}) => {
  await signUp(device, 'patient')
  const page = await device.newPage()
  await openPapers(page, 'en')
  // Without a controlling worker, the response would not come from one in any case, and the check
  // below would prove nothing.
  await outcomeOf(page, async () => {
    while (!navigator.serviceWorker.controller) await new Promise(done => setTimeout(done, 20))
  })
  const large = page.waitForResponse(/vondra-pdf-fonts/)
  await page.click('#downloadTests')
  expect((await large).fromServiceWorker()).toBe(false)
  await says(page, 'papers for 1 student')
})
