const tickEvery = 100

/** The time left for a question. It runs towards a deadline, so that late ticks don't slow it, and keeps what is left. */
export function createClock(tick: (left: number) => void, over: () => void, now = () => performance.now()) {
  let left = 0
  let deadline = 0
  let ticking: ReturnType<typeof setInterval> | undefined

  function read() {
    if (ticking !== undefined) left = Math.max(0, deadline - now())
    return left
  }

  function rest() {
    read()
    clearInterval(ticking)
    ticking = undefined
  }

  return {
    left: read,
    rest,
    /** Stops, and holds this much time for the next run. */
    set(milliseconds: number) {
      rest()
      left = milliseconds
      tick(left)
    },
    run() {
      if (ticking !== undefined) return
      deadline = now() + left
      ticking = setInterval(() => {
        tick(read())
        if (left > 0) return
        rest()
        over()
      }, tickEvery)
    },
  }
}
