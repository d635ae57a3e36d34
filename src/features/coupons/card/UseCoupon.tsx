import { type ReactNode, useState } from 'react'
import { Pressable, View } from 'react-native'

import { plainText } from '@/common/pure/markup'
import { createLook } from '@/components/look'

import { CardFooter, type CouponCardButton } from './CardFooter'
import { CardBody, CardPanel, type CardProps, CardTouch } from './CardFrame'
import { useCardLook } from './cardStyles'
import type { PartProps } from './couponCardData'
import { ExpandArrow } from './pictureParts'
import { QRCode } from './QRCode'
import { Description, Label, MemberLevel, Quantity, Subsites, Title } from './textParts'
import { Rule } from './valueParts'

export interface UseCouponProps extends CardProps {
  buttons?: CouponCardButton[]
  labelConfig?: { label?: string }
  renderExtra?: () => ReactNode
}

/** One of the member's own coupons. */
export function UseCoupon({ buttons, labelConfig, renderExtra, containerStyle, ...props }: UseCouponProps) {
  const card = { ...props, scene: 'use' } as const
  const { coupon, scene } = card
  const look = useCardLook(scene)
  const own = useLook()
  return (
    <CardTouch {...card} dims>
      <CardBody {...card} containerStyle={[own.body, containerStyle]}>
        <View style={own.ticket}>
          <CardPanel {...card} />
          <View style={look.content}>
            <View style={own.head}>
              <View style={own.texts}>
                <Title name={coupon.couponRule?.name} scene={scene} />
                <Subsites {...card} />
                <MemberLevel {...card} />
              </View>
              <Quantity coupon={coupon} />
              <Label label={labelConfig?.label} scene={scene} />
              <QRCode {...card} />
            </View>
            {!!coupon.pictureUrl && <Rule {...card} />}
            {renderExtra?.()}
            <CardFooter {...card} buttons={buttons} />
          </View>
        </View>
        {plainText(coupon.couponRule?.instructions) !== '' && <Instructions {...card} />}
      </CardBody>
    </CardTouch>
  )
}

/** Their first line, until the member opens them. The whole row opens them, since the arrow is too small to tap. */
function Instructions({ coupon, scene }: PartProps) {
  const own = useLook()
  const [isOpen, setOpen] = useState(false)
  return (
    <Pressable accessible={false} tabIndex={-1} style={own.instructions} onPress={() => setOpen(!isOpen)}>
      <View style={own.texts}>
        <Description coupon={coupon} scene={scene} numberOfLines={isOpen ? undefined : 1} />
      </View>
      <ExpandArrow expand={isOpen} onChange={setOpen} scene={scene} />
    </Pressable>
  )
}

const useLook = createLook(
  {
    body: { flexDirection: 'column' },
    ticket: { flexDirection: 'row' },
    head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    texts: { flex: 1, gap: 6 },
    instructions: {
      flexDirection: 'row',
      gap: 16,
      paddingVertical: 14,
      paddingHorizontal: 20,
      borderTopWidth: 2,
      borderColor: '#f2f2f2',
    },
  },
  { instructions: { borderTopWidth: 1, borderColor: '#000' } },
)
