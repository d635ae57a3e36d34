import { MyTicketPurchaseOrderStatus as Status } from '@/common/enums/mallActivity'
import type { TicketPurchaseRecord } from '@/services/activities/ticketPurchaseRecords'

import { formatPayTimeLeft, isRoundOver, listOrderButtons, listStatusTips } from './ticketOrderRules'

const orderInfo = { id: 1, orderNo: '1' }

test.each([
  [Status.WaitPay, { cancelable: true }, '取消支付:cancel 去支付:pay', '取消支付:cancel 去支付:pay'],
  [Status.WaitJoin, { cancelable: true }, '取消活动:cancel 签到:checkIn', '取消活动:cancel'],
  [
    Status.WaitJoin,
    { allowUserAfterSales: true },
    '申请退款:applyForRefund 签到:checkIn',
    '申请退款:applyForRefund',
  ],
  [Status.WaitAudit, { allowDirectRefund: true }, '申请退款:cancel', '申请退款:cancel'],
  [Status.Consumed, { isDeletable: true }, '', '删除订单:remove'],
])('the buttons of %s with %j, in a list and on its page', (orderStatus, flags, ...expected) => {
  const buttons = [false, true].map((isInOrderDetail) =>
    listOrderButtons({ ...orderInfo, ...flags, orderStatus }, isInOrderDetail)
      .map(({ label, action }) => `${label}:${action}`)
      .join(' '),
  )
  expect(buttons).toEqual(expected)
})

test.each([
  [90_000, '00小时01分钟'],
  [25.5 * 3_600_000, '1天01小时30分钟'],
  [0, ''],
])('%i ms to pay read "%s"', (milliseconds, text) => {
  expect(formatPayTimeLeft(milliseconds)).toBe(text)
})

const expiry = String(new Date(2024, 4, 1, 14, 5, 9).getTime() / 1000)
const serviceApplyInfo = [{ refundReason: '有事' }, { refundReason: null }, { refundReason: '买错了' }]

test.each<[Omit<TicketPurchaseRecord, 'id'>, string[]]>([
  [
    { status: Status.WaitPay, orderInfo: { ...orderInfo, orderExpireTime: expiry } },
    ['将于14:05:09前支付，超时自动取消'],
  ],
  [{ status: Status.AuditRejected, orderInfo, auditInfo: { auditMark: '名额已满' } }, ['名额已满']],
  [{ status: Status.AuditRejected, orderInfo, auditInfo: null }, []],
  [{ status: Status.Closed, orderInfo: { ...orderInfo, serviceApplyInfo } }, ['有事', '买错了']],
  [{ status: Status.Closed, orderInfo }, []],
])('the tips under status %#', (record, tips) => {
  expect(listStatusTips({ id: 1, ...record })).toEqual(tips)
})

test.each([
  [Status.WaitJoin, '2020-01-01', true],
  [Status.WaitJoin, '2099-01-01', false],
  [Status.WaitJoin, null, false],
  [Status.Consumed, '2020-01-01', false],
])('an order of %s whose round ends on %s is late: %s', (status, roundEndDate, expected) => {
  expect(
    isRoundOver({ id: 1, status, orderInfo, ticketInfo: { roundEndDate, roundEndTime: '21:30:00' } }),
  ).toBe(expected)
})
