import { Pressable, Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { Image } from '@/components/pictures/Image'
import { pickPictures, type Source } from '@/platform/media/album'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { getImageUrlByGlobal } from '@/store/theme'

const sources = [
  { source: 'camera', label: '拍照', icon: 'icon-camera.png' },
  { source: 'album', label: '从相册选择', icon: 'icon-photo.png' },
] as const

interface Props {
  isOpened: boolean
  /** How many pictures may still be chosen. */
  count: number
  onSuccess: (paths: string[]) => void
  onClose: () => void
}

export function CommentPicSelectorPopup({ isOpened, count, onSuccess, onClose }: Props) {
  const look = useLook()

  async function choose(source: Source) {
    try {
      const pictures = await pickPictures({ count, from: [source] })
      if (pictures.length > 0) onSuccess(pictures.map(({ path }) => path))
    } catch (error) {
      requestErrorHandler(error, '选择图片失败')
    }
  }

  return (
    <BottomSheet title="添加照片" visible={isOpened} onLeave={onClose}>
      <View style={look.panel}>
        <View style={look.tiles}>
          {sources.map(({ source, label, icon }) => (
            <Pressable key={source} role="button" style={look.tile} onPress={() => void choose(source)}>
              <Image source={getImageUrlByGlobal(icon)} accessibilityLabel="" style={look.icon} />
              <Text style={look.label}>{label}</Text>
            </Pressable>
          ))}
        </View>
        <ThemeButton type="default" style={look.cancel} onPress={onClose}>
          取消
        </ThemeButton>
      </View>
    </BottomSheet>
  )
}

const useLook = createLook({
  panel: { minHeight: 348, justifyContent: 'space-between', padding: 32, paddingTop: 16 },
  tiles: { flexDirection: 'row', justifyContent: 'space-between' },
  tile: {
    width: 328,
    height: 160,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    borderRadius: 16,
    backgroundColor: '#f6f6f6',
  },
  icon: { width: 56, height: 56 },
  label: { fontSize: 24, color: '#666' },
  cancel: { height: 88, borderRadius: 44, borderColor: '#dcdcdc' },
})
