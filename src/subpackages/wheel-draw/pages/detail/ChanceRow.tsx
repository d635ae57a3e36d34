import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { PartFailure } from '@/components/states/PartFailure'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  /** Empty for a visitor, and until the chances are known. */
  tip: string
  /** Of chances that could not be loaded. */
  onRetry?: () => unknown
  onOpenRecords: () => void
}

export function ChanceRow({ tip, onRetry, onOpenRecords }: Props) {
  const look = useLook()
  return (
    <View style={look.row}>
      <LinearGradient
        colors={['#fff', 'rgba(255, 255, 255, 0.8)', 'rgba(255, 255, 255, 0)']}
        locations={[0, 0.7, 1]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[look.band, !tip && !onRetry && look.empty]}
      >
        {onRetry ? (
          <PartFailure text="次数加载失败" onRetry={onRetry} />
        ) : (
          <Text style={look.tip}>{tip}</Text>
        )}
      </LinearGradient>
      <ImagePlus
        src={getImageUrlByGlobal('luck_draw_share_gift_bg.png')}
        mode="aspectFit"
        style={look.gift}
      />
      <Pressable role="button" hitSlop={12} style={look.button} onPress={onOpenRecords}>
        <Text style={look.label}>中奖记录</Text>
      </Pressable>
    </View>
  )
}

const useLook = createLook({
  row: { marginTop: 32, marginHorizontal: 32, gap: 16, flexDirection: 'row', alignItems: 'center' },
  band: { flex: 1, minHeight: 52, paddingLeft: 26, justifyContent: 'center', borderRadius: 26 },
  empty: { opacity: 0 },
  tip: { fontSize: 26, fontWeight: 500, color: '#b8372b' },
  gift: { width: 72, height: 72 },
  button: {
    minHeight: 52,
    paddingHorizontal: 26,
    justifyContent: 'center',
    borderRadius: 26,
    backgroundColor: '#fff',
  },
  label: { fontSize: 26, fontWeight: 500, color: '#b8372b' },
})
