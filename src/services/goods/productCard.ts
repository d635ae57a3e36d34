import {
  FlashSaleStatus,
  type GoodsDisplayUnit,
  type GoodsListPriceType,
  type ProductPricingType,
} from '@/common/enums/product'

import { changeEntries, type Id, type PagedResult, type ServiceResponse } from '../client'

/** What goods of a list tell about their price and how they are bought. */
export interface GoodsOffer {
  activityTags?: { code: string; description: string }[]
  productTags?: unknown[]
  salesPrice: { value: number; name?: string | null; priceType?: GoodsListPriceType }
  marketPrice?: { value: number }
  originalPrice?: number
  goodsEstimatePrice?: { estimatedPrice: number }
  memberCardLevelDiscount?: {
    memberCardDiscountPrice?: number | string | null
    memberCardLevelName: string
    discount: number
    cardNameBackgroundColor: string
    cardNameWordColor: string
    memberDiscountBackgroundColor: string
    memberDiscountWordColor: string
  }
  minimumOrderQuantity?: number
  limitQuantity?: number
  stepValue?: number
  displayUnit?: GoodsDisplayUnit
  priceDisplayUnit?: string
  allSellOut?: boolean
}

interface GroupBuyingPrice {
  value: number
}

/** Goods as a search finds them. */
export interface ProductHit extends GoodsOffer {
  productId: Id
  goodsId: Id
  productName: string
  productCoverPic: string
  productType: ProductPricingType
  canDistribution?: boolean
  brand?: { name: string }
  watermarkJson?: string
  /** 0 when the goods are not sold to groups. */
  groupBuyingPrice?: GroupBuyingPrice | 0
  availableStock: number
  flashSale?: { status: FlashSaleStatus; inventory: number }
}

/** Goods as shelves and lists draw them. */
export interface ProductCard {
  id: string
  name: string
  pic: string
  productType: ProductPricingType
  canDistribution?: boolean
  /** Its name, empty without a brand. */
  brand: string
  watermarkJson?: string
  goodsMvo: GoodsOffer & {
    id: Id
    productId: Id
    name: string
    groupBuyingPrice?: GroupBuyingPrice
    stock: number
  }
}

const toCard = (hit: ProductHit): ProductCard => ({
  id: String(hit.productId),
  name: hit.productName,
  pic: hit.productCoverPic,
  productType: hit.productType,
  canDistribution: hit.canDistribution,
  brand: hit.brand?.name ?? '',
  watermarkJson: hit.watermarkJson,
  goodsMvo: {
    id: hit.goodsId,
    productId: hit.productId,
    name: hit.productName,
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
