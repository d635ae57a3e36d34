import { TabStrip } from '@/components/bars/TabStrip'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

import { PlateTypeEnum } from './plateCells'

const tabs = [
  { id: PlateTypeEnum.Normal, name: '常规车牌' },
  { id: PlateTypeEnum.Special, name: '特殊车牌' },
]

interface Props {
  currentPlateType: PlateTypeEnum
  onChangePlateType: (type: PlateTypeEnum) => void
}

export function PlateTypeTabs({ currentPlateType, onChangePlateType }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <TabStrip
      tabs={tabs}
      chosen={currentPlateType}
      color={primary}
      look={look}
      onChoose={onChangePlateType}
    />
  )
}

const useLook = createLook(
  {
    strip: { flexDirection: 'row' },
    tab: {
      flex: 1,
      alignItems: 'center',
      gap: 8,
      paddingTop: 26,
      paddingBottom: 12,
      backgroundColor: '#f0f1f0',
    },
    chosenTab: { backgroundColor: 'transparent' },
    name: { fontSize: 30, fontWeight: 400, color: '#888' },
    chosenName: { fontWeight: 600, color: '#000' },
    mark: { width: 48, height: 6, borderRadius: 3 },
  },
  { tab: { backgroundColor: 'transparent' }, mark: { width: 12, height: 12, borderRadius: 6 } },
)
