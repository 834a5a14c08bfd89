/*
 * Connects the practice papers' own skills to the class as topics, as written work and as figures.
 * Each skill's `ask` is the single source of its questions: topics call it with the random draws
 * they are given, and written work calls it with draws made from a number. The ids built from the
 * slugs tie these together, so the paper lists, the topics and the figures must all use the same
 * helper. Topics are added by one function, while written work and figures wait for a later call
 * that supplies the chapter numbers.
 */
import type { QuestionFigureMaker } from '../../../classes/kit/drawings/reading'
import type { Topic } from '../../../classes/kit/topic'
import type { ActivityPair } from '../../../common/activity'
import { draws, type Level, rankOf, scatter } from '../../../common/random'
import { both, say } from '../../../common/text'
import { addToClass4 } from '../bank'
import { addWritten } from '../written'
import { gardenDiagram, model1, model2 } from './model-papers'
import { olympiad, tileDiagram } from './olympiad'
import type { PaperSkill } from './skill'

/** The skills that only the practice papers ask for. */
const skills = { model1, model2, olympiad }

type Paper = keyof typeof skills

/**
 * The slug "garden" becomes "rv4-paper-garden". Slugs must differ across all the papers, since the
 * paper's name is not part of the id.
 */
const idOf = (slug: string) => `rv4-paper-${slug}`
const idsOf = (skills: readonly PaperSkill[]) => skills.map(({ slug }) => idOf(slug))

/**
 * `ask` is taken off its skill and called bare, here and in the written work, so an implementation
 * cannot rely on `this`.
 */
const topicOf = ({ slug, name, rule, ask }: PaperSkill): Topic => ({
  id: idOf(slug),
  name,
  rule,
  tip: [
    'दी हुई मात्राएँ लिखें और हर चरण में उनका उपयोग दिखाएँ।',
    'List the given quantities and show how each step uses them.',
  ],
  syllabusOnly: true,
  setsOwnRanges: true,
  // Examples are asked for at no level: they may be as hard as the hardest question.
  make: (r, level = 'normal') => ask(r, level === 'unrestricted' ? 3 : rankOf(level, 0)),
})

export function addPaperSkills(): void {
  addToClass4(Object.values(skills).flat().map(topicOf))
}

/** Each paper's topics, and the written work that it borrows. */
export const practicePapers = Object.freeze({
  model1: [
    ...idsOf(model1),
    'g4-place',
    'rv4-roman-read',
    'g4-large-total',
    'g4-remainder',
    'rv4-factors-list',
    'g4-fraction-picture',
    'rv4-decimal-place',
    'g4-duration',
    'g4-symmetry',
    'g4-data',
    'g4-perimeter',
  ],
  model2: [
    ...idsOf(model2),
    'c4-expanded',
    'rv4-roman-write',
    'g4-split-product',
    'rv4-common-multiple',
    'c4-equivalent',
    'rv4-decimal-add',
    'g4-clock24',
    'g4-weight',
    'g4-liquid',
    'g4-series',
    'g4-data',
  ],
  olympiad: idsOf(olympiad),
  writtenIds: {
    model1: [
      'j4-thousand-expanded',
      'rv4-written-roman-pages',
      'j4-sharing-remainder',
      'rv4-written-factors-arrange',
      'j4-fraction-strip',
      'rv4-written-decimal-grid',
      'j4-mirror-design',
      'j4-time-interval',
      'j4-bar-chart',
    ],
    model2: [
      'rv4-written-roman-order',
      'rv4-written-common-multiples',
      'rv4-written-decimal-sum',
      'j4-mass-repacking',
      'j4-circle-construction',
      'j4-matchstick-pattern',
      'j4-wildlife-table',
      'j4-time-interval',
      'j4-mixed-length',
    ],
    olympiad: [],
  },
  registerWritten,
})

/**
 * The keys must equal the slugs of skills. They are plain strings to the compiler, so a renamed
 * slug would leave its figure under the old id without an error.
 */
const diagrams: Readonly<Record<string, QuestionFigureMaker>> = {
  garden: gardenDiagram,
  'tile-border': tileDiagram,
}

/** Adds the figures and the written work of the papers, once their chapters have their places in the class. */
function registerWritten(chapters: Readonly<Record<Paper, number>>): void {
  for (const [slug, diagram] of Object.entries(diagrams)) {
    const id = idOf(slug)
    // Without the global figure registry both calls are skipped, and the written work below is
    // still added.
    globalThis.MathFigures?.registerQuestion([id], diagram)
    globalThis.MathFigures?.register(`${id}-written`, (_n, _level, pair) => {
      // The diagrams find their numbers by matching English sentences, so the English question is
      // passed on whichever language is shown.
      const { question } = (pair as ActivityPair).en
      return diagram(question, { topicId: id, q: question })
    })
  }
  for (const paper of Object.keys(skills) as Paper[])
    for (const { slug, type, ask } of skills[paper])
      addWritten([`${idOf(slug)}-written`, type, chapters[paper], 512], (n, level) => writtenOut(ask, n, level))
}

function writtenOut(ask: PaperSkill['ask'], n: number, level: Level) {
  // The answer options of the exercise are dropped: written work needs only the question and the
  // explanation, which becomes the solution.
  const { q, why } = ask(draws(scatter(n)), rankOf(level, 0))
  return {
    question: both(lang => say(q, lang) + (lang === 'hi' ? ' अपनी विधि भी लिखिए।' : ' Show your working.')),
    solution: both(lang => say(why, lang)),
  }
}
