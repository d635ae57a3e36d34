import { firstPageCount, NavigatorLayoutMode, NavigatorMode, pageHeight } from './pageHeight'

const { LateralScroll, ScrollOpen } = NavigatorLayoutMode

test.each([
  { layoutMode: ScrollOpen, count: 11, rows: 2, shown: 4, first: 192, second: 576 },
  { layoutMode: LateralScroll, count: 11, rows: 2, shown: 8, first: 384, second: 192 },
  { layoutMode: LateralScroll, count: 6, rows: 3, shown: 12, first: 576 },
  { layoutMode: LateralScroll, count: 4, rows: 2, shown: 8, first: 192 },
  {
    layoutMode: ScrollOpen,
    mode: NavigatorMode.TextNavigate,
    count: 11,
    rows: 2,
    shown: 4,
    first: 96,
    second: 288,
  },
])('$count entries in four columns: %j', ({ shown, first, second, ...given }) => {
  const shelf = { columns: 4, ...given }
  expect(firstPageCount(shelf)).toBe(shown)
  expect(pageHeight(shelf, 0)).toBe(first)
  if (second) expect(pageHeight(shelf, 1)).toBe(second)
})
