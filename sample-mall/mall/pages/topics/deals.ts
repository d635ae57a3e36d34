/*
 * Gathers the ways to buy at a better price on one topic page, and makes the strip that leads
 * there. Most links are paths inside the app, put together from the query strings below. The strip
 * and the grid of offers share the look in tiles but differ in mode. The strip is a single block
 * made at load, while the page is a function.
 */
import { goodsIdOf } from '../../../goods/records/goods'
import { productIds } from '../../../goods/records/productIds'
import type { Room } from '../../../pictures/rooms'
import { feedCategoryId } from '../../../promotions/records/feedCategory'
import { presaleIds } from '../../../promotions/records/presales'
import { block, link, type Operator, pageDocument } from '../designer/document'
import { entry } from '../parts/links'
import { innerWidth, margins } from '../parts/margins'
import { poster } from '../parts/pictured'
import { sectionTitle } from '../parts/sectionTitle'
import { headBanner } from '../parts/tiles'

/**
 * The strip links to the page by this id.
 */
export const dealsTopicId = 240

/**
 * Adds the leading folder, so the paths given to it start below subpackages.
 */
const page = (url: string) => link('weAppLink', { url: `subpackages/${url}` })
/**
 * Already has its question mark, so anything added must begin with an ampersand, as the link for
 * 刷春装 does.
 */
const feed = `feed-flow/index?source=virtualCategoryProduct&virtualCategoryIds=${feedCategoryId}`
/**
 * Only the query, without a question mark. Goods and activity belong to the same presale.
 */
const buyers = `goodsId=${goodsIdOf(productIds.presaleBuying)}&activityId=${presaleIds.buying}`
/**
 * Spreading this is shallow: a block that sets its own style replaces this one whole. The strip
 * therefore spreads tiles.style again before it adds paddingTop, or it would lose its margins and
 * transparent background.
 */
const tiles = {
  marginImage: 14,
  borderRadiusImage: 16,
  style: { backgroundColor: 'transparent', ...margins },
}

// prettier-ignore
const offers: [title: string, line: string, things: string, room: Room, operator: Operator][] = [
  ['限时秒杀', '每天三场', '⏰', 'festive', link('marketing.flashSaleList')],
  ['刷好物', '边看边买', '🛍️', 'lilac', page(feed)],
  ['拼团更优', '人齐就成团', '🍯', 'cream', page('group-buying/pages/list/index')],
  ['新品预售', '先到先得', '🦀', 'mist', page('presale/index')],
]

/**
 * Five entries fill one row. The last opens the feed at page 3 and names the dress by both product
 * and goods id.
 */
const others = [
  entry('预约抢购', '👟', page('presale/index?mode=RESERVE')),
  entry('我的预约', '📅', page('presale/pages/reserve/index')),
  entry('抢购公示', '📣', page(`presale/pages/reserve-records/index?${buyers}`)),
  entry('拼券', '🎟️', page('group-buying/pages/virtual-list/index')),
  entry(
    '刷春装',
    '👗',
    page(`${feed}&page=3&initProductId=${productIds.dress}&initGoodsId=${goodsIdOf(productIds.dress)}`),
  ),
]

/** The way in from the home page. */
export const dealsStrip = block('showcase', {
  ...tiles,
  mode: 5,
  style: { ...tiles.style, paddingTop: 24 },
  entities: [
    poster(
      { title: '天天有优惠', line: '秒杀 拼团 预售 刷好物', things: '⏰', room: 'peach' },
      link('topic', { id: dealsTopicId }),
      { width: innerWidth, height: 200 },
    ),
  ],
})

/** Every list of offers, and the feed. */
export const dealsPage = () =>
  pageDocument({
    background: '#fdf3ee',
    blocks: [
      headBanner({ title: '天天有优惠', line: '赶上点 就是好价', things: '⏰🌹🎁', room: 'peach' }),
      sectionTitle('今天怎么买'),
      block('showcase', {
        ...tiles,
        mode: 6,
        entities: offers.map(([title, line, things, room, operator]) =>
          poster({ title, line, things, room }, operator),
        ),
      }),
      sectionTitle('还有这些'),
      block('navigator', {
        entities: others.map((other) => ({ ...other, type: 'navigator' as const })),
        columns: 5,
        layoutMode: 0,
        mode: 0,
        style: { backgroundColor: 'transparent', color: '#333333', paddingBottom: 48 },
      }),
    ],
  })
