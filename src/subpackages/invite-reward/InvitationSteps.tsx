import { Pressable, Text, View } from 'react-native'

import { getPx } from '@/common/pure/layout'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { Cover } from '@/components/pictures/Cover'
import type { InvitationActivity, InvitationTier } from '@/services/campaigns/invitation'

import { periodOf, pictureOf } from './activity'
import { describeTier } from './rewards'

interface Props {
  activity: InvitationActivity
  buttonLabel: string
  onInvite: () => void
}

/** How far the member has come, what each tier brings, and the button that invites. */
export function InvitationSteps({ activity, buttonLabel, onInvite }: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const count = activity.inviteeCount ?? 0
  const buttonPicture = pictureOf(activity, 'buttonPicture')
  return (
    <View style={look.card}>
      <Text role="heading" style={look.headline}>
        {count > 0 ? (
          <>
            恭喜你成功邀请<Text style={[look.count, { color }]}>{count}</Text>
            {'名好友 '}
          </>
        ) : (
          '你还未成功邀请好友'
        )}
      </Text>
      <Text style={look.note}>丰厚的邀请奖励等你来拿，快快行动吧~</Text>
      <Tiers tiers={activity.inviterRewards ?? []} color={color} />
      <Pressable role="button" style={[look.button, !buttonPicture && look.bare]} onPress={onInvite}>
        <BackgroundImage src={buttonPicture} resizeMode="stretch" />
        <Text style={[look.label, { color }]}>{buttonLabel}</Text>
      </Pressable>
      <Text style={look.note}>{`活动时间：${periodOf(activity, '-')}`}</Text>
    </View>
  )
}

function Tiers({ tiers, color }: { tiers: InvitationTier[]; color?: string }) {
  const look = useLook()
  const side = getPx(Math.min(160, 360 / tiers.length))
  const line = (isDrawn: boolean) => <View style={[look.line, isDrawn && { backgroundColor: color }]} />
  return (
    <View style={look.tiers}>
      {drawRows(tiers, (tier, index) => {
        const { condition, rewards } = describeTier(tier, index)
        return (
          <View key={index} style={look.tier}>
            <View style={look.step}>
              {line(index > 0)}
              <Cover src={tier.ladderGiftPictureUrl} mode="aspectFit" style={{ width: side, height: side }} />
              {line(index < tiers.length - 1)}
            </View>
            <Text style={[look.condition, { color }]}>{condition}</Text>
            <Text style={[look.rewards, tiers.length > 3 && look.small, { color }]}>{rewards}</Text>
          </View>
        )
      })}
    </View>
  )
}

const useLook = createLook({
  card: { paddingVertical: 36, paddingHorizontal: 20, borderRadius: 24, backgroundColor: '#fff' },
  headline: { fontSize: 36, fontWeight: 600, color: '#333', textAlign: 'center' },
  count: { fontSize: 48 },
  note: { marginTop: 12, fontSize: 24, color: '#999', textAlign: 'center' },
  tiers: { flexDirection: 'row', marginVertical: 36 },
  tier: { flex: 1 },
  step: { flexDirection: 'row', alignItems: 'center', columnGap: 12, marginBottom: 16 },
  line: { flex: 1, height: 4 },
  condition: { fontSize: 26, fontWeight: 600, textAlign: 'center' },
  rewards: { marginTop: 6, paddingHorizontal: 10, fontSize: 22, lineHeight: 32, textAlign: 'center' },
  small: { paddingHorizontal: 4, fontSize: 20, lineHeight: 28 },
  button: {
    width: 560,
    height: 96,
    marginBottom: 8,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  bare: { borderRadius: 48, backgroundColor: '#f2f2f2' },
  label: { fontSize: 34, fontWeight: 'bold' },
})
