import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { useWindow } from '@/platform/window'

import { ActivityPicture } from '../ActivityPicture'
import { ActivityListLayout, describeActivityTime } from '../activityTexts'
import { onActivityClick } from '../onActivityClick'
import { ShareEntry } from '../ShareEntry'
import { RowFoot } from './RowFoot'
import { getRowFrame, type RowProps } from './rowProps'

export function ClassicRow({
  entity,
  style,
  layout,
  showStock,
  showStatus,
  onPress = onActivityClick,
}: RowProps) {
  const look = useLook()
  const { width } = useWindow()
  const { name, addressName } = entity.basicInfo ?? {}
  const isNarrow = layout === ActivityListLayout.Double
  const open = () => onPress(entity)
  return (
    <Pressable accessible={false} role="link" style={[look.row, getRowFrame(style, width)]} onPress={open}>
      <View style={[look.top, !isNarrow && look.sideBySide]}>
        <ActivityPicture
          activity={entity}
          showStatus={showStatus}
          style={[look.picture, isNarrow && look.whole]}
        />
        <View style={!isNarrow && look.rest}>
          <View style={look.title}>
            <Text numberOfLines={2} style={[look.name, { fontWeight: style.fontWeight }]}>
              {name}
            </Text>
            <ShareEntry activity={entity} />
          </View>
          <Text style={look.fact}>{describeActivityTime(entity, layout)}</Text>
          {!!addressName && (
            <Text numberOfLines={1} style={look.fact}>
              {addressName}
            </Text>
          )}
        </View>
      </View>
      <RowFoot activity={entity} showStock={showStock} onJoin={open} />
    </Pressable>
  )
}

const useLook = createLook({
  row: { padding: 24 },
  top: { gap: 20 },
  sideBySide: { flexDirection: 'row' },
  picture: { width: 240, height: 168, borderRadius: 12 },
  whole: { width: '100%' },
  rest: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: 4 },
  name: { flex: 1, fontSize: 30, lineHeight: 42, color: '#000' },
  fact: { marginTop: 6, fontSize: 22, lineHeight: 32, color: '#999' },
})
