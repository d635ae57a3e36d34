/*
 * Composes the home page of each mall from blocks. Most of them are constants made once at module
 * load and shared by all malls, here or in the parts and topics; `homePage` adds what depends on
 * the mall: the header with its drawer, the first banner, the popular brands, the video's id and
 * the share title. The order of the `blocks` array is the order of the page document, with each
 * `sectionTitle` placed just before the block it introduces.
 */
import { couponRuleIds as rules } from '../../coupons/records/couponRuleIds'
import { productIds } from '../../goods/records/productIds'
import { pictureOf } from '../../pictures/addresses'
import { type Subsite, subsites } from '../subsite'
import { block, pageDocument } from './designer/document'
import { brandsOf, brandWallLook } from './parts/brands'
import { hotWords } from './parts/hotWords'
import { entry, links, productLink } from './parts/links'
import { innerWidth, margins } from './parts/margins'
import { memberStrip } from './parts/memberStrip'
import { banner, poster } from './parts/pictured'
import { sectionTitle } from './parts/sectionTitle'
import { serviceCard } from './parts/serviceCard'
import { couponBlock } from './parts/shelves'
import { communityLink, pickedNotes } from './topics/community'
import { dealsStrip } from './topics/deals'
import { activityReminders, comingActivities } from './topics/happenings'
import { shelfTopicLink } from './topics/shelfTopics'

/**
 * Banners here stand between the side margins: the usual banner width of 750 less 32 on both sides
 * leaves 686, which is `innerWidth`. A change to `margins` needs the same change there.
 */
const wide = { width: innerWidth, height: 372 }

/** What each mall shows first. */
const highlights: Record<number, { title: string; line: string; things: string }> = {
  1: { title: '春日焕新季', line: '鲜花满 99 元 送咖啡券', things: '💐🧴🕯️' },
  2: { title: '江畔野餐季', line: '美食集合 满 100 减 20', things: '🧺🥪🍓' },
  3: { title: '姑苏茶会', line: '一盏春茶 一段园林', things: '🍵🥮🪷' },
}

/** The malls, with a mark on the one that shows, and what helps on the way there. */
const drawerOf = (mallId: number) => [
  { name: '切换商场' },
  ...subsites.map(({ id, subsite_name: name }) =>
    entry(id === mallId ? `${name} · 当前` : name, id === mallId ? '📍' : '🏬', {
      type: 'switch-subsite',
      params: { target: 'storePage', id },
    }),
  ),
  { name: '到店之前' },
  links.storeGuide,
  links.facilities,
  links.parking,
  links.help,
]

/**
 * The part of the header that both search layouts share; each spreads it and adds its own `main`.
 * It is a function because the drawer marks the current mall by id. The `as const` keeps 'on' and
 * 1 as literal types, which would otherwise widen to string and number before the object reaches
 * `block`.
 */
const headerOf = (mallId: number) => ({
  buttons: [{ ...links.memberCode, picture: pictureOf('tab', { shape: 'qr-code' }) }],
  drawerSwitch: 'on' as const,
  drawer: drawerOf(mallId),
  position: 1 as const,
  style: { backgroundColor: '#ffffff', color: '#333333' },
})

/**
 * Border and background have the same colour, so no outline shows around the field. Both search
 * layouts use it and should change together.
 */
const field = { backgroundColor: '#f6f6f6', borderColor: '#f6f6f6' }

/** The search box stands in the header, or scrolls away below it. */
const searchInHeader = (mallId: number) => [
  block('storeHeader', { ...headerOf(mallId), main: 2, search: { tends: hotWords, style: field } }),
]
/**
 * Two blocks instead of one: the header goes without a `search`, and a block of its own follows.
 * Here `field` goes into `input.style`, with a text colour added, since `style` colours the strip
 * around the field. That strip is white like the header, so the two look joined.
 */
const searchBelowHeader = (mallId: number) => [
  block('storeHeader', { ...headerOf(mallId), main: 0 }),
  block('search', {
    tends: hotWords,
    input: { style: { ...field, color: '#999999' } },
    style: { backgroundColor: '#ffffff', paddingLeft: 32, paddingRight: 32, paddingTop: 0 },
  }),
]

/**
 * Ten entries fill two rows of the navigator's five columns; another number leaves the last row
 * uneven.
 */
const entries = [
  links.memberCode,
  links.parking,
  links.selfCrediting,
  links.pointsShop,
  links.pointsGifts,
  links.couponGoods,
  links.activities,
  links.playground,
  links.categories,
  links.campaignFair,
]

