import { Pressable, Text, View } from 'react-native'

import { Columns } from '@/components/lists/Columns'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { navigateToLiveRoom } from '@/links/navigateToNamed'

import type { RoomsProps } from './LivePlayerRoom'
import { RoomCover } from './RoomCover'

/** The rooms in two columns. */
export function LivePlayerRoomGridView({ entities }: RoomsProps) {
  const look = useLook()
  return (
    <View style={look.grid}>
      <Columns count={2} gap={24}>
        {drawRows(entities, (entity) => (
          <Pressable
            key={entity.roomid}
            role="link"
            style={look.card}
            onPress={() => void navigateToLiveRoom(entity.roomid)}
          >
            <RoomCover room={entity} picture={entity.goods?.[0]?.coverImg} style={look.cover} />
            <Text numberOfLines={1} style={look.name}>
              {entity.name}
            </Text>
            <Text numberOfLines={1} style={look.goods}>
              {entity.goods?.map(({ name }) => name).join('、')}
            </Text>
          </Pressable>
        ))}
      </Columns>
    </View>
  )
}

const useLook = createLook({
  grid: { paddingTop: 24, paddingBottom: 24 },
  card: { paddingBottom: 20, borderRadius: 16, backgroundColor: '#fff' },
  cover: { height: 440 },
  name: { marginTop: 16, paddingLeft: 16, paddingRight: 16, fontSize: 24, fontWeight: 500, color: '#000' },
  goods: { marginTop: 8, paddingLeft: 16, paddingRight: 16, fontSize: 22, color: '#999' },
})
