import type { ComponentProps } from 'react'
import { Pressable, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'

import { useCardLook } from './cardStyles'
import type { PartProps } from './couponCardData'
import { TimeLimit } from './textParts'

export interface CouponCardButton extends Omit<ComponentProps<typeof ThemeButton>, 'children'> {
  text: string
}

/** How long a coupon is good, and what can be done with it. */
export function CardFooter({ coupon, scene, buttons }: PartProps & { buttons?: CouponCardButton[] }) {
  const look = useCardLook(scene)
  return (
    <View style={[look.extraFlex, look.rowRelative]}>
      <View style={look.footerStart}>
        <TimeLimit coupon={coupon} scene={scene} />
      </View>
      <View style={look.buttons}>
        {buttons?.map(({ text, style, ...button }, index) => (
          // A disabled button would let its tap through to the card.
          <Pressable key={index} accessible={false} tabIndex={-1} onPress={() => {}}>
            <ThemeButton lableStyle={look.buttonLabelStyle} {...button} style={[look.button, style]}>
              {text}
            </ThemeButton>
          </Pressable>
        ))}
      </View>
    </View>
  )
}
