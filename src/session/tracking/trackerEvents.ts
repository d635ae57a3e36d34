import { track } from './tracker'

export const EC_PLUGIN_NAVIGATE = 'EC-PLUGIN-NAVIGATE'
export const EC_EXTAPP_NAVIGATE = 'EC-EXTAPP-NAVIGATE'
export const EC_LOGIN_RESULT = 'EC-LOGIN-RESULT'
export const EC_LOGOUT_RESULT = 'EC-LOGOUT-RESULT'
export const EC_ORDER_PAY_RESULT = 'EC-ORDER-PAY-RESULT'
export const EC_EXTURL_NAVIGATE = 'EC-EXTURL-NAVIGATE'
export const EC_POPUPADS_ACTION = 'EC-POPUPADS-ACTION'
export const EC_INHOUSE_USER_AUTH = 'EC-INHOUSE-USER-AUTH'
export const EC_INHOUSE_ORDER_PAY = 'EC-INHOUSE-ORDER-PAY'
export const EC_SHARE_PRODUCT_POSTER = 'EC-SHARE-PRODUCT-POSTER'
export const EC_SHARE_APP_MESSAGE = 'EC-SHARE-APP-MESSAGE'
export const EC_SHARE_TIMELINE = 'EC-SHARE-TIMELINE'
export const EC_FAV_MERCHANT_CHANGE = 'EC-FAV-MERCHANT-CHANGE'
export const EC_BRANDWALL_MLINK_CLICK = 'EC-BRANDWALL-MLINK-CLICK'
export const EC_BRANDWALL_SEARCH = 'EC-BRANDWALL-SEARCH'
export const EC_GUIDE_CONSULTANT_CLICK = 'EC-GUIDE-CONSULTANT-CLICK'
export const EC_SPLASHADS_ACTION = 'EC-SPLASHADS-ACTION'

export enum LoginIdType {
  Phone = 'phone',
  Wechat = 'wechat',
  Alipay = 'alipay',
}

export enum ExtAppType {
  Weapp = 'weapp',
  Alipay = 'alipay',
}

export enum SplashActions {
  Click = 'CLICK',
  Close = 'CLOSE',
  Ended = 'ENDED',
}

/** The link targets that a plugin of another maker serves. */
const plugins: Partial<Record<string, string>> = {
  'service.businessCirclePoint': 'business-circle-point-plugin',
  'credit.businessCirclePoint': 'business-circle-point-plugin',
  livePlayerRoom: 'live-player-plugin',
}

interface Navigation {
  target: string
  trigger: string
  router: { url: string; params?: object }
}

export function pluginNavigateTracker({ target, trigger, router }: Navigation) {
  const pluginName = plugins[target]
  if (!pluginName) return
  track({
    name: EC_PLUGIN_NAVIGATE,
    trigger,
    data: { pluginName, pluginPath: router.url, pluginParams: router.params },
  })
}

export const extAppNavigateTracker = ({ trigger, data }: { trigger: string; data: object }) =>
  track({ name: EC_EXTAPP_NAVIGATE, trigger, data })
