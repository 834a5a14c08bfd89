import { statfsSync } from 'node:fs'
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { roomForGames } from '../../service/school/room'
import { finishedGame, openSite } from '../../tools/site'

// Games may fill the disk only so far that everyone still signs in.

vi.mock('node:fs', async load => ({ ...(await load<typeof import('node:fs')>()), statfsSync: vi.fn() }))

const MB = 1_000_000
const free = (megabytes: number) =>
  vi.mocked(statfsSync).mockReturnValue({ blocks: 9000, bavail: megabytes, bsize: MB } as never)

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['performance'] })
  free(9000)
})
afterEach(() => void vi.useRealTimers())

type Player = Parameters<ReturnType<typeof roomForGames>>[0]
const inSchool = (id: string, role: 'school' | 'student', schoolId: string, days = 31): Player => {
  const verifiedAt = Date.now() - days * 24 * 3_600_000
  return { id, role, schoolId, schoolKind: 'institution', verifiedAt }
}
const pupil = (id: string, schoolId = 'pine') => inSchool(id, 'student', schoolId)
const learner = (id: string): Player => ({
  id,
  role: 'individual',
  schoolId: `of ${id}`,
  schoolKind: 'individual',
  verifiedAt: null,
})
const pine = inSchool('staff', 'school', 'pine')
const newSchool = (id: string) => inSchool(id, 'school', `of ${id}`, 29)

/** Tells what becomes of games of so many megabytes, without storing any. */
function open() {
  const withRoom = roomForGames('', () => {})
  return (who: Player, megabytes: number, address = 'home', store = async () => true) =>
    withRoom(who, address, megabytes * MB, store).then(
      () => 'stored',
      ({ code }) => code,
    )
}

/** A site with a learner who has finished a game there. */
async function openWithLearner() {
  const site = await openSite()
  onTestFinished(site.close)
  const account = { accountType: 'individual', name: 'Asha', username: 'asha', password: 'mango' } as const
  const device = site.caller()
  await device.ask('POST register', account)
  const known = finishedGame()
  await device.ask('POST attempts', known)
  const play = async (game = finishedGame()) => {
    const { status, headers } = await device.send('POST attempts', game)
    return [status, headers.get('retry-after')]
  }
  return { site, account, device, known, play }
}

test.for([
  ['pupil', pupil('meera')],
  ['learner', learner('asha')],
] as const)('a %s stores 20 MB a day, and what isn’t stored takes nothing of it', async ([, who]) => {
  const store = open()
  await store(who, 15, 'home', async () => false)
  await store(who, 15, 'home', () => Promise.reject(new Error('The disk fails')))
  const answers = [await store(who, 19), await store(who, 2), await store(who, 1)]
  expect(answers).toEqual(['stored', 'RATE_LIMITED', 'stored'])
  vi.advanceTimersByTime(24 * 3_600_000 + 1)
  expect(await store(who, 20)).toBe('stored')
})

test('a school stores 1 GB a day with its pupils, and half of it under its own account', async () => {
  const store = open()
  expect([await store(pine, 490), await store(pine, 11)]).toEqual(['stored', 'RATE_LIMITED'])
  for (let child = 0; child < 25; child++) expect(await store(pupil(`child-${child}`), 20)).toBe('stored')
  expect([await store(pine, 10), await store(pupil('late'), 1)]).toEqual(['stored', 'RATE_LIMITED'])
  expect([await store(pupil('zoya', 'oak'), 20), await store(learner('asha'), 20)]).toEqual(['stored', 'stored'])
})

test.for([
  ['learners', learner, 20, newSchool],
  ['schools that registered in the last month', newSchool, 500, learner],
] as const)(
  'the %s at an address store 1 GB a day, and take nothing from others there',
  async ([, register, most, other]) => {
    const store = open()
    for (let stored = 0; stored < 1000; stored += most) expect(await store(register(`${stored}`), most)).toBe('stored')
    expect(await store(register('late'), 1)).toBe('RATE_LIMITED')
    expect(await store(register('late'), 20, 'elsewhere')).toBe('stored')
    expect([await store(other('other'), 20), await store(pine, 20)]).toEqual(['stored', 'stored'])
  },
)

test('who has stored that much still does everything else, and hears when to send the next game', async () => {
  const { device, known, play } = await openWithLearner()
  const wrong = Array(20).fill({ question: 'x'.repeat(3000), chosen: '1', correct: '2', why: 'x'.repeat(3000) })
  const answers = await Promise.all(
    Array.from({ length: 170 }, () => play(finishedGame({ score: 0, total: 20, wrong }))),
  )
  expect(answers.filter(([status]) => status === 200)).toHaveLength(163)
  expect(answers).toContainEqual([429, '300'])
  expect(await play(known)).toEqual([200, null])
  await device.ask('POST logout', {})
})

test('on a nearly full disk new games wait, everything else goes on, and the log says so once', async () => {
  const { site, account, device, known, play } = await openWithLearner()
  const said = () => site.log.filter(line => line.includes('less than 200 MB are free'))
  free(199)
  expect(await play(), 'before the next look').toEqual([200, null])
  vi.advanceTimersByTime(3000)
  expect(await Promise.all([1, 2, 3].map(() => play()))).toEqual(Array(3).fill([503, '15']))
  expect(said()).toHaveLength(1)
  expect(await play(known)).toEqual([200, null])
  await device.ask('POST logout', {})
  await device.ask('POST login', { identifier: account.username, password: account.password })
  await site.caller().ask('POST register', { ...account, username: 'ravi' })
  free(201)
  vi.advanceTimersByTime(3000)
  expect(await play()).toEqual([200, null])
})

test('what comes between two looks at the disk counts too, and a disk that doesn’t tell is free', async () => {
  free(205)
  const store = open()
  await store(pine, 10, 'home', async () => false)
  expect([await store(pine, 10), await store(pine, 10)]).toEqual(['stored', 'UNAVAILABLE'])
  vi.mocked(statfsSync).mockReturnValue({ blocks: 0, bavail: 0, bsize: MB } as never)
  expect(await open()(pine, 10)).toBe('stored')
  vi.mocked(statfsSync).mockImplementation(() => {
    throw new Error('ENOSYS')
  })
  expect(await open()(pine, 10)).toBe('stored')
})
