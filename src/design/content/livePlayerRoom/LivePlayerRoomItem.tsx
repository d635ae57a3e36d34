import { Pressable, Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { navigateToLiveRoom } from '@/links/navigateToNamed'
import type { LiveRoom } from '@/services/content/live'

import { RoomCover } from './RoomCover'

interface Props {
  entity: LiveRoom
  showProducts: boolean
  /** Points. The cover is as high as it is wide. */
  coverWidth: number
}

const MOST_GOODS = 3

/** A room with what is sold in it, or with a button that opens it. */
export function LivePlayerRoomItem({ entity, showProducts, coverWidth }: Props) {
  const look = useLook()
  const { roomid, name } = entity
  const open = () => void navigateToLiveRoom(roomid)
  return (
    <View style={[look.item, { height: coverWidth }]}>
      <Pressable role="link" onPress={open}>
        <RoomCover room={entity} style={{ width: coverWidth, height: coverWidth }} />
      </Pressable>
      <View style={look.text}>
        <Text numberOfLines={2} style={look.name}>
          {name}
        </Text>
        {showProducts && entity.goods?.length ? (
          <Goods goods={entity.goods} />
        ) : (
          <ThemeButton style={look.button} onPress={open}>
            查看直播间
          </ThemeButton>
        )}
      </View>
    </View>
  )
}

function Goods({ goods }: { goods: NonNullable<LiveRoom['goods']> }) {
  const look = useLook()
  const pictured = goods.length > MOST_GOODS ? goods.slice(0, MOST_GOODS - 1) : goods
  const others = goods.length - pictured.length
  return (
    <View style={look.goods}>
      {drawRows(pictured, ({ name, coverImg }) => (
        <Image key={name} source={coverImg} alt={name ?? undefined} style={look.tile} />
      ))}
      {others > 0 && (
        <View style={[look.tile, look.others]}>
          <Text style={look.count}>{others}件</Text>
        </View>
      )}
    </View>
  )
}

const useLook = createLook({
  item: { width: '100%', flexDirection: 'row', borderRadius: 16, backgroundColor: '#fff' },
  text: { flex: 1, justifyContent: 'space-between', padding: 20 },
  name: { fontSize: 28, lineHeight: 40, fontWeight: 500, color: '#000' },
  button: { height: 60 },
  goods: { flexDirection: 'row', gap: 12 },
  tile: { flex: 1, maxWidth: 100, aspectRatio: 1, borderRadius: 8 },
  others: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  count: { fontSize: 22, color: '#fff' },
})
