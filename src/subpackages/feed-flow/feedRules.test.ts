import { ProductPricingType } from '@/common/enums/product'
import { GoodsPromotionType } from '@/features/goods/goodsPromotion'
import type { SalePhase } from '@/features/goods/purchase/useSalePhase'
import type { ProductCard } from '@/services/goods/productCard'
import type { Goods } from '@/store/records/goods'

import { getButtonSet } from './buttonSets'
import { around, type FeedPage, findShortDirections, pagesFrom, withAnswer } from './feedPages'
import { getFeedEstimate, getFeedPrices } from './feedPrice'
import type { FeedFlowProductState } from './feedProduct'
import { fitCouponNames } from './fitCouponNames'

/** By the number of items; `null` is a page that is not loaded. */
const pagesOf = (...counts: (number | null)[]): FeedPage[] =>
  counts.map((count, index) => ({
    page: index + 1,
    loaded: count !== null,
    result: Array.from({ length: count ?? 0 }, () => ({}) as ProductCard),
  }))

test.each<[(number | null)[], number, number[]]>([
  [[null, 12, null], 2, [-1]],
  [[null, 12, null], 6, []],
  [[null, 12, null], 7, [1]],
  [[3, 12, 2], 2, []],
  [[3, 12, 2], 9, [1]],
  [[12, 12, 0, null], 9, [1]],
  [[null, 3, null], 1, [-1, 1]],
])(
  'with the pages %j, position %i of the second asks in the directions %j',
  (counts, position, directions) => {
    expect(findShortDirections(pagesOf(...counts), { page: 2, position })).toEqual(directions)
  },
)

test('pages are walked round both ends, and the first answer fixes how many there are', () => {
  const pages = withAnswer(withAnswer([], { page: 3, totalPage: 4, result: [] }), {
    page: 2,
    totalPage: 9,
    result: [],
  })
  expect(pages.map(({ loaded }) => loaded)).toEqual([false, true, true, false])
  expect(pagesFrom(pages, 3, 1).map(({ page }) => page)).toEqual([4, 1, 2])
  expect(pagesFrom(pages, 2, -1).map(({ page }) => page)).toEqual([1, 4, 3])
  expect(around([0, 1, 2, 3, 4, 5, 6, 7, 8], 2)).toEqual([0, 1, 2, 3, 4, 5, 6])
})

test('a coupon name that is too long leaves its room to the next', () => {
  const [ten, fifteen, five] = [10, 15, 5].map((length) => '券'.repeat(length))
  expect(fitCouponNames([ten!, '', fifteen!, five!])).toEqual([ten, five])
})

const { Normal, VirtualCoupon } = ProductPricingType

function productOf(goods: Partial<Goods>, more: Partial<FeedFlowProductState> = {}, type = Normal) {
  const good = { id: '1', salesPrice: 100, stock: 5, shelfStatus: true, ...goods }
  const detail = { id: 1, name: '玫瑰', type, good, specificationGoods: [good] }
  return { key: '1 1', detail, promotionType: GoodsPromotionType.Normal, groupBuyingInfo: null, ...more }
}

const flash = { id: 1, price: 59, status: 1, balance: 3, startTime: 1, endTime: 2, systemTime: 0 }
const later = { saleTime: { countDown: 60 } }
const inGroup = (goodsId: number) => ({
  promotionType: GoodsPromotionType.GroupBuying,
  groupBuyingInfo: {
    id: 1,
    groupBuyingRuleId: 1,
    groupBuyingNum: 2,
    goodsList: [{ goodsId, price: 100, groupBuyingPrice: 49 }],
  },
})

test.each<[string, FeedFlowProductState, SalePhase, (string | undefined)[]]>([
  ['before their sale', productOf(later), 'start', ['cart', '提醒我', 'remind']],
  ['whose count-down has ended', productOf(later), 'none', ['cart', '立即购买', 'buy']],
  [
    'kept for a flash sale',
    productOf({ flashSale: { ...flash, availableStock: 0 } }),
    'none',
    [undefined, '即将开抢', undefined],
  ],
  ['sold to groups', productOf({}, inGroup(1)), 'none', ['buy', '我来开团', 'group']],
  ['sold out in a group', productOf({ stock: 0 }, inGroup(1)), 'none', [undefined, '商品已售罄', undefined]],
  ['off the shelf', productOf({ shelfStatus: false }), 'none', [undefined, '商品已下架', undefined]],
  [
    'that are coupons in a group',
    productOf({}, inGroup(1), VirtualCoupon),
    'none',
    ['coupon', '我来开团', 'couponGroup'],
  ],
  [
    'that are coupons past their sale',
    productOf({ saleTime: { salesEndTime: '2020-01-01' } }, {}, VirtualCoupon),
    'none',
    [undefined, '已抢光', undefined],
  ],
])('the buttons of goods %s', (_, product, phase, expected) => {
  const { cart, label, action } = getButtonSet(product, phase)
  expect([cart, label, action]).toEqual(expected)
})

const inFlash = (status: number) =>
  productOf(
    {
      flashSale: { ...flash, status },
      marketPrice: 150,
      price: [{ priceType: 'SALES', value: 120 }],
    } as Partial<Goods>,
    { promotionType: GoodsPromotionType.Timelimit },
  )

test.each<[string, FeedFlowProductState, unknown[]]>([
  ['a flash sale to come', inFlash(1), ['秒杀价', 100, undefined]],
  ['a running flash sale', inFlash(2), ['秒杀价', 59, 120]],
  ['a group', productOf({}, inGroup(1)), ['拼团价', 49, 100]],
  ['a group of other goods', productOf({}, inGroup(2)), [undefined, 100, undefined]],
])('the prices in %s', (_, product, expected) => {
  const { tag, price, reference } = getFeedPrices(product)
  expect([tag, price, reference]).toEqual(expected)
})

test('a group hides the estimate', () => {
  const estimated = { goodsEstimatePrice: { estimatedPrice: 80 } }
  expect(getFeedEstimate(productOf(estimated))?.label).toBe('预估价')
  expect(getFeedEstimate(productOf(estimated, inGroup(1)))).toBeUndefined()
})
