import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

import type { surplusOf } from './flipCardRules'

interface Props {
  /** A visitor has none. */
  surplus?: ReturnType<typeof surplusOf>
  onRecords: () => void
}

export function TopLine({ surplus, onRecords }: Props) {
  const look = useLook()
  const [before, number, after] = surplus ?? []
  return (
    <View style={look.line}>
      {surplus && (
        <Text style={look.surplus}>
          {before}
          <Text style={look.number}>{number}</Text>
          {after}
        </Text>
      )}
      <Pressable role="button" hitSlop={12} style={look.records} onPress={onRecords}>
        <Text style={look.recordsLabel}>中奖记录</Text>
        <ImagePlus src={getImageUrlByGlobal('arrow_right.png')} mode="aspectFit" style={look.arrow} />
      </Pressable>
    </View>
  )
}

const useLook = createLook({
  line: { minHeight: 56, flexDirection: 'row', alignItems: 'center' },
  surplus: { flexShrink: 1, fontSize: 28, fontWeight: 500, color: '#333' },
  number: { fontSize: 40, fontWeight: 700, color: '#e5493d' },
  records: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center' },
  recordsLabel: { fontSize: 26, color: '#7a6650' },
  arrow: { width: 28, height: 28 },
})
