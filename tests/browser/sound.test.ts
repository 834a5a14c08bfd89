/*
 * Plays the cues of the pages in a browser and compares what sounded, what was cut off and what
 * stayed silent. Three tests replace play and pause of the media elements and take the offline
 * audio context away, so that a cue leaves its name in a list within the page. The other two keep
 * the browser's audio and wrap its decoding and starting instead, to count or measure sounds. Both
 * kinds of spy are init scripts: they must be added before the page loads, and they start with
 * empty records after a reload.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { test } from './visit'

/** Makes a page write down the cues that it plays, as "tap", and those that it cuts off, as "-tap". */
function listen() {
  const heard: string[] = []
  // The name is the file's without its ending: a source that ends in "/sounds/tap.wav" gives
  // "tap". An element with no such source would be written down as "undefined".
  const cueOf = (element: HTMLMediaElement) => /(\w+)\.wav/.exec(element.src)?.[1]
  Object.assign(globalThis, { heard, OfflineAudioContext: undefined })
  // A plain function, not an arrow, since the element arrives as "this". Being async, it returns a
  // promise as the real play does.
  HTMLMediaElement.prototype.play = async function () {
    heard.push(`${cueOf(this)}`)
  }
  HTMLMediaElement.prototype.pause = function () {
    heard.push(`-${cueOf(this)}`)
  }
}
/**
 * Takes the entries out of the page's list as it reads them, so each call tells only what was
 * heard since the one before. The array must be emptied in place, because the replaced methods go
 * on writing to that same one.
 */
const heard = (page: Page) => page.evaluate(() => (globalThis as unknown as { heard: string[] }).heard.splice(0))

async function open(page: Page) {
  await page.addInitScript(listen)
  await page.goto('/download')
}

const controls = `
  <button id="plain">Plain</button>
  <button id="step" class="back">Back</button>
  <button id="answer" data-answer="4"><span>4</span></button>
  <button id="next" data-action="next">Next</button>
  <details><summary id="fold">More</summary></details>
  <a id="drill" href="#drill/1">Drill</a>
  <p class="next-chapter"><a id="chapter" href="#2">Next chapter</a></p>
  <p id="text">Text</p>
  <select id="choice"><option>1<option>2</select>`

test('every click and choice has its cue, and one cue cuts off the last', async ({ page }) => {
  await open(page)
  // The controls come after the page has loaded, so their cues can't depend on handlers bound to
  // elements at the start.
  await page.evaluate(markup => document.body.insertAdjacentHTML('beforeend', markup), controls)
  // The order of the rows matters, for "-cue" names the last one that sounded. The answer and
  // "next" are silent here, so the first click on the fold still cuts off "back", from three rows
  // before. The second click closes the fold again and has another cue than opening it.
  const clicks: [control: string, cue: string[]][] = [
    ['#plain', ['tap']],
    ['#step', ['-tap', 'back']],
    ['#answer span', []],
    ['#next', []],
    ['#fold', ['-back', 'hint']],
    ['#fold', ['-hint', 'back']],
    ['#drill', ['-back', 'start']],
    ['#chapter', ['-start', 'next']],
    ['#text', []],
  ]
  for (const [control, cue] of clicks) {
    await page.click(control)
    // The control stands on both sides only so that a failure names its row.
    expect([control, await heard(page)]).toEqual([control, cue])
  }
  await page.selectOption('#choice', '2')
  expect(await heard(page)).toEqual(['-next', 'tap'])
  // The cast gets a name past the compiler that is no cue. It must neither sound nor cut off the
  // tap before it.
  await page.evaluate(() => NimbrelSound?.play('loud' as 'tap'))
  expect(await heard(page)).toEqual([])
})

test('the button turns the sound off in every tab, and the device remembers it', async ({ device, page }) => {
  const other = await device.newPage()
  await open(other)
  await open(page)
  const button = '#sound-toggle'
  expect(await page.getAttribute(button, 'aria-label')).toBe('गेम की आवाज़')
  // Both tabs get a running cue first, so that "-finish" can show that turning the sound off also
  // ends what is sounding, here and in the other tab.
  await page.evaluate(() => NimbrelSound?.play('finish'))
  await other.evaluate(() => NimbrelSound?.play('finish'))
  await page.click(button)
  expect(await heard(page)).toEqual(['finish', '-finish'])
  await other.waitForSelector(`${button}[aria-pressed=false]`)
  expect(await heard(other)).toEqual(['finish', '-finish'])

  const quiet = await device.newPage() // unlike those that listen, it would fetch cues ahead
  const asked: string[] = []
  // Listens before the visit, or the earliest requests would be missed.
  quiet.on('request', request => asked.push(request.url()))
  await quiet.goto('/download')
  expect(asked.filter(url => url.endsWith('.wav'))).toEqual([])
  await page.reload()
  await page.evaluate(() => NimbrelSound?.play('tap'))
  expect(await heard(page)).toEqual([])
  await page.click(button)
  expect(await heard(page)).toEqual(['tap'])
  // Browsers send a storage event to the other tabs, not to the one that wrote. So the other tab
  // has to follow the bare storage, first the "off" and then the clearing, after which sound is on
  // again.
  await page.evaluate(() => localStorage.setItem('nimbrel:sound', 'off'))
  await other.waitForSelector(`${button}[aria-pressed=false]`)
  await page.evaluate(() => localStorage.clear())
  await other.waitForSelector(`${button}[aria-pressed=true]`)
})

