import type { ReactElement } from 'react'
import { View } from 'react-native'

import { PagedList, type PagedListProps } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'

import { CouponsCenterEmptyView } from './CouponsCenterEmptyView'

interface Props<Row> extends Omit<PagedListProps<Row>, 'renderRow' | 'keyOf' | 'empty'> {
  keyOf: (row: Row, index: number) => string | number
  renderCard: (row: Row) => ReactElement | null
}

/** Cards below each other, page by page. */
export function CouponList<Row>({ renderCard, keyOf, ...list }: Props<Row>) {
  const look = useLook()
  function renderRow(row: Row, index: number) {
    const card = renderCard(row)
    // A card knows whether it is unfolded, and must not hand that on to the next one.
    return (
      card && (
        <View key={keyOf(row, index)} style={look.row}>
          {card}
        </View>
      )
    )
  }
  return (
    <PagedList
      style={look.list}
      keyOf={keyOf}
      renderRow={renderRow}
      empty={<CouponsCenterEmptyView />}
      {...list}
    />
  )
}

const useLook = createLook(
  { list: { flex: 1, backgroundColor: '#f6f6f6' }, row: { paddingTop: 24, paddingHorizontal: 24 } },
  { list: { backgroundColor: '#FFFFFF' } },
)
