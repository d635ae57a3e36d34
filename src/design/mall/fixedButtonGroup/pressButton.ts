import { PageType } from '@/common/enums/page'
import { ActionButtonType } from '@/common/enums/setting'
import { OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'
import { oldSassNavigateTo } from '@/links/oldLinks'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { getCurrentSubsite } from '@/store/selectors'

import type { ActionButton } from './buttons'

const pageNames: Partial<Record<PageType, string>> = {
  [PageType.Home]: '首页',
  [PageType.Platform]: '电商引导页',
  [PageType.MemberCenter]: '个人中心页',
  [PageType.Topic]: '专题活动页',
  [PageType.Merchant]: '专柜页',
}

function sensorsClickTrack(pageType: PageType | undefined, name: string) {
  const pageName = pageType && pageNames[pageType]
  if (!pageName) return
  Sensors.track(SensorsEvent.ShortcutsButtonClick, {
    userOrgname: getCurrentSubsite()?.subsiteName,
    shortcuts_button_page_name: pageName,
    shortcuts_button_name: name,
  })
  if (pageType === PageType.Platform) Sensors.track(SensorsEvent.GoodsIndexpageClick, { indexpageType: name })
}

interface Ways {
  pageType?: PageType
  onToTop?: () => void
  /** In place of the app's own way to the customer service. */
  onGotoThirdPartyCustomerService?: () => void
}

/** Does what a floating button is there for. */
export function pressButton(
  { type, operator, link }: ActionButton,
  { pageType, onToTop, onGotoThirdPartyCustomerService }: Ways,
) {
  switch (type) {
    case ActionButtonType.Cart:
      void navigateToNamed(OperatorType.Navigate, { target: 'cart' })
      return sensorsClickTrack(pageType, '购物车')
    case ActionButtonType.OrdersList:
      appRouter.navigateTo({ url: pageUrl('/subpackages/my-orders/index', { type: 0 }) })
      return sensorsClickTrack(pageType, '我的订单')
    case ActionButtonType.ThirdContact:
      if (onGotoThirdPartyCustomerService) return onGotoThirdPartyCustomerService()
      void navigateToNamed(OperatorType.Navigate, { target: 'service.threeCustomerService' })
      return sensorsClickTrack(pageType, '在线客服')
    case ActionButtonType.ToTop:
      onToTop?.()
      return sensorsClickTrack(pageType, '回到顶部')
    case ActionButtonType.Custom:
      if (operator) void navigateToNamed(operator.type, operator.params)
      else if (link) oldSassNavigateTo(link.linkType, link.linkParams)
  }
}
