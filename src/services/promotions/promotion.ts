import { type Answer, get, getList, type Id, inQuiet } from '../client'

/** So many pieces for a fixed price. */
export interface FixedPricePromotion {
  startTime?: string | null
  endTime?: string | null
  subsiteId: Id
  tagName?: string | null
  rewardInfos?: { rewardValue?: number | null; rewardConditionValue?: number | null }[] | null
  pageConfigInfo?: { enableCountdown?: boolean | null; bannerPicture?: { url?: string | null } | null } | null
}

export const getFrontFixedPricePromotionDetail = (id: Id): Answer<FixedPricePromotion> =>
  get('/NUBRA-PROMOTION/front/fixed_price_promotions/{id}', { id })

/** What a paid order has earned the member. */
export const getFrontPromotionOrderReceive = (order: {
  orderId: Id
}): Answer<{ rewardType: string; rewardValue: number }[]> =>
  getList('/NUBRA-PROMOTION/front/promotion/order/{orderId}/receive', order, inQuiet)

/** Empty when the discount of the member card excludes every promotion. */
export const getMemberCardDiscountCombinePromotions = (): Answer<unknown[]> =>
  getList('/NUBRA-PROMOTION/public/member_card_discount_combine_promotions')
