import { isAndroid } from '@/common/pure/platforms'
import { followNotification } from '@/links/oldLinks'
import { clearNotifications, type PushNotification, startPush } from '@/platform/partners/push'
import { captureException } from '@/services/errorReporter'
import { callbackDelayIfNeeded } from '@/session/appReady'
import { getMessageUnreads } from '@/session/messages/messages'
import { pushAppKey } from '@/store/settings'
import { dispatch } from '@/store/store'

function heed({ opened, extras: { targetType, targetUrl } }: PushNotification) {
  dispatch(getMessageUnreads())
  if (!opened) return
  followNotification(String(targetType ?? ''), String(targetUrl ?? ''))
  if (isAndroid()) clearNotifications().catch(captureException)
}

/** Follows notifications. One that was tapped before the app was ready waits until it is. */
export async function initPush() {
  if (!pushAppKey) throw new Error('No notifications: tenant.json has no "pushAppKey"')
  await startPush((notification) => callbackDelayIfNeeded(() => heed(notification)))
}
