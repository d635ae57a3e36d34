import { renderHook } from '@testing-library/react-native'

import { useSalePhase } from './useSalePhase'

afterEach(() => jest.useRealTimers())

test.each([
  ['09:59:59', 'start'],
  ['10:00:00', 'end'],
  ['12:00:00', 'none'],
])("at %s by the mall's clocks, the phase of a sale from 10:00 to 12:00 is %s", (time, phase) => {
  jest.useFakeTimers({ now: new Date(`2026-05-01T${time}+08:00`) })
  const saleTime = { salesStartTime: '2026-05-01 10:00:00', salesEndTime: '2026-05-01 12:00:00' }
  expect(renderHook(() => useSalePhase(saleTime)).result.current).toBe(phase)
})
