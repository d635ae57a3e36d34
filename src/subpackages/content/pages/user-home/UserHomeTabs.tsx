import type { UserHomeTabId } from '@/common/enums/content'
import { TabStrip } from '@/components/bars/TabStrip'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

import { tabs } from './tabs'

interface Props {
  tabIds: UserHomeTabId[]
  currentTabId: UserHomeTabId
  /** Is told of a tap on the current tab too. */
  onChangeTabId: (id: UserHomeTabId) => void
}

export function UserHomeTabs({ tabIds, currentTabId, onChangeTabId }: Props) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const color = isSimple ? '#000000' : primary
  return (
    <TabStrip
      tabs={tabIds.map((id) => ({ id, name: tabs[id].title }))}
      chosen={currentTabId}
      color={color}
      look={look}
      onChoose={onChangeTabId}
    />
  )
}

const useLook = createLook(
  {
    strip: { height: 88, flexDirection: 'row' },
    tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    name: { fontSize: 30, color: '#000000' },
    chosenName: { fontWeight: 'bold' },
    mark: { position: 'absolute', bottom: 6, width: 40, height: 6, borderRadius: 3 },
  },
  {
    strip: { borderBottomWidth: 1, borderColor: '#000000' },
    name: { color: '#999999' },
    mark: { bottom: 0, width: 64, height: 4, borderRadius: 0 },
  },
)
