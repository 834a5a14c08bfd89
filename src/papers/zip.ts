/*
 * Packs named texts into one ZIP blob, ready to be saved. For each entry, zip emits a local header
 * followed by the content and sets aside a directory record pointing back at that header; the
 * directory records and a closing record come after the last content. The running offset must
 * therefore grow by exactly the bytes pushed, or readers would look for later entries in the wrong
 * place.
 */
import { report, turn } from './progress'
import type { TestRequest } from './request'

// A ZIP file whose entries are stored as they are, in the classic layout that every system opens.

type Entry = { name: string; text: string }

const most = 0xffffffff
const unicodeNames = 0x0800
const version = 20

/**
 * Holds the checksum remainder of each byte value, so that crc32 needs one lookup per byte instead
 * of eight shifts.
 */
const crcTable = Uint32Array.from({ length: 256 }, (_, byte) => {
  let value = byte
  for (let bit = 0; bit < 8; bit++) value = value & 1 ? (value >>> 1) ^ 0xedb88320 : value >>> 1
  return value
})

function crc32(bytes: Uint8Array): number {
  let crc = most
  for (const byte of bytes) crc = crcTable[(crc ^ byte) & 0xff] ^ (crc >>> 8)
  // Bit operators give signed numbers; the shift by zero makes the result unsigned.
  return (crc ^ most) >>> 0
}

/** Numbers of two and four bytes, the lowest byte first, and what follows them. */
function record(fields: readonly (readonly [size: 2 | 4, value: number])[], rest = new Uint8Array()): Uint8Array {
  const length = fields.reduce((sum, [size]) => sum + size, 0)
  const bytes = new Uint8Array(length + rest.length)
  const view = new DataView(bytes.buffer)
  let place = 0
  for (const [size, value] of fields) {
    if (size === 2) view.setUint16(place, value, true)
    else view.setUint32(place, value, true)
    place += size
  }
  bytes.set(rest, length)
  return bytes
}

/** The device's own time, in steps of two seconds. */
function timeFields(now: Date) {
  // The year gets seven bits counted from 1980, so 2026 is stored as 46 and years out of range are
  // held at the nearest end.
  const year = Math.min(2107, Math.max(1980, now.getFullYear())) - 1980
  return [
    [2, now.getHours() * 2048 + now.getMinutes() * 32 + Math.floor(now.getSeconds() / 2)],
    [2, year * 512 + (now.getMonth() + 1) * 32 + now.getDate()],
  ] as const
}

export async function zip(entries: readonly Entry[], request: TestRequest = {}): Promise<Blob> {
  if (entries.length > 0xffff) throw new Error('Too many ZIP entries.')
  const time = timeFields(new Date())
  const encoder = new TextEncoder()
  const files: Uint8Array[] = []
  const directory: Uint8Array[] = []
  let offset = 0
  let directorySize = 0
  for (const [place, entry] of entries.entries()) {
    // Slashes are refused, so an entry cannot name a folder, and a leading dot is refused too.
    if (!/^[A-Za-z0-9][\w.-]*$/.test(entry.name)) throw new Error('Unsafe ZIP filename.')
    const name = encoder.encode(entry.name)
    const content = encoder.encode(entry.text)
    const common = [
      [2, version],
      [2, unicodeNames],
      [2, 0], // stored
      ...time,
      [4, crc32(content)],
      [4, content.length],
      [4, content.length],
      [2, name.length],
      [2, 0], // no extra field
    ] as const
    const header = record([[4, 0x04034b50], ...common], name)
    const noComment = [2, 0] as const
    const listed = record(
      [[4, 0x02014b50], [2, version], ...common, noComment, [2, 0], [2, 0], [4, 0], [4, offset]],
      name,
    )
    files.push(header, content)
    directory.push(listed)
    offset += header.length + content.length
    directorySize += listed.length
    // Offsets and sizes have four bytes each and would wrap round beyond this.
    if (offset + directorySize > most) throw new Error('ZIP is too large.')
    report(request, 'zip', place + 1, entries.length)
    if (place % 3 === 0) await turn()
  }
  const count = entries.length
  const end = record([
    [4, 0x06054b50],
    [2, 0],
    [2, 0],
    [2, count],
    [2, count],
    [4, directorySize],
    [4, offset],
    [2, 0],
  ])
  return new Blob([...files, ...directory, end] as BlobPart[], { type: 'application/zip' })
}
