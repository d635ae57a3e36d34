import type { CouponType } from '@/common/enums/coupon'
import { VirtualProductTypeEnum } from '@/common/enums/virtualProduct'

import { type Answer, del, get, type Id, type PagedResult, type ServiceResponse } from '../client'
import type { ToPayParam } from '../payment/payment'
import { getGroupBuyingInfoByOrderId, type GroupBuyingInfo } from '../promotions/groupBuying'

/** An order of something that nobody ships: coupons, packages of them, tickets. */
export interface VirtualOrder {
  orderId: number
  orderType: VirtualProductTypeEnum
  toPayParam?: ToPayParam | null
  orderProduct?: { picUrl?: string | null } | null
  items?: { coupons?: { couponRule?: { couponType?: CouponType | null } | null }[] | null }[] | null
  /** How far the group is; only orders of group-buying coupons have one. */
  groupBuyingInfo?: GroupBuyingInfo
}

async function withGroupBuyingInfo(order: VirtualOrder, orderId: Id): Promise<VirtualOrder> {
  if (order.orderType !== VirtualProductTypeEnum.GroupBuyingCoupon) return order
  const { data } = await getGroupBuyingInfoByOrderId(orderId)
  return { ...order, groupBuyingInfo: data }
}

export async function getCouponOrders(orderId: Id): Answer<VirtualOrder> {
  const response = await get('/COUPON/front/orders/{orderId}', { orderId })
  return { ...response, data: await withGroupBuyingInfo(response.data, orderId) }
}

export async function getCouponOrdersMine(
  status: string | undefined,
  type: VirtualProductTypeEnum,
  page = 1,
  perPage = 12,
): Answer<PagedResult<VirtualOrder>> {
  const response: ServiceResponse<PagedResult<VirtualOrder>> = await get('/COUPON/front/orders/mine', {
    status,
    type,
    page,
    perPage,
  })
  const result = await Promise.all(
    response.data.result.map((order) => withGroupBuyingInfo(order, order.orderId)),
  )
  return { ...response, data: { ...response.data, result } }
}

export const deleteCouponOrdersById = ({ id }: { id: Id }): Answer => del('/COUPON/front/orders/{id}', { id })
