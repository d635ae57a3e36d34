import { days, during, hours, onDays, type Period } from '../../clock'
import { slotMachineId } from '../../games/records/gameIds'
import { type SentId, withId } from '../../ids'
import { merchantIdOf, merchantsOf } from '../../merchants/records/merchants'
import { type Shop, shops } from '../../merchants/records/shops'
import { minus, times } from '../../money'
import { pictureOf } from '../../pictures/addresses'
import { refuse } from '../../wire'
import { couponRuleIds as ids } from './couponRuleIds'

export type CouponType =
  | 'CASH'
  | 'GIFT'
  | 'PARKING'
  | 'PACKAGE'
  | 'FREIGHT'
  | 'LOTTERY'
  | 'BALANCE'
  | 'VAZIVUV_CASH'
  | 'VAZIVUV_BALANCE'
  | 'ZEDAZI_COUPON'

/** A kind of coupon. What a member holds is a `Coupon` of it. */
export interface CouponRule {
  id: number
  name: string
  type: CouponType
  valueType: 'NO' | 'AMOUNT' | 'HOURS' | 'TIMES' | 'DISCOUNT'
  /** Yuan, hours, draws, or the share that is left to pay. */
  value: number
  condition?: { type: 'MONEY' | 'QUANTITY'; value: number }
  channel: 'ONLINE' | 'OFFLINE' | 'ONLINE_AND_OFFLINE' | 'PARKING'
  /** "OFFLINE" ones come from the system of the tills. */
  source: 'ONLINE' | 'OFFLINE'
  subsiteIds: number[]
  /** Without them, every merchant takes it. */
  merchantIds?: number[]
  /** The card levels that may claim it. */
  levelIds?: number[]
  /** When members can claim it. Without it, it is only given or sold. */
  claiming?: Period
  /** Days from its receipt, or a fixed period. Without it, a coupon never expires. */
  validity?: number | Period
  stock: number
  /** Claims for each member. */
  limit?: number
  /** With others of its kind in one order. */
  isStackable?: boolean
  /** With no other coupon in one order. */
  isExclusive?: boolean
  isAlipayOnly?: boolean
  /** Its codes were prepared by a partner, and some malls don't list such coupons. */
  hasPreparedCodes?: boolean
  /** Of a lottery coupon: the draw that it is for. */
  lotteryActivityId?: number
  /** Of a package: the rules of its coupons. */
  contents?: { ruleId: number; quantity: number }[]
  picture?: string
  instructions?: string
}

type More = Partial<CouponRule>

export const couponRule = (id: number, name: string, type: CouponType, more: More = {}): CouponRule => ({
  id,
  name,
  type,
  valueType: 'NO',
  value: 0,
  channel: 'ONLINE_AND_OFFLINE',
  source: 'ONLINE',
  subsiteIds: [1, 2, 3],
  validity: 30,
  stock: 500,
  instructions:
    '1. 请在有效期内使用，过期作废。\n2. 不兑换现金，不设找零。\n3. 订单退款后，未过期的券将退回账户。',
  ...more,
})

const worth = (value: number, from?: number): More => ({
  valueType: 'AMOUNT',
  value,
  condition: from ? { type: 'MONEY', value: from } : undefined,
})

const cash = (id: number, name: string, value: number, from?: number, more: More = {}) =>
  couponRule(id, name, 'CASH', { ...worth(value, from), ...more })

const parking = (id: number, name: string, more: More) =>
  couponRule(id, name, 'PARKING', { channel: 'PARKING', isStackable: true, ...more })

const gift = (id: number, name: string, thing: string, more: More = {}) =>
  couponRule(id, name, 'GIFT', { channel: 'OFFLINE', picture: pictureOf('goods', { thing }), ...more })

const at = (...wanted: Shop[]): More => ({
  merchantIds: wanted.flatMap((shop) => shop.subsiteIds.map((id) => merchantIdOf(shop, id))),
})

const open = { claiming: onDays(-3, 14), limit: 1 }
const ofTills = { source: 'OFFLINE', channel: 'OFFLINE' } as const

