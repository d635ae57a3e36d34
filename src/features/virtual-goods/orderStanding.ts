import { GroupBuyingStatus } from '@/common/enums/product'
import {
  VirtualOrderRefundStatusText,
  VirtualOrderStatus,
  VirtualOrderStatusText,
  VirtualProductTypeEnum,
} from '@/common/enums/virtualProduct'
import { toCamel } from '@/common/pure/texts'
import { useDeadline } from '@/components/hooks/useDeadline'
import { getGroupDeadline } from '@/features/orders/actions/actionOrder'
import type { VirtualOrderRecord } from '@/services/virtual-goods/virtualOrder'

/** An order with the moments, on this phone's clock, at which it changes by itself. */
export interface TimedOrder extends VirtualOrderRecord {
  payBy?: number
  groupEndsAt?: number
}

export function withDeadlines(order: VirtualOrderRecord, loadedAt = Date.now()): TimedOrder {
  const { expireTime, groupBuyingInfo: group } = order
  const secondsToPay = Number(expireTime)
  return {
    ...order,
    payBy: secondsToPay >= 1 ? loadedAt + secondsToPay * 1000 : undefined,
    groupEndsAt:
      group?.status === GroupBuyingStatus.InProgress ? getGroupDeadline(group, loadedAt) : undefined,
  }
}

/** Its group could not be read. Such an order must not pass for one that can be used. */
export const isGroupMissing = ({ orderType, orderStatus, groupBuyingInfo }: VirtualOrderRecord) =>
  orderType === VirtualProductTypeEnum.GroupBuyingCoupon &&
  orderStatus === VirtualOrderStatus.Payment &&
  !groupBuyingInfo

export interface OrderStanding {
  status?: VirtualOrderStatus | null
  isGroupInProgress: boolean
  label?: string
}

/** A step so long that nothing is drawn anew before the end. */
const DAY = 86_400_000

/** How an order stands now: an unpaid one closes, and a group ends, without an answer from the server. */
export function useOrderStanding(order: TimedOrder): OrderStanding {
  const { orderStatus, refundStatus, payBy, groupEndsAt } = order
  const isTimeUp = useDeadline(payBy, undefined, DAY) === 0 && payBy !== undefined
  const isGroupOpen = useDeadline(groupEndsAt, undefined, DAY) > 0
  if (isGroupMissing(order)) return { isGroupInProgress: false, label: '-' }
  const status =
    orderStatus === VirtualOrderStatus.Create && isTimeUp ? VirtualOrderStatus.Close : orderStatus
  const isGroupInProgress = status === VirtualOrderStatus.Payment && isGroupOpen
  const label = status
    ? VirtualOrderStatusText[toCamel(status)]
    : VirtualOrderRefundStatusText[toCamel(refundStatus)]
  return { status, isGroupInProgress, label: isGroupInProgress ? '待成团' : (label ?? '-') }
}
