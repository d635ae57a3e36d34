import { Pressable, Text, View } from 'react-native'

import type { UserHomeTabId } from '@/common/enums/content'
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
    <View role="tablist" style={look.row}>
      {tabIds.map((id) => {
        const isCurrent = id === currentTabId
        return (
          <Pressable
            key={id}
            role="tab"
            aria-selected={isCurrent}
            style={look.tab}
            onPress={() => onChangeTabId(id)}
          >
            <Text style={[look.title, isCurrent && [look.current, { color }]]}>{tabs[id].title}</Text>
            {isCurrent && <View style={[look.bar, { backgroundColor: color }]} />}
          </Pressable>
        )
      })}
    </View>
  )
}

const useLook = createLook(
  {
    row: { height: 88, flexDirection: 'row' },
    tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    title: { fontSize: 30, color: '#000000' },
    current: { fontWeight: 'bold' },
    bar: { position: 'absolute', bottom: 6, width: 40, height: 6, borderRadius: 3 },
  },
  {
    row: { borderBottomWidth: 1, borderColor: '#000000' },
    title: { color: '#999999' },
    bar: { bottom: 0, width: 64, height: 4, borderRadius: 0 },
  },
)
