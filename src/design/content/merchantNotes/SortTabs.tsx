import { Pressable, Text, View, type ViewStyle } from 'react-native'

import { NoteSearchType } from '@/common/enums/search'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

export enum MerchantNotesLabelStyle {
  /** Over a bar. */
  StyleOne,
  /** In pills. */
  StyleTwo,
  /** Over a dot and a line. */
  StyleThree,
}

export const sortNames = { [NoteSearchType.Hottest]: '热度', [NoteSearchType.Latest]: '最新' }
export type NoteSort = keyof typeof sortNames

interface Props {
  type?: MerchantNotesLabelStyle
  style?: ViewStyle
  currentTabId: NoteSort
  onTabChange: (id: NoteSort) => void
}

export function SortTabs({ type, style, currentTabId, onTabChange }: Props) {
  const look = useLook()
  const { primary, tinted } = useThemeTones()
  const isLined = type === MerchantNotesLabelStyle.StyleThree
  const mark = isLined ? look.dot : [look.bar, { backgroundColor: primary }]

  function renderTab(name: string, isActive: boolean) {
    if (type === MerchantNotesLabelStyle.StyleTwo)
      return (
        <View
          style={[look.pill, isActive && { borderColor: primary, backgroundColor: tinted.backgroundColor }]}
        >
          <Text style={[look.pillText, isActive && { color: primary }]}>{name}</Text>
        </View>
      )
    return (
      <>
        <Text
          style={[
            look.caption,
            isLined && look.pale,
            isActive && look.active,
            isActive && !isLined && look.large,
          ]}
        >
          {name}
        </Text>
        <View style={[mark, !isActive && { opacity: 0 }]} />
      </>
    )
  }

  return (
    <View role="tablist" style={[look.row, isLined && look.lined, style]}>
      {(Object.keys(sortNames) as NoteSort[]).map((id) => (
        <Pressable
          key={id}
          role="tab"
          aria-selected={id === currentTabId}
          style={look.tab}
          onPress={() => onTabChange(id)}
        >
          {renderTab(sortNames[id], id === currentTabId)}
        </Pressable>
      ))}
    </View>
  )
}

const useLook = createLook({
  row: { height: 124, marginHorizontal: 32, flexDirection: 'row', gap: 64 },
  lined: { borderBottomWidth: 1, borderColor: '#000' },
  tab: { alignItems: 'center', justifyContent: 'center' },
  caption: { fontSize: 28, lineHeight: 44, color: '#666666' },
  pale: { color: '#999' },
  active: { fontWeight: 'bold', color: '#000' },
  large: { fontSize: 32 },
  bar: { width: 32, height: 6, marginTop: 12 },
  dot: { width: 8, height: 8, marginTop: 12, borderRadius: 4, backgroundColor: '#000' },
  pill: {
    height: 60,
    paddingHorizontal: 34,
    borderRadius: 44,
    borderWidth: 1,
    borderColor: '#f6f6f6',
    justifyContent: 'center',
    backgroundColor: '#f6f6f6',
  },
  pillText: { fontSize: 24, color: '#000' },
})
