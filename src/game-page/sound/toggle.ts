/*
 * Redraws the sound button from the state it is given and keeps none itself, so the caller must
 * draw again after each change.
 */
import { pageLang } from '../../common/dom'
import { type Pair, say } from '../../common/text'

const name: Pair = ['गेम की आवाज़', 'Game sound']
const whenOn: Pair = ['आवाज़ बंद करें', 'Mute sound']
const whenOff: Pair = ['आवाज़ चालू करें', 'Turn sound on']

const speaker = 'M4 9.5v5h3.5L12 18.5V5.5L7.5 9.5Z'
const waves = 'M15.5 9a4.2 4.2 0 0 1 0 6M18 6.5a7.8 7.8 0 0 1 0 11'
const cross = 'M16 9.5l5 5m0-5-5 5'

/** Shows the button and what it says of the sound. */
export function drawToggle(button: HTMLElement, on: boolean) {
  const lang = pageLang()
  button.hidden = false
  // The label is the same in both states and `aria-pressed` carries the difference; the title
  // instead names what a click will do.
  button.setAttribute('aria-label', say(name, lang))
  button.setAttribute('aria-pressed', String(on))
  button.title = say(on ? whenOn : whenOff, lang)
  button.innerHTML = `<svg viewBox="0 0 24 24" width="24" height="24" fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true"><path d="${speaker}${on ? waves : cross}"/></svg>`
}
