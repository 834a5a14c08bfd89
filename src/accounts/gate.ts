// Lets the game's scripts into their page, where they run as if they had always stood there. Whoever must sign in first
// needs none of them, so while `arrival` still asks who comes, the gate looks again one way to the site and back later. By
// then the browser has the gate itself at hand: it opens also when that way fails.

/** How often it looks again, at most. */
const most = 3

const game = document.querySelector('template.game')
const { session } = document.documentElement.dataset
const looks = document.querySelectorAll('script[src^="/gate.js"]').length
if (session === 'asked' && looks < most)
  document.write(`<script src="/gate.js?${looks}"></script>`, document.currentScript?.outerHTML ?? '')
else if (game && session !== 'none') {
  game.remove()
  document.write(game.innerHTML)
}
