import { scrypt } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { afterEach, describe, expect, vi } from 'vitest'
import { keepAttempt } from '../../service/school/attempts'
import type { RouteName, StudentRecord } from '../../src/accounts/protocol'
import { type Caller, finishedGame, openSite, type Site } from '../../tools/site'
import { test as base } from '../browser/visit'

// What people try who want to see, change or be what isn't theirs.

// Hashing is watched, and quick: its real cost would only make the tests slow.
vi.mock('node:crypto', async load => {
  const real = await load<typeof import('node:crypto')>()
  const quick = (...[password, salt, length, , done]: Parameters<typeof scrypt>) =>
    real.scrypt(password, salt, length, { N: 2 }, done)
  return { ...real, scrypt: vi.fn(quick) }
})

const minute = 60_000
const later = (time: number) => vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + time })
/** Moves the clock that only runs forward; the one that people can set stays. */
function afterMinutes(minutes: number) {
  const now = performance.now.bind(performance)
  vi.spyOn(performance, 'now').mockImplementation(() => now() + minutes * minute)
}
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

const password = 'nine green parrots'
const wrong = 'nine green carrots'
const refusal = ({ status, code }: { status: number; code?: string }) => [status, code].filter(Boolean).join(' ')
const all = <Item, Result>(items: readonly Item[], work: (item: Item) => Promise<Result>) =>
  Promise.all(items.map(work))

type School = Awaited<ReturnType<typeof openSchool>>
let schools = 0

/** A school with its staff's pages open on one device and its pupil Meera signed in on another. */
async function openSchool(site: Site) {
  const username = `school-${++schools}`
  await site.school({ name: `School ${schools}`, username, password })
  const staff = await signedIn(site, username)
  const { school } = await staff.ask('POST reauth', { password })
  const [meera] = await addPupils(staff, 'Meera')
  const asMeera = credentials(school.schoolCode, meera)
  const child = site.caller()
  await child.ask('POST student-login', asMeera)
  return { id: school.id, schoolCode: school.schoolCode, username, staff, meera, asMeera, child }
}

async function signedIn(site: Site, identifier: string) {
  const device = site.caller()
  await device.ask('POST login', { identifier, password })
  return device
}

async function addPupils(staff: Caller, ...names: string[]) {
  const students = names.map(name => ({ name, grade: '5' }))
  return (await staff.ask('POST students/bulk', { requestId: crypto.randomUUID(), students })).students
}

const credentials = (schoolCode = '', { studentCode, pin = '' }: StudentRecord) => ({ schoolCode, studentCode, pin })

const learner = (username: string) =>
  ({ accountType: 'individual', name: 'Asha', password, username, grade: '6' }) as const

const institution = (username: string, email = `${username}@example.org`) =>
  ({ accountType: 'institution', name: 'Elm', phone: '9876543210', password, username, email }) as const

/** The one-time token of the latest mail, which may come after the answer: another one than the last. */
async function token(site: Site, purpose: 'verify' | 'reset', to: string, last?: string) {
  const find = async () =>
    (await site.mails())
      .filter(mail => mail.includes(`To: ${to}\n`))
      .join()
      .match(new RegExp(`(?<=${purpose}=)[\\w-]+`, 'g'))
      ?.at(-1)
  await expect.poll(find).not.toBe(last)
  return (await find()) as string
}

const test = base.extend<{ pine: School; oak: School }>({
  pine: async ({ site }, use) => use(await openSchool(site)),
  oak: async ({ site }, use) => use(await openSchool(site)),
})

describe('a route is closed to', () => {
  const rights: Record<RouteName, 'anyone' | 'signed' | 'learner' | 'teacher' | 'staff' | 'owner'> = {
    'GET me': 'signed',
    'POST login': 'anyone',
    'POST student-login': 'anyone',
    'POST register': 'anyone',
    'POST verify-email': 'anyone',
    'POST forgot': 'anyone',
    'POST reset': 'anyone',
    'POST reset-recovery': 'anyone',
    'POST username': 'signed',
    'POST logout': 'anyone',
    'POST presence': 'signed',
    'POST reauth': 'teacher',
    'POST lock': 'signed',
    'GET students': 'staff',
    'POST students/bulk': 'staff',
    'POST students/:id/reset-pin': 'staff',
    'POST students/:id/status': 'staff',
    'POST attempts': 'signed',
    'GET attempts': 'staff',
    'GET attempts/:id': 'staff',
    'GET export': 'staff',
    'GET student-attempts': 'learner',
    'GET student-attempts/:id': 'learner',
    'GET registrations': 'owner',
  }
  const noSession = '401 AUTH_REQUIRED'
  const noStaff = { teacher: '403 STAFF_REQUIRED', staff: '403 STAFF_REQUIRED', owner: '403 OWNER_REQUIRED' }
  const noLearner = { learner: '409 ACTOR_CHANGED', owner: '403 OWNER_REQUIRED' }

  const visitors: [string, (site: Site, school: School) => Caller | Promise<Caller>, Record<string, string>][] = [
    [
      'a stranger',
      site => site.caller(),
      { signed: noSession, learner: noSession, teacher: noSession, staff: noSession, owner: noSession },
    ],
    ['a pupil', (_, { child }) => child, noStaff],
    [
      'a learner with an own account',
      async site => {
        const device = site.caller()
        await device.ask('POST register', learner('asha'))
        return device
      },
      noStaff,
    ],
    [
      'a child with the school’s session',
      (site, { username }) => signedIn(site, username),
      { ...noLearner, staff: '403 TEACHER_LOCKED' },
    ],
    ['the school’s staff', (_, { staff }) => staff, noLearner],
    [
      'the platform’s owner before the password',
      async (site, { username }) => {
        await site.owner(username)
        return signedIn(site, username)
      },
      { staff: '403 TEACHER_LOCKED', owner: '403 TEACHER_LOCKED' },
    ],
  ]

  test.for(visitors)('%s', async ([, visit, refusals], { site, pine }) => {
    const device = await visit(site, pine)
    const closed = Object.entries(rights).filter(([, right]) => refusals[right])
    const answers = await all(closed, async ([route]) => [
      route,
      refusal(await device.send(route.replace(':id', pine.meera.id))),
    ])
    expect(Object.fromEntries(answers)).toEqual(
      Object.fromEntries(closed.map(([route, right]) => [route, refusals[right]])),
    )
  })
})

