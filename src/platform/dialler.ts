import { Linking } from 'react-native'

/** Opens the phone's dialler with the number; the member makes the call. */
export async function callPhone(phoneNumber: string) {
  const number = phoneNumber.replace(/[^\d+*#,;]/g, '')
  if (!number) throw new Error('电话号码无效')
  await Linking.openURL(`tel:${encodeURIComponent(number)}`)
}
