import { useEffect, useRef } from 'react'

import { usePagedList } from '@/components/hooks/usePagedList'
import { trackGoodsShow } from '@/features/goods/search/trackGoodsShow'
import type { ProductCard } from '@/services/goods/productCard'
import { getCRPFrontProducts, type ProductSearchQuery } from '@/services/goods/search'
import { getCurrentSubsite } from '@/store/selectors'

import type { CategoryScope } from '../categoryTree'

export type SortParams = Pick<ProductSearchQuery, 'sortType'>

const place = { goodsShowPagetype: '导航页', goodsShowFunc: '', pageName: '分类导航' }

/** The goods of a category, page by page. Without a category nothing is asked for. */
export function useCategoryGoods(query: CategoryScope & SortParams, onFailure?: (error: unknown) => void) {
  const isWanted = Boolean(query.navigationCategoryId || query.categoryIds || query.virtualCategoryIds)
  const loadPage = async (page: number) => {
    const { data } = await getCRPFrontProducts({
      subSiteId: String(getCurrentSubsite()?.id ?? ''),
      page,
      perPage: 20,
      productTypes: 'NORMAL,WEIGHT,COMBINE',
      ...query,
    })
    return data
  }
  const list = usePagedList(isWanted && loadPage, [query], onFailure)
  useShowTracking(list.rows)
  return list
}

/** Tells of each page once it is in the list: one that came for a category left meanwhile is never shown. */
function useShowTracking(rows: ProductCard[]) {
  const told = useRef(0)
  useEffect(() => {
    if (rows.length > told.current) trackGoodsShow(rows.slice(told.current), place)
    told.current = rows.length
  }, [rows])
}
