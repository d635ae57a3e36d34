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

export const isSelfExtractingCodeShow = (orderStatus?: OrderStatus | null, deliveryModeId?: Id | null) =>
  isUnderWay(orderStatus) && isPickUpBySelf(deliveryModeId)

interface Standing {
  orderStatus?: OrderStatus | null
  groupBuyingInfo?: Pick<GroupBuyingInfo, 'status'> | null
}

/** A cancelled order does not wait for its group, even while the group is open. */
export const isWaitingForGroup = ({ orderStatus, groupBuyingInfo }: Standing) =>
  groupBuyingInfo?.status === GroupBuyingStatus.InProgress && isUnderWay(orderStatus)

export const getOrderStatusText = (order: Standing) =>
  isWaitingForGroup(order)
    ? '待成团'
    : (OrderStatusText[order.orderStatus ? OrderStatus[order.orderStatus] : ''] ?? '')
