/*
 * Keeps the blind boxes, and settles what a drawn box holds and for how long. A draw picks the
 * goods at once and notes them in `drawn`, where the purchase finds them again, so the member gets
 * the same goods however often the order is placed. The purchase reports its order back to the
 * same entry, and from then on payment decides whether the box stays the member's or lapses. Boxes
 * must be added before the seeds and lookups that use their ids.
 */
import type { Purchase } from '../../checkout/records/purchases'
import { ago, days, minutes, onDays } from '../../clock'
import { availabilityOf, type Goods, shelfOf } from '../../goods/records/goods'
import { productIds } from '../../goods/records/productIds'
import { type SentId, withId } from '../../ids'
import { memberIds } from '../../member/memberIds'
import type { Member } from '../../member/members'
import type { Order } from '../../orders/records/order'
import { cancelOrder, orders } from '../../orders/records/orders'
import { line, seedOrder } from '../../orders/records/seedOrder'
import { pictureOf } from '../../pictures/addresses'
import type { Paper } from '../../pictures/blindBoxPictures'
import { type Room, roomFor } from '../../pictures/rooms'
import { refuse } from '../../wire'
import { checkPlaying, type Draw, drawNext, drawsOf } from './draws'
import { blindBoxIds, blindBoxOrderId } from './gameIds'
import { addGame, type Game, prizes } from './games'

/**
 * Counts paid and held boxes together. The game's allowance plays no part, since drawing a box
 * spends no chance.
 */
export const BOX_LIMIT = 3

export interface BlindBox extends Game {
  price: number
  /** How many kinds of goods it may hold. */
  kinds: number
  /** A box without it has no pictures. */
  look?: { title: string; paper: Paper; thing: string; stage: Room }
}

const papers: Paper[] = ['red', 'violet', 'green', 'gold', 'blue']
const stages: Room[] = ['festive', 'night', 'green']

export const blindBoxes: BlindBox[] = []

function addBox(id: number, title: string, thing: string, more: Partial<BlindBox> = {}) {
  // Read before the push, so it is the new box's position. The sixth box has 5, which gives paper
  // 5 % 5 = 0, red, and stage 5 % 3 = 2, green. A box inserted earlier shifts the looks of those
  // after it.
  const { length } = blindBoxes
  const look = {
    title,
    thing,
    paper: papers[length % papers.length]!,
    stage: stages[length % stages.length]!,
  }
  const usual = { id, name: title, look, price: 39.9, kinds: 6, prizes: [prizes.gift(title, '🎁')] }
  // `more` comes last, so even an explicit `look: undefined` wins and leaves a box without
  // pictures.
  blindBoxes.push(addGame({ ...usual, kind: 'BLIND_BOX', ...more }))
}

addBox(blindBoxIds.running, '心动好物盲盒', '💝', { kinds: 26 })
addBox(blindBoxIds.coming, '新春盲盒', '🧧', { price: 88, kinds: 2, ...onDays(2, 9) })
addBox(blindBoxIds.ended, '中秋盲盒', '🥮', { price: 59, ...onDays(-160, -140) })
addBox(blindBoxIds.soldOut, '限量盲盒', '👑', { price: 99, isSoldOut: true })
addBox(blindBoxIds.otherMall, '邻店限定盲盒', '🏬', { subsiteIds: [2] })
addBox(blindBoxIds.long, '周年庆盲盒', '🎂', {
  name: '十周年庆典会员专享超值惊喜盲盒（内含人气品牌联名好物，每人限购三盒，售完即止）',
  price: 128.5,
})
addBox(blindBoxIds.thin, '神秘盲盒', '', { look: undefined, price: 9.9, kinds: 0 })

const series = [
  ...'萌鼠🐭 福牛🐮 小虎🐯 玉兔🐰 祥龙🐲 灵蛇🐍 骏马🐴 绵羊🐑 金猴🐵'.split(' '),
  ...'小鸡🐥 旺旺🐶 福猪🐷 熊猫🐼 企鹅🐧 狐狸🦊 考拉🐨 海豚🐬 猫咪🐱'.split(' '),
]
// Each name is two characters with an emoji behind them, which the slices take apart. The second,
// 福牛🐮, gets the id 13402 and the price 29 + 10 = 39.
series.forEach((animal, index) =>
  addBox(13_401 + index, `${animal.slice(0, 2)}盲盒`, animal.slice(2), { price: 29 + (index % 3) * 10 }),
)