describe('the staff’s pages are open', () => {
  const isOpen = async (device: Caller) => refusal(await device.send('GET export'))

  test('on the unlocked device alone, until it is locked or signs in again', async ({ site, pine }) => {
    const { staff, username } = pine
    expect([await isOpen(staff), await isOpen(await signedIn(site, username))]).toEqual(['200', '403 TEACHER_LOCKED'])
    await staff.ask('POST lock', {})
    expect(await isOpen(staff)).toBe('403 TEACHER_LOCKED')
    await staff.ask('POST reauth', { password })
    await staff.ask('POST login', { identifier: username, password })
    expect(await isOpen(staff)).toBe('403 TEACHER_LOCKED')
  })

  test('for ten minutes, however busy they are', async ({ pine }) => {
    later(9 * minute)
    expect(await isOpen(pine.staff)).toBe('200')
    later(2 * minute)
    expect(await isOpen(pine.staff)).toBe('403 TEACHER_LOCKED')
  })

  test('no longer when someone puts the clock back', async ({ pine: { staff } }) => {
    expect(await staff.ask('GET me', {})).toHaveProperty('teacherUnlocked')
    later(-60 * minute)
    expect(await isOpen(staff)).toBe('403 TEACHER_LOCKED')
    expect(await staff.ask('GET me', {})).not.toHaveProperty('teacherUnlocked')
    later(65 * minute) // the old end is near again
    expect(await isOpen(staff)).toBe('403 TEACHER_LOCKED')
  })
})

describe('what belongs to others', () => {
  test('a school neither sees nor changes', async ({ pine, oak }) => {
    const { attemptId } = await oak.child.ask('POST attempts', finishedGame())
    const routes = [
      `GET attempts/${attemptId}`,
      `POST students/${oak.meera.id}/reset-pin`,
      `POST students/${oak.meera.id}/status`,
    ]
    expect(await all(routes, async route => (await pine.staff.send(route, { active: false })).status)).toEqual([
      404, 404, 404,
    ])
    expect((await pine.staff.ask('GET attempts', {})).attempts).toEqual([])
    expect((await pine.staff.ask('GET export', {})).attempts).toEqual([])
    expect((await pine.staff.ask('GET students', {})).students.map(({ id }) => id)).toEqual([pine.meera.id])
    await oak.child.ask('POST student-login', oak.asMeera)
  })

  test('a pupil doesn’t see', async ({ site, pine }) => {
    const [ravi] = await addPupils(pine.staff, 'Ravi')
    const friend = site.caller()
    await friend.ask('POST student-login', credentials(pine.schoolCode, ravi))
    const { attemptId } = await pine.child.ask('POST attempts', finishedGame())
    const route = `GET student-attempts/${attemptId}`
    expect([(await pine.child.send(route)).status, (await friend.send(route)).status]).toEqual([200, 404])
    expect((await friend.ask('GET student-attempts', {})).attempts).toEqual([])
  })

  test('no header opens', async ({ pine, oak }) => {
    const tries: [Caller, string, Record<string, string>][] = [
      [pine.staff, 'GET attempts', { 'X-School-ID': oak.id }],
      [pine.staff, 'GET attempts', { 'X-School-ID': pine.id, 'X-Student-ID': pine.meera.id }],
      [pine.child, 'GET attempts', { 'X-School-ID': pine.id }],
      [pine.child, 'GET student-attempts', { 'X-School-ID': pine.id, 'X-Student-ID': oak.meera.id }],
    ]
    expect(
      await all(tries, async ([device, route, headers]) => refusal(await device.send(route, {}, headers))),
    ).toEqual(['409 SCHOOL_CHANGED', '409 ACTOR_CHANGED', '403 STAFF_REQUIRED', '409 ACTOR_CHANGED'])
  })

  test('a teacher’s late sign-out doesn’t end a pupil’s session', async ({ pine: { child, id } }) => {
    expect(refusal(await child.send('POST logout', {}, { 'X-School-ID': id }))).toBe('409 ACTOR_CHANGED')
    await child.ask('GET me', {})
  })
})

