import { lotteryCodeIds } from '../../../campaigns/records/lotteryCodeActivities'
import { balanceGiftRuleId } from '../../../coupons/records/blockSeeds'
import { couponRuleIds as rules } from '../../../coupons/records/couponRuleIds'
import { selectionActivityIds as selections } from '../../../coupons/records/selectionActivities'
import { productIds as ids } from '../../../goods/records/productIds'
import { virtualCategoryIds } from '../../../goods/records/virtualCategories'
import { pictureOf } from '../../../pictures/addresses'
import type { Room } from '../../../pictures/rooms'
import { bargainIds } from '../../../promotions/records/bargains'
import { type Block, block, link, nowhere, pageDocument } from '../designer/document'
import { links } from '../parts/links'
import { margins } from '../parts/margins'
import { banner } from '../parts/pictured'
import { sectionTitle } from '../parts/sectionTitle'
import { chosen, chosenGoods, couponBlock, shelfLook } from '../parts/shelves'

export const shelfTopicIds = {
  goods: 161,
  flashSales: 162,
  bargains: 163,
  groups: 164,
  coupons: 165,
  selections: 166,
  draws: 167,
}

export const shelfTopicLink = (name: keyof typeof shelfTopicIds) => link('topic', { id: shelfTopicIds[name] })

const topic = (
  id: number,
  name: string,
  line: string,
  things: string,
  room: Room,
  blocksFor: (subsiteId: number) => Block[],
) => ({
  id,
  name,
  type: 'customPage',
  subsiteIds: [1, 2, 3],
  design: (subsiteId: number) =>
    pageDocument({
      blocks: [
        block('imageAd', {
          mode: 3,
          entities: [banner({ title: name, line, things, room }, nowhere, { width: 750, height: 300 })],
        }),
        ...blocksFor(subsiteId),
        block('divider', { mode: 0, style: { height: 48, backgroundColor: 'transparent' } }),
      ],
    }),
})

const tall = { width: 686, height: 900 }
const tallPicture = pictureOf('banner', {
  title: '买手精选',
  line: '这一周 最想带回家的',
  things: '🛍️💐☕',
  room: 'green',
  foot: 500,
  ...tall,
})

// prettier-ignore
const goodsShelves = () => [
  sectionTitle('买手精选'),
  block('merchShelf', {
    style: margins,
    marginImage: 16,
    merch: {
      entities: chosenGoods([ids.promotionPrice, ids.estimatePrice, ids.memberPrice, ids.flashRunning, ids.combined, ids.weighed, ids.watermarked, ids.soldOut]),
      switch: 'on',
      operator: links.savings.operator,
      price: shelfLook.card.price,
      style: { backgroundImage: tallPicture, borderRadius: 16, ...tall },
    },
  }),
  sectionTitle('即将开售'),
  block('products', { ...shelfLook, layout: 0, buyStyle: 2, showCountdownToSale: true, card: { ...shelfLook.card, ratio: 1.5 }, entities: chosenGoods([ids.notYetOnSale]) }),
  sectionTitle('午后小食'),
  block('products', { ...shelfLook, layout: 2, buyStyle: 0, entities: chosenGoods([2021, 2221, 2301]) }),
  sectionTitle('超值好券'),
  block('virtualProducts', { ...shelfLook, layout: 1, entities: chosenGoods([ids.coupon, ids.couponGroup]) }),
  sectionTitle('抢先预订'),
  block('fullPayment', { ...shelfLook, layout: 3, entities: chosenGoods([ids.presaleFullPayment]) }),
  sectionTitle('大家在买'),
  block('products', { ...shelfLook, layout: 3, buyStyle: 3, entities: chosenGoods([ids.combined, ids.coffeeGiftBox, ids.long]) }),
  sectionTitle('送礼灵感'),
  block('products', { ...shelfLook, layout: 4, textAlign: 'center', soldout: false, entities: chosenGoods([2201, ids.soldOut, 2211, 2311, 2351]) }),
  sectionTitle('本周精选'),
  block('virtualCategoryProducts', { ...shelfLook, layout: 1, entities: chosen([virtualCategoryIds.of25Goods]) }),
]

// prettier-ignore
function flashSaleShelves(subsiteId: number) {
  const all = { ...shelfLook, mode: 'custom' as const, entities: chosenGoods([ids.flashRunning, ids.flashComing, ids.flashSoldOut, ids.flashOver], subsiteId) }
  return [
    sectionTitle('今日主推'),
    block('flashSale', { ...all, layout: 0, buyStyle: 2, card: { ...shelfLook.card, ratio: 1.4 }, entities: all.entities.slice(0, 1) }),
    sectionTitle('手慢无'),
    block('flashSale', { ...all, layout: 1, soldout: false }),
    sectionTitle('一眼看完'),
    block('flashSale', { ...all, layout: 2, buyStyle: 0 }),
    sectionTitle('场次表'),
    block('flashSale', { ...all, layout: 3, buyStyle: 3 }),
    sectionTitle('为你推荐'),
    block('flashSale', { ...shelfLook, mode: 'auto', layout: 4, textAlign: 'center' }),
  ]
}

