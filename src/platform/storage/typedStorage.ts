/** Where texts are kept: the phone's ordinary storage, or its secure one. */
interface Texts {
  getItem: (key: string) => Promise<string | null>
  setItem: (key: string, text: string) => Promise<void>
  removeItem: (key: string) => Promise<void>
  clear: () => Promise<void>
}

/** A damaged text counts as missing. Otherwise nothing could take its place. */
function parse(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

/**
 * Typed values over a store of texts. Writes land in the order of the calls, and a read sees every earlier call,
 * whether somebody waited for it or not. What a phone without free storage does not take is known until the app ends.
 */
export function typedStorage(texts: Texts) {
  const landing = new Map<string, { text: string | null }>()
  let clearing = 0
  let queue: Promise<unknown> = Promise.resolve()

  /** One write after the other, whatever becomes of the one before. */
  function inTurn(work: () => Promise<void>) {
    const turn = queue.then(work)
    queue = turn.catch(() => undefined)
    return turn
  }

  function write(key: string, text: string | null) {
    const mine = { text }
    landing.set(key, mine)
    return inTurn(async () => {
      await (text === null ? texts.removeItem(key) : texts.setItem(key, text))
      if (landing.get(key) === mine) landing.delete(key)
    })
  }

  return {
    async get(key: string): Promise<unknown> {
      const written = landing.get(key)
      const text = written ? written.text : clearing > 0 ? null : await texts.getItem(key)
      return text === null ? undefined : parse(text)
    },
    async set(key: string, value: unknown) {
      await write(key, value === undefined ? null : JSON.stringify(value))
    },
    remove: (key: string) => write(key, null),
    clear() {
      landing.clear()
      clearing += 1
      return inTurn(async () => {
        try {
          await texts.clear()
        } finally {
          clearing -= 1
        }
      })
    },
  }
}
