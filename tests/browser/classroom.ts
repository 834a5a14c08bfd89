import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { finishedGame, type Site } from '../../tools/site'
import { password } from './visit'

export const question = 'एक डिब्बे में 6 लड्डू हैं।\n4 डिब्बों में कितने?'

/** A school with two pupils, the first of whom has finished two games, the second one without a mistake. */
export async function openClassroom(site: Site, username: string) {
  await site.school({ name: 'ज्ञान भारती', username, password })
  const staff = site.caller()
  await staff.ask('POST login', { identifier: username, password })
  await staff.ask('POST reauth', { password })
  const { students, schoolCode } = await staff.ask('POST students/bulk', {
    requestId: crypto.randomUUID(),
    students: [
      { name: 'आशा', grade: '4', studentCode: 'A-1' },
      { name: 'बेला', grade: '4', studentCode: 'A-2' },
    ],
  })
  const [asha, bela] = students.map(student => ({ ...student, pin: student.pin as string }))
  const child = site.caller()
  await child.ask('POST login', { identifier: asha.username, password: asha.pin })
  const game = { studentName: asha.name, studentCode: asha.studentCode, total: 2 }
  const wrong = [{ question, chosen: '=20', correct: '24', why: '6 × 4 = 24।' }]
  await child.ask('POST attempts', finishedGame({ ...game, grade: '4', score: 1, wrong }))
  await child.ask('POST attempts', finishedGame({ ...game, grade: 'tables', board: 'haryana', score: 2, wrong: [] }))
  return { staff, schoolCode, asha, bela }
}

/** The next one on this phone finds none of it: not on the page, in its fields or in what the browser keeps. */
export async function expectNothingLeft(page: Page, traces: (string | RegExp)[]) {
  const left = await page.evaluate(() => {
    const typed = [...document.querySelectorAll('input')].map(({ value }) => value)
    return [document.body.innerHTML, ...typed, JSON.stringify([localStorage, sessionStorage])].join()
  })
  for (const trace of traces) expect(left).not.toMatch(trace)
}
