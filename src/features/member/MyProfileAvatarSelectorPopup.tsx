import { Pressable, Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { explainAlbumUse } from '@/components/uploads/explainAlbumUse'
import { pickPictures } from '@/platform/media/album'
import { isAlbum, urlToBase64 } from '@/platform/media/pictureFiles'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal, isSimplicityModalBackground } from '@/store/theme'

interface Props {
  /** Is given the picture as a data URL. */
  onGetTheCurrentAvatar: (picture: string) => void
  onClose?: (panel: 'photo') => void
}

/** Lets the member choose a picture from the album, for a sheet to hold. */
export function MyProfileAvatarSelectorPopup({ onGetTheCurrentAvatar, onClose }: Props) {
  const look = useLook()
  const isOnGradient = useStore(isSimplicityModalBackground)

  async function onChooseImage() {
    if (!(await isAlbum())) {
      onClose?.('photo')
      if (!(await explainAlbumUse())) return
    }
    const [picture] = await pickPictures({ from: ['album'] })
    if (picture) onGetTheCurrentAvatar(await urlToBase64(picture.path))
  }

  return (
    <View style={look.panel}>
      <Pressable
        role="button"
        style={({ pressed }) => [look.tile, isOnGradient && look.clear, pressed && look.pressed]}
        onPress={() =>
          void onChooseImage().catch((error) => requestErrorHandler(error, '上传失败，请检查网络！'))
        }
      >
        <Image source={getImageUrlByGlobal('icon-photo.png')} style={look.icon} />
        <Text style={look.label}>{' 访问相册'}</Text>
      </Pressable>
      <ThemeButton type="default" style={look.cancel} onPress={() => onClose?.('photo')}>
        取消
      </ThemeButton>
    </View>
  )
}

const useLook = createLook({
  panel: { width: '100%', minHeight: 420, padding: 32, justifyContent: 'space-between' },
  tile: {
    width: 240,
    height: 200,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    borderRadius: 24,
    backgroundColor: '#f6f6f6',
  },
  clear: { borderWidth: 1, borderColor: '#999', backgroundColor: 'transparent' },
  pressed: { opacity: 0.6 },
  icon: { width: 64, height: 64 },
  label: { fontSize: 26, color: '#666' },
  cancel: { width: '100%', height: 88, borderRadius: 44 },
})
