import { useState } from 'react'

import { CategoryPrimaryCategory } from '../bars/CategoryPrimaryCategory'
import { CategorySecondaryBar } from '../bars/CategorySecondaryBar'
import { getWholeScope } from '../categoryTree'
import { CategoryProductList } from '../goods/CategoryProductList'
import { CategoryProductSkeleton } from '../goods/CategoryProductSkeleton'
import { useCatalogue } from '../useCatalogue'
import { TemplateBody, TemplateFrame, type TemplateProps } from './TemplateFrame'

/** The first level as a column, the second as a bar above the goods. */
export function CategoryStyle2({ beforeGoToNext }: TemplateProps) {
  const [[firstIndex = 0, secondIndex = -1], setPath] = useState<number[]>([])
  const { categories, load } = useCatalogue(setPath)
  const first = categories[firstIndex]
  const chosen = first?.subNavigations?.[secondIndex] ?? first
  return (
    <TemplateFrame load={load}>
      <TemplateBody
        column={
          <CategoryPrimaryCategory
            categories={categories}
            currentIndex={firstIndex}
            onIndexChange={(index) => setPath([index])}
          />
        }
      >
        {load.loading && !load.data && <CategoryProductSkeleton />}
        <CategorySecondaryBar
          key={first?.id}
          categories={first?.subNavigations}
          currentIndex={secondIndex + 1}
          onIndexChange={(place) => setPath([firstIndex, place - 1])}
        >
          <CategoryProductList
            key={chosen?.id}
            {...getWholeScope(chosen)}
            banner={chosen?.bannerPictureUrl || first?.bannerPictureUrl}
            beforeGoToDetail={beforeGoToNext}
          />
        </CategorySecondaryBar>
      </TemplateBody>
    </TemplateFrame>
  )
}
