import { afterAll, expect, test } from 'vitest'
import type { Answer, NewStudent } from '../../src/accounts/protocol'
import { openSite } from '../../tools/site'

// What a teacher does with the accounts of a class.

const site = await openSite()
afterAll(() => site.close())

const password = 'a quiet mango tree'
let schools = 0

/** A school whose staff's pages are open. */
async function openStaff() {
  const username = `school-${++schools}`
  await site.school({ name: 'नीम विद्यालय', username, password })
  const staff = site.caller()
  await staff.ask('POST login', { identifier: username, password })
  const { school } = await staff.ask('POST reauth', { password })
  const add = (students: NewStudent[], requestId: string = crypto.randomUUID()) =>
    staff.ask('POST students/bulk', { requestId, students })
  return { staff, add, schoolCode: school.schoolCode ?? '' }
}

test('new students get what they need to sign in, and keep what the teacher chose', async () => {
  const { staff, add, schoolCode } = await openStaff()
  const { students } = await add([
    { name: ' मीरा  ', grade: '5' },
    { name: 'Kabir', grade: '6', studentCode: '1', username: 'kabir.k', password: 'guava' },
    { name: 'Zoya', grade: '6' },
  ])
  expect(
    students.map(({ name, grade, studentCode, username, active }) => [name, grade, studentCode, username, active]),
  ).toEqual([
    ['मीरा', '5', '2', `${schoolCode.toLowerCase()}-2`, true],
    ['Kabir', '6', '1', 'kabir.k', true],
    ['Zoya', '6', '3', `${schoolCode.toLowerCase()}-3`, true],
  ])
  expect(students.map(({ pin }) => pin)).toEqual([
    expect.stringMatching(/^[1-9]\d{5}$/),
    'guava',
    expect.stringMatching(/^[1-9]\d{5}$/),
  ])
  const child = site.caller()
  for (const { username, studentCode, pin = '' } of students) {
    // Copied from a table, these may have an unseen sign behind them.
    const [identifier, ...codes] = [username, schoolCode, studentCode].map(text => `${text}\uFEFF`)
    await child.ask('POST login', { identifier, password: pin })
    const { student, school } = await child.ask('POST student-login', {
      schoolCode: codes[0],
      studentCode: codes[1],
      pin,
    })
    expect([student?.studentCode, school.name, school.emailHint]).toEqual([studentCode, 'नीम विद्यालय', undefined])
  }
  const listed = await staff.ask('GET students', {})
  expect(listed.students).toEqual(students.map(({ pin: _, ...student }) => student))
})

test('a batch that is sent again gives the same students with their PINs, and makes no more', async () => {
  const { staff, add } = await openStaff()
  const requestId = crypto.randomUUID()
  const both = await Promise.all([1, 2].map(() => add([{ name: 'Kabir', grade: '6' }], requestId)))
  expect(both[0]).toEqual(both[1])
  expect(await add([{ name: 'Kabir', grade: '6' }], requestId)).toEqual(both[0])
  expect((await staff.ask('GET students', {})).students).toHaveLength(1)
})

test('a batch with a code or user ID that is taken, or a name that lost its letters, makes nobody', async () => {
  const { staff, add } = await openStaff()
  await add([{ name: 'Kabir', grade: '6', studentCode: 'A-1', username: 'taken.id' }])
  const requestId = crypto.randomUUID()
  const meera = { name: 'Meera', grade: '6' }
  for (const [clash, code] of [
    [{ studentCode: 'A-1' }, 'STUDENT_CODE_EXISTS'],
    [{ username: 'Taken.ID' }, 'USERNAME_TAKEN'],
    [{ name: '???? ????' }, 'VALIDATION'],
  ] as const) {
    const students = [meera, { ...meera, ...clash }]
    expect((await staff.send('POST students/bulk', { requestId, students })).code).toBe(code)
  }
  expect((await staff.ask('GET students', {})).students).toHaveLength(1)
  expect((await add([meera], requestId)).students).toHaveLength(1) // once put right, it may keep its name
})

