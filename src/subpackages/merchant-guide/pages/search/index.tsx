/*
 * Searches the shops of a mall in one of three ways, set by the page's query: plain, quick-point,
 * or instant while typing. A word typed or tapped goes through `searchFor` to `useShopSearch`,
 * whose pages fill the list below the bar. Until the first answer the header offers hot words, or
 * in instant mode the shops opened before. Opening a compact row adds its shop to that history.
 */
import { useState } from 'react'
import { Pressable, Text } from 'react-native'

import { useLoad } from '@/components/hooks/useLoad'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { Empty } from '@/components/states/Empty'
import { openShop } from '@/features/merchants/openShop'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { getHotWord, type MerchantItem } from '@/services/merchants/storeGuide'
import { getImageUrlByGlobal } from '@/store/theme'

import { fetchVisibly } from '../../guideLoads'
import { MerchantGuideItem, MerchantQuickPointItem } from '../../rows/shopRows'
import { categoriesOf } from '../../rows/shopTexts'
import { HotWords } from './HotWords'
import { SearchBar } from './SearchBar'
import { useSearchHistory } from './useSearchHistory'
import { findQuickPointShops, findShops, useShopSearch } from './useShopSearch'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/merchant-guide/pages/search/index': { isQuickPointMerchants?: 1; isThreeGuide?: 1 }
  }
}

/** Finds the shops of the current mall by name. For the three-column guide it does so while the member types. */
function MerchantGuideSearch() {
  const look = useLook()
  const query = usePageQuery<'/subpackages/merchant-guide/pages/search/index'>()
  // Decides the bare field, the search on each change, the compact rows and the history. Hot words
  // are loaded only without it.
  const isInstant = !!query.isThreeGuide
  const isQuickPoint = !!query.isQuickPointMerchants
  const [keyword, setKeyword] = useState('')
  const { shops, hasAnswered, search, clear, refresh } = useShopSearch(
    isQuickPoint ? findQuickPointShops : findShops,
  )
  // Outside instant mode the history isn't read and stays empty, so its rows and the clear button
  // don't show.
  const history = useSearchHistory(isInstant)
  const hotWords = useLoad(
    !isInstant && (() => fetchVisibly(() => getHotWord({ type: 'SHOP' }))),
    [],
    '接口错误',
  )

  // The field keeps the raw text and only the search gets it trimmed. Otherwise a space typed
  // before the next word would vanish at once in instant mode.
  function searchFor(word: string) {
    setKeyword(word)
    void search(word.trim())
  }

  // Both are needed: the first empties the field, the second drops the found shops and brings back
  // the header of the first visit.
  function clearField() {
    setKeyword('')
    clear()
  }

  // Not awaited, so the shop opens without waiting for the storage.
  function openAndRemember(shop: MerchantItem) {
    void history.add(shop)
    openShop(shop, true)
  }

  // Serves the found shops and the history alike. The history keeps the tags of a shop for the
  // categories shown here.
  const compactRow = (shop: MerchantItem) => (
    <Pressable key={shop.merchantId} role="link" style={look.compact} onPress={() => openAndRemember(shop)}>
      <Text style={look.name}>{shop.merchantName}</Text>
      <Text style={look.categories}>{categoriesOf(shop).slice(0, 2).join(' ')}</Text>
    </Pressable>
  )

  // The duplicate check looks one row back, so it relies on entries of one shop being neighbours:
  // ids 4, 4, 9 draw two rows.
  function renderRow(shop: MerchantItem, index: number) {
    if (isQuickPoint) return <MerchantQuickPointItem shop={shop} />
    if (!isInstant) return <MerchantGuideItem shop={shop} isSearch />
    // A shop is found once for each of its floors, and a compact row tells no floor.
    return shops.rows[index - 1]?.merchantId === shop.merchantId ? null : compactRow(shop)
  }

  // With shops in the history, it shows before the first answer, hides once shops are found, and
  // returns when a search finds none.
  const showsHistory = history.shops.length > 0 && (!hasAnswered || shops.isEmpty)
  // Pulling to refresh repeats the last answered search, so it is off until there is one.
  return (
    <>
      <SearchBar
        keyword={keyword}
        isBare={isInstant}
        onType={isInstant ? searchFor : setKeyword}
        onConfirm={() => searchFor(keyword)}
        onClear={clearField}
      />
      <PagedList
        list={shops}
        renderRow={renderRow}
        onRefresh={hasAnswered ? refresh : undefined}
        placeholder={null}
        header={
          <>
            {!hasAnswered && <HotWords words={hotWords.data ?? []} onSearch={searchFor} />}
            {showsHistory && history.shops.map(compactRow)}
            {showsHistory && (
              <ThemeButton type="default" style={look.forget} onPress={history.clear}>
                清除搜索历史
              </ThemeButton>
            )}
          </>
        }
        empty={<Empty picture={getImageUrlByGlobal('empty_search.png')} label="没有找到符合条件的专柜" />}
        bottom={shops.rows.length > 0 && <VorlinSupport />}
      />
    </>
  )
}

const useLook = createLook({
  compact: { marginHorizontal: 32, paddingVertical: 24, borderBottomWidth: 1, borderBottomColor: '#eee' },
  name: { fontSize: 28, color: '#000' },
  categories: { marginTop: 6, fontSize: 22, color: '#999' },
  forget: { alignSelf: 'center', width: 280, height: 68, marginTop: 40, fontSize: 26 },
})

export default withBasicPage()(MerchantGuideSearch)
