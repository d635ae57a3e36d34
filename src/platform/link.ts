import { Linking } from 'react-native'

import { isWebAddress } from './navigation/url'

/** Opens a web address outside the app. Nothing else than http and https is handed to the system. */
export async function openLink(address: string) {
  if (!isWebAddress(address)) throw new Error('无法打开该链接')
  await Linking.openURL(address)
}
