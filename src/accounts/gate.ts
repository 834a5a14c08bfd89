// Lets the game's scripts into their page, where they run as if they had always stood there. Whoever must sign in first
// needs none of them, so as long as `arrival` asks who comes, the gate looks again one way to the site and back later.
// The browser has the gate itself at hand by then: it also opens where that way leads nowhere.

const game = document.querySelector('template.game')
const { session } = document.documentElement.dataset
if (session === 'asked')
  document.write(`<script src="/gate.js?${Date.now()}"></script>`, document.currentScript?.outerHTML ?? '')
else if (game && session !== 'none') {
  game.remove()
  document.write(game.innerHTML)
}
