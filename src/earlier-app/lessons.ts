/*
 * Draws a topic's formula table and the pages that lead from a class through its chapters to a
 * topic, all as markup strings. The book lists topics by id and the bank holds them, so
 * `chapterBrowser` joins the two for one class and returns two page functions that share the
 * result. A chapter page that cannot be found falls back to the class page. Both entry points are
 * published as globals on load.
 */
import type { Book, Chapter } from '../catalogue/book'
import type { BankClass, BankTopic } from '../common/bank'
import { counted, heading } from '../common/text'
import { chapterAt, extraPractice } from './chapters'
import type * as drawing from './drawing'
import { headingText, maths, name } from './drawing'
import { formulaKey, type StarSummary, topicKey } from './rounds'
import { gradeName, words } from './words'

// The formulas of a topic, and the way from a class through its chapters to a topic.

type Escape = (text: unknown) => string

/** What the app lends for drawing, and the stars that were earned. */
type Helpers = Pick<typeof drawing, 'esc' | 'ic' | 'back' | 'btn' | 'planet' | 'theme' | 'starset'> &
  Pick<StarSummary, 'best'>

export type FormulaTable = typeof formulaTable
export type ChapterBrowser = typeof chapterBrowser

const exercises = ({ length }: readonly unknown[]) => words(`${length} अभ्यास`, counted(length, 'exercise', 'exercises'))

/**
 * A formula is known by its place, both in the `drill` address and in the key of its award, so
 * reordering a topic's formulas would move earned marks to others. A topic without formulas gives
 * an empty string.
 */
function formulaTable(topic: BankTopic, esc: Escape, grade: number, awards: StarSummary['awards']): string {
  if (!topic.formulas?.length) return ''
  const entries = topic.formulas.map(({ label, formula, example }, index) => {
    // An `aria-label` holds only text, so it takes the plain heading and not the markup of
    // `maths`.
    const said = headingText(label)
    const practice = `<a class="plain" href="#drill/${grade}/${encodeURIComponent(topic.id)}/${index}" aria-label="${esc(words(`${said} का अभ्यास`, `${said} practice`))}">${words('इस सूत्र का अभ्यास →', 'Practise this formula →')}</a>`
    const isLearned = (awards.get(formulaKey(grade, topic.id, index)) ?? 0) > 0
    return `<div>
<dt>${maths(heading(label))}</dt>
<dd>
<strong>${maths(formula)}</strong>
${example ? `<p>${maths(example)}</p>` : ''}
${topic.makeForFormula ? practice : ''}
${isLearned ? `<span class="learned">${words('★ सीखा गया', '★ Completed')}</span>` : ''}
</dd>
</div>`
  })
  return `<section class="card formulas">
<h2>${words('इस अभ्यास के सूत्र', 'Formulas in this exercise')}</h2>
<dl>${entries.join('')}</dl>
</section>`
}

