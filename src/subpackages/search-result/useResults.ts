import { useLayoutEffect, useState } from 'react'

import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { usePagedList } from '@/components/hooks/usePagedList'
import { LoadingStatusEnum } from '@/components/lists/LoadMore'
import { ControllerEnum, type ControllerFields } from '@/features/goods/search/controller'
import { readSearchScope, useOwnSearchMode } from '@/features/goods/search/searchScope'
import { trackGoodsShow } from '@/features/goods/search/trackGoodsShow'
import { getCouponRuleDetail } from '@/services/coupons/coupon'
import { captureException } from '@/services/errorReporter'
import { getCRPFrontProducts } from '@/services/goods/search'
import { $Storage, StorageKey } from '@/store/storage'

import { findBrand } from './brand'
import { readRoute, type Route, withFields, withWord } from './query'

/** The query of the page, and all that is found for it. */
export function useResults(route: Route) {
  const [search, setSearch] = useState(() => readRoute(route))
  const [searchCount, setSearchCount] = useState(0)
  const [controllerId, setControllerId] = useState(ControllerEnum.Comprehensive)
  const { query } = search
  const { couponRuleId, promotionRuleId } = query

  // A promotion is one mall's and no single merchant's. The loads, which read the mode, start after this.
  useLayoutEffect(() => {
    if (promotionRuleId) $Storage.set(StorageKey.SearchMode, { platform: 'false' }).catch(captureException)
  }, [promotionRuleId])
  useOwnSearchMode()

  const brand = useLoad(() => findBrand(query.keyword ?? ''))
  const isShoppe = controllerId === ControllerEnum.Shoppe
  if (isShoppe && !brand.data && !brand.loading) setControllerId(ControllerEnum.Comprehensive)

  async function loadGoods(page: number) {
    const { data } = await getCRPFrontProducts({ ...query, page, ...(await readSearchScope()) })
    trackGoodsShow(data.result)
    return data
  }
  const goods = usePagedList(!isShoppe && loadGoods, [query, searchCount])
  useLoadingIndicator(goods.status === LoadingStatusEnum.Loading, { title: '加载中~' })

  const coupon = useLoad(
    !!couponRuleId && (async () => (await getCouponRuleDetail({ id: couponRuleId })).data),
  )

  return {
    query,
    searchCount,
    controllerId,
    isShoppe,
    goods,
    brand: brand.data,
    coupon: coupon.data,
    /** What the search box shows. */
    word: search.category?.name || query.keyword,

    onSearchByKeyword(word: string) {
      setSearch(withWord(search, word))
      setSearchCount(searchCount + 1)
      void brand.change(() => findBrand(word))
    },
    onChange(id: ControllerEnum, fields: ControllerFields) {
      setControllerId(id)
      setSearch(withFields(search, fields))
    },
    async onRefresh() {
      await Promise.all([goods.onRefresh(), brand.failed && brand.reload(), coupon.failed && coupon.reload()])
    },
  }
}
