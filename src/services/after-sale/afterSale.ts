import {
  type AfterSaleOrderStatus,
  AfterSalesOrderStatus,
  type AfterSaleType,
  ServiceApplyStatus,
} from '@/common/enums/afterSale'
import type { ProductPricingType } from '@/common/enums/product'

import { type Answer, get, type Id, type PagedResult, type PageQuery, post, put } from '../client'

interface GoodsQuantity {
  orderItemId: Id
  productType: ProductPricingType
  quantity: number
  weight?: number
}

/** What an application would give back. */
export interface RefundPreview {
  refundAmount: number
  refundCouponAmount?: number
  refundPoint?: number
  refundPointAmount?: number
  refundGold?: number
  refundGoldAmount?: number
  refundTotalAmount: number
  refundBalanceCoupon?: { name: string; amount: number }
  recycleAmount?: number
  rewardRecycleDetails?: unknown[]
  payModeShowName?: string
  /** `processQuantity` of the `quantity` are already being returned. */
  goods: (GoodsQuantity & { processQuantity: number })[]
}

export interface GoodsApplication {
  orderId: Id
  type: AfterSaleType
  reasonId: Id
  orderItems: GoodsQuantity[]
  contactName: string
  /** Only when it differs from the one that `getAfterSalesInfo` gave. */
  contactPhone?: string
  memberRemark?: string
  pictures: Id[]
  /** How returned goods travel. */
  sendBackMode?: Id
}

export interface CouponApplication {
  orderId: Id
  reasonId: Id
  definitions: { quantity: number }[]
  memberRemark?: string
  memberPictures: Id[]
}

export interface TicketApplication {
  /** The order's. */
  id: Id
  afterSalesQuantity: number
  reasonId: Id
  memberRemark?: string
  memberRemarkPictureIds: Id[]
}

export interface AfterSaleQuery extends PageQuery {
  /** An order number, or a text. */
  keyword?: string
  queryStatus: AfterSaleOrderStatus
  startTime?: string
  endTime?: string
}

/** An application that concerns one line of an order. */
export interface LinkAfterSale {
  id: Id
  afterSaleNo: string
  statusName?: string | null
}

/** A line of an order, or one part of a set, as the after-sale service knows it. */
export interface AfterSalesOrderItem {
  orderItemId: Id
  linkAfterSales?: LinkAfterSale[] | null
}

export interface AfterSaleOrder {
  id: Id
  orderId: Id
  afterSaleNo: string
  type: AfterSaleType
  status: AfterSalesOrderStatus | ServiceApplyStatus
  items: (AfterSalesOrderItem & {
    productPic: string
    productName: string
    styleName?: string
    productType?: ProductPricingType | null
    combineItems?: AfterSalesOrderItem[] | null
  })[]
}

export interface GoodsAfterSale {
  serviceApplyVo: { id: Id }
  refundItemVo?: unknown
  payModeShowName?: string
  serviceApplyProcessVo?: unknown
  serviceApplyProductVoList?: unknown[]
  afterSalesConfigVo?: unknown
}

/** What the list says about an application, by its state. */
export const afterSalesOrderStatusInfo: { status: AfterSaleOrder['status']; title: string; text: string }[] =
  [
    { status: AfterSalesOrderStatus.Audit, title: '审核中', text: '您的申请已提交，请耐心等待审核' },
    { status: AfterSalesOrderStatus.AfterSaleCancel, title: '已取消', text: '本次申请已取消，可重新申请' },
    { status: ServiceApplyStatus.Finished, title: '已完成', text: '本次售后已处理完成' },
  ]

export const getAfterSaleBackModes = (orderId: Id): Answer<{ id: Id; name: string }[]> =>
  get('/NUBRA-ORDER/front/after_sales/send_back_modes', { orderId })

/** Whom the mall would call about the order. */
export const getAfterSalesInfo = (orderId: Id): Answer<{ contactName: string; contactPhone: string }> =>
  get('/NUBRA-ORDER/front/after_sales/contact', { orderId })

/** Ids and quantities are joined with ","; without quantities, all that is left is counted. */
export const getAfterSalesApplyRefundInfo = (query: {
  orderId: Id
  orderItemId: string
  quantity?: string
}): Answer<RefundPreview> => get('/NUBRA-ORDER/front/after_sales/refund_info', query)

export const postAfterSales = (application: GoodsApplication): Answer =>
  post('/NUBRA-ORDER/front/after_sales', application)

export const postCouponAfterSalesDetai = (application: CouponApplication): Answer<{ id: Id }> =>
  post('/COUPON/front/after_sales', application)

/** The answer is the new application's id. */
export const postMallActivityAfterSales = ({ id, ...application }: TicketApplication): Answer<Id> =>
  post('/COUPON/front/mall_activity_orders/{id}/after_sales', application, { id })

export const getMallActivityAfterSalesCheckInfo = (
  id: Id,
  quantity: number,
): Answer<{ totalRefundAmount: number; totalRefundPoints: number }> =>
  get('/COUPON/front/mall_activity_orders/{id}/after_sales/refund_info', { id, quantity })

export const getAfterSalesOrders = (query: AfterSaleQuery): Answer<PagedResult<AfterSaleOrder>> =>
  get('/NUBRA-ORDER/front/after_sales', query)

export const getAfterSalesDetail = (id: Id): Answer<GoodsAfterSale> =>
  get('/NUBRA-ORDER/front/after_sales/{id}', { id })

export const getVirtualAfterSalesDetail = (id: Id): Answer<{ serviceApplyRefunds?: unknown[] }> =>
  get('/COUPON/front/after_sales/{id}', { id })

export const getMallActivityAfterSalesDetail = (id: Id): Answer =>
  get('/COUPON/front/mall_activity_after_sales/{id}', { id })

/** Tells with which parcel the goods come back. */
export const putAfterSalesExpress = ({
  id,
  ...waybill
}: {
  id: Id
  receiveExpress: string
  receiveExpressNo: string
}): Answer => put('/NUBRA-ORDER/front/after_sales/{id}/express', waybill, { id })
