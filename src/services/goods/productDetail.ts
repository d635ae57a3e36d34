import type { ConsumeChannel, CouponType } from '@/common/enums/coupon'
import type {
  GroupBuyingLimit,
  GroupBuyingStatus,
  MerchantType,
  ProductPricingType,
} from '@/common/enums/product'
import type { Goods, ProductSpecification } from '@/store/records/goods'

import type { Id } from '../client'
import type { CouponValue } from '../coupons/coupon'

export interface ProductMerchant {
  id: Id
  name?: string | null
  code?: string | null
  type?: MerchantType | null
  subsiteName?: string | null
  logoPic?: string | null
  floor?: string | null
}

/** What goods cost alone, and in a group. */
export interface GroupBuyingOffer {
  goodsId: Id
  price?: number | null
  groupBuyingPrice?: number | null
}

/** The group buying that a product is sold in. */
export interface ProductGroupBuying {
  id: Id
  groupBuyingRuleId: Id
  /** Only a group buying of coupons has these two. */
  saleRuleId?: Id | null
  couponDefinitionId?: Id | null
  goodsList?: GroupBuyingOffer[] | null
  /** The members that a group needs. */
  groupBuyingNum?: number | null
  /** The hours that a group stays open. */
  groupBuyingTime?: number | null
  groupBuyingLimit?: GroupBuyingLimit | null
  isNewMember?: boolean | null
  /** Members may join the open groups of others. */
  togetherFlag?: boolean | null
  /** These two tell of the group that the page was opened for. */
  status?: GroupBuyingStatus | null
  groupBuying?: {
    /** Milliseconds until it closes. */
    endMsec?: number | null
    joinFlag?: boolean | null
    teamLeaderId?: Id | null
    waitGroupBuyingNum?: number | null
  } | null
}

/** What a member looks at. What is bought is one of its goods. */
export interface ProductDetail extends ProductSpecification {
  id: Id
  /** Empty where the answer has none. */
  name: string
  type: ProductPricingType
  description?: string | null
  params?: { title?: string | null; value?: string | null }[] | null
  /** The refund promises of a coupon product. */
  serviceTags?: { code?: string | null; describe?: string | null }[] | null
  notSupportInvoicing?: boolean | null
  /** The default goods. */
  good?: Goods | null
  /** One whose address ends in ".mp4" is a video. */
  pictures?: { url?: string | null }[] | null
  /** HTML. */
  mobileDetails?: string | null
  merchant?: ProductMerchant | null
  crossborderProduct?: boolean | null
  groupBuyingInfo?: ProductGroupBuying | null
  /** The coupon rule that a coupon product sells. */
  virtualProductInfo?: { definitionId: Id } | null
}

/** One of the coupons that a coupon product hands out. */
export interface CouponPackageItem {
  quantity?: number | null
  couponValue?: CouponValue | null
  couponRule?: {
    name?: string | null
    couponType: CouponType
    consumeChannel?: ConsumeChannel | null
    instructions?: string | null
  } | null
  consumeRule?: {
    availableConsumePeriodDescriptions?: string[] | null
    unavailableConsumePeriodDescriptions?: string[] | null
  } | null
  consumeEffectivePeriodRule?: {
    period?: { startTimeStr?: string | null; endTimeStr?: string | null } | null
    /** The days that a coupon stays valid once it is the member's. */
    dynamicEffectivePeriod?: number | null
  } | null
}
