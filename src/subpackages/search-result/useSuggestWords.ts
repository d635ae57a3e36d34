import { useLoad } from '@/components/hooks/useLoad'
import {
  getFrontProductsKeyWordRecommendation,
  type ProductSearchQuery,
  type Suggestion,
} from '@/services/goods/search'

/** The goods that are offered while the member types, with the text that they were found for. Only the latest count. */
export function useSuggestWords(queryParams: ProductSearchQuery) {
  const { data, change } = useLoad<{ typed: string; words: Suggestion[] } | null>(undefined)

  const getSuggestWords = (keyword: string) =>
    change(async () => {
      const { data: found } = await getFrontProductsKeyWordRecommendation({ ...queryParams, keyword })
      const words = found.map(({ goodsId, productName }) => ({ id: goodsId, name: productName }))
      return { typed: keyword, words }
    })

  return {
    suggestWords: data?.words ?? [],
    typed: data?.typed ?? '',
    getSuggestWords,
    /** Also those that are still on their way. */
    dropSuggestWords: () => change(async () => null),
  }
}
