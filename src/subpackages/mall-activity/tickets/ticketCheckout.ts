import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { appRouter } from '@/platform/navigation/appRouter'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { getTicketPurchasePrice } from '@/services/activities/mallActivity'
import { saveMallActivityCheckout } from '@/session/activities/mallActivityCheckout'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import type { MallActivityDetail } from '@/store/records/mallActivity'
import type { TicketCheckoutInfo } from '@/store/records/mallActivityCheckout'
import { dispatch } from '@/store/store'

const loading = { title: '正在加载', mask: true }

/** The price of the chosen tickets, and the way to their registration. Prices are never worked out here. */
export function useTicketCheckout(
  activity: MallActivityDetail,
  { round, ticket, quantity }: Partial<TicketCheckoutInfo> & { quantity: number },
  onNext?: () => void,
) {
  const askForPrice =
    round &&
    ticket &&
    (async () => {
      const wanted = { roundId: round.id, ticketId: ticket.id, purchaseQuantity: quantity }
      return (await getTicketPurchasePrice({ mallActivityId: activity.id, ...wanted })).data
    })
  const price = useLoad(askForPrice, [round?.id, ticket?.id, quantity], requestErrorHandler)
  useLoadingIndicator(price.loading, loading)

  const next = useAction(async () => {
    if (!askForPrice) return undefined
    // What was typed right before the tap has no price yet.
    const checkoutInfo = {
      round,
      ticket,
      quantity,
      price: price.data ?? (await showLoadingWhile(loading, askForPrice)),
    }
    return () => {
      dispatch(saveMallActivityCheckout({ activity, checkoutInfo }))
      appRouter.navigateTo({ url: '/subpackages/mall-activity/pages/registration/index' })
      onNext?.()
    }
  })
  return { price, next }
}
