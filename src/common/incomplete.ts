import { h } from './dom'
import type { Pair } from './text'

// On a slow line some of a page's scripts may come late, or never. Its first script looks after that.

export const loading: Pair = ['लोड हो रहा है…', 'Loading…']

export const incomplete: Pair = ['पेज पूरा लोड नहीं हुआ।', 'This page did not load completely.']

/** Tells that a page is loading, unless its scripts come within a second after its structure. */
export function whileLoading(tell: () => void): void {
  const wait = () => {
    const telling = setTimeout(tell, 1000)
    addEventListener('DOMContentLoaded', () => clearTimeout(telling))
  }
  document.addEventListener('readystatechange', wait, { once: true })
}

/** Collects the scripts that don't come. By the time the page has its content, each has come or is lost. */
export function lostScripts(): ReadonlySet<EventTarget | null> {
  const lost = new Set<EventTarget | null>()
  addEventListener('error', ({ target }) => target instanceof HTMLScriptElement && lost.add(target), true)
  return lost
}

/** An installed app has no button of its own to load a page again. */
export const loadAgain = (): HTMLElement =>
  h('button', { className: 'plain', type: 'button', onclick: () => location.reload() }, ['फिर से लोड करें', 'Load again'])