describe('a finished game', () => {
  test('counts only for the account that played it', async ({ pine, oak }) => {
    const { staff, child, meera, id } = pine
    const tries: [Caller, string, string?][] = [
      [child, id], // played under the school's own session
      [child, id, oak.meera.id],
      [child, oak.id, meera.id],
      [staff, id, meera.id],
    ]
    const send = async ([device, school, student]: (typeof tries)[number]) =>
      refusal(
        await device.send('POST attempts', finishedGame(), {
          'X-School-ID': school,
          ...(student && { 'X-Student-ID': student }),
        }),
      )
    expect(await all(tries, send)).toEqual([
      '409 ACTOR_CHANGED',
      '409 ACTOR_CHANGED',
      '409 SCHOOL_CHANGED',
      '409 ACTOR_CHANGED',
    ])
    expect((await staff.ask('GET attempts', {})).attempts).toEqual([])
  })

  test('carries the account’s name and code, whatever was sent', async ({ pine }) => {
    await pine.child.ask('POST attempts', finishedGame({ studentName: 'Ravi', studentCode: 'OTHER-1' }))
    const { attempts } = await pine.staff.ask('GET attempts', {})
    expect(attempts).toMatchObject([{ studentName: 'Meera', studentCode: pine.meera.studentCode }])
  })

  test('of one pupil’s thousands buries nobody else’s', async ({ site, pine }) => {
    const { child, staff, meera, id } = pine
    const known = await child.ask('POST attempts', finishedGame()).then(({ attemptId }) => finishedGame({ attemptId }))
    const account = { id: meera.id, role: 'student', schoolId: id, name: meera.name, code: meera.studentCode } as const
    const store = (games: number) =>
      site.store.change(() => {
        for (let game = 0; game < games; game++) keepAttempt(site.store, account, finishedGame())
      })
    await store(498)
    const sent = await all([1, 2, 3], () => child.send('POST attempts', finishedGame()))
    expect(sent.map(refusal).sort()).toEqual(['200', '429 RATE_LIMITED', '429 RATE_LIMITED'])
    expect(sent.some(({ headers }) => Number(headers.get('retry-after')) > 0)).toBe(true)
    expect(refusal(await child.send('POST attempts', known))).toBe('200')
    const own = site.caller()
    await own.ask('POST register', learner('eager'))
    for (const unlimited of [staff, own])
      await all([...Array(501).keys()], () => unlimited.ask('POST attempts', finishedGame()))
    const day = 24 * 60 * minute
    later(-2 * day) // as on a machine that has no battery for its clock
    await child.ask('POST attempts', finishedGame())
    later(3 * day)
    await child.ask('POST attempts', finishedGame())
  })

  test('stays as it was first told, and takes no other’s place', async ({ pine, oak }) => {
    const first = finishedGame()
    const better = { ...first, attemptId: first.attemptId.toUpperCase(), score: 10, wrong: [] }
    await pine.child.ask('POST attempts', first)
    expect(await pine.child.ask('POST attempts', better)).toEqual({ ok: true, attemptId: better.attemptId })
    expect((await pine.staff.send('POST attempts', better)).status).toBe(409)
    await oak.child.ask('POST attempts', better)
    const scores = async ({ staff }: School) => (await staff.ask('GET attempts', {})).attempts.map(({ score }) => score)
    expect([await scores(pine), await scores(oak)]).toEqual([[9], [10]])
  })
})

const guesses = Array.from({ length: 40 }, (_, guess) => String(guess).padStart(6, '0')) // no PIN begins like that

describe('guessing', () => {
  const isWrong = ({ status }: { status: number }) => status === 401

  test('a PIN ends after ten tries, also when all come at once', async ({ site, pine }) => {
    const thief = site.caller()
    const answers = await all(guesses, pin => thief.send('POST student-login', { ...pine.asMeera, pin }))
    expect(answers.filter(isWrong)).toHaveLength(10)
    const next = await thief.send('POST student-login', pine.asMeera)
    expect(refusal(next)).toBe('429 RATE_LIMITED')
    expect(Number(next.headers.get('retry-after'))).toBeGreaterThan(0)
    const [ravi] = await addPupils(pine.staff, 'Ravi')
    await site.caller().ask('POST student-login', credentials(pine.schoolCode, ravi))
    later(16 * minute)
    expect((await thief.send('POST student-login', pine.asMeera)).status).toBe(429)
    afterMinutes(16)
    await thief.ask('POST student-login', pine.asMeera)
  })

  test('shuts out no device that was in the account before, but for its own guesses', async ({ site, pine }) => {
    const { staff, username } = pine
    const signIn = async (device: Caller, word: string, from = '203.0.113.7') =>
      refusal(await device.send('POST login', { identifier: username, password: word }, { 'X-Forwarded-For': from }))
    await staff.ask('POST logout', {})
    const botnet = await all(guesses, word => signIn(site.caller(), word, `198.51.100.${word.slice(-2)}`))
    expect(botnet.filter(answer => answer.startsWith('401'))).toHaveLength(10)
    expect([await signIn(site.caller(), password), await signIn(staff, password)]).toEqual(['429 RATE_LIMITED', '200'])
    const own = await all(guesses, word => signIn(staff, word))
    expect(own.filter(answer => answer.startsWith('401'))).toHaveLength(10)
    expect(await signIn(staff, password)).toBe('429 RATE_LIMITED')
  })

  test('ends where it began with a new PIN', async ({ site, pine }) => {
    const { child, staff, schoolCode, meera, asMeera } = pine
    await all(guesses, pin => child.send('POST student-login', { ...asMeera, pin }))
    expect(refusal(await child.send('POST student-login', asMeera))).toBe('429 RATE_LIMITED')
    const { student } = await staff.ask('POST students/:id/reset-pin', { id: meera.id })
    const signIn = async () => refusal(await child.send('POST student-login', credentials(schoolCode, student)))
    expect([await signIn(), await signIn()]).toEqual(['200', '200'])
    expect(refusal(await site.caller().send('POST student-login', asMeera))).toBe('401 INVALID_CREDENTIALS')
  })

  test('a recovery code, which nobody can, keeps no owner from the right one', async ({ site }) => {
    const { recoveryCode = '' } = (await site.caller().ask('POST register', learner('long-gone'))) as {
      recoveryCode?: string
    }
    const recover = (code: string, from: string) =>
      site
        .caller()
        .send(
          'POST reset-recovery',
          { username: 'long-gone', recoveryCode: code, password: 'ladder' },
          { 'X-Forwarded-For': from },
        )
    const answers = await all([...Array(1010).keys()], code => recover(`AAAA-${code}`, '192.0.2.3'))
    expect(answers.filter(({ code }) => code === 'INVALID_RECOVERY')).toHaveLength(1000)
    expect((await recover(recoveryCode, '192.0.2.3')).status).toBe(200)
    const signIn = { identifier: 'long-gone', password: 'ladder' }
    const answer = await site.caller().send('POST login', signIn, { 'X-Forwarded-For': '192.0.2.3' })
    expect(answer.status).toBe(200)
  })

  test('gains nothing by new devices, and keeps nobody else from the computer', async ({ site, pine }) => {
    const [ravi, zoya] = (await addPupils(pine.staff, 'Ravi', 'Zoya')).map(pupil => credentials(pine.schoolCode, pupil))
    const devices = Array.from({ length: 5 }, () => site.caller())
    await all(devices, device => device.ask('POST student-login', ravi))
    const answers = []
    for (const device of devices)
      answers.push(...(await all(guesses, pin => device.send('POST student-login', { ...pine.asMeera, pin }))))
    expect(answers.filter(isWrong)).toHaveLength(20) // ten for Ravi, and the ten of any stranger
    await devices[0].ask('POST student-login', zoya)
  })

  test('is not what a school does that signs in all at once', async ({ site, pine }) => {
    const pupils = await addPupils(pine.staff, ...Array(100).fill('Ravi'))
    const devices = Array(11).fill(pupils).flat() // more than may fail at an account, and from an address
    const signIn = (pupil: StudentRecord) =>
      site.caller().send('POST student-login', credentials(pine.schoolCode, pupil), { 'X-Forwarded-For': '192.0.2.1' })
    expect(new Set((await all(devices, signIn)).map(({ status }) => status))).toEqual(new Set([200]))
  })

  test.for([
    ['POST reauth', (guess: string) => ({ password: guess })],
    ['POST username', (guess: string) => ({ username: 'new-name', currentPassword: guess })],
  ] as const)('is no easier with a session: %s', async ([route, request], { site, pine }) => {
    const device = await signedIn(site, pine.username)
    const answers = await all(guesses, guess => device.send(route, request(guess)))
    expect(answers.filter(isWrong)).toHaveLength(10)
    expect(refusal(await device.send(route, request(password)))).toBe('429 RATE_LIMITED')
  })

  test.for([
    ['an address, whatever other it claims', (guess: number) => `10.0.0.${guess % 250}, 203.0.113.7`, '203.0.113.8'],
    ['a home with its countless addresses', (guess: number) => `2001:db8:1:2::${guess}`, '2001:db8:1:3::1'],
  ] as const)('a little at many accounts ends too for %s', async ([, from, elsewhere], { site, pine }) => {
    const guess = (account: number, address: string) =>
      site.caller().send('POST login', { identifier: `nobody-${account}`, password }, { 'X-Forwarded-For': address })
    const answers = await all([...Array(1010).keys()], account => guess(account, from(account)))
    expect(answers.filter(isWrong)).toHaveLength(1000)
    expect((await guess(0, elsewhere)).status).toBe(401)
    // The school's computers let everyone in who belongs there, whoever was signed in on them and guesses at another.
    const [ravi, zoya] = (await addPupils(pine.staff, 'Ravi', 'Zoya')).map(pupil => credentials(pine.schoolCode, pupil))
    const another = await signedIn(site, pine.username)
    await all(guesses, pin => another.send('POST student-login', { ...pine.asMeera, pin }))
    const signIns = [
      [pine.child, pine.asMeera],
      [pine.child, ravi],
      [await signedIn(site, pine.username), zoya],
      [site.caller(), ravi],
    ] as const
    const enter = ([device, pupil]: (typeof signIns)[number]) =>
      device.send('POST student-login', pupil, { 'X-Forwarded-For': from(0) })
    expect((await all(signIns, enter)).map(({ status }) => status)).toEqual([200, 200, 200, 429])
  })

  test('needs all of a PIN’s six digits: pupils get each their own', async ({ pine }) => {
    const pins = (await addPupils(pine.staff, ...Array(20).fill('Ravi'))).map(({ pin }) => pin)
    expect(pins.filter(pin => /^[1-9]\d{5}$/.test(pin ?? ''))).toHaveLength(20)
    expect(new Set(pins).size).toBeGreaterThan(15)
  })
})

