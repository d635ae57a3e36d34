import { useEffect, useRef } from 'react'

import { OrderStatus } from '@/common/enums/order'
import { sleep } from '@/common/pure/promises'
import { useAction } from '@/components/hooks/useAction'
import { useThrottled } from '@/components/hooks/useThrottled'
import { showPaymentFailure } from '@/features/payment/paymentFailure'
import { useIsPageShown } from '@/platform/navigation/PageHost'
import { showDialog } from '@/platform/overlays/dialog'
import { showToast } from '@/platform/overlays/toast'
import { useLatest } from '@/platform/useLatest'
import type { Id } from '@/services/client'
import { deleteOrder, putOrdersReceive } from '@/services/orders/order'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import {
  goToTradeResult,
  toAfterSaleOrders,
  toInvoiceApply,
  toInvoiceDetail,
  toOrderRefund,
  toReviewForm,
} from '../orderPages'
import type { ActionOrder } from './actionOrder'
import type { ListClick, ActionStyle } from './actionStyles'
import { cancelOrder } from './cancelOrder'
import { onGroupBuyingShare } from './groupShare'
import type { OrderActions } from './orderButtons'
import { payOrder } from './payOrder'
import { rebuyOrder } from './rebuyOrder'
import { trackListClick, trackOrderCancel } from './trackOrders'
import { OTHER_REASON, useOrderPopups } from './useOrderPopups'

const deleteQuestion = {
  content: '确认删除订单，删除订单后将无法恢复，无法处理您的售后问题，请慎重考虑',
  confirmText: '删除',
  confirmColor: '#F04134',
}

interface Host {
  actionStyle: ActionStyle
  /** The status tab on which the orders stand. */
  tabTitle?: string
  /** After the actionStyle's pause, unless the host has gone meanwhile. */
  onCancelled: () => unknown
  onReceived?: () => unknown
  onDeleted: (order: ActionOrder) => unknown
}

/** All that a member does with goods orders, each one at a time. The host draws the `popups`. */
export function useOrderActions({ actionStyle, tabTitle, onCancelled, onReceived, onDeleted }: Host) {
  const isHere = useRef(true)
  useEffect(() => {
    isHere.current = true
    return () => {
      isHere.current = false
    }
  }, [])

  const isShown = useIsPageShown()
  const isWanted = useLatest(() => isHere.current && isShown)

  function trackClick(click: ListClick) {
    if (actionStyle.trackedClicks.includes(click)) trackListClick(click, tabTitle)
  }

  const cancel = useAction(async (order: ActionOrder, reasonId: Id) => {
    const isCancelled = await cancelOrder(order, reasonId, actionStyle)
    trackClick(order.voucher.isRefundableAfterReviewed ? '申请退款' : '取消订单')
    if (!isCancelled) return
    await sleep(actionStyle.pauseAfterCancel)
    if (isHere.current) await onCancelled()
  })

  const { offerReasons, showCode, popups } = useOrderPopups<ActionOrder>({
    isRefund: ({ orderStatus }) => orderStatus === OrderStatus.Reviewed,
    onCancel: cancel.run,
  })

  const askForReason = useAction(async (order: ActionOrder) => {
    if (cancel.running) return
    if (!(await offerReasons(order, { mask: actionStyle.masksLoads }))) void cancel.run(order, OTHER_REASON)
    trackOrderCancel(order)
  })

  const pay = useAction(async (order: ActionOrder) => {
    if (!cancel.running && (await payOrder(order, actionStyle, isWanted))) trackClick('去支付')
  }, showPaymentFailure)

  const rebuy = useAction((order: ActionOrder) =>
    rebuyOrder(order, actionStyle, () => trackClick('再次购买')),
  )

  const receive = useAction(async ({ id }: ActionOrder) => {
    const { confirm } = await showDialog({ content: '确认收货?' })
    trackClick('确认收货')
    if (!confirm) return
    await putOrdersReceive(id)
    showToast({ title: '确认收货成功' })
    void onReceived?.()
    await goToTradeResult(id)
  })

  const remove = useAction(
    async (order: ActionOrder) => {
      if (!(await showDialog(deleteQuestion)).confirm) return
      await deleteOrder(Number(order.id))
      await onDeleted(order)
    },
    (error) => requestErrorHandler(error, '服务端异常'),
  )

  const actions: OrderActions = {
    onCommit: pay.run,
    onCancel: askForReason.run,
    onRepurchase: rebuy.run,
    onConfirmReceipt: receive.run,
    onOrderdelete: remove.run,
    onComment: useThrottled(({ id }: ActionOrder) => toReviewForm(id), 2000),
    onSelfExtractingCodeShow: showCode,
    onInvoiceApply: ({ id, merchantId }) => toInvoiceApply(id, merchantId),
    onInvoiceDetail: ({ id, invoiceId }) => toInvoiceDetail(id, invoiceId),
    onAfterSales: ({ orderNumber }) => toAfterSaleOrders(orderNumber),
    onApplyRefund(order) {
      trackOrderCancel(order)
      toOrderRefund(order.id)
    },
    onGroupBuyingShare(order) {
      onGroupBuyingShare(order)
      trackClick('邀请好友')
    },
  }

  return { actions, popups }
}
