import { speak } from '../common/dom'
import { addressLanguage } from './language'

// On a slow line an account page's other scripts come seconds after it: it speaks its visitor's language until then, too.
const speakOwn = () => {
  const lang = addressLanguage()
  speak(lang)
  ;(document.querySelector('.language') as HTMLSelectElement).value = lang
}
document.addEventListener('readystatechange', speakOwn, { once: true })
