const numbers = (first: number, last: number, unit = '') =>
  Array.from({ length: last - first + 1 }, (_, index) => ({
    value: first + index,
    label: `${first + index}${unit}`,
  }))

/** The columns of a `PickGroup` that stands at that day. January is 1. */
export const dayWheels = (
  [year, month, day]: [number, number, number],
  firstYear: number,
  lastYear: number,
) => [
  { label: '年', value: year, options: numbers(firstYear, lastYear) },
  { label: '月', value: month, options: numbers(1, 12, '月') },
  { label: '日', value: day, options: numbers(1, new Date(year, month, 0).getDate(), '日') },
]
