import type { MyTicketPurchaseOrderRequestStatus } from '@/common/enums/mallActivity'
import type { MallActivityDetail, MallActivityTag, TicketPurchaseInfo } from '@/store/records/mallActivity'
import type { MallActivityTicketPrice } from '@/store/records/mallActivityCheckout'

import {
  type Answer,
  type CallOptions,
  del,
  get,
  getList,
  getRecord,
  type Id,
  type PagedResult,
  type PageQuery,
  post,
  put,
} from '../client'
import type { ToPayParam } from '../payment/payment'
import type {
  MallActivityRefundRow,
  TicketPurchaseOrderRow,
  TicketPurchaseRecord,
} from './ticketPurchaseRecords'

export interface MallActivityQuery extends PageQuery {
  subsiteId?: Id
  tagId?: Id
  /** "YYYY-mm-dd" */
  startedDate?: string
  forcedDisplay?: boolean
}

export interface TicketPurchase {
  mallActivityId: Id
  roundId: Id
  ticketId: Id
  purchaseQuantity: number
}

export interface NewTicketPurchase extends TicketPurchase {
  name: string
  /** Missing when it is the member's own. */
  mobile?: string
  /** JSON text: the fields of the activity's own form, each with its value. */
  extension?: string
}

export interface TicketOrder {
  orderNumber: string | null
  /** Above 0, the order has to be paid. */
  orderAmount?: number | string | null
  pointAmount?: number | string | null
  toPayParam?: ToPayParam | null
}

export interface TicketPurchaseQuery extends PageQuery {
  orderStatus: MyTicketPurchaseOrderRequestStatus | 'ALL'
  /** "YYYY-mm-dd" */
  joinStartDate?: string
  joinEndDate?: string
}

export const getMallActivities = (
  query: MallActivityQuery,
  ignoreServiceError?: boolean,
): Answer<PagedResult<MallActivityDetail>> =>
  get('/AFFILIATE-MARKETING/public/mall_activities', query, { ignoreServiceError })

/** The ids are joined with ","; without them the answer is all tags. */
export const getMallActivitiesTags = (ids?: string): Answer<MallActivityTag[]> =>
  getList('/AFFILIATE-MARKETING/public/mall_activity_tags', { ids })

/** Those of the activities that can still be shown, in any order. The ids are joined with ",". */
export const getMallActivityValidete = (ids: string, forcedDisplay?: boolean): Answer<MallActivityDetail[]> =>
  getList('/AFFILIATE-MARKETING/public/mall_activities/valid', { ids, forcedDisplay })

/** The ids of the activities are joined with ",". */
export const getMallActivityicketPurchaseInfos = (
  ids: string,
  ignoreServiceError?: boolean,
): Answer<TicketPurchaseInfo[]> =>
  getList(
    '/AFFILIATE-MARKETING/front/mall_activities/ticket_purchase_infos',
    { ids },
    { usePublicWhenLogout: true, ignoreServiceError },
  )

/** The days with activities; all dates are "YYYY-mm-dd". */
export const getMallActivityMarkList = (startDate: string, endDate: string): Answer<string[]> =>
  getList('/AFFILIATE-MARKETING/public/mall_activities/dates', { startDate, endDate })

export const getTicketPurchasePrice = (
  purchase: TicketPurchase,
  options?: CallOptions,
): Answer<MallActivityTicketPrice> =>
  getRecord('/AFFILIATE-MARKETING/front/ticket_purchases/price', purchase, options)

export const postTicketPurchase = (
  purchase: NewTicketPurchase,
): Answer<{ order?: TicketOrder | null } | null> =>
  post('/AFFILIATE-MARKETING/front/ticket_purchases', purchase, undefined, { ignoreNetworkError: true })

export const getMyTicketPurchaseRecords = (
  query: TicketPurchaseQuery,
): Answer<PagedResult<TicketPurchaseOrderRow>> =>
  get('/AFFILIATE-MARKETING/front/ticket_purchases/mine', query)

export const getMyTicketRefunds = (query: PageQuery): Answer<PagedResult<MallActivityRefundRow>> =>
  get('/AFFILIATE-MARKETING/front/ticket_purchases/mine/refunds', query)

export const getTicketPurchaseRecordDetail = (id: Id): Answer<TicketPurchaseRecord> =>
  getRecord('/AFFILIATE-MARKETING/front/ticket_purchases/{id}', { id })

/** Cancels an order or a registration, or asks for the money back where the activity allows it. */
export const cancelRegistrationRecords = (recordId: Id): Answer =>
  put('/AFFILIATE-MARKETING/front/ticket_purchases/{recordId}/cancel', undefined, { recordId })

/** Takes a ticket order off the member's list. */
export const deleteMallActivities = (id: Id): Answer =>
  del('/AFFILIATE-MARKETING/front/ticket_purchases/{id}', { id })

/** What buying a product earns. */
export const getShoppingewardRules = (
  productId: string,
  type: 'VIRTUAL_PRODUCT',
): Answer<{ id: Id; name: string }[]> =>
  getList('/MEMBER-CAPITAL-RULE/public/shopping_reward_rules', { productId, type })
