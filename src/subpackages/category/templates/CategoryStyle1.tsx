import { useState } from 'react'

import { useAction } from '@/components/hooks/useAction'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import type { Category } from '@/services/goods/catalog'

import { CategoryPrimaryCategory } from '../bars/CategoryPrimaryCategory'
import { searchByCategory } from '../searchByCategory'
import { useCatalogue } from '../useCatalogue'
import { CategoryStyle1SecondaryList } from './CategoryStyle1SecondaryList'
import { TemplateBody, TemplateFrame, type TemplateProps } from './TemplateFrame'

/** The first level as a column; beside it the two levels below as pictures, and then all their goods. */
export function CategoryStyle1({ beforeGoToNext }: TemplateProps) {
  const [index, setIndex] = useState(0)
  const { categories, load } = useCatalogue(([first = 0]) => setIndex(first))
  useLoadingIndicator(load.loading && !load.data)
  const search = useAction((node: Category) => {
    beforeGoToNext()
    return searchByCategory(node)
  })
  const category = categories[index]
  return (
    <TemplateFrame load={load}>
      <TemplateBody
        column={
          <CategoryPrimaryCategory categories={categories} currentIndex={index} onIndexChange={setIndex} />
        }
      >
        {category && (
          <CategoryStyle1SecondaryList
            key={category.id}
            category={category}
            onSearch={search.run}
            beforeGoToDetail={beforeGoToNext}
          />
        )}
      </TemplateBody>
    </TemplateFrame>
  )
}
