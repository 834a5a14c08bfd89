import { pageLang } from '../common/dom'
import { incomplete, loadAgain, loading, lostScripts, whileLoading } from '../common/incomplete'
import { say } from '../common/text'

// Runs before anything else of the app: begins its bank, and leads to the language that the learner chose.

const setting = 'nimbrel:language'

function storedLanguage() {
  try {
    return localStorage.getItem(setting)
  } catch {
    return null
  }
}

function storeLanguage(lang: string) {
  try {
    localStorage.setItem(setting, lang)
  } catch {
    // The page that is open then tells the language.
  }
}

/** The Hindi page is the one that opens for whoever names none. */
const isFront = (path: string) => /\/(index\.html)?$/.test(path)

/** Opens the page of the other language on the same screen. */
function switchLanguage(link: HTMLAnchorElement) {
  const fromEnglish = pageLang() === 'en'
  storeLanguage(fromEnglish ? 'hi' : 'en')
  dispatchEvent(new Event('nimbrel-language-switch'))
  const target = new URL(link.href)
  if (fromEnglish && isFront(target.pathname)) target.searchParams.set('lang', 'hi')
  const go = () => location.assign(target.pathname + target.search + location.hash)
  if (globalThis.NimbrelSound) globalThis.NimbrelSound.navigate(go)
  else go()
}

function start() {
  const { pathname, search, hash } = location
  const prefersEnglish = storedLanguage() === 'en' && !search.includes('lang=hi')
  if (pageLang() === 'hi' && prefersEnglish && isFront(pathname)) {
    location.replace(`english.html${search}${hash}`)
    return
  }
  storeLanguage(pageLang())
  document.addEventListener('click', event => {
    const link = (event.target as Element).closest<HTMLAnchorElement>('#language-switch')
    if (!link) return
    event.preventDefault()
    switchLanguage(link)
  })
}

globalThis.MATH_CLASSES = Object.create(null)

const lost = lostScripts()
/** Where the app will stand; until then the page has nothing but its name. */
const place = () => document.getElementById('main')
whileLoading(() => place()?.append(say(loading, pageLang())))
addEventListener('DOMContentLoaded', () => {
  if (document.querySelector('#nav a')) return // the app is there
  const line = place()
  if (line?.textContent === say(loading, pageLang())) line.textContent = ''
  line?.append(line.textContent ? '' : say(incomplete, pageLang()), ' ', loadAgain(lost()))
})

start()