describe('who is registered', () => {
  /** Everything that an answer tells, with the costly work behind it. */
  async function told(site: Site, route: string, request: unknown) {
    const hashing = vi.mocked(scrypt)
    hashing.mockClear()
    const { status, body, headers } = await site.caller().send(route, request)
    return { status, body, headers: [...headers.keys()], hashes: hashing.mock.calls.map(call => call.slice(2, 4)) }
  }

  test('can’t be found out by signing in', async ({ site, pine }) => {
    const { schoolCode, studentCode } = pine.asMeera
    const pairs = [
      ['POST login', { identifier: pine.username, password: wrong }, { identifier: 'nobody', password: wrong }],
      [
        'POST student-login',
        { schoolCode, studentCode, pin: wrong },
        { schoolCode, studentCode: 'NOBODY', pin: wrong },
      ],
    ] as const
    for (const [route, known, unknown] of pairs) {
      const answer = await told(site, route, known)
      expect(answer).toMatchObject({ status: 401, hashes: [expect.anything()] })
      expect(await told(site, route, unknown)).toEqual(answer)
    }
  })

  test('can’t be found out by registering or asking for a link', async ({ site }) => {
    const known = { ...institution('known'), password: 'five grey herons' }
    await site.caller().ask('POST register', known)
    await site.caller().ask('POST verify-email', { token: await token(site, 'verify', known.email) })

    /** What someone learns who registers an address, then tries the account and its user ID. */
    async function tried(username: string, email: string) {
      const registered = await told(site, 'POST register', institution(username, email))
      const mails = (await site.mails()).filter(mail => mail.includes(`To: ${email}\n`)).length
      const opened = await told(site, 'POST login', { identifier: username, password })
      const byAddress = await told(site, 'POST login', { identifier: email, password })
      const guessed = await told(site, 'POST login', { identifier: email, password: wrong })
      const again = refusal(await site.caller().send('POST register', institution(username)))
      later((7 * 24 - 0.5) * 60 * minute)
      const forgot = await told(site, 'POST forgot', { email })
      await token(site, 'reset', email)
      later(45 * minute)
      const afterWeek = refusal(await site.caller().send('POST register', learner(username)))
      vi.useRealTimers()
      return { registered, mails, opened, byAddress, guessed, again, forgot, afterWeek }
    }
    const unknown = await tried('first', 'unknown@example.org')
    expect(unknown).toMatchObject({
      registered: { status: 200, body: {} },
      mails: 1,
      opened: { status: 403, body: { error: { code: 'EMAIL_NOT_VERIFIED' } } },
      byAddress: { status: 403, body: { error: { code: 'EMAIL_NOT_VERIFIED' } } },
      guessed: { status: 401 },
      again: '409 USERNAME_TAKEN',
      forgot: { status: 200, body: {} },
      afterWeek: '200',
    })
    expect(await tried('second', known.email)).toEqual({ ...unknown, mails: 2 })
  })

  test('can’t be found out by many guesses, nor does registering allow more of them', async ({ site }) => {
    const known = { ...institution('guessed'), password: 'five grey herons' }
    await site.caller().ask('POST register', known)
    await site.caller().ask('POST verify-email', { token: await token(site, 'verify', known.email) })
    const guess = (identifier: string, word: string) => site.caller().send('POST login', { identifier, password: word })
    await all(guesses, word => guess(known.username, word))

    for (const email of [known.email, 'nobody@example.org']) {
      const answers = []
      for (const word of guesses.slice(0, 11)) {
        const own = { ...institution(`${email[0]}-${word}`, email), password: `herons ${word}` }
        await site.caller().send('POST register', own, { 'X-Forwarded-For': `198.51.100.${Number(word)}` })
        answers.push(refusal(await guess(email, own.password)))
      }
      expect(answers).toEqual([...Array(10).fill('403 EMAIL_NOT_VERIFIED'), '429 RATE_LIMITED'])
    }
    // Whoever reads the mailbox begins anew.
    await site.caller().ask('POST verify-email', { token: await token(site, 'verify', 'nobody@example.org') })
    expect((await guess('nobody@example.org', `herons ${guesses[10]}`)).status).toBe(200)
  })

  test('gets no more than three letters an hour, however the address is written', async ({ site }) => {
    const addresses = ['elder@example.org', 'Elder@example.org', 'elder@example.org>', 'elder@example.org']
    const answers = []
    for (const email of addresses) answers.push(refusal(await site.caller().send('POST forgot', { email })))
    expect(answers).toEqual(['200', '200', '200', '429 RATE_LIMITED'])
  })

  test('or not, nobody keeps others at the address from registering, or from a new password', async ({ site }) => {
    const from = { 'X-Forwarded-For': '192.0.2.5' }
    const send = (route: string, request: unknown) => site.caller().send(route, request, from)
    await site.caller().ask('POST register', learner('first-come'))
    vi.mocked(scrypt).mockClear()
    const registrations = await all([...Array(1010).keys()], () => send('POST register', learner('First-come')))
    expect(new Set(registrations.map(refusal))).toEqual(new Set(['409 USERNAME_TAKEN']))
    expect(scrypt).not.toHaveBeenCalled()
    const forgot = await all([...Array(210).keys()], box => send('POST forgot', { email: `${box}@example.net` }))
    expect(forgot.filter(({ status }) => status === 429)).toHaveLength(10)
    for (const registration of [learner('late-comer'), institution('late-school')])
      expect(refusal(await send('POST register', registration))).toBe('200')
    afterMinutes(2)
    expect(refusal(await send('POST forgot', { email: institution('late-school').email }))).toBe('200')
  })

  test('by mail counts apart from those who need none, of whom a whole school may come at once', async ({ site }) => {
    const register = async (registration: object) =>
      refusal(await site.caller().send('POST register', registration, { 'X-Forwarded-For': '192.0.2.6' }))
    const byMail = await all([...Array(205).keys()], place => register(institution(`office-${place}`)))
    expect(byMail.filter(answer => answer === '200')).toHaveLength(200)
    const pupils = await all([...Array(1005).keys()], place => register(learner(`beginner-${place}`)))
    expect(pupils.filter(answer => answer === '200')).toHaveLength(1000)
  })

  test('and blocked or not verified is told to the owner of the password alone', async ({ site, pine }) => {
    await pine.staff.ask('POST students/:id/status', { id: pine.meera.id, active: false })
    await site.caller().ask('POST register', institution('elm'))
    const tries = [
      ['POST student-login', { ...pine.asMeera, pin: '000000' }],
      ['POST student-login', pine.asMeera],
      ['POST login', { identifier: 'elm', password: wrong }],
      ['POST login', { identifier: 'elm', password }],
    ] as const
    expect(await all(tries, async ([route, request]) => refusal(await site.caller().send(route, request)))).toEqual([
      '401 INVALID_CREDENTIALS',
      '403 INVALID_CREDENTIALS',
      '401 INVALID_CREDENTIALS',
      '403 EMAIL_NOT_VERIFIED',
    ])
  })
})

