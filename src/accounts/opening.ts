import { h, speak } from '../common/dom'
import { addressLanguage } from './language'
import { mark } from './status'

// Runs before an account page is drawn. On a slow line the page's other scripts come seconds later, or never.

const speakOwn = () => {
  const lang = addressLanguage()
  speak(lang)
  ;(document.querySelector('.language') as HTMLSelectElement).value = lang
}
document.addEventListener('readystatechange', speakOwn, { once: true })

let lost: EventTarget | null
addEventListener('error', ({ target }) => (lost = target), true)
addEventListener('DOMContentLoaded', () => {
  const own = [...document.scripts].pop()
  const line = document.querySelector<HTMLElement>('main .status')
  if (!line || lost !== own) return // without the others it does
  const again = h('button', { className: 'plain', onclick: () => location.reload() }, ['फिर से लोड करें', 'Load again'])
  mark(line, 'error')
  line.replaceChildren(h('span', {}, ['पेज पूरा लोड नहीं हुआ।', 'This page did not load completely.']), ' ', again)
})
