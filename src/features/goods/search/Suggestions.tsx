import { Pressable, ScrollView, Text } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { useBackHandler } from '@/platform/navigation/back'
import { useIsPageShown } from '@/platform/navigation/PageHost'
import type { Suggestion } from '@/services/goods/search'

import type { Stretch } from './marks'

interface Props {
  suggestWordList: Suggestion[]
  /** Tells what stands out in a name. */
  mark: (name: string) => Stretch[]
  /** Where the list begins in its parent, if not below an input that stands at the top. */
  top?: number
  onSearch: (word: string) => void
  /** Back closes the list before it leaves the page. */
  onClose: () => void
}

/** Words that begin to look like what the member types, over all that stands below the input. */
export function Suggestions({ suggestWordList, mark, top, onSearch, onClose }: Props) {
  const look = useLook()
  useBackHandler(useIsPageShown(), onClose)
  const { primary } = useThemeTones()
  const names = suggestWordList.flatMap(({ id, name }) => (name ? { id, name } : []))
  return (
    <ScrollView
      style={[look.layer, top !== undefined && { top }]}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      nestedScrollEnabled
    >
      {names.map(({ id, name }) => (
        <Pressable key={id} role="link" aria-label={name} style={look.row} onPress={() => onSearch(name)}>
          <Text numberOfLines={1} style={look.name}>
            {mark(name).map(({ text, isMarked }, index) => (
              <Text key={index} style={isMarked && { color: primary }}>
                {text}
              </Text>
            ))}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  )
}

const useLook = createLook({
  layer: { position: 'absolute', zIndex: 1, top: 100, bottom: 0, left: 0, right: 0, backgroundColor: '#fff' },
  row: {
    height: 100,
    marginLeft: 32,
    marginRight: 32,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: '#e3e3e3',
  },
  name: { fontSize: 28, color: '#000' },
})
