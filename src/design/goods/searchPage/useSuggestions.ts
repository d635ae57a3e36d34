import { SearchType } from '@/common/enums/search'
import { sleep } from '@/common/pure/promises'
import { useLoad } from '@/components/hooks/useLoad'
import type { Id } from '@/services/client'
import {
  getGoodsKeywordRecommendation,
  getMemberKeywordRecommendation,
  getNotesKeywordRecommendation,
  getTopicsKeywordRecommendation,
  type Suggestion,
} from '@/services/goods/search'
import { getMerchantKeywordRecommendation } from '@/services/merchants/merchant'

const recommendations = {
  [SearchType.Merchant]: getMerchantKeywordRecommendation,
  [SearchType.Topics]: getTopicsKeywordRecommendation,
  [SearchType.Member]: getMemberKeywordRecommendation,
  [SearchType.Notes]: getNotesKeywordRecommendation,
  [SearchType.Goods]: getGoodsKeywordRecommendation,
  [SearchType.Activity]: getMerchantKeywordRecommendation,
}

/** Milliseconds from one letter to the next, for a member who types on. */
const PAUSE = 200

/** What members can be led to while they type. Only the latest words count. */
export function useSuggestions(getSubsiteId: () => Promise<Id | undefined>) {
  const { data: suggestWordList = [], change } = useLoad<Suggestion[]>(undefined)

  const suggest = (keyword: string, searchType = SearchType.Merchant) =>
    change(async (signal) => {
      if (!keyword) return []
      await sleep(PAUSE)
      if (signal.aborted) return []
      const query = { keyword, subsiteId: await getSubsiteId() }
      return recommendations[searchType](query).then(
        ({ data }) => data,
        () => [],
      )
    })

  return { suggestWordList, suggest }
}
