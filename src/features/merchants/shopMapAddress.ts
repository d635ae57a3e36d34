import { IndoorMapProviderType } from '@/common/enums/page'
import { encodeQuery } from '@/platform/navigation/url'
import type { Subsite } from '@/store/slices/subsite'

/** The web page that shows a place on the mall's indoor map. There is none where place or map is not set up. */
export function shopMapAddress(sid?: string | null, subsite?: Subsite | null, web?: string | null) {
  if (!sid || !subsite) return undefined
  const { id: subsiteId, indoorMapProvider, mapUrl, mapAppName, mapId, mapKey } = subsite
  if (indoorMapProvider === IndoorMapProviderType.QianMu && mapUrl)
    return `${mapUrl}?${encodeQuery({ e: sid })}`
  if (indoorMapProvider !== IndoorMapProviderType.QianMu && mapKey && mapId && mapAppName && web)
    return `${web}/#/subpackages/fengmap/index?${encodeQuery({ mapAppName, mapId, mapKey, subsiteId, sid })}`
  return undefined
}
