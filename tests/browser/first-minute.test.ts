/*
 * Checks what a visitor meets between opening an address and being able to play or sign in. The
 * tests set the order of events by holding single requests in the browser, or by having the site
 * answer some with a part, nothing or a refusal. Such handlers must be in place before the page is
 * opened. Where a script or the page itself is held back, the visit waits only for "commit",
 * because a full load would not come. Most of the game's tests sign up first, as a visitor without
 * a session is sent to the form.
 */
import { readFileSync } from 'node:fs'
import type { Response, Route } from 'playwright-core'
import { describe, expect } from 'vitest'
import type { Site } from '../../tools/site'
import { canPlay, handleNext, meddle, password, sendPart, signUp, test } from './visit'

// A device where nobody has signed in yet, on a slow line.

test('whoever must sign in first gets the form before any of the game, and stays with the language', async ({
  page,
}) => {
  // However slow this machine, the answer is there when the page looks again.
  let answer: Promise<Response>
  // Holds back the script that looks at the answer until that answer has fully arrived. The
  // variable is read at each request, so the second visit waits for its own answer.
  await page.route(/gate\.js\?\d$/, async route => {
    await (await answer).finished()
    await route.continue()
  })
  const scripts: string[] = []
  page.on('request', request => {
    if (request.resourceType() === 'script') scripts.push(new URL(request.url()).pathname)
  })
  // The second address names no language, yet must lead to the English form, as the first visit
  // chose English.
  for (const address of ['/english', '/']) {
    answer = page.waitForResponse('**/api/school/me')
    await page.goto(address, { waitUntil: 'commit' })
    await page.waitForURL('**/school?accountType=individual&lang=en')
    await page.waitForSelector('#accountEmail')
  }
  // Paths are kept without their queries and counted once over both visits. Any script of the game
  // in this list would mean a download in vain for someone who cannot play yet.
  expect([...new Set(scripts)].sort()).toEqual(['/arrival.js', '/gate.js', '/opening.js', '/school.js'])
})

test('a late answer leads to the form, too, while the game is still on its way', async ({ device }) => {
  const page = await device.newPage()
  // Settles when the game asks for this script, and the request is never let go. The answer about
  // the visitor thus arrives while the game is certainly unfinished.
  const game = new Promise(resolve => handleNext(page, '**/vondra-banks.js?*', resolve))
  await handleNext(page, '**/api/school/me', async route => {
    await game
    await route.continue()
  })
  await page.goto('/', { waitUntil: 'commit' })
  await page.waitForURL('**/school?accountType=individual&lang=hi')
})

test('a session plays at once where the browser has dropped all that the site kept', async ({ device, page }) => {
  await signUp(device, 'dropped')
  const opened: string[] = []
  page.on('framenavigated', frame => opened.push(new URL(frame.url()).pathname))
  await page.goto('/')
  expect(await canPlay(page)).toBe(true)
  // A detour over the sign-in page would show up here as further paths, even if the game opened in
  // the end.
  expect(opened).toEqual(['/'])
})

test('who signs in in another tab meanwhile plays in this one, too', async ({ device }) => {
  const page = await device.newPage()
  const answered = new Promise<() => Promise<void>>(resolve =>
    handleNext(page, '**/api/school/me', async route => {
      // The site answers now, while nobody is signed in, but the page gets that answer only when
      // the test calls the function. By then it is out of date.
      const response = await route.fetch()
      resolve(() => route.fulfill({ response }))
    }),
  )
  await page.goto('/', { waitUntil: 'commit' })
  const bring = await answered
  await signUp(device, 'meanwhile')
  const other = await device.newPage()
  await other.goto('/')
  // The other tab must have its game before the old answer is brought to the first one.
  await canPlay(other)
  await bring()
  await page.waitForFunction(() => globalThis.SchoolGame)
  expect(await canPlay(page)).toBe(true)
})

test('without the script that asks who comes, the game opens all the same', async ({ device }) => {
  await signUp(device, 'unasked')
  // Set for the whole device, so it holds for each page opened on it.
  await device.route('**/arrival.js?*', route => route.abort())
  const page = await device.newPage()
  await page.goto('/')
  expect(await canPlay(page)).toBe(true)
})

test('before its script is there, the sign-in page speaks its visitor’s language and takes nothing', async ({
  device,
}) => {
  const page = await device.newPage()
  const script = new Promise<Route>(resolve => handleNext(page, '**/school.js?*', resolve))
  await page.goto('/school?lang=en', { waitUntil: 'commit' })
  const route = await script
  await expect.poll(() => page.innerText('#account')).toBe('Checking your account sign-in…')
  // Without the script nothing could handle what is typed or pressed, so no field or button may be
  // visible yet.
  expect(await page.locator('input:visible, button:visible').count()).toBe(0)
  await route.continue()
  // Filling waits until the field can be used, which shows that the form does come once the script
  // is there.
  await page.fill('#accountEmail', 'someone')
})

