import { OrderTypeEnum } from '@/common/enums/order'
import { payResultPage } from '@/features/payment/payResultPage'
import type { TicketAmount } from '@/services/activities/ticketPurchaseRecords'

import { readAmount } from './ticketPrices'

interface Bought {
  orderNumber: string | null
  orderAmount: TicketAmount
  point: TicketAmount
  activityName?: string
  quantity?: number
}

export const ticketResultPage = (isPaid: boolean, { orderNumber, orderAmount, point, ...bought }: Bought) =>
  payResultPage(isPaid, {
    orderType: OrderTypeEnum.MallActivity,
    orderNumber: orderNumber ?? '',
    orderAmount: readAmount(orderAmount),
    point: readAmount(point) || undefined,
    ...bought,
  })
