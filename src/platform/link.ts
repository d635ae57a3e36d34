import { Linking } from 'react-native'

import { MemberError } from './MemberError'
import { isWebAddress } from './navigation/url'

/** Opens an address that the operator has configured, in whichever app it belongs to, such as the phone's store. */
export async function openTrustedLink(address: string) {
  try {
    await Linking.openURL(address.trim())
  } catch (cause) {
    throw new MemberError('无法打开该链接', { cause })
  }
}

/** Opens a web address outside the app. Nothing else than http and https is handed to the system. */
export async function openLink(address: string) {
  if (!isWebAddress(address)) throw new MemberError('无法打开该链接')
  await openTrustedLink(address)
}
