import { Platform } from 'react-native'

import tenantFile from '../../tenant.json'
import { readSettings } from './readSettings'

/** `npm start` and the tests name their own sample mall. "self" is the address that served the page. */
function ownMall() {
  const address = process.env.EXPO_PUBLIC_MALL_URL
  if (!address) return {}
  return { domain: address === 'self' && Platform.OS === 'web' ? globalThis.location.origin : address }
}

export const {
  tenant: tenantRecord,
  pictureStore,
  contentHost,
  collectorHost,
  requestPublicKey,
  signing,
  partnerSites,
  knownHosts,
  filing,
  pushAppKey,
} = readSettings({ ...tenantFile, ...ownMall() })
export const mallOrigin = tenantRecord.domain
