import { pipeline, Readable } from 'node:stream'
import { createGzip } from 'node:zlib'

/** Of UTF-16 units: long enough for few turns, short enough to be kept for hundreds who ask and never read. */
const pieceLength = 50_000

/**
 * Answers with a text that may be long. It is made piece by piece, each in a turn of its own, and only as fast as whoever
 * asked takes it.
 */
export function inPieces(text: Iterator<string>, inTurn: (make: () => Buffer) => Promise<Buffer>): Readable {
  function next() {
    let piece = ''
    for (let part = text.next(); !part.done; part = text.next()) {
      piece += part.value
      if (piece.length >= pieceLength) break
    }
    return Buffer.from(piece)
  }
  async function* pieces() {
    for (let piece = await inTurn(next); piece.length; piece = await inTurn(next)) yield piece
  }
  return Readable.from(pieces(), { highWaterMark: 0 })
}

/** Also for hundreds who never read: the usual window would take four times the memory. */
const smallWindow = { windowBits: 13, memLevel: 6 }

/** Compresses a long answer, only as fast as it is taken. */
export const compressed = (answer: Readable): Readable => pipeline(answer, createGzip(smallWindow), () => {})
