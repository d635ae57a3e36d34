import { ScrollView, Text, View } from 'react-native'

import { formatPointAmount } from '@/common/pure/prices'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { PicturePopup } from '@/components/overlays/PicturePopup'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { Image } from '@/components/pictures/Image'
import { RewardAmount } from '@/features/coupons/RewardAmount'
import { RewardTicket } from '@/features/coupons/RewardTicket'
import type { CheckinAssetReward } from '@/services/member/checkIn'
import type { RewardCoupon } from '@/services/member/memberGift'
import { getImageUrlByGlobal } from '@/store/theme'

import { rewardIcons } from './CalendarRewardExtra'
import { assetNames } from './checkinTexts'

interface Props {
  visible: boolean
  /** 0 when there are none. */
  point: number
  experience?: CheckinAssetReward
  couponList: RewardCoupon[]
  /** Its numbers stand out. */
  tip: string
  backGroundImg: string
  onClose: () => void
}

/** What the member has earned by checking in. */
export function ActivityRewardModal({
  visible,
  point,
  experience,
  couponList,
  tip,
  backGroundImg,
  onClose,
}: Props) {
  const look = useLook()
  const isEmpty = !point && !experience && couponList.length === 0
  return (
    <Modal
      visible={visible}
      animation="scale"
      maskBgColor="rgba(0, 0, 0, 0.7)"
      label="签到成功"
      onLeave={onClose}
    >
      <PicturePopup onClose={onClose}>
        <View style={look.popup}>
          <View style={look.card}>
            <BackgroundImage src={backGroundImg} />
            <Text role="heading" style={look.title}>
              签到成功
            </Text>
            {isEmpty ? (
              <View style={[look.box, look.empty]}>
                <Text style={look.cheer}>明天也要来哦</Text>
              </View>
            ) : (
              <ScrollView style={look.box} contentContainerStyle={look.rewards}>
                {!!point && <RewardAmount text={`${formatPointAmount(point)}积分`} />}
                {experience && (
                  <RewardAmount
                    icon={rewardIcons[experience.type]}
                    text={`${experience.value ?? ''}${assetNames[experience.type]}`}
                  />
                )}
                {drawRows(couponList, (coupon, index) => (
                  <RewardTicket key={index} coupon={coupon} />
                ))}
              </ScrollView>
            )}
            {!!tip && (
              <Text style={look.tip}>
                {tip.split(/(\d+)/).map((part, index) => (
                  <Text key={index} style={index % 2 === 1 && look.number}>
                    {part}
                  </Text>
                ))}
              </Text>
            )}
          </View>
          <Image source={getImageUrlByGlobal('check-in/browse-gift.png')} style={look.gift} />
        </View>
        {!isEmpty && <Text style={look.strip}>奖励已放入你的账户，可在会员中心查看</Text>}
      </PicturePopup>
    </Modal>
  )
}

const useLook = createLook({
  popup: { alignItems: 'center' },
  gift: { position: 'absolute', top: 0, width: 220, height: 196 },
  card: {
    width: 574,
    marginTop: 130,
    paddingTop: 76,
    paddingBottom: 32,
    alignItems: 'center',
    borderRadius: 32,
    overflow: 'hidden',
    backgroundColor: '#f0563f',
  },
  title: { marginBottom: 24, fontSize: 40, lineHeight: 56, fontWeight: 600, color: '#fff' },
  box: { width: 526, maxHeight: 460, flexGrow: 0, borderRadius: 24, backgroundColor: '#fff' },
  rewards: { paddingVertical: 24, alignItems: 'center', gap: 20 },
  empty: { height: 200, alignItems: 'center', justifyContent: 'center' },
  cheer: { fontSize: 30, color: '#333' },
  tip: {
    width: 526,
    marginTop: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 24,
    fontSize: 26,
    lineHeight: 44,
    textAlign: 'center',
    color: '#666',
    backgroundColor: '#fff',
  },
  number: { fontSize: 34, fontWeight: 600, color: '#ff4731' },
  strip: { marginTop: 32, fontSize: 24, textAlign: 'center', color: '#fff' },
})
