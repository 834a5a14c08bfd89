/*
 * Runs a site inside the test process and calls its account routes as separate visitors, from
 * registration and mailed links to sign-in, recovery and changed user IDs. A caller keeps its
 * cookie between requests; ask gives the body of an answer, send its status, code and headers.
 * Most tests share one site and its database, so they use different user IDs and addresses, and
 * one relies on the school made first. Time is moved by faking the clock, and old or rare states
 * are written straight into the store.
 */
import { scryptSync } from 'node:crypto'
import { rename } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { afterAll, afterEach, expect, test, vi } from 'vitest'
import { openSite } from '../../tools/site'

// How people get an account, sign in, and keep their way in.

const site = await openSite()
afterAll(() => site.close())
// Without this, a test that moved the clock would leave the later ones in its future, where links
// and sessions may have expired.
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
/**
 * Learners may have a short password such as this one of 5 letters, while a school needs at least
 * 12 characters.
 */
const learner = { accountType: 'individual', name: 'Asha', username: 'Asha.7', password: 'mango', grade: '7' } as const

/**
 * Date alone is faked, so real waiting goes on as usual. Each call starts from the present faked
 * time, so steps add up: twice 1,440 hours is 120 days.
 */
const hoursLater = (hours: number) => vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + hours * 3_600_000 })

/** The one-time token of a mail to an address, which may come after the answer. */
async function token(to: string, purpose: 'verify' | 'reset') {
  const find = async () => {
    // Takes the first mail that fits both address and purpose, so an address with several letters
    // of one kind needs another way to tell them apart.
    const mail = (await site.mails()).find(mail => mail.includes(`To: ${to}\n`) && mail.includes(`${purpose}=`))
    return mail?.match(/(?:verify|reset)=([\w-]+)/)?.[1]
  }
  // Polling waits for the letter but does not hand back its value, hence the second search.
  await expect.poll(find).toBeTruthy()
  return (await find()) as string
}

test('a school opens its account by the mailed link, and signs in by user ID or address', async () => {
  const staff = site.caller()
  expect(await staff.ask('POST register', institution)).toEqual({})
  // The password is right here, so the refusal is about the unopened letter. Opening the link
  // confirms the address but does not sign anyone in, as the next request shows.
  expect(await staff.send('POST login', { identifier: 'neem', password })).toMatchObject({
    status: 403,
    code: 'EMAIL_NOT_VERIFIED',
  })
  await staff.ask('POST verify-email', { token: await token(institution.email, 'verify') })
  expect((await staff.send('GET me')).code).toBe('AUTH_REQUIRED')
  // Capitals make no difference, neither in the user ID nor in the address.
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
  // Registering answers a school and a learner differently, and the check for a role narrows the
  // type. The recovery code is split off because GET me, compared below, must not tell it again.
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
  // People copy the code by hand, so lower case and spaces in place of hyphens must do.
  const typed = recoveryCode.toLowerCase().replaceAll('-', ' ')
  // Whoever had the password for a while has changed the user ID.
  await child.ask('POST username', { username: 'thief', currentPassword: 'mango' })
  // The code still opens the account under the user ID it was registered with, and the answer
  // tells the present one. Using it gives out a new code and ends the open session, so whoever
  // held the old password is put out.
  const next = await child.ask('POST reset-recovery', { username: 'asha.7', recoveryCode: typed, password: 'papaya' })
  expect(next).toEqual({ recoveryCode: expect.any(String), username: 'thief' })
  expect(next.recoveryCode).not.toBe(recoveryCode)
  expect((await child.send('GET me')).status).toBe(401)
  await child.ask('POST login', { identifier: 'thief', password: 'papaya' })
})

test('a device used every two months stays signed in all year, and none that lies unused', async () => {
  const child = site.caller()
  const { headers } = await child.send('POST register', { ...learner, username: 'faithful' })
  const [, seconds] = /lumora=.*?Max-Age=(\d+)/.exec(headers.get('set-cookie') ?? '') ?? []
  const visits = ['GET me', 'POST presence', 'GET me', 'POST presence', 'GET me', 'POST presence']
  // Six visits 60 days apart cover 360 days, so each must prolong the session. The cookie has to
  // outlive them too: 6 × 60 × 86,400 is 31,104,000 seconds. A gap of 100 days then ends the
  // session.
  for (const visit of visits) {
    hoursLater(60 * 24)
    expect((await child.send(visit, { active: true })).status).toBe(200)
  }
  expect(Number(seconds), 'the life of its cookie').toBeGreaterThan(visits.length * 60 * 86_400)
  hoursLater(100 * 24)
  expect((await child.send('GET me')).code).toBe('AUTH_REQUIRED')
})

