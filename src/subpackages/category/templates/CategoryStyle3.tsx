import { useState } from 'react'

import { SortTypeEnum } from '@/common/enums/search'

import { CategoryHorizontalIconPanel } from '../bars/CategoryHorizontalIconPanel'
import { CategoryPrimaryCategory } from '../bars/CategoryPrimaryCategory'
import { CategoryProductFilter } from '../bars/CategoryProductFilter'
import { CategorySecondaryBar } from '../bars/CategorySecondaryBar'
import { getChosenScope, toIndexes } from '../categoryTree'
import { CategoryProductList } from '../goods/CategoryProductList'
import { CategoryProductSkeleton } from '../goods/CategoryProductSkeleton'
import type { SortParams } from '../goods/useCategoryGoods'
import { useCatalogue } from '../useCatalogue'
import { TemplateBody, TemplateFrame, type TemplateProps } from './TemplateFrame'

/** Fills the column of a category that has none below it. */
const placeholder = [{ id: -1, name: '全部' }]

/** All three levels at once: a row of pictures, a column, and a bar above the sorted goods. */
export function CategoryStyle3({ beforeGoToNext }: TemplateProps) {
  const [path, setPath] = useState<number[]>([])
  const { categories, load } = useCatalogue(setPath)
  // Every tap on the filter starts the list over, also one that leaves the order as it is.
  const [{ params, taps }, setSort] = useState({
    params: { sortType: SortTypeEnum.SalesCount } as SortParams,
    taps: 0,
  })

  const indexes = toIndexes(path)
  const { firstIndex, secondIndex, thirdIndex } = indexes
  const secondCategories = categories[firstIndex]?.subNavigations
  const second = secondCategories?.[secondIndex]
  const scope = getChosenScope(categories, indexes)

  const column = (
    <CategoryPrimaryCategory
      key={firstIndex}
      categories={secondCategories?.length ? secondCategories : placeholder}
      currentIndex={secondIndex}
      onIndexChange={(index) => setPath([firstIndex, index])}
    />
  )
  return (
    <TemplateFrame load={load}>
      <CategoryHorizontalIconPanel
        categories={categories}
        currentIndex={firstIndex}
        onIndexChange={(index) => setPath([index])}
      >
        <TemplateBody column={column} isRuled>
          <CategorySecondaryBar
            key={second?.id}
            categories={second?.subNavigations}
            currentIndex={thirdIndex}
            onIndexChange={(place) => setPath([firstIndex, secondIndex, place - 1])}
          >
            <CategoryProductFilter
              params={params}
              onParamsChange={(next) => setSort({ params: next, taps: taps + 1 })}
            />
            {load.loading && !load.data && <CategoryProductSkeleton />}
            <CategoryProductList
              key={[scope.navigationCategoryId, taps].join(' ')}
              {...scope}
              params={params}
              banner={second?.bannerPictureUrl}
              beforeGoToDetail={beforeGoToNext}
            />
          </CategorySecondaryBar>
        </TemplateBody>
      </CategoryHorizontalIconPanel>
    </TemplateFrame>
  )
}