test('a stolen database or log holds no password, PIN, code, link or session', async ({ site, pine }) => {
  const asha = site.caller()
  const { recoveryCode = '' } = (await asha.ask('POST register', learner('secretive'))) as { recoveryCode?: string }
  const pupils = await addPupils(pine.staff, 'Ravi', 'Zoya', 'Kabir')
  await all(pupils, pupil => site.caller().ask('POST student-login', credentials(pine.schoolCode, pupil)))
  const school = institution('secret-school')
  await site.caller().ask('POST register', school)
  await site.caller().ask('POST forgot', { email: school.email })
  await site.caller().send(`POST login?password=${encodeURIComponent(password)}`, { identifier: 'nobody', password })
  const secrets = {
    password,
    inAddress: encodeURIComponent(password),
    recoveryCode,
    recoveryLetters: recoveryCode.replaceAll('-', ''),
    session: /lumora=([\w-]+)/.exec(asha.cookie())?.[1] ?? '',
    device: /lumora-device=([\w.-]+)/.exec(asha.cookie())?.[1] ?? '',
    verify: await token(site, 'verify', school.email),
    reset: await token(site, 'reset', school.email),
  }
  const folder = site.settings.dataFolder
  const stolen = readdirSync(folder).map(file => readFileSync(join(folder, file), 'latin1'))
  expect(stolen.join()).toContain(school.email)
  expect(site.log.join()).toContain('POST /api/school/login 401')
  const isStolen = (secret: string) => [...stolen, ...site.log].some(text => text.includes(secret))
  expect(Object.values(secrets).every(secret => secret.length > 5)).toBe(true)
  expect(Object.entries(secrets).filter(([, secret]) => isStolen(secret))).toEqual([])
  // The six digits of one PIN may stand there by chance, in an id or a hash.
  expect(pupils.every(({ pin = '' }) => isStolen(pin))).toBe(false)
})

