import type { SearchMode } from '@/store/currentPage'
import { getCurrentSubsite } from '@/store/selectors'
import { $Storage, StorageKey } from '@/store/storage'

/** What the page has stored from which the search began. */
export const readSearchMode = async () =>
  (await $Storage.get<Partial<SearchMode> | null | undefined>(StorageKey.SearchMode)) ?? {}

/** The mall and the merchant that goods are searched in. Empty stands for all. */
export const toSearchScope = ({ platform, merchantId }: Partial<SearchMode>) => ({
  subSiteId: platform === 'true' ? '' : String(getCurrentSubsite()?.id ?? ''),
  merchantId: merchantId ?? '',
})

export const readSearchScope = async () => toSearchScope(await readSearchMode())
