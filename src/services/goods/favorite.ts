import type { CollectionGoodsPriceType, ProductPricingType } from '@/common/enums/product'
import { EntryEnum } from '@/common/enums/search'
import type { GoodsTag } from '@/store/records/goods'

import { type Answer, del, get, type Id, type PagedResult, post } from '../client'

/** What the member likes is listed for all malls together. */
const entry = EntryEnum.Platform

/** The member's favourites among the goods of one specification: none, or one. */
export const getFavorites = (query: { productStyleId: Id }): Answer<PagedResult<{ goodsId: Id }>> =>
  get('/api/favorites', query)

/** Status 201: the goods is among the favourites now. */
export const postFavorites = (goods: { goods_id: Id }): Answer => post('/api/favorites', goods)

export const deleteFavorites = (goods: { id: Id }): Answer => del('/api/favorites/{id}', goods)

export interface FavoriteGoods {
  goodsId: Id
  productId: Id
  name?: string | null
  pic?: string | null
  price?: number | string | null
  salesPrice?: { type?: CollectionGoodsPriceType | null } | null
  productType?: ProductPricingType
  watermarkJson?: string | null
  productTags?: GoodsTag[] | null
  activityTags?: string[] | null
}

export const getShopFollowList = (page = 1, perPage = 12): Answer<PagedResult<FavoriteGoods>> =>
  get('/api/favorites/mine', { page, perPage, entry })

export const deleteShopFollowItem = (goodsId: Id): Answer =>
  del('/api/favorites/{goodsId}', { goodsId, entry })

export const deleteShopFollowList = (goodsIds: Id[]): Answer => del('/api/favorites', { goodsIds })
