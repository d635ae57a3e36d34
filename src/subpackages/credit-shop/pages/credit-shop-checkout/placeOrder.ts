import { VirtualProductTypeEnum } from '@/common/enums/virtualProduct'
import { PaidProductType, PayResultStatus } from '@/features/payment/navigateParams'
import { paymentUtil } from '@/features/payment/paymentUtil'
import { describePointsPrice } from '@/features/points/describePointsPrice'
import { prepareResultPage } from '@/features/points/orders/payCreditOrder'
import { appRouter } from '@/platform/navigation/appRouter'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import type { ToPayParam } from '@/services/payment/payment'
import { postCreditVirtualProductOrders } from '@/services/points/creditShop'
import { getServerMessage } from '@/services/request/errorMessages'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import type { VirtualProductCheckout } from '@/store/records/creditShop'
import { describeSubsite } from '@/store/selectors'

async function pay(toPayParam?: ToPayParam | null) {
  try {
    await paymentUtil.initPaymemt(toPayParam)
    await paymentUtil.selectPaymentModeAndPay()
    return PayResultStatus.Paid
  } catch {
    // The order stands all the same, and the result offers to pay it.
    return PayResultStatus.Failed
  }
}

/** Orders, pays what is due in money, and puts the result in the checkout's place. */
export async function placeOrder(
  { product, point, totalAmount }: VirtualProductCheckout,
  saleRuleId: string,
) {
  const result = await showLoadingWhile({ title: '提交中', mask: true }, async () => {
    const { data: order } = await postCreditVirtualProductOrders({
      orderType: VirtualProductTypeEnum.CreditEshop,
      payableAmount: totalAmount,
      pointAmount: point,
      productId: product.id,
      quantity: product.quantity,
      saleRuleId,
      totalAmount,
      totalPoint: point,
    })
    const isMoneyDue = order.orderAmount > 0
    return prepareResultPage(isMoneyDue ? await pay(order.toPayParam) : PayResultStatus.Paid, {
      orderAmount: describePointsPrice(point, isMoneyDue ? totalAmount : 0),
      orderNumber: order.orderNumber,
      productType: PaidProductType.CreditShop,
      orderId: order.orderId,
    })
  })
  appRouter.redirectTo(result)
  Sensors.track(SensorsEvent.PointsPayClick, {
    user_orgname: describeSubsite().name,
    points_pay_type: '提交订单',
    points_pay_goods: product.name,
    points_pay_number: product.quantity,
    points_pay_points: point,
  })
}

export function tellOrderFailure(error: unknown) {
  if (getServerMessage(error)?.includes('商品没有了'))
    showToast({ title: '抱歉，您兑换的商品已被抢光啦，请更换商品吧！' })
  else requestErrorHandler(error, '接口错误')
}
