import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'

interface Props<Id> {
  tabs: { id: Id; title: string }[]
  current: Id
  mark: 'dot' | 'bar'
  onChange: (id: Id) => void
}

export function CreatorTabs<Id extends string | number>({ tabs, current, mark, onChange }: Props<Id>) {
  const look = useLook()
  return (
    <View role="tablist" style={look.tabs}>
      {tabs.map(({ id, title }) => (
        <Pressable
          key={id}
          role="tab"
          aria-selected={id === current}
          style={look.tab}
          onPress={() => id !== current && onChange(id)}
        >
          <Text style={[look.title, id === current && look.selected]}>{title}</Text>
          <View style={[look[mark], id === current && look.marked]} />
        </Pressable>
      ))}
    </View>
  )
}

const useLook = createLook(
  {
    tabs: { flexDirection: 'row', borderBottomWidth: 1, borderColor: '#000', backgroundColor: '#fff' },
    tab: { flex: 1, minHeight: 96, alignItems: 'center', justifyContent: 'center', gap: 8, paddingTop: 8 },
    title: { fontSize: 28, color: '#999999' },
    selected: { fontWeight: 'bold', color: '#000000' },
    dot: { width: 8, height: 8, borderRadius: 4 },
    bar: { width: 48, height: 6, borderRadius: 3 },
    marked: { backgroundColor: '#000' },
  },
  { tabs: { backgroundColor: 'transparent' } },
)
