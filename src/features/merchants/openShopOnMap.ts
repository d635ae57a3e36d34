import { openWebPage } from '@/links/webPage'
import { getState } from '@/store/store'

import { shopMapAddress } from './shopMapAddress'

/** Shows a place on the indoor map of its mall. False where there is no map to show it on. */
export function openShopOnMap(sid?: string | null, subsiteId = getState().subsite.entity?.id) {
  const { subsite, tenant } = getState()
  const mall = [subsite.entity, ...subsite.entities].find((each) => each?.id === subsiteId)
  const url = shopMapAddress(sid, mall, tenant.entity?.web)
  if (url) openWebPage(url)
  return !!url
}
