import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, Text, View } from 'react-native'

import { VirtualOrderStatus } from '@/common/enums/virtualProduct'
import { hexToRgba } from '@/common/pure/colors'
import { useDeadline } from '@/components/hooks/useDeadline'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import type { OrderStanding } from '@/features/virtual-goods/orderStanding'

import { getTips } from './orderTexts'

export function StatusBand({ standing, payBy }: { standing: OrderStanding; payBy?: number }) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const timeToPay = useDeadline(standing.status === VirtualOrderStatus.Create ? payBy : undefined)
  return (
    <View style={look.band}>
      {!isSimple && (
        <LinearGradient
          colors={[primary, hexToRgba(primary, 0.72)]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Text role="heading" style={look.label}>
        {standing.label}
      </Text>
      <Text style={look.tip}>{getTips(standing, timeToPay)}</Text>
    </View>
  )
}

const useLook = createLook(
  {
    band: { gap: 10, marginBottom: -56, paddingHorizontal: 48, paddingTop: 40, paddingBottom: 72 },
    label: { fontSize: 38, fontWeight: 600, color: '#fff' },
    tip: { fontSize: 26, color: '#fff', fontVariant: ['tabular-nums'] },
  },
  {
    band: {
      marginBottom: 0,
      paddingHorizontal: 32,
      paddingBottom: 40,
      borderTopWidth: 1,
      borderTopColor: '#000000',
    },
    label: { color: '#000' },
    tip: { color: '#000' },
  },
)
