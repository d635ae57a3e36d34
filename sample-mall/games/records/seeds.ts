import { onDays } from '../../clock'
import { memberIds } from '../../member/memberIds'
import { memberById } from '../../member/members'
import { seedDraws, seedWinners } from './draws'
import { rainIds, scratchCardIds, wheelIds } from './gameIds'
import { addGame, type Game, type GameKind, prizes } from './games'

export const rulesOf = (how: string) =>
  [
    `<h3>怎么玩</h3><p>${how}</p>`,
    '<h3>奖品发放</h3><p>1. 积分与优惠券实时到账，可在会员中心查看。</p>',
    '<p>2. 实物奖品请于 7 日内凭中奖记录到 L1 服务台领取，逾期视为放弃。</p>',
    '<p>3. 奖品数量有限，领完即止；奖品不可转让，不兑换现金。</p>',
    '<h3>其他说明</h3><p>同一手机号视为同一会员。以不正当手段获得的奖品，商场有权收回。</p>',
    '<p>如有疑问，请到服务台咨询，或在会员中心联系客服。</p>',
  ].join('')

/** Games of one kind, which differ from the usual one in a few things. */
const gamesOf =
  (kind: GameKind, usual: Pick<Game, 'prizes'> & Partial<Game>) =>
  (id: number, name: string, more: Partial<Game> = {}) =>
    addGame({ id, kind, name, ...usual, ...more })

const coming = onDays(5, 20)
const ended = onDays(-30, -10)
const otherMall = { subsiteIds: [2] }
const levelBound = { levelId: 4 }
const linXia = memberById(memberIds.linXia)

const wheelPrizes = [
  prizes.points(20),
  prizes.coupon('coffee', '☕'),
  prizes.coupon('parkingTwoHours', '🚗'),
  prizes.nothing(),
  prizes.points(88),
  prizes.gift('小熊玩偶', '🧸'),
  prizes.gold(10),
  prizes.coupon('stackable', '🎟️'),
]
const wheel = gamesOf('WHEEL_DRAW', {
  description: rulesOf('每天可免费转 3 次，分享给好友再得 1 次；之后每 50 积分可兑换 1 次，每天限 2 次。'),
  prizes: wheelPrizes,
  order: [3, 1, 4, 2, 6, 5, 8, 7],
  allowance: { free: 3, daily: true, byShare: 1, byPoints: 2, price: 50 },
})
const sixSegments = { prizes: wheelPrizes.slice(0, 6), order: [3, 1, 4, 2, 6, 5] }

seedWinners(wheel(wheelIds.running, '幸运大转盘'), 12)
wheel(wheelIds.coming, '新春转盘', coming)
seedDraws(wheel(wheelIds.ended, '中秋转盘', ended), linXia, 30)
seedWinners(wheel(wheelIds.soldOut, '爆款转盘', { isSoldOut: true, ...sixSegments }), 3)
wheel(wheelIds.levelBound, '尊享转盘', levelBound)
seedWinners(wheel(wheelIds.otherMall, '滨江转盘', { ...otherMall, ...sixSegments }), 4)
addGame({
  id: wheelIds.thin,
  kind: 'WHEEL_DRAW',
  name: '小转盘',
  prizes: [{ name: '谢谢参与', type: 'NONE', quantity: 0 }, prizes.points(5), prizes.points(10)],
  allowance: { free: 1 },
  showsWinners: false,
})

const scratchCard = gamesOf('SCRATCH_CARD', {
  description: rulesOf('每天可免费刮 2 张，分享给好友再得 1 张；之后每 200 积分可兑换 1 张，每天限 2 张。'),
  prizes: [
    prizes.points(66),
    prizes.nothing(),
    prizes.coupon('dining', '🍜'),
    prizes.gift('澜枫广场十周年限定手工香薰蜡烛与永生花礼盒（含贺卡及礼袋）', '🕯️'),
  ],
  allowance: { free: 2, daily: true, byShare: 1, byPoints: 2, price: 200 },
})

seedWinners(scratchCard(scratchCardIds.running, '刮刮乐'), 12)
scratchCard(scratchCardIds.coming, '新春刮刮乐', coming)
seedDraws(scratchCard(scratchCardIds.ended, '中秋刮刮乐', ended), linXia, 30)
seedWinners(scratchCard(scratchCardIds.levelBound, '尊享刮刮乐', levelBound), 3)
scratchCard(scratchCardIds.otherMall, '滨江刮刮乐', otherMall)
addGame({
  id: scratchCardIds.thin,
  kind: 'SCRATCH_CARD',
  name: '刮一刮',
  prizes: [{ name: '谢谢参与', type: 'NONE', quantity: 0 }],
  allowance: { free: 0, byPoints: 1, price: 200 },
  showsWinners: false,
})

const rain = gamesOf('RED_PACKAGE_RAIN', {
  description: rulesOf('每天可玩 3 场，每场 10 秒。点中两个红包，雨停后即可拆开奖励。'),
  prizes: [prizes.coupon('stackable', '🎟️'), prizes.points(30), prizes.gold(8)],
})

rain(rainIds.running, '红包雨')
rain(rainIds.coming, '新春红包雨', coming)
rain(rainIds.ended, '中秋红包雨', ended)
rain(rainIds.otherMall, '滨江红包雨', otherMall)
