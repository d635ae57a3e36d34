import type {
  CreditEshopProductType,
  CreditProductExecuteStatusEnum,
  DefinitionTypeEnum,
  NormalConditionTypeEnum,
  RuleTypeEnum,
} from '@/common/enums/creditShop'
import type { InventoryShowType } from '@/common/enums/product'
import type { RefundType, VirtualProductTypeEnum } from '@/common/enums/virtualProduct'
import type { VirtualProductCheckout } from '@/store/records/creditShop'

import { type Answer, get, getList, type Id, type PagedResult, type PageQuery, post } from '../client'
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
  name: string | null
  pic?: string | null
  points: number | null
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
  tagName: string | null
  remark?: string | null
}

export interface CreditProductLimit {
  ruleType: RuleTypeEnum
  ruleCount?: number | null
  description?: string | null
  checkoutDescription?: string | null
}

export interface CreditProductDetail {
  creditProduct: Pick<
    CreditProductItem,
    | 'name'
    | 'basisPoint'
    | 'basisSalesPrice'
    | 'stock'
    | 'remainTotalStock'
    | 'inventoryShowType'
    | 'stockTip'
    | 'showRemind'
    | 'saleTime'
    | 'saleTimeStr'
  > & {
    picUrl?: string | null
    pics?: string[] | null
    point?: number | null
    /** The yuan that are due beside the points. */
    salesPrice?: number | string | null
    /** Seconds until the sale starts. */
    remainTime?: number | null
    saleRuleId: number
    goodsId: number
    productType: CreditEshopProductType
    definitionType?: DefinitionTypeEnum | null
    couponDefinitionId?: number | null
    /** Who may exchange it; the first one counts. */
    normalConditions?: { type: NormalConditionTypeEnum }[] | null
  }
  saleable?: boolean | null
  /** The member has the points. */
  pointEnable?: boolean | null
  executeStatus?: CreditProductExecuteStatusEnum | null
  rules?: CreditProductLimit[] | null
  serviceTags?: { code: RefundType | null; name: string | null; support?: boolean | null }[] | null
  memberPriceExchangeConditions?:
    | {
        memberCardLevelInfo: { id: Id; name: string | null; url?: string | null } | null
        point?: number | null
        amount?: number | null
      }[]
    | null
  /** The exchange notes, as rich text. */
  info?: string | null
  description?: string | null
}

export interface CreditProductQuery extends PageQuery {
  pointOrder?: OrderEnum
  /** Only what the member has the points for. */
  exchangeable?: boolean
  tagId?: Id
  minPoint?: number
  maxPoint?: number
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

export const searchCreditProducts = (query: CreditProductQuery): Answer<PagedResult<CreditProductItem>> =>
  get('/NUBRA-SEARCH/front/credit_eshop_goods/search', query, { usePublicWhenLogout: true })

export const getCreditProductTags = (): Answer<CreditTag[]> => getList('/COUPON/public/credit_product_tags')

export const getCreditProductDetail = (query: { saleRuleId: Id }): Answer<CreditProductDetail> =>
  get('/COUPON/front/credit_products/{saleRuleId}', query, { usePublicWhenLogout: true })

export const getCreditProductsSubsites = (id: Id): Answer<{ id: number }[]> =>
  getList('/COUPON/front/credit_products/{id}/subsites', { id })

export const postCreditVirtualProductCheckouts = (checkout: CreditCheckout): Answer<VirtualProductCheckout> =>
  post('/COUPON/front/virtual_product_checkouts', checkout)

/** With an `orderAmount` above 0, money is due as well. */
export const postCreditVirtualProductOrders = (order: CreditOrder) => postVirtualProductOrders(order)