// Each row changes one field of a registration that would be accepted, so the refusal can be put
// down to that field.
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
  // Eleven characters, one below the least allowed, to meet the limit exactly.
  const { body } = await site.caller().send('POST register', { ...institution, password: 'eleven char' })
  expect(body.error.message).toBe('Use a password of 12 to 128 characters.')
})

test('a registration waits a week for its letter to be opened, then its user ID is free again', async () => {
  const register = (email: string) => site.caller().send('POST register', { ...institution, username: 'palash', email })
  // The unopened registration already holds the user ID, so a second one from another address is
  // turned away. After six days its link still works.
  expect((await register('typo@palash.example')).status).toBe(200)
  expect((await register('head@palash.example')).code).toBe('USERNAME_TAKEN')
  hoursLater(6 * 24)
  await site.caller().ask('POST verify-email', { token: await token('typo@palash.example', 'verify') })
  // Back to the present, so that the eight days below are counted from a fresh registration and
  // not on top of the six.
  vi.useRealTimers()

  const late = { ...institution, username: 'late', email: 'late@palash.example' }
  await site.caller().ask('POST register', late)
  hoursLater(8 * 24)
  const link = await token(late.email, 'verify')
  // The same week ends both things: the old link is refused, and the user ID can be registered
  // with another address.
  expect((await site.caller().send('POST verify-email', { token: link })).code).toBe('INVALID_TOKEN')
  expect((await site.caller().send('POST register', { ...late, email: 'head@palash.example' })).status).toBe(200)
})

test('an address copied with the signs around it, and a user ID as letters show it, lead to their account', async () => {
  const [username, email] = ['dps.rohtak', 'principal@dps.example']
  const isIn = async (identifier: string) =>
    (await site.caller().send('POST login', { identifier, password })).status === 200
  const spellings = [email, `${email},`, `${email}; `, `${email}.`, `<${email}>,`]
  await site.caller().ask('POST register', { ...institution, username, email: `<${email}>,` })
  await site.caller().ask('POST verify-email', { token: await token(email, 'verify') })
  // Five spellings of the address and one of the user ID, with the space that a keyboard puts
  // after a full stop, all reach the account registered with the signs around its address.
  expect(await Promise.all([...spellings, 'dps. rohtak'].map(isIn))).toEqual(Array(6).fill(true))

  // Some schools confirmed their address with the signs, before they were dropped.
  await site.store.change(() => site.store.run('UPDATE school SET email = ? WHERE email = ?', `<${email}>,`, email))
  expect(await Promise.all(spellings.map(isIn))).toEqual(Array(5).fill(true))
  await site.caller().ask('POST forgot', { email })
  await token(email, 'reset')
  // One of them then registered again with the address as it is: each account has its own way in.
  const again = { ...institution, username: 'dps-2', email: 'again@dps.example', password: 'a second mango tree' }
  await site.caller().ask('POST register', again)
  await site.caller().ask('POST verify-email', { token: await token(again.email, 'verify') })
  // Registration would drop the signs and meet the older account, so the second school is
  // confirmed under another address and then given the plain one in the store.
  await site.store.change(() => site.store.run('UPDATE school SET email = ? WHERE email = ?', email, again.email))
  // The first school's password is tried. Four spellings now lead to the second account, whose
  // password differs; the last is exactly what the first account has stored, and an exact match
  // goes first.
  expect(await Promise.all(spellings.map(isIn))).toEqual([false, false, false, false, true])
  await site.caller().ask('POST login', { identifier: email, password: again.password })
})

