import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

export function OtherWays({ onWechatLogin }: { onWechatLogin: () => void }) {
  const look = useLook()
  return (
    <View style={look.others}>
      <View style={look.title}>
        <View style={look.line} />
        <Text style={look.text}>更多登录方式</Text>
        <View style={look.line} />
      </View>
      <Pressable role="button" aria-label="微信登录" style={look.wechat} onPress={onWechatLogin}>
        <Image source={getImageUrlByGlobal('icon_wx.png')} style={look.picture} />
      </Pressable>
    </View>
  )
}

const useLook = createLook({
  others: { alignItems: 'center', paddingTop: 40, paddingBottom: 80 },
  title: { flexDirection: 'row', alignItems: 'center' },
  line: { width: 60, height: 1, backgroundColor: '#d8d8d8' },
  text: { marginLeft: 20, marginRight: 20, fontSize: 24, color: '#999' },
  wechat: {
    width: 88,
    height: 88,
    marginTop: 32,
    borderRadius: 44,
    borderWidth: 1,
    borderColor: '#e3e3e3',
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: 48, height: 48 },
})
