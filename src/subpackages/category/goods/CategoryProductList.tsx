import type { CategoryScope } from '../categoryTree'
import { CategoryBanner } from './CategoryBanner'
import { CategoryGoods } from './CategoryGoods'
import { CategoryProductSkeleton } from './CategoryProductSkeleton'
import { type SortParams, useCategoryGoods } from './useCategoryGoods'

interface Props extends CategoryScope {
  params?: SortParams
  banner?: string | null
  beforeGoToDetail: () => void
}

/** The goods of the chosen category, below its banner. */
export function CategoryProductList({ params, banner, beforeGoToDetail, ...scope }: Props) {
  const list = useCategoryGoods({ ...scope, ...params })
  return (
    <CategoryGoods
      list={list}
      header={(!list.loading || list.currentPage > 0) && <CategoryBanner src={banner} />}
      placeholder={<CategoryProductSkeleton />}
      beforeGoToDetail={beforeGoToDetail}
    />
  )
}
