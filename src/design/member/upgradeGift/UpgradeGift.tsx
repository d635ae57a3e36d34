import { Pressable, Text, View } from 'react-native'

import { CouponValueType } from '@/common/enums/coupon'
import { UpgradeGiftRewardType, UpgradeGiftStatus } from '@/common/enums/member'
import { getCouponValueTypeName } from '@/common/pure/couponTexts'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { describePeriod } from '@/features/coupons/describePeriod'
import { transformCondition, transformCouponValue } from '@/services/coupons/couponDisplay'
import type { UpgradeGiftReward } from '@/services/member/memberGift'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  upgradeGift: UpgradeGiftReward
  onReceive: (gift: UpgradeGiftReward) => void
}

const labels: Partial<Record<UpgradeGiftStatus, string>> = {
  [UpgradeGiftStatus.NotRearded]: '未达成',
  [UpgradeGiftStatus.NotReceived]: '立即领取',
}

/** What a higher level brings, with the button that claims it. */
export function UpgradeGift({ upgradeGift, onReceive }: Props) {
  const look = useLook()
  const { rewardType, rewardValue, status } = upgradeGift
  const isCoupon = rewardType === UpgradeGiftRewardType.Coupon
  const canClaim = status === UpgradeGiftStatus.NotReceived
  const label = status && (labels[status] ?? '已领取')
  return (
    <View style={look.gift}>
      <View style={look.face}>
        {isCoupon ? <CouponFace {...upgradeGift} /> : <AmountFace {...upgradeGift} />}
      </View>
      {!!label && (
        <Pressable
          role="button"
          aria-label={`${label} ${isCoupon ? (upgradeGift.name ?? '') : amountOf(upgradeGift)}`}
          disabled={!canClaim}
          style={({ pressed }) => [look.button, !canClaim && look.disabled, pressed && look.pressed]}
          onPress={() => onReceive(upgradeGift)}
        >
          <Text style={look.label}>{label}</Text>
        </Pressable>
      )}
      {isCoupon && !!rewardValue && rewardValue > 1 && <Text style={look.badge}>{`${rewardValue}张`}</Text>}
    </View>
  )
}

const amountOf = ({ rewardType, rewardValue }: UpgradeGiftReward) =>
  `${rewardValue ?? ''}${rewardType === UpgradeGiftRewardType.Point ? '积分' : '成长值'}`

function AmountFace(gift: UpgradeGiftReward) {
  const look = useLook()
  return (
    <>
      <Image source={getImageUrlByGlobal('point-icon.png')} style={look.coin} />
      <Text numberOfLines={1} style={look.amount}>
        {amountOf(gift)}
      </Text>
    </>
  )
}

function CouponFace({ couponType, couponValue, condition, conditionLowerValue, ...gift }: UpgradeGiftReward) {
  const look = useLook()
  const hasValue = couponValue?.type && couponValue.type !== CouponValueType.No
  const [prefix, value, unit] =
    hasValue && couponType
      ? transformCouponValue(couponValue, couponType)
      : ['', getCouponValueTypeName(couponType) ?? '', '']
  return (
    <>
      <Text numberOfLines={1} style={look.value}>
        {!!prefix && <Text style={look.prefix}>{prefix}</Text>}
        {`${value ?? ''}${unit ?? ''}`}
      </Text>
      <Text numberOfLines={1} style={look.condition}>
        {condition && couponType && transformCondition({ condition, conditionLowerValue }, couponType)}
      </Text>
      <Text numberOfLines={1} style={look.name}>
        {gift.name}
      </Text>
      <Text numberOfLines={1} style={look.period}>
        {describePeriod(gift.startTime, gift.endTime)}
      </Text>
    </>
  )
}

const red = '#ff3b30'

const useLook = createLook({
  gift: {
    width: 272,
    height: 280,
    paddingTop: 20,
    paddingBottom: 20,
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: '#ececec',
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  face: { width: '100%', flex: 1, alignItems: 'center', justifyContent: 'center' },
  coin: { width: 88, height: 88 },
  amount: { marginTop: 16, fontSize: 30, lineHeight: 42, fontWeight: 600, color: '#333' },
  value: { fontSize: 40, lineHeight: 52, fontWeight: 700, color: red },
  prefix: { fontSize: 24 },
  condition: { minHeight: 30, fontSize: 20, lineHeight: 30, color: red },
  name: { maxWidth: 224, marginTop: 8, fontSize: 26, lineHeight: 36, color: '#333' },
  period: { marginTop: 4, fontSize: 18, lineHeight: 28, color: '#999' },
  button: {
    width: 200,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: red,
  },
  disabled: { opacity: 0.5 },
  pressed: { opacity: 0.7 },
  label: { fontSize: 24, fontWeight: 500, color: '#fff' },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 12,
    borderBottomRightRadius: 16,
    fontSize: 20,
    lineHeight: 36,
    color: '#666',
    backgroundColor: '#f2f2f2',
  },
})
