import { ConsigneeDisplayMode } from '@/common/enums/order'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'

/** The address that is chosen there becomes the checkout's. */
export const openAddressBook = () =>
  appRouter.navigateTo({
    url: pageUrl('/subpackages/my-address-book/index', { mode: ConsigneeDisplayMode.Checkout }),
  })
