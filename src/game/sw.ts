// Keeps the game on the device, so that a page opened once opens again without a connection. The build fills in the
// files and names the release after their content: a new release is another worker with a store of its own.
declare const FILES: readonly string[]
/** What papers and reports are written with, which is large: it is kept once a page has used it, all of it or nothing. */
declare const PDF_FILES: readonly string[]
declare const RELEASE: string

type WorkerEvent = Event & { waitUntil(work: Promise<unknown>): void }
type Fetching = WorkerEvent & { request: Request; respondWith(answer: Promise<Response>): void }
const worker = self as unknown as {
  skipWaiting(): Promise<void>
  clients: { claim(): Promise<void> }
  addEventListener(name: 'install' | 'activate' | 'message', act: (event: WorkerEvent) => void): void
  addEventListener(name: 'fetch', act: (event: Fetching) => void): void
}

const store = `lumora-${RELEASE}`
const files = new Set([...FILES, ...PDF_FILES])
const minute = 60_000

/** What stands for a request in the store: the game's pages under any query, other files under their exact name. */
function kept({ method, url, mode }: Request): string | undefined {
  const { origin, pathname, search } = new URL(url)
  if (method !== 'GET' || origin !== location.origin) return
  const name = mode === 'navigate' ? pathname.replace(/^\/index\.html$/, '/').replace(/\.html$/, '') : pathname + search
  return files.has(name) ? name : undefined
}

worker.addEventListener('install', event => {
  const keep = async () => {
    await (await caches.open(store)).addAll(FILES)
    // Who made papers without a connection before can do so again. On a slow line the new release doesn't wait for it.
    if (await caches.match(PDF_FILES[0], { ignoreSearch: true }))
      await Promise.race([keepPdfFiles().catch(() => {}), new Promise(done => setTimeout(done, minute))])
    await worker.skipWaiting()
  }
  event.waitUntil(keep())
})

/** A page has just brought them, so the browser has them at hand. */
worker.addEventListener('message', event => event.waitUntil(keepPdfFiles()))

async function keepPdfFiles() {
  const own = await caches.open(store)
  if (!(await own.match(PDF_FILES[0]))) await own.addAll(PDF_FILES)
}

worker.addEventListener('activate', event => {
  const takeOver = async () => {
    for (const name of await caches.keys()) if (name !== store) await caches.delete(name)
    await worker.clients.claim()
  }
  event.waitUntil(takeOver())
})

worker.addEventListener('fetch', event => {
  const name = kept(event.request)
  if (name) event.respondWith(caches.match(name).then(answer => answer ?? fetch(event.request)))
})
