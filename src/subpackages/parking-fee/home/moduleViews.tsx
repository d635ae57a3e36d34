import { Pressable, StyleSheet, Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { CarparkModule } from '@/services/parking/carpark'

const labels: Partial<Record<string, string>> = {
  FIND_VEHICLE: '寻找车辆',
  QUERY_PAYMENT: '停车缴费',
  MY_VEHICLE: '我的车辆',
  CARPARK_ORDER: '缴费记录',
  CARPARK_ORDER_INVOICE: '停车发票',
  BOOK_PARKING_SPACE: '预约车位',
  NAVIGATION_BUTTON_GOLD_EXCHANGE_POINT: '兑换积分',
  PAGE_CONTENT_ADD_VEHICLE: '添加车辆',
  PAGE_CONTENT_QUERY_PAYMENT: '查询缴费',
}

interface Props {
  entries: CarparkModule[]
  onPress: (entry: CarparkModule) => void
}

export function PageButtons({ entries, canQuery, onPress }: Props & { canQuery: boolean }) {
  const look = useLook()
  if (!entries.length) return null
  return (
    <View style={look.buttons}>
      {drawRows(entries, (entry, index) => (
        <ThemeButton
          key={entry.moduleType}
          type={index === entries.length - 1 ? 'primary' : 'default'}
          disabled={entry.moduleType === 'PAGE_CONTENT_QUERY_PAYMENT' && !canQuery}
          style={look.button}
          onPress={() => onPress(entry)}
        >
          {labels[entry.moduleType]}
        </ThemeButton>
      ))}
    </View>
  )
}

/** The operator's pictures bear their own words. Modules stand two to a row, navigation buttons all in one. */
export function ModulePictures({ entries, inOneRow, onPress }: Props & { inOneRow?: boolean }) {
  const look = useLook()
  if (!entries.length) return null
  return (
    <View style={[look.pictures, !inOneRow && look.grid]}>
      {drawRows(entries, (entry, index) => {
        const label = labels[entry.moduleType] ?? '更多服务'
        return (
          <Pressable
            key={`${entry.moduleType}-${index}`}
            role="button"
            aria-label={label}
            style={[look.tile, inOneRow ? look.inRow : look.inGrid]}
            onPress={() => onPress(entry)}
          >
            {entry.picture ? (
              <ImagePlus src={entry.picture} resizeMode="cover" style={StyleSheet.absoluteFill} />
            ) : (
              <Text style={look.label}>{label}</Text>
            )}
          </Pressable>
        )
      })}
    </View>
  )
}

const useLook = createLook(
  {
    buttons: { flexDirection: 'row', gap: 22, paddingTop: 32, paddingHorizontal: 32 },
    button: { flex: 1, minHeight: 84 },
    pictures: { flexDirection: 'row', gap: 20, marginTop: 24, paddingHorizontal: 32 },
    grid: { flexWrap: 'wrap' },
    tile: {
      height: 150,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 16,
      backgroundColor: '#fff',
      overflow: 'hidden',
    },
    inGrid: { width: 332 },
    inRow: { flex: 1 },
    label: { fontSize: 30, fontWeight: 500, color: '#000' },
  },
  { tile: { borderRadius: 8, borderWidth: 2, borderColor: '#E0E0E0' } },
)
