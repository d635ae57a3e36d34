import { renderHook } from '@testing-library/react-native'

import { useReachBottom } from './reachBottom'

const at = (y: number, height: number) => ({
  contentOffset: { x: 0, y },
  contentSize: { width: 390, height },
  layoutMeasurement: { width: 390, height: 800 },
})

test('the end is told once, and again for new content, a return, or a new drag', () => {
  const reached = jest.fn()
  const { result } = renderHook(() => useReachBottom(reached))
  const { scrolled, dragBegins } = result.current
  const times = (...positions: [number, number][]) => {
    reached.mockClear()
    for (const [y, height] of positions) scrolled(at(y, height))
    return reached.mock.calls.length
  }
  expect(times([0, 2000], [1100, 2000])).toBe(0)
  expect(times([1150, 2000], [1180, 2000], [1200, 2000])).toBe(1)
  expect(times([1200, 3000], [2200, 3000])).toBe(1)
  expect(times([1000, 3000], [2200, 3000])).toBe(1)
  expect(times([2200, 3000])).toBe(0)
  dragBegins()
  expect(times([2200, 3000])).toBe(1)
})
