import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

export function EmptyView() {
  const look = useLook()
  return (
    <View style={look.view}>
      <ImagePlus src={getImageUrlByGlobal('empty_invite.png')} mode="aspectFit" style={look.picture} />
      <Text style={look.text}>你还没有邀请好友，快快行动吧~</Text>
    </View>
  )
}

const useLook = createLook({
  view: { alignItems: 'center', rowGap: 16 },
  picture: { width: 260, height: 156, marginTop: 44 },
  text: { fontSize: 24, color: '#767676' },
})
