import { isMarked, noMarks, toggleItem, togglePageAll, toggleSelectAll } from './orderMarks'

const firstPage = { ids: [1, 2], isComplete: false }
const all = { ids: [1, 2, 3], isComplete: true }

test('rows that arrive later are marked by 全部全选 only', () => {
  expect(isMarked(toggleSelectAll(noMarks, firstPage), 3)).toBe(true)
  expect(isMarked(togglePageAll(noMarks, firstPage), 3)).toBe(false)
  expect(togglePageAll(noMarks, all).selectAll).toBe(true)
})

test('unmarking one of all keeps the other loaded rows, and marking it again means all', () => {
  const marks = toggleItem(toggleSelectAll(noMarks, firstPage), all, 2)
  expect(marks).toEqual({ ids: [1, 3], selectPageAll: false, selectAll: false })
  expect(toggleItem(marks, all, 2)).toMatchObject({ selectPageAll: true, selectAll: true })
})
