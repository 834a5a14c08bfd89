import { isWhole } from '../common/whole'

// Keeps the game on the device, so that a page opened once opens again without a connection. The build fills in the
// files and names the release after their content: a new release is another worker with a store of its own.

/** The files with their sizes in bytes. A page has none: nobody knows what is added to it on its way. */
type Sizes = Record<string, number>
declare const FILES: Sizes
/** What papers and reports are written with, which is large: it is kept once a page has used it. */
declare const PDF_FILES: Sizes
declare const RELEASE: string
/** Stands in the place of a page that can't be fetched. */
declare const OFFLINE_PAGE: string

type WorkerEvent = Event & { waitUntil(work: Promise<unknown>): void }
type Fetching = WorkerEvent & { request: Request; respondWith(answer: Promise<Response>): void }
const worker = self as unknown as {
  skipWaiting(): Promise<void>
  clients: { claim(): Promise<void> }
  addEventListener(name: 'install' | 'activate' | 'message', act: (event: WorkerEvent) => void): void
  addEventListener(name: 'fetch', act: (event: Fetching) => void): void
}

const store = `lumora-${RELEASE}`
const sizes: Sizes = { ...FILES, ...PDF_FILES }
/** What came a little shorter than it was sent. */
const shortened: Sizes = {}
const minute = 60_000

let isFull = false
function stopFull(): never {
  isFull = true
  throw new Error('No room is left')
}

/** What stands for a request in the store: the game's pages under any query, other files under their exact name. */
function kept({ method, url, mode }: Request): string | undefined {
  const { origin, pathname, search } = new URL(url)
  if (method !== 'GET' || origin !== location.origin) return
  const name = mode === 'navigate' ? pathname.replace(/^\/index\.html$/, '/').replace(/\.html$/, '') : pathname + search
  return name in sizes ? name : undefined
}

worker.addEventListener('install', event => {
  const keep = async () => {
    try {
      await keepFiles(FILES)
    } catch (error) {
      if (isFull) await caches.delete(store) // it would keep out the next release, too
      throw error
    }
    // Who made papers without a connection before can do so again. On a slow line the new release doesn't wait for it.
    if (await caches.match(Object.keys(PDF_FILES)[0], { ignoreSearch: true }))
      await Promise.race([keepFiles(PDF_FILES).catch(() => {}), new Promise(done => setTimeout(done, minute))])
    await worker.skipWaiting()
  }
  event.waitUntil(keep())
})

/** A page has just brought them, so the browser has them at hand. */
worker.addEventListener('message', event => event.waitUntil(keepFiles(PDF_FILES)))

/** Keeps each file that isn't kept yet, once it is right: a line that breaks off need not bring the others again. */
async function keepFiles(files: Sizes) {
  const own = await caches.open(store)
  const keep = async (name: string) => {
    if (await own.match(name)) return
    // Browsers keep a wrong file as long as a right one, so it is asked for once more, past them.
    const answer = (await rightAnswer(name)) ?? (await rightAnswer(name, 'reload'))
    if (!answer) throw new Error(`Something else came in the place of ${name}`)
    await own.put(name, answer).catch(stopFull)
  }
  const coming = Object.keys(files).map(keep)
  // After a failure the store may be removed, so nothing more must be on its way into it.
  await Promise.all(coming).finally(() => Promise.allSettled(coming))
}

async function rightAnswer(name: string, cache?: RequestCache) {
  const answer = await fetch(name, { cache })
  const content = await answer.clone().blob()
  const { size } = content
  const sent = sizes[name]
  // Some hosts shorten scripts a little. What is cut off doesn't end twice at the same byte.
  const least = size === shortened[name] ? size : sent
  if (sent ? isWhole(answer, size, least) : isPage(answer, await content.text())) return answer
  if (size > sent * 0.9) shortened[name] = size
}

/** A page of the game names all scripts of this release, and has its last button: some hosts leave out end tags. */
const isPage = ({ status, redirected }: Response, text: string) =>
  status === 200 &&
  !redirected &&
  text.includes('guideNext') &&
  Object.keys(sizes).every(name => !name.includes('.js?') || text.includes(name.slice(1)))

worker.addEventListener('activate', event => {
  const takeOver = async () => {
    for (const name of await caches.keys()) if (name !== store) await caches.delete(name)
    await worker.clients.claim()
  }
  event.waitUntil(takeOver())
})

/** Where a device can't read its store any more, the game still comes from the site. */
const keptAnswer = (name: string) => caches.match(name, { cacheName: store }).catch(() => undefined)
const offlinePage = () => new Response(OFFLINE_PAGE, { headers: { 'content-type': 'text/html; charset=utf-8' } })

worker.addEventListener('fetch', event => {
  const { request } = event
  const name = kept(request)
  if (name && name in PDF_FILES && request.cache !== 'default') return // a page wants it past this worker
  // What has an ending of its own is a download, which the browser brings better alone.
  const isVisit = request.mode === 'navigate' && !/\.(?!html$)\w+$/.test(new URL(request.url).pathname)
  if (name) event.respondWith(keptAnswer(name).then(answer => answer ?? fetch(request)))
  else if (isVisit) event.respondWith(fetch(request).catch(offlinePage))
})
