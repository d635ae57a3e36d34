import { ScrollView, Text, View } from 'react-native'

import { formatPointAmount } from '@/common/pure/prices'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { PicturePopup } from '@/components/overlays/PicturePopup'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { RewardAmount } from '@/features/coupons/RewardAmount'
import { RewardTicket } from '@/features/coupons/RewardTicket'
import type { ProfileReward } from '@/services/member/memberAccount'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  /** The modal is there as long as these are. */
  rewards?: ProfileReward | null
  maskBgColor?: string
  onClose: () => void
}

/** Shows what the member has earned by completing the profile. */
export function ComplateProfileRewardModal(props: Props) {
  const { rewards, maskBgColor = 'rgba(0,0,0,0.4)', onClose } = props
  return (
    <Modal
      visible={!!rewards}
      animation="fade"
      maskBgColor={maskBgColor}
      label="完善信息奖励"
      onBack={onClose}
    >
      <ComplateProfileRewardModalContent {...props} />
    </Modal>
  )
}

export function ComplateProfileRewardModalContent({ rewards, onClose }: Props) {
  const look = useLook()
  const point = rewards?.point ?? 0
  const coupons = rewards?.coupons ?? []
  const isSmall = coupons.length + Number(point > 0) < 2
  return (
    <PicturePopup onClose={onClose}>
      <View style={[look.card, isSmall && look.smallCard]}>
        <BackgroundImage
          src={getImageUrlByGlobal(
            isSmall ? 'complete_profile_reward_small_bg.png' : 'complete_profile_reward_bg.png',
          )}
          resizeMode="stretch"
        />
        <Text role="heading" style={look.title}>
          恭喜您获得奖励
        </Text>
        <ScrollView
          style={[look.panel, isSmall && look.smallPanel]}
          contentContainerStyle={look.entries}
          showsVerticalScrollIndicator={false}
        >
          {point > 0 && <RewardAmount isLarge text={`${formatPointAmount(point)}积分`} />}
          {drawRows(coupons, (coupon, index) => (
            <RewardTicket key={index} coupon={coupon} />
          ))}
        </ScrollView>
        <Text style={look.tips}>奖励已放入您的账户，可在会员中心查看</Text>
      </View>
    </PicturePopup>
  )
}

const useLook = createLook({
  card: { width: 590, height: 740, paddingTop: 240, paddingLeft: 24, paddingRight: 24, alignItems: 'center' },
  smallCard: { height: 508 },
  panel: { width: 542, height: 380, flexGrow: 0, flexShrink: 0, borderRadius: 16, backgroundColor: '#fff' },
  smallPanel: { height: 164 },
  entries: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingTop: 12,
    paddingBottom: 12,
  },
  title: { position: 'absolute', top: 24, fontSize: 34, lineHeight: 48, fontWeight: 'bold', color: '#fff' },
  tips: { marginTop: 28, fontSize: 24, lineHeight: 36, textAlign: 'center', color: '#999' },
})
