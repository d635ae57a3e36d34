import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { useWindow } from '@/platform/window'

import { ActivityPicture } from '../ActivityPicture'
import { ActivityTags } from '../ActivityTags'
import { ActivityListLayout, describeActivityTime } from '../activityTexts'
import { onActivityClick } from '../onActivityClick'
import { RowFoot } from './RowFoot'
import { getRowFrame, type RowProps } from './rowProps'

export function SimplicityRow({
  entity,
  style,
  layout,
  showStock,
  showStatus,
  onPress = onActivityClick,
}: RowProps) {
  const look = useLook()
  const { width } = useWindow()
  const { name, activityTags } = entity.basicInfo ?? {}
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
          <Text numberOfLines={2} style={[look.name, { fontWeight: style.fontWeight }]}>
            {name}
          </Text>
          <ActivityTags tags={activityTags} />
          <Text style={look.time}>{describeActivityTime(entity, layout)}</Text>
        </View>
      </View>
      <RowFoot activity={entity} showStock={showStock} onJoin={open} />
    </Pressable>
  )
}

const useLook = createLook({
  row: { padding: 24 },
  top: { gap: 24 },
  sideBySide: { flexDirection: 'row-reverse' },
  picture: { width: 220, height: 164, borderRadius: 12 },
  whole: { width: '100%' },
  rest: { flex: 1 },
  name: { fontSize: 30, lineHeight: 42, color: '#000' },
  time: { marginTop: 16, fontSize: 24, lineHeight: 34, color: '#666' },
})
