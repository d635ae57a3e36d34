import type { ActivityMode, BtnLabelEnum, BtnStatusEnum } from '@/common/enums/product'

import { type Answer, get, type Id, type PagedResult, type PageQuery, post } from '../client'

export interface PresaleRound {
  id: Id
  timePeriod?: string | null
  quantityLimit?: number | null
  countDown?: { countDown?: number | null; countDownMsg?: string | null } | null
  roundStatus?: {
    btnStatus?: BtnStatusEnum | null
    btnName?: string | null
    btnEnabled?: boolean | null
    label?: BtnLabelEnum | null
    labelName?: string | null
    labelDescription?: string | null
  } | null
  reserveRound?: { isReserved?: boolean | null; reservedMemberCount?: number | null } | null
}

export interface PresaleActivity {
  id: Id
  mode?: ActivityMode | null
  deliveryEndDate?: string | null
  description?: string | null
  rounds?: PresaleRound[] | null
  products?: PresaleProduct[] | null
}

export interface PresaleProduct {
  product?: { id: Id; name?: string | null; picUrl?: string | null } | null
  goods?: {
    id: Id
    salesPrice?: { value?: number | null } | null
    sellable?: boolean | null
    stock?: number | null
  } | null
}

/** Goods that the member has reserved. */
export interface PresaleReservation {
  productId?: Id | null
  goodsId?: Id | null
  productName?: string | null
  picUrl?: string | null
  price?: number | null
  buyStartDate?: string | null
  status?: BtnLabelEnum | null
}

export interface PresaleQuery extends PageQuery {
  goodsId?: Id
  mode?: ActivityMode
  subsiteIds?: Id
}

export interface ReserveRecordQuery extends PageQuery {
  goodsId: Id
  activityId: Id
  /** The member's own time, "YYYY-mm-dd HH:MM:SS". */
  reserveDateTime: string
}

export interface NewPresaleReservation {
  activityId: Id
  goodsId: Id
  presaleModeEnum: ActivityMode
  roundId: Id
  /** The member's own time, "YYYY-mm-dd HH:MM:SS". */
  reserveDateTime: string
}

export const getPresaleActivities = (query: PresaleQuery): Answer<PagedResult<PresaleActivity>> =>
  get('/TALVERINE-PRESALE/front/presale_activities', query, { usePublicWhenLogout: true })

/** Who has reserved a presale goods. */
export const getReserveRecords = (
  query: ReserveRecordQuery,
): Answer<PagedResult<{ mobile?: string | null; buyStartDate?: string | null }>> =>
  get('/TALVERINE-PRESALE/front/reserve_records', query)

export const getRecordsParamsMine = (query: PageQuery): Answer<PagedResult<PresaleReservation>> =>
  get('/TALVERINE-PRESALE/front/reserve_records/mine', query)

/** Refused with code 60018 until the member has proved who they are. */
export const postReserveRecord = (reservation: NewPresaleReservation): Answer =>
  post('/TALVERINE-PRESALE/front/reserve_records', reservation, undefined, { ignoreNetworkError: true })
