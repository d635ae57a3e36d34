import {
  CreditEshopOrderStatus as Status,
  CreditEshopOrderStatusText,
  CreditEshopOrderType,
} from '@/common/enums/creditShop'
import { toCamel } from '@/common/pure/texts'
import type { CreditShopOrderRecord, CreditShopOrderSummary } from '@/services/points/creditShopOrder'

export interface ListedCreditOrder extends CreditShopOrderRecord {
  /** When an unpaid order lapses. */
  deadline?: number
}

/** The seconds left count from the answer, not from when a row is drawn. */
export function withDeadline(order: CreditShopOrderRecord): ListedCreditOrder {
  const seconds = order.orderStatus === Status.Created ? Number(order.expireTime) : 0
  return seconds >= 1 ? { ...order, deadline: Date.now() + seconds * 1000 } : order
}

export const isGoodsOrder = ({ orderType }: CreditShopOrderSummary) =>
  orderType === CreditEshopOrderType.PointOrder

export const getStatusLabel = (order: CreditShopOrderRecord, status = order.orderStatus) =>
  isGoodsOrder(order) && status === Status.Payment ? '待发货' : CreditEshopOrderStatusText[toCamel(status)]

export type CreditOrderActions = Record<
  'onConfirmReceipt' | 'onPay' | 'onBuyAgain' | 'onCancel' | 'onSelfExtractingCodeShow',
  (order: CreditShopOrderRecord) => unknown
>

const buttons: {
  label: string
  action: keyof CreditOrderActions
  shows: (order: CreditShopOrderRecord) => unknown
}[] = [
  { label: '确认收货', action: 'onConfirmReceipt', shows: (order) => order.receiveable },
  { label: '去支付', action: 'onPay', shows: (order) => order.orderStatus === Status.Created },
  { label: '再次兑换', action: 'onBuyAgain', shows: (order) => order.reBuyable },
  { label: '取消订单', action: 'onCancel', shows: (order) => order.cancelable },
  { label: '申请退款', action: 'onCancel', shows: (order) => order.canRefund },
  {
    label: '自提码',
    action: 'onSelfExtractingCodeShow',
    shows: (order) => order.selfExtractingCode && order.orderStatus === Status.Stockout,
  },
]

/** The most important first. */
export const getButtons = (order: CreditShopOrderRecord) => buttons.filter(({ shows }) => shows(order))
