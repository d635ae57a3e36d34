import type { ReactElement } from 'react'

import type { PagedResult } from '@/services/client'

import { loadVisibly } from '../hooks/loadVisibly'
import { usePagedList } from '../hooks/usePagedList'
import { createLook } from '../look'
import { RefreshAndLoadMore } from './RefreshAndLoadMore'

interface Props<Item> {
  loadPage: (page: number) => Promise<PagedResult<Item>>
  /** With its key. */
  renderItem: (item: Item) => ReactElement
}

/** Two columns that load themselves page by page. A new `key` makes a list that starts over. */
export function ScrollList<Item>({ loadPage, renderItem }: Props<Item>) {
  const look = useLook()
  const { rows, ...paging } = usePagedList((page) => loadVisibly(() => loadPage(page)))
  return (
    <RefreshAndLoadMore {...paging} columns={2} contentContainerStyle={look.content}>
      {rows.map((item) => renderItem(item))}
    </RefreshAndLoadMore>
  )
}

const useLook = createLook({ content: { paddingTop: 24, paddingHorizontal: 32, paddingBottom: 32 } })
