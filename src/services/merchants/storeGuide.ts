import { type Answer, get, type Id, type PagedResult, type PageQuery } from '../client'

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

export const getGuideFloors = (query: FloorQuery): Answer<{ id: number; name: string }[]> =>
  get('/WEB-API/front/subsites/{id}/floors', query)

export const getMerchantFloor = (query: FloorMerchantQuery): Answer<PagedResult<unknown>> =>
  get('/NUBRA-SHOP/front/merchant/floors', query)

export const getMerchantFloorByTag = (query: object, ignoreServiceError?: boolean): Answer =>
  get('/NUBRA-SHOP/front/merchants', query, { ignoreServiceError })

export const getMerchantGuides = (query: { id: Id }): Answer =>
  get('/WEB-API/front/subsites/{id}/merchants/query', query)

export const getMerchantTags = (): Answer<MerchantTag[]> => get('/WEB-API/front/merchant_tags')

export const getHotWord = (query: { type: string }): Answer => get('/WEB-API/front/hot_word', query)

/** The categories of one mall; those of the goods catalogue come from `getCategories`. */
export const getSubsiteCategories = (subsiteId: Id): Answer =>
  get('/WEB-API/front/subsites/{subsiteId}/categories', { subsiteId })

export const getMerchantsBySids = (sids: Id[]): Answer =>
  get('/WEB-API/front/merchants', { sIds: sids.join(',') })

export const getShoppingGuideInfo = (id: Id): Answer =>
  get('/WEB-API/front/guides/shopping_guides/{id}', { id })
