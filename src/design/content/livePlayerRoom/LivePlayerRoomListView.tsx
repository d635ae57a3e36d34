import { View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { scaled, useWindow } from '@/platform/window'

import type { RoomsProps } from './LivePlayerRoom'
import { LivePlayerRoomItem } from './LivePlayerRoomItem'

/** The rooms one under the other. */
export function LivePlayerRoomListView({ entities, showProducts }: RoomsProps) {
  const look = useLook()
  const { width } = useWindow()
  return (
    <View style={look.list}>
      {drawRows(entities, (entity) => (
        <LivePlayerRoomItem
          key={entity.roomid}
          entity={entity}
          showProducts={showProducts}
          coverWidth={Math.min(165, scaled(330, width))}
        />
      ))}
    </View>
  )
}

const useLook = createLook({ list: { gap: 34 } })
