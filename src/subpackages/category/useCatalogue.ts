import { useAfterLoad } from '@/components/hooks/useAfterLoad'
import { useLoad } from '@/components/hooks/useLoad'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { type Category, getCategories } from '@/services/goods/catalog'
import { $Storage, StorageKey } from '@/store/storage'

import { findCategoryIndexes } from './categoryTree'

const NO_CATEGORIES: Category[] = []

const readPreselection = () => $Storage.get<{ categoryId?: Id }>(StorageKey.Category, {})

/** The categories of the current mall. `onPreselect` hears the way to the one that a link has asked for. */
export function useCatalogue(onPreselect: (path: number[]) => void) {
  const load = useLoad(async (signal) => {
    const categories = (await getCategories()).data
    const { categoryId } = await readPreselection()
    const path = categoryId && findCategoryIndexes(categoryId, categories)
    if (path && !signal.aborted) onPreselect(path)
    return categories
  })
  // The link's category counts once, and not before the member has seen it.
  useAfterLoad(load, () => $Storage.remove(StorageKey.Category).catch(captureException))
  return { categories: load.data ?? NO_CATEGORIES, load }
}
