import { type ReactNode, useRef } from 'react'
import { View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useAction } from '@/components/hooks/useAction'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { SwipeAction, type SwipeActionRef } from '@/components/lists/SwipeAction'
import { createLook } from '@/components/look'

import { deleteItem, moveToFavourites, type PlacedItem } from './cartChanges'

/** The row of an item, with the two ways out of the cart behind it. */
export function ItemRow({ children, ...placed }: PlacedItem & { children: ReactNode }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const row = useRef<SwipeActionRef>(null)
  const leave = useAction((way: typeof deleteItem) => {
    row.current?.close()
    return way(placed)
  })
  const right = [
    {
      text: '移入收藏',
      style: { backgroundColor: hexToRgba(primary, 0.6) },
      onClick: () => leave.run(moveToFavourites),
    },
    { text: '删除', style: { backgroundColor: primary }, onClick: () => leave.run(deleteItem) },
  ]
  return (
    <View role="group" aria-label={placed.item.goods.name ?? undefined} style={look.gap}>
      <SwipeAction ref={row} actions={{ right }}>
        <View style={look.row}>{children}</View>
      </SwipeAction>
    </View>
  )
}

const useLook = createLook({
  gap: { marginBottom: 32 },
  row: { flexDirection: 'row', paddingRight: 32 },
})
