import { TabStrip } from '@/components/bars/TabStrip'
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
  const { color, backgroundColor } = useThemeTones().tinted
  if (!counts) return null
  const counted = tabs.filter(({ key }) => key in counts)
  return (
    <TabStrip
      tabs={counted.map(({ key, title, type }) => ({ id: type, name: `${title} ${counts[key] ?? '-'}` }))}
      chosen={currType}
      color={color}
      look={{ ...look, chosenTab: { borderColor: color, backgroundColor } }}
      onChoose={onSelect}
    />
  )
}

const useLook = createLook(
  {
    strip: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: 16,
      paddingVertical: 20,
      paddingHorizontal: 32,
      backgroundColor: '#fff',
    },
    tab: {
      minHeight: 60,
      justifyContent: 'center',
      paddingHorizontal: 28,
      borderWidth: 1,
      borderColor: 'transparent',
      borderRadius: 30,
      backgroundColor: '#f6f6f6',
    },
    name: { fontSize: 26, color: '#000' },
  },
  {
    strip: { borderBottomWidth: 1, borderColor: '#000' },
    tab: { borderColor: '#ccc', backgroundColor: '#fff' },
    name: { color: '#666' },
  },
)
