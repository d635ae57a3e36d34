import { Pressable, StyleSheet, Text, View } from 'react-native'

import { CouponReceiveStatus as Status } from '@/common/enums/coupon'
import { hexToRgba } from '@/common/pure/colors'
import { createLook } from '@/components/look'
import type { ShelfCoupon } from '@/services/coupons/coupon'

import { getCondition, getValueParts } from './cardTexts'
import { CouponValueText } from './CouponValueText'
import { type CouponCard, isClaimState, isHeldState } from './useCouponCard'

interface Props {
  coupon: ShelfCoupon
  card: CouponCard
  color: string
  /** The share of the ticket beyond its tear line. */
  width: `${number}%`
}

function getButtonColors(state: Status, color: string) {
  if (isHeldState(state))
    return { box: { borderWidth: StyleSheet.hairlineWidth, borderColor: color }, text: color }
  const isAlive = isClaimState(state) || state === Status.Reminder || state === Status.Subscribed
  return { box: { backgroundColor: isAlive ? color : '#ccc' }, text: '#fff' }
}

/** The stub of a ticket: its value, its condition and its button. */
export function ClaimPanel({ coupon, card, color, width }: Props) {
  const look = useLook()
  const isTinted = isClaimState(card.state)
  const button = getButtonColors(card.state, color)
  const condition = getCondition(coupon)
  return (
    <View style={[look.panel, { width }, isTinted && { backgroundColor: hexToRgba(color, 0.03) }]}>
      <View style={look.tear}>
        <View style={[styles.dashes, { borderColor: isTinted ? hexToRgba(color, 0.05) : '#EDEDED' }]} />
      </View>
      <CouponValueText parts={getValueParts(coupon)} color={color} />
      {!!condition && <Text style={[look.condition, { color }]}>{condition}</Text>}
      <Pressable {...card.buttonProps} style={[look.button, button.box]}>
        <Text style={[look.caption, { color: button.text }]}>{card.caption}</Text>
      </Pressable>
    </View>
  )
}

// Phones dash a border only when it runs all around: three sides of this one are cut away.
const styles = StyleSheet.create({ dashes: { flex: 1, width: 4, borderWidth: 1, borderStyle: 'dashed' } })

const useLook = createLook({
  panel: { paddingVertical: 20, paddingHorizontal: 8, alignItems: 'center', justifyContent: 'center' },
  tear: { position: 'absolute', left: 0, top: 16, bottom: 16, width: 2, overflow: 'hidden' },
  condition: { fontSize: 22, lineHeight: 32, textAlign: 'center' },
  button: {
    minWidth: 144,
    minHeight: 52,
    marginTop: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
  },
  caption: { fontSize: 24 },
})
