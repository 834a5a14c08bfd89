import { once } from 'node:events'
import { type AddressInfo, connect, createServer } from 'node:net'
import { pipeline } from 'node:stream'
import { setTimeout } from 'node:timers/promises'

/** A way to the site that brings so many bytes a second, for all connections together, and counts them. */
export async function openSlowLine(site: string, speed: number) {
  let brought = 0
  let free = 0
  async function* slowly(answers: AsyncIterable<Buffer>) {
    for await (const answer of answers)
      for (let from = 0; from < answer.length; from += 1400) {
        const packet = answer.subarray(from, from + 1400)
        free = Math.max(free, performance.now()) + (1000 * packet.length) / speed
        await setTimeout(free - performance.now())
        brought += packet.length
        yield packet
      }
  }
  const { hostname, port } = new URL(site)
  const line = createServer(visitor => {
    const server = connect(Number(port), hostname)
    const end = () => {} // browsers drop connections as they like
    pipeline(visitor, server, end)
    pipeline(server, slowly, visitor, end)
  })
  await once(line.listen(0, hostname), 'listening')
  return {
    address: `http://${hostname}:${(line.address() as AddressInfo).port}`,
    brought: () => brought,
    close: () => line.close(),
  }
}
