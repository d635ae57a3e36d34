/*
 * Builds the products, coupons, notes and guides that the card samples show. Names, prices and
 * pictures come from the goods of the list samples, and each sample then adds or replaces the
 * fields that set it apart. Everything is computed once, when the module loads, so times are
 * relative to that moment and don't move on afterwards. Several samples leave optional fields out,
 * so the cards meet both full and sparse data.
 */
import {
  ConsumeCondition,
  CouponRuleSource,
  CouponType,
  CouponValueType,
  FrontThirdCouponItemCouponType,
} from '@/common/enums/coupon'
import { ActivityTagCode, ProductPricingType } from '@/common/enums/product'
import { dateFormat } from '@/common/pure/dates'
import type { CouponCardData } from '@/features/coupons/card/couponCardData'
import type { ShelfProduct } from '@/features/goods/card/Product'
import type { NoteListItem } from '@/services/content/noteListItem'
import type { MerchantUser } from '@/services/merchants/merchant'
import { getImageUrlByGlobal } from '@/store/theme'

import { adverts, avatars, goodsFrom } from '../lists/samples'

const HOUR = 60 * 60 * 1000
/**
 * Reads the clock at the call, and the calls here run at module load. `fromNow(26)` is thus one
 * day and two hours after loading, written with date and time unless another format is given.
 */
const fromNow = (hours: number, format = 'YYYY-mm-dd HH:MM:SS') =>
  dateFormat(format, new Date(Date.now() + hours * HOUR))
/**
 * Later code reads these by fixed index, up to `goods[6]`, and asserts that they exist. With fewer
 * than seven, reading `picture` would throw at load.
 */
const goods = goodsFrom(0, 9)

/**
 * Kept as JSON text because `watermarkJson` is a string field, not an object.
 */
const watermarkJson = JSON.stringify([
  {
    watermark: { id: 1, fileUrl: getImageUrlByGlobal('watermark-member-day.png') },
    position: { x: 0, y: 0.8 },
    size: { width: 1, height: 0.2 },
  },
])
const activityTags = [
  { code: ActivityTagCode.TimeLimit, description: '限时秒杀' },
  { code: 'SUBTRACT_MONEY', description: '满199减30' },
]

/**
 * Laid over the goods at the same index, so the order decides which name and price a kind gets
 * when it brings none. There may be no more kinds than `goods` has entries, or the lookup in
 * `products` fails.
 */
const kinds: (Partial<ShelfProduct> & Pick<ShelfProduct, 'goodsMvo'>)[] = [
  { watermarkJson, goodsMvo: { activityTags, marketPrice: { value: 28 } } },
  { goodsMvo: { salesStartTime: fromNow(26), salesEndTime: fromNow(72) } },
  {
    productType: ProductPricingType.Combine,
    name: '轻跑鞋与运动袜三双装，春季新款透气网面，一整天都不累',
    goodsMvo: { salesPrice: { value: 1299.5 }, marketPrice: { value: 1699 } },
  },
  { goodsMvo: { stock: 0 } },
  {
    productType: ProductPricingType.Weight,
    name: '丹东草莓',
    pic: goods[5]!.picture,
    goodsMvo: { salesPrice: { value: 39.125 }, priceDisplayUnit: 'kg', salesEndTime: fromNow(3) },
  },
]

/**
 * `goodsMvo` is merged by itself, since spreading `kind` alone would replace the whole object and
 * lose the default price. The kind with `stock: 0` sits at index 3 and keeps that goods' price, 19
 * + 111 = 130. The one at index 2 brings 1299.5, which wins over 19 + 74 = 93 because it is spread
 * later.
 */
export const products = kinds.map((kind, index): ShelfProduct => {
  const { name, line, price, picture } = goods[index]!
  return {
    name: `${name} ${line}`,
    pic: picture,
    ...kind,
    goodsMvo: { salesPrice: { value: price }, ...kind.goodsMvo },
  }
})

/**
 * One object shared by the coupons that expire, so a change made to it in place would show in all
 * of them. It ends 30 × 24 = 720 hours after loading and holds days without a time.
 */
const period = { startDate: fromNow(0, 'YYYY.mm.dd'), endDate: fromNow(30 * 24, 'YYYY.mm.dd') }
/**
 * Shared as well. The discount coupon spreads it into a new object before adding its threshold
 * text, which leaves the others untouched.
 */
