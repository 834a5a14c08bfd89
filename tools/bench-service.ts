import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { openSchool } from '../service/commands/school'
import { keepAttempt } from '../service/school/attempts'
import { openStore, type Store } from '../service/school/store'
import type { Answer, Request, StudentRecord } from '../src/accounts/protocol'
import { crowd } from './crowds'
import { type Caller, caller, finishedGame } from './site'
import { startSite } from './site-process'

/** Prints how the school service bears a school's busiest hours. It runs as a process of its own, on new data. */
export async function measureService() {
  const folder = await mkdtemp(join(tmpdir(), 'lumora-'))
  const { address, memory, kill } = await startSite(folder)
  const store = openStore(folder)
  try {
    await measureGreedy(address, memory)
    const account = { name: 'Pine School', username: 'pine', password: 'nine green parrots' }
    await openSchool(store, account)
    const staff = caller(address)
    await staff.ask('POST login', { identifier: account.username, password: account.password })
    const { school } = await staff.ask('POST reauth', { password: account.password })
    const child = caller(address)
    const pupils = await measureSignIn(staff, child)
    await measureUploads(staff)
    await measureAttack(child, address)
    await measureLesson(address, pupils, school.schoolCode)
    await measureEager(address, account)
    await measureOwn(address, pupils, school.schoolCode)
    await seedResults(store, school.id, pupils)
    await measurePages(staff)
    await measureExport(staff, child, address)
    await seedResults(store, school.id, pupils)
    await measureSearches(staff, address)
    await measureNames(staff, store, pupils[0], address)
    await measureClasses(staff, store, address)
  } finally {
    store.close()
    await kill()
    await rm(folder, { recursive: true })
  }
}

async function timed(work: () => Promise<unknown>) {
  const from = performance.now()
  await work()
  return performance.now() - from
}

/** The longest time that some work takes, done again and again until something else is over. */
async function longest(work: () => Promise<unknown>, until: Promise<unknown>) {
  let isOver = false
  until.finally(() => (isOver = true)).catch(() => {})
  const times = []
  while (!isOver) times.push(await timed(work))
  await until
  return Math.max(...times)
}

/** How long a child waits to get in while the staff creates accounts; gives the new pupils. */
async function measureSignIn(staff: Caller, child: Caller) {
  const create = (count: number) =>
    staff.ask('POST students/bulk', {
      requestId: crypto.randomUUID(),
      students: Array.from({ length: count }, (_, index) => ({
        name: `Pupil ${index}`,
        grade: String((index % 12) + 1),
      })),
    })
  const { students, schoolCode } = await create(1)
  const { studentCode, pin = '' } = students[0]
  const signIn = () => child.ask('POST student-login', { schoolCode, studentCode, pin })
  const alone = await longest(signIn, new Promise(done => setTimeout(done, 1000)))
  const creating = create(1000)
  const meanwhile = await longest(signIn, creating)
  console.log(
    `Signing in while 1,000 pupils are created: ${meanwhile.toFixed(0)} ms at most, else ${alone.toFixed(0)} ms`,
  )
  return (await creating).students
}

const wrong = [7, 8, 9].map(factor => ({
  question: `एक डिब्बे में ${factor} पेंसिलें हैं। ऐसे 8 डिब्बों में कुल कितनी पेंसिलें होंगी?`,
  chosen: String(factor * 8 - 2),
  correct: String(factor * 8),
  why: `हर डिब्बे में ${factor} पेंसिलें हैं, इसलिए ${factor} × 8 = ${factor * 8}।`,
}))

async function measureUploads(staff: Caller) {
  const seconds = 4
  const end = performance.now() + seconds * 1000
  let acknowledged = 0
  const upload = async () => {
    for (; performance.now() < end; acknowledged++) await staff.ask('POST attempts', finishedGame({ score: 7, wrong }))
  }
  await Promise.all(Array.from({ length: 50 }, upload))
  const each = Math.round(acknowledged / seconds).toLocaleString('en')
  console.log(`Finished games taken from 50 connections: ${each} a second, at least 1,000 wanted`)
}

/** How long a game's start waits at most while strangers and learners send what costs the most. */
async function measureAttack(child: Caller, address: string) {
  const held = await longest(() => child.ask('GET me', {}), crowd(address, 'costly'))
  console.log(`Another request while 40 costly ones come at once: ${held.toFixed(0)} ms, at most 200 ms wanted`)
}

