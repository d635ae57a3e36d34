export const tuneAddress = '/pictures/tunes/music-box.wav'

const RATE = 11025
const BEAT = 0.3

/** Semitones above the C of a music box, one for each beat. */
const melody = [0, 4, 7, 9, 7, 4, 7, 12, 9, 7, 4, 2, 4, 7, 2, 0]

function sampleAt(time: number) {
  const pitch = 523.25 * 2 ** (melody[Math.floor(time / BEAT)]! / 12)
  const age = time % BEAT
  const loudness = Math.min(1, age / 0.005) * (1 - age / BEAT) ** 2
  return 0.2 * loudness * Math.sin(2 * Math.PI * pitch * age)
}

/** A few seconds of a music box, as a WAV file of one channel and 16 bits. */
export function tune() {
  const count = Math.floor(melody.length * BEAT * RATE) - 1
  const file = Buffer.alloc(44 + 2 * count)
  file.write('RIFF', 0)
  file.writeUInt32LE(file.length - 8, 4)
  file.write('WAVEfmt ', 8)
  file.writeUInt32LE(16, 16)
  file.writeUInt16LE(1, 20)
  file.writeUInt16LE(1, 22)
  file.writeUInt32LE(RATE, 24)
  file.writeUInt32LE(2 * RATE, 28)
  file.writeUInt16LE(2, 32)
  file.writeUInt16LE(16, 34)
  file.write('data', 36)
  file.writeUInt32LE(2 * count, 40)
  for (let index = 0; index < count; index++)
    file.writeInt16LE(Math.round(32767 * sampleAt(index / RATE)), 44 + 2 * index)
  return new Uint8Array(file)
}
