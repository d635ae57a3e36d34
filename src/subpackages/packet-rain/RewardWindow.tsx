import { useEffect, useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { RewardType } from '@/common/enums/campaign'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { LotteryDrawResult } from '@/services/games/lottery'
import { getImageUrlByGlobal } from '@/store/theme'

/** Where a reward can be looked at. */
const places: Partial<Record<RewardType, { line: string; url: string }>> = {
  [RewardType.Coupon]: { line: '个人中心-优惠券即可查看', url: '/subpackages/coupons-center/index' },
  [RewardType.Point]: { line: '个人中心-积分即可查看', url: '/subpackages/my-points/index' },
}

interface Props {
  reward: LotteryDrawResult
  onClose: () => void
  onAgain: () => void
  onLookAt: (url: string) => void
}

/** The last taps on the rain must not touch what it has brought. */
const GRACE = 1000

/** A tap anywhere but on its two controls closes it. */
export function RewardWindow({ reward, onClose, onAgain, onLookAt }: Props) {
  const look = useLook()
  const place = reward.rewardType && places[reward.rewardType]
  const [takesTaps, setTakesTaps] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setTakesTaps(true), GRACE)
    return () => clearTimeout(timer)
  }, [])
  return (
    <Modal
      visible
      animation="scale"
      maskBgColor="rgba(0, 0, 0, 0.6)"
      label="红包奖励"
      onBack={onClose}
      onMaskClick={takesTaps ? onClose : undefined}
    >
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={[look.frame, !takesTaps && look.untouchable]}
        onPress={onClose}
      >
        <BackgroundImage src={getImageUrlByGlobal('packet-rain/reward-frame.png')} resizeMode="stretch" />
        <View style={look.tipArea}>
          <Text numberOfLines={2} style={look.tip}>
            {reward.tip || '恭喜你获得以下奖励'}
          </Text>
        </View>
        <View style={look.square}>
          {!!reward.picture?.url && (
            <ImagePlus src={reward.picture.url} alt={reward.name ?? ''} mode="aspectFit" style={look.prize} />
          )}
        </View>
        <ImagePlus
          src={getImageUrlByGlobal('packet-rain/again.png')}
          alt="再来一次"
          style={look.again}
          onClick={onAgain}
        />
        {place && (
          <Pressable role="link" style={look.place} onPress={() => onLookAt(place.url)}>
            <Text style={look.line}>{place.line}</Text>
          </Pressable>
        )}
      </Pressable>
    </Modal>
  )
}

const useLook = createLook({
  frame: { width: 560, height: 760, alignItems: 'center' },
  untouchable: { pointerEvents: 'none' },
  tipArea: { width: 460, height: 190, justifyContent: 'center' },
  tip: { fontSize: 34, fontWeight: 700, textAlign: 'center', color: '#fff3d0' },
  square: {
    width: 280,
    height: 280,
    marginTop: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: '#fff',
  },
  prize: { width: 220, height: 220 },
  again: { width: 380, height: 92, marginTop: 56 },
  place: { marginTop: 12, padding: 20 },
  line: { fontSize: 24, textDecorationLine: 'underline', color: '#fff' },
})