const readPage = (address: string) => async () => {
  await (await fetch(address)).text()
}

/** Crowds that would fill the memory, and what they do; a page may take so many milliseconds meanwhile. */
const greedy = [
  ['versions', 'a script is asked for in 1,300 versions that never were', 1000],
  ['endless', '2,000 texts of 1 MB come where nobody wants them, and never end', 1000],
  ['ahead', 'a hundred connections a second ask for sixty long answers each at once', 1000],
  ['readers', 'one game of 4 MB is read over and over', 200],
] as const

/** How long a page takes while each of these crowds is there, and what the server takes of the machine's memory. */
async function measureGreedy(address: string, memory: () => Promise<number>) {
  for (const [name, doing, wanted] of greedy) {
    const strangers = crowd(address, name)
    let most = 0
    const weigh = async () => {
      most = Math.max(most, await memory())
    }
    const [held] = await Promise.all([longest(readPage(address), strangers), longest(weigh, strangers)])
    console.log(
      `A page while ${doing}: ${held.toFixed(0)} ms, at most ${wanted.toLocaleString('en')} ms wanted; the server takes ${most.toFixed(0)} MB, at most 600 MB wanted`,
    )
  }
}

/** How long a page takes while 450 pupils sign in within three seconds, and how long they all need. */
async function measureLesson(address: string, pupils: readonly StudentRecord[], schoolCode = '') {
  const own = pupils.slice(0, 450).map(({ studentCode, pin = '' }) => ({ schoolCode, studentCode, pin }))
  let seconds = 0
  const lesson = timed(() => crowd(address, 'lesson', own)).then(time => (seconds = time / 1000))
  const held = await longest(readPage(address), lesson)
  console.log(
    `A page while 450 pupils sign in: ${held.toFixed(0)} ms, at most 1,000 ms wanted; all are in after ${seconds.toFixed(1)} s`,
  )
}

/** How long others wait while one address signs in to 50 accounts, over and over. */
async function measureEager(
  address: string,
  { username: identifier, password }: { username: string; password: string },
) {
  const eager = crowd(address, 'eager')
  const signIn = () => caller(address).ask('POST login', { identifier, password })
  const [page, entry] = await Promise.all([longest(readPage(address), eager), longest(signIn, eager)])
  console.log(
    `While one address signs in to 50 accounts over and over: a page ${page.toFixed(0)} ms, at most 1,000 ms wanted; another sign-in ${entry.toFixed(0)} ms, at most 5,000 ms wanted`,
  )
}

/** How long others at an address wait while one pupil signs in to 250 accounts of his own, ten times each. */
async function measureOwn(address: string, pupils: readonly StudentRecord[], schoolCode = '') {
  const enter = async (device: Caller) => {
    const { studentCode, pin } = pupils[Math.floor(Math.random() * pupils.length)]
    const from = { 'X-Forwarded-For': '198.51.100.3' }
    const { status } = await device.send('POST student-login', { schoolCode, studentCode, pin }, from)
    if (status !== 200) throw new Error(`A right PIN was answered ${status}`)
  }
  const computer = caller(address)
  await enter(computer)
  const own = crowd(address, 'own')
  const [known, unknown] = await Promise.all([
    longest(() => enter(computer), own),
    longest(() => enter(caller(address)), own),
  ])
  console.log(
    `While one pupil signs in 2,500 times at once: a classmate at a computer of the school ${known.toFixed(0)} ms, at most 1,000 ms wanted; on a new device ${(unknown / 1000).toFixed(1)} s, at most 10 s wanted`,
  )
}

/** How long finished games wait, forty over new connections at a time, while a school searches 200,000 results. */
async function measureSearches(staff: Caller, address: string) {
  const headers = { cookie: staff.cookie(), 'content-type': 'application/json', connection: 'close' }
  const send = async () => {
    const body = JSON.stringify(finishedGame({ score: 7, wrong }))
    const { ok } = await fetch(`${address}/api/school/attempts`, { method: 'POST', headers, body })
    if (!ok) throw new Error('A finished game was refused')
  }
  const searches = crowd(address, 'searches', staff.cookie())
  const held = Math.max(...(await Promise.all(Array.from({ length: 40 }, () => longest(send, searches)))))
  console.log(`Finished games while 200,000 results are searched: ${held.toFixed(0)} ms, at most 1,000 ms wanted`)
}

