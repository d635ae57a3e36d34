import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { getState } from '@/store/store'

import { shopMapAddress } from './shopMapAddress'

/** Shows a place on the indoor map of the current mall. False where there is no map to show it on. */
export function openShopOnMap(sid?: string | null) {
  const { subsite, tenant } = getState()
  const url = shopMapAddress(sid, subsite.entity, tenant.entity?.web)
  if (url) appRouter.navigateTo({ url: pageUrl('/subpackages/url-link-page/index', { url }) })
  return !!url
}
