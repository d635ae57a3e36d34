import { couponSumText, readCouponList } from './couponList'
import { partQuantitiesOf, setCountOf } from './wholeSets'

test('parts are counted in whole sets', () => {
  const line = { productName: '', quantity: 3 }
  const parts = [{ quantity: 6 }, { quantity: 3 }]
  expect(setCountOf(line, parts, [4, 2])).toBe(2)
  expect(partQuantitiesOf(line, parts, 1)).toEqual([2, 1])
})

test.each([undefined, '', '[{', 'null', '{}', '[null, {}]'])('%j holds no coupon', (text) => {
  expect(readCouponList(text)).toEqual([])
})

test.each([
  [{ excutePrice: 0.1 }, '￥0.30'],
  [{ excutePrice: null, pointExcutePrice: 100 }, '300积分'],
  [{ excutePrice: '10', pointExcutePrice: 1.5 }, '￥30.00+4.5积分'],
  [{}, ''],
])('three coupons at %j', (prices, text) => {
  expect(couponSumText([{ ticket: { definition: { id: 1, quantity: 5, ...prices } }, quantity: 3 }])).toBe(
    text,
  )
})
