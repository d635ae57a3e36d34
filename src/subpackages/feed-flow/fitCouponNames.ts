const ROOM = 24

/** As many names as the tag line has room for. One that is too long leaves its room to those after it. */
export function fitCouponNames(names: string[]) {
  const taken: string[] = []
  let used = 0
  for (const name of names) {
    if (!name || used + name.length + 1 >= ROOM) continue
    taken.push(name)
    used += name.length + 1
  }
  return taken
}
