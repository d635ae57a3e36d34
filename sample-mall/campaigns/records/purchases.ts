import type { Period } from '../../clock'
import { payableOf } from '../../orders/records/order'
import { ordersOf } from '../../orders/records/orders'

/** What a member has paid for during a campaign, the earliest first. */
export const purchasesOf = (memberId: number, { startsAt, endsAt }: Period) =>
  ordersOf(memberId)
    .flatMap((order) => {
      const { paidAt: at, status, number, subsiteId } = order
      const counts = at !== undefined && status !== 'cancelled' && startsAt <= at && at <= endsAt
      return counts ? { at, number, subsiteId, amount: payableOf(order) } : []
    })
    .sort((one, other) => one.at - other.at)
