import { render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { CouponBizStatus as State } from '@/common/enums/coupon'
import { VirtualOrderStatus } from '@/common/enums/virtualProduct'
import { store } from '@/store/store'

import { CouponRows } from './CouponRows'

test.each([
  ['that was never handed back', { status: State.Enabled }, ['去使用']],
  ['whose refund was refused', { status: State.Enabled, afterSaleId: 9 }, ['退款详情', '去使用']],
  ['that is being handed back', { status: State.Invalid, afterSaleId: 9 }, ['已失效', '退款详情']],
  ['of which nothing but its refund is known', { afterSaleId: 9 }, ['退款详情']],
])('a coupon %s offers %#', (_, coupon, actions) => {
  render(
    <Provider store={store}>
      <CouponRows
        group={{ data: [{ id: 1, ...coupon }] }}
        orderStatus={VirtualOrderStatus.Payment}
        onUse={jest.fn()}
      />
    </Provider>,
  )
  const shown = screen.getAllByText(/去使用|退款详情|已失效/).map(({ children }) => children[0])
  expect(shown).toEqual(actions)
})
