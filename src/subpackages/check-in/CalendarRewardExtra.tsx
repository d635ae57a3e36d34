import { Text, View } from 'react-native'

import { CheckinAssetRewardsType } from '@/common/enums/member'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import type { CheckinReward } from '@/services/member/checkIn'
import { getImageUrlByGlobal } from '@/store/theme'

const COUPON = 'COUPON'

export const rewardIcons: Record<string, string> = {
  [CheckinAssetRewardsType.Gold]: 'event_gold_icon.png',
  [CheckinAssetRewardsType.Experience]: 'event_experience_icon.png',
  [CheckinAssetRewardsType.Point]: 'event_point_icon.png',
  [COUPON]: 'event_coupon_icon.png',
}

/** What a usual day earns, under its number in the calendar. */
export function CalendarRewardExtra({ reward: { assetRewards, couponRewards } }: { reward: CheckinReward }) {
  const look = useLook()
  const rewards: { type: string; value?: number | null }[] = [
    ...(assetRewards ?? []),
    ...(couponRewards?.length ? [{ type: COUPON }] : []),
  ]
  const [first] = rewards
  if (!first) return null

  const drawIcon = ({ type }: { type: string }) =>
    rewardIcons[type] && (
      <Image key={type} source={getImageUrlByGlobal(rewardIcons[type])} style={look.icon} />
    )
  if (rewards.length > 1) return <View style={look.icons}>{rewards.map(drawIcon)}</View>
  return (
    <View style={look.pill}>
      {drawIcon(first)}
      {!!first.value && <Text style={look.value}>{`+${first.value}`}</Text>}
    </View>
  )
}

const useLook = createLook({
  icons: { height: 28, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  pill: {
    height: 28,
    paddingHorizontal: 6,
    borderRadius: 14,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: 'rgba(255, 71, 49, 0.08)',
  },
  icon: { width: 22, height: 22 },
  value: { fontSize: 18, lineHeight: 28, color: '#ff4731' },
})
