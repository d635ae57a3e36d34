/*
 * Keeps one table of the destinations that pages, drawers and service cards offer, each as a name,
 * a picture and an operator. Callers take a whole entry to show a button, or just its `operator`
 * to put the same link behind a banner, a poster or a section title. Changing an operator here
 * therefore moves all of these at once. Where a destination has a named link, `link` gets that
 * name and perhaps an id; the others go through 'weAppLink' with a path, whose query string
 * carries the parameters, as `template=TEMPLATE2` does for 品牌墙. The table is built once, at module
 * load.
 */
import { goodsIdOf } from '../../../goods/records/goods'
import { pictureOf } from '../../../pictures/addresses'
import type { Button } from '../designer/blocks'
import { link, type Operator, popup } from '../designer/document'

/**
 * Exported for buttons that are not in the table, such as the mall switches in the home page's
 * drawer, which bring their own operator. The picture depends on the emoji alone, so entries with
 * the same one, such as 储值卡订单 and 分销赚钱 with 💰, ask for the same picture and differ only by name
 * and link. The objects in `links` are shared by all pages that import them: spread an entry to
 * add a `type` or replace its `picture`, as the navigators and the header do, since writing to it
 * would change it everywhere. `satisfies` keeps the keys exact, so a misspelled one fails to
 * compile.
 */
export const entry = (name: string, thing: string, operator: Operator) => ({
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
  parking: entry('停车缴费', '🚗', link('service.parking')),
  bills: entry('电子小票', '📃', link('service.electronicBill')),
  selfCrediting: entry('自助积分', '📷', link('service.pointSelfService')),
  consumption: entry('消费查询', '📊', link('weAppLink', { url: 'subpackages/consume-query/index' })),
  depositOrders: entry('订金订单', '🧾', link('service.depositOrder')),
  couponGoods: entry('超值卡券', '🎟️', link('weAppLink', { url: 'subpackages/virtual-products/index' })),
  couponOrders: entry('卡券订单', '🎫', link('service.virtualOrder')),
  cardOrders: entry(
    '储值卡订单',
    '💰',
    link('weAppLink', { url: 'subpackages/order-manage/pages/stored-value-card-orders/index' }),
  ),
  openInvoice: entry('开发票', '📝', link('service.openInvoice')),
  invoiceCentre: entry('发票中心', '📑', link('service.invoiceCenter')),
  invoiceTitles: entry(
    '发票抬头',
    '🏢',
    link('weAppLink', { url: 'subpackages/invoice/pages/title-list/index' }),
  ),
  onlineCoupons: entry('线上券', '🎟️', link('service.onlineCoupon')),
  offlineCoupons: entry('线下券', '🎫', link('service.thirdCoupon')),
  watchword: entry('口令领券', '🗝️', link('weAppLink', { url: 'subpackages/market/watchword/index?id=391' })),
  topicActivities: entry('热门话题', '🔥', link('service.topicActivities')),
  dataCenter: entry('数据中心', '📈', link('service.dataCenter')),
  distribution: entry('分销赚钱', '💰', link('service.distribution')),
  messages: entry('消息中心', '🔔', link('service.messageCenter')),
  feedback: entry('意见反馈', '💬', link('service.feedback')),
  help: entry('帮助中心', '💡', link('weAppLink', { url: 'subpackages/help/index' })),
  customerService: entry('咨询客服', '🎧', link('service.threeCustomerService')),
  gamePlatform: entry('游戏平台', '🎮', link('service.gamePlatform')),
  anniversary: entry('周年庆', '🎉', link('service.anniversary')),
  race: entry(
    '欢乐赛车',
    '🏎️',
    link('weAppLink', { url: 'subpackages/partner-games/pages/game-detail/index?gameId=7' }),
  ),
  coffee: entry('咖啡地图', '☕', link('topic', { id: 102 })),
  spring: entry('春日上新', '🌷', link('topic', { id: 101 })),
  family: entry('亲子乐园', '🧸', link('topic', { id: 103 })),
  weekend: entry('城市周末', '🎪', link('topic', { id: 104 })),
  guide: entry('逛街指南', '🧭', link('topic', { id: 105 })),
  storeGuide: entry('商场导览', '🏬', link('weAppLink', { url: 'subpackages/merchant-guide/index' })),
  gridGuide: entry(
    '品牌墙',
    '🛍️',
    link('weAppLink', { url: 'subpackages/merchant-guide/index?template=TEMPLATE2' }),
  ),
  columnGuide: entry(
    '按需找店',
    '🧭',
    link('weAppLink', { url: 'subpackages/merchant-guide/index?template=TEMPLATE3' }),
  ),
  quickPoints: entry('积分商家', '💎', link('service.quickPointMerchant')),
  facilities: entry('服务设施', '🍼', link('facilityGuide')),
  offers: entry('今日好价', '🏷️', link('topic', { id: 110 })),
  savings: entry('省钱攻略', '🎟️', link('topic', { id: 120 })),
  pointsShop: entry('积分商城', '🛍️', link('service.pointMarket')),
  parkingPoints: entry(
    '停车积分',
    '🅿️',
    link('weAppLink', { url: 'subpackages/my-points/pages/parking-points/index' }),
  ),
  groupPoints: entry(
    '集团积分',
    '💎',
    link('weAppLink', { url: 'subpackages/my-gold/pages/group-gold-exchange/index' }),
  ),
  giftMoney: entry('兑换礼金', '🧧', link('credit.pointExchange')),
  pointsGifts: entry('积分好礼', '🎁', link('topic', { id: 140 })),
  activities: entry('商场活动', '🎈', link('mallActivity')),
  myActivities: entry('我的活动', '🎟️', link('service.myMallAcivityOrder')),
  activityCalendar: entry('活动日历', '🗓️', link('member.mallActivityCalendar')),
  playground: entry('好运游乐场', '🎡', link('topic', { id: 250 })),
  campaignFair: entry('活动集市', '🧩', link('topic', { id: 285 })),
  invitation: entry('邀请有礼', '💌', link('service.inviteReward', { id: 881 })),
  myLotteries: entry('我的抽奖', '🍀', link('service.myLotteryCode')),
  lending: entry('服务预约', '🛎️', link('weAppLink', { url: 'subpackages/reserve-service/index' })),
  myReservations: entry('我的预约', '📋', link('service.myReservation')),
  reserveGift: entry('礼品预约', '🎀', link('member.reserveGift')),
  happenings: entry('精彩活动', '🎭', link('topic', { id: 180 })),
  activitySquare: entry('活动广场', '🎡', link('topic', { id: 181 })),
  categories: entry('全部分类', '🗂️', link('category')),
  allMalls: entry('双城漫游', '🗺️', link('aggregation', { id: 201 })),
} satisfies Record<string, Button>
