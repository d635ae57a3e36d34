import { activityIds } from '../../activities/records/activities'
import { seedTicketOrder } from '../../activities/records/ticketOrders'
import { ago, days, hours } from '../../clock'
import { couponRuleIds } from '../../coupons/records/couponRuleIds'
import { issueCoupons } from '../../coupons/records/coupons'
import { productIds } from '../../goods/records/productIds'
import { memberIds } from '../../member/memberIds'
import { minus } from '../../money'
import { orderIds } from '../../orders/records/caseSeeds'
import { type Order, type OrderDraft, writeOrder } from '../../orders/records/order'
import { keepOrders, orderOf } from '../../orders/records/orders'
import { line, seedOrder } from '../../orders/records/seedOrder'
import { pictureOf } from '../../pictures/addresses'
import { seedVirtualOrder } from '../../virtual-goods/records/seedVirtualOrder'
import { type AfterSale, afterSales } from './afterSales'
import { type AuditedAfterSale, keepCouponAfterSale, keepTicketAfterSale } from './auditedAfterSales'
import { allOf, type Present, type RefundTerms, refundTerms } from './refunds'

const { linXia } = memberIds
const photo = (things: string) => pictureOf('photo', { things, room: 'cream', width: 600, height: 600 })

const presents: Present[] = [
  { kind: 'COUPON', value: 10, spent: 2, deduction: 2 },
  { kind: 'POINT', value: 200 },
]

function received(id: number, age: number, draft: OrderDraft, terms: RefundTerms = {}) {
  const order = seedOrder(linXia, 'received', { id, placedAt: ago(days(age)), ...draft })
  for (const each of order.lines) each.isReviewed = true
  refundTerms.set(id, terms)
  return order
}

/** Lets a part of what was paid be paid by another means. */
function payPartly(
  { receipt: { bills } }: Order,
  mode: 'BALANCE_CARD' | 'BALANCE_COUPON_PAY',
  amount: number,
) {
  const bill = bills[0]!
  bill.amount = minus(bill.amount, amount)
  bills.push({ ...bill, mode, amount })
}

const withEveryDiscount = { couponDiscount: 20, points: 500, pointDiscount: 5 }

// Orders that can still be applied for.
payPartly(
  received(
    5401,
    2,
    { lines: [line(productIds.coffeeGiftBox, 3)], ...withEveryDiscount },
    { gold: 3, presents },
  ),
  'BALANCE_COUPON_PAY',
  12,
)
received(5402, 2.2, { lines: [line(productIds.combined, 3)] }, { hasWholeSets: true })
received(5403, 2.4, { lines: [2001, 2002, 2003, 2004, 2005].map((id) => line(id)) }, { isWholeOnly: true })

function apply(
  id: number,
  order: Order,
  status: AfterSale['status'],
  age: number,
  terms: Partial<AfterSale> = {},
) {
  const appliedAt = ago(days(age))
  const hasEnded = status === 'FINISHED' || status === 'AFTER_SALE_CANCEL'
  afterSales.push({
    id,
    order,
    status,
    chosen: allOf(order.lines),
    type: 'SALES_RETURN',
    sendBackMode: 1,
    reason: '商品与描述不符',
    pictures: [],
    contactName: order.delivery.name,
    contactPhone: order.delivery.mobile,
    appliedAt,
    passedAt: status === 'AUDIT' || status === 'AFTER_SALE_CANCEL' ? undefined : appliedAt + hours(2),
    endedAt: hasEnded ? appliedAt + days(2) : undefined,
    ...terms,
  })
}

const refundOnly = { type: 'REFUND', sendBackMode: undefined } as const
const lotion = orderOf(linXia, orderIds.afterSale)
apply(6401, lotion, 'AUDIT', 1, {
  chosen: allOf(lotion.lines).map(({ item }) => ({ item, quantity: 1 })),
  reason: '商品破损或漏液',
  remark: '其中一瓶的泵头压不出来。',
  pictures: [photo('🧴'), photo('📦')],
})
apply(6402, received(5404, 13, { lines: [line(productIds.runningShoes)] }), 'SEND_BACK', 2, {
  reason: '尺码不合适',
  remark: '偏小半码，只在室内试穿过。',
  pictures: [photo('👟')],
})
apply(6403, received(5405, 14, { lines: [line(productIds.weighed, 1500)] }), 'REFUNDING', 3, {
  ...refundOnly,
  reason: '质量问题',
})
apply(
  6404,
  received(
    5406,
    20,
    { lines: [line(productIds.trenchCoat)], ...withEveryDiscount, freight: 8 },
    { gold: 3, presents },
  ),
  'FINISHED',
  15,
  {
    waybill: { company: '澜枫速运', number: 'LF7730021845', at: ago(days(14)) },
    freight: 8,
    damage: 15,
    remark: '颜色比图片深，吊牌已剪。',
    pictures: [photo('🧥')],
  },
)
apply(6405, received(5407, 15, { lines: [line(productIds.dress)] }), 'AFTER_SALE_CANCEL', 9)
apply(6406, received(5408, 45, { lines: [line(productIds.forPoints)], points: 800 }), 'FINISHED', 40, {
  sendBackMode: 3,
})
apply(6407, received(5409, 50, { lines: [line(productIds.thin)] }), 'FINISHED', 46, {
  ...refundOnly,
  reason: undefined,
  contactName: undefined,
  contactPhone: undefined,
})
apply(6408, received(5410, 120, { lines: [line(productIds.long)] }), 'FINISHED', 110, {
  ...refundOnly,
  remark:
    '收到时外箱已经压扁，里面的包装也有明显的折痕，送人实在拿不出手。东西本身没有坏，我打开看过，瓶口是完好的，只是礼盒的一个角裂开了，丝带也散了。这是准备周末带给老师的，来不及等补发，所以申请退货，麻烦尽快处理。照片拍了三张，快递小哥也可以作证。',
  pictures: ['📦', '🎁', '🧾', '🏷️', '🎀', '🛍️'].map(photo),
})