const free = { condition: ConsumeCondition.NoCondition }

/**
 * `satisfies` checks each coupon against the card's type but keeps the exact keys, so
 * `coupons.cash` is known to exist and a misspelt name fails to compile. In the cash coupon the
 * number is built from the id: 60001 becomes `660000060001`.
 */
export const coupons = {
  cash: {
    couponRule: {
      name: '全场通用满减券',
      couponType: CouponType.Cash,
      consumeChannelDescription: 'ONLINE_AND_OFFLINE',
      subsites: [{ name: '澜枫广场' }, { name: '湖滨店' }],
      instructions: '每笔订单限用一张，不与其他优惠同享。黄金珠宝、数码家电及特价商品除外，不找零，不兑现。',
    },
    couponValue: { type: CouponValueType.Amount, value: 20 },
    consumeRule: { condition: ConsumeCondition.Money, conditionLowerValue: 100 },
    period,
    coupons: [{ id: 1 }, { id: 2 }],
    qrcodeConfig: {
      couponName: '全场通用满减券', // Two coupons of the sample mall's first member.
      couponInfos: [60_001, 60_002].map((couponId) => ({ couponId, couponNo: `6600000${couponId}` })),
      showCouponNo: true,
    },
  },
  pictured: {
    couponRule: {
      name: '冷萃咖啡会员日专享代金券，周一至周五全天可用',
      couponType: CouponType.Cash,
      consumeChannelDescription: 'OFFLINE',
    },
    couponValue: { type: CouponValueType.Amount, value: 12.5 },
    consumeRule: free,
    pictureUrl: goods[1]!.picture,
    memberCardLevels: [{ name: '金卡' }, { name: '黑卡' }],
    period,
  },
  parking: {
    couponRule: {
      name: '停车两小时券',
      couponType: CouponType.Parking,
      consumeChannelDescription: 'PARKING',
    },
    couponValue: { type: CouponValueType.Hours, value: 2 },
    consumeRule: free,
    period: { permanent: true },
  },
  discount: {
    couponRule: { name: '女装专柜折扣券', couponType: FrontThirdCouponItemCouponType.Discount },
    couponValue: { type: CouponValueType.Discount, value: 0.68, dynamicTypeValue: '金卡' },
    consumeRule: { ...free, thresholdDescription: '正价商品可用' },
    period,
    qrcodeConfig: {
      couponName: '女装专柜折扣券',
      couponNo: '880012345678',
      couponCheckCode: '4821',
      couponRuleSource: CouponRuleSource.Offline,
      showCouponNo: true,
    },
  },
  package: { couponRule: { name: '新人见面礼', couponType: CouponType.Package } },
} satisfies Record<string, CouponCardData>

/**
 * `likedCount` is text in one note and a number in the other, so code that reads it has to take
 * both. The covers differ in shape too: 400 by 400 is square, while 300 by 900 is three times as
 * high as it is wide.
 */
export const notes: NoteListItem[] = [
  {
    noteId: 1,
    contentType: 'PICTURE',
    title: '三楼新开的面包房，可颂刚出炉的时候最好吃，记得早点去排队',
    coverUrl: goods[0]!.picture,
    coverWidth: 400,
    coverHeight: 400,
    likedCount: '7',
    authorMemberInfo: {
      nickName: '爱逛街的小林同学',
      avatarUrl: avatars[0],
      cornerIconUrl: getImageUrlByGlobal('identity-symbol.png'),
    },
  },
  {
    noteId: 2,
    contentType: 'VIDEO',
    title: '周末手作课',
    coverUrl: goods[6]!.picture,
    coverWidth: 300,
    coverHeight: 900,
    likedCount: 128,
    memberLiked: true,
    authorMemberInfo: { nickName: '阿哲' },
  },
]

/**
 * The second guide has neither an avatar nor a card picture, so the popup is also given one with
 * only a name.
 */
export const guides: MerchantUser[] = [
  {
    id: 1,
    memberId: 1,
    name: '林小满',
    avatar: { path: avatars[0] },
    wechatCardPicture: { path: adverts[0]!.picture },
  },
  { id: 2, memberId: 2, name: '周予安' },
]