describe('a mailed link', () => {
  const change = (site: Site, link: string, word = 'five grey herons') =>
    site.caller().send('POST reset', { token: link, password: word })
  const forget = async (site: Site, email: string, last?: string) => {
    await site.caller().ask('POST forgot', { email })
    return token(site, 'reset', email, last)
  }

  test('works once, for its own purpose, and for a while', async ({ site }) => {
    const { email } = institution('links')
    await site.caller().ask('POST register', institution('links'))
    const verify = await token(site, 'verify', email)
    const open = async () => refusal(await site.caller().send('POST verify-email', { token: verify }))
    expect(refusal(await change(site, verify))).toBe('400 INVALID_TOKEN')
    later(8 * 24 * 60 * minute)
    expect(await open()).toBe('400 INVALID_TOKEN')
    vi.useRealTimers()
    expect([await open(), await open()]).toEqual(['200', '400 INVALID_TOKEN'])

    const older = await forget(site, email)
    const newer = await forget(site, email, older)
    const links = () => site.store.all('SELECT 1 FROM link JOIN school ON school.id = school_id WHERE email = ?', email)
    await expect.poll(links).toHaveLength(1) // the older ends once the newer is on its way
    expect(refusal(await change(site, older))).toBe('400 INVALID_TOKEN')
    expect(refusal(await site.caller().send('POST verify-email', { token: newer }))).toBe('400 INVALID_TOKEN')
    later(61 * minute)
    expect(refusal(await change(site, newer))).toBe('400 INVALID_TOKEN')
    vi.useRealTimers()
    expect(refusal(await change(site, newer, 'too short'))).toBe('400 VALIDATION')
    const twice = await Promise.all([change(site, newer), change(site, newer)])
    expect(twice.map(refusal).sort()).toEqual(['200', '400 INVALID_TOKEN'])
  })

  test('for an address that others registered too names its account, and leaves them outside', async ({ site }) => {
    const email = 'meant-for-one@example.org'
    await site.caller().ask('POST register', { ...institution('rightful', email), password: 'five grey herons' })
    const advertisement = 'Loans at WWW.Loans.com/now, loans.in +91 98765 43210 Govt.Sr.Sec.School'
    await site.caller().ask('POST register', { ...institution('loans.example', email), name: advertisement })
    const letters = (await site.mails()).filter(mail => mail.includes(`To: ${email}\n`))
    expect(letters.map(letter => /Name: (.*)\nUser ID: (.*)/.exec(letter)?.slice(1))).toEqual([
      ['Elm', 'rightful'],
      ['Loans at … … … Govt. Sr. Sec. School', 'loans. example'],
    ])
    const [, link = ''] = /verify=([\w-]+)/.exec(letters[0]) ?? []
    await site.caller().ask('POST verify-email', { token: link })
    expect((await site.caller().send('POST login', { identifier: email, password })).status).toBe(401)
    expect((await site.caller().send('POST login', { identifier: 'loans.example', password })).status).toBe(401)
    await site.caller().ask('POST login', { identifier: email, password: 'five grey herons' })
  })
})

describe('a device stays known, whatever others guess, after', () => {
  type Renewal = (device: Caller, username: string, site: Site) => Promise<unknown>
  const renewals: [string, Renewal][] = [
    [
      'its own change of the password',
      async (device, username) => {
        await device.ask('POST register', learner(username))
        await device.ask('POST username', { username, currentPassword: password, newPassword: 'ladder' })
      },
    ],
    [
      'a recovery code',
      async (device, username) => {
        const answer = await device.ask('POST register', learner(username))
        const { recoveryCode = '' } = answer as { recoveryCode?: string }
        await device.ask('POST reset-recovery', { username, recoveryCode, password: 'ladder' })
      },
    ],
    [
      'a mailed link',
      async (device, username, site) => {
        const { email } = institution(username)
        await device.ask('POST register', { ...learner(username), email })
        await device.ask('POST forgot', { email })
        await device.ask('POST reset', { token: await token(site, 'reset', email), password: 'ladder' })
      },
    ],
  ]

  test.for(renewals)('%s', async ([name, renew], { site }) => {
    const device = site.caller()
    const identifier = name.replaceAll(' ', '-')
    await renew(device, identifier, site)
    const signIn = async (visitor: Caller, word: string) =>
      (await visitor.send('POST login', { identifier, password: word })).status
    await all(Array(11).fill(wrong), word => signIn(site.caller(), word))
    expect([await signIn(site.caller(), 'ladder'), await signIn(device, 'ladder')]).toEqual([429, 200])
  })

  test('an update: proofs once named no account', async ({ site, pine }) => {
    await all(Array(11).fill('000000'), pin => site.caller().send('POST student-login', { ...pine.asMeera, pin }))
    const cookie = pine.child.cookie().replace(pine.meera.id, '')
    expect(cookie).not.toBe(pine.child.cookie())
    expect((await site.caller().send('POST student-login', pine.asMeera, { cookie })).status).toBe(200)
  })
})

