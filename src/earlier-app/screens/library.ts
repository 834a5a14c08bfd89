/*
 * Draws the formula book: two selects and a search field above a list of matching topics. The
 * choices come from shelf, shelfChapter and query in app.view, which both exported functions read
 * and neither changes. library calls entries for the first list, and since the list sits in an
 * element of its own, it can be replaced by a new call of entries while the search field keeps its
 * cursor.
 */
import type { BankTopic } from '../../common/bank'
import { type App, gradesOf } from '../app-state'
import { chapterAt } from '../chapters'
import { btn, esc, maths, name } from '../drawing'
import { gradeName, words } from '../words'

/**
 * Both sides are compared as text, so the number 3 matches a stored "3". The empty string stands
 * for all chapters and matches an empty choice.
 */
const option = (value: number | string, label: string, chosen: number | string) =>
  `<option value="${value}"${String(value) === String(chosen) ? ' selected' : ''}>${esc(label)}</option>`

export function library(app: App): string {
  const { shelf, shelfChapter, query } = app.view
  const find = words('सूत्र या विषय खोजें', 'Search formulas or topics')
  // The values count from 1, as in the chapter addresses: the chapter at index 2 gets the value 3
  // and a label that starts with "3.".
  const chapters = app.books[shelf].chapters.map((chapter, place) =>
    option(place + 1, `${place + 1}. ${chapter.name}`, shelfChapter),
  )
  return `<h1>${words('सूत्र-पुस्तिका', 'Formula book')}</h1>
<p>${words('अपनी कक्षा का नियम खोजें और उसका अभ्यास करें।', 'Find a formula or rule from your class and practise it.')}</p>
<div class="card fields">
<div class="field">
<label for="shelf">${words('कक्षा', 'Class')}</label>
<select id="shelf" form="afresh">${gradesOf(app)
    .map(grade => option(grade, gradeName(grade), shelf))
    .join('')}</select>
</div>
<div class="field">
<label for="shelf-chapter">${words('पाठ', 'Chapter')}</label>
<select id="shelf-chapter" form="afresh">${option('', words('सभी पाठ', 'All chapters'), shelfChapter)}${chapters.join('')}</select>
</div>
<div class="field wide">
<label for="query">${find}</label>
<input id="query" type="search" autocomplete="off" placeholder="${find}…" value="${esc(query)}">
</div>
</div>
<div id="entries">${entries(app)}</div>`
}

/** What a search looks through, in small letters. */
const searched = ({ name, rule, tip, formulas = [] }: BankTopic) =>
  [name, rule, tip, ...formulas.flatMap(({ label, formula, example }) => [label, formula, example])]
    .join(' ')
    .toLowerCase()

export function entries({ classes, books, rounds, view }: App): string {
  const { shelf, shelfChapter, query } = view
  const chapter = chapterAt(books[shelf], shelfChapter)
  // The awards and not the best stars, because these keep the stars of a single formula apart from
  // those of its topic.
  const { awards } = rounds.stats()
  // An empty query is part of any text, so it lets all topics of the chapter through. Spaces
  // around the query are dropped, but the rest must occur as one piece: two words typed in another
  // order than in the topic find nothing.
  const found = classes[shelf].topics
    .filter(({ id }) => !chapter || chapter.topics.includes(id))
    .filter(topic => searched(topic).includes(query.trim().toLowerCase()))
  if (!found.length)
    return `<p class="card">${words('इस खोज में कोई सूत्र नहीं मिला। दूसरा शब्द आज़माएँ।', 'No matching formulas. Try another search.')}</p>`
  return found
    .map(
      topic => `<details class="card">
<summary><h2>${name(topic.name)}</h2>${maths(topic.rule)}</summary>
<p>${maths(topic.tip)}</p>
${globalThis.formulaTable(topic, esc, shelf, awards)}
${btn(`learn/${shelf}/${encodeURIComponent(topic.id)}`, words('उदाहरण और अभ्यास', 'Examples and practice'), 'plain')}
</details>`,
    )
    .join('')
}
