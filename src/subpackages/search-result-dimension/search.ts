import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { usePagedList } from '@/components/hooks/usePagedList'
import { LoadingStatusEnum } from '@/components/lists/LoadMore'
import { toSearchScope } from '@/features/goods/search/searchScope'
import type { PagedResult } from '@/services/client'
import type { SearchMode } from '@/store/currentPage'

export const PER_PAGE = 20

/** What the member has submitted, as every type's results are given it. */
export interface Search {
  keyword: string
  /** Changes with each submission, also one of the same word. */
  count: number
  /** As it was stored when the page opened: a search that begins on a later page must not change it. */
  searchMode: Promise<Partial<SearchMode>>
  /** Tracks a tap on a control, or on a result. */
  onSensorsTrack: (control: string, result?: string) => void
}

interface Request {
  page: number
  perPage: number
  keyword: string
  /** Missing when all malls are searched. */
  subsiteId?: string
}

/** The results of one type. `keys` are its own filters. */
export function useSearchList<Row>(
  { keyword, count, searchMode }: Search,
  find: (request: Request, merchantId: string) => Promise<{ data: PagedResult<Row> }>,
  keys: unknown[] = [],
) {
  async function loadPage(page: number) {
    const { subSiteId, merchantId } = toSearchScope(await searchMode)
    return (await find({ page, perPage: PER_PAGE, keyword, subsiteId: subSiteId || undefined }, merchantId))
      .data
  }
  const list = usePagedList(loadPage, [keyword, count, ...keys], '接口错误')
  useLoadingIndicator(list.status === LoadingStatusEnum.Loading, { title: '加载中~' })
  return list
}
