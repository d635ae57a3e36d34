import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { PicturePopup } from '@/components/overlays/PicturePopup'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  isOpened: boolean
  picUrl?: string | null
  content?: string | null
  /** The operator's own. */
  background?: string | null
  onClose: () => void
}

export function WheelDrawRewardPopup({ isOpened, picUrl, content, background, onClose }: Props) {
  const look = useLook()
  return (
    <Modal
      visible={isOpened}
      animation="scale"
      maskBgColor="rgba(0, 0, 0, 0.7)"
      label="抽奖结果"
      onBack={onClose}
    >
      <PicturePopup closePicture="icon_popup_close.png" onClose={onClose}>
        <View style={look.box}>
          <BackgroundImage
            src={background || getImageUrlByGlobal('wheel_draw_reward_popup_bg.png')}
            resizeMode="stretch"
          />
          <View style={look.frame}>
            {!!picUrl && <ImagePlus src={picUrl} mode="widthFix" style={look.picture} />}
          </View>
          <Text style={look.content}>{content}</Text>
        </View>
      </PicturePopup>
    </Modal>
  )
}

const useLook = createLook({
  box: { width: 520, height: 636, paddingTop: 188, alignItems: 'center' },
  frame: { width: 220, height: 250, overflow: 'hidden' },
  picture: { width: 220 },
  content: { width: 376, marginTop: 24, fontSize: 24, fontWeight: 500, textAlign: 'center', color: '#000' },
})
