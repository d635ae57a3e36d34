import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { MerchantItem } from '@/services/merchants/storeGuide'

/** Opens the page of a shop in a list. The page looks its design up itself. */
export function openShop({ merchantId, subsiteId }: MerchantItem, isSearch = false) {
  const merchantPageSource = isSearch ? 'MerchantGuideSearchResult' : undefined
  appRouter.navigateTo({
    url: pageUrl('/subpackages/merchant/index', { merchantId, subsiteId, merchantPageSource }),
  })
}
