import { getMallActivities, type MallActivityQuery } from '@/services/activities/mallActivity'
import type { MallActivityDetail } from '@/store/records/mallActivity'

/** A page of a list that goes on until it holds as many activities as the server counts. */
export async function loadActivityPage(
  query: MallActivityQuery,
  earlier: MallActivityDetail[],
  ignoreServiceError?: boolean,
) {
  const { data } = await getMallActivities(query, ignoreServiceError)
  const { result, totalNum } = data
  return { result, hasMore: result.length > 0 && earlier.length + result.length < (totalNum ?? Infinity) }
}
