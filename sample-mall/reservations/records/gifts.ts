import { type Moment, onDays, type Period } from '../../clock'
import { countFrom, type SentId, withId } from '../../ids'
import { pictureOf } from '../../pictures/addresses'
import { refuse } from '../../wire'

export interface Gift {
  code: string
  name: string
  pictures: string[]
  place?: string
  pickUp: Period
  /** What is left. */
  stock?: number
  advanceDays?: number
  slots?: string[]
  remark?: string
}

export interface GiftRule {
  id: number
  name: string
  subsiteIds: number[]
  /** When it takes reservations. */
  open: Period
  /** How many different gifts one reservation may hold. */
  quantity: number
  explanation?: string
  gifts: Gift[]
}

const gift = (code: string, name: string, things: string, terms: Partial<Gift> = {}): Gift => ({
  code,
  name,
  pictures: [things, `${things}🎁`].map((shown) =>
    pictureOf('photo', { things: shown, width: 750, height: 750 }),
  ),
  place: 'L1 会员中心',
  pickUp: onDays(-3, 21),
  stock: 48,
  slots: ['10:00-12:00', '12:00-14:00', '14:00-17:00', '17:00-19:00', '19:00-22:00'],
  ...terms,
})

const plainRules =
  '1. 每位会员每款礼品限领一份。\n2. 请在预约时段内到店，出示核销二维码领取。\n3. 逾期未领视为自动放弃。'
const richRules =
  '<p><b>领取须知</b></p><p>1. 礼品须由会员本人凭核销二维码领取，每款限一份。</p><p>2. 如需更改时间，请取消后重新预约。</p><p>3. 礼品以实物为准，不折现、不退换。</p>'

export const giftRuleIds = { memberDay: 871, booked: 872, coming: 873, thin: 874, empty: 875, past: 876 }

const rule = (id: number, name: string, gifts: Gift[], terms: Partial<GiftRule> = {}): GiftRule => ({
  id,
  name,
  subsiteIds: [1, 2],
  open: onDays(-7, 14),
  quantity: 2,
  explanation: richRules,
  gifts,
  ...terms,
})

export const giftRules: GiftRule[] = [
  rule(giftRuleIds.memberDay, '会员日到店礼', [
    gift('BAG', '枫叶帆布袋', '👜', { advanceDays: 1 }),
    gift('TULIP', '郁金香花束', '🌷', {
      advanceDays: 2,
      place: 'L1 花间集',
      remark: '鲜花需提前两天备货，花色随机',
    }),
    gift('CUP', '澜屿随行杯', '🥤'),
  ]),
  rule(
    giftRuleIds.booked,
    '周年庆感恩礼',
    [
      gift('BEAR', '周年纪念小熊', '🧸'),
      gift('CANDLE', '雪松香薰蜡烛', '🕯️', { stock: 0 }),
      gift('CAKE', '周年限定蛋糕', '🍰', { pickUp: onDays(-7, -1) }),
      gift('TEA', '手工龙井茶礼', '🍵', { pickUp: onDays(-7, 1), advanceDays: 3, remark: '需提前三天预约' }),
      gift('PLANT', '桌面小绿植', '🪴'),
    ],
    { explanation: plainRules },
  ),
  rule(
    giftRuleIds.coming,
    '翡翠会员专享新春限定艺术家联名珍藏礼盒提前预约',
    [
      gift('BOX', '艺术家联名新春珍藏礼盒（含手绘丝巾、漆器茶盘、限量版画与收藏证书各一件）', '🎁', {
        pickUp: onDays(10, 30),
        place: 'L5 翡翠会员贵宾休息室（请由北侧专用电梯前往）',
      }),
    ],
    { open: onDays(5, 20), quantity: 1 },
  ),
  rule(
    giftRuleIds.thin,
    '到店小礼',
    [{ code: 'STICKER', name: '纪念贴纸', pictures: [], pickUp: onDays(0, 7) }],
    { explanation: undefined },
  ),
  rule(giftRuleIds.empty, '神秘好礼 敬请期待', []),
  rule(giftRuleIds.past, '每周到店礼', [gift('COOKIE', '黄油曲奇礼袋', '🍪', { pickUp: onDays(-180, -1) })], {
    open: onDays(-180, -2),
  }),
]

export const giftRuleById = (id: SentId) => withId(giftRules, id) ?? refuse(404, '礼品活动不存在', 404)

export const giftOf = ({ gifts }: GiftRule, code?: string) =>
  gifts.find((each) => each.code === code) ?? refuse(404, '礼品不存在', 404)

export interface ReservedGift {
  memberId: number
  rule: GiftRule
  gift: Gift
  qrCode: string
  orderNo?: string
  day: Moment
  slot?: string
  isCollected?: boolean
}

/** The latest first. */
export const reservedGifts: ReservedGift[] = []
const nextCode = countFrom(880_210_001)

export const keepReservedGift = (wanted: Omit<ReservedGift, 'qrCode'>) =>
  reservedGifts.unshift({ ...wanted, qrCode: `GF${nextCode()}` })

export const reservedGiftsOf = (memberId: number, under?: GiftRule) =>
  reservedGifts.filter((each) => each.memberId === memberId && (!under || each.rule === under))
