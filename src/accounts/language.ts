import { speak } from '../common/dom'
import { stored } from '../common/storage'
import type { Lang } from '../common/text'

/** What the game begins in: the address decides, then the page itself, then what was chosen here before. */
export function gameLanguage(): Lang {
  const asked = new URLSearchParams(location.search).get('lang')
  if (asked === 'hi' || asked === 'en') return asked
  if (location.pathname.endsWith('english.html') || location.pathname.endsWith('/english')) return 'en'
  return stored<unknown>('vondra:language', 'hi') === 'en' ? 'en' : 'hi'
}

/** What an account page begins in. */
export const addressLanguage = (): Lang => (new URLSearchParams(location.search).get('lang') === 'en' ? 'en' : 'hi')

/** On a slow line a page's other scripts come many seconds after it: it speaks its visitor's language until then, too. */
export function speakAtOnce(language: () => Lang, select: string): void {
  const speakOwn = () => {
    const lang = language()
    speak(lang)
    // A page that is left while it still arrives has none.
    for (const field of document.querySelectorAll<HTMLSelectElement>(select)) field.value = lang
  }
  document.addEventListener('readystatechange', speakOwn, { once: true })
}

/** The page speaks the language that its address names; the select changes both. */
export function followLanguage(select: HTMLSelectElement): void {
  const change = (lang: Lang) => {
    select.value = lang
    speak(lang)
  }
  change(addressLanguage())
  select.addEventListener('change', () => {
    change(select.value as Lang)
    const address = new URL(location.href)
    address.searchParams.set('lang', select.value)
    history.replaceState(history.state, '', address)
  })
}
