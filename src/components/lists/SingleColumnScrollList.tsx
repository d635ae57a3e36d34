import type { ReactElement } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

import type { PagedResult } from '@/services/client'

import { loadVisibly } from '../hooks/loadVisibly'
import { usePagedList } from '../hooks/usePagedList'
import { createLook } from '../look'
import { RefreshAndLoadMore } from './RefreshAndLoadMore'

interface Props<Item> {
  loadPage: (page: number) => Promise<PagedResult<Item>>
  /** With its key. */
  renderItem: (item: Item) => ReactElement
  style?: StyleProp<ViewStyle>
}

/** One column that loads itself page by page. A new `key` makes a list that starts over. */
export function SingleColumnScrollList<Item>({ loadPage, renderItem, style }: Props<Item>) {
  const look = useLook()
  const { rows, ...paging } = usePagedList((page) => loadVisibly(() => loadPage(page)))
  return (
    <RefreshAndLoadMore {...paging} style={style} contentContainerStyle={look.content}>
      {rows.map((item) => renderItem(item))}
    </RefreshAndLoadMore>
  )
}

const useLook = createLook({ content: { paddingTop: 24 } })
