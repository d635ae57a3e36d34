import type { EntryEnum, NoteSearchType } from '@/common/enums/search'

import { type Answer, get, getList, type Id, type PagedResult, type PageQuery, post } from '../client'
import type { NoteListItem } from '../content/noteListItem'
import { type MerchantCard, type MerchantHit, transformResponseMerchants } from './merchantCard'

export interface Merchant {
  merchantId: Id
  merchantName: string | null
  subSiteId: Id
  subsiteFloor?: string | null
  subsiteFloorAddress?: string | null
  logoUrl?: string | null
  propagationImageUrl?: string | null
}

export interface MerchantSimpleInfo {
  id: Id
  subsiteId: Id
  name: string | null
  nameEn?: string | null
  logoPicUrl?: string | null
  propagatePicUrl?: string | null
  /** 2 when the shop is closed. */
  status: number | null
  /** The shop on the indoor map. */
  sid?: string | null
  customerPhone?: string | null
  /** The logged-in member has joined the merchant. */
  authorize?: boolean | null
  showSalesQuantity?: boolean | null
  salesQuantity?: number | null
  tags?: { id: Id; name: string | null; type: string }[] | null
  merchantFloorVos?: { subsiteFloorName?: string | null; merchantFloorAddress?: string | null }[] | null
}

/** A shop assistant of a merchant. */
export interface MerchantUser {
  id: Id
  memberId: Id
  name: string | null
  avatar?: { path?: string | null } | null
  merchantName?: string | null
  subSiteName?: string | null
  /** Their business card, if they have uploaded one. */
  wechatCardPicture?: { path?: string | null } | null
}

export interface MerchantSearchQuery extends PageQuery {
  keyword: string
  subsiteId?: string
}

/** A brand that a search word names, with the number of its shops. */
export interface Brand {
  id?: Id
  name: string | null
  nameEn?: string | null
  picture?: string | null
  merchantNum: number
}

export interface BrandMerchant {
  id: Id
  name: string | null
  subsiteId: Id
  subsiteName: string | null
  subsiteAddress: string | null
  city: string | null
  latitude?: number | string | null
  longitude?: number | string | null
  /** In kilometres. */
  distance?: number | null
  logoPicUrl?: string | null
  tags?: { id: Id; name: string | null }[] | null
  merchantFloorVos?: { subsiteFloorName?: string | null; merchantFloorAddress?: string | null }[] | null
  merchantProductVos?:
    | { productId: Id; goodsId: Id; price: number | null; productPicture?: string | null }[]
    | null
}

/** The merchant behind a scanned code. */
export const getMerchantInfo = (code: string): Answer<{ merchantId: Id; subsiteId: Id }> =>
  get('/api/merchants/subsite', { code })

export const getMerchantUsers = (merchantId: Id): Answer<MerchantUser[]> =>
  getList('/WEB-API/front/merchant_users', { merchantId })

export const getMineMerchantUser = (memberId: Id): Answer<MerchantUser | null> =>
  get('/WEB-API/public/merchant_users/mine', { memberId })

/** The ids joined with ",". */
export const getMerchantsByIds = (merchantId: string): Answer<Merchant[]> =>
  getList('/WEB-API/front/subsites/merchants', { merchantId })

export const getMerchantsIntroduce = (
  subSiteId: Id,
  merchantId: Id,
): Answer<{ introduce?: string | null } | null> =>
  get('/WEB-API/front/subsites/{subSiteId}/merchants/{merchantId}/introduce', { subSiteId, merchantId })

export const getMerchantsSimpleInfo = (subSiteId: Id, merchantId: Id): Answer<MerchantSimpleInfo> =>
  get('/WEB-API/front/subsites/{subSiteId}/merchants/{merchantId}/simple_info', { subSiteId, merchantId })

/** Joins the merchant's own membership. */
export const postAuthorizeMerchants = ({ merchantId }: { merchantId: Id }): Answer =>
  post('/WEB-API/front/member/authorize_merchants', { merchantId })

export function getMerchantSearch(query: MerchantSearchQuery): Answer<PagedResult<MerchantHit>>
export function getMerchantSearch(
  query: MerchantSearchQuery,
  asCards: true,
): Answer<PagedResult<MerchantCard>>
export function getMerchantSearch(query: MerchantSearchQuery, asCards = false) {
  const found = get('/NUBRA-SEARCH/public/merchants', query)
  return asCards ? found.then(transformResponseMerchants) : found
}

export const getMerchantKeywordRecommendation = (query: {
  keyword: string
  subsiteId?: Id
}): Answer<{ id: Id; name: string }[]> =>
  getList('/NUBRA-SEARCH/public/merchants/keyword_recommendations', query)

export const getMerchantNoteList = (query: {
  merchantId: Id
  subsiteId?: Id
  sortType?: NoteSearchType
  page: number
  pageSize: number
}): Answer<PagedResult<NoteListItem>> => get('/SHOW/public/merchant_notes', query)

export const getFrontMerchantsCount = (query: {
  brandName: string
  entry: EntryEnum
}): Answer<Brand | null> => get('/NUBRA-SEARCH/public/merchants/count', query)

export const getFrontMerchantBrandProductsTop = (query: {
  subsiteId?: Id
  brandId: Id
  entry: EntryEnum
}): Answer<BrandMerchant[]> => getList('/NUBRA-SEARCH/public/merchants/brand_products_top', query)
