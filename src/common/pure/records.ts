type Entry = Record<string, unknown>

const isObject = (value: unknown): value is Entry => typeof value === 'object'

/** Lays a record over another one, and the records in it too, one level deep. Changes and returns the target. */
export function deepMerge<Target extends object, Source extends object>(target: Target, source?: Source) {
  const merged = target as Entry
  for (const [key, value] of Object.entries(source ?? {})) {
    const before = merged[key]
    merged[key] = isObject(value) && isObject(before) ? { ...before, ...value } : value
  }
  return target as Target & Source
}

const readPath = (record: unknown, path: string) =>
  path.split('.').reduce((value, field) => (value as Entry | undefined)?.[field], record)

interface ListUpdate {
  /** Without it, the new fields are laid over the old ones. */
  replaceAll?: boolean
  /** A merged entry stays the same object. */
  keepIndex?: boolean
}

/**
 * Puts changed records in the place of those with the same key: a field, a path such as "couponRule.id", or a function.
 * Changes the list that it is given: hand it a copy of what a component or the store holds.
 */
export function updateVoList<Item extends object>(
  list: Item[],
  changed: Item | Item[],
  key: string | ((item: Item) => unknown) = 'id',
  { replaceAll = true, keepIndex = false }: ListUpdate = {},
) {
  const keyOf = typeof key === 'function' ? key : (item: Item) => readPath(item, key)
  const changes = new Map([changed].flat().map((item) => [keyOf(item as Item), item as Item]))
  list.forEach((entry, index) => {
    const change = changes.get(keyOf(entry))
    if (!change) return
    if (replaceAll) list[index] = change
    else list[index] = keepIndex ? Object.assign(entry, change) : { ...entry, ...change }
  })
  return list
}
