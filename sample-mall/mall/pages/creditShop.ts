import type { Blocks } from './designer/blocks'
import { block, pageDocument } from './designer/document'
import { margins } from './parts/margins'

const shelf: Blocks['creditProductsList'] = {
  cardLayout: 1,
  controller: ['name', 'price', 'market-price', 'inventory'],
  soldout: 'show',
  card: { style: { borderRadius: 16 }, marketPrice: { style: { color: '#999999' } } },
  style: margins,
  creditHeader: { isShow: true, position: 1 },
}

const ranges = [
  { max: 300 },
  { min: 300, max: 1000 },
  { min: 1000, remark: '大额兑换不支持退换，请确认后下单' },
]

const writing = (color: string) => ({ isWritingShow: 'on', style: { color } }) as const

const entities: Blocks['creditAssets']['entities'] = [
  // The member centre shows those of all malls.
  { id: 0, name: '本店积分' },
  { id: 1, name: '兑换记录' },
  { id: 2 },
  { id: 3, name: '积分明细' },
  { id: 4, name: '积分说明' },
]

const blocksByMall = {
  1: [
    block('creditAssets', {
      mode: 0,
      entities,
      card: {
        style: { color: '#ffffff', backgroundColor: '#1d4a38', borderRadius: 24 },
        writing: writing('#d9c79c'),
      },
      style: { ...margins, paddingTop: 24, paddingBottom: 24 },
    }),
    block('creditProductsList', shelf),
  ],
  2: [
    block('creditAssets', {
      mode: 1,
      entities,
      card: { style: { color: '#007046' }, writing: writing('#999999') },
      style: margins,
    }),
    block('creditProductsList', {
      ...shelf,
      cardLayout: 3,
      creditHeader: { isShow: true, isPointsScreening: true, pointsScreening: ranges, isShowUnit: true },
    }),
  ],
}

/** The third mall has designed no shop. */
export const creditShopPage = ({ id }: { id: number }) =>
  id === 1 || id === 2
    ? pageDocument({ share: { title: '积分商城，攒下的心意换成喜欢的' }, blocks: blocksByMall[id] })
    : undefined

export const defaultCreditShopPage = () =>
  pageDocument({
    blocks: [
      block('creditAssets', { pagesType: 'default', card: { writing: writing('#999999') } }),
      block('creditProductsList', { ...shelf, pagesType: 'default' }),
    ],
  })
