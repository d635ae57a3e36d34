import { callbackDelayIfNeeded } from '@/app/session/appReady'
import { getMessageUnreads } from '@/app/session/messages'
import { dispatch } from '@/app/store/store'
import { pushAndSiteMailSceneTypeNavigateTo } from '@/common/link/oldLinks'
import { isAndroid } from '@/common/pure/platforms'
import { clearNotifications, type PushNotification, startPush } from '@/platform/push'
import { captureException } from '@/services/errorReporter'

function heed({ opened, extras: { targetType, targetUrl } }: PushNotification) {
  dispatch(getMessageUnreads())
  if (!opened) return
  pushAndSiteMailSceneTypeNavigateTo(String(targetType ?? ''), String(targetUrl ?? ''))
  if (isAndroid()) clearNotifications().catch(captureException)
}

/** Follows notifications. One that was tapped before the app was ready waits until it is. */
export const initPush = () => startPush((notification) => callbackDelayIfNeeded(() => heed(notification)))