describe('a session and its old password end with', () => {
  const changes: [string, (site: Site, school: School) => Promise<unknown>][] = [
    [
      'a blocked account',
      (_, { staff, meera }) => staff.ask('POST students/:id/status', { id: meera.id, active: false }),
    ],
    ['a new PIN', (_, { staff, meera }) => staff.ask('POST students/:id/reset-pin', { id: meera.id })],
    [
      'a new password set on another device',
      async (site, { asMeera, meera: { username } }) => {
        const device = site.caller()
        await device.ask('POST student-login', asMeera)
        await device.ask('POST username', { username, currentPassword: asMeera.pin, newPassword: 'ladder' })
        await device.ask('GET me', {})
      },
    ],
  ]

  test.for(changes)('%s', async ([, change], { site, pine }) => {
    await change(site, pine)
    expect(refusal(await pine.child.send('GET me'))).toBe('401 AUTH_REQUIRED')
    expect(refusal(await site.caller().send('POST student-login', pine.asMeera))).toContain('INVALID_CREDENTIALS')
  })

  const attempts: [string, (site: Site, school: School) => Promise<unknown>][] = [
    ['signing in', (_, { child, asMeera }) => child.send('POST student-login', asMeera)],
    [
      'choosing another',
      (_, { child, meera, asMeera }) =>
        child.send('POST username', { username: meera.username, currentPassword: asMeera.pin, newPassword: 'ladder' }),
    ],
  ]

  test.for(attempts)('a new PIN that comes while the old one is %s', async ([, attempt], { site, pine }) => {
    const hashing = vi.mocked(scrypt)
    const real = hashing.getMockImplementation() as typeof scrypt
    const held = new Promise<() => void>(resolve => {
      hashing.mockImplementationOnce((...asked: Parameters<typeof scrypt>) => resolve(() => real(...asked)))
    })
    const attempting = attempt(site, pine)
    const letGo = await held
    const { student } = await pine.staff.ask('POST students/:id/reset-pin', { id: pine.meera.id }).finally(letGo)
    await attempting
    expect(refusal(await pine.child.send('GET me'))).toBe('401 AUTH_REQUIRED')
    await site.caller().ask('POST student-login', credentials(pine.schoolCode, student))
  })

  test('a recovery code, which works once', async ({ site }) => {
    const device = site.caller()
    const { recoveryCode = '' } = (await device.ask('POST register', learner('forgetful'))) as { recoveryCode?: string }
    const request = { username: 'forgetful', recoveryCode, password: 'ladder' }
    const twice = await Promise.all([1, 2].map(() => site.caller().send('POST reset-recovery', request)))
    expect(twice.map(refusal).sort()).toEqual(['200', '400 INVALID_RECOVERY'])
    expect(refusal(await device.send('GET me'))).toBe('401 AUTH_REQUIRED')
    expect((await site.caller().send('POST login', { identifier: 'forgetful', password })).status).toBe(401)
  })
})

describe('another site', () => {
  test.for([
    [421, { 'Sec-Fetch-Site': 'cross-site' }],
    [421, { 'Sec-Fetch-Site': 'same-site' }],
    [421, { 'Sec-Fetch-Site': 'cross-site', Origin: 'null' }],
    [421, { Origin: 'https://evil.example' }],
    [421, { Origin: 'null' }],
    [421, { 'Content-Type': 'text/plain' }],
    [421, { 'Content-Type': 'application/x-www-form-urlencoded' }],
    [200, { 'Sec-Fetch-Site': 'same-origin', Origin: 'null' }],
    [200, { 'Sec-Fetch-Site': 'same-origin' }],
  ] as const)('gets %i for a post with %j', async ([status, headers], { pine }) => {
    const { staff, meera, child } = pine
    const answer = await staff.send(`POST students/${meera.id}/status`, { active: false }, headers)
    expect(answer.status).toBe(status)
    expect((await child.send('GET me')).status).toBe(status === 200 ? 401 : 200)
  })

  test('neither reads nor frames an answer, and never gets the cookie', async ({ pine }) => {
    const { headers } = await pine.child.send('POST student-login', pine.asMeera, {
      Origin: 'null',
      'Sec-Fetch-Site': 'same-origin',
    })
    const attributes = /^[\w-]+=[\w.-]{43,}; Path=\/api\/school; Max-Age=\d+; HttpOnly; SameSite=Strict$/
    expect(headers.getSetCookie()).toEqual([expect.stringMatching(attributes), expect.stringMatching(attributes)])
    expect(headers.get('content-security-policy')).toContain("frame-ancestors 'none'")
    expect(headers.get('cache-control')).toBe('no-store')
    expect([...headers.keys()].filter(name => name.startsWith('access-control'))).toEqual([])
  })

  test('can’t listen for the cookie either, where people come by https', async () => {
    const site = await openSite({ PUBLIC_URL: 'https://maths.example.org' })
    const { headers } = await site.caller().send('POST register', learner('asha'))
    expect(headers.get('set-cookie')).toMatch(/; Secure$/)
    await site.close()
  })
})

