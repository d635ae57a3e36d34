import { startAggregationRouteListener } from '@/app/session/aggregationSubsite'
import { installLoginHandlers } from '@/app/session/loginHandlers'
import { logoutMember } from '@/app/session/member'
import { dispatch } from '@/app/store/store'
import { getColorByTheme } from '@/app/store/theme'
import { installLinkHandlers } from '@/common/link/install'
import { navigateToNamed } from '@/common/link/navigateToNamed'
import { CustomTabBar } from '@/design/customTabBar/CustomTabBar'
import { AppShortcuts } from '@/design/fixedButtonGroup/AppShortcuts'
import { setCheckNewCommerGift } from '@/page-shell/popups/newcomerGift'
import { installShellParts } from '@/page-shell/roof'
import { installConfirmColor } from '@/platform/dialog'
import { onFailure } from '@/platform/failures'
import { installAppConfig } from '@/platform/pageTable'
import { captureException } from '@/services/errorReporter'
import { getInitRequestOptions, initRequest } from '@/services/request/initRequest'
import { cacheAdapter, xhrAdapter } from '@/services/request/transport'

import { appConfig } from './pages'

const showMemberCode = async () => (await import('@/design/memberQRCode/showMemberCode')).showMemberCode()

/** No room knows those above it. Here each is given what it needs of them, before anything is drawn. */
export function connectRooms() {
  onFailure(captureException)
  installAppConfig(appConfig)
  installConfirmColor(() => getColorByTheme('primary'))

  initRequest({
    ...getInitRequestOptions(),
    adapter: cacheAdapter(xhrAdapter),
    logoutMember: () => dispatch(logoutMember()),
  })

  installLoginHandlers({ followLink: navigateToNamed, expectNewcomerGift: setCheckNewCommerGift })
  installLinkHandlers({ showMemberCode })
  installShellParts({ TabBar: CustomTabBar, Shortcuts: AppShortcuts })
  startAggregationRouteListener()
}
