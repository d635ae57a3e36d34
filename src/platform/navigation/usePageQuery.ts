import { useMemo } from 'react'

import { usePageInstance } from './PageHost'
import { decodeQuery } from './url'

/**
 * The values in the page's address, as they were given to `pageUrl`: decoded once, and always text.
 *
 *     const { keyword = '', couponRuleId } = usePageQuery()
 */
export function usePageQuery(): Partial<Record<string, string>> {
  const { params } = usePageInstance()
  return useMemo(() => decodeQuery(params), [params])
}
