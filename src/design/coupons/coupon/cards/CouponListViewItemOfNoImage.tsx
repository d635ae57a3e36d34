import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'

import { getThemeColor } from '../settings'
import { getReceiveLevel, getValidity, getValueOrKind } from './cardTexts'
import { CouponValueText } from './CouponValueText'
import { ListCardFrame } from './ListCardFrame'
import { type CardProps, useCouponCard } from './useCouponCard'

const DIMMED = '#ccc'

/** A plain ticket. Its colour shows at the right, where the picture over it is clear. */
export function CouponListViewItemOfNoImage(props: CardProps) {
  const look = useLook()
  const card = useCouponCard(props)
  const color = card.disabled ? DIMMED : getThemeColor(props.settings)
  const dimmed = card.disabled && { color: DIMMED }
  const { coupon } = props
  const { name, limitDescription } = coupon.couponRule
  const level = getReceiveLevel(coupon)
  return (
    <ListCardFrame
      {...props}
      card={card}
      art="banner"
      color={color}
      ticketStyle={[look.ticket, { backgroundColor: color }]}
    >
      <View style={look.value}>
        <CouponValueText parts={getValueOrKind(coupon)} color={color} />
      </View>
      <View style={look.main}>
        <Text numberOfLines={2} style={[look.name, dimmed]}>
          {name}
        </Text>
        {!!limitDescription && (
          <Text numberOfLines={1} style={look.line}>
            {limitDescription}
          </Text>
        )}
        {!!level && (
          <Text numberOfLines={1} style={[look.line, dimmed]}>
            {level}
          </Text>
        )}
        <Text style={[look.line, dimmed]}>{getValidity(coupon, '-')}</Text>
      </View>
      <Pressable {...card.buttonProps} style={look.button}>
        <Text style={look.caption}>{card.caption}</Text>
      </Pressable>
    </ListCardFrame>
  )
}

const useLook = createLook({
  ticket: { minHeight: 200 },
  value: { width: '28%', alignItems: 'center', justifyContent: 'center' },
  main: { flex: 1, paddingVertical: 16, paddingRight: 16, justifyContent: 'center', rowGap: 6 },
  name: { fontSize: 28, lineHeight: 38, fontWeight: '500', color: '#000' },
  line: { fontSize: 20, lineHeight: 28, color: '#999' },
  button: { width: '22%', alignItems: 'center', justifyContent: 'center' },
  caption: { fontSize: 26, fontWeight: '500', color: '#fff' },
})
