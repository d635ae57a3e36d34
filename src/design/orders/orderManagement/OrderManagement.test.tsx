import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { PageType } from '@/common/enums/page'
import { eventCenter } from '@/platform/events'
import { appRouter } from '@/platform/navigation/appRouter'
import { PageContext } from '@/platform/navigation/PageHost'
import { pageEvent, type PageInstance } from '@/platform/navigation/pageStack'
import { getFavoritesCount } from '@/services/member/memberAsset'
import { postOrderCount } from '@/services/orders/order'
import { MEMBER_SAVE, type Member } from '@/store/slices/member'
import { ORDER_TRACK_SAVE } from '@/store/slices/orderTrack'
import { dispatch, store } from '@/store/store'

import OrderManagement from './OrderManagement'
import type { OrderManagementSettings } from './settings'

jest.mock('@/services/orders/order')
jest.mock('@/services/member/memberAsset', () => ({
  getFavoritesCount: jest.fn(async () => ({ data: 2 })),
  getFavoritesMine: async () => ({ data: { totalNum: 3 } }),
}))

const count = jest.mocked(postOrderCount)
const open = jest.spyOn(appRouter, 'navigateTo').mockImplementation()
const login = (member: Partial<Member> | null) =>
  dispatch({ type: MEMBER_SAVE, payload: member as Member | null })

async function draw(settings: OrderManagementSettings = {}) {
  render(
    <Provider store={store}>
      <PageContext value={{ key: 'page' } as PageInstance}>
        <OrderManagement pageType={PageType.MemberCenter} {...settings} />
      </PageContext>
    </Provider>,
  )
  await act(async () => {})
}

function urlOf(label: string) {
  open.mockClear()
  fireEvent.press(screen.getByLabelText(label))
  return open.mock.calls[0]?.[0].url
}

beforeEach(() => {
  const counts = [{ orderStatus: 'CREATE', orderCount: 150 }]
  count.mockReset().mockResolvedValue({
    data: [{ orderTypeEnum: 'ORDER', orderStatusAndCountVos: counts }],
  } as never)
  login({ id: 1 })
})

test('the shortcuts tell how many orders wait, and lead to them', async () => {
  await draw()
  expect(count).toHaveBeenCalledTimes(1)
  expect(urlOf('待付款 150')).toBe('/subpackages/order-manage/index?tab=ORDER&type=CREATE')
  expect(urlOf('退换/售后')).toBe('/subpackages/after-sale/pages/orders/index')
  screen.getByLabelText('关注店铺 2')
  screen.getByLabelText('收藏商品 3')
})

test('favourites that could not be counted are not 0', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  count.mockRejectedValueOnce(new Error('offline'))
  await draw()
  expect(screen.queryByLabelText('关注店铺 -')).not.toBeNull()
  expect(screen.queryByLabelText('收藏商品 -')).not.toBeNull()
})

test('favourites that could not be counted again stay as they were', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  await draw()
  jest.mocked(getFavoritesCount).mockClear().mockRejectedValueOnce(new Error('offline'))
  await act(async () => eventCenter.trigger(pageEvent('page', 'show')))
  expect(getFavoritesCount).toHaveBeenCalledTimes(1)
  screen.getByLabelText('关注店铺 2')
})

test('nothing is asked for a visitor, whom the shortcuts lead to the login', async () => {
  login(null)
  await draw()
  expect(count).not.toHaveBeenCalled()
  expect(urlOf('待付款')).toContain('/login/')
})

test.each<[string, OrderManagementSettings, boolean]>([
  ['a hidden block', { show: false }, false],
  ['a block without any part', { orderInfo: {} }, false],
  ['a hidden block with a part that shows', { show: false, orderInfo: { show: true } }, true],
])('%s', async (_, settings, shows) => {
  await draw(settings)
  expect(screen.queryByText('查看全部订单') !== null || screen.queryByRole('heading') !== null).toBe(shows)
  screen.getByLabelText('收藏商品 3')
})

test('the latest delivery opens its order, or all orders that are still to be paid together', async () => {
  const order = { orderId: 7, mergePaymentId: 9, orderQuantity: 3, storageStatusName: '派送中' }
  dispatch({ type: ORDER_TRACK_SAVE, payload: { ...order, orderStatus: 1, tracks: [{ content: '已出库' }] } })
  await draw()
  const page = '/subpackages/order-detail/index?mergePaymentId=9&orderId=7&isMergePaymentOrder='
  expect(urlOf('物流 派送中 已出库')).toBe(`${page}true`)
  act(() => void dispatch({ type: ORDER_TRACK_SAVE, payload: { ...order, orderStatus: 3, tracks: null } }))
  expect(urlOf('物流 派送中')).toBe(`${page}false`)
})
