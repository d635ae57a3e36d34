import { useLoad } from '@/components/hooks/useLoad'
import { captureException } from '@/services/errorReporter'
import { $Storage, StorageKey } from '@/store/storage'

const LONGEST = 15

/** Other kinds of search keep their words in the same record, under keys of their own. */
const dimensionSearchHistoryKey = 'searchPage'

const readHistories = () => $Storage.get<Record<string, string[]>>(StorageKey.DimensionSearchHistory, {})

async function changeHistory(change: (history: string[]) => string[]) {
  const histories = await readHistories()
  const history = change(histories[dimensionSearchHistoryKey] ?? [])
  $Storage
    .set(StorageKey.DimensionSearchHistory, { ...histories, [dimensionSearchHistoryKey]: history })
    .catch(captureException)
  return history
}

/** A word that is searched for again comes to the front. */
const putInFront = (word: string) => (history: string[]) =>
  [...new Set([word, ...history])].filter(Boolean).slice(0, LONGEST)

/** The words that were searched for last, the newest first. */
export function useSearchHistory() {
  const { data: searchHistory = [], change } = useLoad(
    async () => (await readHistories())[dimensionSearchHistoryKey] ?? [],
  )
  return {
    searchHistory,
    setRecentSearch: (word: string) => change(() => changeHistory(putInFront(word))),
    clearHistory: () => change(() => changeHistory(() => [])),
  }
}
