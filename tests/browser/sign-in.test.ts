/*
 * Walks through the account page at `/school` the way people use it: registering, signing in,
 * recovering by code or mailed link, changing the user ID and signing out. `fillIn` and `twice`
 * put values into the form, `status` and `mailed` read what comes back. `device` is one browser
 * context whose tabs and direct requests share their cookies; several tests use that to change who
 * is signed in behind an open page. Others hold, cut or delay the sign-out request to see whose
 * session survives.
 */
import type { Page, Route } from 'playwright-core'
import { describe, expect } from 'vitest'
import { outcomeOf } from '../../tools/browser'
import { finishedGame, type Site } from '../../tools/site'
import { canPlay, expectAccessible, expectPlayer, handleNext, password, signIn, signUp, test } from './visit'

/**
 * The keys are ids of fields, filled one after another in the order given. What a field held
 * before is replaced, and fields not named keep their values.
 */
const fillIn = async (page: Page, fields: Record<string, string>) => {
  for (const [id, value] of Object.entries(fields)) await page.fill(`#${id}`, value)
}
/**
 * The password and its repetition, to be spread into the fields for `fillIn`.
 */
const twice = (value: string) => ({ accountPassword: value, accountConfirm: value })
const status = (page: Page) => page.locator('#authStatus')

/** A person sees it without scrolling. */
const expectInSight = (page: Page, id: string) =>
  expect
    .poll(() =>
      page.evaluate(id => {
        // The rectangle is measured from the edge of the window, so both conditions together mean
        // that the whole element is in view, not just a part of it.
        const { top, bottom } = (document.getElementById(id) as HTMLElement).getBoundingClientRect()
        return top >= 0 && bottom <= innerHeight
      }, id),
    )
    .toBe(true)

/** The path of the link in the latest mail. */
async function mailed(site: Site, purpose: 'verify' | 'reset') {
  // Finds the links of one purpose in all mails and takes the last. Without a match the result is
  // undefined, and the poll below asks again. The match begins at `/school`, so the address of the
  // server is left out, and it expects a Hindi link.
  const found = async () =>
    (await site.mails())
      .join('\n')
      .match(new RegExp(`/school\\?lang=hi\\S*${purpose}=\\S+`, 'g'))
      ?.pop()
  await expect.poll(found).toBeTruthy()
  return (await found()) as string
}

describe.each([
  ['hi', 'सही यूज़र आईडी लिखें', 'यूज़र आईडी, ईमेल या पासवर्ड जाँचें।'],
  ['en', 'Enter a valid user ID', 'Check your user ID or email and your password.'],
])('in "%s"', (lang, badId, wrongPassword) => {
  test('a child makes an account, loses the password and comes back with the recovery code', async ({ page, site }) => {
    const username = `asha-${lang}-7`
    await page.goto(`/school?lang=${lang}&mode=register`)
    // Letters of another script are refused in a user ID. Afterwards just the ID is typed again,
    // so the passwords must have stayed in the form.
    await fillIn(page, { accountUsername: 'आशा', ...twice('1234') })
    await page.click('#submitForm')
    await expect.poll(() => status(page).textContent()).toContain(badId)
    // The last character is a Devanagari 7. The account is found later under the name with a plain
    // 7.
    await page.fill('#accountUsername', `asha-${lang}-७`)
    await page.click('#submitForm')
    const code = page.locator('#recoveryCode')
    // Four groups of four characters with hyphens between them, 19 characters in all.
    await expect.poll(() => code.textContent()).toMatch(/^(\w{4}-){3}\w{4}$/)
    await expectInSight(page, 'recoveryPanel')
    await expectAccessible(page)
    const written = (await code.textContent()) as string

    await page.click('#signOut')
    // The password is wrong on purpose. Pressing the tab that is already chosen must not clear the
    // fields, or the message about the password could not come.
    await fillIn(page, { accountEmail: username, accountPassword: 'forgotten' })
    await page.click('#loginTab') // easily taken for the button below the form
    await page.click('#submitForm')
    await expect.poll(() => status(page).textContent()).toBe(wrongPassword)
    await expectAccessible(page)

    // A separate caller who knows the old password changes the user ID, so the child now knows a
    // name that the account no longer has.
    const thief = site.caller()
    await thief.ask('POST login', { identifier: username, password: '1234' })
    await thief.ask('POST username', { username: `stolen.${lang}`, currentPassword: '1234' })
    await page.click('#forgotPassword')
    await page.click('#recoveryTab')
    // The name typed for signing in is carried over to the recovery form.
    expect(await page.inputValue('#recoverUsername')).toBe(username)
    // The old name together with the code still finds the account, and the code is accepted in
    // small letters.
    await fillIn(page, { recoverCode: written.toLowerCase(), ...twice('guava') })
    await page.click('#submitForm')
    await expect.poll(() => code.textContent()).toMatch(/^(\w{4}-){3}\w{4}$/)
    // A code that has been used is replaced by a new one.
    expect(await code.textContent()).not.toBe(written)
    await expectInSight(page, 'recoveryPanel')
    // The child learns here which name the account has now.
    expect(await page.inputValue('#accountEmail')).toBe(`stolen.${lang}`)
    await page.fill('#accountEmail', `stolen. ${lang}`) // as letters show it
    await page.fill('#accountPassword', 'guava')
    await page.click('#submitForm')
    await page.waitForURL(`${site.address}/?lang=${lang}`)
    // Neither the new password nor the first code may remain in the browser's storage after
    // signing in.
    const stored = await page.evaluate(() => JSON.stringify(localStorage))
    for (const secret of ['guava', written]) expect(stored).not.toContain(secret)
  })
})

