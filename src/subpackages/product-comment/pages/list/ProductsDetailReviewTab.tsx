import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import type { ReviewCounts, ReviewType } from '@/services/goods/review'

const tabs = [
  { key: 'total', title: '全部', type: 0 },
  { key: 'good', title: '好评', type: 3 },
  { key: 'normal', title: '中评', type: 2 },
  { key: 'bad', title: '差评', type: 1 },
] as const

interface Props {
  /** A kind whose count is not known has no tab. */
  counts?: Partial<ReviewCounts>
  currType: ReviewType
  onSelect: (type: ReviewType) => void
}

export function ProductsDetailReviewTab({ counts, currType, onSelect }: Props) {
  const look = useLook()
  const { primary, tinted } = useThemeTones()
  const chosen = { borderColor: primary, backgroundColor: tinted.backgroundColor }
  if (!counts) return null
  return (
    <View role="tablist" style={look.row}>
      {tabs
        .filter(({ key }) => key in counts)
        .map(({ key, title, type }) => (
          <Pressable
            key={key}
            role="tab"
            aria-selected={type === currType}
            hitSlop={7}
            style={[look.pill, type === currType && chosen]}
            onPress={() => onSelect(type)}
          >
            <Text
              style={[look.text, type === currType && { color: primary }]}
            >{`${title} ${counts[key] ?? '-'}`}</Text>
          </Pressable>
        ))}
    </View>
  )
}

const useLook = createLook(
  {
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: 16,
      paddingVertical: 20,
      paddingHorizontal: 32,
      backgroundColor: '#fff',
    },
    pill: {
      minHeight: 60,
      justifyContent: 'center',
      paddingHorizontal: 28,
      borderWidth: 1,
      borderColor: 'transparent',
      borderRadius: 30,
      backgroundColor: '#f6f6f6',
    },
    text: { fontSize: 26, color: '#000' },
  },
  {
    row: { borderBottomWidth: 1, borderColor: '#000' },
    pill: { borderColor: '#ccc', backgroundColor: '#fff' },
    text: { color: '#666' },
  },
)
