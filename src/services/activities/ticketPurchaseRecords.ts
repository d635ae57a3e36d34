import type { MallActivityRefundStatus } from '@/common/enums/afterSale'
import type { MyTicketPurchaseOrderStatus } from '@/common/enums/mallActivity'

import type { Id } from '../client'
import type { ToPayParam } from '../payment/payment'

/** Yuan or points. Empty and 0 say that there is no such part. */
export type TicketAmount = string | number | null | undefined

type Picture = { url?: string | null } | null

export interface TicketOrderInfo {
  orderNo: string | null
  /** Until when an unpaid order can be paid, in seconds since the epoch. */
  orderExpireTime?: number | string | null
  totalQuantity?: number | null
  totalSalesAmount?: TicketAmount
  totalPointAmount?: TicketAmount
  toPayParam?: ToPayParam | null
  cancelable?: boolean | null
  isDeletable?: boolean | null
  /** A refund has to be applied for. */
  allowUserAfterSales?: boolean | null
  /** Cancelling refunds at once. */
  allowDirectRefund?: boolean | null
}

/** One of the member's registrations or ticket orders, as lists have it. */
export interface TicketPurchaseOrderRow {
  id: Id
  /** When the member takes part. */
  joinDateTime?: string | null
  salesUnitPrice?: TicketAmount
  pointUnitPrice?: TicketAmount
  activityInfo?: {
    mallActivityId?: Id | null
    mallActivityName?: string | null
    subsiteName?: string | null
    picture?: Picture
  } | null
  orderInfo: TicketOrderInfo & { orderStatus: MyTicketPurchaseOrderStatus | null }
}

export interface EntranceCouponInfo {
  couponNo: string | null
  status?: string | null
  statusName?: string | null
  afterSalesId?: Id | null
}

export interface TicketPurchaseRecord {
  id: Id
  status: MyTicketPurchaseOrderStatus | null
  orderInfo: TicketOrderInfo & {
    id: Id
    paidTime?: string | null
    serviceApplyInfo?: { refundReason?: string | null }[] | null
  }
  ticketInfo?: {
    name?: string | null
    joinDateTime?: string | null
    salesUnitPrice?: TicketAmount
    pointUnitPrice?: TicketAmount
    purchasedQuantity?: number | null
    roundEndDate?: string | null
    roundEndTime?: string | null
    entranceCouponInfos?: EntranceCouponInfo[] | null
    couponCanUseQuantity?: number | null
  } | null
  mallActivityInfo?: { name?: string | null; picture?: Picture; address?: string | null } | null
  joinMemberInfo?: { name?: string | null; mobile?: string | null } | null
  auditInfo?: { auditMark?: string | null } | null
  changedTicket?: boolean | null
}

export interface MallActivityRefundRow {
  serviceApplyId: Id
  refundStatus: MallActivityRefundStatus | null
  afterSalesQuantity: number | null
  totalRefundAmount?: TicketAmount
  totalRefundPoints?: TicketAmount
  ticketPurchaseRecordActivityRoundBasicInfo?: {
    subsiteName?: string | null
    picture?: Picture
    mallActivityName?: string | null
    joinDateTime?: string | null
  } | null
}
