import { appRouter } from '@/platform/navigation/appRouter'
import { getCurrentPages, navigateBack } from '@/platform/navigation/router'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'

import { DETAIL_PAGE, LIST_PAGE } from '../../routes'

/**
 * After a payment in the cashier, the paid checkout still lies between the open page and the closet. After one from
 * the list of orders there may be no closet below at all, or that of another activity.
 */
export async function returnToCloset(id?: Id | null) {
  const delta = [...getCurrentPages()]
    .reverse()
    .findIndex(({ path, params }) => path === DETAIL_PAGE && (!id || params.id === String(id)))
  if (delta > 0) await navigateBack({ delta })
  else await appRouter.redirectTo({ url: id ? pageUrl(DETAIL_PAGE, { id }) : LIST_PAGE })
}
