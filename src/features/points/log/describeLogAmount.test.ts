import { AccountTransLogType } from '@/common/enums/member'

import { describeLogAmount } from './describeLogAmount'

const { In, Out } = AccountTransLogType

test.each([
  [In, 12.345, '+12.35'],
  [In, null, '+0'],
  [Out, 3.1, '-3.1'],
  [Out, -3, '-3'],
  [null, 3, '-3'],
])('%s %s reads %s', (transType, transAmount, text) => {
  expect(describeLogAmount({ transType, transAmount })).toBe(text)
})
