import { getMallActivities, type MallActivityQuery } from '@/services/activities/mallActivity'

/** A page of a list that goes on until it holds as many activities as the server counts. */
export async function loadActivityPage(
  query: MallActivityQuery & { page: number; perPage: number },
  ignoreServiceError?: boolean,
) {
  const { result, totalNum } = (await getMallActivities(query, ignoreServiceError)).data
  const held = (query.page - 1) * query.perPage + result.length
  return { result, hasMore: result.length > 0 && held < (totalNum ?? Infinity) }
}