test('an e-mail typed for signing in goes into a registration in plain sight, also a learner’s', async ({ page }) => {
  await page.goto('/school')
  await page.fill('#accountEmail', 'mother@example.in')
  await page.click('#registerTab')
  expect(await page.isVisible('#accountEmail')).toBe(true)
  // Changing the kind of account and back again must neither lose the address nor hide it.
  await page.click('#chooseInstitution')
  await page.click('#chooseIndividual')
  expect(await page.inputValue('#accountEmail')).toBe('mother@example.in')
  expect(await page.isVisible('#accountEmail')).toBe(true)

  await page.click('#loginTab')
  await page.click('#forgotPassword')
  await page.click('#backToLogin')
  // This is a user ID and no e-mail address, so it must not go along, and a learner's form has no
  // reason to show the field.
  await page.fill('#accountEmail', 'asha01')
  await page.click('#registerTab')
  expect(await page.isVisible('#accountEmail'), 'with nothing in it').toBe(false)
})

test('the next one who registers here finds nothing that the last one typed', async ({ page }) => {
  await page.goto('/school?mode=register')
  // The optional part has to be open before its fields can be filled.
  await page.click('#optional summary')
  await page.selectOption('#accountGrade', '8')
  await fillIn(page, {
    accountUsername: 'registered',
    accountName: 'आशा',
    accountPhone: '9876543210',
    ...twice('1234'),
  })
  await page.click('#submitForm')
  await page.click('#signOut')
  await page.click('#registerTab')
  const fields = page.locator('#schoolForm input, #schoolForm select')
  // The joined values are empty just when each single one is, so a leftover anywhere in the form
  // shows up in the message.
  expect(await fields.evaluateAll(all => (all as HTMLInputElement[]).map(({ value }) => value).join(''))).toBe('')
})

test('the one-time token of a mailed link goes out with none of the page’s requests', async ({ page }) => {
  const sent: Promise<Record<string, string>>[] = []
  // The navigation itself has to carry the token in its address. The other requests are gathered
  // with their headers, where a referrer would give it away.
  page.on('request', request => request.isNavigationRequest() || sent.push(request.allHeaders()))
  await page.goto('/school?lang=hi&reset=once-only')
  page.removeAllListeners('request')
  // Without this, the check below would also pass if no request had been seen.
  expect(sent.length).toBeGreaterThan(3)
  expect(JSON.stringify(await Promise.all(sent))).not.toContain('once-only')
})