test.for([
  ['/school?lang=en', ['school'], 'lost', '#schoolForm'],
  ['/student?lang=en', ['student'], 'damaged', '#student-login'],
  ['/?lang=en', ['vondra'], 'damaged', '[data-screen] #start'],
  ['/?lang=en', ['vondra'], 'empty', '[data-screen] #start'],
  ['/?lang=en', ['gate'], 'damaged', '[data-screen] #start'],
  ['/?lang=en', ['school-game', 'vondra'], 'lost', '[data-screen] #start'],
  ['/earlier-app/english.html', ['app'], 'damaged', '#nav a'],
  ['/earlier-app/english.html', ['sound', 'app'], 'lost', '#nav a'],
] as const)('when of %s %s come %s, a press loads it again', async ([address, names, how, ready], { keeper, site }) => {
  // The start page sends anyone without a session to the form, so its cases need a player. Script
  // and kind of loss make the name differ from case to case, as in "player-gate-damaged".
  if (address.startsWith('/?')) await signUp(keeper, `player-${names[0]}-${how}`)
  const page = await keeper.newPage()
  const expected = new Set(names.map(name => `${name}.js`))
  // The browser keeps what came as if whole.
  const mend = meddle(site, (path, response) => {
    // Removing a name succeeds only once, so the first request for each script is spoiled and the
    // next one gets it whole. From "/vondra.js?1" this takes "vondra.js"; a path without a query
    // gives an empty name, which is not in the set.
    const isWanted = expected.delete(/([\w-]+\.js)\?/.exec(path)?.[1] ?? '')
    if (!isWanted) return false
    // A damaged script arrives in part, an empty one with no content but as a success. Only a lost
    // one is refused outright.
    if (how !== 'lost') return sendPart(response, how === 'empty' ? '' : undefined)
    response.writeHead(403).end()
    return true
  })
  await page.goto(address)
  await page.getByText('This page did not load completely.').waitFor()
  expect(await page.isVisible(ready)).toBe(false)
  await page.click('text=Load again')
  await page.waitForSelector(ready)
  mend()
})

test('a script for later that came damaged is whole when the page is loaded again', async ({ device, site }) => {
  await signUp(device, 'later')
  const page = await device.newPage()
  const expected = new Set(['/vondra-examples.js'])
  const mend = meddle(site, (path, response) => expected.delete(path.split('?')[0]) && sendPart(response))
  // The page's own tag asks for a "script", so a "fetch" for the same file is the page getting it
  // anew. The wait begins before the visit, or the request could be missed.
  const renewed = page.waitForEvent('requestfinished', {
    predicate: request => request.resourceType() === 'fetch' && request.url().includes('/vondra-examples.js'),
  })
  await page.goto('/?lang=en')
  await renewed
  // Fetching replaces the copy that the browser keeps but does not run it, so the name appears
  // only after the reload.
  expect(await page.evaluate(() => typeof VondraExamples)).toBe('undefined')
  await page.reload()
  await page.waitForFunction(() => globalThis.VondraExamples)
  mend()
})

test('a page that is left while it still arrives fails at nothing', async ({ page, site }) => {
  const [head] = (await (await page.request.get('/')).text()).split('</head>')
  const mend = meddle(site, (path, response) => {
    if (path !== '/') return false
    // The answer is written but never ended, so the browser has the head and goes on waiting for
    // the rest while the page already moves to the form.
    response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).write(head)
    return true
  })
  await page.goto('/', { waitUntil: 'commit' })
  await page.waitForURL('**/school?*')
  mend()
})

/** Antivirus programs, providers and web hosts add scripts to the pages that pass them; none of these comes. */
const addScripts = (site: Site) =>
  meddle(site, (address, response) => {
    const [, name] = /^\/(school|student|)(\?|$)/.exec(address) ?? []
    // The start page gives an empty name, which must pass here, so only undefined means another
    // address. "/school?lang=en" gives "school", and "/vondra.js" gives nothing.
    if (name === undefined) return false
    const added = ['https://ads.example/a.js', '/filter.js?v=1.2'].map(src => `<script src="${src}"></script>`).join('')
    // Reads the built pages, so the site must have been built before.
    const page = readFileSync(`dist/${name || 'index'}.html`, 'utf8')
    // The policy admits scripts from the site's own address only: the browser blocks the first
    // added script itself and asks the site for the second.
    response.writeHead(200, { 'content-type': 'text/html', 'content-security-policy': "script-src 'self'" })
    response.end(page.replace('<head>', `<head>${added}`).replace('</body>', `${added}</body>`))
    return true
  })