test('a plain click on a link to another page is heard before the page goes; every other click acts at once', async ({
  page,
}) => {
  await open(page)
  const delays = await page.evaluate(() => {
    // Gets one entry per click: the delay in milliseconds where the page held the click back, or
    // undefined where it went through. The replaced timer never runs its callback, so the page
    // stays.
    const delays: (number | undefined)[] = []
    // The output of the sounds waits longer, to go to rest.
    globalThis.setTimeout = ((_: unknown, delay: number) => delay < 1000 && delays.push(delay)) as never
    const click = (markup: string, keys: MouseEventInit = {}) => {
      document.body.insertAdjacentHTML('beforeend', markup)
      const event = new MouseEvent('click', { bubbles: true, cancelable: true, ...keys })
      // Sits on the link itself, so the click counts as held back only if something earlier on the
      // event's path has already prevented it. Preventing it here as well keeps the links that act
      // at once from leading away.
      document.body.lastElementChild?.addEventListener('click', each => {
        if (!each.defaultPrevented) delays.push(undefined)
        each.preventDefault()
      })
      document.body.lastElementChild?.dispatchEvent(event)
    }
    click('<a href="english.html">')
    click('<a href="english.html">', { ctrlKey: true })
    click('<a href="english.html" download>')
    click('<a href="english.html" target="_blank">')
    click('<a href="english.html" id="language-switch">')
    click('<a href="/download?lang=en">')
    click('<a href="https://example.org/other">')
    return delays
  })
  expect(delays).toEqual([75, ...Array(6).fill(undefined)])
  // The timer was replaced in the loaded page only, so a reload brings the real one back, and the
  // held click must now really arrive.
  await page.reload()
  await page.click('a[href^="download-en"]')
  await page.waitForURL('**/download-en.html')
})

test('a cue is fetched ahead, and a missing one leaves the others', async ({ device }) => {
  const page = await device.newPage()
  await page.route('**/sounds/tap.wav', route => route.abort())
  await page.addInitScript(() => {
    const sounds: Record<'ready' | 'started', number[]> = { ready: [], started: [] }
    Object.assign(globalThis, { sounds })
    const { decodeAudioData } = OfflineAudioContext.prototype
    OfflineAudioContext.prototype.decodeAudioData = async function (file) {
      const sound = await decodeAudioData.call(this, file)
      // A decoded sound no longer knows its file, so its length in seconds has to tell which one
      // it is.
      sounds.ready.push(sound.duration)
      return sound
    }
    const { start } = AudioBufferSourceNode.prototype
    AudioBufferSourceNode.prototype.start = function (...when) {
      sounds.started.push(this.buffer?.duration ?? 0)
      start.apply(this, when)
    }
  })
  const lengths = (kind: 'ready' | 'started') =>
    page.evaluate(kind => (globalThis as unknown as { sounds: Record<string, number[]> }).sounds[kind], kind)
  await page.goto('/download')
  // One less than the eight that the next test waits for, as the tap's file is refused.
  await expect.poll(() => lengths('ready')).toHaveLength(7)
  // Browsers let a page sound only after somebody has acted on it.
  await page.click('h1')
  await page.evaluate(() => {
    NimbrelSound?.play('tap')
    NimbrelSound?.play('start')
  })
  expect(await lengths('started')).toEqual([expect.closeTo(0.59, 2)])
})

test('the output rests when nothing has sounded for a while, and wakes for a tap and for whoever looks on', async ({
  page,
}) => {
  // Must come before the visit, so that the page's timers run by this clock.
  await page.clock.install()
  await page.addInitScript(() => {
    const { decodeAudioData } = OfflineAudioContext.prototype
    const sounds = { ready: 0, started: 0, output: undefined as AudioContext | undefined }
    Object.assign(globalThis, { sounds })
    OfflineAudioContext.prototype.decodeAudioData = async function (file) {
      const sound = await decodeAudioData.call(this, file)
      sounds.ready++
      return sound
    }
    const { start } = AudioBufferSourceNode.prototype
    AudioBufferSourceNode.prototype.start = function (...when) {
      sounds.started++
      start.apply(this, when)
    }
    // Extends the real class just to get hold of the output that the page makes for itself.
    globalThis.AudioContext = class extends AudioContext {
      constructor(options?: AudioContextOptions) {
        super(options)
        sounds.output = this
      }
    }
  })
  type Heard = { sounds: { ready: number; started: number; output?: AudioContext } }
  const now = () =>
    page.evaluate(() => {
      const { ready, started, output } = (globalThis as unknown as Heard).sounds
      return { ready, started, output: output?.state }
    })
  await page.goto('/download')
  await expect.poll(now).toMatchObject({ ready: 8 })
  const sounding = async (started: number) => expect.poll(now).toMatchObject({ started, output: 'running' })
  const rest = async () => {
    await page.clock.runFor(20_000)
    await expect.poll(now).toMatchObject({ output: 'suspended' })
  }
  await page.click('h1') // makes no sound, and might have
  await sounding(0)
  await page.clock.runFor(15_000)
  await page.evaluate(() => NimbrelSound?.play('tap'))
  // The tap came 15 seconds after the click, and 15 more have passed: 30 since the click, yet the
  // output still runs. So the wait for its rest counts from the last sound, not from the first
  // waking.
  await page.clock.runFor(15_000)
  await sounding(1)
  await rest()
  await page.click('h1')
  await sounding(1)
  await rest()

  const look = (away: boolean) =>
    page.evaluate(away => {
      // An own property hides the browser's getter; it must be configurable, or the second call
      // could not define it again.
      Object.defineProperty(document, 'hidden', { value: away, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
      NimbrelSound?.play('retry')
    }, away)
  await look(true)
  // Read once without polling: a cue for a hidden page is dropped, and doesn't wake the output.
  expect(await now()).toMatchObject({ started: 1, output: 'suspended' })
  await look(false)
  await sounding(2)
})
