import { Platform } from 'react-native'

import { getPosition } from '@/platform/device/geolocation'
import { openPermissionSettings } from '@/platform/device/permissions'
import { showToast } from '@/platform/overlays/toast'
import { keepPosition } from '@/session/mall/memberPosition'
import { getFailureText } from '@/session/requestErrorHandler'

const isRefusal = (error: unknown) => getFailureText(error) === '未获得定位权限'

/** Asks the phone where the member is, and keeps the answer. Only a refusal leads to the system's settings. */
export async function locateMember() {
  try {
    keepPosition(await getPosition())
  } catch (error) {
    if (Platform.OS !== 'web' && isRefusal(error)) await openPermissionSettings()
    else showToast({ title: '定位失败' })
  }
}
