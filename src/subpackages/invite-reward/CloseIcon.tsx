import { Pressable, type StyleProp, type ViewStyle } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

export function CloseIcon({ style, onPress }: { style: StyleProp<ViewStyle>; onPress: () => void }) {
  const look = useLook()
  return (
    <Pressable role="button" aria-label="关闭" hitSlop={8} style={[look.icon, style]} onPress={onPress}>
      <ImagePlus src={getImageUrlByGlobal('btn_close.png')} style={look.icon} />
    </Pressable>
  )
}

const useLook = createLook({ icon: { width: 72, height: 72 } })
