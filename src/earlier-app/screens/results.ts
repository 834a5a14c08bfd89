import type { App } from '../app-state'
import { back, btn, ic, line, maths, starset } from '../drawing'
import type { Miss, MissionResult } from '../quiz'
import { pairsTopic } from '../rounds'
import { gradeName, starCount, words } from '../words'

/** The results of the last round; undefined when it was not of this class. */
export function results({ view }: App, grade: number): string | undefined {
  const { result } = view
  // This also covers the case that there is no result yet. The route answers undefined with the
  // class page.
  if (result?.g !== grade) return undefined
  const { score, total, stars, mistakes, misses } = result
  const isPairs = result.topic === pairsTopic
  const reached = isPairs
    ? words('तीनों जोड़ियाँ मिल गईं', 'All three pairs matched')
    : words(`${score} / ${total} सही जवाब`, `${score} / ${total} correct`)
  const earned = isPairs
    ? words(`दोबारा कोशिशें · ${mistakes}`, `Missed attempts · ${mistakes}`)
    : words(`इस उड़ान में ${starCount(stars)} ${stars === 1 ? 'मिला' : 'मिले'}।`, `You earned ${starCount(stars)}.`)
  return `${back(`grade/${grade}`, gradeName(grade))}
<section class="card finish">
<p class="kicker">${ic('rocket')}${gradeName(grade)}</p>
<h1>${words('मिशन पूरा!', 'Mission complete!')}</h1>
${starset(stars)}
<p><strong>${reached}</strong></p>
<p>${earned}</p>
<div class="pair">${onward(result)}</div>
</section>
${misses.length ? `<section><h2>${words('इन सवालों को दोहराएँ', 'Review these questions')}</h2>${misses.map(review).join('')}</section>` : ''}`
}

/**
 * The matching game has to be handled first, since its topic has no page to link to. The practice
 * of a formula leads back to the topic, a mission to the place it was opened from or else to the
 * class.
 */
function onward({ g, topic, formulaIndex, parent }: MissionResult) {
  const id = encodeURIComponent(topic)
  const again = (route: string) => btn(route, words('फिर खेलें', 'Play again'), 'outline', 'rocket')
  if (topic === pairsTopic) return btn(`grade/${g}`, words('कक्षा में लौटें', 'Back to class')) + again(`pairs/${g}`)
  // Compared with undefined because 0 is the first formula.
  if (formulaIndex !== undefined)
    return (
      btn(`learn/${g}/${id}`, words('विषय के सभी सूत्र', 'All formulas in this topic')) +
      again(`drill/${g}/${id}/${formulaIndex}`)
    )
  return (
    btn(parent?.route ?? `grade/${g}`, words('पाठ के दूसरे अभ्यास', 'More chapter exercises')) + again(`play/${g}/${id}`)
  )
}

const review = ({ q, answer, why }: Miss) => `<details class="card">
<summary>${line(q)}</summary>
<p><strong>${words('उत्तर', 'Answer')} · ${line(answer)}</strong></p>
<p>${maths(why)}</p>
</details>`
