import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { Provider } from 'react-redux'

import { ProductListLayoutEnum as Layout } from '@/features/goods/card/cardEnums'
import { EventChannel } from '@/platform/events'
import { PageContext } from '@/platform/navigation/PageHost'
import type { PageInstance } from '@/platform/navigation/pageStack'
import { client } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { backEndAnswers } from '@/services/testing/backEnd'
import { Events } from '@/store/events'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch, store } from '@/store/store'

import MallActivity from '../activities/mallActivity/MallActivity'
import CarouselNotes from '../content/carouselNotes/CarouselNotes'
import CategorizeCarousel from '../content/carouselNotes/CategorizeCarousel'
import LivePlayerRoom from '../content/livePlayerRoom/LivePlayerRoom'
import Coupon from '../coupons/coupon/Coupon'
import { CouponBlockContent } from '../coupons/coupon/settings'
import MerchantProduct, { MerchantProductMode } from '../goods/merchantProduct/MerchantProduct'
import MerchShelf from '../goods/merchShelf/MerchShelf'
import Products from '../goods/products/Products'
import VirtualCategoryProducts from '../goods/products/VirtualCategoryProducts'
import CreditProducts from '../points/creditProducts/CreditProducts'
import BargainActivity from './bargainActivity/BargainActivity'
import Collage from './collage/Collage'
import FlashSale, { ModeEnum } from './flashSale/FlashSale'

jest.mock('@/services/errorReporter')
jest.mock('@/platform/navigation/pageLife', () => ({
  ...jest.requireActual('@/platform/navigation/pageLife'),
  isPageShown: () => true,
}))

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-05-01T09:59:58+08:00') })
  dispatch({ type: SUBSITE_SAVE, payload: { id: 3, subsiteName: '' } })
})
afterEach(() => jest.useRealTimers())

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

async function draw(block: ReactElement, path = '/pages/home/index', params = {}) {
  render(
    <Provider store={store}>
      <PageContext value={{ key: 'page', path, params } as PageInstance}>{block}</PageContext>
    </Provider>,
  )
  await pass(0)
}

const period = { startTime: '2026-05-01 10:00:00', endTime: '2026-05-01 10:00:30' }
const rose = { goodsId: 1, productId: 2, name: '玫瑰', limitPrice: 9, balance: 1, ...period }

test('a flash sale turns from its start to its end without a request, and stays at zero', async () => {
  const calls = backEndAnswers([rose])
  await draw(<FlashSale layout={Layout.LineOfTwo} />)
  expect(screen.getByText(/还有\s0天\s00:00:02\s开始/)).toBeTruthy()
  await pass(2500)
  expect(screen.getByText(/还剩\s0天\s00:00:29\s结束/)).toBeTruthy()
  await pass(60_000)
  expect(screen.getByText(/还剩\s0天\s00:00:00\s结束/)).toBeTruthy()
  expect(calls).toHaveLength(1)
})

test.each([
  ['/pages/home/index', {}, 'entry=SUBSITE&entry_id=3'],
  ['/subpackages/merchant/index', { merchantId: '7' }, 'entry=MERCHANT&entry_id=7'],
  ['/subpackages/topic/index', { id: '9' }, 'entry=TOPIC&entry_id=9'],
])('on %s the back end is told where the block stands', async (path, params, query) => {
  const calls = backEndAnswers([])
  await draw(<FlashSale mode={ModeEnum.Auto} />, path, params)
  expect(calls[0]?.line).toContain(query)
})

test('a flash sale without times is left out alone, and reported', async () => {
  backEndAnswers([rose, { ...rose, name: '百合', endTime: null }])
  await draw(<FlashSale />)
  expect(screen.getByText('玫瑰')).toBeTruthy()
  expect(screen.queryByText('百合')).toBeNull()
  expect(captureException).toHaveBeenCalled()
})

test.each([
  ['flash sales', () => <FlashSale />],
  ['bargains', () => <BargainActivity entities={[{ id: 1 }]} />],
  ['group offers', () => <Collage entities={[{ goodsId: 1 }]} />],
  ['chosen goods', () => <Products entities={[{ goodsId: 1 }]} />],
  ['hand-picked goods', () => <MerchShelf merch={{ entities: [{ goodsId: 1 }] }} />],
  ['goods for points', () => <CreditProducts entities={[{ goodsId: 1 }]} />],
  ['coupons', () => <Coupon entities={[{ id: 1 }]} />],
  [
    'coupons to choose from',
    () => <Coupon type={CouponBlockContent.Activity} couponActivityEntities={[{ id: 1 }]} />,
  ],
  ['notes', () => <CarouselNotes entities={[{ list: [{ id: 1 }] }]} />],
  [
    'notes and goods',
    () => <CategorizeCarousel categorizeInfo={{ entities: [{ list: [{ id: 1, type: 'content' }] }] }} />,
  ],
  ['activities', () => <MallActivity entities={[{ id: 1 }]} />],
  ['broadcasts', () => <LivePlayerRoom />],
])('a shelf of %s that could not be loaded says so, and asks again', async (_, shelf) => {
  const calls = backEndAnswers([])
  const outage = client.interceptors.response.use(() => Promise.reject(new Error('down')))
  await draw(shelf())
  client.interceptors.response.eject(outage)
  calls.length = 0
  fireEvent.press(screen.getByRole('button', { name: /加载失败/ }))
  await pass(0)
  expect(calls).not.toEqual([])
  expect(screen.queryByText(/加载失败/)).toBeNull()
})

test('bargains that are over or gone are left out, and still count for the tile that leads on', async () => {
  const bargain = (productName: string, remainingQuantity: number, executeStatus: string) => ({
    id: productName,
    executeStatus,
    bargainGoods: { productName, remainingQuantity, price: 1 },
    ...period,
  })
  backEndAnswers([bargain('锅', 2, 'NOT_STARTED'), bargain('碗', 0, 'STARTED'), bargain('盆', 2, 'COMPLETE')])
  await draw(<BargainActivity entities={[{ id: 1 }]} layout={Layout.ScrollX} />)
  expect(screen.getByText('锅')).toBeTruthy()
  expect(screen.queryByText(/碗|盆/)).toBeNull()
  expect(screen.getByText('查 看 更 多')).toBeTruthy()
})

test('a merchant’s shelf that nobody has set up asks for its twelve best sellers', async () => {
  const calls = backEndAnswers({ result: [] })
  await draw(<MerchantProduct showProductCount={4} />, '/subpackages/merchant/index', {
    merchantId: '7',
    subsiteId: '2',
  })
  expect(calls[0]?.line).toContain('per_page=12&sort_type=1&sub_site_id=2&merchant_id=7&page=1')
})

test.each([
  [
    'merchant',
    (event: EventChannel) => <MerchantProduct mode={MerchantProductMode.Waterfall} event={event} />,
  ],
  [
    'virtual category',
    (event: EventChannel) => <VirtualCategoryProducts entities={[{ id: 1 }]} event={event} />,
  ],
])('the endless shelf of a %s asks again for a first page that failed', async (_, shelfOn) => {
  const calls = backEndAnswers({ result: [] })
  const outage = client.interceptors.response.use(() => Promise.reject(new Error('down')))
  const event = new EventChannel()
  await draw(shelfOn(event), '/subpackages/merchant/index', { merchantId: '7' })
  client.interceptors.response.eject(outage)
  await act(async () => event.trigger(Events.PageScrollToLower))
  await pass(0)
  expect(calls.flatMap(({ line }) => /[?&]page=(\d)/.exec(line)?.[1] ?? [])).toEqual(['1', '1'])
})