// One regular purchase that went wrong again and again fills the later pages.
const rolls = received(5415, 240, { lines: [line(productIds.croissant, 18)] })
for (let index = 0; index < 18; index++)
  apply(6411 + index, rolls, 'FINISHED', 200 + index, {
    ...refundOnly,
    reason: '质量问题',
    chosen: allOf(rolls.lines).map(({ item }) => ({ item, quantity: 1 })),
  })

// Paid orders that the merchant has accepted: their button is "申请退款".
function accepted(id: number, draft: OrderDraft) {
  return Object.assign(seedOrder(linXia, 'paid', { id, placedAt: ago(days(2)), ...draft }), {
    isAudited: true,
  })
}
accepted(5411, { lines: [{ ...line(2002), price: { value: 100, type: 'SALES' } }] })
refundTerms.set(5411, { presents: [{ kind: 'COUPON', value: 30, spent: 20, deduction: 20 }] })
accepted(5412, { lines: [line(2003, 2)] }).isPacked = true

const {
  delivery,
  placedAt,
  receipt: { bills },
} = orderOf(linXia, 5411)
const together = keepOrders([
  writeOrder(
    linXia,
    { lines: [2004, 2005, 2006, 2007].map((id) => line(id)), delivery, ...withEveryDiscount },
    5413,
    placedAt - hours(1),
  ),
  writeOrder(linXia, { lines: [line(productIds.runningShoes)], delivery }, 5414, placedAt - hours(1)),
])
Object.assign(together.receipt, { state: 'paid', bills: [{ ...bills[0]!, amount: together.receipt.amount }] })
for (const order of together.orders)
  Object.assign(order, { status: 'paid', paidAt: placedAt, isAudited: true })
payPartly(together.orders[0]!, 'BALANCE_CARD', 50)
payPartly(together.orders[0]!, 'BALANCE_COUPON_PAY', 12)
refundTerms.set(5413, { gold: 5, giftCard: 30, presents })

// Coupons and tickets, once in each stage.
const stages: AuditedAfterSale['stage'][] = ['applying', 'approved', 'refunded', 'rejected']

function inStage(id: number, stage: AuditedAfterSale['stage'], reason: string) {
  const appliedAt = ago(days(3))
  const isFull = stage === 'refunded'
  return {
    id,
    stage,
    reason,
    appliedAt,
    remark: isFull ? '临时要出差，赶不上了。' : undefined,
    pictures: isFull ? [photo('🧳')] : [],
    passedAt: stage === 'applying' ? undefined : appliedAt + hours(2),
    endedAt: isFull ? appliedAt + days(1) : undefined,
  }
}

seedVirtualOrder(linXia, 'paid', productIds.couponGroup, {
  id: 5450,
  quantity: 3,
  price: 10,
  placedAt: ago(days(4)),
})
// Flowers came with this one, so there are two kinds to choose from.
const withFlowers = seedVirtualOrder(linXia, 'paid', productIds.couponGroup, {
  id: 5451,
  quantity: 2,
  price: 15,
  placedAt: ago(days(4)),
})
withFlowers.coupons.push(...issueCoupons(linXia, couponRuleIds.flowers, 1, withFlowers.placedAt))
seedTicketOrder(linXia, 5461, activityIds.forMoneyAndPoints, ago(days(4)))

for (const [index, stage] of stages.entries()) {
  const bought = seedVirtualOrder(linXia, 'paid', productIds.couponGroup, {
    id: 5452 + index,
    placedAt: ago(days(5 + index)),
    ...(stage === 'refunded' && { quantity: 2, price: 29.9, points: 100 }),
  })
  keepCouponAfterSale(bought, bought.coupons, inStage(6451 + index, stage, '计划有变，没时间使用'))
  const tickets = seedTicketOrder(linXia, 5462 + index, activityIds.forMoneyAndPoints, ago(days(5 + index)))
  keepTicketAfterSale(tickets, 1, inStage(6461 + index, stage, '时间冲突，无法参加'))
}
