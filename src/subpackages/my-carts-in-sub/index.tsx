import { MyCartPage } from '@/features/checkout/cart/MyCartPage'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'

const MyCartInSub = () => <MyCartPage isSubpackage />

export default withBasicPage([Disabled.Share])(
  withBasicTheme({
    navigatorBar: { customOptions: { navigationBarBackgroundColor: 'transparent' } },
    page: { enableBackgroundImage: true },
  })(MyCartInSub),
)
