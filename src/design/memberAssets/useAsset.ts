import { useIsLoggedIn } from '@/components/useIsLoggedIn'
import { useLoad } from '@/components/useLoad'
import { usePageEvents } from '@/platform/PageHost'
import { captureException } from '@/services/errorReporter'

import { assets, type MemberAssetsEntityId } from './assets'

/** How much the current member has of an asset, looked at again at each return to the page. */
export function useAsset(id: MemberAssetsEntityId, isWanted = true) {
  const isLoggedIn = useIsLoggedIn()
  const { data, reload } = useLoad(isLoggedIn && isWanted && assets[id].load, [id], captureException)
  usePageEvents({ show: () => void reload() })
  return data
}
