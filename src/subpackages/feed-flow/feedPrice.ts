import { FlashSaleStatus, GoodsPriceType } from '@/common/enums/product'
import { GoodsPromotionType } from '@/features/goods/goodsPromotion'
import {
  getEstimate,
  getPrices,
  ifHigher,
  isSpecialRenderMode,
  type ShownPrices,
} from '@/features/goods/priceRules'
import { isShowEstimatePrice } from '@/store/tenant'

import type { FeedFlowProductState } from './feedProduct'

const { Timelimit, Reserve, GroupBuying } = GoodsPromotionType

/** Only where no promotion has a price of its own to show. */
export const getFeedEstimate = ({ detail, promotionType: type }: FeedFlowProductState) =>
  isShowEstimatePrice() && !isSpecialRenderMode(type) && type !== GroupBuying
    ? getEstimate(detail.good)
    : undefined

export function getFeedPrices({
  detail: { good },
  promotionType,
  groupBuyingInfo,
}: FeedFlowProductState): ShownPrices {
  const prices = getPrices(good, promotionType, groupBuyingInfo)
  if (promotionType === Reserve) return { ...prices, tag: '抢购价' }
  if (promotionType !== Timelimit) return prices
  const usual = good.price?.find(({ priceType }) => priceType === GoodsPriceType.Sales)?.value
  const isRunning = good.flashSale?.status === FlashSaleStatus.Started
  return { ...prices, tag: '秒杀价', reference: isRunning ? ifHigher(usual, prices.price) : undefined }
}
