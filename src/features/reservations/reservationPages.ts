import type { ReserveServiceOrderStatus } from '@/common/enums/reservation'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'

const open = (...address: Parameters<typeof pageUrl>) => appRouter.navigateTo({ url: pageUrl(...address) })

export const toBooking = (id: Id) => open('/subpackages/reserve-service/pages/detail/index', { id })

export const toRentalAgreement = () => open('/subpackages/reserve-service/pages/agreement/index', {})

export const toReservations = (status: ReserveServiceOrderStatus) =>
  open('/subpackages/reserve-service/pages/orders/index', { status })

export const toGiftDetail = (ruleId: Id, code: string) =>
  open('/subpackages/market/reserve-gift/pages/detail/index', { ruleId, code })

export const reservedGifts = pageUrl('/subpackages/market/reserve-gift/pages/list/index', {
  tabId: 'reserved',
})

export const toReservedGifts = () => appRouter.navigateTo({ url: reservedGifts })
