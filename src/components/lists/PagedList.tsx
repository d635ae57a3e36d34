import { LongList, type LongListProps } from './LongList'
import { PagedListFoot, type PagedListFootProps } from './PagedListFoot'

export interface PagedListProps<Row>
  extends PagedListFootProps<Row>, Omit<LongListProps<Row>, 'rows' | 'footer' | 'onReachBottom'> {
  /** The member has pulled it down, and what stands beside it should follow. */
  onPull?: () => unknown
}

/**
 * Draws what `usePagedList` loads, in the height that its parent leaves it: it can be pulled down, goes on at its end,
 * and says when it loads, has failed or is empty.
 *
 *     <PagedList
 *       list={orders}
 *       keyOf={({ id }) => id}
 *       renderRow={(order) => <OrderCard order={order} />}
 *       empty={<Empty picture={noOrders} label="暂无订单" />}
 *       bottom={<VorlinSupport />}
 *     />
 *
 * `onRefresh={undefined}` makes one that cannot be pulled down.
 */
export function PagedList<Row>({
  list,
  placeholder,
  empty,
  noMoreText,
  moreText,
  onPull,
  ...props
}: PagedListProps<Row>) {
  return (
    <LongList
      rows={list.rows}
      onRefresh={() => {
        void onPull?.()
        return list.onRefresh()
      }}
      onReachBottom={list.onLoadMore}
      footer={
        <PagedListFoot
          list={list}
          placeholder={placeholder}
          empty={empty}
          noMoreText={noMoreText}
          moreText={moreText}
        />
      }
      {...props}
    />
  )
}
