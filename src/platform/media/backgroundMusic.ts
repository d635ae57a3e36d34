import { Sound } from './audio'

const sound = new Sound()
let music = ''

/** The one player of background music. Silenced by one page, it goes on with the same music on the next one. */
export const newAuduo = {
  innerAudioContext: {
    get src() {
      return music
    },
    get paused() {
      return sound.paused
    },
  },
  /** For a page that brings its own music. */
  initAudio() {
    sound.release()
    music = ''
  },
  setSrc(address: string) {
    music = address
    sound.setSource(address)
  },
  setLoop: (loop: boolean) => sound.setLoop(loop),
  play() {
    if (music && !sound.src) sound.setSource(music)
    sound.play()
  },
  pause: () => sound.pause(),
  onPause: () => sound.pause(),
  destroyAudio: () => sound.release(),
}
