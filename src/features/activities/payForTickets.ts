import { OrderTypeEnum } from '@/common/enums/order'
import { PayResultStatus } from '@/features/payment/navigateParams'
import { paymentUtil } from '@/features/payment/paymentUtil'
import { payResultPage } from '@/features/payment/payResultPage'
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

export const ticketResultPage = (isPaid: boolean, { orderAmount, point, ...bought }: Bought) =>
  payResultPage(isPaid ? PayResultStatus.Paid : PayResultStatus.Failed, {
    orderType: OrderTypeEnum.MallActivity,
    orderAmount: readAmount(orderAmount),
    point: readAmount(point) || undefined,
    ...bought,
  })
