import { act, screen } from '@testing-library/react-native'

import { OrderStatus, OrderType } from '@/common/enums/order'
import { pendingPromise } from '@/common/pure/promises'
import { getReasons } from '@/services/orders/reason'
import { comeBack, leave, openPage } from '@/store/testing/openPage'

import type { ActionOrder } from './actionOrder'
import { actionStyles } from './actionStyles'
import { useOrderActions } from './useOrderActions'

jest.mock('@/services/orders/reason')
jest.useFakeTimers()

const order = { id: 7, orderType: OrderType.Normal, orderStatus: OrderStatus.Paid } as ActionOrder

test.each([
  ['open for a member who waits for them', false],
  ['do not open later for one who has left and come back', true],
])('the reasons to cancel an order %s', async (_, leaves) => {
  const [reasons, arrive] = pendingPromise<never>()
  jest.mocked(getReasons).mockReturnValue(reasons)
  let cancel = () => {}
  await openPage('/orders', function Orders() {
    const host = { actionStyle: actionStyles.listPage, onCancelled: () => {}, onDeleted: () => {} }
    const { actions, popups } = useOrderActions(host)
    cancel = () => void actions.onCancel(order)
    return popups
  })
  await act(async () => cancel())
  if (leaves) await leave()
  await act(async () => arrive({ data: [{ id: 1, reason: '不想要了' }] } as never))
  if (leaves) await comeBack()
  expect(screen.queryAllByText('取消原因')).toHaveLength(leaves ? 0 : 1)
})
