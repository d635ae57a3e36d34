import { CouponRuleMode, CouponRuleSource } from '@/common/enums/coupon'
import { formatPointAmount } from '@/common/pure/prices'
import type { MemberCouponSetting } from '@/services/coupons/memberCouponSetting'
import type { MemberAssets } from '@/services/member/memberAsset'

type Offered = Pick<MemberCouponSetting, 'couponSources' | 'couponModes'>

/** Only the kinds that the mall offers count. */
function countCoupons(assets: MemberAssets, { couponSources, couponModes }: Offered) {
  const isOnline = couponSources?.includes(CouponRuleSource.Online)
  return [
    isOnline && couponModes?.includes(CouponRuleMode.GenerateCouponCode) && assets.memberCouponCount,
    isOnline && couponModes?.includes(CouponRuleMode.PrepareCouponCode) && assets.memberThirdCouponCodeCount,
    couponSources?.includes(CouponRuleSource.Offline) && assets.memberThirdCouponCount,
  ].reduce<number>((total, count) => total + (Number(count) || 0), 0)
}

/** What the member would lose, as "积分120，余额券50"; an empty text when nothing. */
export function describeAssets(assets: MemberAssets, offered: Offered) {
  const entries = [
    ['佣金', assets.withdrawalAccount],
    ['积分', formatPointAmount(assets.pointAmount)],
    ['金币/zuv贝', assets.gold?.balance],
    ['优惠券数量', countCoupons(assets, offered)],
    [assets.memberBalanceCouponAlias || '余额券', assets.memberBalanceCouponAmount],
    ['储值余额', assets.storedValueCardAccount],
  ] as const
  return entries
    .filter(([, value]) => Number(value) > 0)
    .map((entry) => entry.join(''))
    .join('，')
}
