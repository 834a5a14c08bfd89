/*
 * Builds the start page: a welcome card, the filter buttons and a card for each class within the
 * chosen range. home reads the stars once and passes them down to gradeCard and learnedTopics, as
 * stats() goes through the stored rounds again at each call. Nothing here changes the state; the
 * buttons just carry their meaning in data attributes, and a new choice shows when the page is
 * drawn again from app.view.range.
 */
import { type App, gradesOf, type Range, ranges } from '../app-state'
import { ic, name, planet, theme } from '../drawing'
import { type StarSummary, topicKey } from '../rounds'
import { gradeName, words } from '../words'

/**
 * The type demands a label for each range, so a new range does not compile without one. The order
 * of the entries is the order of the buttons.
 */
const filterLabels: Record<Range, string> = {
  all: words('सभी', 'All'),
  junior: '1 – 5',
  middle: '6 – 8',
  senior: '9 – 12',
}

/** How many topics of a class have earned a star. */
export const learnedTopics = ({ classes }: App, grade: number, best: StarSummary['best']): number =>
  classes[grade].topics.filter(({ id }) => (best.get(topicKey(grade, id)) ?? 0) > 0).length

/**
 * Chapters are counted in the books and topics in the question bank, so the two numbers on a card
 * need not agree. A topic counts as learned from one star up, and the practice of a single formula
 * is enough, since stats() raises the topic's best with it too.
 */
function gradeCard(app: App, grade: number, best: StarSummary['best']) {
  const { title, topics } = app.classes[grade]
  const chapters = app.books[grade].chapters.length
  return `<a class="card grade" href="#grade/${grade}" ${theme(grade)}>
${planet(grade)}
<strong>${gradeName(grade)}</strong>
${ic('chev')}
<span class="title">${name(title)}</span>
<span class="foot">
<span>${ic('layers')}${words(`${chapters} पाठ`, `${chapters} chapters`)}</span>
<span title="${words('सीखे गए विषय', 'Topics learned')}">${ic('star')}${learnedTopics(app, grade, best)}/${topics.length}</span>
</span>
</a>`
}

export function home(app: App): string {
  const { range } = app.view
  const { best } = app.rounds.stats()
  // Both ends belong to the range, as the filter below compares with >= and <=.
  const [first, last] = ranges[range]
  const filters = Object.entries(filterLabels).map(
    ([value, label]) =>
      `<button type="button" class="outline" data-filter="${value}" aria-pressed="${value === range}">${label}</button>`,
  )
  const cards = gradesOf(app)
    .filter(grade => grade >= first && grade <= last)
    .map(grade => gradeCard(app, grade, best))
  return `<section class="card hero">
<img src="/nimbrel.svg" alt="" width="320" height="240">
<p class="kicker">${ic('rocket')}${words('कक्षा 1 से 12 तक', 'Classes 1 to 12')}</p>
<h1>${words('चलो, गणित खेलें!', "Let's play maths!")}</h1>
<p>${words('अपनी कक्षा चुनें और NCERT के हर पाठ के नियम व सूत्र खेलकर सीखें।', 'Choose your class and play through the rules and formulas in each NCERT chapter.')}</p>
<button type="button" class="button" data-action="choose">${words('कक्षा चुनें', 'Choose a class')}${ic('down')}</button>
<a class="plain" href="${words('/download.html', '/download-en.html')}">${words('ऐप डाउनलोड करें', 'Download the app')}${ic('down')}</a>
</section>
<section aria-labelledby="class-title">
<h2 id="class-title" tabindex="-1">${words('अपनी कक्षा चुनें', 'Choose your class')}</h2>
<p>${words('NCERT की किताब के क्रम में पढ़ें और अभ्यास करें।', 'Follow the chapters in your NCERT textbook.')}</p>
<div class="filters" role="group" aria-label="${words('कक्षाओं का समूह', 'Class group')}">${filters.join('')}</div>
<div class="grid">${cards.join('')}</div>
</section>`
}
