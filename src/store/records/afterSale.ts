import type { AfterSaleGoodsType } from '@/common/enums/afterSale'
import type { GoodsDisplayUnit, ProductPricingType } from '@/common/enums/product'

type Id = number | string

/** An application that concerns one line of an order. */
export interface LinkAfterSale {
  id: Id
  afterSaleNo: string | null
  statusName?: string | null
}

/** A line of an order, or one part of a set, as the after-sale service knows it. */
export interface AfterSalesOrderItem {
  /** A set may have none: its parts have. */
  orderItemId?: Id | null
  productName: string | null
  productPic?: string | null
  styleName?: string | null
  quantity: number | null
  /** So many of the `quantity` are in an after-sale already. */
  processQuantity?: number | null
  /** In an application: how many it is for. */
  applyQuantity?: number | null
  linkAfterSales?: LinkAfterSale[] | null
}

export interface AfterSaleLine extends AfterSalesOrderItem {
  goodsId?: Id | null
  productId?: Id | null
  productType?: ProductPricingType | null
  price?: number | string | null
  /** In grams. */
  weight?: number | null
  displayUnit?: GoodsDisplayUnit | null
  afterSaleType?: AfterSaleGoodsType | null
  combineItems?: AfterSalesOrderItem[] | null
}

export interface AfterSaleEntity {
  /** False: the order can only go back as a whole. */
  canPartAfterSale?: boolean | null
  items?: AfterSaleLine[] | null
}

export interface ExpressCompany {
  id: Id
  name: string | null
  code?: string | null
}

export interface TicketRefundAmounts {
  totalRefundAmount?: number | string | null
  totalRefundPoints?: number | string | null
}

/** The refund of an activity's tickets that the member is about to ask for. */
export interface MallActivityAfterSaleInfo {
  recordId: Id
  quantity?: number
  mallActivity: { name?: string | null; picture?: string | null; joinDateTime?: string | null }
  afterSaleInfo?: TicketRefundAmounts | null
}
