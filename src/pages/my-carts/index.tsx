import { View } from 'react-native'

import { useFloatingBarSpace } from '@/design/mall/customTabBar/useFloatingBarSpace'
import { MyCartPage } from '@/features/checkout/cart/MyCartPage'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'

function CartPage() {
  const paddingBottom = useFloatingBarSpace()
  return (
    <View style={{ flex: 1, paddingBottom }}>
      <MyCartPage />
    </View>
  )
}

export default withBasicPage([Disabled.Share])(
  withBasicTheme({
    navigatorBar: { customOptions: { navigationBarBackgroundColor: 'transparent' } },
    page: { enableBackgroundImage: true },
    tabBar: true,
  })(CartPage),
)
