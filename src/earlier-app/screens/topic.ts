/*
 * Draws the page that explains a topic before its mission is played. The optional key from the
 * address decides, through topicParent, where the back link leads, and is handed on in the
 * mission's address so that play can find the same parent.
 */
import type { BankTopic } from '../../common/bank'
import type { App } from '../app-state'
import { topicParent } from '../chapters'
import { back, btn, esc, ic, line, maths, name } from '../drawing'
import { ordinary } from '../quiz'
import { gradeName, words } from '../words'

/** A topic with its rule, its formulas and an example, a new one each time. */
export function learn(app: App, grade: number, topic: BankTopic, key?: string): string {
  const { route, label } = topicParent(grade, topic.id, key)
  // Made at each drawing and not stored, so drawing the page again changes the example.
  const example = topic.make(ordinary)
  // A missing key is dropped together with its slash: "play/7/area" without one, "play/7/area/3"
  // with the key 3.
  const mission = ['play', grade, encodeURIComponent(topic.id), key].filter(Boolean).join('/')
  return `${back(route, label)}
<p class="kicker">${ic('library')}${gradeName(grade)}${words(' · विषय मिशन', ' · Topic mission')}</p>
<h1>${name(topic.name)}</h1>
<section class="card rule">
<h2>${words('नियम समझें', 'Learn the rule')}</h2>
<p><strong>${maths(topic.rule)}</strong></p>
<p>${maths(topic.tip)}</p>
</section>
${globalThis.formulaTable(topic, esc, grade, app.rounds.stats().awards)}
<section class="card">
<p class="kicker">${words('एक हल किया हुआ उदाहरण', 'Worked example')}</p>
<h2>${line(example.q)}</h2>
<p>${maths(example.why)}</p>
<p><strong>${words('उत्तर', 'Answer')} · ${line(example.answer)}</strong></p>
</section>
${btn(mission, words('मिशन खेलें', 'Start mission'), 'button big', 'rocket')}
<p class="hint">${words('5 सवाल · अधिकतम 3 सितारे', '5 questions · up to 3 stars')}</p>`
}
