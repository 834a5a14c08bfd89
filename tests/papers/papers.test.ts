/*
 * Asks the built site for test papers and checks them from the request to the printed page. A
 * request goes through generate, which gives a bundle with its meta data and one paper for each
 * pupil, and studentHTML, combinedHTML and answerKeyHTML turn such a bundle into markup. Many
 * tests ask the engine or the activities on the same page for the original question and compare it
 * with what the paper prints. All of them share one page, loaded once from the build.
 */
import { expect, test } from 'vitest'
import { variantsOf } from '../../src/common/activity'
import type { TestBundle } from '../../src/papers/bundle'
import type { ProgressUpdate } from '../../src/papers/progress'
import type { TestRequest } from '../../src/papers/request'
import { runScripts } from '../page-scripts'

const { page } = runScripts()
const papers = page.VondraTests
if (!papers) throw new Error('The papers did not load')
/**
 * The request is spread last, so a test can replace the language, the class or the seed. With a
 * fixed seed the papers stay the same from run to run.
 */
const generate = (request: TestRequest) => papers.generate({ lang: 'en', grade: 4, seed: 7, ...request })
const signatures = (bundle: TestBundle) => bundle.papers.map(({ signature }) => signature)

test('a request without fields still gives a paper', async () => {
  // This calls papers.generate itself, because the helper above would fill in fields.
  const { meta, papers: made } = await papers.generate()
  expect(meta).toMatchObject({ grade: 1, lang: 'hi', level: 'normal', count: 20, students: 1, levelName: 'सामान्य' })
  expect(made[0].questions).toHaveLength(20)
})

test('the request is read as the page and its fields mean it', async () => {
  // The emoji takes two units, the 120th and the 121st. The name must come back without it, not
  // with half of it.
  const long = `${'क'.repeat(119)}🎉`
  const { meta } = await generate({ chapters: [3, 'all', '3'], count: '5', schoolName: `  ${long}`, boardName: 'CBSE' })
  // The number 3 becomes a text and keeps its first place, "all" adds the other chapters behind
  // it, and the second "3" adds nothing.
  expect(meta.chapters.slice(0, 3)).toEqual(['3', '1', '2'])
  expect(new Set(meta.chapters).size).toBe(meta.chapters.length)
  expect(meta.chapters).not.toContain('extra')
  expect(meta).toMatchObject({ count: 5, chapter: 'multi', syllabusName: 'CBSE', schoolName: 'क'.repeat(119) })
})

// A field that is left out gets its default, but an empty one is refused. "03" is no chapter
// either: the ids are compared as texts, not as numbers.
test.each<[TestRequest | object, string | RegExp]>([
  [{ grade: 13 }, 'Class must be between 1 and 12.'],
  [{ grade: '' }, 'Class must be between 1 and 12.'],
  [{ level: '' }, 'Unknown difficulty.'],
  [{ chapters: [] }, 'Choose at least one chapter.'],
  [{ chapters: [], lang: 'hi' }, 'कम से कम एक अध्याय चुनें।'],
  [{ chapters: ['03'] }, 'Unknown chapter for this class: 03'],
  [{ count: 2.5 }, 'Questions must be between 1 and 100.'],
  [{ students: 101 }, 'Students must be between 1 and 100.'],
  [{ paperFormat: 'written', chapters: ['1'], syllabus: 'brisca' }, /^Some selected chapters have no written activity/],
])('%j is refused', async (request, message) => {
  await expect(generate(request)).rejects.toThrow(message)
})

const formats = ['choice', 'objective', 'mixed', 'written'] as const

test.each(formats)('%s papers come back the same, and a larger class gets them too', async paperFormat => {
  const request = { grade: 1, syllabus: 'ncert', paperFormat, students: 6, count: 12 }
  const bundle = await generate(request)
  expect(new Set(signatures(bundle)).size).toBe(6)
  expect(signatures(await generate(request))).toEqual(signatures(bundle))
  // Papers already handed out stay valid when pupils join: the first six of nine equal the six
  // made before.
  expect(signatures(await generate({ ...request, students: 9 })).slice(0, 6)).toEqual(signatures(bundle))
  expect(signatures(await generate({ ...request, seed: 8 }))).not.toEqual(signatures(bundle))
  for (const { questions, uniqueQuestions } of bundle.papers) {
    expect(questions).toHaveLength(12)
    expect(uniqueQuestions).toBe(12)
    for (const { opts, correct, format } of questions) {
      // A claim has two options, a question without a format has four, and the other formats have
      // none because the pupil writes the answer.
      expect(opts).toHaveLength(format === 'truth' ? 2 : format ? 0 : 4)
      expect(correct.trim()).not.toBe('')
      if (opts.length) expect(opts).toContain(correct)
    }
  }
})

