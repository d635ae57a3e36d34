import { MerchantFloorType } from '@/common/enums/merchant'
import { useLoad } from '@/components/hooks/useLoad'
import { usePagedList } from '@/components/hooks/usePagedList'
import type { Answer, PagedResult } from '@/services/client'
import { getMerchantSearch } from '@/services/merchants/merchant'
import { getMerchantFloor, type MerchantItem } from '@/services/merchants/storeGuide'
import { Sensors } from '@/session/tracking/analytics'
import { getCurrentSubsite } from '@/store/selectors'

import { fetchVisibly, useSubsiteId } from '../../guideLoads'

type Find = (keyword: string, page: number) => Answer<PagedResult<MerchantItem>>

export const findShops: Find = (keyword, page) =>
  getMerchantSearch({ page, perPage: 10, keyword, subsiteId: getCurrentSubsite()?.id.toString() }, true)

export const findQuickPointShops: Find = (value, page) =>
  getMerchantFloor({ type: MerchantFloorType.ByMerchantName, value, businessMall: true, page })

/** Whoever logs in on a shop's page comes back to the shops that were found. */
const kept = { keep: true }

interface Found {
  keyword: string
  startedAt: number
  firstPage: PagedResult<MerchantItem>
}

/** A search takes the place of the last one only once it has answered: a failure leaves the list and its word. */
export function useShopSearch(find: Find) {
  const { data: found, change, update } = useLoad<Found | null>(false, [useSubsiteId()], '接口错误', kept)

  const search = (keyword: string) =>
    change(async () => {
      const startedAt = Date.now()
      const firstPage = await fetchVisibly(() => find(keyword, 1))
      Sensors.track('search_brandlist_click', {
        userOrgname: getCurrentSubsite()?.subsiteName,
        searchKeyword: keyword,
        searchResultCount: firstPage.totalNum ?? firstPage.result?.length ?? 0,
        searchResultTime: (Date.now() - startedAt) / 1000,
      })
      return { keyword, startedAt, firstPage }
    })

  const shops = usePagedList(
    !!found &&
      (async (page) => (page === 1 ? found.firstPage : fetchVisibly(() => find(found.keyword, page)))),
    [found?.keyword, found?.startedAt],
    '接口错误',
    kept,
  )

  function clear() {
    update(() => null)
    // This also drops a search that is still under way.
    void change(async () => null)
  }

  return { shops, hasAnswered: !!found, search, clear, refresh: () => search(found?.keyword ?? '') }
}
