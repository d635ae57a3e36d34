import { DeliveryModeIdType, OrderStatus, OrderStatusText, OrderType } from '@/common/enums/order'
import { GroupBuyingStatus, ProductPricingType } from '@/common/enums/product'
import type { Id } from '@/services/client'
import type { GroupBuyingInfo } from '@/services/promotions/groupBuying'

export const storedValueCardOrderTypes: (OrderType | undefined)[] = [
  OrderType.EStoredValueCard,
  OrderType.PStoredValueCard,
  OrderType.ERechargeStoredValueCard,
]

/** Such goods come from the points shop. */
export const isPointsProduct = ({ type }: { type?: ProductPricingType | null }) =>
  type === ProductPricingType.Points || type === ProductPricingType.Gift

export const isPickUpBySelf = (deliveryModeId?: Id | null) =>
  [DeliveryModeIdType.SelfMention, DeliveryModeIdType.StorePickUp].includes(Number(deliveryModeId))

export const isIntraCity = (deliveryModeId?: Id | null) =>
  Number(deliveryModeId) === DeliveryModeIdType.CitywideDelivery

const isUnderWay = (status?: OrderStatus | null) =>
  status === OrderStatus.Paid || status === OrderStatus.Reviewed

/** In a status that the app does not know, the goods may still be waiting in the shop. */
export const isSelfExtractingCodeShow = (orderStatus?: OrderStatus | null, deliveryModeId?: Id | null) =>
  isPickUpBySelf(deliveryModeId) && (isUnderWay(orderStatus) || !OrderStatus[orderStatus ?? 0])

interface Standing {
  orderType?: OrderType | null
  orderStatus?: OrderStatus | null
  groupBuyingInfo?: Pick<GroupBuyingInfo, 'status'> | null
}

/** A cancelled order does not wait for its group, even while the group is open. */
export const isWaitingForGroup = ({ orderStatus, groupBuyingInfo }: Standing) =>
  groupBuyingInfo?.status === GroupBuyingStatus.InProgress && isUnderWay(orderStatus)

/** Its group could not be read, and may still want members. Such an order must not pass for one that is being sent. */
export const isGroupMissing = ({ orderType, orderStatus, groupBuyingInfo }: Standing) =>
  orderType === OrderType.GroupBuying && !groupBuyingInfo && isUnderWay(orderStatus)

export function getOrderStatusText(order: Standing) {
  if (isWaitingForGroup(order)) return '待成团'
  if (isGroupMissing(order)) return '-'
  return OrderStatusText[order.orderStatus ? OrderStatus[order.orderStatus] : ''] ?? '-'
}
