/*
 * Makes a bundle of papers that differ from pupil to pupil, from written activities and bank
 * questions. Each pupil has a stream of random draws of their own; draw fills the slots, and
 * newPaper repeats it until the paper's signature is new. Papers must be made in order, because
 * each is compared with those already collected. The same request and seed therefore lead through
 * the same draws again.
 */
import { variantsOf, type WrittenActivity } from '../common/activity'
import { pick, type RandomInt } from '../common/random'
import { say } from '../common/text'
import { boxFor, collect, printable, signatureOf, type TestBundle, type TestQuestion } from './bundle'
import { topicsOf } from './choice'
import { memory } from './memory'
import { report, turn } from './progress'
import { curriculum, type Meta, type PaperFormat, paperStream, shuffled, type TestRequest } from './request'

// Papers on which pupils also write numbers, judge claims and work out whole tasks.

type Chapter = { id: string; topics: readonly string[]; activities: readonly WrittenActivity[] }

/**
 * How many whole papers are drawn for one pupil before giving up.
 */
const attempts = 120
/**
 * How many questions are drawn for one slot, the first included. The last is taken without a test.
 */
const tries = 12
/** So many tries of a slot also avoid what earlier papers asked. */
const strictTries = 5
/** So many avoid the same question in another form: a claim about it would answer it. */
const formTries = 8

function loaded<Service>(service: Service | undefined): Service {
  if (!service) throw new Error('Written questions have not loaded.')
  return service
}

