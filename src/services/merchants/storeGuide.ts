import { type Answer, get, getList, type Id, type PagedResult, type PageQuery } from '../client'

export interface FloorQuery {
  /** The mall. */
  id: Id
  businessMall?: boolean
}

export interface FloorMerchantQuery extends PageQuery {
  /** By which of its features a merchant is looked for, and its value. */
  type?: string
  value?: Id
  businessMall?: boolean
  floorId?: string
  activityTagId?: string
  /** Joined with ",". */
  serviceTagIds?: string
}

export interface MerchantTag {
  id: number
  name: string
  type: string
}

export interface GuideFloor {
  id: number
  name: string
}

/** One shop of a list in the store guide. */
export interface MerchantItem {
  merchantId: Id
  merchantName: string | null
  subsiteId: Id
  logoUrl?: string | null
  /** A strip of marks, shown under the shop's row. */
  logoMiniPicUrl?: string | null
  showSalesQuantity?: boolean | null
  salesQuantity?: number | null
  tags?: { id: Id; name: string | null; type?: string | null }[] | null
  floorName?: string | null
  floorAddress?: string | null
  floors?: { floorName?: string | null; floorAddress?: string | null }[] | null
  merchantFloors?: { subsiteFloorName?: string | null }[] | null
  /** The shop on the indoor map. */
  sid?: string | null
  /** The points that spending in the shop earns: `awardValue` for every `lowerValue` yuan. */
  promotion?: {
    lowerValue?: number | null
    awardValue?: number | null
    festivalTimes?: number | null
    birthdayTimes?: number | null
  } | null
}

export interface ShopHotWord {
  id: Id
  word: string | null
  /** The JSON text of an old link. */
  config?: string | null
}

export const getGuideFloors = (query: FloorQuery): Answer<GuideFloor[]> =>
  getList('/WEB-API/front/subsites/{id}/floors', query)

export const getMerchantFloor = (query: FloorMerchantQuery): Answer<PagedResult<MerchantItem>> =>
  get('/NUBRA-SHOP/front/merchant/floors', query)

export const getMerchantFloorByTag = (query: object, ignoreServiceError?: boolean): Answer =>
  get('/NUBRA-SHOP/front/merchants', query, { ignoreServiceError })

export const getMerchantGuides = (query: { id: Id }): Answer =>
  get('/WEB-API/front/subsites/{id}/merchants/query', query)

export const getMerchantTags = (): Answer<MerchantTag[]> => getList('/WEB-API/front/merchant_tags')

export const getHotWord = (query: { type: string }): Answer<ShopHotWord[]> =>
  getList('/WEB-API/front/hot_word', query)

/** The categories of one mall; those of the goods catalogue come from `getCategories`. */
export const getSubsiteCategories = (subsiteId: Id): Answer =>
  get('/WEB-API/front/subsites/{subsiteId}/categories', { subsiteId })

export const getMerchantsBySids = (sids: Id[]): Answer =>
  get('/WEB-API/front/merchants', { sIds: sids.join(',') })

export const getShoppingGuideInfo = (id: Id): Answer =>
  get('/WEB-API/front/guides/shopping_guides/{id}', { id })
