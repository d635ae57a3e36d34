import { cleanPointValue, getDefaultPointValue, pointValueInvalid } from './pointValue'

const rule = { minUse: 100, maxUse: 1000, deductionUnit: 100 }

test.each([
  [2550, rule, '1000'],
  [650, rule, '600'],
  [50, rule, ''],
  [50, { ...rule, minUse: null }, '0'],
  [650, null, ''],
])('%d points under %j start at "%s"', (points, given, value) => {
  expect(getDefaultPointValue(points, given)).toBe(value)
})

test('what is typed becomes a whole number', () => {
  expect(['12abc', '007', 'abc', '-5', '1234567890'].map(cleanPointValue)).toEqual([
    '12',
    '7',
    '',
    '-5',
    '999999999',
  ])
})

test('a value lies within the bounds and on a step, which is 1 where the rule has none', () => {
  expect([0, 100, 150, 1000, 1100].filter((value) => !pointValueInvalid(value, rule))).toEqual([100, 1000])
  expect(pointValueInvalid(151, { ...rule, deductionUnit: 0 })).toBe(false)
})