test('going back in the browser shows nobody the last one’s recovery code', async ({ device, page }) => {
  await page.goto('/school?mode=register')
  await fillIn(page, { accountUsername: 'back', ...twice('1234') })
  // Expects a filled form: sends it, waits for the code, and then acts as if the page had been
  // left and was brought back after a sign-out. Returns the code for the next recovery.
  async function comeBack() {
    await page.click('#submitForm')
    await expect.poll(() => page.textContent('#recoveryCode')).toBeTruthy()
    const recoverCode = (await page.textContent('#recoveryCode')) ?? ''
    await device.clearCookies() // signed out in the game
    const loaded = page.waitForEvent('load')
    // `persisted` is what a browser reports when it restores a page from memory with its old
    // content. The page has to load anew, and the wait for that begins before the event is sent.
    await page.evaluate(() => dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true })))
    await loaded
    expect(await page.textContent('#recoveryCode')).toBe('')
    expect(await page.isVisible('#schoolForm')).toBe(true)
    return recoverCode
  }
  const recoverCode = await comeBack()
  await page.goto('/school')
  await page.click('#forgotPassword')
  await page.click('#recoveryTab')
  // Recovering brings a new code onto the page, which has to vanish in the same way as the first.
  await fillIn(page, { recoverUsername: 'back', recoverCode, ...twice('guava') })
  await comeBack()
})

test('a school registers, opens its mailed link and later chooses a new password by mail', async ({ page, site }) => {
  await page.goto('/school?accountType=institution&mode=register')
  // Three fields are wrong at once. Each round below expects the message and the focus for the
  // first one still wrong, then corrects that field, so the order of the rows matters.
  await fillIn(page, { accountName: 'D', accountPhone: '098765', accountEmail: 'x', ...twice(password) })
  for (const [text, field, value] of [
    ['नाम में', 'accountName', 'दयानंद पब्लिक स्कूल'],
    ['संपर्क नंबर', 'accountPhone', '(98765) 432-10'],
    ['सही ईमेल पता', 'accountEmail', 'office@dps.example'],
  ]) {
    await page.click('#submitForm')
    await expect.poll(() => status(page).textContent()).toContain(text)
    expect(await page.evaluate(() => document.activeElement?.id)).toBe(field)
    await expectInSight(page, 'authStatus')
    await page.fill(`#${field}`, value)
  }
  // No account exists yet, as the attempts so far were refused: the heading follows the name being
  // typed.
  expect(await page.textContent('#schoolName')).toBe('दयानंद पब्लिक स्कूल')
  await page.click('#submitForm')
  await expect.poll(() => status(page).textContent()).toContain('सत्यापन लिंक भेजा गया है')
  // Just the password is missing, since the address has stayed in the form. Even with the right
  // password there is no way in before the link is used.
  await page.fill('#accountPassword', password)
  await page.click('#submitForm')
  await expect.poll(() => status(page).textContent()).toContain('पहले ईमेल में आए सत्यापन लिंक')

  const link = await mailed(site, 'verify')
  await page.goto(link)
  // The token has already left the address bar, so it is not copied or kept along with the
  // address.
  expect(page.url()).toBe(`${site.address}/school?lang=hi`)
  await page.click('#submitForm')
  await expect.poll(() => status(page).textContent()).toContain('ईमेल सत्यापित हो गया है')
  // The same link a second time is refused: it was used up by the first.
  await page.goto(link)
  await page.click('#submitForm')
  await expect.poll(() => status(page).textContent()).toContain('यह लिंक अमान्य है')

  await page.click('#backToLogin')
  await page.click('#forgotPassword')
  await page.fill('#accountEmail', 'office@dps.example')
  await page.click('#submitForm')
  await expect.poll(() => status(page).textContent()).toContain('पासवर्ड बदलने का लिंक भेजा गया है')
  await page.goto(await mailed(site, 'reset'))
  // Five characters are too few where 12 to 128 are asked for. The link must survive this refusal,
  // as the next attempt uses the same page.
  await fillIn(page, twice('short'))
  await page.click('#submitForm')
  await expect.poll(() => status(page).textContent()).toContain('12 से 128')
  await fillIn(page, twice(`${password} too`))
  await page.click('#submitForm')
  await expect.poll(() => status(page).textContent()).toContain('नया पासवर्ड सहेज दिया गया है')
  await fillIn(page, { accountEmail: 'office@dps.example', accountPassword: `${password} too` })
  await page.click('#submitForm')
  await page.waitForURL(`${site.address}/?lang=hi`)
  await expect.poll(() => page.textContent('#schoolName')).toBe('दयानंद पब्लिक स्कूल')
})

