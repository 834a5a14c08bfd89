export type Phase = 'questions' | 'pages' | 'zip' | 'pdf' | 'complete'

export type ProgressUpdate = {
  phase: Phase
  completed: number
  total: number
  percent: number
  /** The paper that was just worked on, and of how many. */
  student?: number
  students?: number
  filename?: string
}

/** Who waits for the work, and may end it. */
type Waiting = { onProgress?(update: ProgressUpdate): void; signal?: AbortSignal }

export class Cancelled extends Error {
  override name = 'AbortError'
  constructor() {
    super('Cancelled')
  }
}

export const progress = (
  phase: Phase,
  completed: number,
  total: number,
  extra: Partial<ProgressUpdate> = {},
): ProgressUpdate => ({
  phase,
  completed,
  total,
  percent: Math.round((100 * completed) / Math.max(1, total)),
  ...extra,
})

/** Tells how far the work is; here is also where a cancelled request ends. */
export function report({ onProgress, signal }: Waiting, ...update: Parameters<typeof progress>): void {
  if (signal?.aborted) throw new Cancelled()
  if (typeof onProgress === 'function') onProgress(progress(...update))
}

/** Lets the page draw and listen before the work goes on. Timers would wait, for long in a hidden tab; messages don't. */
export const turn = (): Promise<void> =>
  new Promise(done => {
    const { port1, port2 } = new MessageChannel()
    port1.onmessage = () => {
      port1.close()
      done()
    }
    port2.postMessage(null)
  })
