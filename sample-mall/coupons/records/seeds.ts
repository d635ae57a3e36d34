import { ago, days } from '../../clock'
import { memberIds } from '../../member/memberIds'
import { issueBalanceCoupon } from './balanceCoupons'
import { couponIds } from './couponIds'
import { couponRuleIds as ids } from './couponRuleIds'
import { issueCoupons } from './coupons'

const { linXia, guBei, suXiaoman } = memberIds

const held = [
  ids.newcomer,
  ids.coffee,
  ids.stackable,
  ids.stackable,
  ids.exclusive,
  ids.jewels,
  ids.freight,
  ids.storeOnly,
  ids.storeOnly,
  ids.parkingTwoHours,
  ids.parkingOneHour,
  ids.parkingFiveYuan,
  ids.afternoonTea,
  ids.lottery,
  ids.tillCash,
  ids.tillGift,
  ids.thin,
  ids.long,
]
const [newcomer] = held.flatMap((ruleId, index) => issueCoupons(linXia, ruleId, 1, ago(days(index + 1))))
newcomer!.id = couponIds.newcomerOfLinXia

// Each of these was used once, and once forgotten until it expired.
const past = [ids.coffee, ids.dining, ids.parkingTwoHours, ids.birthdayCake, ids.freight, ids.ended]
past.forEach((ruleId, index) => {
  const [used] = issueCoupons(linXia, ruleId, 2, ago(days(40 + index * 9)))
  used!.usedAt = ago(days(35 + index * 9))
})

issueCoupons(guBei, ids.newcomer, 1, ago(days(2)))

issueBalanceCoupon(linXia, 50, ago(days(10)))
issueBalanceCoupon(linXia, 100, ago(days(60))).history.unshift(
  { change: -25.5, reason: '鲜里集市消费', at: ago(days(12)) },
  { change: -38, reason: '澜屿咖啡消费', at: ago(days(41)) },
)
issueBalanceCoupon(guBei, 20, ago(days(2)))
issueBalanceCoupon(suXiaoman, 50, ago(days(20)))
