import { arrange, ShowCaseMode } from './arrange'

const size = ({ width, height }: { width: number; height: number }) => [width, height]

test.each([
  {
    name: 'one left of three, with the usual size',
    display: { mode: ShowCaseMode.OneLeftThreeRight, count: 4, first: {}, gap: 10, width: 750 },
    height: 592,
    sizes: [
      [370, 592],
      [370, 294],
      [180, 288],
      [180, 288],
    ],
  },
  {
    name: 'one over two, with a size of its own',
    display: {
      mode: ShowCaseMode.OneUpTwoDown,
      count: 3,
      first: { width: 750, height: 300 },
      gap: 10,
      width: 750,
    },
    height: 610,
    sizes: [
      [750, 300],
      [370, 300],
      [370, 300],
    ],
  },
  {
    name: 'five in rows of two, between margins',
    display: {
      mode: ShowCaseMode.TwoInRow,
      count: 5,
      first: { width: 350, height: 200 },
      gap: 10,
      width: 710,
    },
    height: 620,
    sizes: Array.from({ length: 5 }, () => [350, 200]),
  },
  {
    name: 'two over three',
    display: { mode: ShowCaseMode.TwoUPThreeDown, count: 5, first: {}, gap: 0, width: 750 },
    height: (238 / 375) * 374 + 250,
    sizes: [
      [374, (238 / 375) * 374],
      [374, (238 / 375) * 374],
      [250, 250],
      [250, 250],
      [250, 250],
    ],
  },
  {
    name: 'a picture whose size is nothing',
    display: {
      mode: ShowCaseMode.FourInRow,
      count: 1,
      first: { width: 0, height: 0 },
      gap: 9,
      width: 750,
    },
    height: 179.75,
    sizes: [[179.75, 179.75]],
  },
  {
    name: 'no picture in rows',
    display: { mode: ShowCaseMode.TwoInRow, count: 0, first: {}, gap: 10, width: 750 },
    height: 0,
    sizes: [],
  },
  {
    name: 'no picture where a composition stands',
    display: { mode: ShowCaseMode.OneLeftTwoRight, count: 0, first: {}, gap: 0, width: 750 },
    height: (470 / 375) * 374,
    sizes: [],
  },
  {
    name: 'a way that this app does not know',
    display: { mode: 9 as ShowCaseMode, count: 2, first: {}, gap: 0, width: 750 },
    height: 0,
    sizes: [],
  },
])('$name', ({ display, height, sizes }) => {
  const arranged = arrange(display)
  expect(arranged.height).toBeCloseTo(height)
  expect(arranged.places.map(size)).toEqual(sizes.map((pair) => pair.map((side) => expect.closeTo(side))))
})

test.each(Object.values(ShowCaseMode).filter((mode) => typeof mode === 'number'))(
  'in mode %i no picture lies over another or outside the room',
  (mode) => {
    const { height, places } = arrange({ mode, count: 5, first: {}, gap: 14, width: 702 })
    for (const [index, place] of places.entries()) {
      expect(place.left + place.width).toBeLessThanOrEqual(702.001)
      expect(place.top + place.height).toBeLessThanOrEqual(height + 0.001)
      for (const other of places.slice(index + 1)) {
        const isApart =
          place.left + place.width <= other.left + 0.001 ||
          other.left + other.width <= place.left + 0.001 ||
          place.top + place.height <= other.top + 0.001
        expect(isApart).toBe(true)
      }
    }
  },
)
