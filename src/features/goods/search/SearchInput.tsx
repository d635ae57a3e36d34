import { useRef, useState } from 'react'
import { Pressable, Text, TextInput, View } from 'react-native'

import { SearchPageMode, type SearchType, type SearchTypeOption } from '@/common/enums/search'
import { useThrottled } from '@/components/hooks/useThrottled'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { measureElement } from '@/platform/measure'
import { captureException } from '@/services/errorReporter'
import { getImageUrlByGlobal } from '@/store/theme'

import { SearchTypes } from './SearchTypes'

interface Props {
  /** A page's address gives it as text. */
  mode?: SearchPageMode | string
  value: string
  placeholder: string
  maxlength?: number
  showSearchIcon?: boolean
  showSearchButton?: boolean
  /** Without any, there is no choice of type. */
  searchTypeOption?: SearchTypeOption[]
  currentSearchType?: SearchType
  onChangeSearchType?: (key: SearchType) => void
  onInput: (text: string) => void
  onSearch: (word: string) => void
}

/** What to search for, and among what. */
export function SearchInput({
  mode,
  value,
  placeholder,
  maxlength,
  showSearchIcon = false,
  showSearchButton = false,
  searchTypeOption = [],
  currentSearchType,
  onChangeSearchType,
  onInput,
  onSearch,
}: Props) {
  const look = useLook()
  const row = useRef<View>(null)
  const [showSearchTypeModal, setShowSearchTypeModal] = useState(false)
  const [foot, setFoot] = useState(0)
  const typeName = searchTypeOption.find(({ key }) => key === currentSearchType)?.value
  const search = () => onSearch(value.trim())

  /** The types hang from the input, wherever the page has been scrolled to. */
  async function openTypes() {
    const { y, height } = await measureElement(row)
    setFoot(y + height)
    setShowSearchTypeModal(true)
  }

  // The second of two quick taps lands on the panel's mask, and must not close it again.
  const toggleTypes = useThrottled(() =>
    showSearchTypeModal ? setShowSearchTypeModal(false) : void openTypes().catch(captureException),
  )

  return (
    <View ref={row} collapsable={false} style={look.row}>
      <View style={[look.box, Number(mode) === SearchPageMode.Two && look.line]}>
        {searchTypeOption.length > 0 && (
          <Pressable
            role="button"
            aria-label={`搜索类型：${typeName ?? ''}`}
            aria-expanded={showSearchTypeModal}
            style={look.searchType}
            onPress={toggleTypes}
          >
            <Text numberOfLines={1} style={look.typeName}>
              {typeName}
            </Text>
            <Image
              source={getImageUrlByGlobal('icon_arrow_down.png')}
              style={[look.arrow, showSearchTypeModal && look.turned]}
            />
          </Pressable>
        )}
        {showSearchIcon && <Image source={getImageUrlByGlobal('icon_search@2x.png')} style={look.icon} />}
        <TextInput
          aria-label="搜索内容"
          style={look.input}
          value={value}
          placeholder={placeholder}
          placeholderTextColor="#999999"
          maxLength={maxlength}
          returnKeyType="search"
          enterKeyHint="search"
          onChangeText={onInput}
          onSubmitEditing={search}
        />
      </View>
      {showSearchButton && (
        <Pressable role="button" style={look.button} onPress={search}>
          <Text style={look.buttonText}>搜索</Text>
        </Pressable>
      )}
      <SearchTypes
        visible={showSearchTypeModal}
        top={foot}
        options={searchTypeOption}
        current={currentSearchType}
        onClose={toggleTypes}
        onChange={(key) => {
          setShowSearchTypeModal(false)
          onChangeSearchType?.(key)
        }}
      />
    </View>
  )
}

const useLook = createLook({
  row: { height: 100, flexDirection: 'row', alignItems: 'center', paddingLeft: 32, paddingRight: 32 },
  box: {
    flex: 1,
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: '#000',
    borderRadius: 36,
  },
  line: { borderRadius: 0, borderWidth: 0, borderBottomWidth: 1 },
  searchType: {
    width: 132,
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 2,
    borderRightColor: '#999999',
  },
  typeName: { flexShrink: 1, fontSize: 24, color: '#000' },
  arrow: { width: 22, height: 22, marginLeft: 10 },
  turned: { transform: 'rotate(180deg)' },
  icon: { width: 32, height: 32, marginLeft: 24, marginRight: -12 },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    paddingLeft: 24,
    paddingRight: 24,
    fontSize: 24,
    color: '#000',
  },
  button: { width: 80, height: 64, alignItems: 'flex-end', justifyContent: 'center' },
  buttonText: { fontSize: 28, color: '#000' },
})