test('digits of a Hindi keyboard open an account like all others', async () => {
  const isIn = async (route: string, sent: object) => (await site.caller().send(route, sent)).status === 200
  const account = { ...learner, username: 'vidya.12', password: 'अ५५७०४१' }
  const child = site.caller()
  const { recoveryCode = '' } = (await child.ask('POST register', account)) as { recoveryCode?: string }
  const { code } = site.store.get(
    'SELECT school.code FROM school JOIN login ON school_id = school.id WHERE username = ?',
    account.username,
  ) as { code: string }
  // Turns the learner into a pupil with a code, so that one account can be tried at both sign-in
  // routes.
  await site.store.change(() =>
    site.store.run(`UPDATE login SET role = 'student', code = '7' WHERE username = ?`, account.username),
  )
  // The pattern matches 0 to 9 alone, and each digit picks the Hindi one at its own place: 12
  // becomes १२. Letters of the code stay as they are.
  const inHindi = (text: string) => text.replace(/\d/g, digit => '०१२३४५६७८९'[Number(digit)])
  // A wrong one is one wrong guess, of which there are ten.
  for (let guess = 0; guess < 9; guess++)
    expect(await isIn('POST login', { identifier: 'vidya.१२', password: `अ१२३${guess}` })).toBe(false)
  for (const password of ['अ५५७०४१', 'अ557041']) {
    expect(await isIn('POST login', { identifier: 'vidya.१२', password })).toBe(true)
    expect(await isIn('POST student-login', { schoolCode: inHindi(code), studentCode: '७', pin: password })).toBe(true)
  }
  // Kept as it was typed, before digits were turned.
  const key = scryptSync('१२३४', 'salt', 32, { N: 16384, r: 8, p: 1 }).toString('base64')
  await site.store.change(() =>
    site.store.run(
      'UPDATE login SET password = ? WHERE username = ?',
      `scrypt$16384$8$1$salt$${key}`,
      account.username,
    ),
  )
  expect(await isIn('POST login', { identifier: 'vidya.12', password: '१२३४' })).toBe(true)
  const lost = { username: 'vidya.12', recoveryCode: inHindi(recoveryCode), password: 'papaya' }
  expect(await isIn('POST reset-recovery', lost)).toBe(true)
})

/** Lets letters fail until it is called again. */
async function breakMail() {
  // With its folder renamed, a letter has nowhere to go and sending fails. The returned function
  // has to be called before later tests wait for mail.
  const folder = join(dirname(site.settings.dataFolder), 'mail')
  await rename(folder, `${folder}-away`)
  return () => rename(`${folder}-away`, folder)
}

test('while no mail can be sent, nobody’s tries to register are used up', async () => {
  const school = { ...institution, username: 'sal', email: 'head@sal.example' }
  // The header gives each request a sender's address of its own, by which tries are counted.
  // Success has no code and is reported as sent.
  const register = async (from: string, username = school.username) =>
    (await site.caller().send('POST register', { ...school, username }, { 'X-Forwarded-For': from })).code ?? 'sent'
  const mend = await breakMail()
  // More failures than the thirty letters allowed, all for one user ID: none may count as a try or
  // hold the name.
  for (let time = 0; time < 31; time++) expect(await register('192.0.2.1')).toBe('MAIL_UNAVAILABLE')
  await mend()
  const answers = []
  for (const username of ['sal-1', 'sal-2', 'sal-3', 'sal-4']) answers.push(await register('192.0.2.1', username))
  expect(answers).toEqual(['sent', 'sent', 'sent', 'RATE_LIMITED'])
  // A stranger who wrote to the school's address three times keeps only himself from it.
  expect(await register('192.0.2.2')).toBe('sent')
  // Different senders and user IDs leave the limit on the school's address as the one reason for
  // refusal. They run at once, so which 26 get through is open, but 26 and the earlier 4 make
  // thirty.
  const strangers = Array.from({ length: 30 }, (_, place) => register(`198.51.100.${place}`, `stranger-${place}`))
  const flood = await Promise.all(strangers)
  expect(flood.filter(answer => answer === 'sent')).toHaveLength(26) // with the four above thirty letters
})

/** A school that has its `first` link for a new password, and asks again while mail is down; `links` are all that came. */
async function forgetfulSchool(username: string) {
  const email = `office@${username}.example`
  await site.caller().ask('POST register', { ...institution, username, email })
  await site.caller().ask('POST verify-email', { token: await token(email, 'verify') })
  const forget = () => site.caller().ask('POST forgot', { email })
  const links = async () =>
    (await site.mails())
      .filter(mail => mail.includes(`To: ${email}\n`))
      .flatMap(mail => mail.match(/(?<=reset=)[\w-]+/)?.[0] ?? [])
  await forget()
  await expect.poll(links).toHaveLength(1)
  // The clock still runs on with real time, and minutesLater makes it jump; setTimeout is faked as
  // well so that waiting retries come due. The log is emptied next so that failures are counted
  // from here.
  vi.useFakeTimers({ toFake: ['setTimeout', 'Date'], shouldAdvanceTime: true })
  site.log.length = 0
  // Read before the mail folder is moved away, since the letters can't be found there afterwards.
  const [first] = await links()
  const mend = await breakMail()
  await forget()
  await expect.poll(failedLetters).toBe(1)
  return { forget, links, first, mend }
}
const failedLetters = () => site.log.filter(line => line.startsWith('A mail could not be sent')).length
const choosePassword = async (link: string, word: string) =>
  (await site.caller().send('POST reset', { token: link, password: word })).code
