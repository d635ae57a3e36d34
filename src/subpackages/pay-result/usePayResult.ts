import { useState } from 'react'

import { MiniprogramCodeStatisticsType } from '@/common/enums/message'
import { OrderTypeEnum } from '@/common/enums/order'
import { useAction } from '@/components/hooks/useAction'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoad } from '@/components/hooks/useLoad'
import { trackPayResult } from '@/features/orders/actions/trackOrders'
import { PayResultStatus } from '@/features/payment/navigateParams'
import { getPaymentFailureMessage } from '@/features/payment/paymentFailure'
import { paymentUtil } from '@/features/payment/paymentUtil'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { getLuckyRedPackageActivities } from '@/services/games/luckyRedPackage'
import { tryStatisticsMiniprogramCode } from '@/services/mall/codeStatistics'
import { getPayAwardMarketByOrderId } from '@/services/payment/payment'
import { isAlreadyTold } from '@/session/requestErrorHandler'

import { loadOrder, readPaidOrder } from './paidOrder'

/** The order, what its payment has earned, and the way to pay it after a failure. */
export function usePayResult() {
  const query = usePageQuery()
  const paid = readPaidOrder(query)
  const { orderId, orderIds, orderType } = paid
  const wasPaid = Number(query.status || PayResultStatus.Paid) === PayResultStatus.Paid
  const [isPaidHere, setPaidHere] = useState(false)
  const loads = useIsLoggedIn() && !paid.isMallActivity
  const isGroupBuying = orderType === OrderTypeEnum.GroupBuying

  const order = useLoad(loads && !!orderId && (() => loadOrder(paid)))
  // An order's page that was opened without a merged payment hands over no number.
  const orderNumber = paid.orderNumber || (order.data?.goods?.orderNumber ?? '')
  const payWithGifts = useLoad(
    loads &&
      wasPaid &&
      !paid.isVirtual &&
      !!orderIds &&
      (async () => (await getPayAwardMarketByOrderId(orderIds, 'NORMAL_ORDER')).data),
  )
  const luckyRedPackage = useLoad(
    loads &&
      !!orderNumber &&
      (isPaidHere || (wasPaid && !isGroupBuying)) &&
      (async () => (await getLuckyRedPackageActivities({ orderNo: orderNumber })).data),
  )

  const groupBuyingInfo = (order.data?.goods ?? order.data?.virtual)?.groupBuyingInfo

  const continuePay = useAction(async () => {
    let loaded = order.data
    const track = (isSuccess: boolean) =>
      loaded?.goods && trackPayResult({ ...loaded.goods, products: loaded.goods.products ?? [] }, isSuccess)
    try {
      await showLoadingWhile({ title: '支付中' }, async () => {
        const held = (loaded ??= await loadOrder(paid))
        if (!order.data) void order.change(async () => held)
        await paymentUtil.initPaymemt((held.goods ?? held.virtual)?.toPayParam)
        await paymentUtil.selectPaymentModeAndPay()
      })
    } catch (error) {
      if (!isAlreadyTold(error))
        showToast({ title: getPaymentFailureMessage(error, '支付失败') || '支付失败' })
      return track(false)
    }
    void tryStatisticsMiniprogramCode({ type: MiniprogramCodeStatisticsType.Order, orderId, orderType })
    track(true)
    setPaidHere(true)
    // Only the payment has put the member into the group.
    if (isGroupBuying || groupBuyingInfo) void order.reload()
  })

  return {
    paid: { ...paid, orderNumber },
    isPaid: wasPaid || isPaidHere,
    order: order.data,
    groupBuyingInfo,
    payWithGifts: payWithGifts.data ?? [],
    luckyRedPackage: luckyRedPackage.data,
    continuePay,
  }
}

export type PayResultState = ReturnType<typeof usePayResult>