// Placed 150 days ago, within the ended box's run, and at that box's price of 59.
seedOrder(memberIds.linXia, 'received', {
  id: blindBoxOrderId,
  type: 'blindBox',
  activityId: blindBoxIds.ended,
  lines: [{ ...line(productIds.teddy), price: { type: 'SALES', value: 59 } }],
  placedAt: ago(days(150)),
}).lines[0]!.isReviewed = true

export const blindBoxById = (id: SentId) => withId(blindBoxes, id) ?? refuse(404, '活动不存在', 404)

export const boxPictureOf = ({ look }: BlindBox) =>
  look && pictureOf('sealedBox', { paper: look.paper, thing: look.thing, room: roomFor(look.title) })

/** Everyday goods that are worth more than the box costs. */
export const contentsOf = ({ price, kinds }: BlindBox, subsiteId: number) =>
  shelfOf(subsiteId)
    .filter(
      (goods) => availabilityOf(goods) === 'onSale' && goods.product.id > 2000 && goods.salesPrice > price,
    )
    .slice(0, kinds)

/**
 * Keyed by the draw object itself, so a copy of a draw finds nothing here.
 */
const drawn = new Map<Draw, { goods: Goods; order?: Order }>()

/** A box is held for three minutes, or until it is paid. */
export const heldOrPaid = (box: Game, memberId: number) =>
  drawsOf(box, memberId).flatMap((draw): Draw[] => {
    // A paid box counts for good. The status is changed on a copy, and the stored draw stays
    // `UNISSUED`.
    if (drawn.get(draw)?.order?.paidAt) return [{ ...draw, status: 'ISSUED' }]
    // An unpaid order does not prolong the hold: at exactly three minutes the box is gone.
    return draw.at > ago(minutes(3)) ? [draw] : []
  })

export const mayDraw = (box: Game, member: Member) => heldOrPaid(box, member.id).length < BOX_LIMIT

export function drawBox(box: BlindBox, member: Member, subsiteId: number) {
  checkPlaying(box, member, subsiteId)
  if (!mayDraw(box, member)) refuse(400, '您已达到购买限制啦')
  const contents = contentsOf(box, subsiteId)
  // Earlier draws count even when they have lapsed, so the next box moves on to other goods: with
  // 2 kinds, the third draw has 2 % 2 = 0 and gets the first again. Empty contents give an index
  // of NaN and end in the refusal, which must come before `drawNext` records a draw.
  const goods = contents[drawsOf(box, member.id).length % contents.length] ?? refuse(400, '盲盒已售罄')
  const draw = drawNext(box, member, subsiteId)
  drawn.set(draw, { goods })
  return draw
}

/** The box that is held for the member. Ordering it again takes the place of an order that was left unpaid. */
export function purchaseOfBox(memberId: number, id: SentId): Purchase {
  const box = blindBoxById(id)
  // Draws stand latest first, so of several held boxes the newest is bought first. The gift prize
  // has no reward, which is why a fresh draw is `UNISSUED`.
  const draw = heldOrPaid(box, memberId).find(({ status }) => status === 'UNISSUED')
  const held = (draw && drawn.get(draw)) ?? refuse(15204, '盲盒已不再保留，请重新抽取')
  return {
    goods: held.goods,
    quantity: 1,
    price: { type: 'SALES', value: box.price },
    orderType: 'BLIND_BOX',
    activityId: box.id,
    wrapping: { name: box.name, picture: boxPictureOf(box) },
    // Runs once the order exists. An order that is paid or already cancelled is left alone, and
    // the new one takes its place in the entry that `heldOrPaid` reads.
    onOrdered(orderId) {
      if (held.order?.status === 'unpaid') cancelOrder(held.order, '已重新下单')
      held.order = withId(orders, orderId)
    },
  }
}
