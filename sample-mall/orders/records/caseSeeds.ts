import { ago, days, dayText, fromNow, hours, minutes } from '../../clock'
import { addProduct, goodsIdOf, productById } from '../../goods/records/goods'
import { product } from '../../goods/records/product'
import { productIds } from '../../goods/records/productIds'
import { memberIds } from '../../member/memberIds'
import { offerIds } from '../../points/records/offers'
import { groupRuleIds, openGroupsOf } from '../../promotions/records/groupBuying'
import { writeOrder } from './order'
import { keepOrders, shipOrder } from './orders'
import { line, seedOrder } from './seedOrder'

/** The orders that stand for a case. */
export const orderIds = {
  threeParcels: 5301,
  pickUp: 5302,
  intraCity: 5303,
  customs: 5304,
  presale: 5305,
  openGroup: 5306,
  forPoints: 5307,
  refundWaiting: 5308,
  refundPassed: 5309,
  refundRejected: 5310,
  afterSale: 5311,
  /** It can no longer be cancelled, though its button says so. */
  packed: 5312,
  soldOut: 5313,
  nearExpiry: 5314,
  merged: 5315,
  mergedInOtherMall: 5316,
  unpaidCard: 5317,
  receivedCard: 5318,
}

type Seed = Parameters<typeof seedOrder>[2]

const seed = (name: keyof typeof orderIds, status: Parameters<typeof seedOrder>[1], terms: Seed) =>
  seedOrder(memberIds.linXia, status, { id: orderIds[name], ...terms })

const inDays = (count: number) => dayText(fromNow(days(count)))
const atHome = { name: '林夏', mobile: '13800000001', address: '浙江省杭州市西湖区文三路 90 号 3 幢 502' }

const split = seed('threeParcels', 'paid', {
  lines: [
    line(productIds.combined),
    line(productIds.weighed, 1500),
    line(productIds.croissant, 2),
    line(productIds.present),
  ],
  couponDiscount: 20,
  placedAt: ago(days(3)),
})
for (const [index, lines] of [
  split.lines.slice(0, 2),
  split.lines.slice(2, 3),
  split.lines.slice(3),
].entries()) {
  shipOrder(split, ago(hours(60 - index * 12)))
  Object.assign(split.parcels[index]!, {
    number: `LF${split.number}${index}`,
    lineIds: lines.map(({ id }) => id),
  })
}

seed('pickUp', 'paid', {
  lines: [line(productIds.pourOver, 2)],
  delivery: { modeId: 1002, schedule: { deliveryDateType: 'SPECIFIED_DATE', deliveryDate: inDays(1) } },
  placedAt: ago(hours(1)),
})

const afternoon = { deliveryDate: inDays(1), deliveryStartTime: '14:00', deliveryEndTime: '16:00' }
seed('intraCity', 'paid', {
  // The cake brings a red package.
  lines: [line(2301)],
  delivery: { modeId: 1004, ...atHome, schedule: { deliveryDateType: 'SPECIFIED_TIME', ...afternoon } },
  freight: 6,
  placedAt: ago(hours(5)),
})

seed('customs', 'received', {
  lines: [line(productIds.crossBorder)],
  customs: { name: '林夏', number: '3301**********0024' },
  placedAt: ago(days(10)),
})

seed('presale', 'paid', {
  type: 'presale',
  lines: [line(productIds.presaleFullPayment)],
  delivery: { modeId: 1001, ...atHome, schedule: { deliveryEndDate: inDays(12) } },
  placedAt: ago(hours(20)),
}).isAudited = true

const group = openGroupsOf(groupRuleIds.twelveOpen).at(-1)!
group.memberIds.push(memberIds.linXia)
seed('openGroup', 'paid', {
  type: 'groupBuying',
  groupId: group.id,
  lines: [line(productIds.twelveOpenGroups)],
  placedAt: ago(hours(2)),
})

seed('forPoints', 'received', {
  lines: [line(productIds.forPoints)],
  points: productById(productIds.forPoints).points,
  activityId: offerIds.goods,
  placedAt: ago(days(11)),
})

Object.assign(seed('refundWaiting', 'paid', { lines: [line(productIds.dress)], placedAt: ago(hours(26)) }), {
  isAudited: true,
  refund: { status: 'WAITED', at: ago(hours(2)) },
})
Object.assign(seed('refundPassed', 'paid', { lines: [line(productIds.candle)], placedAt: ago(days(5)) }), {
  status: 'cancelled',
  refund: { status: 'PASSED', at: ago(days(4)) },
})
Object.assign(
  seed('refundRejected', 'paid', { lines: [line(productIds.trenchCoat)], placedAt: ago(hours(30)) }),
  {
    isAudited: true,
    refund: {
      status: 'REJECTED',
      at: ago(hours(6)),
      refusal: '风衣已按您的尺寸改好袖长，无法退款。如有疑问请联系客服。',
    },
  },
)

seed('afterSale', 'received', {
  lines: [line(productIds.bodyLotion, 2)],
  invoiceTitle: '林夏',
  placedAt: ago(days(7)),
})

seed('packed', 'paid', { lines: [line(productIds.teddy)], placedAt: ago(hours(8)) }).isPacked = true
seed('soldOut', 'received', { lines: [line(productIds.soldOut)], placedAt: ago(days(12)) })
seed('nearExpiry', 'unpaid', {
  lines: [line(productIds.croissant, 3)],
  placedAt: ago(minutes(20)),
  receipt: { expiresAt: fromNow(minutes(10)) },
})

const writeMerged = (id: number, goodsId: number) =>
  writeOrder(
    memberIds.linXia,
    { lines: [{ goodsId, quantity: 1 }], delivery: { modeId: 1001, ...atHome } },
    id,
    ago(minutes(40)),
  )
keepOrders(
  [
    writeMerged(orderIds.merged, goodsIdOf(productIds.bodyLotion)),
    writeMerged(orderIds.mergedInOtherMall, goodsIdOf(productIds.otherMall, 2)),
  ],
  { expiresAt: fromNow(hours(26)) },
)

// Only the mini program sells cards, so this one stands on no shelf of the app.
const { shop, categoryId } = productById(productIds.selfRun)
const card = product(1091, '澜枫储值卡 500元', '💳', 500, shop, categoryId, { isOffShelf: true })
addProduct(card)
seed('unpaidCard', 'unpaid', { type: 'eStoredValueCard', lines: [line(card.id)] })
seed('receivedCard', 'received', {
  type: 'pStoredValueCard',
  lines: [line(card.id)],
  placedAt: ago(days(40)),
})
