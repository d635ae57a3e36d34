import type { ReactNode } from 'react'

import type { PagedRows } from '../hooks/usePagedList'
import { LoadFailure } from '../states/LoadFailure'
import { LoadingStatusEnum, LoadMore } from './LoadMore'

export interface PagedListFootProps<Row> {
  list: PagedRows<Row>
  /** Stands in for the rows until the first page is there; "加载中" unless given. */
  placeholder?: ReactNode
  /** Stands in for a list without rows. */
  empty: ReactNode
  /** Said below the last row, also of a single page. Unless given, "没有更多" ends a list of several; "" ends none. */
  noMoreText?: string
  /** Said while there are further pages; "查看更多" unless given. */
  moreText?: string
}

/**
 * All that a paged list shows beside its rows: that it loads, has failed, is empty, goes on or has ended. `PagedList`
 * has it built in. Rows that scroll with their page put it below themselves:
 *
 *     usePageHandlers({ onReachBottom: notes.onLoadMore })
 *     <WaterFall>{notes.rows.map((note) => <NoteCard key={note.id} note={note} />)}</WaterFall>
 *     <PagedListFoot list={notes} empty={<Empty picture={noNotes} label="暂无笔记" />} />
 */
export function PagedListFoot<Row>({
  list,
  placeholder,
  empty,
  noMoreText,
  moreText,
}: PagedListFootProps<Row>) {
  const { status, currentPage } = list
  if (list.failed) return <LoadFailure error={list.error} onRetry={list.onRefresh} />
  if (list.isEmpty) return empty
  if (currentPage === 0 && !list.loading) return null
  if (currentPage === 0 && placeholder !== undefined) return placeholder
  const tellsEnd = noMoreText === undefined ? currentPage > 1 : noMoreText !== ''
  if (status === LoadingStatusEnum.NoMore && !tellsEnd) return null
  const foot = (
    <LoadMore status={status} noMoreText={noMoreText} moreText={moreText} onClick={list.onLoadMore} />
  )
  if (list.rows.length > 0 || status === LoadingStatusEnum.Loading) return foot
  // The pages so far were empty, but more pages follow.
  return (
    <>
      {empty}
      {foot}
    </>
  )
}
