/*
 * Composes the member centre: a greeting, the member's assets and orders, then cards of services.
 * Greeting and asset boards differ by mall and are looked up by subsite id in two tables, while
 * the blocks after them are the same everywhere. Malls 1 and 3 build their greeting from shared
 * halves of a `memberInfo` block, and mall 2 uses the more compact `memberCard`. A new mall needs
 * an entry in both tables before its page can be built.
 */
import { pictureOf } from '../../pictures/addresses'
import type { Subsite } from '../subsite'
import type { Blocks } from './designer/blocks'
import { type Block, block, pageDocument } from './designer/document'
import { links } from './parts/links'
import { innerWidth, margins } from './parts/margins'
import { banner } from './parts/pictured'
import { serviceCard } from './parts/serviceCard'

/**
 * Used for the page and as the backdrop's `into`, so that the picture and the page below it keep
 * the same colour.
 */
const background = '#f6f6f6'

/**
 * Shared by malls 1 and 3. Mall 2 has another block type with a `controller` list of its own.
 */
const ofMemberInfo: Pick<Blocks['memberInfo'], 'controller' | 'nickname'> = {
  controller: ['level', 'qrcode', 'completeProfile'],
  nickname: { enabled: true, style: { color: '#1d3a2e' } },
}

/**
 * The `Omit` leaves out the four settings in which the malls differ, so each greeting states its
 * own `mode`, `template`, `cardSize` and `progress` after spreading this. What is changed here
 * shows in malls 1 and 3 but not in mall 2.
 */
const ofCard: Omit<Blocks['memberInfo']['card'], 'mode' | 'template' | 'cardSize' | 'progress'> = {
  enabled: true,
  style: { color: '#ffffff' },
  benefit: true,
  benefitPosition: 'rightBottom',
  operator: links.levelRights.operator,
  qrcode: { position: 'rightTop', style: { backgroundColor: '#ffffff' } },
  relegation: true,
  relegationInfo: { position: 'leftBottom' },
  totalExpense: [
    { id: 'quantity', name: '到店消费次数', active: true },
    { id: 'amount', name: '到店消费金额', active: true },
  ],
  expiredTime: { enabled: true, position: 'leftTop', text: { prefix: '有效期至 ', suffix: '' } },
  wechatCard: { enabled: false },
}

/**
 * The one colour of the progress bar in all three greetings.
 */
const bar = { backgroundColor: '#007046' }

/** Each mall greets its members in another way. */
const greetings: Record<number, Block> = {
  1: block('memberInfo', {
    ...ofMemberInfo,
    card: {
      ...ofCard,
      mode: 'card',
      template: 3,
      cardSize: 'bigPlus',
      progress: { enabled: true, template: 4, type: 'line', style: bar },
    },
  }),
  2: block('memberCard', {
    controller: ['card', 'level', 'button', 'qrcode', 'point', 'coupon'],
    style: { ...margins, paddingTop: 24 },
    image: { style: { borderRadius: 16 } },
    button: {
      name: '每日签到',
      style: { backgroundColor: '#e6f1ec', color: '#007046' },
      operator: links.checkIn.operator,
    },
    card: {
      content: '查看权益',
      operator: links.levelRights.operator,
      progress: { enabled: true, template: 1, type: 'line', style: bar },
    },
    memberAssetsEntities: [{ defaultName: '余额券', active: true }],
  }),
  3: block('memberInfo', {
    ...ofMemberInfo,
    card: {
      ...ofCard,
      mode: 'fixed',
      template: 1,
      cardSize: 'small',
      progress: {
        enabled: true,
        template: 3,
        type: 'number',
        templateTwo: { currentLabel: '当前消费', nextLabel: '升级还需消费' },
        style: bar,
      },
    },
  }),
}

/**
 * The ids name the kind of board and are not positions: they run 0, 1, 3, 7, and the array alone
 * sets the order. 枫叶币 has to stay last, because mall 2 picks its board by taking the end of this
 * list.
 */
const boards: Blocks['memberAssets']['entities'] = [
  { id: 0, name: '全部积分' },
  { id: 1, name: '优惠券' },
  { id: 3, name: '余额券' },
  { id: 7, name: '枫叶币', remark: '可兑换积分与停车时长' },
]

/**
 * For mall 2, `slice(-1)` yields just the board with id 7. Mall 3 gets all four and three more
 * behind them, so its order is 0, 1, 3, 7, 2, 4, 6. Both copy the list and leave `boards` as it
 * is.
 */
const boardsOf: Record<number, Blocks['memberAssets']['entities']> = {
  1: boards,
  // The compact card tells the others already.
  2: boards.slice(-1),
  3: [...boards, { id: 2, name: '余额' }, { id: 4, name: '储值卡' }, { id: 6, name: '成长值' }],
}

/**
 * Both lookups end in `!`, which checks nothing at run time: a subsite id missing from `greetings`
 * would put `undefined` among the blocks. The first service card has no title, so `undefined` is
 * passed in its place. At the end, three links fill the navigator's three columns.
 */
export const memberCenterPage = ({ id }: Subsite) =>
  pageDocument({
    background,
    backgroundImage: pictureOf('backdrop', { color: '#cfe6da', into: background }),
    blocks: [
      greetings[id]!,
      block('memberAssets', { entities: boardsOf[id]!, mode: 'tiled' }),
      block('orderManagement', { style: { ...margins, paddingTop: 24 } }),
      serviceCard(undefined, [links.checkIn, links.levelRights, links.birthday, links.messages]),
      serviceCard('卡券与积分', [
        links.onlineCoupons,
        links.offlineCoupons,
        links.watchword,
        links.myLotteries,
        links.selfCrediting,
        links.giftMoney,
        links.groupPoints,
        links.parkingPoints,
      ]),
      block('divider', { mode: 0, style: { height: 24 } }),
      block('memberAd', {
        mode: 0,
        entities: [
          banner(
            { title: '升级有礼', line: '每升一级 都有惊喜', things: '🎁', room: 'cream' },
            links.levelRights.operator,
            { width: innerWidth, height: 184 },
          ),
        ],
      }),
      serviceCard('逛街与分享', [
        links.myActivities,
        links.myReservations,
        links.lending,
        links.storeGuide,
        links.topicActivities,
        links.dataCenter,
        links.invitation,
        links.distribution,
      ]),
      serviceCard('账单与发票', [
        links.bills,
        links.couponOrders,
        links.depositOrders,
        links.cardOrders,
        links.consumption,
        links.openInvoice,
        links.invoiceCentre,
        links.invoiceTitles,
      ]),
      block('navigator', {
        entities: [links.help, links.customerService, links.feedback].map((entry) => ({
          ...entry,
          type: 'navigator' as const,
        })),
        columns: 3,
        layoutMode: 0,
        mode: 1,
        style: { backgroundColor: 'transparent', color: '#666666', paddingTop: 16, paddingBottom: 16 },
      }),
    ],
  })
