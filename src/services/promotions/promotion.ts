import { type Answer, get, type Id } from '../client'

/** So many pieces for a fixed price. */
export interface FixedPricePromotion {
  startTime: string
  endTime: string
  subsiteId: Id
  tagName?: string | null
  rewardInfos?: { rewardValue: number; rewardConditionValue: number }[] | null
  pageConfigInfo?: { enableCountdown?: boolean | null; bannerPicture?: { url?: string | null } | null } | null
}

export const getFrontFixedPricePromotionDetail = (id: Id): Answer<FixedPricePromotion> =>
  get('/NUBRA-PROMOTION/front/fixed_price_promotions/{id}', { id })

/** What a paid order has earned the member. */
export const getFrontPromotionOrderReceive = (order: {
  orderId: Id
}): Answer<{ rewardType: string; rewardValue: number }[]> =>
  get('/NUBRA-PROMOTION/front/promotion/order/{orderId}/receive', order)

/** Empty when the discount of the member card excludes every promotion. */
export const getMemberCardDiscountCombinePromotions = (): Answer<unknown[]> =>
  get('/NUBRA-PROMOTION/public/member_card_discount_combine_promotions')
