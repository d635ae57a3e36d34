import { dateFormat } from '@/common/pure/dates'

import { getStartDate, getTag, isBeyond, isSlotOver, toggleGift, writeLines } from './giftRules'

const now = new Date(2025, 2, 5, 15)
const bag = { code: 'BAG', name: '帆布袋', receiveBeginDate: '2025-03-01', receiveEndDate: '2025-03-10' }

test.each([
  [{}, '03-05', false],
  [{ advanceReservationDays: 5 }, '03-10', false],
  [{ advanceReservationDays: 6 }, '03-11', true],
  [{ advanceReservationDays: 2, receiveBeginDate: '2025-03-07' }, '03-09', false],
  [{ receiveBeginDate: null, receiveEndDate: null }, '03-05', false],
])('%j can be collected from %s; too late: %j', (terms, first, beyond) => {
  const gift = { ...bag, ...terms }
  expect([dateFormat('mm-dd', getStartDate(gift, now)), isBeyond(gift, now)]).toEqual([first, beyond])
})

test.each([
  [{ stock: 0 }, [bag], '已预约'],
  [{ stock: 0, receiveEndDate: '2025-03-04' }, [], '售罄'],
  [{ receiveEndDate: '2025-03-04' }, [], '已过期'],
  [{ receiveEndDate: '2025-03-05', stock: null }, [], undefined],
])('the tag of %j: %#', (terms, reserved, tag) => {
  expect(getTag({ ...bag, ...terms }, reserved, now)).toBe(tag)
})

test('a full choice takes no more, and a gift that is chosen again comes last, without its day', () => {
  const full = ['BAG', 'CUP'].map((code) => ({
    ...bag,
    code,
    orderDate: '2025/03/06',
    orderTime: '10:00-12:00',
  }))
  expect(toggleGift(full, { ...bag, code: 'TEA' }, 2)).toBe(full)
  expect(writeLines(toggleGift(toggleGift(full, bag, 2), bag, 2), 7)).toEqual([
    { code: 'CUP', giftNum: 1, orderDate: '2025-03-06', orderTime: '10:00-12:00', ruleId: '7' },
    { code: 'BAG', giftNum: 1, orderDate: '', orderTime: '', ruleId: '7' },
  ])
})

test.each([
  ['2025/03/05', '14:00', true],
  ['2025/03/05', '16:00', false],
  ['2025/03/06', '14:00', false],
  ['', '14:00', false],
])('on %j a slot until %s is over: %j', (day, endTime, over) => {
  expect(isSlotOver({ startTime: '12:00', endTime }, day, now)).toBe(over)
})
