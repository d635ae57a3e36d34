import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import {
  ActivityMode,
  BtnLabelEnum,
  BtnStatusEnum,
  FlashSaleStatus,
  InventoryShowType,
  ProductPricingType,
} from '@/common/enums/product'
import { GoodsPromotionType } from '@/features/goods/goodsPromotion'
import { OverlayHost } from '@/platform/overlays/overlay'
import { $Storage, StorageKey } from '@/store/storage'
import { store } from '@/store/store'

import { getUseableLabels } from './offers/getUseableLabels'
import { Tag } from './price/Tag'
import { ProductDetailDesc } from './ProductDetailDesc'
import { ProductDetailInfo } from './ProductDetailInfo'
import { ProductDetailParameters } from './ProductDetailParameters'

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
const wait = (seconds: number) => act(() => void jest.advanceTimersByTime(seconds * 1000))
const goods = { id: '12', salesPrice: '12.345' }

afterEach(() => jest.useRealTimers())

test('an equal record does not start a count-down again', () => {
  jest.useFakeTimers()
  const flashSale = () => (
    <ProductDetailDesc
      goods={goods}
      promotionType={GoodsPromotionType.Timelimit}
      activityInfo={{ countDown: { countDown: 3, countDownMsg: '距秒杀结束' } }}
    />
  )
  render(flashSale(), { wrapper })
  expect(screen.queryByText('03')).not.toBeNull()
  wait(2)
  screen.rerender(flashSale())
  expect(screen.queryByText('01')).not.toBeNull()
  wait(5)
  expect(screen.getAllByText('00')).toHaveLength(3)
})

test('weighed goods have a third decimal and a unit', () => {
  render(<ProductDetailDesc goods={goods} productType={ProductPricingType.Weight} />, { wrapper })
  expect(screen.queryByText('￥12.345/kg')).not.toBeNull()
})

test('a coupon in a group drops empty fractions, and tells its stock before a tip', () => {
  const goodsList = [{ goodsId: 12, price: 79.9, groupBuyingPrice: 59 }]
  render(
    <ProductDetailInfo
      tag={Tag.GroupBuying}
      goods={{ ...goods, inventoryShowType: InventoryShowType.Stock, stock: 3, stockTip: '库存紧张' }}
      groupBuyingInfo={{ id: 1, groupBuyingRuleId: 1, groupBuyingNum: 2, goodsList }}
    />,
    { wrapper },
  )
  for (const text of ['拼团价 ¥59', '¥79.90', '仅剩3份', '2人团'])
    expect(screen.queryByText(text)).not.toBeNull()
})

test.each([
  [FlashSaleStatus.NotStarted, 1],
  [FlashSaleStatus.Started, 0],
])('a coupon whose flash sale has status %d offers %d reminders', (status, reminders) => {
  const onRemind = jest.fn()
  const sale = { id: 1, price: 9, status, startTime: 2000, endTime: 3000, systemTime: 1000 }
  render(<ProductDetailInfo tag={Tag.Flash} goods={{ ...goods, flashSale: sale }} onRemind={onRemind} />, {
    wrapper,
  })
  for (const button of screen.queryAllByText('提醒')) fireEvent.press(button)
  expect(onRemind.mock.calls).toEqual(reminders ? [[2000]] : [])
})

test('a coupon that is to be reserved tells how many members have done so', () => {
  const roundStatus = {
    btnStatus: BtnStatusEnum.Reserving,
    btnName: '',
    btnEnabled: true,
    label: BtnLabelEnum.Reserving,
    labelName: '预约中',
    labelDescription: '',
  }
  const reserveRound = { isReserved: false, reservedMemberCount: 0 }
  const rounds = [
    { id: 1, roundStatus, reserveRound, countDown: { countDown: 2, countDownMsg: '距预约结束' } },
  ]
  render(
    <ProductDetailInfo goods={goods} presaleActivity={{ id: 1, mode: ActivityMode.Reserve, rounds }} />,
    { wrapper },
  )
  expect(screen.queryByText('已有0人预约')).not.toBeNull()
})

test('a name that does not fit leaves its room to a shorter one', () => {
  const lengthsOf = (...lengths: number[]) =>
    getUseableLabels(lengths.map((length) => '券'.repeat(length))).map(({ length }) => length)
  expect(lengthsOf(10, 15, 0, 5)).toEqual([10, 5])
  expect(lengthsOf(23, 22)).toEqual([22])
})

test.each([
  [true, 0],
  [false, 1],
])('with another popup open: %s, a row opens %d sheets', async (isPopupOpen, sheets) => {
  await $Storage.set(StorageKey.PopupOpenedState, isPopupOpen)
  render(
    <>
      <ProductDetailParameters params={[{ title: '产地', value: '杭州' }]} />
      <OverlayHost />
    </>,
    { wrapper },
  )
  await act(async () => fireEvent.press(screen.getByText('产地 杭州;')))
  expect(screen.queryAllByText('杭州')).toHaveLength(sheets)
})
