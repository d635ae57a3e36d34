import { loadVisibly } from '../hooks/loadVisibly'
import { type LoadPage, usePagedList } from '../hooks/usePagedList'
import { createLook } from '../look'
import { PagedList, type PagedListProps } from './PagedList'

export interface ScrollListProps<Item> extends Omit<PagedListProps<Item>, 'list' | 'renderRow'> {
  loadPage: LoadPage<Item>
  renderItem: PagedListProps<Item>['renderRow']
}

/** Two columns that load themselves page by page, behind the loading indicator. A new `key` starts over. */
export function ScrollList<Item>({ loadPage, renderItem, ...props }: ScrollListProps<Item>) {
  const look = useLook()
  const list = usePagedList<Item>((page) => loadVisibly(() => loadPage(page)))
  return (
    <PagedList
      list={list}
      renderRow={renderItem}
      columns={2}
      placeholder={null}
      noMoreText={props.columns === 1 ? undefined : ''}
      contentContainerStyle={look.content}
      {...props}
    />
  )
}

const useLook = createLook({ content: { paddingTop: 24, paddingHorizontal: 32, paddingBottom: 32 } })
