import { speak } from '../common/dom'
import type { Lang } from '../common/text'

/** The page speaks the language that its address names; the select changes both. */
export function followLanguage(select: HTMLSelectElement): void {
  const change = (lang: Lang) => {
    select.value = lang
    speak(lang)
  }
  change(new URLSearchParams(location.search).get('lang') === 'en' ? 'en' : 'hi')
  select.addEventListener('change', () => {
    change(select.value as Lang)
    const address = new URL(location.href)
    address.searchParams.set('lang', select.value)
    history.replaceState(history.state, '', address)
  })
}
