import { getMarksWindow } from './getMarksWindow'

test.each([
  [new Date(2024, 2, 15), ['2023-09-15', '2024-09-15']],
  [new Date(2024, 7, 31), ['2024-03-02', '2025-03-03']],
])('the marks around %p', (today, window) => {
  expect(getMarksWindow(today)).toEqual(window)
})