export async function writtenPapers(meta: Meta, paperFormat: PaperFormat, request: TestRequest): Promise<TestBundle> {
  const { grade, level, lang, count, students, seed } = meta
  const activities = loaded(globalThis.MathActivities)
  const formats = loaded(globalThis.QuestionFormats)
  const chapters: Chapter[] = meta.chapters.map(id => ({
    id,
    topics: topicsOf(meta, id),
    activities: activities.list(request.syllabus ?? '', grade, id),
  }))
  // A written paper has no bank questions to fall back on, so one chapter without activities is
  // enough to refuse it. A mixed paper uses the bank there.
  if (paperFormat === 'written' && chapters.some(chapter => !chapter.activities.length))
    throw new Error(
      say(
        [
          'चुने गए कुछ अध्यायों में लिखित गतिविधि उपलब्ध नहीं है। मिश्रित प्रश्नपत्र चुनें।',
          'Some selected chapters have no written activity. Choose a mixed paper.',
        ],
        lang,
      ),
    )
  const papers = collect({ ...meta, paperFormat }, ({ q }) => q, 2)
  const tasksKnown = memory<TestQuestion>() // a class of small chapters meets each of them a thousand times

  for (let student = 1; student <= students; student++) {
    const paper = await newPaper(student)
    // Must come before the next pupil's draw, which asks `papers` what is taken.
    papers.add(paper.questions, paper.signature)
    // Counts questions: pupil 3 of 30 with 20 each is 60 of 600, or 10 percent. It throws if the
    // request was cancelled, and the pause after it lets a cancel arrive.
    report(request, 'questions', student * count, students * count, { student, students })
    await turn()
  }
  return papers.bundle()

  async function newPaper(student: number) {
    // Made once per pupil and not per attempt, so that a further attempt continues the stream and
    // draws something else.
    const r = paperStream(`${seed}/written/${student}`)
    for (let attempt = 0; attempt < attempts; attempt++) {
      // Slots follow a fixed pattern of chapters and kinds; shuffling hides it on the printed
      // paper.
      const questions = shuffled(draw(student, attempt, r), r)
      const signature = signatureOf(questions)
      if (papers.isNew(signature)) return { questions, signature }
      if (attempt % 10 === 9) await turn()
    }
    throw new Error(
      say(
        ['इतने अलग पेपर बनाने के लिए और अध्याय या प्रश्न जोड़ें।', 'Add chapters or questions to create more distinct papers.'],
        lang,
      ),
    )
  }

  function draw(student: number, attempt: number, r: RandomInt): TestQuestion[] {
    const order = shuffled(chapters, r)
    const asked = new Set<string>()
    return Array.from({ length: count }, (_, slot) => {
      // Chapters take turns, so their shares differ by one at most: 20 questions from 3 chapters
      // are 7, 7 and 6. The shuffled order decides who gets more.
      const chapter = order[slot % order.length]
      // Chapter and kind are settled per slot, and new tries keep both. Of bank questions, two in
      // three are asked in an altered form.
      const make = takesActivity(chapter, slot, student + attempt)
        ? () => activity(chapter, r)
        : () => bankQuestion(chapter, (slot + student) % 3 !== 0, r)
      let question = make()
      for (let number = 1; number < tries && isTaken(question, number - 1); number++) question = make()
      // If chance left a repeated task, the chapter is searched in order. The repeat stays when
      // the paper already holds all its tasks.
      if (question.format === 'written' && asked.has(question.q)) question = firstNew(chapter, asked) ?? question
      // Both wordings are noted, so that a later slot finds a match by either.
      asked.add(question.q).add(question.canonical ?? question.q)
      return question
    })

    function isTaken({ q, canonical = q }: TestQuestion, number: number) {
      // Demands ease with each try: 0 to 4 also avoid earlier papers, up to 7 other forms of a
      // question, and from 8 on just the same wording on this paper.
      return asked.has(number < formTries ? canonical : q) || (number < strictTries && papers.wasAsked(q))
    }
  }

  /** On a mixed paper written and other questions take turns, in a chapter as from one pupil to the next. */
  function takesActivity(chapter: Chapter, slot: number, shift: number): boolean {
    if (paperFormat === 'objective' || !chapter.activities.length) return false
    // With an even number of chapters, a chapter's slots are all even or all odd, and it would get
    // one kind only. Adding the pass corrects this: of two chapters, the first has slots 0, 2, 4,
    // with sums 0, 3, 6. With an odd number the slots alternate by themselves.
    const pass = chapters.length % 2 ? 0 : Math.floor(slot / chapters.length)
    return paperFormat === 'written' || (slot + pass + shift) % 2 === 1
  }

  function activity(chapter: Chapter, r: RandomInt): TestQuestion {
    const chosen = pick(r, chapter.activities)
    // The bounds are the first and last n that firstNew goes through.
    return task(chapter, chosen, r(2, variantsOf(chosen) + 1))
  }

  /** The first task of a chapter that a paper doesn't hold yet, for where chance finds none. */
  function firstNew(chapter: Chapter, asked: ReadonlySet<string>): TestQuestion | undefined {
    for (const offered of chapter.activities)
      for (let n = 2; n < 2 + variantsOf(offered); n++) {
        const question = task(chapter, offered, n)
        if (!asked.has(question.q)) return question
      }
  }

  function task(chapter: Chapter, chosen: WrittenActivity, n: number): TestQuestion {
    // Level and language are missing from the key because they are the same for the whole call.
    return tasksKnown(`${chapter.id} ${chosen.id} ${n}`, () => newTask(chapter, chosen, n))
  }

  function newTask({ id }: Chapter, chosen: WrittenActivity, n: number): TestQuestion {
    const pair = activities.render(chosen, n, level)
    const { question, solution } = pair[lang]
    return {
      q: question,
      opts: [],
      correct: solution,
      why: '',
      topicId: chosen.id,
      chapterId: id,
      visual: pair.visual,
      format: 'written',
      type: chosen.type,
      ...(pair.room && { box: boxFor(pair.room) }),
    }
  }

  function bankQuestion({ id, topics }: Chapter, isVaried: boolean, r: RandomInt): TestQuestion {
    if (!topics.length) throw new Error('A selected chapter has no playable questions.')
    const topic = pick(r, topics)
    // One drawn seed serves the question and its altered form, so both can be made again.
    const seed = r(0, 2 ** 32 - 1)
    const question = curriculum().question({ grade, chapter: id, topic, level, lang, seed })
    const plain = printable(question, id, seed)
    const { format, q, correct, opts } = isVaried ? formats.alternate(question, seed, lang) : question
    // An altered question keeps the other fields of the plain one. Options stay for 'truth' alone;
    // other formats are answered without a list.
    const asked = format ? { ...plain, format, q, correct, opts: format === 'truth' ? opts : [] } : plain
    return { ...asked, opts: shuffled(asked.opts, r) }
  }
}
