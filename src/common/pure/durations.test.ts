import { calcRemainingTime, formatSeconds, getCountdownInfo, secondToDate, timeDiff } from './durations'

const clock = (day: string, hour: string, minute: string, second: string) => ({ day, hour, minute, second })

test('the time that is left, with and without days', () => {
  expect(calcRemainingTime(999)).toEqual(clock('0', '00', '00', '00'))
  expect(calcRemainingTime(90_061_000)).toEqual(clock('1', '01', '01', '01'))
  expect(calcRemainingTime(90_061_000, true)).toEqual(clock('1', '25', '01', '01'))
  expect(formatSeconds(90_061.9)).toEqual({ days: 1, hours: '01', minutes: '01', seconds: '01' })
})

test('a count-down to a moment ends at four times nothing', () => {
  jest.useFakeTimers({ now: new Date(2024, 4, 1) })
  expect(getCountdownInfo('2024-05-02 01:01:01')).toEqual(clock('1', '01', '01', '01'))
  expect(getCountdownInfo('2024-04-30')).toEqual(clock('00', '00', '00', '00'))
  expect(getCountdownInfo('')).toEqual(clock('00', '00', '00', '00'))
  jest.useRealTimers()
})

test.each([
  [3725, '1小时2分钟5秒', '01:02:05'],
  [120, '2分钟', '00:02:00'],
  [0, '', '00:00:00'],
  [86_400, '24小时', '24:00:00'],
])('%i seconds read %s or %s', (seconds, inWords, onClock) => {
  expect(secondToDate(seconds)).toBe(inWords)
  expect(secondToDate(seconds, ':')).toBe(onClock)
})

test('how long something takes always names the minutes', () => {
  expect(timeDiff('2024-05-01 10:00:00', '2024-05-01 10:00:59')).toBe('0分钟')
  expect(timeDiff('2024-05-01 10:00', '2024-05-02 10:05')).toBe('1天5分钟')
})
