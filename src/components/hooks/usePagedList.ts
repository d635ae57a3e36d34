import { useRef } from 'react'

import type { PagedResult } from '@/services/client'

import { useLoad } from './useLoad'

/**
 * The rows of a list that comes page by page, under the rules of `useLoad`. The other values are what
 * `RefreshAndLoadMore` wants to know.
 *
 *     const { rows, ...paging } = usePagedList(async (page) => (await getOrders({ status, page })).data, [status])
 *     <RefreshAndLoadMore {...paging}>{rows.map((order) => <OrderCard key={order.id} order={order} />)}</RefreshAndLoadMore>
 */
export function usePagedList<Row>(
  loadPage: (page: number) => Promise<PagedResult<Row>>,
  keys?: unknown[],
  onFailure?: (error: unknown) => void,
) {
  const { data, loading, reload, change } = useLoad(() => loadPage(1), keys, onFailure)
  const continued = useRef<PagedResult<Row>>(undefined)

  async function onLoadMore() {
    // Two drags can end before the first has been drawn.
    if (!data || loading || continued.current === data || data.page >= data.totalPage) return
    continued.current = data
    await change(async () => {
      const next = await loadPage(data.page + 1)
      return { ...next, result: [...data.result, ...next.result] }
    })
    continued.current = undefined
  }

  return {
    rows: data?.result ?? [],
    loading,
    currentPage: data?.page ?? 0,
    totalPage: data?.totalPage ?? 0,
    onRefresh: reload,
    onLoadMore,
  }
}
