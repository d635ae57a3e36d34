import type { ReserveServiceOrderStatus } from '@/common/enums/reservation'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'

const open = (url: string) => appRouter.navigateTo({ url })

export const toBooking = (id: Id) => open(pageUrl('/subpackages/reserve-service/pages/detail/index', { id }))

export const toRentalAgreement = () => open(pageUrl('/subpackages/reserve-service/pages/agreement/index'))

export const toReservations = (status: ReserveServiceOrderStatus) =>
  open(pageUrl('/subpackages/reserve-service/pages/orders/index', { status }))

export const toGiftDetail = (ruleId: Id, code: string) =>
  open(pageUrl('/subpackages/market/reserve-gift/pages/detail/index', { ruleId, code }))

export const reservedGifts = pageUrl('/subpackages/market/reserve-gift/pages/list/index', {
  tabId: 'reserved',
})

export const toReservedGifts = () => appRouter.navigateTo({ url: reservedGifts })
