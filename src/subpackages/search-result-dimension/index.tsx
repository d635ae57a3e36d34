import { useState } from 'react'
import { Keyboard } from 'react-native'

import { SearchType, type SearchTypeOption } from '@/common/enums/search'
import { SearchInput } from '@/features/goods/search/SearchInput'
import { readSearchMode, useOwnSearchMode } from '@/features/goods/search/searchScope'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { appRouter } from '@/platform/navigation/appRouter'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsSearchTypeName } from '@/session/tracking/analyticsLabels'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'

import { GoodsResults } from './GoodsResults'
import { MemberResults } from './MemberResults'
import { MerchantResults } from './MerchantResults'
import { type NoteFilter, NoteResults } from './NoteResults'
import type { Search } from './search'
import { SearchResultTypeTab } from './SearchResultTypeTab'
import { TopicResults } from './TopicResults'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/search-result-dimension/index': {
      keyword?: string
      mode?: number
      searchType?: SearchType
      /** The offered types, as JSON text. */
      searchOption?: string
    }
  }
}

const trackClick = (keyword: string, control: string, typeName = '', result = '') =>
  Sensors.track(SensorsEvent.SearchResultClick, {
    search_keyword: keyword,
    search_click_func: control,
    search_click_plant: typeName,
    search_click_name: result,
  })

/** What a word finds among merchants, topics, notes, members or goods: one type at a time. */
function SearchResult() {
  const route = usePageQuery<'/subpackages/search-result-dimension/index'>()
  const [searchMode] = useState(readSearchMode)
  useOwnSearchMode()
  const [typed, setTyped] = useState(route.keyword ?? '')
  const [submitted, setSubmitted] = useState({ keyword: typed, count: 0 })
  const [type, setType] = useState((route.searchType || SearchType.Merchant) as SearchType)
  const [noteFilter, setNoteFilter] = useState<NoteFilter>({ contentType: 'PICTURE' })
  const [hasSeenGoods, setSeenGoods] = useState(false)
  if (type === SearchType.Goods && !hasSeenGoods) setSeenGoods(true)

  const search: Search = {
    ...submitted,
    searchMode,
    onSensorsTrack: (control, result) =>
      trackClick(submitted.keyword, control, SensorsSearchTypeName[type], result),
  }

  function onSearch(keyword: string) {
    Keyboard.dismiss()
    setTyped(keyword)
    setSubmitted({ keyword, count: submitted.count + 1 })
  }

  /** A new word counts from the next choice on, also before it is sent off. */
  function submitTyped() {
    if (typed.trim() !== submitted.keyword) onSearch(typed.trim())
  }

  function onChangeSearchType({ key, value }: SearchTypeOption) {
    if (key === SearchType.Activity) appRouter.navigateTo({ url: '/subpackages/mall-activity/index' })
    else if (key !== type) {
      submitTyped()
      setType(key)
    }
    trackClick(typed.trim(), value)
  }

  function onFilterNotes(filter: NoteFilter, label: string) {
    submitTyped()
    setNoteFilter(filter)
    trackClick(typed.trim(), `笔记:${label}`, SensorsSearchTypeName[type])
  }

  return (
    <>
      <SearchInput
        mode={route.mode}
        showSearchIcon
        placeholder="请输入"
        maxlength={50}
        value={typed}
        onInput={setTyped}
        onSearch={onSearch}
      />
      <SearchResultTypeTab
        searchOption={route.searchOption}
        currentSearchType={type}
        onChangeSearchType={onChangeSearchType}
      />
      {type === SearchType.Merchant && <MerchantResults search={search} />}
      {type === SearchType.Topics && <TopicResults search={search} />}
      {type === SearchType.Notes && (
        <NoteResults search={search} filter={noteFilter} onFilter={onFilterNotes} />
      )}
      {type === SearchType.Member && <MemberResults search={search} />}
      {hasSeenGoods && <GoodsResults search={search} isShown={type === SearchType.Goods} />}
    </>
  )
}

export default withBasicPage([Disabled.Share])(SearchResult)
