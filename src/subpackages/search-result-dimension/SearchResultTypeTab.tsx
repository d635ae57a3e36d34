import { Pressable, Text, View } from 'react-native'

import type { SearchTypeOption } from '@/common/enums/search'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { useIsOurs } from '@/links/webPage'
import { SensorsSearchTypeName } from '@/session/tracking/analyticsLabels'

import { readSearchOptions } from './searchOptions'

interface Props {
  /** The offered types, as JSON text. */
  searchOption?: string
  currentSearchType: string
  /** Hears of every tap, also one on the chosen tab. */
  onChangeSearchType: (option: SearchTypeOption) => void
}

export function SearchResultTypeTab({ searchOption, currentSearchType, onChangeSearchType }: Props) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const color = isSimple ? '#000000' : primary
  const isOurs = useIsOurs()
  return (
    <View role="tablist" style={look.row}>
      {readSearchOptions(searchOption).map((option) => {
        const isChosen = option.key === currentSearchType
        return (
          <Pressable
            key={option.key}
            role="tab"
            aria-selected={isChosen}
            style={look.tab}
            onPress={() => onChangeSearchType(option)}
          >
            <Text numberOfLines={1} style={[look.label, isChosen && { color }]}>
              {isOurs ? option.value : SensorsSearchTypeName[option.key]}
            </Text>
            {isChosen && <View style={[look.mark, { backgroundColor: color }]} />}
          </Pressable>
        )
      })}
    </View>
  )
}

const useLook = createLook(
  {
    row: { flexDirection: 'row', backgroundColor: '#fff' },
    tab: { flex: 1, height: 88, alignItems: 'center', justifyContent: 'center' },
    label: { fontSize: 28, color: '#000000' },
    mark: { position: 'absolute', bottom: 0, width: 44, height: 4, borderRadius: 4 },
  },
  { label: { color: '#999999' }, mark: { bottom: 16, width: 8, height: 8 } },
)
