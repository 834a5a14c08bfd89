/*
 * Draws the matching game as two columns of buttons, topics on the left and rules on the right.
 * The game lives in app.view.pair, and drawing it begins one when there is none for this class.
 * The buttons carry a side and a topic id, and both tiles of a pair have the same id, which is how
 * matched can mark them together.
 */
import type { BankTopic } from '../../common/bank'
import type { App } from '../app-state'
import { back, esc, ic, maths, name } from '../drawing'
import { isComplete, makePairs, type PairGame, type Side } from '../pairs'
import { gradeName, words } from '../words'

/** The matching game of a class; the one that was begun goes on. */
export function pairs({ classes, view }: App, grade: number): string {
  const game = view.pair?.g === grade ? view.pair : makePairs(grade, classes[grade].topics)
  // Stored while drawing, so the next drawing finds the same game. Otherwise each tap would lead
  // to newly made pairs.
  view.pair = game
  const { matched, msg, left, selected } = game
  // With a tile still selected, the message loses the "news" class.
  const isNews = !selected.left && !selected.right
  const results = `<button type="button" class="button big" data-action="pair-result">${words('परिणाम देखें', 'See results')}${ic('arrow')}</button>`
  return `${back(`grade/${grade}`, gradeName(grade))}
<p class="kicker">${ic('pairs')}${gradeName(grade)}${words(' · जोड़ी खेल', ' · Matching game')}</p>
<h1>${words('सूत्रों की जोड़ी', 'Match the formulas')}</h1>
<p>${words('एक विषय चुनें और उसके सही नियम पर टैप करें।', 'Choose a topic, then tap its matching rule.')}</p>
<div class="columns">
${column(game, 'left', words('विषय', 'Topic'), topic => name(topic.name))}
${column(game, 'right', words('नियम', 'Rule'), topic => maths(topic.rule))}
</div>
<p><strong>${words(`${matched.length} / ${left.length} जोड़ियाँ`, `${matched.length} / ${left.length} pairs`)}</strong></p>
<p class="status${isNews ? ' news' : ''}">${esc(msg)}</p>
${isComplete(game) ? results : ''}`
}

function column(game: PairGame, side: Side, title: string, text: (topic: BankTopic) => string) {
  const tiles = game[side].map(topic => {
    const isMatched = game.matched.includes(topic.id)
    // The choice is looked up by side, so choosing a topic does not also press the rule with the
    // same id and give the pair away.
    const isChosen = game.selected[side] === topic.id
    return `<button type="button" class="outline" data-side="${side}" data-id="${esc(topic.id)}" aria-pressed="${isChosen}"${isMatched ? ' disabled' : ''}>${isMatched ? '<span class="tick">✓ </span>' : ''}${text(topic)}</button>`
  })
  return `<div><h2>${title}</h2>${tiles.join('')}</div>`
}
