import { useRef, useState } from 'react'
import { Pressable, Text, TextInput, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

import { Icon, IconButton } from '../../shared/Icon'

interface Props {
  placeholder: string
  keyword: string
  isFiltered: boolean
  onType: (text: string) => void
  onSearch: (text: string) => void
  onFilter: () => void
}

/** Else a browser takes the focus from the field at the press, and "取消" is gone before the press has ended. */
const keepsFocus = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() }

export function SearchBar({ placeholder, keyword, isFiltered, onType, onSearch, onFilter }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const input = useRef<TextInput>(null)
  const [searchFocused, setSearchFocused] = useState(false)
  const color = isFiltered ? primary : '#999999'

  function cancel() {
    input.current?.blur()
    onSearch('')
  }

  return (
    <View style={look.bar}>
      <View style={look.box}>
        <Icon name="search.png" />
        <TextInput
          ref={input}
          aria-label="搜索"
          style={look.input}
          placeholder={placeholder}
          placeholderTextColor="#aaa"
          value={keyword}
          enterKeyHint="search"
          onChangeText={onType}
          onSubmitEditing={() => onSearch(keyword)}
          onFocus={() => setSearchFocused(true)}
          onBlur={() => setSearchFocused(false)}
        />
        {keyword !== '' && <IconButton name="close.png" label="清除" onPress={() => onSearch('')} />}
      </View>
      {searchFocused ? (
        <Pressable key="cancel" role="button" style={look.action} {...keepsFocus} onPress={cancel}>
          <Text style={look.label}>取消</Text>
        </Pressable>
      ) : (
        <Pressable key="filter" role="button" style={look.action} onPress={() => onFilter()}>
          <Text style={[look.label, isFiltered && { color }]}>筛选</Text>
          <Icon name={isFiltered ? 'theme/filter.png' : 'filtrate.png'} tintColor={color} />
        </Pressable>
      )}
    </View>
  )
}

const useLook = createLook(
  {
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingLeft: 32,
      paddingVertical: 16,
      backgroundColor: '#fff',
    },
    box: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingHorizontal: 24,
      borderRadius: 34,
      backgroundColor: '#f6f6f6',
    },
    input: {
      flex: 1,
      minWidth: 0,
      minHeight: 68,
      padding: 0,
      fontSize: 26,
      color: '#000',
    },
    action: {
      minWidth: 148,
      minHeight: 68,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
    },
    label: { fontSize: 26, color: '#333' },
  },
  {
    bar: { borderBottomWidth: 1, borderBottomColor: '#000000', backgroundColor: 'transparent' },
    box: { paddingLeft: 0, backgroundColor: 'transparent' },
  },
)
