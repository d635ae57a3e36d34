import { askQuietly, type Id } from '../client'
import { captureException } from '../errorReporter'
import { getGroupBuyingInfoByOrderId, type GroupBuyingInfo } from './groupBuying'

/** Adds to an order how its group stands. One whose group cannot be loaded shows without it, and the page says so. */
export async function withGroupBuyingInfo<Order extends object>(
  order: Order,
  orderId: Id,
): Promise<Order & { groupBuyingInfo?: GroupBuyingInfo | null }> {
  try {
    const { data } = await askQuietly(() => getGroupBuyingInfoByOrderId(orderId))
    return { ...order, groupBuyingInfo: data }
  } catch (error) {
    captureException(error)
    return order
  }
}
