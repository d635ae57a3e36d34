import { SideColumn } from '@/features/mall/SideColumn'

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
}: ChoiceProps<{ id: number; name: string }>) {
  const entries = (categories ?? []).map(({ name }, index) => ({ id: index, name }))
  return <SideColumn form="category" entries={entries} activeId={currentIndex} onChange={onIndexChange} />
}
