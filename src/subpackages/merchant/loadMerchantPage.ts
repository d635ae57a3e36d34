import { PageType } from '@/common/enums/page'
import {
  getNavigationBarOptions,
  getShareProtocol,
  parsePageDocument,
  transformProtocol,
} from '@/common/pure/pageDocument'
import type { DesignedPage } from '@/design/engine/designedPage'
import type { PageProtocol } from '@/design/engine/tree'
import { captureException } from '@/services/errorReporter'
import { getFrontMerchantPagesByMerchantId, getFrontPageById } from '@/services/mall/page'

export type MerchantQuery = Partial<Record<'merchantId' | 'storeId' | 'subsiteId' | 'bizId', string>>

export interface MerchantPage {
  /** Missing while the merchant has designed nothing. */
  design?: DesignedPage
  /** What a page has, also one without a design. */
  settings?: Pick<DesignedPage, 'name' | 'share'>
  /** There is a page, but it has not come. */
  isUnfetched?: boolean
}

/** Finds the merchant's page and reads it. Only the look-up can fail. */
export async function loadMerchantPage(
  { merchantId, storeId, subsiteId, bizId }: MerchantQuery,
  currentSubsiteId: number,
): Promise<MerchantPage> {
  const mall = storeId || subsiteId
  if (!mall && !bizId && !merchantId) return {}
  const merchant = { merchantId: Number(merchantId), subsiteId: Number(mall || currentSubsiteId) }
  const id = bizId || (await getFrontMerchantPagesByMerchantId(merchant)).data
  if (!id) return {}

  try {
    const { data } = await getFrontPageById({
      type: PageType.Merchant,
      id: Number(id),
      subsiteId: Number(mall) || undefined,
    })
    const document = data.config ? parsePageDocument<PageProtocol>(data.config) : undefined
    const settings = { name: data.name || data.groupSubsiteName || '', share: getShareProtocol(document) }
    const tree = transformProtocol(document)
    return {
      settings,
      design: tree ? { ...settings, tree, navigationBar: getNavigationBarOptions(document) } : undefined,
    }
  } catch (error) {
    captureException(error)
    return { isUnfetched: true }
  }
}