const everyLayout = [
  [1, '人气之选'],
  [0, '今日主推'],
  [3, '清单'],
  [2, '一眼看完'],
  [4, '再逛逛'],
] as const
const buyStyles = [2, 1, 0, 3, 1] as const

/** As many as fill their rows. One that is over does not show. */
const bargainsIn: Partial<Record<number, number[]>> = {
  0: [bargainIds.running],
  1: [bargainIds.running, bargainIds.reached, bargainIds.over],
}

const bargainShelves = () =>
  everyLayout.flatMap(([layout, title]) => [
    sectionTitle(title),
    block('bargainActivity', {
      ...shelfLook,
      card: { ...shelfLook.card, ratio: layout === 0 ? 1.4 : 1 },
      layout,
      buyStyle: buyStyles[layout],
      controller: ['name', 'price', 'market-price', 'buy', 'stock'],
      entities: chosen(bargainsIn[layout] ?? Object.values(bargainIds)),
    }),
  ])

function groupShelves(subsiteId: number) {
  const goods = chosenGoods(
    [ids.twoOpenGroups, ids.twelveOpenGroups, ids.newCustomerGroup, ids.couponGroup],
    subsiteId,
  )
  return everyLayout.flatMap(([layout, title]) => [
    sectionTitle(title),
    block('collage', {
      ...shelfLook,
      card: { ...shelfLook.card, ratio: layout === 0 ? 1.4 : 1 },
      cardLayout: layout,
      buyStyle: layout === 3 ? 3 : 2,
      operator: links.offers.operator,
      entities: goods.slice(0, [1, 2, 3, 2, 4][layout]),
    }),
  ])
}

const timed = { limitShow: { enabled: true, label: '限时领取' } }

// prettier-ignore
const couponBlocks = () => [
  sectionTitle('人人可领', shelfTopicLink('selections')),
  couponBlock(0, [rules.twentyOffHundred, rules.coffee], { cardStyle: 0, controller: ['expireTime', 'description'] }),
  sectionTitle('一次领三张'),
  couponBlock(0, [rules.packageOfThree], { type: 'package', cardStyle: 2 }),
  sectionTitle('准点开抢'),
  couponBlock(0, [rules.coming, rules.flowers, rules.higherLevel], { cardStyle: 1, controller: ['description'], ...timed }),
  sectionTitle('到店用'),
  couponBlock(0, [rules.parkingTwoHours, rules.soldOut, rules.long], { cardStyle: 2, innerElements: { style: { color: '#007046' } } }),
  sectionTitle('更多好券'),
  couponBlock(1, [rules.jewels, rules.freight, rules.storeOnly, balanceGiftRuleId, rules.thin, rules.ended]),
]

// prettier-ignore
const selectionBlocks = () => [
  sectionTitle('本周任选'),
  couponBlock(1, [selections.twoOfFive], { type: 'activity', activityCountdown: true }),
  sectionTitle('下期预告'),
  couponBlock(0, [selections.coming], { type: 'activity', cardStyle: 1, controller: ['expireTime'], activityCountdown: true }),
  sectionTitle('往期回顾'),
  couponBlock(2, [selections.over], { type: 'activity', activityCountdown: true }),
]

// prettier-ignore
function drawLists() {
  const { running, coming, awaitingDraw, drawn } = lotteryCodeIds
  return [
    sectionTitle('本期大奖'),
    block('lotteryCodeList', { layout: 0, entities: chosen([running]), style: margins, containerStyle: { border: 'none', borderRadius: 16 } }),
    sectionTitle('更多抽奖'),
    block('lotteryCodeList', { layout: 1, entities: chosen([coming, awaitingDraw, drawn]), style: margins, containerStyle: { borderRadius: 16 } }),
  ]
}

/** Every layout of the shelves of goods and offers, and of the coupon block. */
export const shelfTopics = [
  topic(shelfTopicIds.goods, '好物清单', '逛一圈 总有一件合心意', '🛍️🧴🧸', 'cream', goodsShelves),
  topic(shelfTopicIds.flashSales, '限时秒杀', '整点开抢 售完即止', '⏰🎧🍓', 'peach', flashSaleShelves),
  topic(shelfTopicIds.bargains, '砍价专场', '喊上朋友 一起砍', '🍳🛴🏷️', 'lilac', bargainShelves),
  topic(shelfTopicIds.groups, '一起拼团', '喊上朋友 更划算', '🍯🥚🥩', 'mist', groupShelves),
  topic(shelfTopicIds.coupons, '领券广场', '先领券 再逛街', '🎟️🧧🛍️', 'peach', couponBlocks),
  topic(shelfTopicIds.selections, '好券任选', '挑你最想要的', '🍲🍣🥐', 'cream', selectionBlocks),
  topic(shelfTopicIds.draws, '幸运抽奖码', '攒一个码 多一分好运', '🎁🎧📷', 'night', drawLists),
]
