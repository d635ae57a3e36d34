import { Pressable, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

import { openProfileEditor } from './openProfileEditor'

/** Reminds members that completing their profile still earns something. */
export function CompleteProfileWrap({ hiddenButton = false }: { hiddenButton?: boolean }) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  return (
    <View style={[look.strip, { backgroundColor: hexToRgba(color, 0.05) }]}>
      <Image source={getImageUrlByGlobal('complete_profile_icon.png')} tintColor={color} style={look.icon} />
      <Text style={[look.text, { color }]}>完善会员资料尊享更多会员权益</Text>
      {!hiddenButton && (
        <Pressable
          role="link"
          hitSlop={12}
          style={[look.button, { borderColor: color }]}
          onPress={openProfileEditor}
        >
          <Text style={[look.label, { color }]}>去完善</Text>
          <Image
            source={getImageUrlByGlobal('complete_profile_icon_right.png')}
            tintColor={color}
            style={look.arrow}
          />
        </Pressable>
      )}
    </View>
  )
}

const useLook = createLook({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 32, paddingVertical: 16 },
  icon: { width: 36, height: 36 },
  text: { flex: 1, fontSize: 26, lineHeight: 36 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingLeft: 20,
    paddingRight: 12,
    borderWidth: 1,
    borderRadius: 24,
    backgroundColor: '#fff',
  },
  label: { fontSize: 24 },
  arrow: { width: 24, height: 24 },
})
