import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'

const tabs = [
  { section: 'notices', title: '活动须知' },
  { section: 'introduction', title: '活动详情' },
] as const

export type Section = (typeof tabs)[number]['section']

export function ActivityNavigationBar({ onSelected }: { onSelected: (section: Section) => void }) {
  const look = useLook()
  const [chosen, choose] = useState<Section>('notices')
  return (
    <View role="tablist" style={look.bar}>
      {tabs.map(({ section, title }) => (
        <Pressable
          key={section}
          role="tab"
          aria-selected={section === chosen}
          style={look.tab}
          onPress={() => {
            choose(section)
            onSelected(section)
          }}
        >
          <Text style={[look.title, section === chosen && look.chosen]}>{title}</Text>
          <View style={[look.mark, section === chosen && look.shown]} />
        </Pressable>
      ))}
    </View>
  )
}

const useLook = createLook({
  bar: { height: 118, flexDirection: 'row', justifyContent: 'space-evenly', backgroundColor: '#fff' },
  tab: { width: '25%', alignItems: 'center', justifyContent: 'center', rowGap: 10 },
  title: { fontSize: 30, color: '#000' },
  chosen: { fontWeight: 500 },
  mark: { width: 60, height: 8, borderRadius: 4 },
  shown: { backgroundColor: '#007046' },
})
