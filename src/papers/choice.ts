/*
 * Makes one paper per student, one after another. For each, the generator draws the questions slot
 * by slot, preferring those the paper doesn't hold yet, and newOrder then looks for an arrangement
 * that no earlier paper has. Both draw from the same stream r, so an extra draw anywhere changes
 * all that follows in that paper. The collector and usedOrders carry what earlier papers look
 * like, so a paper must be added before the next is arranged.
 */
import { hashText, type RandomInt } from '../common/random'
import { say } from '../common/text'
import { collect, printable, signatureOf, type TestBundle, type TestQuestion } from './bundle'
import { report, turn } from './progress'
import { curriculum, type Meta, paperStream, shuffled, type TestRequest } from './request'

// Papers of four-choice questions. Each visits its chapters, and their topics, in turn; then its questions and options
// are shuffled until no earlier paper looks the same.

type Chapter = { id: string; topics: readonly string[] }
/** A chapter's topics in the order in which a paper visits them, and how often it came by. */
type Plan = { chapter: Chapter; topics: readonly string[]; served: number }

const candidates = 20
const ownTopicCandidates = 8
const orders = 320
/**
 * From attempt 80 on, every 24th attempt (80, 104, 128 and so on) also replaces one question, for
 * when reordering alone finds nothing new.
 */
const firstSwap = 80
const swapEvery = 24
/**
 * Before this attempt the order of questions must be new too; from it on, a new order of options
 * is enough.
 */
const strictOrders = 100

const stem = (text: string) => text.normalize('NFKC').replace(/\s+/g, ' ').trim()
/**
 * Counts repeats by the canonical text, so spacing or character width doesn't make a question new.
 */
const identity = ({ canonical = '' }: TestQuestion) => stem(canonical)

export async function choicePapers(meta: Meta, request: TestRequest): Promise<TestBundle> {
  const { students, count, seed, lang } = meta
  const chapters = meta.chapters.map(id => ({ id, topics: topicsOf(meta, id) }))
  // Without topics, the remainders by topic count further down would be NaN and pick nothing.
  if (chapters.some(({ topics }) => !topics.length)) throw new Error('A selected chapter has no playable questions.')
  const total = students * count
  report(request, 'questions', 0, total)
  // Paper numbers get at least two digits: "05" among 30 students, "005" among 120.
  const papers = collect(meta, identity, Math.max(2, String(students).length))
  const usedOrders = new Set<string>()

  for (let student = 1; student <= students; student++) {
    const r = paperStream(`${seed}/student/${student}`)
    const drawn: TestQuestion[] = []
    for (const question of questions(meta, chapters, student, r)) {
      drawn.push(question)
      report(request, 'questions', (student - 1) * count + drawn.length, total, { student, students })
      if (drawn.length % 5 === 0) await turn()
    }
    const paper = newOrder(drawn, student, r)
    papers.add(paper.printed, paper.signature)
    usedOrders.add(paper.order)
    await turn()
  }
  const topicCount = chapters.reduce((sum, { topics }) => sum + topics.length, 0)
  return papers.bundle({ uniqueQuestionOrders: usedOrders.size, topicCount })

  function newOrder(drawn: TestQuestion[], student: number, r: RandomInt) {
    for (let attempt = 0; attempt < orders; attempt++) {
      const swap = (attempt - firstSwap) / swapEvery
      if (swap >= 0 && attempt % swapEvery === firstSwap % swapEvery) {
        const slot = attempt % count
        // The replacement comes from the same chapter, so the paper's share of each chapter stays.
        // With 10 questions, attempts 80 and 104 replace slots 0 and 4.
        const chapter = chapters.find(({ id }) => id === drawn[slot].chapterId) as Chapter
        const topic = chapter.topics[Math.floor(swap) % chapter.topics.length]
        drawn[slot] = ask(meta, chapter.id, topic, hashText(`${seed}/unique/${student}/${attempt}`))
      }
      const printed = shuffled(drawn, r).map(question => ({ ...question, opts: shuffled(question.opts, r) }))
      const signature = signatureOf(printed)
      const order = JSON.stringify(printed.map(({ q }) => q))
      if (papers.isNew(signature) && (attempt >= strictOrders || !usedOrders.has(order)))
        return { printed, signature, order }
    }
    throw new Error(
      say(
        [
          'इस चयन से इतने अलग प्रश्नपत्र नहीं बन पा रहे। प्रश्नों की संख्या या अध्याय बढ़ाएँ।',
          'This selection cannot produce enough distinct papers. Increase the question count or chapter scope.',
        ],
        lang,
      ),
    )
  }
}

export const topicsOf = ({ grade, lang }: Meta, chapter: string): string[] =>
  curriculum()
    .topics(grade, chapter, lang)
    .flatMap(({ kind, id }) => (kind === 'topic' ? [id] : []))

const ask = ({ grade, level, lang }: Meta, chapter: string, topic: string, seed: number): TestQuestion =>
  printable(curriculum().question({ grade, chapter, topic, level, lang, seed }), chapter, seed)

/** The questions of one paper, slot by slot. */
function* questions(meta: Meta, chapters: readonly Chapter[], student: number, r: RandomInt): Generator<TestQuestion> {
  let order = shuffled(chapters, r)
  const plans = new Map<Chapter, Plan>()
  for (const chapter of chapters) plans.set(chapter, { chapter, topics: shuffled(chapter.topics, r), served: 0 })
  const uses = new Map<string, number>()

  for (let slot = 0; slot < meta.count; slot++) {
    if (slot && slot % chapters.length === 0) order = shuffled(chapters, r)
    const plan = plans.get(order[slot % chapters.length]) as Plan
    const count = plan.topics.length
    // Each topic has had its turn, so a new round begins in a new order.
    if (plan.served && plan.served % count === 0) plan.topics = shuffled(plan.chapter.topics, r)
    const own = plan.topics[plan.served++ % count]

    let pick: { question: TestQuestion; used: number } | undefined
    for (let place = 0; place < candidates && pick?.used !== 0; place++) {
      // The first eight tries stay with the slot's own topic; later ones walk through the
      // chapter's others. In slot 2 with five topics, try 8 takes index 3.
      const topic = place < ownTopicCandidates ? own : plan.topics[(slot + place + 1 - ownTopicCandidates) % count]
      const seed = hashText([meta.seed, student, slot, place].join('/'))
      const question = ask(meta, plan.chapter.id, topic, seed)
      const used = uses.get(identity(question)) ?? 0
      // If every try repeats a question, the one used least in this paper wins, and the earliest
      // among equals.
      if (!pick || used < pick.used) pick = { question, used }
    }
    if (!pick) return
    uses.set(identity(pick.question), pick.used + 1)
    yield { ...pick.question, opts: shuffled(pick.question.opts, r) }
  }
}
