import { ActivityMode, ActivityTagCode, FlashSaleStatus } from '@/common/enums/product'
import type { ProductGroupBuying } from '@/services/goods/productDetail'
import type { GoodsBargain } from '@/services/promotions/bargain'
import type { PresaleActivity } from '@/services/promotions/presale'
import type { Goods } from '@/store/records/goods'

import { type ActivityInfo, hasActivityTag, hasPromotionPrice, GoodsPromotionType } from './goodsPromotion'

interface Activities {
  groupBuyingInfo?: ProductGroupBuying | null
  presaleActivity?: PresaleActivity | null
  bargain?: GoodsBargain | null
}

interface GoodsPromotion {
  promotionType: GoodsPromotionType
  activityInfo?: ActivityInfo
}

/** Whether it is worth asking for the presale of goods. */
export const isPresaleGoods = (goods: Goods) =>
  hasActivityTag(
    goods,
    ActivityTagCode.PresaleReserve,
    ActivityTagCode.PresaleFullPayment,
    ActivityTagCode.PresaleShareStock,
    ActivityTagCode.PresaleDrawLots,
    ActivityTagCode.PresaleReserveDrawLots,
  )

/** Whether it is worth asking for a bargain: every other promotion goes before it. */
export const mayBeBargain = (goods: Goods, groupBuyingInfo?: ProductGroupBuying | null) =>
  !isPresaleGoods(goods) &&
  classifyPromotion(goods, { groupBuyingInfo }).promotionType === GoodsPromotionType.Normal

/** Goods are shown under one promotion: the first of these that they are in. */
export function classifyPromotion(goods: Goods, activities: Activities): GoodsPromotion {
  const { groupBuyingInfo, presaleActivity, bargain } = activities
  const counting = (countDown?: number | null, countDownMsg?: string | null) => ({
    countDown: { countDown: countDown ?? 0, countDownMsg: countDownMsg ?? '' },
  })

  if (groupBuyingInfo) return { promotionType: GoodsPromotionType.GroupBuying }
  if (goods.flashSale) {
    const { count, status } = goods.flashSale
    const message = status === FlashSaleStatus.NotStarted ? '距秒杀开始' : '距秒杀结束'
    return {
      promotionType: GoodsPromotionType.Timelimit,
      activityInfo: counting((count ?? 0) / 1000, message),
    }
  }
  if (hasPromotionPrice(goods)) return { promotionType: GoodsPromotionType.Promotion }
  if (isPresaleGoods(goods) && presaleActivity) {
    const { id, mode, rounds, deliveryEndDate, description } = presaleActivity
    const round = rounds?.[0]
    return {
      promotionType:
        mode === ActivityMode.FullPayment ? GoodsPromotionType.FullPayment : GoodsPromotionType.Reserve,
      activityInfo: {
        ...(round?.countDown && counting(round.countDown.countDown, round.countDown.countDownMsg)),
        presaleActivityId: id,
        reserveRound: round,
        deliveryEndDate,
        description,
      },
    }
  }
  if (Number(goods.saleTime?.countDown) > 0) return { promotionType: GoodsPromotionType.SaleTime }
  if (bargain?.executeStatus === 'NOT_STARTED' || bargain?.executeStatus === 'STARTED') {
    const message = bargain.executeStatus === 'STARTED' ? '距活动结束' : '距活动开始'
    return {
      promotionType: GoodsPromotionType.Bargain,
      activityInfo: counting(Math.abs(bargain.countDown ?? 0), message),
    }
  }
  return { promotionType: GoodsPromotionType.Normal }
}
