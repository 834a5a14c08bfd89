import type { Readable } from 'node:stream'
import { StringDecoder } from 'node:string_decoder'
import { patience } from '../../src/accounts/protocol'
import { Refusal } from './refusal'
import { turns } from './turns'

export const KiB = 1024
/** A thousand new students have 6,000. Every bracket is a part, so this bounds the depth too. */
const mostParts = 10_000
/** The longest game that can be played has some 40 KiB. */
const large = 128 * KiB
/** Large bodies of one account that may be under way. */
const mostLarge = 4
/** To understand and store one keeps everyone waiting; then the others have this many milliseconds. */
const betweenLarge = 200
/** Of all bodies together. */
const mostUnderWay = 64 * 1024 * KiB

/** How long a body may be, in bytes, and how many milliseconds it may take, if not as usual. */
export type Bounds = { most?: number; within?: number }

type Arriving = { account: string; size: number; drop(): void }

/** Reads what is sent, and refuses what would cost the others time or memory, as soon as it shows. */
export function bodyReader() {
  const inTurn = turns(1, betweenLarge)
  /** Those that began first come first. */
  const underWay = new Set<Arriving>()
  let bytes = 0

  function grow(body: Arriving, size: number) {
    const wasLarge = body.size > large
    body.size += size
    bytes += size
    const isLargeToo = (other: Arriving) => other.account === body.account && other.size > large
    if (!wasLarge && isLargeToo(body) && [...underWay].filter(isLargeToo).length > mostLarge)
      throw new Refusal('RATE_LIMITED')
    for (const oldest of underWay) {
      if (bytes <= mostUnderWay) return
      if (oldest === body) throw new Refusal('UNAVAILABLE')
      oldest.drop()
    }
  }

  function forget(body: Arriving) {
    if (underWay.delete(body)) bytes -= body.size
  }

  return async (
    body: Readable,
    { most = 16 * KiB, within = patience.usual }: Bounds = {},
    account = '',
  ): Promise<unknown> => {
    const ending = new AbortController()
    const arriving: Arriving = {
      account,
      size: 0,
      drop() {
        forget(arriving)
        ending.abort()
      },
    }
    underWay.add(arriving)
    const late = setTimeout(arriving.drop, within)
    const countParts = partCounter()
    let parts = 0
    const check = (piece: Buffer) => {
      grow(arriving, piece.length)
      parts += countParts(piece)
      if (arriving.size > most || parts > mostParts) throw new Refusal('VALIDATION')
    }
    try {
      const text = await textOf(body, check, ending.signal)
      clearTimeout(late)
      const understand = () => JSON.parse(text)
      return arriving.size > large ? await inTurn({ name: account, gone: ending.signal }, understand) : understand()
    } catch (error) {
      throw error instanceof Refusal ? error : new Refusal('VALIDATION')
    } finally {
      clearTimeout(late)
      forget(arriving)
    }
  }
}

/** The text of a whole body. Once it is refused the rest passes unread, so that the sender hears why. */
const textOf = (body: Readable, check: (piece: Buffer) => void, ending: AbortSignal) =>
  new Promise<string>((done, fail) => {
    const decoder = new StringDecoder()
    let text: string | undefined = ''
    function refuse(reason: unknown) {
      text = undefined
      fail(reason)
    }
    ending.addEventListener('abort', () => refuse(new Refusal('UNAVAILABLE')))
    body.on('data', (piece: Buffer) => {
      if (text === undefined) return
      try {
        check(piece)
        text += decoder.write(piece)
      } catch (reason) {
        refuse(reason)
      }
    })
    body.on('end', () => {
      if (text !== undefined) done(text)
      text = undefined
    })
    body.on('error', refuse)
    body.on('close', refuse)
  })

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
