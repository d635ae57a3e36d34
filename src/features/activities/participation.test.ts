import { MallActivityType, RegistrationStatus } from '@/common/enums/mallActivity'
import type { TicketPurchaseInfo } from '@/store/records/mallActivity'

import { getJoinAction, getNoRegistrationText, getStatusLine } from './participation'

const { NotStarted, Started, Complete, Null } = RegistrationStatus
const until = '2030-01-01 10:00:00'

const activity = (
  status: RegistrationStatus,
  more?: Partial<TicketPurchaseInfo>,
  type = MallActivityType.SignUp,
) => ({
  id: 1,
  basicInfo: { type },
  ticketPurchaseInfo: { id: 1, participationStatus: status, ...more },
})
const later = { earliestUnstartedRoundSalesTime: until }

// prettier-ignore
test.each([
  ['not open yet', activity(NotStarted, later), { text: '距报名开始还有', until }, { text: '报名未开始' }, undefined],
  ['not open, without a time', activity(NotStarted), undefined, { text: '报名未开始' }, undefined],
  ['open', activity(Started, { availableStock: 3, memberPurchasable: true, ...later }), { text: '剩余数量：3' }, { text: '报名中' }, { label: '立即报名', isActive: true }],
  ['open to others', activity(Started, { availableStock: 3 }), { text: '剩余数量：3' }, { text: '报名中' }, { label: '立即报名', isActive: false }],
  ['full until the next round', activity(Started, { availableStock: null, ...later }), { text: '距下一场报名开始还有', until }, { text: '报名中' }, undefined],
  ['full', activity(Started, { availableStock: 0 }), { text: '活动名额爆满，报名结束前有腾退名额仍可报名', isMuted: true }, { text: '报名中', isMuted: true }, undefined],
  ['closed', activity(Complete, {}, MallActivityType.Exhibition), { text: '购买已结束', isMuted: true }, { text: '购买已结束', isMuted: true }, { label: '购买结束', isActive: false }],
  ['of which nothing is known', { id: 1, ticketPurchaseInfo: null }, undefined, undefined, undefined],
])('a registration that is %s', (_, record, wide, narrow, action) => {
  expect(getStatusLine(record, { showStock: true })).toEqual(wide)
  expect(getStatusLine(record, { isNarrow: true })).toEqual(narrow)
  expect(getJoinAction(record)).toEqual(action)
})

test('the places that are left are told only where the operator allows it', () => {
  expect(getStatusLine(activity(Started, { availableStock: 3 }), { showStock: false })).toBeUndefined()
})

test.each([
  [activity(Null, {}, MallActivityType.Exhibition), '无需购买'],
  [activity(Started, {}, MallActivityType.Notification), '无需报名'],
  [activity(Started), undefined],
])('whether everybody may just come, case %#', (record, text) => {
  expect(getNoRegistrationText(record)).toBe(text)
})
