import { h, write } from './dom'
import type { Pair } from './text'
import { sizeOf } from './whole'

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

/** The page's own scripts: antivirus programs, providers and web hosts add theirs, which come or don't. */
export const ownScripts = (page = document): string[] =>
  [...page.querySelectorAll<HTMLScriptElement>('script[data-own]')].map(({ src }) => src)

/**
 * Watches for own scripts that don't come, or come damaged: a line may break off, and filters send pages of their own. By
 * the time the page has its content, each has run or is lost, and the returned function tells their addresses.
 */
export function lostScripts(): () => string[] {
  const lost = new Set<string>()
  const lose = ({ target, filename }: ErrorEvent) => lost.add((target as HTMLScriptElement).src || filename)
  addEventListener('error', lose, true)
  return () => ownScripts().filter(address => lost.has(address))
}

/** In milliseconds: how long nothing may come. */
const patience = 20_000

/**
 * An installed app has no button of its own to load a page again. And a browser keeps half a script as long as a whole
 * one, so those that are lost come past its memory first.
 */
export function loadAgain(lost: readonly string[]): HTMLElement {
  const again: Pair = ['फिर से लोड करें', 'Load again']
  let silence: ReturnType<typeof setTimeout> | undefined
  const isWanted = (address: string) => {
    const [came] = performance.getEntriesByName(address) as PerformanceResourceTiming[]
    return lost.includes(address) || came?.decodedBodySize === 0 // an empty one fails at nothing
  }
  const press = async () => {
    if (silence) return
    const ending = new AbortController()
    const hear = () => {
      clearTimeout(silence)
      silence = setTimeout(() => {
        ending.abort()
        silence = undefined
        write(button, again)
      }, patience)
    }
    const bring = async (address: string) =>
      sizeOf(await fetch(address, { cache: 'reload', signal: ending.signal }), hear)
    write(button, loading)
    hear()
    await Promise.allSettled(ownScripts().filter(isWanted).map(bring))
    if (ending.signal.aborted) return
    hear()
    location.reload()
  }
  const button = h('button', { className: 'plain', type: 'button', onclick: press }, again)
  return button
}
