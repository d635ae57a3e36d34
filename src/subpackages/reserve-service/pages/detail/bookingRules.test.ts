import { dateFormat } from '@/common/pure/dates'
import { describeDeposit } from '@/features/reservations/deposit'

import { areComplete, getLastBookableDay, hasEnded, writeOrder } from './bookingRules'

const now = new Date(2025, 2, 30, 15)
const umbrella = { id: 1, name: '雨伞' }
const entries = { name: '*夏', mobile: '138******01', joinDate: now, argumentChecked: true }

test.each([
  [20, '50.00', '20积分'],
  [0, '30.00', '￥30.00'],
  ['0', '0.00', undefined],
  [null, null, undefined],
])('%j points and %j yuan ask for %j', (points, money, deposit) => {
  expect(describeDeposit(points, money)).toBe(deposit)
})

test.each([
  ['2025-03-30', '14:00', true],
  ['2025/03/30', '16:00:00', false],
  ['2025-03-30', null, false],
  ['2025-03-29', null, true],
  [null, '14:00', false],
])('a service until %j %j has ended: %j', (endTime, dayEndTime, ended) => {
  expect(hasEnded({ ...umbrella, endTime, dayEndTime }, now)).toBe(ended)
})

test.each([
  [1, '2025-12-31', '03-30'],
  [7, '2025-12-31', '04-05'],
  [7, '2025-03-30', '03-30'],
  [3, null, '04-01'],
])('%j days ahead and an end on %j can be booked until %s', (timeLimit, endTime, last) => {
  expect(dateFormat('mm-dd', getLastBookableDay({ ...umbrella, timeLimit, endTime }, now))).toBe(last)
})

test.each([{ name: '' }, { mobile: '1380000000' }, { joinDate: undefined }, { argumentChecked: false }])(
  '%j is not enough',
  (lack) => {
    expect([areComplete(entries), areComplete({ ...entries, ...lack })]).toEqual([true, false])
  },
)

test('an order carries only what the member has changed, and the deposit beside the points', () => {
  const activity = { ...umbrella, salePrice: '30.00', point: 20 }
  const place = { id: 2, name: '服务台', phone: null }
  const profile = { realName: entries.name, mobile: entries.mobile }
  expect(
    writeOrder({ ...entries, mobile: '13900000000', activityId: '1', activity, place, profile }),
  ).toStrictEqual({
    activityId: '1',
    payableAmount: '30.00',
    totalAmount: '30.00',
    pointAmount: 20,
    totalPoint: 20,
    joinDate: '2025-03-30',
    quantity: 1,
    servicePlace: { id: 2, name: '服务台', phone: '', address: '' },
    mobile: '13900000000',
  })
})
