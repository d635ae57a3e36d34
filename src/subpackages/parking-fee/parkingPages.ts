import { configuredPage } from '@/links/webPage'
import { appRouter } from '@/platform/navigation/appRouter'
import type { PageQueries } from '@/platform/navigation/pageQueries'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'

const open = (url: string) => appRouter.navigateTo(configuredPage(url))

export const openFeeCheckout = (
  car: PageQueries['/subpackages/parking-fee/pages/parking-fee-checkout/index'],
) => open(pageUrl('/subpackages/parking-fee/pages/parking-fee-checkout/index', car))

export const openPayResult = (orderId?: Id | null) =>
  open(pageUrl('/subpackages/parking-fee/pages/parking-fee-pay-result/index', { orderId }))

export const openRecords = () => open('/subpackages/parking-fee/pages/parking-fee-records/index')

export const openMyCars = () => open('/subpackages/parking-fee/pages/my-cars/index')

/** The form begins with what is given of a plate. */
export const openCarsAddition = (plate?: PageQueries['/subpackages/parking-fee/pages/cars-addition/index']) =>
  open(pageUrl('/subpackages/parking-fee/pages/cars-addition/index', plate))

export const openExplanation = (explain: string) =>
  open(pageUrl('/subpackages/parking-fee/pages/parking-explain/index', { explain }))

export const openFindCars = () => open('/subpackages/parking-fee/pages/find-cars/index')

export const openParkingInvoices = () => open('/subpackages/parking-fee/pages/parking-invoice/index')

export const openGoldExchange = () =>
  appRouter.navigateTo({ url: '/subpackages/my-gold/pages/gold-exchange/index' })
