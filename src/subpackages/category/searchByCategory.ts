import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { captureException } from '@/services/errorReporter'
import type { Category } from '@/services/goods/catalog'
import { getCurrentSubsite } from '@/store/selectors'
import { $Storage, StorageKey } from '@/store/storage'

/** What an action does that opens the goods of a category, as the result of a search in the current mall. */
export function searchByCategory({ id, name, categorys, virtualCategorys }: Category) {
  $Storage.set(StorageKey.SearchMode, { subsiteId: getCurrentSubsite()?.id }).catch(captureException)
  const url = pageUrl('/subpackages/search-result/index', {
    categoryIds: categorys ?? '',
    categoryName: name ?? '',
    virtualCategoryIds: virtualCategorys ?? '',
    id,
  })
  return () => appRouter.navigateTo({ url })
}
