import { IndoorMapProviderType, StoreSelectionBehavior } from '@/common/enums/page'
import { searchStringify } from '@/common/pure/queries'
import { getCurrentSubsite } from '@/store/selectors'
import { getState } from '@/store/store'

/** What a page is opened with. */
export type Query = Record<string, unknown>

const encode = (value: unknown) => encodeURIComponent(String(value ?? ''))

export const toLiveRoom = ({ id }: Query): Query => ({ room_id: id })

export function toIndoorMap(): Query {
  const subsite = getCurrentSubsite()
  if (subsite?.indoorMapProvider === IndoorMapProviderType.QianMu) return { url: encode(subsite.mapUrl) }
  const map = searchStringify({
    mapId: subsite?.mapId,
    mapKey: subsite?.mapKey,
    mapAppName: subsite?.mapAppName,
    subsiteId: subsite?.id,
  })
  return { url: encode(`${getState().tenant.entity?.web}/#/subpackages/fengmap/index?${map}`) }
}

/** A partner's page, which is told who comes. */
export function toDreamService({ url }: Query): Query {
  const address = String(url ?? '')
  const mobile = getState().profile.entity?.mobile ?? ''
  return { url: encode(`${address}${address.includes('?') ? '&' : '?'}${searchStringify({ mobile })}`) }
}

export const toWebPage = (params: Query): Query => ({ ...params, url: encode(params.url) })

/** The hot words are a JSON text. */
export function toSearch(params: Query): Query {
  const { hotSearches } = params
  if (!hotSearches) return params
  return { ...params, hotSearches: encode(hotSearches === 'undefined' ? '[]' : hotSearches) }
}

export const toStoreSelection = (): Query => ({
  subSiteId: String(getCurrentSubsite()?.id ?? ''),
  behavior: StoreSelectionBehavior.ToHomePage,
})
