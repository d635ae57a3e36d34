import type { DepositOrdersStatus, DepositOrdersStatusTab } from '@/common/enums/order'

import { type Answer, get, getList, getRecord, type Id, type PagedResult, type PageQuery } from '../client'

/** A shopping guide has opened it and the member has paid it online. The deposit is then used in the store. */
export interface DepositOrder {
  id: Id
  status: DepositOrdersStatus | null
  subsite?: { name: string | null } | null
  merchant?: { name: string | null } | null
  items?:
    | { name: string | null; price: number | string | null; picture?: { url?: string | null } | null }[]
    | null
  orderNo?: string | null
  orderAmount?: number | string | null
  orderCreateTime?: string | null
  paymentRecords?: { paidTime?: string | null; paymentModeType?: string | null }[] | null
  guideInfo?: { name: string | null } | null
}

/** A sale in the store on which the deposit was used. */
export interface DepositOrderPosReceipt {
  /** The id of its electronic bill. */
  posReceiptId?: Id | null
  posReceiptNo: string | null
  orderAmount: number | string | null
  createTime: string | null
}

export interface OrderShoppingGuide {
  name: string | null
  wechatWorkQrcode?: string | null
}

export const getMineDepositOrders = (
  query: PageQuery & { status?: DepositOrdersStatusTab },
): Answer<PagedResult<DepositOrder>> => get('/NUBRA-ORDER/front/deposit_orders/mine', query)

export const getDepositOrderInfo = (id: Id): Answer<DepositOrder> =>
  getRecord('/NUBRA-ORDER/front/deposit_orders/{id}', { id })

export const getDepositOrderPosReceipts = (id: Id): Answer<DepositOrderPosReceipt[]> =>
  getList('/NUBRA-ORDER/front/deposit_orders/{id}/pos_receipts', { id })

export const getShoppingListGuideByOrderId = (
  orderId: Id,
  orderType: string,
): Answer<OrderShoppingGuide | null> =>
  get('/NUBRA-ORDER/front/shopping_list_union_order_records/guide/by_order_id', { orderId, orderType })
