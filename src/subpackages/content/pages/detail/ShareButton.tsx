import { Pressable, type StyleProp, type ViewStyle } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

/** Lies at the right edge of a picture or a video. */
export function ShareButton({ style, onPress }: { style: StyleProp<ViewStyle>; onPress: () => void }) {
  const look = useLook()
  return (
    <Pressable role="button" aria-label="分享" style={[look.button, style]} onPress={onPress}>
      <ImagePlus src={getImageUrlByGlobal('note-share.png')} style={look.icon} />
    </Pressable>
  )
}

const useLook = createLook({
  button: {
    position: 'absolute',
    right: 32,
    width: 88,
    height: 88,
    borderRadius: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  icon: { width: 48, height: 48 },
})
