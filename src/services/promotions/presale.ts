import type { ActivityMode, BtnLabelEnum, BtnStatusEnum } from '@/common/enums/product'

import { type Answer, get, type Id, type PagedResult, type PageQuery, post } from '../client'

export interface PresaleRound {
  id: Id
  timePeriod?: string | null
  quantityLimit?: number
  countDown?: { countDown: number; countDownMsg: string }
  roundStatus: {
    btnStatus: BtnStatusEnum
    btnName: string
    btnEnabled: boolean
    label: BtnLabelEnum
    labelName: string
    labelDescription: string
  }
  reserveRound?: { isReserved: boolean; reservedMemberCount: number }
}

export interface PresaleActivity {
  id: Id
  mode: ActivityMode
  deliveryEndDate?: string
  description?: string
  rounds: PresaleRound[]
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

export interface NewReservation {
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
): Answer<PagedResult<{ mobile: string; buyStartDate: string }>> =>
  get('/TALVERINE-PRESALE/front/reserve_records', query)

export const getRecordsParamsMine = (query: PageQuery): Answer =>
  get('/TALVERINE-PRESALE/front/reserve_records/mine', query)

/** Refused with code 60018 until the member has proved who they are. */
export const postReserveRecord = (reservation: NewReservation): Answer =>
  post('/TALVERINE-PRESALE/front/reserve_records', reservation)
