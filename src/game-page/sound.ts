import { announceClicks } from './sound/clicks'
import { createPlayer } from './sound/player'
import { drawToggle } from './sound/toggle'

// The sounds of the pages: cues on request, a sound for every click, and the button that turns them off.

const setting = 'nimbrel:sound'
/** How long a page change waits for the sound of its click, in milliseconds. */
const clickTime = 75

let on = storedSetting()
const player = createPlayer(() => on)
const toggle = document.getElementById('sound-toggle')

function turn(next: boolean) {
  on = next
  if (!on) player.stop()
  if (toggle) drawToggle(toggle, on)
}

function navigate(callback: () => void) {
  if (on) setTimeout(callback, clickTime)
  else callback()
}

function storedSetting() {
  try {
    return localStorage.getItem(setting) !== 'off'
  } catch {
    return true
  }
}

function storeSetting() {
  try {
    localStorage.setItem(setting, on ? 'on' : 'off')
  } catch {
    // The choice then lasts as long as the page.
  }
}

turn(on)
toggle?.addEventListener('click', () => {
  turn(!on)
  storeSetting()
  player.play('tap')
})
announceClicks({ play: player.play, navigate, isOn: () => on })
addEventListener('storage', ({ key, newValue }) => {
  if (key === setting || key === null) turn(newValue !== 'off')
})
document.addEventListener('visibilitychange', () => {
  if (document.hidden) player.stop()
})
addEventListener('pagehide', player.stop)
// Browsers let sound start only inside a gesture.
for (const gesture of ['pointerdown', 'keydown']) addEventListener(gesture, player.wake, true)
if (on) addEventListener('DOMContentLoaded', player.prepare) // after what the page needs first

globalThis.NimbrelSound = Object.freeze({ play: player.play, navigate })
