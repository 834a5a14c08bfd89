/*
 * Sums up the device's rounds as three figures and a row for each class. All of it comes from one
 * call of stats(), so the figures and rows agree with each other. The stars are added up from the
 * awards, where a topic's mission and its formulas count separately: 2 stars for the mission and 3
 * for one formula make 5, while the topic is learned once.
 */
import { type App, gradesOf } from '../app-state'
import { btn, theme } from '../drawing'
import { pairsTopic } from '../rounds'
import { gradeName, words } from '../words'
import { learnedTopics } from './home'

export function progress(app: App): string {
  const { history, best, total } = app.rounds.stats()
  const learned = [...best].filter(([key, stars]) => stars > 0 && !key.endsWith(`/${pairsTopic}`)).length
  // The newest round, or undefined on a device without rounds; the button then leads home.
  const [last] = history
  const figures = [
    [total, words('कुल सितारे', 'Total stars')],
    [learned, words('सीखे गए विषय', 'Topics learned')],
    [history.length, words('पूरे किए गए मिशन', 'Missions completed')],
  ]
  const rows = gradesOf(app).map(grade => {
    const [done, all] = [learnedTopics(app, grade, best), app.classes[grade].topics.length]
    return `<a class="card row" href="#grade/${grade}" ${theme(grade)}>
<strong>${gradeName(grade)}</strong>
<span>${words(`${done} / ${all} विषय`, `${done} / ${all} topics`)}</span>
<progress max="${all}" value="${done}" aria-hidden="true"></progress>
</a>`
  })
  return `<header>
<h1>${words('मेरी प्रगति', 'My progress')}</h1>
<p>${words('हर विषय में आपका सबसे अच्छा सितारा स्कोर यहाँ जुड़ता है।', 'See the stars you have earned on each topic and formula.')}</p>
${last ? btn(`grade/${last.g}`, words(`कक्षा ${last.g} में लौटें`, `Return to Class ${last.g}`)) : btn('home', words('कक्षा चुनें', 'Choose a class'))}
</header>
<dl class="card figures">${figures.map(([count, label]) => `<div><dt>${label}</dt><dd>${count}</dd></div>`).join('')}</dl>
<h2>${words('कक्षा के अनुसार', 'By class')}</h2>
<div class="grid">${rows.join('')}</div>`
}
