import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { CarparkModule } from '@/services/parking/carpark'
import { getImageUrlByGlobal } from '@/store/theme'

import { openMyCars, openRecords } from '../parkingPages'
import { findModule } from './carparkLayout'

interface Props {
  /** The pictures above, which may lead there already. */
  modules: CarparkModule[]
  /** An outside system keeps its payment records to itself. */
  hasRecords: boolean
}

/** What a member has in the carpark. A visitor logs in on the way. */
export function ProfileRows({ modules, hasRecords }: Props) {
  const look = useLook()
  const rows = [
    {
      label: '缴费记录',
      open: openRecords,
      isWanted: hasRecords && !findModule(modules, 'CARPARK_ORDER'),
    },
    { label: '我的车辆', open: openMyCars, isWanted: !findModule(modules, 'MY_VEHICLE') },
  ].filter(({ isWanted }) => isWanted)
  if (!rows.length) return null
  return (
    <View style={look.block}>
      {rows.map(({ label, open }, index) => (
        <Pressable key={label} role="link" style={[look.row, index > 0 && look.line]} onPress={() => open()}>
          <Text style={look.label}>{label}</Text>
          <ImagePlus src={getImageUrlByGlobal('arrow_right.png')} style={look.arrow} />
        </Pressable>
      ))}
    </View>
  )
}

const useLook = createLook(
  {
    block: {
      marginTop: 40,
      marginHorizontal: 32,
      paddingHorizontal: 24,
      borderRadius: 16,
      backgroundColor: '#fff',
    },
    row: { minHeight: 96, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    line: { borderTopWidth: 1, borderColor: '#eee' },
    label: { fontSize: 28, color: '#000' },
    arrow: { width: 32, height: 32 },
  },
  { block: { borderRadius: 8, borderWidth: 2, borderColor: '#E0E0E0' } },
)
