import type { BargainActivityExecuteStatus } from '@/common/enums/bargain'

import { type Answer, get, getList, type Id, type PagedResult, type PageQuery, post } from '../client'

export interface BargainQuery extends PageQuery {
  id: Id
}

/** The bargain that goods are in. */
export interface GoodsBargain {
  id: Id
  executeStatus: 'NOT_STARTED' | 'STARTED' | 'ENDED' | null
  /** Seconds to its start or its end, with either sign. */
  countDown?: number | null
}

export interface ShelfBargain {
  id: Id
  name?: string | null
  startTime?: string | null
  endTime?: string | null
  executeStatus?: BargainActivityExecuteStatus | null
  bargainGoods?: {
    productName?: string | null
    pictureUrl?: string | null
    watermarkJson?: string | null
    price?: number | null
    originalPrice?: number | null
    remainingQuantity?: number | null
  } | null
}

export const getBargainActivitys = (query: PageQuery): Answer<PagedResult<unknown>> =>
  get('/AFFILIATE-MARKETING/public/bargain_activities', query)

/** The ids are joined with ",". */
export const getBargainActivitiesIds = (ids: string): Answer<ShelfBargain[]> =>
  getList('/AFFILIATE-MARKETING/public/bargain_activities/by_ids', { ids })

export const getBargainActivitiesByGoodsId = (query: { goodsId: Id }): Answer<GoodsBargain | null> =>
  get('/AFFILIATE-MARKETING/public/bargain_activities/by_goods_id', query)

export const getBargainActivitiesSubsites = (id: Id): Answer<{ id: number }[]> =>
  getList('/AFFILIATE-MARKETING/public/activities/{id}/subsites', { id })

/** What others have just bargained for. */
export const getBargainBarrages = (): Answer =>
  get('/AFFILIATE-MARKETING/public/bargain_barrages', { page: 1, perPage: 10 })

export const postBargainRecords = (activityId: Id): Answer =>
  post('/AFFILIATE-MARKETING/front/bargain_records', { activityId })

export const getMineBargainRecords = (): Answer => get('/AFFILIATE-MARKETING/front/bargain_records/mine')

export const getMineBargainActivitiesRecord = (activityId: Id): Answer =>
  get('/AFFILIATE-MARKETING/front/bargain_activities/{activityId}/mine/record', { activityId })

/** A bargain that somebody has shared. */
export const getBargainActivitiesShareMineRecord = (recordId: Id): Answer =>
  get('/AFFILIATE-MARKETING/front/bargain_records/{recordId}', { recordId })

/** Helps to lower the price once. */
export const postBargainRecordsItem = (recordId: Id): Answer =>
  post('/AFFILIATE-MARKETING/front/bargain_records/{recordId}/item', undefined, { recordId })

/** Who has helped with a bargain. The back end reads the id from the query as well, as it does below. */
export const getBargainRecordsItems = (query: BargainQuery): Answer<PagedResult<unknown>> =>
  get('/AFFILIATE-MARKETING/front/bargain_records/{recordId}/items', { ...query, recordId: query.id })

export const getBargainRecordsItemslatest = (recordId: Id): Answer =>
  get('/AFFILIATE-MARKETING/front/bargain_records/{recordId}/items/latest', { recordId })

export const getBargainSuccessRecord = (query: BargainQuery): Answer =>
  get('/AFFILIATE-MARKETING/front/bargain_activities/{activityId}/success_record', {
    ...query,
    activityId: query.id,
  })
