import { Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { openWeapp } from '@/session/wechatBridge'

/** Only the mall's mini program can put the card into WeChat's wallet. */
const openMemberCard = () => void openWeapp({ path: 'pages/member-center/index' })

export function WechatCardEntry() {
  const look = useLook()
  return (
    <View style={look.entry}>
      <Text style={look.text}>将会员卡插入微信卡包，方便使用</Text>
      <ThemeButton style={look.button} lableStyle={look.label} onPress={openMemberCard}>
        微信会员卡
      </ThemeButton>
    </View>
  )
}

const useLook = createLook({
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 24,
    paddingHorizontal: 32,
    paddingVertical: 20,
  },
  text: { flexShrink: 1, fontSize: 26, lineHeight: 36, color: '#666' },
  button: { height: 56, paddingHorizontal: 24 },
  label: { fontSize: 24 },
})
