import { Cancelled } from '../progress'
import { pdfType } from './generator'

type Reply<Progress> =
  | { type: 'ready' }
  | { type: 'progress'; value: Progress }
  | { type: 'done'; bytes: ArrayBuffer }
  | { type: 'error'; message: string; stack?: string }

type Job<Progress> = {
  script: string
  /** What that script needs before its job. */
  scripts: readonly string[]
  job: object
  /** The first reply of this type shows that the worker works; before it the page can still do the job itself. */
  startedBy: Reply<Progress>['type']
  lost: string
  onProgress?(value: Progress): void
  signal?: AbortSignal
  onPage(): Promise<Blob>
}

/** Has a background worker write a PDF, or the page where there is none. */
export async function inWorker<Progress>(options: Job<Progress>): Promise<Blob> {
  const { script, scripts, job, startedBy, lost, onProgress, signal, onPage } = options
  let worker: Worker
  try {
    worker = new Worker(script)
  } catch {
    return onPage()
  }
  let cancel = () => {}
  const file = new Promise<Blob>((done, fail) => {
    let hasStarted = false
    cancel = () => fail(new Cancelled())
    signal?.addEventListener('abort', cancel)
    worker.onmessage = ({ data: reply }: MessageEvent<Reply<Progress>>) => {
      hasStarted ||= reply.type === startedBy
      if (reply.type === 'done') done(new Blob([reply.bytes], { type: pdfType }))
      else if (reply.type === 'error')
        fail(Object.assign(new Error(reply.message), reply.stack && { stack: reply.stack }))
      else if (reply.type === 'progress') tell(reply.value)
    }
    worker.onerror = event => {
      event.preventDefault()
      if (hasStarted) fail(new Error(lost))
      else takeOver()
    }
    worker.postMessage({ ...job, scripts })

    function takeOver() {
      worker.terminate()
      onPage().then(done, fail)
    }
    function tell(value: Progress) {
      try {
        onProgress?.(value)
      } catch (error) {
        fail(error)
      }
    }
  })
  return file.finally(() => {
    worker.terminate()
    signal?.removeEventListener('abort', cancel)
  })
}

type Scope = { postMessage(reply: Reply<unknown>, transfer?: Transferable[]): void }

/** The worker's side: loads what the page names, writes the PDF of its message and sends it back. */
export function serve<Job>(write: (job: Job, reply: Scope['postMessage']) => Promise<Blob>): void {
  const { postMessage } = globalThis as unknown as Scope
  const reply: Scope['postMessage'] = (...message) => postMessage.apply(globalThis, message)
  addEventListener('message', ({ data }: MessageEvent<Job & { scripts: readonly string[] }>) => {
    importScripts(...data.scripts) // what fails here ends the worker, and the page takes over
    write(data, reply)
      .then(file => file.arrayBuffer())
      .then(bytes => reply({ type: 'done', bytes }, [bytes]))
      .catch(error => {
        const { message = String(error), stack } = error instanceof Error ? error : {}
        reply({ type: 'error', message, stack })
      })
  })
}