/**
 * Tries a link without using it up: a live one gets as far as the refusal of the short password, a
 * dead one gives another code.
 */
const works = async (link: string) => (await choosePassword(link, 'short')) === 'VALIDATION'
const minutesLater = (minutes: number) => vi.advanceTimersByTime(minutes * 60_000)

test('a new password’s letter that can’t be sent is tried again, and the older link works until it comes', async () => {
  const { forget, links, first, mend } = await forgetfulSchool('kadamb')
  minutesLater(0.5)
  await forget()
  await expect.poll(failedLetters).toBe(2)
  // Each letter has its own times. The first, asked for at minute 0, is tried again at 1, and the
  // second, from 0.5, at 1.5.
  minutesLater(0.5)
  await expect.poll(failedLetters).toBe(3)
  minutesLater(0.5)
  await expect.poll(failedLetters).toBe(4)
  expect(await works(first)).toBe(true)
  await mend()
  // Now at minute 6, five minutes after the first letter's last try, so it goes out; the second
  // follows at 6.5. An older link dies when a newer letter has been sent, not when it was asked
  // for.
  minutesLater(4.5)
  await expect.poll(links).toHaveLength(2)
  await expect.poll(() => works(first)).toBe(false)
  minutesLater(0.5)
  await expect.poll(links).toHaveLength(3)
  const [, second, third] = await links()
  await expect.poll(() => works(second)).toBe(false)
  // Minute 64.5, which is 64 minutes after the request but 58 after the letter went out. The hour
  // of the link counts from sending, so a delayed letter is not stale on arrival.
  minutesLater(58) // more than an hour after it was asked for
  expect(await works(third)).toBe(true)
})

test('a letter that waits is not sent any more once an older link was used', async () => {
  const { forget, links, first, mend } = await forgetfulSchool('semal')
  // No code means that the password was changed. This makes the waiting letter pointless: a minute
  // later, when its next try is due, it must not go out, so the second link is that of the new
  // request.
  expect(await choosePassword(first, 'a louder mango tree')).toBeUndefined()
  await mend()
  minutesLater(1)
  await forget()
  await expect.poll(links).toHaveLength(2)
  expect(await works((await links())[1])).toBe(true)
})

test('a lost first mail is made good by a new password', async () => {
  const staff = site.caller()
  const email = 'office@banyan.example'
  await staff.ask('POST register', { ...institution, username: 'banyan', email })
  // The first letter is never opened here. The link for a new password goes to the same address,
  // so using it confirms the address too, and the sign-in at the end succeeds. The short password
  // before it does not use the link up.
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
  // The new spelling matches the account's own user ID but for a capital, and must not count as
  // taken by itself. NEEM does collide, with the school of the first test, which has to have run.
  expect((await child.ask('POST username', { ...change, username: 'Ravi' })).username).toBe('Ravi')
  expect((await child.send('POST username', { ...change, username: 'NEEM' })).code).toBe('USERNAME_TAKEN')
  // User ID and password change in one request, and the session that asked for it goes on.
  await child.ask('POST username', { ...change, username: 'ravi.8', newPassword: 'guava' })
  await child.ask('GET me', {})
  await site.caller().ask('POST login', { identifier: 'ravi.8', password: 'guava' })
})

test('without a mail setting, learners still register, and schools are told', async () => {
  const silent = await openSite({ MAIL_DIR: '' })
  const visitor = silent.caller()
  // The requests go in this order on purpose: the learner takes the user ID of the school just
  // refused, which shows that a registration without its letter leaves no claim on the name.
  const answers = [
    await visitor.send('POST register', institution),
    await visitor.send('POST forgot', { email: 'head@neem.example' }),
    await visitor.send('POST register', { ...learner, username: institution.username }),
  ]
  expect(answers.map(({ status, code }) => code ?? status)).toEqual(['MAIL_UNAVAILABLE', 'MAIL_UNAVAILABLE', 200])
  expect(answers[0].headers.get('retry-after')).toBe('15')
  // Lines that begin with the current year are set aside, and what remains is one remark for each
  // of the two letters.
  const remarks = silent.log.filter(line => !line.startsWith(String(new Date().getFullYear())))
  expect(remarks).toEqual(Array(2).fill('A mail could not be sent: SMTP_URL is not set.'))
  // The shared hook closes just the common site, so this one is closed by its own test.
  await silent.close()
})
