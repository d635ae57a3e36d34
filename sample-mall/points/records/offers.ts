import { days, dayText, during, hours, type Moment, onDay, type Period } from '../../clock'
import { couponRuleIds } from '../../coupons/records/couponRuleIds'
import { addProduct, type Goods, goodsOf, productById } from '../../goods/records/goods'
import { type Product, product } from '../../goods/records/product'
import { productIds } from '../../goods/records/productIds'
import { type SentId, withId } from '../../ids'
import { shops } from '../../merchants/records/shops'
import { refuse } from '../../wire'

export interface PointsPrice {
  points: number
  /** Yuan beside the points. */
  cash?: number
}

/** What the points shop offers. Its id is the sale rule's; a product with a `couponRuleId` is that coupon. */
export interface Offer extends PointsPrice {
  id: number
  product: Product
  /** The usual price, which is shown struck through. */
  basis?: PointsPrice
  period: Period
  subsiteIds: number[]
  /** What is left in all, for all its malls together. */
  stock: number
  /** How many go out a day. */
  dailyStock?: number
  /** Said in place of the number that is left. */
  stockTip?: string
  tagIds: number[]
  /** Members may ask to be told when it opens. */
  hasReminder?: boolean
  limits?: Partial<Record<'EACH_ORDER' | 'EACH_DAY' | 'EACH_MONTH' | 'EACH_PERIOD', number>>
  levelPrices?: (PointsPrice & { levelId: number })[]
  /** The members that it is reserved for. */
  crowd?: number[]
  exchanges: { memberId?: number; quantity: number; at: Moment }[]
}

export const offerTags = [
  { id: 1, name: '人气好券', remark: '兑换的券将放入“我的优惠券”，请在有效期内使用' },
  { id: 2, name: '停车' },
  { id: 3, name: '美食' },
  { id: 4, name: '生活好物' },
  { id: 5, name: '会员专享', remark: '部分商品仅限指定会员兑换' },
  { id: 6, name: '即将上新' },
]

export const offerIds = {
  coupon: 601,
  couponPackage: 602,
  goods: 603,
  withCash: 604,
  soldOutToday: 605,
  soldOut: 606,
  withReminder: 607,
  notStarted: 608,
  over: 609,
  tooDear: 610,
  levelPrices: 611,
  crowd: 612,
  limited: 613,
  otherMall: 614,
  couponWithCash: 615,
  thin: 698,
  long: 699,
}

/** A product that only the points shop has. */
function own(id: number, name: string, thing: string | undefined, couponRuleId?: number) {
  addProduct(
    product(id, name, thing, 0, shops.selfRun, couponRuleId ? 7 : 421, { type: 'POINTS', couponRuleId }),
  )
  return id
}

const offer = (
  id: number,
  productId: number,
  points: number,
  tagIds: number[],
  more: Partial<Offer> = {},
): Offer => ({
  id,
  product: productById(productId),
  points,
  tagIds,
  period: during(-days(10), days(50)),
  subsiteIds: [1, 2, 3],
  stock: 120,
  exchanges: [],
  ...more,
})

const ids = offerIds
const everyday = [2001, 2021, 2221, 2301, 2201, 2211, 2231, 2251, 2311]

// prettier-ignore
export const offers: Offer[] = [
  offer(ids.coupon, own(1801, '10 元无门槛券', '🎟️', couponRuleIds.stackable), 200, [1], { basis: { points: 300 }, stock: 500, stockTip: '库存充足' }),
  offer(ids.couponPackage, own(1802, '周末逛街礼包', '🧧', couponRuleIds.packageOfThree), 600, [1], { basis: { points: 900 } }),
  offer(ids.goods, productIds.forPoints, 800, [4], { stock: 36 }),
  offer(ids.withCash, productIds.selfRun, 300, [4], { cash: 9.9, basis: { points: 500, cash: 12 } }),
  offer(ids.soldOutToday, own(1803, '免费停车券', '🚗', couponRuleIds.parkingFree), 400, [1, 2], { dailyStock: 20, exchanges: [{ quantity: 20, at: Date.now() }] }),
  offer(ids.soldOut, own(1804, '枫叶小熊玩偶', '🧸'), 1200, [4], { stock: 0 }),
  offer(ids.withReminder, own(1805, '双人下午茶', '🫖', couponRuleIds.afternoonTea), 1500, [3, 6], { period: { startsAt: onDay(2, '10:00'), endsAt: onDay(30) }, hasReminder: true, stock: 30 }),
  offer(ids.notStarted, own(1806, '胡桃木靠背椅', '🪑'), 2600, [4, 6], { period: during(days(6), days(30)) }),
  offer(ids.over, own(1807, '新春红包礼盒', '🏮'), 300, [4], { period: during(-days(30), -hours(12)) }),
  offer(ids.tooDear, own(1808, '降噪头戴耳机', '🎧'), 28_000, [4], { stock: 3 }),
  offer(ids.levelPrices, own(1809, '生日蛋糕兑换券', '🎂', couponRuleIds.birthdayCake), 1000, [3, 5], { levelPrices: [{ levelId: 2, points: 800 }, { levelId: 3, points: 500, cash: 5 }] }),
  offer(ids.crowd, own(1810, '鲜花一束', '💐', couponRuleIds.flowers), 500, [5], { crowd: [1] }),
  offer(ids.limited, own(1811, '2 小时停车券', '🅿️', couponRuleIds.parkingTwoHours), 150, [1, 2], { limits: { EACH_ORDER: 2, EACH_DAY: 2, EACH_PERIOD: 6 } }),
  offer(ids.otherMall, productIds.otherMall, 600, [3], { cash: 168, subsiteIds: [2] }),
  offer(ids.couponWithCash, own(1812, '澜屿咖啡券', '☕', couponRuleIds.coffee), 100, [1, 3], { cash: 5.5 }),
  ...everyday.map((productId, index) =>
    offer(621 + index, productId, Math.round(productById(productId).price) * 10, [index < 4 ? 3 : 4], { stock: 20 + index * 7 }),
  ),
  offer(ids.thin, own(1898, '神秘小礼', undefined), 50, [], { stockTip: '' }),
  offer(ids.long, productIds.long, 128_000, [3, 5], { cash: 1288.88, basis: { points: 168_000, cash: 1688 }, stockTip: '限量典藏，兑完即止' }),
]

export const offerById = (id: SentId) => withId(offers, id) ?? refuse(404, '商品不存在', 404)

/** The offer under which goods were ordered. Those that only ever cost points need no activity to tell it. */
export const offerOfGoods = (goods: Goods, activityId?: SentId) =>
  offers.find((each) => each.product === goods.product && (each.id === activityId || each.product.points))

export const offersOf = (subsiteId: number) => offers.filter((each) => each.subsiteIds.includes(subsiteId))

/** Its goods in that mall, or else in the first mall that has it. */
export const goodsOfOffer = ({ product: { id }, subsiteIds }: Offer, subsiteId: number): Goods =>
  [subsiteId, ...subsiteIds]
    .filter((each) => subsiteIds.includes(each))
    .flatMap((each) => goodsOf(id, each))[0]!

export function stockTodayOf({ stock, dailyStock = Infinity, exchanges }: Offer) {
  const today = exchanges.filter(({ at }) => dayText(at) === dayText())
  return Math.min(stock, dailyStock - today.reduce((count, { quantity }) => count + quantity, 0))
}
