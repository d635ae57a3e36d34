import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal, isClassicTheme } from '@/store/theme'

import { type Day, TODAY, TOMORROW } from './slots'

const tabs = [
  { id: TODAY, name: '今日秒杀' },
  { id: TOMORROW, name: '明日预告' },
] as const

export function FlashSaleDayTabs({ current, onChange }: { current: Day; onChange: (day: Day) => void }) {
  const look = useLook()
  const mark = useStore(isClassicTheme) ? (
    <ImagePlus src={getImageUrlByGlobal('flash-sale-tab-line.png')} style={look.line} />
  ) : (
    <View style={look.dot} />
  )
  return (
    <View role="tablist" style={look.tabs}>
      {tabs.map(({ id, name }) => (
        <Pressable
          key={id}
          role="tab"
          aria-selected={id === current}
          style={look.tab}
          onPress={() => onChange(id)}
        >
          <Text style={[look.name, id === current && look.chosen]}>{name}</Text>
          {id === current && mark}
        </Pressable>
      ))}
    </View>
  )
}

const useLook = createLook(
  {
    tabs: { flexDirection: 'row', height: 144 },
    tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    name: { fontSize: 30, color: '#fff' },
    chosen: { fontSize: 38, fontWeight: 700 },
    line: { position: 'absolute', bottom: 26, width: 60, height: 8 },
    dot: { position: 'absolute', bottom: 26, width: 8, height: 8, borderRadius: 4, backgroundColor: '#000' },
  },
  {
    tabs: { borderBottomWidth: 1, borderColor: '#000' },
    name: { color: '#999' },
    chosen: { color: '#000' },
  },
)
