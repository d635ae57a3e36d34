import { useAfterLoad } from '@/components/hooks/useAfterLoad'
import { useLoad } from '@/components/hooks/useLoad'
import { MemberError } from '@/platform/MemberError'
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
    if (categories.length === 0) throw new MemberError('暂无商品分类')
    const { categoryId } = await readPreselection()
    const path = categoryId && findCategoryIndexes(categoryId, categories)
    if (path && !signal.aborted) onPreselect(path)
    return categories
  })
  // The link's category counts once, and not before the member has seen it.
  useAfterLoad(load, () => $Storage.remove(StorageKey.Category).catch(captureException))
  const { data, loading, failed, error, reload } = load
  return {
    categories: data ?? NO_CATEGORIES,
    loading,
    failure: failed ? { error, onRetry: reload } : undefined,
  }
}
