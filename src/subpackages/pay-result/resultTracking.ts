import Big from 'big.js'

import { OrderTypeEnum } from '@/common/enums/order'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { track } from '@/session/tracking/tracker'
import { EC_INHOUSE_ORDER_PAY } from '@/session/tracking/trackerEvents'
import { describeSubsite } from '@/store/selectors'

import type { GoodsOrder, PaidOrder } from './paidOrder'

/** Only activities and the points shop want to know which button was tapped. */
export function trackButton(paid: PaidOrder, text: string) {
  if (paid.isMallActivity)
    Sensors.track(SensorsEvent.ActivitiesAppliedResult, {
      activities_order_no: paid.orderNumber,
      activities_name: paid.activityName,
      activities_applied_num: paid.quantity,
      activities_applied_amount: paid.orderAmount,
      activities_func_type: text,
    })
  else if (paid.isPointsShop)
    Sensors.track(SensorsEvent.PointsOrderClick, {
      user_orgname: describeSubsite().name,
      points_order_type: text,
      points_order_orderno: paid.orderNumber,
    })
}

function getPayResultTrackData(order: GoodsOrder) {
  const products = order.products ?? []
  const total = (priceOf: (product: (typeof products)[number]) => number | string | null | undefined) =>
    products
      .reduce((sum, product) => sum.plus(new Big(priceOf(product) || 0).times(product.quantity)), new Big(0))
      .toNumber()
  return {
    orderNo: order.orderNumber,
    activityId: order.activityId,
    goodsList: products.map(({ quantity, goodsId, name }) => ({
      qty: quantity,
      skuId: goodsId,
      skuName: name,
    })),
    standardAmount: total((product) => product.salesPrice?.value),
    inhouseAmount: total((product) => product.price),
    freightAmount: Number(order.freightFee ?? 0),
    payableAmount: Number(order.payableAmount ?? 0),
    paymentModeCode: order.payType,
  }
}

/** How a continued payment of an internal purchase has ended. */
export function trackPayResult(paid: PaidOrder, order: GoodsOrder | undefined, isSuccess: boolean) {
  if (paid.orderType !== OrderTypeEnum.InternalPurchase || !order) return
  track({
    name: EC_INHOUSE_ORDER_PAY,
    trigger: 'onInternalCommit',
    data: { ...getPayResultTrackData(order), isSuccess },
  })
}
