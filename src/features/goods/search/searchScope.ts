import { useRef } from 'react'

import { usePageEvents } from '@/platform/navigation/PageHost'
import { captureException } from '@/services/errorReporter'
import type { SearchMode } from '@/store/currentPage'
import { getCurrentSubsite } from '@/store/selectors'
import { $Storage, StorageKey } from '@/store/storage'

/** What the page has stored from which the search began. */
export const readSearchMode = async () =>
  (await $Storage.get<Partial<SearchMode> | null | undefined>(StorageKey.SearchMode)) ?? {}

/** Another search may begin on a page above. Whoever comes back to this page goes on with its own. */
export function useOwnSearchMode() {
  const own = useRef<Partial<SearchMode>>(undefined)
  usePageEvents({
    show() {
      if (own.current) $Storage.set(StorageKey.SearchMode, own.current).catch(captureException)
      else void readSearchMode().then((mode) => (own.current = mode))
    },
  })
}

/** The mall and the merchant that goods are searched in. Empty stands for all. */
export const toSearchScope = ({ platform, merchantId }: Partial<SearchMode>) => ({
  subSiteId: platform === 'true' ? '' : String(getCurrentSubsite()?.id ?? ''),
  merchantId: merchantId ?? '',
})

export const readSearchScope = async () => toSearchScope(await readSearchMode())
