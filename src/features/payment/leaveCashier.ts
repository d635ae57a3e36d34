import { MiniprogramCodeStatisticsType } from '@/common/enums/message'
import { configuredPage } from '@/links/webPage'
import { appRouter } from '@/platform/navigation/appRouter'
import { backWithParams } from '@/platform/navigation/backParams'
import { closeCoveredPages, getCurrentPages, navigateBack } from '@/platform/navigation/router'
import { pageUrl } from '@/platform/navigation/url'
import { tryStatisticsMiniprogramCode } from '@/services/mall/codeStatistics'
import type { PaymentReceipt } from '@/store/records/payment'
import { getCheckoutPathByTenant, getPayModeRecipient } from '@/store/tenant'

import { PayResultStatus } from './navigateParams'
import { payResultPage } from './payResultPage'

type Query = Partial<Record<string, string>>

export type OfferedMode = NonNullable<PaymentReceipt['availablePaymentModes']>[number]

const orderPages = [
  'subpackages/my-orders/index',
  'subpackages/order-manage/index',
  'subpackages/order/pages/order-detail/index',
  'subpackages/my-virtual-orders/index',
]

const pageBelow = () => getCurrentPages().at(-2)

/** The page below wants to hear of the payment itself, and shows no result. */
const isAppPay = (query: Query) => query.isAppPay === 'true' && !!pageBelow()

/** Its order is paid or has lapsed: Back must not lead to a page that still asks for the money. */
function closeCheckout() {
  const below = pageBelow()
  if (below?.path === getCheckoutPathByTenant()) closeCoveredPages([below.key])
}

export function navigateToPayResultPage(query: Query, { orderInfos }: PaymentReceipt) {
  if (isAppPay(query)) return backWithParams({ data: { paySuccess: true } })
  const { orderId, orderType } = query
  void tryStatisticsMiniprogramCode({ type: MiniprogramCodeStatisticsType.Order, orderId, orderType })
  const orderIds = orderInfos?.map((order) => order.orderId).join(',') || query.orderIds
  closeCheckout()
  appRouter.redirectTo(payResultPage(PayResultStatus.Paid, { ...query, orderIds }))
}

export function backToOrders(query: Query = {}) {
  if (isAppPay(query) || orderPages.includes(pageBelow()?.route ?? '')) return void navigateBack()
  closeCheckout()
  appRouter.redirectTo({ url: pageUrl('/subpackages/my-orders/index', { type: 0 }) })
}

/** Shows where to send the money. The mall hears of it from its bank, and not from the app. */
export function openBankTransfer(receipt: PaymentReceipt, mode: OfferedMode, amount: number) {
  closeCheckout()
  const url = pageUrl('/subpackages/stored-value-card/pages/stored-value-card-corporate-assounts/index', {
    totalPayableAmount: amount,
    orderNo: receipt.masterOrderNo,
    ...getPayModeRecipient(mode.recipientAccountType ?? undefined, mode.recipientAccount ?? undefined),
  })
  appRouter.redirectTo({ ...configuredPage(url), record: receipt.remainingSeconds })
}
