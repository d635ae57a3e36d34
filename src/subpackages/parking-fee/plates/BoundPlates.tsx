import { useState } from 'react'
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { PartFailure } from '@/components/states/PartFailure'
import { getImageUrlByGlobal } from '@/store/theme'

import type { useBoundPlates } from './useBoundPlates'

interface Props {
  /** The member's plates, from `useBoundPlates`. */
  bound: ReturnType<typeof useBoundPlates>
  title?: string
  /** How many show until the list is unfolded. */
  foldedCount?: number
  onChoose?: (carNumber: string) => void
  style?: StyleProp<ViewStyle>
}

export function BoundPlates({ bound, title, foldedCount = Infinity, onChoose, style }: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const toggleArea = useTouchArea()
  const [isUnfolded, setUnfolded] = useState(false)
  const { plates } = bound
  if (bound.failed) return <PartFailure text="车牌加载失败" onRetry={bound.reload} />
  if (!plates.length) return null
  const arrow = isUnfolded ? 'icon_expand_arrow_up.png' : 'icon_expand_arrow_down.png.png'
  return (
    <View style={[look.board, style]}>
      {!!title && <Text style={look.title}>{title}</Text>}
      {drawRows(plates.slice(0, isUnfolded ? undefined : foldedCount), (plate) => (
        <View key={plate.carNumber} style={look.row}>
          <View style={[look.dot, { backgroundColor: onChoose ? color : hexToRgba(color, 0.7) }]} />
          {onChoose ? (
            <Pressable role="button" style={look.plate} onPress={() => onChoose(plate.carNumber)}>
              <Text style={look.number}>{plate.carNumber}</Text>
            </Pressable>
          ) : (
            <Text style={[look.plate, look.number]}>{plate.carNumber}</Text>
          )}
          <Pressable
            role="button"
            aria-label={`删除 ${plate.carNumber}`}
            style={look.delete}
            onPress={() => bound.unbind(plate)}
          >
            <ImagePlus src={getImageUrlByGlobal('parking-fee/parking_delete2x.png')} style={look.icon} />
          </Pressable>
        </View>
      ))}
      {plates.length > foldedCount && (
        <Pressable
          role="button"
          aria-expanded={isUnfolded}
          {...toggleArea}
          style={look.toggle}
          onPress={() => setUnfolded(!isUnfolded)}
        >
          <Text style={look.toggleText}>{isUnfolded ? '收起' : '展开'}</Text>
          <ImagePlus src={getImageUrlByGlobal(arrow)} style={look.arrow} />
        </Pressable>
      )}
    </View>
  )
}

const useLook = createLook(
  {
    board: { gap: 16, paddingHorizontal: 32, paddingTop: 32 },
    title: { fontSize: 28, fontWeight: 500, color: '#000' },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingLeft: 28,
      borderRadius: 12,
      backgroundColor: '#f6f6f6',
    },
    dot: { width: 12, height: 12, borderRadius: 6 },
    plate: { flex: 1, paddingVertical: 22, paddingLeft: 20 },
    number: { fontSize: 30, fontWeight: 500, letterSpacing: 2, color: '#000' },
    delete: { padding: 26 },
    icon: { width: 32, height: 32 },
    toggle: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
      paddingVertical: 8,
    },
    toggleText: { fontSize: 24, color: '#888' },
    arrow: { width: 28, height: 28 },
  },
  { board: { paddingTop: 16 }, row: { borderWidth: 2, borderColor: '#E0E0E0', backgroundColor: '#fff' } },
)
