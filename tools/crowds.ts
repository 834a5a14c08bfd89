import { caller, finishedGame } from './site'

/** Sends a school service, all at once, what costs it the most: from strangers, and from learners with an account. */
export default async function attack() {
  const [, , address] = process.argv
  const parts = new TextEncoder().encode(`{"wrong":[${'{},'.repeat(1_300_000)}{}]}`)
  const long = 'क'.repeat(1999)
  const answer = { question: long, chosen: `${long}1`, correct: long, why: long.repeat(3) }
  const greatest = () =>
    new TextEncoder().encode(JSON.stringify(finishedGame({ score: 0, total: 100, wrong: Array(100).fill(answer) })))
  const requests: { cookie: string; body: Uint8Array<ArrayBuffer> }[] = []
  for (let index = 0; index < 10; index++) {
    const learner = caller(address)
    const account = { accountType: 'individual', name: 'Asha', username: `asha-${index}`, password: 'mango' } as const
    await learner.ask('POST register', account)
    const cookie = learner.cookie()
    requests.push({ cookie: '', body: parts }, { cookie, body: parts })
    requests.push({ cookie, body: greatest() }, { cookie, body: greatest() })
  }
  await Promise.all(
    requests.map(async ({ cookie, body }) => {
      const headers = { cookie, 'content-type': 'application/json' }
      await (await fetch(`${address}/api/school/attempts`, { method: 'POST', headers, body })).text()
    }),
  )
}