test('mixed papers take turns between writing and choosing, in each chapter and from one pupil to the next', async () => {
  const written = async (chapters: string[], count: number) => {
    const request = { grade: 1, syllabus: 'ncert', paperFormat: 'mixed', chapters, students: 4, count }
    const tasks = (await generate(request)).papers.map(({ questions }) =>
      questions.filter(({ format }) => format === 'written'),
    )
    // For each pupil, the number of written tasks in each chapter, in the order of the request.
    return tasks.map(own => chapters.map(chapter => own.filter(({ chapterId }) => chapterId === chapter).length))
  }
  // Five questions cannot be halved, so the odd one is written for one pupil and chosen for the
  // next.
  expect(await written(['5'], 5)).toEqual([[3], [2], [3], [2]])
  // With two chapters, each gives four questions to a paper, and two of these are written.
  expect(await written(['1', '2'], 8)).toEqual(Array(4).fill([2, 2]))
})

test('a task that was on one paper comes on no other while there are more', async () => {
  const { papers: made } = await generate({
    grade: 7,
    syllabus: 'ncert',
    paperFormat: 'written',
    students: 10,
    count: 10,
  })
  // Ten papers of ten tasks make 100 different texts, so none is shared even between pupils.
  expect(new Set(made.flatMap(({ questions }) => questions.map(({ q }) => q))).size).toBe(100)
})

test('where a chapter knows few questions, each pupil gets them in another order', async () => {
  const { papers: made } = await generate({ grade: 2, chapters: ['2'], students: 20, count: 3 })
  // The texts are joined in their order, so the same three questions in another order count as
  // another paper.
  const orders = made.map(({ questions }) => questions.map(({ q }) => q).join('\n'))
  expect(new Set(orders).size).toBe(20)
})

test('no paper asks a question and gives its answer in a claim about the same one', async () => {
  for (const grade of [1, 2, 3, 4, 5]) {
    const { papers: made } = await generate({ grade, paperFormat: 'objective', students: 30 })
    for (const { questions } of made)
      expect(new Set(questions.map(({ canonical }) => canonical)).size, `class ${grade}`).toBe(20)
  }
})

test('a paper visits its chapters evenly', async () => {
  // Nine questions over three chapters leave exactly three for each.
  const { papers: made } = await generate({ chapters: ['1', '2', '3'], count: 9, students: 3 })
  for (const { questions } of made)
    for (const chapter of ['1', '2', '3'])
      expect(questions.filter(({ chapterId }) => chapterId === chapter)).toHaveLength(3)
})

test.each(['choice', 'objective'])('%s papers ask what the topic asks at the chosen difficulty', async paperFormat => {
  for (const level of ['easy', 'expert'] as const) {
    const { papers: made } = await generate({ paperFormat, level, count: 12 })
    for (const { q, correct, format, chapterId: chapter, topicId: topic, sourceSeed: seed } of made[0].questions) {
      // Each question keeps the seed it was made from, so the engine can be asked for the same one
      // again.
      const asked = page.VondraContent?.question({ grade: 4, lang: 'en', chapter, topic, level, seed })
      // A claim is added after the question, so the printed text need only begin with it. If the
      // engine gives nothing, "?" stands in for the missing text.
      expect(q.startsWith(asked?.q ?? '?'), `${level}: ${q}`).toBe(true)
      // Takes the claimed answer out of the sentence, without its letter and quotation marks:
      // "Claim: B. “12” is the correct answer" gives 12. Without a claim it stays undefined, and
      // the result below is not used.
      const [, claimed] = /Claim: (?:[A-D]\. )?“?(.*?)”? is the correct answer/.exec(q) ?? []
      const answer = claimed === asked?.correct ? 'True' : 'False'
      expect(correct, q).toBe(format === 'truth' ? answer : asked?.correct)
    }
  }
})

