const cues = ['tap', 'back', 'hint', 'start', 'next', 'retry', 'finish', 'yay'] as const
export type SoundCue = (typeof cues)[number]

/** What other scripts ask of the sounds. */
export type SoundService = {
  /** Plays a cue and cuts off the one that sounds; nothing when the sound is off. */
  play(cue: SoundCue): void
  /** Runs the callback once a click sound has had its time. */
  navigate(callback: () => void): void
}

const loudness = 0.78
/** How long the output runs on, in milliseconds: longer than any cue. */
const restAfter = 20_000
const fileOf = (cue: SoundCue) => `/sounds/${cue}.wav`

/** Plays one cue at a time. Sound is a garnish: whatever fails here stays silent. */
export function createPlayer(isOn: () => boolean) {
  const decoded = new Map<SoundCue, AudioBuffer>()
  const elements = new Map<SoundCue, HTMLAudioElement>()
  let context: AudioContext | undefined
  let resting: ReturnType<typeof setTimeout> | undefined
  let prepared = false
  let silence: (() => void) | undefined
  /** Counts the stops, so that a late start of an older cue never sounds. */
  let ticket = 0

  function prepare() {
    if (prepared) return
    prepared = true
    const decoder = attempt(() => new OfflineAudioContext(1, 1, 44100))
    if (!decoder) return
    for (const cue of cues)
      fetch(fileOf(cue))
        .then(answer => (answer.ok ? answer.arrayBuffer() : Promise.reject()))
        .then(file => decoder.decodeAudioData(file))
        .then(sound => decoded.set(cue, sound))
        .catch(() => {})
  }

  function stop() {
    ticket++
    attempt(() => silence?.())
    silence = undefined
  }

  /** Runs for a while only: it keeps the processor awake, also when nothing sounds. */
  function output() {
    context ??= attempt(() => new AudioContext({ latencyHint: 'interactive' })) ?? attempt(() => new AudioContext())
    clearTimeout(resting)
    resting = setTimeout(() => context?.suspend().catch(() => {}), restAfter)
    return context
  }

  function play(cue: SoundCue) {
    if (!isOn() || document.hidden || !cues.includes(cue)) return // who doesn't look on may be on the phone
    stop()
    prepare()
    const sound = decoded.get(cue)
    const speaker = output()
    if (!sound || !speaker || !attempt(() => playDecoded(cue, sound, speaker))) playElement(cue, ticket)
  }

  function playDecoded(cue: SoundCue, sound: AudioBuffer, speaker: AudioContext) {
    const mine = ticket
    const source = speaker.createBufferSource()
    const gain = speaker.createGain()
    source.buffer = sound
    gain.gain.value = loudness
    source.connect(gain).connect(speaker.destination)
    const fade = () => {
      const now = speaker.currentTime
      gain.gain.cancelScheduledValues(now)
      gain.gain.setValueAtTime(gain.gain.value, now)
      gain.gain.linearRampToValueAtTime(0.0001, now + 0.012)
      source.stop(now + 0.013)
    }
    source.onended = () => {
      source.disconnect()
      gain.disconnect()
      if (silence === fade) silence = undefined
    }
    silence = fade
    source.start()
    speaker.resume().catch(() => {
      if (mine !== ticket) return
      stop()
      playElement(cue, ticket)
    })
    return true
  }

  function playElement(cue: SoundCue, mine: number) {
    if (mine !== ticket || !isOn()) return
    attempt(() => {
      const element = elements.get(cue) ?? new Audio(fileOf(cue))
      elements.set(cue, element)
      element.volume = loudness
      element.currentTime = 0
      silence = () => {
        element.pause()
        element.currentTime = 0
      }
      element.play()?.catch(() => {})
    })
  }

  function wake() {
    if (!isOn()) return
    // Also one that runs: it may be about to rest.
    output()
      ?.resume()
      .catch(() => {})
  }

  return { prepare, play, stop, wake }
}

function attempt<Result>(work: () => Result): Result | undefined {
  try {
    return work()
  } catch {
    return undefined
  }
}
