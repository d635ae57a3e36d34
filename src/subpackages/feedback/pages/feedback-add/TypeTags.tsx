import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import type { FeedbackTypeEntry } from '@/services/messages/feedback'
import { getGhostStyleByTheme } from '@/store/themeStyles'

interface Props {
  entries: FeedbackTypeEntry[]
  chosen?: FeedbackTypeEntry
  onPress: (entry: FeedbackTypeEntry) => void
}

export function TypeTags({ entries, chosen, onPress }: Props) {
  const look = useLook()
  const { color, ...ghost } = getGhostStyleByTheme(0.05)
  return (
    <View role="radiogroup" style={look.tags}>
      {entries.map((entry) => {
        const isChosen = entry.id === chosen?.id
        return (
          <Pressable
            key={entry.id}
            role="radio"
            aria-checked={isChosen}
            style={[look.tag, isChosen && ghost]}
            onPress={() => onPress(entry)}
          >
            <Text style={[look.name, isChosen && { color: String(color) }]}>{entry.name}</Text>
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