// prettier-ignore
export const couponRules: CouponRule[] = [
  cash(ids.twentyOffHundred, '满100减20', 20, 100, open),
  cash(ids.newcomer, '新人代金券', 30, 200),
  cash(ids.coffee, '咖啡立减券', 15, 30, { ...open, limit: 2, ...at(shops.coffee, shops.coffeeUpstairs) }),
  cash(ids.dining, '餐饮满减券', 50, 200, { ...open, channel: 'OFFLINE', ...at(shops.hotPot, shops.sushi, shops.noodles, shops.bakery) }),
  cash(ids.riverside, '江景餐厅代金券', 50, 200, { ...open, subsiteIds: [2], ...at(shops.riverside) }),
  cash(ids.jewels, '珠宝专享折扣', 0.85, 1000, { ...open, valueType: 'DISCOUNT', ...at(shops.jewels) }),
  cash(ids.stackable, '10 元无门槛券', 10, undefined, { ...open, limit: 3, isStackable: true }),
  cash(ids.exclusive, '会员日礼券', 60, 300, { ...open, isExclusive: true }),
  cash(ids.forThreePieces, '鲜果三件减 8 元', 8, undefined, { ...open, condition: { type: 'QUANTITY', value: 3 }, ...at(shops.market) }),
  couponRule(ids.freight, '8 元运费券', 'FREIGHT', { ...open, ...worth(8), channel: 'ONLINE' }),
  cash(ids.storeOnly, '到店专享 20 元券', 20, 99, { ...open, limit: 2, channel: 'OFFLINE' }),
  cash(ids.onlineOnly, '线上商城 5 元券', 5, 49, { ...open, channel: 'ONLINE', validity: onDays(-3, 20) }),

  parking(ids.parkingTwoHours, '停车两小时', { ...open, valueType: 'HOURS', value: 2 }),
  parking(ids.parkingOneHour, '停车一小时', { valueType: 'HOURS', value: 1 }),
  parking(ids.parkingFiveYuan, '5 元停车券', worth(5)),
  parking(ids.parkingFree, '停车全免券', { isStackable: false }),
  gift(ids.birthdayCake, '生日蛋糕券', '🎂', at(shops.bakery)),
  gift(ids.flowers, '鲜花一束', '💐', { ...open, ...at(shops.flowers) }),
  gift(ids.afternoonTea, '贵宾下午茶', '🫖'),
  couponRule(ids.packageOfThree, '周末逛街券包', 'PACKAGE', { ...open, contents: [ids.coffee, ids.stackable, ids.parkingOneHour].map((ruleId) => ({ ruleId, quantity: 1 })) }),
  couponRule(ids.lottery, '幸运抽奖券', 'LOTTERY', { ...ofTills, valueType: 'TIMES', value: 5, lotteryActivityId: slotMachineId }),
  couponRule(ids.balance, '澜枫余额券', 'BALANCE', { ...worth(50), validity: 365 }),
  couponRule(ids.tillCash, '百货 100 元面值券', 'VAZIVUV_CASH', { ...ofTills, ...worth(100, 500) }),
  couponRule(ids.tillBalance, '百货电子余额券', 'VAZIVUV_BALANCE', { ...ofTills, ...worth(200) }),
  couponRule(ids.tillGift, '服务台伴手礼', 'ZEDAZI_COUPON', ofTills),

  cash(ids.coming, '周末惊喜券', 40, 200, { ...open, claiming: during(hours(5), days(3)) }),
  cash(ids.ended, '上月会员日券', 25, 150, { ...open, claiming: onDays(-30, -2) }),
  cash(ids.soldOut, '半价神券', 50, 100, { ...open, stock: 0 }),
  cash(ids.higherLevel, '翡翠会员专享券', 100, 500, { ...open, levelIds: [3, 4] }),
  cash(ids.alipayOnly, '支付宝专享券', 8, 50, { ...open, isAlipayOnly: true }),
  cash(ids.at25Merchants, '品牌联盟券', 30, 300, { ...open, subsiteIds: [1], merchantIds: merchantsOf(1).slice(-25).map(({ id }) => id) }),
  cash(ids.sold, '100 元全场代金券', 100, undefined, { validity: 90 }),
  cash(ids.thin, '代金券', 3, undefined, { claiming: open.claiming, validity: undefined, instructions: undefined }),
  cash(ids.long, '澜枫广场十周年庆典全馆服饰鞋包美妆珠宝家居生活跨店通用大额满减代金券（会员专享）', 1888.88, 19_999, { ...open, instructions: [
    '本券适用于参与十周年庆典的专柜，门口有红色枫叶标志。',
    '黄金、数码、超市及特例商品除外，详情请咨询一楼服务台。',
    '可跨店使用，合并结账时请到同一收银台。',
    '每笔消费限用一张，不与其他满减券同享，可与积分抵扣同享。',
    '限本人使用，请出示会员码，截图无效。',
    '退货时按实付比例退款，券不再返还。',
    '不可兑换现金，不找零，不可开具发票的部分以小票为准。',
    '庆典期间客流较多，建议避开周六下午。',
    '如遇系统维护，请保留小票，三日内到服务台补办。',
  ].join('\n') }),
]

export const couponRuleById = (id: SentId) => withId(couponRules, id) ?? refuse(404, '优惠券不存在', 404)

export const isTakenBy = (
  { subsiteIds, merchantIds }: CouponRule,
  seller: { subsiteId: number; merchantId: number },
) => subsiteIds.includes(seller.subsiteId) && (merchantIds?.includes(seller.merchantId) ?? true)

/** The yuan that a coupon takes off the goods that it is valid for; 0 below its threshold. */
export function discountOf({ condition, valueType, value }: CouponRule, amount: number, quantity: number) {
  if (condition && (condition.type === 'MONEY' ? amount : quantity) < condition.value) return 0
  if (valueType === 'DISCOUNT') return minus(amount, times(amount, value))
  return valueType === 'AMOUNT' ? Math.min(value, amount) : 0
}
