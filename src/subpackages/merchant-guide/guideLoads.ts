/*
 * Loads the floors, the tags and the shop pages for the guide screens, reports clicks and opens
 * the shop search. Its requests go through `fetchVisibly`, so the loading overlay shows while they
 * run and callers get the bare `data`. The load hooks list the subsite id among their
 * dependencies, which ties what they hold to the current mall.
 */
import { MerchantFloorType } from '@/common/enums/merchant'
import { useLoad } from '@/components/hooks/useLoad'
import { usePagedList } from '@/components/hooks/usePagedList'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { showLoadingWhile } from '@/platform/overlays/loading'
import {
  type FloorMerchantQuery,
  getGuideFloors,
  getMerchantFloor,
  getMerchantTags,
} from '@/services/merchants/storeGuide'
import { Sensors } from '@/session/tracking/analytics'
import { type MerchantGuideClickType, SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { getCurrentSubsite } from '@/store/selectors'
import { useStore } from '@/store/store'

/** Stands for all floors, or all categories. */
export const ALL = 0

/**
 * A rejected call rejects here too; turning that into a message is left to the hook that loads.
 */
export const fetchVisibly = async <Data>(call: () => Promise<{ data: Data }>, { mask = false } = {}) =>
  (await showLoadingWhile({ title: '加载中', mask }, call)).data

export const useSubsiteId = () => useStore((state) => state.subsite.entity?.id)

/** `businessMall` keeps to the floors that have quick-point shops. */
export function useFloors(businessMall?: true) {
  // Undefined while the store holds no subsite. The load then yields an empty list without a
  // request, and the id as a dependency starts the real one later.
  const id = useSubsiteId()
  return useLoad(
    async () =>
      (id && (await fetchVisibly(() => getGuideFloors({ id, businessMall }), { mask: true }))) || [],
    [id],
    '接口错误',
    { keep: true },
  )
}

/**
 * The request is given no id, so only the dependency makes a change of mall load the tags again.
 */
export const useTags = () =>
  useLoad(() => fetchVisibly(getMerchantTags), [useSubsiteId()], '接口错误', { keep: true })

/**
 * The value 0 overrules the type: `shopsBy(MerchantFloorType.QueryByTarId, 0)` asks for `All`,
 * while a value of 7 keeps the type it was given.
 */
export const shopsBy = (type: MerchantFloorType, value: number) => ({
  type: value === ALL ? MerchantFloorType.All : type,
  value,
})

/** Without a query there is nothing to list yet. `tab` starts the list anew where the query stays the same. */
export const useShops = (query: FloorMerchantQuery | false, tab?: string) =>
  usePagedList(
    query && ((page) => fetchVisibly(() => getMerchantFloor({ ...query, page }))),
    [query, tab, useSubsiteId()],
    '接口错误',
    { keep: true },
  )

export const trackGuideClick = (type: MerchantGuideClickType) =>
  Sensors.track(SensorsEvent.ServiceBrandlistClick, {
    user_orgname: getCurrentSubsite()?.subsiteName ?? '',
    service_func_type: type,
  })

export const openShopSearch = (mode: { isQuickPointMerchants?: 1; isThreeGuide?: 1 } = {}) =>
  appRouter.navigateTo({ url: pageUrl('/subpackages/merchant-guide/pages/search/index', mode) })
