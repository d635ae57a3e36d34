import { getTimeDisplay } from './getTimeDisplay'

const sent = new Date('2025-03-01T18:20:00+08:00').getTime()

afterEach(() => jest.restoreAllMocks())

test.each([
  [-50, '刚刚'],
  [600, '刚刚'],
  [601, '10分钟前'],
  [3600, '60分钟前'],
  [3600.5, '1小时前'],
  [86_400, '24小时前'],
  [86_401, '1天前'],
  [259_200, '3天前'],
  [259_201, '2025-03-01 '],
])('a message of %s seconds ago reads "%s"', (age, text) => {
  jest.spyOn(Date, 'now').mockReturnValue(sent + age * 1000)
  expect(getTimeDisplay('2025-03-01 18:20:00')).toBe(text)
})

test.each([undefined, null, '', '昨天'])('%p is no time', (time) => {
  expect(getTimeDisplay(time)).toBe('')
})
