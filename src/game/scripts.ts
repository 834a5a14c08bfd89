import type { Lang } from '../common/text'

// The scripts of each page. They run in this order, the later ones after all others. Each name is an entry file of src/,
// without its ending, and the site publishes it under the last part: 'engine/vondra-content' becomes vondra-content.js.
// The earlier app keeps its folders.

/** The scripts that a page waits for before it is drawn. */
export const firstScripts: readonly string[] = ['accounts/arrival', 'accounts/opening', 'earlier-app/init']

/** A page waits for it, too. The page's other scripts stand in a template until it has run. */
export const gate = 'accounts/gate'

const workedExamples: readonly string[] = [
  'examples/vondra-formula-12-core',
  'examples/vondra-formula-examples',
  'examples/vondra-formula-examples-10-11',
  'examples/vondra-examples',
]
const writtenWork: readonly string[] = [
  'activities/coverage-models',
  'activities/coverage-junior',
  'activities/coverage-middle',
  'activities/coverage-senior',
]
const figuresOfWrittenWork: readonly string[] = [
  'figures/figures-junior',
  'figures/figures-middle',
  'figures/figures-senior',
]

/**
 * Nobody needs them before the form is ready, so a page fetches them then, in this order. Once the last has come, papers
 * can be made: their questions are there.
 */
export const laterScripts: readonly string[] = [
  ...workedExamples,
  'papers/vondra-pdf',
  ...figuresOfWrittenWork,
  ...writtenWork,
  'papers/vondra-tests',
]

const gameScripts: readonly string[] = [
  'accounts/arrival',
  gate,
  'classes/vondra-banks',
  'catalogue/vondra-books',
  'classes/vondra-additions',
  'catalogue/vondra-syllabuses',
  'editions/vondra-brisca',
  ...workedExamples,
  'catalogue/cbse-geometry',
  'catalogue/chapter-subjects',
  'engine/close-symbolic-options',
  'engine/close-options',
  'engine/vondra-content',
  'formulas/formulas',
  'game-page/sound',
  'papers/vondra-pdf',
  'figures/math-figures',
  'figures/figures-game',
  ...figuresOfWrittenWork,
  'engine/question-formats',
  'activities/math-activities',
  ...writtenWork,
  'editions/rostiv-grade4',
  'activities/written-practice',
  'papers/vondra-tests',
  'accounts/school-game',
  'game-page/vondra',
]

/** What a page loads only when someone makes a PDF: scripts of ours, then what the build brings. */
export const pdfScripts = ['papers/vondra-pdf-worker'] as const
export const pdfAssets = ['pdf-generator.js', 'vondra-pdf-fonts.js'] as const

/** Both languages of the practice app that came before share their source; the English scripts are copies of their own. */
const earlierScripts = (copy: '' | 'en/'): readonly string[] => [
  'earlier-app/init',
  'earlier-app/curriculum',
  'formulas/formulas',
  `earlier-app/${copy}content/junior`,
  `earlier-app/${copy}content/middle`,
  `earlier-app/${copy}content/senior`,
  `earlier-app/${copy}content/middle-extra`,
  `earlier-app/${copy}lessons`,
  'game-page/sound',
  `earlier-app/${copy}app`,
]

export type Page = {
  /** The page's file in the finished site; the server answers it without ".html" too. */
  file: string
  /** The page's structure, seen from src/game/; pages of two languages share one. */
  template: string
  lang: Lang
  /** It changes its language in place. */
  bothLanguages?: true
  scripts: readonly string[]
  /** The page doesn't stand at the site's root, so it names its files from there. */
  anywhere?: true
}

const earlierPage = (file: string, lang: Lang, copy: '' | 'en/'): Page => ({
  file: `earlier-app/${file}`,
  template: '../earlier-app/page.html',
  lang,
  scripts: earlierScripts(copy),
  anywhere: true,
})

const accountPage = (name: string, ...scripts: string[]): Page => ({
  file: `${name}.html`,
  template: `${name}.html`,
  lang: 'hi',
  bothLanguages: true,
  scripts: ['accounts/opening', ...scripts],
})

export const pages: readonly Page[] = [
  { file: 'index.html', template: 'game.html', lang: 'hi', bothLanguages: true, scripts: gameScripts },
  { file: 'english.html', template: 'game.html', lang: 'en', bothLanguages: true, scripts: gameScripts },
  { file: 'download.html', template: 'download.html', lang: 'hi', scripts: ['game-page/sound', 'game-page/download'] },
  {
    file: 'download-en.html',
    template: 'download.html',
    lang: 'en',
    scripts: ['game-page/sound', 'game-page/download'],
  },
  accountPage('school', 'accounts/school'),
  accountPage('student', 'formulas/formulas', 'accounts/presence', 'accounts/student'),
  accountPage('students', 'formulas/formulas', 'accounts/presence', 'accounts/students'),
  accountPage('results', 'formulas/formulas', 'papers/results-pdf', 'accounts/presence', 'accounts/results'),
  accountPage('owner', 'accounts/presence', 'accounts/owner'),
  earlierPage('index.html', 'hi', ''),
  earlierPage('english.html', 'en', 'en/'),
  { file: 'offline.html', template: 'offline.html', lang: 'hi', scripts: [], anywhere: true },
  { file: 'not-found.html', template: 'not-found.html', lang: 'hi', scripts: [], anywhere: true },
]
