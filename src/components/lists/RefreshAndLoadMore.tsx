import {
  Children,
  isValidElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import {
  type NativeScrollEvent,
  Platform,
  type ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native'

import { ScrollArea, type ScrollAreaProps } from '@/platform/scrolling/ScrollArea'
import { captureException } from '@/services/errorReporter'

import { createLook } from '../look'
import { LoadingStatusEnum, LoadMore } from './LoadMore'
import { LongList, type LongListRef } from './LongList'

/** How near the end a drag, or the glide after it, must end, on any screen. */
const END_DISTANCE = 100

export interface RefreshAndLoadMoreRef {
  scrollToTop: () => void
}

interface Props extends Pick<ScrollAreaProps, 'onScroll' | 'contentContainerStyle'> {
  ref?: Ref<RefreshAndLoadMoreRef>
  /** How many pages the server has. */
  totalPage: number
  /** The last page that was loaded. */
  currentPage: number
  /** Loads the next page. It is asked again with each drag to the end: `usePagedList` loads each page once. */
  onLoadMore?: () => Promise<unknown>
  /** Loads from the first page on. Without it nothing can be pulled down. */
  onRefresh?: () => Promise<unknown>
  style?: StyleProp<ViewStyle>
  noMoreText?: string
  /** Rows side by side. Nothing below them tells whether there are more. */
  columns?: number
  /** The rows, of which only those near the screen are drawn; or one element, which is drawn whole. */
  children?: ReactNode
}

const isNearEnd = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) =>
  contentOffset.y + layoutMeasurement.height >= contentSize.height - END_DISTANCE

/** Waits for what the owner does. The owner tells the member of its failures. */
const settled = async (work: (() => Promise<unknown>) | undefined) => {
  try {
    await work?.()
  } catch (error) {
    captureException(error)
  }
}

/** A list that comes page by page, in the height that its parent leaves it. */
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
}: Props) {
  const look = useLook()
  const [refreshing, setRefreshing] = useState(false)
  const [loads, setLoads] = useState(0)
  /** Asked at the end of a drag, the owner is not asked again when the list has come to rest. */
  const askedByDrag = useRef(false)
  const list = useRef<LongListRef>(null)
  const area = useRef<ScrollView>(null)
  useImperativeHandle(ref, () => ({
    scrollToTop() {
      list.current?.scrollToOffset({ offset: 0, animated: true })
      area.current?.scrollTo({ y: 0, animated: true })
    },
  }))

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

  const scrolling: Partial<ScrollAreaProps> = {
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

  return (
    <View style={[look.list, style, look.seeThrough]}>
      {Array.isArray(children) ? (
        <LongList
          {...scrolling}
          ref={list}
          rows={rows}
          columns={columns}
          header={band}
          footer={
            <>
              {rows.length > 0 && columns === 1 && !isOnlyPage && (
                <LoadMore
                  status={loads > 0 ? LoadingStatusEnum.Loading : status}
                  noMoreText={noMoreText}
                  onClick={loadMore}
                />
              )}
              <View style={look.end} />
            </>
          }
        />
      ) : (
        <ScrollArea {...scrolling} ref={area}>
          {band}
          {children}
          <View style={look.end} />
        </ScrollArea>
      )}
    </View>
  )
}

const useLook = createLook(
  {
    list: { flexGrow: 1, flexShrink: 1 },
    seeThrough: {},
    band: { height: 100 },
    end: { height: 100 },
  },
  { seeThrough: { backgroundColor: 'transparent' } },
)
