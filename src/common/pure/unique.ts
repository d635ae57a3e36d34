const characters = 'abcdefghijklmnopqrstuvwxyz0123456789'

export const randomString = (length: number) =>
  Array.from({ length }, () => characters[Math.floor(Math.random() * characters.length)]).join('')

let count = 0

/** A text that no earlier call has given, on this phone or another. */
export const createUnique = () => `${Date.now().toString(36)}${randomString(12)}${(++count).toString(36)}`

const keys = new WeakMap<object, string>()

/** A key for an entry of a list: an object keeps its key for life, anything else is its own. */
export function getItemIndex(value: unknown) {
  if (typeof value !== 'object' || value === null) return String(value)
  const key = keys.get(value) ?? `item-index-${++count}`
  keys.set(value, key)
  return key
}
