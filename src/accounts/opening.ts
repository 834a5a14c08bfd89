import { h } from '../common/dom'
import { incomplete, loadAgain, lostScripts, ownScripts } from '../common/incomplete'
import { addressLanguage, speakAtOnce } from './language'
import { mark } from './status'

// Runs before an account page is drawn. On a slow line the page's other scripts come seconds later, or never.

speakAtOnce(addressLanguage, '.language')

const lost = lostScripts()
addEventListener('DOMContentLoaded', () => {
  const missing = lost()
  const [last = ''] = ownScripts().slice(-1)
  const line = document.querySelector<HTMLElement>('main .status')
  if (!line || !missing.includes(last)) return // without the others it does
  mark(line, 'error')
  line.replaceChildren(h('span', {}, incomplete), ' ', loadAgain(missing))
})

/** Some browsers say that cookies are on, and yet refuse them like all that a device keeps. */
function areCookiesRefused() {
  try {
    return !navigator.cookieEnabled || localStorage === undefined
  } catch {
    return true
  }
}

/** Without them the service forgets at once who signed in. */
function askForCookies() {
  const text = h('p', { className: 'status' }, [
    'प्रवेश करने के लिए ब्राउज़र में इस साइट की कुकीज़ चालू करें।',
    'To sign in, allow cookies for this site in your browser.',
  ])
  mark(text, 'error')
  document.querySelector('main')?.prepend(h('div', {}, text))
}
if (areCookiesRefused()) addEventListener('DOMContentLoaded', askForCookies)
