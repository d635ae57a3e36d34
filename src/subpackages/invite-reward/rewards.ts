import { InviterAassetRewardsType as Asset } from '@/common/enums/campaign'
import { CouponType } from '@/common/enums/coupon'
import { getCouponValueTypeName } from '@/common/pure/couponTexts'
import type { InvitationAsset, InvitationReward, InvitationTier } from '@/services/campaigns/invitation'

const hasValue = ({ value }: InvitationAsset) => !!value && Number(value) !== 0

/** "12Zuv贝" */
export const wholeAmountOf = ({ value, name }: InvitationAsset) => `${Math.round(Number(value))}${name ?? ''}`

const countedCoupons = Object.values(CouponType).filter((type) => type !== CouponType.Package)

function couponTextsOf({ couponRewardName, coupons }: InvitationTier) {
  if (couponRewardName) return [couponRewardName]
  if (coupons?.[0]?.couponType === CouponType.Package) return ['1个组合券包']
  return countedCoupons.flatMap((type) => {
    const count = (coupons ?? [])
      .filter(({ couponType }) => couponType === type)
      .reduce((sum, { quantity }) => sum + Number(quantity ?? 0), 0)
    const name = type === CouponType.Balance ? '优惠券' : (getCouponValueTypeName(type) ?? '')
    return count > 0 ? [`${count}张${name}`] : []
  })
}

const rewardTextsOf = (tier: InvitationTier) =>
  (tier.assetRewards ?? []).filter(hasValue).flatMap((asset) => {
    if (asset.type === Asset.Coupon) return couponTextsOf(tier)
    if (asset.type === Asset.Custom) return [String(asset.value)]
    return [Asset.Point, Asset.Experience, Asset.Gold].includes(asset.type) ? [wholeAmountOf(asset)] : []
  })

/** The two lines below a tier's picture. */
export const describeTier = (tier: InvitationTier, index: number) => ({
  condition: index === 0 && Number(tier.stepValue) === 1 ? '首次邀请' : `邀请满${tier.stepValue ?? ''}人`,
  rewards: `${index === 0 ? '送' : '再送'}${rewardTextsOf(tier).join('+')}`,
})

/** What the member has been given. A kind whose value is empty or zero is absent. */
export function readGrant({ assetRewards, coupons }: InvitationReward) {
  const [point, gold, experience, custom] = [Asset.Point, Asset.Gold, Asset.Experience, Asset.Custom].map(
    (type) => {
      const asset = assetRewards?.find((one) => one.type === type)
      return asset && hasValue(asset) ? asset : undefined
    },
  )
  const couponList = coupons ?? []
  const assetCount = [point, gold, experience, custom].filter(Boolean).length
  const kinds = [point && '积分', gold?.name, experience?.name, couponList.length > 0 && '优惠券']
  return {
    point,
    gold,
    experience,
    custom,
    couponList,
    isEmpty: assetCount + couponList.length === 0,
    isCompact: assetCount === 1 && couponList.length === 0,
    bottomLine: `${kinds.filter(Boolean).join('、')}已放入你的账户，可在会员中心查看`,
  }
}

export const rewardTitleOf = ({ rewardMember, stepValue }: InvitationReward) =>
  rewardMember === 'INVITE_TO' ? '恭喜您获得' : `恭喜您成功邀请${stepValue ?? 0}名好友`
