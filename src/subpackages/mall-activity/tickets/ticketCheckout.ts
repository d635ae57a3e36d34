import { useEffect } from 'react'

import { appRouter } from '@/platform/navigation/appRouter'
import { getTicketPurchasePrice } from '@/services/activities/mallActivity'
import type { Id } from '@/services/client'
import { clearMallActivityCheckout } from '@/session/activities/mallActivityCheckout'
import type { TicketCheckoutInfo } from '@/store/records/mallActivityCheckout'
import { dispatch } from '@/store/store'

/** Prices are never worked out here: every quantity is asked for. */
export async function priceTickets(
  mallActivityId: Id,
  { round, ticket, quantity }: Omit<TicketCheckoutInfo, 'price'>,
): Promise<TicketCheckoutInfo> {
  const { data: price } = await getTicketPurchasePrice({
    mallActivityId,
    roundId: round.id,
    ticketId: ticket.id,
    purchaseQuantity: quantity,
  })
  return { round, ticket, quantity, price }
}

export const toRegistration = () =>
  appRouter.navigateTo({ url: '/subpackages/mall-activity/pages/registration/index' })

export function useCheckoutEndsWithPage() {
  useEffect(() => () => dispatch(clearMallActivityCheckout()), [])
}
