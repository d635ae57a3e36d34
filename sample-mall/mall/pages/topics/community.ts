/*
 * Builds three linked topic pages around notes, shops and live rooms, and lists them as records
 * for the mall. The title over the picked notes leads to the shops page, and a title there leads
 * on to the broadcasts, with all ids taken from topicIds. The records hold the page functions
 * themselves, so a page is built only when its design is called. Only the shops page depends on
 * the subsite, through its goods and merchant ids.
 */
import { ago, days } from '../../../clock'
import { noteIds } from '../../../content/records/seededNotes'
import { goodsIdOf } from '../../../goods/records/goods'
import { merchantIdOf } from '../../../merchants/records/merchants'
import { type Shop, shops } from '../../../merchants/records/shops'
import { pictureOf } from '../../../pictures/addresses'
import { subsites } from '../../subsite'
import { block, link, pageDocument } from '../designer/document'
import { links } from '../parts/links'
import { margins } from '../parts/margins'
import { sectionTitle } from '../parts/sectionTitle'

/**
 * Used both by the links between the pages and by the records at the end, so a changed id stays
 * the same on both sides.
 */
const topicIds = { community: 260, shops: 261, broadcasts: 262 }

export const communityLink = link('topic', { id: topicIds.community })

/**
 * Gives its notes no period. A note that needs one has to be written out, as in the last tab of
 * pickedNotes.
 */
const notesTab = (name: string, ids: number[]) => ({ tag: { name }, list: ids.map((id) => ({ id })) })

/**
 * Made once at load, so the period of the last tab is counted from that moment: it began 400 days
 * before and ended 300 days before.
 */
export const pickedNotes = block('carouselNotes', {
  componentsTitle: '编辑精选',
  entities: [
    notesTab('喝一杯', [noteIds.pictures, 7008, 7104]),
    notesTab('穿什么', [7002, 7117, 7009]),
    notesTab('过周末', [7015, 7110, 7006]),
    // Its time is over.
    { tag: { name: '去年冬天' }, list: [{ id: 7021, timer: [ago(days(400)), ago(days(300))] }] },
  ],
  card: { type: 0, style: { borderRadius: 160 } },
  rotationMethod: 1,
  style: { paddingLeft: 32 },
})

/**
 * The value is the place in the list: 推荐 is 0, 关注 is 1 and 品牌 is 2. Reordering the labels
 * therefore changes what each one stands for, and the cast would hide a fourth label with the
 * value 3.
 */
const feedTabs = (['推荐', '关注', '品牌'] as const).map((label, value) => ({
  label,
  value: value as 0 | 1 | 2,
  enabled: true,
}))

const communityPage = () =>
  pageDocument({
    share: { title: '看看大家在澜枫晒什么' },
    blocks: [
      block('contentCard', {
        welcome: 'Hi，',
        mode: 0,
        controller: ['publish', 'message', 'setting'],
        style: { ...margins, paddingTop: 24, color: '#222222', backgroundColor: '#ffffff' },
      }),
      sectionTitle('编辑精选', link('topic', { id: topicIds.shops })),
      pickedNotes,
      block('recommendedNotesList', {
        entities: feedTabs,
        mode: 0,
        label: { type: 0, position: 1, style: { fontSize: 32, paddingTop: 24, paddingBottom: 20 } },
        style: { backgroundColor: '#f6f6f6', paddingBottom: 48 },
      }),
    ],
  })

/**
 * The literal type lets notes, products and pictures share one list and still be told apart.
 */
const note = (id: number) => ({ type: 'content' as const, id })

/**
 * The helpers sit inside so that they can use subsiteId. The same shops and products are picked
 * for every subsite, and only the ids they resolve to differ.
 */
function shopsPage(subsiteId: number) {
  // Carries the product id twice, as the entry's own id and beside the goods id in productInfo.
  const product = (productId: number) => ({
    type: 'products' as const,
    id: productId,
    productInfo: { productId, goodsId: goodsIdOf(productId, subsiteId) },
  })
  // Keeps the order of the shops picked. The page calls it twice: layout 0 for a single shop,
  // layout 1 for the nine below.
  const list = (cardLayout: 0 | 1, picked: Shop[]) =>
    block('merchantList', {
      entities: picked.map((shop) => ({ merchantId: merchantIdOf(shop, subsiteId) })),
      cardLayout,
      card: { style: { borderRadius: 16 } },
      style: margins,
    })
  // A picture among notes and goods. Its link sits in imageAdInfo, not on the entry itself.
  const coffeeMap = {
    type: 'image' as const,
    id: 1,
    title: '咖啡地图',
    picture: pictureOf('photo', { things: '🗺️☕', width: 320, height: 520 }),
    imageAdInfo: { operator: links.coffee.operator },
  }
  return pageDocument({
    blocks: [
      block('contentCard', {
        mode: 1,
        controller: ['message'],
        style: { ...margins, paddingTop: 24, backgroundColor: '#ffffff' },
      }),
      sectionTitle('边看边买', link('topic', { id: topicIds.broadcasts })),
      block('categorizeCarousel', {
        categorizeInfo: {
          type: 1,
          entities: [
            { tag: { name: '咖啡' }, list: [note(7011), product(2001), coffeeMap] },
            { tag: { name: '鲜花' }, list: [note(7103), product(2201), note(7018)] },
          ],
        },
        borderRadiusImage: 16,
        rotationMethod: 0,
        interval: 4,
        style: { paddingLeft: 32 },
      }),
      sectionTitle('本月主打'),
      list(0, [shops.coffee]),
      sectionTitle('值得专程去'),
      list(1, [
        shops.flowers,
        shops.nova,
        shops.linea,
        shops.books,
        shops.closed,
        shops.pets,
        shops.oddName,
        shops.long,
        shops.thin,
      ]),
      block('recommendedNotesList', {
        entities: feedTabs,
        mode: 1,
        quantity: 4,
        label: { type: 1, position: 0, style: { paddingTop: 16, paddingBottom: 24 } },
        style: { paddingBottom: 48 },
      }),
    ],
  })
}

const broadcastsPage = () =>
  pageDocument({
    blocks: [
      block('livePlayerRoom', {
        mode: 0,
        title: { enabled: true, content: '正在热播' },
        all: { enabled: true, operator: links.live.operator },
        controller: ['product'],
      }),
      block('livePlayerRoom', {
        mode: 1,
        title: { enabled: true, content: '本周直播' },
        controller: ['product'],
      }),
    ],
  })

/**
 * Each topic is given to every subsite, so a new one in subsites gets these pages without a change
 * here.
 */
export const communityTopics = [
  { id: topicIds.community, name: '澜枫社区', design: communityPage },
  { id: topicIds.shops, name: '好店好物', design: shopsPage },
  { id: topicIds.broadcasts, name: '直播间', design: broadcastsPage },
].map((topic) => ({ ...topic, type: 'customPage', subsiteIds: subsites.map(({ id }) => id) }))
