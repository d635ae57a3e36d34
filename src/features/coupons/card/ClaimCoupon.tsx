import { View } from 'react-native'

import { createLook } from '@/components/look'

import { CardFooter, type CouponCardButton } from './CardFooter'
import { CardBody, CardPanel, type CardProps, CardTouch } from './CardFrame'
import { useCardLook } from './cardStyles'
import { Watermark } from './pictureParts'
import { MemberLevel, Title } from './textParts'
import { Rule } from './valueParts'

interface Props extends Omit<CardProps, 'disabled'> {
  buttons?: CouponCardButton[]
  /** "received", or any other text for a coupon that has run out. */
  watermark?: string
}

/** A coupon with the buttons that claim or use it. */
export function ClaimCoupon({ buttons, watermark, ...props }: Props) {
  const card = { ...props, scene: 'claim' } as const
  const look = useCardLook(card.scene)
  const own = useLook()
  const { couponRule, pictureUrl, memberCardLevels } = card.coupon
  return (
    <CardTouch {...card} dims>
      <CardBody {...card}>
        <CardPanel {...card} />
        <View style={look.content}>
          <Watermark watermark={watermark} scene={card.scene} />
          <View style={!!pictureUrl && own.besidePicture}>
            <Title
              name={couponRule?.name}
              scene={card.scene}
              numberOfLines={pictureUrl && memberCardLevels?.length ? 1 : 2}
            />
            <MemberLevel {...card} style={own.levels} />
          </View>
          {!!pictureUrl && <Rule {...card} />}
          <CardFooter {...card} buttons={buttons} />
        </View>
      </CardBody>
    </CardTouch>
  )
}

const useLook = createLook({ besidePicture: { minHeight: 84 }, levels: { marginTop: 18 } })
