import { GLOBAL_DATA_SAVE } from '@/app/store/slices/globalData'
import { $Storage, StorageKey } from '@/app/store/storage'
import { dispatch } from '@/app/store/store'
import { routeTo } from '@/platform/appRouter'
import { startUrl } from '@/platform/browserHistory'
import { getLaunchLink, onLink } from '@/platform/launchLink'
import { splitUrl } from '@/platform/url'

const saveQuery = (url: string) =>
  dispatch({ type: GLOBAL_DATA_SAVE, payload: { query: splitUrl(url).params } })

/** The page that a browser's address names, while it waits for the member's consent. */
let waiting: string | undefined

/** The page with which the app opens. Until the member has consented, that is the first one. */
export async function getStartPage() {
  const url = startUrl()
  saveQuery(url)
  if (await $Storage.get(StorageKey.PrivacyAccepted, false)) return url
  waiting = url
  return '/'
}

function follow(url: string) {
  saveQuery(url)
  void routeTo({ url })
}

/** Opens what the app was asked for from outside, and from now on whatever it is asked for. */
export async function followLaunchLinks() {
  const link = (await getLaunchLink()) ?? waiting
  if (link && link !== '/') follow(link)
  onLink(follow)
}
