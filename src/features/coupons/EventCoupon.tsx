import { Text, View } from 'react-native'

import type { ConsumeCondition, CouponType, CouponValueType } from '@/common/enums/coupon'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { transformCondition, transformCouponValue } from '@/services/coupons/couponDisplay'
import { getImageUrlByGlobal } from '@/store/theme'

import { describePeriod } from './describePeriod'

interface Props {
  couponType: CouponType
  couponValue?: number | string | null
  couponValueType: CouponValueType
  startTime?: string | null
  endTime?: string | null
  title?: string | null
  quantity?: number | null
  consumeRuleCondition: ConsumeCondition
  conditionLowerValue?: number | null
}

/** Larger letters would not fit on the ticket. */
const LARGEST = 1.4

/** A coupon that the member has got, as a ticket. */
export function EventCoupon({
  couponType,
  couponValue,
  couponValueType,
  startTime,
  endTime,
  title,
  quantity,
  consumeRuleCondition,
  conditionLowerValue,
}: Props) {
  const look = useLook()
  const worth = { type: couponValueType, value: couponValue }
  const rule = { condition: consumeRuleCondition, conditionLowerValue }
  const [symbol, value = '券包', unit] = transformCouponValue(worth, couponType, consumeRuleCondition)
  // Cut by its ticket, a number would read as another one: a long one takes the size of words, and neither it nor the
  // dates grow with the phone's font.
  const isShortNumber = value.length <= 3 && Number.isFinite(Number(value))
  return (
    <View style={look.ticket}>
      <BackgroundImage src={getImageUrlByGlobal('event_coupon_bg.png')} resizeMode="stretch" />
      <View style={look.left}>
        <Text numberOfLines={1} allowFontScaling={false} style={look.price}>
          <Text style={look.symbol}>{symbol}</Text>
          <Text style={isShortNumber ? look.number : look.word}>{value}</Text>
          <Text style={look.symbol}>{unit}</Text>
        </Text>
        <Text numberOfLines={1} maxFontSizeMultiplier={LARGEST} style={look.rule}>
          {transformCondition(rule, couponType)}
        </Text>
      </View>
      <View style={look.right}>
        <Text numberOfLines={1} maxFontSizeMultiplier={LARGEST} style={look.title}>
          {title}
        </Text>
        <Text numberOfLines={1} allowFontScaling={false} style={look.time}>
          {describePeriod(startTime, endTime)}
        </Text>
        {quantity != null && (
          <Text maxFontSizeMultiplier={LARGEST} style={look.quantity}>{`${quantity}张`}</Text>
        )}
      </View>
    </View>
  )
}

const red = '#ff3b30'

const useLook = createLook({
  ticket: { width: 478, height: 140, flexDirection: 'row', overflow: 'hidden' },
  left: { width: 144, height: '100%', alignItems: 'center', justifyContent: 'center' },
  price: { height: 56, lineHeight: 56, color: red },
  number: { fontSize: 52 },
  word: { fontSize: 40 },
  symbol: { fontSize: 24 },
  rule: { fontSize: 18, lineHeight: 32, color: red, textAlign: 'center' },
  right: { width: 334, paddingTop: 32, paddingBottom: 28, paddingLeft: 24, justifyContent: 'space-between' },
  title: { width: 236, fontSize: 26, fontWeight: '500', color: '#000' },
  time: { width: 250, fontSize: 20, color: '#666666' },
  quantity: {
    position: 'absolute',
    top: 32,
    right: 0,
    width: 74,
    lineHeight: 76,
    fontSize: 22,
    color: red,
    textAlign: 'center',
  },
})
