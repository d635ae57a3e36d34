import type { OnFailure } from '@/components/hooks/onFailure'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { type LoadPage, usePagedList } from '@/components/hooks/usePagedList'
import { LoadingStatusEnum } from '@/components/lists/LoadMore'
import { useLookAgain } from '@/platform/navigation/useLookAgain'

export const PER_PAGE = 10

/**
 * A paged list that shows the loading indicator for each new page, and none while the pages are read again: at each
 * return, since an invoice may have been issued or changed meanwhile.
 */
export function useInvoiceList<Row>(loadPage: LoadPage<Row>, keys?: unknown[], onFailure?: OnFailure) {
  const list = usePagedList(loadPage, keys, onFailure)
  useLookAgain(list.readAgain)
  useLoadingIndicator(list.status === LoadingStatusEnum.Loading)
  return list
}