describe('hostile input', () => {
  const id = crypto.randomUUID()
  const posts: [string, Record<string, unknown>][] = [
    ['login', { identifier: 'nobody', password }],
    ['student-login', { schoolCode: 'ABCDEF', studentCode: '1', pin: '123456' }],
    ['register', { ...learner('odd'), email: 'odd@example.org', phone: '9876543210' }],
    ['verify-email', { token: 'x' }],
    ['forgot', { email: 'odd@example.org' }],
    ['reset', { token: 'x', password }],
    ['reset-recovery', { username: 'odd', recoveryCode: 'x', password }],
    ['username', { username: 'odd', currentPassword: wrong, newPassword: password }],
    ['presence', { active: true }],
    ['reauth', { password: wrong }],
    ['students/bulk', { requestId: id, students: [{ name: 'Ravi', grade: '5' }] }],
    [`students/${id}/status`, { active: true }],
    ['attempts', { ...finishedGame(), chapter: 'x', level: 'x', timerSeconds: 1, startedAt: 'x' }],
  ]
  const bodies = ['', '{', 'null', '[]', '"x"', '[{}]', '['.repeat(10_000), '{"a":'.repeat(3000), 'x'.repeat(17_000)]
  const values: unknown[] = [
    null,
    0,
    -1,
    1e99,
    true,
    '',
    ' ',
    '\0',
    '\ud800',
    'x'.repeat(5000),
    [],
    [null],
    {},
    { toString: 1 },
  ]

  test.for(posts)('is refused or put right: %s', async ([path, request], { pine }) => {
    const { staff } = pine
    const asWhole = await all(bodies, async body => refusal(await staff.send(`POST ${path}`, body)))
    expect(new Set(asWhole)).toEqual(new Set(['400 VALIDATION']))
    const fields: object[] = Object.keys(request).flatMap(field =>
      values.map(value => ({ ...request, [field]: value })),
    )
    const items = values.map(value => ({ ...request, students: [value], wrong: [value] }))
    for (const body of [...fields, ...items, JSON.parse(`{"__proto__":{"active":true}}`)])
      expect((await staff.send(`POST ${path}`, body)).status, JSON.stringify(body).slice(0, 300)).toBeLessThan(500)
  })

  test.for([
    ['GET attempts?cursor=x', 400],
    ['GET attempts?cursor=JyBPUiAxPTEgLS0', 400], // ' OR 1=1 --
    [`GET attempts?cursor=${Buffer.from('9e99 1').toString('base64url')}`, 400],
    ['GET students?cursor=x', 400],
    ['GET attempts?from=yesterday', 400],
    ["GET export?to=2026-01-01'--", 400],
    ['GET attempts?name=a&name=b', 400],
    ['GET attempts?name[]=a', 200],
    ["GET attempts/'%20OR%201=1--", 404],
    ['GET attempts/%00', 404],
    ['GET attempts/%zz', 400],
    ['GET attempts/..%2Fme', 404],
    ['GET __proto__', 404],
  ] as const)('%s is answered %i', async ([route, status], { pine }) => {
    expect((await pine.staff.send(route)).status).toBe(status)
  })

  test('finds no more than was asked for', async ({ pine }) => {
    await addPupils(pine.staff, ...Array(101).fill('Ravi'))
    const found = async (query: object) => (await pine.staff.send('GET students', query)).body.students.length
    expect(await all([{ name: '%' }, { name: '_' }, { limit: '1000' }, { limit: '-1' }], found)).toEqual([0, 0, 100, 1])
  })

  test('that a game may carry keeps no game out', async ({ pine }) => {
    const extras = ['studentCode', 'chapter', 'topic', 'level', 'timerSeconds', 'lang', 'startedAt', 'finishedAt']
    const games = extras.flatMap(field => values.map(value => finishedGame({ [field]: value })))
    const answers = await all(games, finished => pine.staff.send('POST attempts', finished))
    expect(answers.map(({ body }) => body)).toEqual(games.map(({ attemptId }) => ({ ok: true, attemptId })))
    const { attempts } = await pine.staff.ask('GET export', {})
    expect(attempts).toHaveLength(games.length)
  })

  test('that nobody reads takes little room', async ({ site, pine }) => {
    const { attemptId } = await pine.child.ask('POST attempts', finishedGame({ topic: 'x'.repeat(1_000_000) }))
    const [{ game }] = site.store.all<{ game: string }>(
      'SELECT game FROM attempt_detail JOIN attempt ON attempt.id = attempt WHERE attempt_id = ?',
      attemptId,
    )
    expect(JSON.parse(game)).toEqual({ topic: 'x'.repeat(300) })
  })

  test('is a game’s of the greatest size too, which is stored', async ({ pine }) => {
    const long = (length: number) => 'क'.repeat(length)
    const wrongAnswer = { question: long(3000), chosen: long(2000), correct: long(1999), why: long(6000) }
    const greatest = () => finishedGame({ score: 0, total: 100, wrong: Array(100).fill(wrongAnswer) })
    // One after the other, as they come after days without a connection.
    for (let game = 0; game < 4; game++) await pine.child.ask('POST attempts', greatest())
    const { attemptId } = await pine.child.ask('POST attempts', greatest())
    const { attempt } = await pine.child.ask('GET student-attempts/:id', { id: attemptId })
    expect(attempt.wrong).toEqual(Array(100).fill(wrongAnswer))
  })
})

test('a class of 1,000 gets all that a pupil may have, and no password is hashed when one can’t', async ({ pine }) => {
  const students = Array.from({ length: 1000 }, (_, place) => ({
    name: 'क'.repeat(120),
    grade: '12',
    studentCode: `${place}`.padEnd(60, '-'),
    username: `${place}`.padEnd(32, '-'),
    password: `${place}`.padEnd(128, 'क'),
  }))
  const create = async (list: object[]) =>
    (await pine.staff.send('POST students/bulk', { requestId: crypto.randomUUID(), students: list })).body
  vi.mocked(scrypt).mockClear()
  const { error } = await create(students.with(-1, { ...students[999], username: pine.username }))
  expect(error.taken).toEqual([{ place: 999, code: 'USERNAME_TAKEN' }])
  expect(scrypt).not.toHaveBeenCalled()
  const created = students.map(({ password, ...student }) => ({ ...student, pin: password }))
  expect((await create(students)).students).toMatchObject(created)
})

describe('the owner of the platform', () => {
  test('is nobody who says so', async ({ site }) => {
    const device = site.caller()
    const claims = { platformOwner: true, owner: 1, role: 'school', verified: true }
    const { body } = await device.send('POST register', { ...learner('owner'), ...claims })
    expect(body).toMatchObject({ role: 'individual', platformOwner: false })
    expect(refusal(await device.send('GET registrations'))).toBe('403 OWNER_REQUIRED')
  })

  test('needs a long password', async ({ site }) => {
    const device = site.caller()
    await device.ask('POST register', { ...learner('chosen'), password: 'ladder' })
    await site.owner('chosen')
    expect(refusal(await device.send('POST reauth', { password: 'ladder' }))).toBe('400 VALIDATION')
    expect(refusal(await device.send('GET registrations'))).toBe('403 TEACHER_LOCKED')
  })
})
