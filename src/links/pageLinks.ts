import { appRouter, isTabPage, tellNoSuchPage } from '@/platform/navigation/appRouter'
import { reLaunch, switchTab } from '@/platform/navigation/router'
import { encodeQuery, isWebAddress } from '@/platform/navigation/url'
import { showToast } from '@/platform/overlays/toast'
import { pluginNavigateTracker } from '@/session/tracking/trackerEvents'
import { openWeapp } from '@/session/wechatBridge'
import { getState } from '@/store/store'
import { isRegisteredModule } from '@/store/tenant'

import { type LinkParams, type Middleware, OperatorType } from './dispatcher'
import { getRouterParams, getTarget, type Target } from './targets'
import { configuredPage, webPage } from './webPage'

const isInMiniProgram = ({ inMiniProgram }: Target) =>
  inMiniProgram === 'always' || (inMiniProgram === 'withoutShop' && !isRegisteredModule('eshop'))

/** Opens the mall group's own mini program for the pages that are there. */
export const openWeappMiddleware: Middleware = (next) => (operator) => {
  const { target, isRetainPage: _, isFromOutside, ...params } = operator.params
  const page = getTarget(target)
  if (operator.type !== OperatorType.Navigate || !isInMiniProgram(page)) return next(operator)
  return openWeapp({ path: page.route ?? '', params: getRouterParams(target, params, isFromOutside) })
}

function openPage({ target, isRetainPage, isFromOutside, ...params }: LinkParams) {
  if (target === 'none') return
  const { route, isPartnerGame, prepare } = getTarget(target)
  if (isPartnerGame && !getState().tenant.entity?.supportTebrinH5Platform) {
    showToast({ title: '抱歉，未开放权限' })
    return
  }
  const query = getRouterParams(target, params, isFromOutside)
  const isNoAddress = route === webPage && !isWebAddress(String(query.url))
  if (!route || isNoAddress) {
    tellNoSuchPage()
    return
  }
  prepare?.(params)
  pluginNavigateTracker({ target, trigger: 'navigateByOperator', router: { url: route, params: query } })
  const text = encodeQuery(query)
  const url = text ? `${route}?${text}` : route
  if (isTabPage(url)) void (isRetainPage ? switchTab : reLaunch)({ url })
  else
    (isRetainPage ? appRouter.navigateTo : appRouter.redirectTo)(
      isFromOutside ? { url } : configuredPage(url),
    )
}

export const navigateMiddleware: Middleware = (next) => (operator) => {
  if (operator.type === OperatorType.Navigate) openPage(operator.params)
  return next(operator)
}
