/*
 * Supplies the parts that pages use to show goods and coupons: ids turned into block entries, a
 * common look to spread into a block, and two kinds of block.
 */
import { goodsIdOf } from '../../../goods/records/goods'
import { block } from '../designer/document'
import type { ShelfBlocks } from '../designer/shelfBlocks'
import { margins } from './margins'

/**
 * Order and duplicates are kept, and an empty list gives no entries.
 */
export const chosenGoods = (productIds: number[], subsiteId = 1) =>
  productIds.map((productId) => ({ productId, goodsId: goodsIdOf(productId, subsiteId) }))

export const chosen = (ids: number[]) => ids.map((id) => ({ id }))

/** How the mall's shelves look. */
export const shelfLook = {
  style: margins,
  card: {
    style: { borderRadius: 16 },
    ratio: 1,
    price: { style: { color: '#e0402f' } },
    marketPrice: { style: { color: '#999999' } },
  },
}

/**
 * An activity puts its ids under couponActivityEntities instead of entities. As more is spread
 * last, its style replaces the margins whole.
 */
export const couponBlock = (
  layout: ShelfBlocks['coupon']['layout'],
  ids: number[],
  more: Partial<ShelfBlocks['coupon']> = {},
) =>
  block('coupon', {
    type: 'ticket',
    mode: 'custom',
    layout,
    [more.type === 'activity' ? 'couponActivityEntities' : 'entities']: chosen(ids),
    style: margins,
    ...more,
  })

/** For the page of a merchant. */
export const merchantGoods = block('merchantProduct', {
  mode: 0,
  sortType: 1,
  layout: 1,
  controller: ['name', 'price', 'market-price', 'buy'],
  style: { ...margins, paddingTop: 24, paddingBottom: 24 },
  product: { ...shelfLook.card, buyStyle: 1 },
})
