// Keeps the game on the device, so that a page opened once opens again without a connection. The build fills in the
// files and names the release after their content: a new release is another worker with a store of its own.
declare const FILES: readonly string[]
/** Large files that few learners need: they are kept once someone used them. */
declare const ON_USE: readonly string[]
declare const RELEASE: string

type WorkerEvent = Event & { waitUntil(work: Promise<unknown>): void }
type Fetching = WorkerEvent & { request: Request; respondWith(answer: Promise<Response>): void }
const worker = self as unknown as {
  skipWaiting(): Promise<void>
  clients: { claim(): Promise<void> }
  addEventListener(name: 'install' | 'activate', act: (event: WorkerEvent) => void): void
  addEventListener(name: 'fetch', act: (event: Fetching) => void): void
}

const store = `lumora-${RELEASE}`
const files = new Set([...FILES, ...ON_USE])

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
    await worker.skipWaiting()
  }
  event.waitUntil(keep())
})

worker.addEventListener('activate', event => {
  const takeOver = async () => {
    for (const name of await caches.keys()) if (name !== store) await caches.delete(name)
    await worker.clients.claim()
  }
  event.waitUntil(takeOver())
})

worker.addEventListener('fetch', event => {
  const name = kept(event.request)
  if (name) event.respondWith(caches.match(name).then(answer => answer ?? fetched(event.request, name)))
})

async function fetched(request: Request, name: string) {
  const answer = await fetch(request)
  if (answer.ok && ON_USE.includes(name)) await (await caches.open(store)).put(name, answer.clone())
  return answer
}
