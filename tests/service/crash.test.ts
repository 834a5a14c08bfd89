/*
 * Kills a real server process while fifty players send games without a pause, then starts another
 * on the same folder and compares what it holds with what was sent and acknowledged. A game that
 * was acknowledged must be there; one without an answer may or may not be. Sending everything
 * again must then leave each game there exactly once.
 */
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import type { ResultPayload } from '../../src/accounts/protocol'
import { type Caller, caller, finishedGame } from '../../tools/site'
import { startSite } from '../../tools/site-process'

/** The ids of all games that the service holds, as often as it holds them. */
async function stored(device: Caller) {
  const ids: string[] = []
  // The empty cursor asks for the first page, and a page without `nextCursor` is the last. Ids
  // that occur twice are kept, so that the final comparison notices them.
  for (let cursor: string | undefined = ''; cursor !== undefined; ) {
    const page: { attempts: { attemptId: string }[]; nextCursor?: string } = await device.ask('GET student-attempts', {
      limit: '100',
      cursor,
    })
    ids.push(...page.attempts.map(({ attemptId }) => attemptId))
    cursor = page.nextCursor
  }
  return ids.sort()
}

test('killed in a flood of games, the server has each that it acknowledged, and takes the others once', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'lumora-'))
  onTestFinished(() => rm(folder, { recursive: true }))
  const start = async () => {
    const site = await startSite(folder)
    onTestFinished(site.kill)
    return site
  }
  const account = { identifier: 'asha', password: 'ladder' }
  const first = await start()
  const device = caller(first.address)
  await device.ask('POST register', {
    accountType: 'individual',
    name: 'Asha',
    username: account.identifier,
    password: account.password,
  })
  const sent: ResultPayload[] = []
  const acknowledged: string[] = []
  async function play() {
    for (;;) {
      const finished = finishedGame()
      // Noted before the request, so `sent` also has the games whose answer never came: at most
      // one for each player.
      sent.push(finished)
      acknowledged.push((await device.ask('POST attempts', finished)).attemptId)
      // The comparison is exact, so the kill is asked for once although other answers may still
      // arrive.
      if (acknowledged.length === 1000) void first.kill()
    }
  }
  // Every connection breaks; a refusal would be another error.
  const ends = await Promise.allSettled(Array.from({ length: 50 }, play))
  expect(ends.filter(end => end.status === 'rejected' && end.reason instanceof TypeError)).toHaveLength(50)

  const back = caller((await start()).address)
  await back.ask('POST login', account)
  const kept = await stored(back)
  expect(acknowledged.filter(id => !kept.includes(id))).toEqual([])
  await Promise.all(sent.map(finished => back.ask('POST attempts', finished)))
  expect(await stored(back)).toEqual(sent.map(({ attemptId }) => attemptId).sort())
})
