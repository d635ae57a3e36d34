/*
 * Builds the page of the online mall as one list of blocks, shown from top to bottom: the header
 * with its search, banners and entries, then section titles, each followed by the block it
 * announces, and a divider as space at the end. The slides and the entries are made once, when the
 * module loads, and every call of platformPage reuses them. The other blocks are made anew on each
 * call. Both shelves spread shelfLook first and add their own layout after it, so a key written
 * later wins over the common look.
 */
import { productIds } from '../../goods/records/productIds'
import { block, link, pageDocument } from './designer/document'
import { hotWords } from './parts/hotWords'
import { entry, links, productLink } from './parts/links'
import { margins } from './parts/margins'
import { banner, poster } from './parts/pictured'
import { sectionTitle } from './parts/sectionTitle'
import { chosenGoods, shelfLook } from './parts/shelves'
import { categoryResults } from './topics/savings'
import { shelfTopicLink } from './topics/shelfTopics'

/** The search box lies over its upper end, the links over its lower one. */
const top = { width: 750, height: 740, head: 150, foot: 180 }

/** A picture of which a part can be tapped. */
const slide = ({ picture, width, height, operator }: ReturnType<typeof banner>) => ({
  src: picture,
  width,
  height,
  list: [{ left: 0, top: height / 4, width: width / 2, height: height / 2, operator }],
})

/**
 * A banner comes with one operator for the whole picture, but slide moves it into a single area in
 * list, so the rest of the picture carries no link. The area starts at the left edge, a quarter of
 * the way down, and takes half the width and half the height: on a picture of 600 by 400 it is 300
 * wide and reaches from 100 to 300. It is worked out from the banner's own size, so it follows
 * when that changes.
 */
const slides = [
  slide(
    banner(
      { title: '缓震跑鞋', line: '今日首发 到店试跑', button: '去试跑', things: '👟🎽', room: 'mist' },
      productLink(productIds.runningShoes),
    ),
  ),
  slide(
    banner(
      { title: '蒸汽小火车', line: '周末到店 上轨试跑', button: '去看看', things: '🚂🧩', room: 'lilac' },
      productLink(2314),
    ),
  ),
]

/**
 * Ten entries fill two rows of the header's five columns, and an eleventh would start a third row.
 * The order here is the order on the page. Ready buttons from links and those made by entry can be
 * mixed, as both are spread in the same way. The type navigator is added only in platformPage, on
 * copies, so the shared buttons in links stay as they are.
 */
const entries = [
  links.offers,
  entry('一起拼团', '👭', shelfTopicLink('groups')),
  entry('砍价专场', '🍳', shelfTopicLink('bargains')),
  entry('领券广场', '🧧', shelfTopicLink('coupons')),
  entry('幸运抽奖', '🎁', shelfTopicLink('draws')),
  links.spring,
  links.coffee,
  links.family,
  links.weekend,
  links.live,
]

/** The online mall of the whole group. */
export const platformPage = () =>
  pageDocument({
    share: { title: '澜枫商城，好物到家' },
    root: { showToTopButton: true },
    blocks: [
      block('popularizeCube', {
        imageAd: {
          interval: 5,
          bottomMode: 1,
          entities: [
            banner(
              {
                title: '好物到家',
                line: '三店同价 当日达',
                label: 'ONLINE MALL',
                things: '🛍️👜🧴',
                room: 'green',
              },
              links.spring.operator,
              top,
            ),
            banner(
              {
                title: '数码潮玩',
                line: '以旧换新 最高补 800',
                label: 'TECH WEEK',
                things: '🎧📱⌚',
                room: 'mist',
              },
              categoryResults(61),
              top,
            ),
          ],
        },
        storeHeader: { search: { tends: hotWords }, buttons: [links.memberCode] },
        navigator: {
          entities: entries.map((button) => ({ ...button, type: 'navigator' as const })),
          columns: 5,
          layoutMode: 0,
          mode: 0,
          style: { color: '#333333' },
        },
        style: { backgroundColor: '#f6f6f6' },
      }),
      sectionTitle('逛逛分类', links.categories.operator),
      block('showcase', {
        mode: 6,
        marginImage: 14,
        borderRadiusImage: 16,
        style: { backgroundColor: '#f6f6f6', ...margins },
        entities: [
          poster({ title: '美妆护肤', line: '小样先试', things: '💄', room: 'peach' }, categoryResults(31)),
          poster(
            { title: '鞋靴箱包', line: '新季上架', things: '👜', room: 'cream' },
            link('category', { categoryId: 22 }),
          ),
          poster({ title: '咖啡茶饮', line: '风味地图', things: '☕', room: 'mist' }, categoryResults(11)),
          poster({ title: '母婴玩具', line: '陪伴成长', things: '🚂', room: 'lilac' }, categoryResults(51)),
        ],
      }),
      sectionTitle('新品首发'),
      block('carouselImageMap', {
        mode: 1,
        autoplay: true,
        interval: 6000,
        entities: slides,
      }),
      sectionTitle('限时秒杀', shelfTopicLink('flashSales')),
      block('flashSale', { ...shelfLook, mode: 'auto', layout: 4 }),
      sectionTitle('限时主题', links.savings.operator),
      block('imageAd', {
        mode: 1,
        interval: 4,
        rotationMethod: 0,
        borderRadiusImage: 16,
        entities: [
          banner(
            { title: '城市周末', line: '市集 音乐 手作', things: '🎪🎸🎨', room: 'night' },
            links.weekend.operator,
          ),
          banner(
            { title: '亲子乐园', line: '周末工坊 开放预约', things: '🧸🪁🎠', room: 'lilac' },
            links.family.operator,
          ),
          banner(
            { title: '咖啡地图', line: '六家店 六种风味', things: '☕🍰🫘', room: 'cream' },
            links.coffee.operator,
          ),
        ],
      }),
      sectionTitle('好物清单', shelfTopicLink('goods')),
      block('products', { ...shelfLook, layout: 1, entities: chosenGoods([2201, 2211, 2261, 2311]) }),
      block('divider', { mode: 0, style: { height: 48 } }),
    ],
  })
