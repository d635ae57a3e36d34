import { FlashList, type FlashListRef } from '@shopify/flash-list'
import type { ReactElement, Ref } from 'react'

import { ScrollArea, type ScrollAreaProps } from '@/platform/scrolling/ScrollArea'

export type LongListRef = FlashListRef<ReactElement>

interface Props extends Pick<
  ScrollAreaProps,
  'onRefresh' | 'onScroll' | 'onScrollEndDrag' | 'onMomentumScrollEnd' | 'contentContainerStyle'
> {
  ref?: Ref<LongListRef>
  /** With their keys. Only those near the screen are drawn. */
  rows: ReactElement[]
  /** Rows side by side, each in the next column and as high as it is. */
  columns?: number
  header?: ReactElement
  footer?: ReactElement
}

/** The list calls this as a function: only an element of its own gives the area its own hooks. */
const drawArea = (props: ScrollAreaProps) => <ScrollArea {...props} />
const drawRow = ({ item }: { item: ReactElement }) => item

/** A scroll area that holds no more views for thousands of rows than for a few. It fills the height of its parent. */
export function LongList({ rows, columns = 1, header, footer, onRefresh, ...props }: Props) {
  return (
    <FlashList
      data={rows}
      renderItem={drawRow}
      keyExtractor={(row, index) => row.key ?? String(index)}
      masonry={columns > 1}
      numColumns={columns}
      optimizeItemArrangement={false}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      renderScrollComponent={drawArea}
      overrideProps={{ onRefresh }}
      {...props}
    />
  )
}
