import type { FrontPointRulesDescType } from '@/common/enums/creditShop'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'

export const navigateToCreditShop = () => appRouter.navigateTo({ url: '/subpackages/credit-shop/index' })

export const navigateToOffer = (saleRuleId?: Id | null) =>
  appRouter.navigateTo({
    url: pageUrl('/subpackages/credit-shop/pages/credit-shop-details/index', { saleRuleId }),
  })

export function navigateToInstruction(type?: FrontPointRulesDescType) {
  const route = '/subpackages/my-points/pages/points-instruction/index'
  return appRouter.navigateTo({ url: type ? pageUrl(route, { type }) : route })
}
