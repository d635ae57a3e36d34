import { type ReactNode, useState } from 'react'
import { Pressable, View } from 'react-native'

import { Image } from '@/components/pictures/Image'
import { useWindow } from '@/platform/window'
import { getImageUrlByGlobal } from '@/store/theme'

import { createLook } from '../look'
import { ImagePlus } from '../pictures/ImagePlus'

interface Props {
  onClose: () => void
  closePicture?: string
  children: ReactNode
}

/** Something to look at in the middle of a modal, with a close button under it. On a low screen it is drawn smaller. */
export function PicturePopup({ onClose, closePicture = 'btn_close.png', children }: Props) {
  const look = useLook()
  const { height, insets } = useWindow()
  const [ownHeight, setOwnHeight] = useState(0)
  const room = height - 2 * insets.top
  return (
    <View
      style={[look.popup, ownHeight > room && { transform: [{ scale: room / ownHeight }] }]}
      onLayout={({ nativeEvent }) => setOwnHeight(nativeEvent.layout.height)}
    >
      {children}
      <Pressable role="button" aria-label="关闭" style={look.close} onPress={onClose}>
        <Image source={getImageUrlByGlobal(closePicture)} style={look.icon} />
      </Pressable>
    </View>
  )
}

interface PictureProps {
  src: string
  label: string
  onPress?: () => void
}

/** A picture of a `PicturePopup`, as high as its proportions want. */
export function PopupPicture({ src, label, onPress }: PictureProps) {
  const look = useLook()
  return <ImagePlus src={src} alt={label} mode="widthFix" style={look.picture} onClick={onPress} />
}

const useLook = createLook({
  popup: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: 580 },
  // It can be tapped beyond its picture, too.
  close: { marginTop: 32, padding: 16 },
  icon: { width: 72, height: 72 },
})