/**
 * Each entry is copied before `type` is added, because the objects in `links` are shared with
 * other pages. The `as const` keeps the type a literal. Inside the callback, `entry` is the item
 * of the list and hides the imported function of that name.
 */
const navigator = block('navigator', {
  entities: entries.map((entry) => ({ ...entry, type: 'navigator' as const })),
  columns: 5,
  layoutMode: 0,
  mode: 0,
  style: { backgroundColor: '#ffffff', color: '#333333', paddingTop: 8, paddingBottom: 8 },
})

/**
 * The heights belong together: the first poster is 422 high, which is two usual posters of 204
 * plus the gap of 14 in `marginImage`. Whoever changes the gap or the usual poster height must
 * work out 422 again. The first poster passes its own size, the other two keep the default.
 */
const thisWeek = block('showcase', {
  mode: 1,
  marginImage: 14,
  borderRadiusImage: 16,
  style: { backgroundColor: '#f6f6f6', ...margins },
  entities: [
    poster({ title: '小小世界', line: 'L4 亲子乐园', things: '🧸', room: 'lilac' }, links.family.operator, {
      width: 336,
      height: 422,
    }),
    poster(
      { title: '奔跑吧周末', line: '直降 200 元', things: '👟', room: 'mist' },
      productLink(productIds.runningShoes),
    ),
    poster({ title: '夜色珠宝展', line: 'L1 中庭', things: '💍', room: 'night' }, productLink(2351)),
  ],
})

/**
 * Mall 3 alone gets the search box below the header. Every subsite needs an entry in `highlights`:
 * the `!` only quiets the compiler, and spreading `undefined` adds nothing, so the first banner
 * would be left without title, line and things. Of the up to 12 brands from `brandsOf`, the first
 * eight are shown. The video id carries the mall's id, so each mall's video has an id of its own
 * although the film is the same.
 */
export const homePage = ({ id, subsite_name }: Subsite) =>
  pageDocument({
    share: { title: `${subsite_name}，今天有新鲜事` },
    root: { showToTopButton: true },
    blocks: [
      ...(id === 3 ? searchBelowHeader : searchInHeader)(id),
      block('imageAd', {
        mode: 0,
        interval: 5,
        borderRadiusImage: 20,
        style: { backgroundColor: '#ffffff', ...margins, paddingTop: 8, paddingBottom: 8 },
        entities: [
          banner(
            { ...highlights[id]!, label: 'THIS SPRING', button: '立即逛逛', room: 'peach' },
            links.spring.operator,
            wide,
          ),
          banner(
            {
              title: '澜枫会员日',
              line: '每月 18 日 积分翻倍',
              label: 'MEMBERS ONLY',
              button: '查看权益',
              things: '🎁💎🛍️',
              room: 'green',
            },
            links.levelRights.operator,
            wide,
          ),
          banner(
            {
              title: '一杯好咖啡',
              line: '会员每周三 第二杯半价',
              label: 'COFFEE WEEK',
              button: '去看看',
              things: '☕🥐🍪',
              room: 'cream',
            },
            links.coffee.operator,
            wide,
          ),
        ],
      }),
      navigator,
      activityReminders,
      block('divider', { mode: 0, style: { height: 20 } }),
      memberStrip,
      sectionTitle('本周逛什么', links.savings.operator),
      thisWeek,
      sectionTitle('先领券', shelfTopicLink('coupons')),
      couponBlock(2, [rules.exclusive, rules.dining, rules.coffee, rules.onlineOnly, rules.forThreePieces]),
      dealsStrip,
      comingActivities,
      serviceCard('到店之前', [links.activityCalendar, links.storeGuide, links.lending, links.reserveGift]),
      sectionTitle('人气品牌', links.guide.operator),
      block('brandWall', {
        controller: ['tag'],
        ...brandWallLook,
        style: { ...margins, paddingTop: 0, paddingBottom: 0 },
        entities: [
          { title: '本月人气', content: '一杯手冲，一束花，一件新外套', entities: brandsOf(id).slice(0, 8) },
        ],
      }),
      sectionTitle('澜枫影像'),
      block('video', {
        video: {
          videoId: `home-${id}`,
          src: '/pictures/films/mall.mp4',
          poster: pictureOf('banner', {
            title: '澜枫广场',
            line: '城市里的一片绿荫',
            things: '🌳🪴🌷',
            room: 'green',
            width: 640,
            height: 360,
          }),
          autoplay: true,
          progress: false,
          style: { borderRadius: 16 },
        },
        style: margins,
      }),
      sectionTitle('大家在晒', communityLink),
      pickedNotes,
      sectionTitle('怎么来'),
      block('storeAddress', {}),
      block('divider', { mode: 0, style: { height: 48 } }),
    ],
  })
