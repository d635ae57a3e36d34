import { Linking, Platform } from 'react-native'

import { MemberError } from '../MemberError'
import { showDialog } from '../overlays/dialog'

/** Opens the phone's dialler with the number; the member makes the call. */
export async function callPhone(phoneNumber: string) {
  const number = phoneNumber.replace(/[^\d+*#,;]/g, '')
  if (!number) throw new MemberError('电话号码无效')
  // Few computers can dial: there the member at least sees the number.
  const isPhone = Platform.OS !== 'web'
  if (isPhone || (await showDialog({ title: phoneNumber, confirmText: '呼叫' })).confirm)
    await Linking.openURL(`tel:${encodeURIComponent(number)}`).catch(() => {
      throw new MemberError('无法拨打电话')
    })
}
