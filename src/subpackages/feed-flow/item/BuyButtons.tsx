import { Pressable, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Price } from '@/components/texts/Price'
import { StyleSelectorType } from '@/features/goods/selector/StyleSelectorType'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import type { ButtonSet, BuyAction } from '../buttonSets'

/** One capsule: a wide button, or the cart icon and a button as its two halves. */
export function BuyButtons({
  cart,
  label,
  price,
  action,
  onPress,
}: ButtonSet & { onPress: (action: BuyAction) => void }) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const tint = useStore((state) => state.theme.entity?.button?.gradient?.from) ?? primary

  return (
    <View style={look.capsule}>
      {cart && (
        <Pressable
          role="button"
          aria-label={cart === StyleSelectorType.Cart ? '加入购物车' : '单独购买'}
          style={[look.cart, !isSimple && { backgroundColor: hexToRgba(tint, 0.1) }]}
          onPress={() => onPress(cart)}
        >
          <ImagePlus
            src={getImageUrlByGlobal('feeds/icon_cart.png')}
            tintColor={isSimple ? '#000' : tint}
            style={look.icon}
          />
        </Pressable>
      )}
      <ThemeButton
        disabled={!action}
        style={[look.button, cart && look.half]}
        onPress={() => action && onPress(action)}
      >
        {price != null ? (
          <>
            <Text style={look.line}>{label}</Text>
            <Price sign="¥" amount={price} style={look.line} />
          </>
        ) : (
          label
        )}
      </ThemeButton>
    </View>
  )
}

const useLook = createLook(
  {
    capsule: { width: 320, minHeight: 80, flexDirection: 'row' },
    cart: {
      width: 112,
      alignItems: 'center',
      justifyContent: 'center',
      borderTopLeftRadius: 40,
      borderBottomLeftRadius: 40,
    },
    icon: { width: 44, height: 44 },
    button: { flex: 1, borderRadius: 40 },
    half: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
    line: { fontSize: 24, lineHeight: 30, fontWeight: 500, color: '#fff' },
  },
  { cart: { borderWidth: 2, borderRightWidth: 0, borderColor: '#000' }, line: { color: '#000' } },
)
