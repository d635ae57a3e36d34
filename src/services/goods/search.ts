import type { UserFollowState } from '@/common/enums/content'
import type { ItemType } from '@/common/enums/product'
import type { NoteSearchType, SortTypeEnum } from '@/common/enums/search'
import type { ProductSpecification } from '@/store/records/goods'

import { type Answer, get, getList, type Id, type PagedResult, type PageQuery } from '../client'
import type { NoteContentType } from '../content/note'
import type { NoteListItem } from '../content/noteListItem'
import { type ProductCard, transformResponseGoods } from './productCard'
import { transformProductSpecificationWithSpecificationsSort } from './productSpecification'

interface OfSubsite {
  /** Missing when all malls are searched. */
  subsiteId?: Id
}

interface KeywordQuery extends OfSubsite {
  keyword: string
}

export interface Suggestion {
  id: Id
  name?: string | null
}

export interface NoteSearchQuery extends PageQuery, KeywordQuery {
  contentType?: NoteContentType
  sortType?: NoteSearchType
}

/** The ids and kinds are each joined with ",". */
export interface ProductSearchQuery extends PageQuery {
  /** Empty when all malls are searched. */
  subSiteId?: string
  merchantId?: string
  keyword?: string
  sortType?: SortTypeEnum
  navigationCategoryId?: Id
  categoryIds?: string
  virtualCategoryIds?: string
  brandIds?: string
  productTypes?: string
  minPrice?: number | string
  maxPrice?: number | string
  couponRuleId?: Id
  promotionRuleId?: Id
  showDistribution?: boolean | string
  isTimeLimit?: boolean
  barCode?: string
}

/** What the goods of a search can be narrowed by. */
export interface ProductFilters {
  categories?: { id: Id; name?: string | null }[] | null
  brands?: { id: Id; name?: string | null }[] | null
  priceRanges?: { minPrice?: number | null; maxPrice?: number | null }[] | null
}

export interface SearchedTopic {
  topicId: Id
  name?: string | null
  resourceUrl?: string | null
  noteCount?: number | null
  participantCount?: number | null
}

export interface SearchedMember {
  memberId: Id
  nickName?: string | null
  avatarUrl?: string | null
  tagInfo?: { cornerIconUrl?: string | null } | null
  noteCount?: number | null
  fanCount?: number | null
  /** How the logged-in member stands to this one; the id is that of the follow. */
  userFollowState?: { followState?: UserFollowState | null; id?: Id | null } | null
}

export interface GoodsSearchItem {
  goodsId: Id
  goodsName?: string | null
  goodsPic?: string | null
  goodsPrice?: number | string | null
  goodsSubsiteName?: string | null
  goodsMerchantName?: string | null
}

export interface NoteGoodsQuery {
  page: number
  perPage: number
  searchword: string
  searchProduct: false
}

export const getRecentActivity = (query: OfSubsite): Answer<Suggestion[]> =>
  getList('/NUBRA-SEARCH/public/recent_activities', query)

export const getHotProduct = (query: OfSubsite): Answer<Suggestion[]> =>
  getList('/NUBRA-SEARCH/public/hot_products', query)

export const getGoodsKeywordRecommendation = (query: KeywordQuery): Answer<Suggestion[]> =>
  getList('/NUBRA-SEARCH/public/goods/keyword_recommendations', query)

export const getNotesKeywordRecommendation = (query: KeywordQuery): Answer<Suggestion[]> =>
  getList('/NUBRA-SEARCH/public/notes/keyword_recommendations', query)

export const getTopicsKeywordRecommendation = (query: KeywordQuery): Answer<Suggestion[]> =>
  getList('/NUBRA-SEARCH/public/topics/keyword_recommendations', query)

export const getMemberKeywordRecommendation = (query: KeywordQuery): Answer<Suggestion[]> =>
  getList('/NUBRA-SEARCH/public/members/keyword_recommendations', query)

export const getTopicSearch = (query: PageQuery & KeywordQuery): Answer<PagedResult<SearchedTopic>> =>
  get('/NUBRA-SEARCH/public/topics', query)

export const getNoteSearch = (query: NoteSearchQuery): Answer<PagedResult<NoteListItem>> =>
  get('/NUBRA-SEARCH/public/notes', query)

export const getMemberSearch = (
  query: PageQuery & { keyword: string },
): Answer<PagedResult<SearchedMember>> => get('/NUBRA-SEARCH/public/members', query)

/** The response header `duration` tells how long the search took. */
export const getCRPFrontProducts = (query: ProductSearchQuery): Answer<PagedResult<ProductCard>> =>
  get('/NUBRA-SEARCH/public/products', query).then(transformResponseGoods)

export const getFrontProductsKeyWordRecommendation = (
  query: ProductSearchQuery & { keyword: string },
): Answer<{ goodsId: Id; productName: string }[]> =>
  getList('/NUBRA-SEARCH/public/products/keyword_recommendations', query)

export const getFrontProductsFilters = (query: ProductSearchQuery): Answer<ProductFilters | null> =>
  get('/NUBRA-SEARCH/public/products/filters', query)

export const getFrontProductsSpecifications = (query: {
  id: number
  subsiteId: number
  goodsId: number
}): Answer<ProductSpecification> =>
  get('/NUBRA-PRODUCT/public/products/{id}/specifications', query).then(
    transformProductSpecificationWithSpecificationsSort,
  )

/** Goods that can be attached to a note. */
export const getGoodsSearchByWord = (query: NoteGoodsQuery): Answer<PagedResult<GoodsSearchItem>> =>
  get('/SHOW/front/goods', query)

/** Whether what is selected in the cart can go to the checkout together, and why not. */
export const getGoodsItemTyps = (): Answer<{ itemType: ItemType; message?: string } | null> =>
  get('/NUBRA-CART/front/carts/mine/item_type')
