/*
 * Shows a search field with a button beside it and reports the words to its parent. What is typed
 * stays in local state until the button or the keyboard's search key confirms it. Emptying the
 * field is the exception and is reported at once. The hint is a layer of its own, so that it can
 * carry an icon and be centred.
 */
import { useRef, useState } from 'react'
import { Pressable, type StyleProp, Text, TextInput, View, type ViewStyle } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

/**
 * Left is 0, so test align by comparison and not by truth. The default applies to undefined alone.
 */
export enum BrandWallSearch {
  Left,
  Center,
}

interface Props {
  align?: BrandWallSearch
  color?: string
  /** Of the field. */
  style?: StyleProp<ViewStyle>
  /** No words: the search is over. */
  onSearch: (words: string) => void
}

const HINT = '搜索专柜'

/** Finds a merchant on the wall. */
export function BrandSearch({ align = BrandWallSearch.Left, color = '#999', style, onSearch }: Props) {
  const look = useLook()
  const input = useRef<TextInput>(null)
  const [words, setWords] = useState('')
  const [hasFocus, setFocus] = useState(false)
  const isCentred = align === BrandWallSearch.Center

  // Clearing the field brings the whole wall back without a press of the button. Other changes
  // wait for confirm.
  function change(next: string) {
    setWords(next)
    if (!next) onSearch('')
  }

  // Leaving the field puts the keyboard away, so the results are in view. Words are trimmed for
  // the parent but stay as typed in the field; spaces alone arrive as an empty string and end the
  // search.
  function confirm() {
    input.current?.blur()
    onSearch(words.trim())
  }

  // The hint gives way as soon as the field has focus, even before the first letter, and returns
  // when an empty field loses it.
  return (
    <View style={look.bar}>
      <View style={[look.field, style]}>
        {!hasFocus && !words && (
          <View aria-hidden style={[look.hint, isCentred && look.centred]}>
            <Image source={getImageUrlByGlobal('icon_search_2x.png')} style={look.icon} />
            <Text style={[look.words, { color }]}>{HINT}</Text>
          </View>
        )}
        <TextInput
          ref={input}
          aria-label={HINT}
          value={words}
          enterKeyHint="search"
          style={[look.input, { color, textAlign: isCentred ? 'center' : 'left' }]}
          onChangeText={change}
          onFocus={() => setFocus(true)}
          onBlur={() => setFocus(false)}
          onSubmitEditing={confirm}
        />
      </View>
      <Pressable role="button" style={look.button} onPress={confirm}>
        <Text style={look.words}>搜索</Text>
      </Pressable>
    </View>
  )
}

/**
 * The hint lies in the same place as the input, so pointerEvents is none to let a tap reach the
 * field. Its insets of 24 match the input's padding, which keeps hint and typed words on one edge.
 */
const useLook = createLook({
  bar: { flexDirection: 'row', alignItems: 'center', marginBottom: 20 },
  field: { flex: 1, height: 72, borderWidth: 1, borderColor: 'transparent', backgroundColor: '#fff' },
  input: {
    flex: 1,
    paddingTop: 0,
    paddingBottom: 0,
    paddingLeft: 24,
    paddingRight: 24,
    fontSize: 28,
  },
  hint: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 24,
    right: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    pointerEvents: 'none',
  },
  centred: { justifyContent: 'center' },
  icon: { width: 32, height: 32 },
  words: { fontSize: 28, color: '#333' },
  button: { height: 72, justifyContent: 'center', paddingLeft: 24, paddingRight: 8 },
})
