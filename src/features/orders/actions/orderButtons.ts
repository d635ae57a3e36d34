import { OrderType } from '@/common/enums/order'
import { isRebuyableByTenant } from '@/store/tenant'

import { isSelfExtractingCodeShow } from '../orderRules'
import type { ActionOrder } from './actionOrder'

type ActionName =
  | 'onConfirmReceipt'
  | 'onCommit'
  | 'onRepurchase'
  | 'onCancel'
  | 'onApplyRefund'
  | 'onComment'
  | 'onSelfExtractingCodeShow'
  | 'onInvoiceApply'
  | 'onInvoiceDetail'
  | 'onAfterSales'
  | 'onOrderdelete'
  | 'onGroupBuyingShare'

export type OrderActions = Record<ActionName, (order: ActionOrder) => unknown>

const MOST_IN_THE_BAR = 4

/** The buttons of an order, the most important first. Of too many, the last go behind "更多". */
export function getOrderButtons(order: ActionOrder, isDetail = false) {
  const { voucher } = order
  const refund = order.orderType === OrderType.Normal ? 'onApplyRefund' : 'onCancel'
  const candidates: [isShown: boolean | null | undefined, label: string, action: ActionName][] = [
    [voucher.isReceiveable, '确认收货', 'onConfirmReceipt'],
    [voucher.isPayable, '去支付', 'onCommit'],
    [voucher.isRebuyable && isRebuyableByTenant(), '再次购买', 'onRepurchase'],
    [voucher.isCancelable, '取消订单', 'onCancel'],
    [voucher.isRefundableAfterReviewed, '申请退款', refund],
    [voucher.isCommentable, '立即评价', 'onComment'],
    [isSelfExtractingCodeShow(order.orderStatus, order.deliveryModeId), '自提码', 'onSelfExtractingCodeShow'],
    [voucher.isApplyInvoiceable, '申请发票', 'onInvoiceApply'],
    [voucher.isInvoiceDetailable, '查看发票', 'onInvoiceDetail'],
    [voucher.isServiceable, '申请售后', 'onAfterSales'],
    [isDetail && order.isDeletable, '删除订单', 'onOrderdelete'],
  ]
  const buttons = candidates
    .filter(([isShown]) => isShown)
    .map(([, label, action], index, shown) => ({
      label,
      action,
      isHighlighted: index === 0 && shown.length > 1,
    }))
  const cut = buttons.length > MOST_IN_THE_BAR ? MOST_IN_THE_BAR - 1 : MOST_IN_THE_BAR
  return { inBar: buttons.slice(0, cut), inBox: buttons.slice(cut) }
}
