const BUDGET = 24

/** The names that fit on one line. One that is too long leaves its room to later ones. */
export function getUseableLabels(names: string[]) {
  let used = 0
  return names.filter((name) => {
    const fits = name !== '' && used + name.length + 1 < BUDGET
    if (fits) used += name.length + 1
    return fits
  })
}
