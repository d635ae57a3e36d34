import { CouponType } from '@/common/enums/coupon'
import {
  DeliveryDateType,
  OrderTypeEnum,
  ResponseCheckoutInvoiceShowStatus as ShowStatus,
  SelectDeliveryMode,
} from '@/common/enums/order'
import { GoodsDisplayUnit, ProductPricingType } from '@/common/enums/product'
import { Sensors } from '@/session/tracking/analytics'
import type { Checkout, CheckoutBasket, CheckoutInvoice, CheckoutItem } from '@/store/records/checkout'

import { describeInvoice } from './amounts/describeInvoice'
import { limitPoints } from './amounts/limitPoints'
import { describeUnitPrice, getShippingDates, summarizeDelivery } from './baskets/basketTexts'
import { getDeliveryMode, isDearer } from './checkoutFacts'
import { summarizeCoupons, toggleCoupon } from './coupons/couponChoice'
import { checkPickUpPerson } from './delivery/checkPickUpPerson'
import { beginDraft, chooseDate, chooseMode, withoutTimeRules, withTimeRules } from './delivery/deliveryDraft'
import { findObstacle } from './order/findObstacle'
import { trackOrderPay, trackOrderSubmit } from './order/orderTracking'
import { getNavigateParams } from './order/placedOrder'

const [express, pickUp, cityWide] = [1001, 1002, 1004]
const mobile = '13800000001'
const address = { id: 7, name: '林夏', mobile, selected: true }
const person = (name: string, number: string) => ({ id: 0, name, mobile: number, selected: true })

const item = (goods: Partial<CheckoutItem['goods']> = {}, quantity = 1): CheckoutItem => ({
  id: '1',
  quantity,
  amount: 10,
  goods: { id: '11', productId: 1, name: '咖啡', ...goods },
})
const basket = (id: number, more: Partial<CheckoutBasket> = {}): CheckoutBasket => ({
  id: String(id),
  deliveryModes: [{ id, name: `方式${id}`, selected: true, valid: true }],
  basketItems: [item()],
  ...more,
})
const checkout = (baskets: CheckoutBasket[], more: Partial<Checkout> = {}): Checkout => ({
  carts: [{ cartId: 1, payableAmount: 10, subsite: { id: 1 }, baskets }],
  payModes: [],
  payableAmount: 10,
  consignees: [address],
  ...more,
})
const order = { paymentReceiptId: 1, orderId: 5, orderNumber: 'N5', orderAmount: 0 }

test.each([
  [[pickUp, pickUp], '自提', SelectDeliveryMode.Self, '方式1002'],
  [[express, cityWide, express], '快递+同城配', SelectDeliveryMode.CityWith, '已选择多种配送方式'],
  [[pickUp, express], '自提+快递', SelectDeliveryMode.Expressage, '已选择多种配送方式'],
  [[], '', SelectDeliveryMode.CityWith, '无可用配送方式，请更换收货信息'],
])('baskets that go by %j are delivered as "%s"', (ids, text, mode, summary) => {
  const record = checkout(ids.map((id) => basket(id)))
  expect(getDeliveryMode(record)).toEqual({ text, mode })
  expect(summarizeDelivery(record.carts[0]!)).toBe(summary)
})

/** 100 points are worth 1 yuan. */
const paidWith = (userConsumedPoints: number, price: number, totalMaxUsePoint?: number) =>
  checkout([], {
    userConsumedPoints,
    payableAmount: price - userConsumedPoints / 100,
    pointDeductionInfo:
      totalMaxUsePoint === undefined
        ? undefined
        : { totalMaxUsePoint, totalActualTotalDeductionAmount: userConsumedPoints / 100 },
  })

test.each([
  ['fewer points by choice', paidWith(200, 137, 900), false],
  ['a risen price behind more points', paidWith(900, 141, 900), true],
  ['points that are gone, and a coupon that makes up for a part', paidWith(0, 135, 0), true],
  ['a coupon that goes with no points', paidWith(0, 135), true],
  ['a coupon that is worth more than the points', paidWith(0, 117), false],
])('after 500 points at 137 yuan, is it dearer with %s?', (_, priced, isSo) => {
  expect(isDearer(priced, paidWith(500, 137, 900))).toBe(isSo)
})

