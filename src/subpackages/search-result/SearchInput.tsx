import { useState } from 'react'
import { Pressable, Text, TextInput, View, type ViewProps } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Swiper } from '@/components/swiper/Swiper'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props extends Pick<ViewProps, 'onLayout'> {
  /** Replaces what was typed whenever it changes. */
  value?: string
  /** Changes with each search, after which the box shows `value` again. */
  searchCount: number
  placeholder: string
  /** These words take turns in place of the placeholder, until the field is tapped. */
  swiperNames?: string[]
  showButton?: boolean
  onChange: (text: string) => void
  onSearch: (text: string) => void
}

/** The search box above the goods. */
export function SearchInput({
  value = '',
  searchCount,
  placeholder,
  swiperNames = [],
  showButton = false,
  onChange,
  onSearch,
  onLayout,
}: Props) {
  const look = useLook()
  const given = `${searchCount} ${value}`
  const [typed, setTyped] = useState<{ over: string; text: string }>()
  const text = typed?.over === given ? typed.text : value
  const [hasFocus, setFocus] = useState(false)
  const isTurning = swiperNames.length > 0 && text === '' && !hasFocus
  const confirm = () => onSearch(text.trim())

  function onValueChange(next: string) {
    setTyped({ over: given, text: next })
    onChange(next)
  }

  return (
    <View style={look.box} onLayout={onLayout}>
      <View style={look.field}>
        <ImagePlus src={getImageUrlByGlobal('icon_search@2x.png')} style={look.icon} />
        <TextInput
          aria-label="搜索内容"
          style={look.input}
          value={text}
          placeholder={isTurning ? '' : placeholder}
          placeholderTextColor="#999999"
          returnKeyType="search"
          enterKeyHint="search"
          onChangeText={onValueChange}
          onSubmitEditing={confirm}
          onFocus={() => setFocus(true)}
          onBlur={() => setFocus(false)}
        />
        {isTurning && <TurningWords words={swiperNames} />}
        {text !== '' && (
          <Pressable role="button" aria-label="清空" style={look.clear} onPress={() => onValueChange('')}>
            <ImagePlus src={getImageUrlByGlobal('icon_clear@2x.png')} style={look.icon} />
          </Pressable>
        )}
      </View>
      {showButton && (
        <Pressable role="button" hitSlop={14} onPress={confirm}>
          <Text style={look.button}>搜索</Text>
        </Pressable>
      )}
    </View>
  )
}

function TurningWords({ words }: { words: string[] }) {
  const look = useLook()
  return (
    <View style={look.turning}>
      <Swiper vertical circular autoplay interval={3000} style={look.swiper}>
        {words.map((word, index) => (
          <Text key={index} numberOfLines={1} style={look.word}>
            {word}
          </Text>
        ))}
      </Swiper>
    </View>
  )
}

const useLook = createLook(
  {
    box: {
      height: 88,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 24,
      paddingLeft: 32,
      paddingRight: 32,
      backgroundColor: '#fff',
    },
    field: {
      flex: 1,
      height: 64,
      flexDirection: 'row',
      alignItems: 'center',
      paddingLeft: 24,
      borderWidth: 1,
      borderColor: '#000',
      borderRadius: 32,
    },
    icon: { width: 32, height: 32 },
    input: {
      flex: 1,
      minWidth: 0,
      height: '100%',
      padding: 0,
      paddingLeft: 12,
      fontSize: 24,
      color: '#000',
    },
    turning: { position: 'absolute', top: 0, left: 68, right: 24, pointerEvents: 'none' },
    swiper: { height: 62 },
    word: { width: '100%', fontSize: 24, color: '#999999' },
    button: { fontSize: 28, color: '#262626' },
    clear: { width: 72, height: 64, alignItems: 'center', justifyContent: 'center' },
  },
  { box: { borderBottomWidth: 1, borderBottomColor: '#000000' }, field: { borderColor: 'transparent' } },
)
