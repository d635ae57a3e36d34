import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { RichTextPlus } from '@/components/richText/RichTextPlus'

/** The introduction. Its links and pictures take no taps. */
export function MallDetailInfo({ info }: { info?: string | null }) {
  const look = useLook()
  return (
    <View id="mall-activity-detail-info" style={look.block}>
      <View style={look.header}>
        <Text role="heading" style={look.title}>
          活动介绍
        </Text>
        {!info && <Text style={look.none}>暂无介绍</Text>}
      </View>
      {!!info && (
        <View collapsable={false} style={look.body}>
          <RichTextPlus nodes={info} space="nbsp" />
        </View>
      )}
    </View>
  )
}

const useLook = createLook({
  block: { marginHorizontal: 32, paddingBottom: 40, borderTopWidth: 1, borderColor: '#e3e3e3' },
  header: { height: 100, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 30, fontWeight: 500, color: '#000' },
  none: { fontSize: 26, color: '#999999' },
  body: { pointerEvents: 'box-only' },
})
