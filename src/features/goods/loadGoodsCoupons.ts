import { ConsumeChannel, CouponType, ExecuteStatusEnum, ShowChannelEnum } from '@/common/enums/coupon'
import { getCouponKind } from '@/common/pure/couponTexts'
import type { Id } from '@/services/client'
import { getFrontCouponRulesList } from '@/services/coupons/coupon'

const isUsableOnGoods = (type: CouponType) => type !== CouponType.Parking && getCouponKind(type).isInWallet

/** The coupons that count when goods are bought online. */
export async function loadGoodsCoupons(goodsId: Id, subsiteId?: Id | null) {
  const { data } = await getFrontCouponRulesList({
    goodsId: String(goodsId),
    executeStatus: ExecuteStatusEnum.Started,
    showChannel: ShowChannelEnum.Product,
    consumeChannel: ConsumeChannel.Online,
    subsiteId: subsiteId ?? undefined,
  })
  return (data?.result ?? []).filter(({ couponRule }) => couponRule && isUsableOnGoods(couponRule.couponType))
}
