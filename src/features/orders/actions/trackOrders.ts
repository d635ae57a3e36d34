import Big from 'big.js'

import { OrderType } from '@/common/enums/order'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { track } from '@/session/tracking/tracker'
import { EC_INHOUSE_ORDER_PAY } from '@/session/tracking/trackerEvents'

import type { ActionOrder } from './actionOrder'
import type { ListClick } from './actionStyles'

const orderTypeLabels: Partial<Record<string, string>> = {
  ordinary: '普通订单',
  presale: '预售订单',
  groupBuying: '拼团',
  reserve: '预约抢购订单',
  blindBox: '盲盒订单',
  InternalPurchase: '企业内购',
}

export const trackOrderCancel = ({ orderNumber, orderType }: ActionOrder) =>
  Sensors.track(SensorsEvent.OrderCancel, {
    orderId: orderNumber,
    orderType: orderTypeLabels[orderType ?? ''],
  })

export const trackListClick = (orderlistFuncType: ListClick, tabTitle?: string) =>
  Sensors.track(SensorsEvent.GoodsOrderlistFunc, {
    userOrgname: Sensors.subsite.name ?? '',
    orderlistPageType: '我的订单',
    orderlistFuncLable: tabTitle,
    orderlistFuncType,
  })

type PaidOrder = Pick<
  ActionOrder,
  'orderType' | 'orderNumber' | 'activityId' | 'products' | 'freightFee' | 'payableAmount' | 'payType'
>

/** Only the payments of internal purchases are tracked. */
export function trackPayResult(order: PaidOrder, isSuccess: boolean) {
  if (order.orderType !== OrderType.InternalPurchase) return
  const { products } = order
  const sumOf = (priceOf: (product: ActionOrder['products'][number]) => number | string | null | undefined) =>
    products
      .reduce((sum, each) => sum.plus(Big(priceOf(each) || 0).times(each.quantity ?? 0)), Big(0))
      .toNumber()
  const data = {
    orderNo: order.orderNumber,
    activityId: order.activityId,
    goodsList: products.map(({ quantity, goodsId, name }) => ({
      qty: quantity,
      skuId: goodsId,
      skuName: name,
    })),
    standardAmount: sumOf(({ salesPrice }) => salesPrice?.value),
    inhouseAmount: sumOf(({ price }) => price),
    freightAmount: Number(order.freightFee ?? 0),
    payableAmount: Number(order.payableAmount),
    paymentModeCode: order.payType,
    isSuccess,
  }
  track({ name: EC_INHOUSE_ORDER_PAY, trigger: 'onInternalCommit', data })
}
