import { useEffect, useRef } from 'react'

import type { OnFailure } from '@/components/hooks/onFailure'
import { type PagedRows, usePagedList } from '@/components/hooks/usePagedList'
import { trackGoodsShow } from '@/features/goods/search/trackGoodsShow'
import type { ProductCard } from '@/services/goods/productCard'
import { getCRPFrontProducts, type ProductSearchQuery } from '@/services/goods/search'
import { getCurrentSubsite } from '@/store/selectors'

import type { CategoryScope } from '../categoryTree'

export type SortParams = Pick<ProductSearchQuery, 'sortType'>

const place = { goodsShowPagetype: '导航页', goodsShowFunc: '', pageName: '分类导航' }

/** The goods of a category, page by page. Without a category nothing is asked for. */
export function useCategoryGoods(query: CategoryScope & SortParams, onFailure?: OnFailure) {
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
  useShowTracking(list)
  return list
}

/** Tells of each page once it is in the list: one that came for a category left meanwhile is never shown. */
function useShowTracking({ rows, currentPage }: PagedRows<ProductCard>) {
  const told = useRef({ page: 0, rows: 0 })
  useEffect(() => {
    if (currentPage > told.current.page) trackGoodsShow(rows.slice(told.current.rows), place)
    told.current = { page: currentPage, rows: rows.length }
  }, [rows, currentPage])
}
