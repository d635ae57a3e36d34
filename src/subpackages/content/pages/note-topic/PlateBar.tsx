import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { Id } from '@/services/client'
import type { Plate } from '@/services/member/plate'

import { SEARCH_BAR_HEIGHT } from '../../components/pickers/ContentSearchBar'
import { FixedView } from '../../components/pickers/FixedView'

interface Props {
  plates: Plate[]
  plateId: Id
  onChange: (plateId: Id) => void
}

export function PlateBar({ plates, plateId, onChange }: Props) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const color = isSimple ? '#000' : primary
  return (
    <FixedView top={SEARCH_BAR_HEIGHT} bottom="auto" style={look.bar}>
      <ScrollArea horizontal role="tablist" contentContainerStyle={look.plates}>
        {drawRows(plates, ({ id, name }) => (
          <Pressable
            key={id}
            role="tab"
            aria-selected={id === plateId}
            style={look.plate}
            onPress={() => onChange(id)}
          >
            <Text style={[look.name, id === plateId && { color, fontWeight: 500 }]}>{name}</Text>
            <View style={[look.mark, id === plateId && { backgroundColor: color }]} />
          </Pressable>
        ))}
      </ScrollArea>
    </FixedView>
  )
}

const useLook = createLook(
  {
    bar: { height: 88, backgroundColor: '#fff' },
    plates: { paddingHorizontal: 8 },
    plate: { alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 24, paddingTop: 8 },
    name: { fontSize: 28, color: '#999' },
    mark: { width: 40, height: 4, borderRadius: 4 },
  },
  {
    bar: { height: 108, borderBottomWidth: 2, borderColor: '#000' },
    plate: { paddingTop: 20 },
    mark: { width: 8, height: 8 },
  },
)
