import { ago, days, fromNow, hours, minutes } from '../../clock'
import { productIds } from '../../goods/records/productIds'
import { memberIds } from '../../member/memberIds'
import { groupRuleById, groupRuleIds, groups } from '../../promotions/records/groupBuying'
import { couponGoodsIds as goods } from './couponGoods'
import { seedVirtualOrder } from './seedVirtualOrder'

export const virtualOrderIds = {
  unpaid: 5701,
  nearExpiry: 5702,
  unpaidInDouyin: 5703,
  twoOfOneKind: 5704,
  twoKinds: 5705,
  fourKinds: 5706,
  openGroup: 5707,
  paidInDouyin: 5708,
  final: 5709,
  used: 5710,
  cancelled: 5711,
  thin: 5712,
  long: 5713,
  balance: 5714,
}

const ids = virtualOrderIds
const member = memberIds.linXia
const douyin = { merchantDiscount: 3, platformDiscount: 2 }

const group = { id: 4157, ruleId: groupRuleIds.coupon, memberIds: [member], endsAt: fromNow(hours(22)) }
groups.push(group)

seedVirtualOrder(member, 'unpaid', productIds.coupon, { id: ids.unpaid, expiresAt: fromNow(hours(26)) })
seedVirtualOrder(member, 'unpaid', goods.breakfast, {
  id: ids.nearExpiry,
  placedAt: ago(minutes(25)),
  expiresAt: fromNow(minutes(5)),
})
seedVirtualOrder(member, 'unpaid', goods.cinema, { id: ids.unpaidInDouyin, placedAt: ago(hours(9)), douyin })
seedVirtualOrder(member, 'paid', goods.lunch, { id: ids.twoOfOneKind, quantity: 2 })
seedVirtualOrder(member, 'paid', goods.twoKinds, { id: ids.twoKinds, placedAt: ago(hours(5)) })
seedVirtualOrder(member, 'paid', productIds.couponGroup, {
  id: ids.openGroup,
  placedAt: ago(hours(2)),
  type: 'GROUP_BUYING_COUPON',
  groupId: group.id,
  price: groupRuleById(group.ruleId).price,
})
seedVirtualOrder(member, 'paid', goods.cinema, { id: ids.paidInDouyin, placedAt: ago(days(2)), douyin })
seedVirtualOrder(member, 'paid', goods.breakfast, { id: ids.final, placedAt: ago(days(3)), isFinal: true })
seedVirtualOrder(member, 'used', goods.lunch, { id: ids.used })
seedVirtualOrder(member, 'cancelled', productIds.couponPackage, { id: ids.cancelled })
seedVirtualOrder(member, 'closed', goods.thin, { id: ids.thin })
seedVirtualOrder(member, 'cancelled', goods.long, { id: ids.long, quantity: 12, placedAt: ago(days(7)) })
seedVirtualOrder(member, 'closed', goods.balance, { id: ids.balance, placedAt: ago(days(8)) })

const bundle = seedVirtualOrder(member, 'paid', goods.fourKinds, {
  id: ids.fourKinds,
  placedAt: ago(days(1)),
})
bundle.coupons[0]!.usedAt = ago(hours(20))

for (let index = 0; index < 12; index++) {
  const stage = index % 2 ? 'closed' : 'cancelled'
  seedVirtualOrder(member, stage, 1581 + (index % 9), {
    id: 5721 + index,
    placedAt: ago(days(12 + index * 6)),
  })
}
