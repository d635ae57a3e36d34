/*
 * Pairs the destinations of the mall's pages with a label and an emoji picture, ready for blocks
 * that show buttons. `link` and `popup` make the operators, `entry` joins them with name and
 * picture, and `productLink` returns a bare operator without either. The table is built once at
 * module load. `satisfies` checks each entry against `Button` yet keeps the exact keys, so a
 * misspelled `links.` name fails to compile.
 */
import { goodsIdOf } from '../../goods/records/goods'
import { pictureOf } from '../../pictures/addresses'
import type { Button } from './blocks'
import { link, type Operator, popup } from './document'

/**
 * For 每日签到, the emoji 📅 goes to `pictureOf` as the `thing` of an 'entry' picture, and the operator
 * is passed on untouched.
 */
const entry = (name: string, thing: string, operator: Operator) => ({
  name,
  picture: pictureOf('entry', { thing }),
  operator,
})

/** It names the goods of the first mall; in another one, the app asks for that mall's. */
export const productLink = (productId: number, groupBuyingId?: number) =>
  link('productDetail', { productId, goodsId: goodsIdOf(productId), groupBuyingId })

/** Where the mall's pages lead to, each with its name and picture. */
export const links = {
  memberCode: entry('会员码', '💳', popup('memberQRCode')),
  checkIn: entry('每日签到', '📅', link('checkIn')),
  levelRights: entry('等级权益', '👑', link('memberCardLevelRights')),
  birthday: entry('生日礼遇', '🎂', link('birthdayMarketing')),
  live: entry('正在直播', '🎥', link('liveList')),
  depositOrders: entry('订金订单', '🧾', link('service.depositOrder')),
  cardOrders: entry(
    '储值卡订单',
    '💰',
    link('weAppLink', { url: 'subpackages/order-manage/pages/stored-value-card-orders/index' }),
  ),
  coffee: entry('咖啡地图', '☕', link('topic', { id: 102 })),
  spring: entry('春日上新', '🌷', link('topic', { id: 101 })),
  family: entry('亲子乐园', '🧸', link('topic', { id: 103 })),
  weekend: entry('城市周末', '🎪', link('topic', { id: 104 })),
  guide: entry('逛街指南', '🧭', link('topic', { id: 105 })),
  offers: entry('今日好价', '🏷️', link('topic', { id: 110 })),
  savings: entry('省钱攻略', '🎟️', link('topic', { id: 120 })),
  pointsGifts: entry('积分好礼', '🎁', link('topic', { id: 140 })),
  categories: entry('全部分类', '🗂️', link('category')),
  allMalls: entry('双城漫游', '🗺️', link('aggregation', { id: 201 })),
  platform: entry('线上商城', '🛍️', link('platformPage')),
} satisfies Record<string, Button>
