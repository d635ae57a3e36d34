import { ago, days } from '../../clock'
import { memberIds } from '../../member/memberIds'
import { seedMember } from '../../member/members'
import { issueBalanceCoupon } from './balanceCoupons'
import { couponRuleIds as ids } from './couponRuleIds'
import { type CouponRule, couponRule, couponRules } from './couponRules'
import { type Coupon, issueCoupons } from './coupons'

/** She has enough coupons of every kind for a third page. */
export const collector = seedMember({ id: 27, nick_name: '集券达人' })

const ofTills = (more: Partial<CouponRule>) => ({ source: 'OFFLINE', channel: 'OFFLINE', ...more }) as const

const own = { cash: 3501, discount: 3502, levelDiscount: 3503, thin: 3504, cinema: 3505 }

// prettier-ignore
couponRules.push(
  couponRule(own.cash, '百货服饰代金券', 'CASH', ofTills({ valueType: 'AMOUNT', value: 50, condition: { type: 'MONEY', value: 300 } })),
  couponRule(own.discount, '美妆专柜折扣券', 'CASH', ofTills({ valueType: 'DISCOUNT', value: 0.88 })),
  couponRule(own.levelDiscount, '会员等级折扣', 'CASH', ofTills({ valueType: 'DISCOUNT', value: 0.9, levelIds: [2, 3, 4] })),
  couponRule(own.thin, '专柜体验券', 'CASH', ofTills({ validity: undefined, instructions: undefined })),
  couponRule(own.cinema, '影城观影兑换券', 'GIFT', { channel: 'OFFLINE', hasPreparedCodes: true }),
)

const seed = (memberId: number, ruleId: number, daysAgo: number, more: Partial<Coupon> = {}) =>
  Object.assign(issueCoupons(memberId, ruleId, 1, ago(days(daysAgo)))[0]!, more)

for (const memberId of [memberIds.linXia, collector.id]) {
  for (const ruleId of [own.cash, own.discount, ids.tillGift, ids.tillCash])
    seed(memberId, ruleId, 3, { packageName: '百货周年庆礼包' })
  seed(memberId, own.levelDiscount, 4)
  seed(memberId, ids.tillBalance, 5)
  seed(memberId, own.thin, 20)
  seed(memberId, own.cash, 45, { usedAt: ago(days(40)) })
  seed(memberId, ids.lottery, 50, { usedAt: ago(days(48)), drawsLeft: 0, drawStatus: 'NOT_REWARD' })
  seed(memberId, own.discount, 70)
}

const { id } = collector
for (const daysAgo of [0, 2, 5, 9]) seed(id, ids.coffee, daysAgo)
seed(id, own.cinema, 1)
seed(id, ids.lottery, 1, { startsAt: ago(days(-2)), drawStatus: 'NOT_STARTED' })
seed(id, ids.lottery, 2, { drawsLeft: 3, drawStatus: 'ALREADY_REWARD' })
seed(id, ids.lottery, 6, { drawsLeft: 1, drawStatus: 'NOT_REWARD' })
for (let count = 0; count < 36; count++) seed(id, count % 2 ? own.cash : ids.tillCash, 21 + (count % 8))

const listedOnline = couponRules.filter(
  (rule) =>
    rule.id < 400 && rule.source === 'ONLINE' && rule.id !== ids.coffee && !/PACKAGE|BALANCE/.test(rule.type),
)
listedOnline.slice(0, 24).forEach((rule, index) => {
  seed(id, rule.id, 1 + (index % 20))
  seed(id, rule.id, 100 + index, { usedAt: ago(days(95 + index)) })
  seed(id, rule.id, 130 + index)
})

// Spent to the last yuan, in 44 breakfasts.
issueBalanceCoupon(memberIds.linXia, 550, ago(days(200))).history.unshift(
  ...Array.from({ length: 44 }, (_, index) => ({
    change: index % 2 ? -9.5 : -15.5,
    reason: '澜屿咖啡消费',
    at: ago(days(65 + index * 3)),
  })),
)