test.each<[string | undefined, CheckoutBasket[], Partial<Checkout>]>([
  [undefined, [basket(express)], { invoice: { mobile: '1' } }],
  ['请添加您的提货人信息', [basket(pickUp)], {}],
  ['提货人名字不能为空', [basket(pickUp)], { consignees: [person('', mobile)] }],
  ['手机号不能为空', [basket(pickUp)], { consignees: [person('沈一', '')] }],
  ['手机号格式不正确', [basket(pickUp)], { consignees: [person('沈一', '12345678901')] }],
  ['请选择收货地址', [basket(pickUp), basket(express)], { consignees: [person('沈一', mobile)] }],
  ['请填写正确手机号', [basket(express)], { invoice: { name: '个人' } }],
  ['请填写纳税人识别码', [basket(express)], { invoice: { status: 1, titleType: 'COMPANY' } }],
  [
    '请添加或重新选择配送方式',
    [basket(cityWide, { deliveryModes: [{ id: cityWide, selected: true, valid: false }] })],
    {},
  ],
  ['请选择收货时间', [basket(express), basket(cityWide)], {}],
])('before an order: %s', (title, baskets, more) =>
  expect(findObstacle(checkout(baskets, more))?.title).toBe(title),
)

test.each([
  ['六个汉字名字', mobile, undefined],
  ['七个汉字的名字', mobile, '提货人姓名不能大于6个汉字'],
  ['七个汉字的名字a', '12345678901', undefined],
  ['abcdefghijklm', mobile, '提货人姓名不能大于12个字符'],
  ['沈一', '1380000000', '手机格式不正确'],
])('the pick-up person %s %s: %s', (name, number, fault) =>
  expect(checkPickUpPerson({ name, mobile: number })).toBe(fault),
)

test.each([
  ['0', 0, undefined],
  ['00', 100, '当前积分小于最小积分可用'],
  ['0200', 200, undefined],
  ['501', 500, '当前积分超过最大积分抵扣'],
])('typing %s spends %d points', (text, points, notice) =>
  expect(limitPoints(text, { totalMinUsePoint: 100, totalMaxUsePoint: 500 })).toEqual({ points, notice }),
)

test.each<[CheckoutInvoice, string]>([
  [{ showStatus: ShowStatus.NoNeedForElectronic }, '无需发票'],
  [{ showStatus: ShowStatus.NotSupport }, '不支持开票'],
  [{ showStatus: ShowStatus.NoNeedForPaper, name: '晴川', titleType: 'COMPANY' }, '单位'],
  [
    { showStatus: ShowStatus.Automatic, name: '个人', invoiceContent: 'PRODUCT_CATEGORY' },
    '电子（商品类别-个人）',
  ],
])('the invoice %j reads %s', (invoice, text) => expect(describeInvoice(invoice)).toBe(text))

test('goods are priced by the piece, by weight or in points', () => {
  const weighed = { type: ProductPricingType.Weight, salesPrice: 12.5, displayUnit: GoodsDisplayUnit.Kg }
  expect(describeUnitPrice(item(weighed, 1500))).toBe('￥12.50/kg ×1.5kg')
  expect(describeUnitPrice(item({ type: ProductPricingType.Gift, point: 80, salesPrice: 5 }, 2))).toBe(
    '80积分+5.00元 ×2',
  )
  const goodsTags = [
    { code: 'PRESALE_FULL_PAYMENT', deliveryEndDate: '2024-03-05' },
    { code: 'PRESALE_SHARE_STOCK' },
  ]
  expect(getShippingDates(item({ goodsTags }).goods)).toEqual(['3月5日前发货'])
})

describe('coupons', () => {
  const available = [
    { id: 1, stackable: true, selected: true },
    { id: 2, stackable: true, selected: true },
    { id: 3 },
    { id: 4, stackable: true },
  ]

  test.each([
    [1, [2]],
    [3, [3]],
    [4, [1, 2, 4]],
  ])('a tap on %d leaves %j', (id, ids) => expect(toggleCoupon([1, 2], id, available)).toEqual(ids))

  test('a freight coupon shows what it takes off beyond the promotions, exactly', () => {
    const off = (value: number) =>
      basket(express, {
        rewards: [{ promotionType: 'CHECKOUT_PROMOTION', rewardType: 'SUBTRACT_FREIGHT', value }],
      })
    const summary = (freightDiscountAmount: number) =>
      summarizeCoupons(checkout([off(0.1), off(0.2)], { freightDiscountAmount }), 2).text
    expect([summary(6.3), summary(0.3)]).toEqual(['-￥6.00', '2张优惠券可用'])
  })
})

