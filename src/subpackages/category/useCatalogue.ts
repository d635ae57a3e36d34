import { useLoad } from '@/components/hooks/useLoad'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { type Category, getCategories } from '@/services/goods/catalog'
import { $Storage, StorageKey } from '@/store/storage'

import { findCategoryIndexes } from './categoryTree'

const NO_CATEGORIES: Category[] = []

/** The link that has led here may have named a category. It counts once. */
async function takePreselection() {
  const { categoryId } = await $Storage.get<{ categoryId?: Id }>(StorageKey.Category, {})
  await $Storage.remove(StorageKey.Category).catch(captureException)
  return categoryId
}

/** The categories of the current mall. `onPreselect` hears the way to the one that a link has asked for. */
export function useCatalogue(onPreselect: (path: number[]) => void) {
  const { data, loading, failed, error, reload } = useLoad(async (signal) => {
    const categories = (await getCategories()).data ?? []
    const categoryId = signal.aborted ? undefined : await takePreselection()
    const path = categoryId && findCategoryIndexes(categoryId, categories)
    if (path) onPreselect(path)
    return categories
  })
  return {
    categories: data ?? NO_CATEGORIES,
    loading,
    failure: failed ? { error, onRetry: reload } : undefined,
  }
}
