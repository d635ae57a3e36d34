/*
 * Handlers in the link dispatcher's chain for links that act: dial, open a mini program, change
 * the store, go back or go home. Those built with `forType` end every link of their type, even
 * when they do nothing, and pass the others on. Dialling goes by a parameter instead, so it has to
 * stand before them to see links of their types.
 */
import { navigateToLoginByTenant } from '@/app/session/loginPage'
import { requestErrorHandler } from '@/app/session/requestErrorHandler'
import { changeSubsite } from '@/app/session/subsite'
import { openWeapp } from '@/app/session/wechatBridge'
import { checkLogin } from '@/app/store/selectors'
import { dispatch } from '@/app/store/store'
import { getHomePathByTenant } from '@/app/store/tenant'
import { navigateBackIncludeHome } from '@/platform/appRouter'
import { callPhone } from '@/platform/dialler'
import { getHomeRoute } from '@/platform/pageTable'
import { switchTab } from '@/platform/router'
import { showToast } from '@/platform/toast'
import { getSubsites } from '@/services/subsite'

import { type LinkParams, type Middleware, OperatorType } from './dispatcher'

/** For the links of one type, all of which end here. */
const forType =
  (type: OperatorType, act: (params: LinkParams) => unknown): Middleware =>
  (next) =>
  (operator) =>
    operator.type === type ? act(operator.params) : next(operator)

/** Links of every type may carry a number to dial. */
export const makePhoneCallMiddleware: Middleware = (next) => async (operator) => {
  const { phoneNumber } = operator.params
  // A link without a number goes on down the chain. One with a number ends here, whatever its
  // type.
  if (!phoneNumber) return next(operator)
  try {
    await callPhone(String(phoneNumber))
  } catch (error) {
    // The failure is reported and not thrown again, so the dispatcher sees a link that was
    // handled.
    requestErrorHandler(error, (error as Error).message)
  }
}

/** Another company's mini program. */
export const openAppMiddleware = forType(OperatorType.OpenApp, (params) => {
  // A link that fails this test ends silently. `appId` is only required to be present; the opening
  // itself uses `weappOriginalId`.
  if (params.target !== 'weapp' || !params.appId) return
  if (!params.weappOriginalId) showToast({ title: '暂时无法打开，请前往小程序查看' })
  else if (params.weappNeedAuth && !checkLogin()) navigateToLoginByTenant()
  else return openWeapp({ weappOriginalId: String(params.weappOriginalId), path: String(params.path ?? '') })
})

export const changeSubsiteMiddleware = forType(OperatorType.StoreChange, async ({ id }) => {
  // Fetched before the tab switches, so a failed request leaves the member on the current page.
  const { data: subsites } = await getSubsites()
  await switchTab({ url: getHomePathByTenant() })
  // The id may come as text: '12' finds the store 12. A missing id becomes NaN, which equals
  // nothing, so the home page opens and the store stays as it was.
  const subsite = subsites.find((entry) => entry.id === Number(id))
  if (subsite) dispatch(changeSubsite(subsite))
})

export const goBackMiddleware = forType(OperatorType.GoBack, () => navigateBackIncludeHome())

export const goBackHomeMiddleware = forType(OperatorType.GoBackHome, () =>
  switchTab({ url: `/${getHomeRoute()}` }),
)