test('someone signed in changes the user ID, and signs out of every tab', async ({ device, page, site }) => {
  await site.school({ name: 'विद्या निकेतन', username: 'niketan', password })
  await site.school({ name: 'Other', username: 'taken-id', password })
  await page.goto('/school?accountType=institution')
  await fillIn(page, { accountEmail: 'niketan', accountPassword: password })
  await page.click('#submitForm')
  await page.waitForURL(`${site.address}/?lang=hi`)
  // The game has to be running in the first tab before the account is changed from the second.
  await canPlay(page)
  const settings = await device.newPage()
  await settings.goto('/school')
  await settings.click('#usernameSettings summary')
  await fillIn(settings, { profileUsername: '-niketan', profilePassword: password })
  await settings.click('#saveUsername')
  // Read at once and without polling: an ID that begins with a hyphen is marked as wrong right
  // after the click.
  expect(await settings.getAttribute('#profileUsername', 'aria-invalid')).toBe('true')
  for (const [username, text] of [
    ['Taken-ID', 'यह यूज़र आईडी उपलब्ध नहीं है'],
    ['niketan-2', 'आपकी यूज़र आईडी सहेज ली गई है'],
  ]) {
    await fillIn(settings, { profileUsername: username, profilePassword: password })
    await settings.click('#saveUsername')
    await expect.poll(() => status(settings).textContent()).toContain(text)
    // The password leaves the field after a refusal as well as after a success, so it is typed
    // anew in each round.
    expect(await settings.inputValue('#profilePassword')).toBe('')
  }
  expect(await settings.getAttribute('#profileUsername', 'aria-invalid')).toBeNull()
  await settings.click('#signOut')
  // Nothing was clicked in this tab: it follows the sign-out of the other one, and comes to the
  // form for schools.
  await page.waitForURL('**/school?accountType=institution&lang=hi')
  expect(await settings.textContent('#schoolName')).toBe('विद्या निकेतन')
})

test('the next one signs in at once after a sign-out that hangs, and stays signed in', async ({ device, page }) => {
  await signUp(device, 'coming', 'Asha')
  // The account made last is the one signed in when the page opens.
  await signUp(device, 'going')
  const late: Route[] = []
  // The request is neither sent on nor refused, so the sign-out hangs until the routes are let go
  // below.
  await device.route('**/api/school/logout', route => void late.push(route))
  await page.goto('/school?lang=en')
  await page.click('#signOut')
  await page.reload()
  expect(await page.isDisabled('#submitForm')).toBe(false)
  await fillIn(page, { accountEmail: 'coming', accountPassword: password })
  await page.click('#submitForm')
  await page.waitForURL('/?lang=en')
  // The old sign-outs go on after the new sign-in. A route may belong to a page that is gone by
  // then, hence the empty catch.
  await Promise.all(late.map(route => route.continue().catch(() => {})))
  await page.reload()
  // The name is asked for after a reload, so it comes from the session and not from what the page
  // remembered.
  expect(await outcomeOf(page, () => SchoolGame?.ready.then(() => SchoolGame?.current()?.student?.name))).toBe('Asha')
})

test('a new recovery code stays on show when another child signs in in another tab', async ({ device, page }) => {
  await signUp(device, 'sister', 'Asha')
  await device.clearCookies()
  await page.goto('/school?mode=register')
  await fillIn(page, { accountUsername: 'brother', ...twice('1234') })
  await page.click('#submitForm')
  await page.waitForSelector('#recoveryPanel')
  // The watch is set before the sister signs in. Awaiting it makes sure that this tab has noticed
  // the change before the code is looked for.
  const isOther = await expectPlayer(page, 'Asha')
  await signIn(device, 'sister')
  await (await device.newPage()).goto('/')
  await isOther()
  expect(await page.innerText('#recoveryCode')).toMatch(/^(\w{4}-){3}\w{4}$/)
})

