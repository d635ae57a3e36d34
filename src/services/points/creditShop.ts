import type {
  CreditEshopProductType,
  CreditProductExecuteStatusEnum,
  DefinitionTypeEnum,
  RuleTypeEnum,
} from '@/common/enums/creditShop'
import type { InventoryShowType } from '@/common/enums/product'
import type { RefundType, VirtualProductTypeEnum } from '@/common/enums/virtualProduct'

import { type Answer, get, type Id, type PagedResult, type PageQuery } from '../client'
import { postVirtualProductCheckouts } from '../goods/product'
import { postVirtualProductOrders } from '../orders/order'

/** The order of the points shop's list, as its tabs choose it. */
export enum OrderEnum {
  Descend = 'DESCEND',
  Ascend = 'ASCEND',
  None = '',
}

/** An offer as lists and shelves show it. */
export interface CreditProductItem {
  /** Of its goods. */
  id: Id
  ruleId: Id
  name: string
  pic?: string | null
  points: number
  /** The yuan that are due beside the points. */
  price?: number | string | null
  basisPoint?: number | null
  basisSalesPrice?: number | string | null
  /** What is left for today. */
  stock?: number | null
  remainTotalStock?: number | null
  inventoryShowType?: InventoryShowType | null
  stockTip?: string | null
  /** It is not on sale yet, and members can ask to be told. */
  showRemind?: boolean | null
  saleTime?: string | null
  saleTimeStr?: string | null
  subsite?: { id: Id } | null
}

export interface CreditTag {
  tagId: Id
  tagName: string
  remark?: string | null
}

export interface CreditProductDetail {
  creditProduct: {
    name: string
    point: number
    salesPrice: number | string
    remainTotalStock: number
    showRemind: boolean
    saleTimeStr: string
    /** Seconds until the sale starts. */
    remainTime: number
    saleTime: string
    saleRuleId: number
    goodsId: number
    productType: CreditEshopProductType
    definitionType?: DefinitionTypeEnum
    couponDefinitionId?: number
  }
  saleable: boolean
  pointEnable: boolean
  executeStatus: CreditProductExecuteStatusEnum
  rules: { ruleType: RuleTypeEnum; ruleCount: number; description: string; checkoutDescription: string }[]
  serviceTags: { code: RefundType; name: string; support: boolean }[]
}

export interface CreditCheckout {
  goodsId: Id
  saleRuleId: Id
  quantity: number
  type: VirtualProductTypeEnum.CreditEshop
}

export interface CreditOrder {
  orderType: VirtualProductTypeEnum.CreditEshop
  productId: Id
  saleRuleId: Id
  quantity: number
  payableAmount: number
  totalAmount: number
  pointAmount: number
  totalPoint: number
}

export const getCreditProducts = (query: PageQuery): Answer<PagedResult<CreditProductItem>> =>
  get('/COUPON/front/credit_products', query)

export const searchCreditProducts = (query: PageQuery): Answer<PagedResult<CreditProductItem>> =>
  get('/NUBRA-SEARCH/front/credit_eshop_goods/search', query, { usePublicWhenLogout: true })

export const getCreditProductTags = (): Answer<CreditTag[] | null> =>
  get('/COUPON/public/credit_product_tags')

export const getCreditProductDetail = (query: { saleRuleId: Id }): Answer<CreditProductDetail> =>
  get('/COUPON/front/credit_products/{saleRuleId}', query, { usePublicWhenLogout: true })

export const getCreditProductsSubsites = (id: Id): Answer<{ id: number }[]> =>
  get('/COUPON/front/credit_products/{id}/subsites', { id })

export const postCreditVirtualProductCheckouts = (checkout: CreditCheckout) =>
  postVirtualProductCheckouts(checkout)

/** With an `orderAmount` above 0, money is due as well. */
export const postCreditVirtualProductOrders = (order: CreditOrder) => postVirtualProductOrders(order)

export const getCreditShopOrdersMine = (
  orderStatus: string,
  page = 1,
  perPage = 12,
): Answer<PagedResult<unknown>> =>
  get('/NUBRA-SEARCH/front/credit_eshop_order/search', { orderStatus, page, perPage })

/** The orders for which the member has applied for after-sale service. */
export const getCreditShopOrdersServiceApply = (page = 1, perPage = 12): Answer<PagedResult<unknown>> =>
  get('/NUBRA-SEARCH/front/credit_eshop_order/service_apply/search', { page, perPage })
