import type { ReactNode } from 'react'
import { View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { MessageType } from '@/services/messages/message'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  messageType: MessageType
  children?: ReactNode
}

export function NotificationIcon({ messageType, children }: Props) {
  const look = useLook()
  return (
    <View style={look.circle}>
      <ImagePlus
        src={getImageUrlByGlobal(`message-center/${messageType.toLowerCase()}.png`)}
        style={look.picture}
      />
      {children}
    </View>
  )
}

const useLook = createLook({
  circle: {
    width: 88,
    height: 88,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 44,
    backgroundColor: 'rgba(121, 61, 204, 0.05)',
  },
  picture: { width: 48, height: 48 },
})
