import { Pressable, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { scaled, useWindow } from '@/platform/window'

import { type LabelSettings, RecommendedNotesLabelStyle, type TabEntity } from './settings'

const { StyleOne, StyleTwo, StyleThree } = RecommendedNotesLabelStyle

interface Props {
  tabs: TabEntity[]
  current: TabEntity
  label: LabelSettings
  onChoose: (tab: TabEntity) => void
}

export function FeedTabs({ tabs, current, label: { type = StyleOne, style = {} }, onChoose }: Props) {
  const look = useLook()
  const { width } = useWindow()
  const { primary, tinted } = useThemeTones()
  const { fontSize, paddingTop = 0, paddingBottom = 0, justifyContent } = style
  const set = {
    paddingTop: scaled(paddingTop, width),
    paddingBottom: scaled(paddingBottom, width),
    justifyContent,
  }
  const isPills = type === StyleTwo
  const active = {
    tab: isPills && { borderColor: primary, backgroundColor: tinted.backgroundColor },
    caption: isPills ? { color: primary } : look.activeCaption,
  }
  const mark = type === StyleOne ? [look.bar, { backgroundColor: primary }] : look.dot
  return (
    <View role="tablist" style={[look.row, isPills && look.pills, type === StyleThree && look.lined, set]}>
      {drawRows(tabs, (tab) => {
        const isActive = tab.value === current.value
        return (
          <Pressable
            key={tab.value}
            role="tab"
            aria-selected={isActive}
            hitSlop={10}
            style={[look.tab, isPills && look.pill, isActive && active.tab]}
            onPress={() => onChoose(tab)}
          >
            <Text
              style={[look.caption, { fontSize: scaled(fontSize || 28, width) }, isActive && active.caption]}
            >
              {tab.label}
            </Text>
            {!isPills && <View style={[mark, !isActive && { opacity: 0 }]} />}
          </Pressable>
        )
      })}
    </View>
  )
}

export interface BrandFloor {
  id: number
  name: string
}

export function FloorTags({
  floors,
  current,
  onChoose,
}: {
  floors: BrandFloor[]
  current?: BrandFloor
  onChoose: (floor: BrandFloor) => void
}) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <ScrollArea horizontal role="tablist" contentContainerStyle={look.floors}>
      {drawRows(floors, (floor) => {
        const isActive = floor.id === current?.id
        return (
          <Pressable
            key={floor.id}
            role="tab"
            aria-selected={isActive}
            hitSlop={7}
            style={[
              look.pill,
              isActive && { borderColor: primary, backgroundColor: hexToRgba(primary, 0.05) },
            ]}
            onPress={() => onChoose(floor)}
          >
            <Text style={[look.floor, isActive && { color: primary }]}>{floor.name}</Text>
          </Pressable>
        )
      })}
    </ScrollArea>
  )
}

const useLook = createLook({
  row: { marginHorizontal: 32, flexDirection: 'row', alignItems: 'center', gap: 56 },
  pills: { gap: 20 },
  lined: { borderBottomWidth: 1, borderColor: '#000' },
  tab: { alignItems: 'center' },
  pill: {
    minHeight: 60,
    paddingHorizontal: 34,
    borderRadius: 30,
    borderWidth: 2,
    borderColor: '#e8e8e8',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
  caption: { color: '#999' },
  activeCaption: { fontWeight: 'bold', color: '#000' },
  bar: { width: 32, height: 6, marginTop: 12 },
  dot: { width: 8, height: 8, marginTop: 8, borderRadius: 4, backgroundColor: '#000' },
  floors: { paddingHorizontal: 32, paddingBottom: 20, gap: 16 },
  floor: { fontSize: 24, color: '#666' },
})
