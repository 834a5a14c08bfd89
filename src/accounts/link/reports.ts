import { presenceEvery } from '../protocol'
import { active } from './header'
import { leftFor, send } from './session'

let timer: ReturnType<typeof setTimeout> | undefined

/** Tells the service that the account is in use, now and every minute while the page is looked at. */
export function reportPresence(): void {
  clearTimeout(timer)
  if (!active()) return
  if (!document.hidden) report(true)
  timer = setTimeout(reportPresence, presenceEvery)
}

export async function report(isActive: boolean): Promise<void> {
  if (!active() || !navigator.onLine) return
  try {
    await send('POST presence', { active: isActive }, !isActive)
  } catch (failure) {
    if (active()) leftFor(failure)
  }
}
