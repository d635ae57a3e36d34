/** A row that lacks what its key is made of has none. It stays in its list, and fails by itself when it is drawn. */
export function readKey<Row, Rest extends unknown[]>(
  keyOf: (row: Row, ...rest: Rest) => string | number,
  row: Row,
  ...rest: Rest
): string | number | undefined {
  try {
    return keyOf(row, ...rest) ?? undefined
  } catch {
    return undefined
  }
}
