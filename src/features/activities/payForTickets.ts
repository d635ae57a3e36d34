import { OrderTypeEnum } from '@/common/enums/order'
import { paymentUtil } from '@/features/payment/paymentUtil'
import { pageUrl } from '@/platform/navigation/url'
import { showLoadingWhile } from '@/platform/overlays/loading'
import type { TicketAmount } from '@/services/activities/ticketPurchaseRecords'
import type { ToPayParam } from '@/services/payment/payment'

import { readAmount } from './ticketPrices'

/** Tells whether the member has paid. The indicator goes before the modes show, since it would lie over them. */
export async function payForTickets(toPayParam: ToPayParam | null | undefined) {
  try {
    await showLoadingWhile({ title: '加载中', mask: true }, () => paymentUtil.initPaymemt(toPayParam))
    await paymentUtil.selectPaymentModeAndPay()
    return true
  } catch {
    return false
  }
}

interface Bought {
  orderNumber: string
  orderAmount: TicketAmount
  point: TicketAmount
  activityName?: string
  quantity?: number
}

export const ticketResultUrl = (isPaid: boolean, { orderAmount, point, ...bought }: Bought) =>
  pageUrl('/subpackages/pay-result/index', {
    orderType: OrderTypeEnum.MallActivity,
    status: isPaid ? 1 : 2,
    orderAmount: readAmount(orderAmount),
    point: readAmount(point) || undefined,
    ...bought,
  })