test.each(['hi', 'en'] as const)(
  'written papers in "%s" give whole tasks, their drawings and solutions',
  async lang => {
    const { papers: made } = await generate({ lang, syllabus: 'ncert', paperFormat: 'written', count: 12 })
    const tasks = page.MathActivities?.list('ncert', 4, 'all') ?? []
    // Renders each task in all its variants, since the paper does not tell which one it took.
    const variants = tasks.flatMap(task =>
      Array.from({ length: variantsOf(task) }, (_, place) => page.MathActivities?.render(task, place + 2, 'normal')),
    )
    for (const { q, correct, visual } of made[0].questions) {
      // The question text is the key. If no variant has it, the solution is undefined and the
      // comparison fails with that question as its message.
      const task = variants.find(variant => variant?.[lang].question === q)
      expect({ correct, visual }, q).toEqual({ correct: task?.[lang].solution, visual: task?.visual })
    }
  },
)

test('a circle fits into its box, a few squares get more than they take, and what no sheet holds gets none', async () => {
  // Pairs a number read from each question with its box. A question that does not match gives 0,
  // and one without a box an empty list.
  const boxesOf = async (grade: number, chapter: string, given: RegExp) => {
    const { papers: made } = await generate({ grade, chapters: [chapter], syllabus: 'ncert', paperFormat: 'written' })
    return made[0].questions.map(({ q, box }) => [Number(given.exec(q)?.[1] ?? 0), box ?? []] as const)
  }
  for (const [radius, box] of await boxesOf(4, '1', /radius of (\d+) cm/)) {
    // Shows that the pattern matched, as a radius of 0 would pass the next check with almost any
    // box.
    expect(radius).toBeGreaterThan(0)
    // The shorter side has to exceed the diameter: a radius of 3 cm needs more than 6.
    expect(Math.min(...(box as number[]))).toBeGreaterThan(2 * radius)
  }
  const [[lids, outline]] = await boxesOf(2, '4', /(\d) round lid/)
  expect([lids > 0, outline], 'a book is traced').toEqual([true, 'notebook'])
  for (const [, box] of await boxesOf(3, '14', /go (\d) squares east/)) expect(box).toEqual([10, 3, 'squared'])
  // Keyed by the length of the side, so the box of a triangle can be looked up whichever place it
  // has on the paper. A side of 8 cm still gets a box, one of 14 cm goes into the notebook.
  const triangles = new Map(await boxesOf(9, '5', /CA = (\d+) cm/))
  expect(triangles.get(8)).toEqual([11, 11])
  expect(triangles.get(14)).toBe('notebook')
})

test('a question is printed with its drawing', async () => {
  const bundle = await generate({ grade: 5, chapters: ['15'], count: 4 })
  // The drawing has to come directly at the start of its list item, once for each of the four
  // questions.
  expect(papers.studentHTML(bundle, bundle.papers[0]).match(/<li><svg/g)).toHaveLength(4)
})

test('a paper asks nothing twice while its chapter knows more', async () => {
  const { diversity } = await generate({ chapters: ['11'], count: 6, students: 20 })
  expect(diversity.repeatedWithinPapers).toBe(0)
})

test.each(['mixed', 'written'])(
  '%s papers repeat a task only when they hold all that its chapter has',
  async format => {
    // The chapter "extra" is left out, and each of the others is tried on its own, so a small one
    // cannot borrow tasks from a larger one.
    for (const { id } of page.VondraContent?.chapters(7).filter(({ id }) => id !== 'extra') ?? []) {
      const tasks = page.MathActivities?.list('ncert', 7, id) ?? []
      const variants = tasks.flatMap(task =>
        Array.from(
          { length: variantsOf(task) },
          (_, n) => page.MathActivities?.render(task, n + 2, 'normal').en.question,
        ),
      )
      const request = { grade: 7, chapters: [id], syllabus: 'ncert', paperFormat: format, students: 5 }
      for (const { questions } of (await generate(request)).papers) {
        const written = questions.filter(({ format }) => format === 'written').map(({ q }) => q)
        // If a chapter has 12 different tasks and a paper holds 15, all 12 must appear before any
        // repeats. If the paper holds 8, all 8 must differ.
        expect(new Set(written).size, id).toBe(Math.min(written.length, new Set(variants).size))
      }
    }
  },
)

