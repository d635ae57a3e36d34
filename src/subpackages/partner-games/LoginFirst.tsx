import { Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { navigateToLoginByTenant } from '@/session/login/loginPage'

/** The partner knows a player by the mobile number, which a visitor has not given. */
export function LoginFirst() {
  const look = useLook()
  return (
    <View style={look.place}>
      <Text style={look.text}>登录后即可参与游戏</Text>
      <ThemeButton style={look.button} onPress={navigateToLoginByTenant}>
        去登录
      </ThemeButton>
    </View>
  )
}

const useLook = createLook({
  place: { alignItems: 'center', gap: 48, paddingTop: 280 },
  text: { fontSize: 28, color: '#767676' },
  button: { minHeight: 76, paddingHorizontal: 80 },
})