function chapterBrowser(grade: number, { topics }: BankClass, helpers: Helpers) {
  const { esc, ic, back, btn, planet, theme, starset, best } = helpers
  // A class without a book gets an empty one, and all its topics then count as extra.
  const book: Book = globalThis.NCERT_BOOKS?.[grade] ?? { book: '', bookEn: '', chapters: [] }
  const { chapters } = book
  // A topic in two chapters counts once: chapters with a, b and b, c cover three, and a class that
  // also has d keeps d as extra.
  const covered = new Set(chapters.flatMap(chapter => chapter.topics))
  const extra = topics.filter(({ id }) => !covered.has(id))
  const starsOf = (id: string) => best.get(topicKey(grade, id)) ?? 0

  // Addresses count chapters from 1, as `chapterAt` reads them: place 0 links to `chapter/7/1` in
  // class 7. One star is enough for a topic to count as completed.
  function chapterCard({ name, topics: ids }: Chapter, place: number) {
    const learned = ids.filter(id => starsOf(id) > 0).length
    return `<a class="card" href="#chapter/${grade}/${place + 1}">
<span class="kicker">${words(`पाठ ${place + 1}`, `Chapter ${place + 1}`)}</span>
<strong>${esc(name)}</strong>
<span class="foot">${exercises(ids)}${learned ? words(` · ${learned} सीखे`, ` · ${learned} completed`) : ''}${ic('arrow')}</span>
</a>`
  }

  function gradePage(): string {
    const sources = (book.sources ?? []).map(
      (address, place) =>
        `<li><a class="plain" href="${esc(address)}">${words(`स्रोत ${place + 1}`, `Source ${place + 1}`)}${ic('arrow')}</a></li>`,
    )
    return `${back('home', words('सभी कक्षाएँ', 'All classes'))}
<header class="card themed call" ${theme(grade)}>
${planet(grade)}
<h1>${gradeName(grade)}</h1>
<p>${esc(book.book)} · ${words(`${chapters.length} पाठ · ${covered.size} पाठ से जुड़े अभ्यास`, `${chapters.length} chapters · ${covered.size} chapter exercises`)}</p>
${btn(`library/${grade}`, words('कक्षा के सूत्र', 'Class formulas'), 'outline', 'library')}
</header>
<section class="card call">
${ic('pairs', 'large')}
<h2>${words('सूत्रों की जोड़ी', 'Match the formulas')}</h2>
<p>${words('तीन विषयों को उनके सही नियम से मिलाएँ।', 'Match three topics to their rules.')}</p>
${btn(`pairs/${grade}`, words('जोड़ी खेलें', 'Play matching'), 'outline', 'pairs')}
</section>
<section>
<h2>${words('अपनी किताब से पाठ चुनें', 'Choose a textbook chapter')}</h2>
<p>${words('पाठ खोलें, उसका नियम समझें और सवाल खेलें।', 'Open a chapter to explore its rules and try the questions.')}</p>
<div class="grid" ${theme(grade)}>${chapters.map(chapterCard).join('')}</div>
${extra.length ? btn(`chapter/${grade}/extra`, `${extraPractice()} (${extra.length})`, 'plain') : ''}
</section>
<details class="card">
<summary>${words('पाठ-सूची का स्रोत', 'Textbook sources')}</summary>
<p>${esc(book.book)}</p>
<ul>${sources.join('')}</ul>
</details>`
  }

  // The key travels in the address so that the topic can lead back to the chapter it was opened
  // from, even if several list it.
  const topicCard = (key: string) => (topic: BankTopic) =>
    `<a class="card" href="#learn/${grade}/${encodeURIComponent(topic.id)}/${key}">
<strong>${name(topic.name)}</strong>
${maths(topic.rule)}
<span class="foot">${starset(starsOf(topic.id))}<span class="go">${words('सीखें', 'Learn')}${ic('arrow')}</span></span>
</a>`

  // The key is a plain number or `extra`. For "0", "07", a number past the last chapter, or
  // `extra` with nothing in it, the class page is drawn instead.
  function chapterPage(key: string): string {
    const chapter = chapterAt(book, key)
    const isExtra = key === 'extra' && extra.length > 0
    if (!chapter && !isExtra) return gradePage()
    // Keeps the chapter's order and drops ids that the bank lacks, so the count in the header
    // matches the cards.
    const shown = chapter ? chapter.topics.flatMap(id => topics.find(topic => topic.id === id) ?? []) : extra
    // Of 14 chapters, "13" leads on to 14, while "14" and the extra practice have no next link.
    const next = chapter && Number(key) < chapters.length && `chapter/${grade}/${Number(key) + 1}`
    return `${back(`grade/${grade}`, words(`कक्षा ${grade} के सभी पाठ`, `All chapters in Class ${grade}`))}
<header class="card themed" ${theme(grade)}>
<p class="kicker">${gradeName(grade)}${chapter ? words(` · पाठ ${key}`, ` · Chapter ${key}`) : ''}</p>
<h1>${esc(chapter?.name ?? extraPractice())}</h1>
<p>${exercises(shown)} · ${words('नियम, उदाहरण और पाँच सवाल', 'rules, worked examples and five-question missions')}</p>
</header>
<div class="grid" ${theme(grade)}>${shown.map(topicCard(key)).join('')}</div>
${next ? `<div class="next-chapter">${btn(next, words('अगला पाठ', 'Next chapter'), 'outline')}</div>` : ''}`
  }

  return { gradePage, chapterPage }
}

// The app checks for `chapterBrowser` when it starts, so this must have run by then.
globalThis.formulaTable = formulaTable
globalThis.chapterBrowser = chapterBrowser
