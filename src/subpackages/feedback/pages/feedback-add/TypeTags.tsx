import { Pressable, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import type { FeedbackTypeEntry } from '@/services/messages/feedback'

interface Props {
  entries: FeedbackTypeEntry[]
  chosen?: FeedbackTypeEntry
  onPress: (entry: FeedbackTypeEntry) => void
}

export function TypeTags({ entries, chosen, onPress }: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const chosenTag = { borderColor: color, backgroundColor: hexToRgba(color, 0.05) }
  return (
    <View role="radiogroup" style={look.tags}>
      {drawRows(entries, (entry) => {
        const isChosen = entry.id === chosen?.id
        return (
          <Pressable
            key={entry.id}
            role="radio"
            aria-checked={isChosen}
            hitSlop={6}
            style={[look.tag, isChosen && chosenTag]}
            onPress={() => onPress(entry)}
          >
            <Text style={[look.name, isChosen && { color }]}>{entry.name}</Text>
          </Pressable>
        )
      })}
    </View>
  )
}

const useLook = createLook(
  {
    tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
    tag: {
      minWidth: 156,
      maxWidth: '100%',
      paddingVertical: 14,
      paddingHorizontal: 24,
      borderRadius: 34,
      borderWidth: 2,
      borderColor: '#f6f6f6',
      backgroundColor: '#f6f6f6',
    },
    name: { fontSize: 26, color: '#333', textAlign: 'center' },
  },
  { tag: { borderRadius: 0 } },
)