test('scripts that others add to a page count for nothing, and hide no loss', async ({ device, site }) => {
  const mend = addScripts(site)
  const page = await device.newPage()
  const lost = page.getByText('This page did not load completely.')
  // The sign-in pages come first, while nobody is signed in. Each loses its own script and must
  // say so, although the added ones fail as well.
  for (const name of ['school', 'student']) {
    await handleNext(page, `**/${name}.js?*`, route => route.abort())
    await page.goto(`/${name}?lang=en`)
    await lost.waitFor()
  }
  await signUp(device, 'added')
  await page.goto('/?lang=en')
  expect(await canPlay(page)).toBe(true)
  // The game is whole here, so the two added scripts that failed must not bring up the message.
  expect(await lost.count()).toBe(0)
  await handleNext(page, '**/figures-game.js?*', route => route.abort())
  await page.reload()
  await lost.waitFor()
  mend()
})

test.for([
  ['forbidden', `Object.defineProperty(navigator, 'cookieEnabled', { value: false })`],
  ['refused in silence', `Object.defineProperty(self, 'localStorage', { get() { throw Error('Access is denied') } })`],
] as const)('where cookies are %s, both sign-in pages say so', async ([, refuse], { device }) => {
  // Runs before the scripts of each page, so they meet the refusal from their first line on.
  await device.addInitScript({ content: refuse })
  const page = await device.newPage()
  for (const address of ['/school', '/student']) {
    await page.goto(`${address}?lang=en`)
    await page.getByText('To sign in, allow cookies for this site in your browser.').waitFor()
  }
})

test('the home screen gets the game in the language that it speaks', async ({ device, site }) => {
  await signUp(device, 'icon')
  const page = await device.newPage()
  const begins = async () => {
    const address = await page.$eval('link[rel="manifest"]', link => (link as HTMLLinkElement).href)
    // The href property gives the full address, so this shows that the manifest comes from the
    // site itself.
    expect(address).toContain(site.address)
    return (await (await page.request.get(address)).json()).start_url
  }
  await page.goto('/?lang=en')
  expect(await begins()).toBe('/english.html')
  await page.selectOption('#language', 'hi')
  // The link must follow the choice of language without a reload, since the page may be added to
  // the home screen right afterwards.
  expect(await begins()).toBe('/')
})

test.for([
  ['/?lang=en', 'vondra', '#start'],
  ['/earlier-app/english.html', 'app', '#main'],
] as const)('%s tells that it loads, until it is ready', async ([address, script, place], { device }) => {
  await signUp(device, `loading-${script}`)
  const page = await device.newPage()
  await page.goto('/?lang=en')
  await canPlay(page) // the device knows who plays
  // As long as this script is held, the page cannot become ready, so the loading text can be read
  // without a race.
  const held = new Promise<Route>(resolve => handleNext(page, `**/${script}.js?*`, resolve))
  await page.goto(address, { waitUntil: 'commit' })
  const route = await held
  await expect.poll(() => page.textContent(place)).toBe('Loading…')
  await route.continue()
  await expect.poll(() => page.textContent(place)).not.toContain('Loading…')
})

describe('while people type', () => {
  const enter = {
    '/school': ['#accountEmail', '#accountPassword', '#submitForm'],
    '/student': ['#student-username', '#student-password', '#username-submit'],
  }
  test.for(Object.entries(enter))('on %s, the game comes', async ([path, [name, secret, button]], { device, site }) => {
    const mend = addScripts(site)
    const page = await device.newPage()
    const username = `typing${path.slice(1)}`
    await site.school({ name: 'Neem School', username, password })
    // Waits until the network is quiet, so that what the page fetches ahead has arrived before the
    // log is emptied.
    await page.goto(path, { waitUntil: 'networkidle' })
    site.log.length = 0
    await page.fill(name, username)
    await page.fill(secret, password)
    await page.click(button)
    await page.waitForURL('/?lang=hi', { waitUntil: 'domcontentloaded' })
    expect(await page.locator('#grade option').count()).toBeGreaterThan(11)
    const scripts = await page.$$eval('script[defer]', all =>
      all.map(script => new URL((script as HTMLScriptElement).src).pathname),
    )
    // The scripts up to and including vondra.js, in the order of the page. If that one were
    // missing, indexOf would give -1 and the list would be empty, which the next check catches.
    const needed = scripts.slice(0, scripts.indexOf('/vondra.js') + 1)
    expect(needed.length).toBeGreaterThan(15)
    // Since the log was emptied, none of them was asked of the site again: the game opened with
    // what had come during the typing.
    expect(needed.filter(script => site.log.some(line => line.includes(` ${script} `)))).toEqual([])
    mend()
  })

  test('nothing comes to a browser that asks to save data', async ({ page, site }) => {
    // The setting is in place before the page's scripts can look at it.
    await page.addInitScript(() => Object.defineProperty(navigator, 'connection', { value: { saveData: true } }))
    site.log.length = 0
    await page.goto('/school', { waitUntil: 'networkidle' })
    expect(site.log.filter(line => /banks/.test(line))).toEqual([])
  })
})
