import { StyleSheet, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import type { MallActivityTag } from '@/store/records/mallActivity'

export function ActivityTags({ tags }: { tags?: MallActivityTag[] | null }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const outline = { color: primary, borderColor: primary, borderWidth: StyleSheet.hairlineWidth }
  return (
    <View style={look.tags}>
      {drawRows(tags, ({ id, name }) => (
        <Text key={id} style={[look.tag, outline]}>
          {name}
        </Text>
      ))}
    </View>
  )
}

const useLook = createLook({
  tags: { flexDirection: 'row', flexWrap: 'wrap' },
  tag: {
    marginTop: 16,
    marginRight: 16,
    paddingHorizontal: 4,
    borderRadius: 4,
    fontSize: 18,
    lineHeight: 28,
    fontWeight: 400,
  },
})
