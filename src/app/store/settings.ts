import { Platform } from 'react-native'

import tenantFile from '../../../tenant.json'

/** An address of the tenant file; `npm start` and the tests name their own sample mall instead. "self" is the address that served the page. */
function origin() {
  const address = process.env.EXPO_PUBLIC_MALL_URL || tenantFile.domain
  return address === 'self' && Platform.OS === 'web' ? globalThis.location.origin : address
}

export const mallOrigin = origin()
export const pictureStore = tenantFile.pictures || `${mallOrigin}/pictures`
export const contentHost = tenantFile.content || `${mallOrigin}/content`
