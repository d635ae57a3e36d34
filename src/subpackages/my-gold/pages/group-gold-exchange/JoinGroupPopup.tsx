import { Pressable, Text } from 'react-native'

import { useAction } from '@/components/hooks/useAction'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { ModalBackground } from '@/components/overlays/ModalBackground'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { posterRefusal, savePictureToAlbum } from '@/components/poster/savePictureToAlbum'
import { downloadFile } from '@/platform/media/files'
import { switchTab } from '@/platform/navigation/router'
import { getImageUrlByGlobal } from '@/store/theme'

const toMemberCentre = () => void switchTab({ url: '/pages/member-center/index' })

/** The group's code, for who is not its member. There is nothing to exchange then: every way out leaves the page. */
export function JoinGroupPopup({ isOpen }: { isOpen: boolean }) {
  const look = useLook()
  const code = getImageUrlByGlobal('tebrin-wechat.png')
  const saveImg = useAction(async () => {
    const isSaved = await savePictureToAlbum(() => downloadFile(code), posterRefusal)
    return isSaved ? toMemberCentre : undefined
  })
  return (
    <Modal visible={isOpen} animation="fade" label="成为集团会员" onLeave={toMemberCentre}>
      <ModalBackground style={look.panel}>
        <Pressable role="img" aria-label="集团二维码" onLongPress={saveImg.run}>
          <ImagePlus src={code} style={look.code} />
        </Pressable>
        <Text style={look.text}>在小程序上可长按识别二维码 关注我吧</Text>
      </ModalBackground>
      <Pressable role="button" style={look.save} onPress={saveImg.run}>
        <ImagePlus src={getImageUrlByGlobal('download.png')} style={look.icon} />
        <Text style={look.text}>保存图片</Text>
      </Pressable>
    </Modal>
  )
}

const useLook = createLook({
  panel: {
    alignItems: 'center',
    gap: 32,
    padding: 48,
    overflow: 'hidden',
    borderRadius: 24,
    backgroundColor: '#fff',
  },
  code: { width: 400, height: 400 },
  text: { fontSize: 26, color: '#333' },
  save: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 40,
    paddingVertical: 20,
    paddingHorizontal: 48,
    borderRadius: 44,
    backgroundColor: '#fff',
  },
  icon: { width: 40, height: 40 },
})
