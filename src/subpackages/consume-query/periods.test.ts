import { getTimeRange, toPeriod } from './periods'

test.each([
  ['CurrentMonth', '2024-05-01'],
  ['LastThreeMonth', '2024-03-02'],
  ['LastYear', '2023-05-31'],
] as const)('on 31 May 2024, %s begins on %s', (preset, startTime) => {
  expect(getTimeRange(preset, new Date(2024, 4, 31))).toEqual({ startTime, endTime: '2024-05-31' })
})

test('all of time is asked for by days', () => {
  expect(toPeriod('全部')).toEqual({ startTime: '1990-01-01', endTime: '9999-12-12' })
})
