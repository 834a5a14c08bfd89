import type { SoundCue } from './player'

type Sounds = { play(cue: SoundCue): void; navigate(callback: () => void): void; isOn(): boolean }

/** Gives every click and choice its sound, and holds page changes back until a click was heard. */
export function announceClicks({ play, navigate, isOn }: Sounds) {
  const heard = (event: MouseEvent) => {
    const control = (event.target as Element).closest?.<HTMLElement>('a[href], button, summary, input[type=search]')
    if (!control || control.id === 'sound-toggle' || control.matches(':disabled, [aria-disabled]')) return
    const cue = clickSounds.find(([controls]) => control.matches(controls))?.[1]
    if (cue) play(cue)
    if (!isOn() || !(control instanceof HTMLAnchorElement) || !leavesPage(control, event)) return
    event.preventDefault()
    navigate(() => location.assign(control.href))
  }
  document.addEventListener('click', heard, true) // after the window, where a page may say that a tap doesn't count
  addEventListener('change', event => event.target instanceof HTMLSelectElement && play('tap'), true)
}

/** The sound of a click, by the first line that fits the control. */
const clickSounds: readonly [controls: string, cue: SoundCue | undefined][] = [
  // These announce their own result.
  ['[data-answer], [data-side], [data-action="next"], [data-action="pair-result"]', undefined],
  ['details[open] > summary', 'back'],
  ['summary', 'hint'],
  ['.back', 'back'],
  ['a[href^="#play/"], a[href^="#drill/"], a[href^="#pairs/"]', 'start'],
  ['.next-chapter a', 'next'],
  ['*', 'tap'],
]

/** Whether a plain click on the link opens another page of this site in this tab. */
function leavesPage(link: HTMLAnchorElement, click: MouseEvent) {
  if (link.id === 'language-switch' || link.hasAttribute('download') || link.target) return false
  if (click.button !== 0 || click.ctrlKey || click.shiftKey || click.metaKey || click.altKey) return false
  return link.origin === location.origin && link.pathname !== location.pathname
}
