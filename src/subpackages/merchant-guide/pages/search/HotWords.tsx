/*
 * Draws the popular search words as a wrapping row of chips. A press first tries the link in the
 * word's `config`; if that leads nowhere, the word itself goes to `onSearch`.
 */
import { Pressable, Text, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { oldSassNavigateTo } from '@/links/oldLinks'
import type { ShopHotWord } from '@/services/merchants/storeGuide'

/** Tells whether the word has led somewhere. One with a broken link is just a word. */
function followLink({ config }: ShopHotWord) {
  try {
    // Malformed JSON throws here, and so does a config that parses to `null`, since it can't be
    // destructured. Both end in the catch.
    const { linkType, linkParams } = JSON.parse(config ?? '')
    // A truthy result of the navigation counts as not followed, so the press goes on to search.
    return !oldSassNavigateTo(linkType, linkParams)
  } catch {
    return false
  }
}

export function HotWords({ words, onSearch }: { words: ShopHotWord[]; onSearch: (word: string) => void }) {
  const look = useLook()
  // Stays below `useLook`, because a hook must run on every render, also while the words are still
  // loading.
  if (!words.length) return null
  return (
    <View style={look.block}>
      <Text role="heading" style={look.heading}>
        大家都在搜
      </Text>
      <View style={look.words}>
        {drawRows(words, (hot) => (
          <Pressable
            key={hot.id}
            role="button"
            hitSlop={7}
            onPress={() => followLink(hot) || onSearch(hot.word ?? '')}
          >
            <Text numberOfLines={1} style={look.word}>
              {hot.word}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  )
}

const useLook = createLook({
  block: { padding: 32 },
  heading: { fontSize: 28, fontWeight: 500, color: '#000' },
  words: { flexDirection: 'row', flexWrap: 'wrap', gap: 20, marginTop: 24 },
  word: {
    paddingHorizontal: 28,
    borderRadius: 30,
    overflow: 'hidden',
    fontSize: 24,
    lineHeight: 60,
    color: '#333',
    backgroundColor: '#f6f6f6',
  },
})
