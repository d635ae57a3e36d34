import { Pressable, ScrollView, Text, View } from 'react-native'

import { formatPointAmount } from '@/common/pure/prices'
import { useThrottled } from '@/components/hooks/useThrottled'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { usePopupOpened } from '@/components/overlays/popupOpened'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { EventCoupon } from '@/features/coupons/EventCoupon'
import { appRouter } from '@/platform/navigation/appRouter'
import type { InvitationReward } from '@/services/campaigns/invitation'
import { getImageUrlByGlobal } from '@/store/theme'

import { CloseIcon } from './CloseIcon'
import { readGrant, rewardTitleOf, wholeAmountOf } from './rewards'

interface Props {
  isOpen: boolean
  reward: InvitationReward
  onClose: () => void
}

/** Tells what an invitation has put into the member's account. */
export function ActivityRewardPopup({ isOpen, reward, onClose }: Props) {
  const look = useLook()
  const { point, gold, experience, custom, couponList, isCompact, bottomLine } = readGrant(reward)
  const ownPicture = reward.inviterRewardPictureUrl
  usePopupOpened(isOpen)
  const openCoupons = useThrottled(
    () => appRouter.navigateTo({ url: '/subpackages/coupons-center/index', success: onClose }),
    2000,
  )

  return (
    <OverlayPopup
      isOpened={isOpen}
      overlayStyle="model"
      actionSheetTitle="邀请奖励"
      onClose={onClose}
      onOverlayClick={onClose}
    >
      <View
        collapsable={false}
        style={[look.card, isCompact && look.compactCard, !!ownPicture && look.round]}
      >
        <BackgroundImage
          src={ownPicture || getImageUrlByGlobal('invite_reward_popup_bg.png')}
          resizeMode="stretch"
        />
        <Text style={look.title}>{rewardTitleOf(reward)}</Text>
        <View style={[look.list, isCompact && look.compactList]}>
          <ScrollView contentContainerStyle={look.items}>
            {point && <Amount text={`${formatPointAmount(point.value)}积分`} />}
            {gold && <Amount text={wholeAmountOf(gold)} />}
            {experience && <Amount text={wholeAmountOf(experience)} />}
            {custom && <CustomPrize text={String(custom.value)} />}
            {drawRows(couponList, (coupon, index) => (
              <EventCoupon
                key={index}
                couponType={coupon.couponType}
                couponValue={coupon.couponValue ?? undefined}
                couponValueType={coupon.couponValueType}
                startTime={coupon.startTime ?? undefined}
                endTime={coupon.endTime ?? undefined}
                title={coupon.name}
                quantity={coupon.quantity ?? undefined}
                consumeRuleCondition={coupon.usedLowestLimitType}
                conditionLowerValue={coupon.usedLowestLimitValue ?? undefined}
              />
            ))}
          </ScrollView>
        </View>
        <View style={[look.bottom, isCompact && look.compactBottom]}>
          {!ownPicture && (
            <BackgroundImage src={getImageUrlByGlobal('activity_popup_bottom_bg.png')} resizeMode="stretch" />
          )}
          <Pressable role="link" onPress={() => void openCoupons()}>
            <Text style={look.bottomLine}>{bottomLine}</Text>
          </Pressable>
        </View>
      </View>
      <View style={look.below}>
        <CloseIcon style={look.close} onPress={onClose} />
      </View>
    </OverlayPopup>
  )
}

function Amount({ text }: { text: string }) {
  const look = useLook()
  return (
    <View style={look.item}>
      <BackgroundImage src={getImageUrlByGlobal('medium_point_bg.png')} resizeMode="stretch" />
      <View style={look.stub}>
        <ImagePlus src={getImageUrlByGlobal('event_point_icon.png')} style={look.icon} />
      </View>
      <Text style={look.amount}>{text}</Text>
    </View>
  )
}

function CustomPrize({ text }: { text: string }) {
  const look = useLook()
  return (
    <View style={look.item}>
      <BackgroundImage src={getImageUrlByGlobal('event_coupon_bg.png')} resizeMode="stretch" />
      <View style={look.stub}>
        <Text style={look.word}>奖励</Text>
      </View>
      <Text numberOfLines={2} style={look.prize}>
        {text}
      </Text>
    </View>
  )
}

const red = '#ff3b30'

const useLook = createLook({
  card: { width: 590, height: 798 },
  compactCard: { height: 540 },
  round: { borderRadius: 24, overflow: 'hidden' },
  title: {
    marginTop: 158,
    lineHeight: 44,
    fontSize: 34,
    fontWeight: 600,
    color: '#fff',
    textAlign: 'center',
  },
  list: {
    position: 'absolute',
    top: 232,
    left: 32,
    width: 526,
    height: 480,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  compactList: { height: 230 },
  /** The last item can be scrolled clear of the bottom block. */
  items: { alignItems: 'center', rowGap: 16, paddingTop: 24, paddingBottom: 64 },
  item: { width: 478, height: 140, flexDirection: 'row', alignItems: 'center' },
  stub: { width: 144, alignItems: 'center' },
  icon: { width: 48, height: 48 },
  word: { fontSize: 40, color: red },
  amount: { flex: 1, fontSize: 40, fontWeight: 600, color: red, textAlign: 'center' },
  prize: { flex: 1, paddingLeft: 24, paddingRight: 80, fontSize: 26, fontWeight: 500, color: '#000' },
  bottom: { position: 'absolute', top: 660, width: 590, height: 128, paddingTop: 64 },
  compactBottom: { top: 402 },
  bottomLine: { paddingHorizontal: 20, fontSize: 22, lineHeight: 30, color: '#fff', textAlign: 'center' },
  below: { width: 590, pointerEvents: 'box-none' },
  close: { marginTop: 48, marginLeft: '45%' },
})
