import { Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { isRegisteredRoute } from '@/platform/navigation/pageTable'
import { switchTab } from '@/platform/navigation/router'
import { navigateToLoginByTenant } from '@/session/login/loginPage'
import { getImageUrlByGlobal } from '@/store/theme'

export function MyCartLogin() {
  const look = useLook()
  return (
    <View style={look.view}>
      <ImagePlus src={getImageUrlByGlobal('empty-cart.png')} style={look.picture} />
      <Text style={[look.text, look.pale]}>您还没有登录</Text>
      <ThemeButton style={look.button} onPress={() => navigateToLoginByTenant()}>
        去登录
      </ThemeButton>
    </View>
  )
}

const gotoHome = () =>
  switchTab({
    url: isRegisteredRoute('pages/platform/index') ? '/pages/platform/index' : '/pages/home/index',
  })

export function MyCartEmptyView() {
  const look = useLook()
  return (
    <View style={look.view}>
      <ImagePlus src={getImageUrlByGlobal('empty_cart.png')} style={look.picture} />
      <Text style={look.text}>您的购物车内还没有任何商品......</Text>
      <ThemeButton style={look.button} onPress={gotoHome}>
        去逛逛
      </ThemeButton>
    </View>
  )
}

const useLook = createLook({
  view: { flex: 1, alignItems: 'center', paddingTop: 144 },
  picture: { width: 256, height: 256 },
  text: { marginTop: 30, fontSize: 28, color: '#999' },
  pale: { color: '#B9B9B9' },
  button: { width: 400, height: 80, marginTop: 96, borderRadius: 40 },
})
