import type { GroupBuyingProductType, GroupBuyingStatus } from '@/common/enums/product'
import type { VirtualProductCheckout } from '@/store/records/virtualCheckout'

import { type Answer, get, getList, type Id, type PagedResult, type PageQuery, post } from '../client'
import type { ProductGroupBuying } from '../goods/productDetail'
import type { ToPayParam } from '../payment/payment'

export interface GroupBuyingProduct {
  id: Id
  productId: Id
  name?: string | null
  picUrl?: string | null
  originPictureUrl?: string | null
  price?: number | null
  salesPrice?: number | null
  groupBuyingNum?: number | null
  couponType?: string | null
  goodsList?: { goodsId: Id; price?: number | null }[] | null
}

/** How the group of an order stands. */
export interface GroupBuyingInfo {
  id: Id
  status?: GroupBuyingStatus | null
  /** Both times are the server's. */
  endTime?: string | null
  currentTime?: string | null
  memberNumber: number
  groupProductId: Id
  goodsId: Id
  groupBuyingRule: { quantity: number; groupBuyingPic?: string | null }
  teamLeader?: { avatarUrl?: string | null } | null
  teamMembers?: { avatarUrl?: string | null }[] | null
}

/** A group that still wants members. */
export interface OpenGroup {
  groupBuyingId: Id
  goodsId?: Id | null
  teamLeaderName?: string | null
  teamLeaderAvatar?: string | null
  waitGroupBuyingNum?: number | null
  /** Milliseconds until it closes. */
  endMsec?: number | null
}

export interface GroupPurchase {
  goodsId: Id
  groupBuyingRuleId: Id
  /** Missing when the member opens a group of their own. */
  joinGroupId?: Id
  /** For coupons the id of the sale rule. */
  productId: Id
  quantity: number
}

export interface GroupBuyingOrder extends GroupPurchase {
  saleRuleId: Id
  payableAmount: number
  totalAmount: number
}

export interface CreatedGroupBuyingOrder {
  orderId: Id
  orderNumber: string | null
  orderAmount: number | null
  toPayParam?: ToPayParam | null
}

export const getGroupBuyingProducts = (
  query: PageQuery & { productType?: GroupBuyingProductType },
): Answer<PagedResult<GroupBuyingProduct>> => get('/GROUP-BUYING/public/group_buying_proucuts', query)

export const getGroupBuyingProucutsSubsites = (id: Id): Answer<{ id: Id }[]> =>
  getList('/GROUP-BUYING/public/group_buying_proucuts/{id}/subsites', { id })

/** Empty when the goods is not sold to groups. */
export const getGroupBuyingGoodsById = (goods: {
  productId: Id
  goodsId: Id
}): Answer<ProductGroupBuying | null> =>
  get('/GROUP-BUYING/front/group_buying_proucuts/goods/{productId}', goods, { usePublicWhenLogout: true })

/** The first of the open groups that still want members. */
export const getGroupBuyingNoProcess = (rule: {
  saleRuleId: Id
  groupBuyingRuleId: Id
}): Answer<PagedResult<OpenGroup>> =>
  get(
    '/GROUP-BUYING/front/group_buying_proucuts/un_process',
    { ...rule, page: 1, perPage: 10 },
    { usePublicWhenLogout: true },
  )

/** Nothing where the answer does not say how many members the group wants or has. */
export async function getGroupBuyingInfoByOrderId(orderId: Id): Answer<GroupBuyingInfo | null> {
  const response = await get('/GROUP-BUYING/front/group_buyings/orders/{orderId}/group_buying_info', {
    orderId,
  })
  const { groupBuyingRule, memberNumber } = response.data ?? {}
  const isCounted = groupBuyingRule?.quantity != null && memberNumber != null
  return { ...response, data: isCounted ? response.data : null }
}

export const postGroupBuyingCouponCheckout = (purchase: GroupPurchase): Answer<VirtualProductCheckout> =>
  post('/GROUP-BUYING/front/group_buyings/coupon/checkout', purchase)

export const postGroupBuyingOrders = (order: GroupBuyingOrder): Answer<CreatedGroupBuyingOrder> =>
  post('/GROUP-BUYING/front/group_buyings/orders', order, undefined, { ignoreNetworkError: true })
