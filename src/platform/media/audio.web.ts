/** Plays one sound at a time from an address. */
export class Sound {
  src = ''
  private readonly element = new Audio()

  get paused() {
    return this.element.paused
  }

  setSource(address: string) {
    this.src = address
    this.element.src = address
  }

  setLoop(loop: boolean) {
    this.element.loop = loop
  }

  play() {
    // A browser stays silent until the member has touched the page.
    this.element.play().catch(() => undefined)
  }

  pause() {
    this.element.pause()
  }

  release() {
    this.element.pause()
    this.element.removeAttribute('src')
    this.src = ''
  }
}
