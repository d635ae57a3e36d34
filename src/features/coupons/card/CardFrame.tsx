import type { ReactNode } from 'react'
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useStore } from '@/store/store'
import { isSimplicityTheme } from '@/store/theme'

import { useCardColor, useCardLook } from './cardStyles'
import type { PartProps, TagConfig } from './couponCardData'
import { Cover, Thumbnail } from './pictureParts'
import { Tags } from './Tags'
import { Condition, Value } from './valueParts'

/** What every card takes. */
export interface CardProps extends Omit<PartProps, 'scene'> {
  onClick?: () => void
  /** "CouponDetail" on the coupon's own page. */
  pageSource?: string
  tagConfig?: TagConfig
  ruleConfig?: { hide?: boolean }
  containerStyle?: StyleProp<ViewStyle>
  thumbnailStyle?: StyleProp<ViewStyle>
}

/** The border of a card. */
export function CardBody({
  scene,
  disabled,
  containerStyle,
  children,
}: CardProps & PartProps & { children: ReactNode }) {
  const look = useCardLook(scene)
  const color = useCardColor(disabled)
  const border = !useStore(isSimplicityTheme) && { borderColor: hexToRgba(color, 0.2) }
  return <View style={[look.container, border, containerStyle]}>{children}</View>
}

/** The picture of a coupon, or else its value and threshold, under its tags. */
export function CardPanel({
  coupon,
  scene,
  disabled,
  pageSource,
  tagConfig,
  thumbnailStyle,
}: CardProps & PartProps) {
  const part = { coupon, scene, disabled }
  return (
    <Thumbnail {...part} thumbnailStyle={thumbnailStyle}>
      {coupon.pictureUrl ? (
        <Cover pictureUrl={coupon.pictureUrl} scene={scene} />
      ) : (
        <>
          <Value {...part} unit="symbol" pageSource={pageSource} />
          <Condition coupon={coupon} scene={scene} />
        </>
      )}
      <Tags {...part} tagConfig={tagConfig} />
    </Thumbnail>
  )
}

interface TouchProps extends Pick<CardProps, 'onClick'>, Pick<PartProps, 'scene'> {
  dims?: boolean
  children: ReactNode
}

/** A card holds buttons of its own, so it is no button itself: screen readers would not reach them. */
export function CardTouch({ scene, onClick, dims, children }: TouchProps) {
  const look = useCardLook(scene)
  if (!onClick) return <View style={look.coupon}>{children}</View>
  return (
    <Pressable
      accessible={false}
      role="link"
      style={({ pressed }) => [look.coupon, dims && pressed && { opacity: 0.7 }]}
      onPress={() => onClick()}
    >
      {children}
    </Pressable>
  )
}
