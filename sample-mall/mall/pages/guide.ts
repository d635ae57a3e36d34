/*
 * Composes the page that guides visitors by kind of shop, by route, by facility and by brand. The
 * kinds and routes are constants built once when the module loads, so they are the same in every
 * mall; `guidePage` uses the subsite id just for the brands. The operators come from the shared
 * links, which means that a changed link there also changes where the tiles here lead.
 */
import { pictureOf } from '../../pictures/addresses'
import { block, link, type Operator, pageDocument } from './designer/document'
import { brandsOf, brandWallLook } from './parts/brands'
import { links } from './parts/links'
import { margins } from './parts/margins'
import { poster } from './parts/pictured'
import { sectionTitle } from './parts/sectionTitle'

/**
 * Only the operators of these four are used here; names and pictures are set anew for each kind
 * and route.
 */
const { spring, coffee, family, weekend } = links

/**
 * Several kinds share one destination: 美妆 and 女装 both open the spring topic. The emoji is turned
 * into a picture in `guidePage`.
 */
const kinds: [name: string, thing: string, operator: Operator][] = [
  ['美妆', '💄', spring.operator],
  ['女装', '👗', spring.operator],
  ['男装', '👔', spring.operator],
  ['鞋靴', '👟', weekend.operator],
  ['箱包', '👜', spring.operator],
  ['珠宝', '💍', spring.operator],
  ['数码', '🎧', weekend.operator],
  ['家居', '🪑', spring.operator],
  ['亲子', '🧸', family.operator],
  ['餐饮', '🍜', coffee.operator],
  ['影院', '🍿', weekend.operator],
]

/**
 * Replaces the usual poster size of 336 by 204 as a whole, so it has to state both width and
 * height.
 */
const route = { width: 400, height: 300 }

/**
 * Each route has two titles. The one given to `poster` is drawn into the picture and becomes the
 * link's `name`, as 一杯到一杯 does; the one after the spread, 咖啡爱好者, belongs to the entry itself.
 */
const routes = [
  {
    ...poster({ title: '一杯到一杯', things: '☕', room: 'cream' }, coffee.operator, route),
    title: '咖啡爱好者',
    subTitle: 'L1 澜屿咖啡出发，六家店约两小时',
  },
  {
    ...poster({ title: '遛娃一下午', things: '🎠', room: 'lilac' }, family.operator, route),
    title: '带孩子来',
    subTitle: 'L4 亲子乐园，再到 L3 绘本角',
  },
  {
    ...poster({ title: '看展再看夜景', things: '🎨', room: 'mist' }, weekend.operator, route),
    title: '约会的晚上',
    subTitle: 'L5 艺廊开放到 21:00',
  },
]

/** Where to find what in a mall. */
export function guidePage(subsiteId: number) {
  // The wall splits this list by position, not by a floor on record. `brandsOf` gives at most 12,
  // so L1 takes the first eight and L2 at most four; with eight or fewer, L2 is an empty tab.
  const brands = brandsOf(subsiteId)
  return pageDocument({
    share: { title: '澜枫逛街指南' },
    blocks: [
      block('navigator', {
        entities: kinds.map(([name, thing, operator]) => ({
          name,
          picture: pictureOf('entry', { thing }),
          type: 'navigator',
          operator,
        })),
        columns: 4,
        layoutMode: 3,
        mode: 0,
        style: { backgroundColor: '#ffffff', paddingTop: 8 },
      }),
      sectionTitle('跟着走', link('topic', { id: 106 })),
      block('imageAd', { mode: 2, borderRadiusImage: 16, entities: routes, style: { paddingLeft: 32 } }),
      sectionTitle('找店找设施'),
      block('navigator', {
        entities: [
          links.storeGuide,
          links.gridGuide,
          links.columnGuide,
          links.quickPoints,
          links.facilities,
          links.lending,
          links.myReservations,
          links.reserveGift,
        ].map((entry) => ({ ...entry, type: 'navigator' as const })),
        columns: 4,
        layoutMode: 0,
        mode: 0,
        style: { backgroundColor: '#ffffff', paddingTop: 8, paddingBottom: 8 },
      }),
      sectionTitle('找品牌'),
      block('brandWall', {
        controller: ['search', 'tag'],
        inputAlign: 1,
        inputStyle: { color: '#999999', backgroundColor: '#ffffff' },
        ...brandWallLook,
        style: { ...margins, paddingTop: 0, paddingBottom: 48 },
        entities: [
          {
            title: 'L1',
            content: '香氛、配饰与一杯手冲',
            qrDescribe: '品牌会员群',
            picture: pictureOf('qrCode', { text: '澜枫广场 L1 品牌会员群' }),
            entities: brands.slice(0, 8),
          },
          { title: 'L2', content: '设计师与他们的衣橱', entities: brands.slice(8) },
        ],
      }),
    ],
  })
}
