import AsyncStorage from '@react-native-async-storage/async-storage'

/** Writes that have not landed yet, so that a read sees them. */
const written = new Map<string, string | null>()
let queue: Promise<unknown> = Promise.resolve()

/** One write after the other, whatever becomes of the one before. */
function inTurn(work: () => Promise<void>) {
  const turn = queue.then(work)
  queue = turn.catch(() => undefined)
  return turn
}

function write(key: string, text: string | null) {
  written.set(key, text)
  return inTurn(async () => {
    try {
      if (text === null) await AsyncStorage.removeItem(key)
      else await AsyncStorage.setItem(key, text)
    } finally {
      if (written.get(key) === text) written.delete(key)
    }
  })
}

/** Typed values that survive a restart. */
export const deviceStorage = {
  async get(key: string): Promise<unknown> {
    const text = written.has(key) ? written.get(key) : await AsyncStorage.getItem(key)
    return text == null ? undefined : JSON.parse(text)
  },
  set: (key: string, value: unknown) => write(key, value === undefined ? null : JSON.stringify(value)),
  remove: (key: string) => write(key, null),
  clear() {
    written.clear()
    return inTurn(() => AsyncStorage.clear())
  },
}
