/*
 * Checks where a submitted search leads and which word it leaves for the history. Both ways of
 * navigating are replaced, so nothing opens: plain results are read from the address given to
 * `appRouter.navigateTo`, linked hot words from the call to `navigateToNamed`. Each row of the
 * table overrides parts of one basic search.
 */
import { SearchSource, SearchType } from '@/common/enums/search'
import { navigateToNamed } from '@/common/link/navigateToNamed'
import { appRouter } from '@/platform/appRouter'
import { splitUrl } from '@/platform/url'

import { submitSearch } from './submitSearch'

// Jest lifts this call above the imports, so `submitSearch` gets the mock as well.
jest.mock('@/common/link/navigateToNamed')
const open = jest.spyOn(appRouter, 'navigateTo').mockImplementation()

const link = { type: 'navigate', params: { target: 'topic', id: 101 } }
/**
 * `index` 1 points at `咖啡`, the word expected when nothing is typed. The hot word at 0 has a link,
 * the one at 1 has none.
 */
const search = {
  keyword: '',
  hotSearches: [{ title: '会员日', operator: link }, { title: '咖啡' }],
  index: 1,
  searchType: SearchType.Goods,
  searchTypeOption: [{ key: SearchType.Goods, value: '商品' }],
  mode: 0,
}

/** The word that the results are for, as their page reads it. */
const keywordOfResults = () => {
  // Three outcomes are kept apart: undefined if no results page was opened, `none` if its address
  // has no keyword, and otherwise the decoded word, which may be empty.
  const url = open.mock.lastCall?.[0].url
  const { keyword } = splitUrl(url ?? '').params
  return url && (keyword === undefined ? 'none' : decodeURIComponent(keyword))
}

const { RecentSearch, HotSearch } = SearchSource

// Clears the recorded calls but keeps the empty implementation. Without it, a row that opens no
// results would read the address of the row before.
beforeEach(() => open.mockClear())

// A row without `results` expects no results page, and one without `remembered` expects undefined,
// meaning no word for the history.
test.each([
  { what: 'a word', word: 'A&B 50%+C', keyword: 'A&B 50%+C', results: 'A&B 50%+C', remembered: 'A&B 50%+C' },
  { what: 'nothing', word: '', results: '咖啡', remembered: '咖啡' },
  { what: 'nothing, without hot words', word: '', hotSearches: [], results: '', remembered: '' },
  { what: 'only spaces', word: '咖啡', keyword: ' \u3000', source: HotSearch, results: 'none' },
  { what: 'a word of the history', word: '风衣', source: RecentSearch, results: '风衣', remembered: '风衣' },
  { what: 'a hot word of the history', word: '咖啡', source: RecentSearch, results: '咖啡' },
  { what: 'a hot word', word: '咖啡', source: HotSearch, results: '咖啡' },
  { what: 'a hot word with a link', word: '会员日', source: HotSearch },
  { what: 'the typed name of a link', word: '会员日', keyword: '会员日', remembered: '会员日' },
])(
  '$what leads to "$results" and leaves "$remembered" in the history',
  ({ what: _, results, remembered, ...submitted }) => {
    expect(submitSearch({ ...search, ...submitted })).toBe(remembered)
    expect(keywordOfResults()).toBe(results)
    if (results === undefined) expect(navigateToNamed).toHaveBeenLastCalledWith(link.type, link.params)
  },
)
