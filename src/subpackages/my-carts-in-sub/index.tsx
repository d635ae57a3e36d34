import { MyCartPage } from '@/features/checkout/cart/MyCartPage'
import { useNamedSubsite } from '@/features/mall/useNamedSubsite'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    /** Without a mall, the cart is that of the present one. */
    '/subpackages/my-carts-in-sub/index': { subsiteId?: Id | null }
  }
}

function MyCartInSub() {
  const { subsiteId } = usePageQuery<'/subpackages/my-carts-in-sub/index'>()
  useNamedSubsite(subsiteId, 0)
  return <MyCartPage isSubpackage />
}

export default withBasicPage([Disabled.Share])(
  withBasicTheme({
    navigatorBar: { customOptions: { navigationBarBackgroundColor: 'transparent' } },
    page: { enableBackgroundImage: true },
  })(MyCartInSub),
)
