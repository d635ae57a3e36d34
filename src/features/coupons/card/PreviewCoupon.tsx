import type { ReactNode } from 'react'
import { View } from 'react-native'

import { CardBody, CardPanel, type CardProps, CardTouch } from './CardFrame'
import { useCardLook } from './cardStyles'
import { MemberLevel, Subsites, Title } from './textParts'
import { Rule } from './valueParts'

export interface PreviewCouponProps extends CardProps {
  renderExtra?: () => ReactNode
}

/** A coupon that is shown for information. */
export function PreviewCoupon({ renderExtra, ...props }: PreviewCouponProps) {
  const card = { ...props, scene: 'preview' } as const
  const look = useCardLook(card.scene)
  return (
    <CardTouch {...card}>
      <CardBody {...card}>
        <CardPanel {...card} />
        <View style={look.content}>
          <Title name={card.coupon.couponRule?.name} scene={card.scene} />
          <Subsites {...card} />
          {!!card.coupon.pictureUrl && <Rule {...card} />}
          {renderExtra && <View style={look.extra}>{renderExtra()}</View>}
          <MemberLevel {...card} />
        </View>
      </CardBody>
    </CardTouch>
  )
}
