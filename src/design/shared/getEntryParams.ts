import type { PageInstance } from '@/platform/navigation/pageStack'
import { decodeQuery } from '@/platform/navigation/url'
import type { Id } from '@/services/client'
import { isForAllMalls } from '@/store/currentPage'
import { getCurrentSubsite } from '@/store/selectors'

export interface Entry {
  entry: 'PLATFORM' | 'MERCHANT' | 'TOPIC' | 'SUBSITE'
  entryId?: Id
}

/** Where a block stands, as the back end wants to be told: the kind of page, and which one of that kind. */
export async function getEntryParams(page: PageInstance): Promise<Entry> {
  if (await isForAllMalls(page)) return { entry: 'PLATFORM' }
  const { merchantId, id } = decodeQuery(page.params)
  if (page.path === '/subpackages/merchant/index') return { entry: 'MERCHANT', entryId: merchantId }
  if (page.path === '/subpackages/topic/index') return { entry: 'TOPIC', entryId: id }
  return { entry: 'SUBSITE', entryId: getCurrentSubsite()?.id }
}
