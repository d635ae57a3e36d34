import { newAuduo } from './backgroundMusic'

jest.mock('./audio', () => ({
  Sound: class {
    src = ''
    paused = true
    setSource(address: string) {
      this.src = address
      this.paused = true
    }
    setLoop() {}
    play() {
      this.paused = !this.src
    }
    pause() {
      this.paused = true
    }
    release() {
      this.setSource('')
    }
  },
}))

test('the next page goes on with the music, and a new visit begins without any', () => {
  const { innerAudioContext } = newAuduo
  newAuduo.setSrc('https://mall.example/music.mp3')
  newAuduo.play()
  newAuduo.destroyAudio()
  expect(innerAudioContext.paused).toBe(true)
  newAuduo.play()
  expect(innerAudioContext.paused).toBe(false)
  newAuduo.initAudio()
  newAuduo.play()
  expect([innerAudioContext.src, innerAudioContext.paused]).toEqual(['', true])
})
