import { SideColumn } from '@/features/mall/SideColumn'
import type { Category } from '@/services/goods/catalog'

export interface ChoiceProps<Entry> {
  categories?: Entry[] | null
  currentIndex: number
  onIndexChange: (index: number) => void
}

/** The column of categories, which the templates know by their places. */
export function CategoryPrimaryCategory({
  categories,
  currentIndex,
  onIndexChange,
}: ChoiceProps<Pick<Category, 'id' | 'name'>>) {
  const entries = (categories ?? []).map(({ name }, index) => ({ id: index, name: name ?? '' }))
  return <SideColumn form="category" entries={entries} activeId={currentIndex} onChange={onIndexChange} />
}
