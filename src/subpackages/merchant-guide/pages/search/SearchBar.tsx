/*
 * Draws the search field and, unless it is bare, a clear icon and one button that either searches
 * or leaves. It holds no text of its own: typing goes out through `onType`, and the field shows
 * the `keyword` that comes back.
 */
import { Pressable, Text, TextInput, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  /**
   * The field is controlled by this, so a parent that ignores `onType` would undo what is typed.
   */
  keyword: string
  /** The field alone, for a page that searches while the member types. */
  isBare: boolean
  onType: (text: string) => void
  /**
   * Called by the button only when there is a keyword, but by the keyboard's search key in any
   * case, so it must cope with an empty one.
   */
  onConfirm: () => void
  onClear: () => void
}

export function SearchBar({ keyword, isBare, onType, onConfirm, onClear }: Props) {
  const look = useLook()
  // Also serves as the accessible name of the field, which has no visible label.
  const placeholder = useThemeTones().isSimple ? '请输入想搜索的品牌名称' : '搜索专柜'
  // The button follows the keyword: empty, it reads 取消 and goes back; with one letter typed, it
  // reads 搜索 and confirms. The clear icon comes and goes at the same moment.
  return (
    <View style={[look.bar, isBare && look.bareBar]}>
      <View style={[look.field, isBare && look.bareField]}>
        <ImagePlus src={getImageUrlByGlobal('merchant-guide/small-search.png')} style={look.icon} />
        <TextInput
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColor="#999"
          returnKeyType="search"
          value={keyword}
          style={look.input}
          onChangeText={onType}
          onSubmitEditing={onConfirm}
        />
        {!isBare && keyword !== '' && (
          <Pressable role="button" aria-label="清空" hitSlop={14} onPress={onClear}>
            <ImagePlus src={getImageUrlByGlobal('icon_clear@2x.png')} style={look.icon} />
          </Pressable>
        )}
      </View>
      {!isBare && (
        <Pressable
          role="button"
          hitSlop={14}
          onPress={() => (keyword ? onConfirm() : navigateBackIncludeHome())}
        >
          <Text style={look.button}>{keyword ? '搜索' : '取消'}</Text>
        </Pressable>
      )}
    </View>
  )
}

/**
 * `bareField` repeats the radius of 36 because it is applied after `field`: it keeps the bare
 * field round where the second group sets the radius to 0.
 */
const useLook = createLook(
  {
    bar: { flexDirection: 'row', alignItems: 'center', gap: 24, paddingVertical: 14, paddingHorizontal: 32 },
    bareBar: { borderBottomWidth: 0 },
    field: {
      flex: 1,
      height: 72,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingHorizontal: 24,
      borderRadius: 36,
      backgroundColor: '#f6f6f6',
    },
    bareField: { borderWidth: 1, borderColor: '#000', borderRadius: 36, backgroundColor: 'transparent' },
    icon: { width: 32, height: 32 },
    input: {
      flex: 1,
      minWidth: 0,
      padding: 0,
      fontSize: 26,
      color: '#000',
    },
    button: { fontSize: 28, color: '#333' },
  },
  {
    bar: { borderBottomWidth: 1, borderBottomColor: '#000' },
    field: { borderRadius: 0, backgroundColor: 'transparent' },
  },
)