test('whatever new students can’t have is named at once, also what one of them has or another school', async () => {
  const school = await openStaff()
  await (await openStaff()).add([{ name: 'Kabir', grade: '6', username: 'far.away' }])
  await school.add([{ name: 'Kabir', grade: '6', studentCode: 'B-1' }])
  const students = [
    { studentCode: 'B-2', username: 'free.id' },
    { studentCode: 'B-1', username: 'Far.Away' },
    {},
    { username: 'far.away' },
  ].map(chosen => ({ name: 'Meera', grade: '6', ...chosen }))
  const taken = async (students: NewStudent[]) =>
    (await school.staff.send('POST students/bulk', { requestId: crypto.randomUUID(), students })).body.error.taken
  expect(await taken(students)).toEqual([
    { place: 1, code: 'STUDENT_CODE_EXISTS' },
    { place: 1, code: 'USERNAME_TAKEN' },
    { place: 3, code: 'USERNAME_TAKEN' },
  ])
  const twice = { name: 'Meera', grade: '6', username: 'free.id' }
  expect(await taken([twice, twice])).toEqual([{ place: 1, code: 'USERNAME_TAKEN' }])

  // Two teachers send the same list at once.
  const list = ['C-1', 'C-2', 'C-3'].map(studentCode => ({ name: 'Meera', grade: '6', studentCode }))
  const send = () => school.staff.send('POST students/bulk', { requestId: crypto.randomUUID(), students: list })
  const answers = (await Promise.all([send(), send()])).sort((a, b) => a.status - b.status)
  expect(answers.map(({ status, body }) => [status, body.students?.length ?? body.error.taken.length])).toEqual([
    [200, 3],
    [409, 3],
  ])
})

test('a teacher finds students by a part of their name and by whether they may sign in, page by page', async () => {
  const { staff, add } = await openStaff()
  const names = Array.from({ length: 7 }, (_, index) => `Student ${index + 1}`)
  const { students } = await add([...names, 'Élodie', 'ख़ान'].map(name => ({ name, grade: '3' })))
  await staff.ask('POST students/:id/status', { id: students[2].id, active: false })
  const found = async (filters: { name?: string; status?: string }) => {
    const all: string[] = []
    let cursor: string | undefined = ''
    do {
      const page: Answer<'GET students'> = await staff.ask('GET students', { ...filters, limit: '3', cursor })
      all.push(...page.students.map(({ name }) => name))
      cursor = page.nextCursor
    } while (cursor)
    return all
  }
  expect(await found({})).toEqual([...names, 'Élodie', 'ख़ान'])
  expect(await found({ name: 'DENT 7' })).toEqual(['Student 7'])
  expect(await found({ name: 'Élo' })).toEqual(['Élodie'])
  expect([await found({ name: 'खान' }), await found({ name: 'ख़ान' })]).toEqual([['ख़ान'], ['ख़ान']])
  expect(await found({ status: 'inactive' })).toEqual(['Student 3'])
  expect(await found({ name: 'student', status: 'active' })).toEqual(names.filter(name => name !== 'Student 3'))
})

test('a name with blanks or joiners that nobody sees is found as it looks, and by itself', async () => {
  const { staff, add } = await openStaff()
  const looks = [
    ['Asha  Devi', 'asha devi'],
    ['Bela\u00a0Rao', 'bela rao'],
    ['Chand \u00a0   \u00a0Das Rai', 'chand das rai'],
    ['श्रीकृष्\u200dण', 'श्रीकृष्ण'],
    ['श्रीमान्\u200c राव', 'श्रीमान् राव'],
    ['\u200eZoya\u2060 Kh\u200ban', 'zoya khan'],
  ]
  await add(['Ashadevi', ...looks.flat()].map(name => ({ name, grade: '3' })))
  for (const look of looks)
    for (const name of look)
      expect((await staff.ask('GET students', { name })).students.map(({ name }) => name)).toEqual(look)
})

test('whoever guessed too often signs in with a new PIN at once', async () => {
  const { staff, add, schoolCode } = await openStaff()
  const { id, studentCode } = (await add([{ name: 'Kabir', grade: '6' }])).students[0]
  const child = site.caller()
  const guess = async () => (await child.send('POST student-login', { schoolCode, studentCode, pin: '000000' })).code
  for (let tries = 0; tries < 10; tries++) expect(await guess()).toBe('INVALID_CREDENTIALS')
  expect(await guess()).toBe('RATE_LIMITED')
  const { student } = await staff.ask('POST students/:id/reset-pin', { id })
  await child.ask('POST student-login', { schoolCode, studentCode, pin: student.pin ?? '' })
})

test('whoever has gone by the time a new PIN is ready gets none: the old one still works', async () => {
  const { staff, add, schoolCode } = await openStaff()
  const [kabir, zoya] = (await add(['Kabir', 'Zoya'].map(name => ({ name, grade: '6' })))).students
  const leaving = new AbortController()
  site.server.server.once('request', () => leaving.abort())
  const url = `${site.address}/api/school/students/${kabir.id}/reset-pin`
  const headers = { cookie: staff.cookie(), 'content-type': 'application/json' }
  await expect(fetch(url, { method: 'POST', headers, body: '{}', signal: leaving.signal })).rejects.toThrow('aborted')
  await staff.ask('POST students/:id/reset-pin', { id: zoya.id }) // made after the other, in the same line
  await site.caller().ask('POST student-login', { schoolCode, studentCode: kabir.studentCode, pin: kabir.pin ?? '' })
})
