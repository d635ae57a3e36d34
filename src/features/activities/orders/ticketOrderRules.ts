import { MyTicketPurchaseOrderStatus as Status } from '@/common/enums/mallActivity'
import { dateFormat, mallMoment, mallNow } from '@/common/pure/dates'
import { calcRemainingTime } from '@/common/pure/durations'
import type {
  TicketOrderInfo,
  TicketPurchaseOrderRow,
  TicketPurchaseRecord,
} from '@/services/activities/ticketPurchaseRecords'

import { dateObj } from '../activityTexts'

export type OrderInfo = TicketPurchaseOrderRow['orderInfo']

export interface TicketOrderButton {
  label: string
  action: 'cancel' | 'pay' | 'applyForRefund' | 'checkIn' | 'remove'
  isPrimary?: boolean
}

export function listOrderButtons(order: OrderInfo, isInOrderDetail: boolean) {
  const isUnpaid = order.orderStatus === Status.WaitPay
  const buttons: [boolean | null | undefined, TicketOrderButton][] = [
    [isUnpaid, { label: '取消支付', action: 'cancel' }],
    [isUnpaid, { label: '去支付', action: 'pay', isPrimary: true }],
    [order.allowUserAfterSales, { label: '申请退款', action: 'applyForRefund' }],
    [order.allowDirectRefund, { label: '申请退款', action: 'cancel' }],
    [!isUnpaid && order.cancelable, { label: '取消活动', action: 'cancel' }],
    [
      order.orderStatus === Status.WaitJoin && !isInOrderDetail,
      { label: '签到', action: 'checkIn', isPrimary: true },
    ],
    [order.isDeletable && isInOrderDetail, { label: '删除订单', action: 'remove' }],
  ]
  return buttons.flatMap(([isOffered, button]) => (isOffered ? [button] : []))
}

/** In milliseconds since the epoch. */
export const payDeadlineOf = ({ orderExpireTime }: TicketOrderInfo) =>
  Number(orderExpireTime) ? mallMoment(Number(orderExpireTime) * 1000) : undefined

/** "1天02小时05分钟", "00小时45分钟" */
export function formatPayTimeLeft(milliseconds: number) {
  if (milliseconds <= 0) return ''
  const { day, hour, minute } = calcRemainingTime(milliseconds)
  return `${Number(day) ? `${day}天` : ''}${hour}小时${minute}分钟`
}

export const isRoundOver = ({ status, ticketInfo }: TicketPurchaseRecord) =>
  status === Status.WaitJoin &&
  !!ticketInfo?.roundEndDate &&
  mallNow() > dateObj(`${ticketInfo.roundEndDate} ${ticketInfo.roundEndTime ?? '23:59:59'}`)

/** The lines under the status of an order. */
export function listStatusTips({ status, orderInfo, auditInfo }: TicketPurchaseRecord) {
  const deadline = payDeadlineOf(orderInfo)
  const tips: Record<Status, (string | null | undefined)[]> = {
    [Status.WaitPay]: deadline ? [`将于${dateFormat('HH:MM:SS', deadline)}前支付，超时自动取消`] : [],
    [Status.WaitAudit]: ['正在审核中，请耐心等待~'],
    [Status.WaitJoin]: ['购买成功，尽快使用不要过期哦~'],
    [Status.Canceled]: ['活动已取消，期待再次购买～'],
    [Status.Consumed]: ['感谢信任，期待再次购买～'],
    [Status.AuditRejected]: [auditInfo?.auditMark],
    [Status.Closed]: orderInfo.serviceApplyInfo?.map(({ refundReason }) => refundReason) ?? [],
  }
  return ((status && tips[status]) ?? []).flatMap((tip) => tip || [])
}
