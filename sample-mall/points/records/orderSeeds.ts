import { ago, days, hours } from '../../clock'
import { memberIds } from '../../member/memberIds'
import type { Order, OrderStatus } from '../../orders/records/order'
import { line, seedOrder } from '../../orders/records/seedOrder'
import { seedVirtualOrder } from '../../virtual-goods/records/seedVirtualOrder'
import { offerById, offerIds } from './offers'

function seedCoupon(
  id: number,
  stage: Parameters<typeof seedVirtualOrder>[1],
  offerId: number,
  placedAt?: number,
) {
  const { product, points, cash = 0 } = offerById(offerId)
  const terms = { id, type: 'CREDIT_ESHOP', points, price: cash, saleRuleId: offerId, placedAt } as const
  seedVirtualOrder(memberIds.linXia, stage, product.id, terms)
}

function seedGoods(
  id: number,
  status: OrderStatus,
  offerId: number,
  more: Partial<Order> = {},
  memberId = memberIds.linXia,
) {
  const { product, points, cash = 0 } = offerById(offerId)
  const lines = [{ ...line(product.id), price: { value: cash, type: 'SALES' } as const }]
  const placedAt = ago(days(10) + hours(id % 100))
  Object.assign(seedOrder(memberId, status, { id, lines, points, activityId: offerId, placedAt }), more)
}

seedCoupon(5901, 'unpaid', offerIds.couponWithCash)
seedCoupon(5902, 'paid', offerIds.crowd)
seedCoupon(5903, 'cancelled', offerIds.couponWithCash)
seedCoupon(5904, 'closed', offerIds.couponWithCash)
for (let index = 0; index < 14; index++)
  seedCoupon(5930 + index, 'used', offerIds.limited, ago(days(40 + index * 9)))

seedGoods(5911, 'paid', offerIds.goods, { delivery: { modeId: 1002 } })
seedGoods(5912, 'paid', offerIds.withCash)
seedGoods(5913, 'paid', offerIds.soldOut, { isAudited: true })
seedGoods(5914, 'paid', offerIds.long, {
  isPacked: true,
  refund: { status: 'REJECTED', at: ago(days(2)), refusal: '商品已打包出库' },
})
seedGoods(5915, 'paid', offerIds.thin, { isAudited: true, refund: { status: 'WAITED', at: ago(hours(5)) } })
seedGoods(5916, 'cancelled', offerIds.goods, { refund: { status: 'PASSED', at: ago(days(9)) } })
seedGoods(5917, 'shipped', offerIds.goods, {}, memberIds.guBei)
