import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { scaled } from '@/platform/window'

import type { AggregationProps } from './aggregationNode'

interface Props extends AggregationProps {
  tabIndex: number
  onChange: (index: number) => void
}

/** The switch between the two pages. */
export function Aggregation({ entities, style, title, tabIndex, onChange }: Props) {
  const look = useLook()
  const isWide = entities.slice(0, 2).some((entity) => entity.title.length > 2)
  const { primary } = useThemeTones()
  const selected = {
    pill: { backgroundColor: style?.backgroundColor || primary },
    text: { color: title?.style?.color || primary, fontWeight: 'bold' },
  } as const
  return (
    <View role="tablist" style={look.switch}>
      {drawRows(entities, (entity, index) => {
        const isSelected = index === tabIndex
        return (
          <Pressable
            key={index}
            role="tab"
            aria-selected={isSelected}
            style={[look.pill, { width: scaled(isWide ? 232 : 104) }, isSelected && selected.pill]}
            onPress={() => !isSelected && onChange(index)}
          >
            <Text numberOfLines={1} style={[look.title, isSelected && selected.text]}>
              {entity.title}
            </Text>
          </Pressable>
        )
      })}
    </View>
  )
}

const useLook = createLook({
  switch: {
    zIndex: 1,
    flexDirection: 'row',
    alignSelf: 'center',
    marginTop: 16,
    marginBottom: 16,
    borderRadius: 33,
    backgroundColor: '#ededed',
  },
  pill: { height: 66, borderRadius: 33, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 32, color: '#6e6e6e' },
})
