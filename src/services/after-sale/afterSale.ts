import {
  type AfterSaleOrderStatus,
  AfterSalesOrderStatus,
  type AfterSaleType,
  ServiceApplyStatus,
} from '@/common/enums/afterSale'
import type { ProductPricingType } from '@/common/enums/product'
import type { ExpressCompany, TicketRefundAmounts } from '@/store/records/afterSale'

import {
  type Answer,
  get,
  getList,
  getRecord,
  type Id,
  type PagedResult,
  type PageQuery,
  post,
  put,
} from '../client'
import type {
  AfterSaleOrder,
  AfterSaleRefundInfo,
  CouponDefinition,
  GoodsAfterSaleRecord,
  MallActivityAfterSaleRecord,
  VirtualAfterSaleRecord,
} from './afterSaleRecords'

export interface AfterSaleApplication {
  orderId: Id
  type: AfterSaleType
  reasonId: Id
  orderItems: {
    orderItemId: Id
    productType?: ProductPricingType | null
    weight?: number | null
    quantity: number
  }[]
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
  definitions: CouponDefinition[]
  memberRemark?: string
  memberPictures: { id: Id; url: string }[]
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

/** What the list says about an application, by its state. */
export const afterSalesOrderStatusInfo: { status: AfterSaleOrder['status']; title: string; text: string }[] =
  [
    { status: AfterSalesOrderStatus.Audit, title: '审核中', text: '您的申请已提交，请耐心等待审核' },
    { status: AfterSalesOrderStatus.SendBack, title: '商品寄回', text: '商家已同意退货，请退回商品' },
    { status: AfterSalesOrderStatus.Refunding, title: '退款中', text: '款项将按原支付方式返还' },
    { status: AfterSalesOrderStatus.AfterSaleCancel, title: '已取消', text: '本次申请已取消，可重新申请' },
    { status: ServiceApplyStatus.Finished, title: '已完成', text: '本次售后已处理完成' },
  ]

export const getAfterSaleBackModes = (orderId: Id): Answer<{ id: Id; name: string }[]> =>
  getList('/NUBRA-ORDER/front/after_sales/send_back_modes', { orderId })

/** Whom the mall would call about the order. */
export const getAfterSalesInfo = (
  orderId: Id,
): Answer<{ contactName?: string | null; contactPhone?: string | null }> =>
  get('/NUBRA-ORDER/front/after_sales/contact', { orderId })

/** Ids and quantities are joined with ","; without quantities, all that is left is counted. */
export const getAfterSalesApplyRefundInfo = (query: {
  orderId: Id
  orderItemId: string
  quantity?: string
}): Answer<AfterSaleRefundInfo> => getRecord('/NUBRA-ORDER/front/after_sales/refund_info', query)

export const postAfterSales = (application: AfterSaleApplication): Answer =>
  post('/NUBRA-ORDER/front/after_sales', application, undefined, { ignoreNetworkError: true })

export const postCouponAfterSalesDetai = (application: CouponApplication): Answer<{ id: Id } | null> =>
  post('/COUPON/front/after_sales', application, undefined, { ignoreNetworkError: true })

/** The answer is the new application's id. */
export const postMallActivityAfterSales = ({ id, ...application }: TicketApplication): Answer<Id | null> =>
  post(
    '/COUPON/front/mall_activity_orders/{id}/after_sales',
    application,
    { id },
    { ignoreNetworkError: true },
  )

export const getMallActivityAfterSalesCheckInfo = (id: Id, quantity: number): Answer<TicketRefundAmounts> =>
  getRecord('/COUPON/front/mall_activity_orders/{id}/after_sales/refund_info', { id, quantity })

export const getAfterSalesOrders = (query: AfterSaleQuery): Answer<PagedResult<AfterSaleOrder>> =>
  get('/NUBRA-ORDER/front/after_sales', query)

export const getAfterSalesDetail = (id: Id): Answer<GoodsAfterSaleRecord> =>
  getRecord('/NUBRA-ORDER/front/after_sales/{id}', { id })

export const getVirtualAfterSalesDetail = (id: Id): Answer<VirtualAfterSaleRecord> =>
  getRecord('/COUPON/front/after_sales/{id}', { id })

export const getMallActivityAfterSalesDetail = (id: Id): Answer<MallActivityAfterSaleRecord> =>
  getRecord('/COUPON/front/mall_activity_after_sales/{id}', { id })

export const getExpressCompanies = (): Answer<ExpressCompany[]> =>
  getList('/NUBRA-ORDER/front/express_companies')

/** Tells with which parcel the goods come back. */
export const putAfterSalesExpress = ({
  id,
  ...waybill
}: {
  id: Id
  receiveExpress: string
  receiveExpressNo: string
}): Answer => put('/NUBRA-ORDER/front/after_sales/{id}/express', waybill, { id })
