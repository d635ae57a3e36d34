import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native'

import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

import { CartButtonSizeEnum, CartModeEnum } from './cardEnums'

interface Props {
  mode?: CartModeEnum
  text?: string
  size?: CartButtonSizeEnum
  color?: string
  /** For screen readers, where the text does not say what is bought. */
  label?: string
  customStyles?: StyleProp<ViewStyle>
  onClick?: () => void
}

const sizes = {
  [CartButtonSizeEnum.Small]: { minWidth: 54, minHeight: 20, fontSize: 10 },
  [CartButtonSizeEnum.Normal]: { minWidth: 64, minHeight: 24, fontSize: 12 },
  [CartButtonSizeEnum.Large]: { minWidth: 80, minHeight: 30, fontSize: 12 },
}

const iconBox = { width: 24, height: 24 }

const modes: Partial<Record<CartModeEnum, { picture?: string; isFilled?: boolean; borderRadius?: number }>> =
  {
    [CartModeEnum.AddIcon]: { picture: 'icon_buy_plus.png' },
    [CartModeEnum.CartIcon]: { picture: 'icon_buy_car.png', isFilled: true, borderRadius: 50 },
    [CartModeEnum.RadiusButton]: { isFilled: true, borderRadius: 30 },
    [CartModeEnum.RectButton]: { isFilled: true, borderRadius: 0 },
  }

export function CartButton({
  mode = CartModeEnum.AddIcon,
  text = '立即购买',
  size = CartButtonSizeEnum.Normal,
  color = '#007046',
  label = text,
  customStyles,
  onClick,
}: Props) {
  const { fontSize, ...box } = sizes[size]
  const { picture, isFilled, borderRadius } = modes[mode] ?? {}
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={12}
      style={({ pressed }) => [
        styles.button,
        !picture && box,
        customStyles,
        !!picture && iconBox,
        isFilled && { backgroundColor: color, borderRadius },
        pressed && styles.pressed,
      ]}
      onPress={() => onClick?.()}
    >
      {picture ? (
        <ImagePlus src={getImageUrlByGlobal(picture)} style={iconBox} />
      ) : (
        <Text numberOfLines={1} style={[styles.text, { fontSize }]}>
          {text}
        </Text>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: { maxWidth: '100%', alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  text: { paddingHorizontal: 6, color: '#fff' },
})
