import type { GiftOrderStatus, SubscribeEnum } from '@/common/enums/gift'

import {
  type Answer,
  get,
  getList,
  getRecord,
  type Id,
  type PagedResult,
  type PageQuery,
  post,
  put,
} from '../client'

/** Times of the day, such as "10:00". */
export interface GiftTimeSlot {
  startTime: string | null
  endTime: string | null
}

interface Gift {
  name: string | null
  receivePlace?: string | null
  receiveBeginDate?: string | null
  receiveEndDate?: string | null
  stock?: number | null
}

export interface GiftProductInfo extends Gift {
  code: string
  imageUrl?: string | null
  /** Days that must lie between a reservation and its pick-up. */
  advanceReservationDays?: number | null
  receiveTimeSection?: GiftTimeSlot[] | null
  remark?: string | null
}

export interface GiftProductRuleInfo {
  ruleId: Id
  ruleName: string | null
  beginDate?: string | null
  endDate?: string | null
  /** Plain or rich text. */
  receiveExplain?: string | null
  /** "BOOKED" once the member has reserved under the rule. */
  status?: string | null
  /** How many different gifts one reservation may hold. */
  bookableQuantity: number | null
  giftProductInfoList?: GiftProductInfo[] | null
}

export interface GiftInfo extends Gift {
  beginDate?: string | null
  endDate?: string | null
  /** Rich text. */
  details?: string | null
  imageUrls?: string[] | null
  subscribe?: SubscribeEnum | null
  giftProductRuleInfo?: GiftProductRuleInfo | null
}

/** One gift that the member has reserved. */
export interface GiftOrder {
  orderNo?: string | null
  qrCode: string
  orderStatus: GiftOrderStatus | null
  ruleId: Id
  ruleName: string | null
  code: string
  name: string | null
  imageUrl?: string | null
  imageTag?: string | null
  receivePlace?: string | null
  /** The day of the pick-up. */
  orderTime?: string | null
  receiveExplain?: string | null
}

export interface GiftOrderLine {
  code: string
  giftNum: number
  orderDate: string
  /** The text of the time slot. */
  orderTime: string
  ruleId: string
}

export const getGiftRules = (): Answer<GiftProductRuleInfo[]> => getList('/NUBRA-PRODUCT/front/gift/rules')

/** What the member has reserved under a rule. */
export const getMemberGiftListByCurrentRule = (ruleId: Id): Answer<{ code: string }[]> =>
  getList('/NUBRA-PRODUCT/front/gift/{ruleId}/products', { ruleId })

export const getGiftRulesByStatus = (
  query: PageQuery & { status: GiftOrderStatus },
): Answer<PagedResult<GiftOrder>> => get('/NUBRA-PRODUCT/front/gift/orders/mine', query)

export const getGiftInfo = (gift: { ruleId: string; code: string }): Answer<GiftInfo> =>
  getRecord('/NUBRA-PRODUCT/front/gift/info', gift)

export const postGiftOrder = (order: { giftList: GiftOrderLine[] }): Answer =>
  post('/NUBRA-PRODUCT/front/gift/orders', order, undefined, { ignoreNetworkError: true })

export const putCancelGiftOrder = (order: { giftQrCodeList: string[]; orderNo: string }): Answer =>
  put('/NUBRA-PRODUCT/front/gift/orders/cancel', order)
