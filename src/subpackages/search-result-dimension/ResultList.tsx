import { PagedList, type PagedListProps } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { NothingFound } from '@/features/goods/search/NothingFound'
import { VorlinSupport } from '@/page-shell/VorlinSupport'

interface Props<Row> extends Pick<PagedListProps<Row>, 'list' | 'renderRow' | 'keyOf' | 'columns'> {
  /** The kind of thing that it lists. */
  what: string
}

/** The results below the bars. A new query empties it, which takes it back to its top. */
export function ResultList<Row>({ what, ...props }: Props<Row>) {
  const look = useLook()
  return (
    <PagedList
      {...props}
      style={look.list}
      placeholder={null}
      empty={<NothingFound what={what} />}
      noMoreText="没有更多"
      bottom={<VorlinSupport />}
    />
  )
}

const useLook = createLook({ list: { backgroundColor: '#f6f6f6' } }, { list: { backgroundColor: '#fff' } })
