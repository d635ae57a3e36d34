import { Linking } from 'react-native'

import { MemberError } from './MemberError'
import { isWebAddress } from './navigation/url'

/** Opens a web address outside the app. Nothing else than http and https is handed to the system. */
export async function openLink(address: string) {
  if (!isWebAddress(address)) throw new MemberError('无法打开该链接')
  await Linking.openURL(address).catch(() => {
    throw new MemberError('无法打开该链接')
  })
}
