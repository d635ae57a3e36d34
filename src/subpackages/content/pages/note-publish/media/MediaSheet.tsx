import { Pressable, Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal, isSimplicityModalBackground } from '@/store/theme'

import type { MediaSource } from './useMediaChoice'

const items = [
  { source: 'camera', text: '手机拍照', icon: 'content/icon_camera_select.png' },
  { source: 'album', text: '访问相册', icon: 'content/icon_photo.png' },
  { source: 'video', text: '访问视频', icon: 'content/icon_live.png' },
] as const

interface Props {
  visible: boolean
  offersVideo: boolean
  onChoose: (source: MediaSource) => void
  onClose: () => void
}

export function MediaSheet({ visible, offersVideo, onChoose, onClose }: Props) {
  const look = useLook()
  const isOnGradient = !!useStore(isSimplicityModalBackground)
  return (
    <BottomSheet visible={visible} title="获取照片或者视频" enableThemeBackground onLeave={onClose}>
      <View style={look.items}>
        {items
          .filter(({ source }) => offersVideo || source !== 'video')
          .map(({ source, text, icon }) => (
            <Pressable
              key={source}
              role="button"
              style={[look.item, isOnGradient && look.outlined]}
              onPress={() => onChoose(source)}
            >
              <ImagePlus src={getImageUrlByGlobal(icon)} style={look.icon} />
              <Text style={look.text}>{text}</Text>
            </Pressable>
          ))}
      </View>
      <ThemeButton style={look.cancel} onPress={onClose}>
        取消
      </ThemeButton>
    </BottomSheet>
  )
}

const useLook = createLook({
  items: { flexDirection: 'row', gap: 24, paddingHorizontal: 32, paddingTop: 16 },
  item: {
    flex: 1,
    alignItems: 'center',
    gap: 16,
    paddingVertical: 40,
    borderRadius: 16,
    backgroundColor: '#f6f6f6',
  },
  outlined: { borderWidth: 1, borderColor: '#00000026', borderRadius: 8, backgroundColor: 'transparent' },
  icon: { width: 56, height: 56 },
  text: { fontSize: 26, color: '#333' },
  cancel: { minHeight: 84, margin: 32 },
})
