import { Pressable } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal, isSimplicityTheme } from '@/store/theme'

import { showCouponQRCode } from '../actions/showCouponQRCode'
import { useCardColor, useCardLook } from './cardStyles'
import type { PartProps } from './couponCardData'

/** The way from a card to the code that a shop scans. */
export function QRCode({ coupon: { qrcodeConfig }, scene, disabled }: PartProps) {
  const look = useCardLook(scene)
  const isInert = !!(disabled || qrcodeConfig?.disabled)
  const color = useCardColor(isInert)
  const backgroundColor = useStore(isSimplicityTheme) ? 'transparent' : hexToRgba(color, 0.05)
  if (!qrcodeConfig?.couponNo && !qrcodeConfig?.couponInfos?.length) return null
  return (
    <Pressable
      role="button"
      aria-label="出示券码"
      // Said to be disabled, it would take only taps on its icon on Android.
      accessible={!isInert}
      aria-hidden={isInert}
      hitSlop={8}
      style={({ pressed }) => [look.qrcodeWrapper, { backgroundColor }, pressed && { opacity: 0.7 }]}
      // It takes the tap also while inert, or the card beneath would.
      onPress={() => isInert || showCouponQRCode(qrcodeConfig)}
    >
      <ImagePlus src={getImageUrlByGlobal('coupon/icon-qrcode.png')} tintColor={color} style={look.qrcode} />
    </Pressable>
  )
}
