import type { ConsumeCondition } from '@/common/enums/coupon'
import type {
  ActivityTagCode,
  FlashSaleStatus,
  GoodsDisplayUnit,
  GoodsPriceType,
  InventoryShowType,
  ProductPricingType,
  PromotionConditionEnum,
  RewardTypeEnum,
} from '@/common/enums/product'

type Id = number | string

/** Yuan, as a number or a decimal text. */
export type Amount = number | string

/** A card level with the colours of its tag. */
export interface CardLevelTag {
  memberCardLevelName?: string | null
  cardNameBackgroundColor?: string | null
  cardNameWordColor?: string | null
  memberDiscountBackgroundColor?: string | null
  memberDiscountWordColor?: string | null
}

export interface MemberCardLevelDiscount extends CardLevelTag {
  memberCardDiscountPrice?: Amount | null
  /** The figure before "折". */
  discount?: number | string | null
  promotionCondition?: { type: ConsumeCondition; value?: Amount | null } | null
}

/** Its three times are of the server's clock, and are compared with each other only. */
export interface GoodsFlashSale {
  id: Id
  price: Amount | null
  status: FlashSaleStatus | null
  balance?: number | null
  availableStock?: number | null
  startTime: number | null
  endTime: number | null
  systemTime: number | null
  /** Milliseconds to its start or its end. */
  count?: number | null
}

export interface SaleTime {
  salesStartTime?: string | null
  salesEndTime?: string | null
  /** The start, as a reminder is asked for. */
  time?: string | null
  /** Seconds to the start; above 0, the goods go on sale later. */
  countDown?: number | null
}

export interface PromotionRule {
  id: Id
  name: string | null
  rewardType: RewardTypeEnum
  /** Takes the place of the usual tag of some kinds. */
  rewardMark?: string | null
}

/** One part of goods that are sold as a set. */
export interface CombineItem {
  id: Id
  name: string | null
  pictureUrl?: string | null
  styleName?: string | null
  quantity: number | null
}

export interface GoodsTag {
  code: ActivityTagCode | string | null
  description?: string | null
  deliveryEndDate?: string | null
}

/** One buyable specification of a product. Stock and quantities are pieces, or grams for weighed goods. */
export interface Goods {
  id: string
  productId?: Id | null
  subsiteId?: Id | null
  /** What the member's favourites know the product by. */
  defaultProductStyleId?: Id | null
  name?: string | null
  picUrl?: string | null
  salesPrice?: Amount | null
  marketPrice?: Amount | null
  /** What is struck through in a flash sale. */
  originalPrice?: Amount | null
  price?: { priceType: GoodsPriceType; value: Amount | null }[] | null
  priceDisplayUnit?: string | null
  displayUnit?: GoodsDisplayUnit | null
  stock?: number | null
  inventoryShowType?: InventoryShowType | null
  stockTip?: string | null
  /** The most that one member may buy during the activity; 0 is no limit. */
  limitQuantity?: number | null
  minimumOrderQuantity?: number | null
  stepValue?: number | null
  shelfStatus?: boolean | null
  activityTags?: GoodsTag[] | null
  rules?: PromotionRule[] | null
  flashSale?: GoodsFlashSale | null
  saleTime?: SaleTime | null
  /** With a condition on the quantity, it is the price of one of `conditionValue` pieces. */
  goodsEstimatePrice?: {
    estimatedPrice?: Amount | null
    promotionConditionType?: PromotionConditionEnum | null
    conditionValue?: number | null
  } | null
  memberCardLevelDiscount?: MemberCardLevelDiscount | null
  /** The option of each attribute, in any order. */
  specifications?: { attributeId?: Id | null; optionId: Id; value?: string | null }[] | null
  combineItems?: CombineItem[] | null
  /** The groups of members that the goods are kept for. */
  crowdInfos?: { id?: Id | null; name?: string | null }[] | null
  /** The most that a distributor earns on them. */
  commission?: Amount | null
  watermarkJson?: string | null
}

export interface AttributeOption {
  optionId: Id
  optionValue: string | null
}

/** Colour, size, package. */
export interface ProductAttribute {
  attributeId?: Id | null
  title: string | null
  attributeOptions?: AttributeOption[] | null
}

/** What can be chosen of a product: its attributes in the order of their ids, and the goods that exist. */
export interface ProductSpecification {
  specifications?: ProductAttribute[] | null
  specificationGoods?: Goods[] | null
}

/** Goods as a row of the cart or the checkout holds them. */
export interface RowGoods extends Pick<
  Goods,
  'id' | 'salesPrice' | 'displayUnit' | 'priceDisplayUnit' | 'combineItems' | 'watermarkJson'
> {
  productId: Id
  name: string | null
  type?: ProductPricingType | null
  specifications?: { title?: string | null; value?: string | null }[] | null
  goodsTags?: GoodsTag[] | null
}

/** What a promotion gives, or lets the member add for little. */
export interface Present {
  id: Id
  name: string | null
  /** The member takes it. */
  select?: boolean | null
  quantity: number
  salesPrice?: Amount | null
  /** Its `salesPrice` is what it costs outside the promotion. */
  goods?: { thumbUrl?: string | null; salesPrice?: Amount | null } | null
}
