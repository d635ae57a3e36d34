import type { ConsumeRule, CouponEntity } from '@/services/coupons/coupon'
import type { ProductCard } from '@/services/goods/productCard'
import type { BrandMerchant } from '@/services/merchants/merchant'

import { transformInfoToMerchants } from './brand'
import { getCouponHint, getCouponLabel } from './couponProgress'
import { readRoute, withFields, withWord } from './query'

describe('the query', () => {
  test.each([
    [{ categoryId: '12', categoryIds: '34', c: '56' }, { categoryIds: '12' }],
    [
      { categoryIds: '', c: '56', vc: '9' },
      { categoryIds: '56', virtualCategoryIds: '9' },
    ],
    [
      { id: '5', isTimeLimit: 'false' },
      { navigationCategoryId: '5', isTimeLimit: false },
    ],
    [{ id: '5', rewardType: '11' }, { navigationCategoryId: '' }],
  ])('reads %j', (route, fields) => {
    expect(readRoute(route).query).toMatchObject(fields)
  })

  const ofCategory = readRoute({ categoryIds: '11', categoryName: '咖啡茶饮', id: '4', vc: '9' })
  const filters = { categoryIds: '', brandIds: '1', minPrice: '5', maxPrice: '', showDistribution: false }

  test("keeps the route's category under filters and under its own name", () => {
    const filtered = withFields(ofCategory, filters)
    expect(filtered.query).toMatchObject({ categoryIds: '11', brandIds: '1' })
    expect(withWord(filtered, '咖啡茶饮').query).toMatchObject({
      keyword: '',
      categoryIds: '11',
      brandIds: '',
    })
  })

  test('leaves the category for good at the first word', () => {
    const searched = withWord(withFields(ofCategory, filters), '咖啡')
    expect(searched.query).toMatchObject({
      keyword: '咖啡',
      categoryIds: '',
      minPrice: '',
      navigationCategoryId: '4',
      virtualCategoryIds: '9',
    })
    expect(withFields(searched, filters).query.categoryIds).toBe('')
    expect(withWord(searched, '咖啡茶饮').query.keyword).toBe('咖啡茶饮')
  })
})

test.each([
  [
    [1.2, 0.8, 0.8],
    [false, true, true],
  ],
  [
    [null, 3, 0],
    [false, true, false],
  ],
  [
    [null, undefined],
    [false, false],
  ],
])('of counters at %j the closest are %j', (distances, closest) => {
  const counters = transformInfoToMerchants(distances.map((distance) => ({ distance }) as BrandMerchant))
  expect(counters.map(({ isClosest }) => isClosest)).toEqual(closest)
})

test.each([
  ['CASH', 'MONEY', 'AMOUNT', 20, '满100减20'],
  ['CASH', 'NOCONDITION', 'AMOUNT', 10, '10元'],
  ['PARKING', 'NOCONDITION', 'HOURS', 2, '2小时'],
  ['PARKING', 'QUANTITY', 'HOURS', 2, '满100件减2小时'],
  ['GIFT', 'MONEY', 'NO', null, '礼品'],
  ['LOTTERY', 'NOCONDITION', 'NO', 0, ''],
  ['CASH', 'MONEY', 'DISCOUNT', 0.85, ''],
  ['CASH', 'WEIGHT', 'AMOUNT', 5, ''],
])('a %s coupon (%s, %s %s) is called "%s"', (couponType, condition, type, value, label) => {
  const coupon = {
    couponRule: { couponType },
    couponValue: { type, value },
    consumeRule: { condition, conditionLowerValue: 100 },
  }
  expect(getCouponLabel(coupon as CouponEntity)).toBe(label)
})

const MET = '已满足优惠券条件，下单可使用该券'

test.each([
  ['MONEY', 100, [99.9], '再买￥0.1可享受优惠'],
  ['MONEY', 100, [33.33, 33.33, 33.34], MET],
  ['QUANTITY', 3, [500], '再买2件可享受优惠'],
  ['QUANTITY', 2, [1, 1], MET],
  ['NOCONDITION', 0, [], '无使用门槛，下单即可使用优惠~'],
  ['NOCONDITION', 0, [1], MET],
])('%s %s with goods of %j: %s', (condition, conditionLowerValue, prices, hint) => {
  const added = prices.map((value) => ({ goodsMvo: { salesPrice: { value } } }) as ProductCard)
  expect(getCouponHint({ condition, conditionLowerValue } as ConsumeRule, added)).toBe(hint)
})
