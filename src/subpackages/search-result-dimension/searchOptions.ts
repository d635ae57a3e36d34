import { SearchType, type SearchTypeOption } from '@/common/enums/search'

/** The tabs that the address offers, and "活动" after them. What is no list of types offers none. */
export function readSearchOptions(searchOption = ''): SearchTypeOption[] {
  try {
    const offered = (JSON.parse(searchOption) as SearchTypeOption[]).filter(
      ({ key, value }) => key !== SearchType.Activity && typeof value === 'string',
    )
    return offered.length > 0 ? [...offered, { key: SearchType.Activity, value: '活动' }] : []
  } catch {
    return []
  }
}
