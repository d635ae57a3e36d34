import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

import { PlateTypeEnum } from './plateCells'

const tabs = [
  { type: PlateTypeEnum.Normal, label: '常规车牌' },
  { type: PlateTypeEnum.Special, label: '特殊车牌' },
]

interface Props {
  currentPlateType: PlateTypeEnum
  onChangePlateType: (type: PlateTypeEnum) => void
}

export function PlateTypeTabs({ currentPlateType, onChangePlateType }: Props) {
  const look = useLook()
  const { primary: backgroundColor } = useThemeTones()
  return (
    <View role="tablist" style={look.tabs}>
      {tabs.map(({ type, label }) => {
        const isChosen = type === currentPlateType
        return (
          <Pressable
            key={type}
            role="tab"
            aria-selected={isChosen}
            style={[look.tab, !isChosen && look.otherTab]}
            onPress={() => onChangePlateType(type)}
          >
            <Text style={[look.label, !isChosen && look.otherLabel]}>{label}</Text>
            <View style={[look.marker, isChosen && { backgroundColor }]} />
          </Pressable>
        )
      })}
    </View>
  )
}

const useLook = createLook(
  {
    tabs: { flexDirection: 'row' },
    tab: { flex: 1, alignItems: 'center', gap: 8, paddingTop: 26, paddingBottom: 12 },
    otherTab: { backgroundColor: '#f0f1f0' },
    label: { fontSize: 30, fontWeight: 600, color: '#000' },
    otherLabel: { fontWeight: 400, color: '#888' },
    marker: { width: 48, height: 6, borderRadius: 3 },
  },
  { otherTab: { backgroundColor: 'transparent' }, marker: { width: 12, height: 12, borderRadius: 6 } },
)
