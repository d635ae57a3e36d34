import { callPhone } from '@/platform/device/dialler'
import { navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { getHomeRoute } from '@/platform/navigation/pageTable'
import { switchTab } from '@/platform/navigation/router'
import { showToast } from '@/platform/overlays/toast'
import { navigateToLoginByTenant } from '@/session/login/loginPage'
import { changeSubsite, getKnownSubsites } from '@/session/mall/subsite'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { openWeapp } from '@/session/wechatBridge'
import { checkLogin } from '@/store/selectors'
import { dispatch } from '@/store/store'
import { getHomePathByTenant } from '@/store/tenant'

import { askFirst } from './askFirst'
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
  if (!phoneNumber) return next(operator)
  try {
    await callPhone(String(phoneNumber))
  } catch (error) {
    requestErrorHandler(error)
  }
}

/** Another company's mini program. */
export const openAppMiddleware = forType(OperatorType.OpenApp, (params) => {
  if (params.target !== 'weapp' || !params.appId) return
  if (!params.weappOriginalId) showToast({ title: '暂时无法打开，请前往小程序查看' })
  else if (params.weappNeedAuth && !checkLogin()) navigateToLoginByTenant()
  else return openWeapp({ weappOriginalId: String(params.weappOriginalId), path: String(params.path ?? '') })
})

export const changeSubsiteMiddleware = forType(OperatorType.StoreChange, async ({ id }) => {
  const subsites = await askFirst(getKnownSubsites)
  // A list that has failed to load is empty.
  if (subsites?.length === 0) showToast({ title: '网络异常' })
  if (!subsites?.length) return
  await switchTab({ url: getHomePathByTenant() })
  const subsite = subsites.find((entry) => entry.id === Number(id))
  if (subsite) dispatch(changeSubsite(subsite))
})

export const goBackMiddleware = forType(OperatorType.GoBack, () => navigateBackIncludeHome())

export const goBackHomeMiddleware = forType(OperatorType.GoBackHome, () =>
  switchTab({ url: `/${getHomeRoute()}` }),
)
