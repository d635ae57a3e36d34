import {
  FlashSaleStatus,
  type GoodsDisplayUnit,
  type GoodsListPriceType,
  type ProductPricingType,
} from '@/common/enums/product'
import type { GoodsTag, MemberCardLevelDiscount } from '@/store/records/goods'

import { changeEntries, type Id, type PagedResult, type ServiceResponse } from '../client'

/** What a price of a list tells. An unknown one has no value. */
interface ListPrice {
  value?: number | null
  name?: string | null
  priceType?: GoodsListPriceType | null
}

/** What goods of a list tell about their price and how they are bought. */
export interface GoodsOffer {
  activityTags?: GoodsTag[] | null
  productTags?: unknown[] | null
  salesPrice?: ListPrice | null
  marketPrice?: ListPrice | null
  originalPrice?: number | null
  goodsEstimatePrice?: { estimatedPrice?: number | null } | null
  memberCardLevelDiscount?: MemberCardLevelDiscount | null
  minimumOrderQuantity?: number | null
  limitQuantity?: number | null
  stepValue?: number | null
  displayUnit?: GoodsDisplayUnit | null
  priceDisplayUnit?: string | null
  allSellOut?: boolean | null
}

/** Goods as a search finds them. */
export interface ProductHit extends GoodsOffer {
  productId: Id
  goodsId: Id
  productName?: string | null
  productCoverPic?: string | null
  productType: ProductPricingType
  canDistribution?: boolean | null
  brand?: { name?: string | null } | null
  watermarkJson?: string | null
  /** 0 when the goods are not sold to groups. */
  groupBuyingPrice?: ListPrice | 0 | null
  availableStock?: number | null
  flashSale?: { status?: FlashSaleStatus | null; inventory?: number | null } | null
}

/** Goods as shelves and lists draw them. */
export interface ProductCard {
  id: string
  name: string
  pic?: string | null
  productType: ProductPricingType
  canDistribution?: boolean | null
  /** Its name, empty without a brand. */
  brand: string
  watermarkJson?: string | null
  goodsMvo: GoodsOffer & {
    id: Id
    productId: Id
    name: string
    groupBuyingPrice?: ListPrice
    stock?: number | null
  }
}

const toCard = (hit: ProductHit): ProductCard => ({
  id: String(hit.productId),
  name: hit.productName ?? '',
  pic: hit.productCoverPic,
  productType: hit.productType,
  canDistribution: hit.canDistribution,
  brand: hit.brand?.name ?? '',
  watermarkJson: hit.watermarkJson,
  goodsMvo: {
    id: hit.goodsId,
    productId: hit.productId,
    name: hit.productName ?? '',
    groupBuyingPrice: hit.groupBuyingPrice || undefined,
    stock: hit.flashSale?.status === FlashSaleStatus.Started ? hit.flashSale.inventory : hit.availableStock,
    activityTags: hit.activityTags,
    productTags: hit.productTags,
    salesPrice: hit.salesPrice,
    marketPrice: hit.marketPrice,
    originalPrice: hit.originalPrice,
    goodsEstimatePrice: hit.goodsEstimatePrice,
    memberCardLevelDiscount: hit.memberCardLevelDiscount,
    minimumOrderQuantity: hit.minimumOrderQuantity,
    limitQuantity: hit.limitQuantity,
    stepValue: hit.stepValue,
    displayUnit: hit.displayUnit,
    priceDisplayUnit: hit.priceDisplayUnit,
    allSellOut: hit.allSellOut,
  },
})

export const transformResponseGoods = (
  response: ServiceResponse<PagedResult<ProductHit>>,
): ServiceResponse<PagedResult<ProductCard>> => changeEntries(response, toCard)