describe('the time of a delivery', () => {
  const period = (startTime: string, bookable: boolean) => ({ startTime, endTime: '22:00', bookable })
  const waiting = beginDraft([
    { id: express, selected: false },
    { id: cityWide, selected: true, valid: true, selectDeliveryTime: true },
  ])
  const draft = withTimeRules(waiting, {
    dateTimePeriods: [
      { date: 'mon', timePeriods: [period('10:00', false)] },
      { date: 'tue', timePeriods: [period('10:00', false), period('12:00', true)] },
      { date: 'wed', timePeriods: [period('10:00', false), period('14:00', true)] },
      { date: 'thu', timePeriods: null },
    ],
  })

  test('begins with the first bookable period', () =>
    expect(draft).toMatchObject({
      dateIndex: 1,
      periodIndex: 1,
      delivery: { deliveryDate: 'tue', deliveryStartTime: '12:00', deliveryEndDate: 'thu' },
    }))

  test.each([
    [0, undefined],
    [2, '14:00'],
    [3, undefined],
  ])('date %d comes with the period %s', (index, time) =>
    expect(chooseDate(draft, index).delivery?.deliveryStartTime).toBe(time),
  )

  test('is "as soon as possible" without rules', () =>
    expect(withTimeRules(waiting).delivery).toMatchObject({
      deliveryDate: '尽快送达',
      deliveryDateType: DeliveryDateType.Now,
    }))

  test('is not known, and not sent, when the rules did not come', () =>
    expect(withoutTimeRules(waiting)).toEqual({ ...waiting, isLoading: false, hasFailed: true }))

  test('does not outlast its mode', () => {
    const byExpress = chooseMode(draft, express)
    expect(byExpress).toMatchObject({
      isLoading: false,
      delivery: { deliveryModeId: express, deliveryDate: '' },
    })
    expect(chooseMode(byExpress, cityWide)).toEqual(waiting)
  })
})

test.each([
  [0, '800积分'],
  [9, '800积分+9元'],
])('the pay result of goods for points and %d yuan says %s', (orderAmount, text) => {
  const record = checkout([basket(express, { basketItems: [item({ type: ProductPricingType.Points })] })], {
    payablePoint: 800,
  })
  const receipt = { orderInfos: [{ orderId: 5 }, { orderId: 6 }] }
  expect(getNavigateParams({ checkout: record, order: { ...order, orderAmount } }, receipt, 1)).toMatchObject(
    { orderAmount: text, productType: 3, point: 800, orderIds: '5,6' },
  )
})

test('the analytics get labels, and a name that cannot be decoded as it is', () => {
  const track = jest.spyOn(Sensors, 'track')
  const rewards = [{ rewardType: 'SUBTRACT_MONEY', value: 50, promotionInfo: { promotionName: '满300减50' } }]
  const record = checkout([basket(express, { merchantName: 'H&M 100%', rewards })], {
    orderType: OrderTypeEnum.Ordinary,
    coupons: [{ id: 1, name: '新人券', couponType: CouponType.Cash, rewardValue: 30 }],
  })
  trackOrderSubmit({ checkout: record, order })
  expect(track.mock.calls).toMatchObject([
    [
      'order_submit',
      {
        orderType: '普通订单',
        shopName: 'H&M 100%',
        activityType: ['满减'],
        activityName: ['满300减50'],
        couponAmount: [30],
      },
    ],
  ])
})

test('a payment is counted item by item', () => {
  const track = jest.spyOn(Sensors, 'track').mockClear()
  const basketItems = [{ ...item({}, 2), payableAmount: 8 }, item({ id: '12' })]
  trackOrderPay({
    checkout: checkout([basket(express, { basketItems })], { amount: 20, payableAmount: 18 }),
    order,
  })
  expect(track.mock.calls.map(([, properties]) => properties)).toMatchObject([
    { goodsCode: '11', goodsQuantity: 2, goodsAmountPaid: 8, orderAmount: 18, orderActualAmount: 20 },
    { goodsCode: '12', goodsQuantity: 1, goodsAmountPaid: 0 },
  ])
})
