import { useState } from 'react'
import { Keyboard, View } from 'react-native'

import { type SearchPageMode, SearchSource, SearchType } from '@/common/enums/search'
import { createLook } from '@/components/look'
import { markLetters } from '@/features/goods/search/marks'
import { SearchInput } from '@/features/goods/search/SearchInput'
import { Suggestions } from '@/features/goods/search/Suggestions'
import { useIsOurs } from '@/links/webPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { useWindow } from '@/platform/window'
import { isPlatformSearchPage } from '@/store/currentPage'
import { getCurrentSubsite } from '@/store/selectors'

import { CommonlyUsed, type CommonlyUsedLink } from './CommonlyUsed'
import { HistorySearchKeyword } from './HistorySearchKeyword'
import { readHotSearches } from './hotSearches'
import { HotSearchKeyword } from './HotSearchKeyword'
import { SearchDiscover } from './SearchDiscover'
import { useSearchHistory } from './searchHistory'
import { submitSearch } from './submitSearch'
import { useSuggestions } from './useSuggestions'

interface Props {
  /** What can be searched for. */
  entities?: { key: SearchType; name: string; active: boolean }[]
  mode?: SearchPageMode
  controller?: {
    hot?: { name?: string }
    /** A tag of 1 outlines the links. */
    daily?: { name?: string; tag?: number }
  }
  commonlyUsedNavigate?: CommonlyUsedLink[]
}

/** Where a search begins. */
export default function SearchPage({ entities = [], mode, controller, commonlyUsedNavigate = [] }: Props) {
  const look = useLook()
  const { height } = useWindow()
  const query = usePageQuery()
  const isOurs = useIsOurs()
  // In a link from outside, anybody could recommend anything, and lead anywhere with it.
  const [hotWords] = useState(() => readHotSearches(isOurs ? query : {}))
  const { hotSearches, index } = hotWords
  const [isPlatform] = useState(isPlatformSearchPage)
  const getSubsiteId = async () => ((await isPlatform) ? undefined : getCurrentSubsite()?.id)

  const searchTypeOption = entities.flatMap(({ key, name, active }) => (active ? [{ key, value: name }] : []))
  const [searchType, setSearchType] = useState(searchTypeOption[0]?.key)
  const [keyword, setKeyword] = useState('')
  const { suggestWordList, suggest } = useSuggestions(getSubsiteId)
  const { searchHistory, setRecentSearch, clearHistory } = useSearchHistory()

  function search(word: string, source?: SearchSource, type = searchType) {
    Keyboard.dismiss()
    void suggest('')
    const searched = submitSearch({
      word,
      source,
      keyword,
      ...hotWords,
      searchType: type,
      searchTypeOption,
      mode,
    })
    if (searched) void setRecentSearch(searched)
  }

  return (
    <View style={[look.main, suggestWordList.length > 0 && { minHeight: height }]}>
      <SearchInput
        mode={mode}
        value={keyword}
        placeholder={hotSearches[index]?.title || '请输入'}
        maxlength={50}
        showSearchButton
        searchTypeOption={searchTypeOption}
        currentSearchType={searchType}
        onChangeSearchType={(key) => {
          setSearchType(key)
          void suggest(keyword, key)
        }}
        onInput={(text) => {
          setKeyword(text)
          void suggest(text, searchType)
        }}
        onSearch={search}
      />
      <HistorySearchKeyword searchHistory={searchHistory} onSearch={search} onClear={clearHistory} />
      <HotSearchKeyword
        title={controller?.hot?.name}
        hotSearches={hotSearches.flatMap(({ title }) => title || [])}
        onSearch={search}
      />
      <SearchDiscover
        getSubsiteId={getSubsiteId}
        onSearchGoods={(word) => search(word, SearchSource.HotSearch, SearchType.Goods)}
      />
      <CommonlyUsed
        title={controller?.daily?.name}
        isOutlined={controller?.daily?.tag === 1}
        commonlyUsedNavigate={commonlyUsedNavigate}
      />
      {suggestWordList.length > 0 && (
        <Suggestions
          suggestWordList={suggestWordList}
          mark={(name) => markLetters(name, keyword)}
          onSearch={search}
          onClose={() => void suggest('')}
        />
      )}
    </View>
  )
}

const useLook = createLook(
  { main: { backgroundColor: '#fff' } },
  { main: { backgroundColor: 'transparent' } },
)
