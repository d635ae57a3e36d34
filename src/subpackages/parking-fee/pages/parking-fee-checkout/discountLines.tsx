import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { type Load, useLoad } from '@/components/hooks/useLoad'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { Radio } from '@/components/inputs/Radio'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { showToast } from '@/platform/overlays/toast'
import type {
  CarparkCheckout,
  CarparkCheckoutPointDiscount,
  CarparkConsumeDiscount,
  CarparkCoupon,
  CarparkCouponRules,
} from '@/services/parking/carpark'
import { checkMemberCardExist } from '@/session/member/memberCard'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import { Accent } from './Accent'
import { CarparkCouponsPopup } from './CarparkCouponsPopup'
import { describeBenefit, describeDailyCap } from './feeTexts'
import { describeAvailability, getChangeCoupons, selectedCarparkCouponText } from './parkingCoupons'
import { ParkingFeeCheckoutPointsPopup } from './ParkingFeeCheckoutPointsPopup'

export function BenefitLine({ benefit }: { benefit: CarparkConsumeDiscount }) {
  const look = useLook()
  useLoad(checkMemberCardExist)
  const cardLevelName = useStore((state) => state.memberCard.entity?.cardLevelName)
  const { subtitle, applied, used } = describeBenefit(benefit, cardLevelName)
  return (
    <View style={look.line}>
      <View style={look.left}>
        <Text style={look.text}>会员权益</Text>
        <Text style={look.subtitle}>{subtitle}</Text>
      </View>
      <View style={look.figures}>
        <Text style={look.text}>
          <Accent>{applied}</Accent>
        </Text>
        <Text style={look.subtitle}>{used}</Text>
      </View>
    </View>
  )
}

interface CouponLineProps {
  checkout: CarparkCheckout
  rules: CarparkCouponRules
  memberCoupons: Load<CarparkCoupon[]>
  onChoose: (coupons: CarparkCoupon[]) => void
}

export function CouponLine({ checkout, rules, memberCoupons, onChoose }: CouponLineProps) {
  const look = useLook()
  const carparkCoupons = memberCoupons.data ?? []
  const applied = checkout.carparkCouponList ?? []
  const hasCoupons = carparkCoupons.length > 0
  const [isOpened, setOpened] = useState(false)
  const [selected, setSelected] = useState(applied)

  function open() {
    const isPaidOff = Number(checkout.payableAmount) <= 0
    if (isPaidOff && !applied.length && Number(checkout.consumeDiscount?.discountAmount ?? 0) !== 0) {
      showToast({ title: '消费金额已全额抵扣', duration: 2000 })
      return
    }
    setSelected(applied)
    setOpened(true)
  }

  function submit() {
    setOpened(false)
    onChoose(selected)
  }

  if (memberCoupons.failed)
    return (
      <Pressable role="button" style={look.line} onPress={memberCoupons.reload}>
        <Text style={[look.text, look.left]}>停车券</Text>
        <Text style={look.state}>加载失败，点击重试</Text>
      </Pressable>
    )

  return (
    <>
      <Pressable role="button" disabled={!hasCoupons} style={look.line} onPress={open}>
        <Text style={[look.text, look.left]}>停车券</Text>
        <Text style={look.state}>
          {(hasCoupons || !memberCoupons.data) && applied.length > 0 ? (
            <Accent>{selectedCarparkCouponText(applied)}</Accent>
          ) : (
            describeAvailability(checkout.couponAvailableStatus, memberCoupons.data?.length)
          )}
        </Text>
        {hasCoupons && <ImagePlus src={getImageUrlByGlobal('icon-right.svg')} style={look.icon} />}
      </Pressable>
      <CarparkCouponsPopup
        visible={isOpened}
        carparkCoupons={carparkCoupons}
        selected={selected}
        rules={rules}
        onClose={() => setOpened(false)}
        onCouponChange={(coupon) => setSelected(getChangeCoupons(selected, coupon, rules))}
        onCarponSubmit={submit}
      />
    </>
  )
}

interface PointsLineProps {
  points: CarparkCheckoutPointDiscount
  isUsed: boolean
  onToggle: () => void
}

export function PointDiscountLine({ points, isUsed, onToggle }: PointsLineProps) {
  const look = useLook()
  const [isRuleOpened, setRuleOpened] = useState(false)
  const [ruleArea, markArea] = [useTouchArea(), useTouchArea()]
  const takesPoints = Number(points.discountPoint) > 0
  return (
    <View style={look.line}>
      <View style={look.left}>
        <View style={look.beside}>
          <Text style={look.text}>积分</Text>
          <Pressable
            role="button"
            aria-label="积分抵扣规则"
            {...ruleArea}
            onPress={() => setRuleOpened(true)}
          >
            <ImagePlus src={getImageUrlByGlobal('icon-coupon.svg')} style={look.icon} />
          </Pressable>
        </View>
        {takesPoints && <Text style={look.subtitle}>使用{points.discountPoint}积分</Text>}
      </View>
      {takesPoints ? (
        <Pressable
          role="checkbox"
          aria-label="使用积分"
          aria-checked={isUsed}
          {...markArea}
          style={look.beside}
          onPress={onToggle}
        >
          <Text style={look.text}>
            <Accent>-￥{points.discountAmount}</Accent>
          </Text>
          <Radio checked={isUsed} />
        </Pressable>
      ) : (
        <Text style={look.state}>
          {Number(points.totalPoint) >= Number(points.rulePoint) ? '已全额抵扣' : '积分不足'}
        </Text>
      )}
      <ParkingFeeCheckoutPointsPopup
        isOpened={isRuleOpened}
        points={points}
        onClose={() => setRuleOpened(false)}
      />
    </View>
  )
}

export function DailyCap({ checkout: { discountLimit, usedDiscountAmount } }: { checkout: CarparkCheckout }) {
  const look = useLook()
  const backgroundColor = hexToRgba(useThemeTones().primary, 0.1)
  if (!discountLimit) return null
  const { limit, unit } = describeDailyCap(discountLimit)
  return (
    <Text style={[look.cap, { backgroundColor }]}>
      每日优惠上限 {limit} {unit}，已优惠 <Accent>{usedDiscountAmount ?? 0}</Accent> {unit}
    </Text>
  )
}

const useLook = createLook({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 20 },
  left: { flex: 1, gap: 6 },
  figures: { width: '35%', alignItems: 'flex-end', gap: 6 },
  beside: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { fontSize: 28, color: '#000' },
  state: { fontSize: 28, color: '#999' },
  subtitle: { fontSize: 24, color: '#999' },
  icon: { width: 32, height: 32 },
  cap: { paddingVertical: 18, paddingHorizontal: 32, fontSize: 24, color: '#333' },
})
