import { InvoiceApplyParamsType, InvoiceConfigType } from '@/common/enums/invoice'
import { toDetailOf, toInvoiceForm } from '@/features/invoices/invoicePages'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { getOrderById } from '@/services/orders/order'

const open = (url: string) => appRouter.navigateTo({ url })

export const toOrderDetail = (query: {
  mergePaymentId?: Id | null
  orderId: Id
  isMergePaymentOrder?: boolean
}) => open(pageUrl('/subpackages/order-detail/index', query))

export const toLogisticsDetail = (query: { id: Id; deliveryModeId?: Id | null; allPackage?: boolean }) =>
  open(pageUrl('/subpackages/my-logistics-detail/index', query))

export const toAfterSaleDetail = (afterSaleId: Id) =>
  open(pageUrl('/subpackages/after-sale/pages/detail/index', { afterSaleId }))

export const toAfterSaleOrders = (orderNumber?: string | null) =>
  open(pageUrl('/subpackages/after-sale/pages/orders/index', { orderNumber: orderNumber ?? '' }))

export const toOrderRefund = (orderId: Id) =>
  open(pageUrl('/subpackages/after-sale/pages/order-refund/index', { orderId }))

export const toReviewForm = (id: Id, referer?: string) =>
  open(pageUrl('/subpackages/product-comment/pages/publish/index', { id, ...(referer && { referer }) }))

export const toInvoiceApply = (orderId: Id, merchantId?: Id | null) =>
  toInvoiceForm({
    type: InvoiceApplyParamsType.Apply,
    orderId,
    configType: InvoiceConfigType.Goods,
    merchantId,
  })

export const toInvoiceDetail = (orderId: Id, invoiceId?: Id | null) =>
  toDetailOf({ id: invoiceId ?? '', orderId, configType: InvoiceConfigType.Goods })

/**
 * Gives the way to the trade result. Whether a received order can be reviewed is known only now; one that cannot be
 * fetched counts as not.
 */
export async function prepareTradeResult(orderId: Id) {
  const order = await getOrderById(orderId).then(
    ({ data }) => data,
    (error) => {
      captureException(error)
      return { isCommentable: false }
    },
  )
  return (
    order &&
    (() => open(pageUrl('/subpackages/trade-result/index', { orderId, hideComment: !order.isCommentable })))
  )
}
