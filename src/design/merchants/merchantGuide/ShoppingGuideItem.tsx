/*
 * Draws one shopping guide as a card with avatar, name and a contact button, lying or standing by
 * mode. The button alone reacts to a tap, and the parent decides through onOpen what follows.
 */
import { Pressable, Text, View, type ViewStyle } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { MerchantUser } from '@/services/merchants/merchant'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  user: MerchantUser
  /**
   * Also the key of the matching entry in useLook, so the names must agree.
   */
  mode: 'horizontal' | 'vertical'
  style?: ViewStyle
  onOpen: () => void
}

/**
 * An empty path falls back to the default photo just as a missing one does. GuideCardPopup uses
 * this too, so a guide looks the same in both places.
 */
export const avatarOf = (guide: MerchantUser) =>
  guide.avatar?.path || getImageUrlByGlobal('default-photo@2x.png')

/**
 * The given style comes last and wins over the card's own. A missing name becomes an empty string
 * in the button's label, which would otherwise read "undefined".
 */
export function ShoppingGuideItem({ user, mode, style, onOpen }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <View style={[look.card, look[mode], style]}>
      <ImagePlus src={avatarOf(user)} style={look.avatar} />
      <View style={mode === 'horizontal' && look.besideAvatar}>
        <Text numberOfLines={1} style={look.name}>
          {user.name}
        </Text>
      </View>
      <Pressable
        role="button"
        aria-label={`${user.name ?? ''}的名片`}
        hitSlop={10}
        style={[look.button, { backgroundColor: primary }]}
        onPress={onOpen}
      >
        <Text style={look.label}>加微信</Text>
      </Pressable>
    </View>
  )
}

/**
 * In a standing card 316 - 64 of padding leaves 252 for parts of 112, 44 and 48, so space-between
 * makes two gaps of 24. In a lying card the name's box takes the free width and pushes the button
 * to the right edge.
 */
const useLook = createLook({
  card: { borderRadius: 16, overflow: 'hidden', alignItems: 'center', backgroundColor: '#fff' },
  horizontal: { width: 686, height: 160, paddingHorizontal: 24, flexDirection: 'row' },
  vertical: { width: 208, height: 316, paddingVertical: 32, justifyContent: 'space-between' },
  avatar: { width: 112, height: 112, borderRadius: 56, borderWidth: 1, borderColor: '#000' },
  besideAvatar: { flex: 1, marginLeft: 24 },
  name: { maxWidth: 188, fontSize: 32, lineHeight: 44, fontWeight: 500, color: '#000' },
  button: { width: 112, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 24, color: '#fff' },
})
