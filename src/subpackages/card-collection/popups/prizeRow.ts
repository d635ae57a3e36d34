import { RewardType } from '@/common/enums/campaign'
import type { CardCollection, CollectionReward } from '@/services/campaigns/cardCollection'
import { transformImageUrl } from '@/services/coupons/couponDisplay'
import { getImageUrlByGlobal } from '@/store/theme'

export type Standing = Pick<CardCollection, 'couldReceiveReward' | 'rewardId'>

function describeKind({ type, rewardValue, coupon }: CollectionReward) {
  if (type === RewardType.Point)
    return { name: `${rewardValue ?? 0}积分`, icon: getImageUrlByGlobal('gift-point.png') }
  if (type === RewardType.Coupon && coupon)
    return { name: coupon.name ?? '', icon: transformImageUrl(coupon.couponType) }
  return { name: '', icon: '' }
}

function offerOf({ id }: CollectionReward, stock: number, { couldReceiveReward, rewardId }: Standing) {
  if (rewardId) return String(rewardId) === String(id) ? '已领取' : undefined
  if (!couldReceiveReward) return '去集卡'
  return stock > 0 ? '兑换' : '已抢光'
}

export function prizeRow(reward: CollectionReward, standing: Standing) {
  const { name, icon } = describeKind(reward)
  const stock = Number(reward.stock)
  return {
    name,
    picture: reward.picture?.path || icon,
    stockText: `奖品剩余${stock > 999 ? '999+' : stock || 0}份`,
    offer: offerOf(reward, stock, standing),
  } as const
}
