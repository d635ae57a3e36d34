import {
  blindBoxIds,
  blindBoxOrderId,
  flipCardIds,
  openBoxIds,
  rainIds,
  redPackageIds,
  scratchCardIds,
  sharedOrderNumbers,
  wheelIds,
} from '../../sample-mall/games/records/gameIds'
import { pictureOf } from '../../sample-mall/pictures/addresses'
import type { Examples } from '../../scripts/pages/example'

const ruleSheet = pictureOf('ruleSheet', { title: '活动规则', rules: '怎么玩/选中一个盲盒', room: 'festive' })
const blindBox = (id: number) => `/subpackages/blind-box/pages/detail/index?id=${id}`
const wheel = (id: number) => `/subpackages/wheel-draw/pages/detail/index?id=${id}`
const scratchCard = (id: number) => `/subpackages/scratch-card/index?id=${id}`
const rain = (id: number) => `/subpackages/packet-rain/index?id=${id}`
const redPackage = (which: keyof typeof redPackageIds) =>
  `/subpackages/lucky-red-package/index?orderNumber=${sharedOrderNumbers[which]}&id=${redPackageIds[which]}`
const openBox = (page: string, id: number) => `/subpackages/market/open-box/pages/${page}/index?id=${id}`
const flipCard = (id: number) => `/subpackages/market/flip-card/index?id=${id}`
const rulesOf = (game: string, from: string) => ({
  address: `/subpackages/${game}/pages/${game}-rule/index?pageData=${encodeURIComponent('<p>中奖率 100%</p>')}`,
  from,
  steps: [{ tap: '规则' }],
})

/** The slot machine's pages are reached from a lottery coupon, by these taps. */
const slotMachine = (page: string, ...taps: string[]) => ({
  address: `/subpackages/slot-machine/pages/${page}/index`,
  from: '/subpackages/coupons-center/index?couponSource=OFFLINE',
  steps: ['立即使用', ...taps].map((tap) => ({ tap })),
})

export const examples: Examples = [
  slotMachine('lottery-coupon-detail'),
  slotMachine('machine', '立即抽奖'),
  slotMachine('win-rewards', '中奖结果'),
  slotMachine('rule', '立即抽奖', '规则'),
  '/subpackages/blind-box/pages/list/index',
  `/subpackages/blind-box/pages/open/index?orderId=${blindBoxOrderId}`,
  // Another mall's box keeps its skeleton under the choice of malls.
  ...Object.values(blindBoxIds)
    .filter((id) => id !== blindBoxIds.otherMall)
    .map(blindBox),
  { address: blindBox(blindBoxIds.running), steps: [{ tap: '点击查看商品' }] },
  { address: blindBox(blindBoxIds.running), steps: [{ tap: '选一个盲盒' }] },
  { address: blindBox(blindBoxIds.thin), steps: [{ tap: '点击查看商品' }] },
  {
    address: `/subpackages/activity-rule/index?url=${encodeURIComponent(ruleSheet)}`,
    from: blindBox(blindBoxIds.running),
    steps: [{ tap: '规则' }],
  },
  ...Object.values(wheelIds).map(wheel),
  `/subpackages/wheel-draw/pages/myRecordRewords/index?id=${wheelIds.ended}`,
  `/subpackages/wheel-draw/pages/myRecordRewords/index?id=${wheelIds.running}`,
  `/subpackages/wheel-draw/pages/ruler/index?id=${wheelIds.running}`,
  ...Object.values(scratchCardIds).map(scratchCard),
  `/subpackages/scratch-card/pages/my-reward-records/index?id=${scratchCardIds.ended}`,
  rulesOf('scratch-card', scratchCard(scratchCardIds.running)),
  rain(rainIds.running),
  rain(rainIds.coming),
  rain(rainIds.ended),
  rulesOf('packet-rain', rain(rainIds.running)),
  openBox('open', openBoxIds.running),
  `${openBox('open', openBoxIds.running)}&helpMemberId=2&subsiteId=1`,
  openBox('open', openBoxIds.otherMall),
  openBox('open', openBoxIds.thin),
  `${openBox('detail', openBoxIds.running)}&isOpenAudio=true`,
  `/subpackages/market/open-box/pages/detail/index?scene=id%3D${openBoxIds.soldOut}%26s%3D1`,
  openBox('detail', openBoxIds.thin),
  openBox('records', openBoxIds.running),
  openBox('records', openBoxIds.soldOut),
  ...Object.values(flipCardIds).map(flipCard),
  `/subpackages/market/flip-card/pages/rule/index?id=${flipCardIds.running}`,
  `/subpackages/market/flip-card/pages/reward-records/index?id=${flipCardIds.ended}`,
  redPackage('running'),
  redPackage('ended'),
  redPackage('newMembers'),
  rulesOf('lucky-red-package', redPackage('running')),
]
