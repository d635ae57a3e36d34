import { useState } from 'react'
import { View } from 'react-native'

import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { VideoPlayer } from '@/platform/media/video'
import { getImageUrlByGlobal } from '@/store/theme'

/** Plays from the moment it is drawn. */
export function VideoPreview({ src, onClose }: { src: string; onClose: () => void }) {
  const look = useLook()
  const [playing, setPlaying] = useState(true)
  return (
    <Modal visible label="视频预览" animation="fade" maskBgColor="rgba(0,0,0,0.85)" onLeave={onClose}>
      <View style={look.preview}>
        <VideoPlayer
          src={src}
          playing={playing}
          controls
          fit="contain"
          style={look.video}
          onPlayingChange={setPlaying}
        />
        <ImagePlus
          src={getImageUrlByGlobal('icon_popup_close.png')}
          alt="关闭预览"
          style={look.close}
          onClick={onClose}
        />
      </View>
    </Modal>
  )
}

const useLook = createLook({
  preview: { alignItems: 'center', gap: 40 },
  video: { width: 750, height: 900 },
  close: { width: 64, height: 64 },
})
