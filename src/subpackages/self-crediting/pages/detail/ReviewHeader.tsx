import { Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import type { PhotoCreditingRecord } from '@/services/receipts/selfCrediting'
import { getImageUrlByGlobal } from '@/store/theme'

import { reviewStateOf } from '../../reviewStates'

export function ReviewHeader({ record: { status, createTime, reason } }: { record: PhotoCreditingRecord }) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const color = isSimple ? primary : '#f3a83f'
  const { title, icon } = reviewStateOf(status)
  return (
    <View style={look.header}>
      <View style={look.state}>
        <Image
          source={getImageUrlByGlobal(icon)}
          accessibilityLabel=""
          tintColor={isSimple ? '#000' : undefined}
          style={look.icon}
        />
        <Text role="heading" style={look.title}>
          {title}
        </Text>
      </View>
      <Text style={look.time}>提交时间 {createTime}</Text>
      {reason ? (
        <View style={[look.reason, { backgroundColor: isSimple ? hexToRgba(color, 0.08) : '#fff8ef' }]}>
          <Image
            source={getImageUrlByGlobal('self-crediting/explain-orange.png')}
            accessibilityLabel=""
            tintColor={isSimple ? color : undefined}
            style={look.reasonIcon}
          />
          <Text numberOfLines={1} style={[look.reasonText, { color }]}>
            {reason}
          </Text>
        </View>
      ) : null}
    </View>
  )
}

const useLook = createLook(
  {
    header: { gap: 16, padding: 32, paddingBottom: 56, backgroundColor: '#007046' },
    state: { flexDirection: 'row', alignItems: 'center', gap: 16 },
    icon: { width: 48, height: 48 },
    title: { fontSize: 38, fontWeight: 'bold', color: '#fff' },
    time: { fontSize: 26, color: '#fff' },
    reason: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      marginTop: 8,
      padding: 16,
      borderRadius: 12,
    },
    reasonIcon: { width: 28, height: 28 },
    reasonText: { flex: 1, fontSize: 24 },
  },
  {
    header: { paddingBottom: 32, borderBottomWidth: 2, borderColor: '#000', backgroundColor: 'transparent' },
    title: { color: '#000' },
    time: { color: '#000' },
  },
)
