import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { pendingPromise } from '@/common/pure/promises'
import { getOrderPackages, getOrdersMine } from '@/services/orders/order'
import { MEMBER_SAVE } from '@/store/slices/member'
import { dispatch, store } from '@/store/store'

import { useOrderTrack } from './useOrderTrack'

jest.mock('@/services/orders/order')
jest.mock('@/platform/navigation/PageHost', () => ({
  ...jest.requireActual('@/platform/navigation/PageHost'),
  usePageEvents: jest.fn(),
}))

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>

test('who logs out while the orders are on their way is not led to log in by what follows them', async () => {
  const [orders, arrive] = pendingPromise<never>()
  jest.mocked(getOrdersMine).mockReturnValue(orders)
  dispatch({ type: MEMBER_SAVE, payload: { id: 1, userSession: 'session' } })
  renderHook(() => useOrderTrack(true), { wrapper })
  expect(getOrdersMine).toHaveBeenCalledTimes(1)

  act(() => void dispatch({ type: MEMBER_SAVE, payload: null }))
  await act(async () => arrive({ data: { orderData: [{ id: 5 }] } } as never))
  expect(getOrderPackages).not.toHaveBeenCalled()
})