test('one question for a hundred pupils still makes a hundred papers', async () => {
  const { papers: made } = await generate({ chapters: ['2'], count: 1, students: 100 })
  // With one question each there is no order to vary, so the questions themselves have to differ.
  expect(new Set(made.map(({ signature }) => signature)).size).toBe(100)
  expect(made[99].id).toBe('100')
  // The numbers are filled with zeros to the width of the largest, here three digits.
  expect(made[0].id).toBe('001')
})

test('progress is told for each question, and a cancelled request ends at the next word of it', async () => {
  const seen: ProgressUpdate[] = []
  await generate({ count: 3, students: 2, onProgress: update => seen.push(update) })
  // Two papers of three questions are six steps, and a first update tells 0 before any is made.
  expect(seen.map(({ completed }) => completed)).toEqual([0, 1, 2, 3, 4, 5, 6])
  // After four of six questions the share is 66.7 percent, rounded to 67, and the fourth belongs
  // to the second pupil.
  expect(seen[4]).toEqual({ phase: 'questions', completed: 4, total: 6, percent: 67, student: 2, students: 2 })
  const cancel = new AbortController()
  // The request is cancelled from inside its own first update, so generate has to look at the
  // signal after telling progress and not just at the start.
  const request = { students: 100, signal: cancel.signal, onProgress: () => cancel.abort() }
  await expect(generate(request)).rejects.toMatchObject({ name: 'AbortError', message: 'Cancelled' })
})

test('a paper and its key as pages: texts stay texts, and each letter is the right one', async () => {
  // A name with markup in it must be printed as letters and not become part of the page.
  const bundle = await generate({ students: 2, count: 10, schoolName: '<b>A & B</b>' })
  const [first] = bundle.papers
  const html = papers.studentHTML(bundle, first)
  expect(html).toContain('<h1>&lt;b&gt;A &amp; B&lt;/b&gt;</h1>')
  expect(html).toContain('Lumora · Question paper · Student 01')
  expect(html.match(/<li>/g)).toHaveLength(10)
  // Both papers in one page: two times ten questions.
  expect(papers.combinedHTML(bundle).match(/<li>/g)).toHaveLength(20)
  const rows = [...papers.answerKeyHTML(bundle).matchAll(/<tr><td>(\d+)<\/td><td>(.)<\/td><td>([^<]*)/g)]
  expect(rows).toHaveLength(20)
  // Each question stands on one line of the markup together with its options, so the line without
  // its tags is what the pupil reads.
  const asked = html.match(/<li>.*/g)?.map(markup => markup.replace(/<.*?>/g, '')) ?? []
  // The key lists the papers one after the other, so the first ten rows belong to the first pupil.
  for (const [place, [, number, letter]] of rows.slice(0, 10).entries()) {
    expect(number).toBe(String(place + 1))
    const { opts, correct } = first.questions[place]
    // The letter in the key must lead back to the right option, in the order in which this paper
    // prints them.
    expect(opts['ABCD'.indexOf(letter)]).toBe(correct)
    expect(asked[place]).toContain(opts.map((option, n) => `${'ABCD'[n]}. ${option}`).join(' '))
  }
})

test('a ZIP file holds its texts as they are', async () => {
  // An empty archive consists of its end record alone, which takes 22 bytes.
  expect((await papers.zip([])).size).toBe(22)
  const file = new Uint8Array(await (await papers.zip([{ name: 'a.html', text: 'abc' }])).arrayBuffer())
  const view = new DataView(file.buffer)
  // The entry takes 30 bytes, 6 for the name and 3 for the text, so 39. The directory takes 46 + 6
  // = 52 and the end record 22, which makes 113.
  expect(file.length).toBe(113)
  // The checksum of the content stands at byte 14 of the entry, lowest byte first; this is the
  // CRC-32 of "abc".
  expect(view.getUint32(14, true)).toBe(0x352441c2)
  // The end record tells where the directory begins, which is right after the 39 bytes of the
  // entry.
  expect(view.getUint32(file.length - 6, true)).toBe(39)
  // Name and text follow the 30 bytes of the header directly, and the text is readable because it
  // is stored without compression.
  expect(new TextDecoder().decode(file.slice(30, 39))).toBe('a.htmlabc')
  // Refused are an empty name, a leading dot, a path, a space and letters outside ASCII.
  for (const name of ['', '.a', '../a', 'a b', 'अ.html'])
    await expect(papers.zip([{ name, text: '' }])).rejects.toThrow('Unsafe ZIP filename.')
})
