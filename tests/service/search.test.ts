/*
 * Calls the list routes directly, with a service made by hand, to see what a search finds when it
 * takes several turns and others write in between. openSchool builds that service: its inTurn does
 * the work, counts the turn and then lets a given function change the store. allOf follows the
 * cursors to the end, and the tests compare the joined pages with the order in which the rows were
 * laid down.
 */
import { afterAll, expect, test } from 'vitest'
import { attemptRoutes, keepAttempt } from '../../service/school/attempts'
import type { Call, Service } from '../../service/school/route'
import type { Session } from '../../service/school/sessions'
import { studentRoutes } from '../../service/school/students'
import { finishedGame, openSite } from '../../tools/site'

// How long lists are searched while others go on.

const site = await openSite()
afterAll(() => site.close())
const { store } = site

/** A new school, and its service, where something happens after each turn. */
async function openSchool(username: string, happens = () => {}) {
  await site.school({ name: 'नीम विद्यालय', username, password: 'a quiet mango tree' })
  const { schoolId } = store.get('SELECT school_id AS schoolId FROM login WHERE username = ?', username) as Session
  let turns = 0
  const inTurn = async (_: unknown, work: () => unknown) => {
    // The work is finished before anything else happens, so a change shows at the earliest in the
    // next turn.
    const result = work()
    turns++
    await store.change(happens)
    return result
  }
  // The routes get just these two members, so one that needs more of the service would fail in
  // these tests.
  const service = { store, inTurn } as unknown as Service
  return { service, who: { schoolId } as Session, call: { asker: {} } as Call, turns: () => turns }
}

/** Everything that a list gives, page by page. */
async function allOf<Row>(ask: (cursor: string) => Promise<{ rows: Row[]; nextCursor?: string }>) {
  const found: Row[] = []
  let cursor: string | undefined = ''
  do {
    const page: { rows: Row[]; nextCursor?: string } = await ask(cursor)
    found.push(...page.rows)
    cursor = page.nextCursor
  } while (cursor)
  return found
}

test('of results that come during a search none shows twice, and none hides an older one', async () => {
  // The callback uses play and turns before they are set up below, which works because it first
  // runs in a turn of the search. Two of its names repeat older games and the third is new each
  // time.
  const { service, who, call, turns } = await openSchool('results', () =>
    play(['Asha 0', 'Asha 1199', `Asha x${turns()}`]),
  )
  // Ten seconds back, so that the old games, spread over 400 ms, all come before those added
  // during the search.
  const start = Date.now() - 10_000
  function play(names: string[], createdAt?: number) {
    const account = { id: '', role: 'school', schoolId: who.schoolId, name: '', code: '' } as const
    return names.map(studentName => {
      const game = finishedGame({ studentName })
      keepAttempt(store, account, game, createdAt)
      return game.attemptId
    })
  }
  // 7 and 1200 share no factor, so each name comes once but out of order: index 172 gives 1204 %
  // 1200, Asha 4. Three games share each moment.
  const games = await store.change(() =>
    Array.from({ length: 1200 }, (_, index) => play([`Asha ${(index * 7) % 1200}`], start + Math.floor(index / 3))),
  )
  const found = await allOf(async cursor => {
    const { attempts, nextCursor } = await attemptRoutes(service)['GET attempts'].answer(
      { name: 'asha', limit: '100', cursor },
      who,
      call,
    )
    return { rows: attempts, nextCursor }
  })
  // The games fill twelve pages of 100, so more turns than that show that others got in between.
  expect(turns()).toBeGreaterThan(12)
  expect(found.map(({ attemptId }) => attemptId)).toEqual(games.flat().reverse())
})

test('the students of a large school are found wherever they stand in its list', async () => {
  const { service, who, call, turns } = await openSchool('students')
  const moment = Date.now()
  const names = Array.from({ length: 1700 }, (_, index) => (index % 170 ? `Asha ${index}` : `Zoya ${index}`))
  await store.change(() => {
    // The list runs from the newest to the oldest and within a moment from the highest id down,
    // which is the order of names. Ids keep four digits, so they sort as text. Index 1500, for
    // example, gets id 8499, a time 500 ms earlier, and is inactive.
    for (const [index, name] of names.entries())
      store.run(
        `INSERT INTO login (id, school_id, role, password, name, grade, code, active, created_at)
         VALUES (?, ?, 'student', '', ?, '5', ?, ?, ?)`,
        // A thousand of one moment come by their ids.
        ...[
          String(9999 - index),
          who.schoolId,
          name,
          String(index),
          Number(index < 1000),
          moment - Math.max(0, index - 1000),
        ],
      )
  })
  const { answer } = studentRoutes(service)['GET students']
  const find = async (filters: { name?: string; status?: string }, limit: string) => {
    const students = await allOf(async cursor => {
      const { students, nextCursor } = await answer({ ...filters, limit, cursor }, who, call)
      return { rows: students, nextCursor }
    })
    return students.map(({ name }) => name)
  }
  expect(await find({}, '100')).toEqual(names)
  const before = turns()
  expect(await find({ name: 'zoya' }, '3')).toEqual(names.filter(name => name.startsWith('Zoya')))
  // Ten Zoyas, 170 places apart, fill four pages of three; more turns mean that a page can take
  // several.
  expect(turns() - before).toBeGreaterThan(4)
  // The text matches inside a name, so Zoya 1530 belongs to the hundred. Asha 15 and Asha 150 to
  // 159 match as well, but they are active and drop out.
  expect(await find({ name: 'a 15', status: 'inactive' }, '20')).toEqual(names.slice(1500, 1600))
})
