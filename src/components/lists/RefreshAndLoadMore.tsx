import { Children, isValidElement, type ReactNode, type Ref, useRef, useState } from 'react'
import { type NativeScrollEvent, Platform, type StyleProp, View, type ViewStyle } from 'react-native'

import type { ScrollAreaProps } from '@/platform/scrolling/ScrollArea'
import { captureException } from '@/services/errorReporter'

import { createLook } from '../look'
import { LoadingStatusEnum, LoadMore } from './LoadMore'
import { LongList, type LongListRef } from './LongList'

/** How near the end a drag, or the glide after it, must end, on any screen. */
const END_DISTANCE = 100

interface Props extends Pick<ScrollAreaProps, 'onScroll' | 'contentContainerStyle'> {
  ref?: Ref<LongListRef>
  /** How many pages the server has. */
  totalPage: number
  /** The last page that was loaded. */
  currentPage: number
  /** Loads the next page. It is asked again with each drag to the end. */
  onLoadMore?: () => Promise<unknown>
  /** Loads from the first page on. Without it nothing can be pulled down. */
  onRefresh?: () => Promise<unknown>
  style?: StyleProp<ViewStyle>
  noMoreText?: string
  /** Rows side by side. Nothing below them tells whether there are more. */
  columns?: number
  /** The rows, of which only those near the screen are drawn; or one element, which is drawn whole. */
  children?: ReactNode
  /** The place of the support footer. */
  bottom?: ReactNode
}

const isNearEnd = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) =>
  contentOffset.y + layoutMeasurement.height >= contentSize.height - END_DISTANCE

/** Waits for the owner's work. The owner itself tells the member of a failure. */
const settled = async (work: (() => Promise<unknown>) | undefined) => {
  try {
    await work?.()
  } catch (error) {
    captureException(error)
  }
}

/**
 * A list of ready-made elements whose owner counts the pages, in the height that its parent leaves it. What
 * `usePagedList` loads is drawn by `PagedList`.
 */
export function RefreshAndLoadMore({
  ref,
  totalPage,
  currentPage,
  onLoadMore,
  onRefresh,
  style,
  noMoreText,
  columns = 1,
  onScroll,
  contentContainerStyle,
  children,
  bottom,
}: Props) {
  const look = useLook()
  const [refreshing, setRefreshing] = useState(false)
  const [loads, setLoads] = useState(0)
  /** Asked at the end of a drag, the owner is not asked again when the list has come to rest. */
  const askedByDrag = useRef(false)

  const hasMore = totalPage > currentPage
  const status = hasMore ? LoadingStatusEnum.More : LoadingStatusEnum.NoMore

  async function loadMore() {
    if (!hasMore) return
    setLoads((count) => count + 1)
    await settled(onLoadMore)
    setLoads((count) => count - 1)
  }

  async function refresh() {
    setRefreshing(true)
    await settled(onRefresh)
    setRefreshing(false)
  }

  const scrolling: Omit<ScrollAreaProps, 'ref'> = {
    onScroll,
    contentContainerStyle,
    onRefresh: onRefresh && refresh,
    onScrollEndDrag: ({ nativeEvent }) => {
      askedByDrag.current = isNearEnd(nativeEvent)
      if (askedByDrag.current) void loadMore()
    },
    onMomentumScrollEnd: ({ nativeEvent }) => {
      if (!askedByDrag.current && isNearEnd(nativeEvent)) void loadMore()
    },
  }
  // iOS and browsers move the content down to make room for the indicator.
  const band = refreshing && Platform.OS === 'android' ? <View style={look.band} /> : undefined
  const isOnlyPage = totalPage === 1 && currentPage === 1
  const rows = Children.toArray(children).filter(isValidElement)
  const hasRows = Array.isArray(children)

  return (
    <LongList
      {...scrolling}
      ref={ref}
      style={[style, look.seeThrough]}
      rows={rows}
      renderRow={(row) => row}
      keyOf={(row, index) => row.key ?? index}
      columns={hasRows ? columns : 1}
      header={band}
      footer={
        hasRows &&
        rows.length > 0 &&
        columns === 1 &&
        !isOnlyPage && (
          <LoadMore
            status={loads > 0 ? LoadingStatusEnum.Loading : status}
            noMoreText={noMoreText}
            onClick={loadMore}
          />
        )
      }
      bottom={bottom}
    />
  )
}

const useLook = createLook(
  {
    seeThrough: {},
    band: { height: 100 },
  },
  { seeThrough: { backgroundColor: 'transparent' } },
)
