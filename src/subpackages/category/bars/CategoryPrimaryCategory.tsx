import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { useThemeTones } from '@/features/goods/useThemeTones'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

export interface ChoiceProps<Entry> {
  categories?: Entry[] | null
  currentIndex: number
  onIndexChange: (index: number) => void
}

/** The column of categories. The chosen one reads as joined to what stands at its right. */
export function CategoryPrimaryCategory({
  categories,
  currentIndex,
  onIndexChange,
}: ChoiceProps<{ id: number; name: string }>) {
  const look = useLook()
  const { primary } = useThemeTones()
  const neighbours = {
    [currentIndex - 1]: look.previous,
    [currentIndex]: look.active,
    [currentIndex + 1]: look.next,
  }
  return (
    <ScrollArea role="tablist" style={look.column} contentContainerStyle={look.tabs}>
      {categories?.map(({ id, name }, index) => {
        const isActive = index === currentIndex
        return (
          <Pressable
            key={id}
            role="tab"
            aria-selected={isActive}
            style={[look.tab, neighbours[index]]}
            onPress={() => onIndexChange(index)}
          >
            {isActive && <View style={[look.line, { backgroundColor: primary }]} />}
            <Text numberOfLines={2} style={[look.label, isActive && look.activeLabel]}>
              {name}
            </Text>
          </Pressable>
        )
      })}
      <View style={[look.rest, neighbours[categories?.length ?? 0], !categories?.length && look.grey]} />
    </ScrollArea>
  )
}

const grey = { backgroundColor: '#f6f6f6' }

const useLook = createLook({
  column: { flexGrow: 0, flexShrink: 0, width: 168, backgroundColor: '#fff' },
  tabs: { flexGrow: 1 },
  tab: { ...grey, height: 100, justifyContent: 'center', paddingHorizontal: 20 },
  rest: { ...grey, flexGrow: 1 },
  grey,
  active: { backgroundColor: '#fff' },
  previous: { borderBottomRightRadius: 20 },
  next: { borderTopRightRadius: 20 },
  line: { position: 'absolute', left: 0, top: 34, width: 6, height: 32, borderRadius: 3 },
  label: { fontSize: 26, textAlign: 'center', color: '#666' },
  activeLabel: { fontWeight: 500, color: '#000' },
})
