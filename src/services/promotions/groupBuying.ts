import type { GroupBuyingProductType, GroupBuyingStatus } from '@/common/enums/product'
import type { VirtualProductCheckout } from '@/store/records/virtualCheckout'

import { type Answer, get, type Id, type PagedResult, type PageQuery, post } from '../client'
import type { ProductGroupBuying } from '../goods/productDetail'
import type { ToPayParam } from '../payment/payment'

export interface GroupBuyingProduct {
  id: Id
  productId: Id
  name: string
  picUrl?: string | null
  originPictureUrl?: string | null
  price: number
  salesPrice?: number | null
  groupBuyingNum: number
  couponType?: string | null
  goodsList?: { goodsId: Id; price: number }[] | null
}

/** How the group of an order stands. */
export interface GroupBuyingInfo {
  id: Id
  status: GroupBuyingStatus
  /** Both times are the server's. */
  endTime: string
  currentTime: string
  memberNumber: number
  groupProductId: Id
  goodsId: Id
  groupBuyingRule: { quantity: number; groupBuyingPic?: string }
  teamLeader?: { avatarUrl: string }
  teamMembers?: { avatarUrl: string }[]
}

/** A group that still wants members. */
export interface OpenGroup {
  groupBuyingId: Id
  goodsId?: Id | null
  teamLeaderName?: string | null
  teamLeaderAvatar?: string | null
  waitGroupBuyingNum: number
  /** Milliseconds until it closes. */
  endMsec: number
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
  orderNumber: string
  orderAmount: number
  toPayParam?: ToPayParam | null
}

export const getGroupBuyingProducts = (
  query: PageQuery & { productType?: GroupBuyingProductType },
): Answer<PagedResult<GroupBuyingProduct>> => get('/GROUP-BUYING/public/group_buying_proucuts', query)

export const getGroupBuyingProucutsSubsites = (id: Id): Answer<{ id: Id }[]> =>
  get('/GROUP-BUYING/public/group_buying_proucuts/{id}/subsites', { id })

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

export const getGroupBuyingInfoByOrderId = (orderId: Id): Answer<GroupBuyingInfo> =>
  get('/GROUP-BUYING/front/group_buyings/orders/{orderId}/group_buying_info', { orderId })

export const postGroupBuyingCouponCheckout = (purchase: GroupPurchase): Answer<VirtualProductCheckout> =>
  post('/GROUP-BUYING/front/group_buyings/coupon/checkout', purchase)

export const postGroupBuyingOrders = (order: GroupBuyingOrder): Answer<CreatedGroupBuyingOrder> =>
  post('/GROUP-BUYING/front/group_buyings/orders', order)
