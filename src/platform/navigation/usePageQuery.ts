import { useMemo } from 'react'

import { usePageInstance } from './PageHost'
import type { PageQueries, PageRoute } from './pageQueries'
import { decodeQuery } from './url'

type Query<Route> = Partial<Record<Route extends PageRoute ? keyof PageQueries[Route] : string, string>>

/**
 * The values in the page's address, as they were given to `pageUrl`: decoded once, and always text.
 *
 *     const { keyword = '', couponRuleId } = usePageQuery<'/subpackages/search-result/index'>()
 */
export function usePageQuery<Route extends PageRoute | undefined = undefined>() {
  const { params } = usePageInstance()
  return useMemo(() => decodeQuery(params) as Query<Route>, [params])
}
