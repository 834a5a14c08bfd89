import { h } from '../common/dom'

/** The browser's offer to put the site on the home screen. */
type InstallOffer = Event & { prompt(): Promise<unknown>; userChoice: Promise<unknown> }

navigator.serviceWorker?.register('/sw.js', { updateViaCache: 'none' }).catch(() => {})

addEventListener('beforeinstallprompt', event => {
  event.preventDefault()
  const offer = event as InstallOffer
  const slot = document.getElementById('install-slot')
  const button = h('button', { type: 'button', className: 'outline' }, [
    'इस ब्राउज़र से होम स्क्रीन पर जोड़ें',
    'Add to the home screen',
  ])
  const install = async () => {
    button.disabled = true
    try {
      await offer.prompt()
      await offer.userChoice
    } catch {
      // the browser may offer it again
    }
    slot?.replaceChildren()
  }
  button.addEventListener('click', install, { once: true })
  slot?.replaceChildren(button)
})
