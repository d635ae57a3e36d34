import { dealNotes } from './dealNotes'

test.each([
  [
    [2, 1, 1, 1],
    [
      [0, 3],
      [1, 2],
    ],
  ],
  [
    [null, 1, 1, 1],
    [
      [0, 2],
      [1, 3],
    ],
  ],
])('covers of the ratios %j', (ratios, columns) => {
  const notes = ratios.map((ratio, index) => ({
    index,
    coverWidth: ratio && 100,
    coverHeight: ratio && ratio * 100,
  }))
  expect(dealNotes(notes).map((column) => column.map(({ index }) => index))).toEqual(columns)
})
