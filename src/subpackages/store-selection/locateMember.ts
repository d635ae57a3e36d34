import { Platform } from 'react-native'

import { gps84ToGcj02 } from '@/common/pure/geo'
import { getPosition } from '@/platform/device/geolocation'
import { openPermissionSettings } from '@/platform/device/permissions'
import { eventCenter } from '@/platform/events'
import { showToast } from '@/platform/overlays/toast'
import { getFailureText } from '@/session/requestErrorHandler'
import { Events } from '@/store/events'
import { LOCATION_SAVE } from '@/store/slices/subsite'
import { dispatch } from '@/store/store'

const isRefusal = (error: unknown) => getFailureText(error) === '未获得定位权限'

/** Asks the phone where the member is, and keeps the answer. Only a refusal leads to the system's settings. */
export async function locateMember() {
  try {
    const { latitude, longitude } = await getPosition()
    const [lat, lon] = gps84ToGcj02(latitude, longitude)
    dispatch({ type: LOCATION_SAVE, payload: { lat, lon } })
    eventCenter.trigger(Events.LocationChanged, { lat, lon })
  } catch (error) {
    if (Platform.OS !== 'web' && isRefusal(error)) await openPermissionSettings()
    else showToast({ title: '定位失败' })
  }
}
