import { OrderStatusReq } from '@/common/enums/order'
import { PageConfigCode } from '@/common/enums/setting'
import { getOrderMergeTabSequences } from '@/features/orders/orderMergeTabs'

import { getFirstStatuses } from './firstStatuses'

const code = PageConfigCode.OrderMergePage
const tabsOf = (value: string | null) =>
  getOrderMergeTabSequences({ pageConfigs: [{ code, value }] }, code).map(({ orderType }) => orderType)

test('the tabs that are not switched off stand by sequence, and equal ones as they were set', () => {
  const tabs = [
    { orderType: 'SHOPPING_RECEIPT' },
    { orderType: 'PARKING', status: false, sequence: 9 },
    { orderType: 'DEPOSIT_ORDER', status: null, sequence: null },
    { orderType: 'ORDER', sequence: 1 },
  ]
  expect(tabsOf(JSON.stringify(tabs))).toEqual(['ORDER', 'SHOPPING_RECEIPT', 'DEPOSIT_ORDER'])
})

test.each([null, '', '{}', '[', '[null]'])('the setting %p gives no tabs', (value) => {
  expect(tabsOf(value)).toEqual([])
})

test.each([
  ['ORDER', 'PAYMENT', { orderType: OrderStatusReq.UnSend, virtualStatus: 'ALL' }],
  [
    'STORED_VALUE_CARD',
    'PAYMENT',
    { storedValueCardStatus: OrderStatusReq.All, orderType: OrderStatusReq.All },
  ],
  ['CREDIT_ESHOP', 'SEND_ORDER', { virtualStatus: 'REFUND' }],
  ['MALL_ACTIVITY_NEW', 'AUDIT_APPROVED', { activityOrderStatus: 'WAIT_CONSUME' }],
  ['SERVICE_RESERVED_ACTIVITY', 'STOCKOUT', { reserveServiceOrderStatus: 'ALL' }],
  [undefined, undefined, { reserveServiceOrderStatus: 'PAYMENT' }],
])('the shortcut %s %s', (tab, type, statuses) => {
  expect(getFirstStatuses(tab, type)).toMatchObject(statuses)
})
