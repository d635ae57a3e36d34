import { firstPageCount, NavigatorLayoutMode, NavigatorMode, pageHeight } from './pageHeight'

const { LateralScroll, ScrollOpen } = NavigatorLayoutMode

test.each([
  { layoutMode: ScrollOpen, count: 11, rows: 2, onFirst: 4, heights: [192, 576] },
  {
    layoutMode: ScrollOpen,
    count: 11,
    rows: 2,
    onFirst: 4,
    heights: [96, 288],
    mode: NavigatorMode.TextNavigate,
  },
  { layoutMode: LateralScroll, count: 11, rows: 2, onFirst: 8, heights: [384, 192] },
  { layoutMode: LateralScroll, count: 6, rows: 3, onFirst: 12, heights: [576] },
  { layoutMode: LateralScroll, count: 4, rows: 2, onFirst: 8, heights: [192] },
])('entries in four columns: %j', ({ onFirst, heights, ...given }) => {
  const shelf = { columns: 4, ...given }
  expect(firstPageCount(shelf)).toBe(onFirst)
  expect(heights.map((_, page) => pageHeight(shelf, page))).toEqual(heights)
})
