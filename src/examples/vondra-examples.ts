/*
 * Offers worked examples like a given question through one frozen global object. The topic id
 * finds a concept, which builds examples from the canonical answer and question; fresh then drops
 * repeats and puts the rest into the wanted language.
 */
import { concepts as class1 } from '../classes/class-01/examples'
import { concepts as class2 } from '../classes/class-02/examples'
import { concepts as class3 } from '../classes/class-03/examples'
import { concepts as class4 } from '../classes/class-04/examples'
import { concepts as class5 } from '../classes/class-05/examples'
import { concepts as class6 } from '../classes/class-06/examples'
import { concepts as class7 } from '../classes/class-07/examples'
import { concepts as class8 } from '../classes/class-08/examples'
import { concepts as class9 } from '../classes/class-09/examples'
import { concepts as class10 } from '../classes/class-10/examples/concepts'
import { concepts as class11 } from '../classes/class-11/examples/concepts'
import type { Concept } from '../classes/kit/concepts/concept'
import type { QuizQuestion, WorkedExample } from '../common/question'
import type { Lang, Pair } from '../common/text'
import { asRead, fresh } from './fresh'

const classes = [class1, class2, class3, class4, class5, class6, class7, class8, class9, class10, class11]
/**
 * One flat map over the classes, so topic ids have to be unique: a later class would replace an
 * earlier entry.
 */
const concepts = new Map<string, Concept>(classes.flatMap(topics => Object.entries(topics)))

const title: Pair = ['इसी तरह का नया उदाहरण', 'A new example of the same type']

type Options = { topicId?: string; canonical?: QuizQuestion['canonical']; lang?: Lang; grade?: number }

globalThis.VondraExamples = Object.freeze({
  /** Up to five examples of the same kind as a question. The options say more exactly what it is about. */
  generate(question?: QuizQuestion, options: Options = {}): WorkedExample[] {
    const canonical = options.canonical ?? question?.canonical
    const concept = concepts.get(options.topicId || question?.topicId || '')
    // An unknown topic or a question without its canonical form gives an empty list, not an error.
    if (!question || !canonical || !concept) return []
    // The common title comes first, so an example that has its own keeps it.
    const examples = concept(asRead(canonical.answer), canonical.q).map(example => ({ title, ...example }))
    // The canonical text handed over here also counts as seen, so that question is not offered
    // again.
    return fresh(examples, { ...question, canonical, lang: options.lang || question.lang })
  },
})
