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

/**
 * Collects the addresses of the scripts that don't come, or come damaged: a line may break off, and filters send pages of
 * their own. By the time the page has its content, each has run or is lost.
 */
export function lostScripts(): ReadonlySet<string> {
  const lost = new Set<string>()
  const lose = ({ target, filename }: ErrorEvent) => lost.add((target as HTMLScriptElement).src || filename)
  addEventListener('error', lose, true)
  return lost
}

/** An installed app has no button of its own to load a page again. */
export const loadAgain = (): HTMLElement =>
  h('button', { className: 'plain', type: 'button', onclick: () => location.reload() }, ['फिर से लोड करें', 'Load again'])
