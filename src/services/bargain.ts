import { type Answer, get, type Id, type PagedResult, type PageQuery, post } from './client'

export interface BargainCode {
  id?: Id
  /** The member's bargain that friends are asked to help with. */
  bid?: Id
  subsiteId?: Id
}

export interface BargainQuery extends PageQuery {
  id: Id
}

export const getBargainActivitys = (query: PageQuery): Answer<PagedResult<unknown>> =>
  get('/AFFILIATE-MARKETING/public/bargain_activities', query)

/** The ids are joined with ",". */
export const getBargainActivitiesIds = (ids: string): Answer<{ id: number }[]> =>
  get('/AFFILIATE-MARKETING/public/bargain_activities/by_ids', { ids })

export const getBargainActivitiesByGoodsId = (query: { goodsId: Id }): Answer =>
  get('/AFFILIATE-MARKETING/public/bargain_activities/by_goods_id', query)

export const getBargainActivitiesSubsites = (id: Id): Answer<{ id: number }[]> =>
  get('/AFFILIATE-MARKETING/public/activities/{id}/subsites', { id })

/** What others have just bargained for. */
export const getBargainBarrages = (): Answer =>
  get('/AFFILIATE-MARKETING/public/bargain_barrages', { page: 1, perPage: 10 })

export const getBargainActivityJhCode = ({ id, bid, subsiteId }: BargainCode): Answer =>
  get('/WEB-API/front/wechat/jhcode', {
    scene: JSON.stringify({ id: id || undefined, bid: bid || undefined, s: subsiteId || undefined }),
    page: 'subpackages/market/bargain/pages/detail/index',
    type: 'BARGAIN_ACTIVITY',
  })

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

/** Who has helped with a bargain. */
export const getBargainRecordsItems = (query: BargainQuery): Answer<PagedResult<unknown>> =>
  get('/AFFILIATE-MARKETING/front/bargain_records/{id}/items', query)

export const getBargainRecordsItemslatest = (recordId: Id): Answer =>
  get('/AFFILIATE-MARKETING/front/bargain_records/{recordId}/items/latest', { recordId })

export const getBargainSuccessRecord = (query: BargainQuery): Answer =>
  get('/AFFILIATE-MARKETING/front/bargain_activities/{id}/success_record', query)
