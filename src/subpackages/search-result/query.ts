import { RewardTypeEnum } from '@/common/enums/product'
import type { ControllerFields } from '@/features/goods/search/controller'
import { noFilters } from '@/features/goods/search/filters/filterChoice'
import type { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import type { ProductSearchQuery } from '@/services/goods/search'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/search-result/index': {
      keyword?: string
      barCode?: string
      categoryId?: Id
      categoryIds?: string
      c?: string
      categoryName?: string
      virtualCategoryIds?: string
      vc?: string
      /** A category of the operator's own navigation. */
      id?: Id
      couponRuleId?: Id
      promotionRuleId?: Id
      promotionRuleName?: string | null
      rewardType?: string | number
      tag?: string
      showDistribution?: boolean
      isTimeLimit?: boolean
    }
  }
}

export type Route = ReturnType<typeof usePageQuery<'/subpackages/search-result/index'>>

export const isFixedPrice = ({ rewardType }: Route) => rewardType === String(RewardTypeEnum.FixedPrice)

export interface Search {
  query: ProductSearchQuery
  /** The category that the page was opened for. It stands in the search box, and holds until a word is searched. */
  category?: { name: string; ids: string }
}

export function readRoute(route: Route): Search {
  const categoryIds = route.categoryId || route.categoryIds || route.c || ''
  return {
    category: { name: route.categoryName ?? '', ids: categoryIds },
    query: {
      page: 1,
      perPage: 20,
      keyword: route.keyword ?? '',
      categoryIds,
      virtualCategoryIds: route.virtualCategoryIds || route.vc || '',
      couponRuleId: route.couponRuleId ?? '',
      promotionRuleId: route.promotionRuleId ?? '',
      navigationCategoryId: isFixedPrice(route) ? '' : (route.id ?? ''),
      showDistribution: route.showDistribution || false,
      barCode: route.barCode ?? '',
      ...(route.isTimeLimit === 'false' && { isTimeLimit: false }),
    },
  }
}

/** A word drops the filters. The category's own name, confirmed unchanged, is no word: it asks for the category again. */
export function withWord({ query, category }: Search, word: string): Search {
  if (category?.name && word === category.name)
    return { category, query: { ...query, ...noFilters, keyword: '', categoryIds: category.ids } }
  return { query: { ...query, ...noFilters, keyword: word } }
}

export function withFields({ query, category }: Search, fields: ControllerFields): Search {
  const next = { ...query, ...fields }
  return { category, query: { ...next, categoryIds: next.categoryIds || category?.ids || '' } }
}
