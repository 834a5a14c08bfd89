import { afterAll, afterEach, expect, test, vi } from 'vitest'
import { openSite } from '../../tools/site'

// How people get an account, sign in, and keep their way in.

const site = await openSite()
afterAll(() => site.close())
afterEach(() => void vi.useRealTimers())

const password = 'a quiet mango tree'
const institution = {
  accountType: 'institution',
  name: 'नीम विद्यालय',
  phone: '9876543210',
  email: 'head@neem.example',
  username: 'neem',
  password,
} as const
const learner = { accountType: 'individual', name: 'Asha', username: 'Asha.7', password: 'mango', grade: '7' } as const

const hoursLater = (hours: number) => vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + hours * 3_600_000 })

/** The one-time token of a mail to an address, which may come after the answer. */
async function token(to: string, purpose: 'verify' | 'reset') {
  const find = async () => {
    const mail = (await site.mails()).find(mail => mail.includes(`To: ${to}\n`) && mail.includes(`${purpose}=`))
    return mail?.match(/(?:verify|reset)=([\w-]+)/)?.[1]
  }
  await expect.poll(find).toBeTruthy()
  return (await find()) as string
}

test('a school opens its account by the mailed link, and signs in by user ID or address', async () => {
  const staff = site.caller()
  expect(await staff.ask('POST register', institution)).toEqual({})
  expect(await staff.send('POST login', { identifier: 'neem', password })).toMatchObject({
    status: 403,
    code: 'EMAIL_NOT_VERIFIED',
  })
  await staff.ask('POST verify-email', { token: await token(institution.email, 'verify') })
  expect((await staff.send('GET me')).code).toBe('AUTH_REQUIRED')
  for (const identifier of ['NEEM', 'Head@neem.example']) await staff.ask('POST login', { identifier, password })
  const { school, ...account } = await staff.ask('GET me', {})
  expect(account).toEqual({ role: 'school', actorId: `school:${school.id}`, username: 'neem', platformOwner: false })
  expect(school).toEqual({
    id: expect.stringMatching(/^[\da-f-]{36}$/),
    name: 'नीम विद्यालय',
    verified: true,
    emailHint: 'h•••@n•••.example',
    schoolCode: expect.stringMatching(/^[A-Z\d]{6}$/),
  })
})

test('a learner without an e-mail address plays at once, and gets back in by the recovery code', async () => {
  const child = site.caller()
  const { recoveryCode = '', ...account } = await child.ask('POST register', learner).then(answer => {
    if (!('role' in answer)) throw new Error('Not signed in')
    return answer
  })
  expect(await child.ask('GET me', {})).toEqual(account)
  expect(account).toEqual({
    role: 'individual',
    actorId: `student:${account.student?.id}`,
    username: 'Asha.7',
    platformOwner: false,
    school: { id: expect.any(String), name: 'Asha', verified: true },
    student: { id: expect.any(String), name: 'Asha', grade: '7', studentCode: '' },
  })
  const typed = recoveryCode.toLowerCase().replaceAll('-', ' ')
  const next = await child.ask('POST reset-recovery', { username: 'asha.7', recoveryCode: typed, password: 'papaya' })
  expect(next.recoveryCode).not.toBe(recoveryCode)
  expect((await child.send('GET me')).status).toBe(401)
  await child.ask('POST login', { identifier: 'asha.7', password: 'papaya' })
})

test.each([
  [{ ...institution, email: '' }],
  [{ ...institution, phone: undefined }],
  [{ ...institution, phone: '12345' }],
  [{ ...institution, name: 'N' }],
  [{ ...institution, email: 'head@neem' }],
  [{ ...learner, username: undefined }],
  [{ ...learner, username: 'as' }],
  [{ ...learner, password: 'abc' }],
  [{ ...learner, grade: '13' }],
  [{ ...learner, accountType: 'owner' }],
])('no account comes of %o', async registration => {
  expect(await site.caller().send('POST register', registration)).toMatchObject({ status: 400, code: 'VALIDATION' })
})

test('a school hears of its own why its password is too short', async () => {
  const { body } = await site.caller().send('POST register', { ...institution, password: 'eleven char' })
  expect(body.error.message).toBe('Use a password of 12 to 128 characters.')
})

test('a user ID that nobody confirms is free again after two days', async () => {
  const register = (email: string) => site.caller().send('POST register', { ...institution, username: 'palash', email })
  expect((await register('typo@palash.example')).status).toBe(200)
  expect((await register('head@palash.example')).code).toBe('USERNAME_TAKEN')
  hoursLater(49)
  expect((await register('head@palash.example')).status).toBe(200)
})

test('a lost first mail is made good by a new password', async () => {
  const staff = site.caller()
  const email = 'office@banyan.example'
  await staff.ask('POST register', { ...institution, username: 'banyan', email })
  await staff.ask('POST forgot', { email })
  const link = await token(email, 'reset')
  const renewed = 'a louder mango tree'
  expect((await staff.send('POST reset', { token: link, password: 'short' })).code).toBe('VALIDATION')
  await staff.ask('POST reset', { token: link, password: renewed })
  await staff.ask('POST login', { identifier: 'banyan', password: renewed })
})

test('a user ID can be changed, also in its capitals alone, but not to another’s', async () => {
  const child = site.caller()
  await child.ask('POST register', { ...learner, username: 'ravi' })
  const change = { currentPassword: learner.password }
  expect((await child.ask('POST username', { ...change, username: 'Ravi' })).username).toBe('Ravi')
  expect((await child.send('POST username', { ...change, username: 'NEEM' })).code).toBe('USERNAME_TAKEN')
  await child.ask('POST username', { ...change, username: 'ravi.8', newPassword: 'guava' })
  await child.ask('GET me', {})
  await site.caller().ask('POST login', { identifier: 'ravi.8', password: 'guava' })
})

test('without a mail setting, learners still register, and schools are told', async () => {
  const silent = await openSite({ MAIL_DIR: '' })
  const visitor = silent.caller()
  const answers = [
    await visitor.send('POST register', institution),
    await visitor.send('POST forgot', { email: 'head@neem.example' }),
    await visitor.send('POST register', { ...learner, username: institution.username }),
  ]
  expect(answers.map(({ status, code }) => code ?? status)).toEqual(['MAIL_UNAVAILABLE', 'MAIL_UNAVAILABLE', 200])
  expect(answers[0].headers.get('retry-after')).toBe('15')
  const remarks = silent.log.filter(line => !line.startsWith(String(new Date().getFullYear())))
  expect(remarks).toEqual(Array(2).fill('A mail could not be sent: SMTP_URL is not set.'))
  await silent.close()
})
