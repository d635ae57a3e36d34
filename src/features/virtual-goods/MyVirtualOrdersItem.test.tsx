import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import type { VirtualOrderRecord } from '@/services/virtual-goods/virtualOrder'
import { store } from '@/store/store'

import { MyVirtualOrdersItem } from './MyVirtualOrdersItem'
import { withDeadlines } from './orderStanding'

jest.useFakeTimers()
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
const buttons = () => screen.queryAllByText(/^(取消订单|去支付|再次..)$/).map(({ children }) => children[0])

function show(fields: object) {
  const order = withDeadlines({ orderId: 1, orderType: 'SALE_COUPON', ...fields } as VirtualOrderRecord)
  render(
    <Provider store={store}>
      <MyVirtualOrdersItem order={order} onPay={jest.fn()} onCancel={jest.fn()} onBuyAgain={jest.fn()} />
    </Provider>,
  )
}

const group = {
  status: 'IN_PROGRESS',
  currentTime: '2020-01-01 10:00:00',
  endTime: '2020-01-01 10:00:03',
  memberNumber: 1,
  groupBuyingRule: { quantity: 3 },
}

test.each([
  [
    { orderStatus: 'CREATE', expireTime: '3' },
    '将于00小时00分钟03秒后自动取消',
    ['取消订单', '去支付'],
    '已关闭',
  ],
  [{ orderStatus: 'PAYMENT', groupBuyingInfo: group }, '还差2人成团，剩余00:00:03', [], '待使用'],
])('a row moves on by itself when its time is up: %#', async (fields, countDown, before, label) => {
  show(fields)
  expect(screen.getByText(countDown)).toBeTruthy()
  expect(buttons()).toEqual(before)
  await pass(3000)
  expect(screen.getByText(label)).toBeTruthy()
  expect(buttons()).toEqual(['再次购买'])
})

test.each([
  [{ orderStatus: 'CREATE', expireTime: 0 }, '待支付', ['取消订单', '去支付']],
  [{ orderStatus: 'REFUND' }, '退款中', []],
  // Its group could not be read.
  [{ orderStatus: 'PAYMENT', orderType: 'GROUP_BUYING_COUPON' }, '-', []],
  [{ orderStatus: 'PAYMENT', orderType: 'GROUP_BUYING_COUPON', groupBuyingInfo: null }, '-', []],
  [{ orderStatus: null, refundStatus: 'APPLYING' }, '退款中', []],
  [{ orderStatus: null, refundStatus: 'REFUND_SUCC' }, '退款成功', ['再次购买']],
  [
    {
      orderStatus: 'RECEIVE',
      orderType: 'CREDIT_ESHOP',
      quantity: 3,
      payablePointAmount: 300,
      totalAmount: 0.3,
    },
    '100积分+0.1元',
    ['再次兑换'],
  ],
])('%j shows "%s"', (fields, text, offered) => {
  show(fields)
  expect(screen.getByText(text)).toBeTruthy()
  expect(buttons()).toEqual(offered)
})
