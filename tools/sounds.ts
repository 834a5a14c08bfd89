// The site's eight short sounds, played by one soft mallet in C major: rising for a step forward, falling for one back.

/** Notes that follow each other on a beat; each then rings on. 69 is the A of 440 Hz, 72 the C above it. */
type Cue = { notes: readonly number[]; beat: number; ring: number }

const cues: Record<string, Cue> = {
  tap: { notes: [79], beat: 0, ring: 0.06 },
  back: { notes: [76, 72], beat: 0.06, ring: 0.09 },
  hint: { notes: [79, 84], beat: 0.09, ring: 0.32 },
  start: { notes: [72, 76, 79, 84], beat: 0.09, ring: 0.32 },
  next: { notes: [74, 79], beat: 0.06, ring: 0.11 },
  retry: { notes: [69, 67], beat: 0.14, ring: 0.32 },
  finish: { notes: [72, 76, 79, 84, 88, 91, 96], beat: 0.1, ring: 0.48 },
  yay: { notes: [79, 84, 88], beat: 0.07, ring: 0.32 },
}

/**
 * Samples a second: two and a half for each turn of the highest overtone. The C of 523 Hz then takes a whole number of them,
 * so the notes of its chord soon repeat theirs and compress well.
 */
const rateOf = ({ notes }: Cue) => Math.round((Math.max(...notes) > 79 ? 20 : 15) * 523.25)
/** In hertz: what is near half the rate would come back as a tone that nobody wrote. */
const highest = 5000
const loudest = 0.7

/** The sounds as WAV files: one channel, 16 bits. */
export const sounds = () =>
  Object.entries(cues).map(([name, cue]) => [`sounds/${name}.wav`, wav(samples(cue), rateOf(cue))] as const)

function samples(cue: Cue) {
  const { notes, beat, ring } = cue
  const rate = rateOf(cue)
  const wave = new Float64Array(Math.ceil((beat * (notes.length - 1) + ring) * rate))
  notes.forEach((note, place) => {
    const pitch = 440 * 2 ** ((note - 69) / 12)
    const turn = (2 * Math.PI * pitch) / rate
    const overtone = 4 * pitch < highest ? 4 : 2
    const first = Math.round(place * beat * rate)
    for (let i = 0; first + i < wave.length && i < ring * rate; i++) {
      const time = i / rate
      const touch = Math.min(1, time / 0.004) * Math.min(1, (ring - time) / 0.02)
      const fading = Math.exp((-4 * time) / ring)
      wave[first + i] += touch * fading * (Math.sin(turn * i) + 0.25 * fading ** 2 * Math.sin(overtone * turn * i))
    }
  })
  const peak = wave.reduce((most, value) => Math.max(most, Math.abs(value)), 0)
  return wave.map(value => (value / peak) * loudest)
}

/** Samples that are rounded alike, some fiftieth of a second. */
const stretch = 220

function wav(wave: Float64Array, rate: number) {
  const file = Buffer.alloc(44 + 2 * wave.length)
  file.write('RIFF', 0)
  file.writeUInt32LE(file.length - 8, 4)
  file.write('WAVEfmt ', 8)
  file.writeUInt32LE(16, 16) // the length of the format that follows
  file.writeUInt16LE(1, 20) // plain samples
  file.writeUInt16LE(1, 22) // one channel
  file.writeUInt32LE(rate, 24)
  file.writeUInt32LE(2 * rate, 28)
  file.writeUInt16LE(2, 32)
  file.writeUInt16LE(16, 34)
  file.write('data', 36)
  file.writeUInt32LE(2 * wave.length, 40)
  // Coarser steps where it is loud keep the noise 48 dB below a note all the same, and finer ones would not compress.
  for (let first = 0; first < wave.length; first += stretch) {
    const part = wave.subarray(first, first + stretch)
    const step = part.some(value => Math.abs(value) > 0.43) ? 128 : 64
    part.forEach((value, i) => {
      file.writeInt16LE(step * Math.round((value * 0x7fff) / step), 44 + 2 * (first + i))
    })
  }
  return file
}