/** How long a page takes while a school searches 100,000 names that someone made up to be slow. */
async function measureNames(staff: Caller, store: Store, pupil: StudentRecord, address: string) {
  const { school } = await staff.ask('GET me', {})
  const slow = 'a\u00a0\u200fs\u00a0\u200fh\u00a0\u200f'.repeat(12)
  await seedResults(
    store,
    school.id,
    Array.from({ length: 100_000 }, (_, index) => ({ ...pupil, name: `${slow}${index}` })),
  )
  const searches = Promise.all(Array.from({ length: 8 }, () => staff.ask('GET attempts', { name: 'asha' })))
  const held = await longest(readPage(address), searches)
  console.log(
    `A page while 100,000 made-up names are searched eight times: ${held.toFixed(0)} ms, at most 200 ms wanted`,
  )
}

/** How long another school waits for 40 new pupils while one adds 60,000. */
async function measureClasses(staff: Caller, store: Store, address: string) {
  const account = { name: 'Oak School', username: 'oak', password: 'nine green parrots' }
  await openSchool(store, account)
  const other = caller(address)
  await other.ask('POST login', { identifier: account.username, password: account.password })
  await other.ask('POST reauth', { password: account.password })
  const classes = crowd(address, 'classes', staff.cookie())
  await new Promise(done => setTimeout(done, 3000))
  const students = Array.from({ length: 40 }, (_, index) => ({ name: `Pupil ${index}`, grade: '5' }))
  const time = await timed(() => other.ask('POST students/bulk', { requestId: crypto.randomUUID(), students }))
  await classes
  console.log(`40 new pupils while another school adds 60,000: ${(time / 1000).toFixed(1)} s, at most 15 s wanted`)
}

/** Two years of a school with 100,000 results; in the second year it changed to another board. */
async function seedResults(store: Store, schoolId: string, pupils: readonly StudentRecord[]) {
  const count = 100_000
  const step = (2 * 365 * 86_400_000) / count
  const play = (index: number) => {
    const { id, name, studentCode: code, grade } = pupils[index % pupils.length]
    const result = finishedGame({ grade, board: index < count / 2 ? 'haryana' : 'ncert', score: 7, wrong })
    keepAttempt(store, { schoolId, id, role: 'student', name, code }, result, Date.now() - (count - index) * step)
  }
  for (let first = 0; first < count; first += 10_000)
    await store.change(() => {
      for (let index = first; index < first + 10_000; index++) play(index)
    })
}

/** Turns through all results of the school, and searches them. */
async function measurePages(staff: Caller) {
  let answer: Answer<'GET attempts'> = { attempts: [] }
  // Other work on the machine only slows things down, so the best of three tries counts.
  const fastest = async (request: Request<'GET attempts'>) => {
    const read = () => timed(async () => (answer = await staff.ask('GET attempts', request)))
    return Math.min(await read(), await read(), await read())
  }
  const pages = []
  do pages.push(await fastest({ cursor: answer.nextCursor ?? '' }))
  while (answer.nextCursor)
  const searches = []
  for (const search of [
    { name: 'nobody' },
    { name: 'pupil 999' },
    { studentCode: 'NOBODY' },
    { name: 'pupil' },
    { class: '5' },
    { board: 'haryana' },
    { board: 'haryana', to: '2020-12-31' },
  ])
    searches.push(await fastest(search))
  console.log(
    `Slowest page of 100,000 results: ${Math.max(...pages).toFixed(1)} ms, found by a search ${Math.max(...searches).toFixed(1)} ms, at most 5 ms wanted`,
  )
}

/** How long a game's start waits at most while the staff takes 10,000 results home. */
async function measureExport(staff: Caller, child: Caller, address: string) {
  const take = async () => {
    const response = await fetch(`${address}/api/school/export`, { headers: { cookie: staff.cookie() } })
    for await (const _ of response.body ?? []);
  }
  const start = () => child.ask('GET me', {})
  const held = Math.min(await longest(start, take()), await longest(start, take()), await longest(start, take()))
  console.log(`Another request during an export of 10,000 results: ${held.toFixed(0)} ms, at most 50 ms wanted`)
}
