import { TabStrip } from '@/components/bars/TabStrip'
import { useThemeTones } from '@/components/hooks/useThemeTones'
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
      <ScrollArea horizontal>
        <TabStrip tabs={plates} chosen={plateId} color={color} look={look} onChoose={onChange} />
      </ScrollArea>
    </FixedView>
  )
}

const useLook = createLook(
  {
    bar: { height: 88, backgroundColor: '#fff' },
    strip: { flexDirection: 'row', paddingHorizontal: 8 },
    tab: { alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 24, paddingTop: 8 },
    name: { fontSize: 28, color: '#999' },
    chosenName: { fontWeight: 500 },
    mark: { width: 40, height: 4, borderRadius: 4 },
  },
  {
    bar: { height: 108, borderBottomWidth: 2, borderColor: '#000' },
    tab: { paddingTop: 20 },
    mark: { width: 8, height: 8 },
  },
)
