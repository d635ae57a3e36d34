import { Pressable, TextInput, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal, isSimplicityTheme } from '@/store/theme'

export interface SearchFieldProps {
  searchKeyword: string
  placeholder?: string
  onInput: (text: string) => void
  onConfirm?: (text: string) => void
  /** Without it there is no clear icon. */
  onClear?: () => void
}

export function SearchField({
  searchKeyword,
  placeholder = '请输入',
  onInput,
  onConfirm,
  onClear,
}: SearchFieldProps) {
  const look = useLook()
  const icon = useStore(isSimplicityTheme) ? 'content/icon_search_simplicity.png' : 'search.png'
  return (
    <View style={look.field}>
      <ImagePlus src={getImageUrlByGlobal(icon)} style={look.icon} />
      <TextInput
        aria-label={placeholder}
        value={searchKeyword}
        placeholder={placeholder}
        placeholderTextColor="#999"
        enterKeyHint="search"
        style={look.input}
        onChangeText={onInput}
        onSubmitEditing={() => onConfirm?.(searchKeyword)}
      />
      {onClear && (
        <Pressable role="button" aria-label="清除" hitSlop={6} style={look.clear} onPress={onClear}>
          <ImagePlus src={getImageUrlByGlobal('icon_clear@2x.png')} style={look.icon} />
        </Pressable>
      )}
    </View>
  )
}

const useLook = createLook(
  {
    field: {
      flex: 1,
      height: 64,
      flexDirection: 'row',
      alignItems: 'center',
      paddingLeft: 24,
      borderRadius: 36,
      backgroundColor: '#f6f6f6',
    },
    icon: { width: 32, height: 32 },
    input: {
      flex: 1,
      minWidth: 0,
      height: '100%',
      marginLeft: 16,
      padding: 0,
      fontSize: 24,
      color: '#000',
    },
    clear: { padding: 16 },
  },
  {
    field: {
      height: '100%',
      borderRadius: 0,
      borderBottomWidth: 2,
      borderColor: '#000',
      backgroundColor: '#fff',
    },
  },
)
