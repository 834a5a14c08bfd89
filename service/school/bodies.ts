import type { Readable } from 'node:stream'
import { StringDecoder } from 'node:string_decoder'
import { setImmediate as othersFirst, setTimeout as pause } from 'node:timers/promises'
import { limit } from './limits'
import { Refusal } from './refusal'
import { mustHold } from './route'

const KiB = 1024
/** A thousand new students have 6,000. Every bracket is a part, so this bounds the depth too. */
const mostParts = 10_000
/** The longest game that can be played has some 40 KiB. */
const large = 128 * KiB
/** Large bodies that may come at the same time. */
const mostLarge = { ofAccount: 4, ofAll: 40 }
/** To understand and store one keeps everyone waiting; then the others have this many milliseconds. */
const betweenLarge = 200
/** A gigabyte in KiB: more than a school plays in months. */
const mostInDay = 1024 * KiB

/** Reads what is sent, and refuses what would cost the others time, memory or disk, as soon as it shows. */
export function bodyReader() {
  const sentBy = limit(mostInDay, 24 * 60)
  /** The account of each large body under way. */
  const underWay: string[] = []
  let turn: Promise<unknown> = Promise.resolve()

  function beginLarge(account: string) {
    if (underWay.length >= mostLarge.ofAll || underWay.filter(other => other === account).length >= mostLarge.ofAccount)
      throw new Refusal('RATE_LIMITED')
    underWay.push(account)
  }

  return async (body: Readable, most: number, account = ''): Promise<unknown> => {
    const countParts = partCounter()
    const decoder = new StringDecoder()
    let text = ''
    let size = 0
    let parts = 0
    let isLarge = false
    try {
      for await (const piece of body.iterator({ destroyOnReturn: false })) {
        size += piece.length
        parts += countParts(piece)
        mustHold(size <= most && parts <= mostParts)
        if (size > large && !isLarge) {
          beginLarge(account)
          isLarge = true
        }
        text += decoder.write(piece)
        if (isLarge) await othersFirst()
      }
      if (account) sentBy.take(account, size / KiB)
      if (isLarge) {
        const mine = turn
        turn = mine.then(() => pause(betweenLarge))
        await mine
      }
      return JSON.parse(text)
    } catch (error) {
      throw error instanceof Refusal ? error : new Refusal('VALIDATION')
    } finally {
      if (isLarge) underWay.splice(underWay.indexOf(account), 1)
      body.resume() // lets the rest pass, so that the sender hears why it was refused
    }
  }
}

const [quote, backslash, comma, list, record] = Buffer.from('"\\,[{')

/** Counts the parts of a JSON text that comes in pieces; what stands inside its texts is none. */
function partCounter() {
  let isInText = false
  let isEscaped = false
  return (piece: Buffer) => {
    let parts = 0
    for (let place = 0; place < piece.length; place++) {
      const byte = piece[place]
      if (isEscaped) isEscaped = false
      else if (byte === quote) isInText = !isInText
      else if (isInText) isEscaped = byte === backslash
      else if (byte === comma || byte === list || byte === record) parts++
    }
    return parts
  }
}
