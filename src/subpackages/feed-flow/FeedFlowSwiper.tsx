import { useMemo } from 'react'

import { FeedPager } from '@/components/video/FeedPager'

import type { Place } from './feedPages'
import type { FeedFlowProductState } from './feedProduct'
import { FeedFlowProductItem } from './item/FeedFlowProductItem'
import type { FeedActions } from './useFeedActions'

interface Props {
  places: Place[]
  /** One for each place. */
  products: FeedFlowProductState[]
  initialIndex: number
  actions: FeedActions
  onChange: (place: Place) => void
}

/** After its last product the feed begins again, so many times. */
const ROUNDS = 10

export function FeedFlowSwiper({ places, products, initialIndex, actions, onChange }: Props) {
  const repeatData = useMemo(
    () =>
      Array.from({ length: ROUNDS }, (_, round) =>
        places.map(({ page, position }, index) => ({ key: `${round} ${page} ${position}`, index })),
      ).flat(),
    [places],
  )
  return (
    <FeedPager
      items={repeatData}
      keyOf={({ key }) => key}
      initialIndex={initialIndex}
      around={2}
      covered={0.5}
      onIndexChange={(position) => onChange(places[position % places.length]!)}
      renderItem={({ index }, { isCurrent, height }) => (
        <FeedFlowProductItem
          product={products[index]!}
          isCurrent={isCurrent}
          height={height}
          actions={actions}
        />
      )}
    />
  )
}
