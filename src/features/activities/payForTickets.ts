import { ActivityOrderStatus, MyTicketPurchaseOrderStatus as Status } from '@/common/enums/mallActivity'
import { tryToPay } from '@/features/payment/tryToPay'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { getMyTicketPurchaseRecords, type TicketOrder } from '@/services/activities/mallActivity'
import { captureException } from '@/services/errorReporter'

const paidStates: unknown[] = [Status.WaitAudit, Status.WaitJoin, Status.Consumed]

/** A new order is known by its number alone, and stands among the latest. */
async function isPaidByNow(orderNumber: TicketOrder['orderNumber']) {
  const latest = { orderStatus: ActivityOrderStatus.All, page: 1, perPage: 10 } as const
  const { data } = await getMyTicketPurchaseRecords(latest, {
    ignoreNetworkError: true,
    ignoreServiceError: true,
  })
  const order = data.result.find((row) => orderNumber && row.orderInfo?.orderNo === orderNumber)
  return paidStates.includes(order?.orderInfo.orderStatus)
}

/** Pays as `tryToPay` does. An order that was paid on another phone cannot be paid here, which is no failure. */
export async function payForTickets({
  orderNumber,
  toPayParam,
}: Pick<TicketOrder, 'orderNumber' | 'toPayParam'>) {
  if (await tryToPay(toPayParam)) return true
  try {
    return await showLoadingWhile({ title: '加载中', mask: true }, () => isPaidByNow(orderNumber))
  } catch (error) {
    captureException(error)
    return false
  }
}
