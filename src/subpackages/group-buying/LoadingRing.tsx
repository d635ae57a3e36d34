import { View } from 'react-native'

import { createLook } from '@/components/look'
import { Pulse } from '@/components/states/Pulse'

export function LoadingRing() {
  const look = useLook()
  return (
    <Pulse role="progressbar" aria-label="加载中">
      <View style={look.ring} />
    </Pulse>
  )
}

const useLook = createLook({
  ring: {
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 2,
    borderColor: 'transparent',
    borderTopColor: '#6190E8',
  },
})