test('the late answer to a sign-out leaves the next child in the game', async ({ device, page }) => {
  await signUp(device, 'next-child', 'Asha')
  await signUp(device, 'last-child')
  await page.goto('/school?lang=en')
  const answered = new Promise<() => Promise<void>>(resolve =>
    handleNext(page, '**/api/school/logout', async route => {
      // The service ends the session at once, and just its answer is kept back. The next child
      // signs in between the two.
      const response = await route.fetch()
      resolve(() => route.fulfill({ response }))
    }),
  )
  await page.click('#signOut')
  const bring = await answered
  await signIn(device, 'next-child')
  const game = await device.newPage()
  await game.goto('/')
  expect(await canPlay(game)).toBe(true)
  await bring()
  // This tab still reports its own sign-out, while the game in the other tab keeps its player.
  await expect.poll(() => status(page).textContent()).toContain('You have signed out')
  expect(await game.evaluate(() => SchoolGame?.current()?.student?.name)).toBe('Asha')
})

test.for(['someone looks here', 'another tab opens'])(
  'a sign-out that could not be told closes the account once the line is back and %s',
  async (how, { device, page }) => {
    const username = `line-${how.split(' ')[0]}`
    await signUp(device, username, 'Asha')
    const { school, student } = await (await device.request.get('/api/school/me')).json()
    // A finished game of this pupil lies in the browser's storage, so the sign-out is tried with
    // something still waiting there.
    const waiting = {
      schoolId: school.id,
      role: 'individual',
      actorId: `student:${student.id}`,
      studentId: student.id,
      payload: finishedGame({ studentName: 'Asha' }),
      queuedAt: 1,
    }
    await page.goto('/school?lang=en')
    await page.evaluate(list => localStorage.setItem('vondra:school-pending', list), JSON.stringify([waiting]))
    // Kept in a variable because `unroute` needs the same function to take the route away again.
    const cut = (route: Route) => route.abort()
    await device.route('**/api/school/**', cut)
    await page.click('#signOut')
    await expect.poll(() => status(page).getAttribute('data-kind')).toBe('error')
    // The sign-out failed, so the page must not pretend otherwise and goes on offering the button.
    expect(await page.isVisible('#signOut')).toBe(true)
    await device.unroute('**/api/school/**', cut)
    // Nobody presses the button again: a new tab or a look at this one has to be enough to finish
    // the sign-out.
    if (how.startsWith('another')) await (await device.newPage()).goto('/')
    else await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    await expect.poll(() => status(page).textContent()).toContain('You have signed out')
    expect(await page.isVisible('#accountEmail')).toBe(true)
    expect(await page.innerText('main')).not.toContain('Asha')
  },
)

test('a reload in the middle of a sign-out brings nobody back', async ({ device, page }) => {
  await signUp(device, 'halfway')
  await page.goto('/school?lang=en')
  // It catches one request, so a sign-out that is sent again after the reload gets through.
  await handleNext(page, '**/api/school/logout', () => {}) // it is still on its way
  await page.click('#signOut')
  await page.reload()
  await page.waitForSelector('#schoolForm')
  // Polled, because the session ends some time after the reload; 401 shows that the service itself
  // knows nobody any more.
  await expect.poll(async () => (await device.request.get('/api/school/me')).status()).toBe(401)
  expect(await page.isVisible('#signOut')).toBe(false)
})

test.for([
  ['of two kinds', 'verify=a&reset=b'],
  ['without a token', 'verify='],
  ['with too long a one', `verify=${'x'.repeat(2049)}`],
])('a link %s asks the service nothing', async ([, query], { page }) => {
  const asked: string[] = []
  // Listening begins before the page opens, so a call made while loading would count as much as
  // one made by the button.
  page.on('request', request => asked.push(request.url()))
  await page.goto(`/school?${query}`)
  await page.click('#submitForm')
  await expect.poll(() => status(page).textContent()).toContain('यह लिंक अमान्य है')
  expect(asked.filter(url => url.includes('/api/'))).toEqual([])
})

test('without a connection the page says so and keeps what was typed', async ({ device, page }) => {
  await page.goto('/school')
  await fillIn(page, { accountEmail: 'someone', accountPassword: 'secret' })
  // Just the sign-in is cut off; the page itself has loaded normally.
  await device.route('**/api/school/login', route => route.abort())
  await page.click('#submitForm')
  await expect.poll(() => status(page).textContent()).toContain('सर्वर से संपर्क नहीं हो पाया')
  expect(await page.inputValue('#accountPassword')).toBe('secret')
  // The message already on show is put into the new language, without another attempt to sign in.
  await page.selectOption('#schoolLanguage', 'en')
  expect(await status(page).textContent()).toContain('Could not reach the server')
})
